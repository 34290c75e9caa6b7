namespace Tobrellan.Engine;

/// <summary>
/// Carries the graphics below it. They take layer, order and depth from the nearest canvas above that has
/// <see cref="OwnSorting"/>, else from the topmost one.
/// </summary>
public sealed class Canvas : Component
{
    string layer = Layers.Usual;
    int order;
    bool ownSorting;
    Camera? camera;

    internal int LayerRank = Layers.UsualRank;
    internal uint SeenDepth;

    public string Layer
    {
        get => layer;
        set
        {
            if (layer == value)
                return;
            LayerRank = Layers.RankOf(value);
            layer = Layers.NameOf(LayerRank);
            DrawOrder.SortAgain();
        }
    }

    public int Order
    {
        get => order;
        set
        {
            order = value;
            DrawOrder.SortAgain();
        }
    }

    /// <summary>Lifts the canvas out of the one above it, and out of the clips there.</summary>
    public bool OwnSorting
    {
        get => ownSorting;
        set
        {
            ownSorting = value;
            DrawOrder.GatherAgain();
        }
    }

    /// <summary>Draws this canvas and all below it. Without one the main camera does.</summary>
    public Camera? Camera
    {
        get => camera.Live();
        set
        {
            camera = value;
            DrawOrder.GatherAgain();
        }
    }

    /// <summary>Canvas units in one unit of its boxes.</summary>
    public float Scale { get; set; } = 1;

    protected override void OnEnabledChanged() => DrawOrder.GatherAgain();
}

/// <summary>Lets taps reach the graphics of the canvas on the same object.</summary>
public sealed class HitTester : Component;

/// <summary>Fades all below it that lies in the order of its canvas. What has a layer of its own stays as it is.</summary>
public sealed class Fader : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Off: taps go through all below it.</summary>
    public bool TakesTaps { get; set; } = true;

    protected override void OnEnabledChanged() => DrawOrder.GatherAgain();
}
