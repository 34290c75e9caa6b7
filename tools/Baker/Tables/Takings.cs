using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>What the player earns whom prices and levels are made for.</summary>
public static class Takings
{
    /// <summary>Two sub-levels of every main level are won on the way, and the third where that holds the key.</summary>
    public static bool IsOnTheWay(LevelInfo level) => level.subLvl < 3 || level.rewards.goldCard > 0;

    /// <summary>What a win brings, about: tips, combos and the guests beyond the goal are in it.</summary>
    public static int Of(LevelInfo level, double dishPrice) => (int)(level.Goal switch
    {
        GoalType.ForGolds => level.goals.gold * 1.12,
        GoalType.ForComboGolds => level.goals.combo * 1.25,
        GoalType.ForLikes => level.goals.likes * level.orders.maxDensity * dishPrice * 1.35,
        _ => level.goals.dishes * dishPrice * 1.3,
    });
}
