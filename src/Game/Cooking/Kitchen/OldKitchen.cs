using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The first restaurants: a tap tells what kind of thing was tapped, and which.</summary>
public abstract class OldKitchen : Kitchen
{
    // A drink machine answers whatever number it is told.
    protected override Spot Find(in DmTouchData tap) =>
        base.Find(tap) is { IsNone: false } spot ? spot : base.Find(tap with { Param = 1 }) is { Row.Kind: PlaceKind.cup } cup ? cup : Spot.None;
}
