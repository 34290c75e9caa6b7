/*
 * Builds the rows of the shop, turns between its three pages and plays their entrance. ToggleFlag
 * holds the chosen page: TurnTo sets it from code or from a tap, and CheckToggleStatus brings
 * toggles and pages in line with it through ShowPage. While the panel is closed only the flag
 * changes, and Fill applies it on opening. DiamondItemList and PropItemList are filled by Init and
 * then shared: the diamond rows are hidden or marked for double diamonds, and the number of
 * booster rows sets how far Leaf scrolls.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The three pages and their rows.
public partial class ShopPanel
{
    public const int contDia60 = 201, contDia300 = 202, contDia650 = 203, contDia1400 = 204, contDia2800 = 205, contDia7200 = 206;

    const byte BoosterPage = 1, DiamondPage = 2, BundlePage = 4;
    const int Boosters = 1, Diamonds = 2;   // categories of the store's table
    const string Rows = "Assets/CommonPanel/Prefab/MallIcons/";
    const int RestingChestLesson = 2955, ChestLesson = 2968;
    const int CardsPerTurn = 5, CardsInView = 6;

    // From the template
    public Toggle BundleToggle = null!, DiamonToggle = null!, PropToggle = null!;
    public ScrollBox BundleScrollView = null!, DiamonScrollView = null!, PropScrollView = null!;
    public SceneObject RedPoint = null!;
    public Button BackBtn = null!, OnBtn = null!;

    public byte ToggleFlag = DiamondPage;
    public bool OnCheckFlag;   // code is setting the toggles
    public List<ProductInfo> DiamondItemList = [];
    public List<SceneObject> PropItemList = [];

    double nextDotCheck;

    public SceneObject BundleContent => BundleScrollView.Content.Object;
    public SceneObject DiamonContent => DiamonScrollView.Content.Object;
    public SceneObject PropContent => PropScrollView.Content.Object;

    /// <summary>
    /// The store ids follow each other without gaps, so 201 gives "pack1" and 203 gives "pack3"; an
    /// id outside 201 to 206 gives an empty name.
    /// </summary>
    public static string GetBundleIDByStoreID(int storeId) => storeId is >= contDia60 and <= contDia7200 ? $"pack{storeId - contDia60 + 1}" : "";

    public void ShowBundles() => TurnTo(BundlePage);
    public void ChangeTheToggleToDiamon() => TurnTo(DiamondPage);

    public void RefreshAllDiamondItemAdsIcon() => DiamondItemList.ForEach(static row => row.trans!.Get<MallItem>()!.CheckAndRefreshNoAdsIcon());

    /// <summary>The largest pack stays, however many are missing.</summary>
    public void AutoHideDiamondItem(int missing)
    {
        // With packs of 60, 300 and 650, 200 missing hides the first, 900 is cut to 650 so that
        // the largest stays, and 0 shows them all.
        foreach (var row in DiamondItemList)
            row.trans!.Shown = row.storeInfo!.itemCount >= Math.Min(missing, DiamondItemList.Max(static pack => pack.storeInfo!.itemCount));
    }

    public override void OnFrame()
    {
        // The arrows show on the booster page while there is something left to scroll to; the
        // margin of 0.02 forgives a position that stops just short of an end.
        BackBtn.Object.Shown = ToggleFlag == BoosterPage && PropScrollView.Position.X > 0.02f;
        OnBtn.Object.Shown = ToggleFlag == BoosterPage && PropScrollView.Position.X < 0.98f;
        if (Clock.Now < nextDotCheck)
            return;
        nextDotCheck = Clock.Now + 1;
        RedPoint.Shown = AdsGiftBoxInfoTable.CheckNeedShowNotice();
    }

    void WirePages()
    {
        foreach (var toggle in (Toggle[])[BundleToggle, DiamonToggle, PropToggle])
            toggle.Changed.Add(OnToggleValueChange);
        BackBtn.Click.Add(() => Leaf(-CardsPerTurn));
        OnBtn.Click.Add(() => Leaf(CardsPerTurn));
    }

    void Leaf(int cards)
    {
        LimitItemAni.CloseOpenBubble();
        VoiceManager.PlayTurnOver(true);
        // Position runs from 0 to 1 over the cards out of view: with 16 rows a turn moves 5 / (16
        // - 6) = 0.5. Without the Max, six rows would divide by zero and fewer would scroll the
        // wrong way.
        var goal = Math.Clamp(PropScrollView.Position.X + cards / (float)Math.Max(1, PropItemList.Count - CardsInView), 0, 1);
        Tweens.Kill(PropScrollView);
        Tweens.To(PropScrollView, box => box.Position.X, (box, x) => box.Position = box.Position with { X = x }, goal, 0.45).Ease(Ease.OutCubic);
    }

    [DebugCommand("Forget which diamond packs were bought")]
    public static void ForgetFirstPurchases() => OnSale(Diamonds).ForEach(static pack => PlayerRuntimeData.SetShopFirstBuy(pack.id % StoreInfoTable.CategoryMask, false));

    [DebugCommand("Buy the product with this id")]
    public static void BuyProduct(string id) => PackSale.Buy(id, PackSale.ContentsOf(PurchaseManager.TreasureOf(id)), null, "");

    // Rows

    static List<StoreInfo> OnSale(int category)
    {
        CDManager.Data<StoreInfoTable>().GetItemsFromCategory(category, out var entries);
        // Entries with flag 0 are left out; a category without entries gives an empty list, so
        // callers need no null check.
        return entries?.FindAll(static entry => entry.flag != 0) ?? [];
    }

    void MakeDiamondRows()
    {
        // The product id is worked out first because the price, by which the rows are sorted from
        // high to low, hangs on it.
        var priced = OnSale(Diamonds).Select(static entry => (Entry: entry, Product: GetBundleIDByStoreID(entry.id)));
        foreach (var (entry, product) in priced.OrderByDescending(static pack => PurchaseManager.GetProductPriceByProductID(pack.Product)))
        {
            var row = MakeRow("MallDiamonItem", product, DiamonContent);
            row.Get<MallItem>()!.FillInfo(entry, product, null);
            DiamondItemList.Add(new ProductInfo { storeInfo = entry, trans = row, productID = product, productPrice = PurchaseManager.GetProductPriceByProductID(product) });
        }
    }

    void MakeBoosterRows()
    {
        // The order matters: ShopChest_1 lands at index 1 of PropItemList, where ChangePropToggle
        // looks for its CoolDown.
        foreach (var chest in (string[])["ShopChest_2", "ShopChest_1"])
            PropItemList.Add(MakeRow(chest, chest, PropContent));
        foreach (var (index, entry) in OnSale(Boosters).OrderBy(static entry => entry.display).Index())
        {
            PropItemList.Add(MakeRow("MallPropItem", $"MallPropItem{index}", PropContent));
            PropItemList[^1].Get<MallItem>()!.FillInfo(entry, "", null);
        }
    }

    static SceneObject MakeRow(string template, string name, SceneObject content)
    {
        var row = AssetsManager.LoadInstance($"{Rows}{template}.prefab", content)!;
        // The name lets a row be found by path, such as Content/pack3/BuyBtn.
        row.Name = name;
        return row;
    }

    // Turning

    void TurnTo(byte page)
    {
        ToggleFlag = page;
        if (IsOpened)
            CheckToggleStatus();
    }

    public void OnToggleValueChange(bool isOn)
    {
        var page = BundleToggle.IsOn ? BundlePage : DiamonToggle.IsOn ? DiamondPage : BoosterPage;
        // Turning a page switches one toggle off and another on, so the handler can be heard more
        // than once; what counts is a player's switch to on for a different page.
        if (OnCheckFlag || !isOn || page == ToggleFlag)
            return;
        VoiceManager.PlayTurnOver(true);
        TurnTo(page);
    }

    public void CheckToggleStatus()
    {
        LimitItemAni.CloseOpenBubble();
        // Must be set before the toggles change, or OnToggleValueChange could take these changes
        // for taps.
        OnCheckFlag = true;
        ChangeBundleToggle(ToggleFlag == BundlePage);
        ChangeDiamonToggle(ToggleFlag == DiamondPage);
        ChangePropToggle(ToggleFlag == BoosterPage);
        OnCheckFlag = false;
    }

    public void ChangeDiamonToggle(bool isOn) => ShowPage(DiamonToggle, DiamonScrollView, isOn);

    public void ChangeBundleToggle(bool isOn)
    {
        ShowPage(BundleToggle, BundleScrollView, isOn);
        if (isOn)
            ReportBundles();
    }

    public void ChangePropToggle(bool isOn)
    {
        ShowPage(PropToggle, PropScrollView, isOn);
        if (!isOn || BeginnerGuideManager.IsTutorialOpening)
            return;
        if (AdsGiftBoxInfoTable.GetLeftTimeByChestGroup(1) > 0)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.WitchAds, RestingChestLesson, PropItemList[1].Child("CoolDown"));
        else
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, ChestLesson);
    }

    static void ShowPage(Toggle toggle, ScrollBox page, bool isOn)
    {
        toggle.IsOn = isOn;
        page.Object.Shown = isOn;
        if (!isOn)
            return;
        var content = page.Content.Object;
        Layout.Now(page.Object);
        page.Position = page.Position with { X = 0 };
        for (int index = 0, seen = 0; index < content.Count; index++)
        {
            // Hidden rows take no turn in the queue: the third shown row waits 0.14 seconds, and
            // from the seventh on each waits 0.42.
            if (content[index].Shown)
                LetAppear(content[index], delay: 0.07 * Math.Min(seen++, CardsInView));
        }
    }

    static void LetAppear(SceneObject row, double delay)
    {
        var fader = row.Get<Fader>() ?? row.Add<Fader>();
        // Ends an entrance that is still playing, since turning back quickly starts the row again
        // from transparent.
        Tweens.Kill(row);
        (fader.Alpha, row.LocalScale) = (0, new Vector3(0.97f));
        Tweens.Line(row).At(delay, fader.FadeTo(1, 0.3)).At(delay + 0.1, row.ScaleTo(1, 1).Ease(Ease.OutElastic));
    }
}
