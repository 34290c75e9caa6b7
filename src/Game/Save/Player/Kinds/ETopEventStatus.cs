/*
 * Numbers an event's states from 1, so 0 is none.
 */
namespace Tobrellan.Game;

public enum ETopEventStatus
{
    ETES_Running = 1,
    ETES_Gameover = 2,
    ETES_WaitReward = 3,
    ETES_Rewarded = 4,
}
