namespace Tobrellan.Game.GuildSystem;

/// <summary>All that is known of guilds. It lives for the whole run.</summary>
public class GuildData : GuildDefine
{
    public bool allowGuildSystemStart = true;

    // Logos
    public int logoPassBase = -1;
    public List<Color>? logoColorList;
    public string[] logoColorArray =
    [
        "#ff2d7d", "#ffb438", "#b9ff14", "#60cff1", "#dd52ff",
        "#ff342d", "#ffd138", "#8ff500", "#608cf1", "#ff52f8",
        "#ff6452", "#fdfe0a", "#3cdf61", "#7252ff", "#ff52aa",
        "#ff8f52", "#d8ff1f", "#3cdfcf", "#a952ff", "#ff5270",
    ];
    public List<int> logoNoColorList = [0, 1, 2, 3, 4, 10, 11, 12, 13];

    /// <summary>The signs with colours of their own come first in the editor: its places to signs, and back.</summary>
    public Dictionary<int, int> DataLogoConvertForward = new() { [5] = 10, [6] = 11, [7] = 12, [8] = 13, [9] = 5, [10] = 6, [11] = 7, [12] = 8, [13] = 9 };
    public Dictionary<int, int> DataLogoConvertBackward = new() { [10] = 5, [11] = 6, [12] = 7, [13] = 8, [5] = 9, [6] = 10, [7] = 11, [8] = 12, [9] = 13 };

    // The player's guild
    public GuildMainServer DataMain { get; } = new();
    public GuildInfoServer DataGuild { get; } = new();
    public GuildChatServer DataChat { get; } = new();
    public GuildHeartServer DataHeart { get; } = new();
    public GuildMemberServer DataMember { get; } = new();

    // Guilds that the player may join
    public List<GuildInfoAttribute>? joinInfoList;
    public GuildInfoLoadStatus joinInfoListLoadStatus;
    public Action? joinInfoListActionError;
    public Action<List<GuildInfoAttribute>?>? joinInfoListActionSuccess;

    // Boards
    public GuildRankGlobalGuildServer DataRankGlobalGuild { get; } = new();
    public GuildRankLocalGuildServer DataRankLocalGuild { get; } = new();
    public GuildRankGlobalPlayerServer DataRankGlobalPlayer { get; } = new();
    public GuildRankFriendPlayerServer DataRankFrientPlayer { get; } = new();

    // Letters
    public GuildMessageInvitationServer DataMessageInvitation { get; } = new();
    public GuildMessageApplicationServer DataMessageApplication { get; } = new();

    // Whom the leader may invite
    public List<GuildPlayerAttribute>? inviteFriendRoleList;
    public GuildInfoLoadStatus inviteFriendRoleListLoadStatus;
    public Action? inviteFriendRoleListActionError;
    public Action<List<GuildPlayerAttribute>?>? inviteFriendRoleListActionSuccess;
    public List<GuildPlayerAttribute>? invitePlayerRoleList;
    public GuildInfoLoadStatus invitePlayerRoleListLoadStatus;
    public Action? invitePlayerRoleListActionError;
    public Action<List<GuildPlayerAttribute>?>? invitePlayerRoleListActionSuccess;

    // The daily sign-in
    public GuildSignAttribute GuildSignData = new();
    public GuildInfoLoadStatus guildSignLoadStatus;
    public GuildInfoLoadStatus guildSignCheckInLoadStatus;

    /// <summary>What the server refuses, as text.</summary>
    public Dictionary<int, int> otherErrorCodeDic = new() { [101] = 200638, [102] = 200639, [103] = 200640, [104] = 200736 };

    protected static string? OwnId => Global.FBPFmanager.GetLocalPlayFabID();

    /// <summary>Null unless the guild's panel is on the screen.</summary>
    protected static GuildMainPanel? OpenedPanel =>
        UIManager.GetExistencePanelByName<GuildMainPanel>(CommonDefine.Common.GuildMainPanel) is { IsOpened: true } panel ? panel : null;
}
