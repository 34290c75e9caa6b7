/*
 * Fills the festival shop's list with the items on offer and keeps the lucky box button in one of
 * three states: free, opened by a video, or waiting. DisplayShop leads to RefreshUI, which lays
 * out the items and lets RefreshLuckBoxNode work out the box's state from the pause kept in
 * GeneralMapExchangeShopDataCtr. A tap reaches OnRewardedAdCompleted, directly or after a video;
 * it starts the next pause, closes the shop panel and opens the lottery. When the lottery closes,
 * it reopens the shop and calls SetLotteryBack, a mark that AfterParentOpenAnimtation reads and
 * clears.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game.ExchangeShop;

/// <summary>The event map's shop, with the lucky box that leads to the lottery.</summary>
public class GeneralMapExchangeShop : ExchangeShopBase
{
    const int FirstGift = 100, LuckyBoxLesson = 2736, AfterFirstPurchase = 2737;
    const int ReadyText = 201119, FreeText = 201120, WaitText = 201094, WhenAllAreOpen = 1;

    // From the template
    public Button BtnLuckyBox = null!;
    public Label TextLuckyBoxDes = null!;
    public SceneObject NodeWatchAD = null!;
    public SceneObject NodeLeftTime = null!;
    public Countdown TextLeftTime = null!;
    public Button NodeFree = null!;
    public SceneObject LuckyBosPs = null!;
    public SceneObject NodePop = null!;
    public SceneObject? Decorate;

    bool _canWatchAD, isLotteryBack, isTutorialOpening, lockMoveTag;
    bool isFree;   // as the player was told

    static bool HasVideo => AdsManager.IsRewardedAdReady(AdPlacement.RewardedEnterLotteryShop);

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static GeneralMapExchangeShopDataCtr Data => GeneralMapExchangeShopDataCtr.Instance;
    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;

    public override void InitShop()
    {
        if (!Festival.GetIsGaveGemState())
        {
            // The mark is set along with the gift, so a later InitShop finds it and doesn't add
            // the 100 gems again.
            Festival.SetIsGaveGem();
            PropManager.AddProp(FestivalActivityData.Gems, FirstGift, true);
            Global.BeginJumpNum(RewardType.Multifarious);
        }
        Data.Init();
        base.InitShop();
        BtnLuckyBox.Click.Add(OnAdsBtnClick);
        NodeFree.Click.Add(OnAdsBtnClick);
        // When the wait runs out with the shop open, the box changes to its ready state by itself.
        TextLeftTime.Over.Add(RefreshLuckBoxNode);
    }

    // Festivals sell decorations instead.
    public override bool CheckExchangeShopUnlock() => FestivalActivityData.IsStreet(Festival.GetFestivalID()) && Festival.CheckActiveIsNormalTime();

    public override void DisplayShop(bool active)
    {
        if (active)
        {
            Open();
            return;
        }
        VoiceManager.PlayCloseDialog(true);
        LuckyBosPs.Shown = NodeFree.Object.Shown = false;
        isTutorialOpening = false;
    }

    void Open()
    {
        // On the first opening lockMoveTag is still false, so the list can't scroll until
        // OpenAnimFinishCallback; later openings scroll at once.
        ComScrollRect.Enabled = lockMoveTag;
        RefreshUI();
        LuckyBosPs.Shown = true;
        Decorate?.Shown = Festival.GetFestivalID() == 9;
        lockMoveTag = true;
    }

    public override void OpenAnimFinishCallback() => ComScrollRect.Enabled = true;

    public void RefreshUI()
    {
        Lay(Data.GetShopInfo().Values.Where(IsOffered));
        RefreshLuckBoxNode();
    }

    /// <summary>
    /// Items with unlock type 1 stay out of the list until all restaurants of the event are
    /// unlocked; other types need only a usable prop.
    /// </summary>
    static bool IsOffered(ActivityGemShopItemInfo item) =>
        PropManager.IsOfUse(item.exchangeID) && (item.unlockType != WhenAllAreOpen || Festival.CheckActivityRestaurantAllUnlock());

    // The lucky box

    void RefreshLuckBoxNode()
    {
        _canWatchAD = Data.CanWatchAd();
        // With the pause over and no video ready the box is free; with a video ready it asks for
        // the video; during the pause it shows the countdown. A lesson makes it free in all three
        // cases.
        isFree = isTutorialOpening || (_canWatchAD && !HasVideo);
        NodePop.Shown = _canWatchAD;
        NodeFree.Object.Shown = isFree;
        (NodeWatchAD.Shown, NodeLeftTime.Shown) = isFree ? (false, false) : (_canWatchAD, !_canWatchAD);
        TextLuckyBoxDes.Text = LanguageManager.Instance.GetText(isFree ? FreeText : _canWatchAD ? ReadyText : WaitText);
        if (_canWatchAD)
            TextLeftTime.Stop();
        else
            TextLeftTime.Ask(static () => Data.GetLotteryShopLeftTime(), Common.GetActivityRemainTimeTxt);
    }

    public void OnAdsBtnClick()
    {
        if (!isFree && !_canWatchAD)
            return;
        VoiceManager.PlayTouch(true);
        // The stored isFree keeps the promise even if a video has loaded since the refresh.
        // HasVideo is read again because a video may also have gone, and then the box opens
        // without one.
        if (isFree || !HasVideo)
            OnRewardedAdCompleted();
        else
            AdOffer.Watch(AdPlacement.RewardedEnterLotteryShop, BtnLuckyBox, OnRewardedAdCompleted);
    }

    public void OnRewardedAdCompleted()
    {
        // Cleared first, so another tap on the box is turned away at the top of OnAdsBtnClick.
        isTutorialOpening = isFree = _canWatchAD = false;
        Data.SetLotteryShopLeftTime();
        BtnLuckyBox.Live()?.Usable = true;
        if (UIManager.GetExistencePanelByName<ActivityExchangeShop>("ActivityExchangeShop") is { } panel)
        {
            // Has to be set before Close to have any effect on it.
            panel.DontExcuteCloseAction = true;
            panel.Close();
        }
        UIManager.OpenPanel("GeneralMapLotteryShop");
    }

    /// <summary>The player comes back from the lottery.</summary>
    public void SetLotteryBack() => isLotteryBack = true;

    // Lessons

    public override void AfterParentOpenAnimtation()
    {
        if (isLotteryBack)
            Guide.CheckTutorial(TriggerType.EnterExchangeShop);
        isLotteryBack = false;
        Guide.CheckTutorial(TriggerType.EnterPanel, LuckyBoxLesson);
        if (!Guide.IsOptTutorialOpen(LuckyBoxLesson) || _itemList.Count == 0)
            return;
        isTutorialOpening = true;
        // The second item, or the only one: with five items the index is 1, with one item
        // Math.Min(1, 0) gives 0.
        var lessonItem = _itemList[Math.Min(1, _itemList.Count - 1)];
        // Each item gets the callback, since the player may buy a different one from the one
        // highlighted.
        foreach (var item in _itemList)
            item.SetCloseRewardPanelCallBack(CheckLuckyBoxTutorial);
        Guide.NextHighLightGo = lessonItem.BtnGet.Object;
        // isTutorialOpening has just changed, and only a refresh carries it over into isFree and
        // the button's look.
        RefreshLuckBoxNode();
    }

    void CheckLuckyBoxTutorial()
    {
        if (isTutorialOpening)
            Guide.CheckTutorial(TriggerType.FirstClosePanel, AfterFirstPurchase);
    }
}
