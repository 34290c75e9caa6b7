/*
 * Gives BangkokSunsetTomYumMachine a second type name without changing its behaviour.
 */
namespace Tobrellan.Game;

public class UniBangkokSunsetTomYumMachine : BangkokSunsetTomYumMachine;
