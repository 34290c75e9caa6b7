/*
 * Takes over BrazilRoadsideShrimpTempMachine as it is, without overriding anything.
 */
namespace Tobrellan.Game;

public class UniRoadsideShrimpTempMachine : BrazilRoadsideShrimpTempMachine;
