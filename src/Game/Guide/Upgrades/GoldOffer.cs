using Tobrellan.Game.GameAds;
using static Tobrellan.Game.AdvertisingData;

namespace Tobrellan.Game;

/// <summary>Gold for watching a video, offered where an upgrade is too dear. Both panels about upgrades carry one.</summary>
sealed class GoldOffer(SceneObject label, Button button, Label text)
{
    const AdPlacement Place = AdPlacement.RewardedVideoUpgradeItem;

    /// <summary>Shows the offer when there is one. Its panel hears when it was taken, and later that the gold has been seen.</summary>
    public void Show(int shop, Action taken, Action seen)
    {
        button.Click.Clear();
        label.Shown = AdvertisingData.Instance.CheckNeedShowAdsNodeByRestaurantID(shop, EAdsRewardType.EART_Upgrade) && AdsManager.IsRewardedAdReady(Place);
        if (!label.Shown)
            return;
        var rewards = AdvertisingData.Instance.GetADSReward(shop, EAdsRewardType.EART_Upgrade, 0);
        text.Text = $"+{rewards.Find(reward => reward.itemID == constGoldLanID).itemCount}";
        button.Usable = true;
        button.Click.Add(() => AdOffer.Watch(Place, button, () =>
        {
            AdOffer.Pay(rewards, EAdsRewardType.EART_Upgrade, shop, PropIcon.OwnGoldCity);
            taken();
            Tweens.Call(0.3, () => Present(rewards, seen));
        }));
        DataAnalysis.RecordAdPlacementImpression(Place, AdType.REWARDED_VIDEO);
    }

    static void Present(List<RewardInfo> rewards, Action seen)
    {
        var param = new UIParam();
        param.SetParam("ids", rewards.ConvertAll(reward => reward.itemID));
        param.SetParam("counts", rewards.ConvertAll(reward => reward.itemCount));
        param.SetParam("callback", seen);
        UIManager.OpenPanel("RewardsPanel", param);
    }
}
