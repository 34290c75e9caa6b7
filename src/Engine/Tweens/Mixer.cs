/*
 * Chooses one mixing function for each T when Mixer<T> is first used and keeps it in a static
 * field, so each later mix is a single delegate call without a type test. An unknown T throws
 * during that first use, which inside a tween's Apply is reported and ends the tween.
 */
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Finds the value between two others, and beyond them.</summary>
static class Mixer<T> where T : struct
{
    public static readonly Func<T, T, float, T> Mix = (Func<T, T, float, T>)Find();

    static Delegate Find()
    {
        if (typeof(T) == typeof(float))
            return (float a, float b, float share) => a + (b - a) * share;
        if (typeof(T) == typeof(Vector3))
            return (Vector3 a, Vector3 b, float share) => a + (b - a) * share;
        if (typeof(T) == typeof(Vector2))
            return (Vector2 a, Vector2 b, float share) => a + (b - a) * share;
        if (typeof(T) == typeof(Color))
            return Color.Mix;
        // Works in double, as b - a could overflow an int. Halves round to the even number: 0 to 5
        // at 0.5 gives 2.5, so 2.
        if (typeof(T) == typeof(int))
            return (int a, int b, float share) => (int)Math.Round(a + ((double)b - a) * share);
        if (typeof(T) == typeof(long))
            return (long a, long b, float share) => (long)Math.Round(a + ((double)b - a) * share);
        if (typeof(T) == typeof(double))
            return (double a, double b, float share) => a + (b - a) * share;
        throw new NotSupportedException($"No tween knows how to mix {typeof(T).Name}");
    }
}
