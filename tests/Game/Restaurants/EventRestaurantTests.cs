/*
 * Checks what a won level changes beyond the kitchen: gems, level states, machine levels and the
 * progress of daily and event tasks. The tests open a level or kitchen, end it with GameWinHandle
 * without playing it to its end, and read the results from FestivalActivityData, PlayerRuntimeData
 * or the task managers. Tests about tasks set them up before the win, since the win is what
 * reports to them.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>The restaurants of event maps and festivals, by the sausage grill at the harbour.</summary>
public class EventRestaurantTests : RestaurantTest
{
    const int Harbour = 79, Grill = 720, First = 141, OvenDevice = 2;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    /// <summary>
    /// Builds a level's id from region and number: level 141 of region 720 gives 10000000 + 7200000
    /// + 1410 + 1 = 17201411.
    /// </summary>
    static int LevelId(int level) => 10000000 + (Grill * 10000) + (level * 10) + 1;

    [Test]
    public void AWinPaysGemsOpensTheNextLevelAndTellsTheDailyTasks()
    {
        OpenLevel(LevelId(First), upgrades: 0);
        var gems = PropManager.GetPropCount(101905);
        GameLogicManager.InScene!.GameWinHandle();
        // Status 2 stands for the level just won and 1 for the next, which is now open.
        Assert.That((Festival.GetActivityLevelStatus(Harbour, First, Grill), Festival.GetActivityLevelStatus(Harbour, First + 1, Grill)), Is.EqualTo((2, 1)));
        Assert.That(PropManager.GetPropCount(101905) - gems, Is.EqualTo(30));
        Assert.That(Festival.GetCanReceivedVipRewards(Harbour, Grill), Is.EqualTo(new Dictionary<int, int> { [100401] = 1 }));
    }

    // The level before it is won in the first case, and all of the restaurant's in the last.
    [TestCase(First, 1)]
    [TestCase(First + 4, 2)]
    [TestCase(First + 39, 3)]
    public void MachinesGetBetterByThemselves(int level, int oven)
    {
        OpenLevel(LevelId(level), upgrades: 0);
        // No upgrades are given, so the oven's level follows from progress alone: 1 at level 141,
        // 2 at 145 and 3 at 180.
        Assert.That(PlayerRuntimeData.PlayerDeviceLevel(Grill, OvenDevice), Is.EqualTo(oven));
        Assert.That(Festival.GetActivityRestaurantPreSelectMaxLevel(Grill), Is.EqualTo(level));
    }

    [Test]
    public void TheLastLevelEndsTheRestaurant()
    {
        OpenLevel(LevelId(First + 39), upgrades: 0);
        GameLogicManager.InScene!.GameWinHandle();
        // Level 180 is the last, so the highest level to choose stays 180 and does not move on to
        // 181.
        Assert.That((Festival.CheckActivityRestaurantIsPass(Grill), Festival.GetActivityRestaurantPreSelectMaxLevel(Grill)), Is.EqualTo((true, First + 39)));
    }

    // Drinks do not count everywhere.
    [TestCase(720, 7)]
    [TestCase(734, 4)]
    [TestCase(742, 7)]
    [TestCase(755, 0)]
    public void AWinTellsTheDaysTaskHowMuchWasServed(int region, int told)
    {
        const int serveMany = 923;
        Run = EnterKitchen(region, machines: 2);
        // The player's saved tasks are replaced by this single one and stamped with the current
        // time before Load reads them.
        PlayerRuntimeData.SaveDataRef!.DailyTasks = new() { Ids = [serveMany] };
        PlayerRuntimeData.PlayerLastDailyTaskTime(Global.GetServerTimeUtc());
        DailyTaskManager.Instance.Load();
        // The food that some machine fills into its vessels by itself is the drink; a dish of that
        // food alone counts as a drink below.
        var drink = Kitchen.File.Rows.Find(row => row.fills != 0)!.fills;
        var menu = Cook.Menu(region);
        var (drinks, dishes) = (menu.FindAll(IsDrink), menu.FindAll(dish => !IsDrink(dish)));
        var cook = new Cook(Run);
        for (var time = 0; time < 3; time++)
            cook.ServeAll(drinks);
        // Three rounds of drinks and four dishes are served. In region 720 that is 3 + 4 = 7; a
        // result of 4 means that the drinks did not count, and 0 that nothing did.
        cook.ServeAll(dishes[..4]);
        Kitchen.GameWinHandle();
        Assert.That(DailyTaskManager.Instance.DailyTaskDatas[serveMany].Progress, Is.EqualTo(told));

        bool IsDrink(int dish) => KitchenFile.Same(KitchenFile.FoodsOf(dish), [drink]);
    }

    // Chicken, or a cookie
    [TestCase(1, 2)]
    [TestCase(13, 1)]
    public void AWinWithoutChickenKeepsTheProgressOfItsTask(int served, int progress)
    {
        const int christmas = 701;
        Run = EnterKitchen(christmas);
        var chicken = new ActivityTaskData(10005, 1, 0) { Type = EActivityTaskType.Christmas_Chicken };
        ActivityTaskManager.Instance.AddActivityTaskDatas(chicken);
        // Serves the one dish that consists of this food alone. Food 1 lifts the progress from 1
        // to 2, while food 13 leaves it at 1.
        new Cook(Run).ServeAll([Cook.Menu(christmas).Find(dish => KitchenFile.Same(KitchenFile.FoodsOf(dish), [served]))]);
        Kitchen.GameWinHandle();
        Assert.That(chicken.Progress, Is.EqualTo(progress));
    }
}
