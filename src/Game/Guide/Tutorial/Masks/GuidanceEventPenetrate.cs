namespace Tobrellan.Game;

/// <summary>The shade on this object takes all clicks but those on its target.</summary>
public class GuidanceEventPenetrate : Component, IHitFilter
{
    Image? targetImage;

    public void SetTargetImage(Image target) => targetImage = target;

    public bool IsRaycastLocationValid(Vector2 screen) => targetImage.Live() is not { } target || !ScreenArea.Of(target.Object).Contains(screen.X, screen.Y);

    public bool TakesTap(Vector3 world) => IsRaycastLocationValid((Object.Root.Get<Canvas>()?.Camera ?? Camera.Main).ToScreen(world));
}
