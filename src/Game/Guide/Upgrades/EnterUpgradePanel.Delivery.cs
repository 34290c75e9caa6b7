using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// A car brings what was paid. Diamonds or a film make it arrive sooner.
public partial class EnterUpgradePanel
{
    const float TrackEnd = 377;

    public SceneObject carNode = null!;
    public Label leftTimeText = null!;
    public Button speedUpByADBtn = null!;
    public Button speedUpByDiamondBtn = null!;
    public Label speedUpDiamondText = null!;

    int maxLeftTime = -1;   // of this upgrade; 0 comes at once
    int leftSec = -1;       // as last read
    Tween? leftTimeTweener;

    int SpeedUpPrice => (int)Math.Ceiling((double)leftSec / Math.Max(1, CDManager.Data<CityInfoTable>().GetTimeExchangeRate(PlayerRuntimeData.PlayerSelectedWorld, shopID)));

    void ShowDelivery()
    {
        titleText.Text = LanguageManager.Instance.GetText(200706);
        leftTimeTweener?.Kill();
        speedUpByDiamondBtn.Object.Shown = true;
        speedUpByADBtn.Object.Shown = CheckNetwork.Check() && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoUpgradeSpeedUp);
        speedUpByADBtn.Usable = true;
        if (speedUpByADBtn.Object.Shown)
            DataAnalysis.RecordAdPlacementImpression(AdPlacement.RewardedVideoUpgradeSpeedUp, AdType.REWARDED_VIDEO);
        RefreshsLeftTime(leftSec);
        if (leftSec > 0)
            leftTimeTweener = CDoTween.Common.OneSecondUpdate(leftSec, 0, leftTimeText.Object, RefreshsLeftTime);
    }

    public void RefreshsLeftTime(double sec)
    {
        speedUpDiamondText.Text = $"{SpeedUpPrice}";
        speedUpDiamondText.Tint = ColorOfDiamonds(SpeedUpPrice);
        leftTimeText.Text = CommonDefine.Common.GetActivityRemainTimeTxt((int)Math.Max(0, sec));
        var way = Math.Clamp(1 - (sec / Math.Max(1, Wares.DeliverySeconds(slotID, curLevel))), 0, 1);
        carNode.LocalPosition = new(-TrackEnd + (float)(way * 2 * TrackEnd), carNode.LocalPosition.Y, 0);
        if (sec <= 0)
            SetShowInstallView();
    }

    public void SpeedUpByDiamon()
    {
        var price = SpeedUpPrice;
        if (PlayerRuntimeData.PlayerDiamons() < price)
        {
            OpenShop(ShowWayToNextLevel);
            return;
        }
        PlayerRuntimeData.SpeedUpSingleRestaurantSlot(slotID);
        PlayerRuntimeData.PlayerDiamons(-price, true, EExpendTargetType.SpeedUp, slotID, 1);
        CountCurrencies();
        SetShowInstallView();
    }

    public void OnAdsForSpeedUoBtnClick()
    {
        if (CommonDefine.Common.OpenCommNetErrorDialog() || !AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoUpgradeSpeedUp))
            return;
        AdsManager.SetRewardAdsHandlers(SpeedUpDeliveryTime, static () => { });
        AdsManager.ShowRewardedAd(AdPlacement.RewardedVideoUpgradeSpeedUp);
    }

    /// <summary>Below an hour it is here, else half the time is left.</summary>
    public void SpeedUpDeliveryTime()
    {
        leftSec = PlayerRuntimeData.SpeedUpSingleRestaurantSlotIsDeliveryLeftSec(slotID);
        if (leftSec < 0)
            SetShowInstallView();
        else
            ShowDelivery();
    }
}
