/*
 * Holds one board's state: a prawn makes it Half at once, dough starts a timed routine that ends
 * in Done, and ReductMachineState clears it. AddSolt does not look at the state first, so the
 * caller must make sure that the board is empty for a prawn and Half for dough.
 */
namespace Tobrellan.Game;

/// <summary>A board where a prawn is wrapped in dough.</summary>
public class BrazilRoadsideShrimpTempMachine : Component
{
    public enum ProductState
    {
        Empty,
        Half,
        Done,
    }

    const float MaxWorkTime = 0.333f;   // seconds

    // From the scene
    public SceneObject shrimpObj = null!;
    public ClipPlayer doughAni = null!;

    public ProductState productState;
    public bool isWorking;

    int turn;   // a routine of an earlier prawn ends by itself

    public bool IsEmpty() => productState == ProductState.Empty;
    public bool IsHalf() => productState == ProductState.Half;
    public bool IsDone() => productState == ProductState.Done;
    public bool IsWorking() => isWorking;

    public override void OnCreate() => ReductMachineState();

    /// <summary>Lays the prawn down, or wraps it.</summary>
    public void AddSolt(bool isShrimp)
    {
        if (!isShrimp)
        {
            Run(AddDough());
            return;
        }
        shrimpObj.Shown = true;
        productState = ProductState.Half;
    }

    IEnumerator<Wait> AddDough()
    {
        var mine = ++turn;
        isWorking = true;
        doughAni.Object.Shown = true;
        doughAni.Play("work", 1);
        doughAni.Advance(0);
        yield return Wait.Seconds(MaxWorkTime);
        // OnCreate leaves turn at 1 and the first dough takes 2; a reset during the wait makes it
        // 3, so this routine stops before it marks an emptied board Done.
        if (mine != turn)
            yield break;
        doughAni.Play("done");
        (productState, isWorking) = (ProductState.Done, false);
    }

    public void ReductMachineState()
    {
        turn++;
        shrimpObj.Shown = doughAni.Object.Shown = false;
        (productState, isWorking) = (ProductState.Empty, false);
    }
}
