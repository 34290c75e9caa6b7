/*
 * Keeps the status, clock figures and customer counts of the level as static state that
 * GameLogicManager reads and changes. SwitchStatus guards the steps between statuses, from present
 * through running, paused or waiting to finish. A customer is counted as present and, separately,
 * as entering; the entering count then passes it on to waiting, leaving and killed through Move,
 * while the present count stays as a running total for the limits. Initialize must run before a
 * new level, since a finished status lets no further step be taken.
 */
namespace Tobrellan.Game;

/// <summary>Status and clock of the level being played, and how many customers are where.</summary>
public static partial class GameInstance
{
    public static int CustomerPresentCount;   // ever shown up
    public static int CustomerEnteringCount;
    public static int CustomerWaitingCount;
    public static int CustomerLeaveCount;
    public static int CustomerKilledCount;   // out of the door
    public static int sUninterruptDrinkCount;
    public static double StartTime;
    public static double PauseTime;   // seconds stopped so far
    public static EGameStatus LevelCurrentStatus;
    public static int AddExtraCustomer;
    public static int AddExtraTime;
    public static float sWaitFinishTime;

    /// <summary>
    /// The statuses from which a level can still end. EGSPresent is not among them, so finishing is
    /// refused before the level has run.
    /// </summary>
    static bool IsLive => LevelCurrentStatus is EGameStatus.EGSPaused or EGameStatus.EGSRunning or EGameStatus.EGSWaitFinish;

    /// <summary>Seconds played, without the pauses.</summary>
    public static double PlayedSeconds => Clock.Now - StartTime - PauseTime;

    public static void Initialize()
    {
        CustomerPresentCount = 0;
        CustomerEnteringCount = 0;
        CustomerWaitingCount = 0;
        CustomerLeaveCount = 0;
        CustomerKilledCount = 0;
        sUninterruptDrinkCount = 0;
        StartTime = 0;
        PauseTime = 0;
        LevelCurrentStatus = EGameStatus.EGSUnknow;
        AddExtraCustomer = 0;
        AddExtraTime = 0;
        sWaitFinishTime = 0;
    }

    public static EGameStatus GetGameStatus() => LevelCurrentStatus;

    /// <summary>Takes the step if the status may, and tells whether it did.</summary>
    public static bool SwitchStatus(EGameStatus Status)
    {
        var current = LevelCurrentStatus;
        // Paused and waiting can be reached from running alone: a failing result that arrives
        // during a pause is refused. Running accepts itself as well, so asking twice succeeds
        // twice.
        var allowed = Status switch
        {
            EGameStatus.EGSPresent => current == EGameStatus.EGSUnknow,
            EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish => current == EGameStatus.EGSRunning,
            EGameStatus.EGSRunning => current is not (EGameStatus.EGSUnknow or EGameStatus.EGSFinish),
            EGameStatus.EGSFinish => IsLive,
            _ => true,
        };
        // Asking for EGSUnknow returns true but leaves the status as it is; Initialize is what
        // sets it back.
        if (allowed && Status is > EGameStatus.EGSUnknow and <= EGameStatus.EGSFinish)
            LevelCurrentStatus = Status;
        return allowed;
    }

    public static void GameOverResponse(ECheckResult Result)
    {
        if (IsLive)
            LevelCurrentStatus = EGameStatus.EGSFinish;
    }

    // A customer on its way through the restaurant

    static bool IsFull => GameModeBase.MaxTime == -1 && CustomerPresentCount > GameModeBase.MaxCustomerNum + AddExtraCustomer;

    public static void OnCustomerPresent()
    {
        if (IsFull)
            Log.Error("error: Current present customer count incorrect.");
        else
            CustomerPresentCount++;
    }

    public static void OnCustomerEntering()
    {
        if (IsFull)
            Log.Error("error: Current entering customer count incorrect.");
        else
            CustomerEnteringCount++;
    }

    public static void OnCustomerOnSeat() =>
        Move(ref CustomerEnteringCount, ref CustomerWaitingCount, "error: Entering customer is zero, can not customer will seat");

    public static void OnCustomerLeave(int Idx) =>
        Move(ref CustomerWaitingCount, ref CustomerLeaveCount, "error: current havn't customer waiting.");

    public static void OnCustomerKilled() =>
        Move(ref CustomerLeaveCount, ref CustomerKilledCount, "error: current havn't leaving customer.");

    /// <summary>
    /// One customer leaves the first count and joins the second, so their sum stays the same. With
    /// nobody in the first, neither changes: 0 and 4 stay 0 and 4.
    /// </summary>
    static void Move(ref int from, ref int to, string nobody)
    {
        if (from == 0)
        {
            Log.Info(nobody);   // happens when a level closes on those who are still walking in
            return;
        }
        from--;
        to++;
    }

    public static bool IsSceneEmpty()
    {
        if (World.Tagged("Customer") != null)
            return false;
        Log.Info("current scene empty.");
        return true;
    }
}
