/*
 * Plays the sausage stand and checks its touch lock, its machine counts and the order in which a
 * plate is filled. Sausages pass from the pans to the trays in sausageArray and from there onto a
 * roll, so several tests tap those three stages in turn. Most tests tap through a Cook after
 * EnterKitchen; the lock test enters a level directly and times its single tap itself.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Game.DmTouch;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class SausageStandTests : LevelTest
{
    const int munich = 29;

    static SausageKitchen Stand => (SausageKitchen)Kitchen;

    [TestCase(0.3, false)]
    [TestCase(0.5, true)]
    public void TheFirstTapsAreLocked(double seconds, bool counts)
    {
        using var run = Enter(LastLevelOf(munich));
        run.Seconds(seconds);
        // The tap goes straight to the kitchen's touch handler at the chosen moment: at 0.3
        // seconds it is ignored, at 0.5 it starts the bread. Two frames let it take effect.
        Kitchen.OnTouchHandle(Kitchen.Target("IngredientSlots#1")!.Get<TouchResponser>()!.Tap(ETouchCType.ETCSingle));
        run.Frames(2);
        Assert.That(Stand.breadArray[0].IsWorking(), Is.EqualTo(counts));
    }

    [Test]
    public void EveryMachineFollowsItsLevel()
    {
        using var run = EnterKitchen(munich, machines: 2);
        string[] rows = ["1.pans", "breadArray", "1.plates", "3.cups"];
        Assert.That(rows.Select(row => Kitchen.Spots(Kitchen.File.Row(row)!).Count()), Is.EqualTo([3, 2, 2, 2]));
    }

    [Test]
    public void AFullTrayLeavesItsSausageToBurn()
    {
        using var run = EnterKitchen(munich);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#3", "IngredientSlots#3");
        run.Until(() => !Place("1.pans#2").Working, 30);
        cook.Tap("1.pans#1", "1.pans#2");
        // Both sausages come from slot 3 and belong in the second tray, which takes one. The other
        // stays in pan 2 and goes on cooking until it burns.
        Assert.That(Stand.sausageArray.Select(tray => tray.ReadyCount), Is.EqualTo([0, 1, 0, 0]));
        run.Until(Place("1.pans#2").ProductIsBurned, 30);
    }

    [Test]
    public void TheRollComesFirstAndMustardLast()
    {
        using var run = EnterKitchen(munich);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1", "IngredientSlots#2");
        run.Until(() => !Place("1.pans").Working, 30);
        // The sausage now lies in tray 1. Tapping that tray without a roll on the plate moves
        // nothing, so the sausage is still there for the later tap.
        cook.Tap("1.pans", "sausageArray#1");
        Assert.That(On("1.plates"), Is.Empty);
        cook.Tap("breadArray", "IngredientSlots#6");
        Assert.That(On("1.plates"), Is.EqualTo("1"));
        // The same mustard tap that failed on the bare roll works once the sausage lies on it.
        cook.Tap("sausageArray#1", "IngredientSlots#6");
        Assert.That(On("1.plates"), Is.EqualTo("1 2 6"));
    }

    [Test]
    public void TheQuarkMachineShowsWhatItDoesAndStandsStillInAPause()
    {
        using var run = EnterKitchen(munich);
        var machine = Kitchen.Target("quarkBallManager")!.Child(MachineMotion.Path)!;
        new Cook(run).Tap("IngredientSlots#8");
        Kitchen.GameLogicPauseClick(true);
        // Read after the pause began: an angle other than 0 proves that the crank had started, and
        // the same angle ten seconds later that it stood still.
        var crank = machine.Child("Tool")!.LocalAngles.Z;
        run.Seconds(10);
        Assert.That((crank != 0, machine.Child("Tool")!.LocalAngles.Z, machine.Child("Balls")!.Shown), Is.EqualTo((true, crank, false)));
        Kitchen.GameLogicPauseClick(false);
        run.Seconds(5);
        Assert.That(machine.Child("Balls")!.Shown);
    }
}
