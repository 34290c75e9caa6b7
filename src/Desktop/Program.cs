/*
 * Starts the game, runs it until the window closes, and saves the window's place. The seat comes
 * first: it sets the data folder that the log and the saved place use, and stops a second copy.
 * The exit code is 0 after a normal run or when another copy is running, and 1 when the start
 * fails.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text;
using Tobrellan.Desktop;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;

const string PlaceFile = "window";

var options = Options.Read(args);
// Disposal runs in reverse order of declaration, so the seat is given up last, after window and
// bakehouse.
using var seat = Seat.TryTake(options.Data, out var isRunning);
if (seat == null)
    return isRunning ? 0 : 1;
Log.ToFile(Files.Full("log.txt"));
Templates.FollowChanges = Templates.Folder is not null;   // authors see their work in the next copy, or with F5

if (!Bakehouse.MakeReady())
    return 1;
using var bakehouse = new Bakehouse();
using var window = new GameWindow { Started = NoteStart, IsCalled = () => seat.IsCalled };
// Ending the process from outside saves as closing the window does.
using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);

_ = GameStart.ReadAhead();
// A missing file becomes empty text, which Parse turns into null, and the window opens centred.
if (!window.Open(WindowPlace.Parse(Encoding.UTF8.GetString(Files.Read(PlaceFile) ?? []))))
    return 1;
LocalServices.Start();
ContentServer.HoldBackBySettings();
BeginnerGuideManager.GivesLessons = true;
LocalizedActivityManager.BeginsEvents = true;
GameStart.Run();
window.Run();
Files.Write(PlaceFile, Encoding.UTF8.GetBytes(window.Place.ToString()));
return 0;

void NoteStart()
{
    var taken = Clock.DeviceUtc - Process.GetCurrentProcess().StartTime.ToUniversalTime();
    Log.Info($"First picture after {taken.TotalMilliseconds:0} ms");
    bakehouse.BakeOn();
}

void Close(PosixSignalContext signal)
{
    // Keeps the runtime from ending the process at once, so that Run can return and the lines
    // after it still save.
    signal.Cancel = true;
    window.AskToClose();
}
