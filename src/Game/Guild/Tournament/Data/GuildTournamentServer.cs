/*
 * Runs the tournament's requests, singly or as a pass under DataLine. A request starts with
 * OnLoading of its holder, which can turn it away, and closes that holder with OnSuccess or
 * OnFailure. The callbacks given to OnLoading carry the pass from one step to the next. A failed
 * tournament or points step fails the whole pass, while the two list requests run side by side and
 * meet in JoinLists.
 */
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.DataLoadingStatus;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>
/// What is asked of the server. One pass brings everything up to date in a fixed order: the tournament, the player's points,
/// then guilds and members.
/// </summary>
public class GuildTournamentServer : GuildTournamentHandle
{
    const string Key = "GuildTournamentServer_ServerLineDataAcquisition";
    const int CurrentTournament = -1;

    static string? Me => Global.FBPFmanager.GetLocalPlayFabID();
    static int OwnGuild => PlayerRuntimeData.GetGuildID();
    static int KnownTournament => PlayerRuntimeData.GetGuildTournamentActivityID();

    /// <summary>
    /// Worked out from the clock at each read, so it can change between two steps of a pass.
    /// </summary>
    static ActivityStatus Phase => GuildTournamentManager.Instance.ActivityStatus;

    /// <summary>The server has worked out the result that the clock promises.</summary>
    bool HasResult => Phase != ActivityStatus.Reward || DataActivity.ServerStatus == ActivityStatus.Reward;

    // The pass

    public void ServerLineDataAcquisition(bool isForce, DataLoadingParameter[]? callbacks = null)
    {
        if (!DataLine.OnLoading(isForce, callbacks))
            return;
        // OnLoading has already begun the pass, so it must be closed here: ManagerDataInit refuses
        // to start while DataLine is Loading.
        if (!CheckNetwork.Check() || !UserLogin.Instance.IsPlayFabLoggedIn)
        {
            DataLine.OnFailure();
            return;
        }
        // What is known still holds, so the request for the tournament is skipped.
        if (KnowsTournament())
        {
            PassPoints();
            return;
        }
        // Gets here when the clock has moved on but the server's last word has not, for example
        // Herald after the start time. Lists from the earlier phase are dropped, so PassLists
        // fetches them anew.
        if (DataActivity.Status == Success && Phase is ActivityStatus.Active or ActivityStatus.Reward)
        {
            DataGuild.OnNone();
            DataPlayer.OnNone();
        }
        ServerActivityDataAcquisition(CurrentTournament, false, Then(PassPoints));
    }

    /// <summary>
    /// Active and Reward need the server to agree with the clock. None holds only until the answer
    /// is old, so that a new tournament is noticed; the other phases rely on the saved times.
    /// </summary>
    bool KnowsTournament() => DataActivity.Status == Success && Phase switch
    {
        ActivityStatus.Active => DataActivity.ServerStatus == ActivityStatus.Active,
        ActivityStatus.Reward => DataActivity.ServerStatus == ActivityStatus.Reward,
        ActivityStatus.None => !DataActivity.IsOld,
        _ => true,
    };

    void PassPoints()
    {
        // Inside a GameScene the permission stays as it was, so a pass that runs after the end can
        // still send points from a level begun in time.
        if (!Scenes.Active.Name.Contains("GameScene", StringComparison.Ordinal))
            DataPlayerScore.AllowUploadSetup();
        ServerPlayerScoreUpload(false, Then(PassLists));
    }

    void PassLists()
    {
        // There are no lists to show yet, so the pass is complete.
        if (Phase is ActivityStatus.None or ActivityStatus.Herald)
        {
            DataLine.OnSuccess();
            return;
        }
        // An upload just before has reset the timestamp, so during Active new points bring new
        // lists at once. Reward is due at every pass, Show at none.
        var isDue = DataLine.TimestampStatus();
        // A list that never arrived is fetched even when the time is not up.
        var (lacksGuilds, lacksPlayers) = (isDue || DataGuild.Status != Success, isDue || DataPlayer.Status != Success);
        if (!lacksGuilds && !lacksPlayers)
        {
            DataLine.OnSuccess();
            return;
        }
        if (lacksGuilds)
            ServerGuildsDataAcquisition(false, Always(JoinLists));
        if (lacksPlayers)
            ServerPlayersDataAcquisition(false, Always(JoinLists));
        // Set before the answers are in; a list that fails is fetched by the next pass all the
        // same, because its Status is not Success.
        if (isDue)
            DataLine.TimestampSetup();
    }

    void JoinLists()
    {
        // Runs after each requested list. The first to end normally finds the other still Loading,
        // or None if its request has not begun, and leaves the closing to the last. A pass that is
        // closed already is left alone.
        if (DataLine.Status != Loading || DataGuild.Status is None or Loading || DataPlayer.Status is None or Loading)
            return;
        if (DataGuild.Status == Failure || DataPlayer.Status == Failure)
            DataLine.OnFailure();
        else
            DataLine.OnSuccess();
    }

    /// <summary>
    /// Success goes on to the next step, failure ends the pass.
    /// </summary>
    DataLoadingParameter[] Then(Action next) => Callbacks(next, DataLine.OnFailure);

    /// <summary>
    /// Both outcomes go on, since JoinLists has to hear of a failed list too.
    /// </summary>
    static DataLoadingParameter[] Always(Action next) => Callbacks(next, next);

    static DataLoadingParameter[] Callbacks(Action success, Action failure) =>
    [
        new() { Type = DataLoadingParameterType.Success, Key = Key, Callback = success },
        new() { Type = DataLoadingParameterType.Failure, Key = Key, Callback = failure },
    ];

    // The single calls

    /// <param name="aid">-1: the one that the server would show the player now.</param>
    public void ServerActivityDataAcquisition(int aid, bool isForce, DataLoadingParameter[]? callbacks)
    {
        if (!DataActivity.OnLoading(isForce, callbacks))
            return;
        if (aid == CurrentTournament)
            ServerApi.GetTeamTournamentData(Me, Take, Fail(DataActivity.OnFailure));
        else
            ServerApi.GetTeamTournamentData(new GetTeamTournamentDataRequest { eventId = aid, userId = Me }, Take, Fail(DataActivity.OnFailure));

        void Take(GetTeamTournamentDataResult result)
        {
            Tell(result);
            // False means that SetValue has sent a forced request of its own; that answer reports
            // the success.
            if (DataActivity.SetValue(result))
                DataActivity.OnSuccess();
        }
    }

    public void ServerGuildsDataAcquisition(bool isForce, DataLoadingParameter[]? callbacks)
    {
        if (!DataGuild.OnLoading(isForce, callbacks))
            return;
        // Before the start there is nothing to ask for, so the call succeeds at once and its
        // callbacks still run. In Reward it fails while the server is still counting, and a later
        // pass tries again.
        if (Phase is ActivityStatus.None or ActivityStatus.Herald)
            DataGuild.OnSuccess();
        else if (!HasResult)
            DataGuild.OnFailure();
        else
            ServerApi.GetTeamTournamentUserData(new() { userId = Me, eventId = KnownTournament }, result =>
            {
                Tell(result);
                // Stored before OnSuccess, whose callbacks may read the lists.
                DataGuild.SetValue(result);
                DataGuild.OnSuccess();
            }, Fail(DataGuild.OnFailure));
    }

    public void ServerPlayersDataAcquisition(bool isForce, DataLoadingParameter[]? callbacks)
    {
        if (!DataPlayer.OnLoading(isForce, callbacks))
            return;
        // As for the guilds, but a player without a guild (-1) fails as well, because the request
        // needs a team.
        if (Phase is ActivityStatus.None or ActivityStatus.Herald)
            DataPlayer.OnSuccess();
        else if (!HasResult || OwnGuild == -1)
            DataPlayer.OnFailure();
        else
            ServerApi.GetTeamTournamentTeamData(new() { teamId = OwnGuild, eventId = KnownTournament }, result =>
            {
                Tell(result);
                DataPlayer.SetValue(result);
                DataPlayer.OnSuccess();
            }, Fail(DataPlayer.OnFailure));
    }

    /// <summary>Sends the whole total. What has not arrived is counted again by the next pass.</summary>
    public void ServerPlayerScoreUpload(bool isForce, DataLoadingParameter[]? callbacks)
    {
        if (!DataPlayerScore.OnLoading(isForce, callbacks))
            return;
        // Read once and kept for the answer, which may come after more points were won or the
        // tournament was replaced.
        var (score, newScore, tournament) = (PlayerRuntimeData.GetGuildTournamentPlayerCacheScore(), PlayerRuntimeData.GetGuildTournamentPlayerActivityScore(), KnownTournament);
        if (OwnGuild == -1)
        {
            DataPlayerScore.OnFailure();
            return;
        }
        // Nothing to send, or not allowed to: that counts as success, so the pass goes on to the
        // lists, and waiting points stay saved.
        if (score < 1 || !DataPlayerScore.AllowUploadStatus())
        {
            DataPlayerScore.OnSuccess();
            return;
        }
        // Taken off before sending, so points won meanwhile gather separately. With 30 waiting the
        // cache drops to 0; if 10 more come and the server refuses, it ends at 40.
        PlayerRuntimeData.AddGuildTournamentPlayerCacheScore(-score);
        ServerApi.UpdateTeamTournamentUserScore(new() { newScore = newScore, userId = Me, teamId = OwnGuild, eventId = tournament }, result =>
        {
            Tell(result);
            DataPlayerScore.SetValue(newScore);
            DataPlayerScore.OnSuccess();
        }, Fail(() =>
        {
            // Points of a tournament that was replaced meanwhile do not count in the new one.
            if (KnownTournament == tournament)
                PlayerRuntimeData.AddGuildTournamentPlayerCacheScore(score);
            DataPlayerScore.OnFailure();
        }));
    }

    public void ServerPlayerRewardUpload(bool isForce, DataLoadingParameter[]? callbacks)
    {
        if (!DataPlayerReward.OnLoading(isForce, callbacks))
            return;
        // The claim is marked only once the server agrees; after a refusal it can be made again.
        ServerApi.ClaimTeamTournamentUserRewards(new() { userId = Me, eventId = KnownTournament }, _ =>
        {
            DataPlayerReward.SetValue();
            DataPlayerReward.OnSuccess();
        }, Fail(DataPlayerReward.OnFailure));
    }

    /// <summary>
    /// Makes an error handler that logs the refusal and then runs the given ending, so the holder
    /// does not stay in Loading.
    /// </summary>
    static Action<ResultError> Fail(Action end) => error =>
    {
        Log.Info($"The guild tournament's server refused: {error.ErrorMessage}");
        end();
    };

    void Tell(object result)
    {
        // The answer is turned into text only when the log wants it.
        if (DataLine.LogSwitch)
            Log.Info($"Guild tournament: {WireJson.Text(result)}");
    }
}
