/*
 * Places equal cells line by line, each line filled from the left. Layout finishes Measure and
 * Arrange for x before y, so the width is already set when ColumnsNow reads it to count the lines
 * for the height. Both steps call Gather first, because columns and lines are counted from Items.
 */
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Children in cells of one size, line by line from the upper left.</summary>
public sealed class Grid : LayoutGroup
{
    Vector2 cell = new(100);
    Vector2 spacing;
    int columns, rows;

    public Vector2 Cell { get => cell; set => Set(ref cell, value); }

    /// <summary>Between two cells; below zero they overlap.</summary>
    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>0: as many as there is room for.</summary>
    public int Columns { get => columns; set => Set(ref columns, value); }

    /// <summary>Asks for enough columns to end up with so many rows. 0: as they come.</summary>
    public int Rows { get => rows; set => Set(ref rows, value); }

    internal override void Measure(int axis)
    {
        Gather();
        if (axis == 0)
        {
            // With no fixed count, 7 children need 1 column and prefer 3, the square root rounded
            // up.
            var least = FixedColumns ?? Math.Min(Items.Count, 1);
            var liked = FixedColumns ?? (int)MathF.Ceiling(MathF.Sqrt(Items.Count));
            SetWish(0, new Wish(Length(0, least), Length(0, liked), 0));
        }
        else
        {
            var height = Length(1, Lines(ColumnsNow));
            SetWish(1, new Wish(height, height, 0));
        }
    }

    internal override void Arrange(int axis)
    {
        Gather();
        var across = ColumnsNow;
        var used = axis == 0 ? Math.Min(across, Items.Count) : Lines(across);
        // Length includes the padding, but FirstPlace wants the cells alone.
        var start = FirstPlace(axis, Length(axis, used) - PaddingOn(axis));
        for (var i = 0; i < Items.Count; i++)
            Items[i].Put(axis, start + (axis == 0 ? i % across : i / across) * (cell[axis] + spacing[axis]), cell[axis]);
    }

    /// <summary>
    /// Columns wins over Rows. Rounding up gives 5 children in 4 rows 2 columns, hence only 3
    /// lines.
    /// </summary>
    int? FixedColumns => columns > 0 ? columns : rows > 0 ? (Items.Count + rows - 1) / rows : null;

    int ColumnsNow
    {
        get
        {
            // Without children Rows yields 0, and Lines and Arrange divide by this.
            if (FixedColumns is { } known)
                return Math.Max(known, 1);
            var pitch = cell.X + spacing.X;
            // The last cell needs no gap after it: 320 inside the padding, cell 100, spacing 10
            // give 330 / 110 = 3.
            var room = Object.Box!.Width - PaddingOn(0) + spacing.X;
            return pitch <= 0 ? Math.Max(Items.Count, 1) : Math.Max((int)((room + 0.001f) / pitch), 1);
        }
    }

    int Lines(int across) => (Items.Count + across - 1) / across;

    float Length(int axis, int cells) => PaddingOn(axis) + cells * cell[axis] + Math.Max(cells - 1, 0) * spacing[axis];
}
