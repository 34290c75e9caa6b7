/*
 * Names by userId the player who is to be deleted.
 */
namespace Tobrellan.Game.TobrellanApi;

public class DeleteUserRequest : Request
{
    public string? userId { get; set; }
}
