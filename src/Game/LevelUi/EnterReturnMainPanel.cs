/*
 * Holds one quit callback; setting another replaces it, and null clears it.
 */
namespace Tobrellan.Game;

[Pending]
public partial class EnterReturnMainPanel : WinBase
{
    public Action? QuitToCityCB;

    public void SetQuitToCityAction(Action? cb) => QuitToCityCB = cb;
    public void OnEnterBtnClick() { }
    public void FillInfo() { }
}
