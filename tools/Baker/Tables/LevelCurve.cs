namespace Tobrellan.Baker.Tables;

/// <summary>How the levels of a restaurant grow. Pairs hold for its first and its last main level; those between lie between.</summary>
sealed class LevelCurve
{
    public int First { get; set; }
    public int Last { get; set; }

    /// <summary>Dishes to serve in the first sub-level.</summary>
    public double[] Dishes { get; init; } = [];

    /// <summary>Seconds that one dish may take.</summary>
    public double[] Pace { get; init; } = [];

    /// <summary>Seconds that guests wait.</summary>
    public double[] Patience { get; init; } = [];

    /// <summary>Dishes that a guest orders.</summary>
    public double[] Order { get; init; } = [];

    /// <summary>Gold for a dish. Prices that are left out follow from it, and stated ones must stay near it.</summary>
    public double[]? Price { get; init; }

    /// <summary>Goals that take turns: see <see cref="LevelMaker"/>.</summary>
    public string[] Goals { get; init; } = [];

    /// <summary>Special guests by their number, each with the main level from which it drops in now and then.</summary>
    public Dictionary<string, int> Specials { get; init; } = [];

    /// <summary>Main levels that are written by hand.</summary>
    public LevelChange[] ByHand { get; init; } = [];

    /// <summary>The <see cref="LevelChange.Rush"/> of each main level that states none by hand.</summary>
    public Dictionary<int, double[]> Rush { get; init; } = [];

    internal int Count => Last - First + 1;
}

/// <summary>What a main level does differently from its curve.</summary>
sealed class LevelChange
{
    public required int Level { get; init; }

    /// <summary>One sub-level only.</summary>
    public int Sub { get; init; }

    public string? Goal { get; init; }
    public double? Dishes { get; init; }
    public double? Pace { get; init; }
    public double? Patience { get; init; }
    public double? Order { get; init; }
    public int? Hard { get; init; }

    /// <summary>
    /// For each sub-level, how much harder than written it is: guests come that much faster and wait less, the clock is shorter,
    /// combos must be longer; from 1.7 they order more instead of waiting less. "dev bot tune" finds these numbers.
    /// </summary>
    public double[]? Rush { get; init; }

    /// <summary>False keeps the tuning away: for lessons.</summary>
    public bool Tuned { get; init; } = true;

    /// <summary>Numbers of the dishes that each guest orders, one list for each guest.</summary>
    public int[][]? Guests { get; init; }

    /// <summary>Texts that take turns below the goal.</summary>
    public int[]? Tips { get; init; }
}
