!define RUN_ONCE "Software\Microsoft\Windows\CurrentVersion\RunOnce"

!macro customInit
  # An update takes the old program away first. If the computer is switched off meanwhile, or the update fails, Windows
  # installs the new one at the next sign-in: once, for that install is no update any more and leaves no entry of its own.
  ${if} ${isUpdated}
    WriteRegStr HKCU "${RUN_ONCE}" "!NebrixUpdate" '"$EXEPATH" /S'
  ${endIf}
!macroend

!macro customInstall
  # Windows itself removes the entry of what it has begun, and wants nobody else to touch them meanwhile.
  ${if} ${isUpdated}
  ${orIfNot} ${Silent}
    DeleteRegValue HKCU "${RUN_ONCE}" "!NebrixUpdate"
  ${endIf}
!macroend

!macro customUnInstall
  # The installer leaves a copy of itself there, to which updates add only what changed.
  ${ifNot} ${isUpdated}
    RMDir /r "$LOCALAPPDATA\nebrix-updater"
    DeleteRegValue HKCU "${RUN_ONCE}" "!NebrixUpdate"
  ${endIf}
!macroend
