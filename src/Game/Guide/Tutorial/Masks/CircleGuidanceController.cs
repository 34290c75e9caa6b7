namespace Tobrellan.Game;

/// <summary>For a panel that points by itself: a round hole over its target in the shade on this object.</summary>
public class CircleGuidanceController : Component
{
    public Image Target = null!;
    public float Radius;

    public override void OnFirstFrame()
    {
        var shade = Get<GuideShade>()!;
        var area = shade.AreaOf(Target.Object);
        shade.Open(new(area.MidX, area.MidY), new(Radius), corner: Radius);
    }
}
