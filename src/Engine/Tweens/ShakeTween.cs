using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Shakes a property about its value and leaves it as it was.</summary>
sealed class ShakeTween(SceneObject thing, Func<SceneObject, Vector3> get, Action<SceneObject, Vector3> set, Vector3 strength, double seconds, int swings, bool fades)
    : Tween(thing, seconds)
{
    static uint shakes;

    readonly uint seed = ++shakes;
    readonly int count = Math.Max(2, (int)Math.Ceiling(swings * seconds));
    Vector3 rest;

    private protected override void ReadStart() => rest = get(thing);

    private protected override void SetStart(object value) => rest = (Vector3)value;

    private protected override void Apply(float share)
    {
        if (share == 1)
        {
            set(thing, rest);
            return;
        }
        var place = share * count;
        var swing = (int)place;
        var part = place - swing;
        part = part * part * (3 - 2 * part);
        set(thing, rest + Vector3.Lerp(Swing(swing), Swing(swing + 1), part));
    }

    // To and fro in turn, each a little different.
    Vector3 Swing(int swing)
    {
        if (swing == 0 || swing >= count)
            return Vector3.Zero;
        var size = (swing % 2 == 0 ? -1 : 1) * (fades ? 1 - swing / (float)count : 1);
        return strength * size * new Vector3(Chance(swing, 1), Chance(swing, 2), Chance(swing, 3));
    }

    // From 0.6 to 1, always the same for one swing. The game's own chance is left alone: looks never change results.
    float Chance(int swing, uint axis)
    {
        var mixed = (seed * 73856093u) ^ ((uint)swing * 19349663u) ^ (axis * 83492791u);
        mixed = (mixed ^ (mixed >> 13)) * 0x5bd1e995;
        return 0.6f + 0.4f * ((mixed ^ (mixed >> 15)) & 0xFFFF) / 0xFFFF;
    }
}
