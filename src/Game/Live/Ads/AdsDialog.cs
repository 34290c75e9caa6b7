/*
 * Offers a video for diamonds and pays them out. The button starts the video through AdOffer; when
 * it was watched, the diamonds are booked and saved, and a moment later the dialog closes and the
 * rewards panel appears. A skipped video only leaves a line in the log.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>Diamonds for a video: most for the day's first.</summary>
public class AdsDialog : TopPanel
{
    const AdPlacement Placement = AdPlacement.RewardedVideoCloseStore;

    public Button mConfirmBtn = null!;   // from the template

    public override void Init()
    {
        base.Init();
        mConfirmBtn.Click.Add(OnClickWatchBtn);
    }

    protected override void Fill()
    {
        mConfirmBtn.Usable = true;
        DataAnalysis.RecordAdPlacementImpression(Placement, AdType.REWARDED_VIDEO);
    }

    public void OnClickWatchBtn()
    {
        VoiceManager.PlayTouch(true);
        // The waiting time is reset only if the offer was taken up and an advertisement is really
        // on the screen.
        if (AdOffer.Watch(Placement, mConfirmBtn, OnRewardedAdCompleted, OnRewardedAdSkipped) && AdScreen.IsPlaying)
            PlayerRuntimeData.ReSetWatchAdsActCdTime();
    }

    public void OnRewardedAdCompleted()
    {
        // Asked once and passed on, so the panel shows the very amount that was booked.
        var count = PlayerRuntimeData.GetWatchAdsGetReward(WatchAdsType.NormalWatch);
        PlayerRuntimeData.PlayerDiamons(count, true, EExpendTargetType.Undefined, 0, 0);
        PlayerRuntimeData.Save();
        this.Live()?.After(0.3, () => GetRewardAni(count));
    }

    public void OnRewardedAdSkipped() => Log.Info("The video was skipped: no gift");

    public void GetRewardAni(int count)
    {
        Close();
        Log.Info("The video's gift follows");
        WatchAdsRewardsPanel.Show((int)EProp.EP_PropDiamonds, count);
    }
}
