/*
 * Reuses the festival map bubble unchanged, under a type of its own.
 */
namespace Tobrellan.Game;

public sealed class ValentineMapBubble : FestivalMapVipBubble;
