/*
 * Drives the timed work of the game from FixedUpdate, which compares the clock in seconds with due
 * times held in static fields. Each step looks for a new day if that is due and counts energy,
 * either unlimited or refilling. Unless paused, it then calls the queued updaters once a second
 * through Dispatch, which also runs down the two shared cooldowns. Objects join and leave the
 * queue by their updator id.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.ExchangeLastCityGold;
using Tobrellan.Game.GameNotifications;

namespace Tobrellan.Game;

// The clock behind all scenes: new days, energy, and who wants to be called once a second.
public static partial class PlayerRuntimeData
{
    public const float contCommonCD60s = 60;
    public const float contCommonCD30s = 30;
    public const float contLowerDispathDelay = 1;
    const int SlotMachine = 7004002;

    public static float CheckSysTimeDelay = 300;
    public static float LastCheckSysTime;
    public static float LastRenewTime;
    public static bool IsStartRenewEnergy;
    public static bool IsChangeSuperHeart;
    public static float sLowerDispTriggerTime;
    public static List<Tb.Updatable?> sLowPriorityUpdateQueue = [];
    public static bool sPause;
    public static float mCurCommonCD60;
    public static float mCurCommonCD30;

    /// <summary>One fixed step. After a stall every missed second is made up for, one a step.</summary>
    public static void FixedUpdate()
    {
        TellOfFailedWrite();
        var now = (float)Clock.Now;
        if (now > LastCheckSysTime)
        {
            // Adds to the old due time, not to now, so a late clock is caught up over several
            // steps: from 0 with now at 1000 it goes 300, 600, 900, 1200. The extra checks change
            // nothing once the day is stamped.
            LastCheckSysTime += CheckSysTimeDelay;
            UpdateCrossDay();
        }
        if (PropManager.IsUseSuperHeart)
            CountUnlimitedEnergy(now);
        else
            CountEnergy(now);
        // Stands behind the day check and the energy, which therefore go on during a pause. The
        // due time of Dispatch stays where it was, so after 30 paused seconds about 30 dispatches
        // follow, one a step.
        if (sPause)
            return;

        // Zero means that nothing is scheduled yet; the first dispatch then comes one second from
        // now.
        if (sLowerDispTriggerTime <= 0)
            sLowerDispTriggerTime += now + contLowerDispathDelay;
        if (now >= sLowerDispTriggerTime)
            Dispatch();
        if (ExchangeLastCityGoldManager.Instance.ActivityCityID is > 0 and var city)
            InitExchangeTime(city);
    }

    static void CountUnlimitedEnergy(float now)
    {
        if (!IsChangeSuperHeart)
        {
            // Cleared so that CountEnergy starts a fresh refill when the unlimited time is over.
            IsStartRenewEnergy = false;
            IsChangeSuperHeart = true;
            Global.SetPowerRevTime(Global.SuperHeartTime);
            Global.ChangeHubAddTimeBtnStatus(true);
        }
        if (!SecondIsOver(now))
            return;
        // The clock is asked, for a computer that sleeps has no steps. The count takes the 1 off again.
        Global.CurrPowerRevTime = (int)Math.Max(0, FreeSecondsLeft) + 1;
        if (Global.ReduceTime())
            InitLiveTime();
    }

    static void CountEnergy(float now)
    {
        // SecondIsOver comes last because it has a side effect: it moves LastRenewTime. Asked
        // earlier, it would use up the second even when there is nothing to refill.
        if (!Global.GameInitialized || PlayerEnergy() >= CommonDefine.Common.GetPlayerMaxEnergy() || !SecondIsOver(now))
            return;
        if (!IsStartRenewEnergy)   // all were there, and a season's ticket has made room for more
        {
            IsStartRenewEnergy = true;
            StartRefill();
        }
        if (RefillLagsBehind)
            InitLiveTime();
        // The flag can be false here only if StartRefill or InitLiveTime cleared it, and then no
        // second is counted.
        if (!IsStartRenewEnergy || !Global.ReduceTime())
            return;
        PlayerEnergy(1, false);
        Global.ChangeHubAddTimeBtnStatus(true);
    }

    /// <summary>
    /// Counts from now and makes up for nothing: after a stall of ten seconds it is true once, not
    /// ten times. The callers correct their remaining time themselves.
    /// </summary>
    static bool SecondIsOver(float now)
    {
        if (now <= LastRenewTime)
            return false;
        LastRenewTime = now + 1;
        return true;
    }

    static void Dispatch()
    {
        sLowerDispTriggerTime += contLowerDispathDelay;
        // Count is read again on each round, so an updater may add to or remove from the queue
        // while it runs. A foreach would throw then.
        for (var i = 0; i < sLowPriorityUpdateQueue.Count; i++)
        {
            if (sLowPriorityUpdateQueue[i] is { } updater && !updater.IsPending())
                updater.RuntimeUpdate();
        }
        // One is taken off per dispatch, so both cooldowns stand still while sPause is set.
        mCurCommonCD60 = Math.Max(0, mCurCommonCD60 - 1);
        mCurCommonCD30 = Math.Max(0, mCurCommonCD30 - 1);
    }

    // The queue
    public static void AddToUpdateQueue(Tb.Updatable? obj)
    {
        if (obj is not null && !sLowPriorityUpdateQueue.Exists(queued => queued?.GetUpdatorID() == obj.GetUpdatorID()))
            sLowPriorityUpdateQueue.Add(obj);
    }

    public static void DelFromUpdateQueue(Tb.Updatable? obj)
    {
        if (obj is not null)
            DelFromUpdateQueue(obj.GetUpdatorID());
    }

    public static void DelFromUpdateQueue(int updatorID)
    {
        if (sLowPriorityUpdateQueue.FindIndex(queued => queued?.GetUpdatorID() == updatorID) is >= 0 and var index)
            sLowPriorityUpdateQueue.RemoveAt(index);
    }

    public static void PauseUpdateFromID(int updatorID, bool value)
    {
        // The object keeps its place in the queue; Dispatch passes it over for as long as its own
        // IsPending says so.
        foreach (var queued in sLowPriorityUpdateQueue)
        {
            if (queued?.GetUpdatorID() == updatorID)
                queued.Pause(value);
        }
    }

    public static void Pause(bool value) => sPause = value;

    /// <summary>True, and starts the wait, when nobody did so in the last 60 seconds.</summary>
    public static bool LockCommonCD60() => Lock(ref mCurCommonCD60, contCommonCD60s);
    public static bool LockCommonCD30() => Lock(ref mCurCommonCD30, contCommonCD30s);

    static bool Lock(ref float left, float seconds)
    {
        if (left > 0)
            return false;
        left = seconds;
        return true;
    }

    // New days
    public static void UpdateCrossDay()
    {
        var today = Global.GetLocalTime().Date;
        var stamp = PlayerResettingTime();
        // An unset stamp is left alone. One that cannot be read gives null, which differs from
        // today and so counts as a new day.
        if (stamp == DateText.Unset || DateText.Read(stamp)?.Date == today)
            return;
        ResetVezInfo();
        YachtItemManager.Instance.ResetAllActivedYachtItemUsableCount();
        ResetSlotMachineFreeTimes();
        Global.MsgClient?.QueryEvent(null);
        // Stamped last, so if a reset throws, the next check tries the day again.
        PlayerResettingTime(DateText.Write(today));
    }

    public static void ResetVezInfo()
    {
        if (Write(save => save.vezInfo, vez => vez.SendHeartToPlayer = 0))
            RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_GetHeartFromVez);
    }

    public static void ResetSlotMachineFreeTimes()
    {
        if (CDManager.Data<YachtDecoInfoTable>()?.GetHomeItemPowerID(SlotMachine) is not (>= 0 and var spins))
            return;
        // Must run before the refill below, after which the count would no longer be short.
        // Without a record the fallback equals spins, and nobody is told.
        if (Read(save => save.SlotMachineFreeTimes, spins) < spins)
            Global.NotificationManager.Live()?.Tell(GameNotificationType.GNT_SlotMachine);
        WriteLater(save => save.SlotMachineFreeTimes = save.SlotMachineFreeMaxTimes = spins);
    }
}
