/*
 * Shows one share and carries it from the click to the payment. The panel sets amount and state; a
 * click runs the video through AdOffer, and its completion pays the gold, moves the offer's
 * progress on and lets the coins fly. When the flight is over, the callback refreshes the whole
 * panel, which opens the next row.
 */
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>One share of the gold for videos.</summary>
public class WatchAdsGoldItem : Component
{
    const AdPlacement Placement = AdPlacement.RewardedVideoGetCoins;
    const int LoadingText = 200692;
    const double FlightSeconds = 0.8;

    public enum State
    {
        Locked,
        Claimable,
        Taken,
    }

    // From the template
    public SceneObject Mask = null!;
    public SceneObject Lock = null!;
    public Label goldText = null!;
    public Button claimBtn = null!;
    public SceneObject goldIconTrans = null!;

    int gold;
    Action? afterGetGoldAction;

    /// <summary>
    /// Readiness is asked for again every half second, since IAdsManager has no event that tells of
    /// it.
    /// </summary>
    public override void OnShow() => Run(RefreshAdsState());

    public void SetItemData(int gold, State state, Action callback)
    {
        (this.gold, afterGetGoldAction) = (gold, callback);
        SetItemState(state);
    }

    public void SetItemState(State state)
    {
        Mask.Shown = state == State.Taken;
        Lock.Shown = state == State.Locked;
        claimBtn.Object.Shown = state == State.Claimable;
        ShowGold();
        // The old pulse has to end before a new one begins, or repeated refreshes would set
        // several tweens on the same scale.
        Rest();
        if (state == State.Claimable)
            Object.ScaleTo(1.2f, 1.2).OnDone(() => Object.ScaleTo(1.05f, 1.2).Ease(Ease.InOutSine).Loops(0, backAndForth: true));
    }

    public void PlayClaimedAnim()
    {
        claimBtn.Object.Shown = false;
        Mask.Shown = true;
        if (Mask.Child("Flag") is not { } flag)
            return;
        flag.LocalScale = new Vector3(5);
        flag.ScaleTo(1, 0.6).Ease(Ease.Linear).OnDone(static () => VoiceManager.PlayKeyFlyEnd(true));
    }

    public void OnClaimButtonClick()
    {
        VoiceManager.PlayTouch(true);
        AdOffer.Watch(Placement, claimBtn, OnRewardedAdCompleted);
    }

    /// <summary>
    /// Gold and progress are settled before the flight, which is only for show. If the panel was
    /// closed first, its own closing still saw the old progress, say 5 of 6, and did not end the
    /// offer; that is why the closing check is run once more at the end.
    /// </summary>
    public void OnRewardedAdCompleted()
    {
        var offer = WatchAdsGetGoldActivity.Instance;
        PropManager.AddProp(AdvertisingData.constGoldLanID, gold, false);
        offer.SetCurAdsIndex();
        offer.Consecutive++;
        this.Live()?.FlyGold();
        // Esc may close the panel between the video's end and this payment.
        if (UIManager.GetExistencePanelByName<WatchAdsGetGoldPanel>(WatchAdsGetGoldActivity.ACTIVITY_PANEL_NAME) is not { IsOpened: true })
            offer.CheckWhenPanelClose();
    }

    public void AfterGetGolds() => afterGetGoldAction?.Invoke();

    void FlyGold()
    {
        Rest();
        // Hidden at once, so the share cannot be claimed again in the 0.8 seconds before the panel
        // refreshes.
        claimBtn.Object.Shown = false;
        AnimationHelp.ShowSingleItemFlyAnim(AdvertisingData.constGoldLanID, gold, goldIconTrans, null);
        After(FlightSeconds, AfterGetGolds);
    }

    IEnumerator<Wait> RefreshAdsState()
    {
        while (true)
        {
            yield return Wait.Seconds(0.5);
            ShowGold();
        }
    }

    void ShowGold()
    {
        var isReady = AdsManager.IsRewardedAdReady(Placement);
        goldText.Text = isReady ? $"{gold}" : LanguageManager.Instance.GetText(LoadingText);
        // Button and label change together: while the loading text stands there, a click does
        // nothing.
        claimBtn.Usable = isReady;
    }

    void Rest()
    {
        // A killed tween leaves the scale where it happened to be, so it is put back by hand.
        Tweens.Kill(Object);
        Object.LocalScale = Vector3.One;
    }
}
