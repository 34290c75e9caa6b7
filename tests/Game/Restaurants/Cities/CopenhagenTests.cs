/*
 * Checks four Copenhagen kitchens where something stands between an ingredient and its plate: a
 * smoker door, a tray of crumbs, a microwave and a single oven. A test enters its kitchen, taps
 * through Cook and steers time by hand, then compares states or foods. In the smokehouse the same
 * door tap opens and closes, so the meaning of a tap depends on those before it.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class CopenhagenTests : LevelTest
{
    const int smokehouse = 54, lunchGarden = 55, canteen = 56, pastryShop = 57;
    const string door = "smokedFishMachine", hook = "hookCtrs";

    static HookCtr.HookState Hook(int place) => Kitchen.Target($"{hook}#{place}")!.Get<HookCtr>()!.hookState;

    [Test]
    public void FishSmokeOnlyBehindTheDoor()
    {
        using var run = EnterKitchen(smokehouse, 1);
        var cook = new Cook(run);
        // The door starts open: fish 1 is hung, the door closes on it, and the second fish is
        // turned away.
        cook.Tap("IngredientSlots#1", door, "IngredientSlots#2");
        Assert.That((Hook(1), Hook(2)), Is.EqualTo((HookCtr.HookState.working, HookCtr.HookState.none)), "nothing is hung through a closed door");
        run.Seconds(3);
        // With the door open fish 2 can be hung, but neither fish gains anything from the 20
        // seconds that follow.
        cook.Tap(door, "IngredientSlots#2");
        run.Seconds(20);
        Assert.That((Hook(1), Hook(2)), Is.EqualTo((HookCtr.HookState.freeze, HookCtr.HookState.waitWork)));
        cook.Tap(door);
        // Fish 1 now has 3 + 3.5 = 6.5 seconds of smoke and is done, while fish 2 has only 3.5 and
        // goes on. Had the open door reset fish 1, both would still be working.
        run.Seconds(3.5);
        Assert.That((Hook(1), Hook(2)), Is.EqualTo((HookCtr.HookState.workDone, HookCtr.HookState.working)), "the first went on where it had stopped");
        cook.Tap(door, hook);
        Assert.That((On("1.plates"), Hook(1), Hook(2)), Is.EqualTo(("1", HookCtr.HookState.none, HookCtr.HookState.freeze)));
    }

    [Test]
    public void OneFishIsCrumbedAtATime()
    {
        using var run = EnterKitchen(lunchGarden);
        var cook = new Cook(run);
        // The second tap comes while the first fish is being crumbed and is lost; after 1.5
        // seconds a single fish lies in the pan.
        cook.Tap("IngredientSlots#5", "IngredientSlots#5");
        Assert.That(Place("2.pans").IsEmpty(), "still in the crumbs");
        run.Seconds(1.5);
        Assert.That(On("2.pans"), Is.EqualTo("8"));
    }

    [Test]
    public void ADoubleTapOnTheBoardLeavesTheRoastInTheMicrowave()
    {
        using var run = EnterKitchen(canteen);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1", "DeviceList");
        run.Until(() => !Place("1.pans").Working, 30);
        cook.TapTwice(Kitchen.Target("DeviceList")!);
        Assert.That(On("1.pans"), Is.EqualTo("1"));
        // The same gesture on the microwave itself serves the roast to the plate.
        cook.TapTwice(Kitchen.Target("1.pans")!);
        Assert.That((On("1.pans"), On("1.plates")), Is.EqualTo(("", "1")));
    }

    [Test]
    public void APastryWaitsForAFreeOven()
    {
        using var run = EnterKitchen(pastryShop, 1);
        var cook = new Cook(run);
        // The oven takes pastry 1 only, so the first tap on slot 2 was lost while the work space
        // was full. The second puts pastry 2 there, where it waits because the oven is busy.
        cook.Tap("IngredientSlots#1", "IngredientSlots#2", "PastriesWorkSpaceGO", "IngredientSlots#2", "PastriesWorkSpaceGO");
        Assert.That(On("1.pans"), Is.EqualTo("1"));
        run.Until(() => !Place("1.pans").Working, 30);
        // Emptying the oven has to come first; only then does the tap on the work space send
        // pastry 2 in.
        cook.Tap("1.pans", "PastriesWorkSpaceGO");
        Assert.That((On("1.plates"), On("1.pans")), Is.EqualTo(("1", "2")));
    }
}
