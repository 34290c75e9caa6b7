/*
 * Reports the life of an ad: offered, shown, ended and paid for. Ad builds the three values that
 * the first three share, and the provider's name depends on whether the ad starts or ends. Offers
 * and shows go out through SendToAll, the end through AppsflyerLogEvent alone, and revenue through
 * Send under one of two event names.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

public static partial class DataAnalysis
{
    // The reports name the providers so, whoever showed the ad.
    const string ProviderAtStart = "Appodeal", ProviderAtEnd = "IronSource";
    const int AdsForGold = 5;

    public static void RecordAdPlacementImpression(AdPlacement adPlacement, AdType adType) =>
        SendToAll("adPlacementImpression", Ad(adPlacement, ProviderAtStart, adType));

    public static void RecordAdShow(AdPlacement adPlacement, AdType adType)
    {
        // Only the placement for coins adds the four values of GoldAd.
        SendToAll("adShow", [.. Ad(adPlacement, ProviderAtStart, adType), .. adPlacement == AdPlacement.RewardedVideoGetCoins ? GoldAd() : []]);
        // The counter moves for rewarded videos only, as the first condition cuts off the rest.
        // The milestone goes out when it reaches exactly 2 and not again at 3.
        if (adType == AdType.REWARDED_VIDEO && ++RewardedVideoTimes == 2)
            Milestone("af_rewarded_video_watched_twice");
    }

    public static void RecordADShowEnd(AdPlacement adPlacement, AdType adType) => AppsflyerLogEvent(new("adShowEnd", Ad(adPlacement, ProviderAtEnd, adType)));

    public static void RecordAdRevenue(string adPlatform, string adSource, string adUnitName, string adFormat, string currency, double revenue) =>
        SendRevenue("custom_ad_impression", adPlatform, adSource, adUnitName, adFormat, currency, revenue);

    public static void RecordAdImpression(string adPlatform, string adSource, string adUnitName, string adFormat, string currency, double revenue) =>
        SendRevenue("ad_impression", adPlatform, adSource, adUnitName, adFormat, currency, revenue);

    static void SendRevenue(string name, string adPlatform, string adSource, string adUnitName, string adFormat, string currency, double revenue) => Send(
        name,
        ("ad_platform", adPlatform), ("ad_source", adSource), ("ad_unit_name", adUnitName), ("ad_format", adFormat), ("currency", currency), ("value", revenue));

    /// <summary>
    /// Placement and type are sent as the names of their enum members, so renaming a member changes
    /// the reports.
    /// </summary>
    static (string, object?)[] Ad(AdPlacement place, string provider, AdType type) => [("adPlacementName", $"{place}"), ("adProvider", provider), ("adType", $"{type}")];

    /// <summary>
    /// Works without an activity too: progress then counts as 0, which leaves 5 ads to go, and the
    /// device is 0. With a progress of 2, adClickremain is 3.
    /// </summary>
    static (string, object?)[] GoldAd()
    {
        var offer = PlayerRuntimeData.GetWatchAdsActivityData();
        return
        [
            ("adClickTimes", WatchAdsGetGoldActivity.Instance.Consecutive),
            ("adClickremain", AdsForGold - (offer?.AdsProgress ?? 0)),
            ("userRegion", CDManager.Data<MachineInfoTable>().GetDeviceCity(offer?.TargetDevice ?? 0)),
            ("userLastPlayedMissionID", $"{PlayerRuntimeData.PlayerLastFailedLevel()}"),
        ];
    }
}
