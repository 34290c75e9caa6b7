/*
 * Shows one article of the trader, lets the player choose how many, and works out the price. The
 * panel calls FillInfo once and RefreshItem whenever stock or purse may have changed. The buttons
 * go through Change, which moves SelectNum one unit at a time and redraws. A purchase is handed to
 * the panel's ExchangeOnClick with the number and price of that moment; this row changes neither
 * purse nor stock.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.LastCityGoldExchangePanel;

namespace Tobrellan.Game;

/// <summary>One thing that the trader sells. Each unit costs more than the one before, up to the fourth.</summary>
public class ExchangeItemPanel : Component
{
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/";
    const int BoughtText = 200472, OwnedText = 200475;
    const int LargeStep = 10;   // of gold, once the button has been held for a second

    static readonly Color btnErrorColor = Color.Parse("#FFC2B8");

    // From the template
    public Label titleTxt = null!, limitTxt = null!, itemHaveCountTxt = null!, itemNumTxt = null!, costTxt = null!, soldOutTxt = null!;
    public Image limitImg = null!, costImg = null!, adsImg = null!, ItemImg = null!;
    public Button addBtn = null!, substractBtn = null!, exchangeBtn = null!;

    /// <summary>
    /// mUsedNum is -1 when the save does not know the article.
    /// </summary>
    public int mPropId, mUsedNum, mMaxStock;
    /// <summary>
    /// The price of the first unit, the second and so on; the last entry holds for all later units.
    /// </summary>
    public int[] priceAry = [];
    public bool mIsAds;

    LastCityGoldExchangePanel mParentPanel = null!;

    /// <summary>
    /// At least 1 while there is stock; RefreshItem lets it fall to 0 when nothing is left.
    /// </summary>
    public int SelectNum { get; private set; } = 1;

    /// <summary>What the selection costs.</summary>
    public int GoldNum => GetPirceWithUsedNum(isPre: false);

    bool isYachtGold => mPropId == YachtGold;
    bool isHeart => mPropId is 100403 or (>= 100501 and <= 100505);
    /// <summary>
    /// An article unknown to the save counts as sold out. A stock of 5 with 2 bought leaves 3.
    /// </summary>
    int Left => mUsedNum < 0 ? 0 : Math.Max(0, mMaxStock - mUsedNum);

    public void FillInfo(ExchangeItem item, LastCityGoldExchangePanel panel)
    {
        (mPropId, mIsAds, mParentPanel) = (item.id, item.isAds == 1, panel);
        // City gold has a stock like the rest, but yacht gold has no practical limit, and an image
        // replaces its count.
        mMaxStock = isYachtGold ? int.MaxValue : item.stock;
        priceAry = item.Prices;
        costImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}RoomTarget/{panel.cityId - 1}.png");
        ItemImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(mPropId == Gold ? $"{Icons}ExchangeIcon/{panel.cityId}.png" : $"{Icons}Prop/BigProp/prop_big_{mPropId}.png");
        exchangeBtn.Click.Add(OnExchangeBtnClick);
        // Bind looks at mPropId, so this must come after the fields are set.
        Bind(addBtn, 1);
        Bind(substractBtn, -1);
    }

    public void Appear(int index)
    {
        var fader = Get<Fader>()!;
        (fader.Alpha, Object.LocalScale) = (0, Vector3.One * 0.97f);
        // Rows come in one after another: row 3 begins to fade in after 0.21 seconds and to grow
        // after 0.31.
        fader.FadeTo(1, 0.5).Delay(0.07f * index);
        Object.ScaleTo(1, 1).Ease(Ease.OutElastic).Delay(0.1f + (0.07f * index));
    }

    /// <param name="isPre">With one unit more than is selected.</param>
    public int GetPirceWithUsedNum(bool isPre)
    {
        var units = SelectNum + (isPre ? 1 : 0);
        // Yacht gold and articles with a stock of one start at the last price, whatever was
        // bought. Others start at the number bought: with prices 2000, 3000, 4000, one bought and
        // two selected, the cost is 3000 + 4000 = 7000.
        return PriceOf(priceAry, isYachtGold || mMaxStock == 1 ? priceAry.Length - 1 : Math.Max(0, mUsedNum), units);
    }

    /// <summary>A tier without a price takes the next one's. Where there is none, nobody can afford it.</summary>
    public static int PriceOf(int[] prices, int bought, int units)
    {
        // A long, because two units without a price already add up to twice int.MaxValue. The
        // result is cut back to int.MaxValue at the end.
        var sum = 0L;
        for (var unit = bought; unit < bought + units; unit++)
            sum += prices.Skip(Math.Min(unit, prices.Length - 1)).FirstOrDefault(static price => price > 0, int.MaxValue);
        return (int)Math.Min(sum, int.MaxValue);
    }

    public void RefreshItem()
    {
        // Comes first, since Left is worked out from it.
        mUsedNum = mParentPanel.GetPropUsedNum(mPropId);
        // A selection of 3 with 2 left becomes 2; with none left it becomes 0, and the price with
        // it.
        SelectNum = Math.Min(Math.Max(SelectNum, 1), Left);
        titleTxt.Text = Text(CDManager.Data<BoosterInfoTable>().GetPropNameID(mPropId));
        limitTxt.Text = $"{Text(BoughtText)} {Math.Max(0, mUsedNum)}/{mMaxStock}";
        (limitTxt.Object.Shown, limitImg.Object.Shown) = (!isYachtGold, isYachtGold);
        itemHaveCountTxt.Text = isHeart || mPropId == Gold ? "" : string.Format(Text(OwnedText), isYachtGold ? PlayerRuntimeData.YachtGolds() : PropManager.GetPropCount(mPropId));
        ShowSelection();
    }

    public void OnExchangeBtnClick()
    {
        mParentPanel.ExchangeOnClick(mPropId, SelectNum, GoldNum, ItemImg.Object.Position, mIsAds);
        // The panel already has its copies of number and price, so this does not alter a trade
        // that still waits for its video.
        SelectNum = 1;
        RefreshItem();
        VoiceManager.PlayTouch(true);
    }

    void ShowSelection()
    {
        var (purse, isInStock) = (mParentPanel.PanelGoldsNum, Left > 0);
        (itemNumTxt.Text, costTxt.Text) = ($"{SelectNum}", $"{GoldNum}");
        exchangeBtn.Usable = isInStock && purse >= GoldNum && mParentPanel.IsTrading;
        costTxt.Get<BtnTxtAddShadowOutline>()!.SetNewBtnColor(exchangeBtn.Usable ? BtnColorType.Green : BtnColorType.Grey);
        costTxt.Tint = purse >= GoldNum ? Color.White : btnErrorColor;
        costTxt.Object.Shown = costImg.Object.Shown = isInStock;
        adsImg.Object.Shown = isInStock && mIsAds;
        soldOutTxt.Object.Shown = !isInStock;
        addBtn.Usable = CanAdd;
        substractBtn.Usable = SelectNum > 1;
    }

    /// <summary>
    /// Prices the whole larger selection: with 5000 gold and prices 2000, 3000, 4000, a second unit
    /// is allowed (5000) and a third is not (9000).
    /// </summary>
    bool CanAdd => SelectNum < Left && mParentPanel.PanelGoldsNum >= GetPirceWithUsedNum(isPre: true);

    void Bind(Button button, int step)
    {
        // Gold and yacht gold are bought in quantity, so holding the button goes on changing the
        // number.
        if (mPropId is Gold or YachtGold)
            button.Object.Add<LongPressHandle>().SetPressDownEvent(held => Change(step, times: held < 1 ? 1 : LargeStep));
        else
            button.Click.Add(() => Change(step, times: 1));
    }

    void Change(int step, int times)
    {
        // Checked before each unit, so a step of ten stops at the last one that can be afforded,
        // or at 1 on the way down.
        for (var i = 0; i < times && (step > 0 ? CanAdd : SelectNum > 1); i++)
            SelectNum += step;
        ShowSelection();
    }

    static string Text(int id) => LanguageManager.Instance.GetText(id);
}
