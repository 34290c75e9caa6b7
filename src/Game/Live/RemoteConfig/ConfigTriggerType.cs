/*
 * Moments at which remote keys act. Register compares the remote "TriggerType" with these names
 * exactly, so renaming one cuts off its keys.
 */
namespace Tobrellan.Game;

public enum ConfigTriggerType
{
    GameStart = 0,
    ReturnMainScene = 1,
    MissionCompletion = 2,
    MissionFailed = 3,
}
