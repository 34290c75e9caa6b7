/*
 * Shows an ordered upgrade on its way and lets the player shorten the wait. ShowDelivery starts a
 * countdown from leftSec, and each RefreshsLeftTime moves the bar and the car. When the time is
 * up, or was bought off, SetShowInstallView closes the panel and leads on to the installing.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// A car brings what was paid. Diamonds or a video make it arrive sooner.
public partial class EnterUpgradePanel
{
    static readonly float[] carStartAndEndPosX = [-377, 377];

    public SceneObject carNode = null!;
    public Slider wayDone = null!;
    public Countdown leftTimeText = null!;
    public Button speedUpByADBtn = null!;
    public Button speedUpByDiamondBtn = null!;
    public Label speedUpDiamondText = null!;

    int maxLeftTime = -1;   // of this upgrade; 0 comes at once
    int leftSec = -1;       // as last read
    int maxUpgradeTime;

    /// <summary>
    /// Rounded up: 601 seconds at a rate of 300 cost 3 diamonds. A rate below 1 counts as 1, which
    /// keeps the division valid.
    /// </summary>
    int speedUpDiamon => (int)Math.Ceiling((double)leftSec / Math.Max(1, CDManager.Data<CityInfoTable>().GetTimeExchangeRate(PlayerRuntimeData.PlayerSelectedWorld, shopID)));

    void ShowDelivery()
    {
        titleText.Text = LanguageManager.Instance.GetText(200706);
        // At least what is left, so the bar never starts below zero. With 7200 in the table and
        // 3600 left after a video, it starts at 1 - 3600 / 7200 = 0.5.
        maxUpgradeTime = Math.Max(leftSec, Wares.DeliverySeconds(slotID, curLevel));
        speedUpByDiamondBtn.Object.Shown = true;
        speedUpByADBtn.Object.Shown = CheckNetwork.Check() && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoUpgradeSpeedUp);
        speedUpByADBtn.Usable = true;
        if (speedUpByADBtn.Object.Shown)
            DataAnalysis.RecordAdPlacementImpression(AdPlacement.RewardedVideoUpgradeSpeedUp, AdType.REWARDED_VIDEO);
        Wares.CountDown(leftTimeText, leftSec, RefreshsLeftTime);
    }

    public void RefreshsLeftTime(double sec)
    {
        speedUpDiamondText.Text = $"{speedUpDiamon}";
        speedUpDiamondText.Tint = ColorOfDiamonds(speedUpDiamon);
        wayDone.Value = (float)Math.Clamp(1 - (sec / maxUpgradeTime), 0, 1);
        carNode.LocalPosition = new(float.Lerp(carStartAndEndPosX[0], carStartAndEndPosX[1], wayDone.Value), carNode.LocalPosition.Y, 0);
        if (sec <= 0)
            SetShowInstallView();
    }

    public void SpeedUpByDiamon()
    {
        if (!IsOpened)   // it is here already
            return;
        var price = speedUpDiamon;
        if (PlayerRuntimeData.PlayerDiamons() < price)
        {
            // Once the shop closes, the time left is read again, as it ran on meanwhile.
            OpenShop(ShowWayToNextLevel);
            return;
        }
        PlayerRuntimeData.SpeedUpSingleRestaurantSlot(slotID);
        TakeDiamonds(price, EExpendTargetType.SpeedUp);
        SetShowInstallView();
    }

    public void OnAdsForSpeedUoBtnClick() => AdOffer.Watch(AdPlacement.RewardedVideoUpgradeSpeedUp, speedUpByADBtn, SpeedUpDeliveryTime);

    /// <summary>Below an hour it is here, else half the time is left.</summary>
    public void SpeedUpDeliveryTime()
    {
        // Before the check, because the video counts even if the panel closed while it ran.
        leftSec = PlayerRuntimeData.SpeedUpSingleRestaurantSlotIsDeliveryLeftSec(slotID);
        if (!IsOpened)   // it came during the video
            return;
        if (leftSec < 0)
            SetShowInstallView();
        else
            ShowDelivery();
    }
}
