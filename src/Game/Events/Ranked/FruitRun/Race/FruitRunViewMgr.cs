/*
 * Runs the fruit race panel from opening to closing. Fill resets the lanes and lets
 * CheckConditionAndShow pick the view for the activity's status: choice, race or settlement. The
 * choice leads into the race through its callback, while a race that is shown straight away begins
 * in OpenAnimFinishCallback. OnFrame watches the end time and puts up the closing tip when it runs
 * out during an active race. The two flags isShowSelectPlayerPanel and isShowCloseTipPanel tell
 * these methods which view is up.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>The race: first the choice of a fruit, then seven lanes, in the end the podium.</summary>
public partial class FruitRunViewMgr : OfferPanel
{
    public const int CLOSE_TIP_TEXT_ID = 200806;
    public const float OPEN_ANI_TOTAL_LENGTH = 1.5f;
    public const int TutorialID = 2519;

    const float CloseAfter = 20;   // seconds, when the race has ended before the player's eyes

    // From the template; the lists are in the order of the lanes
    public SceneObject commonPanelTr = null!, competitionPanelTr = null!, settlementPanelTr = null!, closeTipPanelTr = null!, helpPanelTr = null!;
    public SceneObject bottomBgTr = null!, timeImage = null!;
    public List<TrackCtr> tracksList = [];
    public List<FruitRunPlayerInfoCtr> playerInfoCtrList = [];
    public List<FruitRunPlayerCtr> playerCtrList = [];
    public List<SceneObject> pops = [];
    public List<ScrollingStrip> scenery = [];
    public FruitRunSelectPlayerPanelCtr selectPlayerPanelCtr = null!;
    public FruitRunResultUiCtr resultCtr = null!;
    public FruitRunPackageBoard rewardsList = null!;
    public Countdown timeText = null!, closeTipText = null!;
    public Button helpButton = null!, competitionBgBtn = null!, OKBtnInCloseTipPanel = null!;
    public SceneObject runnerSpot = null!, scoreSpot = null!, packageSpot = null!;   // what the lesson points at

    /// <summary>
    /// ShowOnly sets the first with each change of view. The second is set by ShowCloseTipPanel and
    /// stays until the next Fill.
    /// </summary>
    bool isShowSelectPlayerPanel, isShowCloseTipPanel;

    static FruitRunActivity Race => FruitRunActivity.Instance;

    /// <summary>
    /// Asked anew at each use; it can be lower than the number of lanes, so loops over the lanes
    /// have to check it.
    /// </summary>
    static int Runners => Race.GetPlayerCount();

    public override void Init()
    {
        base.Init();
        helpButton.Click.Add(ShowHelpPanel);
        competitionBgBtn.Click.Add(rewardsList.Close);
        OKBtnInCloseTipPanel.Click.Add(Close);
        // Needs a pop for each runner, in the same order, or the index runs past the end.
        foreach (var (lane, runner) in playerCtrList.Index())
            runner.Wear(pops[lane]);
    }

    protected override void Fill()
    {
        Object.Shown = true;
        // Left set from an earlier opening, this would keep OnFrame and StartTutorial from doing
        // anything.
        isShowCloseTipPanel = false;
        InitComponent();
        timeImage.Shown = Race.GetRemainSecond() > 0;
        timeText.Ask(static () => Race.GetRemainSecond(), Common.GetActivityRemainTimeTxt);
        if (!CheckConditionAndShow())
            Close();
    }

    protected override void Clear()
    {
        // Drops what After still has waiting, such as the start of the runs, so that it does not
        // fire on a closed panel.
        CancelAll();
        VoiceManager.PlayGameSceneBg(true);
        Race.RefreshFruitRunEnterBtnState();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // While the choice is up the race must wait; the callback in ShowSelectPlayerPanel starts
        // it then.
        if (IsOpened && !isShowSelectPlayerPanel && Race.EActivityStatus == FruitRunActivityStatus.IsAcitve)
            StartRace();
    }

    // The time may run out while the player looks on.
    public override void OnFrame()
    {
        // Less than 1 left counts as over. The tip's own flag ends this check, so the tip comes up
        // once per opening.
        if (!IsOpened || isShowCloseTipPanel || Race.EActivityStatus != FruitRunActivityStatus.IsAcitve || Race.GetEndtimeRemainTime() >= 1)
            return;
        Race.CheckActivityStatus();
        // Locks the confirm button, so nobody can enter a race that is over.
        if (isShowSelectPlayerPanel)
            selectPlayerPanelCtr.StopSelectPlayer();
        ShowCloseTipPanel();
    }

    public void ShowHelpPanel() => helpPanelTr.Shown = true;

    public override void OnBackKey()
    {
        // The help panel gets the key first; the panel itself reacts only when GoBack returns
        // false.
        if (!helpPanelTr.Get<FruitRunHelpPanelAniCtr>()!.GoBack())
            base.OnBackKey();
    }

    void InitComponent()
    {
        rewardsList.CloseAtOnce();
        helpPanelTr.Shown = closeTipPanelTr.Shown = false;
        // One index serves three lists, so the infos and runners must be at least as many as the
        // tracks.
        for (var lane = 0; lane < tracksList.Count; lane++)
        {
            tracksList[lane].InitComponentState();
            playerInfoCtrList[lane].InitComponentState();
            playerCtrList[lane].Init();
        }
    }

    /// <summary>
    /// An active race without a character leads to the choice, with one to the race; a waiting
    /// reward or a mere look back leads to the settlement. Any other status returns false, on which
    /// Fill closes the panel.
    /// </summary>
    bool CheckConditionAndShow()
    {
        var status = Race.GetActivityStatus();
        if (status == FruitRunActivityStatus.IsAcitve && !Race.IsHaveCharacterId())
            ShowSelectPlayerPanel();
        else if (status == FruitRunActivityStatus.IsAcitve)
            ShowCompetitionPanel();
        else if (status is FruitRunActivityStatus.IsCanGetReward or FruitRunActivityStatus.IsJustShow)
            ShowSettlementPanel(status);
        else
            return false;
        return true;
    }

    /// <summary>
    /// Shows the given view and hides the other two. Views have to be switched through here,
    /// because isShowSelectPlayerPanel is set along with them and steers OnFrame and
    /// OpenAnimFinishCallback.
    /// </summary>
    void ShowOnly(SceneObject? view, bool isMoving)
    {
        competitionPanelTr.Shown = view == competitionPanelTr;
        settlementPanelTr.Shown = view == settlementPanelTr;
        selectPlayerPanelCtr.Object.Shown = isShowSelectPlayerPanel = view == selectPlayerPanelCtr.Object;
        bottomBgTr.Shown = !isShowSelectPlayerPanel;
        MoveBg(isMoving);
    }

    public void ShowSelectPlayerPanel()
    {
        ShowOnly(selectPlayerPanelCtr.Object, isMoving: false);
        selectPlayerPanelCtr.Show(() =>
        {
            ShowCompetitionPanel();
            StartRace();
        });
    }

    public void ShowCompetitionPanel()
    {
        ShowOnly(competitionPanelTr, isMoving: true);
        VoiceManager.PlayFruitRunCompetitionBgMusic();
    }

    /// <summary>The race has ended while it was looked at: a word, and the way out.</summary>
    public void ShowCloseTipPanel()
    {
        isShowCloseTipPanel = true;
        closeTipPanelTr.Shown = true;
        // Held at 0, so the text does not count into negative time.
        closeTipText.Ask(static () => Math.Max(0, Race.GetResulttimeRemainTime()),
            static seconds => string.Format(LanguageManager.Instance.GetText(CLOSE_TIP_TEXT_ID), Common.GetActivityRemainTimeTxt(seconds)));
        // Grows from nothing past its size to 1.05, back to 0.95 and then to 1, in three steps of
        // 0.2.
        closeTipPanelTr.LocalScale = Vector3.Zero;
        Tweens.Steps(closeTipPanelTr, done: null, (1.05f, 0.2f), (0.95f, 0.2f), (1, 0.2f));
        After(CloseAfter, Close);
    }

    public void MoveBg(bool move)
    {
        foreach (var strip in scenery)
            strip.Moving = move;
    }
}
