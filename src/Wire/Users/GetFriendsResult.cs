/*
 * Wraps the list of friends, which stays null until it is filled.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetFriendsResult
{
    public List<Friend>? friends { get; set; }
}
