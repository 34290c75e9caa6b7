/*
 * Checks the moving things around the map: birds, cars, boats, carriages, lights and the dust of a
 * new building. Some tests enter a real city, find the thing by its component or by its name under
 * GroundAnim, and tap it where it stands on the screen. Others build a bare SceneObject with just
 * the component and call its click method directly, which leaves the map out of it. Timing is
 * checked by letting a known number of seconds pass between taps.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.MunichMap;

namespace Tobrellan.Tests.Game.Map;

public class DecorationTests : MapTest
{
    void LookAt(SceneObject thing)
    {
        // The camera jumps there in no time, and two frames let the new view take effect. Tap
        // works with places on the screen, so things have to be in view first.
        CameraHandle.Instance!.MoveToTarget(thing, 0);
        Run.Frames(2);
    }

    [Test]
    public void TheFifthTapSendsAGullAway()
    {
        PlayerStand.EnterMap(Run, "en", 2);
        var gull = World.First<MunichParrotAnimCtrl>()!;
        var perch = gull.Object.Position;
        for (var taps = 1; taps <= 5; taps++)
        {
            // Checked before each tap, this shows that the first four leave the gull on its perch;
            // the fifth is followed by the checks after the loop.
            Assert.That(gull.Object.Position, Is.EqualTo(perch));
            Tap(gull.Child("Button")!);
            Run.Seconds(0.3);
        }
        Assert.That(gull.Object.Position.X, Is.LessThan(perch.X));
        Assert.That(TimeUntil(() => !gull.Object.ShownInTree, "its going"), Is.InRange(5.5, 7));
    }

    [Test]
    public void ATappedCarHurriesAndSlowsDownAgain()
    {
        PlayerStand.EnterMap(Run, "en", 2);
        var car = World.First<BrazilCarCtrl>()!;
        Run.Seconds(5);
        LookAt(car.CarBtn!.Object);
        for (var taps = 0; taps < 2; taps++)
        {
            Tap(car.CarBtn.Object);
            Assert.That(car.Anim!.Speed, Is.EqualTo(2).Within(0.05));
            Run.Seconds(1);
        }
        // With the second that ended the loop this makes 2.1 s since the last tap, by when the car
        // must be back at its normal speed.
        Run.Seconds(1.1);
        Assert.That(car.Anim!.Speed, Is.EqualTo(1));
    }

    [Test]
    public void BoatsInTheShipsWayLeaveAndTheOthersStay()
    {
        WinKey(30);
        var boats = new List<VeniceShipCtrl>();
        World.All(boats);
        Run.Seconds(3.2);
        // Boats with shop 2 among their EffectShopIds must be hidden and the rest shown. Asking
        // for both a false and a true keeps the comparison from passing on boats of one kind only.
        Assert.That(boats.Select(boat => boat.Object.Shown), Is.EqualTo(boats.Select(boat => !boat.EffectShopIds.Contains(2))).And.Contain(false).And.Contain(true));
    }

    [Test]
    public void LightsComeNoFasterThanEveryTwoSecondsAndGoAfterTwenty()
    {
        var river = new SceneObject("River");
        river.Add<Box>().Size = new Vector2(300, 100);
        var lights = river.Add<BangkokFlyLightCtrl>();
        lights.Light = new SceneObject("Light");
        // The taps fall at 0, 1.9 and 2.1 s and the count at 20.1 s. The tap at 1.9 comes too
        // early, the light from 0 has gone after 20, and the one from 2.1 is still there, which
        // leaves one.
        foreach (var pause in new[] { 1.9, 0.2, 18 })
        {
            lights.OnTouchClick();
            Run.Seconds(pause);
        }
        Assert.That(river.Count, Is.EqualTo(1), "of two");
    }

    [Test]
    public void ACarriageStopsForTwoSecondsHoweverOftenItIsTapped()
    {
        var round = new SceneObject("Carriage").Add<ClipPlayer>();
        var carriage = round.Object.Add<MunichGharryAnimCtrl>();
        carriage.OnGharryClick();
        Assert.That(round.Speed, Is.EqualTo(1), "not before its clip allows it");
        carriage.SetCanResposeClick(1);
        carriage.OnGharryClick();
        Run.Seconds(1);
        carriage.OnGharryClick();
        // The stop began a second ago, so one more second makes two. Had the tap just before begun
        // it anew, this would measure 2.
        Assert.That(TimeUntil(() => round.Speed == 1, "its going on"), Is.EqualTo(1).Within(0.05));
    }

    [TestCase(4, "boat", "Boat")]
    [TestCase(5, "train", "Train")]
    [TestCase(6, "bicycle", "Car")]
    [TestCase(8, "carriage", "Car")]
    [TestCase(10, "vehicle", "Car")]
    public void ACitysTrafficMoves(int city, string kind, string part)
    {
        var mover = LifeOf(city, kind).Child(part)!;
        var (start, farthest) = (mover.LocalPosition, 0f);
        for (var second = 0; second < 30; second++)
        {
            Run.Seconds(1);
            // The farthest point is kept because something that goes round may be back near its
            // start when the 30 seconds end.
            farthest = Math.Max(farthest, Vector3.Distance(start, mover.LocalPosition));
        }
        Assert.That(farthest, Is.GreaterThan(300));
    }

    [Test]
    public void TapsReachTheCarriageTheParrotAndTheLanterns()
    {
        var carriage = LifeOf(8, "carriage");
        // Taps are ignored until this flag is set, so the carriage is given time to reach that
        // point.
        Run.Until(() => carriage.Get<MunichGharryAnimCtrl>()!.canResposeClick, 5, "the carriage");
        LookAt(carriage.Child("Car")!);
        Tap(carriage.Child("Car/Button")!);
        Assert.That(carriage.Get<ClipPlayer>()!.Speed, Is.Zero);

        var parrot = Life("parrot");
        LookAt(parrot);
        for (var tap = 0; tap < 5; tap++)
            Tap(parrot.Child("Bird/Button")!);
        Run.Until(() => !parrot.Shown, 12, "the parrot's leaving");

        PlayerStand.Travel(9, level: 5);
        EnterMap("City9_Bangkok");
        Run.Until(() => MapIsFree, 5, "the map");
        Run.Seconds(3);
        var lanterns = Life("lanterns");
        // A light is added as a child of the lanterns, so the tap shows in their count.
        var before = lanterns.Count;
        LookAt(lanterns);
        Tap(lanterns);
        Assert.That(lanterns.Count, Is.EqualTo(before + 1));
    }

    SceneObject LifeOf(int city, string kind)
    {
        PlayerStand.EnterMap(Run, "en", reached: 2, city);
        return Life(kind);
    }

    static SceneObject Life(string kind)
    {
        var all = City.MainBgObj!.Child("GroundAnim")!;
        // The first child whose name begins with the kind is taken, and First throws if the city
        // has none.
        return Enumerable.Range(0, all.Count).Select(i => all[i]).First(thing => thing.Name.StartsWith(kind, StringComparison.Ordinal));
    }

    /// <summary>
    /// The corners come back from the lowest up, two by two: (5, -9) with (-5, -8), then (-4, 5)
    /// with (4, 5). With five corners the topmost has no partner and is repeated to make a pair.
    /// </summary>
    [Test]
    public void DustRisesBetweenTheCornersThatFaceEachOther() => Assert.That(
        BuildingUnlockAnimHandle.OrderSizePoint([new(0, 9), new(-4, 5), new(-5, -8), new(5, -9), new(4, 5)]),
        Is.EqualTo(new Vector2[] { new(5, -9), new(-5, -8), new(-4, 5), new(4, 5), new(0, 9), new(0, 9) }));
}
