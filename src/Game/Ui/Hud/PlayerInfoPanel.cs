namespace Tobrellan.Game;

[Pending]
public partial class PlayerInfoPanel : WinBase
{
    public void ChangeAddTimeBtnStatus(bool isImmediate) { }
}
