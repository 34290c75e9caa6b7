/*
 * Turns the server's teams, members, invitations and requests into the guild system's own records.
 * A single converter makes the right record, sets the fields special to it, and lets one of the
 * two Fill methods copy the rest; the list versions run it over each row through Convert. Null
 * input gives null, except for DmPlayerStatistics rows, which have to exist. SetGuildSignData
 * differs in that it updates one lasting record in place.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildSystem;

/// <summary>Turns what the server sends into the guild's records, and keeps their lists in order.</summary>
public partial class GuildHandle : GuildData
{
    /// <summary>
    /// Upper bound of the stored team score: 75 from the server is kept as 60, while 40 stays 40.
    /// </summary>
    const int FullTeamScore = 60;

    // Conversions

    public GuildInfoAttribute? HandleGuildConvert(Team? team) => team is null ? null : Fill(new GuildInfoAttribute { LeagueLevel = team.league }, team);
    public List<GuildInfoAttribute>? HandleInfoConvert(List<Team>? teams) => Convert(teams, HandleGuildConvert);

    public GuildPlayerAttribute? HandleGuildPlayerConvert(TeamMember? member) =>
        member is null ? null : Fill(new GuildPlayerAttribute { LastLoginTimestamp = member.lastLoginTime }, member);

    public List<GuildPlayerAttribute>? HandlePlayerConvert(List<TeamMember>? members) => Convert(members, HandleGuildPlayerConvert);

    /// <summary>
    /// These statistics carry fewer fields than a TeamMember, so Helps, Online, CountryCode and
    /// LastLoginTimestamp keep their defaults.
    /// </summary>
    public GuildPlayerAttribute HandleGuildPlayerConvert(DmPlayerStatistics player) => new()
    {
        UID = player.PlayFabID,
        Name = player.PlayerName,
        AvatarURL = player.PicUrl,
        AvatarFrame = player.AvatarFrame,
        Level = player.MaxLevel,
        Stars = player.StarScore,
    };

    public List<GuildPlayerAttribute>? HandleGuildPlayerConvert(List<DmPlayerStatistics>? players) => players?.ConvertAll(HandleGuildPlayerConvert);

    /// <summary>
    /// MID takes the invitation's ID here and the request's ID for applications. The sort methods
    /// order letters by it.
    /// </summary>
    public GuildMessageInvitationAttribute? HandleMessageInvitationConvert(Invitation? letter) =>
        letter is null ? null : Fill(new GuildMessageInvitationAttribute { MID = letter.invitationId }, letter);

    public List<GuildMessageInvitationAttribute>? HandleMessageInvitationConvert(List<Invitation>? letters) => Convert(letters, HandleMessageInvitationConvert);

    public GuildMessageApplicationAttribute? HandleMessageApplicationConvert(TeamRequest? letter) =>
        letter is null ? null : Fill(new GuildMessageApplicationAttribute { MID = letter.requestId }, letter);

    public List<GuildMessageApplicationAttribute>? HandleMessageApplicationConvert(List<TeamRequest>? letters) => Convert(letters, HandleMessageApplicationConvert);

    /// <summary>Always the same object, so that whoever shows it sees the new numbers.</summary>
    public void SetGuildSignData(GetTeamCheckInDataResult result)
    {
        GuildSignData.signCount = result.checkedInTeamMembers?.Count ?? 0;
        GuildSignData.score = result.score;
        // There is no separate mark for having signed in: a score above zero means it, and zero
        // means not yet.
        GuildSignData.isSign = result.score > 0;
        GuildSignData.teamSize = result.teamSize;
        GuildSignData.timeStamp = result.timestamp;
        GuildSignData.teamScore = Math.Min(result.teamScore, FullTeamScore);
        // Has to follow the line above, so that the pot remembers the capped score.
        GuildPot.Remember(GuildSignData.teamScore);
    }

    /// <summary>
    /// Null rows are dropped, so the result can be shorter than the input. An empty list stays an
    /// empty list, and only null gives null.
    /// </summary>
    static List<TTo>? Convert<TFrom, TTo>(List<TFrom>? list, Func<TFrom, TTo?> one) where TTo : class => list is null ? null : [.. list.Select(one).OfType<TTo>()];

    /// <summary>
    /// Returns the type it was given, so an invitation keeps its MID and gains the guild's fields
    /// in one expression.
    /// </summary>
    static T Fill<T>(T guild, Team team) where T : GuildInfoAttribute
    {
        guild.GID = team.teamId;
        guild.Logo = team.avatar;
        guild.Name = team.teamName;
        guild.Description = team.description;
        guild.SizeCurrent = team.curSize;
        guild.SizeMax = team.maxSize;
        guild.LimitType = team.type;
        guild.LimitStars = team.minStar;
        guild.LeaderID = team.ownerId;
        guild.Score = team.score;
        guild.Country = team.country;
        guild.WeeklyHelps = team.weeklyHelps;
        return guild;
    }

    static T Fill<T>(T player, TeamMember member) where T : GuildPlayerAttribute
    {
        player.UID = member.userId;
        player.Name = member.displayName;
        player.AvatarURL = member.avatarUrl;
        player.AvatarFrame = member.avatarFrame;
        player.Helps = member.helps;
        player.Level = member.userLevel;
        player.Stars = member.userStars;
        player.Online = member.online;
        player.CountryCode = member.countryCode;
        return player;
    }
}
