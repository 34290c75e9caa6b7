/*
 * Plays a pizzeria and an ice cream shop, and checks the states of the oven and the stock of a
 * tub. The oven's progress depends on the age of its wood fire, so the pizza tests differ mainly
 * in when FireWood is tapped.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;
using static Tobrellan.Game.PizzaCookedPlateCtrl;

namespace Tobrellan.Tests.Game.Restaurants;

public class VeniceTests : LevelTest
{
    const int pizzeria = 12, gelateria = 13;

    static PizzaCookedPlateCtrl Oven => ((PizzaKitchen)Kitchen).CookPizzaCtrls[0];

    /// <summary>
    /// Makes a pizza of foods 1 and 2 and sends it into the oven, which has to be free.
    /// </summary>
    static void PutPizzaIn(Cook cook) => cook.Tap("PizzaIngredientSlots#1", "PizzaIngredientSlots#2", "FreshPizzaPans");

    // At the first level a pizza needs 6 seconds, and the wood lasts 20.
    [TestCase(0, 6)]
    [TestCase(7, 9)]
    [TestCase(17, -1)]
    [TestCase(21, -1)]
    public void APizzaBakesAsFastAsTheFireLetsIt(float fireAge, float seconds)
    {
        using var run = EnterKitchen(pizzeria, machines: 1);
        var cook = new Cook(run);
        cook.Tap("PizzaIngredientSlots#1", "FireWood");
        // The pizza waits outside while the fire ages. On a fresh fire it still cooks at 5.4
        // seconds and is done at 6.4; on one aged 7 seconds it takes about 9. With only 3 seconds
        // of wood left, or none, it is unfinished after 31.
        run.Seconds(fireAge);
        cook.Tap("FreshPizzaPans");
        run.Seconds(seconds < 0 ? 30 : seconds - 0.6);
        Assert.That(Oven.pizzCookState, Is.EqualTo(PizzCookState.isCooking));
        run.Seconds(1);
        Assert.That(Oven.pizzCookState, Is.EqualTo(seconds < 0 ? PizzCookState.isCooking : PizzCookState.isBurning));
    }

    [Test]
    public void AForgottenPizzaBurnsAndIsTakenOutBeforeItIsThrownAway()
    {
        using var run = EnterKitchen(pizzeria, machines: 1);
        var cook = new Cook(run);
        PutPizzaIn(cook);
        run.Seconds(20);
        Assert.That(Oven.pizzCookState, Is.EqualTo(PizzCookState.isCooking), "no wood yet");
        cook.Tap("FireWood");
        run.Until(() => Oven.pizzCookState == PizzCookState.isBurned, 20);
        // The first tap takes the burned pizza out and the second does not throw it away; that
        // needs a double tap.
        cook.Tap("CookPizzaPlates", "CookPizzaPlates");
        Assert.That((On("CookPizzaPlates"), Oven.IsInTheOven, PlayerLevelData.CurBurnedCount), Is.EqualTo(("1 2", false, 1)));
        cook.TapTwice(Kitchen.Target("CookPizzaPlates")!);
        PutPizzaIn(cook);
        Assert.That((Oven.pizzCookState, PlayerLevelData.CurAbandonCount), Is.EqualTo((PizzCookState.isCooking, 1)));
    }

    [Test]
    public void AnEmptyTubGivesNothingUntilItHasFrozenAnew()
    {
        using var run = EnterKitchen(gelateria, machines: 1);
        var cook = new Cook(run);
        var tub = Kitchen.Target("BoatTubs")!.Get<IceCreamResICSprCtrl>()!;
        for (var scoop = 0; scoop < tub.MaxCount; scoop++)
        {
            cook.Tap("BoatTubs");
            // Clears the plate so that the next scoop has room and the tub really runs empty.
            Place("Ice_ShipPlates").DestroyCurrentProduct(false);
        }
        cook.Tap("BoatTubs");
        Assert.That(On("Ice_ShipPlates"), Is.Empty);
        run.Seconds(6);
        cook.Tap("BoatTubs");
        // Two portions remain after this scoop, so the tub had filled up to three.
        Assert.That((On("Ice_ShipPlates"), tub.RemainCount), Is.EqualTo(("3", 2)));
    }
}
