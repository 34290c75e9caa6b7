/*
 * Takes reports on how a level and its opening cartoon go, and drops them: the bodies are empty,
 * so the calls change nothing in the game.
 */
namespace Tobrellan.Game;

// How levels go.
public static partial class DataAnalysis
{
    public static void RecordMissionStarted() { }
    public static void RecordMissionCompleted() { }
    public static void RecordMissionFailed(string failReason) { }
    public static void RecordMissionFailedTrigger(string failReason) { }
    public static void AddFailTriggerCount() { }
    public static void AddOneFailTimes() { }
    public static void StartCartoonStarted() { }
    public static void StartCartoonSkipped() { }
    public static void StartCartoonCompleted() { }
}
