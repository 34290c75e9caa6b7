using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Triangles with a place on a picture for each corner: 0,0 is its upper left, 1,1 its lower right one.</summary>
public sealed class Mesh
{
    public Vector3[] Points { get; }
    public Vector2[] Spots { get; }

    /// <summary>Three corners for each triangle, clockwise as seen from outside.</summary>
    public ushort[] Corners { get; }

    /// <summary>How far the farthest point lies from the middle.</summary>
    public float Radius { get; }

    public Mesh(Vector3[] points, Vector2[] spots, ushort[] corners)
    {
        if (points.Length != spots.Length || corners.Length % 3 != 0)
            throw new ArgumentException($"{points.Length} points with {spots.Length} spots and {corners.Length} corners make no mesh");
        (Points, Spots, Corners) = (points, spots, corners);
        foreach (var point in points)
            Radius = MathF.Max(Radius, point.Length());
    }

    /// <summary>A ball that wears a map of the world. The map's middle faces the viewer.</summary>
    public static Mesh Ball(float radius, int columns = 48, int rows = 24)
    {
        var points = new Vector3[(columns + 1) * (rows + 1)];
        var spots = new Vector2[points.Length];
        var corners = new ushort[columns * rows * 6];
        for (var i = 0; i < points.Length; i++)
        {
            var spot = new Vector2((float)(i % (columns + 1)) / columns, (float)(i / (columns + 1)) / rows);
            var (east, across) = MathF.SinCos((spot.X - 0.5f) * MathF.Tau);
            var (wide, up) = MathF.SinCos(spot.Y * MathF.PI);
            points[i] = new Vector3(east * wide, up, -across * wide) * radius;
            spots[i] = spot;
        }
        var next = 0;
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var first = row * (columns + 1) + column;
                var below = first + columns + 1;
                foreach (var corner in (ReadOnlySpan<int>)[first, first + 1, below, first + 1, below + 1, below])
                    corners[next++] = (ushort)corner;
            }
        }
        return new Mesh(points, spots, corners);
    }
}
