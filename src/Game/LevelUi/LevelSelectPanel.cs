namespace Tobrellan.Game;

[Pending]
public partial class LevelSelectPanel : WinBase
{
    public LevelSelectFillInfo? LevelSelectFillinfo;
    public LeaderBoardDialog? LeaderBoardComponent;

    public void CheckInitFriend() { }
    public void CheckInviteState(bool state) { }
    public void onLinkFacebook() { }
    public void onInviteBtn() { }
}
