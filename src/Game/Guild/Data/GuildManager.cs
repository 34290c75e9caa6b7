/*
 * Resets the guild system for another account, matches the chat link to membership, opens the main
 * panel and answers which red dots are lit. A stored guild ID of -1 means no guild, both here and
 * for the link. The red dot checks only read state that the loading code and the chat have set,
 * and they stay dark while PlayerBeKickedOut is set. That flag is cleared by ForgetAll or by the
 * confirmed notice.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The guild, as the rest of the game reaches it.</summary>
public partial class GuildManager : GuildServer
{
    const string Busy = "BusynessDialog";

    /// <summary>Another account: what the last one's guild wrote, asked and offered is none of its business.</summary>
    public void ResetData()
    {
        // ManagerSocketSetup and the sending of news go by this ID, so from here on they treat the
        // player as being in no guild.
        PlayerRuntimeData.SetGuildID(-1);
        GuildWebSocketHandle.Instance.Live()?.SocketClose();
        ForgetAll();
    }

    void ForgetAll()
    {
        GuildPot.Forget();
        DataChat.SetValue(null);
        DataHeart.SetValue(null);
        DataMember.SetValue(null);
        DataMessageInvitation.SetValue(null);
        DataMessageApplication.SetValue(null);
        DataRankGlobalGuild.SetValue(null);
        DataRankLocalGuild.SetValue(null);
        DataRankGlobalPlayer.SetValue(null);
        DataRankFrientPlayer.SetValue(null);
        (joinInfoList, inviteFriendRoleList, invitePlayerRoleList) = (null, null, null);
        (DataChat.RedpointNewUserMessage, DataChat.RedpointNewHelpRequest) = (false, false);
        DataChat.ChatPlayerRequestAttribute = null;
        // The notice of an expulsion belongs to the old account; with the flag down it is no
        // longer shown.
        DataGuild.PlayerBeKickedOut = false;

        // The statuses go back only now, so that whoever reacts to them finds the values above
        // already gone.
        DataGuild.OnNone();
        DataChat.OnNone();
        DataHeart.OnNone();
        DataMember.OnNone();
        DataMessageInvitation.OnNone();
        DataMessageApplication.OnNone();
        DataRankGlobalGuild.OnNone();
        DataRankLocalGuild.OnNone();
        DataRankGlobalPlayer.OnNone();
        DataRankFrientPlayer.OnNone();
        DataMain.OnNone();
    }

    /// <summary>The link is open exactly while the player is in a guild.</summary>
    public void ManagerSocketSetup()
    {
        if (GuildWebSocketHandle.Instance.Live() is not { } link)
            return;
        // Acts only if membership and link disagree, so it can be called after any change: a
        // member with a closed link opens it, a non-member with an open one closes it, and the
        // other two cases do nothing.
        var isMember = PlayerRuntimeData.GetGuildID() != -1;
        if (isMember && !link.SocketStatus())
            link.SocketInit(OwnId);
        else if (!isMember && link.SocketStatus())
            link.SocketClose();
    }

    // The panel

    public void MainPanelOpen(GuildPanelMark mark)
    {
        // The connection and login are checked before the name. A player without a name is asked
        // for one first, and the guild panel opens when that dialog closes, with the mark asked
        // for here.
        if (!CheckNetwork.Check() || !UserLogin.Instance.IsPlayFabLoggedIn)
            UIManager.OpenPanel("NetOffLineDialog");
        else if (PlayerRuntimeData.CheckIsHaveLocalName())
            Open();
        else
            UIManager.OpenPanel("ModifyNameDialog", new UIParam().SetSingParam("CloseCallBack", (Action)Open));

        void Open() => UIManager.OpenPanel(Common.GuildMainPanel, new UIParam().SetSingParam("Mark", mark));
    }

    /// <summary>
    /// Default if the panel does not exist.
    /// </summary>
    public GuildPanelMark MainPanelGetMark() => UIManager.GetExistencePanelByName<GuildMainPanel>(Common.GuildMainPanel).Live()?.GetMark() ?? GuildPanelMark.Default;

    // Red dots. Who was put out of the guild first has to hear of it.

    public bool RedPointCheckChatNewUserMessage() => !DataGuild.PlayerBeKickedOut && DataChat.RedpointNewUserMessage;
    public bool RedPointCheckChatNewHelpRequest() => !DataGuild.PlayerBeKickedOut && DataChat.RedpointNewHelpRequest;
    public bool RedPointCheckTournamentGetRewards() => !DataGuild.PlayerBeKickedOut && GuildTournamentManager.Instance.ActivityStatus == ActivityStatus.Reward;
    public bool RedPointCheckTournamentGetNewActivity() => !DataGuild.PlayerBeKickedOut && GuildTournamentManager.Instance.DataActivity.RedpointNewActivityStatus();
    public bool RedPointCheckMessageGetGuildInvitation() => HasLetters(GuildPlayerStatus.Free, DataMessageInvitation.MessageInvitationAttribute.Count);
    public bool RedPointCheckMessageGetPlayerApplication() => HasLetters(GuildPlayerStatus.Leader, DataMessageApplication.MessageApplicationAttribute.Count);

    /// <summary>
    /// PlayerStatus counts only once the guild's data has loaded. Two applications light the dot
    /// for a leader, but not for another member.
    /// </summary>
    bool HasLetters(GuildPlayerStatus reader, int letters) =>
        !DataGuild.PlayerBeKickedOut && DataGuild.Status == DataLoadingStatus.Success && DataGuild.PlayerStatus == reader && letters > 0;
}
