/*
 * Follows dishes through the kadai house, palace, truck and terrace, with attention to what holds
 * a dish back: a busy oven, a dirty pot, an occupied grill, missing paper or a pause. Each test
 * enters its region, casts Kitchen to the class of that region where it needs more than the foods
 * on show, and alternates taps with waits. Machine levels set how many pieces a stand or platter
 * holds, so expected counts follow from the level passed to EnterKitchen.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class NewDelhiTests : LevelTest
{
    const int kadaiHouse = 42, palace = 43, truck = 44, terrace = 45;
    const int samosas = 6124409;   // a dish of the truck

    [Test]
    public void OneNaanIsBakedAtATimeAndFillsTheBasket()
    {
        using var run = EnterKitchen(kadaiHouse, machines: 3);
        var house = (DicedChickenGameLogicManager)Kitchen;
        var cook = new Cook(run);
        // The second tap comes while the oven is taken and must not bring another naan: a single 4
        // is in it.
        cook.Tap("IngredientSlots#4", "IngredientSlots#4");
        Assert.That((On("naanOven"), house.isWordDone), Is.EqualTo(("4", false)));
        run.Until(() => !Place("naanOven").Working, 10);
        cook.Tap("naanOven");
        Assert.That((On("naanOven"), house.NewDelhiNaanPlateManager!.currentCount), Is.EqualTo(("", 3)));
    }

    [TestCase(1)]
    [TestCase(3)]
    public void OneShavingFillsAStandWithAsManyCupsAsItHolds(int machines)
    {
        using var run = EnterKitchen(kadaiHouse, machines);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#9");
        run.Until(() => !Place("3.pans").Working, 10);
        cook.Tap("3.pans");
        // Names count places from 1 and Spot counts from 0, so both values here concern the second
        // stand. It must be full, with 1 of 1 or 3 of 3 cups.
        Assert.That((On("3.plates#2"), Kitchen.PortionsIn(new(Kitchen.File.Row("3.plates")!, 1))), Is.EqualTo(("9", (machines, machines))));
    }

    [Test]
    public void ACurryPotThatHasServedItsPlatesIsScrubbedBeforeItCooksAgain()
    {
        using var run = EnterKitchen(palace);
        var brush = ((CurryRiceGameLogicManager)Kitchen).curryRicePotBrushes[0];
        var cook = new Cook(run);
        // Cooks for as long as the brush lets the pot be used, so the test does not depend on how
        // many rounds that takes. The plate is cleared in each round to make room for the next.
        while (brush.PotCouldUse())
        {
            cook.Tap("IngredientSlots#1", "IngredientSlots#2");
            run.Until(() => !Place("RicePot").Working && !Place("1.pans").Working, 20);
            cook.Tap("RicePot", "1.pans");
            Assert.That(On("1.plates"), Is.EqualTo("1 2"));
            Place("1.plates").DestroyCurrentProduct(false);
        }
        cook.Tap("IngredientSlots#2");
        Assert.That((On("1.pans"), brush.IsHaveStains()), Is.EqualTo(("", true)));
        cook.Tap("WashTub");
        // The pot takes no new curry until the brush is idle again; the stains are gone by then.
        run.Until(brush.IsIdle, 10);
        cook.Tap("IngredientSlots#2");
        Assert.That((On("1.pans"), brush.IsHaveStains()), Is.EqualTo(("2", false)));
    }

    [Test]
    public void TheLastSweetBringsAFullPlatter()
    {
        using var run = EnterKitchen(palace, machines: 2);
        var jalebi = ((CurryRiceGameLogicManager)Kitchen).indianDessertPlattertMultiCtrl[1];
        var cook = new Cook(run);
        cook.Tap("Platters#1");   // nothing goes before the jalebi
        Assert.That(On("3.plates"), Is.Empty);
        for (var piece = 0; piece < 2; piece++)
        {
            // There is nothing to remove in the first round. In the second it frees the plate, so
            // that the platter can give its last piece.
            Place("3.plates").DestroyCurrentProduct(false);
            cook.Tap("Platters#2");
            Assert.That(On("3.plates"), Is.EqualTo("10"));
        }
        Assert.That(jalebi.IsEmpty());
        run.Until(jalebi.IsFull, 10);
    }

    [Test]
    public void BrushedChickenWaitsUntilAGrillIsFree()
    {
        using var run = EnterKitchen(truck);
        var kitchen = (FastFoodTruckGameLogicManager)Kitchen;
        var cook = new Cook(run);
        for (var leg = 0; leg < 2; leg++)
        {
            cook.Tap("IngredientSlots#1", "IngredientSlots#5");
            Assert.That(kitchen.isBrushing, "no grill takes it before it is red");
            run.Until(() => !kitchen.isBrushing, 3);
            // This slot was also tapped before the brushing ended, without effect. Now the first
            // leg goes onto the grill, while the second finds it occupied and stays in view.
            cook.Tap("IngredientSlots#5");
        }
        Assert.That((On("1.pans"), kitchen.brushChickenAni.Shown), Is.EqualTo(("1", true)));
        run.Until(() => !Place("1.pans").Working, 10);
        cook.Tap("1.pans", "IngredientSlots#5");
        // The grill shows only 1 for a brushed leg, but the plate gets 1 5. Emptying the grill
        // lets the waiting leg follow.
        Assert.That((On("1.plates"), On("1.pans"), kitchen.brushChickenAni.Shown), Is.EqualTo(("1 5", "1", false)));
    }

    [Test]
    public void AModakThatNobodyWantsStaysOnItsPlate()
    {
        using var run = EnterKitchen(truck, machines: 3);
        var plate = ((FastFoodTruckGameLogicManager)Kitchen).multiplePlate;
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#10");
        // Both conditions are needed: the food reaches the pan some time after the tap, and a pan
        // without food is not working either.
        run.Until(() => On("3.pans") == "10" && !Place("3.pans").Working, 15);
        cook.Tap("3.pans");
        // Gives all seated guests another wish, so that none of them can take the modak.
        foreach (var demand in Guests.CurOnSeatCustomer.SelectMany(guest => guest.DemandList))
            demand.DemandProductID = samosas;
        cook.Tap("3.plates");
        Assert.That((plate.currentCount, On("3.plates"), On("3.pans")), Is.EqualTo((3, "", "")));
    }

    [Test]
    public void EveryTapWrapsOneSheetAndAPauseHoldsIt()
    {
        using var run = EnterKitchen(terrace, machines: 2);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#6");
        Assert.That(((GangesImpressionGameLogicManager)Kitchen).aniTagList, Is.All.True, "no paper yet");
        cook.Tap("IngredientSlots#8", "IngredientSlots#6");
        // The pause starts while the sheet is being wrapped. Five seconds pass without a result,
        // and 1.5 after the release are enough to finish it.
        Kitchen.GameLogicPauseClick(true);
        run.Seconds(5);
        Assert.That(On("3.plates#1"), Is.Empty);
        Kitchen.GameLogicPauseClick(false);
        run.Seconds(1.5);
        // Only the first plate is filled, although there is room for two: one tap wraps one sheet.
        Assert.That((On("3.plates#1"), On("3.plates#2")), Is.EqualTo(("9 11", "")));
    }
}
