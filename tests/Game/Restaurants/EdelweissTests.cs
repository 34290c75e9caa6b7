/*
 * Plays the lodge and checks the ham board, the glazed cake and the blender. A ham goes from the
 * pan to the board, and slices go from there to plates that hold bread; the tests follow this with
 * Slices, On and Place. Each test enters the kitchen anew before it taps.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>The lodge where a ham is cut slice by slice.</summary>
public class EdelweissTests : LevelTest
{
    const int region = 737;
    const string ham = "IngredientSlots#1", bread = "IngredientSlots#2", cake = "IngredientSlots#7", glaze = "IngredientSlots#8", shake = "IngredientSlots#11", board = "HamCutSPAni";

    /// <summary>
    /// Reads how many portions are left on the cutting board of the running kitchen.
    /// </summary>
    static int Slices => Kitchen.PortionsIn(new(Kitchen.File.Row(board)!, 0)).Now;

    [Test]
    public void OneHamGivesThreeSlicesAndTheNextWaitsForTheLast()
    {
        using var run = EnterKitchen(region, 3);
        var cook = new Cook(run);
        cook.Tap(ham);
        run.Until(() => !Place("1.pans").Working, 10);
        // The first ham moves to the board, which frees the pan for the second. The tap on the
        // board cuts nothing, as no bread waits.
        cook.Tap("1.pans", ham, board);
        run.Seconds(1);
        Assert.That(Slices, Is.EqualTo(3), "no slice without a plate that waits for it");

        cook.Tap(bread, board);
        run.Seconds(1);
        run.Until(() => !Place("1.pans").Working, 10);
        // The second ham is done but stays in the pan, because two of three slices still lie on
        // the board.
        cook.Tap("1.pans");
        Assert.That((Slices, On("1.plates"), On("1.pans")), Is.EqualTo((2, "1 5", "1")));
    }

    [Test]
    public void ACakeTakesItsGlazeOnlyAfterTheSugarAndTheStoveIsEmptyThen()
    {
        using var run = EnterKitchen(region);
        var cook = new Cook(run);
        cook.Tap(cake);
        run.Until(() => !Place("2.pans").Working, 10);
        // The glaze is tapped while the sugar is still falling and is refused, but the cake has
        // left the stove already. A second later the same tap works.
        cook.Tap("2.pans", glaze);
        Assert.That((On("2.plates"), On("2.pans")), Is.EqualTo(("7", "")));
        run.Seconds(1);
        cook.Tap(glaze);
        Assert.That(On("2.plates"), Is.EqualTo("7 8"));
    }

    [TestCase(false), TestCase(true)]
    public void TheBlenderFillsAllFreeGlasses(bool atOnce)
    {
        using var run = EnterKitchen(region, 3);
        // Baking time or none, the outcome has to be the same: three full glasses and an empty
        // blender.
        PropManager.IsUseCutDownCookTime = atOnce;
        new Cook(run).Tap(shake);
        run.Seconds(5);
        Assert.That((On("3.plates#1"), On("3.plates#2"), On("3.plates#3"), On("3.pans")), Is.EqualTo(("11", "11", "11", "")));
    }
}
