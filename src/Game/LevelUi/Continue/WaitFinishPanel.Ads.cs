using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// Going on for an advertisement: once in a run of the game, once a day.
public partial class WaitFinishPanel
{
    const AdPlacement Place = AdPlacement.RewardedVideoGameWaitfinish;

    static bool MayWatch =>
        PlayerRuntimeData.WaitFinishPanelAdWatchedNum < WatchAdsMaxNum
        && AdvertisingData.Instance.CheckNeedShowAdsNodeByRestaurantID(GameModeBase.ShopType, AdvertisingData.EAdsRewardType.EART_WaitFinish)
        && AdsManager.IsRewardedAdReady(Place)
        && !PlayerRuntimeData.GetSpecialDoneFlag(SthSpecialDoneFlag.SSDF_NoAds);

    void ShowAdButton()
    {
        AdButton.Click.Clear();
        AdButton.Object.Shown = MayWatch;
        if (!AdButton.Object.Shown)
            return;
        AdButton.Click.Add(() => AdOffer.Watch(Place, AdButton, OnRewardedAdCompleted, OnRewardedAdSkipped));
        DataAnalysis.RecordAdPlacementImpression(Place, AdType.REWARDED_VIDEO);
    }

    public void OnRewardedAdCompleted()
    {
        // The day's turn is used up only by an advertisement that has brought something.
        if (this.Live() is null || !OnUseItemClick(true))
            return;
        PlayerRuntimeData.WaitFinishPanelAdWatchedNum++;
        AdvertisingData.Instance.ReFreshLastUseWaitFinishDate();
    }

    public void OnRewardedAdSkipped() => AdButton.Live()?.Usable = false;
}
