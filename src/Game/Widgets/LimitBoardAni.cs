/*
 * Holds a CloseCallback beside the board's show and close calls, which change no state.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LimitBoardAni : Component
{
    public Action? CloseCallback;

    public void DisplayBoard(bool autoClose) { }
    public void CloseBoard(bool doCloseCallback) { }
    public void CloseSoonBoard(bool doCloseCallback) { }
}
