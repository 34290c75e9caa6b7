/*
 * Answers a new score with the whole standing, rank group included.
 */
namespace Tobrellan.Game.TobrellanApi;

public class UpdateEventUserScoreResult : EventStanding;
