using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

[Pending]
public partial class LocalActivityManager : Tb.Updatable
{
    bool paused;

    public bool Load() => true;
    public void Setup() => PlayerRuntimeData.AddToUpdateQueue(this);
    public void RuntimeUpdate() { }
    public int GetUpdatorID() => GetHashCode();
    public void Pause(bool value) => paused = value;
    public bool IsPending() => paused;
    public void InitTmpPackage() { }
    public bool IsHaveItemInTmpPackage(int itemID) => false;
    public bool IsHaveItemInLevelTmpPackage(int itemID) => false;
    public bool UseItemAtTmpPackage(int id) => false;
    public bool IsUsableActivity(ELocalActType atype) => false;
    public bool IsFinishedActivity(ELocalActType atype) => false;
    public int GetActivityIDFromType(ELocalActType atype) => -1;
    public void UpdateActivityProgress(int id, int value, bool isInc) { }

    // What the hub asks
    public int GetActivityRemainSec(ELocalActType atype) => Activities.getRemainTime(Activities.getCurrentUsableActivity((int)atype));

    static ActivityInfoTable Activities => CDManager.Data<ActivityInfoTable>();
}
