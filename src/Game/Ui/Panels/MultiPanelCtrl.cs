namespace Tobrellan.Game;

/// <summary>
/// Knows which panels are on screen: only the one on top is seen, the top bar shows what it wants, and panels that open by
/// themselves come one after another.
/// </summary>
public partial class MultiPanelCtrl : Singleton<MultiPanelCtrl>
{
    // Not counted at all
    static readonly HashSet<string> filterShowControlList =
    [
        "PlayerInfoPanel", "MenuPanel", "AchievementShowDialog", "BeginnerGuidePanel", "BusynessDialogNew", "BusynessDialog",
        "ActivityPanelNew", "HomeMenuPanel", "HomePlayerInfoPanel", "MessageBox", "YachtItemLockHintPanel", "DebugDlg",
    ];

    // Seen below others too
    static readonly HashSet<string> filterHideControlList =
    [
        "ShopPanel", "LevelSelectPanel", "PurchaseItemDialog", "GameFailPanel", "PauseBgPanel", "NoticeGiftDialog", "CommonSmallDialog",
        "WaitFinishPanel", "BackpackPanel", "LeaderBoardDialog",
    ];

    static readonly HashSet<string> canNotBeEscCloseList = ["GameProgressReplaceDialog", "BusynessDialog", "WatchAdsRewardsPanel"];

    readonly List<WinBase> panelOpeningList = [];
    readonly List<WinBase> panelShowList = [];      // the last one is on top

    const string EventMap = "ActivityMap";

    int openings;   // that have begun

    string sceneName = "reset";
    bool ishome;
    bool isStartUp = true;
    bool isActivityHome;        // the yacht of an event has no top bar

    static string Scene => Scenes.Active.Name;

    /// <summary>Each scene tells at its start what kind of scene it is.</summary>
    public void CheckScene()
    {
        isActivityHome = ishome = isStartUp = false;
        if (Scene.Contains("Home4"))
        {
            (sceneName, isActivityHome) = ("Home", true);
            return;
        }
        if (Scene.Contains("GameScene"))
        {
            sceneName = "GameScene";
            ForgetDestroyedOpenings();   // "play again" may be pressed before its panel has come in
            CtrlPanelShow(true, false);
        }
        if (Scene.Contains("City"))
            sceneName = "City";
        if (Scene.Contains("Home"))
            (sceneName, ishome) = ("Home", true);
        if (Scene.Contains(EventMap))
            sceneName = EventMap;
        if (Scene.Contains("StartUp"))
            (sceneName, isStartUp) = ("StartUp", true);
    }

    public void CheckCurActivityScene() => isActivityHome |= Scene.Contains("Home4");

    public void ResetPanelList()
    {
        panelOpeningList.Clear();
        panelShowList.Clear();
        waitAutoOpenList.Clear();
        opened = 0;
    }

    // Panels tell what they do

    public void PanelOpening(WinBase panel)
    {
        if (filterShowControlList.Contains(panel.Name) || panelOpeningList.Contains(panel))
            return;
        panelOpeningList.Add(panel);
        panel.OpeningNumber = ++openings;
        MakeRoomFor(panel.Name);
    }

    /// <summary>What lies under the panel comes into sight now.</summary>
    internal void PanelClosing(WinBase panel)
    {
        if (GetPanelShowListCount() > 0 && panelShowList[^1] == panel && panelOpeningList.Count == 0)
            MakeRoomFor(panelShowList is [.., var below, _] ? below.Name : sceneName);
    }

    public void PanelBeOpened(WinBase panel)
    {
        var wasOpening = panelOpeningList.Remove(panel);
        if (filterShowControlList.Contains(panel.Name) || panelShowList.Contains(panel))
            return;
        // One that was slower stays below what was opened from it meanwhile.
        var quicker = wasOpening ? panelShowList.FindIndex(shown => shown.Live()?.OpeningNumber > panel.OpeningNumber) : -1;
        panelShowList.Insert(quicker < 0 ? panelShowList.Count : quicker, panel);
        if (panel.Name != "GameProgressReplaceDialog")
            CtrlPanelShow(true, false);
    }

    public void PanelBeClosed(WinBase panel, bool NeedHideHUD, bool hideHomeMenuPanel)
    {
        if (panelShowList.Remove(panel))
            CtrlPanelShow(NeedHideHUD, hideHomeMenuPanel);
        else if (!IsAnyOnScreen && !isOpenBusynessDialog)
            SetHUDInfoBtnsEnable(true);     // one that never came in had switched them off
        if (panelOpeningList.Remove(panel))
            Log.Error($"{panel.Name} said that it is open, but nobody was opening it");
        if (waitAutoOpenList.Count == 0)
            return;
        switch (panel.Name)
        {
            case "BeginnerGuidePanel":
                ClearWaitAutoOpenQueue(true);
                CheckAutoOpenPanel();
                break;
            case "GameProgressReplaceDialog": ClearWaitAutoOpenQueue(false); break;
            default: CheckAutoOpenPanel(); break;
        }
    }

    /// <summary>A panel was hidden without an animation. Those behind it would wait for ever.</summary>
    internal void ReportHidden(WinBase panel)
    {
        if (panelShowList.Contains(panel))
            PanelBeClosed(panel, true, false);
    }

    /// <summary>A panel is gone without closing.</summary>
    internal void ReportDestroyed(WinBase panel)
    {
        if (filterShowControlList.Contains(panel.Name))
            return;
        ForgetDestroyedOpenings();
        CtrlPanelShow(true, false);
        if (waitAutoOpenList.Count > 0)
            CheckAutoOpenPanel();
    }

    void ForgetDestroyedOpenings() => panelOpeningList.RemoveAll(static opening => opening == null);

    public int GetPanelShowListCount()
    {
        CheckShowListNull();
        return panelShowList.Count;
    }

    public void CheckShowListNull() => panelShowList.RemoveAll(static panel => panel == null);

    public int GetPanelOpeningListCount() => panelOpeningList.Count;

    public bool IsAnyOnScreen => GetPanelShowListCount() > 0 || panelOpeningList.Count > 0;

    /// <summary>A panel moves in, and cannot be closed yet.</summary>
    public bool IsAnyComingIn => panelOpeningList.Exists(static panel => panel.Live() is { IsOpened: true, Object.ShownInTree: true });

    public WinBase? TopPanel => GetPanelShowListCount() > 0 ? panelShowList[^1] : null;

    /// <summary>The panel that Esc may close.</summary>
    public WinBase? GetTheLastPanelInShowList()
    {
        if (GetPanelShowListCount() == 0 || panelShowList[^1] is not { } top || canNotBeEscCloseList.Contains(top.Name))
            return null;
        if (top.Name == "SlotMachineDialog")
        {
            UIManager.GetPanelByName<SlotMachineDialog>("SlotMachineDialog")?.AndriodBackBtnCheckSlotStatus();
            return null;
        }
        return top.Object.ShownInTree ? top : null;
    }
}
