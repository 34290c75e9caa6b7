/*
 * Checks that syrup does not outlive the pancakes it is poured on in region 58, and that doughnuts
 * in region 61 move into a free box without a tap.
 */
using Tobrellan.Dev;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class NewYorkTests : LevelTest
{
    const int diner = 58, bakery = 61;

    [Test]
    public void SyrupLeavesWithItsPancakes()
    {
        using var run = EnterKitchen(diner);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#5");
        run.Until(() => !Place("2.pans").Working, 30);
        cook.Tap("2.pans", "IngredientSlots#7", "IngredientSlots#6");
        Assert.That(On("2.plates"), Is.EqualTo("5"), "berries need syrup, and that is still pouring");
        cook.TapTwice(Kitchen.Target("2.plates")!);
        // The syrup was still pouring when the pancakes were thrown away. Two seconds give it time
        // to land, and the plate must stay empty.
        run.Seconds(2);
        Assert.That(On("2.plates"), Is.Empty);
    }

    [Test]
    public void DoughnutsLeaveTheirMachineByThemselvesWhileABoxIsFree()
    {
        using var run = EnterKitchen(bakery);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#7");
        run.Until(() => On("3.plates") == "7", 30);
        Assert.That(Place("3.pans").IsEmpty());
        cook.Tap("IngredientSlots#7");
        run.Until(() => !Place("3.pans").Working, 30);
        // The extra second gives the finished batch a chance to leave, so finding it still there
        // shows that it is held back.
        run.Seconds(1);
        Assert.That(On("3.pans"), Is.EqualTo("7"), "all boxes are full");
    }
}
