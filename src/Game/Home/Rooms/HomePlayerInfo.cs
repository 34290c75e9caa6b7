/*
 * Sets up the top bar in Init, with the city, its coin picture, the tap handlers and the first
 * amounts, after which Open and Close show and hide it. ShowTheCityGlodHUD slides the city's gold
 * in and out in exchange for the yacht's, and the counters' scene objects are handed out as
 * targets for flying rewards. Init sets isInited last, because CheckJumpNumText does nothing until
 * then.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>The yacht's top bar: its own gold, diamonds, hearts and tickets. While a task pays, the city's gold takes the first place.</summary>
public partial class HomePlayerInfo : WinBase
{
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/Common/";
    /// <summary>
    /// GoldCity stops here: world 9 gives city 9, world 20 gives 16.
    /// </summary>
    const int LastCity = 16;
    const float Away = 300;

    // The way of a ticket to its task
    public Vector3 TickFlyXValue = new(0.65f, 1, 0.7f);
    public Vector3 TickFlyYValue = new(0.1f, 0.5f, 0.9f);
    public float TickFlyDuration = 1;

    public SceneObject achieveFlayPoint = null!, CityGoldHUDTrans = null!, TicketTemplate = null!, AddTimeBtn = null!, Letter = null!;
    public Image CityGoldImg = null!, GoldsImg = null!, DiamonsImg = null!, PowerImg = null!, TicketImg = null!;
    public Label CityGoldTxt = null!, GoldsTxt = null!, DiamonsTxt = null!, PowerTxt = null!, RecoveryTimeTxt = null!, TicketTxt = null!;
    public Button PowerBGImg = null!, DebugBtn = null!, StarBtn = null!;

    public List<Button> BtnArr = [];
    public Vector2 CityGoldPos;
    public int cityId;
    public bool isInited;

    /// <summary>The city whose gold the yacht pays.</summary>
    public static int GoldCity => Math.Min(PlayerRuntimeData.CanSelectWorld(), LastCity);

    SceneObject YachtGoldCounter => GoldsImg.Object.Parent!;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        // Must come before the coin picture and ShowCounts, which both read it.
        cityId = GoldCity;
        CityGoldImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}HudGoldCity_{cityId}.png");
        // The resting place is noted before a slide moves the counter; ShowTheCityGlodHUD measures
        // from it.
        CityGoldPos = CityGoldHUDTrans.Box!.Offset;
        DebugBtn.Object.Shown = TicketTemplate.Shown = false;
        StarBtn.Click.Add(OnStarBtnClick);
        YachtGoldCounter.Get<Button>()!.Click.Add(OnOpenExchangeDialog);
        DiamonsImg.Object.Parent!.Get<Button>()!.Click.Add(OnAddDiamonsBtnClick);
        if (!PlayerRuntimeData.IsShowTaskBtnInMenu())
            LeaveOutYachtGold();
        ShowCounts();
        ChangeAddTimeBtnState(true);
        Get<HiddenTopUI>()!.ReFreshALl();
        Child("BGImg")!.AllBelow(BtnArr);
        isInited = true;
    }

    void LeaveOutYachtGold()
    {
        var diamonds = DiamonsImg.Object.Parent!.Box!;
        YachtGoldCounter.Shown = false;
        // The hearts take the diamonds' place before the diamonds move on. With gold at 0,
        // diamonds at 200 and hearts at 400, the hearts end at 200 and the diamonds at 0; in the
        // other order both would land at 0.
        PowerBGImg.Object.Box!.Offset = diamonds.Offset;
        diamonds.Offset = YachtGoldCounter.Box!.Offset;
    }

    public override void Open()
    {
        base.Open();
        Object.Shown = true;
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);   // the yacht behind it can be dragged
        After(0.5, CheckShowTheHeartLetter);
        SetInfoBtnsActive(true);
    }

    public override void Close()
    {
        base.Close();
        Object.Shown = false;
    }

    public void SetInfoBtnsActive(bool isenable) => BtnArr.ForEach(button => button.Enabled = isenable);

    // Flights

    /// <summary>By <see cref="RewardType"/>, from gold to key.</summary>
    public virtual List<SceneObject> GetTargetTransform() =>
        [GoldsImg.Object, DiamonsImg.Object, TicketImg.Object, achieveFlayPoint, RecoveryTimeTxt.Object, achieveFlayPoint];

    public SceneObject GetHUDCityGlodTrans() => CityGoldHUDTrans;

    public SceneObject MakeAnimaTicketTransform()
    {
        // The template is hidden, so the copy has to be shown. No reference to it is kept here,
        // and the caller must see to its removal.
        var ticket = TicketTemplate.Copy(TicketImg.Object);
        (ticket.LocalPosition, ticket.Shown) = (Vector3.Zero, true);
        return ticket;
    }

    public void ShowTheCityGlodHUD(bool IsShow)
    {
        var counter = CityGoldHUDTrans;
        // Stops a slide still under way, so that two do not pull at one counter.
        Tweens.Kill(counter);
        counter.Box!.Offset = IsShow ? CityGoldPos with { Y = Away } : CityGoldPos;
        // Coming in, the counters swap at once so that the slide from 300 to the resting place is
        // seen; going out, the swap waits for the end of the slide, or the counter would vanish
        // before it moves.
        counter.OffsetYTo(IsShow ? CityGoldPos.Y : Away, 0.2).Ease(Ease.InBack).OnDone(() => Swap(IsShow));
        if (IsShow)
            Swap(true);

        // The yacht's gold comes back only if the menu shows the task button, the same condition
        // under which Init leaves it in place.
        void Swap(bool toCity) => (YachtGoldCounter.Shown, counter.Shown) = (!toCity && PlayerRuntimeData.IsShowTaskBtnInMenu(), toCity);
    }

    // Where the counters lead

    public void OnOpenExchangeDialog()
    {
        // The exchange would come in behind the shop.
        if (UIManager.CheckPanelOpeningByName("ShopPanel"))
            UIManager.ClosePanel("ShopPanel");
        OpenByTap("ExchangeCurrencyDialog");
    }

    public void OnStarBtnClick() => OpenByTap("DianosMesDialog");
    public void OnAddTimeBtnClick() => OpenByTap("EnergyBuyPanel");
    public void OnPowerBtnClick() => OpenByTap(Global.OpenFacebook ? "SendEnergyPanel" : "MaxEnergyDialog");
    public void onDebugClick() => OpenByTap("DebugDlg");

    public void OnAddDiamonsBtnClick()
    {
        // When this reports true the tap ends here, and no visit to the shop is recorded.
        if (OpenCommNetErrorDialog())
            return;
        DataAnalysis.RecordShopEntered(EShopEnterSource.BUTTON_DIAMOND_HUD, "GAME_STORE");
        OpenByTap("ShopPanel");
    }

    static void OpenByTap(string panel)
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(panel);
    }
}
