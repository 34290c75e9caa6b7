/*
 * SetStart turns the start and the given points into a list of samples with their running lengths;
 * ReadStart goes through it too, so a restart from another value rebuilds the path. Apply then
 * turns the eased share into a distance, looks up the place there and writes it in the world or in
 * the parent.
 */
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Moves an object along points at even speed, starting where it is.</summary>
sealed class PathTween(SceneObject thing, IReadOnlyList<Vector3> points, double seconds, bool smooth, int resolution, bool local) : Tween(thing, seconds)
{
    Vector3[] path = [];
    float[] lengths = [];       // from the start to each sample

    private protected override void ReadStart() => SetStart(local ? thing.LocalPosition : thing.Position);

    private protected override void SetStart(object value)
    {
        var start = (Vector3)value;
        // A first point within about 0.00001 of the start counts as the start, so the path gets no
        // tiny first piece.
        var isFirst = points.Count > 0 && Vector3.DistanceSquared(points[0], start) < 1e-10f;
        path = isFirst ? [.. points] : [start, .. points];
        if (smooth)
            path = Smooth(path, Math.Max(1, resolution));
        lengths = new float[path.Length];
        for (var i = 1; i < path.Length; i++)
            lengths[i] = lengths[i - 1] + Vector3.Distance(path[i - 1], path[i]);
    }

    private protected override void Apply(float share)
    {
        var place = At(share);
        if (local)
            thing.LocalPosition = place;
        else
            thing.Position = place;
    }

    Vector3 At(float share)
    {
        // Gives the exact last point; a path of one sample has no piece to measure.
        if (share == 1 || path.Length == 1)
            return path[^1];
        var way = share * lengths[^1];
        var next = 1;
        // Stops at the last piece, so an ease beyond 1 runs on along its line, and one below 0
        // runs back along the first.
        while (next < path.Length - 1 && lengths[next] < way)
            next++;
        var span = lengths[next] - lengths[next - 1];
        // Lengths 0, 3, 7 at share 0.5: way is 3.5, an eighth into the second piece. Doubled
        // points have a span of 0 and must not be divided by.
        return span == 0 ? path[next] : path[next - 1] + (path[next] - path[next - 1]) * ((way - lengths[next - 1]) / span);
    }

    // Catmull-Rom through all points; fine enough that its straight pieces are not seen.
    static Vector3[] Smooth(Vector3[] points, int resolution)
    {
        if (points.Length < 3)
            return points;
        var pieces = resolution * 2;
        var curve = new Vector3[(points.Length - 1) * pieces + 1];
        for (var i = 0; i < points.Length - 1; i++)
        {
            Vector3 b = points[i], c = points[i + 1];
            // The ends lack a neighbour, so one is mirrored: b = 0 and c = 2 give a = -2.
            var a = i > 0 ? points[i - 1] : b + (b - c);
            var d = i + 2 < points.Length ? points[i + 2] : c + (c - b);
            for (var k = 0; k < pieces; k++)
            {
                var t = k / (float)pieces;
                curve[i * pieces + k] = 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
            }
        }
        // The loop stops short of t = 1, so the last point is set here.
        curve[^1] = points[^1];
        return curve;
    }
}
