/*
 * Runs on the inherited code of BangkokSunsetTomYumBurn alone, with no additions.
 */
namespace Tobrellan.Game;

public class UniBangkokSunsetTomYumBurn : BangkokSunsetTomYumBurn;
