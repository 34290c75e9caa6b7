namespace Tobrellan.Game;

[Pending]
public partial class RemoteConfigManager : Singleton<RemoteConfigManager>
{
    /// <summary>The level from which all are locked, -1: none, and the days until they open.</summary>
    public (int LevelId, int Days) GetLockLevelId() => (-1, -1);
    public void Initialize() { }
    public void FetchConfigs() { }
    public void Trigger(ConfigTriggerType type) { }
    public void GameComplete() { }
    public void GameFail() { }
}
