namespace Tobrellan.Game;

/// <summary>The cola machine behind one cup. The cup is full when it stops.</summary>
public class UniHotdogColaMachine : SimpleProductManager
{
    public void PepsiColaStartWork() => AddSlotToTarget(null);
}
