using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>A component with a place in the draw order: every picture, and the shapes that taps hit.</summary>
public abstract class Sorted : Component
{
    internal readonly Visual? Picture;              // itself, when there is something to draw
    internal DrawGroup Group = DrawGroup.None;      // its canvas, faders and clips; known once the order is
    internal int TreePlace;
    internal SKMatrix Matrix = SKMatrix.Identity;   // from own units, y down, to the picture's space
    internal bool Straight;                         // neither turned nor mirrored
    internal int SeenPlace = -1;

    protected Sorted() => Picture = this as Visual;

    /// <summary>With the faders above it, as all that lies in the order of a canvas does.</summary>
    internal bool Fades => this is Graphic or SceneVisual { FollowsCanvas: true };

    /// <summary>What it covers: own units from the pivot, x right, y down.</summary>
    protected internal virtual SKRect Bounds => SKRect.Empty;

    /// <summary>Brings the cached place up to date.</summary>
    internal void Settle()
    {
        if (SeenPlace == Object.PlaceVersion)
            return;
        Matrix = Flat.Of(Object);
        Straight = Flat.IsStraight(Matrix);
        SeenPlace = Object.PlaceVersion;
        Moved();
    }

    internal virtual void Moved() { }
}
