/*
 * Offers empty refresh and Init calls for the leaderboard's window, and the callback type that
 * passes a toggle's state.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LeaderBoardDialog : WinBase
{
    public void RefreshViewPanel() { }
    public void RefreshBgImg() { }
    public void Init(bool state, string cellPath, CheckToggleCallBack callback, ELeaderBoardWindowType windowType) { }
    public delegate void CheckToggleCallBack(bool state);
}
