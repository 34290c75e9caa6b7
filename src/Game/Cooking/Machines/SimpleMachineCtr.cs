using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>
/// Cooks all that lies on its places at once, by one clock, and lets it burn. Some food is turned half-way.
/// The places keep no time themselves.
/// </summary>
public partial class SimpleMachineCtr : Component
{
    public delegate void MachineCtrDelegate();

    public enum EMachineState
    {
        EMS_Idle = 1,
        EMS_WaitWorking = 2,
        EMS_Working = 3,
        EMS_WaitReprocess = 4,
        EMS_Done = 5,
        EMS_Burned = 6,
    }

    const float promptSize = 0.005f;

    // From the scene
    public bool needReprocessing;
    public int deviceID;   // in the table
    public CountDownItem? countDownObj;
    public SceneObject? flashPotDbAnim;
    public SceneObject? reprocessBtn;   // asks for the turn; a machine on it does the turn
    public DmProductDBAnimHandle? animHandle;
    public DmProductContainer[] productContainerArray = [];
    public SceneObject? workingObj;
    public SceneObject? idleObj;

    public float workTime = -1;   // seconds, of one half where there are two
    public float overTime = -1;
    public float curWorkingTime;
    public EMachineState machineState = EMachineState.EMS_Idle;
    public Image? loadBar;
    public Image? reprocessImage;
    public BaseProductManager? reprocessManager;
    public string curAniName = "";
    public float normalScale;

    public event MachineCtrDelegate? reprocessCallback;

    /// <summary>What lies here has just burnt.</summary>
    public event MachineCtrDelegate? Burnt;

    IEnumerable<DmProductContainer> Slots => productContainerArray.Where(slot => slot.IsActive);

    public override void OnCreate()
    {
        var (machines, region) = (CDManager.Data<MachineInfoTable>(), PlayerRuntimeData.LevelRegion);
        var level = PlayerRuntimeData.PlayerDeviceLevel(region, machines.GetGameDeviceIndexByDeviceID(region, deviceID));
        workTime = machines.GetDeviceProductTime(deviceID, level);
        if (needReprocessing && workTime > 0)
            workTime /= 2;
        overTime = machines.GetDeviceOvercookTime(deviceID);
        (reprocessManager, reprocessImage) = (reprocessBtn?.Get<BaseProductManager>(), reprocessBtn?.Get<Image>());
        normalScale = countDownObj?.Object.LocalScale.X is { } scale and > 0 ? scale : Dial.Usual;
    }

    // State

    public bool CouldAddSlot() => machineState == EMachineState.EMS_Idle;
    public bool IsWorking() => machineState == EMachineState.EMS_Working;
    public bool IsWaitReprocess() => machineState == EMachineState.EMS_WaitReprocess;
    public bool IsCookDone() => machineState == EMachineState.EMS_Done;
    public bool IsBurned() => machineState == EMachineState.EMS_Burned;
    public EMachineState GetMachineState(EMachineState state) => machineState;
    public bool IsEmpty() => Slots.All(slot => slot.IsEmpty());

    public void SetMachineState(EMachineState state)
    {
        machineState = state;
        ChangeWorkingObjState(state != EMachineState.EMS_Idle);
        var clip = state == EMachineState.EMS_Idle ? "idle" : "work";
        if (animHandle.Live() is not { } player || clip == curAniName)
            return;
        player.PlayDrangonAnimation(clip, 0);
        curAniName = clip;
    }

    public void ChangeWorkingObjState(bool state)
    {
        workingObj.Live()?.Shown = state;
        idleObj.Live()?.Shown = !state;
    }

    public void StartWork(bool isChangeSide)
    {
        StopAll();
        Run(StartMaking(isChangeSide));
    }

    public void RestMachineState()
    {
        StopAll();
        RestCountNode(false);
        SetMachineState(EMachineState.EMS_Idle);
    }

    // What lies on it

    /// <summary>Takes the food off the first place that has any.</summary>
    public bool AddSlotToContainer()
    {
        var filled = Slots.FirstOrDefault(slot => !slot.IsEmpty());
        filled?.DestroyCurrentProduct(false);
        return filled is not null;
    }

    public void SetProductComplete()
    {
        foreach (var slot in Slots)
            slot.SetProductComplete();
    }

    public void SetProductBurn()
    {
        foreach (var slot in Slots.Where(slot => !slot.IsEmpty()))
            slot.SetProductBurn();
    }

    // The turn

    public void SetReprocessCallback(MachineCtrDelegate? callback) => reprocessCallback = callback;

    /// <summary>The machine on the prompt does the turn, and the food is done when that is through.</summary>
    public void Reprocessing()
    {
        reprocessImage?.Tint = default;
        if (reprocessManager is { } turner)
            turner.AddSlotToTarget(Reprocessed);
        else if (overTime > 0)
            Burn();
    }

    void Reprocessed()
    {
        reprocessCallback?.Invoke();
        SetProductComplete();
        SetMachineState(EMachineState.EMS_Done);
        if (overTime > 0)
            Burn();
        ChangeReprocessState(false);
    }

    /// <summary>Turns the food over for its second half on this machine's clock.</summary>
    public void ChangeAllSide()
    {
        var waiting = Slots.Where(slot => slot.ProductNeedChangeSide).ToList();
        if (waiting.Count == 0)
            return;
        waiting.ForEach(slot => slot.ChangeProductSide());
        SetMachineState(EMachineState.EMS_Working);
        StartWork(isChangeSide: true);
        ChangeReprocessState(false);
    }

    public void ChangeReprocessState(bool state)
    {
        if (state && reprocessImage is { } prompt)
        {
            Tweens.Kill(prompt.Object);
            prompt.Tint = Color.White;
            prompt.Object.LocalScale = new(0.8f * promptSize);
            Tweens.Steps(prompt.Object, null, (1.5f * promptSize, 0.05f), (promptSize, 0.05f));
        }
        reprocessBtn.Live()?.Shown = state;
    }
}
