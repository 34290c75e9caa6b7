namespace Tobrellan.Game;

[Pending]
public partial class BattlePassPurchaseDialogNew : WinBase
{
    public Action<bool>? GetTicketCallBack;
}
