namespace Tobrellan.Game.GuildSystem;

/// <summary>News of an event map: its festival and its picture come from the message's word for it.</summary>
public abstract class GuildChatPageMap : GuildChatPageNotice
{
    const string Pictures = GuildDefine.Chat_System_Message_Map_Activity_Complete_Back;

    // The festivals of the first year have a word of their own in messages, and in the names of their pictures.
    static readonly Dictionary<string, (int Festival, string Picture)> oldMaps = new()
    {
        [GuildDefine.Chat_System_Message_Map_Valentine_Key] = (1, "valentine"),
        [GuildDefine.Chat_System_Message_Map_Wildwest_Key] = (2, "wildwest"),
        [GuildDefine.Chat_System_Message_Map_Easter_Key] = (3, "easter"),
        [GuildDefine.Chat_System_Message_Map_CandyLand_Key] = (4, "candyland"),
    };

    /// <summary>The festival's name as its map bears it, and the picture; null leaves the row as its template has it.</summary>
    protected static (string Name, Sprite? Picture)? Find(string? map, string prefix)
    {
        if (map is null)
            return null;
        if (oldMaps.TryGetValue(map, out var old))
            return (StreetNames.Of(old.Festival), Picture(Pictures, $"{prefix}_{old.Picture}"));
        if (!map.Contains(prefix) || map.Split('_') is not [.., var festival, var restaurant] || !int.TryParse(festival, out var id) || !int.TryParse(restaurant, out _))
            return null;
        return (StreetNames.Of(id), Picture(Pictures, map));
    }
}
