namespace Tobrellan.Game;

// Esc leads back: out of the panel on top, out of the scene, out of the game.
public partial class Global
{
    public const float BtnPressMinTime = 0.2f;

    static readonly string[] places = ["City", "Home", "WorldMap", "GameScene", "StartUp", "ActivityMap"];

    // They lie over all others, but the queue of panels does not know them, or takes taps before it does.
    static readonly string[] uncounted = ["NetOffLineDialog", "InternetCheckDialog", "MessageBox", "AchievementShowDialog", "GuildConfirmPanel", "GuildTournamentIntroduce", "GuildTournamentReward", "DebugDlg"];

    const double SecondPressSeconds = 1;

    bool _backSpaceEnable = true;
    double lastPress = -SecondPressSeconds;

    /// <summary>A press was long enough ago.</summary>
    public bool AndriodBtnCanPress = true;

    public void SetBackSpaceEnable(bool isEnable) => _backSpaceEnable = isEnable;

    void AndroidEscapeBtnDown()
    {
        if (!AndriodBtnCanPress || IsReplaceDialogOpne || !_backSpaceEnable
            || PlayerStatus.PlayerGS == PlayerStatus.EPlayerGameStatus.EPGS_Busyness || !TouchEventsManager.CheckTouchEnable())
            return;
        Run(EscapeBtnMethodTime());

        // Later names win: "ActivityMap" also holds "City".
        if (Array.FindLast(places, Scenes.Active.Name.Contains) is not { } place)
            return;
        var isSecondPress = Clock.RealNow < lastPress + SecondPressSeconds;
        lastPress = Clock.RealNow;
        if (BeginnerGuideManager.IsTutorialOpening)
            GoOnWithTour();
        else if (RewardPanel.Live() is { ShownInTree: true } rewards)
            rewards.Get<RewardsPanel>()?.OnBackKey();
        else if (Array.Find(uncounted, UIManager.CheckPanelOpeningByName) is { } name)
            UIManager.WinDic[name].OnBackKey();
        else if (MultiPanelCtrl.Instance.GetPanelShowListCount() > 0)
            CloseTopPanel();
        else if (!MultiPanelCtrl.Instance.IsAnyComingIn)
            LeaveScene(place, isSecondPress);
    }

    // What a panel tells about itself is a page of it. All other lessons hear Esc themselves.
    static void GoOnWithTour()
    {
        if (BeginnerGuideManager.Instance.IsAtRest && MultiPanelCtrl.Instance.TopPanel.Live() is { } panel)
            PageExit.Leave(panel.Object);
    }

    IEnumerator<Wait> EscapeBtnMethodTime()
    {
        AndriodBtnCanPress = false;
        yield return Wait.Seconds(BtnPressMinTime);
        AndriodBtnCanPress = true;
    }

    static void CloseTopPanel()
    {
        // One that is closing has had its answer.
        if (MultiPanelCtrl.Instance.GetTheLastPanelInShowList().Live() is not { } panel || panel is { IsOpened: false, IsAnimationing: true })
            return;
        panel.AndroidEscapeCloseCallBack = panel.Object.Destroy;
        panel.OnBackKey();
        if (panel.IsOpened)
            panel.AndroidEscapeCloseCallBack = null;
    }

    void LeaveScene(string place, bool isSecondPress)
    {
        switch (place)
        {
            case "City" or "ActivityMap" when UIManager.GetExistencePanelByName<MenuPanel>("MenuPanel").Live() is { IsFlexible: true } menu:
                menu.OnFlexibleBtnClick();
                break;
            // Who presses twice to be rid of a panel, a message or a lesson does not want to leave the map.
            case "City" or "ActivityMap" when isSecondPress:
                break;
            case "City":
                JumpSceneAsync(CommonDefine.Common.GameStartupScene, true);
                break;
            case "Home" when ActivityHomeManager.instance.Live()?.GoBack() == true:
                break;
            case "Home" when UIManager.GetExistencePanelByName<HomeMenuPanel>("HomeMenuPanel").Live()?.GoBack() == true:
                break;
            case "Home":
                JumpToLastSelectCity(false);
                break;
            case "WorldMap" or "ActivityMap":
                JumpToLastSelectCity(true);
                break;
            case "GameScene":
                PauseLevel();
                break;
            case "StartUp":
                AskToQuit();
                break;
        }
    }

    static void PauseLevel()
    {
        if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
            return;
        World.Find("GameManagerSlotObject/GameLogicManagerObj")?.Send("GameLogicPauseClick", true);
        UIManager.OpenPanel("PauseBgPanel", null, null, false, true);
    }

    void AskToQuit()
    {
        var panel = UIManager.GetPanelByName("QuitGamePanel");
        if (panel.Live() is { Object.ShownInTree: true })
            panel!.Close();
        else if (PlayBtn.Live() is { Object.ShownInTree: true })
            UIManager.OpenPanel("QuitGamePanel", null, null, false, true);
    }
}
