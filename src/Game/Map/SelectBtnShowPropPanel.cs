/*
 * A window whose FillInfo takes a text and an optional callback.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SelectBtnShowPropPanel : WinBase
{
    public void FillInfo(string propTxt, Action? Cb) { }
}
