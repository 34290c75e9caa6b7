/*
 * Chooses which of three buttons offers a new deal, and handles their clicks. RefreshButtonState
 * shows the free one until the second lesson is finished, then the video button, or the diamond
 * button if no video can be offered. Each paid path first lets the data manager take its price and
 * then calls RefreshCardBag, which deals. IsBusy blocks the buttons meanwhile, and must be false
 * again before RefreshCardBag is called.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// What a new deal costs: nothing the first time, then a video, or diamonds where none is ready.
public sealed partial class ActivityFlipCardMain
{
    const AdPlacement Place = AdPlacement.RewardedVideoFlipCard;
    const int NewDealText = 212802, LoadingText = 200008;
    const int MostWait = 30;

    // From the template
    public Button guildBtn = null!, diamBtn = null!, videoBtn = null!;
    public Label diamCountText = null!, videoCountText = null!;

    bool lastIsShowRewardedAd;   // the button stays while the next video loads
    Routine? waiting;

    void RefreshButtonState(bool isFirst)
    {
        // Opening the table for the first time forgets an earlier video, so without a ready one
        // diamonds are offered at once.
        lastIsShowRewardedAd &= !isFirst;
        var isFree = !PlayerRuntimeData.IsOptionalBegginerGuideFinished(TutorialId2);
        guildBtn.Object.Shown = isFree;
        videoBtn.Object.Shown = diamBtn.Object.Shown = false;
        if (!isFree && !RefreshVideoButtonState())
            ShowDiamButton();
    }

    /// <summary>
    /// False means that no video is ready and none was just started, and the caller falls back to
    /// diamonds.
    /// </summary>
    bool RefreshVideoButtonState()
    {
        var isReady = AdsManager.IsRewardedAdReady(Place);
        RefreshVideoButtonUI(isReady);
        if (!isReady && !lastIsShowRewardedAd)
            return false;
        videoBtn.Object.Shown = true;
        // An older wait would otherwise run on and could swap the buttons later.
        Stop(waiting);
        if (!isReady)
            waiting = Run(WaitVideoReady());
        return true;
    }

    void RefreshVideoButtonUI(bool isReady)
    {
        var (need, left) = (Cards.GetVideoNeedCount(), Cards.GetVideoLeftCount());
        // With three needed and two left this reads (1/3). One needed video shows no count.
        var count = need != 1 && left > 0 ? $" ({need - left}/{need})" : "";
        videoCountText.Text = LanguageManager.Instance.GetText(isReady ? NewDealText : LoadingText) + (isReady ? count : "");
        Common.SetTargetGray(videoBtn.Object, !isReady, true);
    }

    /// <summary>
    /// Asks once a second, at most 30 times, then gives up and offers diamonds.
    /// </summary>
    IEnumerator<Wait> WaitVideoReady()
    {
        for (var second = 0; second < MostWait; second++)
        {
            yield return Wait.Seconds(1);
            if (!AdsManager.IsRewardedAdReady(Place))
                continue;
            RefreshVideoButtonUI(true);
            yield break;
        }
        videoBtn.Object.Shown = false;
        ShowDiamButton();
    }

    void ShowDiamButton()
    {
        diamBtn.Object.Shown = true;
        RefreshDiamButtonUI();
    }

    void RefreshDiamButtonUI()
    {
        diamCountText.Text = $"{Cards.GetDiamSpendCount()}";
        diamCountText.Tint = PlayerRuntimeData.PlayerDiamons() < Cards.GetDiamSpendCount() ? Global.NotEnoughMoney() : Color.White;
    }

    void GuildButtonAction()
    {
        if (IsBusy)
            return;
        VoiceManager.PlayTouch(true);
        RefreshCardBag();
    }

    void DiamButtonAction()
    {
        if (IsBusy)
            return;
        VoiceManager.PlayTouch(true);
        if (CommonDefine.Common.RefuseAfterEnd(Cards.GetLeftTime() > 0))
            return;
        if (PlayerRuntimeData.PlayerDiamons() >= Cards.GetDiamSpendCount())
        {
            lastIsShowRewardedAd = false;
            Cards.UserRefreshByDiam();
            RefreshCardBag();
            return;
        }
        DataAnalysis.RecordShopEntered(EShopEnterSource.None, "GAME_STORE");
        UIManager.OpenPanel("ShopPanel");
        if (UIManager.GetExistencePanelByName<ShopPanel>("ShopPanel") is not { } shop)
            return;
        // Diamonds may have been bought, so the price gets its colour anew when the shop closes.
        shop.SetCloseCallBack(RefreshDiamButtonUI);
        shop.Object.ToFront();
    }

    void VideoButtonAction()
    {
        if (IsBusy || !AdOffer.Watch(Place, null, Watched, Skipped))
            return;
        IsBusy = lastIsShowRewardedAd = true;
    }

    void Watched()
    {
        Cards.UserWatchVideo();
        // Read before UserRefreshByVideo, which sets the count of watched videos back to 0.
        var isPaid = Cards.GetVideoLeftCount() < 1;
        if (isPaid)
            Cards.UserRefreshByVideo();
        // Also after a full view: it clears IsBusy, without which RefreshCardBag would return at
        // once.
        Skipped();
        if (isPaid && this.Live() is { Object.ShownInTree: true })
            RefreshCardBag();
        else if (isPaid)
            Cards.RefreshRewardList();
    }

    void Skipped()
    {
        // A closed table needs nothing here, as Close has already cleared IsBusy.
        if (this.Live() is not { Object.ShownInTree: true })
            return;
        IsBusy = false;
        RefreshVideoButtonState();
    }
}
