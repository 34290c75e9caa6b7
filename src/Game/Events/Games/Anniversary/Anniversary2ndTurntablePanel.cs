/*
 * Runs a prize wheel that is paid for with a rewarded ad. Fill loads the prizes, leaves the wheel
 * idling and shows the ad button; a completed ad swaps in the stop button, and pressing that draws
 * a prize, grants it and spins the wheel to the drawn slot. isSpinning ties these steps together:
 * it refuses a second draw and makes Close return early until the won slot has been shown.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game.Anniversary2nd;

/// <summary>After every fifth win of the anniversary: a spin for an ad. Then it goes back to the city.</summary>
public sealed class Anniversary2ndTurntablePanel : OfferPanel
{
    const AdPlacement Placement = AdPlacement.RewardedVideoSecondAnniversary;
    const int Lesson = 4125;

    // From the template
    public PrizeWheel Wheel = null!;
    public Button _stopButton = null!, _watchAdsButton = null!;

    List<PuzzleRewardItem> _rewardPool = [];
    bool isSpinning;

    protected override bool Bounces => true;

    public override void Init()
    {
        base.Init();
        _stopButton.Click.Add(OnStopBtnClick);
        _watchAdsButton.Click.Add(OnWatchAdsBtnClick);
    }

    protected override void Fill()
    {
        InviteFriendsWindow.ShowCounters();
        Anniversary2ndLogicManager.Instance.ClearVectorCount();
        isSpinning = false;
        _rewardPool = CDManager.Data<PuzzleRewardInfoTable>().GetPuzzleRewardsById(1) ?? [];
        Wheel.Rest();
        Wheel.Fill(_rewardPool.ConvertAll(static prize => new Goods(prize.itemId, prize.num)));
        Wheel.Idle(secondsPerTurn: 6);
        Wheel.Lamps.Play(LampPlay.Neighbours, 1.2);
        ShowButtons(canSpin: false);
        VoiceManager.Play2ndAnniversaryBgMusic(true);
        DataAnalysis.RecordAdPlacementImpression(Placement, AdType.REWARDED_VIDEO);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        GuidedSteps.Give(Lesson);
    }

    void ShowButtons(bool canSpin)
    {
        _stopButton.Object.Shown = canSpin;
        // The close button goes with the ad button, so once the ad is paid for the stop button is
        // the one that remains.
        _watchAdsButton.Object.Shown = CloseBtn!.Object.Shown = !canSpin;
        _stopButton.Usable = _watchAdsButton.Usable = true;
    }

    public void OnWatchAdsBtnClick()
    {
        if (!CommonDefine.Common.OpenCommNetErrorDialog())
            AdOffer.WatchSoon(this, Placement, _watchAdsButton, OnRewardedAdCompleted, Close);
    }

    public void OnRewardedAdCompleted()
    {
        // The ad can end after the panel is gone, and then there are no buttons left to switch.
        if (this.Live() is not null)
            ShowButtons(canSpin: true);
    }

    // The prize is the player's before the wheel turns.
    public void OnStopBtnClick()
    {
        // The pool is empty when the table gave no rewards, and then there is nothing to draw.
        if (isSpinning || _rewardPool.Count == 0)
            return;
        isSpinning = true;
        _stopButton.Usable = false;
        // The slot is an index into _rewardPool. The wheel was filled from the same list in the
        // same order, so the number also names the place where it must stop.
        var slot = PrizeDraw.Draw(_rewardPool, static prize => prize.wt);
        var prize = new Goods(_rewardPool[slot].itemId, _rewardPool[slot].num);
        Gift.Grant([prize]);
        Wheel.Lamps.Play(LampPlay.Chase);
        Wheel.SpinTo(slot, () => Wheel.ShowWon(slot, () =>
        {
            // This must come before the delayed Close, which does nothing while the flag is set.
            isSpinning = false;
            AnimationHelp.ShowSingleItemFlyAnim(prize.Id, prize.Count, Wheel.Slots[slot], null);
            After(1, Close);
        }));
    }

    public override void Close()
    {
        if (this.Live() is null || isSpinning || !IsOpened)
            return;
        CancelAll();
        VoiceManager.Play2ndAnniversaryBgMusic(false);
        base.Close();
    }

    protected override void Clear() => Global.JumpToLastSelectCity(false);
}
