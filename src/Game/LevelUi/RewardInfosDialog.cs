/*
 * Names the entry points of a reward dialog: setting, refreshing and confirming.
 */
namespace Tobrellan.Game;

[Pending]
public partial class RewardInfosDialog : WinBase
{
    public void SetItem(int itemID, int count, Action? completeCB) { }
    public void RefreshInfo() { }
    public void OnConfirm() { }
}
