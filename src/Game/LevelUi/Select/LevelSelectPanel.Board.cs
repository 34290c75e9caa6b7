/*
 * Runs the leader board and swaps its list for the Facebook link part when the player is not
 * linked. PrepareBoard holds the scroll box still and puts CheckInitFriend off by half a second;
 * that method fills the board and hands it CheckInviteState as callback. A login from
 * onLinkFacebook leads back to CheckInitFriend.
 */
namespace Tobrellan.Game;

// The ranking beside the level, and the ways to get friends onto it.
public partial class LevelSelectPanel
{
    const string RankRow = "Assets/CommonPanel/Prefab/LeaderBoard/LeaderBoardRankItem2.prefab";

    // From the template
    public LeaderBoardDialog LeaderBoardComponent = null!;
    public SceneObject LinkFacebook = null!, RankPanelList = null!;
    public Button InviteBtn = null!;
    public ScrollBox ScrollRectComp = null!;

    static bool IsLinked => UserLogin.Instance.IsFacebookAvailable;

    // Filling the list would make the opening stutter.
    void PrepareBoard()
    {
        LeaderBoardComponent.RefreshBgImg();
        ScrollRectComp.Enabled = false;
        // Scheduled by name, so that Close can cancel it.
        After(0.5, nameof(CheckInitFriend));
    }

    public void CheckInitFriend()
    {
        ScrollRectComp.Enabled = true;
        LeaderBoardComponent.Init(false, RankRow, CheckInviteState, ELeaderBoardWindowType.ELBWT_Global);
        LeaderBoardComponent.RefreshViewPanel();
        LinkFacebook.Shown = false;
        RankPanelList.Shown = true;
        if (IsLinked)
            return;
        var hasGift = CommonDefine.Common.IsNeedShowFirstLoginReward();
        var gift = LinkFacebook.Child("FacebookLoginReward_Short")!;
        gift.Shown = LinkFacebook.Child("rewardinfo")!.Shown = hasGift;
        if (hasGift)
            gift.Get<ClipPlayer>()!.Play("FacebookLoginReward");
        InviteBtn.Object.Shown = false;
    }

    /// <summary>True when the tab of friends is open and the player is alone on it.</summary>
    public void CheckInviteState(bool state)
    {
        if (IsLinked)
        {
            // A linked player gets the invite button, and the list stays as it is.
            InviteBtn.Object.Shown = state;
            return;
        }
        // Link part and list exclude each other: state true hides the list and stops its
        // scrolling, false brings both back.
        LinkFacebook.Shown = state;
        ScrollRectComp.Enabled = RankPanelList.Shown = !state;
    }

    public void onLinkFacebook()
    {
        VoiceManager.PlayTouch(true);
        // The login may answer after the panel is gone; Live then gives null and nothing is
        // rebuilt.
        if (!CommonDefine.Common.OpenCommNetErrorDialog())
            UserLogin.Instance.LoginFacebook(() => this.Live()?.CheckInitFriend());
    }

    public void onInviteBtn()
    {
        VoiceManager.PlayTouch(true);
        if (!CommonDefine.Common.OpenCommNetErrorDialog())
            Global.FBPFmanager.FaceBookInvite();
    }
}
