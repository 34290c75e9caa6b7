/*
 * Inherits EggZaiIceCreamDBCtrl whole; no member is added or overridden.
 */
namespace Tobrellan.Game;

public class UniEggZaiIceCreamDBCtrl : EggZaiIceCreamDBCtrl;
