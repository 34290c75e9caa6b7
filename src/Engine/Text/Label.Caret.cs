using System.Numerics;

namespace Tobrellan.Engine;

public sealed partial class Label
{
    /// <summary>Where a character stands, from the box's pivot. The place behind the last one has no width.</summary>
    public Area CharPlace(int at)
    {
        LayOut();
        var corner = Bounds;
        var caret = lines.PlaceOf(shape, at);
        if (shape.Count == 0)
        {
            var height = fittedSize * Spacing;
            return new Area(corner.Left + room.X * ((int)align % 3 / 2f), -corner.Top - (room.Y - height) * ((int)align / 3 / 2f) - height, 0, height);
        }
        return new Area(corner.Left + caret.X, -corner.Top - caret.Y - caret.Height, caret.Width, caret.Height);
    }

    /// <summary>The place between two characters that is nearest to a point, given from the box's pivot.</summary>
    internal int NearestGap(Vector2 point)
    {
        LayOut();
        var corner = Bounds;
        return lines.NearestGap(shape, point.X - corner.Left, -corner.Top - point.Y, text.Length);
    }
}
