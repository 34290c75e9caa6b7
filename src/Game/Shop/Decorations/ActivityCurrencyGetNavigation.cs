/*
 * Fills a panel with the ways to earn the festival's currency, plus one pack paid in diamonds.
 * Init builds the ways and ties each to a template row by its position; ReFreshNavigationState
 * shows or greys the rows, and JumpToTarget checks a way again before running its action.
 * BuyCallBack buys the pack or, when diamonds are short, sets IsGoShop, which
 * ReviveAnimFinishCallback later reads to open the shop. Fill switches the touch state of
 * ActivityHomeManager off and Close switches it on again, so the two must stay paired.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Where a festival's currency comes from: the ways to earn it that pay just now, and a pack of it for diamonds.</summary>
public class ActivityCurrencyGetNavigation : TopPanel
{
    /// <summary>
    /// FestivalWays and AdRow depend on the order of the ways in Init: rows 1 and 2 lead to the
    /// festival, row 4 is the video.
    /// </summary>
    const int Pack = 401, FestivalWays = 2, AdRow = 4;
    const int Diamonds = (int)EProp.EP_PropDiamonds;
    const int StartsInText = 200665;
    const AdPlacement Video = AdPlacement.RewardedVideoCandyCane;

    /// <param name="Pays">The running festival has this way at all.</param>
    sealed record Way(string Analytics, Func<bool> Pays, Func<bool> IsOpen, Action Go);

    // From the template
    public SceneObject navigationNode = null!;
    public Image ShopNodeTrans = null!;
    public Button buyBtn = null!;
    public Label itemCount = null!, costCount = null!;

    public bool hideButton;

    Way[] ways = [];
    int costValue;
    /// <summary>
    /// Carries the wish to visit the shop from BuyCallBack, past the closing of this panel, to
    /// ReviveAnimFinishCallback.
    /// </summary>
    bool IsGoShop;

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static StoreInfoTable Store => CDManager.Data<StoreInfoTable>();
    static bool isHome => Scenes.Active.Name.StartsWith("Home", StringComparison.Ordinal);
    static bool isFestivalMap => Scenes.Active.Name.StartsWith("ActivityMap", StringComparison.Ordinal);

    // The decorations are sold a little longer than the festival runs.
    static bool CanBeSpent => !Festival.CheckIfMapTimeOut() || !Festival.CheckYachtDecoShopTimeOut();

    // The table knows only one festival's currency.
    static int PackItem => Festival.GetActivityCurrency() is > 0 and var currency ? currency : Store.GetItemID(Pack);

    /// <summary>Tells where a currency comes from. Gems have a page of their own.</summary>
    public static void Tell(int currency)
    {
        VoiceManager.PlayTouch(true);
        if (currency == FestivalActivityData.Gems)
            UIManager.OpenPanel(Festival.GetGemHelpName(), Festival.GetActivityMapCommonFolderPath(), null, null, false, true);
        else if (!UIManager.CheckPanelOpeningByName(nameof(ActivityCurrencyGetNavigation)))
            UIManager.OpenPanel(nameof(ActivityCurrencyGetNavigation), new UIParam().SetSingParam("hideButton", true), null, false, true);
    }

    public override void Init()
    {
        base.Init();
        // The position here decides the row: the first entry drives Item_Navigation_1. Moving an
        // entry means changing the template and the row constants too.
        ways =
        [
            new("ActivityLevel", static () => Festival.HasLandPass && !Festival.GetActivityVipState(-1), Festival.CheckActiveIsNormalTime, GoToVipOffer),
            new("ActivityLevel", static () => true, Festival.CheckActiveIsNormalTime, GoToFestival),
            new("NormalLelve", Festival.CheckCanGetTokens_NormaModelGameWin, static () => Festival.CheckActiveIsNormalTime() && PlayerRuntimeData.CheckNeedAddFestivalTokenGivenByNormalLevelNum(1) >= 1, static () => Global.JumpToLastSelectCity(true)),
            new("Advertising", static () => true, static () => AdsManager.IsRewardedAdReady(Video) && Festival.CheckCouldGetCurrencyByWitchAD(), () => AdOffer.Watch(Video, null, OnRewardedVideoCompleted, OnRewardedVideoSkipped)),
        ];
        // Each pass has its own row variable, so every handler keeps its own number.
        foreach (var row in Enumerable.Range(1, ways.Length))
            GoButton(row).Click.Add(() => JumpToTarget(row));
        buyBtn.Click.Add(BuyCallBack);
    }

    protected override void Fill()
    {
        // True only for a real true; a missing parameter gives false.
        hideButton = mParam?.GetParam("hideButton") is true;
        costValue = Store.GetItemCost(Pack);
        (itemCount.Text, costCount.Text) = ($"x{Store.GetItemCount(Pack)}", $"{costValue}");
        ShopNodeTrans.Sprite = LevelIcons.BigProp(PackItem);
        buyBtn.Usable = true;
        ReFreshNavigationState();
        ActivityHomeManager.instance.Live()?.SetTouchState(false);
    }

    public override void Close()
    {
        // A repeated call stops here, so touch is not switched on a second time.
        if (!IsOpened)
            return;
        ActivityHomeManager.instance.Live()?.SetTouchState(true);
        base.Close();
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        // When the network error dialog opens, IsGoShop stays set, so a later call can still lead
        // to the shop.
        if (!IsGoShop || Common.OpenCommNetErrorDialog())
            return;
        IsGoShop = false;
        DataAnalysis.RecordShopEntered(EShopEnterSource.MENU_UPGRADE, "GAME_STORE");
        (UIManager.OpenPanel("ShopPanel") as ShopPanel)?.SetCannotOpenAdsPanelAfterClose();
    }

    public void ReFreshNavigationState()
    {
        for (var row = 1; row <= ways.Length; row++)
        {
            var way = ways[row - 1];
            var place = RowOf(row);
            // Usable and Shown are separate: a way the festival has but that is closed just now
            // stays visible with a dead button.
            GoButton(row).Usable = way.IsOpen();
            place.Shown = way.Pays();
            var tip = place.Child("bg/TipsNode")!;
            // Before the start, the two festival rows count down to it; the other rows have no
            // such tip.
            tip.Shown = row <= FestivalWays && Festival.GetFestivalStartTime() > Global.GetServerTimeUtc();
            if (tip.Shown)
                tip.Child("Text")!.Get<Countdown>()!.Until(Festival.GetFestivalStartTime(), static seconds => Words.Of(StartsInText, Common.GetActivityRemainTimeDay(seconds)));
        }
    }

    public void JumpToTarget(int index)
    {
        // Index 0 or 5 finds no way and ends here. The end of the festival is tested against
        // CanBeSpent, which also holds while the decoration shop is open.
        if (ways.ElementAtOrDefault(index - 1) is not { } way || Common.RefuseAfterEnd(CanBeSpent))
            return;
        if (!way.IsOpen())
        {
            ReFreshNavigationState();   // the festival has ended meanwhile
            return;
        }
        DataAnalysis.RecordUIInteraction($"{(Common.FestivalType)Festival.GetFestivalID()}", "", Scenes.Active.Name, way.Analytics);
        way.Go();
    }

    public void BuyCallBack()
    {
        if (!IsOpened)
            return;
        // Switched off before anything is charged, so a second click cannot buy again; Fill
        // switches it back on.
        buyBtn.Usable = false;
        if (!Common.RefuseAfterEnd(CanBeSpent))
        {
            // Equal is enough: with a cost of 100, a balance of 100 buys and 99 leads to the shop.
            if (PlayerRuntimeData.PlayerDiamons() < costValue)
                IsGoShop = true;
            else
                BuyPack();
        }
        Close();
    }

    public void OnRewardedVideoCompleted()
    {
        var currency = Festival.GetActivityCurrency();
        // The weights add up to 1. Read as chances they give 350 on average: 15 + 50 + 70 + 120 +
        // 95.
        var amount = Utility.RandomWithWeights(new() { [50] = 0.3f, [200] = 0.25f, [350] = 0.2f, [800] = 0.15f, [950] = 0.1f });
        // Holds back the counter in the display, which is refreshed by the callback handed to the
        // reward animation below.
        UIManager.SetGeneralHudCurrencyItemCanRefreshCount(currency, false);
        PropManager.AddProp(currency, amount, false);
        // Must precede the check below, which asks whether another video may still pay.
        Festival.AddGetCurrencyCountByWitchAD(amount);
        // The panel may be gone by the time the video ends; the reward is given all the same, and
        // just the button is left alone.
        if (this.Live() is not null && !Festival.CheckCouldGetCurrencyByWitchAD())
            GoButton(AdRow).Usable = false;
        AnimationHelp.ShowRewardsPanelAnim([currency], [amount], null, UIManager.RefreshGeneralHudAllCurrencyCount);
    }

    public void OnRewardedVideoSkipped() { }

    SceneObject RowOf(int row) => navigationNode.Child($"Item_Navigation_{row}")!;
    Button GoButton(int row) => RowOf(row).Child("bg/goBtn")!.Get<Button>()!;

    void BuyPack()
    {
        // Read once, so that the charge, the reward and the animation name the same item and
        // count.
        var (item, count) = (PackItem, Store.GetItemCount(Pack));
        PlayerRuntimeData.PlayerDiamons(-costValue, true, EExpendTargetType.Exchange, item, 0);
        PropManager.AddProp(item, count, false);
        Global.BeginJumpNum(RewardType.Diamond);
        if (!isHome)
            AnimationHelp.ShowSingleItemFlyAnim(item, count, ShopNodeTrans.Object, null);
        PropManager.ReFreshCurrencyByItemID(Diamonds);
    }

    void GoToVipOffer()
    {
        // Set before the jump, for the festival map to find on arrival. Already on the map, the
        // offer is opened directly below instead.
        if (!isFestivalMap)
            FestivalMapSceneManager.IsCurrencyNavigationEnter = true;
        GoToFestival();
        // The scene name is read anew here, after GoToFestival has run.
        if (isFestivalMap)
            (ActivitySceneManager.instance.Live() as FestivalMapSceneManager)?.OnVipBtnClick(3);
    }

    void GoToFestival()
    {
        Close();
        // On the festival map closing the panel is enough, so no scene is loaded.
        if (!isFestivalMap)
            Global.JumpActivitySceneAsync(Festival.GetFestivalMapCityType(), isAdditive: true);
    }
}
