/*
 * Checks the izakaya's skewer grill, which cooks in two halves with a turn between them. Skewers
 * are made up on the board, go onto the grill together and leave it together for the plates.
 * GrillAll brings a batch to the point where it can be served, and the tests then decide what the
 * plates, the clock or the boosters do with it.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class IzakayaTests : LevelTest
{
    const int izakaya = 16;
    const string board = "skewersContainerObjList";

    static SimpleMachineCtr Grill => ((IzakayaGameLogicManager)Kitchen).skewersMachineCtr;

    /// <summary>
    /// Expects a grill that takes new skewers and leaves it done but full. The tap between the two
    /// waits is the turn, without which the second wait would run out.
    /// </summary>
    static void GrillAll(Headless run)
    {
        new Cook(run).Tap("IngredientSlots#1", "IngredientSlots#2", board);
        run.Until(Grill.IsWaitReprocess, 10);
        new Cook(run).Tap("1.pans");
        run.Until(Grill.IsCookDone, 10);
    }

    [Test]
    public void TheGrillAsksForItsTurnAtHalfTimeAndBurnsOnlyAfterIt()
    {
        using var run = EnterKitchen(izakaya);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1", board);
        Kitchen.GameLogicPauseClick(true);
        // Ten paused seconds must not count. The grill still works 2.4 seconds after the pause and
        // asks for its turn by 3.0.
        run.Seconds(10);
        Kitchen.GameLogicPauseClick(false);
        run.Seconds(2.4);
        Assert.That(Grill.IsWorking());
        run.Seconds(0.6);
        Assert.That(Grill.IsWaitReprocess());
        // A skewer waiting for its turn does not burn, even after 30 seconds; only the second half
        // can lead there.
        run.Seconds(30);
        cook.Tap("1.pans");
        run.Until(Grill.IsBurned, 20);
        // A burnt grill neither serves nor takes anything, so the new skewer stays on the board
        // until a double tap clears the coals.
        cook.Tap("1.pans", "IngredientSlots#1", board);
        Assert.That((On("1.pans"), On(board)), Is.EqualTo(("1 12", "1")));
        cook.TapTwice(Kitchen.Target("1.pans")!);
        Assert.That(Grill.CouldAddSlot() && Grill.IsEmpty());
    }

    [Test]
    public void SkewersThatFindNoPlateAreLostUnlessNoneFindsOne()
    {
        using var run = EnterKitchen(izakaya, machines: 2);
        var cook = new Cook(run);
        GrillAll(run);
        cook.Tap("1.pans");
        GrillAll(run);
        cook.Tap("1.pans");
        // The first batch filled both plates, so none of the second finds room and all of it stays
        // on the grill.
        Assert.That((On("1.plates#1"), On("1.plates#2"), Grill.IsCookDone()), Is.EqualTo(("1 2 12", "1 12", true)));
        // With one plate free the next tap empties the grill: 1 2 12 lands on the plate, and the
        // other skewer is lost.
        Place("1.plates#2").DestroyCurrentProduct(false);
        cook.Tap("1.pans");
        Assert.That((On("1.plates#2"), Grill.IsEmpty(), Grill.CouldAddSlot()), Is.EqualTo(("1 2 12", true, true)));
    }

    [Test]
    public void WithBoostersTheGrillIsDoneAtOnceAndNeverBurns()
    {
        using var run = EnterKitchen(izakaya);
        PropManager.IsUseCutDownCookTime = PropManager.IsUseNoBurn = true;
        // The tap on the pan comes straight after the board and only turns the skewer, which is
        // still on the grill. After 30 more seconds it can be served, so it has not burned.
        new Cook(run).Tap("IngredientSlots#1", board, "1.pans");
        Assert.That(On("1.pans"), Is.EqualTo("1 12"));
        run.Seconds(30);
        new Cook(run).Tap("1.pans");
        Assert.That(On("1.plates"), Is.EqualTo("1 12"));
    }
}
