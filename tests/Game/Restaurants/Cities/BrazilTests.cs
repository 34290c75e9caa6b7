/*
 * Checks how Brazilian kitchens share food among several places: skewer portions, bean balls that
 * pair up, wrapped prawns that queue for a pot and meat sliced onto all grills. A test enters a
 * kitchen with enough machines for the case, taps through Cook and waits on the state of a
 * machine. FryBalls carries balls through worktop and pot up to the plates, and OnAll shows a
 * whole row at once, so one comparison covers filled and empty places alike.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class BrazilTests : LevelTest
{
    const int beach = 34, carnival = 35, truckStop = 36, cafe = 37;

    /// <summary>
    /// A place that exists but is empty still takes part, and a missing one is left out. Three
    /// plates with a dish on the first read "6 7 9 |  | ", while two plates would give a single
    /// bar.
    /// </summary>
    static string OnAll(string row) => string.Join(" | ", Enumerable.Range(1, 3).Where(place => Kitchen.Target($"{row}#{place}") is not null).Select(place => On($"{row}#{place}")));

    [Test]
    public void EveryPortionOfASkewerFindsAPlateOfItsOwn()
    {
        using var run = EnterKitchen(beach, machines: 3);
        var (cook, skewer) = (new Cook(run), ((BeachKitchen)Kitchen).barbecueMachineManager[1]);
        cook.Tap("IngredientSlots#2");
        run.Until(skewer.IsDone, 30);
        cook.Tap("IngredientSlots#2");
        Assert.That(skewer.containerManager.GetCurrentCount(), Is.EqualTo(3));
        // Nine quick taps are more than the three portions need; each plate must still end up with
        // one portion and no more. The second afterwards lets the last one land.
        for (var tap = 0; tap < 9; tap++)
        {
            run.Tap(PointOf(skewer.Object));
            run.Seconds(0.1);
        }
        run.Seconds(1);
        Assert.That((OnAll("1.plates"), skewer.IsIdle()), Is.EqualTo(("2 | 2 | 2", true)));
    }

    // Bean balls

    static void FryBalls(Headless run, int count)
    {
        var (cook, kitchen) = (new Cook(run), (NilopolisKitchen)Kitchen);
        for (var ball = 1; ball <= count; ball++)
        {
            cook.Tap("IngredientSlots#7");
            // Waits for each ball to lie on the worktop before the next is tapped. The count is
            // compared with the loop number, so the worktop has to be empty when the method is
            // called.
            run.Until(() => kitchen.beanWorktopManager.GetCurrentCount() == ball, 10);
        }
        // One tap sends the whole worktop to the pot together, so the balls are done at the same
        // time.
        cook.Tap("beanWorktopManager");
        run.Until(kitchen.beanPotManager[0].IsDone, 30);
        cook.Tap("2.pans");
    }

    [Test]
    public void TwoBallsMakeADishAndALoneOneWaitsForItsPartner()
    {
        using var run = EnterKitchen(carnival, machines: 3);
        var plates = ((NilopolisKitchen)Kitchen).beanPlateManager;
        // A single ball makes no dish; it waits on bean plate 1 with a count of 1.
        FryBalls(run, 1);
        Assert.That((OnAll("2.plates"), plates[0].GetCurrentCount()), Is.EqualTo((" |  | ", 1)));
        // Of the two new balls one joins the ball that waits and completes 6 7 9, and the other
        // waits on plate 2: 1 + 2 = 2 + 1.
        FryBalls(run, 2);
        Assert.That((OnAll("2.plates"), plates[1].GetCurrentCount()), Is.EqualTo(("6 7 9 |  | ", 1)));
        new Cook(run).TapTwice(plates[1].Object);
        Assert.That((plates[1].GetCurrentCount(), PlayerLevelData.CurAbandonCount), Is.EqualTo((0, 1)));
    }

    [Test]
    public void ForgottenBallsBurnOnceAndLeaveACleanPot()
    {
        using var run = EnterKitchen(carnival);
        var (cook, kitchen) = (new Cook(run), (NilopolisKitchen)Kitchen);
        cook.Tap("IngredientSlots#7");
        // The ball needs time to reach the worktop; tapped earlier, there would be nothing to send
        // to the pot.
        run.Until(() => !kitchen.beanWorktopManager.IsEmpty(), 10);
        cook.Tap("beanWorktopManager");
        run.Until(kitchen.beanPotManager[0].IsBurned, 60);
        Assert.That(PlayerLevelData.CurBurnedCount, Is.EqualTo(1));
        cook.TapTwice(kitchen.beanPotManager[0].Object);
        Assert.That((On("2.pans"), kitchen.beanPotManager[0].IsIdle()), Is.EqualTo(("", true)));
    }

    [Test]
    public void AWrappedPrawnWaitsForAFreePot()
    {
        using var run = EnterKitchen(truckStop);
        var (cook, board) = (new Cook(run), ((TruckStopKitchen)Kitchen).shrimpTempMachine[0]);
        // Slot 9 alone does nothing, because slot 8 has to be laid on the board first.
        cook.Tap("IngredientSlots#9");
        Assert.That(board.IsEmpty());
        // Both rounds use the same taps. The first prawn ends up in the pot, and the second finds
        // it taken and stays on the board, done.
        for (var prawn = 0; prawn < 2; prawn++)
        {
            cook.Tap("IngredientSlots#8", "IngredientSlots#9", "shrimpTempMachine", "shrimpTempMachine");
        }
        Assert.That(board.IsDone());
        run.Until(() => !Place("3.pans").Working, 30);
        // The pot must be emptied before the board is tapped, or the waiting prawn would still
        // have nowhere to go.
        cook.Tap("3.pans", "shrimpTempMachine");
        Assert.That((On("3.plates"), On("3.pans"), board.IsEmpty()), Is.EqualTo(("8 9", "8", true)));
    }

    [Test]
    public void OneSlicingFillsAllGrillsAndCheeseTravelsWithItsMeat()
    {
        using var run = EnterKitchen(cafe, machines: 3);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1", "IngredientSlots#2");
        // One tap on the meat has to reach all three grills, and the slices take a moment to
        // arrive.
        run.Until(() => OnAll("MeatGrills") == "2 | 2 | 2", 5);
        run.Until(() => !Place("1.pans").Working && !Place("MeatGrills").Working, 30);
        // A double tap on grill 2 must not throw its finished meat away; the last check still
        // finds food 2 there.
        cook.TapTwice(Kitchen.Target("MeatGrills#2")!);
        // The bread goes onto the plate first, and then the tap on grill 1 brings meat and cheese
        // together, giving 1 2 3 and leaving that grill bare.
        cook.Tap("1.pans", "IngredientSlots#3", "MeatGrills");
        Assert.That((OnAll("1.plates"), OnAll("MeatGrills")), Is.EqualTo(("1 2 3 |  | ", " | 2 | 2")));
    }
}
