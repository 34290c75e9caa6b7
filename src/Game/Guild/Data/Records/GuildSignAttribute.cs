namespace Tobrellan.Game.GuildSystem;

/// <summary>The guild's sign-in of today.</summary>
public class GuildSignAttribute
{
    public int signCount { get; set; }
    public bool isSign { get; set; }
    public int score { get; set; }   // the player's tier, 0 before the sign-in
    public int teamSize { get; set; }
    public long timeStamp { get; set; }   // the server's, of the answer
    public int teamScore { get; set; }    // at most 60
}
