using static Tobrellan.Game.ConfigureTable.EDailyTaskStatus;

namespace Tobrellan.Game;

/// <summary>A chest on the stand of the daily tasks: shut, hopping because it may be opened, or open.</summary>
public sealed class DailyChest : Component
{
    // From the template
    public Button GiftBtn = null!;
    public ClipPlayer Motion = null!;
    public SceneObject Shut = null!, Opened = null!, Ps = null!, TargetIcon = null!;
    public Label Needed = null!, Reached = null!;
    public LimitBoardAni LimitItem = null!;
    public RewardSlots Contents = null!;

    public void Show(DailyTaskData? chest, bool markNow)
    {
        Object.Shown = chest is not null;
        if (chest is null)
            return;
        Needed.Text = Reached.Text = $"{chest.Target}";
        Opened.Shown = chest.Status == EDTS_Completed;
        Shut.Shown = !Opened.Shown;
        Ps.Shown = chest.Status == EDTS_WaitReward;
        Motion.Play(Ps.Shown ? "ready" : "rest");
        if (markNow)
            TargetIcon.Shown = chest.Status != EDTS_Running;
    }

    /// <summary>Its number turns golden.</summary>
    public void PopMark()
    {
        if (TargetIcon.Shown)
            return;
        TargetIcon.Shown = true;
        VoiceManager.PlayEarnReward(true);
        Tweens.Steps(TargetIcon, done: null, (2, 0.2f), (0.6f, 0.2f), (1.4f, 0.2f), (0.8f, 0.2f), (1, 0.2f));
    }
}
