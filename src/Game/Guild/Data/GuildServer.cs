/*
 * Keeps the player's guild in step with the server: fetches it whole and handles founding,
 * joining, leaving, editing and the removal of a member. A change of membership calls Begin to set
 * the lines to loading, sends its request, and ends in Enter or Stay, or in a Finish of its own.
 * Values are stored before Finish, since Finish runs those who wait and they may read several
 * lines. Refused logs a refusal and hands on its code, and InGuild guards the calls that need a
 * guild.
 */
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildSystem;

/// <summary>Asks the server, stores what it answers, and tells whoever has asked. Each call ends with exactly one of its two actions.</summary>
public partial class GuildServer : GuildHandle
{
    /// <summary>
    /// The code for failures found on this side, where the server has given none.
    /// </summary>
    const int NoCode = 0;

    // What a change of membership fetches anew, in the order in which those who wait are told
    IDataLine[] GuildLines => [DataMember, DataChat, DataGuild];

    /// <summary>The whole guild anew. While a fetch runs, the callbacks wait for that one.</summary>
    public void ServerMainDataAcquisition(bool isForce, DataLoadingParameter[]? callbacks)
    {
        // False means that a fetch runs already and the callbacks have joined it. With isForce a
        // second request goes out even then.
        if (!DataMain.OnLoading(isForce, callbacks))
            return;
        // Checked after OnLoading, so the callbacks are already registered and OnFailure runs them
        // at once.
        if (!CheckNetwork.Check() || !UserLogin.Instance.IsPlayFabLoggedIn)
        {
            DataMain.OnFailure();
            return;
        }
        ServerApi.GetTeamData(new() { userId = OwnId }, result =>
        {
            DataGuild.SetValue(HandleGuildConvert(result?.teamProfile));
            DataChat.SetValue(result?.messages);
            DataMember.SetValue(HandlePlayerConvert(result?.teamMembers));
            // DataMain comes last, so whoever waits for the whole guild is told after those who
            // wait for its parts. An answer without a team ends as a success here, unlike in
            // Enter.
            Finish(true, DataGuild, DataChat, DataMember, DataMain);
        }, error => Refused("the guild", error, _ => Finish(false, DataGuild, DataChat, DataMember, DataMain)));
    }

    /// <summary>At every change of scene, until it has succeeded once.</summary>
    public void ServerGuildDataAcquisition()
    {
        // Once the data is there a change of scene sees to the chat link alone. Otherwise it
        // starts a fetch or, being unforced, joins the one that runs.
        if (DataMain.Status == DataLoadingStatus.Success)
            GuildManager.Instance.ManagerSocketSetup();
        else
            ServerMainDataAcquisition(false, []);
        // The pot fills without the player, and a dot tells him of its gifts.
        if (PlayerRuntimeData.GetGuildID() is not -1 and var guild && CheckNetwork.Check() && UserLogin.Instance.IsPlayFabLoggedIn)
            GetTeamCheckInData(OwnId, guild);
    }

    // Membership

    public void CreatGuild(GuildAttributePage.GuildAttributeData panelData, Action? success, Action? error)
    {
        Begin(GuildLines);
        var request = new CreateTeamRequest
        {
            ownerId = OwnId,
            type = panelData.type,
            name = panelData.name,
            avatar = panelData.logoID,
            minStar = panelData.limit,
            description = panelData.description,
        };
        // The caller's error action takes no code, so both ways to fail drop it.
        ServerApi.CreateTeam(request, result => Enter(result, success, _ => error?.Invoke()), failure => Stay("a new guild", failure, _ => error?.Invoke()));
    }

    public void JoinGuild(int guildID, Action? success, Action<int>? error)
    {
        Begin(GuildLines);
        ServerApi.JoinTeam(new() { teamId = guildID, userId = OwnId, userKeys = PlayerRuntimeData.PlayerGetTotalStars() },
            result => Enter(result, success, error), failure => Stay("a place in the guild", failure, error));
    }

    public void LeaveGuild(Action? success, Action<int>? error)
    {
        // The link closes before the request goes out: the player's own leave message, coming in
        // by it, would make ChatMessageHandle run PlayerLeaveExecute as well.
        GuildWebSocketHandle.Instance.Live()?.SocketClose();
        Begin(GuildLines);
        ServerApi.LeaveTeam(new() { userId = OwnId }, _ =>
        {
            // The lines are emptied after the server has agreed; until then the old guild stays
            // readable, though its lines are loading.
            DataMember.SetValue(null);
            DataChat.SetValue(null);
            DataGuild.SetValue(null);
            Finish(true, GuildLines);
            success?.Invoke();
        }, failure =>
        {
            // The player is still in the guild, so the chat is opened again. SocketClose has
            // cleared the UID, which is why it must be given anew.
            GuildWebSocketHandle.Instance.Live()?.SocketInit(OwnId);
            Stay("the leave", failure, error);
        });
    }

    public void EditGuild(GuildAttributePage.GuildAttributeData panelData, Action? success, Action? error)
    {
        if (!InGuild(out var guild, _ => error?.Invoke()))
            return;
        var request = new UpdateTeamProfileRequest
        {
            teamId = guild.GID,
            ownerId = OwnId,
            name = panelData.name,
            description = panelData.description,
            avatar = panelData.logoID,
            type = panelData.type,
            minStar = panelData.limit,
        };
        // The answer is not read. Once the server agrees, the panel's values are copied into the
        // guild object already held, so whoever has a reference to it sees them.
        ServerApi.UpdateTeamProfile(request, _ =>
        {
            (guild.Name, guild.Description, guild.Logo) = (panelData.name, panelData.description, panelData.logoID);
            (guild.LimitType, guild.LimitStars) = (panelData.type, panelData.limit);
            success?.Invoke();
        }, failure => Refused("the guild's new face", failure, _ => error?.Invoke()));
    }

    /// <summary>The leader removes a member.</summary>
    public void KictoutPlayer(GuildPlayerAttribute role, Action? success, Action<int>? error)
    {
        if (!InGuild(out var guild, error))
            return;
        // The same request as for leaving, but with the member's id in place of the player's own.
        ServerApi.LeaveTeam(new() { userId = role.UID }, _ =>
        {
            // The lines start loading after the removal is confirmed, so a refused removal leaves
            // them untouched. The chat is not fetched and is left out.
            Begin(DataGuild, DataMember);
            ServerApi.QueryTeam(new() { teamId = guild.GID }, result =>
            {
                if (result?.teamProfile is { } team)
                {
                    DataMember.SetValue(HandlePlayerConvert(result.teamMembers));
                    DataGuild.SetValue(HandleGuildConvert(team));
                }
                // Reached with or without a team in the answer; without one the old values stay,
                // and Removed takes the member out of them.
                Removed(role, success);
            }, failure => Refused("the members that are left", failure, _ => Removed(role, success)));
        }, failure => Refused("the member's removal", failure, error));
    }

    // He is gone, also when the new list has not come.
    void Removed(GuildPlayerAttribute role, Action? success)
    {
        // Does nothing when a new list has come that no longer holds him. The lines end as a
        // success even if that list failed, because the removal itself went through.
        DataMember.DataMember?.RemoveAll(member => member.UID == role.UID);
        Finish(true, DataMember, DataGuild);
        success?.Invoke();
    }

    // The player is in a guild now, or its leader has let somebody in.
    void Enter(JoinTeamResult? result, Action? success, Action<int>? error, Action? stored = null)
    {
        // Without a team there is nothing to store: the old values stay, the lines end as failed,
        // and error gets NoCode.
        if (result?.teamProfile is not { } team)
        {
            Log.Warn("The game server has let somebody into a guild, but did not say which");
            Finish(false, GuildLines);
            error?.Invoke(NoCode);
            return;
        }
        DataMember.SetValue(HandlePlayerConvert(result.teamMembers));
        DataGuild.SetValue(HandleGuildConvert(team));
        DataChat.SetValue(result.messages);
        // Those who wait at the lines are told first, then the caller's list is tidied by stored,
        // and success comes last.
        Finish(true, GuildLines);
        stored?.Invoke();
        success?.Invoke();
    }

    /// <summary>
    /// The counterpart of Enter for a refusal: the lines that Begin set to loading end as failed
    /// but keep their values, then the caller gets the server's code.
    /// </summary>
    void Stay(string what, ResultError failure, Action<int>? error) => Refused(what, failure, code =>
    {
        Finish(false, GuildLines);
        error?.Invoke(code);
    });

    // What all calls share

    static void Begin(params ReadOnlySpan<IDataLine> lines)
    {
        // The result of OnLoading is not needed, as the request goes out in any case. Whoever
        // already waits for a running fetch stays registered and is told by Finish.
        foreach (var line in lines)
            line.OnLoading(false, []);
    }

    static void Finish(bool hasCome, params ReadOnlySpan<IDataLine> lines)
    {
        foreach (var line in lines)
        {
            if (hasCome)
                line.OnSuccess();
            else
                line.OnFailure();
        }
    }

    static void Refused(string what, ResultError error, Action<int>? failure)
    {
        Log.Info($"The game server refused {what}: {error.ErrorMessage} ({error.ErrorCode})");
        // A null action is allowed: the refusal is then logged and nothing more, as for a claimed
        // box.
        failure?.Invoke(error.ErrorCode);
    }

    // Without a guild the call has failed already: somebody may have covered the screen to wait for it.
    bool InGuild(out GuildInfoAttribute guild, Action<int>? failure)
    {
        // The out value is null when this returns false, in spite of its type, so a caller must
        // return without using it.
        guild = DataGuild.DataGuild!;
        if (guild is not null)
            return true;
        Log.Warn("Something was asked of a guild, but the player is in none");
        failure?.Invoke(NoCode);
        return false;
    }
}
