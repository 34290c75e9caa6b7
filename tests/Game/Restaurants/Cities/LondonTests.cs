/*
 * Checks the snack bar, chip shop, breakfast and tea room: meat that needs something to lie on,
 * machines that fill a whole row, the tea tower, and ingredient upgrades. Most tests tap targets
 * by name and let the run pass time; the tea room tests also place products directly through Tea
 * to skip the cooking. Tea and Tower read the open kitchen, so they work only after entering the
 * tea room.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class LondonTests : LevelTest
{
    const int snackBar = 4, chipShop = 5, breakfast = 6, teaRoom = 7;

    static AfternoonTeaGameLogicManager Tea => (AfternoonTeaGameLogicManager)Kitchen;
    /// <summary>
    /// Foods within a dish are joined by spaces and dishes by slashes, so cake 7, sandwich 4 5 and
    /// scone 1 read as "7 / 4 5 / 1".
    /// </summary>
    static string Tower => string.Join(" / ", Tea.Stacked.Select(dish => string.Join(' ', KitchenFile.FoodsOf(dish))));

    [TestCase(snackBar, "SnackIngBreadSlotObjs#2", "MeatPanObjs#1", "BreadPlateObjs#1")]
    [TestCase(breakfast, "EggIngredientSlots#2", "SausageFryingPans#1", "EggPans#1")]
    public void MeatStaysInThePanWithoutWhatItLiesOn(int region, string box, string pan, string plate)
    {
        using var run = EnterKitchen(region);
        var cook = new Cook(run);
        cook.Tap(box);
        run.Until(() => !Place(pan).Working, 30);
        cook.Tap(pan);
        Assert.That((On(pan), On(plate)), Is.EqualTo(("2", "")));
    }

    [TestCase(snackBar, "IcecreamMachineBtnObjs#1", "IcecreamSlotObjs", "9")]
    [TestCase(chipShop, "PuddingMachine#1", "PuddingSlots", "7")]
    [TestCase(breakfast, "EggIngredientSlots#5", "ToastPans", "6")]
    [TestCase(breakfast, "FruitSaladMachine#1", "FruitSaladSlots", "9")]
    [TestCase(teaRoom, "IngredientObjs#4", "SandwichPans", "4")]
    [TestCase(teaRoom, "BlackTeaMachine#1", "BlackTeaSlots", "10")]
    public void AMachineFillsAllPlacesInItsTimeOrAtOnceUnderTheBooster(int region, string machine, string row, string food)
    {
        using var run = EnterKitchen(region, machines: 2);
        var cook = new Cook(run);
        cook.Tap(machine);
        run.Seconds(2);
        Assert.That(On(row + "#1"), Is.Empty);
        run.Seconds(5);
        Assert.That((On(row + "#1"), On(row + "#2")), Is.EqualTo((food, food)));

        // Frees one place, so the second start has something to fill. The booster is set before
        // the tap, and no time passes before the check.
        Place(row + "#2").DestroyCurrentProduct(false);
        PropManager.IsUseCutDownCookTime = true;
        cook.Tap(machine);
        Assert.That(On(row + "#2"), Is.EqualTo(food));
    }

    [Test]
    public void TeaGoesOnlyIntoCupsThatWereEmptyAtTheStart()
    {
        using var run = EnterKitchen(teaRoom, machines: 2);
        var cook = new Cook(run);
        // Cup 1 is full when the machine starts and is emptied while it runs. It must stay empty,
        // as the places to fill are settled at the start.
        Tea.MakeAfternoonTeaProduct(Tea.BlackTeaSlots[0], 10, false);
        cook.Tap("BlackTeaMachine#1");
        Place("BlackTeaSlots#1").DestroyCurrentProduct(false);
        run.Seconds(8);
        Assert.That((On("BlackTeaSlots#1"), On("BlackTeaSlots#2")), Is.EqualTo(("", "10")));
    }

    [Test]
    public void TheTowerSortsItsItemsAndTakesOneOfEachKind()
    {
        using var run = EnterKitchen(teaRoom, machines: 2);
        var cook = new Cook(run);
        Array.ForEach(Tea.SconePans[..2], plate => Tea.MakeAfternoonTeaProduct(plate, 1, false));
        Tea.MakeAfternoonTeaProduct(Tea.SandwichPans[0], 4, false);

        cook.Tap("SconePans#1", "SconePans#2", "SandwichPans#1", "MousseCakeMachine#1", "MousseCakePan#1");
        // The second scone is refused because one is already stacked, and the plain sandwich 4
        // stays on its pan. Once it has its filling it goes up as 4 5 and lands between cake and
        // scone, although it was added last.
        Assert.That((Tower, On("SconePans#2"), On("SandwichPans#1")), Is.EqualTo(("7 / 1", "1", "4")));
        cook.Tap("IngredientObjs#5", "IngredientObjs#6", "SandwichPans#1");
        Assert.That(Tower, Is.EqualTo("7 / 4 5 / 1"));

        // Without demands no guest can take the tower, so the double tap throws it away. The
        // abandon count of 3 matches the three stacked dishes.
        Kitchen.CusManager.CurOnSeatCustomer.ForEach(guest => guest.DemandList.Clear());
        cook.TapTwice(Tea.Stand);
        Assert.That((Tower, PlayerLevelData.CurAbandonCount, Tea.DefTower.Shown), Is.EqualTo(("", 3, true)));
    }

    [Test]
    public void TheAutoServeBoosterTakesTheTowerToItsGuest()
    {
        using var run = EnterKitchen(teaRoom);
        var cake = Menu(teaRoom).Find(dish => KitchenFile.FoodsOf(dish) is [7]);
        // Orders that hold nothing but the cake make sure that the next guests ask for it.
        GameModeBase.LevelController!.Orders = [.. Enumerable.Range(0, 99).Select(_ => new List<int> { cake })];
        // The guest must have finished showing the menu before the booster is run.
        run.Until(() => Kitchen.CusManager.GetDemandCustomerBySatisfaction(cake, DemandType.Special_Tower) is { IsShowMenuOver: true }, 120);
        new Cook(run).Tap("MousseCakeMachine#1", "MousseCakePan#1");
        Tea.AutoServer();
        run.Seconds(2);
        Assert.That((Tower, PlayerLevelData.CurEarnGolds), Is.EqualTo(("", CDManager.Data<DishInfoTable>().GetDishPrice(teaRoom, cake))));
    }

    [Test]
    public void AFoodBehindAGapInTheNumbersIsUpgraded()
    {
        using var run = EnterKitchen(breakfast);
        // The shop info must exist before the level is read. Comparing with the level before the
        // upgrade keeps the test independent of the starting value.
        PlayerRuntimeData.MakeShopInfoIfNull(breakfast);
        var before = PlayerRuntimeData.PlayerIngredientLevel(breakfast, 10);
        PlayerRuntimeData.PlayerUpgradeIngredient(breakfast, 10);
        Assert.That(PlayerRuntimeData.PlayerIngredientLevel(breakfast, 10), Is.EqualTo(before + 1));
    }
}
