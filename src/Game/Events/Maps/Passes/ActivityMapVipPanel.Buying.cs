/*
 * Runs the purchase of a pass from the click to the show of what it paid. OnBoughtResult records
 * the pass, grants the rewards through BoughtRewardInit and then hooks the show onto the closing
 * of the thanks dialog, so the grant does not depend on the show. That goes from ShowWhatOpened
 * through PlayAutoScrollAnim and ShowBoughtRewards to ResetCanvasGroupAlpha. BoughtRewardDict
 * carries the granted items from Grant to ShowBoughtRewards, which empties it.
 */
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

// The purchase: everything is recorded and saved first, then shown.
public partial class ActivityMapVipPanel
{
    const double SweepDelay = 0.25, ReturnSeconds = 0.2;
    const string RewardPanel = "RewardsPanel";
    const int RewardsOrder = 170;
    static readonly Vector3 away = new(0, 5000, 0);

    /// <summary>Between one lock and the next.</summary>
    protected virtual double Interval => 0.15;

    public void OnPayBtnClick()
    {
        if (!CheckNetwork.Check() || !PurchaseManager.Instance.CheckInitialized())
        {
            UIManager.OpenPanel("NetOffLineDialog");
            return;
        }
        if (CommonDefine.Common.RefuseAfterEnd(!Festival.CheckIfMapTimeOut()))
            return;
        Festival.SetPurchaseVipRestaurantData(restaurantId, isEarlyAccess);
        PurchaseManager.Instance.OnPurchaseClicked(currentProductVipKey, OnBoughtResult, false, vipKeyImage, titleText?.Text ?? "", null);
        VoiceManager.PlayTouch(true);
    }

    public virtual void OnBoughtResult(bool isSucc, string info, int treasureID)
    {
        if (!isSucc)
            return;
        Festival.SetActivityPurchaseVip(restaurantId);
        Festival.buyKeyRestaurantId = restaurantId;
        BoughtRewardInit();
        RefreshPayBtn();
        WaitDialogClose();
        isBuyVip = true;
        ReportPurchase();
    }

    protected virtual void ReportPurchase() => GuildSystem.GuildManager.Instance.ServerChatActivityMapPurchaseVip(restaurantId);

    void WaitDialogClose()
    {
        if (UIManager.GetPanelByName<BuyResultDialog>("BuyResultDialog") is not { } thanks)
            return;
        thanks.CloseCallBack = () =>
        {
            if (!IsOpened)
                return;
            // The cross is off during the show; the end of the show, Close or OnHide turns it on
            // again.
            CloseBtn?.Usable = false;
            After(0.5, ShowWhatOpened);
        };
    }

    // The thanks cover it until they are quite gone.
    void ShowWhatOpened()
    {
        if (!Object.ShownInTree)
        {
            After(0.2, ShowWhatOpened);
            return;
        }
        StopAll();
        Run(PlayAutoScrollAnim(false));
    }

    /// <summary>The pass pays at once for all levels that were won without it.</summary>
    protected virtual void BoughtRewardInit()
    {
        Grant(avaterId);
        GeneralMapSceneManagerBase.instance.Live()?.BoughtVipCallback(restaurantId);
    }

    /// <summary>
    /// Gifts of 0 or less are skipped, so the -1 of an unset avaterId adds nothing. A gift that is
    /// also among the level rewards is summed: 1 from here and 2 from the levels make 3.
    /// </summary>
    protected void Grant(params ReadOnlySpan<int> gifts)
    {
        BoughtRewardDict.Clear();
        foreach (var gift in gifts)
        {
            if (gift > 0)
                BoughtRewardDict[gift] = 1;
        }
        foreach (var (item, count) in Festival.GetCanReceivedVipRewards(city, restaurantId))
            BoughtRewardDict[item] = BoughtRewardDict.GetValueOrDefault(item) + count;
        // Comes after the claimable rewards have been read, since it marks those levels as
        // received.
        Festival.SetActivityRestaurantReceivedVIPRewardLevels(city, restaurantId);
        foreach (var (item, count) in BoughtRewardDict)
            PropManager.AddProp(item, count, false);
    }

    /// <summary>The row passes, and one lock after the other opens.</summary>
    IEnumerator<Wait> PlayAutoScrollAnim(bool isShowTutorial)
    {
        // The way back takes longer the further the row has gone: from position 1 it is 0.3
        // seconds, and the wait of 0.6 covers it.
        var back = levels.Window.Position.X * 0.3;
        levels.ScrollTo(0, back, Ease.OutCubic);
        yield return Wait.Seconds(back + 0.3);
        // With ten bubbles the sweep lasts 0.15 * 11 = 1.65 seconds after a delay of 0.25, while
        // the loop below opens a lock every 0.15 seconds.
        levels.ScrollTo(1, Interval * (levels.Bubbles.Count + 1), Ease.Linear, SweepDelay);
        foreach (var bubble in levels.Bubbles)
        {
            if (!isShowTutorial)
                bubble.UnlockAnimation();
            yield return Wait.Seconds(Interval);
        }
        yield return Wait.Seconds(1.4);
        levels.ScrollTo(0, ReturnSeconds, Ease.OutQuad);
        yield return Wait.Seconds(0.5);
        // There is nothing to show, as when no won level had a reward, so the cross comes back
        // here and not after the rewards panel.
        if (BoughtRewardDict.Count == 0)
        {
            CloseBtn?.Usable = true;
            yield break;
        }
        ShowBoughtRewards();
    }

    void ShowBoughtRewards()
    {
        var param = new UIParam().SetSingParam("ids", BoughtRewardDict.Keys.ToList()).SetSingParam("counts", BoughtRewardDict.Values.ToList());
        BoughtRewardDict.Clear();
        param.SetSingParam("callback", (Action)(() =>
        {
            if (this.Live() is not null && IsOpened)
                Run(ResetCanvasGroupAlpha());
        }));
        var rewards = UIManager.OpenPanel(RewardPanel, param);
        // Out of sight, not hidden: it has to hear of the closing.
        isMandatoryToStay = true;
        canvasGroup.Alpha = 0;
        Object.LocalPosition = away;
        rewards?.Get<Canvas>()?.Order = RewardsOrder;
    }

    IEnumerator<Wait> ResetCanvasGroupAlpha()
    {
        psObj?.Shown = isMandatoryToStay = false;
        // The panel returns to its place while its alpha is still 0, so the bubbles are redrawn
        // unseen and then faded in.
        Object.LocalPosition = Vector3.Zero;
        foreach (var bubble in levels.Bubbles)
            bubble.RefreshUI();
        yield return Wait.Seconds(1);
        Tweens.Kill(canvasGroup);
        canvasGroup.FadeTo(1, 0.2);
        psObj?.Shown = true;
        CloseBtn?.Usable = true;
        if (avaterId > 0)
            CheckOpenNewAvatarNoticePanel();
    }

    protected void CheckOpenNewAvatarNoticePanel()
    {
        if (!isBuyVip)
            return;
        MultiPanelCtrl.Instance.SetNextOpenPanelForce("NewAvatarNoticeDialog", new UIParam().SetSingParam("avatarID", avaterId));
        // The notice takes over the beginner's action, and the field is emptied before Close,
        // which would otherwise run it at once.
        NewAvatarNoticePanel.closeAction = closeAction_Beginner;
        closeAction_Beginner = null;
        Close();
    }
}
