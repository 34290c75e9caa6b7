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

    [TestCase(15, 8, 140)]
    [TestCase(2, 8, 0)]
    [TestCase(15, 2, 0)]
    public void TheBestCombosOfADishPool(int dishes, int longest, int gold) =>
        Assert.That(Generator().MaxComboWithDishNum(dishes, longest), Is.EqualTo(gold));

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

    [Test]
    public void DishesAreDrawnByWeight()
    {
        var generator = Generator().WeightedDishGenerator;
        var drawn = Enumerable.Range(0, 4000).Count(_ => generator.RandomWithWeights(new() { [1] = 0.75f, [2] = 0.25f }) == 1);
        Assert.That(drawn, Is.InRange(2850, 3150));
    }

    /// <summary>Whatever the balance says, a level has guests who want something that its kitchen sells by then.</summary>
    [Test]
    public void EveryLevelHasOrders()
    {
        var menu = CDManager.Data<DishInfoTable>().DishInfos;
        var open = menu.Values.Select(dish => dish.region).ToHashSet();
        var wrong = new List<string>();
        foreach (var level in CDManager.Data<LevelInfoTable>().LevelInfo)
            foreach (var (point, isSimple) in new[] { (0f, false), (0.5f, false), (1f, false), (0.5f, true) })
            {
                PlayerRuntimeData.LevelInfo = level;
                var controller = LevelControllerFactory.Create(level, point, isSimple);
                var hasGuests = controller.Orders.Count > 0 && controller.Orders.TrueForAll(order => order.Count is 1 or 2 or 3 && order.TrueForAll(dish => menu[dish].minLevel <= level.lvl));
                if (hasGuests != open.Contains(level.region) || controller.WaitTime is not (>= 8 and < 200) || controller.Spawn is not (> 0 and < 200))
                    wrong.Add($"{level.id} at {point}{(isSimple ? ", simple" : "")}");
            }
        Assert.That(wrong, Is.Empty);
    }
}
