namespace Tobrellan.Baker.Sound;

/// <summary>Reads a value between written points [time, value].</summary>
public static class Curve
{
    public static double At(double[][] points, double time, double otherwise = 0)
    {
        if (points.Length == 0)
            return otherwise;
        if (time <= points[0][0])
            return points[0][1];
        for (var i = 1; i < points.Length; i++)
            if (time < points[i][0])
                return points[i - 1][1] + (points[i][1] - points[i - 1][1]) * (time - points[i - 1][0]) / (points[i][0] - points[i - 1][0]);
        return points[^1][1];
    }
}
