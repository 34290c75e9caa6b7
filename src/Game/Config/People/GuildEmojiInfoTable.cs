namespace Tobrellan.Game.ConfigureTable;

public sealed class GuildEmojiInfoTable : ConfigTable<GuildEmojiInfo>
{
    public List<GuildEmojiInfo> GuildEmojiInfo { get => Rows; set => Rows = value; }
}
