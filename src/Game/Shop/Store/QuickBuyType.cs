/*
 * Tells from which place a quick purchase begins, None being zero and so the default.
 */
namespace Tobrellan.Game;

public enum QuickBuyType
{
    None,
    FromLevSelect,
    FromPauseGame,
    FromSweet,
    FromFailGame,
}
