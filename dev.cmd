@echo off
rem The developer tool; "dev" alone lists what it can do.
dotnet run --project "%~dp0tools\Dev" -- %*
