namespace Tobrellan.Engine;

/// <summary>The named layers of the picture, from the bottom up.</summary>
public static class Layers
{
    public const string Usual = "Default";

    // The usual layer stands second, so that a forgotten one is seen.
    static readonly string[] names =
    [
        "DmBackgroundLayer",
        Usual,
        "DmCustomerLayer",
        "DmForegroundLayer",
        "DmContainerLayer",
        "DmProductLayer",
        "DmUILayer",
        "DmBeginnerGuideLayer",
    ];

    internal const int UsualRank = 1;

    public static IReadOnlyList<string> Names => names;

    public static int RankOf(string name)
    {
        var rank = Array.IndexOf(names, name);
        if (rank >= 0)
            return rank;
        Log.Error($"There is no layer \"{name}\"; {Usual} is used");
        return UsualRank;
    }

    internal static string NameOf(int rank) => names[rank];
}
