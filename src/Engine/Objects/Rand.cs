namespace Tobrellan.Engine;

/// <summary>The game's chance. One seed gives one game.</summary>
public static class Rand
{
    static Dice dice = new((ulong)Environment.TickCount64);

    public static void Seed(int seed) => dice = new Dice((ulong)seed);

    /// <summary>A source of its own. Its numbers never change between versions: saves hold indexes drawn with it.</summary>
    public static Dice New(int seed) => new((ulong)seed);

    /// <summary>From low to below high.</summary>
    public static int Int(int low, int high) => dice.Int(low, high);

    /// <summary>From low to high, both included.</summary>
    public static float Float(float low, float high) => dice.Float(low, high);

    public static float Part => dice.Float(0, 1);
}

/// <summary>A source of chance with a fixed row of numbers for each seed.</summary>
public sealed class Dice(ulong seed)
{
    ulong state = seed;

    public int Int(int low, int high)
    {
        if (high <= low)
            return low;
        return low + (int)(Next() % (ulong)((long)high - low));
    }

    public float Float(float low, float high) => low + (high - low) * (float)((Next() >> 40) / (double)((1 << 24) - 1));

    ulong Next()
    {
        var mixed = state += 0x9E3779B97F4A7C15;
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return mixed ^ (mixed >> 31);
    }
}
