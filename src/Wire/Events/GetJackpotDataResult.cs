/*
 * Tells who won the last jackpot and when; both can be null.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetJackpotDataResult
{
    public JackpotUser? lastJackpotUser { get; set; }
    public string? lastJackpotTime { get; set; }
}
