/*
 * Plays the globe, where the player turns and zooms the earth, picks a city or sails to a new one.
 * EnterGlobe starts a player and opens the globe at a city; with isPassed that city is finished
 * and the voyage to the next one begins. The tests then wait for the scene to change or read the
 * state of TheEarthCtrl, the list of cards and WorldTour. City numbers begin at 1, while
 * CityItemList and cityTips are counted from 0.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Map;

public class GlobeTests : MapTest
{
    const string London = "City2_London";

    static TheEarthCtrl Globe => World.First<TheEarthCtrl>()!;
    static WorldMapPanel List => World.First<WorldMapPanel>()!;

    void EnterGlobe(int city, bool isPassed = false)
    {
        PlayerStand.Start(Run);
        GlobeStand.Enter(Run, city, isPassed);
    }

    [Test]
    public void ADragTurnsItAndItRunsOut()
    {
        EnterGlobe(1);
        var before = Globe.Facing;
        Run.Drag(new Vector2(900, 1200), new Vector2(1400, 200));
        var released = Globe.Facing;
        // The pointer goes 500 to the right, and the globe's Y falls by about 50, a tenth of that.
        Assert.That(released.Y, Is.EqualTo(before.Y - 50).Within(8), "the ground follows the pointer");
        Assert.That(released.X, Is.EqualTo(30), "north stays up");
        Run.Seconds(0.8);
        var rested = Globe.Facing;
        Run.Seconds(1);
        Assert.That(rested.Y, Is.LessThan(released.Y - 5));
        // It has to turn on by more than 5 after the release, then stand still: a second later the
        // facing is exactly the same.
        Assert.That(Globe.Facing, Is.EqualTo(rested));
    }

    [TestCase(12, 30, 310)]
    [TestCase(-12, 55, 293.33f)]
    public void TheWheelZoomsWithinItsLimits(int notches, float size, float tilt)
    {
        EnterGlobe(1);
        Run.Tap(600, 300);
        var facing = Globe.Facing;
        Run.Turn(notches);
        Run.Seconds(2);
        // The zoom may change the size and the allowed tilt, but not where the globe faces.
        Assert.That((Camera.Main.HalfHeight, Globe.Facing), Is.EqualTo((size, facing)));
        Assert.That(Globe.MaxRotationX, Is.EqualTo(tilt).Within(0.01));
    }

    [Test]
    public void AnOpenCardTurnsToItsCityAndALockedOneOnlyAnswers()
    {
        EnterGlobe(2);
        // Index 2 is city 3, which is locked for a player in city 2. Index 0 further down is city
        // 1, which is open.
        Tap(List.CityItemList[2].Object);
        Assert.That(TimeUntil(() => !List.CityLockBul.Shown, "the bubble's end"), Is.EqualTo(0.6 + PassingWords.SecondsToRead(List.LockWords.Text)).Within(0.15));
        Tap(List.CityItemList[0].Object);
        Assert.That(TimeUntil(() => Global.IsJumpingScene, "the jump"), Is.EqualTo(1.2).Within(0.1));
        Run.Until(() => Scenes.Active.Name == PlayerStand.Map, 5, "the map");
        Assert.That(PlayerRuntimeData.GetLastActiveCity(), Is.EqualTo(1));
    }

    [Test]
    public void TheLastKeyLeadsOverTheOceanToLondon()
    {
        WinKey(90);
        TapAwayRewards("CityPassRewardPanel");
        Run.Until(() => !City.isShowCityBox && MapIsFree, 5, "the map");
        Run.Seconds(1);
        Assert.That(PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_Map));
        Tap(City.TellurionGo!.Child("TellurionBtn")!);
        Run.Until(() => World.First<TheEarthCtrl>() is { isShipMove: true }, 10, "the voyage");
        // Neither the return button nor Escape may break off the voyage, so London must still
        // come.
        Run.Tap("UICanvas/ReturnBtn");
        Run.Key(Key.Escape);
        Run.Until(() => Scenes.Active.Name == London, 15, "London");
        // The start is awaited first, because IsStart is also false before the ship sets out and
        // the next wait could end at once.
        Run.Until(() => Ship.IsStart, 3, "the ship");
        Run.Until(() => !Ship.IsStart && UiInput.Enabled && TouchEventsManager.TouchEventsDict.Count == 0, 30, "the ship's arrival");
        Assert.That((WorldTour.Newest, PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_Map)), Is.EqualTo((2, false)));
    }

    [Test]
    public void AVoyageThatIsCutShortHasOpenedItsCity()
    {
        EnterGlobe(1, isPassed: true);
        Run.Seconds(2);
        // The game dies two seconds into the voyage, so city 2 can only be open afterwards if that
        // was saved before the arrival.
        KillAndComeBack();
        Global.JumpSceneAsync("WorldMap", true);
        GlobeStand.Await(Run);
        Tap(List.CityItemList[1].Object);
        Run.Until(() => Scenes.Active.Name == London, 3, "London");
        Assert.That(PlayerRuntimeData.CanSelectWorld(), Is.EqualTo(2));
    }

    [Test]
    public void ACityThatIsMissingIsFetchedAfterTheVoyage()
    {
        PlayerStand.Start(Run);
        AssetUpdateHelper.CanAutoDownloadAsset = false;
        // The city is held back before the globe opens, and with automatic downloads off the
        // player has to ask for it with the button.
        ContentServer.HoldBack("Label_City_2");
        GlobeStand.Enter(Run, 1, isPassed: true);
        var button = Globe.cityTips[1].mDownloader.Child("DownloadBtn")!;
        Run.Until(() => button.ShownInTree && Globe.CanTouch, 20, "the button");
        Tap(button);
        Run.Until(() => Scenes.Active.Name == London, 30, "London");
    }

    [Test]
    public void TheTourEndsWithTheLastCityThatIsBuilt()
    {
        PlayerStand.Start(Run);
        // TakeWhile stops at the first city that isn't built: with 1 to 5 and 7 built, the last is
        // 5.
        var last = Enumerable.Range(1, 16).TakeWhile(WorldTour.IsBuilt).Last();
        GlobeStand.Enter(Run, last, isPassed: true);
        Run.Seconds(2);
        Assert.That((PlayerRuntimeData.CanSelectWorld(), Globe.CanTouch, World.Find("UICanvas/TourEnd") is not null), Is.EqualTo((last, true, true)));
        Run.Tap("UICanvas/ReturnBtn");
        Run.Until(() => Scenes.Active.Name.StartsWith($"City{last}_"), 5, "the map");
    }
}
