/*
 * Plays four event kitchens and checks machines that work by themselves or need time after a tap:
 * coffee pot, ice maker, cream, icing and watering can. Each test enters one kitchen, taps through
 * a Cook and lets game time pass between the steps. Where a machine's own counter matters, the
 * test casts Kitchen to its class and reads it there.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>Coffee house, cake shop, tea room and farm of the event maps.</summary>
public class EventCafeTests : LevelTest
{
    const int coffeeHouse = 706, cakeShop = 714, tearoom = 747, farm = 750;
    const string coffeeCups = "IngredientSlots#3", tallGlasses = "IngredientSlots#4";

    [Test]
    public void AGlassTakesIceBeforeCoffee()
    {
        using var run = EnterKitchen(coffeeHouse);
        var cook = new Cook(run);
        // Gives the pot time to brew, so that the refusal below is due to the missing ice and not
        // to missing coffee.
        run.Seconds(6);
        cook.Tap(tallGlasses, "coffeeManager");
        Assert.That(On("1.plates#5"), Is.EqualTo("10"));
        cook.Tap("iceManager", "coffeeManager");
        Assert.That(On("1.plates#5"), Is.EqualTo("1 7 10"));

        // The glass took the coffee that was ready, so the cup stays at "9" until another six
        // seconds have passed.
        cook.Tap(coffeeCups, "coffeeManager");
        Assert.That(On("1.plates#3"), Is.EqualTo("9"), "the pot is empty");
        run.Seconds(6);
        cook.Tap("coffeeManager");
        Assert.That(On("1.plates#3"), Is.EqualTo("1 9"));
    }

    [Test]
    public void TheIceMakerFreezesWhenItsLastPortionIsOut()
    {
        using var run = EnterKitchen(coffeeHouse);
        var cook = new Cook(run);
        var ice = ((CoffeeKitchen)Kitchen).iceManager!;
        cook.Tap(tallGlasses, "iceManager");
        // The tap took the last portion. The new one is missing after five seconds and there after
        // six.
        run.Seconds(5);
        Assert.That(ice.IceCount, Is.Zero);
        run.Seconds(1);
        Assert.That(ice.IceCount, Is.EqualTo(1));
    }

    [Test]
    public void CreamGoesOntoTheCakeThatAGuestWants()
    {
        using var run = EnterKitchen(cakeShop, machines: 3);
        var cook = new Cook(run);
        var wanted = Menu(cakeShop).Find(dish => KitchenFile.Same(KitchenFile.FoodsOf(dish), [3, 6]));
        // Every coming guest orders this one dish. Guests who already sit there are made
        // impatient, so that they leave, and the wait ends when all who are seated want it.
        GameModeBase.LevelController!.Orders = [.. Enumerable.Repeat(new List<int> { wanted }, 50)];
        foreach (var guest in Guests.CurOnSeatCustomer)
            guest.Satisfaction = 0.1f;
        run.Until(() => Guests.CurOnSeatCustomer.Count > 0 && Guests.CurOnSeatCustomer.TrueForAll(guest => guest.DemandList.Exists(demand => demand.DemandProductID == wanted)), 60);

        cook.Tap("1.pans#1", "1.pans#2");
        run.Until(() => On("1.pans#1") == "2" && On("1.pans#2") == "3" && !Place("1.pans#1").Working && !Place("1.pans#2").Working, 30);
        // Each cake gets two taps, half a second apart, before it is on its plate. The plain cake
        // comes first and so lies on plate 1.
        cook.Tap("1.pans#1");
        run.Seconds(0.5);
        cook.Tap("1.pans#1", "1.pans#2");
        run.Seconds(0.5);
        cook.Tap("1.pans#2", "IngredientSlots#3");
        // The cream passes over plate 1, though it comes first, because the guests want food 6 on
        // food 3.
        Assert.That((On("1.plates#1"), On("1.plates#2")), Is.EqualTo(("2", "3 6")));
        // The food ids are complete at once, but the dish cannot be served before the piping is
        // over.
        cook.Tap("1.plates#2");
        Assert.That(On("1.plates#2"), Is.EqualTo("3 6"), "it is still being piped");
        run.Seconds(1.5);
        cook.Tap("1.plates#2");
        Assert.That(On("1.plates#2"), Is.Empty);
    }

    [Test]
    public void TwoTapsOnTheIcingSpreadTwoCakes()
    {
        using var run = EnterKitchen(tearoom, machines: 3);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1", "IngredientSlots#1");
        run.Until(() => On("1.pans#2") == "1" && !Place("1.pans#2").Working, 30);
        // The second tap on the icing follows while the first cake is still being spread; it must
        // count for cake 2 and not be lost.
        cook.Tap("1.pans#1", "1.pans#2", "IngredientSlots#2", "IngredientSlots#2");
        run.Seconds(1.2);
        Assert.That((On("1.plates#1"), On("1.plates#2")), Is.EqualTo(("1 2", "1 2")));
    }

    [Test]
    public void EachPassOfTheCanWatersOneBed()
    {
        using var run = EnterKitchen(farm);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1", "IngredientSlots#2", "IngredientSlots#3");
        run.Seconds(1);
        cook.Tap("kettleCtr");
        // Half a second is enough for the first bed alone. The other two stay empty until the can
        // passes again.
        run.Seconds(0.5);
        Assert.That((On("Bed1"), On("Bed2"), On("Bed3")), Is.EqualTo(("1", "", "")));
        // Five quick taps are more than the beds left to water. The can keeps at most three of
        // them waiting, and a second later both beds are done.
        for (var tap = 0; tap < 5; tap++)
            run.Tap(PointOf(Kitchen.Target("kettleCtr")!));
        Assert.That(((Uni750RestaurantGameLogicManager)Kitchen).kettleCtr.TouchCount, Is.LessThanOrEqualTo(3));
        run.Seconds(1);
        Assert.That((On("Bed2"), On("Bed3")), Is.EqualTo(("3", "2")));
    }
}
