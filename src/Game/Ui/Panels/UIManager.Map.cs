/*
 * Shows and hides the bars around a map and decides whether a level's panel may open. A city level
 * passes through NextPart, which picks the part, and IsLocked, which applies the remote limit,
 * while an event level skips both; the two paths meet in OpenLevel. That stores the choice in
 * PlayerRuntimeData and then opens the panel or hands it to the queue of MultiPanelCtrl. A refused
 * request leaves the stored choice as it was.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// Panels of the maps: the bars around them, and the one that a level is started from.
public partial class UIManager
{
    const string LevelPanel = "LevelSelectPanel";

    static bool IsCity => Scenes.Active.Name.StartsWith(CityScenePreName, StringComparison.Ordinal);
    /// <summary>
    /// True on city and event maps alike, whereas IsCity leaves event maps out.
    /// </summary>
    static bool IsMap => IsCity || Scenes.Active.Name.StartsWith(ActivityScenePreName, StringComparison.Ordinal);

    public static void HidePanelsInCity()
    {
        Log.Info("[UIManager] HidePanelsInCity");
        if (!IsMap)
            return;
        ClosePanel("PlayerInfoPanel");
        ClosePanel("MenuPanel");
    }

    public static void ShowPanelsInCity()
    {
        Log.Info("[UIManager] ShowPanelsInCity");
        if (!IsMap)
            return;
        OpenPanel("PlayerInfoPanel", null, null, false, true);
        OpenPanel("MenuPanel", null, null, false, true);
    }

    public static void ShowPanelIsInRestaurant()
    {
        Log.Info("[UIManager] ShowPanelIsInRestaurant");
        if (Scenes.Active.Name.StartsWith(GameScenePreName, StringComparison.Ordinal))
            OpenPanel("PlayerInfoPanel", null, null, false, true);
    }

    public static bool IsMapPopups(string panelName) => panelName is LevelPanel or "NoticeGiftDialog" || panelName.Contains("DeviceUpgradePanel_");

    public static void CloseMapPopups()
    {
        if (!IsCity)
            return;
        // The names are copied first, so that closing a panel may change WinDic while the loop
        // runs.
        foreach (var name in WinDic.Keys.Where(IsMapPopups).ToArray())
            ClosePanel(name);
    }

    /// <summary>Opens the panel of a city's level, or queues it while others are on screen.</summary>
    public static void CheckOpenLevelPanel(int selectLevel, bool isAutoOpen)
    {
        // A mini game takes the place of the level only if its window reports success; otherwise
        // the level is tried as usual.
        if (MiniGameManager.Instance.MiniGameType != 0 && MiniGameManager.Instance.TryOpenMiniGameWindow(isAutoOpen))
            return;
        Log.Info($"[UIManager] CheckOpenLevelPanel {selectLevel}, {isAutoOpen}");
        if (Global.IsJumpingScene)
        {
            Log.Warn("CheckOpenLevelPanel Global.IsJumpingScene ");
            return;
        }
        if (!PlayerRuntimeData.IsVaildLevel(selectLevel))
        {
            DataAnalysis.RecordLogMessage($"Error!:  Want to open LevelSelectPanel , selectLevel is InvalidValue :{selectLevel}   UIManager.CheckOpenLevelPanel()");
            return;
        }
        if (NextPart(selectLevel) is not { } part || IsLocked(selectLevel, part))
            return;
        if (GetPanelByName(LevelPanel) is { IsOpened: true })
        {
            Log.Warn("CheckOpenLevelPaneL panel.IsOpened True");
            return;
        }
        OpenLevel(selectLevel, part, isAutoOpen);
    }

    /// <summary>The same for a level of an event's map.</summary>
    public static void CheckOpenActivityLevelPanel(int selectLevel, bool isAutoOpen)
    {
        Log.Info($"[UIManager] CheckOpenActivityLevelPanel {selectLevel}");
        if (Global.IsJumpingScene)
            return;
        if (!PlayerRuntimeData.IsVaildLevel(selectLevel))
        {
            var message = $"Error!:  Want to open LevelSelectPanel , selectLevel is InvalidValue :{selectLevel}   UIManager.CheckOpenActivityLevelPanel()";
            Log.Warn(message);
            DataAnalysis.RecordLogMessage(message);
            return;
        }
        // Event levels are always opened at part 1, without a look at their status or the remote
        // lock.
        if (GetPanelByName(LevelPanel) is not { IsOpened: true })
            OpenLevel(selectLevel, 1, isAutoOpen);
    }

    // Which of its three parts is to be played next; none when it is locked or done.
    static int? NextPart(int level)
    {
        var status = PlayerRuntimeData.GetCityLevelStatus(level);
        if (status is (int)ELevelStatus.LS_Lock or -1)
        {
            DataAnalysis.RecordLogMessage($"Error!:  Want to open LevelSelectPanel , selectLevel is {level} LevelStatus is InvalidValue :{status}   UIManager.CheckOpenLevelPanel()");
            return null;
        }
        // The status number itself serves as the part number in GetLevelID and GetLevelInfo, so
        // the values of ELevelStatus must stay in step with the parts in the level table.
        if (status <= (int)ELevelStatus.LS_Passed2)
            return status;
        Log.Warn($"CheckOpenLevelPanel LevelStatus >= (int)Common.ELevelStatus.LS_Passed3 {status}, {(int)ELevelStatus.LS_Passed3} ");
        return null;
    }

    static bool IsLocked(int level, int part)
    {
        var id = CDManager.Data<LevelInfoTable>().GetLevelID(PlayerRuntimeData.PlayerSelectedWorld, level, part);
        var (lockedId, days) = RemoteConfigManager.Instance.GetLockLevelId();
        // The limit itself is locked too, and only while days is at least 1. With lockedId 500 and
        // days 3, id 499 opens and 500 does not; with days 0 both open.
        if (id < lockedId || days < 1)
            return false;
        Log.Warn($"levelID is: {id}");
        Log.Warn($"Could not Open LevelSelectPanel,OpenLevel {id}  >= LevelLockID {lockedId}");
        return true;
    }

    static void OpenLevel(int level, int part, bool isAutoOpen)
    {
        Global.IsNeedOpenLevelPanel = false;
        // Stored before the panel opens or is queued, because neither call below passes the level
        // on as a parameter. A second request while the panel waits therefore replaces the level
        // without adding another entry.
        PlayerRuntimeData.PlayerSelectedLevel = level;
        PlayerRuntimeData.LevelInfo = CDManager.Data<LevelInfoTable>().GetLevelInfo(PlayerRuntimeData.PlayerSelectedWorld, level, part);
        var queue = MultiPanelCtrl.Instance;
        // An automatic request is queued even when the screen is free, and then opens through
        // CheckAutoOpenPanel, which waits for camera, ship and tutorial. A player's own request
        // opens at once unless a panel is shown or still opening.
        if (!isAutoOpen && queue.GetPanelShowListCount() <= 0 && queue.GetPanelOpeningListCount() <= 0)
            OpenPanel(LevelPanel, null, null, false, true);
        else if (!queue.LevelPanelIsWaitingOpen())
            queue.AddOneUncontrolledAutoOpenData(LevelPanel, null, null, -1);
    }
}
