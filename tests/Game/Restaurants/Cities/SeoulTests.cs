/*
 * Plays four kitchens, from stone pots and noodles to waffles and hot pots, and checks what lies
 * on the plates and how many foods count as burned or thrown away. Each test enters one kitchen
 * and works it with a Cook, reading food ids with On and the counters from PlayerLevelData. Slot
 * numbers and food ids are not the same: at the riverside, slot 7 gives food 9.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class SeoulTests : LevelTest
{
    const int palaceKitchen = 50, charcoalHouse = 51, riverside = 52, streetTent = 53;

    [Test]
    public void AStonePotBurnsOnlyOverALargeFireAndLeavesWithItsDish()
    {
        using var run = EnterKitchen(palaceKitchen);
        var cook = new Cook(run);
        var pot = Kitchen.Target("2.plates")!.Get<BoilingPotCtr>()!;
        cook.Tap("IngredientSlots#5");
        Assert.That(On("2.plates"), Is.Empty, "no pot stands there");
        // The first tap sets a pot on the empty place; only then does slot 5 have somewhere to go.
        cook.Tap("2.plates", "IngredientSlots#5");
        run.Until(() => pot.IsDone, 30);
        // This turns the fire down, so a finished dish outlasts a whole minute. The second tap on
        // the switch turns it up again and lets the dish burn.
        cook.Tap("switchButtonCtrs");
        run.Seconds(60);
        Assert.That((pot.IsDone, PlayerLevelData.CurBurnedCount), Is.EqualTo((true, 0)));
        cook.Tap("switchButtonCtrs");
        run.Until(() => Place("2.plates").ProductIsBurned(), 30);
        // Throwing away the burned dish takes the pot too, and the one dish counts both as burned
        // and as abandoned.
        cook.TapTwice(pot.Object);
        Assert.That((On("2.plates"), pot.HasPot, PlayerLevelData.CurBurnedCount, PlayerLevelData.CurAbandonCount), Is.EqualTo(("", false, 1, 1)));
    }

    [Test]
    public void TheRefrigeratorMakesTheNextBatchWhenItsTrayIsEmpty()
    {
        using var run = EnterKitchen(charcoalHouse, machines: 2);
        var cook = new Cook(run);
        (int, int) OnTray() => Kitchen.PortionsIn(new(Kitchen.File.Row("NoodleTray")!, 0));
        run.Until(() => OnTray() == (2, 2), 10);
        cook.Tap("NoodleTray");
        Assert.That(OnTray(), Is.EqualTo((2, 2)), "no bowl has broth");
        cook.Tap("IngredientSlots#5", "NoodleTray");
        // Ten seconds would be enough for a new batch, as the last wait shows, but none is made
        // while a portion is left.
        run.Seconds(10);
        Assert.That((On("2.plates"), OnTray()), Is.EqualTo(("7 8", (1, 2))));
        cook.Tap("IngredientSlots#5", "NoodleTray");
        run.Until(() => OnTray() == (2, 2), 10);
    }

    [TestCase(false, "7 9")]
    [TestCase(true, "")]
    public void PipedIceStaysWithItsWaffle(bool isServed, string left)
    {
        using var run = EnterKitchen(riverside);
        var cook = new Cook(run);
        cook.Tap("3.pans");
        run.Until(() => !Place("3.pans").Working, 30);
        cook.Tap("3.pans", "IngredientSlots#7");
        // The ice is still being piped and is not yet part of the dish. If the waffle goes now,
        // the plate has to be empty two seconds later as well, with no ice left behind.
        Assert.That(On("3.plates"), Is.EqualTo("7"));
        if (isServed)
            Place("3.plates").DestroyCurrentProduct(false);
        run.Seconds(2);
        Assert.That(On("3.plates"), Is.EqualTo(left));
    }

    [Test]
    public void MangoTakesTheLookOfTheIceBelowIt()
    {
        using var run = EnterKitchen(riverside, machines: 2);
        var cook = new Cook(run);
        // The booster bakes a waffle at the tap, so two taps on the pan give two waffles without a
        // wait.
        PropManager.IsUseCutDownCookTime = true;
        cook.Tap("3.pans", "3.pans", "IngredientSlots#9", "IngredientSlots#7");
        run.Seconds(2);
        cook.Tap("IngredientSlots#10", "IngredientSlots#10");
        // Slot 9 put food 11 on plate 1 and slot 7 put food 9 on plate 2. The mango, food 8, is
        // the same on both and differs only in its sprite.
        Assert.That((On("3.plates#1"), On("3.plates#2")), Is.EqualTo(("7 8 11", "7 8 9")));
        Assert.That((MangoOn("3.plates#1"), MangoOn("3.plates#2")), Is.EqualTo(("mango-on-matcha", "mango-on-milk")));
    }

    /// <summary>
    /// Searches everything below the plate for food 8 and returns the name of its sprite. The plate
    /// must already hold mango, or there is nothing to read the sprite from.
    /// </summary>
    static string MangoOn(string plate)
    {
        List<DmProduct> foods = [];
        Kitchen.Target(plate)!.AllBelow(foods);
        return foods.Find(food => food.IngredientGameID == 8)!.Get<SceneSprite>()!.Sprite!.Name;
    }

    [Test]
    public void ADoubleTapServesAWaffleThatABoosterBakesAtOnceAndThrowsAwayALoneOne()
    {
        using var run = EnterKitchen(riverside);
        var cook = new Cook(run);
        PropManager.IsUseCutDownCookTime = true;
        // The first tap bakes the waffle and the second moves it to the plate, so nothing is
        // thrown away.
        cook.TapTwice(Kitchen.Target("3.pans")!);
        Assert.That((On("3.plates"), PlayerLevelData.CurAbandonCount), Is.EqualTo(("7", 0)));
        cook.TapTwice(Kitchen.Target("3.plates")!);
        Assert.That((On("3.plates"), PlayerLevelData.CurAbandonCount), Is.EqualTo(("", 1)));
    }

    [Test]
    public void AHotPotTakesSoupOverTwoThingsAndCanAlwaysBeEmptied()
    {
        using var run = EnterKitchen(streetTent);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#8", "IngredientSlots#11");
        Assert.That(On("3.plates"), Is.EqualTo("10"), "soup over a single thing");
        // Slot 9 adds the second thing, so the soup from slot 11 is now accepted. It starts the
        // cooking, and slots 12 and 10 are refused from then on.
        cook.Tap("IngredientSlots#9", "IngredientSlots#11", "IngredientSlots#12", "IngredientSlots#10");
        Assert.That(On("3.plates"), Is.EqualTo("8 10 11"), "it cooks: neither noodles nor onion yet");
        run.Until(() => Place("3.plates").ProductIsBurned(), 60);
        cook.TapTwice(Kitchen.Target("3.plates")!);
        cook.Tap("IngredientSlots#10");
        Assert.That(On("3.plates"), Is.EqualTo("12"));
        // The pot now holds a single raw thing, neither cooked nor burned, and a double tap still
        // clears it.
        cook.TapTwice(Kitchen.Target("3.plates")!);
        Assert.That(On("3.plates"), Is.Empty);
    }
}
