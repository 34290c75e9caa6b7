namespace Tobrellan.Game;

/// <summary>The snack bar's neon burger: it lights up layer by layer, and then goes on for ever.</summary>
public class SnackBgAnimCtrl : Component
{
    public SpineAnimCtrl? bgArmature;
    public float startLength = 12.5f;   // seconds

    public override void OnFirstFrame()
    {
        bgArmature = Child("SPAni")?.Get<SpineAnimCtrl>();
        Run(LoopLater());
    }

    IEnumerator<Wait> LoopLater()
    {
        yield return Wait.Seconds(startLength);
        bgArmature.Live()?.PlaySpineAnim("hanbaoxunhuan", isLoop: true, updateAnim: false);
    }
}
