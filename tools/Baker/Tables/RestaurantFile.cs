namespace Tobrellan.Baker.Tables;

/// <summary>A restaurant as authors write it. Machines, foods and dishes are numbered within it.</summary>
sealed class RestaurantFile
{
    public required int Restaurant { get; init; }

    /// <summary>Of an event restaurant it follows from its number.</summary>
    public int City { get; set; }

    /// <summary>The restaurant from which an event's takes machines, foods and levels; it states only what differs.</summary>
    public int Like { get; init; }

    public Names? Name { get; init; }
    public Machine[] Machines { get; set; } = [];
    public Food[] Foods { get; set; } = [];

    /// <summary>The foods in the order they come, those of one level together. With it, levels, prices and upgrades may be left out.</summary>
    public int[][]? Arrival { get; set; }

    /// <summary>Left out, they follow from the kitchen file.</summary>
    public DishGroup[] Groups { get; set; } = [];

    public LevelCurve Levels { get; set; } = new();

    /// <summary>Those of events stand in tables of their own, have one sub-level, and their machines get better by themselves.</summary>
    internal bool IsEvent => Restaurant > LastOfCities;

    internal const int LastOfCities = 700;

    /// <summary>What <see cref="Like"/> names.</summary>
    internal RestaurantFile? Model { get; set; }

    /// <summary>Gold that a player brings along from the city's restaurants before.</summary>
    internal int Purse { get; set; }

    internal string Table<T>() => IsEvent ? $"Activity{typeof(T).Name}" : typeof(T).Name;

    internal Food FoodOf(int number) => Foods.First(food => food.Id == number);
}

/// <summary>What machines and foods share: three levels, and what the next one costs.</summary>
abstract class Upgradable
{
    public required int Id { get; init; }
    public Names Name { get; set; } = null!;

    /// <summary>The main level that brings it.</summary>
    public int From { get; set; }

    /// <summary>Gold for the second and the third level.</summary>
    public int[] Upgrade { get; set; } = [];

    /// <summary>Minutes until they are delivered.</summary>
    public int[]? Minutes { get; set; }

    /// <summary>Main levels that reckon with them.</summary>
    public int[] Recommended { get; set; } = [];

    /// <summary>Levels of the restaurant challenge that bring the first, second and third level.</summary>
    public int[] Challenge { get; init; } = [1, 1, 6];
}

sealed class Machine : Upgradable
{
    public int[]? Places { get; set; }

    /// <summary>The food that brings it, where no row of the kitchen tells.</summary>
    public int With { get; set; }

    /// <summary>Seconds; 0: it does not cook.</summary>
    public int[]? Cook { get; set; }

    /// <summary>Seconds that finished food waits; 0: it never burns.</summary>
    public int[]? Burn { get; set; }

    /// <summary>What better ones are used less often, as the upgrade's picture has it, and the text that says so.</summary>
    public string Tool { get; set; } = "";
    public int Tip { get; set; }
}

sealed class Food : Upgradable
{
    /// <summary>What it adds to the price of a dish.</summary>
    public int[] Gold { get; set; } = [];

    /// <summary>Its worth beside the others, where its gold is left out: a topping has 1, a drink 1.5, what a dish begins with 3.</summary>
    public double? Weight { get; set; }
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
