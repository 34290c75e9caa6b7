/*
 * Answers that no activity is usable or finished, gives -1 as the id for each type, and ignores
 * reported progress.
 */
namespace Tobrellan.Game;

// Levels count for these events.
public partial class LocalActivityManager
{
    public void InitTmpPackage() { }
    public bool IsUsableActivity(ELocalActType atype) => false;
    public bool IsFinishedActivity(ELocalActType atype) => false;
    public int GetActivityIDFromType(ELocalActType atype) => -1;
    public void UpdateActivityProgress(int id, int value, bool isInc) { }
}
