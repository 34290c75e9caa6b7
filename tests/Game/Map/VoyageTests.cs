/*
 * Sails the ship between the restaurants of a city and out of it, and checks what the player finds
 * at the end: scissors on a new building or the celebration of a finished city. A won key sets the
 * ship going, Ship.IsStart covers the whole voyage and Ship.IsCanMove the part in which it moves.
 * Several tests stop the game at chosen moments and start it again, because place and reward have
 * to survive from the save alone. The city's reward is watched by its id and must be counted once
 * however the voyage was broken off.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Map;

/// <summary>The ship, and the end of a city.</summary>
public class VoyageTests : MapTest
{
    const string Celebration = "CityPassRewardPanel";
    const int CityReward = 8100225;

    [Test]
    public void AVoyageLastsAsLongAsItsLegsWithTheCameraBehindAndTheMapLocked()
    {
        PlayerStand.Start(Run, reached: 30);
        PlayerRuntimeData.ShipShopType(1);      // two legs behind
        MapStand.WinKey(Run, 30);
        // The ship waits two seconds before it moves; the moments of the kills further down are
        // chosen around this.
        Assert.That(TimeUntil(() => Ship.IsCanMove, "casting off"), Is.EqualTo(2).Within(0.05));
        var (castOff, from) = (Clock.Now, Camera.Main.Object.Position.X);
        Run.Seconds(4);
        // A drag and a tap while the ship sails must both be ignored: the camera stays on the ship
        // and no level opens.
        Run.Drag(new Vector2(900, 700), new Vector2(1900, 700));
        Run.Tap("SelBtn-1-29");
        Assert.That(CameraHandle.Instance!.Camera2D!.Target.Position, Is.EqualTo(Ship.Ship!.Position));
        Assert.That((UiInput.Enabled, IsOpen(LevelPanel)), Is.EqualTo((false, false)));
        Run.Until(() => !Ship.IsCanMove, 10, "mooring");
        // The ship lay at restaurant 1 and sails to the one of key 30, so the voyage takes the
        // times of path items 1 and 2 together.
        Assert.That(Clock.Now - castOff, Is.EqualTo(float.Parse(Ship.GetShipPathItem(1)!.OriginNormalizedTime!) + float.Parse(Ship.GetShipPathItem(2)!.OriginNormalizedTime!)).Within(0.05));
        Assert.That(Camera.Main.Object.Position.X, Is.GreaterThan(from + 4));
        Run.Until(() => ScissorsOf(4) is not null && MapIsFree, 8, "the harbour grill");
    }

    [Test]
    public void OnTheWayToTheYachtNothingElseOpens()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Tap(World.First<MenuPanel>()!.ShipBtn!.Object);
        // Half a second later the yacht is already on its way, and the second button must not open
        // the shop over it.
        Run.Seconds(0.5);
        Tap(World.First<MenuPanel>()!.ShopBtn!.Object);
        Run.Seconds(1);
        Assert.That((IsOpen("ShopPanel"), Scenes.Active.Name), Is.EqualTo((false, PlayerStand.Map)));
        Run.Until(static () => Scenes.Active.Name.StartsWith("Home", StringComparison.Ordinal) && UiInput.Enabled, 20, "the yacht");
    }

    /// <summary>
    /// Casting off comes after about two seconds, so 1 lies before it and 3 lies under way.
    /// </summary>
    [TestCase(1, true, TestName = "Killed before casting off, the voyage comes again")]
    [TestCase(3, false, TestName = "Killed under way, the ship lies at its goal")]
    public void AKilledVoyageEndsAtTheNewRestaurant(double after, bool sailsAgain)
    {
        WinKey(10);
        Run.Seconds(after);
        KillAndComeBack();
        Assert.That(Ship.IsStart, Is.EqualTo(sailsAgain));
        // A repeated voyage gets 15 seconds. A ship that is already at its goal must have the
        // scissors ready almost at once.
        Run.Until(() => ScissorsOf(2) is not null && MapIsFree, sailsAgain ? 15 : 0.2, "the scissors");
        Assert.That(Vector3.Distance(Ship.Ship!.LocalPosition, Ship.GetOriginPos(2)), Is.LessThan(1));
        var before = Camera.Main.Object.Position.X;
        // Dragging to the left moves the view to the right, which shows that the camera no longer
        // follows the ship.
        Run.Drag(new Vector2(1500, 500), new Vector2(1200, 500));
        Run.Seconds(0.5);
        Assert.That(Camera.Main.Object.Position.X, Is.GreaterThan(before + 1));
        Tap(ScissorsOf(2)!);
        Run.Until(() => !Building(2).isLock, 3, "the opening");
    }

    [Test]
    public void AVoyageEndsAlsoWhereTheCameraFindsNothingToLookAt()
    {
        WinKey(10);
        // Both objects lose the names by which they can be looked up, so the search for a target
        // comes back empty and the voyage has to end without one.
        City.buildingsParent!.Name = City.MainBgObj!.Child("LevelBtns")!.Name = "Lost";
        Run.Until(() => !Ship.IsStart, 6, "the voyage's end");
        Run.Until(() => MapIsFree, 6, "the map");
    }

    [Test]
    public void TheLastKeyIsCelebratedOnceAndLeavesThePlayerOnTheMap()
    {
        WinKey(90);
        var given = Watch(CityReward);
        TapAwayRewards(Celebration);
        Run.Until(() => !City.isShowCityBox && MapIsFree, 5, "the map");
        // Three more seconds leave time for a second reward or a change of scene, neither of which
        // may come.
        Run.Seconds(3);
        Assert.That(given(), Is.All.EqualTo(1));
        Assert.That(City.levelBtns[90].FlyImgGO!.GetAbove<PlayerInfoPanel>(), Is.Not.Null, "no building is left for the key");
        Assert.That(Scenes.Active.Name, Is.EqualTo(PlayerStand.Map));

        // The stars that are left can still be won.
        PlayerRuntimeData.PlayerLevelInfo(89, 2, IsForce: true);
        // Level 89 was set back to 2 and is won again, so the player returns with a win after the
        // last key has been celebrated. Neither this nor the restart after it may celebrate again.
        MapStand.Cook(Run, 89);
        MapStand.Win(Run);
        MapStand.Return(Run);
        Run.Seconds(5);
        Assert.That(IsOpen(Celebration), Is.False);
        KillAndComeBack();
        Run.Seconds(3);
        Assert.That((IsOpen(Celebration), MapIsFree), Is.EqualTo((false, true)));
        Assert.That(given(), Is.All.EqualTo(1));
    }

    [TestCase(2, 20, 5)]
    [TestCase(5, 90, 17)]
    public void TheShipBringsTheNextRestaurantOfALaterCity(int city, int keys, int restaurant)
    {
        PlayerStand.Start(Run);
        PlayerStand.Travel(city, keys);
        MapStand.WinKey(Run, keys);
        Run.Until(() => Ship.IsCanMove, 5, "casting off");
        // The goal is read as the ship starts to move, so it is stored at departure. This is why a
        // game killed under way finds the ship at its goal.
        Assert.That(PlayerRuntimeData.ShipShopType(), Is.EqualTo(restaurant));
    }

    [TestCase(5, 120)]
    [TestCase(12, 160)]
    public void TheShipLeavesALongCityWithItsLastKey(int city, int levels)
    {
        PlayerStand.Start(Run);
        PlayerStand.Travel(city, level: 0);
        // All levels are marked as passed without playing them, so entering the map is what sets
        // off the last voyage.
        PlayerStand.Reach(levels, city, isPassed: true);
        PlayerStand.HearTheNews();
        EnterMap(Tobrellan.Game.CommonDefine.Common.GetCitySceneName(city));
        Run.Until(() => Ship.IsCanMove, 5, "casting off");
        Run.Until(() => !Ship.IsCanMove, 9, "the open sea");
        // The ship must stop at the end position outside the city and not at one of its
        // restaurants.
        Assert.That(Vector3.Distance(Ship.Ship!.LocalPosition, Ship.GetShipEndPos()), Is.LessThan(1));
        TapAwayRewards(Celebration);
    }

    [TestCase(0.5, TestName = "Killed before the ship leaves the city")]
    [TestCase(3, TestName = "Killed while the ship leaves the city")]
    [TestCase(7, TestName = "Killed in the city's celebration")]
    public void TheRewardOfACityComesOnceWheneverTheGameDies(double after)
    {
        WinKey(90);
        var given = Watch(CityReward);
        Run.Seconds(after);
        KillAndComeBack();
        // Only when the ship sets out again is there a celebration to tap away. Otherwise the
        // reward must already have been given before the kill, and the count below holds in both
        // cases.
        if (Ship.IsStart)
            TapAwayRewards(Celebration);
        Run.Until(() => !City.isShowCityBox && MapIsFree, 5, "the map");
        Assert.That(given(), Is.All.EqualTo(1));
    }
}
