using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A pack that its template names. The reward package of its product says what it holds.</summary>
public abstract class BaseGiftPanel : SalePackPanel
{
    // From the template
    public int Titlekey, Discount;
    public string productID = "";
    public bool IsOneTime;   // its cross only hides the body, for whoever opened it to ask once more

    public int treasureID;

    protected override List<Goods> Contents => SalePacks.InOrder(PackSale.ContentsOf(treasureID));

    public override void Init()
    {
        base.Init();
        CloseBtn!.Click.Remove(Close);
        CloseBtn.Click.Add(OnCloseBtnClick);
    }

    public virtual void InitProductID() => salePackData = salePackData with { Titlekey = Titlekey, ProductName = productID, Discount = Discount };

    public void OnCloseBtnClick()
    {
        if (IsOneTime)
            mBaseBg!.Shown = false;
        else
            Close();
    }

    protected void ShowGift(string place, Func<double>? secondsLeft)
    {
        mBaseBg!.Shown = true;
        ReleaseMap();
        InitProductID();
        treasureID = CDManager.Data<DailyBonusInfoTable>().GetTreasureIDByIapID(productID);
        ShowPack(place, secondsLeft);
    }
}
