/*
 * Tells events, shops and servers that the player is back on the map, and keeps the event buttons
 * of the hub panel current. AnnounceArrival puts the merchant and the ad bubble into the map
 * object, then sets off the refreshes of configuration and activities. RefreshEventButtons may be
 * called often, since it limits its own pace. The hub, mActivityDialog, may be absent or gone, so
 * its uses go through Live() and are skipped without it.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.ExchangeLastCityGold;

namespace Tobrellan.Game;

// What events, shops and the servers hear from the map.
public partial class MainSceneManager
{
    const float contUpdateActivityBtnDelay = 5;

    /// <summary>
    /// Holds the time from which the next check may run, not that of the last one: a check at 100
    /// stores 105.
    /// </summary>
    double mLastCheckActPanel;

    static ActivityEventType ServerEventType => (ActivityEventType)PlayerRuntimeData.GetEventType();

    void AnnounceArrival(SceneObject? map)
    {
        // One null test covers both a map without the position and a merchant that could not be
        // added.
        if (BeCtrlMysteryShopManager.IsMysteryShopCome && map?.Child("MainCity/MysteryShopPos")?.Add<MysteryShopManager>() is null)
            Log.Error($"The map of city {CurrentCityID} has no place for the merchant");
        adsBubbleCtr = MapTemplates.Make(MapTemplates.Folder + "Ads/AdsBubbleCtr.prefab", map)?.Get<AdsBubbleCtr>();
        RemoteConfigManager.Instance.Trigger(ConfigTriggerType.ReturnMainScene);
        RemoteActivityManager.Instance.GetServerActivityData();
        if (PuzzleActivityManager.Instance.CheckActivityIsActive())
            PuzzleActivityManager.Instance.CheckLastLoginTime();
        // MinValue stands for "not set yet", so later arrivals keep the time that the first one
        // stored.
        if (Global.RateUsCheckTime == DateTime.MinValue)
            Global.RateUsCheckTime = Global.GetServerTimeUtc();
    }

    void OfferAds()
    {
        InstantiateAdPop();
        mActivityDialog.Live()?.CheckPanelAdsBtn();
    }

    void RefreshEventButtons()
    {
        if (Clock.Now < mLastCheckActPanel)
            return;
        // Set before the hub is looked for, so a missing hub also uses up the wait.
        mLastCheckActPanel = Clock.Now + contUpdateActivityBtnDelay;
        if (mActivityDialog.Live() is not { } hub)
            return;
        foreach (var id in CDManager.Data<ActivityInfoTable>().getCurrentUsableActivity())
            hub.ShowLocalActivityBtn(id, true);
        if (PlayerRuntimeData.PlayerGameID() > 0 && Global.ServerEvents.Count == 1)
            hub.ShowTopRankBtn(ServerEventType, true);
        hub.CheckRewardBtn();
    }

    /// <summary>The older event server tells the player's final place. The board hands out the prize.</summary>
    public void onTopEventReward(int rank)
    {
        // Stops listening first, so that a further message does not run this again.
        Global.MsgClient?.DelListenEventReward(onTopEventReward);
        PlayerRuntimeData.SetEventRank(rank);
        UIManager.OpenPanel(nameof(ActivityRankPanel));
        mActivityDialog.Live()?.ShowTopRankBtn(ServerEventType, false);
    }

    /// <summary>The gold of the city before can be changed for a while.</summary>
    public void OpenLastGoldsExchangeActivity()
    {
        var exchange = ExchangeLastCityGoldManager.Instance;
        if (Global.IsJumpingScene || !exchange.CanAutoOpenPanel(CurrentCityID))
            return;   // who is leaving hears of it next time
        exchange.BeginActiveByCityID(CurrentCityID);
        mActivityDialog.Live()?.CheckLastCityGoldExchangeBtn(false);
        Guide.CheckTutorial(TriggerType.FirstExchangePanel);
        // The panel waits for the end of its own lesson. While another lesson is open it is left
        // out on this call, although the exchange has already begun.
        if (Guide.IsOptTutorialOpen(TriggerType.FirstExchangePanel))
            Guide.AddToTutorialEndCb(Open);
        else if (!BeginnerGuideManager.IsTutorialOpening)
            Open();

        static void Open() => MultiPanelCtrl.Instance.OpenWhenFree("LastCityGoldExchangePanel");
    }
}
