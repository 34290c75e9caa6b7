namespace Tobrellan.Game;

// The pass, and what it pays for the levels that are won.
public abstract partial class FestivalMapSceneManager
{
    // By who asks: the button, the bubble's lock, the map itself, the way to more currency
    static readonly EShopEnterSource[] sources =
    [
        EShopEnterSource.ACTIVITY_VIP_MAP_ICON, EShopEnterSource.ACTIVITY_VIP_MAP_LEVEL_BUTTON,
        EShopEnterSource.ACTIVITY_VIP_MAP_AUTO, EShopEnterSource.ACTIVITY_VIP_CURRENCYNAVIGATION,
    ];

    /// <summary>The player comes for more of the festival's currency, which the pass pays.</summary>
    public static bool IsCurrencyNavigationEnter;

    /// <summary>It waits behind what is open already.</summary>
    protected virtual bool PassIsQueued => true;

    public void OnVipBtnClick(int openPanelParam)
    {
        VipShown = true;
        if (!BeginnerGuideManager.IsTutorialOpening && openPanelParam < sources.Length)
            DataAnalysis.RecordShopEntered(sources[openPanelParam], null);
        var param = new UIParam().SetSingParam("city", CurrentCityID).SetSingParam("restaurantId", restaurantIds[0]);
        param.SetParam("callback", () => MapVipBubble.Live()?.CheckRefresh());
        OpenOwn(Festival.GetVipPanelName(-1), param, PassIsQueued);
        VoiceManager.PlayTouch(true);
    }

    /// <summary>A panel of the running festival.</summary>
    public static void OpenOwn(string panel, UIParam? param, bool isQueued)
    {
        if (isQueued)
            MultiPanelCtrl.Instance.OpenWhenFree(panel, param, Festival.GetActivityMapFolderPath());
        else
            UIManager.OpenPanel(panel, Festival.GetActivityMapFolderPath(), param, null);
    }

    /// <summary>The bubble hangs at the level that was won last.</summary>
    public virtual void ShowVipRewardBubble()
    {
        var (entered, last) = (Festival.GetActivityLastEnteredLevel(-1), Levels.GetActivityRestaurantMaxNormalLevel(CurrentCityID, -1));
        ShowLevelBubble(entered > last ? last : Festival.GetActivityLevelStatus(CurrentCityID, entered) == Passed ? entered : entered - 1);
    }

    protected void ShowLevelBubble(int level)
    {
        if (MapVipBubble.Live() is not { } bubble)
            return;
        if (levelBtns.GetValueOrDefault(level) is FestivalLevelBtn button)
            button.ShowRewardBubble(bubble);
        else
            bubble.Hide();
    }

    /// <summary>They count as received before they are paid: a game that ends while they are shown does not pay them again.</summary>
    public void OnClaimBtnClick()
    {
        if (MapVipBubble.Live() is not { } bubble)
            return;
        var rewards = bubble.RewardDict.ToList();
        bubble.Claim();
        foreach (var (item, count) in rewards)
            Grant(item, count);
        bubble.CheckRefresh();
        UIManager.OpenPanel("RewardsPanel", new UIParam().SetSingParam("ids", rewards.ConvertAll(static reward => reward.Key)).SetSingParam("counts", rewards.ConvertAll(static reward => reward.Value)));
        VoiceManager.PlayTouch(true);
    }

    protected virtual void Grant(int item, int count) => PropManager.AddProp(item, count, true);
}
