using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>
/// An event whose score climbs through stages: a toy that grows, a bar, a gift for each stage, and Vez. It opens as it was left,
/// shows what has been won since, and opens the gifts that were reached.
/// </summary>
public abstract class StageEventPanel : OfferPanel
{
    const float FireworkSeconds = 4;

    // From the template
    public Button HelpBtn = null!, HelpCloseBtn = null!, PlayBtn = null!;
    public Countdown TimeText = null!;
    public StageBar SliderFill = null!;
    public UISpineAnimCtrl VezSpAni = null!;
    public SceneObject FirePoint = null!;
    public SceneObject HelpPanelTrans = null!;
    public HelpPage HelpPanelCom = null!;
    public RewardBubble Bubble = null!;

    protected abstract TimeSpan TimeLeft { get; }

    public override void Init()
    {
        base.Init();
        HelpBtn.Click.Add(OnHelpBtnClick);
        HelpCloseBtn.Click.Add(OnHelpCloseBtnClick);
        PlayBtn.Click.Add(OnPlayBtnClick);
    }

    protected override void Fill()
    {
        HideHUD();
        HelpPanelTrans.Shown = FirePoint.Shown = false;
        Bubble.CloseAtOnce();
        SetButtonState(true);
        TimeText.Ask(() => TimeLeft.TotalSeconds, Common.GetActivityRemainTimeTxt);
    }

    public override void Close()
    {
        StopAll();
        CancelAll();
        VoiceManager.PlayFireworksSoundLoop(false);
        base.Close();
    }

    public void OnHelpBtnClick() => HelpPanelCom.Show(true);
    public void OnHelpCloseBtnClick() => HelpPanelCom.Show(false);

    public virtual void OnPlayBtnClick()
    {
        if (!IsOpened)
            return;
        Close();
        NextLevel.Play();
    }

    public void SetButtonState(bool state) => HelpBtn.Usable = PlayBtn.Usable = CloseBtn!.Usable = state;

    /// <summary>No counter shows above it.</summary>
    public void HideHUD()
    {
        if (IsOpened)
            InviteFriendsWindow.ShowCounters();
    }

    protected IEnumerator<Wait> Fireworks()
    {
        FirePoint.Shown = true;
        VoiceManager.PlayFireworksSoundLoop(true);
        yield return Wait.Seconds(FireworkSeconds);
        FirePoint.Shown = false;
        VoiceManager.PlayFireworksSoundLoop(false);
    }
}
