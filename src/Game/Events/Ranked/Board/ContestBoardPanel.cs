/*
 * Runs the board of a ranked event from opening to closing; subclasses supply the contest and its
 * kind. Fill reads the status and fills the board, and the end of the opening animation starts the
 * count, the climb, the lesson and the reward. PlayReviveAnimation has the board remember its
 * state and fades it out before the base class finishes the closing.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The main screen of a ranked event: its board, the time that is left, help, and the reward when there is one.</summary>
public abstract class ContestBoardPanel : OfferPanel
{
    const string Reward = "Assets/Prefabs/Rank/EventGetRewardPanel";
    const double LeaveSeconds = 0.35;

    // From the template
    public RankBoard Board = null!;
    public Countdown Time = null!;
    public Button HelpBtn = null!;
    public HelpPage HelpPanel = null!;
    public HeroineEntrance? Heroine;

    protected abstract IRankedContest Contest { get; }
    protected abstract ActivityEventType Kind { get; }

    /// <summary>For who sees the board for the first time.</summary>
    protected virtual int? Lesson => null;

    protected bool IsForGetReward { get; private set; }

    public override void Init()
    {
        base.Init();
        HelpBtn.Click.Add(() => ShowHelp(true));
        HelpPanel.Object.Get<Button>()!.Click.Add(() => ShowHelp(false));
    }

    protected override void Fill()
    {
        // Read once for each opening; the reward after the animation goes by this value, even if
        // the status has changed since.
        IsForGetReward = Contest.GetActivityStatus() == EventActivityStatus.IsCanGetReward;
        HelpPanel.Object.Shown = false;
        if (Heroine is not null)
            Heroine.Object.Shown = false;
        Board.Fill(Contest);
        // At zero or below, the text about the results takes the place of the time.
        Time.Ask(() => Contest.GetEndtimeRemainTime(), seconds => seconds > 0 ? Common.GetActivityRemainTimeTxt(seconds) : Text(EventStateManager.CheckResultTextID));
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        Heroine?.Enter();
        // The climb waits for the count, and the lesson for the start of the climb, so that the
        // rows begin from the old score.
        CountUp(TakeGain(), () =>
        {
            Board.Climb();
            if (Lesson is { } lesson && Contest.GetActivityStatus() == EventActivityStatus.IsAcitve)
                BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, lesson);
            // Vez speaks of the rivals.
            if (BeginnerGuideManager.IsTutorialOpening)
                Board.ShowBest();
        });
        // Doesn't wait for the count, which only starts above. Without a reward list the panel
        // gets an empty one.
        if (IsForGetReward && AssetsManager.LoadInstance(Reward, Object)?.Get<EventGetRewardPanel>() is { } reward)
        {
            reward.FillInfo(Board.SelfRank, Kind, Contest.GetCurrentRewardsList(Board.SelfRank) ?? new List<ResultRewards>());
            reward.SetPlayGetRewardAnimCallBack(Board.OpenOwnBox);
        }
    }

    /// <summary>What the last win brought; it is counted up once, before the row climbs.</summary>
    protected virtual int TakeGain() => 0;

    /// <summary>
    /// Calls done at once when nothing was won or the player has no row, so the climb follows in
    /// that case too.
    /// </summary>
    void CountUp(int gain, Action done)
    {
        if (gain > 0 && Board.Own is { } own)
            own.CountUp(gain, done);
        else
            done();
    }

    /// <summary>Vez goes, and the board fades behind her.</summary>
    public override void PlayReviveAnimation()
    {
        // A second call during the fade is ignored, and taps are off until it ends.
        if (IsAnimationing || bgCanvasGroup.Live() is not { } body)
            return;
        (IsAnimationing, body.TakesTaps) = (true, false);
        Clear();
        MultiPanelCtrl.Instance.PanelClosing(this);
        Heroine?.Leave();
        Sky.FadeTo(0, LeaveSeconds);
        body.FadeTo(0, LeaveSeconds).OnDone(() =>
        {
            (IsAnimationing, body.TakesTaps) = (false, true);
            // The panel may have been opened again during the fade; then it comes back instead of
            // closing.
            if (IsOpened)
                PlayOpenAnimation();
            else
                base.PlayReviveAnimation();
        });
    }

    protected override void Clear() => Board.Remember();

    void ShowHelp(bool isOn)
    {
        VoiceManager.PlayTouch(true);
        HelpPanel.Show(isOn);
    }
}
