using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GameAds;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Where a festival's currency comes from: eight ways to earn it, and a pack of it for diamonds.</summary>
public class ActivityCurrencyGetNavigation : TopPanel
{
    const int Pack = 401, AdRow = 4;
    const int Diamonds = (int)EProp.EP_PropDiamonds;
    const int StartsInText = 200665, SundayText = 200886;
    const AdPlacement Video = AdPlacement.RewardedVideoCandyCane;

    /// <param name="Day">On which the calendar begins it.</param>
    sealed record Way(string Analytics, Func<bool> IsOpen, Action Go, DayOfWeek? Day = null, bool BeginsWithFestival = false);

    // From the template
    public SceneObject navigationNode = null!;
    public Image ShopNodeTrans = null!;
    public Button buyBtn = null!;
    public Label itemCount = null!, costCount = null!;

    public bool hideButton;

    Way[] ways = [];
    int costValue;
    bool IsGoShop;

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static StoreInfoTable Store => CDManager.Data<StoreInfoTable>();
    static bool isHome => Scenes.Active.Name.StartsWith("Home", StringComparison.Ordinal);
    static bool isFestivalMap => Scenes.Active.Name.StartsWith("ActivityMap", StringComparison.Ordinal);

    // The table knows only one festival's currency.
    static int PackItem => Festival.GetActivityCurrency() is > 0 and var currency ? currency : Store.GetItemID(Pack);

    public override void Init()
    {
        base.Init();
        ways =
        [
            new("ActivityLevel", () => Festival.CheckActiveIsNormalTime(), GoToVipOffer, BeginsWithFestival: true),
            new("ActivityLevel", () => Festival.CheckActiveIsNormalTime(), GoToFestival, BeginsWithFestival: true),
            new("NormalLelve", () => PlayerRuntimeData.CheckNeedAddFestivalTokenGivenByNormalLevelNum(1) >= 1, () => Global.JumpToLastSelectCity(true)),
            new("Advertising", () => AdsManager.IsRewardedAdReady(Video) && Festival.CheckCouldGetCurrencyByWitchAD(), () => AdOffer.Watch(Video, null, OnRewardedVideoCompleted, OnRewardedVideoSkipped)),
            new("DailyTask", () => true, GoToTasks),
            new("LuckyWheel", () => !JackpotLuckyWheelManager.CheckIfTimeOut(), GoToCity, DayOfWeek.Monday),
            new("GoldenHat", () => GoldenHatActivity.Instance.GetActivityStatus() != EventActivityStatus.None, GoToCity, DayOfWeek.Monday),
            new("Tournament", () => TournamentActivity.Instance.GetActivityStatus() is not (EventActivityStatus.None or EventActivityStatus.IsJustShow), GoToCity, DayOfWeek.Monday),
        ];
        foreach (var row in Enumerable.Range(1, ways.Length))
            GoButton(row).Click.Add(() => JumpToTarget(row));
        buyBtn.Click.Add(BuyCallBack);
    }

    protected override void Fill()
    {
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
        if (!IsOpened)
            return;
        ActivityHomeManager.instance.Live()?.SetTouchState(true);
        base.Close();
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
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
            var isOpen = GoButton(row).Usable = way.IsOpen();
            var isAhead = way.BeginsWithFestival && Festival.GetFestivalStartTime() > Global.GetServerTimeUtc();
            var tip = navigationNode.Child($"Item_Navigation_{row}/bg/TipsNode")!;
            tip.Shown = !isOpen && (isAhead || way.Day is not null);
            var words = tip.Child("Text")!;
            if (way.Day is { } day)
                words.Get<Label>()!.Text = Words.Of(SundayText + (int)day);
            else if (isAhead)
                words.Get<Countdown>()!.Until(Festival.GetFestivalStartTime(), static seconds => Words.Of(StartsInText, Common.GetActivityRemainTimeDay(seconds)));
        }
    }

    public void JumpToTarget(int index)
    {
        if (ways.ElementAtOrDefault(index - 1) is not { } way)
            return;
        DataAnalysis.RecordUIInteraction($"{(Common.FestivalType)Festival.GetFestivalID()}", "", Scenes.Active.Name, way.Analytics);
        way.Go();
    }

    public void BuyCallBack()
    {
        if (!IsOpened)
            return;
        buyBtn.Usable = false;
        if (PlayerRuntimeData.PlayerDiamons() < costValue)
            IsGoShop = true;
        else
            BuyPack();
        Close();
    }

    public void OnRewardedVideoCompleted()
    {
        var currency = Festival.GetActivityCurrency();
        var amount = Utility.RandomWithWeights(new() { [50] = 0.3f, [200] = 0.25f, [350] = 0.2f, [800] = 0.15f, [950] = 0.1f });
        UIManager.SetGeneralHudCurrencyItemCanRefreshCount(currency, false);
        PropManager.AddProp(currency, amount, false);
        Festival.AddGetCurrencyCountByWitchAD(amount);
        if (this.Live() is not null && !Festival.CheckCouldGetCurrencyByWitchAD())
            GoButton(AdRow).Usable = false;
        AnimationHelp.ShowRewardsPanelAnim([currency], [amount], null, UIManager.RefreshGeneralHudAllCurrencyCount);
    }

    public void OnRewardedVideoSkipped() { }

    Button GoButton(int row) => navigationNode.Child($"Item_Navigation_{row}/bg/goBtn")!.Get<Button>()!;

    void BuyPack()
    {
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
        if (!isFestivalMap)
            EasterSceneManager.IsCurrencyNavigationEnter = true;
        GoToFestival();
        if (isFestivalMap)
            EasterSceneManager.instance.Live()?.OnVipBtnClick(3);
    }

    void GoToFestival()
    {
        Close();
        if (!isFestivalMap)
            Global.JumpActivitySceneAsync(Festival.GetFestivalMapCityType(), isAdditive: true);
    }

    void GoToTasks()
    {
        GoToCity();
        if (isHome || isFestivalMap)
            Global.AutoOpenDailyTaskDialog = true;
        else
            MainSceneManager.instance.Live()?.CheckAutoOpenDailyTaskDialog(isForce: true);
    }

    void GoToCity()
    {
        Close();
        if (isHome || isFestivalMap)
            Global.JumpToLastSelectCity(true);
    }
}
