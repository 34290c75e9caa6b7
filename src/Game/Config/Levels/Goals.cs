/*
 * Holds the target numbers of a level. LevelInfo.Goal tests some of them in a fixed order and the
 * first that is not 0 decides, so a level with both gold and likes counts as one for gold.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>What a level asks for; 0: not this.</summary>
public sealed class Goals
{
    public int gold { get; set; }
    public int likes { get; set; }
    public int tips { get; set; }
    public int dishes { get; set; }
    public int visitors { get; set; }
    public int combo { get; set; }   // gold from combos
    public int maxCombo { get; set; }
    public int fruit { get; set; }
    public int fruitType { get; set; }
    public int fruitCombo { get; set; }
    public int time { get; set; }
    public int rainbowHeart { get; set; }

    /// <summary>
    /// The members are plain numbers, so changing the copy leaves the table's row alone. A null
    /// argument throws.
    /// </summary>
    public static Goals DeepClone(Goals goals) => new()
    {
        gold = goals.gold,
        likes = goals.likes,
        dishes = goals.dishes,
        visitors = goals.visitors,
        combo = goals.combo,
        maxCombo = goals.maxCombo,
        fruit = goals.fruit,
        fruitType = goals.fruitType,
        fruitCombo = goals.fruitCombo,
        time = goals.time,
        rainbowHeart = goals.rainbowHeart,
    };
}
