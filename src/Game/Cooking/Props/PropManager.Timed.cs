using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Boosters that work for hours without being used up, and unlimited energy.
public static partial class PropManager
{
    static readonly List<(int Id, int Count)> waitingHearts = [];

    /// <summary>The energy won last that still waits to be used.</summary>
    public static int SuperHeart_ID => waitingHearts is [.., var last] ? last.Id : 0;
    public static int SuperHeart_Count => waitingHearts is [.., var last] ? last.Count : 0;

    /// <summary>The booster that a timed one stands for; -1 for all others.</summary>
    public static int GetInfinitePropBaseID(int propID) => (EItemType)Boosters.GetType(propID) switch
    {
        EItemType.IT_InfiniteSpeedUp => (int)EProp.EP_PropSpeed,
        EItemType.IT_InfiniteNoBurn => (int)EProp.EP_PropNoBurn,
        EItemType.IT_InfiniteOrganicFood => (int)EProp.EP_PropGreenFood,
        EItemType.IT_InfiniteFreezeCombo => (int)EProp.EP_PropFreezeCombo,
        _ => -1,
    };

    // Whole seconds of the local clock since the year 1
    static double Now => Global.GetLocalTime().Ticks / TimeSpan.TicksPerSecond;

    public static double GetInfinitePropEndTime(int propID) => Find(propID)?.endTime ?? -1;
    public static bool GetInfinitePropStatus(int propID) => GetInfinitePropEndTime(propID) - Now > 0;

    /// <summary>Time that is still running is prolonged.</summary>
    public static void InfinitePropProgram(int InfiniteID, int count)
    {
        var booster = GetInfinitePropBaseID(InfiniteID);
        if (booster == -1 || (Find(booster) ?? PlayerRuntimeData.AddInfinitePropBase(booster)) is not { } prop)
            return;
        prop.endTime = Math.Max(prop.endTime, Now) + ((double)count * Boosters.GetDurationTime(InfiniteID));
    }

    // Unlimited energy

    /// <summary>Keeps unlimited energy for a minute, so that it does not run while rewards are still shown, or uses what was kept.</summary>
    public static void SuperHeartCtl(bool CanUse, int id, int count)
    {
        if (CanUse)
        {
            (int Id, int Count)[] waiting = [.. waitingHearts];
            waitingHearts.Clear();
            foreach (var heart in waiting)
                UseProp(heart.Id, BoostUsedLocation.None, heart.Count, false);
            return;
        }
        if (id == 0 || count == 0)
        {
            Log.Warn($"Unlimited hearts make no sense: {count} of {id}");
            return;
        }
        waitingHearts.Add((id, count));
        Global.Instance.Live()?.DelayCheckSuperHeart();
    }

    /// <summary>Unlimited energy that still waited when the game was cut off waits again.</summary>
    public static void ResumeWaitingHearts()
    {
        foreach (var id in GetPropByType((int)EItemType.IT_SuperHeart))
        {
            if (HaveProp(id) && !waitingHearts.Exists(heart => heart.Id == id))
                SuperHeartCtl(false, id, GetPropCount(id));
        }
    }

    public static void UseSuperHeart(int PropID, int propCount)
    {
        if (!IsUseSuperHeart)
        {
            IsUseSuperHeart = true;
            PlayerRuntimeData.PlayerUserSuperHeartTime(DateText.Write(Global.GetLocalTime()));
        }
        for (var i = 0; i < propCount; i++)
            PlayerRuntimeData.PlayerSuperHeartAllTime(Boosters.GetImmortality(PropID), true);
        PlayerRuntimeData.PlayerEnergy(CommonDefine.Common.GetPlayerMaxEnergy(), true);
        PlayerRuntimeData.InitLiveTime();
        PlayerRuntimeData.Save();
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FirstGetSuperHeart, PropID, null, null, null);
    }
}
