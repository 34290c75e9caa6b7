/*
 * Plays the map scene and checks what the game does there by itself: it recounts keys, offers an
 * unfinished level again, and moves and zooms the camera. A test sets up a player through
 * PlayerStand, enters or returns to the map, then lets game time pass with Run before it reads the
 * state. The order matters, since keys and the pause flag have to be set before the map comes up.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Map;

/// <summary>What the map puts right and where it looks when the player comes.</summary>
public class ArrivalTests : MapTest
{
    /// <summary>
    /// Both cases must end at 16, one key for each level before the reached 17, so the outcome may
    /// not depend on wrongBy.
    /// </summary>
    [TestCase(-3, TestName = "Keys that were lost come back")]
    [TestCase(2, TestName = "Keys that were won twice go")]
    public void KeysAreCountedFromTheLevels(int wrongBy)
    {
        PlayerStand.Start(Run, reached: 17);
        PlayerRuntimeData.PlayerKeys(wrongBy, true);
        EnterMap();
        Assert.That((PlayerRuntimeData.PlayerKeys(), TipOf(3)), Is.EqualTo((16, "16/20")));
    }

    [Test]
    public void ALevelThatWasLeftHalfWayIsOfferedAgain()
    {
        PlayerStand.Start(Run, reached: 6);
        MapStand.Cook(Run, 6);
        Global.IsPauseClickReturenMainCity = true;
        MapStand.Return(Run);
        Assert.That(TimeUntil(() => IsOpen(LevelPanel), "its panel"), Is.EqualTo(0.5).Within(0.05));
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(6));
    }

    [Test]
    public void ALevelThatWasLeftHalfWayWaitsForAPanelThatCameFirst()
    {
        PlayerStand.Start(Run, reached: 6);
        MapStand.Cook(Run, 6);
        Global.IsPauseClickReturenMainCity = true;
        MapStand.Return(Run);
        var first = UIManager.OpenPanel("DeviceUpgradePanel_1")!;
        Run.Seconds(2);
        // Two seconds are four times the 0.5 in which the panel comes when nothing is in its way.
        Assert.That(IsOpen(LevelPanel), Is.False);
        first.Close();
        // The time is of no interest; the wait itself fails if closing the first panel does not
        // let this one come.
        TimeUntil(() => IsOpen(LevelPanel), "its panel");
    }

    [Test]
    public void APanelThatIsClosedOnItsWayInLeavesAgain()
    {
        PlayerStand.EnterMap(Run, "en", 6);
        var shelves = UIManager.OpenPanel("DeviceUpgradePanel_1")!;
        // A tenth of a second leaves the panel in the middle of its entrance when it is told to
        // close.
        Run.Seconds(0.1);
        UIManager.CloseMapPopups();
        Run.Seconds(2);
        Assert.That((shelves.Object.Shown, MultiPanelCtrl.Instance.IsAnyOnScreen), Is.EqualTo((false, false)));
    }

    [Test]
    public void AMoveThatIsOvertakenEndsWithTheNewOne()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        var (camera, ends) = (CameraHandle.Instance!, 0);
        camera.MoveToLevel(3, 1);
        camera.AddDisplayFinishedCB(() => ends++);
        Run.Seconds(0.5);
        camera.MoveToBuilding(3, 2);
        camera.AddDisplayFinishedCB(() => ends++);
        // The first move would end after 1 s but is overtaken at 0.5, so both callbacks come 2 s
        // later with the second move. The further second below would show a call too many.
        Assert.That(TimeUntil(() => ends > 0, "an end"), Is.EqualTo(2).Within(0.05));
        Run.Seconds(1);
        Assert.That(ends, Is.EqualTo(2));
        Assert.That(Camera.Main.ToScreen(Building(3).Object.Position).X, Is.EqualTo(Screen.Width / 2).Within(5));
    }

    [Test]
    public void TheWheelZoomsWithinItsLimitsAndADragOverALevelOpensNothing()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        var level = Headless.PlaceOf("SelBtn-1-25");
        Run.Drag(level, level + new Vector2(400, 0));
        Run.Seconds(1);
        Assert.That(IsOpen(LevelPanel), Is.False);
        foreach (var (notches, limit) in new[] { (-1, 11), (1, 4.7) })
        {
            for (var turn = 0; turn < 20; turn++)
            {
                Run.Turn(notches);
                Run.Seconds(0.1);
            }
            Run.Seconds(1.5);
            // The limits are doubles because of 4.7, which as a double differs from 4.7 as a
            // float, hence the cast.
            Assert.That((Camera.Main.HalfHeight, MapIsFree), Is.EqualTo(((float)limit, true)));
        }
    }
}
