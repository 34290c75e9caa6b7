/*
 * Runs the tournament's board, which has two faces: the ranking, and the next level behind it.
 * Fill puts the ranking in front, makes the next level the chosen one and shows the player's score
 * without the latest gain. Turn swaps the faces, for the buttons as well as for the end of the
 * time. Close gives the game back the city level that PrepareLevel had put aside in
 * TournamentActivity.
 */
using Tobrellan.Game.DmJackpotLuckyWheel;

namespace Tobrellan.Game;

/// <summary>The tournament's board. Its button turns the board over: behind it lies the level that is next.</summary>
public sealed class StageClearEventDialog : ContestBoardPanel
{
    const int LevelTxtID = 200064;
    const double TurnSeconds = 0.3;

    // From the template
    public Fader RankBg = null!, LevelSelectInfoTrans = null!;
    public LevelSelectFillInfo LevelSelectFillinfo = null!;
    public Button SelectLevelBtn = null!;
    public Label SelectLevelTxt = null!;
    public SceneObject LuckyWheelPos = null!;

    public int ShowLevelInt = 1;
    public bool LevelSelectIsOpen;

    LuckyWheelHintIconCtrl? wheelHint;

    static TournamentActivity Tournament => TournamentActivity.Instance;

    protected override IRankedContest Contest => Tournament;
    protected override ActivityEventType Kind => ActivityEventType.tournament;
    protected override int? Lesson => 4941;

    public override void Init()
    {
        base.Init();
        SelectLevelBtn.Click.Add(SelectLevelBtnOnClick);
        LevelSelectFillinfo.GetCloseBtn()?.Click.Add(ShowRank);
        if (!JackpotLuckyWheelManager.CheckIfTimeOut())
            HangWheelHint();
    }

    void HangWheelHint()
    {
        wheelHint = EventWidget.Make<LuckyWheelHintIconCtrl>("Assets/Activity/LuckyWheelHint", LuckyWheelPos);
        // Stays hidden until OpenAnimFinishCallback, so that it does not drop in while the board
        // is still opening.
        wheelHint?.Object.Shown = false;
        wheelHint?.SetIcoBtnOnClickAction(static () =>
        {
            // Asked again at the click, because the wheel's time can run out while the board is
            // open.
            if (!JackpotLuckyWheelManager.CheckIfTimeOut())
                UIManager.OpenPanel(nameof(LuckyWheelIntroducePanel));
        });
    }

    protected override void Fill()
    {
        base.Fill();
        // The stored place counts from 0 and the text from 1, so place 5 reads as level 6.
        ShowLevelInt = Tournament.GetActivityPoolIdx() + 1;
        SelectLevelTxt.Text = string.Format(Text(LevelTxtID), ShowLevelInt);
        (RankBg.Object.Shown, RankBg.Alpha, RankBg.Object.LocalScale) = (true, 1, Vector3.One);
        (LevelSelectInfoTrans.Object.Shown, LevelSelectIsOpen) = (false, false);
        // PrepareLevel runs only while the tournament is active. Otherwise the chosen level is
        // left as it is.
        SelectLevelBtn.Usable = Tournament.GetActivityStatus() == EventActivityStatus.IsAcitve && PrepareLevel();
        // Without clearing, each Fill would add CloseLevels once more. A handler that is to stay
        // has to be added after this line.
        Time.Over.Clear();
        Time.Over.Add(CloseLevels);
        // After a challenge that brought the score to 15, the row starts at 12. Gain only reads
        // the flag, so the points are still there for TakeGain.
        Board.Own?.ShowScore(Board.Own.Score - Gain);
    }

    // It counts as the chosen level until the board closes: after a game the map brings the player back here.
    bool PrepareLevel()
    {
        if (Tournament.GetTopRankActivityLevelInfo() is not { } level)
            return false;
        // After a tournament game the chosen level is already a tournament level. Saving that one
        // would overwrite the city's, and Close could not bring it back.
        if (!TournamentActivity.IsTournamentLevel)
            Tournament.LevelInfoBeforeOpenPanel = PlayerRuntimeData.LevelInfo;
        PlayerRuntimeData.LevelInfo = level;
        LevelSelectFillinfo.Init(false, this);
        return true;
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        Tournament.SetHavenShownMainActUIPanel();
        LevelSelectFillinfo.ResponsePanelOpenAnimFinish();
        if (wheelHint.Live() is not { } hint || JackpotLuckyWheelManager.CheckIfTimeOut())
            return;
        hint.Object.Shown = true;
        hint.PlayDownAnim();
    }

    static int Gain => Tournament.IsNeedShowGetScore switch
    {
        ShowGetScoreAnimType.One => 1,
        ShowGetScoreAnimType.Three => 3,
        _ => 0,
    };

    protected override int TakeGain()
    {
        // Read before the flag is reset, so the gain is handed out once and a second call gives 0.
        var gain = Gain;
        Tournament.IsNeedShowGetScore = ShowGetScoreAnimType.None;
        return gain;
    }

    public override void Close()
    {
        // A level that is not the tournament's has been chosen elsewhere and stays.
        if (IsOpened && TournamentActivity.IsTournamentLevel)
            PlayerRuntimeData.LevelInfo = Tournament.LevelInfoBeforeOpenPanel;
        base.Close();
    }

    protected override void Clear()
    {
        base.Clear();
        Tournament.IsNeedShowGetScore = ShowGetScoreAnimType.None;
        LevelSelectFillinfo.ClearPropItems();
    }

    // Turning the board over

    public void SelectLevelBtnOnClick() => Turn(RankBg, LevelSelectInfoTrans, isLevel: true);

    public void ShowRank() => Turn(LevelSelectInfoTrans, RankBg, isLevel: false);

    void Turn(Fader from, Fader to, bool isLevel)
    {
        // A turn to the side already in front does nothing, so CloseLevels can call ShowRank at
        // any time.
        if (LevelSelectIsOpen == isLevel)
            return;
        LevelSelectIsOpen = isLevel;
        VoiceManager.PlayTouch(true);
        if (isLevel)
            LevelSelectFillinfo.RefreshLevelItemList();
        foreach (var side in new[] { from, to })
        {
            // A quick second click comes while the first turn still runs. Its fade would go on to
            // hide the side that is now coming back.
            Tweens.Kill(side);
            Tweens.Kill(side.Object);
        }
        from.Object.ScaleTo(0.5f, TurnSeconds);
        from.FadeTo(0, TurnSeconds).OnDone(() => from.Object.Shown = false);
        (to.Object.Shown, to.Alpha, to.Object.LocalScale) = (true, 0, new(0.5f));
        // The new side starts after 0.15 seconds, when the old one is half gone, swells to 1.1 by
        // 0.45 seconds and settles at 1 in another 0.1.
        to.FadeTo(1, TurnSeconds).Delay(TurnSeconds / 2);
        to.Object.ScaleTo(1.1f, TurnSeconds).Delay(TurnSeconds / 2).OnDone(() => to.Object.ScaleTo(1, 0.1));
    }

    void CloseLevels()
    {
        SelectLevelBtn.Usable = false;
        ShowRank();
    }
}
