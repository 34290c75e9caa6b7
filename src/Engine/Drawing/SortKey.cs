namespace Tobrellan.Engine;

/// <summary>The draw order as one number: camera, layer, order, depth, place in the tree.</summary>
readonly struct SortKey(ulong high, ulong low) : IComparable<SortKey>
{
    // Sums of places leave tiny rests; things this close in depth count as level.
    const float StepsPerUnit = 10000;

    readonly ulong high = high;
    readonly ulong low = low;

    public static SortKey Of(int camera, int layer, int order, float z, int tree) => new(
        (ulong)(uint)camera << 48 | (ulong)(uint)layer << 40 | (uint)order ^ 0x80000000u,
        (ulong)Depth(z) << 32 | (uint)tree);

    public int Camera => (int)(high >> 48);

    /// <summary>Nearer things have smaller z and cover others.</summary>
    public static uint Depth(float z) => 0x80000000u - (uint)(int)Math.Clamp(MathF.Round(z * StepsPerUnit), -2e9f, 2e9f);

    public SortKey At(float z) => new(high, (ulong)Depth(z) << 32 | (uint)low);

    public bool SameAs(in SortKey other) => high == other.high && low == other.low;

    public int CompareTo(SortKey other) => high != other.high ? high.CompareTo(other.high) : low.CompareTo(other.low);
}
