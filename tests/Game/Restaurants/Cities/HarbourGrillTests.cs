/*
 * Checks the fish grill, the cheesecakes and the serving booster of the harbour restaurant, in
 * level 3 with two upgrades throughout. Tap, On, Food and Place address a place by its name and
 * its number, counted from 1. The two grill places share one clock and are emptied together, so a
 * test looks at both even when it taps only one. CookTime and BurnTime supply the waits, which
 * keeps the tests in step with the kitchen's own figures.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Restaurants;

public class HarbourGrillTests : RestaurantTest
{
    const int FishGrill = 3, CheesecakeOven = 5;
    const int Fish = 4, Cheesecake = 7;
    const string Box = "SeaFoodIngFishSlotObjs 4", Oven = "SeaFoodIngFishSlotObjs 7";

    // The two places of the second level
    const string Left = "RoastFishMachineSlots 2", Right = "RoastFishMachineSlots 3";

    static SceneObject GrillClock => Place("RoastFishMachine 1").Child("CountDown")!;

    [Test]
    public void FishLeaveAsOneBatchAndWhatFindsNoPlateIsLost()
    {
        Open(3, upgrades: 2);
        // Occupies plate 1 beforehand, so two fish will meet a single free plate.
        Kitchen.MakeRestaurantProduct(Place("RoastFishPan 1"), Fish, false, false, false, false);
        Tap(Box);
        // Tapped while raw, the fish must stay; one tap on the box has filled both places.
        Tap(Left);
        Assert.That((On(Left), On(Right), GrillClock.Shown), Is.EqualTo((new[] { Fish }, new[] { Fish }, true)));
        Run.Seconds(CookTime(FishGrill));
        Tap(Left);
        Run.Seconds(0.3);
        // One of the two fish lands on plate 2 and the other is lost, yet the grill is empty and
        // its clock gone. The lost fish does not count as abandoned.
        Assert.That((On(Left).Length + On(Right).Length, On("RoastFishPan 2"), GrillClock.Shown), Is.EqualTo((0, new[] { Fish }, false)));
        Assert.That(PlayerLevelData.CurAbandonCount, Is.Zero);
    }

    [Test]
    public void TheGrillsClockEndsWhenTheFishBurnAndADoubleTapClearsThem()
    {
        Open(3, upgrades: 2);
        Tap(Box);
        // Stops 0.6 seconds before the fish burn, when the ring is nearly full. The 0.7 seconds
        // below go just past that moment, and the clock must vanish with it.
        Run.Seconds(CookTime(FishGrill) + BurnTime(FishGrill) - 0.6);
        Assert.That(GrillClock.Get<CountDownItem>()!.Clock_FireCircle_Img!.Fill, Is.InRange(0.95, 0.999));
        Run.Seconds(0.7);
        Assert.That((Food(Right).ProductIsBurned(), GrillClock.Shown), Is.EqualTo((true, false)));
        // A double tap on one place clears both, so the count rises by 2 and the next tap on the
        // box fills both again.
        TapTwice(Right);
        Tap(Box);
        Assert.That((Food(Left).Working, Food(Right).Working, GrillClock.Shown, PlayerLevelData.CurAbandonCount), Is.EqualTo((true, true, true, 2)));
    }

    [Test]
    public void ACheesecakeTakesOneKindOfBerries()
    {
        Open(3, upgrades: 2);
        Tap(Oven);
        Run.Seconds(CookTime(CheesecakeOven));
        // The berries of slot 8 go to the first cake and those of slot 9 to the second. The last
        // tap finds no cake without berries and adds nothing.
        foreach (var berries in (int[])[8, 9, 9])
            Tap($"SeaFoodIngFishSlotObjs {berries}");
        Assert.That((On("DessertSlotObjs 1"), On("DessertSlotObjs 2")), Is.EqualTo((new[] { Cheesecake, 8 }, new[] { Cheesecake, 9 })));
        var dish = Food("DessertSlotObjs 1").GetIngredientGroup()!;
        Assert.That(dish[1].Get<SceneSprite>()!.Order, Is.GreaterThan(dish[0].Get<SceneSprite>()!.Order), "the berries lie on top");
    }

    [Test]
    public void TheServingBoosterStopsAtAPlateThatNobodyWants()
    {
        const int prawns = 1, garlic = 2, plainPrawns = 6010302;
        Open(3, upgrades: 2);
        foreach (var (plate, food) in new[] { (1, prawns), (1, garlic), (2, prawns) })
            Kitchen.MakeRestaurantProduct(Place($"RoastShrimpPan {plate}"), food, false, false, false, false);
        Order(plainPrawns);
        // Plate 1 holds prawns with garlic, which nobody ordered. The booster goes no further than
        // that plate, so the wanted prawns on plate 2 stay until plate 1 is cleared.
        Kitchen.AutoServer();
        Assert.That(On("RoastShrimpPan 2"), Is.Not.Empty);
        Food("RoastShrimpPan 1").DestroyCurrentProduct(false);
        Kitchen.AutoServer();
        Assert.That(On("RoastShrimpPan 2"), Is.Empty);
    }
}
