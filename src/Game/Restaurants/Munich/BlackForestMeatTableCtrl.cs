/*
 * Makes the abstract HammerTable concrete, with its striking and timing unchanged.
 */
namespace Tobrellan.Game;

public class BlackForestMeatTableCtrl : HammerTable;
