namespace Tobrellan.Engine;

/// <summary>What neighbours in the tree have in common: their canvas, camera, faders and clips.</summary>
sealed class DrawGroup
{
    public static readonly DrawGroup None = new();

    public DrawGroup? Above;
    public Canvas? Canvas;          // the nearest one
    public Canvas? Sorting;         // gives layer, order and depth
    public Fader? Fader;
    public Camera? Camera;          // null: the main camera
    public Clip? Clip;              // cuts this group itself
    public DrawGroup? Clipped;      // the nearest group with a clip, this one included
    public float Alpha = 1;

    /// <summary>False when a fader above lets taps through.</summary>
    public bool TakesTaps
    {
        get
        {
            for (var group = this; group is not null; group = group.Above)
            {
                if (group.Fader is { TakesTaps: false })
                    return false;
            }
            return true;
        }
    }

    /// <summary>The hit tester of the nearest canvas. Without one no graphic is hit.</summary>
    public HitTester? HitTester => Canvas?.Object.Get<HitTester>() is { Enabled: true } tester ? tester : null;

    /// <summary>Whether no clip above cuts off this point of the world.</summary>
    public bool Shows(System.Numerics.Vector3 world)
    {
        for (var cut = Clipped; cut is not null; cut = cut.Above?.Clipped)
        {
            if (!cut.Clip!.Holds(world))
                return false;
        }
        return true;
    }

    public void Start(DrawGroup? above)
    {
        Above = above;
        Canvas = above?.Canvas;
        Sorting = above?.Sorting;
        Camera = above?.Camera;
        Clipped = above?.Clipped;
        Fader = null;
        Clip = null;
        Alpha = 1;
    }

    public void Settle() => Alpha = (Above?.Alpha ?? 1) * (Fader?.Alpha ?? 1);
}
