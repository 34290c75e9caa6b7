namespace Tobrellan.Game;

/// <summary>Draws nothing, and takes the taps that fall within the outline on its object.</summary>
public sealed class BuildPolColliderPress : Graphic, IHitFilter
{
    HitShape? polygon;

    public bool TakesTap(Vector3 world) => (polygon ??= Get<HitShape>())?.Holds(world) == true;
}
