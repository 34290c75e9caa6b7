namespace Tobrellan.Game;

/// <summary>Shows how a slider is drawn to its end.</summary>
public class YachtGoldBeginnerSliderCtrl : Component
{
    public ClipPlayer anim = null!;

    public override void OnShow() => anim.Play("YachtGoldBeginnerAnim");
}
