!macro customUnInstall
  # The installer leaves a copy of itself there, to which updates add only what changed.
  ${ifNot} ${isUpdated}
    RMDir /r "$LOCALAPPDATA\nebrix-updater"
  ${endIf}
!macroend
