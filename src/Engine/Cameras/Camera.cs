using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Looks straight at the scene from where its object stands. Canvases that name no camera belong to the main one.</summary>
public sealed class Camera : Component
{
    public const string MainTag = "MainCamera";

    static readonly List<Camera> cameras = [];
    static Camera? spare;
    static Camera? main;
    static int seenTree = -1;

    float halfHeight = 7.68f;
    float depth;
    int rank;
    Area view = Area.Whole;

    /// <summary>Its place among the shown cameras: higher ones draw later.</summary>
    internal int Rank
    {
        get
        {
            SortAll();
            return rank;
        }
    }

    /// <summary>The shown cameras; those that draw later stand behind.</summary>
    public static IReadOnlyList<Camera> All
    {
        get
        {
            SortAll();
            return cameras;
        }
    }

    /// <summary>The first shown camera tagged "MainCamera", else the first that is no "UICamera". Never null.</summary>
    public static Camera Main
    {
        get
        {
            SortAll();
            return main ?? (spare ??= new SceneObject("Camera", template: true).Add<Camera>());
        }
    }

    /// <summary>Half of what it sees from top to bottom, in world units.</summary>
    public float HalfHeight
    {
        get => halfHeight;
        set => halfHeight = MathF.Max(value, 0.001f);
    }

    /// <summary>The part of the screen it draws on: 0 to 1, from the lower left corner.</summary>
    public Area View
    {
        get => view;
        set => view = value;
    }

    /// <summary>Cameras with a higher depth draw over the others.</summary>
    public float Depth
    {
        get => depth;
        set
        {
            if (depth == value)
                return;
            depth = value;
            seenTree = -1;
            DrawOrder.SortAgain();
        }
    }

    /// <summary>Half of what it sees from left to right, in world units.</summary>
    public float HalfWidth => halfHeight * (view.Width * Screen.Width) / (view.Height * Screen.Height);

    /// <summary>A world point as a screen point: canvas units from the lower left corner.</summary>
    public Vector2 ToScreen(Vector3 world) => (view.Corner + ToView(world) * view.Size) * Screen.Size;

    /// <summary>The world point, at depth 0, that is seen at a screen point.</summary>
    public Vector3 ToWorld(Vector2 screen)
    {
        var part = (screen / Screen.Size - view.Corner) / view.Size;
        var seen = (part * 2 - Vector2.One) * new Vector2(HalfWidth, halfHeight);
        var turned = Vector3.Transform(new Vector3(seen, 0), Object.Rotation);
        var eye = Object.Position;
        return new Vector3(eye.X + turned.X, eye.Y + turned.Y, 0);
    }

    public Vector3 ToWorld(Vector3 screen) => ToWorld(new Vector2(screen.X, screen.Y)) with { Z = screen.Z };

    /// <summary>A world point as a part of the view: 0,0 lower left, 1,1 upper right.</summary>
    public Vector2 ToView(Vector3 world)
    {
        var seen = Vector3.Transform(world - Object.Position, Quaternion.Conjugate(Object.Rotation));
        return (new Vector2(seen.X / HalfWidth, seen.Y / halfHeight) + Vector2.One) / 2;
    }

    public override void OnShow()
    {
        cameras.Add(this);
        seenTree = -1;
        DrawOrder.SortAgain();
    }

    public override void OnHide()
    {
        cameras.Remove(this);
        seenTree = -1;
        DrawOrder.SortAgain();
    }

    /// <summary>From the picture's space (100 a world unit, y down) to canvas units from the upper left corner.</summary>
    internal SKMatrix Look()
    {
        var scale = view.Height * Screen.Height / 2 / halfHeight / Screen.PerUnit;
        var eye = Object.Position * Screen.PerUnit;
        var middle = (view.Corner + view.Size / 2) * Screen.Size;
        return SKMatrix.CreateTranslation(-eye.X, eye.Y)
            .PostConcat(SKMatrix.CreateRotationDegrees(Object.Angles.Z))
            .PostConcat(SKMatrix.CreateScale(scale, scale))
            .PostConcat(SKMatrix.CreateTranslation(middle.X, Screen.Height - middle.Y));
    }

    /// <summary>The part of the canvas it draws on.</summary>
    internal SKRect Frame
    {
        get
        {
            Vector2 low = view.Corner * Screen.Size, high = low + view.Size * Screen.Size;
            return new SKRect(low.X, Screen.Height - high.Y, high.X, Screen.Height - low.Y);
        }
    }

    internal static void Reset()
    {
        cameras.Clear();
        spare = main = null;
        seenTree = -1;
    }

    static void SortAll()
    {
        if (seenTree == SceneObject.TreeVersion)
            return;
        seenTree = SceneObject.TreeVersion;
        // OnHide of destroyed ones comes at the end of the frame only.
        cameras.RemoveAll(static camera => camera.Gone);
        cameras.Sort(byDepth);
        main = null;
        for (var i = 0; i < cameras.Count; i++)
        {
            var camera = cameras[i];
            camera.rank = i;
            if (main is null ? camera.Object.Tag != "UICamera" : camera.Object.Tag == MainTag && main.Object.Tag != MainTag)
                main = camera;
        }
    }

    static readonly Comparison<Camera> byDepth = (a, b) =>
        a.depth != b.depth ? a.depth.CompareTo(b.depth) : World.TreeOrder(a, b);
}

/// <summary>A rectangle given by its lower left corner and its size.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public static readonly Area Whole = new(0, 0, 1, 1);

    public Vector2 Corner => new(X, Y);
    public Vector2 Size => new(Width, Height);
}
