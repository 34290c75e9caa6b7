namespace Tobrellan.Services;

/// <summary>Chance that gives the same answer to the same question, in every process.</summary>
public static class Hash
{
    public static ulong Of(params ReadOnlySpan<long> values)
    {
        var mixed = 0UL;
        foreach (var value in values)
        {
            mixed = (mixed ^ (ulong)value) + 0x9E3779B97F4A7C15;
            mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
            mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
            mixed ^= mixed >> 31;
        }
        return mixed;
    }

    /// <summary>A text as one of the values.</summary>
    public static long Text(string text)
    {
        var mixed = 0L;
        foreach (var sign in text)
            mixed = (long)Of(mixed, sign);
        return mixed;
    }

    /// <summary>From 0 to below the count.</summary>
    public static int Below(int count, params ReadOnlySpan<long> values) => (int)(Of(values) % (ulong)count);

    /// <summary>From 0 to below 1.</summary>
    public static double Fraction(params ReadOnlySpan<long> values) => (Of(values) >> 11) / (double)(1UL << 53);

    public static T Pick<T>(IReadOnlyList<T> choices, params ReadOnlySpan<long> values) => choices[Below(choices.Count, values)];
}
