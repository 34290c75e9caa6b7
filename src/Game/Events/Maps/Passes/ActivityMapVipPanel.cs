/*
 * Shows what a restaurant's pass pays for each level, with its price or a mark that it is owned.
 * Fill takes city and restaurant from the panel's parameters first, because help, price, button
 * and level row are all drawn from them. The product key chosen in SetProductPrice is the one that
 * a click on the button buys. Close puts back what a purchase show may have changed, runs the two
 * close actions and, if the panel was open, has TellTheMap redraw the street's pass page.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Sells a restaurant's pass and shows what it pays, level by level.</summary>
public partial class ActivityMapVipPanel : TopPanel
{
    const string SaleProduct = "vipkey", UsualProduct = "vipkey10";
    const double RaySeconds = 8;
    const int LessonShowsRow = 2686, LessonShowsRowToo = 2687;

    // From the template
    public Button payBtn = null!;
    public SceneObject doneBtn = null!;
    public Label? titleText;
    public Label? normalText;
    public Label? saleText;
    public Label? priceText;
    public Fader canvasGroup = null!;
    public SceneObject? commonHelpTrans;
    public SceneObject? earlyAccessHelpTrans;   // not every pass can be bought before its restaurant opens
    public Image? vipKeyImage;
    public List<Label> restaurantTitles = [];
    public List<Image> resImgs = [];
    public PassLevels levels = null!;
    public SceneObject? payBtnAni;
    public SceneObject? saleLeftTimeGo;
    public Countdown? saleLeftTimeText;
    public SceneObject? psObj;

    public int city;
    public int restaurantId = -1;
    public bool isEarlyAccess;
    public int passedMaxLevel;
    public int normalMinLevel;
    public string currentProductVipKey = SaleProduct;
    public int avaterId = -1;   // an avatar that comes with the pass
    public bool isBuyVip;
    public Dictionary<int, int> BoughtRewardDict = [];

    protected Action? closeAction;
    /// <summary>
    /// Set from outside by SetCloseActionBeginner and kept apart from closeAction because
    /// CheckOpenNewAvatarNoticePanel may pass it on to the avatar notice.
    /// </summary>
    Action? closeAction_Beginner;
    string? panelName;

    protected static FestivalActivityData Festival => FestivalActivityData.Instance;

    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;

    public ActivityMapVipPanel() => IsNeedClickBG = false;

    public override void Init()
    {
        base.Init();
        InitComponent();
        payBtn.Click.Add(OnPayBtnClick);
        SetTargetGray(doneBtn, true, false);
        saleLeftTimeText?.Over.Add(SetProductPrice);
    }

    public virtual void InitComponent() { }

    protected override void Fill()
    {
        isBuyVip = false;
        // Without parameters the former city and restaurant stay in force.
        if (mParam is { } told)
        {
            city = told.GetParamWithType<int>("city");
            restaurantId = told.GetParamWithType<int>("restaurantId");
            closeAction = told.GetParam("callback") as Action;
        }
        InitHelpUI();
        SetProductPrice();
        passedMaxLevel = Festival.GetActivityRestaurantPassedMaxLevel(city, restaurantId);
        normalMinLevel = CDManager.Data<LevelInfoTable>().GetActivityRestaurantMinNormalLevel(city, restaurantId);
        RefreshPayBtn();
        levels.Fill(city, restaurantId);
        isEarlyAccess = !Festival.CheckActivityRestaurantUnlock(restaurantId);
        ShowRowInLesson();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        ShowLastClaimedLevel();
        payBtnAni?.Shown = true;
    }

    public override void Close()
    {
        // Read before base.Close, which may change it; closing a panel that was not open tidies up
        // but leaves the map alone.
        var wasOpen = IsOpened;
        base.Close();
        CloseBtn?.Usable = true;
        isBuyVip = isMandatoryToStay = false;
        payBtnAni?.Shown = false;
        psObj?.Shown = true;
        // A close in the middle of the rewards show finds the panel transparent and far away, so
        // the fade is ended and both are put back for the next opening.
        Tweens.Kill(canvasGroup);
        canvasGroup.Alpha = 1;
        Object.LocalPosition = Vector3.Zero;
        StopAll();
        Call(ref closeAction);
        Call(ref closeAction_Beginner);
        if (wasOpen)
            TellTheMap();
    }

    // A panel that comes between ends the show, which would have given the cross back.
    public override void OnHide() => CloseBtn?.Usable = true;

    static void Call(ref Action? action)
    {
        // The field is emptied before the call, so an action that closes the panel again does not
        // run a second time.
        var call = action;
        action = null;
        call?.Invoke();
    }

    protected virtual void TellTheMap()
    {
        ActivityMapCityVipCtrl.instance.Live()?.ForceShowRestaurantVip(restaurantId, true);
        if (GeneralMapSceneManagerBase.instance.Live() is not { } map)
            return;
        // The key lesson is loaded only when no unlock animation plays; the map hears of the
        // closing either way.
        if (!map.CheckPlayRestaurantUnlockAnim())
            map.LoadTutorialKeyProgress(restaurantId);
        map.CloseVipPanelCallBack();
    }

    public void SetCloseActionBeginner(Action? action) => closeAction_Beginner = action;

    // Looks

    void InitHelpUI()
    {
        // A pass without early access help counts as unlocked here, so the common help is shown
        // even for a restaurant that is still closed.
        var unlocked = earlyAccessHelpTrans is null || Festival.CheckActivityRestaurantUnlock(restaurantId);
        commonHelpTrans?.Shown = unlocked;
        earlyAccessHelpTrans?.Shown = !unlocked;
        foreach (var title in restaurantTitles)
            title.Text = Festival.GetHelpPageRestaurantText(restaurantId);
        foreach (var picture in resImgs)
            picture.Sprite = PassPictures.Restaurant(restaurantId) ?? picture.Sprite;
        var shown = unlocked ? commonHelpTrans : earlyAccessHelpTrans;
        var hasSeason = BattlePassActivity.Instance.CheckIfActivityNotTimeOut();
        if (shown?.Child("Items/Item3") is { } season)
        {
            season.Shown = hasSeason;
            if (hasSeason)   // the picture is the season's own
                InitPropItemIcon((int)EProp.EP_BattlePassScore, season.Child("BattlePassScoreImage")!.Get<Image>()!);
        }
        for (var i = 1; i <= 3; i++)
        {
            // Only rays in view turn. The old turn is ended and the angle set back first, since
            // each Fill comes through here and turns would pile up.
            if (shown?.Child($"Items/Item{i}/Light") is not { ShownInTree: true } ray)
                continue;
            Tweens.Kill(ray);
            ray.LocalAngles = Vector3.Zero;
            ray.TurnBy(360, RaySeconds).Ease(Ease.Linear).Loops(0);
        }
    }

    public void RefreshPayBtn()
    {
        var hasPass = Festival.GetActivityVipState(restaurantId);
        payBtn.Object.Shown = !hasPass;
        doneBtn.Shown = hasPass;
    }

    public bool CheckSale() => Festival.IsPassOnSale(restaurantId);

    /// <summary>The newest restaurant's pass is on sale for a while. The price changes the second that ends.</summary>
    public virtual void SetProductPrice()
    {
        // Runs from Fill and again when the countdown ends, so product key, price and countdown
        // change together. The key is set before ShowPrice, which reads it.
        var isSale = CheckSale();
        currentProductVipKey = isSale ? SaleProduct : UsualProduct;
        ShowPrice(Festival.GetActivityVipDiscount(isSale));
        saleLeftTimeGo?.Shown = isSale;
        if (isSale)
            saleLeftTimeText?.Ask(static () => Festival.GetVipSaleLeftTime(), GetActivityRemainTimeTxt);
        else
            saleLeftTimeText?.Stop();
    }

    protected void ShowPrice(int discount)
    {
        saleText?.Text = FixedDiscountStr(discount);
        PurchaseManager.RefreshBtnPriceText(priceText, currentProductVipKey);
        PurchaseManager.GetProductPriceAndText(currentProductVipKey, out _, out var price);
        // Works the full price back from the discounted one: 7.99 at 20 percent gives 7.99 / 0.8 =
        // 9.9875, shown as 9.99. A discount of 0 leaves the price as it is; it must stay below
        // 100, which would divide by zero.
        normalText?.Text = (price / (1 - discount / 100m)).ToString("#0.00", System.Globalization.CultureInfo.InvariantCulture);
    }

    public virtual void ShowLastClaimedLevel()
    {
        // Looks for the last claimed level among those passed: with levels from 8, 12 passed and
        // 10 the last claimed, the range is 8 to 12 and index 2 is centred. With none claimed, or
        // none passed, index 0 is.
        var last = Enumerable.Range(normalMinLevel, Math.Max(0, passedMaxLevel - normalMinLevel + 1)).LastOrDefault(level => Festival.CheckActivityRestaurantVipReceived(level, restaurantId), normalMinLevel);
        levels.Centre(last - normalMinLevel, false);
    }

    // Lessons

    protected virtual void ShowRowInLesson()
    {
        if (!Guide.IsOptTutorialOpen(LessonShowsRow) && !Guide.IsOptTutorialOpen(LessonShowsRowToo))
            return;
        // The lesson knows all four panels by one name.
        Rename("VipPanel", out panelName);
        Guide.AddToTutorialEndCb(() =>
        {
            if (this.Live() is not null && panelName is not null)
                Rename(panelName, out _);
        });
        Guide.NextHighLightGo = levels.Object;
        ShowTutorialAni_2();
        Festival.SetGameWinVIPTutorialFinish(restaurantId);
    }

    void Rename(string name, out string before)
    {
        before = Object.Name;
        // Events are switched by panel name: the old name is enabled before it is given up, and
        // while an animation runs the new name is disabled in its place.
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, before, true, true);
        Object.Name = name;
        if (IsAnimationing)
            TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, name, false, true);
    }

    public void ShowTutorialAni() => After(0.5, () =>
    {
        StopAll();
        Run(PlayAutoScrollAnim(true));
    });

    public void ShowTutorialAni_2() => After(0.5, () =>
    {
        // The row jumps to its far end first, so that it can run back to the start in view over
        // 1.8 seconds.
        levels.Window.Position = new Vector2(1, 0);
        levels.ScrollTo(0, 1.8, Ease.OutQuad);
    });
}
