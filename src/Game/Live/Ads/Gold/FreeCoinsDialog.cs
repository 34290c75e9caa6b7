/*
 * Asks AdOffer whether the offer is open, reads the reward for the player's region and hangs the
 * click on the button. That same reward list goes through click, video and payment, so what was
 * read at filling is what is paid. InitAds has to run before RefreshInfo, which prints the amount
 * it found.
 */
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.AdvertisingData;

namespace Tobrellan.Game;

/// <summary>Gold for a video, behind the plus of the gold counter.</summary>
public class FreeCoinsDialog : TopPanel
{
    const AdPlacement Placement = AdPlacement.RewardedVideoHUDAddGolds;
    const int infoLanguageID = 200656;

    // From the template
    public Button watchAdBtn = null!;
    public Label infoTxt = null!;

    /// <summary>
    /// Below zero means that no amount has been read yet, and the text stays blank.
    /// </summary>
    int coinsNum = -1;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    protected override void Fill()
    {
        InitAds();
        RefreshInfo();
        DataAnalysis.RecordAdPlacementImpression(Placement, AdType.REWARDED_VIDEO);
    }

    public void InitAds()
    {
        var isOnOffer = AdOffer.IsOpen(EAdsRewardType.EART_Upgrade, Placement);
        // Cleared before the early return, so a refill neither doubles the handler nor leaves one
        // on a grey button.
        watchAdBtn.Click.Clear();
        AdOffer.SetGrey(watchAdBtn, !isOnOffer);
        if (!isOnOffer)
            return;
        var rewards = AdvertisingData.Instance.GetADSReward(PlayerRuntimeData.PlayerMaxRegion(), EAdsRewardType.EART_Upgrade, 0);
        coinsNum = rewards.FindLast(reward => reward.itemID == constGoldLanID).itemCount;
        watchAdBtn.Click.Add(() => OnAdsBtnClick(rewards));
    }

    public void RefreshInfo() => infoTxt.Text = coinsNum < 0 ? "" : string.Format(LanguageManager.Instance.GetText(infoLanguageID), coinsNum);

    public void OnAdsBtnClick(List<RewardInfo> rewards)
    {
        VoiceManager.PlayTouch(true);
        AdOffer.Watch(Placement, watchAdBtn, () => OnRewardedAdCompleted(rewards));
    }

    public void OnRewardedAdCompleted(List<RewardInfo> rewards)
    {
        // Paid before the check for a live dialog, so closing it early costs only the display.
        AdOffer.Pay(rewards, EAdsRewardType.EART_Upgrade, PlayerRuntimeData.PlayerMaxRegion(), PropIcon.OwnGoldCity);
        this.Live()?.After(0.3, () =>
        {
            Close();
            AdOffer.Show(rewards);
        });
    }
}
