namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>The guilds of a league compete: every won level gives the own one points, and its final rank moves it up or down.</summary>
public partial class GuildTournamentManager : GuildTournamentServer
{
    /// <summary>Where the tournament stands. It follows from the saved times at every look, so it moves on by itself.</summary>
    public ActivityStatus ActivityStatus
    {
        get
        {
            if (!GuildGate.IsOpen || PlayerRuntimeData.GetGuildTournamentActivityID() < 1)
                return ActivityStatus.None;
            if (IsAhead(PlayerRuntimeData.GetGuildTournamentActivityStartTimestamp()))
                return ActivityStatus.Herald;
            if (IsAhead(PlayerRuntimeData.GetGuildTournamentActivityEndTimestamp()))
                return ActivityStatus.Active;
            if (!PlayerRuntimeData.GetGuildTournamentPlayerStatus())
                return ActivityStatus.None;
            if (IsAhead(PlayerRuntimeData.GetGuildTournamentActivityClearTimestamp()))
                return ActivityStatus.Clear;
            if (!PlayerRuntimeData.GetGuildTournamentPlayerRewardClaimed())
                return ActivityStatus.Reward;
            return IsAhead(PlayerRuntimeData.GetGuildTournamentActivityShowTimestamp()) ? ActivityStatus.Show : ActivityStatus.None;
        }
    }

    public ActivityAim ActivityAim => Enum.TryParse<ActivityAim>(PlayerRuntimeData.GetGuildTournamentActivityAim(), out var aim) ? aim : ActivityAim.None;

    /// <summary>Until the phase ends: the play, the counting, or the show of the result.</summary>
    public double SecondsLeft => SecondsLeftIn(ActivityStatus);

    public double SecondsLeftIn(ActivityStatus phase) => phase switch
    {
        ActivityStatus.Herald => Until(PlayerRuntimeData.GetGuildTournamentActivityStartTimestamp()),
        ActivityStatus.Active => Until(PlayerRuntimeData.GetGuildTournamentActivityEndTimestamp()),
        ActivityStatus.Clear => Until(PlayerRuntimeData.GetGuildTournamentActivityClearTimestamp()),
        ActivityStatus.Show => Until(PlayerRuntimeData.GetGuildTournamentActivityShowTimestamp()),
        _ => 0,
    };

    /// <summary>As if the player had never heard of a tournament.</summary>
    public void ManagerDataReset()
    {
        DataActivity.OnNone();
        DataGuild.OnNone();
        DataPlayer.OnNone();
        DataPlayerScore.OnNone();
        DataPlayerReward.OnNone();
        PlayerRuntimeData.ResetGuildTournamentData();
    }

    public void ManagerDataInit()
    {
        if (DataLine.Status == DataLoadingStatus.Loading)
            return;
        ManagerDataReset();
        ServerLineDataAcquisition(false);
    }

    static double Until(double timestamp) => timestamp - Global.GetServerUTcTimeStamp();
    static bool IsAhead(double timestamp) => Until(timestamp) > 0;
}
