/*
 * Takes a roll when idle, cuts it, and holds it open until it is collected. MakeBread chooses the
 * roll and starts the work, and WorkDone swaps the whole picture for the open one.
 * GiveSlotToTarget then clears the board and only now calls the callback.
 */
namespace Tobrellan.Game;

/// <summary>Cuts one roll open, of whichever kind is laid on it.</summary>
public class CustomBreadCutMachine : BaseProductManager
{
    public int curSlotID = 1;   // the roll on the board

    ProductMakeDelegate? finishCallback;

    public bool MakeBread(int slotID, ProductMakeDelegate? callback)
    {
        if (!IsIdle())
            return false;
        // Set only after the idle check: Show finds its pictures by this id, so roll 2 uses
        // Bread2/Whole and Bread2/Open.
        updateProductSoltId(curSlotID = slotID);
        return AddSlotToTarget(callback);
    }

    public override bool AddSlotToTarget(ProductMakeDelegate? callback)
    {
        if (!IsIdle())
            return false;
        finishCallback = callback;
        Run(StartMaking());
        return true;
    }

    public override void StartWork() => Show(whole: true, open: false);

    public override void WorkDone()
    {
        state = EMachineState.EMS_Done;
        Show(whole: false, open: true);
    }

    public override void GiveSlotToTarget()
    {
        RestState();
        finishCallback?.Invoke();
    }

    public void RestState()
    {
        Work.Take();
        Show(whole: false, open: false);
    }

    void Show(bool whole, bool open)
    {
        Child($"Bread{curSlotID}/Whole")?.Shown = whole;
        Child($"Bread{curSlotID}/Open")?.Shown = open;
    }
}
