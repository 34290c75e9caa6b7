namespace Tobrellan.Game;

public enum EGameStatus
{
    EGSUnknow = 0,
    EGSPresent = 1,
    EGSPaused = 2,
    EGSRunning = 3,
    EGSWaitFinish = 4,   // stopped on a failing result: the player chooses
    EGSFinish = 5,
}
