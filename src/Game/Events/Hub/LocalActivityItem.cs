/*
 * Turns a tap on a hub button into the panel, video or ranking that its table row names.
 * onActClick lets Open choose by mActPanelName, and the tutorial check follows unless a gift
 * dialog was held back for want of a network. The video takes a longer way: Open returns at once,
 * and OnRewardedAdCompleted pays later, when the offer calls back. ActID and mActPanelName have to
 * be set before the button is tapped.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>The hub's button for a row of the activity table. The row names the panel that it opens.</summary>
public class LocalActivityItem : Component
{
    const int Diamonds = 100401;
    const int PanelLesson = 10;

    // From the template
    public SceneObject Dot = null!;

    public int ActID;

    public string mActPanelName { get; set; } = "";
    public int mEventID { get; set; }
    public int mEventStatus { get; set; }

    /// <summary>Lights the dot while a gift waits behind the button.</summary>
    public void RefreshDot() =>
        Dot.Shown = ActID == LocalActivityManager.activityDayRewardID && Array.Exists(Enum.GetValues<ELocalDayActReward>(), PlayerRuntimeData.sLocalActMag.IsDayGiftReady);

    public void onActClick()
    {
        VoiceManager.PlayTouch(true);
        if (Open())
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, PanelLesson);
    }

    /// <summary>
    /// The diamonds are added and the video's time is reset before the one Save, so that both are
    /// stored together. The animation comes last and only shows what the player already has;
    /// without a map it is left out.
    /// </summary>
    public void OnRewardedAdCompleted()
    {
        var count = PlayerRuntimeData.GetWatchAdsGetReward(WatchAdsType.NormalWatch);
        PropManager.AddProp(Diamonds, count, false);
        PlayerRuntimeData.ReSetWatchAdsActCdTime();
        PlayerRuntimeData.Save();
        ActivityPanelNew.OnMap?.Run(GetRewardAni(count));
    }

    public void OnRewardedAdSkipped() => Log.Info("The hub's video was not watched to its end");

    public static IEnumerator<Wait> GetRewardAni(int count)
    {
        yield return Wait.Seconds(0.3);
        UIManager.OpenPanel("WatchAdsRewardsPanel", new UIParam().SetSingParam("rewards", new List<int> { Diamonds }).SetSingParam("counts", new List<int> { count }));
    }

    /// <summary>False when the player was told that there is no network.</summary>
    bool Open()
    {
        switch (mActPanelName)
        {
            case "NoticeGiftDialog":
                return OpenGift(type: 0, nameof(EShopName.BEGINNER_OFFER));
            case "NoticeExDialog":
                return OpenGift(type: 1, $"{EShopName.SPECIAL_OFFER_}11");
            case "NoticeLeDialog":
                return OpenGift(type: 2, $"{EShopName.SPECIAL_OFFER_}12");
            case "ActivityDayDialog":
                UIManager.OpenPanel(mActPanelName, new UIParam().SetSingParam("timeID", $"{ActID}"));
                break;
            case nameof(PassedLevelDialog):
                UIManager.OpenPanel(mActPanelName);
                break;
            case "AdsDialog":
                AdOffer.Watch(AdPlacement.RewardedVideoCityMap, null, OnRewardedAdCompleted, OnRewardedAdSkipped);
                break;
            // Reached only when no exact name above fits. The test heeds upper and lower case, and
            // whatever the rest of the name, ActivityRankPanel opens.
            case var ranked when ranked.Contains("Rank"):
                OpenRanking();
                break;
        }
        return true;
    }

    bool OpenGift(int type, string shopName)
    {
        // Asked first, so that without a network neither the panel opens nor a shop visit is
        // recorded. The false travels through Open and skips the tutorial check.
        if (CheckNetwork.CheckNetError(isShowNetOffLineWindow: true))
            return false;
        UIManager.OpenPanel(mActPanelName, new UIParam().SetSingParam("type", type));
        DataAnalysis.RecordShopEntered(EShopEnterSource.BUTTON_SPECIAL_OFFE, shopName);
        return true;
    }

    static void OpenRanking() => UIManager.OpenPanel(nameof(ActivityRankPanel));
}
