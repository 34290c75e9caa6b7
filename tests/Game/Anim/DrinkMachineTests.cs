/*
 * Checks where a machine's bottle stands while a drink is poured into three cups, and how a
 * device's running animation starts, restarts and ends. Machine replaces the parts of
 * BottleMachine that depend on the level and counts how often the bottle goes to rest. Make builds
 * one with automatic start, so pouring begins without a further call; the tests then let time pass
 * and read the jug's X. The last test needs no Machine and sets up an oven of its own.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Cooking;

namespace Tobrellan.Tests.Game.Anim;

/// <summary>Machines with one bottle for three cups.</summary>
public class DrinkMachineTests : CookingTest
{
    /// <summary>A machine of the third level that takes 6 seconds for a drink.</summary>
    sealed class Machine : BottleMachine
    {
        /// <summary>
        /// Null until Make sets it after Add, and Mover hands it to the base class, so it must be
        /// set before frames run.
        /// </summary>
        public SceneObject Jug = null!;
        public bool IsPause;
        public int Rests;

        protected override bool IsHeld => IsPause;
        protected override SceneObject Mover => Jug;
        protected override ProductSpineAnimHandle? Bottle => null;
        protected override (int Level, int Seconds, int Drink) ReadLevels() => (3, 6, 0);
        protected override void ShowPour(int cup) => MoveBottle(cup);

        protected override void ShowRest()
        {
            Rests++;
            PutBottleBack();
        }
    }

    static Machine Make()
    {
        var thing = new SceneObject("machine");
        var machine = thing.Add<Machine>();
        machine.Jug = new SceneObject("jug", thing);
        // Cup n stands at X = n and the jug rests at 0, so the jug's X directly names the cup it
        // is at.
        machine.SlotTarget = [.. Enumerable.Range(1, 3).Select(place => new SceneObject("cup", thing) { LocalPosition = new Vector3(place, 0, 0) })];
        machine.NeedAutoStart = true;
        Frames(2);
        return machine;
    }

    [Test]
    public void TheBottleLeavesNoCupBeforeItsShare()
    {
        var machine = Make();
        // The times add up: the checks fall 0.9, 1.5, 3.7 and 4.4 s after Make. The bottle is at
        // cup 2 from 1.5 s and still there at 3.7 s, and at cup 3 by 4.4 s.
        foreach (var (seconds, cup) in new[] { (0.9, 1f), (0.6, 2), (2.2, 2), (0.7, 3) })
        {
            Seconds(seconds);
            Assert.That(machine.Jug.LocalPosition.X, Is.EqualTo(cup));
        }
        Seconds(6);
        Assert.That((machine.Rests, machine.Jug.LocalPosition.X), Is.EqualTo((1, 0f)));
    }

    [Test]
    public void TheBottleSetsOutInTurnAndTheCookingBoosterSendsItHome()
    {
        var machine = Make();
        var began = Clock.Now;
        // Steps single frames until the jug has left place from, then compares the time since
        // Make. The way to cup 2 begins after 1.08 s and that to cup 3 after 4 s; the 0.06 s
        // leaves room for about three frames.
        foreach (var (from, seconds) in new[] { (0, 0), (1, 1.08), (2, 4) })
        {
            while (machine.Jug.LocalPosition.X <= from)
                Frames(1);
            Assert.That(Clock.Now - began, Is.EqualTo(seconds).Within(0.06), $"to cup {from + 1}");
        }
        PropManager.UseCutDownCookTime();
        // The rest is counted within the booster's call, before a frame has run; only the way home
        // takes time.
        Assert.That(machine.Rests, Is.EqualTo(1));
        Seconds(0.25);
        Assert.That(machine.Jug.LocalPosition.X, Is.Zero);
    }

    [Test]
    public void ItStandsStillWithTheLevel()
    {
        var machine = Make();
        Seconds(0.8);
        machine.IsPause = true;
        // Far longer than the 6 s of a drink, so a clock that ran on through the pause would have
        // sent the bottle to rest.
        Seconds(30);
        Assert.That((machine.Rests, machine.Jug.LocalPosition.X), Is.EqualTo((0, 1f)));
    }

    [Test]
    public void ADeviceWorksFromItsLastStartOnAndSmokesWhenItBurns()
    {
        var thing = new SceneObject("oven");
        thing.Add<SceneSprite>();
        var parent = new SceneObject("animPos", thing);
        var smoke = new SceneObject("burntSmoke", parent).Add<Particles>();
        thing.Add<DmDevice>().DeviceGameID = Grill;
        var oven = thing.Add<DeviceRunningAnimHandle>();
        oven.ShowEndAnim = true;
        oven.PlayRunningAnim(2f);
        Seconds(1.5);
        // Starts the 2 s again after 1.5 s. The first start would have ended at 2 s, but at 3 s
        // the animation must still show with the plain sprite off; it ends at 3.5 s and is checked
        // at 3.6.
        oven.PlayRunningAnim(2f);
        Seconds(1.5);
        Assert.That((parent.Shown, thing.Get<SceneSprite>()!.Enabled), Is.EqualTo((true, false)));
        Seconds(0.6);
        Assert.That((parent.Shown, thing.Get<SceneSprite>()!.Enabled), Is.EqualTo((false, true)));

        // The end animation shows the same parent again together with the smoke, then hides it by
        // itself within 3 s.
        oven.PlayEndAnim();
        Seconds(1);
        Assert.That((parent.Shown, smoke.Playing), Is.EqualTo((true, true)));
        Seconds(2);
        Assert.That(parent.Shown, Is.False);
    }
}
