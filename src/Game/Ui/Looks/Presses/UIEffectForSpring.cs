/*
 * Scales root down on a press and back on release. Each animation starts through Scale, which
 * kills the running tween on root first, so a quick tap can't leave two of them pulling at once.
 * OnCreate must run before any press, because it gives root its fallback, the component's own
 * object.
 */
namespace Tobrellan.Game;

/// <summary>Shrinks while pressed and springs back.</summary>
public class UIEffectForSpring : Component, IPress
{
    public SceneObject? root;
    public bool isUptoRecover;              // back at once, without the bounce
    public bool IsCanPlayAnimation = true;

    public override void OnCreate() => root = root.Live() ?? Object;

    public void OnPress(PointerData pointer)
    {
        if (IsCanPlayAnimation)
            Animation_Reduce();
    }

    public void OnRelease(PointerData pointer)
    {
        if (!IsCanPlayAnimation)
            return;
        if (isUptoRecover)
            Animation_Recover();
        else
            Animation_Spring();
    }

    /// <summary>
    /// If the object is out of sight when the shrink ends, it goes back to 1 and doesn't reappear
    /// at 0.9.
    /// </summary>
    public void Animation_Reduce() => Scale(0.9f, 0.3).OnDone(() =>
    {
        if (!Object.ShownInTree)
            Animation_Recover();
    });

    public void Animation_Spring() => Scale(1.1f, 0.3).OnDone(() => root!.ScaleTo(1, 0.1));

    public void Animation_Recover() => Scale(1, 0.1);

    Tween Scale(float scale, double seconds)
    {
        Tweens.Kill(root);
        return root!.ScaleTo(scale, seconds);
    }
}
