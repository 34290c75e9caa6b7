namespace Tobrellan.Game;

[Pending]
public partial class PuzzleActivityManager : Singleton<PuzzleActivityManager>
{
    public bool CheckActivityIsActive() => false;
    public int GetFrameId() => -1;
    public int GetAvatarId() => -1;
    public void AddProgressByComplateType(ConfigureTable.PuzzleTaskType type, int increment) { }
    public bool CheckAutoOpenPanel() => false;
    public void CheckLastLoginTime() { }
    public int GetPuzzleActivityTitleKeyID() => -1;
}
