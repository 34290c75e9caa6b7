using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>A player in a guild that plays for the cup, for pictures and tests.</summary>
public static class GuildTournamentStand
{
    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;

    /// <summary>He is in the first guild that takes everybody.</summary>
    public static void JoinGuild(Headless run)
    {
        PlayerRuntimeData.PlayerLocalName("Mia", false);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        ServerApi.GetJoinableTeams(new() { userStar = PlayerRuntimeData.PlayerGetTotalStars() }, static result =>
            GuildManager.Instance.JoinGuild(result.teams!.First(static team => team is { type: "Open", minStar: 0 }).teamId, null, null), null);
        run.Until(static () => PlayerRuntimeData.GetGuildID() != -1, 10, "a place in a guild");
        run.Seconds(1);
    }

    /// <summary>A day of the tournament has passed, and he has won a little.</summary>
    public static void Play(Headless run)
    {
        JoinGuild(run);
        Look(run);
        run.Travel(TimeSpan.FromHours(20));
        PlayerStand.HearTheNews();
        WinPoints(60);
        Look(run);
        PlayerRuntimeData.SetGuildTournamentActivityNotifyTimestamp(Global.GetServerUTcTimeStamp());
    }

    /// <summary>It is over, and his chest waits.</summary>
    public static void Finish(Headless run)
    {
        Play(run);
        run.Travel(TimeSpan.FromSeconds(Tournament.SecondsLeft) + TimeSpan.FromHours(1));
        PlayerStand.HearTheNews();
        Look(run);
    }

    [DebugCommand("Guild cup: win points")]
    public static void WinPoints(int points)
    {
        PlayerRuntimeData.AddGuildTournamentPlayerCacheScore(points);
        PlayerRuntimeData.AddGuildTournamentPlayerActivityScore(points);
        Tournament.DataPlayer.PlayerScore = points;
        Tournament.ServerLineDataAcquisition(false);
        ActivityPanelNew.OnMap?.GuildTournamentSetup();
    }

    [DebugCommand("Guild cup: ask the server again")]
    public static void AskAgain() => Tournament.ManagerDataInit();

    static void Look(Headless run)
    {
        Tournament.ServerLineDataAcquisition(false);
        run.Seconds(2);
    }
}
