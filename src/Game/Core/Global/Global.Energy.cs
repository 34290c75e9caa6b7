namespace Tobrellan.Game;

// The energy that the top bars show, and the time until there is more.
public partial class Global
{
    public static int CurrentPower;
    public static int CurrPowerRevTime;   // seconds
    public static int Day, Hour, Minute, Second;
    public static int SuperHeartTime;     // seconds of unlimited energy

    public static void SetCurrentPower(int Value, bool IsInc) => CurrentPower = IsInc ? CurrentPower + Value : Value;

    public static void SetPowerRevTime(int Value)
    {
        CurrPowerRevTime = Value;
        if (Value == 0)
            ReduceTime();
    }

    /// <summary>A second has passed. True when the time is up.</summary>
    public static bool ReduceTime()
    {
        CurrPowerRevTime = Math.Max(0, CurrPowerRevTime - 1);
        var left = CommonDefine.Common.GetRefreshTimeTable(CurrPowerRevTime);
        (Day, Hour, Minute, Second) = (left.mDays, left.mHours, left.mMinutes, left.mSeconds);
        if (CurrPowerRevTime > 0)
            return false;
        if (CurrentPower < CommonDefine.Common.GetPlayerMaxEnergy())
            CurrentPower++;
        return true;
    }

    /// <summary>The top bar of this scene shows whether energy can be bought.</summary>
    public static void ChangeHubAddTimeBtnStatus(bool isImmediate)
    {
        var scene = Scenes.Active.Name;
        if (scene.StartsWith("Home", StringComparison.Ordinal))
        {
            if (!scene.Contains("Home4") && UIManager.GetPanelByName<HomePlayerInfo>("HomePlayerInfoPanel") is { isInited: true } yacht)
                yacht.ChangeAddTimeBtnState(isImmediate);
        }
        else if (IsCityOrLevel(scene) && UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel") is { IsOpened: true } city)
        {
            city.ChangeAddTimeBtnStatus(isImmediate);
        }
    }

    static bool IsCityOrLevel(string scene) =>
        scene.StartsWith("City", StringComparison.Ordinal) || scene.StartsWith("GameScene", StringComparison.Ordinal) || scene.StartsWith("ActivityMap", StringComparison.Ordinal);

    // Unlimited energy that was won is used after a minute at the latest.

    const double SuperHeartWait = 60;

    public void DelayCheckSuperHeart()
    {
        Cancel(UseSuperHeart);
        After(SuperHeartWait, UseSuperHeart);
    }

    static void UseSuperHeart() => PropManager.SuperHeartCtl(true, 0, 0);
}
