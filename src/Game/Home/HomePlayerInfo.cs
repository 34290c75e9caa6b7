/*
 * Holds a flag, and takes the button's state without acting on it.
 */
namespace Tobrellan.Game;

[Pending]
public partial class HomePlayerInfo : WinBase
{
    public void ChangeAddTimeBtnState(bool isImmediate) { }
    public bool isInited;
}
