namespace Tobrellan.Game;

[Pending]
public partial class BattlePassPurchaseDialog : WinBase
{
    public Action<bool>? GetTicketCallBack;
}
