namespace Tobrellan.Baker.Tables;

/// <summary>A restaurant as authors write it. Machines, foods and dishes are numbered within it.</summary>
sealed class RestaurantFile
{
    public required int Restaurant { get; init; }
    public required int City { get; init; }
    public Names? Name { get; init; }
    public Machine[] Machines { get; init; } = [];
    public Food[] Foods { get; init; } = [];

    /// <summary>Left out, they follow from the kitchen file.</summary>
    public DishGroup[] Groups { get; set; } = [];

    public required LevelCurve Levels { get; init; }
}

/// <summary>What machines and foods share: three levels, and what the next one costs.</summary>
abstract class Upgradable
{
    public required int Id { get; init; }
    public required Names Name { get; init; }

    /// <summary>The main level that brings it.</summary>
    public required int From { get; init; }

    /// <summary>Gold for the second and the third level.</summary>
    public required int[] Upgrade { get; init; }

    /// <summary>Minutes until they are delivered.</summary>
    public int[] Minutes { get; init; } = [0, 0];

    /// <summary>Main levels that reckon with them.</summary>
    public required int[] Recommended { get; init; }

    /// <summary>Levels of the restaurant challenge that bring the first, second and third level.</summary>
    public int[] Challenge { get; init; } = [1, 6, 12];
}

sealed class Machine : Upgradable
{
    public required int[] Places { get; init; }

    /// <summary>Seconds; 0: it does not cook.</summary>
    public int[] Cook { get; init; } = [0, 0, 0];

    /// <summary>Seconds that finished food waits; 0: it never burns.</summary>
    public int[] Burn { get; init; } = [0, 0, 0];
}

sealed class Food : Upgradable
{
    /// <summary>What it adds to the price of a dish.</summary>
    public required int[] Gold { get; init; }
}

/// <summary>Dishes that need the same machines.</summary>
sealed class DishGroup
{
    /// <summary>31 are drinks.</summary>
    public required int Id { get; init; }
    public required int[] Machines { get; init; }
    public int Weight { get; init; }
    public required Dish[] Dishes { get; init; }
}

sealed class Dish
{
    public required int Id { get; init; }
    public required Names Name { get; init; }

    /// <summary>The foods in the order they are put on.</summary>
    public required int[] Of { get; init; }

    /// <summary>The main level that brings it, where that is later than its foods.</summary>
    public int From { get; init; }

    /// <summary>Dishes of a set, in serving order.</summary>
    public int[]? Set { get; init; }

    /// <summary>How much work it is; by itself it follows from the foods.</summary>
    public double? Work { get; init; }

    internal double Effort => Work ?? 1 + Of.Length;
}
