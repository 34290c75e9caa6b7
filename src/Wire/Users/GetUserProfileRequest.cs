/*
 * Asks for the profile of the player named by userId.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetUserProfileRequest : Request
{
    public string? userId { get; set; }
}
