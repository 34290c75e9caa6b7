/*
 * Follows rewards from the panel that shows them to the counters they fly to, in the map, the
 * kitchen and the scenes whose names begin with Home. Open shows a panel and hands it two
 * callbacks: one adds to closed when a panel closes, the other to landed when a reward arrives.
 * EnterScene prepares the scene and tells which bar and places the icons must aim at. The tests
 * then let time pass, tap, and compare the two counts with what is left on the screen. The steps
 * depend on their waits, as a box ignores what comes before its tap and icons land only after the
 * panel has closed.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GameAds;
using Tobrellan.Tests.Game.LevelUi;

namespace Tobrellan.Tests.Game.Widgets;

/// <summary>Rewards are shown, fly to their counters, and whoever waits for them hears of it.</summary>
public class RewardTests : ResultTest
{
    const int GoldProp = 100402, DiamondProp = 100401;

    /// <summary>
    /// Open takes the first few of these, so gold and diamonds stand in front to be in any set of
    /// two or more; the full eight are needed to fill two rows.
    /// </summary>
    static readonly int[] props = [GoldProp, DiamondProp, 100101, 100201, 100202, 100203, 100301, 100302];

    sealed class YachtBar : HomePlayerInfo
    {
        /// <summary>
        /// Hands out its children by index, so they must have been made in this order: gold,
        /// diamonds, tickets, bag.
        /// </summary>
        public override List<SceneObject> GetTargetTransform() => [Object[0], Object[1], Object[2], Object[3]];
    }

    int closed, landed;

    /// <summary>
    /// The test object is shared by the tests of the class, so the counts have to be cleared before
    /// each. A test with several rounds calls this itself between them.
    /// </summary>
    [SetUp]
    public void Forget() => (closed, landed) = (0, 0);

    /// <summary>
    /// Shows the first so many props, 500 of gold and 2 of anything else, either in a gift box that
    /// has to be tapped open or laid out at once. The panel is then looked up by its name, as
    /// neither call is used for its result.
    /// </summary>
    RewardsPanel Open(int rewards, bool hasBox)
    {
        List<int> ids = [.. props.Take(rewards)], counts = [.. ids.Select(id => id == GoldProp ? 500 : 2)];
        if (hasBox)
            AnimationHelp.ShowGiftRewardsAnimNew(ids, counts, 1, () => closed++, () => landed++, null);
        else
            AnimationHelp.ShowRewardsPanelAnim(ids, counts, () => closed++, () => landed++);
        return UIManager.GetExistencePanelByName<RewardsPanel>("RewardsPanel")!;
    }

    static List<T> All<T>() where T : class
    {
        var all = new List<T>();
        World.All(all);
        return all;
    }

    /// <summary>Tells the name of the scene's bar, and of its places for gold and diamonds.</summary>
    (string Bar, string Gold, string Diamonds) EnterScene(string scene)
    {
        if (scene == "kitchen")
            Enter(GoldLevel);
        else if (scene == "city")
            PlayerStand.EnterMap(Run, "en", 9);
        else
            PanelStand.Enter(Run);
        // The map and the kitchen use the common bar, so nothing more has to be built for them.
        if (!scene.StartsWith("Home", StringComparison.Ordinal))
            return ("PlayerInfoPanel", "GoldsImg", "DiamonsImg");

        // The scene is renamed after entering, and CheckScene makes the controller look again,
        // since the bar is chosen by the scene's name.
        Scenes.Active.Name = scene;
        MultiPanelCtrl.Instance.CheckScene();
        if (scene == "Home4")
        {
            var hud = UIManager.GetUIHud([GoldProp, DiamondProp])!;
            // The free bar is made for the currencies asked for, so the names of its places are
            // read from it instead of being written down here.
            return (hud.Name, hud.GetGeneralHudCurrencyTargetByItemID(GoldProp)!.Name, hud.GetGeneralHudCurrencyTargetByItemID(DiamondProp)!.Name);
        }
        // This scene has no bar of its own yet, so one is built with four empty places and
        // registered to be found.
        var bar = new SceneObject("HomePlayerInfoPanel", World.Find("UICanvas/Top")).Add<YachtBar>();
        foreach (var place in new[] { "Gold", "Diamonds", "Tickets", "Bag" })
            _ = new SceneObject(place, bar.Object);
        bar.Register();
        return (bar.Name, "Gold", "Diamonds");
    }

    [TestCase("city")]
    [TestCase("kitchen")]
    [TestCase("Home")]
    [TestCase("Home4")]
    public void RewardsFlyToTheBarOfTheirSceneAndEachIsReportedOnce(string scene)
    {
        var (bar, gold, diamonds) = EnterScene(scene);
        // Seven rewards still fit into one row and eight need two; both are tried with and without
        // the box.
        foreach (var (rewards, hasBox) in new[] { (7, false), (7, true), (8, false), (8, true) })
        {
            Forget();
            Open(rewards, hasBox);
            Run.Seconds(1.3);
            if (hasBox)
            {
                Assert.That(All<RewardItem>(), Is.Empty, "the box is still shut");
                TapAnywhere();
            }
            Run.Seconds(2);
            var icons = All<RewardItem>();
            Assert.That(icons.Select(icon => icon.PropID), Is.EqualTo(props.Take(rewards)));
            Assert.That(icons.Select(icon => icon.Object.Path), Is.All.Contains(rewards == 8 ? "/RewardItemsTwoRow/" : "/RewardItems/"));
            // No icon may come nearer than 200 to the left or right edge of the screen.
            Assert.That(icons.Select(icon => Headless.PlaceOf(icon.Object).X), Is.All.InRange(200, Screen.Width - 200));

            TapAnywhere();
            // The panel reports its closing while the icons are still in the air, so the flying
            // ones can be examined right after it.
            Run.Until(() => closed == 1, 1, "the closing");
            var flying = All<RewardFlyItem>();
            // Not.Empty is needed, because a check of all items passes when there are none.
            Assert.That(flying.Select(icon => icon.TargetTransform!.Path), Is.Not.Empty.And.All.Contains($"/{bar}/"));
            Assert.That(flying.Where(icon => icon.Type == RewardType.Gold).Select(icon => icon.TargetTransform!.Name), Is.Not.Empty.And.All.EqualTo(gold));
            Assert.That(flying.Where(icon => icon.Type == RewardType.Diamond).Select(icon => icon.TargetTransform!.Name), Is.Not.Empty.And.All.EqualTo(diamonds));
            var counter = flying[0].TargetTransform!;
            // Time for the bar to come in, as it may be out of view when the flight begins.
            Run.Seconds(0.9);
            Assert.That((counter.ShownInTree, Headless.PlaceOf(counter).Y is > 0 and < Screen.Height), Is.EqualTo((true, true)), "the counter is on the screen");
            Run.Seconds(3);
            // The closing is reported once for the panel, but the landing once for each reward,
            // however many icons flew for it.
            Assert.That((closed, landed, All<RewardFlyItem>().Count, IsSeen("RewardsPanel")), Is.EqualTo((1, rewards, 0, false)));
        }
    }

    /// <summary>
    /// The second rewards arrive once just after the first panel has been opened, and once when its
    /// box has been standing shut for a while.
    /// </summary>
    [TestCase(0.1)]
    [TestCase(2)]
    public void RewardsThatComeWhileOthersAreShownGetTheirOwnPanel(double after)
    {
        EnterScene("city");
        Open(2, hasBox: true);
        Run.Seconds(after);
        Open(3, hasBox: false);
        Run.Seconds(3);
        // Without a tap the first panel has closed and its 2 rewards have landed; the 3 icons are
        // those of the second. After the tap below the sums are 2 panels and 2 + 3 = 5 rewards.
        Assert.That((closed, landed, All<RewardItem>().Count, Global.Instance!.IsHaveRewardPanel()), Is.EqualTo((1, 2, 3, true)));
        TapAnywhere();
        Run.Seconds(3);
        Assert.That((closed, landed, MultiPanelCtrl.Instance.IsNeedAddQueue()), Is.EqualTo((2, 5, false)));
    }

    [TestCase("")]
    [TestCase("counts=1 2")]
    [TestCase("ids=100401 100402; counts=1 2; showBox")]
    public void BadParametersCloseThePanel(string told)
    {
        PanelStand.Enter(Run);
        PanelStand.Open("RewardsPanel", told);
        Run.Seconds(1);
        // Besides the panel being gone, nothing of it may stay behind in MoveableDict.
        Assert.That((IsSeen("RewardsPanel"), TouchEventsManager.MoveableDict.Count), Is.EqualTo((false, 0)));
    }

    /// <summary>
    /// The button offers a key first, then a video, then diamonds. Fifteen diamonds are just
    /// enough; with 14 and nothing else there is no button.
    /// </summary>
    [TestCase(3, true, 999, "Prop")]
    [TestCase(0, true, 999, "Ads")]
    [TestCase(0, false, 15, "Diamonds")]
    [TestCase(0, false, 14, null)]
    public void AChestOpensOnceMoreForAKeyAVideoOrDiamonds(int keys, bool hasVideo, int diamonds, string? way)
    {
        PanelStand.Enter(Run);
        var chest = AssetsManager.LoadInstance("Assets/CommonPanel/Prefab/MallIcons/ShopChest_1.prefab", World.Find("UICanvas/Bottom"))!.Get<AdsChestItem>()!;
        (chest.PropID, chest.ChestGroup, HouseAds.SoldOut) = (MoreChance, 1, !hasVideo);
        PropManager.AddProp(MoreChance, keys, false);
        PlayerRuntimeData.PlayerDiamons(diamonds, false, EExpendTargetType.Undefined, 0, 0);
        // The button is set up while the box is still shut, and must stay hidden until the box has
        // been opened.
        Open(2, hasBox: true).SetOneMoreBtn(chest);
        Run.Seconds(1.3);
        Assert.That(IsSeen("OneMore"), Is.False);
        TapAnywhere();
        Run.Seconds(0.5);
        // SingleOrDefault throws if two faces are seen together and gives null if none is, so this
        // also checks that the faces exclude each other.
        Assert.That(new[] { "Prop", "Ads", "Diamonds" }.SingleOrDefault(face => IsSeen("OneMore/" + face)), Is.EqualTo(way));
        if (way is null)
            return;
        Run.Tap("OneMore");
        Run.Seconds(1);
        // The old panel closes in either case. Without a video the next rewards are on the screen
        // a second later; with one the video plays first, even in the case where the face showed a
        // key.
        Assert.That((closed, IsSeen("RewardsPanel"), AdScreen.IsPlaying), Is.EqualTo((1, !hasVideo, hasVideo)), "a free chest takes a video before a key");
    }

    [Test]
    public void AMasteredRestaurantGivesItsGiftOnceAndTheMapGoesOnAfterIt()
    {
        EnterScene("city");
        var diamonds = Diamonds;
        CongratulatePassedLevel.Award(1);
        // The award is in the player's account at once, while the counter goes on with the old
        // number until the icons arrive.
        Assert.That((Diamonds - diamonds, PlayerInfoPanel.SeenDiamonds), Is.EqualTo((5, diamonds)), "saved, and not yet counted");
        UIManager.OpenPanel("CongratulatePassedLevel");
        Run.Seconds(0.8);
        TapAnywhere();
        // At 0.8 seconds a tap is still ignored; at 1.8 seconds the same tap leads on to the
        // rewards.
        Assert.That(IsSeen("RewardsPanel"), Is.False, "too early");
        Run.Seconds(1);
        TapAnywhere();
        Run.Seconds(1.5);
        Assert.That(All<RewardItem>().Select(icon => (icon.PropID, icon.Count)), Is.EqualTo(new[] { (DiamondProp, 5), (100502, 1) }));
        Assert.That(World.First<PlayerInfoPanel>()!.DiamonsTxt!.Text, Is.EqualTo($"{diamonds}"), "before it flies in");
        TapAnywhere();
        Run.Seconds(3);
        // The 5 diamonds are not paid a second time by the flight, the endless energy is in use,
        // and the restaurant to be congratulated is reset to 0, so the gift cannot be given again.
        Assert.That((Diamonds - diamonds, PropManager.IsUseSuperHeart, PlayerRuntimeData.sCongratulateRestaurant), Is.EqualTo((5, true, 0)));
        Assert.That(World.First<PlayerInfoPanel>()!.DiamonsTxt!.Text, Is.EqualTo($"{Diamonds}"));
        Assert.That((MultiPanelCtrl.Instance.IsNeedAddQueue(), TouchEventsManager.MoveableDict.Count), Is.EqualTo((false, 0)));
    }
}
