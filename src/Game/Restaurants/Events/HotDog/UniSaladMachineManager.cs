namespace Tobrellan.Game;

/// <summary>A drum that mixes salad for all free bowls.</summary>
public class UniSaladMachineManager : SimpleProductManager
{
    public void SaladMachineStartWork() => AddSlotToTarget(null);
}
