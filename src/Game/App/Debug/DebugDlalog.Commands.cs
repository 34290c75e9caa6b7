/*
 * Supplies developer commands for currencies, props, panels, the camera and global switches.
 * Nothing registers them: DebugCommand.All finds them by their attribute, and Run matches the
 * typed words to the parameters, so a signature decides what the field accepts. The currency
 * commands change PlayerRuntimeData first and then call Global.BeginJumpNum for the same reward
 * type.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Commands for the purse, the map's camera and the switches of the game.
public partial class DebugDlalog
{
    [DebugCommand("Set the gold of every city")]
    public static void SetGold(int gold)
    {
        // Cities count from 1 and the last usable one is included.
        for (var city = 1; city <= PlayerRuntimeData.GetUsableCity(); city++)
            PlayerRuntimeData.PlayerGolds(gold, false, city, EExpendTargetType.Undefined, 0, 0);
        Global.BeginJumpNum(RewardType.Gold);
    }

    [DebugCommand("Set diamonds")]
    public static void SetDiamonds(int diamonds)
    {
        // The bool goes with the label: false in the commands that set an amount, true in those
        // that add to it.
        PlayerRuntimeData.PlayerDiamons(diamonds, false, EExpendTargetType.Undefined, 0, 0);
        Global.BeginJumpNum(RewardType.Diamond);
    }

    [DebugCommand("Add tickets")]
    public static void AddTickets(int tickets)
    {
        PlayerRuntimeData.PlayerTickets(tickets, true);
        Global.BeginJumpNum(RewardType.Ticket);
    }

    [DebugCommand("Add yacht coins")]
    public static void AddYachtCoins(int coins)
    {
        PlayerRuntimeData.YachtGolds(coins, EExpendTargetType.Undefined, true);
        Global.BeginJumpNum(RewardType.YGold);
    }

    [DebugCommand("Fill the hearts")]
    public static void FillHearts()
    {
        // Passes the player's own maximum as the new amount, so the result follows that limit
        // instead of a fixed number.
        PlayerRuntimeData.PlayerEnergy(Common.GetPlayerMaxEnergy(), false);
        Global.ChangeHubAddTimeBtnStatus(true);
    }

    [DebugCommand("Add a prop: id [count]")]
    public static void AddProp(int id, int count = 1)
    {
        // -1 means that the booster table does not know the id. Nothing is added then, yet Run
        // still returns true, because it only judges the arguments.
        if (CDManager.Data<BoosterInfoTable>().GetPropNameID(id) != -1)
            PropManager.AddProp(id, count, false);
    }

    [DebugCommand("Shorten a timed prop: id seconds")]
    public static void ReducePropTime(int id, int time)
    {
        // The pattern names the id only when it is not -1, and "?." skips the subtraction when the
        // player has no such prop. An endTime of 1000 and a time of 60 give 940; a negative time
        // lengthens it.
        if (PropManager.GetInfinitePropBaseID(id) is not -1 and var timed)
            PlayerRuntimeData.GetPropInfoFromID(timed)?.endTime -= time;
    }

    [DebugCommand("Nearly finish achievement: id")]
    public static void NearlyAchieve(int id) => PlayerRuntimeData.CopeAchievementDebug(id, 1);

    [DebugCommand("Special offer ends in: seconds")]
    public static void EndOfferIn(int seconds) => PlayerRuntimeData.SetNoticeGiftEndTime(seconds);

    [DebugCommand("Clear the waits between videos")]
    public static void ClearAdsCD() => PlayerRuntimeData.ClearWatchActAdsCD();

    /// <summary>
    /// The name must be a single word, because Run splits the text at blanks.
    /// </summary>
    [DebugCommand("Open a panel: name")]
    public static void OpenByName(string panel) => UIManager.OpenPanel(panel);

    [DebugCommand("Hide the top bar")]
    public static void CloseUI() => World.First<HiddenTopUI>()?.PanelNameToHidde2("AchievementPanel");

    /// <summary>
    /// Without a live CameraHandle this and the next two camera commands do nothing.
    /// </summary>
    [DebugCommand("Camera: zoom speed")]
    public static void CamZoomSpeed(float speed) => CameraHandle.Instance.Live()?.SetZoomSpeed(speed);

    [DebugCommand("Camera: smoothness")]
    public static void CamSmoothness(float smoothness) => CameraHandle.Instance.Live()?.SetMoveSmoothness(smoothness);

    [DebugCommand("Camera: pan speed")]
    public static void CamMoveMulti(float factor) => CameraHandle.Instance.Live()?.SetMoveMulti(factor);

    [DebugCommand("Globe: turning speed")]
    public static void EarthRotateSpeed(float speed) => World.First<TheEarthCtrl>()?.DebugEarthRotateSpeed(speed);

    /// <summary>
    /// A bool property is ticked instead of typed. The getter reads the game's own switch, so IsOn
    /// shows its present state even when other code changed it.
    /// </summary>
    [DebugCommand("Always allow throwing away")]
    public static bool CanTrash { get => PropManager.IsCanTrash; set => PropManager.IsCanTrash = value; }

    /// <summary>
    /// Reading uses the field, but writing goes through SetIsOnFastPassLv; keep it so, or whatever
    /// that method does besides is skipped.
    /// </summary>
    [DebugCommand("Pass levels quickly")]
    public static bool FastPass { get => Global.Instance.IsSetFastPassLv; set => Global.Instance.SetIsOnFastPassLv(value); }

    [DebugCommand("Small shop after a loss")]
    public static bool ShowMiniStore { get => Global.failMiniStoreEnabled; set => Global.failMiniStoreEnabled = value; }

    [DebugCommand("Log memory")]
    public static bool ShowMemory
    {
        get => Global.ShowMemoryLog;
        set
        {
            // The running game uses the static switch; the copy in Prefs, 1 or 0, keeps the choice
            // for a later run.
            Global.ShowMemoryLog = value;
            Prefs.Set("ShowMemoryLog", value ? 1 : 0);
        }
    }
}
