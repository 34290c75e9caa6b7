/*
 * Checks Hong Kong kitchens where one machine serves several places: a soup pot, a tea urn, a
 * pancake table and a stack of steam baskets. A test enters a region, taps through Cook and lets
 * time pass by hand. The urn is driven by direct calls, because the turns its cups take are easier
 * to check from positions than from foods. Steam prepares a batch for the tea house tests and
 * leaves it in the oven.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class HongKongTests : LevelTest
{
    const int nightMarket = 8, dessertShop = 9, teaHouse = 10;

    static MorningTeaGameLogicManager TeaHouse => (MorningTeaGameLogicManager)Kitchen;

    [Test]
    public void SoupGoesIntoEveryBowlThatIsEmptyAtTheEnd()
    {
        using var run = EnterKitchen(nightMarket, machines: 2);
        var cook = new Cook(run);
        cook.Tap("TaiJiSoupPot");
        run.Seconds(6);
        cook.Tap("NightSanckIngredientSlots#6");
        // Empties bowl 2 while bowl 1 keeps its soup and topping. The second pot of soup must fill
        // only the bowl that is empty and leave 10 11 alone.
        cook.TapTwice(Kitchen.Target("TaiJiBowls#2")!);
        cook.Tap("TaiJiSoupPot");
        run.Seconds(6);
        Assert.That(new[] { On("TaiJiBowls#1"), On("TaiJiBowls#2") }, Is.EqualTo(["10 11", "10"]));
    }

    [Test]
    public void TeaCupsTakeTurnsUnderTheSpoutAndComeHome()
    {
        using var run = EnterKitchen(nightMarket, machines: 3);
        run.Seconds(5);
        var urn = ((NightSnackKitchen)Kitchen).MilkyTeaMachine;
        // The home positions are read after five seconds, before the first call moves a cup; the
        // later checks measure each cup against them.
        var homes = Array.ConvertAll(urn.BottleSlots, cup => cup.LocalPosition);
        // A cup counts as away when it is more than 0.1 from home, so tiny differences in position
        // are ignored.
        bool[] Away() => [.. urn.BottleSlots.Select((cup, index) => (cup.LocalPosition - homes[index]).Length() > 0.1f)];

        urn.DrinkMachineDoSth(urn.BottleSlots[0]);
        // The second cup is asked for at once but must wait its turn. After 0.5 seconds only cup 1
        // is away, minAniTime later only cup 2, and after WorkTime all are home.
        urn.DrinkMachineDoSth(urn.BottleSlots[1]);
        run.Seconds(0.5);
        Assert.That(Away(), Is.EqualTo([true, false, false]));
        run.Seconds(urn.minAniTime);
        Assert.That(Away(), Is.EqualTo([false, true, false]));
        run.Seconds(urn.WorkTime);
        Assert.That(Away(), Has.All.False);
    }

    [Test]
    public void APancakeIsFoldedOnlyWithCreamAndOneFruit()
    {
        const string plate = "BanJiCakePlates#1", sauce = "DessetShopIngredientSlots#6";
        using var run = EnterKitchen(dessertShop);
        var cook = new Cook(run);
        cook.Tap("DessetShopIngredientSlots#5");
        run.Until(() => !Place("BanJiCakePans#1").Working, 30);
        // The tap on the plate comes before the cream, so nothing is folded. Only one of the two
        // fruits is kept, and the sauce is refused on an open pancake.
        cook.Tap("BanJiCakePans#1", "DessetShopIngredientSlots#8", "DessetShopIngredientSlots#7", plate, "BanJiCreamMachine", sauce);
        Assert.That((On(plate), Place(plate).IsFreshProduct), Is.EqualTo(("9 10 13", true)));

        // With cream and one fruit in place the tap folds the pancake. After that the sauce is
        // accepted as food 11, and the dish no longer counts as fresh.
        cook.Tap(plate);
        run.Seconds(0.2);
        cook.Tap(sauce);
        Assert.That((On(plate), Place(plate).IsFreshProduct), Is.EqualTo(("9 10 11 13", false)));
        // The plate now holds four foods, but the menu's entry for 9 10 13 must still list three.
        // Sauce added to the shared list instead of the plate's own would change the dish for
        // later orders.
        Assert.That(KitchenFile.FoodsOf(Kitchen.File.Dishes.Find(dish => dish.Foods is [9, 10, 13])!.Number + 6030900), Has.Count.EqualTo(3), "the menu is as it was");
    }

    [Test]
    public void TheCookTimeBoosterJamsNoMachine([Values(nightMarket, dessertShop, teaHouse, 17)] int region)
    {
        using var run = EnterKitchen(region, machines: 2);
        KitchenTrial.PlayOn();
        // Set once the kitchen is running. Serving the whole menu then brings each dish's machines
        // into play, so one that got stuck on the shortened time would stop the round.
        PropManager.IsUseCutDownCookTime = true;
        new Cook(run).ServeAll(Menu(region));
    }

    static void Steam(Headless run, Cook cook)
    {
        cook.Tap("MorningTeaIngredientSlots#1", "MorningTeaIngredientSlots#2", "TMP_Plate");
        // Returns with the batch done but still in the oven, so the caller chooses whether to take
        // it out or let it burn.
        run.Until(() => TeaHouse.OvenMachineIsWorkState == MorningTeaGameLogicManager.OvenMachineState.IsDone, 30);
    }

    [Test]
    public void NewBasketsComeInAtTheBottom()
    {
        using var run = EnterKitchen(teaHouse, machines: 3);
        var (cook, stack) = (new Cook(run), TeaHouse.ChangFenPlatesCtrl);
        Steam(run, cook);
        cook.Tap("MakingOven");
        // Removes a basket from the stack, so the second batch has to move the remaining ones up.
        TeaHouse.DeleteChangFenOrShaoMai(true);
        Steam(run, cook);
        cook.Tap("MakingOven", "MorningTeaIngredientSlots#3");

        var places = stack.PlateInfoList.Select(plate => (Array.IndexOf(stack.PlatesV3, plate.PlateTrans.LocalPosition), plate.spriteRenderer.Order));
        // Each pair is a basket's place in the stack and its drawing order, which goes up by 10
        // per place. The third basket sits at place 0 with order 10, below the others.
        Assert.That(places, Is.EqualTo([(1, 20), (2, 30), (0, 10)]));
        Assert.That(new[] { On("ChangFen_Plates#1"), On("ChangFen_Plates#2") }, Is.EqualTo(["1 2", "1 2 3"]));
    }

    [Test]
    public void AForgottenBatchBurnsOnceAndIsThrownAway()
    {
        using var run = EnterKitchen(teaHouse);
        var cook = new Cook(run);
        Steam(run, cook);
        run.Seconds(20);
        // The burnt batch is not served: the tap leaves the plate empty, and the batch counts as
        // burned once. A double tap has to clear the oven before it can steam again.
        cook.Tap("MakingOven");
        Assert.That((PlayerLevelData.CurBurnedCount, On("ChangFen_Plates#1")), Is.EqualTo((1, "")));

        cook.TapTwice(Kitchen.Target("MakingOven")!);
        Steam(run, cook);
        cook.Tap("MakingOven");
        Assert.That(On("ChangFen_Plates#1"), Is.EqualTo("1 2"));
    }
}
