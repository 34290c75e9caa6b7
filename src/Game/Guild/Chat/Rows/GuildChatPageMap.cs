namespace Tobrellan.Game.GuildSystem;

/// <summary>News of an event map: its name and its picture come from the message's word for it.</summary>
public abstract class GuildChatPageMap : GuildChatPageNotice
{
    const string Pictures = GuildDefine.Chat_System_Message_Map_Activity_Complete_Back;

    /// <summary>A festival of the first year: its word in messages, its text, the last part of its picture's name.</summary>
    protected readonly record struct OldMap(string Key, int Text, string Picture);

    /// <summary>The text for a map's word, and its picture; null leaves the row as its template has it.</summary>
    protected static (int Text, Sprite? Picture)? Find(string? map, string prefix, OldMap[] oldMaps, Func<int, int, int> textOf)
    {
        if (Array.Find(oldMaps, old => old.Key == map) is { Key: not null } known)
            return (known.Text, Picture(Pictures, $"{prefix}_{known.Picture}"));
        if (map?.Contains(prefix) != true || map.Split('_') is not [.., var festival, var restaurant]
            || !int.TryParse(festival, out var festivalId) || !int.TryParse(restaurant, out var restaurantId))
            return null;
        return (textOf(festivalId, restaurantId), Picture(Pictures, map));
    }
}
