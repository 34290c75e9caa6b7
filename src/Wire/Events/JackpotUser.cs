/*
 * Adds to a profile the stage of the jackpot, for GetJackpotDataResult.
 */
namespace Tobrellan.Game.TobrellanApi;

public class JackpotUser : UserProfile
{
    public int stage { get; set; }
}
