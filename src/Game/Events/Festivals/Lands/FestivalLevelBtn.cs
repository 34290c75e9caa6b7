namespace Tobrellan.Game;

/// <summary>A level in a land with a pass: it also carries the bubble with what the pass pays.</summary>
public abstract class FestivalLevelBtn : ActivityLevelBtn
{
    public Action<int>? clickAction;

    /// <summary>On which side the bubble hides nothing, a digit for each level.</summary>
    protected abstract string BubbleSides { get; }

    protected override bool TakesTaps => true;

    public void SetHandler(Action<int>? clickAction) => this.clickAction = clickAction;

    public override void OnClick() => OnSelfClick();

    public void OnSelfClick()
    {
        if (IsSelectedLevel())
            Bounce();
        VoiceManager.PlayLevelBtnFlySound(true);
        clickAction?.Invoke(level);
    }

    public void ShowRewardBubble(FestivalMapVipBubble bubble)
    {
        bubble.Object.SetParent(Object);
        bubble.Object.LocalPosition = Vector3.Zero;
        bubble.Show(level <= BubbleSides.Length ? BubbleSides[level - 1] - '0' : 1, true);
        bubble.CheckRefresh();
    }

    /// <summary>Marks it in a lesson.</summary>
    public void ShowBeginnerObj() => Object.Child("BeginnerObj")?.Shown = true;
}
