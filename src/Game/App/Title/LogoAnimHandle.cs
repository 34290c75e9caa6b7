namespace Tobrellan.Game;

/// <summary>Steps of the title's logo, called from its clips.</summary>
public class LogoAnimHandle : Component
{
    public StateClips? logoAnimHandle;

    public override void OnCreate() => logoAnimHandle ??= Get<StateClips>();

    public void SwitchNextAnimation() => SwitchAnimationImmediate(1);

    public void SwitchAnimationImmediate(int idx) => logoAnimHandle?.Play(idx == 0 ? "drop" : "sway");

    /// <summary>Above the sign-in button: the first sign-in brings a gift.</summary>
    public void ShowFacebookRewardBubble()
    {
        if (Global.Instance.FacebookBtn.Live()?.Child("FacebookLoginReward") is { } bubble)
            bubble.Shown = CommonDefine.Common.IsNeedShowFirstLoginReward();
    }

    public void AnimEnd() => Global.IsLogoAnimEnd = true;
}
