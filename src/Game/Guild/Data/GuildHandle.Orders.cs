/*
 * Puts the guild's lists in order and refreshes the local player's own entries in them. The sort
 * methods each hand an ordering to Sort, which refills the same List, so whoever holds it sees the
 * new order. The self-update methods work by ID, and the player ones take their figures from
 * FillSelf. They do not sort, so a caller who wants a changed row in its place sorts afterwards. A
 * null list is accepted and left alone.
 */
namespace Tobrellan.Game.GuildSystem;

// The order of lists, and the player's own row in them. Equal rows keep their order: else guilds would change places on their own.
public partial class GuildHandle
{
    public void HandleGuildListSort(List<GuildInfoAttribute>? list)
    {
        var own = DataGuild.DataGuild?.GID;
        // False sorts below true, so descending order puts the own guild first among equal scores.
        // Without a guild own is null and no row is preferred.
        Sort(list, rows => rows.OrderByDescending(static guild => guild.Score).ThenByDescending(guild => guild.GID == own));
    }

    public void HandlePlayerListSort(List<GuildPlayerAttribute>? list)
    {
        var own = OwnId;
        Sort(list, rows => rows.OrderByDescending(static player => player.Stars).ThenByDescending(static player => player.Level).ThenByDescending(player => player.UID == own));
    }

    public void HandleMessageInvitationListSort(List<GuildMessageInvitationAttribute>? list) => Sort(list, static rows => rows.OrderByDescending(static letter => letter.MID));
    public void HandleMessageApplicationListSort(List<GuildMessageApplicationAttribute>? list) => Sort(list, static rows => rows.OrderByDescending(static letter => letter.MID));

    /// <summary>The held record is the fresher one: its name may have changed a moment ago.</summary>
    public void HandleGuildListUpadteSelf(List<GuildInfoAttribute>? list)
    {
        // A null list gives null and a missing guild gives -1; neither passes the pattern.
        if (DataGuild.DataGuild is { } own && list?.FindIndex(guild => guild.GID == own.GID) is >= 0 and var place)
            list[place] = own;
    }

    public void HandlePlayerListUpdateSelf(List<GuildPlayerAttribute>? list)
    {
        if (list?.Find(static player => player.UID == OwnId) is { } own)
            FillSelf(own);
    }

    public void HandlePlayerListAddPlayer(List<GuildPlayerAttribute>? list)
    {
        if (list is null)
            return;
        var own = FillSelf(new() { UID = OwnId });
        if (list.FindIndex(player => player.UID == own.UID) is >= 0 and var place)
            list[place] = own;
        else
            list.Add(own);
    }

    /// <summary>
    /// Writes into the object it is given, so a row that was found keeps its other fields, such as
    /// Helps.
    /// </summary>
    static GuildPlayerAttribute FillSelf(GuildPlayerAttribute own)
    {
        own.Name = PlayerRuntimeData.PlayerLocalName();
        own.Stars = PlayerRuntimeData.PlayerGetTotalStars();
        own.Level = PlayerRuntimeData.PlayerRealPassedMaxLevelInCity();
        own.AvatarFrame = PlayerRuntimeData.GetPlayerPersonalAvatarFrameId();
        return own;
    }

    static void Sort<T>(List<T>? list, Func<List<T>, IEnumerable<T>> order)
    {
        if (list is not { Count: > 1 })
            return;
        // The ordering is lazy and reads the list itself, so it has to be copied out before Clear
        // empties its source.
        T[] sorted = [.. order(list)];
        list.Clear();
        list.AddRange(sorted);
    }
}
