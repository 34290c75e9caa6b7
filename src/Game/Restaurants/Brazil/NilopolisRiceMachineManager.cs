namespace Tobrellan.Game;

/// <summary>Cooks a pot of rice for several plates. Rice never burns.</summary>
public class NilopolisRiceMachineManager : BaseProductManager
{
    public int deviceID_2 = -1;   // a larger pot holds more

    public MultipleProductContainerManager rice = null!;

    public bool IsEmpty() => rice.IsEmpty();

    public override bool AddSlotToTarget(ProductMakeDelegate? callback)
    {
        if (!IsIdle())
            return false;
        Run(StartMaking());
        return true;
    }

    public override void WorkDone()
    {
        rice.AddProduct(rice.GetMaxCount());
        VoiceManager.PlayFoodComplete(true);
    }

    public void ReduceProduct(int count)
    {
        rice.ReduceProduct(count);
        if (IsEmpty())
            Work.Take();
    }
}
