/*
 * Covers the taqueria, the beach house and the breakfast kitchen, mostly where a tap comes too
 * early, too late or without room. Tests tap targets in a chosen order, wait on a condition or a
 * fixed time, and compare the foods left on pans and plates. The fish oven is also read directly
 * through Embers, since its state and its need for a turn do not show in the list of foods.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class MexicoTests : LevelTest
{
    const int taqueria = 46, beachHouse = 48, breakfast = 49;

    // Taqueria

    [TestCase(1)]
    [TestCase(3)]
    public void OneCutFillsTheBoard(int machines)
    {
        using var run = EnterKitchen(taqueria, machines);
        var cook = new Cook(run);
        // Slot 3 is tapped before there is meat and the board before the cut is done, so neither
        // adds to food 1 on the plate.
        cook.Tap("IngredientSlots#1", "IngredientSlots#3", "IngredientSlots#2", "multiplePlate");
        Assert.That(On("1.plates"), Is.EqualTo("1"), "neither meat nor pineapple yet");
        run.Seconds(5);
        // Both numbers equal the machine level: 1 of 1 portions, or 3 of 3, from a single cut.
        Assert.That(Kitchen.PortionsIn(new(Kitchen.File.Row("multiplePlate")!, 0)), Is.EqualTo((machines, machines)));
        cook.Tap("multiplePlate", "IngredientSlots#3");
        Assert.That(On("1.plates"), Is.EqualTo("1 2 3"));
    }

    [TestCase(false, "6 7")]
    [TestCase(true, "")]
    public void WhatIsPouredStaysWithItsStew(bool isServed, string left)
    {
        using var run = EnterKitchen(taqueria);
        var cook = new Cook(run);
        cook.Tap("2.pans");
        run.Until(() => !Place("2.pans").Working, 30);
        cook.Tap("2.pans", "IngredientSlots#6");
        Assert.That(On("2.plates"), Is.EqualTo("6"));
        cook.TapTwice(Kitchen.Target("2.plates")!);
        Assert.That(On("2.plates"), Is.EqualTo("6"), "thrown away under the jug");
        // Takes the stew away while the jug is still pouring, as serving would. Food 7 must then
        // not land on the empty plate; otherwise it joins 6 there.
        if (isServed)
            Place("2.plates").DestroyCurrentProduct(false);
        run.Seconds(2);
        Assert.That(On("2.plates"), Is.EqualTo(left));
    }

    // Beach house

    static RoastFishOven Embers => Kitchen.Target("fishOven")!.Get<RoastFishOven>()!;

    [TestCase(1, 3)]
    [TestCase(3, 1)]
    public void BetterTongsSaveTurns(int machines, int turns)
    {
        using var run = EnterKitchen(beachHouse, machines);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#2", "IngredientSlots#1", "fishOven");
        // Slot 2 has no effect before the fish from slot 1 is in, and tapping the oven does not
        // start it. The fish is still raw, so slot 2 is tapped again.
        Assert.That(Embers.fishStates, Is.EqualTo(RoastFishOven.fishState.raw));
        cook.Tap("IngredientSlots#2");
        for (var turn = 0; turn < turns; turn++)
        {
            run.Until(() => Embers.IsNeedChangeSid, 3);
            // The second tap follows at once and must not use up a further turn: the loop still
            // waits for the fish to ask for each of its turns.
            cook.Tap("fishOven", "fishOven");
        }
        run.Until(Embers.IsComplate, 3);
        cook.Tap("fishOven");
        Assert.That((On("1.plates"), Embers.fishStates), Is.EqualTo(("1 2", RoastFishOven.fishState.none)));
    }

    [Test]
    public void ABurntFishLeavesByADoubleTap()
    {
        using var run = EnterKitchen(beachHouse, machines: 3);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1", "IngredientSlots#2");
        run.Until(() => Embers.IsNeedChangeSid, 3);
        // A fish that waits for its turn is not thrown away by a double tap. That is why the
        // abandon count is still 0 once it has burnt.
        cook.TapTwice(Embers.Object);
        run.Until(Embers.IsBurn, 30);
        // A single tap leaves the burnt fish in place; the double tap below removes it and raises
        // the abandon count to 1.
        cook.Tap("fishOven");
        Assert.That((Embers.IsBurn(), PlayerLevelData.CurBurnedCount, PlayerLevelData.CurAbandonCount), Is.EqualTo((true, 1, 0)));
        cook.TapTwice(Embers.Object);
        Assert.That((Embers.fishStates, PlayerLevelData.CurAbandonCount), Is.EqualTo((RoastFishOven.fishState.none, 1)));
    }

    // Breakfast

    [Test]
    public void StandsAndBoardsAreFilledOnlyWithRoom()
    {
        using var run = EnterKitchen(breakfast, machines: 2);
        var cook = new Cook(run);
        for (var round = 0; round < 2; round++)
        {
            cook.Tap("IngredientSlots#6", "IngredientSlots#8");
            run.Until(() => !Place("churroPot").Working && !Place("3.pans").Working, 30);
            cook.Tap("churroPot", "3.pans");
        }
        Assert.That((On("churroRack#2"), On("churroPot")), Is.EqualTo(("6", "6")));
        Assert.That((On("3.plates#2"), On("3.plates#4"), On("3.pans")), Is.EqualTo(("8 9", "8 10", "8")));
        // One place is freed in each row. The churro pot keeps its 6 because the other stand is
        // full, while the first pan empties onto the one free board.
        Place("churroRack#1").DestroyCurrentProduct(false);
        Place("3.plates#1").DestroyCurrentProduct(false);
        cook.Tap("churroPot", "3.pans");
        Assert.That((On("churroPot"), On("3.pans")), Is.EqualTo(("6", "")), "a stand is still full");
    }
}
