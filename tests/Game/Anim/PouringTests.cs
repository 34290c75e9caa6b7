/*
 * Checks the machine that serves its cups in turn: how it shares out its time, and what pausing,
 * hiding, refilling and the booster do to a pour. SetUpMachine builds a fresh one for every test,
 * with cup n at X = n, so the bottle's X names the cup being filled. A test starts a pour with a
 * list of cups or a number, lets time pass and reads isWorking, the bottle's place and how visible
 * the sprites are.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Cooking;

namespace Tobrellan.Tests.Game.Anim;

/// <summary>A machine with three cups that pours for 6 seconds. Its bottle has no clips at all.</summary>
public class PouringTests : CookingTest
{
    ProductInTurnMachineManager machine = null!;
    SceneObject bottle = null!;

    List<SceneObject?> Cups => [.. machine.srList.Select(cup => cup.Object)];

    [SetUp]
    public void SetUpMachine()
    {
        // Stays hidden until the bottle, sprite and cups are assigned, so whatever showing it sets
        // off finds them in place.
        var thing = new SceneObject("machine") { Shown = false };
        bottle = new SceneObject("bottle", thing);
        bottle.Add<ProductSpineAnimHandle>();
        machine = thing.Add<ProductInTurnMachineManager>();
        machine.deviceGameID = Grill;
        machine.baseSR = new SceneObject("rest", thing).Add<SceneSprite>();
        machine.sPAniTran = bottle;
        machine.srList = [Cup(0), Cup(1), Cup(2)];
        machine.NeedStartAnim = false;
        thing.Shown = true;
        machine.workTime = 6;

        SceneSprite Cup(int place) => new SceneObject("cup", thing) { LocalPosition = new Vector3(place, 0, 0) }.Add<SceneSprite>();
    }

    [Test]
    public void TheBottleStaysAsLongAtEachEmptyCup()
    {
        // Null leaves out the middle cup, and the 6 s are shared by the other two, 3 s each. At
        // 2.8 s the bottle is still at the first, at 3.2 s at X = 2, having made no stop at 1. The
        // left-out cup's sprite stays visible.
        machine.PlayPourWaterInTurnAni([machine.srList[0].Object, null, machine.srList[2].Object]);
        Seconds(2.8);
        Assert.That((bottle.Position.X, machine.baseSR!.Alpha), Is.EqualTo((0f, 0f)));
        Seconds(0.4);
        Assert.That(bottle.Position.X, Is.EqualTo(2));
        Assert.That(machine.srList.Select(cup => cup.Alpha), Is.EqualTo(new[] { 0f, 1, 0 }));
        Seconds(3);
        Assert.That((machine.isWorking, bottle.Shown, machine.baseSR.Alpha), Is.EqualTo((false, false, 1f)));
    }

    [Test]
    public void ItStandsStillWithTheLevel()
    {
        machine.PlayPourWaterInTurnAni(Cups);
        Seconds(1);
        machine.SetPauseState(true);
        // The 20 s must not count. Three cups get 2 s each, so with 1 s poured before the pause,
        // 0.9 s more still leaves the bottle at the first cup and another 0.2 s brings it to the
        // second.
        Seconds(20);
        Assert.That((machine.isWorking, bottle.Position.X), Is.EqualTo((true, 0f)));
        machine.SetPauseState(false);
        Seconds(0.9);
        Assert.That(bottle.Position.X, Is.EqualTo(0));
        Seconds(0.2);
        Assert.That(bottle.Position.X, Is.EqualTo(1));
    }

    [Test]
    public void AFullRowAsksForTheNext()
    {
        var rows = 0;
        machine.SetAutoWorkCallBack(() =>
        {
            // Starts the next row from within the callback, so the machine must accept new work
            // there. The third call starts nothing; three rows of 6 s fit into the 20 s below.
            if (++rows < 3)
                machine.PlayPlayWaterConnectionInTurnAni(Cups);
        });
        machine.PlayPlayWaterConnectionInTurnAni(Cups);
        Seconds(20);
        Assert.That((rows, machine.isWorking), Is.EqualTo((3, false)));
        Assert.That(Cups.Select(cup => cup!.Position.X), Is.EqualTo(new[] { 0f, 1, 2 }), "cups are back in their places");
    }

    [Test]
    public void HiddenWhileItPoursItIsFreeAgain()
    {
        machine.PlayPourWaterInTurnAni(1);
        Seconds(1);
        // Hiding ends the pour and must also clear isWorking, or the machine would come back busy
        // with nothing left to finish it.
        machine.Object.Shown = false;
        machine.Object.Shown = true;
        Assert.That(machine.isWorking, Is.False);
    }

    [Test]
    public void TheCookingBoosterEndsThePour()
    {
        machine.PlayPourWaterInTurnAni(Cups);
        Seconds(1);
        // Set after 1 s of 6; the machine notices the flag while running and stops within 0.1 s.
        PropManager.IsUseCutDownCookTime = true;
        Seconds(0.1);
        Assert.That(machine.isWorking, Is.False);
    }
}
