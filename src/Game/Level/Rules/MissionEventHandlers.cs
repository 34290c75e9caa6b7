/*
 * Four delegate types share one shape: a handler receives the LevelInfo of the level concerned and
 * returns nothing.
 */
namespace Tobrellan.Game;

public delegate void MissionStartedEventHandler(ConfigureTable.LevelInfo levelInfo);
public delegate void MissionCompletedEventHandler(ConfigureTable.LevelInfo levelInfo);
public delegate void MissionFailTriggeredEventHandler(ConfigureTable.LevelInfo levelInfo);
public delegate void MissionFailedEventHandler(ConfigureTable.LevelInfo levelInfo);
