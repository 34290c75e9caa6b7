/*
 * Checks the lookups of the dish, ingredient and machine tables on a few hand-made rows instead of
 * the shipped ones. SetTables builds three foods and four dishes that stack on each other, runs
 * them through Loaded and hands them to CDManager. The dish tests share these rows, so changing
 * one alters several expected results.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Config;

public class KitchenTableTests : GameTest
{
    const int a = 3000101, b = 3000102, c = 3000103;

    DishInfoTable dishes = null!;

    [SetUp]
    public void SetTables()
    {
        // num is the id's last two digits, so 3000101 becomes 1.
        var foods = new IngredientInfoTable { IngredientInfo = [.. new[] { a, b, c }.Select(id => new IngredientInfo { id = id, region = 1, num = id % 100, gold = [5, 7] })] };
        dishes = new DishInfoTable
        {
            DishInfo =
            [
                new() { id = 1, region = 1, foods = [a], minLevel = 1, weights = [1, 10] },
                new() { id = 2, region = 1, foods = [a, b], minLevel = 1, weights = [2, 20] },
                new() { id = 3, region = 1, foods = [a, b, c], minLevel = 5, weights = [3, 30] },
                new() { id = 4, region = 1, dishes = [1, 2], foods = [c] },
            ],
        };
        CDManager.Configuries = new() { [nameof(IngredientInfoTable)] = Loaded(foods), [nameof(DishInfoTable)] = Loaded(dishes) };
    }

    static ConfigureData Loaded(ConfigTable table)
    {
        // Rows made by hand have no lookups until MakeDirectory has built them.
        table.MakeDirectory();
        return new ConfigureData(table.GetType().Name) { TableObject = table, IsLoaded = true };
    }

    [Test]
    public void FoodsGoOnEachOtherAsTheDishesSay()
    {
        List<List<int>> ways = [];
        dishes.GetTransfers(b, ref ways);
        Assert.Multiple(() =>
        {
            Assert.That((dishes.IsPivotalIngredient(a), dishes.IsPivotalIngredient(b)), Is.EqualTo((true, false)));
            // b lies on a in dish 2 and c on b in dish 3. No dish puts c straight on a, so that
            // pair is refused.
            Assert.That((dishes.IsCanOverring(a, b), dishes.IsCanOverring(b, c), dishes.IsCanOverring(a, c)), Is.EqualTo((true, true, false)));
            // The same way comes twice, once from dish 2 and once from dish 3; duplicates are
            // kept.
            Assert.That(ways, Is.EqualTo(new[] { new[] { a, b }, [a, b] }));
        });
    }

    [Test]
    public void WeightsDependOnHowManyUnlockLevelsTheMenuHas()
    {
        // Dishes 1 and 2 unlock at level 1 and dish 3 at level 5. Two different levels select the
        // second weight of each dish.
        Assert.That(dishes.GetDishWeightDic([1, 2, 3], out var weights), Is.True);
        Assert.That(weights.Values, Is.EqualTo(new[] { 10, 20, 30 }));
        // With a single unlock level the first weights count, and the dish named twice is entered
        // once.
        Assert.That(dishes.GetDishWeightDic([1, 2, 1], out weights), Is.False);
        Assert.That(weights.Values, Is.EqualTo(new[] { 1, 2 }));
    }

    /// <summary>
    /// Dish 4 is made of 1 and 2. In reverse it is found only if order does not matter, otherwise
    /// the answer is 0. A single part is returned as it is, even 9, which has no row.
    /// </summary>
    [TestCase(new[] { 1, 2 }, true, 4)]
    [TestCase(new[] { 2, 1 }, true, 0)]
    [TestCase(new[] { 2, 1 }, false, 4)]
    [TestCase(new[] { 9 }, true, 9)]
    public void ASetIsFoundByItsParts(int[] parts, bool inOrder, int dish) =>
        Assert.That(dishes.FindTrustDishFromDishList([.. parts], 1, inOrder), Is.EqualTo(dish));

    [Test]
    public void AFoodThatStandsTwiceIsToldAndLeftOut()
    {
        var foods = new IngredientInfoTable { IngredientInfo = [new() { id = a, num = 1 }, new() { id = a, num = 2 }] };
        foods.MakeDirectory();
        ExpectLog($" Same Key: {a}");
        // The first of the two rows wins.
        Assert.That(foods.GetIngredientSunID(a), Is.EqualTo(1));
    }

    [Test]
    public void LevelsBeyondTheListTakeTheNearestEntry()
    {
        var machines = new MachineInfoTable { MachineInfo = [new() { id = 2000301, cookTime = [6, 5, 4] }] };
        machines.MakeDirectory();
        // Level 1 is the first entry. 0 is raised to it, and 9 is lowered to the third, 4 seconds.
        Assert.That(new[] { 0, 1, 3, 9 }.Select(level => machines.GetDeviceProductTime(2000301, level)), Is.EqualTo(new[] { 6, 6, 4, 4 }));
        Assert.That(machines.GetDeviceProductTime(2000302, 1), Is.EqualTo(-1));
    }
}
