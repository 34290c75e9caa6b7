/*
 * Gives features and lessons a named method for each request and passes it to the shared ones with
 * the button's name. Check asks the row afresh, Tap acts as a finger would, ScrollTo only moves
 * the bar, and RefreshWidget only messages the icon. A few requests do more: the event map keeps a
 * badge for new restaurants, and an ended battle pass takes back extra hearts.
 */
using Tobrellan.Game.CommonDefine;
using static Tobrellan.Game.HubEntries;

namespace Tobrellan.Game;

// What features and lessons ask of the hub, each by its own name.
public partial class ActivityPanelNew
{
    // Events
    public void CheckFestivalActivityMapBtn() => GetActivityMapObj();
    public void CheckYachtDecoShopBtn() => Check(YachtDecoShop);
    public void CheckFestivalActivityTaskBtn() => Check(FestivalTasks);
    public void RefreshBattlePassWinDoubleBtn() => Check(WinDouble);
    public void RefreshFlipCardButton() => Check(FlipCard);
    public void CheckFlipCardActBtn() => Check(FlipCard);
    public void CheckJackpotLuckyWheelBtn() => Check(LuckyWheel);
    public void CheckDuvedeDevivActivityBtn() => Check(Burger);
    public void CheckWatchAdsActivityBtn() => Check(WatchAds);
    public void CheckRestaurantChallengeButton() => Check(Challenge);
    public void InitFortuneWheelPackBtn() => Check(FortuneWheel);
    public void ExplorerChestBtnInit() => Check(ExplorerChest);
    /// <summary>
    /// The button already stands in the panel, so creating and checking are the same step, and
    /// repeating either makes no second button.
    /// </summary>
    public void CreatChristmasSignButton() => Check(Advent);
    public void CheckChristmasSignBtn() => Check(Advent);
    public void CreatAnniversaryButton() => Check(Anniversary);
    public void CheckAnniversaryEnterBtn() => Check(Anniversary);
    /// <summary>
    /// Only tells the icon to redraw. Whether the event still runs is not asked, so the button
    /// neither appears nor goes.
    /// </summary>
    public void CheckAnniversaryBtn() => RefreshWidget(Anniversary);
    public void CheckGreenHouseBtn() => Check(GreenHouse);
    public void CheckGreenHouseScore() => RefreshWidget(GreenHouse);
    public void CheckStockExchangeBtn() => Check(Stocks);
    public void CheckPuzzleActivityBtn() => Check(Puzzle);
    public void CheckFruitRunActivityBtn() => Check(FruitRun);
    public void CheckRainbowRushBtn() => Check(RainbowRush);
    public void GuildTournamentInit() => Check(GuildTournament);
    /// <summary>
    /// Setup runs only if the button shows after the check. The button must then carry a
    /// GuildTournamentEnter, or this throws.
    /// </summary>
    public void GuildTournamentSetup() => Check(GuildTournament)?.Get<GuildTournamentSystem.GuildTournamentEnter>()!.Setup();
    public void GuildGiftInit() => Check(GuildGifts);
    public void GuildGiftSetup() => Check(GuildGifts);

    // Offers
    public void InitGrowthPackageEnterBtn() => Check(Growth);
    /// <summary>
    /// Buys nothing by itself: it only asks the growth package's row again.
    /// </summary>
    public void GPPurchaseBasicReward() => Check(Growth);
    public void RefreshFirstChargeGiftPackBtn() => Check(FirstCharge);
    public void CheckDounbeDiamondBtn() => Check(DoubleDiamonds);
    public void CheckRemoveAdsPackBtn() => Check(RemoveAds);
    public void CheckMixGiftPackBtn() => Check(MixGift);
    public void CheckInviteFriendsBtn() => Check(Invite);
    public void ActivityForPiggyBankInit() => Check(PiggyBank);

    // Two buttons that never show
    public void CheckPanelAdsBtn() => Hide("AdPopBtn");
    public void CheckCompensationGiftList() => Hide("GiftBtn");
    /// <summary>
    /// The button is hidden whether state is true or false. Unlike the two above, this passes over
    /// a panel for which Live gives null.
    /// </summary>
    public void showCompensationGiftList(bool state) => HideIfLiving("GiftBtn");
    public void OnClickGiftBtnHandle() { }

    // Taps
    public void OnBattlePassBtnClick() => Tap(BattlePass);
    public void OnBattlePassWinDoubleBtnClick() => Tap(WinDouble);
    public void OnFlipCardBtnClick() => Tap(FlipCard);
    public void OnDuvedeDevivBtnClick() => Tap(Burger);
    public void OnFortuneWheelBtnClick() => Tap(FortuneWheel);
    public void OnWatchAdsBtnClick() => Tap(WatchAds);
    public void OnRestaurantChallengeBtnClick() => Tap(Challenge);
    public void OnClickStockExchangeButton() => Tap(Stocks);
    public void OnClickPuzzleActivityButton() => Tap(Puzzle);
    public void OnClickChristmasSignButton() => Tap(Advent);
    public void OnClickAnniversaryButton() => Tap(Anniversary);
    public void OnClickGreenHouseButton() => Tap(GreenHouse);
    public void OnGrowthPackageBtnClick() => Tap(Growth);
    public void OnFirstChargeGiftPackClick() => Tap(FirstCharge);
    public void OnClickRemoveAdsPackButton() => Tap(RemoveAds);
    public void OnClickMixGiftPackButton() => Tap(MixGift);
    public void OnClickInviteFriendsButton() => Tap(Invite);

    // For lessons: the button after a fresh look, if it shows
    public SceneObject? GetYachtDecoShopObj() => Check(YachtDecoShop);
    public SceneObject? GetRainbowRushObj() => Check(RainbowRush);
    public SceneObject? GetLuckyWheelObj() => Check(LuckyWheel);
    public SceneObject? GetFruitRunObj() => Check(FruitRun);
    public SceneObject? GetFlipCardObj() => Check(FlipCard);
    public SceneObject? GetBattlePassObj() => Check(BattlePass);
    public SceneObject? GetDuvedeDevivObj() => Check(Burger);
    public SceneObject? GetGuildTournamentObj() => Check(GuildTournament);
    public SceneObject? GetChristmasSignObj() => Check(Advent);
    public SceneObject? GetAnniversaryObj() => Check(Anniversary);
    public SceneObject? GetGreenHouseObj() => Check(GreenHouse);
    public SceneObject? GetStockExchangeObj() => Check(Stocks);
    public SceneObject? GetPuzzleActivityObj() => Check(Puzzle);
    public SceneObject? GetMixGiftPackObj() => Check(MixGift);
    public SceneObject? GetExplorerObj() => Check(ExplorerChest);
    public SceneObject? GetRestaurantChallengeBtnObj() => Check(Challenge);

    // Scrolling to a button
    public void MoveExplorerChangeGoldPostion() => ScrollTo(CityExchange);
    public void MoveExplorerChestBtnPostion() => ScrollTo(ExplorerChest);
    public void MoveResChallengePostion() => ScrollTo(Challenge);
    public void GuildTournamentPostion() => ScrollTo(GuildTournament);
    public void MoveAnniversaryBtnPostion() => ScrollTo(Anniversary);

    /// <summary>The event map, with a badge while it has a restaurant that the player has not heard of.</summary>
    public SceneObject? GetActivityMapObj()
    {
        if (Check(FestivalMap) is not { } button)
            return null;
        var festival = FestivalActivityData.Instance;
        var (known, unlocked) = (festival.GetNewRestaurantTipCount(), festival.unlockActivityRestaurantCount);
        // Known 2 and unlocked 3 show the badge; 3 and 3 do not.
        button.Child("NewRestaurantTip")!.Shown = known != 0 && known < unlocked;
        // Zero means that no count was kept yet. The present one is then stored without a badge,
        // so only restaurants unlocked later count as new. Any other count is left alone here, and
        // so the badge stays on further calls.
        if (known == 0)
            festival.SetNewRestauramtTipCount(unlocked);
        return button;
    }

    public void RefreshBattlePassEnterBtn()
    {
        Check(BattlePass);
        // The row alone does not decide about the hearts: the season itself is asked, even if the
        // button has just been hidden.
        if (!BattlePassActivity.Instance.CheckIfNotTimeOut())
            CutEnergyOfEndedSeason();
    }

    public void CheckLastCityGoldExchangeBtn(bool isForceClose)
    {
        // A forced close hides the button even while the exchange runs. It is not remembered, so
        // the next Check can bring it back.
        if (isForceClose)
            Hide(CityExchange);
        else
            Check(CityExchange);
    }

    /// <summary>The days of the growth package can end before its countdown does.</summary>
    public void CheckGrowthPackageBtnState()
    {
        // Can only hide. It asks whether the row still runs and leaves the countdown alone; a
        // hidden button stays hidden until Check.
        if (ButtonOf(Growth).Shown && !Entries[Growth].Runs())
            Hide(Growth);
    }

    public void ActivityForPiggyBankRefresh()
    {
        // The piggy bank's icon refreshes itself on this message, which is worth sending only
        // while the button shows.
        if (ButtonOf(PiggyBank).Shown)
            MessageManager.Instance.DispatchMessage("UI", "ActivityForPiggyBankEnter_Setup");
    }

    // A season's full ticket allows more hearts, but only while it runs.
    static void CutEnergyOfEndedSeason()
    {
        // Hearts within the usual limit are the player's own and stay. If both limits were 5, 8
        // hearts would become 5, and 4 would stay 4.
        if (PlayerRuntimeData.PlayerEnergy() <= Common.PlayerMaxEnergy)
            return;
        PlayerRuntimeData.PlayerEnergy(Common.GetPlayerMaxEnergy(), force: true);
        // Reads the energy back after the line above has set it, so that the shown power follows
        // the stored one.
        Global.SetCurrentPower(PlayerRuntimeData.PlayerEnergy(), IsInc: false);
        Global.ChangeHubAddTimeBtnStatus(isImmediate: true);
    }

    void RefreshWidget(string name)
    {
        // A button whose icon is not there yet has no nodes and is passed over. The message goes
        // to the first node only, and its spelling must match the receiver's method.
        if (ButtonOf(name).Get<HubButton>()!.SpaNode is { Count: > 0 } icons)
            icons[0].Send("RefershEnterState");
    }
}
