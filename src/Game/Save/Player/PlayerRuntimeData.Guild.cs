/*
 * Caches guild membership, heart requests, the tournament and the guild's gift packs in the save.
 * SetGuildTournamentActivityData and SetGuildTournamentGuildData copy server results into one
 * tournament record, while the score setters change it locally in between. SetGuildID,
 * SetGuildTournamentActivityData and the two reset methods can create their records; the other
 * setters only select an existing one, so a creating call has to come first. Without a record the
 * getters answer with fallbacks such as -1, 0, an empty text or false.
 */
using Tobrellan.Game.GuildGift;
using Tobrellan.Game.GuildTournamentSystem;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// What the guild needs before its server answers. Times are Unix seconds by the server's clock.
public static partial class PlayerRuntimeData
{
    // The guild and its hearts
    public static int GetGuildID() => Read(save => save.GuildDataFile?.GuildID, -1);
    /// <summary>
    /// Creates the guild record if it is missing. The request setters below do not, so they depend
    /// on this call having come first.
    /// </summary>
    public static void SetGuildID(int gid) => Write(save => save.GuildDataFile ??= new(), guild => guild.GuildID = gid);
    public static long GetGuildRequestTimestamp() => Read(save => save.GuildDataFile?.RequestHeartTimestamp, -1);
    public static void SetGuildRequestTimestamp(long timestamp) => Write(save => save.GuildDataFile, guild => guild.RequestHeartTimestamp = timestamp);
    public static int GetGuildRequestTimes() => Read(save => save.GuildDataFile?.RequsetHeartTimes, -1);

    public static void SetGuildRequestTimes(int value)
    {
        // Skips the write when the value is unchanged. A missing record reads as -1.
        if (GetGuildRequestTimes() != value)
            Write(save => save.GuildDataFile, guild => guild.RequsetHeartTimes = value);
    }

    // The tournament
    static GuildTournamentDataFile? Tournament => Read(save => save.GuildTournamentDataFile);

    /// <summary>
    /// Starts from an empty record, which also drops the scores, the league rank, the tutorial
    /// status and the time of the last notice.
    /// </summary>
    public static void ResetGuildTournamentData() => Write(save => save.GuildTournamentDataFile = new());

    public static void SetGuildTournamentActivityData(GetTeamTournamentDataResult activity) => Write(save =>
    {
        if (save.GuildTournamentDataFile is { } known)
            known.ActivityAim = GuildTournamentHandle.HandleActivityConvertAim(activity.scoreType);
        // An existing record is kept and only the activity's own fields are overwritten. Scores,
        // league rank and tutorial status therefore outlive a new result until
        // ResetGuildTournamentData is called.
        var tournament = save.GuildTournamentDataFile ??= new();
        tournament.ActivityID = activity.eventId;
        tournament.ActivityStartTimestamp = activity.startTime;
        tournament.ActivityEndTimestamp = activity.endTime;
        tournament.ActivityClearTimestamp = activity.resultTime;
        // This is a duration, not a moment. SetGuildTournamentPlayerRewardClaimed turns it into
        // one.
        tournament.ActivityShowTime = activity.resultDuration;
        // The player counts as taking part when the result carries user data. Without it, the line
        // below also sets the reward to unclaimed.
        tournament.PlayerStatus = activity.userData is not null;
        tournament.PlayerRewardClaimed = activity.userData?.rewardsClaimed == true;
    });

    public static void SetGuildTournamentGuildData(GetTeamTournamentUserDataResult value) => Write(save => save.GuildTournamentDataFile, tournament =>
    {
        tournament.PlayerStatus = true;
        tournament.LeagueRank = value.groupLeague;
        // Takes the higher score, because AddGuildTournamentPlayerActivityScore may have raised
        // the local one ahead of the server: 120 here against 100 from there stays 120.
        tournament.PlayerActivityScore = Math.Max(tournament.PlayerActivityScore, value.score);
    });

    public static int GetGuildTournamentActivityID() => Tournament?.ActivityID ?? -1;
    public static string GetGuildTournamentActivityAim() => Tournament?.ActivityAim ?? "";
    public static double GetGuildTournamentActivityStartTimestamp() => Tournament?.ActivityStartTimestamp ?? -1;
    public static double GetGuildTournamentActivityEndTimestamp() => Tournament?.ActivityEndTimestamp ?? -1;
    public static double GetGuildTournamentActivityClearTimestamp() => Tournament?.ActivityClearTimestamp ?? -1;
    /// <summary>
    /// Holds the end of the result display. It is worked out when the reward is claimed, not when
    /// the activity data comes in.
    /// </summary>
    public static double GetGuildTournamentActivityShowTimestamp() => Tournament?.ActivityShowTimestamp ?? -1;
    public static bool GetGuildTournamentPlayerStatus() => Tournament?.PlayerStatus == true;
    public static bool GetGuildTournamentPlayerRewardClaimed() => Tournament?.PlayerRewardClaimed == true;
    public static int GetGuildTournamentActivityTutorialStatus() => Tournament?.ActivityTutorialStatus ?? -1;
    public static int GetGuildTournamentPlayerLeagueRank() => Tournament?.LeagueRank ?? -1;
    public static int GetGuildTournamentPlayerCacheScore() => Tournament?.PlayerCacheScore ?? -1;
    public static int GetGuildTournamentPlayerActivityScore() => Tournament?.PlayerActivityScore ?? -1;

    public static void SetGuildTournamentPlayerRewardClaimed() => Write(save => save.GuildTournamentDataFile, tournament =>
    {
        tournament.PlayerRewardClaimed = true;
        // Counts the display time from the claim: a duration of 3600 at server time 10000 gives
        // 13600. The duration must already have been stored by SetGuildTournamentActivityData, or
        // nothing is added to the current time.
        tournament.ActivityShowTimestamp = tournament.ActivityShowTime + Global.GetServerUTcTimeStamp();
    });

    /// <summary>
    /// Expects Unix seconds, because GetGuildTournamentActivityNotifyStatus adds the value to the
    /// Unix epoch. That method shifts both this moment and the server's time by the device's zone
    /// before comparing dates: at two hours ahead, 23:00 UTC already belongs to the next day.
    /// Without a record it answers true, as if the notice had been shown.
    /// </summary>
    public static void SetGuildTournamentActivityNotifyTimestamp(double value) =>
        Write(save => save.GuildTournamentDataFile, tournament => tournament.ActivityNotifyTimestamp = value);

    public static void SetGuildTournamentActivityTutorialStatus(int value) =>
        Write(save => save.GuildTournamentDataFile, tournament => tournament.ActivityTutorialStatus = value);

    public static void SetGuildTournamentPlayerCacheScore(int score) =>
        Write(save => save.GuildTournamentDataFile, tournament => tournament.PlayerCacheScore = score);

    /// <summary>
    /// Adds to the cached score, while the setter above replaces it. The activity score is a
    /// separate field and does not change with it.
    /// </summary>
    public static void AddGuildTournamentPlayerCacheScore(int score) =>
        Write(save => save.GuildTournamentDataFile, tournament => tournament.PlayerCacheScore += score);

    /// <summary>
    /// Raises the local score between server results. SetGuildTournamentGuildData later keeps
    /// whichever is higher, this sum or the server's score.
    /// </summary>
    public static void AddGuildTournamentPlayerActivityScore(int score) =>
        Write(save => save.GuildTournamentDataFile, tournament => tournament.PlayerActivityScore += score);

    /// <summary>Whether the notice was shown today, by the device's calendar.</summary>
    public static bool GetGuildTournamentActivityNotifyStatus() =>
        Tournament is not { } tournament
        || DateTime.UnixEpoch.AddSeconds(tournament.ActivityNotifyTimestamp).Add(Clock.ZoneOffset).Date == Global.GetServerTimeUtc().Add(Clock.ZoneOffset).Date;

    // Gift packs
    static GuildGiftDataFile? GuildGifts => Read(save => save.GuildGiftDataFile);

    /// <summary>
    /// Creates the gift record as well as emptying it. The two setters below only select an
    /// existing record, so this has to run before they have anything to change.
    /// </summary>
    public static void ResetGuildGiftData() => Write(save => save.GuildGiftDataFile = new());
    /// <summary>
    /// Falls back to 0, not to -1 as the tournament's times do, so a missing record looks like an
    /// end long past.
    /// </summary>
    public static double GetGuildGiftActivityEndTimestamp() => GuildGifts?.ActivityEndTimestamp ?? 0;
    public static void SetGuildGiftActivityEndTimestamp(double value) => Write(save => save.GuildGiftDataFile, gifts => gifts.ActivityEndTimestamp = value);
    public static int GetGuildGiftActivityPurchaseAmount() => GuildGifts?.ActivityPurchaseAmount ?? 0;
    /// <summary>
    /// Adds to the stored amount, so the caller passes the increase and not the new total. There is
    /// no cap here.
    /// </summary>
    public static void AddGuildGiftActivityPurchaseAmount(int value) => Write(save => save.GuildGiftDataFile, gifts => gifts.ActivityPurchaseAmount += value);
}
