/*
 * Holds the player's guild and derives his standing in it whenever SetValue gets an answer. A
 * changed guild ID is stored and the tournament's data begin anew, and the socket is set up last,
 * when the new state is in place. The kicked-out flag is kept apart from this, and its setter
 * tells the menu and the red points.
 */
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The player's guild, and what he is in it.</summary>
public class GuildInfoServer : DataLoadingAttribute<GuildInfoServer>
{
    static readonly ESubjectType[] dots =
    [
        ESubjectType.ENET_GuildChatGetNewUserMessage, ESubjectType.ENET_GuildChatGetNewHelpRequest,
        ESubjectType.ENET_GuildTournamentGetNewActivity, ESubjectType.ENET_GuildTournamentGetRewards,
        ESubjectType.ENET_GuildMessageGetGuildInvitation, ESubjectType.ENET_GuildMessageGetPlayerApplication,
    ];

    public bool playerBeKickedOut;

    public GuildInfoAttribute? DataGuild { get; private set; }
    public GuildPlayerStatus PlayerStatus { get; private set; }

    /// <summary>The player was put out of the guild and has not yet been told.</summary>
    public bool PlayerBeKickedOut
    {
        get => playerBeKickedOut;
        set
        {
            if (playerBeKickedOut == value)
                return;
            playerBeKickedOut = value;
            UIManager.GetExistencePanelByName<MenuPanel>(CommonDefine.Common.MenuPanel).Live()?.GuildWarningRefresh();
            foreach (var dot in dots)
                RedPointEventSystem.Instance.NotifySubject(dot);
        }
    }

    public void SetValue(GuildInfoAttribute? info)
    {
        DataGuild = info;
        // Null is an answer too: it means Free, while None is left to an account whose guild is
        // not known yet.
        PlayerStatus = info is null ? GuildPlayerStatus.Free
            : info.LeaderID == Global.FBPFmanager.GetLocalPlayFabID() ? GuildPlayerStatus.Leader
            : GuildPlayerStatus.Member;
        // No guild counts as -1: leaving guild 7 turns 7 into -1 and resets the tournament, while
        // fetching guild 7 again does not.
        var gid = info?.GID ?? -1;
        if (gid != PlayerRuntimeData.GetGuildID())
        {
            PlayerRuntimeData.SetGuildID(gid);
            GuildTournamentManager.Instance.ManagerDataInit();
        }
        GuildManager.Instance.ManagerSocketSetup();
    }

    /// <summary>Another account: nothing is known of its guild yet.</summary>
    public override void OnNoneExpand() => (DataGuild, PlayerStatus) = (null, GuildPlayerStatus.None);
}
