using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.MunichMap;

namespace Tobrellan.Tests.Game.Map;

public class DecorationTests : MapTest
{
    void LookAt(SceneObject thing)
    {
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
        Assert.That(boats.Select(boat => boat.Object.Shown), Is.EqualTo(boats.Select(boat => !boat.EffectShopIds.Contains(2))).And.Contain(false).And.Contain(true));
    }

    [Test]
    public void LightsComeNoFasterThanEveryTwoSecondsAndGoAfterTwenty()
    {
        var river = new SceneObject("River");
        river.Add<Box>().Size = new Vector2(300, 100);
        var lights = river.Add<BangkokFlyLightCtrl>();
        lights.Light = new SceneObject("Light");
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
        Assert.That(TimeUntil(() => round.Speed == 1, "its going on"), Is.EqualTo(1).Within(0.05));
    }

    [Test]
    public void DustRisesBetweenTheCornersThatFaceEachOther() => Assert.That(
        BuildingUnlockAnimHandle.OrderSizePoint([new(0, 9), new(-4, 5), new(-5, -8), new(5, -9), new(4, 5)]),
        Is.EqualTo(new Vector2[] { new(5, -9), new(-5, -8), new(-4, 5), new(4, 5), new(0, 9), new(0, 9) }));
}
