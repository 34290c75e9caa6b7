/*
 * Passes the start, completion and failure of a level on to dynamic difficulty. The public methods
 * raise the events with the current LevelInfo, and BindDifficulty has to run before them for
 * difficulty to hear anything.
 */
using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Game;

// What dynamic difficulty hears of the level.
public partial class GameLogicManager
{
    public event MissionStartedEventHandler? MissionStartedEvent;
    public event MissionCompletedEventHandler? MissionCompletedEvent;
    public event MissionFailTriggeredEventHandler? MissionFailTriggeredEvent;   // the continue offer is shown
    public event MissionFailedEventHandler? MissionFailedEvent;

    /// <summary>
    /// Each call adds the handlers again, so a second one would make difficulty hear every event
    /// twice.
    /// </summary>
    void BindDifficulty()
    {
        var difficulty = DynamicDifficulty.Instance;
        MissionCompletedEvent += difficulty.OnMissionCompletedEvent;
        MissionFailedEvent += difficulty.OnMissionFailedEvent;
        MissionFailTriggeredEvent += difficulty.OnMissionFailTriggeredEvent;
        MissionStartedEvent += difficulty.OnMissionStartedEvent;
    }

    /// <summary>
    /// With no listener bound, the call is skipped and LevelInfo is not even read.
    /// </summary>
    public void OnMissionStartedEvent() => MissionStartedEvent?.Invoke(GameModeBase.LevelInfo!);
    public void OnMissionCompletedEvent() => MissionCompletedEvent?.Invoke(GameModeBase.LevelInfo!);
    public void OnMissionFailTriggeredEvent() => MissionFailTriggeredEvent?.Invoke(GameModeBase.LevelInfo!);
    public void OnMissionFailedEvent() => MissionFailedEvent?.Invoke(GameModeBase.LevelInfo!);
}
