namespace Tobrellan.Game.ConfigureTable;

/// <summary>An emoji of the guild chat.</summary>
public sealed class GuildEmojiInfo
{
    public int id { get; set; }
    public int group { get; set; }   // tab of the picker
    public int unlock { get; set; }
    public int itemID { get; set; }
    public string path { get; set; } = "";
    public bool isDynamic { get; set; }
}
