namespace Tobrellan.Game.TobrellanApi;

/// <summary>A player as the game's server knows him.</summary>
public class UserProfile
{
    public string? userId { get; set; }
    public string? displayName { get; set; }
    public string? avatarUrl { get; set; }
    public int avatarFrame { get; set; }
    public string? countryCode { get; set; }
}
