/*
 * Sells all decorations the player lacks in a single deal. Fill calls InitSR, which lists them,
 * draws their icons and sets the price in diamonds after counting the festival currency still
 * held. AllExchange relies on that list and price: it takes the payment, hands out the
 * decorations, then the collection gifts they unlock, and closes. The close button only toggles a
 * confirmation; the real Close comes from the confirm button, the end of the countdown or a
 * finished deal.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The last call after a festival: all decorations that are missing, for what is left of its currency and some diamonds.</summary>
public class ActivityYachtAllExchangePanel : TopPanel
{
    public const int ExchangeRatio = 25;   // currency for a diamond

    const int Diamonds = (int)EProp.EP_PropDiamonds;
    const int Discount = 50, LastCallDays = 2;

    // From the template
    public Button buyBtn = null!, confirmCloseBtn = null!, cancelCloseBtn = null!;
    public Countdown timeTxt = null!;
    public Label costText = null!, discountText = null!;
    public SceneObject closePopNode = null!, content = null!, yachtItem = null!;

    public int costValue;

    List<SingleActivityYachtDecoInfo> unOwnItemInfoList = [];
    int eventID;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    /// <summary>
    /// 0 when no festival currency is set, and never negative, so it cannot raise the price.
    /// </summary>
    static int Held => Festival.GetActivityCurrency() > 0 ? Math.Max(0, PropManager.GetPropCount(Festival.GetActivityCurrency())) : 0;

    public override void Init()
    {
        base.Init();
        // Takes the direct Close off the button, so that a click asks for confirmation first.
        CloseBtn!.Click.Remove(Close);
        CloseBtn.Click.Add(OnClickCloseBtn);
        buyBtn.Click.Add(AllExchange);
        confirmCloseBtn.Click.Add(Close);
        cancelCloseBtn.Click.Add(() => closePopNode.Shown = false);
        timeTxt.Over.Add(Close);
    }

    protected override void Fill()
    {
        closePopNode.Shown = false;
        discountText.Text = Common.FixedDiscountStr(Discount);
        InitSR();
        timeTxt.Until(Festival.GetFestivalEndTime().AddDays(LastCallDays), Common.GetActivityRemainTimeTxt);
    }

    public override void Close()
    {
        closePopNode.Shown = false;
        base.Close();
    }

    public void OnClickCloseBtn() => closePopNode.Shown = !closePopNode.Shown;

    public void InitSR()
    {
        eventID = Festival.GetFestivalID();
        unOwnItemInfoList = [.. ActivityYachtDecoShop.Decorations.Where(static offer => !PropManager.HaveProp(offer.typeActivity.itemId))];
        // Runs backwards, so that the indexes still to visit hold even if destroying a child
        // shortens the list.
        for (var i = content.Count - 1; i >= 0; i--)
            content[i].Destroy();
        foreach (var offer in unOwnItemInfoList)
        {
            var icon = yachtItem.Copy(content);
            icon.Shown = true;
            icon.Child("Icon")!.Get<GoodsPicture>()!.Show(ActivityYachtData.IconOf(offer.typeActivity));
        }
        // Prices of 1000 with 400 held leave 600, which is 24 diamonds. The division rounds down,
        // so 610 also costs 24, and holding more than the total costs 0.
        costValue = Math.Max(0, (unOwnItemInfoList.Sum(static offer => offer.typeActivity.quantity) - Held) / ExchangeRatio);
        costText.Text = $"{costValue}";
    }

    public void AllExchange()
    {
        if (!IsOpened || unOwnItemInfoList.Count == 0)
            return;
        // Nothing has been taken yet, and the panel stays open behind the shop for another try.
        if (PropManager.GetPropCount(Diamonds) < costValue)
        {
            DataAnalysis.RecordShopEntered(EShopEnterSource.None, "GAME_STORE");
            UIManager.OpenPanel("ShopPanel");
            return;
        }
        PropManager.ConsumptionProps(Diamonds, costValue);
        // Takes the whole remainder of the currency, as the price has already allowed for it.
        if (Held > 0)
            PropManager.ConsumptionProps(Festival.GetActivityCurrency(), Held);
        // Counted before the decorations are added, since the gifts depend on the difference.
        var before = Festival.GetActivityYachtDecoGetCount();
        foreach (var offer in unOwnItemInfoList)
        {
            PropManager.AddProp(offer.typeActivity.itemId, 1, false);
            ActivityYachtData.SaveSkinID(offer.id, eventID);
        }
        // An empty list makes a further AllExchange return at its first check.
        unOwnItemInfoList.Clear();
        GiveCollectionGifts(before);
        UIManager.RefreshGeneralHudAllCurrencyCount();
        ActivityHomeManager.instance.Live()?.ReFreshAllYachtItem();
        Close();
    }

    /// <summary>All gifts that the collection has reached in one go, together.</summary>
    static void GiveCollectionGifts(int before)
    {
        var now = Festival.GetActivityYachtDecoGetCount();
        List<Goods> gifts = [];
        foreach (var (index, limit) in Festival.ValentineYachtDecoGiftsRewardLimit.Index())
        {
            // Pays the limits passed by this deal: going from 3 to 8, limits 5 and 8 pay, while 3
            // was reached before.
            if (limit > before && limit <= now)
                gifts.AddRange(PackSale.ContentsOf(Festival.GetValentineYachtDecoGiftsRewardID(index)));
        }
        if (gifts.Count == 0)
            return;
        PackSale.Grant(gifts);
        // Merges equal goods for display only: counts 2 and 3 of one id appear as 5.
        var sums = gifts.GroupBy(static goods => goods.Id, static (id, same) => new Goods(id, same.Sum(static goods => goods.Count))).ToList();
        AnimationHelp.ShowRewardsPanelAnim(sums.ConvertAll(static goods => goods.Id), sums.ConvertAll(static goods => goods.Count), null, null);
    }
}
