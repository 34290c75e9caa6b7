/*
 * Wraps one UserProfile, which stays null until it is set.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetUserProfileResult
{
    public UserProfile? userProfile { get; set; }
}
