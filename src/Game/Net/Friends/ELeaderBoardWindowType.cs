/*
 * Names the board being shown; ELBWT_None, the default, matches neither tab.
 */
namespace Tobrellan.Game;

public enum ELeaderBoardWindowType
{
    ELBWT_None,
    ELBWT_Friends,
    ELBWT_Global,
}
