/*
 * Offers a gift for an advertisement on a sign beside the panel. InitAds decides whether there is
 * one and leaves the sign up out of the way, LowerAdLabel brings it down and switches its button
 * on, and RaiseAdLabel takes it back once the gift has been shown. The latter two do nothing
 * unless InitAds has set canShowAd.
 */
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.AdvertisingData;

namespace Tobrellan.Game;

// A sign hangs beside the panel: a small gift for an advertisement.
public partial class GameFailPanel
{
    const AdPlacement Place = AdPlacement.RewardedVideoGameFail;
    const float AdStartPosY = 1200, AdEndPosY = 555;

    // From the template
    public SceneObject adLabelTrans = null!;
    public Button adBtn = null!;
    public NormalItem AdGift = null!;

    public bool canShowAd;

    int restaurant;

    void InitAds()
    {
        // Kept, so the reward is booked for the restaurant the offer was made for.
        restaurant = GameModeBase.ShopType;
        var ads = AdvertisingData.Instance;
        var mayOffer = ads.CheckNeedShowAdsNodeByRestaurantID(restaurant, EAdsRewardType.EART_Failed) && AdsManager.IsRewardedAdReady(Place);
        var rewards = mayOffer ? ads.GetADSReward(restaurant, EAdsRewardType.EART_Failed, 0) : [];
        adLabelTrans.Shown = canShowAd = rewards.Count > 0;
        adLabelTrans.LocalPosition = new(adLabelTrans.LocalPosition.X, AdStartPosY, 0);
        // Stays off until the sign has come down.
        adBtn.Enabled = false;
        if (!canShowAd)
            return;
        // The sign shows the first gift only; OnRewardedAdCompleted hands out the whole list.
        AdGift.FillInfo(rewards[0].itemID, rewards[0].itemCount, false);
        adBtn.Click.Add(() => OnAdsBtnClick(rewards));
        DataAnalysis.RecordAdPlacementImpression(Place, AdType.REWARDED_VIDEO);
    }

    void LowerAdLabel()
    {
        if (!canShowAd)
            return;
        adLabelTrans.MoveLocalYTo(AdEndPosY, 0.5).Ease(Ease.OutBack).OnDone(() =>
        {
            adBtn.Enabled = true;
            BeginnerGuideManager.Instance.CheckTutorial(ConfigureTable.TriggerType.Replay, null, adLabelTrans);
        });
    }

    void RaiseAdLabel()
    {
        if (!canShowAd || adLabelTrans.Live() is not { } label)
            return;
        adBtn.Enabled = false;
        // A sign still on its way down would switch the button on again at its end.
        Tweens.Kill(label);
        label.MoveLocalYTo(AdStartPosY, 0.5).Ease(Ease.InBack);
    }

    public void OnAdsBtnClick(List<RewardInfo> rewards) => AdOffer.Watch(Place, adBtn, () => OnRewardedAdCompleted(rewards), () => OnRewardedAdSkipped(rewards));

    public void OnRewardedAdCompleted(List<RewardInfo> rewards)
    {
        // The gifts are given before the check for a live panel, so a player who has watched gets
        // them even if the panel is gone; only the display is skipped.
        foreach (var (item, count) in rewards)
        {
            if (item == constGoldLanID)
                AdvertisingData.Instance.GetReward(EAdsRewardType.EART_Failed, restaurant, count);
            PropManager.AddProp(item, count, false);
        }
        if (this.Live() is null)
            return;
        LevelSelectFillinfo.RefreshLevelItemList();
        After(0.3, () => AnimationHelp.ShowRewardsPanelAnim(rewards.ConvertAll(static gift => gift.itemID), rewards.ConvertAll(static gift => gift.itemCount), RaiseAdLabel, null));
    }

    public void OnRewardedAdSkipped(List<RewardInfo> rewards) => adBtn.Live()?.Usable = false;
}
