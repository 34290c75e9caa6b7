namespace Tobrellan.Game;

/// <summary>For a panel that points by itself: the hole in the shade on this object begins as wide as the screen and closes in on its target.</summary>
public class RectGuidanceController : Component
{
    const float ShrinkTime = 0.5f;

    public Image Target = null!;

    Vector2 middle, wanted, half, speed;

    GuideShade Shade => Get<GuideShade>()!;

    public override void OnFirstFrame()
    {
        Get<GuidanceEventPenetrate>()?.SetTargetImage(Target);
        var area = Shade.AreaOf(Target.Object);
        (middle, wanted) = (new(area.MidX, area.MidY), new Vector2(area.Width, area.Height) / 2);
        half = (Shade.Box.Size / 2) + Vector2.Abs(middle);
    }

    // A spring that just does not swing.
    public override void OnFrame()
    {
        const float stiffness = 2 / ShrinkTime;
        var (delta, left) = ((float)Clock.Delta, half - wanted);
        var (pull, decay) = ((speed + (stiffness * left)) * delta, MathF.Exp(-stiffness * delta));
        (half, speed) = (wanted + ((left + pull) * decay), (speed - (stiffness * pull)) * decay);
        Shade.Open(middle, half, corner: 0);
    }
}
