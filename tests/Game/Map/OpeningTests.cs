/*
 * Follows a building on the map from its lock, through the tap that opens it and its rewards, to
 * the panel of the next level. Most tests win a key, wait for the scissors over the building, tap
 * them and tap the rewards away; some restart the game midway to compare the saved state and the
 * count of gifts. The timing checks depend on this order, since the scissors come only after the
 * ship has arrived and the map is free. Two further tests cover a building that is still locked
 * and one whose kitchen has to be downloaded.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Map;

/// <summary>Buildings, from their lock to the levels that fly out of them.</summary>
public class OpeningTests : MapTest
{
    const string Rewards = "BuildingRewardPanel", Dishes = "UnlockBuildingAdsDialog";

    static float Zoom => Camera.Main.HalfHeight;

    void WaitForScissors(int building)
    {
        // Scissors alone are not enough: while the map is still locked a tap on them would be
        // lost.
        Run.Until(() => ScissorsOf(building) is not null && MapIsFree, 20, "the scissors");
        Run.Seconds(0.1);
    }

    static void OfferNoDishes()
    {
        // No player can have spent int.MaxValue, so the panel with dishes stays away and the next
        // level has to follow the rewards directly.
        foreach (var restaurant in AdvertisingData.Instance.LocalData!.consumeValueDic.Values)
            restaurant.consumeValue = int.MaxValue;
    }

    [Test]
    public void TheTenthKeyBringsTheShipTheRestaurantAndTenNewLevels()
    {
        WinKey(10);
        OfferNoDishes();
        var house = Building(2);
        // While the ship is under way the house is still drawn and has no scissors; after the wait
        // below it is the other way round.
        Assert.That((Ship.IsStart, house.buildingImg!.Enabled, ScissorsOf(2)), Is.EqualTo((true, true, (SceneObject?)null)), "below its sheet until the ship is there");
        WaitForScissors(2);
        Assert.That((house.buildingImg.Enabled, house.BuildingTip!.ShownInTree && house.BuildingTip.GetBelow<Label>() is not null), Is.EqualTo((false, false)));

        // The watch begins before the tap, so that the rewards are counted from the first one
        // given.
        var given = Watch(house.UnlockRewardsBoxID);
        Tap(ScissorsOf(2)!);
        Assert.That(house.waitUnlockAnimHandle!.Child("Fireworks")!.ShownInTree);
        Assert.That(TimeUntil(() => !house.isLock, "the open house"), Is.EqualTo(2.2).Within(0.05));
        Assert.That(IsOpen(Rewards));
        Assert.That(City.Vez!.Object.IsBelow(house.Object));
        Assert.That(City.levelBtns[11].IsDrawn, Is.False);
        TapAwayRewards(Rewards);

        var (starts, widest) = (new List<double>(), 0f);
        var seen = new HashSet<SceneObject>();
        // The condition also serves as a probe: at each check it notes when a new object joins
        // OverGround and how far the camera has zoomed out. It ends when a panel other than the
        // rewards is on top.
        Run.Until(() =>
        {
            for (var i = 0; i < City.OverGround!.Count; i++)
            {
                if (seen.Add(City.OverGround[i]))
                    starts.Add(Clock.Now);
            }
            widest = Math.Max(widest, Zoom);
            return MultiPanelCtrl.Instance.TopPanel is { Name: not Rewards };
        }, 8, "the next level");
        Assert.That(MultiPanelCtrl.Instance.TopPanel!.Name, Is.EqualTo(LevelPanel), "nothing comes between");
        // Ten buttons that start 0.2 seconds apart leave nine gaps between neighbours, hence nine
        // and not ten.
        Assert.That(starts.Zip(starts.Skip(1), (one, next) => next - one), Has.Exactly(9).EqualTo(0.2).Within(0.02));
        // The camera must have gone out to 9.9 and be back at 5.5 by the time the level's panel
        // opens.
        Assert.That((widest, Zoom), Is.EqualTo((9.9f, 5.5f)).Within(0.02));
        Assert.That(Global.IsCityCameraScale, Is.False, "the next lesson would wait for a zoom that is over");
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(11));
        Run.Seconds(4);
        // The ten buttons of the first restaurant and the ten new ones make twenty.
        Assert.That(City.levelBtns.Values.Count(button => button.IsDrawn), Is.EqualTo(20));
        Run.Key(Key.Escape);
        Run.Until(() => MapIsFree, 1, "the map");

        // The restart shows that the opening was saved: no lock, no scissors, no second voyage,
        // and no reward counted again.
        KillAndComeBack();
        Run.Seconds(1);
        Assert.That((Building(2).isLock, ScissorsOf(2), Ship.IsStart), Is.EqualTo((false, (SceneObject?)null, false)));
        Assert.That(given(), Is.All.EqualTo(1));
    }

    [TestCase(10, 0.1, TestName = "Killed in a restaurant's fireworks")]
    [TestCase(10, 3.5, TestName = "Killed over a restaurant's rewards")]
    [TestCase(20, 0.1, TestName = "Killed while a sight's ribbon falls")]
    public void AKillInTheMiddleLosesNothingAndGivesNothingTwice(int keys, double after)
    {
        // Each ten keys open one more building: 10 / 10 + 1 is building 2, and 20 / 10 + 1 is
        // building 3.
        var id = keys / 10 + 1;
        WinKey(keys);
        WaitForScissors(id);
        var given = Watch(Building(id).UnlockRewardsBoxID);
        Tap(ScissorsOf(id)!);
        // The lock takes about 2.2 seconds to open, so 0.1 stops the game in the animation and 3.5
        // after it, with the rewards on the screen.
        Run.Seconds(after);
        KillAndComeBack();
        Run.Seconds(1);
        Assert.That(given(), Is.All.EqualTo(1));
        Assert.That((Building(id).isLock, ScissorsOf(id), MapIsFree), Is.EqualTo((false, (SceneObject?)null, true)));
        // Exactly one level is opened: after 10 keys, level 11 is free and level 12 still locked.
        Assert.That((City.levelBtns[keys + 1].Islock, City.levelBtns[keys + 2].Islock), Is.EqualTo((false, true)));
    }

    [Test]
    public void ASightOpensWithOrWithoutItsRibbon([Values] bool hasRibbon)
    {
        WinKey(20);
        // The ribbon's object is taken away before the opening, which must then run to its end
        // without it.
        if (!hasRibbon)
            Building(3).lockGo!.Child("Quest")!.Destroy();
        WaitForScissors(3);
        Tap(Building(3).lockGo!.Child("Press")!);
        TapAwayRewards(Rewards);
        Run.Until(() => IsOpen(Dishes) && UiInput.Enabled, 3, "the dishes");
        // The next level opens only after the dishes have been sent away, so they are closed by
        // hand here.
        Run.Tap(Dishes + "/BG/ExitBtn");
        Run.Until(() => IsOpen(LevelPanel), 6, "the next level");
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(21));
    }

    [Test]
    public void TheTopBarCountsASightsGoldAlsoWhenDishesAreOffered()
    {
        WinKey(60);
        // Read before the tap, because the rewards raise it. The bar must later show the new sum,
        // not merely agree with an old one.
        var gold = PlayerRuntimeData.PlayerGolds();
        WaitForScissors(7);
        Tap(ScissorsOf(7)!);
        TapAwayRewards(Rewards);
        Run.Until(() => IsOpen(Dishes) && UiInput.Enabled, 3, "the dishes");
        // The dishes stay open during this wait, so the bar has to finish counting beneath them.
        Run.Seconds(3);
        Assert.That(int.Parse(World.First<PlayerInfoPanel>()!.GoldsTxt!.Text), Is.EqualTo(PlayerRuntimeData.PlayerGolds()).And.GreaterThan(gold));
    }

    [Test]
    public void ALockedBuildingTellsWhatItAsksAndLeadsToTheKeyThatIsLeft()
    {
        const string dialog = "LockBuildingDialog";
        PlayerStand.Start(Run, reached: 10);
        PlayerRuntimeData.PlayerLevelInfo(10, 4, IsForce: true);
        PlayerRuntimeData.PlayerLevelInfo(10, 2, IsForce: true);
        // Levels 5 and 10 now both stand at 2, which the dialog counts as 8 of 10 keys. The button
        // must choose level 5, the lower of the two.
        PlayerRuntimeData.PlayerLevelInfo(5, 2, IsForce: true);
        EnterMap();
        Run.Seconds(1);
        Assert.That(City.levelBtns[5].ColorImg!.Sprite, Is.SameAs(City.BlueColor));
        // With a duration of zero the camera jumps; two frames let the new position take effect
        // before the tap is aimed.
        CameraHandle.Instance!.MoveToBuilding(2, 0);
        Run.Frames(2);
        Tap(Building(2).Child("Press")!);
        Run.Seconds(1);
        Assert.That(World.Find(dialog + "/BG/KeySlider/KeyNumTxt")!.Get<Label>()!.Text, Is.EqualTo("8/10"));
        Run.Tap(dialog + "/BG/FindKeyBtn");
        Run.Until(() => IsOpen(LevelPanel), 2, "the key's level");
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(5));
    }

    [Test]
    public void AMissingKitchenIsBroughtByTheButtonOnItsHouse()
    {
        PlayerStand.Start(Run, reached: 11);
        // Without this the kitchen could arrive by itself, and the button would have nothing to
        // do.
        AssetUpdateHelper.CanAutoDownloadAsset = false;
        Tobrellan.Game.GameAds.HouseAds.SoldOut = true;   // or a bubble may drift over the button
        Tobrellan.Services.ContentServer.HoldBack("Label_GameScene_2");
        EnterMap();
        Run.Seconds(1);
        var house = Building(2);
        var button = house.mRDownloadItem!.Child("DownloadBtn")!;
        Assert.That((button.ShownInTree, house.mUpLogo!.Shown), Is.EqualTo((true, false)));

        // The first try is made to fail, to see that the button returns; the same button then has
        // to succeed once the server works.
        Tobrellan.Services.ContentServer.IsBroken = true;
        Tap(button);
        Run.Seconds(3);
        Assert.That(button.ShownInTree, "back for another try");
        Tobrellan.Services.ContentServer.IsBroken = false;
        Tap(button);
        Run.Seconds(0.7);
        // The pattern takes 10% to 99% only, so the text is caught in the middle of the download,
        // neither at its start nor at its end.
        Assert.That(house.mRDownloadItem.Child("DownloadBg/ProgressTxt")!.Get<Label>()!.Text, Does.Match("^[1-9][0-9]%$"));
        Run.Until(() => house.mUpLogo.Shown, 5, "the badge");
        Assert.That(house.mRDownloadItem.Shown, Is.False);
        Tap(house.mUpLogo);
        Run.Until(() => IsOpen("DeviceUpgradePanel_2"), 1, "the shelves");
    }
}
