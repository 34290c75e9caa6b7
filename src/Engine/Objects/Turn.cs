using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Sums with turns, in degrees.</summary>
public static class Turn
{
    const float ToRadians = MathF.PI / 180;

    public static Quaternion Of(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * ToRadians, angles.X * ToRadians, angles.Z * ToRadians);

    /// <summary>The turn that leads from a to b.</summary>
    public static Quaternion Between(Quaternion a, Quaternion b) => b * Quaternion.Inverse(a);

    /// <summary>The angle, 0 to 180, between two directions.</summary>
    public static float Between(Vector3 a, Vector3 b)
    {
        var lengths = a.Length() * b.Length();
        return lengths == 0 ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) / ToRadians;
    }

    /// <summary>Angles as they read back: 0 to 360, x within 0 to 90 or 270 to 360.</summary>
    public static Vector3 Angles(Quaternion q)
    {
        var sinX = 2 * (q.W * q.X - q.Y * q.Z);
        float x, y, z;
        if (MathF.Abs(sinX) > 0.999999f)
        {
            x = MathF.CopySign(90, sinX);
            y = 2 * MathF.Atan2(q.Y, q.W) / ToRadians;
            z = 0;
        }
        else
        {
            x = MathF.Asin(sinX) / ToRadians;
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) / ToRadians;
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) / ToRadians;
        }
        return new Vector3(Wrap(x), Wrap(y), Wrap(z));
    }

    /// <summary>The same direction within 0 to 360.</summary>
    public static float Wrap(float angle)
    {
        if (angle is >= 0 and < 360)
            return angle;
        angle %= 360;
        if (angle < 0)
            angle += 360;
        return angle >= 360 || angle < 0.0001f && angle > -0.0001f ? 0 : angle;
    }

    /// <summary>The short way from one angle to another, -180 to 180.</summary>
    public static float Difference(float from, float to)
    {
        var way = Wrap(to - from);
        return way > 180 ? way - 360 : way;
    }
}
