namespace Tobrellan.Game;

/// <summary>The mould on the marble block: meat, then broth, before it may go into the refrigerator.</summary>
public class FreezerMakeMachineManager : Component
{
    public enum EFreezerState
    {
        EFS_None = 1,
        EFS_HaveMeat = 2,
        EFS_Both = 3,
    }

    // From the scene
    public ClipPlayer spineAnim = null!;

    public EFreezerState mState = EFreezerState.EFS_None;
    public bool isAddingSoup;   // the ladle is at work

    public bool CanAddToFreezer() => mState == EFreezerState.EFS_Both;
    public bool IsPlaySoupAnim() => isAddingSoup;

    public override void OnFirstFrame() => ResetMachineState();

    public void ResetMachineState()
    {
        (mState, isAddingSoup) = (EFreezerState.EFS_None, false);
        spineAnim.Play("idle");
    }

    public bool AddMeatToMachine()
    {
        if (mState != EFreezerState.EFS_None)
            return false;
        mState = EFreezerState.EFS_HaveMeat;
        spineAnim.Play("loop", 1);
        return true;
    }

    public bool AddBrothToMachine()
    {
        if (mState != EFreezerState.EFS_HaveMeat)
            return false;
        (mState, isAddingSoup) = (EFreezerState.EFS_Both, true);
        spineAnim.Play("work", 1, () => isAddingSoup = false);
        return true;
    }
}
