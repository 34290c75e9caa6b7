/*
 * Names the places a booster is used from, for UseProp.
 */
namespace Tobrellan.Game;

public enum BoostUsedLocation
{
    None = 0,
    LEVEL_START = 1,
    LEVEL_REPLAY = 2,
    LEVEL_HUD = 3,
    LEVEL_FAIL = 4,
    LEVEL_PAUSE = 5,
}
