@echo off
rem Tests the online play of this installation with the program's own Node.js, and shows the report.
set ELECTRON_RUN_AS_NODE=1
"%~dp0Nebrix.exe" "%~dp0resources\app\mame_input_runtime_v1_selftest.js"
