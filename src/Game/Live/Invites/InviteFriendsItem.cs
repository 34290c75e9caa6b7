/*
 * Shows one place for an invited player and pays out its diamonds. Initialize binds a slot and its
 * index, and decides which parts are shown; it can run again on the same item. A click on the
 * claim button asks the server, and only after an answer is the friend marked as claimed, the
 * diamonds added and the red dot notified.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.DremloCooking.Activity.InviteFriends;

/// <summary>A place for an invited player: free, taken with diamonds to claim, or paid.</summary>
public class InviteFriendsItem : Component
{
    const string Busy = "BusynessDialog";
    const int NamelessText = 205510;

    static readonly int[] _indexToGemCount = [25, 30, 35, 40, 50];

    // From the template
    public SceneObject Taken = null!, Free = null!, PhotoNode = null!, Claimed = null!;
    public Label TextPlayerName = null!, TextDiamond = null!;
    public Button BtnClaim = null!;

    DmSaveData.InvitedFriendData? _friendData;
    int _selfIndex;

    /// <summary>
    /// Depends on the place, not on the friend: index 0 gives 25, index 4 gives 50, and an index
    /// beyond that throws.
    /// </summary>
    int Diamonds => _indexToGemCount[_selfIndex];

    public void Initialize(DmSaveData.InvitedFriendData? friendData, int index)
    {
        (_friendData, _selfIndex) = (friendData, index);
        // The panel binds its items at each filling, so the old handler has to go; otherwise one
        // click would send several claims.
        BtnClaim.Click.Clear();
        BtnClaim.Click.Add(() => Go(ClaimInviteReward()));
        TextDiamond.Text = $"{Diamonds}";
        Taken.Shown = friendData?.UserId is not null;
        Free.Shown = !Taken.Shown;
        Claimed.Shown = friendData is { IsClaimed: true };
        BtnClaim.Object.Shown = !Claimed.Shown;
        TextPlayerName.Text = friendData?.DisplayName is { Length: > 0 } name ? name : Words.Of(NamelessText);
        if (Taken.Shown)
            RefreshHead();
    }

    public void RefreshHead()
    {
        // Tries the local photo first and downloads only when there is none; the callback then
        // tries the same check again.
        if (_friendData is { } friend && !ShowPhoto(friend))
            Global.FBPFmanager.DownLoadSinglePlayerPic(friend.AvatarUrl, friend.UserId, _ => ShowPhoto(friend));
    }

    bool ShowPhoto(DmSaveData.InvitedFriendData friend) => CommonDefine.Common.CheckAndSetPlayerLocalPhoto(PhotoNode.Live(), friend.AvatarUrl, friend.UserId, 0);

    /// <summary>The diamonds come with the server's answer, also when the panel has gone by then.</summary>
    public async Task ClaimInviteReward()
    {
        // A free place has no UserId, so a click on it sends nothing.
        if (_friendData?.UserId is not { } friend)
            return;
        UIManager.OpenPanel(Busy);
        var request = new ClaimReferralRewardsRequest { referralId = friend, userId = Global.FBPFmanager.GetLocalPlayFabID(), countryCode = Prefs.Text("CountryCode") };
        var answer = await ServerHttpApiAsync.ClaimReferralRewardsAsync(request);
        // Stands before the null check, so that the busy panel also goes when there was no answer.
        UIManager.ClosePanel(Busy);
        if (answer is null)
            return;
        PlayerRuntimeData.SetFriendClaimed(friend);
        ClaimAnim();
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_InviteFriends);
    }

    public void ClaimAnim()
    {
        List<int> ids = [(int)EProp.EP_PropDiamonds], counts = [Diamonds];
        PropManager.AddPropByRewardList(ids, counts);
        // The item may have gone during the wait. The diamonds are added above this check, and
        // only the display is skipped.
        if (this.Live() is null)
            return;
        UIManager.OpenPanel("RewardsPanel", new UIParam().SetSingParam("ids", ids).SetSingParam("counts", counts));
        (BtnClaim.Object.Shown, Claimed.Shown) = (false, true);
    }
}
