namespace Tobrellan.Game;

/// <summary>The way from one city to the next, as evenly spaced directions from the middle of the globe.</summary>
public sealed class SeaRoute
{
    const float DotGap = 0.05f;     // radians
    const int StepsPerLeg = 400;

    public List<Vector3> Dots { get; } = [];

    /// <summary>In radians.</summary>
    public float Length => Dots.Count * DotGap;

    public SeaRoute(GlobePlace from, GlobePlace to)
    {
        Vector3[] points = [from.Direction, .. from.Via.Select(static point => new GlobePlace(point[0], point[1]).Direction), to.Direction];
        Dots.Add(points[0]);
        for (var leg = 0; leg < points.Length - 1; leg++)
            Lay(points[Math.Max(leg - 1, 0)], points[leg], points[leg + 1], points[Math.Min(leg + 2, points.Length - 1)]);
        Dots[^1] = points[^1];
    }

    /// <summary>0 is the harbour that is left, 1 the new one.</summary>
    public Vector3 At(float share)
    {
        var place = Math.Clamp(share, 0, 1) * (Dots.Count - 1);
        var dot = Math.Min((int)place, Dots.Count - 2);
        return Vector3.Normalize(Vector3.Lerp(Dots[dot], Dots[dot + 1], place - dot));
    }

    // A spline through the points, pressed onto the ball
    void Lay(Vector3 before, Vector3 start, Vector3 end, Vector3 after)
    {
        for (var step = 1; step <= StepsPerLeg; step++)
        {
            var t = (float)step / StepsPerLeg;
            var bend = (2 * before - 5 * start + 4 * end - after) * t * t;
            var twist = (3 * start - before - 3 * end + after) * t * t * t;
            var point = Vector3.Normalize(2 * start + (end - before) * t + bend + twist);
            if (Vector3.Distance(point, Dots[^1]) >= DotGap)
                Dots.Add(point);
        }
    }
}
