namespace Tobrellan.Game;

/// <summary>The merchant's pack, for whoever opens it without going to him.</summary>
public class MysteryShopPanel : SalePackPanel
{
    protected override void Fill()
    {
        salePackData = BeCtrlMysteryShopManager.SalePackData;
        ReleaseMap(nameof(MysteryShopPanel));
        ShowPack(nameof(MysteryShopPanel), () => salePackData.SecondsLeft());
    }

    // He sells it again and again.
    protected override void RecordSale() { }
}
