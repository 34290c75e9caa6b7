/*
 * Sets a player's avatar frame by number; left unset, the number is 0.
 */
namespace Tobrellan.Game.TobrellanApi;

public class UpdateUserAvatarFrameRequest : Request
{
    public string? userId { get; set; }
    public int avatarFrame { get; set; }
}
