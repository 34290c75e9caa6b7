/*
 * Plays a scripted visit to the tournament page. Feed makes up server answers and puts them
 * straight into the data holders, while the steps in Play tap through the page and wait for it.
 * The steps build on each other: a tap needs the panel that an earlier step opened, and the climb
 * needs the rank that the first visit left behind.
 */
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>The own guild climbs from the sixth place to the second, and the leagues change when it is over.</summary>
public sealed class GuildTournamentStage : Engine.Stage
{
    const string Page = "GuildTournamentPage/Page/";

    /// <summary>
    /// Nine rivals, which make a group of ten with the own guild; Feed gives them 4820 points
    /// downwards in steps of 370.
    /// </summary>
    static readonly string[] names = ["Crumb Pirates", "Salty Spoons", "Sugar Rush", "Night Noodles", "Hot Pans", "Tea Party", "Bun Voyage", "Little Fish", "Red Claws"];

    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;
    static long Now => (long)Global.GetServerUTcTimeStamp();

    protected override void Play()
    {
        Step("look at the board", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            // Has to come before Feed, which reads the own guild's name and id.
            GuildTournamentStand.JoinGuild(Run);
            Feed("ACTIVE", own: 3000);
            GuildManager.Instance.MainPanelOpen(GuildPanelMark.Tournament);
            Seconds(2.5);
        });
        // Counted from 0: with 3000 points the guild stands behind 3340 and ahead of 2970, in
        // sixth place.
        Expect("own place", () => Tournament.DataGuild.PanelLastRank, 5);
        Step("see what is in a chest", () =>
        {
            Tap(Page + "Active/Guild_Scroll/Content/4/Window/Box/Box_Button");
            Seconds(1);
        });
        Step("win dishes and come back", () =>
        {
            // Closed before the new scores are fed, so the page opens again with rank 5 still
            // remembered and has a climb to show; DataGuild.SetValue leaves that rank alone.
            UIManager.ClosePanel("GuildMainPanel");
            Seconds(1);
            Feed("ACTIVE", own: 4700);
            GuildManager.Instance.MainPanelOpen(GuildPanelMark.Tournament);
            Seconds(2.6);
        });
        Step("climb", () => Seconds(4));
        // 4700 points lie between 4820 and 4450, so the place is 1, the second.
        Expect("own place", () => Tournament.DataGuild.PanelLastRank, 1);
        Step("look at the members", () =>
        {
            Tap("GuildTournamentPage/Mark/Player_Toggle");
            Seconds(1);
        });
        Step("read how it works", () =>
        {
            Tap("GuildTournamentPage/Doubt_Button");
            Seconds(2);
        });
        Step("read on", () =>
        {
            Tap("GuildTournamentIntroduce/BG");
            Seconds(2);
        });
        Step("see the result", () =>
        {
            Tap("GuildTournamentIntroduce/BG");
            Feed("RESULT_READY", own: 4700);
            // With the reward claimed the clock's phase is Show instead of Reward.
            PlayerRuntimeData.SetGuildTournamentPlayerRewardClaimed();
            // Feed only fills the holders, so the open page is told to set itself up again.
            MessageManager.Instance.DispatchMessage(GuildTournamentPage.Messages, "Setup");
            Seconds(2);
        });
        Step("hear of the next one", () =>
        {
            // The start now lies ahead, which gives Herald before the earlier claim is even looked
            // at.
            Feed("INACTIVE", own: 0);
            MessageManager.Instance.DispatchMessage(GuildTournamentPage.Messages, "Setup");
            Seconds(2);
        });
    }

    // Five bits each: sign, frame, and the colours of sign, ground and frame
    static int Logo(int place) => (place + 4) | ((place + 1) << 5) | (7 << 10) | ((2 * place) << 15) | (6 << 20);

    /// <summary>What the server would have answered just now.</summary>
    static void Feed(string status, int own)
    {
        // The phase follows from the clock, so the times must fit the status: an active tournament
        // began 100,000 seconds ago and has 159,200 left, a finished one got its result 40,160
        // seconds ago.
        var begun = Now + status switch { "INACTIVE" => 80_000, "ACTIVE" => -100_000, _ => -300_000 };
        // Places 0 to 2 rise and 7 to 9 fall. Six ranks have rewards, whose first item goes from
        // 60 down to 20.
        var standing = new GetTeamTournamentUserDataResult
        {
            score = own / 20, groupLeague = 3, teamLeague = 3, upRanking = 3, downRanking = 7,
            rewards = [.. Enumerable.Range(0, 6).Select(static place => new Dictionary<string, int> { ["100401"] = 60 - (8 * place), ["100504"] = 1, ["100202"] = 3 })],
            groupTeams =
            [
                new() { teamId = PlayerRuntimeData.GetGuildID(), teamName = GuildManager.Instance.DataGuild.DataGuild!.Name, currentScore = own },
                .. names.Select(static (name, place) => new TeamListItem { teamId = 5000 + place, teamName = name, avatar = Logo(place), currentScore = 4820 - (370 * place) }),
            ],
        };
        // Fed before the guilds, because a new event id resets the saved tournament data, and
        // DataGuild.SetValue saves its part there.
        Tournament.DataActivity.SetValue(new()
        {
            eventId = 7, eventStatus = status, scoreType = "DISH", userData = standing,
            startTime = begun, endTime = begun + 259_200, resultTime = begun + 259_840, resultDuration = 86_400,
        });
        Tournament.DataActivity.OnSuccess();
        Tournament.DataGuild.SetValue(standing);
        Tournament.DataGuild.OnSuccess();
        Tournament.DataPlayer.SetValue(new()
        {
            teamMembers = [.. GuildManager.Instance.DataMember.DataMember!.Select((member, place) => new TeamTournamentTeamMember
                { userId = member.UID, displayName = member.Name, avatarUrl = member.AvatarURL, avatarFrame = member.AvatarFrame, score = 25 * (place % 12) })],
        });
        Tournament.DataPlayer.OnSuccess();
        // Keeps the lists good for 300 seconds, so a pass during Active does not find them due and
        // replace them.
        Tournament.DataLine.TimestampSetup();
    }
}
