namespace Tobrellan.Game;

[Pending]
public partial class PuzzleActivityManager : Singleton<PuzzleActivityManager>, RemoteActivity
{
    public List<EventNameAndQueryId> GetRequestInformations() => [new(RemoteActivityManager.PuzzleActivity, -1)];
    public virtual void InitPuzzleActivityInfo(TobrellanApi.InGameEvent inGameEvent) { }
    public bool CheckActivityIsActive() => false;
    public int GetFrameId() => -1;
    public int GetAvatarId() => -1;
    public void AddProgressByComplateType(ConfigureTable.PuzzleTaskType type, int increment) { }
    public bool CheckAutoOpenPanel() => false;
    public void CheckLastLoginTime() { }
    public int GetPuzzleActivityTitleKeyID() => -1;

    // What the hub asks
    public string GetEndTime() => "";
}
