using Tobrellan.Baker.Tables;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Dev;

/// <summary>
/// What a player owns who comes to a level for the first time. It has won two sub-levels of every main level before, and the third
/// where that holds the key; it buys upgrades in the recommended order as soon as the gold is there, and watches no advertisement.
/// What it earned in a restaurant that has no menu yet, it has spent there.
/// </summary>
sealed class Newcomer
{
    public readonly record struct Upgrade(int TableId, bool IsMachine, int From, int Recommended, int Price);

    const int FirstLevels = 5;   // of a restaurant

    readonly List<LevelInfo> won = [];
    readonly int reached;
    readonly int boughtEarlier;   // than at this level

    public Newcomer(int city, int mainLevel)
    {
        reached = mainLevel;
        if (Game.CommonDefine.Common.CheckIsActivityWorld(city))
            return;
        var levels = CDManager.Data<LevelInfoTable>().CityLevelInfos[city];
        for (var main = 1; main <= mainLevel; main++)
        {
            if (main == 1 || levels[main][0].region != levels[main - 1][0].region)
                Wanted = UpgradesOf(levels[main][0].region);
            boughtEarlier = Bought.Count;
            Shop(main);
            if (main == mainLevel)
                break;
            Shop(main + 1);   // entering a level has put more on the shelves; it is delivered by the next one
            foreach (var level in levels[main].Where(Takings.IsOnTheWay))
            {
                Gold += Earnings(level);
                won.Add(level);
            }
        }
    }

    public int Gold { get; private set; }
    public List<Upgrade> Bought { get; } = [];

    /// <summary>What the restaurant still has to buy, the next first.</summary>
    public List<Upgrade> Wanted { get; private set; } = [];

    /// <summary>Writes menu, upgrades and difficulty into the live record.</summary>
    public void Equip(LevelInfo level)
    {
        if (Level.IsOfEvent(level) || PlayerRuntimeData.IsChallengeLevel)
        {
            (DynamicDifficulty.Instance.BasePoints, DynamicDifficulty.Instance.BalancePoints) = (DynamicDifficulty.MaxPoints, DynamicDifficulty.MaxBalance);
            return;
        }
        PlayerRuntimeData.LastEnterMaxLevel(reached, level.cityId);
        foreach (var upgrade in Delivered(level).Where(upgrade => upgrade.TableId / 100 % 1000 == level.region))
            _ = upgrade.IsMachine
                ? PlayerRuntimeData.PlayerUpgradeDevice(level.region, upgrade.TableId % 100)
                : PlayerRuntimeData.PlayerUpgradeIngredient(level.region, upgrade.TableId % 100);

        // As after nothing but wins: the hardest that the level can be by then.
        foreach (var sub in won.Select(before => before.subLvl).Concat(Enumerable.Range(1, level.subLvl - 1)))
        {
            DynamicDifficulty.Instance.BasePoints += DynamicDifficulty.BaseIncreaseOnMissionCompleted[sub - 1];
            DynamicDifficulty.Instance.BalancePoints += DynamicDifficulty.BalanceIncreaseOnMissionCompleted[sub - 1];
        }
    }

    IEnumerable<Upgrade> Delivered(LevelInfo level) => IsWaiting(level, reached) ? Bought.Take(boughtEarlier) : Bought;

    /// <summary>In a new kitchen one upgrade doubles what can be cooked, so there it counts that the last ones are still on their way.</summary>
    public static bool IsWaiting(LevelInfo level, int reached) =>
        level is { cityId: > 1, subLvl: 1 } && reached < CDManager.Data<LevelInfoTable>().RegionLevelInfos[level.region].Min(other => other.lvl) + FirstLevels;

    /// <summary>What a win brings, about.</summary>
    public int Earnings(LevelInfo level) => HasMenu(level.region) ? Takings.Of(level, MeanPrice(level)) : 0;

    public static bool HasMenu(int region) => CDManager.Data<DishInfoTable>().DishInfos.Values.Any(dish => dish.region == region);

    double MeanPrice(LevelInfo level)
    {
        var dishes = CDManager.Data<DishInfoTable>();
        return dishes.DishesForRegionAndLevel(level.region, level.lvl).Average(dish => dishes.GetIngredients(dish)
            .Sum(food => CDManager.Data<IngredientInfoTable>().GetPrice(food, 1 + Bought.Count(upgrade => upgrade.TableId == food))));
    }

    // Things are on the shelves once their level has been entered.
    void Shop(int main)
    {
        while (Wanted.FindIndex(upgrade => upgrade.From < main) is >= 0 and var next && Wanted[next].Price <= Gold)
        {
            Gold -= Wanted[next].Price;
            Bought.Add(Wanted[next]);
            Wanted.RemoveAt(next);
        }
    }

    static List<Upgrade> UpgradesOf(int region)
    {
        var machines = CDManager.Data<MachineInfoTable>().MachineInfos.Values.Where(machine => machine.region == region)
            .SelectMany(machine => machine.recomLevels.Select((level, step) => new Upgrade(machine.id, true, machine.minLevel, level, machine.upgradeGold[step])));
        var foods = CDManager.Data<IngredientInfoTable>().IngredientInfos.Values.Where(food => food.region == region)
            .SelectMany(food => food.recomLevels.Select((level, step) => new Upgrade(food.id, false, food.minLevel, level, food.upgradeGold[step])));
        return [.. machines.Concat(foods).OrderBy(upgrade => upgrade.Recommended)];
    }
}
