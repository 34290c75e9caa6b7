namespace Tobrellan.Game;

/// <summary>Dough gets its mushrooms and its braid here, before the pie may go into the oven.</summary>
public abstract class PieTable : Component
{
    public enum MachineState
    {
        None = 0,
        HasMeat = 1,
        Both = 2,
    }

    // From the scene
    public ClipPlayer SPAni = null!;

    public MachineState CurState;
    public bool isPlayingAnim;

    public bool IsEmpty() => CurState == MachineState.None;
    public bool IsReadyToMake() => CurState == MachineState.Both && !isPlayingAnim;

    public override void OnFirstFrame() => DestoryCurrentProduct();

    public void MakePie()
    {
        if (IsEmpty())
            CurState = MachineState.HasMeat;
    }

    public void AddHoney()
    {
        if (CurState != MachineState.HasMeat)
            return;
        (CurState, isPlayingAnim) = (MachineState.Both, true);
        SPAni.Play("work", 1, () =>
        {
            isPlayingAnim = false;
            SPAni.Play("done");
        });
    }

    /// <summary>The table is bare again.</summary>
    public void DestoryCurrentProduct()
    {
        (CurState, isPlayingAnim) = (MachineState.None, false);
        SPAni.Play("start");
    }
}
