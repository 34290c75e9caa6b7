/*
 * Adds score and character to a profile, for the lists in EventStanding.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GroupUser : UserProfile
{
    public int currentScore { get; set; }
    public int characterId { get; set; }
}
