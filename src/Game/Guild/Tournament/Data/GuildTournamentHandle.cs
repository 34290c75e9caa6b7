/*
 * Turns server records into list rows, sorts them and brings the player's own rows up to date with
 * local data. The converters hand null through, and the SetValue methods of the holders replace it
 * with an empty list. Sorting and updating work in place, so whoever holds the list or a row sees
 * the change.
 */
using System.Globalization;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>From the server's records to the lists that the page shows.</summary>
public class GuildTournamentHandle : GuildTournamentData
{
    /// <summary>The aim by which the server scores, as its name here; empty for an unknown one.</summary>
    public static string HandleActivityConvertAim(string? value) => value switch
    {
        "LEVEL" => "Victory",
        "DISH" => "Plate",
        "CUSTOMER" => "Customer",
        _ => "",
    };

    /// <summary>
    /// PutTimeStamp is left at 0 here; where stamps are equal, InfoListSort keeps the incoming
    /// order.
    /// </summary>
    public static List<GuildTournamentGuildAttribute>? ConvertToTournamentDataInfo(List<TeamListItem>? groupTeams) => groupTeams?.ConvertAll(static team => new GuildTournamentGuildAttribute
    {
        GID = team.teamId,
        Logo = team.avatar,
        Name = team.teamName,
        TournamentScore = team.currentScore,
    });

    /// <summary>By rank, from 1.</summary>
    public static Dictionary<int, List<RewardAttribute>>? ConvertToTournamentDataReward(List<Dictionary<string, int>>? rewards) =>
        rewards?.Index().ToDictionary(static one => one.Index + 1, static one => one.Item.SelectMany(static pair => Reward(pair.Key, pair.Value)).ToList());

    /// <summary>
    /// The score is the server's; points it has not confirmed are added by RoleListUpdateSelf.
    /// </summary>
    public static List<GuildTournamentPlayerAttribute>? ConvertToTournamentDataRole(List<TeamTournamentTeamMember>? teamMembers) => teamMembers?.ConvertAll(static member => new GuildTournamentPlayerAttribute
    {
        TournamentScore = member.score,
        UID = member.userId,
        Name = member.displayName,
        AvatarURL = member.avatarUrl,
        AvatarFrame = member.avatarFrame,
        Helps = member.helps,
        Level = member.userLevel,
        Stars = member.userStars,
        Online = member.online,
        CountryCode = member.countryCode,
    });

    /// <summary>Equal guilds keep their order: each rank has a prize of its own.</summary>
    public static void InfoListSort(List<GuildTournamentGuildAttribute>? list) =>
        Reorder(list, static guilds => guilds.OrderByDescending(static guild => guild.TournamentScore).ThenBy(static guild => guild.PutTimeStamp));

    /// <summary>
    /// LINQ's ordering is stable, so members with equal scores keep their order.
    /// </summary>
    public static void RoleListSort(List<GuildTournamentPlayerAttribute>? list) =>
        Reorder(list, static roles => roles.OrderByDescending(static role => role.TournamentScore));

    /// <summary>The own guild may have been renamed since the server wrote the list.</summary>
    public static void InfoListUpdateSelf(List<GuildTournamentGuildAttribute>? list)
    {
        // Does nothing without an own guild, without a list, or when the list lacks that guild.
        if (GuildManager.Instance.DataGuild.DataGuild is not { } own || list?.Find(guild => guild.GID == own.GID) is not { } row)
            return;
        (row.Name, row.Logo) = (own.Name, own.Logo);
    }

    public static GuildTournamentPlayerAttribute RoleCreatSelf(GuildTournamentPlayerAttribute? row = null)
    {
        // The score is set, not added, so calling this twice on one row does no harm.
        row = Refresh(row ?? new());
        row.TournamentScore = PlayerRuntimeData.GetGuildTournamentPlayerActivityScore();
        return row;
    }

    /// <summary>Points that are still on their way to the server count already.</summary>
    public static void RoleListUpdateSelf(List<GuildTournamentPlayerAttribute>? list)
    {
        // Adds to the row, so it belongs once on each freshly fetched list: 50 from the server and
        // 20 waiting make 70, and a second call would make 90.
        if (list?.Find(static role => role.UID == Global.FBPFmanager.GetLocalPlayFabID()) is { } row)
            Refresh(row).TournamentScore += Math.Max(0, PlayerRuntimeData.GetGuildTournamentPlayerCacheScore());
    }

    /// <summary>
    /// Changes the given row and returns the same object, which lets callers go on with the score.
    /// </summary>
    static GuildTournamentPlayerAttribute Refresh(GuildTournamentPlayerAttribute row)
    {
        row.UID = Global.FBPFmanager.GetLocalPlayFabID();
        row.Name = PlayerRuntimeData.PlayerLocalName();
        row.AvatarFrame = PlayerRuntimeData.GetPlayerPersonalAvatarFrameId();
        return row;
    }

    static IEnumerable<RewardAttribute> Reward(string id, int count)
    {
        // An id that is no number gives an empty sequence, which vanishes in SelectMany, so the
        // rank keeps its other rewards.
        if (int.TryParse(id, CultureInfo.InvariantCulture, out var prop))
            return [new(prop, count)];
        Log.Error($"The guild tournament promises {count} of \"{id}\", which is no item");
        return [];
    }

    static void Reorder<T>(List<T>? list, Func<List<T>, IEnumerable<T>> sorted)
    {
        if (list is not { Count: > 1 })
            return;
        // The ordered sequence is lazy and reads the list, so it must be copied out before Clear
        // empties it.
        T[] ordered = [.. sorted(list)];
        list.Clear();
        list.AddRange(ordered);
    }
}
