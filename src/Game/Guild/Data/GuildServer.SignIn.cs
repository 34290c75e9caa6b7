/*
 * Fetches the state of the guild's daily sign-in, signs the player in and reports the reward boxes
 * he has claimed. A sign-in that the server accepts is charged and rewarded at once, after which
 * the state is fetched anew; so is it after a claim. Two status fields, one for the state and one
 * for the sign-in, are set before their message goes to the page, so the page can read them when
 * it hears of it.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildSystem;

// The daily sign-in. The page hears of it by messages.
public partial class GuildServer
{
    public void GetTeamCheckInData(string? userId, int teamId)
    {
        guildSignLoadStatus = GuildInfoLoadStatus.Loading;
        ServerApi.GetTeamCheckInData(new() { teamId = teamId, userId = userId }, result =>
        {
            // An empty answer keeps the sign-in data held so far and ends as a failure.
            if (result is not null)
                SetGuildSignData(result);
            EndSignLoading(result is null ? GuildInfoLoadStatus.Failure : GuildInfoLoadStatus.Finish);
        }, error => Refused("the sign-in's state", error, _ => EndSignLoading(GuildInfoLoadStatus.Failure)));
    }

    /// <summary>Paid, rewarded and saved in one go: whoever closes the page or the game afterwards has what is his.</summary>
    public void CheckInTeam(string? userId, int teamId, int score, bool isAd)
    {
        guildSignCheckInLoadStatus = GuildInfoLoadStatus.Loading;
        ServerApi.CheckInTeam(new() { userId = userId, teamId = teamId, score = score }, _ =>
        {
            // Charged after the server has accepted, so a refused sign-in costs nothing. A price
            // of 0 skips the payment.
            if (PriceOf(score, isAd) is > 0 and var price)
                PlayerRuntimeData.PlayerDiamons(-price, true, EExpendTargetType.Undefined, 0, 0);
            GuildSignReward.Grant(score);
            GuildSignReward.Tell(score);
            EndCheckIn(GuildInfoLoadStatus.Finish, () => DailyTaskManager.Instance.CheckDailyTask(ConfigureTable.EDailyTaskType.EDTT_GridSign, 1));
            // The answer to the sign-in is not read, so the new state has to be asked for.
            GetTeamCheckInData(userId, teamId);
        }, error => Refused("the sign-in", error, _ => EndCheckIn(GuildInfoLoadStatus.Failure)));
    }

    /// <summary>The boxes go as one number, so a lost report is made good by the next.</summary>
    public void ClaimTeamCheckInRewards(string? userId, int teamId, int rewardStageClaimed, int index) =>
        ServerApi.ClaimTeamCheckInRewards(new() { userId = userId, teamId = teamId, rewardStageClaimed = rewardStageClaimed }, _ => GetTeamCheckInData(userId, teamId),
            error => Refused($"box {index} of the sign-in", error, null));

    /// <summary>
    /// Score 3 costs GuildSignDiamondSpend, with or without an ad. Score 2 costs
    /// GuildSignDiamondSpend2, or nothing when an ad was watched; other scores are free.
    /// </summary>
    static int PriceOf(int score, bool isAd) => score switch
    {
        3 => GuildSignDiamondSpend,
        2 when !isAd => GuildSignDiamondSpend2,
        _ => 0,
    };

    void EndSignLoading(GuildInfoLoadStatus status)
    {
        guildSignLoadStatus = status;
        MessageManager.Instance.DispatchMessage("GuildSignPage", "Refresh");
    }

    void EndCheckIn(GuildInfoLoadStatus status, Action? before = null)
    {
        guildSignCheckInLoadStatus = status;
        // Runs between the new status and the message, so the daily task is counted before the
        // page refreshes. A failed sign-in passes no action.
        before?.Invoke();
        MessageManager.Instance.DispatchMessage("GuildSignPage", "SignRefresh");
    }
}
