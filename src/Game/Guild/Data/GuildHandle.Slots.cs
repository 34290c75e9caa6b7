/*
 * Gives other classes access to the fields that GuildData holds for logos, lists of candidates and
 * the sign-in. Lists and the sign-in record are handed out as they are held, not copied, so a
 * change made by a caller is seen by the other holders. Each list of candidates comes with a load
 * status and a pair of callbacks, which are stored here but not run; whoever fetches the list has
 * to keep the three in step. Only the logo getters compute anything, and they do so once.
 */
namespace Tobrellan.Game.GuildSystem;

// Plain access to what the data holds
public partial class GuildHandle
{
    /// <summary>
    /// Masks one part of a packed logo number, so a part ranges from 0 to 31. It has to agree with
    /// LogoPassBits in GuildManager, which sets how far apart the parts lie.
    /// </summary>
    const int LogoPass = 31;   // five bits

    public bool GetAllowGuildSystemStart() => allowGuildSystemStart;
    /// <summary>
    /// Goes one way: nothing here sets it back to false.
    /// </summary>
    public void SetAllowGuildSystemStart() => allowGuildSystemStart = true;
    public Dictionary<int, int> GetOtherErrorCodeDic() => otherErrorCodeDic;

    // Logos
    public int GetLogoPassBase() => logoPassBase == -1 ? logoPassBase = LogoPass : logoPassBase;
    /// <summary>
    /// The texts are parsed on the first call, and later calls return that same list.
    /// </summary>
    public List<Color> GetLogoColorArray() => logoColorList ??= [.. logoColorArray.Select(static text => Color.Parse(text))];
    public List<int> GetLogoNoColorList() => logoNoColorList;

    // Guilds to join
    public List<GuildInfoAttribute>? GetDataJoinInfoList() => joinInfoList;
    public void SetJoinInfoList(List<GuildInfoAttribute>? list) => joinInfoList = list;
    public GuildInfoLoadStatus JoinInfoListLoadStatus { get => joinInfoListLoadStatus; set => joinInfoListLoadStatus = value; }
    /// <summary>
    /// Assigning replaces the callback held before; it does not add to it.
    /// </summary>
    public Action? JoinInfoListActionError { get => joinInfoListActionError; set => joinInfoListActionError = value; }
    public Action<List<GuildInfoAttribute>?>? JoinInfoListActionSuccess { get => joinInfoListActionSuccess; set => joinInfoListActionSuccess = value; }

    // Friends to invite
    public List<GuildPlayerAttribute>? GetDataInviteFriendRoleList() => inviteFriendRoleList;
    public void SetInviteFriendRoleList(List<GuildPlayerAttribute>? list) => inviteFriendRoleList = list;
    /// <summary>
    /// Does nothing if no list is held or the role is not in it.
    /// </summary>
    public void RemoveInviteFriendRoleList(GuildPlayerAttribute role) => inviteFriendRoleList?.Remove(role);
    public GuildInfoLoadStatus InviteFriendRoleListLoadStatus { get => inviteFriendRoleListLoadStatus; set => inviteFriendRoleListLoadStatus = value; }
    public Action? InviteFriendRoleListActionError { get => inviteFriendRoleListActionError; set => inviteFriendRoleListActionError = value; }
    public Action<List<GuildPlayerAttribute>?>? InviteFriendRoleListActionSuccess { get => inviteFriendRoleListActionSuccess; set => inviteFriendRoleListActionSuccess = value; }

    // Strangers to invite
    public List<GuildPlayerAttribute>? GetDataInvitePlayerRoleList() => invitePlayerRoleList;
    public void SetInvitePlayerRoleList(List<GuildPlayerAttribute>? list) => invitePlayerRoleList = list;
    public void RemoveInvitePlayerRoleList(GuildPlayerAttribute role) => invitePlayerRoleList?.Remove(role);
    public GuildInfoLoadStatus InvitePlayerRoleListLoadStatus { get => invitePlayerRoleListLoadStatus; set => invitePlayerRoleListLoadStatus = value; }
    public Action? InvitePlayerRoleListActionError { get => invitePlayerRoleListActionError; set => invitePlayerRoleListActionError = value; }
    public Action<List<GuildPlayerAttribute>?>? InvitePlayerRoleListActionSuccess { get => invitePlayerRoleListActionSuccess; set => invitePlayerRoleListActionSuccess = value; }

    // The daily sign-in
    public GuildSignAttribute GetGuildSignData() => GuildSignData;
    /// <summary>
    /// Kept apart from the status of the check-in itself, so that either can change without the
    /// other.
    /// </summary>
    public GuildInfoLoadStatus GuildSignLoadStatus { get => guildSignLoadStatus; set => guildSignLoadStatus = value; }
    public GuildInfoLoadStatus GuildSignCheckInLoadStatus { get => guildSignCheckInLoadStatus; set => guildSignCheckInLoadStatus = value; }
}
