/*
 * Runs the prize wheel of one checkpoint. Open picks the free or the ad prizes by the spins
 * already recorded, and OnStopBtnClick draws, records and grants a prize before the animation
 * starts. When that ends, OnGetReward either closes the panel or exchanges the prizes for those of
 * the ad spin, which a watched ad then releases. Closed is invoked once the panel has shrunk away,
 * so that the owner can show its own content again.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>The wheel of a checkpoint: one free spin, then one for an ad, with prizes of its own.</summary>
public sealed class RSTurntablePanel : Component
{
    const AdPlacement Placement = AdPlacement.RewardedVideoChallengeJackpot;
    const int Lesson = 4032;

    // From the template
    public PrizeWheel Wheel = null!;
    public Button _stopButton = null!, _watchAdsButton = null!, _closeButton = null!;

    public System.Action? Closed;

    /// <summary>
    /// Its order is that of the wheel's slots: the index that PrizeDraw returns is used for the
    /// prize and for the slot to stop at.
    /// </summary>
    List<ChallengeRewardItem> _rewardPool = [];
    LevelInfo? _selectLvlInfo;
    bool isSpinning, isForAd;

    static RestaurantChallengeActivity Challenge => RestaurantChallengeActivity.Instance;

    public override void OnCreate()
    {
        _stopButton.Click.Add(OnStopBtnClick);
        _watchAdsButton.Click.Add(OnWatchAdsBtnClick);
        _closeButton.Click.Add(Close);
    }

    public void Open(LevelInfo li)
    {
        _selectLvlInfo = li;
        Challenge.OnShowRestaurantChallengePanel();
        Object.Shown = true;
        Object.LocalScale = Vector3.Zero;
        Object.ScaleTo(1, 0.4).Ease(Ease.OutBack);
        isSpinning = false;
        // One recorded spin means that the free one is gone, so the panel opens with the ad prizes
        // and the watch and close buttons.
        isForAd = Challenge.GetCheckPointState(li.lvl) > 0;
        Wheel.Rest();
        Take(isForAd);
        Wheel.Fill(Prizes);
        ShowButtons(canSpin: !isForAd);
        DataAnalysis.RecordAdPlacementImpression(Placement, AdType.REWARDED_VIDEO);
        if (!isForAd)
            GuidedSteps.Give(Lesson);
    }

    List<Goods> Prizes => _rewardPool.ConvertAll(static prize => new Goods(prize.itemId, prize.num));

    /// <summary>
    /// The table's flag is true for the free spin, hence the negation. Without an entry the pool is
    /// empty, and OnStopBtnClick does nothing.
    /// </summary>
    void Take(bool forAd) =>
        _rewardPool = CDManager.Data<RestaurantChallengeJackpotInfoTable>().GetJackpotRewadsById(_selectLvlInfo!.checkPointReward, !forAd) ?? [];

    void ShowButtons(bool canSpin)
    {
        // Stop and close are never shown together: a spin that is ready has to be taken before the
        // panel can be left by its buttons.
        _stopButton.Object.Shown = canSpin;
        _watchAdsButton.Object.Shown = _closeButton.Object.Shown = !canSpin;
        _stopButton.Usable = _watchAdsButton.Usable = _closeButton.Usable = true;
        Wheel.Lamps.Play(LampPlay.Neighbours, 1.2);
        if (canSpin)
            Wheel.Idle(secondsPerTurn: 6);
    }

    // The prize is the player's before the wheel turns: whoever leaves now has it, and has had the spin.
    public void OnStopBtnClick()
    {
        if (isSpinning || _rewardPool.Count == 0)
            return;
        isSpinning = true;
        _stopButton.Usable = _closeButton.Usable = false;
        var slot = PrizeDraw.Draw(_rewardPool, static prize => prize.wt);
        var prize = Prizes[slot];
        PlayerRuntimeData.SetChallengeCheckPoint(_selectLvlInfo!.lvl);
        Gift.Grant([prize]);
        // Comes after the spin is recorded, as the red dot is worked out from the recorded counts.
        Challenge.NotifyChallengeTurntableState();
        Wheel.Lamps.Play(LampPlay.Chase);
        Wheel.SpinTo(slot, () => Wheel.ShowWon(slot, () => OnGetReward(slot, prize)));
    }

    void OnGetReward(int slot, Goods prize)
    {
        isSpinning = false;
        AnimationHelp.ShowSingleItemFlyAnim(prize.Id, prize.Count, Wheel.Slots[slot], null);
        // After the ad spin, or when no ad is ready, nothing is left to offer and the panel closes
        // after a second.
        if (isForAd || !AdsManager.IsRewardedAdReady(Placement))
            After(1, Close);
        else
            After(1, BecomeAdWheel);
    }

    void BecomeAdWheel()
    {
        isForAd = true;
        Take(forAd: true);
        // The buttons change only when the new prizes are in place; until then the stop button
        // stays unusable from the spin before.
        Wheel.Exchange(Prizes, done: () => ShowButtons(canSpin: false));
    }

    // The spin for an ad

    public void OnWatchAdsBtnClick() => AdOffer.WatchSoon(this, Placement, _watchAdsButton, OnRewardedAdCompleted, Close);

    public void OnRewardedAdCompleted()
    {
        // The ad may end after this panel is gone, so it is checked before its buttons are
        // touched.
        if (this.Live() is not null)
            ShowButtons(canSpin: true);
    }

    /// <summary>A spin that is there waits to be taken.</summary>
    public void OnBackKey()
    {
        if (_closeButton.IsActive)
            _closeButton.Press();
    }

    public void Close()
    {
        // A turning wheel cannot be closed, and a panel that is already hidden does not invoke
        // Closed again.
        if (this.Live() is null || isSpinning || !Object.Shown)
            return;
        CancelAll();
        // The panel stays shown until the tween ends, so the buttons are disabled to keep a second
        // press from closing it twice.
        _closeButton.Usable = _watchAdsButton.Usable = false;
        Object.ScaleTo(0, 0.4).Ease(Ease.InBack).OnDone(() =>
        {
            Wheel.Rest();
            Object.Shown = false;
            Closed?.Invoke();
        });
    }
}
