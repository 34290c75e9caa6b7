using System.Runtime.InteropServices;
using Tobrellan.Desktop;

using var window = new GameWindow();
// Ending the process from outside saves like closing the window.
using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal => { signal.Cancel = true; window.AskToClose(); });
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => { signal.Cancel = true; window.AskToClose(); });
window.Open(null);
window.Run();
return 0;
