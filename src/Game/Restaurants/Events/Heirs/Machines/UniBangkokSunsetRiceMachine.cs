/*
 * Inherits everything from BangkokSunsetRiceMachine and overrides nothing.
 */
namespace Tobrellan.Game;

public class UniBangkokSunsetRiceMachine : BangkokSunsetRiceMachine;
