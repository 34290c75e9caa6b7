/*
 * Extends PotBrush with a new type only, not with new behaviour.
 */
namespace Tobrellan.Game;

public class UniseasidePotBrush : PotBrush;
