/*
 * Keeps track of the open reward panel and pays out what an advert brings. WatchMoreAdsShow
 * registers the two handlers and starts the advert; on completion the diamonds are booked first
 * and ShowAdReward then displays them. ShowRewardPanel does the display for a yacht task.
 */
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// Reward panels, and what an advert brings.
public partial class Global
{
    const int DiamondsProp = 100401;
    const int YachtGoldProp = 100801;
    const int YachtGiftGold = 150;

    public static Action? action;   // asked when limited items may have run out

    public static void CheckLimitItemExist() => action?.Invoke();

    public void CloseLimitItem()
    {
        if (World.Find("LimitItem") is { } item)
            item.Shown = false;
    }

    public void SetRewardPanel(SceneObject? go, bool isclose)
    {
        // Closing forgets the panel whatever go holds, and only then lets waiting panels open, so
        // that they no longer find this one in the way.
        RewardPanel = isclose ? null : go;
        if (isclose)
            MultiPanelCtrl.Instance.CheckAutoOpenPanel();
    }

    public bool IsHaveRewardPanel() => RewardPanel != null;

    public bool CheckRewardPanel() => IsHaveRewardPanel();

    /// <summary>The gift of a yacht task.</summary>
    public static IEnumerator<Wait> ShowRewardPanel()
    {
        yield return Wait.FrameEnd;
        // Props and amounts are matched by position, here 150 yacht gold. The callbacks name the
        // panel for which the yacht's top bar is to hide.
        AnimationHelp.ShowGiftRewardsAnimNew([YachtGoldProp], [YachtGiftGold], 0, null, () => ShowYachtBar("TaskDialog"), () => ShowYachtBar(CommonDefine.Common.HomeTaskAdsDialog));
    }

    static void ShowYachtBar(string panel) => UIManager.GetPanelByName("HomePlayerInfoPanel").Live()?.Get<HiddenTopUI>()?.PanelNameToHidde2(panel);

    public void WatchMoreAdsShow()
    {
        AdsManager.SetRewardAdsHandlers(OnRewardedAdCompleted, OnRewardedAdSkipped);
        AdsManager.ShowRewardedAd(AdPlacement.RewardedVideoWatchMoreAd);
    }

    public void OnRewardedAdCompleted()
    {
        // Read once and handed on, so that the panel shows the very amount that was booked. The
        // panel itself adds nothing here.
        var diamonds = PlayerRuntimeData.GetWatchAdsGetReward(WatchAdsType.WatchMore);
        PlayerRuntimeData.PlayerDiamons(diamonds, true, EExpendTargetType.Undefined, 0, 0);
        Run(ShowAdReward(diamonds));
    }

    public void OnRewardedAdSkipped() => Log.Info("The advert was skipped");

    static IEnumerator<Wait> ShowAdReward(int diamonds)
    {
        yield return Wait.FrameEnd;
        // Together with the frame's end this puts the panel about 0.3 seconds after the advert.
        yield return Wait.Seconds(0.3);
        var param = new UIParam().SetSingParam("rewards", new List<int> { DiamondsProp }).SetSingParam("counts", new List<int> { diamonds });
        UIManager.OpenPanel("WatchAdsRewardsPanel", param, null, false, true);
    }
}
