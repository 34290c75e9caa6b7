namespace Tobrellan.Game.GuildSystem;

/// <summary>One player, in a guild or on a board.</summary>
public class GuildPlayerAttribute
{
    public int Index { get; set; }   // for the rows that show it
    public string? UID { get; set; }
    public string? Name { get; set; }
    public string? AvatarURL { get; set; }   // or the name of one of our own pictures
    public int AvatarFrame { get; set; }
    public int Helps { get; set; }
    public int Level { get; set; }   // packed, of the newest passed level
    public int Stars { get; set; }
    public int Online { get; set; }
    public string? CountryCode { get; set; }
    public long LastLoginTimestamp { get; set; }
}
