using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.GuildTournamentSystem;
using Tobrellan.Services;

namespace Tobrellan.Dev;

/// <summary>What has happened to a player before a picture, a bot or a test begins. Made by real calls and travel, never by writing state.</summary>
static class Scenario
{
    const string Offline = "offline";

    // Played when the player stands at the title
    static readonly Dictionary<string, Action<Headless>> stories = new()
    {
        ["friends"] = SignInStand.MeetFriends,
        ["payer"] = StoreStand.BecomePayer,
        ["joined"] = ContestStand.Join,
        ["result"] = ContestStand.Finish,
        ["cup"] = GuildTournamentStand.Play,
        ["cup-result"] = GuildTournamentStand.Finish,
        ["member"] = GuildStand.Join,
        ["leader"] = GuildStand.Found,
    };

    public static IReadOnlyList<Action<Headless>> Stories => [.. stories.Values];

    public static IEnumerable<string> Names => [.. stories.Keys, Offline, .. Enum.GetNames<NetFault>()];

    /// <summary>Call it before the game starts. A fault's name strikes every request.</summary>
    public static void Use(string name)
    {
        if (name == Offline)
            Platform.Reach = Reach.None;
        else if (Enum.TryParse<NetFault>(name, out var fault))
            Faults.Set("", fault);
        else
            PlayerStand.Prepare = stories[name];
    }

    /// <summary>Noon on the second day of the row's next run, or on its only one.</summary>
    public static DateTime During(CalendarRow row, DateTime after) => row.Next(after).Start.Date.AddDays(row.Days > 1 ? 1 : 0).AddHours(12);
}
