/*
 * Accepts two calls for a button and changes no state.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LimitItemAni : Component
{
    public void ShowBtn() { }
    public void ShowBtnAni() { }
}
