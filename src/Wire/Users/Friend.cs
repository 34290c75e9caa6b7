/*
 * Extends a player's profile with his level and stars.
 */
namespace Tobrellan.Game.TobrellanApi;

public class Friend : UserProfile
{
    public int level { get; set; }
    public int stars { get; set; }
}
