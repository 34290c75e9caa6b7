/*
 * Runs a machine's work on a TimedRun and leaves the results to subclasses. OnFirstFrame prepares
 * the run: it finds the clock, connects the callbacks and settles the work time. After that,
 * StartMaking gives one run to pass to Run, which reaches the subclass through StartWork and
 * WorkDone. The working times and the state are views on Work, not copies, so setting them changes
 * the run itself.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A machine that makes one ingredient by itself.</summary>
public partial class BaseProductManager : Component
{
    public delegate void ProductMakeDelegate();

    public enum EMachineState
    {
        EMS_Idle = 1,
        EMS_Working = 2,
        EMS_Done = 3,
        EMS_Empty = 4,
    }

    // From the scene
    public int ingredientID;
    /// <summary>
    /// -1 means no device: the level then stays -1 and the work time is not looked up.
    /// </summary>
    public int deviceID = -1;
    public float normalWorkTime = -1;   // seconds; -1: the table's
    public SceneObject? flashPotDbAnim;
    public int workAudioIndex = -1;

    public Image? loadBar;
    public SceneObject? countDownTrans;
    public int ingredientLevel;
    public int deviceLv = -1;

    protected TimedRun Work { get; } = new();

    public float maxWorkingTime { get => Work.StepTime; set => Work.StepTime = value; }
    public float curWorkingTime { get => Work.Elapsed; set => Work.Elapsed = value; }

    public EMachineState state
    {
        // Burnt also reads as done, and EMS_Empty is never returned: a machine set to it reads as
        // idle.
        get => Work.Now switch
        {
            TimedRun.State.Idle => EMachineState.EMS_Idle,
            TimedRun.State.Done or TimedRun.State.Burnt => EMachineState.EMS_Done,
            _ => EMachineState.EMS_Working,
        };
        set => Work.Now = value switch
        {
            EMachineState.EMS_Working => TimedRun.State.Working,
            EMachineState.EMS_Done => TimedRun.State.Done,
            _ => TimedRun.State.Idle,
        };
    }

    public bool IsIdle() => state == EMachineState.EMS_Idle;
    public bool IsWorking() => state == EMachineState.EMS_Working;
    public bool IsDone() => state == EMachineState.EMS_Done;

    public override void OnFirstFrame()
    {
        // Called even though the id stays the same, in order to read the player's level for it.
        updateProductSoltId(ingredientID);
        // Null when the machine has no such child; the run then gets no dial.
        countDownTrans = Child("CountDownNode/CountDown");
        loadBar = countDownTrans?.Child("Normal/Clock_Load_Img")?.Get<Image>();
        Work.Name = Name;
        Work.Dial = countDownTrans is null ? null : new Dial(countDownTrans, loadBar, Dial.Usual);
        // An override of OnFirstFrame must call this one before it starts a run, or the run has no
        // callbacks and no work time.
        Work.Began = Begin;
        Work.Flashed = () => Flashes.Play(flashPotDbAnim);
        Work.Finished = WorkDone;
        maxWorkingTime = normalWorkTime;
        if (deviceID == -1)
            return;
        deviceLv = PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, deviceID);
        // A time set in the scene wins: 5 stays 5 seconds, and only -1 is replaced by the table's
        // value for the device.
        if (normalWorkTime == -1)
            maxWorkingTime = CDManager.Data<MachineInfoTable>().WorkSeconds(deviceID);
    }

    void Begin()
    {
        StartWork();
        // Silent when the time is negative or the prop finishes the work at once; StartWork is
        // called either way.
        if (maxWorkingTime >= 0 && !PropManager.IsUseCutDownCookTime)
            PlayWorkAudio(true);
    }

    /// <summary>One run of the machine, for <c>Run</c>.</summary>
    public IEnumerator<Wait> StartMaking() => Work.Go();

    /// <summary>The machine makes something else from now on.</summary>
    public void updateProductSoltId(int id)
    {
        // Change the ingredient through this method, not through the field, or ingredientLevel
        // keeps the level of the old one.
        ingredientID = id;
        ingredientLevel = PlayerRuntimeData.PlayerIngredientLevel(PlayerRuntimeData.LevelRegion, id);
    }

    /// <summary>
    /// The parameter hides the machine's state property: here it only says whether the sound goes
    /// on or off.
    /// </summary>
    public void PlayWorkAudio(bool state)
    {
        if (workAudioIndex != -1)
            VoiceManager.CommonPlaySound(workAudioIndex, state, false);
    }

    public virtual void StartWork() { }
    public virtual void WorkDone() { }

    /// <summary>A tap: starts the machine, or takes what it made. False when it could do neither.</summary>
    public virtual bool AddSlotToTarget(ProductMakeDelegate? callback) => false;

    /// <summary>What it made was taken.</summary>
    public virtual void GiveSlotToTarget() { }
}
