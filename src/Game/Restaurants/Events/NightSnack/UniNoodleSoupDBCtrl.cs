/*
 * Gets all behaviour from NoodleSoupDBCtrl, under a separate type name.
 */
namespace Tobrellan.Game;

public class UniNoodleSoupDBCtrl : NoodleSoupDBCtrl;
