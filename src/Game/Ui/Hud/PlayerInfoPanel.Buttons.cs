/*
 * Ties the bar's buttons to the panels they open and decides when the plus beside the gold is
 * shown. WireButtons runs from Init; the button behind the hearts is not among its buttons because
 * ChangeAddTimeBtnStatus gives it a new handler whenever it runs. The handlers for diamonds,
 * hearts and tickets ask IsLevelGoingOn first, so a tap during a level does nothing.
 */
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// Where the counters lead.
public partial class PlayerInfoPanel
{
    void WireButtons()
    {
        if (GoldsBtn is { } gold)
            gold.Look = Look.None;
        Wire(AddDiamonsBtn, OnDiamonsBtnClick);
        Wire(DiamonsBGImg, OnDiamonsBtnClick);
        Wire(AddTimeBtn, OnAddTimeBtnClick);
        Wire(TicketBtn, OnTicketBtnClick);
        Wire(GoldsBtn, OnGoldsBtnClick);
        Wire(AddGoldsBtn, OnGoldsBtnClick);
    }

    // The counters leave with the panel that paused the level; no guest waits below the shop.
    static bool IsLevelGoingOn => GameLogicManager.InScene is not null && MultiPanelCtrl.Instance.TopPanel is not { IsOpened: true, IsAnimationing: false };

    static void Wire(Button? button, System.Action action) => button?.Click.Add(action);

    public void OnDiamonsBtnClick()
    {
        // The order matters: during a level the first test already ends it, and the network dialog
        // is not asked for.
        if (IsLevelGoingOn || OpenCommNetErrorDialog())
            return;
        VoiceManager.PlayTouch(true);
        DataAnalysis.RecordShopEntered(EShopEnterSource.BUTTON_DIAMOND_HUD, "GAME_STORE");
        UIManager.OpenPanel("ShopPanel", null, null, false, true);
    }

    public void OnAddTimeBtnClick()
    {
        if (IsLevelGoingOn)
            return;
        VoiceManager.PlayTouch(true);
        DataAnalysis.shopEnterSource = EShopEnterSource.HUD_HEART_REFILL_HEARTS;
        // With hearts left, or no letter from friends, the panel for buying energy opens. With 0
        // hearts and "receive", the friends dialog opens on that page.
        if (PlayerRuntimeData.PlayerEnergy() > 0 || openFriendParam.Length == 0)
            UIManager.OpenPanel("EnergyBuyPanel");
        else
            UIManager.OpenPanel("FacebookFriendDialog", new UIParam().SetSingParam("toggle", openFriendParam));
    }

    public void OnFullEnergyClick()
    {
        if (IsLevelGoingOn)
            return;
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel("MaxEnergyDialog");
    }

    public void OnTicketBtnClick()
    {
        if (IsLevelGoingOn)
            return;
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel("DianosMesDialog", null, null, false, true);
    }

    public void OnGoldsBtnClick()
    {
        VoiceManager.PlayTouch(true);
        // IsLevelGoingOn is not asked here. The plus has to be visible, which needs a city scene,
        // and the list of shown panels has to be empty.
        if (AddGoldsBtn is { Object.ShownInTree: true } && MultiPanelCtrl.Instance.GetPanelShowListCount() == 0)
            UIManager.OpenPanel("FreeCoinsDialog");
    }

    /// <summary>
    /// tempHUDInfo is set by now, since RefreshTempHUDInfo attaches this handler after its own null
    /// test.
    /// </summary>
    void OnEventCurrencyClick() => ActivityCurrencyGetNavigation.Tell(tempHUDInfo!.propID);

    /// <summary>Gold can be had for an advert.</summary>
    void CheckAddGoldsBtnStatus()
    {
        if (AddGoldsBtn is not { } plus)
            return;
        plus.Object.Shown = hiddenTopUI is { isCity: true }
            && AdvertisingData.Instance.CheckNeedShowAdsNodeByRestaurantID(PlayerRuntimeData.PlayerMaxRegion(), AdvertisingData.EAdsRewardType.EART_Upgrade)
            && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoGameWaitfinish);
        if (GoldsBtn is { } counter)
            counter.Look = plus.Object.Shown ? Look.Tint : Look.None;
        plus.Object.Child("AdsBubble")?.Shown = !MultiPanelCtrl.Instance.IsAnyOnScreen;   // it hangs below the bar, where panels begin
    }
}
