/*
 * Runs the lottery panel: the boxes enter one by one, the player opens one, the others reveal
 * different gifts, and a paid refresh starts over. Fill hands each LotteryShopItem its index and
 * ShowAllReward as the callback for when its prize has been collected. RefreshUI takes payment
 * through LotteryShopRefreshBtn and then returns to ShowBox. Touches are locked under one shared
 * key during the animations, by the panel and by the boxes, so each path that locks must end in an
 * unlock. Close goes back to the exchange shop.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.ExchangeShop;

namespace Tobrellan.Game;

/// <summary>Closed boxes: one may be opened. Then the others show what they held, and for gems all is mixed anew.</summary>
public class GeneralMapLotteryShop : TopPanel
{
    const string Lock = "LotteryShop";
    const double Apart = 0.1;

    // From the template
    public GeneralHud Hud = null!;
    public List<LotteryShopItem> BoxList = [];
    public Button BtnRefreshBtn = null!;
    public LotteryShopRefreshBtn ComRefreshBtn = null!;
    public SceneObject ChooseNode = null!;
    public SceneObject MaskNode = null!;

    static int Currency => GeneralMapExchangeShopDataCtr.Instance.CurrencyID;

    public GeneralMapLotteryShop() => IsNeedClickBG = false;

    public override void Init()
    {
        base.Init();
        BtnRefreshBtn.Click.Add(RefreshUI);
    }

    protected override void Fill()
    {
        RefreshHud();
        for (var i = 0; i < BoxList.Count; i++)
            BoxList[i].Init(i, MaskNode, Hud.GetBagTarget(), ShowAllReward);
        MaskNode.Shown = false;
        ChangeState(false);
        // The count is static and would otherwise carry over from the last time the panel was
        // open.
        LotteryShopItem.sweepstakesTimes = 0;
    }

    public void RefreshHud() => Hud.Initialized([Currency]);

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        HiddenTopUI._instance.Live()?.ChoseImgByType();
        ShowBox();
    }

    public void ChangeState(bool canRefresh)
    {
        // RefreshUI shrinks the button to nothing, so its size must be restored before it is shown
        // again.
        BtnRefreshBtn.Object.LocalScale = Vector3.One;
        (BtnRefreshBtn.Object.Shown, ChooseNode.Shown) = (canRefresh, !canRefresh);
        if (canRefresh)
            ComRefreshBtn.RefreshUI();
    }

    /// <summary>
    /// Static, so that a box can lock and unlock with the same key without knowing its panel.
    /// </summary>
    public static void SetUsable(bool usable) => TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, Lock, usable, true);

    public void ShowBox()
    {
        ChangeState(false);
        foreach (var box in BoxList)
            box.Rest();
        SetUsable(false);
        Run(EnterBoxes());
    }

    IEnumerator<Wait> EnterBoxes()
    {
        foreach (var box in BoxList)
        {
            box.ShowEnterEffect();
            yield return Wait.Seconds(Apart);
        }
        SetUsable(true);
        // Undoes the switch-off in RefreshUI, once the new boxes are all in place.
        BtnRefreshBtn.Usable = true;
    }

    /// <summary>The prize is taken; the other boxes open too.</summary>
    public void ShowAllReward(int index)
    {
        // The box calls this 0.8 seconds after the tap that collects the prize, and the panel may
        // have been closed by then.
        if (IsOpened)
            Run(OpenOthers(index));
    }

    IEnumerator<Wait> OpenOthers(int index)
    {
        SetUsable(false);
        var gifts = CDManager.Data<ActivityGiftInfoTable>().GetRewardList(FestivalActivityData.Instance.GetFestivalID()) ?? [];
        // The prize just won is taken out, so that the other boxes show what else there was.
        gifts.Remove(BoxList[index].GetRewardID());
        gifts = CommonDefine.Common.RandomSortList(gifts);
        for (var i = 0; i < BoxList.Count; i++)
        {
            // If gifts run out, the remaining boxes stay closed: with five other boxes and four
            // gifts, the last one is passed over.
            if (i == index || gifts.Count == 0)
                continue;
            BoxList[i].OpenBox(gifts[0]);
            gifts.RemoveAt(0);
            yield return Wait.Seconds(Apart);
        }
        ChangeState(true);
        SetUsable(true);
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterLotteryShop);
    }

    public void RefreshUI()
    {
        VoiceManager.PlayTouch(true);
        // A successful return means the gems are already spent, so from here on the refresh must
        // run through to ShowBox.
        if (!ComRefreshBtn.TryRefreshUI())
            return;
        BtnRefreshBtn.Usable = false;
        SetUsable(false);
        Global.BeginJumpNum(RewardType.Multifarious);
        var button = BtnRefreshBtn.Object;
        ComRefreshBtn.SetPsState(true);
        Tweens.Line(button).Then(button.ScaleTo(1.2f, 0.4).Ease(Ease.OutBack)).Wait(0.2).Then(button.ScaleTo(0, 0.3)).Do(() =>
        {
            ComRefreshBtn.SetPsState(false);
            ShowBox();
        });
    }

    public override void Close()
    {
        // Read before base.Close, which may change it; a second Close then doesn't open the shop
        // again.
        var wasOpen = IsOpened;
        base.Close();
        // The panel may close in the middle of an animation that holds the lock, so the lock is
        // released here too.
        SetUsable(true);
        if (!wasOpen)
            return;
        // The mark is set as soon as OpenPanel returns, because the shop looks at it in
        // AfterParentOpenAnimtation.
        if (UIManager.OpenPanel("ActivityExchangeShop", new UIParam().SetSingParam("ShopID", 0), null, false, true) is ActivityExchangeShop shop)
            (shop.ExchangeShopList[0] as GeneralMapExchangeShop)?.SetLotteryBack();
    }
}
