/*
 * Drives the kitchens 708, 726 and 727 by simulated taps in a headless run and checks what then
 * lies on their places. Each test enters its own kitchen, taps through a Cook or through the run
 * itself, and lets game time pass with Until, Seconds or Frames before it looks. On gives the
 * contents of a place as food numbers in a string, so "1 2 3" is three foods and "" an empty
 * place.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>Hot-dog stand, ghost dessert house and dark pasta inn of the event maps.</summary>
public class FairAndHauntedTests : LevelTest
{
    const int hotDogs = 708, ghostDesserts = 726, darkPasta = 727;
    const string buns = "IngredientSlots#1", sausages = "IngredientSlots#2", mustard = "IngredientSlots#3", salad = "IngredientSlots#6";

    [Test]
    public void ASausageWaitsForItsBunAndMustardForTheSausage()
    {
        using var run = EnterKitchen(hotDogs);
        var cook = new Cook(run);
        cook.Tap(sausages);
        // The pan can hold its food while it still works, so the wait asks for both the food and
        // the end of the work.
        run.Until(() => On("1.pans#1") == "2" && !Place("1.pans#1").Working, 30);
        // No bun lies on the plate yet, so this tap has to leave the sausage in the pan.
        cook.Tap("1.pans#1");
        Assert.That(On("1.pans#1"), Is.EqualTo("2"));
        // The bun lands as 1, but the mustard is refused because there is no sausage under it.
        cook.Tap(buns, mustard);
        Assert.That(On("1.plates#1"), Is.EqualTo("1"));
        // With the bun in place the same two taps succeed: the pan empties and the plate goes from
        // "1" to "1 2 3".
        cook.Tap("1.pans#1", mustard);
        Assert.That((On("1.pans#1"), On("1.plates#1")), Is.EqualTo(("", "1 2 3")));
    }

    [Test]
    public void TheDrumMixesSaladForAllBowls()
    {
        using var run = EnterKitchen(hotDogs, machines: 3);
        new Cook(run).Tap(salad);
        // The bowls stay empty right after the tap. Three seconds later the single tap has filled
        // all three.
        Assert.That(On("3.plates#1"), Is.Empty);
        run.Seconds(3);
        Assert.That((On("3.plates#1"), On("3.plates#2"), On("3.plates#3")), Is.EqualTo(("5", "5", "5")));
    }

    [Test]
    public void EachColaMachineFillsItsOwnCup()
    {
        using var run = EnterKitchen(hotDogs, machines: 3);
        // Nothing is tapped here, as the machines start by themselves.
        run.Until(() => On("4.cups#1") == "9", 10);
        run.Frames(2);
        Assert.That((On("4.cups#2"), On("4.cups#3"), Place("4.cups#1").Working), Is.EqualTo(("9", "9", false)), "nothing is left to wait for");
    }

    [Test]
    public void OneBatchOfBiscuitsFillsEveryDishAndTheNextOneWaits()
    {
        using var run = EnterKitchen(ghostDesserts);
        var cook = new Cook(run);
        for (var batch = 1; batch <= 2; batch++)
        {
            cook.Tap("1.pans#1");
            run.Until(() => On("1.pans#1") == "3" && !Place("1.pans#1").Working, 30);
            cook.Tap("1.pans#1");
            // The first batch leaves the pan for the dishes. The second finds them full and stays
            // in the pan as "3".
            Assert.That(On("1.pans#1"), Is.EqualTo(batch == 1 ? "" : "3"));
        }
        cook.Tap("IngredientSlots#1");
        run.Seconds(4);
        // Two taps on cookieList#2 and one on cookieList#3 add just 4 and 5 to the 1, so the
        // repeated tap brings no third biscuit. The pan can be emptied in between because a dish
        // has room again.
        cook.Tap("cookieList#2", "cookieList#2", "1.pans#1", "cookieList#3");
        Assert.That((On("1.plates#1"), On("1.pans#1")), Is.EqualTo(("1 4 5", "")));
    }

    [Test]
    public void ABiscuitLiesOnThePopcornAsItCame()
    {
        using var run = EnterKitchen(ghostDesserts);
        var cook = new Cook(run);
        cook.Tap("1.pans#1");
        run.Until(() => On("1.pans#1") == "3" && !Place("1.pans#1").Working, 30);
        cook.Tap("1.pans#1", "IngredientSlots#1");
        run.Until(() => On("1.plates#1") == "1", 10);
        cook.Tap("cookieList#1");
        // Read directly after the tap: the biscuit is there and the plate has no work to do on it.
        Assert.That((On("1.plates#1"), Place("1.plates#1").Working), Is.EqualTo(("1 3", false)));
    }

    [Test]
    public void TheKegRollsBeforeItPours()
    {
        using var run = EnterKitchen(ghostDesserts);
        var brew = Menu(ghostDesserts).Find(dish => KitchenFile.Same(KitchenFile.FoodsOf(dish), [16]));
        run.Until(() => On("4.cups#1") == "16" && !Place("4.cups#1").Working && Guests.CurOnSeatCustomer.Exists(guest => guest.IsShowMenuOver), 60);
        // All seated guests get the same wish, so the tap on the cup finds a taker whoever is
        // served.
        foreach (var demand in Guests.CurOnSeatCustomer.SelectMany(guest => guest.DemandList))
            demand.DemandProductID = brew;
        run.Tap(PointOf(Kitchen.Target("4.cups#1")!));
        run.Seconds(1);
        // One second after the tap the cup is still empty. At one and a half seconds it holds 16
        // but still works, so the pouring has begun and not ended.
        Assert.That(On("4.cups#1"), Is.Empty);
        run.Seconds(0.5);
        Assert.That((On("4.cups#1"), Place("4.cups#1").Working), Is.EqualTo(("16", true)));
    }

    [Test]
    public void OneCakeFillsEverySlateByItself()
    {
        using var run = EnterKitchen(darkPasta, machines: 3);
        new Cook(run).Tap("3.pans#1");
        // The cake is still in the pan after the tap. No second tap follows, so it has to reach
        // the slates without help.
        Assert.That((On("3.pans#1"), On("3.plates#1")), Is.EqualTo(("5", "")));
        run.Until(() => On("3.pans#1") == "", 30);
        Assert.That((On("3.plates#1"), On("3.plates#2"), On("3.plates#3")), Is.EqualTo(("5", "5", "5")));
    }

    [Test]
    public void TheGhostShowsItsTrickToWhoeverTapsIt()
    {
        using var run = EnterKitchen(darkPasta);
        var ghost = World.First<GhostSpineAniCtrl>()!;
        run.Tap(Camera.Main.ToScreen(ghost.Object.Position));
        run.Frames(2);
        Assert.That(ghost.animState, Is.EqualTo(TouchAnimBase.EAnimState.EAS_End));
        run.Seconds(2);
        Assert.That(ghost.animState, Is.EqualTo(TouchAnimBase.EAnimState.EAS_Idle));
    }
}
