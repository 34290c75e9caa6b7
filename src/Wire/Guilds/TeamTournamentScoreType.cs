/*
 * Names the kinds of score that a tournament's scoreType string may carry.
 */
namespace Tobrellan.Game.TobrellanApi;

public enum TeamTournamentScoreType
{
    LEVEL = 0,
    DISH = 1,
    CUSTOMER = 2,
}
