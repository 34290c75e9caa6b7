/*
 * Holds a public flag; SetSalePackTempInfo leaves it as it is.
 */
namespace Tobrellan.Game;

[Pending]
public partial class BeCtrlMysteryShopManager : Component
{
    public static bool IsMysteryShopCome;

    public static void SetSalePackTempInfo(DmSaveData.SalePackData data) { }
}
