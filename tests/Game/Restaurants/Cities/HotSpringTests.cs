/*
 * Checks the hot spring's eggs, whose result depends on when they are taken, and its bowls, which
 * limit their sides. Both tests enter the same kitchen, tap through Cook and read the bowls with
 * On.
 */
using Tobrellan.Dev;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class HotSpringTests : LevelTest
{
    const int hotSpring = 17;

    /// <summary>
    /// A tap after 3 seconds gets nothing; later ones give egg 7, 8 or 9 depending on the time
    /// spent in the water.
    /// </summary>
    [TestCase(3, "")]
    [TestCase(4.5, "7")]
    [TestCase(6.5, "8")]
    [TestCase(40, "9")]
    public void TheMomentDecidesTheEgg(double seconds, string egg)
    {
        using var run = EnterKitchen(hotSpring, machines: 1);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#7");
        run.Seconds(seconds);
        cook.Tap("EggPos#1");
        Assert.That(On("EggBowls#1"), Is.EqualTo(egg));
    }

    [Test]
    public void ABowlTakesOnlyTwoSides()
    {
        using var run = EnterKitchen(hotSpring);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1");
        for (var side = 0; side < 2; side++)
        {
            run.Until(() => !Place("HotPots#1").Working, 30);
            cook.Tap("HotPots#1");
        }
        // Sides 4 and 3 fill the bowl and 2 is refused. On sorts the foods, so the result says
        // nothing about the order of the taps.
        cook.Tap("IngredientSlots#4", "IngredientSlots#3", "IngredientSlots#2");
        Assert.That(On("HotPots_Bowls#1"), Is.EqualTo("1 3 4"));
    }
}
