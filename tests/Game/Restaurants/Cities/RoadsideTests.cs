/*
 * Plays the roadside stall and checks its two machines with a state of their own, the rolling
 * table and the blender. Taps start and empty them, and game time passes in between.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;
using static Tobrellan.Game.RoadsideKitchen;

namespace Tobrellan.Tests.Game.Restaurants;

public class RoadsideTests : LevelTest
{
    const int roadside = 47;

    static RoadsideKitchen Stall => (RoadsideKitchen)Kitchen;

    [Test]
    public void ARollKeepsItsFirstFillingAndStandsStillInAPause()
    {
        using var run = EnterKitchen(roadside);
        var cook = new Cook(run);
        // Slot 3 is tapped once before there is a roll and once after the filling from slot 2.
        // Neither tap counts, so the roll ends as "1 2".
        cook.Tap("IngredientSlots#3", "IngredientSlots#1", "IngredientSlots#2", "IngredientSlots#3");
        Kitchen.GameLogicPauseClick(true);
        run.Seconds(10);
        Kitchen.GameLogicPauseClick(false);
        // Rolling ends between 3.2 and 3.7 seconds after the pause. Had the 10 paused seconds
        // counted, it would be over by now.
        run.Seconds(3.2);
        Assert.That(Stall.rollsStateTag, Is.EqualTo(rollsState.rolling));
        run.Seconds(0.5);
        cook.Tap("rollTable");
        Assert.That((On("1.plates"), Stall.rollsStateTag), Is.EqualTo(("1 2", rollsState.none)));
    }

    [Test]
    public void TheBlenderWaitsForTomatoAndFillsEveryBowl()
    {
        using var run = EnterKitchen(roadside, machines: 3);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#7");
        run.Seconds(20);
        // The first tap finds only food 7 in the blender and starts nothing; the second, after
        // food 8, starts it. A further tap two seconds later pours into the bowls.
        cook.Tap("2.pans", "IngredientSlots#8", "2.pans");
        Assert.That(On("2.plates"), Is.Empty);
        run.Seconds(2);
        cook.Tap("2.pans");
        Assert.That((On("2.plates#1"), On("2.plates#3"), On("2.pans")), Is.EqualTo(("7 8", "7 8", "")));
    }
}
