/*
 * Offers the VIP pass on the event worlds that have one, and pays its prizes to owners.
 * ActivityForGameWinInit makes the bubble hidden and fills it; a second later
 * ActivityForGameWinRefresh shows it if it has rewards, and a tap opens the pass's panel.
 * OnVipClaimClick pays out, either while the panel closes or from WaitActivityClaim, but not
 * before the reveal has set activityCouldClaim. Without a live bubble these steps do nothing.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// On event maps a bubble shows what the restaurant's VIP pass would add. Owners get it with the other prizes.
public partial class GameWinPanel
{
    /// <summary>
    /// Worlds 72 to 75 have a tutorial pair each, and 76 to 87 share one. vipTutorials must keep an
    /// entry for each of the first four and a last one for the rest.
    /// </summary>
    const int FirstVipWorld = 72, FirstGeneralWorld = 76, LastGeneralWorld = 87;
    const int DiamondCounter = 1, Bag = 3;   // among the top bar's targets

    // By world: after every win, and after a checkpoint
    static readonly (int Win, int Checkpoint)[] vipTutorials = [(2492, 2529), (2546, 2545), (2600, 2599), (2644, 2643), (2686, 2699)];

    public ActivityMapGameWinVipBubble? activityMapGameWinVipBubble;

    static int WorldId => PlayerRuntimeData.PlayerSelectedWorld;
    // Christmas and what came before it have no pass.
    static bool HasVip => WorldId is >= FirstVipWorld and <= LastGeneralWorld;
    static bool OwnsVip => Festival.GetActivityVipState(Restaurant);

    public static string GetActivityForGameWinPath() => HasVip ? Festival.GetGameWinVipBubblePrefabPath(-1) : "";

    void ActivityForGameWinInit()
    {
        var path = GetActivityForGameWinPath();
        if (path == "" || EventWidget.Make<ActivityMapGameWinVipBubble>(path, tagPointTrans) is not { } bubble)
            return;
        activityMapGameWinVipBubble = bubble;
        (bubble.Object.Name, bubble.Object.Shown) = ("GameWinVipBubble", false);
        bubble.SetData(Restaurant);
        bubble.SetHandler(OnVipBtnClick, null);
        After(1, () => ActivityForGameWinRefresh(true));
        CallVipTutorials();
    }

    static void CallVipTutorials()
    {
        var isGeneral = WorldId >= FirstGeneralWorld;
        // Set before the test for the pass, so owners get it too.
        if (isGeneral)
            Festival.tutorialRestaurantId = Restaurant;
        if (OwnsVip)
            return;
        // World 74 takes index 2; world 80 is cut to 76 and takes index 4, the last.
        var (win, checkpoint) = vipTutorials[Math.Min(WorldId, FirstGeneralWorld) - FirstVipWorld];
        // Only the general worlds ask whether this restaurant's tutorial is finished; the earlier
        // ones call it without asking.
        if (!isGeneral || !Festival.GetGameWinVIPTutorialFinishState(Restaurant))
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, win);
        if (CDManager.Data<LevelInfoTable>().CheckLevelIsCheckPoint(WorldId, PlayerRuntimeData.PlayerSelectedLevel))
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, checkpoint);
    }

    public void ActivityForGameWinRefresh(bool playShowAnim)
    {
        // A bubble without rewards has nothing to offer and is hidden like a missing one.
        if (activityMapGameWinVipBubble.Live() is not { RewardDict.Count: > 0 } bubble)
        {
            ActivityForGameWinHide();
            return;
        }
        ActivityForGameWinShow(playShowAnim);
        bubble.Refresh(playShowAnim);
    }

    public void ActivityForGameWinShow(bool playShowAnim) => activityMapGameWinVipBubble.Live()?.Object.Shown = true;

    public void ActivityForGameWinHide() => activityMapGameWinVipBubble.Live()?.Object.Shown = false;

    public void OnVipBtnClick()
    {
        if (!IsOpened)
            return;
        // A tap made during a tutorial is not recorded as a visit to the shop.
        if (!BeginnerGuideManager.IsTutorialOpening)
            DataAnalysis.RecordShopEntered(EShopEnterSource.ACTIVITY_VIP_GAMEWIN);
        var told = new UIParam().SetSingParam("city", WorldId).SetSingParam("restaurantId", Restaurant);
        told.SetParam("callback", () =>
        {
            ActivityForGameWinRefresh(false);
            activityMapGameWinVipBubble.Live()?.InitRewardDict();
        });
        CheckOpenVipPanel(told);
    }

    public static void CheckOpenVipPanel(UIParam param)
    {
        // The earlier worlds name their panel with -1 and use the map's own folder; the general
        // ones go by restaurant and use the common folder.
        if (WorldId < FirstGeneralWorld)
            UIManager.OpenPanel(Festival.GetVipPanelName(-1), Festival.GetActivityMapFolderPath(), param, null);
        else
            UIManager.OpenPanel(Festival.GetVipPanelName(Restaurant), Festival.GetActivityMapCommonFolderPath(), param, null);
    }

    /// <summary>
    /// Tells callers to show the diamond counter although the level itself may have given none.
    /// </summary>
    public bool VipHaveDiamond() =>
        Kind == LevelType.LT_ActivityMap && OwnsVip && activityMapGameWinVipBubble.Live()?.RewardDict.ContainsKey((int)EProp.EP_PropDiamonds) == true;

    public void OnVipClaimClick()
    {
        if (activityMapGameWinVipBubble.Live() is not { } bubble || !activityCouldClaim || !OwnsVip)
            return;
        // Copied before Claim, so the loop does not depend on what Claim leaves in the dictionary.
        var rewards = bubble.RewardDict.ToList();
        bubble.Claim();
        var targets = UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform();
        // Read before the props are added, so the result is the old number plus the pass's
        // diamonds: 5 waiting and 10 claimed give 15, whatever AddProp does to the number in
        // between.
        var diamondsToCount = PlayerRuntimeData.ChangeDiamonsNum;
        foreach (var (item, count) in rewards)
        {
            // On the western map these points count as battle pass score and are not added as a
            // prop.
            if (item == BattlePassActivity.WesternPoints && BattlePassActivity.IsWesternMap)
                BattlePassActivity.Instance.CheckActivityScore(count);
            else
                PropManager.AddProp(item, count, true);
            if (item == (int)EProp.EP_PropDiamonds)
                PlayerRuntimeData.ChangeDiamonsNum = diamondsToCount + count;
            // Without the bar the prizes are still given and only the flight is left out. A prize
            // with no picture of its own starts from the bubble.
            if (targets is not null)
                FlyVipReward(item, (bubble.GetRewardItem(item) ?? bubble.Object).Position, targets);
        }
    }

    void FlyVipReward(int item, Vector3 start, List<SceneObject> targets)
    {
        var isDiamond = item == (int)EProp.EP_PropDiamonds;
        var kind = isDiamond ? RewardType.Diamond : item == TokensID ? RewardType.Multifarious : RewardType.Prop;
        var isCountedByOthers = isDiamond && IsShown(WinRewardType.EWRT_Diamond, out _);
        AnimationHelp.ShowFlyItemAnim(kind, item, targets[isDiamond ? DiamondCounter : Bag], start, 0.7f, 0.2f, 1, true, isCountedByOthers);
    }

    /// <summary>Claims without leaving, once the numbers have counted.</summary>
    public IEnumerator<Wait> WaitActivityClaim()
    {
        // Players without the pass leave before the info bar is opened.
        if (!OwnsVip)
            yield break;
        var bar = UIManager.OpenPanel("PlayerInfoPanel");
        var canvas = bar?.Get<Canvas>();
        canvas?.Order = 170;
        bar?.Get<HiddenTopUI>()?.RewardsHidden(0, VipHaveDiamond() && canvas is not null && Diamonds < 1 ? 1 : 0, 0, 0, 0);
        // Tokens need the longest wait, 1.8 seconds. Without them it is 1.6 when diamonds were won
        // and 0.8 when there were none.
        yield return Wait.Seconds(TokensCount > 0 ? 1.8 : Diamonds < 1 ? 0.8 : 1.6);
        OnVipClaimClick();
    }
}
