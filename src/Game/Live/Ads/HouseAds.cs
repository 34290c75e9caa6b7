namespace Tobrellan.Game.GameAds;

/// <summary>What one showing has earned, in dollars.</summary>
public readonly record struct AdInfo(double Revenue, string Network, string UnitId, string Format);

/// <summary>Stands in for the kit of an advertising service. All that it has to show is the game's own little film.</summary>
public sealed class HouseAds
{
    /// <summary>None is ready.</summary>
    public static bool SoldOut;

    /// <summary>They say that they are ready, and then fail to appear.</summary>
    public static bool IsBroken;

    /// <summary>So many of the next loads fail.</summary>
    public static int FailingLoads;

    /// <summary>What a showing is said to earn.</summary>
    public static double Revenue;

    public event Action? Initialized;

    public bool IsInitialized { get; private set; }

    /// <summary>Any key will do, and nobody hears of the player.</summary>
    public void Initialize(string key, string? userId = null)
    {
        IsInitialized = true;
        Initialized?.Invoke();
    }

    public void ShowDebugger() => Log.Info($"House ads: sold out {SoldOut}, broken {IsBroken}, failing loads {FailingLoads}");
}
