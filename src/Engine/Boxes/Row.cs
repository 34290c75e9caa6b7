/*
 * Lines children up along one axis, x for Row and y for Column, and fits them to the room on the
 * other. Measure adds up the children's wishes along the line, takes the largest across it, and
 * stores the result with SetWish. ArrangeAlong reads that total back to share out spare or missing
 * room, so Measure has to run before Arrange on the same axis. Whether a child is resized or only
 * moved is decided for each axis by Controls.
 */
namespace Tobrellan.Engine;

/// <summary>Children side by side.</summary>
public sealed class Row : LayoutLine
{
    private protected override int Along => 0;
}

/// <summary>Children one below the other.</summary>
public sealed class Column : LayoutLine
{
    private protected override int Along => 1;
}

/// <summary>What rows and columns have in common.</summary>
public abstract class LayoutLine : LayoutGroup
{
    float spacing;
    bool controlWidth, controlHeight, expandWidth, expandHeight;

    /// <summary>Between two children; below zero they overlap.</summary>
    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Gives the children the width they would like. Off: they keep their own.</summary>
    public bool ControlWidth { get => controlWidth; set => Set(ref controlWidth, value); }

    public bool ControlHeight { get => controlHeight; set => Set(ref controlHeight, value); }

    /// <summary>Shares the room that is left among the children.</summary>
    public bool ExpandWidth { get => expandWidth; set => Set(ref expandWidth, value); }

    public bool ExpandHeight { get => expandHeight; set => Set(ref expandHeight, value); }

    private protected abstract int Along { get; }

    internal override void Measure(int axis)
    {
        Gather();
        float min = 0, preferred = 0, grow = 0;
        foreach (var item in Items)
        {
            var wish = WishOf(item, axis);
            if (axis == Along)
            {
                min += wish.Min + spacing;
                preferred += wish.Preferred + spacing;
                grow += wish.Grow;
            }
            else
            {
                min = MathF.Max(min, wish.Min);
                preferred = MathF.Max(preferred, wish.Preferred);
                grow = MathF.Max(grow, wish.Grow);
            }
        }
        // The loop added a spacing after each child, one too many: three of 50 with spacing 10
        // make 180, less 10 is 170.
        var rest = PaddingOn(axis) - (axis == Along && Items.Count > 0 ? spacing : 0);
        SetWish(axis, new Wish(min + rest, MathF.Max(min, preferred) + rest, grow));
    }

    internal override void Arrange(int axis)
    {
        Gather();
        if (axis == Along)
            ArrangeAlong(axis);
        else
            ArrangeAcross(axis);
    }

    void ArrangeAlong(int axis)
    {
        var room = Object.Box!.Size[axis];
        var wanted = WishOn(axis);
        var spare = room - wanted.Preferred;
        // Alignment matters only when room is left and no child grows; otherwise the line starts
        // at the padding.
        var place = spare > 0 && wanted.Grow == 0 ? FirstPlace(axis, wanted.Preferred - PaddingOn(axis)) : PaddingBefore(axis);
        // Spare 60 with grow 1 and 2 gives a share of 20, so the children gain 20 and 40.
        var share = spare > 0 && wanted.Grow > 0 ? spare / wanted.Grow : 0;
        // Too little room: everybody gives way towards the least size, in the same measure.
        var ease = wanted.Preferred > wanted.Min ? Math.Clamp((room - wanted.Min) / (wanted.Preferred - wanted.Min), 0, 1) : 1;
        foreach (var item in Items)
        {
            var wish = WishOf(item, axis);
            // At ease 0.5 a child with least 40 and preferred 100 gets 70. Below the total least
            // size ease stays 0, and the line runs past the end.
            var size = wish.Min + (wish.Preferred - wish.Min) * ease + wish.Grow * share;
            Put(item, axis, place, size);
            place += size + spacing;
        }
    }

    void ArrangeAcross(int axis)
    {
        var room = Object.Box!.Size[axis] - PaddingOn(axis);
        foreach (var item in Items)
        {
            var wish = WishOf(item, axis);
            // With least 20 and preferred 60, room 100 gives 60, or 100 if it grows, and room 10
            // still gives 20. The inner Max keeps the upper bound from falling below the lower, on
            // which Clamp would throw.
            var size = Math.Clamp(room, wish.Min, MathF.Max(wish.Min, wish.Grow > 0 ? room : wish.Preferred));
            Put(item, axis, FirstPlace(axis, size), size);
        }
    }

    void Put(Box item, int axis, float place, float size)
    {
        // A child that keeps its size is aligned within its slot: 40 in a slot of 100 at 0.5 moves
        // by 30.
        if (Controls(axis))
            item.Put(axis, place, size);
        else
            item.Put(axis, place + (size - item.Size[axis]) * AlignOn(axis));
    }

    Wish WishOf(Box item, int axis)
    {
        // An uncontrolled child's present size is both least and preferred, so its slot never
        // shrinks below it. Expanding then widens only the slot, not the child.
        var wish = Controls(axis) ? Layout.WishOf(item.Object, axis) : new Wish(item.Size[axis], item.Size[axis], 0);
        return (axis == 0 ? expandWidth : expandHeight) ? wish with { Grow = MathF.Max(wish.Grow, 1) } : wish;
    }

    bool Controls(int axis) => axis == 0 ? controlWidth : controlHeight;
}
