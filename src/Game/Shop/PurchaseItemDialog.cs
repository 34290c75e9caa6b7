/*
 * Keeps the quick-buy dialog's shared flags and close callback; its methods accept their arguments
 * and do nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class PurchaseItemDialog : WinBase
{
    public static bool sIsPurchasing;
    public static bool sPurchasingStatus;
    public static PropItem? sHUDPropItem;
    public Action? CloseAct;

    public void SetQuickBuyType(QuickBuyType type) { }
    public void UpdateInfo(int status) { }
    public void AddCloseAniFlyItem(int Id, int count) { }
}
