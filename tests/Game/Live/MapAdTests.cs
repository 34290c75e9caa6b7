/*
 * Plays through the places where the city map offers or forces videos: pops, drifting bubbles, the
 * six-share gold offer, the plus beside the gold, and interstitials between scenes. Tests put the
 * player on the map with PlayerStand, press the real controls, let AdScreen run or cut it off, and
 * compare the balance, the panels or the count of offers left. City and the save data outlive a
 * single step, so waiting times add up across calls of ComeBack within a test.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Live;

public class MapAdTests : MapTest
{
    static int Pops => City.LiveAdPopsGoList.Count;
    static int Bubbles => City.adsBubbleCtr!.AdsBubbleDic.Count;
    static Button FirstPop => City.LiveAdPopsGoList[0].Get<Button>()!;

    /// <summary>
    /// Moves the clock and enters the map anew, so the offers are counted on a freshly built map.
    /// Zero minutes only rebuilds it.
    /// </summary>
    void ComeBack(int minutes)
    {
        Run.Travel(TimeSpan.FromMinutes(minutes));
        EnterMap();
        Run.Seconds(1);
    }

    /// <summary>
    /// Takes the first pop in the list, sits through the video and closes the rewards panel. The
    /// panel must exist by then, or the test fails here.
    /// </summary>
    void Claim()
    {
        FirstPop.Press();
        Run.Seconds(AdScreen.Seconds + 2);
        UIManager.GetExistencePanelByName<WatchAdsRewardsPanel>("WatchAdsRewardsPanel")!.Close();
        Run.Seconds(2);
    }

    /// <summary>
    /// Stores the first watched video as already done, so the question about reminders does not
    /// open over the panels under test.
    /// </summary>
    [SetUp]
    public void NoQuestionAboutReminders() => Prefs.Set("EGNT_EGNT_FirstWatchAD", 1);

    [Test]
    public void EachPopPaysOnceAndComesBackAnHourAfterItsOwnClaim()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        var prize = AdPopsList.m_AdPopsInfoList[0];
        var before = Owned(prize.propId);
        Claim();
        // The second half guards against a prize of zero, with which the first half would prove
        // nothing.
        Assert.That((Owned(prize.propId) - before, prize.num > 0), Is.EqualTo((prize.num, true)));

        ComeBack(minutes: 30);
        Claim();
        Claim();
        ComeBack(minutes: 0);
        Assert.That(Pops, Is.Zero);

        // The first pop was claimed 61 minutes ago and is back; the other two were claimed 31
        // minutes ago and still rest.
        ComeBack(minutes: 31);
        Assert.That(Pops, Is.EqualTo(1));
        Claim();
        ComeBack(minutes: 0);
        Assert.That(Pops, Is.Zero);
        // The pop claimed again just now and the two older ones have all passed the hour.
        ComeBack(minutes: 61);
        Assert.That(Pops, Is.EqualTo(3));
    }

    /// <summary>
    /// A cut-off or failed video leaves all three pops, while a double press uses one up without
    /// paying.
    /// </summary>
    [TestCase("close early", 3)]
    [TestCase("fail", 3)]
    [TestCase("double click", 2)]
    public void APopThatIsNotWatchedPaysNothing(string what, int popsNextTime)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        var prize = AdPopsList.m_AdPopsInfoList[0].propId;
        var before = Owned(prize);
        HouseAds.IsBroken = what == "fail";
        FirstPop.Press();
        if (what == "double click")
            FirstPop.Press();
        Run.Seconds(1);
        AdScreen.Skip();
        Run.Seconds(AdScreen.Seconds);
        ComeBack(minutes: 0);
        Assert.That((Owned(prize), Pops), Is.EqualTo((before, popsNextTime)));
    }

    // The newest city has the gold of gifts. In an older one the player must see it arrive all the same.
    [Test]
    public void GoldForVideosArrivesInSightOfAnOlderCityAndItsUpgradeWaitsInTheNewest()
    {
        const int newest = 2, gold = 100402;
        PlayerStand.Start(Run, reached: 41);
        PlayerRuntimeData.EnableWorldMapCity(newest);
        PlayerStand.Reach(5, newest);
        // With no gold to begin with, the final balance can be compared directly with the promised
        // total.
        PlayerRuntimeData.PlayerGolds(0, false, newest, EExpendTargetType.Undefined, 0, 0);
        // The map shows city 1 although city 2 is the newest, so the gold goes to a city that is
        // not in sight.
        PlayerRuntimeData.PlayerSelectedWorld = 1;
        EnterMap();
        Run.Until(() => MapIsFree, 30, "the map");
        var offer = WatchAdsGetGoldActivity.Instance;
        offer.ActivatedWatchAdsActivity();
        Assert.That(offer.CheckActivityIsActive());
        // Read before the first video, because the offer is no longer active once its last share
        // is paid.
        var (promised, kitchen) = (offer.TotalGold, CDManager.Data<MachineInfoTable>().GetDeviceRegion(offer.TargetDeviceID));
        UIManager.OpenPanel(WatchAdsGetGoldActivity.ACTIVITY_PANEL_NAME);
        Run.Seconds(2);
        var bar = UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")!;
        // City 1's icon and amount, kept to check that the bar returns to them.
        var own = (bar.GoldsImg!.Sprite, bar.GoldsTxt!.Text);
        for (var share = 1; share <= WatchAdsGetGoldActivity.Shares; share++)
        {
            Run.Tap($"Share{share}/ClaimBtn");
            Run.Until(() => AdScreen.IsPlaying, 3, $"video {share}");
            Run.Until(() => !AdScreen.IsPlaying, 60, "its end");
            Run.Seconds(2.5);
            // While a share arrives, the bar must show the newest city's icon and its growing
            // balance, not those of the city in sight.
            Assert.That((bar.GoldsImg.Sprite, bar.GoldsTxt.Text), Is.EqualTo((LevelIcons.Load($"Common/HudGoldCity_{newest}"), $"{PlayerRuntimeData.GetGoldsOfCity(newest)}")), $"share {share}");
        }
        Assert.That(PlayerRuntimeData.GetGoldsOfCity(newest), Is.EqualTo(promised).And.Positive);
        Run.Seconds(3);
        Assert.That((bar.GoldsImg.Sprite, bar.GoldsTxt.Text), Is.EqualTo(own), "then it shows its own city's again");
        TapWhenItCan($"{WatchAdsGetGoldActivity.ACTIVITY_PANEL_NAME}/BG/CloseBtn");

        AnimationHelp.ShowRewardsPanelAnim([gold], [500], null, null);
        Run.Seconds(2);
        // Gift gold, unlike the offer's, comes as an item, and its icon must be the newest city's.
        Assert.That(World.First<RewardItem>()!.RewardImg.Sprite, Is.SameAs(LevelIcons.Load($"Gold/{newest}")));
        TapAwayRewards("RewardsPanel");

        // Only entering the newest city brings up the upgrade, for the device region noted when
        // the offer was made.
        PlayerRuntimeData.PlayerSelectedWorld = newest;
        EnterMap(Tobrellan.Game.CommonDefine.Common.GetCitySceneName(newest));
        Run.Until(() => IsOpen($"DeviceUpgradePanel_{kitchen}"), 20, "the upgrade that was promised");
    }

    [Test]
    public void ThePlusBesideACitysGoldRaisesThatGold()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        // City 2 needs an entry in the save before its gold can be read and shown to be unchanged.
        PlayerRuntimeData.MakeWorldInfoIfNull(2);
        var (here, newest) = (PlayerRuntimeData.GetGoldsOfCity(1), PlayerRuntimeData.GetGoldsOfCity(2));
        Tap(UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")!.AddGoldsBtn!.Object);
        Run.Seconds(1);
        Run.Tap("FreeCoinsDialog/BG/WatchAdBtn");
        Run.Seconds(AdScreen.Seconds + 2);
        Assert.That((PlayerRuntimeData.GetGoldsOfCity(1) > here, PlayerRuntimeData.GetGoldsOfCity(2)), Is.EqualTo((true, newest)));
    }

    [Test]
    public void EscAtTheEndOfTheLastVideoStillLeadsToThePromisedUpgrade()
    {
        PlayerStand.Start(Run, reached: 22);
        PlayerRuntimeData.PlayerGolds(0, false, 1, EExpendTargetType.Undefined, 0, 0);
        EnterMap();
        Run.Until(() => MapIsFree, 30, "the map");
        var offer = WatchAdsGetGoldActivity.Instance;
        offer.ActivatedWatchAdsActivity();
        // Pays five of the six shares by hand: each adds its gold and moves the index on, which
        // leaves only the last for a real video.
        for (var share = 0; share < WatchAdsGetGoldActivity.Shares - 1; share++)
        {
            PropManager.AddProp(AdvertisingData.constGoldLanID, WatchAdsGetGoldActivity.ShareOf(offer.TotalGold, share), false);
            offer.SetCurAdsIndex();
        }
        UIManager.OpenPanel(WatchAdsGetGoldActivity.ACTIVITY_PANEL_NAME);
        Run.Seconds(2);
        Run.Tap("Share6/ClaimBtn");
        Run.Until(() => AdScreen.IsPlaying, 3, "the video");
        Run.Until(() => !AdScreen.IsPlaying, 60, "its end");
        // Pressed as soon as the video has ended, when the step to the upgrade is still pending.
        Run.Key(Key.Escape);
        Run.Until(() => IsOpen("DeviceUpgradePanel_2"), 10, "the upgrade");
        Assert.That(offer.CheckActivityIsActive(), Is.False);
    }

    [Test]
    public void NoBubbleHidesARestaurantWhileItDrifts()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        // Sixteen samples, five seconds apart, follow the bubbles along their drift.
        for (var seconds = 0; seconds < 80; seconds += 5)
        {
            foreach (var bubble in City.adsBubbleCtr!.AdsBubbleDic.Values.Select(static bubble => bubble.Object))
                foreach (var house in City.buildings.Where(static building => building.IsRestaurant))
                    Assert.That(Vector3.Distance(bubble.LocalPosition, bubble.Parent!.FromWorldPoint(house.Object.Position)), Is.GreaterThan(250), house.Object.Name);
            Run.Seconds(5);
        }
    }

    [Test]
    public void BubblesRestForHalfAnHourAndRunOutForTheDay()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        // After the first round nothing is back at 29 minutes, so the second pass presses nothing,
        // and two more minutes bring three bubbles. Once those are used, even 31 minutes bring
        // none.
        foreach (var (minutes, bubbles) in new[] { (29, 0), (2, 3), (31, 0) })
        {
            // Pressing a bubble can change the dictionary, so the loop walks over a copy.
            foreach (var bubble in City.adsBubbleCtr!.AdsBubbleDic.Values.ToArray())
            {
                bubble.btn.Press();
                Run.Seconds(1);
                Run.Key(Key.Escape);
                Run.Seconds(1);
            }
            ComeBack(minutes);
            Assert.That(Bubbles, Is.EqualTo(bubbles));
        }
    }

    [TestCase(1, false)]
    [TestCase(2, true)]
    public void FromTheSecondCityOnTheFirstWinAndEveryTenthBringAnInterstitial(int city, bool isDue)
    {
        Calendar.UseShipped();
        PlayerStand.EnterMap(Run, "en", 5, city);
        KillAndComeBack();
        Run.Seconds(2);
        Dev.Level.EnterPrepared(Run, 10010031);
        new Dev.LevelBot(Run, 1, 1).Play();
        Run.Seconds(5);
        Global.JumpSceneAsync(PlayerStand.Map, false);
        // Leaving the level leads either to the interstitial or straight to the map; whichever
        // comes first decides the check.
        Run.Until(() => AdScreen.IsPlaying || Scenes.Active.Name == PlayerStand.Map, 10, "the interstitial or the map");
        Assert.That(AdScreen.IsPlaying, Is.EqualTo(isDue));

        // Win 1 was the level played above; these are reported directly. Only win 11, ten after
        // the first, sets the flag again, and in city 1 none does.
        for (var win = 2; win <= 11; win++)
        {
            RemoteConfigManager.Instance.GameComplete();
            Assert.That(Global.Instance.ShowInterstitialAd, Is.EqualTo(isDue && win == 11), $"win {win}");
        }
    }

    [TestCase("cross")]
    [TestCase("wait")]
    public void TheLoadingScreenWaitsForItsInterstitial(string what)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Run.Seconds(5);
        Global.Instance.ShowInterstitialAd = true;
        Global.JumpSceneAsync(PlayerStand.Map, false);
        Run.Until(() => AdScreen.IsPlaying, 10, "the interstitial");
        Run.Seconds(what == "cross" ? 0.2 : 4);
        // Even after four seconds the video is still up, so the loading has not replaced it with
        // the map.
        Assert.That(AdScreen.IsPlaying);
        if (what == "cross")
            Run.Tap("AdScreen(Clone)/CloseBtn");
        Run.Until(() => Scenes.Active.Name == PlayerStand.Map && VoiceManager.musicAudioSource.Live() is { Playing: true, Volume: > 0 }, 4, "the map and its music");
    }
}
