using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>
/// The screen of a season: its stages in a list that scrolls, the points, the gifts that wait and the last box. It shows once
/// what was won since it was last seen. The three kinds differ in their template, tickets and lessons.
/// </summary>
public abstract partial class PassScreen : OfferPanel
{
    const int LastCallDays = 3, ButtonLesson = 4380;

    // From the template
    public ScrollBox ScrollComp = null!;
    public Box Content = null!;
    public SceneObject RewardItem = null!;          // a stage
    public float Pitch = 331;                       // from stage to stage
    public Fader Start = null!;                     // a shade where the stages slide under the tickets
    public SceneObject StartRope = null!;           // golden as long as the first stage in view is reached
    public Button HelpBtn = null!, BasicInfo = null!;
    public Fader BaseNode = null!;
    public SceneObject HelpViewObj = null!, IntegralViewObj = null!;
    public Countdown TimeText = null!;
    public SceneObject LastCall = null!;            // gifts that nobody takes come when it has ended
    public PassTip Tip = null!;
    public Button TouchMaskPad = null!;
    public PassTag[] Tags = [];
    public BattlePassBoxItem BoxItem = null!;
    public BattlePassDisplayItem BattlePassDisplayItem = null!;

    readonly List<PassRow> rows = [];
    bool isNeedJumpHome;

    protected static BattlePassActivity Pass => BattlePassActivity.Instance;
    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    /// <summary>The lesson that begins with the screen.</summary>
    protected abstract int Lesson { get; }

    /// <summary>A lesson begins with this opening.</summary>
    protected virtual bool TeachesNow => IsDue(Lesson);

    int MaxLevel => Pass.GetSeasonRewardInfoMaxLevel();

    public override void Init()
    {
        base.Init();
        HelpBtn.Click.Add(ShowHelpView);
        BasicInfo.Click.Add(ShowIntegralView);
        foreach (var view in new[] { HelpViewObj, IntegralViewObj })
            view.Get<Button>()!.Click.Add(() => LeaveView(view));
        foreach (var tag in Tags)
            tag.Tap.Click.Add(() => TapTag(tag));
        BoxItem.Init(this);
        Tip.Init(TouchMaskPad);
        RewardItem.Shown = false;
    }

    /// <summary>Who has found the screen needs no hint to its button.</summary>
    public override void Open()
    {
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(ButtonLesson))
            BeginnerGuideManager.Instance.FinshedOptTutorial(ButtonLesson, true, false);
        base.Open();
    }

    protected override void Fill()
    {
        HelpViewObj.Shown = IntegralViewObj.Shown = false;
        (BaseNode.Object.Shown, BaseNode.Alpha, isNeedJumpHome) = (true, 1, false);
        Tip.Hide();
        LastCall.Shown = Pass.SecondsLeft() < LastCallDays * 86400;
        InitData();
        InitUI();
        InviteFriendsWindow.ShowCounters();
    }

    void InitUI()
    {
        foreach (var row in rows)
            row.Object.Destroy();
        rows.Clear();
        for (var stage = 0; stage < MaxLevel; stage++)
        {
            var row = RewardItem.Copy(Content.Object).Get<PassRow>()!;
            row.Object.Name = $"Stage{stage}";
            row.Object.Box!.Offset = new(Pitch * (stage + 0.5f), 0);
            row.Object.Shown = true;
            row.Init(this, stage, last.Reached);
            rows.Add(row);
        }
        Content.Width = Pitch * MaxLevel;
        FreshTicksState();
        BoxItem.Refresh();
        FreshTreasureAnimation();
        ScrollComp.Enabled = false;
        doubleIcon.Shown = PlayerRuntimeData.CheckWinDoubleState();
        tripleIcon.Shown = Pass.CheckIsGetTripleScore();
        PlaceAt(last.nextLevel);
        ShowProgress(last);
        HideFarRows();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        if (!IsOpened)
            return;
        TimeText.Ask(Pass.SecondsLeft, Common.GetActivityRemainTimeTxt);
        InitContentPostion();
        Teach();
    }

    protected virtual void Teach() => Teach(Lesson);
    protected virtual void TeachLastBox() { }
    protected static bool IsDue(int lesson) => BeginnerGuideManager.GivesLessons && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(lesson);
    protected void Teach(int lesson) => BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, lesson, Object);

    public override void Close()
    {
        if (isShowUnLockEffect)
            return;
        StopAll();
        base.Close();
    }

    public override void ReviveAnimFinishCallback()
    {
        var jumps = isNeedJumpHome;
        isNeedJumpHome = false;
        base.ReviveAnimFinishCallback();
        if (jumps)
            Global.JumpSceneToHome(1);
    }

    // Esc closes what lies on top.
    public override void OnBackKey()
    {
        if (HelpViewObj.Shown || IntegralViewObj.Shown)
            LeaveView(HelpViewObj.Shown ? HelpViewObj : IntegralViewObj);
        else
            base.OnBackKey();
    }

    public override void OnLateFrame() => HideFarRows();

    // Some forty stages with three gifts each: only those in view cost anything.
    void HideFarRows()
    {
        if (rows.Count == 0)
            return;
        Start.Alpha = Math.Clamp(-Content.Offset.X / 60, 0, 1);
        StartRope.Shown = -Content.Offset.X / Pitch < now.nextLevel - 0.5f;
        var (left, right) = (-Content.Offset.X - Pitch, -Content.Offset.X + ((Box)ScrollComp.Object.Box!).Width + Pitch);
        for (var i = 0; i < rows.Count; i++)
        {
            var at = Pitch * (i + 0.5f);
            var isNear = at > left && at < right;
            if (rows[i].Object.Shown != isNear)
                rows[i].Object.Shown = isNear;
        }
    }

    // Views

    public void ShowHelpView() => ShowView(HelpViewObj);
    public void ShowIntegralView() => ShowView(IntegralViewObj);

    void ShowView(SceneObject view)
    {
        if (!isShowUnLockEffect && !view.Shown)
            HideBaseNode(() => view.Shown = true);
    }

    void LeaveView(SceneObject view)
    {
        if (isShowUnLockEffect)
            return;
        view.Shown = false;
        ShowBaseNode();
    }

    void HideBaseNode(System.Action then) => FadeBaseNode(0, () =>
    {
        BaseNode.Object.Shown = false;
        then();
    });

    void ShowBaseNode()
    {
        BaseNode.Object.Shown = true;
        FadeBaseNode(1, static () => { });
    }

    void FadeBaseNode(float alpha, System.Action then)
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, "BattlePass", false, true);
        BaseNode.FadeTo(alpha, 0.3).OnDone(() =>
        {
            TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, "BattlePass", true, true);
            then();
        });
    }
}
