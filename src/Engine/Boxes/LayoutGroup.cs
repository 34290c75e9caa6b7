using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Arranges the boxes of its shown children.</summary>
public abstract class LayoutGroup : Arranger, IPreferredSize
{
    private protected readonly List<Box> Items = [];
    Border padding;
    Vector2 align = new(0, 1);
    Vector2 min = Vector2.Zero, preferred = Vector2.Zero, grow = Vector2.Zero;

    /// <summary>Room kept free at the left, top, right and bottom.</summary>
    public Border Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the children stand when there is room to spare: 0 1 upper left, 0.5 0.5 middle, 1 0 lower right.</summary>
    public Vector2 Align { get => align; set => Set(ref align, value); }

    public float PreferredWidth => preferred.X;

    public float PreferredHeight => preferred.Y;

    /// <summary>Places the children; called from the top down.</summary>
    internal abstract void Arrange(int axis);

    internal Wish WishOn(int axis) => new(min[axis], preferred[axis], grow[axis]);

    private protected float PaddingBefore(int axis) => axis == 0 ? padding.Left : padding.Top;

    private protected float PaddingOn(int axis) => axis == 0 ? padding.Left + padding.Right : padding.Top + padding.Bottom;

    // Along the axis in reading direction: 0 is left or top.
    private protected float AlignOn(int axis) => axis == 0 ? align.X : 1 - align.Y;

    private protected void SetWish(int axis, Wish wish)
    {
        min[axis] = wish.Min;
        preferred[axis] = wish.Preferred;
        grow[axis] = wish.Grow;
    }

    private protected float FirstPlace(int axis, float needed) =>
        PaddingBefore(axis) + (Object.Box!.Size[axis] - PaddingOn(axis) - needed) * AlignOn(axis);

    private protected void Gather()
    {
        Items.Clear();
        foreach (var child in Object.Children)
        {
            if (child.Shown && child.Box is { } box && child.Get<LayoutItem>() is not { Ignored: true, Enabled: true })
                Items.Add(box);
        }
    }
}
