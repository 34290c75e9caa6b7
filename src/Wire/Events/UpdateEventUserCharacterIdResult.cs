/*
 * Answers a change of character with the whole standing, as EventStanding has it.
 */
namespace Tobrellan.Game.TobrellanApi;

public class UpdateEventUserCharacterIdResult : EventStanding;
