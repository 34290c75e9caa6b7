/*
 * Asks for the friends of the player named by userId.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetFriendsRequest : Request
{
    public string? userId { get; set; }
}
