/*
 * Sells the missing hearts for diamonds, or gives one for an advertisement, and counts down to the
 * next free one. Open decides whether an advertisement can be offered, which settles the buttons,
 * and OnFrame then keeps time, hearts and price current. Both ways to get hearts end in FlyHearts,
 * which shows the new count and closes the panel when the flight is over. IsAfterWatchAds holds
 * back the frame updates and further clicks meanwhile. The close callback runs only after the
 * closing animation.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Game.GuildSystem;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Hearts are missing: when the next one comes, and how to get them sooner.</summary>
public class EnergyBuyPanel : HeartDialog
{
    public const int DiamondUnitPrice = 10;

    const int AdPauseSeconds = 4 * 3600;
    const int NoHeartText = 204520, MoreHeartsText = 204521, AllHeartsText = 204525, FullText = 200332;
    const int GuildFunc = 13;
    const int Heart = 100403;
    const AdPlacement Place = AdPlacement.RewardedVideoMoreHearts;

    // From the template
    public Label TitleTxt = null!, RecoveryTimeTxt = null!;
    public Button BuyEnergyBtn = null!, LittleBuyEnergyBtn = null!, PlayAdsBtn = null!, GuildBtn = null!;

    public int DemandDiamons = 50;
    public Action? mcloseAction;
    public bool isAdsLoadSucc;     // an advertisement can be offered
    public bool IsAfterWatchAds;   // hearts are on their way to the top bar

    /// <summary>
    /// What the labels show now. Open sets both to -1, which no real count equals, so that the
    /// first update writes everything.
    /// </summary>
    int shownSeconds, shownHearts;

    static int Missing => MostHearts - PlayerRuntimeData.PlayerEnergy();

    /// <summary>
    /// The two buy buttons stand for the same purchase; the small one leaves room for the
    /// advertisement button.
    /// </summary>
    Button ShownBuyBtn => isAdsLoadSucc ? LittleBuyEnergyBtn : BuyEnergyBtn;

    public void SetCloseCallback(Action? action) => mcloseAction = action;

    public override void Init()
    {
        base.Init();
        BuyEnergyBtn.Click.Add(ComfirmBuyEnergyClick);
        LittleBuyEnergyBtn.Click.Add(ComfirmBuyEnergyClick);
        PlayAdsBtn.Click.Add(PlayAdsBtnClick);
        GuildBtn.Click.Add(OnGuildBtnClick);
    }

    public override void Open()
    {
        base.Open();
        IsAfterWatchAds = false;
        (shownSeconds, shownHearts) = (-1, -1);
        PlayOpenAnimation();
        // Must come first: the buttons shown and the label that gets the price both depend on
        // isAdsLoadSucc.
        CheckIfCanWatchAdsForHeart();
        RefreshBtns();
        UpdateRecoveryTime();
    }

    public override void OnFrame()
    {
        // Without the second check the full hearts just bought would close the panel before they
        // have flown.
        if (IsOpened && !IsAfterWatchAds)
            UpdateRecoveryTime();
    }

    /// <summary>A heart that comes while the panel is open lowers the price; the last one closes it.</summary>
    public void UpdateRecoveryTime()
    {
        // Title, hearts and price are redone only when the count changes, not in every frame.
        if (shownHearts != PlayerRuntimeData.PlayerEnergy())
        {
            ShowCount();
            CheckDianoEnought();
        }
        RefreshRecoveryTimeText();
        // Waits for a running animation or advertisement to end; a later frame then closes the
        // panel.
        if (Missing <= 0 && !IsAnimationing && !AdScreen.IsPlaying)
            Close();
    }

    void ShowCount()
    {
        shownHearts = PlayerRuntimeData.PlayerEnergy();
        TitleTxt.Text = LanguageManager.Instance.GetText(shownHearts == 0 ? NoHeartText : Missing > 0 ? MoreHeartsText : AllHeartsText);
        ShowHearts();
    }

    public void RefreshRecoveryTimeText()
    {
        // Called every frame, but the text is built only when the second changes.
        if (shownSeconds == Global.CurrPowerRevTime)
            return;
        shownSeconds = Global.CurrPowerRevTime;
        RecoveryTimeTxt.Text = shownSeconds > 0 ? CommonDefine.Common.GetFormatTimeFromSecond(shownSeconds) : LanguageManager.Instance.GetText(FullText);
    }

    public void CheckIfCanWatchAdsForHeart()
    {
        var passed = (Global.GetLocalTime().Ticks / TimeSpan.TicksPerSecond) - PlayerRuntimeData.GetDoubEnergyBuyPlayAdsTickes();
        isAdsLoadSucc = passed > AdPauseSeconds && AdsManager.IsRewardedAdReady(Place);
        if (isAdsLoadSucc)
            DataAnalysis.RecordAdPlacementImpression(Place, AdType.REWARDED_VIDEO);
    }

    public void RefreshBtns()
    {
        BuyEnergyBtn.Object.Shown = !isAdsLoadSucc;
        LittleBuyEnergyBtn.Object.Shown = PlayAdsBtn.Object.Shown = PlayAdsBtn.Usable = isAdsLoadSucc;
        OnGuildRefresh();
    }

    public void CheckDianoEnought()
    {
        // Three missing hearts cost 30 diamonds. The price is for all of them; there is no buying
        // of single hearts.
        DemandDiamons = Missing * DiamondUnitPrice;
        var price = ShownBuyBtn.Child("Price")!.Get<Label>()!;
        price.Text = DemandDiamons.ToString();
        price.Tint = PlayerRuntimeData.PlayerDiamons() < DemandDiamons ? Global.NotEnoughMoney() : Color.White;
    }

    /// <summary>
    /// Offered only on the map scenes named here, while hearts are missing, the guild panel is not
    /// open and the guild function is unlocked.
    /// </summary>
    public void OnGuildRefresh() => GuildBtn.Object.Shown =
        (Scenes.Active.Name.Contains("City") || Scenes.Active.Name.Contains("ActivityMap")) && Missing > 0
        && !UIManager.CheckPanelOpeningByName("GuildMainPanel")
        && UnOpenFuncManager.IsUnlock(GuildFunc, PlayerRuntimeData.CanSelectWorld(), PlayerRuntimeData.PlayerPassedMaxLevel(1)) == EUnOpenState.Normal;

    public void OnGuildBtnClick()
    {
        VoiceManager.PlayTouch(true);
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        Close();
        GuildManager.Instance.MainPanelOpen(GuildPanelMark.Default);
    }

    // For diamonds

    public void ComfirmBuyEnergyClick()
    {
        // Also stops a second click while bought hearts are flying, which would otherwise pay
        // again.
        if (Missing <= 0 || !IsOpened || IsAfterWatchAds)
            return;
        VoiceManager.PlayTouch(true);
        if (PlayerRuntimeData.PlayerDiamons() < DemandDiamons)
        {
            GoToShop();
            return;
        }
        // Kept before the hearts are booked, since Missing is computed from the current count and
        // the flight needs the old number.
        var count = Missing;
        if (Scenes.Active.Name.StartsWith("GameScene", StringComparison.Ordinal))
            PlayerRuntimeData.IsPlayReduceEnergy = false;
        PlayerRuntimeData.PlayerDiamons(-DemandDiamons, true, EExpendTargetType.Heart, 0, 0);
        PlayerRuntimeData.PlayerEnergy(MostHearts, false);
        Global.BeginJumpNum(RewardType.Diamond);
        FlyHearts(ShownBuyBtn, count);
    }

    void GoToShop()
    {
        Close();
        DataAnalysis.RecordShopEntered(EShopEnterSource.None, "GAME_STORE");
        (UIManager.OpenPanel("ShopPanel") as ShopPanel)?.SetAutoCloseShop(true);
    }

    void FlyHearts(Button from, int count)
    {
        // Set before anything else so that OnFrame leaves the panel alone until the flight ends.
        IsAfterWatchAds = true;
        LimitItemAni.CloseOpenBubble();
        // OnFrame no longer refreshes, so the new count and time are written here.
        ShowCount();
        RefreshRecoveryTimeText();
        AnimationHelp.ShowBoughtHeartFlyToHud(from.Object, Heart, count, () =>
        {
            Global.ChangeHubAddTimeBtnStatus(false);
            // Close clears the flag. If the player closed the panel during the flight, this late
            // callback must not close it once more.
            if (IsAfterWatchAds)
                this.Live()?.Close();
        });
    }

    // For an advertisement

    public void PlayAdsBtnClick()
    {
        LimitItemAni.CloseOpenBubble();
        if (IsOpened && !IsAfterWatchAds)
            AdOffer.Watch(Place, PlayAdsBtn, OnRewardedAdCompleted, OnRewardedAdSkipped);
    }

    public void OnRewardedAdCompleted()
    {
        PlayerRuntimeData.SetDoubEnergyBuyPlayAdsTickes(Global.GetLocalTime().Ticks);
        PlayerRuntimeData.PlayerEnergy(1, false);
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_WatchHeartAds, 1);
        // Set at once, not only in FlyHearts, because the panel must stay open during the short
        // wait before the flight.
        IsAfterWatchAds = true;
        // The heart is booked in any case; only the flight needs a panel that still exists and is
        // visible.
        if (this.Live() is { Object.ShownInTree: true })
            Run(AfterWatchedAdsGetHeart());
    }

    IEnumerator<Wait> AfterWatchedAdsGetHeart()
    {
        yield return Wait.Seconds(0.3);
        FlyHearts(PlayAdsBtn, 1);
    }

    public void OnRewardedAdSkipped() => this.Live()?.Close();

    // Closing

    public void ExitEnergyBtnClick() => Close();

    public override void Close()
    {
        // Several paths may ask to close; the second call would repeat the animation.
        if (!IsOpened)
            return;
        base.Close();
        // Ends the wait of AfterWatchedAdsGetHeart, so no flight starts from a closed panel.
        StopAll();
        LimitItemAni.CloseOpenBubble();
        IsAfterWatchAds = false;
        Global.ChangeHubAddTimeBtnStatus(true);
        PlayReviveAnimation();
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        var then = mcloseAction;
        // Cleared before the call, so it runs once and a callback that sets a new one does not
        // lose it.
        mcloseAction = null;
        then?.Invoke();
    }
}
