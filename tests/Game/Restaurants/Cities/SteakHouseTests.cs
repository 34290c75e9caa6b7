/*
 * Plays the steak house and checks the burning of steaks, the salad machine, a lesson's opening
 * and the cooking booster. Open or OpenLesson has to come first, since Run, Kitchen and Place
 * serve the restaurant it opened. Waiting times are computed from CookTime and BurnTime, so they
 * follow the configured machine.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Restaurants;

public class SteakHouseTests : RestaurantTest
{
    const int Grill = 2, SaladMachine = 6;
    const int Salad = 7;

    [Test]
    public void ASteakDoesNotBurnInAPause()
    {
        Open(2);
        Tap("BeefSteakIngredients 1");
        // Stops 2.3 seconds short of burning. After the pause the steak is still good at 1.8
        // seconds and burned at 2.2, so the 10 paused seconds did not count.
        Run.Seconds(CookTime(Grill) + BurnTime(Grill) - 2.3);
        var grill = Food("BeefSteakCookedPans 1");
        var ring = grill.Object.GetBelow<DmProduct>()!.Clock_Load_Img!;
        Kitchen.GameLogicPauseClick(true);
        var before = ring.Fill;
        Run.Seconds(10);
        Assert.That(ring.Fill, Is.EqualTo(before));
        Kitchen.GameLogicPauseClick(false);
        Run.Seconds(1.8);
        Assert.That(grill.ProductIsBurned(), Is.False);
        Run.Seconds(0.4);
        Assert.That(grill.ProductIsBurned());
    }

    [Test]
    public void SaladsFallIntoTheBowlsThatAreEmpty()
    {
        Open(2, upgrades: 2);
        var machine = Place("SaladMechine 1").Get<SaladDragonAniCtrl>()!;
        // Bowl 1 is filled beforehand, so the machine has to pass it over: the falling salad shows
        // at bowl 2 only.
        Kitchen.MakeRestaurantProduct(Place("SaladSlots 1"), Salad, false, false, false, false);
        Tap("SaladMechine 1");
        Tap("SaladMechine 1");   // it does not begin anew
        Kitchen.GameLogicPauseClick(true);
        Run.Seconds(10);
        Kitchen.GameLogicPauseClick(false);
        // The next checks follow the end of the work closely. At 0.8 seconds before it the cutting
        // still shows; 0.4 later the salad falls but is not yet in the bowl; 0.35 after that it
        // is.
        Run.Seconds(CookTime(SaladMachine) - 0.8);
        Assert.That(machine.SalaCutGo!.Shown);

        Run.Seconds(0.4);
        Assert.That((machine.SalaCutGo.Shown, Place("SaladSlots 1").Child("SalaDB")!.Shown, Place("SaladSlots 2").Child("SalaDB")!.Shown), Is.EqualTo((false, false, true)));
        Assert.That(On("SaladSlots 2"), Is.Empty);
        Run.Seconds(0.35);
        Assert.That((On("SaladSlots 1"), On("SaladSlots 2"), On("SaladSlots 3")), Is.EqualTo((new[] { Salad }, new[] { Salad }, Array.Empty<int>())));
    }

    [Test]
    public void TheLessonBeginsWithASteakOnItsPlate()
    {
        OpenLesson(10020131);
        Assert.That(Food("BeefSteakPans 1").GetIngredientGroupID(), Is.EqualTo(6010202));
    }

    [Test]
    public void WithTheCookingBoosterSaladsComeAtOnce()
    {
        Open(2, 3, (int)EProp.EP_PropSpeed);
        Run.Tap(PointOf("SaladMechine 1"));
        // Only one frame lies between the tap and the check, so no cooking time can explain the
        // salad in bowl 3.
        Run.Frames(1);
        Assert.That(On("SaladSlots 3"), Is.EqualTo(new[] { Salad }));
    }
}
