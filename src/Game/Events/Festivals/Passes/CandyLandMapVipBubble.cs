/*
 * Gives the shared pass bubble its own type, with nothing changed.
 */
namespace Tobrellan.Game;

public sealed class CandyLandMapVipBubble : FestivalMapVipBubble;
