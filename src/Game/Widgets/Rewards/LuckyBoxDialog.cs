/*
 * Adds one optional callback to a window, and no behaviour.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LuckyBoxDialog : WinBase
{
    public Action? callback;
}
