/*
 * Offers to go on for an advertisement. ShowAdButton shows the button while MayWatch holds, and
 * OnRewardedAdCompleted counts the view and continues through OnUseItemClick.
 */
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
        if (adButton is null)
            return;
        // Each opening comes through here, so old handlers go first; a hidden button keeps none.
        adButton.Click.Clear();
        adButton.Object.Shown = MayWatch;
        if (adButton.Object.Shown)
            adButton.Click.Add(WatchAd);
    }

    [Pending]
    void WatchAd()
    {
        if (!CommonDefine.Common.OpenCommNetErrorDialog() && AdsManager.IsRewardedAdReady(Place))
            adButton!.Usable = false;
    }

    public void OnRewardedAdCompleted()
    {
        PlayerRuntimeData.WaitFinishPanelAdWatchedNum++;
        // True is passed on as the force flag of UseProp, so the offered booster is not asked for
        // as a normal use.
        OnUseItemClick(true);
    }

    public void OnRewardedAdSkipped() { }
}
