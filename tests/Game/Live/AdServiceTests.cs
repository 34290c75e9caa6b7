/*
 * Runs rewarded advertisements headlessly, from the choice of ad service by account age through
 * loading, showing and revenue reports. The tests set static switches on HouseAds, let simulated
 * time pass with Run, and then read the callbacks they collected or AnalyticsSink.Events.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GameAds;
using Tobrellan.Tests.Game.Ui;

namespace Tobrellan.Tests.Game.Live;

public class AdServiceTests : PanelTest
{
    const AdPlacement Place = AdPlacement.RewardedVideoGameFail;

    static int Reports(string name) => AnalyticsSink.Events.Count(sent => sent.Name == name);

    /// <summary>
    /// Both ends of the ironSource range are pinned: it starts at midnight on 10/13/2021 and still
    /// includes 02/28/2023 00:00:00. An unreadable date falls to AppLovin.
    /// </summary>
    [TestCase("10/12/2021 23:59:59", "AppLovin")]
    [TestCase("10/13/2021 00:00:00", "ironSource")]
    [TestCase("02/28/2023 00:00:00", "ironSource")]
    [TestCase("02/28/2023 00:00:01", "AppLovin")]
    [TestCase("nonsense", "AppLovin")]
    public void TheAgeOfTheAccountPicksTheServiceAndEitherPaysOnce(string created, string platform)
    {
        var heard = new List<string>();
        void Show() => AdOffer.Watch(Place, null, () => heard.Add("completed"), () => heard.Add("skipped"));
        PlayerRuntimeData.CreateTime = created;
        AdsManager.RefreshAdsService();

        Show();
        // The first video outlasts its length and completes, the second is cut off by Escape after
        // one second, and the third cannot be shown.
        Run.Seconds(AdScreen.Seconds + 1);
        Show();
        Run.Seconds(1);
        Run.Key(Key.Escape);
        Run.Seconds(1);
        HouseAds.IsBroken = true;
        Show();
        Run.Seconds(1);

        Assert.That(heard, Is.EqualTo(new[] { "completed", "skipped", "skipped" }));
        // The broken third attempt answers "skipped" but leaves no impression, hence two entries
        // for three answers.
        Assert.That(AnalyticsSink.Events.Where(sent => sent.Name == "custom_ad_impression").Select(sent => sent["ad_platform"]), Is.EqualTo(new[] { platform, platform }));
    }

    [TestCase(1, true)]
    [TestCase(3, true)]
    [TestCase(20, false)]
    public void AFailedLoadIsTriedAgainButNotForEver(int failures, bool isReady)
    {
        Run.Seconds(5);   // the game's own service has done its loading
        HouseAds.FailingLoads = failures;
        var service = new AppLovinAdsManager();
        Run.Seconds(1.9);
        Assert.That(service.IsRewardedAdReady(Place), Is.False);
        Run.Seconds(20);
        // Loads can succeed from here on, so a service that is still not ready 20 seconds later
        // has given up trying.
        HouseAds.FailingLoads = 0;
        Run.Seconds(20);
        Assert.That(service.IsRewardedAdReady(Place), Is.EqualTo(isReady));
    }

    /// <summary>
    /// The limit itself is excluded: 0.8999 is reported, 0.9 is not.
    /// </summary>
    [TestCase(0.8999, 1)]
    [TestCase(0.9, 0)]
    public void AnUnbelievableRevenueIsNotReported(double revenue, int reports)
    {
        HouseAds.Revenue = revenue;
        AdsManager.ShowRewardedAd(Place);
        Run.Seconds(1);
        Assert.That(new[] { "adRevenue", "ad_impression", "custom_ad_impression" }.Select(Reports), Is.All.EqualTo(reports));
    }

    [TestCase(1000, new[] { 116, 166, 116, 166, 116, 320 })]
    public void GoldIsSplitIntoSixShares(int total, int[] shares) =>
        Assert.That(Enumerable.Range(0, 6).Select(index => WatchAdsGetGoldActivity.ShareOf(total, index)), Is.EqualTo(shares));
}
