/*
 * Checks how orders are made from a level's row, without entering a level. Tests put a row in
 * PlayerRuntimeData.LevelInfo, build a controller or a dish generator from it, and look at the
 * orders, shares or times that come out. Changed supplies edited copies of a row, so the shared
 * tables keep their values. The last test goes through the whole level table instead of a single
 * row.
 */
using System.Text.Json;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloFile;
using Tobrellan.Game.DynamicBalancing;
using Tobrellan.Game.OrderGeneration;

namespace Tobrellan.Tests.Game.Level;

public class OrderTests : GameTest
{
    [SetUp]
    public void NewPlayer()
    {
        ShareTables();
        PlayerRuntimeData.SaveDataRef = new DmSaveData().SaveDataItem;
        PlayerRuntimeData.MakeWorldInfoIfNull(1);
    }

    static LevelInfo LevelOf(int region) => CDManager.Data<LevelInfoTable>().LevelInfo.Last(level => level.region == region);

    static SimpleDishOrderGenerator Generator()
    {
        PlayerRuntimeData.LevelInfo = LevelOf(2);
        return new(LevelControllerFactory.Create(LevelOf(2), 0.5f, false));
    }

    /// <summary>
    /// Two dishes are too few to pay: a pool of two, or a longest combo of two, gives 0 even when
    /// the other number is large.
    /// </summary>
    [TestCase(15, 8, 140)]
    [TestCase(2, 8, 0)]
    [TestCase(15, 2, 0)]
    public void TheBestCombosOfADishPool(int dishes, int longest, int gold) =>
        Assert.That(Generator().MaxComboWithDishNum(dishes, longest), Is.EqualTo(gold));

    /// <summary>
    /// The number asked for gives way at both ends: 7 dishes asked into 1 order need 3, as 7 / 3
    /// rounds up to 3, and 3 dishes asked into 9 orders fill only 3, as no order is empty.
    /// </summary>
    [TestCase(6, 2, 2, 6)]
    [TestCase(7, 4, 4, 7)]
    [TestCase(7, 1, 3, 7)]    // one order holds three dishes at most
    [TestCase(3, 9, 3, 3)]
    public void DishesAreSplitIntoOrders(int dishes, int asked, int orders, int held)
    {
        var queue = Generator().OrderNumAndQueue(dishes, asked);
        Assert.That((queue.Count, queue.Sum()), Is.EqualTo((orders, held)));
        Assert.That(queue, Is.All.InRange(1, 3));
    }

    // The steak house's last level under other rules; the tables stay as they are.
    static LevelInfo Changed(Action<LevelInfo> change)
    {
        // A round trip through JSON copies the nested goals, limits and orders too, so the change
        // cannot reach the row in the shared table.
        var level = JsonSerializer.Deserialize<LevelInfo>(JsonSerializer.Serialize(LevelOf(2)))!;
        change(level);
        return PlayerRuntimeData.LevelInfo = level;
    }

    /// <summary>
    /// Weights 3 and 1 give shares of 3 / 4 and 1 / 4; with both at 0 each of four groups gets 1 /
    /// 4, so the second share is 0.25 in both cases.
    /// </summary>
    [TestCase(3, 1, 0.75)]
    [TestCase(0, 0, 0.25)]    // then all four groups alike
    public void DishesAreDrawnByTheWeightsOfTheirGroups(int steaks, int lambs, double share)
    {
        var generator = new WeightedDishGenerator(Changed(level => level.orders.dishGroupWeight = new() { ["5010201"] = steaks, ["5010202"] = lambs }));
        var groups = Enumerable.Range(0, 10_000).Select(_ => generator.FindDishGroupIdForDish(generator.RandomDishWithWeights())).ToList();
        Assert.That(groups, Has.None.Zero);
        Assert.That((groups.Count(group => group == 5010201) / 10_000.0, groups.Count(group => group == 5010202) / 10_000.0), Is.EqualTo((share, 0.25)).Within(0.015));
    }

    [Test]
    public void OddNumbersStillMakeOrders([Values] bool withTowers)
    {
        var controller = LevelControllerFactory.Create(Changed(level => (level.orders.minCmplx, level.orders.maxCmplx) = (0, 0)), 0.5f, false);
        OrderGeneratorBase generator = withTowers ? new ComplexDishOrderGenerator(controller) : new SimpleDishOrderGenerator(controller);
        List<List<int>>[] all =
        [
            generator.CreateOrdersWithOrder(3, 10), generator.CreateOrdersWithDish(12, 10), generator.CreateOrdersWithMoneyAndDensity(300, 400, 2.9f),
            generator.CreateOrdersWithComboMoneyCpdAndDensity(100, 10, 2.9f), generator.CreateOrdersWithCpdAndDensity(10, 300, 2),
        ];
        // An empty list of orders would slip through the range check below unnoticed, so it is
        // ruled out first.
        Assert.That(all, Has.None.Empty);
        Assert.That(all.SelectMany(orders => orders).Select(order => order.Count), Is.All.InRange(1, 3));
    }

    [Test]
    public void ALevelWithNextToNothingInItHasGuestsAllTheSame([Values(0, 1)] int little, [Values(-1, 3, 60)] int time)
    {
        Action<Goals>[] goals = [goal => goal.gold = little, goal => goal.dishes = little, goal => goal.likes = little];
        foreach (var goal in goals)
        {
            // A time of -1 comes with 2 visitors, 3 and 60 with none, so the row holds one working
            // limit at a time. The goal is filled in after Goals is replaced, or the new object
            // would drop it.
            var controller = LevelControllerFactory.Create(Changed(level =>
            {
                (level.goals, level.limits.timer, level.limits.visitors, level.orders.num) = (new(), time, time < 0 ? 2 : 0, little);
                goal(level.goals);
            }), 1, false);
            Assert.That((controller.Orders.Count > 0, controller.Spawn is > 0 and < 200), Is.EqualTo((true, true)));
        }
    }

    /// <summary>Whatever the balance says, a level has guests who want something that its kitchen sells by then.</summary>
    [Test]
    public void EveryLevelHasOrders()
    {
        var menu = CDManager.Data<DishInfoTable>().DishInfos;
        var open = menu.Values.Select(dish => dish.region).ToHashSet();
        var wrong = new List<string>();
        foreach (var level in CDManager.Data<LevelInfoTable>().LevelInfo)
            foreach (var (point, isSimple) in new[] { (0f, false), (0.5f, false), (1f, false), (0f, true), (0.5f, true), (1f, true) })
            {
                PlayerRuntimeData.LevelInfo = level;
                var controller = LevelControllerFactory.Create(level, point, isSimple);
                // TrueForAll also holds for an empty list, hence the separate counts of orders and
                // dishes.
                var hasGuests = controller.Orders.Count > 0 && controller.Orders.TrueForAll(order => order.Count is 1 or 2 or 3 && order.TrueForAll(dish => menu[dish].minLevel <= level.lvl));
                // A region without a dish in the menu must not get such orders, so both sides have
                // to agree. Failures are collected so that one run names them all.
                if (hasGuests != open.Contains(level.region) || controller.WaitTime is not (>= 8 and < 200) || controller.Spawn is not (> 0 and < 200))
                    wrong.Add($"{level.id} at {point}{(isSimple ? ", simple" : "")}");
            }
        Assert.That(wrong, Is.Empty);
    }
}
