using System.Numerics;

namespace Tobrellan.Engine;

// Carousels: one row stands in the middle.
public sealed partial class RowList
{
    int snapTo = -1;            // asked for by GoTo, until the next drag

    /// <summary>How far the row's middle is from the window's; above zero: still to come.</summary>
    public float SnapDistance(ListRow row) =>
        PlaceOf(row.Index) + sizes[row.Index] / 2 - Start - Window / 2;

    /// <summary>The way that the content still has to go.</summary>
    internal Vector2 SnapWay()
    {
        if (!Snap || shown.Count == 0)
            return Vector2.Zero;
        var way = SnapDistance(SnapRow());
        if (MathF.Abs(way) < 0.01f)
            return Vector2.Zero;
        return Horizontal ? new Vector2(-way, 0) : new Vector2(0, way);
    }

    ListRow SnapRow()
    {
        var best = shown[0];
        foreach (var row in shown)
        {
            if (row.Index == snapTo)
                return row;
            if (MathF.Abs(SnapDistance(row)) < MathF.Abs(SnapDistance(best)))
                best = row;
        }
        return best;
    }

    internal void ForgetSnap() => snapTo = -1;
}
