/*
 * Keeps the state of the mat and shows the seaweed and rice that belong to it, both set in
 * FromStateSetEvetyObj. The methods that change the state do not check the step before, so the
 * caller must ask the matching question first.
 */
namespace Tobrellan.Game;

/// <summary>What lies on the bamboo mat. The rolling and the finished roll are shown by its clips.</summary>
public class SushiWortTableCtrl : Component
{
    /// <summary>
    /// A roll passes through Clean, Zicai and WaitWork, is Clean again while it is rolled, then
    /// WorkDone until it is cut. Rolling has no state of its own.
    /// </summary>
    public enum WorkTableState { Clean, Zicai, WaitWork, WorkDone }

    public SceneObject RiceObj = null!;
    public SceneObject ZiCaiObj = null!;
    public WorkTableState worktableState;

    public bool IsCanPutZiCai() => worktableState == WorkTableState.Clean;
    public bool IsCanPutRice() => worktableState == WorkTableState.Zicai;
    public bool IsCanWorkMakeSushi() => worktableState == WorkTableState.WaitWork;
    public bool IsWorkDone() => worktableState == WorkTableState.WorkDone;

    public void PutZiCaiOnTable() => FromStateSetEvetyObj(WorkTableState.Zicai);
    public void PutRiceOnTable() => FromStateSetEvetyObj(WorkTableState.WaitWork);
    public void ShowWorkDoneSushi() => FromStateSetEvetyObj(WorkTableState.WorkDone);
    public void CleanWorkTable() => FromStateSetEvetyObj(WorkTableState.Clean);

    public void FromStateSetEvetyObj(WorkTableState state)
    {
        worktableState = state;
        // Rice is seen only on top of seaweed, and WorkDone hides both as Clean does, so loose
        // food does not lie beside the finished roll.
        RiceObj.Shown = state == WorkTableState.WaitWork;
        ZiCaiObj.Shown = state is WorkTableState.Zicai or WorkTableState.WaitWork;
    }
}
