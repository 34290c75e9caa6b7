using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>
/// The rectangle of a UI object. The anchors span a rectangle in the parent; the box is as large as that plus
/// <see cref="Extra"/>, and its pivot stands at the same point of the anchor rectangle, moved by <see cref="Offset"/>.
/// </summary>
public sealed class Box : Component
{
    Vector2 anchorLow = new(0.5f);
    Vector2 anchorHigh = new(0.5f);
    Vector2 pivot = new(0.5f);
    Vector2 offset;
    Vector2 extra = new(100);
    Vector2 size;
    Vector2 anchorPoint;
    bool isOld = true;

    /// <summary>Grows whenever the size changes.</summary>
    internal int SizeVersion;

    /// <summary>How many active components lay out this box or its children.</summary>
    internal int Arrangers;

    /// <summary>Waits for the layout at the end of the frame.</summary>
    internal bool LayoutIsOld;

    public Vector2 AnchorLow { get => anchorLow; set => Set(ref anchorLow, value); }

    public Vector2 AnchorHigh { get => anchorHigh; set => Set(ref anchorHigh, value); }

    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>From the anchor point to the pivot.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            if (offset == value || Gone)
                return;
            offset = value;
            Object.Moved();
        }
    }

    /// <summary>What the box has beyond its anchor rectangle: its size when both anchors are one point.</summary>
    public Vector2 Extra { get => extra; set => Set(ref extra, value); }

    [Derived]
    public Vector2 Size
    {
        get
        {
            Settle();
            return size;
        }
        set
        {
            Settle();
            Extra += value - size;
        }
    }

    [Derived]
    public float Width { get => Size.X; set => Size = new Vector2(value, Size.Y); }

    [Derived]
    public float Height { get => Size.Y; set => Size = new Vector2(Size.X, value); }

    /// <summary>Distance of the left edge from the left anchor.</summary>
    [Derived]
    public float Left
    {
        get => offset.X - extra.X * pivot.X;
        set => SetEdges(value, Right, Bottom, Top);
    }

    /// <summary>How far the right edge lies inside the right anchor.</summary>
    [Derived]
    public float Right
    {
        get => -(offset.X + extra.X * (1 - pivot.X));
        set => SetEdges(Left, value, Bottom, Top);
    }

    [Derived]
    public float Bottom
    {
        get => offset.Y - extra.Y * pivot.Y;
        set => SetEdges(Left, Right, value, Top);
    }

    /// <summary>How far the top edge lies below the top anchor.</summary>
    [Derived]
    public float Top
    {
        get => -(offset.Y + extra.Y * (1 - pivot.Y));
        set => SetEdges(Left, Right, Bottom, value);
    }

    /// <summary>The lower left corner, from the pivot.</summary>
    public Vector2 Low => -pivot * Size;

    /// <summary>The upper right corner, from the pivot.</summary>
    public Vector2 High => (Vector2.One - pivot) * Size;

    /// <summary>The corners in the world: lower left, upper left, upper right, lower right.</summary>
    public Corners Corners()
    {
        Vector2 low = Low, high = High;
        return new Corners(
            Object.ToWorldPoint(new Vector3(low, 0)),
            Object.ToWorldPoint(new Vector3(low.X, high.Y, 0)),
            Object.ToWorldPoint(new Vector3(high, 0)),
            Object.ToWorldPoint(new Vector3(high.X, low.Y, 0)));
    }

    /// <summary>Whether a point, given from the pivot, lies in the box.</summary>
    public bool Holds(Vector2 point)
    {
        Vector2 low = Low, high = High;
        return point.X >= low.X && point.X <= high.X && point.Y >= low.Y && point.Y <= high.Y;
    }

    /// <summary>A point of the view, such as a touch, from the pivot and in the box's own units.</summary>
    public Vector2 FromScreen(Vector2 point)
    {
        Camera? camera = null;
        for (var place = Object; place is not null && camera is null; place = place.Parent)
            camera = place.Get<Canvas>()?.Camera;
        Hits.TryLocal(Object, (camera ?? Camera.Main).ToWorld(point), out var local);
        return local;
    }

    /// <summary>Fills the parent but for the given margins.</summary>
    public void Fill(float margin = 0)
    {
        if (Gone)
            return;
        (anchorLow, anchorHigh) = (Vector2.Zero, Vector2.One);
        offset = Vector2.Zero;
        extra = new Vector2(-2 * margin);
        offset = (pivot - new Vector2(0.5f)) * extra;
        Changed();
    }

    /// <summary>Where the offset starts, from the parent's pivot.</summary>
    internal Vector2 AnchorPoint
    {
        get
        {
            Settle();
            return anchorPoint;
        }
    }

    internal void ParentResized()
    {
        if (!isOld)
            Changed(anchorLow != anchorHigh);
    }

    /// <summary>Puts it at a distance from its parent's left or upper edge, in rows and columns.</summary>
    internal void Put(int axis, float place)
    {
        HangUpperLeft();
        var point = offset;
        point[axis] = axis == 0 ? place + size.X * pivot.X : -place - size.Y * (1 - pivot.Y);
        Offset = point;
    }

    internal void Put(int axis, float place, float length)
    {
        HangUpperLeft();
        var wanted = extra;
        wanted[axis] = length;
        Extra = wanted;
        Settle();
        Put(axis, place);
    }

    internal void TakePlace(Vector3 position) => offset = new Vector2(position.X, position.Y) - AnchorPoint;

    // A destroyed box has no parent to ask any more.
    internal void Freeze(Vector3 position)
    {
        Settle();
        var last = size;
        (anchorLow, anchorHigh, extra, anchorPoint) = (new(0.5f), new(0.5f), last, Vector2.Zero);
        offset = new Vector2(position.X, position.Y);
        isOld = false;
    }

    void HangUpperLeft()
    {
        Settle();
        var corner = new Vector2(0, 1);
        if (anchorLow == corner && anchorHigh == corner)
            return;
        (anchorLow, anchorHigh, extra) = (corner, corner, size);
        Changed();
        Settle();
    }

    void SetEdges(float left, float right, float bottom, float top)
    {
        if (Gone)
            return;
        extra = new Vector2(-left - right, -bottom - top);
        offset = new Vector2(left, bottom) + extra * pivot;
        Changed();
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value || Gone)
            return;
        field = value;
        Changed();
    }

    void Changed(bool resized = true)
    {
        isOld = true;
        SizeVersion++;
        if (Object is null)
            return;
        foreach (var child in Object.Children)
            child.Box?.ParentResized();
        Object.Moved();
        if (resized)
            Layout.Changed(Object);
    }

    void Settle()
    {
        if (!isOld || Gone)
            return;
        isOld = false;
        var parent = Object?.Parent?.Box;
        var room = parent?.Size ?? Vector2.Zero;
        var corner = parent is null ? Vector2.Zero : -parent.pivot * room;
        var span = (anchorHigh - anchorLow) * room;
        size = span + extra;
        anchorPoint = corner + anchorLow * room + span * pivot;
    }
}

/// <summary>The four corners of a box in the world.</summary>
public readonly record struct Corners(Vector3 LowLeft, Vector3 HighLeft, Vector3 HighRight, Vector3 LowRight);
