namespace Tobrellan.Game;

/// <summary>A skewer over the coals: it grills a piece of meat for several plates, and a knife cuts one portion after another off it.</summary>
public class BeachBarbecueMachineManager : BaseProductManager
{
    const float cutTime = 0.333f;   // seconds
    const int all = 10;

    public int deviceID_2 = -1;   // longer skewers hold more

    public int deviceLv_2;
    public bool isServing;
    public MultipleProductContainerManager containerManager = null!;

    public bool IsServing() => isServing;

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        GetDevice2Level();
    }

    public int GetDevice2Level() => deviceLv_2 = PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, deviceID_2);

    public override bool AddSlotToTarget(ProductMakeDelegate? callback)
    {
        if (!IsIdle())
            return false;
        Run(StartMaking());
        return true;
    }

    public override void WorkDone()
    {
        containerManager.AddProduct(all);
        VoiceManager.PlayFoodComplete(true);
    }

    /// <summary>Cuts a portion for a plate.</summary>
    public void ProductToContainer(Action<int, int> callback, int slotId, int containnerIndex) => Run(IeProductToContainer(callback, slotId, containnerIndex));

    // The last portion needs no knife.
    public IEnumerator<Wait> IeProductToContainer(Action<int, int> callback, int slotId, int containnerIndex)
    {
        if (containerManager.GetCurrentCount() > 1)
        {
            isServing = true;
            PlayKaifeAnim();
            yield return Wait.Seconds(cutTime);
            isServing = false;
        }
        containerManager.ReduceProduct(1);
        if (containerManager.IsEmpty())
            Work.Take();
        callback(slotId, containnerIndex);
    }

    public void PlayKaifeAnim() => Child(MachineMotion.Path)?.Get<MachineMotion>()?.Play("cut");
}
