/*
 * Alternates two timers, making for the freezing and working for the cold that follows.
 * ChangeState drops both runs and starts the one that fits the new state; making leads on to
 * working by itself, while working ends in Thaw, after which the machine waits for another call to
 * ChangeState. The timers drive the looks through callbacks: Began sets up trays, lid and clocks,
 * and a Gauge passes each share to the bars. OnFirstFrame has to find the parts, read the times
 * and wire the callbacks before the first run.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Freezes its ingredients, then keeps them cold for a while. What has thawed must be thrown away before it freezes anew.</summary>
public class FreezerMachine : Component
{
    public enum EMachineState
    {
        EMS_Making = 1,
        EMS_Working = 2,
        EMS_WaitMaking = 3,
    }

    const float low = 0.5f;   // share of the cold that is left
    const int trays = 3;
    const int moreIce = 2342;   // step of a lesson

    static readonly Color alarm = new(1, 21 / 255f, 0);

    // From the scene
    public int deviceID = -1;   // how long it freezes
    public int deviceID2 = -1;   // how long that lasts
    public int ShopType;
    public DmProductDBAnimHandle? animHandle;
    public SceneObject? flashPotDbAnim;
    public int workAudioIndex = -1;
    public Image? loadbar;
    public List<DmDevice> slotList = [];
    public SceneObject? normalIce;

    public EMachineState state = EMachineState.EMS_Making;
    public int deviceLv = -1;
    public int deviceLv2 = -1;
    public SceneObject? countDownTrans;
    public SceneObject? makeCountDown;
    public SceneObject? workCountDown;
    public Image[] makeLoadBar = [];
    public Image[] workLoadBar = [];
    public Image[] workIconImg = [];

    readonly TimedRun making = new() { IdleWhenDone = true }, working = new() { IdleWhenDone = true, IgnoresProp = true };
    /// <summary>
    /// Marks that the warning has begun in this cold spell, so ShowWorking starts the clock and
    /// icons once, not on every turn.
    /// </summary>
    bool isLow;

    public float maxMakingTime { get => making.StepTime; set => making.StepTime = value; }
    public float maxWorkingTime { get => working.StepTime; set => working.StepTime = value; }
    /// <summary>
    /// Counts up while freezing and down otherwise: with a working time of 20 s and 5 s gone it
    /// gives 15.
    /// </summary>
    public float curWorkingTime => state == EMachineState.EMS_Making ? making.Elapsed : working.StepTime - working.Elapsed;

    public bool CheckIsMaking() => state == EMachineState.EMS_Making;
    public bool CheckCouldUse() => state == EMachineState.EMS_Working;

    /// <summary>The cold runs out, and more ice would help.</summary>
    public bool IsRunningLow => CheckCouldUse() && isLow;

    public override void OnFirstFrame()
    {
        countDownTrans = Child("CountDownNode/CountDown");
        (makeCountDown, workCountDown) = (countDownTrans?.Child("Make"), countDownTrans?.Child("Work"));
        makeLoadBar = Clocks(makeCountDown, "Make", "Clock_Load_Img");
        workLoadBar = Clocks(workCountDown, "Work", "Clock_Load_Img");
        workIconImg = Clocks(workCountDown, "Work", "Clock_cool_Img");
        ReadTimes();
        Wire();
        ShowUsedClocks();
        ChangeState(EMachineState.EMS_Making);
    }

    /// <summary>
    /// Parts that are missing are dropped, so the array may be shorter than three and its index
    /// need not match the tray.
    /// </summary>
    static Image[] Clocks(SceneObject? holder, string name, string part) =>
        [.. Enumerable.Range(1, trays).Select(tray => holder?.Child($"{name}{tray}/{part}")?.Get<Image>()).OfType<Image>()];

    void ReadTimes()
    {
        // Zero stands for no shop set, and the region of the current level is used; the lookups
        // below depend on it.
        if (ShopType == 0)
            ShopType = PlayerRuntimeData.LevelRegion;
        (deviceLv, deviceLv2) = (PlayerRuntimeData.PlayerDeviceLevel(ShopType, deviceID), PlayerRuntimeData.PlayerDeviceLevel(ShopType, deviceID2));
        var machines = CDManager.Data<MachineInfoTable>();
        maxMakingTime = machines.GetDeviceProductTime(machines.GetPlayerCurrentDeviceTableIDFormGameID(ShopType, deviceID), deviceLv);
        maxWorkingTime = machines.GetDeviceProductTime(machines.GetPlayerCurrentDeviceTableIDFormGameID(ShopType, deviceID2), deviceLv2);
    }

    void Wire()
    {
        (making.Name, working.Name) = (Name, Name);
        making.Began = BeginMaking;
        making.Dial = new Gauge(ShowMaking);
        making.Flashed = () => Flashes.Play(flashPotDbAnim);
        making.Finished = () => ChangeState(EMachineState.EMS_Working);
        working.Began = BeginWorking;
        working.Dial = new Gauge(ShowWorking);
        working.Finished = Thaw;
    }

    // Only what the player has gets a clock.
    void ShowUsedClocks()
    {
        for (var tray = 0; tray < slotList.Count; tray++)
        {
            // Trays count from 0 in the list but from 1 in the scene names: slotList[0] governs
            // Make1 and Work1.
            makeCountDown?.Child($"Make{tray + 1}")?.Shown = slotList[tray].Object.Shown;
            workCountDown?.Child($"Work{tray + 1}")?.Shown = slotList[tray].Object.Shown;
        }
    }

    public void ChangeState(EMachineState newState)
    {
        state = newState;
        // Both are cleared, as either may still be running. The state is already set, because
        // StartWorking chooses by it.
        making.Take();
        working.Take();
        PlayWorkAudio(true);
        Run(StartWorking());
    }

    public void ChangeMakingState() => ChangeState(EMachineState.EMS_Making);
    public void ChangeWorkingState() => ChangeState(EMachineState.EMS_Working);

    /// <summary>
    /// Every state but making gets the cold timer, EMS_WaitMaking included.
    /// </summary>
    public IEnumerator<Wait> StartWorking() => CheckIsMaking() ? making.Go() : working.Go();

    public void PlayWorkAudio(bool on)
    {
        if (workAudioIndex != -1)
            VoiceManager.CommonPlaySound(workAudioIndex, on, false);
    }

    // Freezing

    void BeginMaking()
    {
        // With the prop in use the trays are not covered and no freezing clock is brought up;
        // BeginWorking sets the look it needs by itself.
        if (PropManager.IsUseCutDownCookTime)
            return;
        changeSlotState(false);
        Show(makeCountDown, true);
        ShowMaking(0);
    }

    void ShowMaking(float share)
    {
        foreach (var bar in makeLoadBar)
            bar.Fill = share;
    }

    // Cold

    void BeginWorking()
    {
        Show(makeCountDown, false);
        Show(workCountDown, false);
        changeSlotSpriteState(true);
        changeSlotState(true);
        // Cleared before ShowWorking refills the bar, so that this run can give its own warning.
        isLow = false;
        animHandle?.Object.Shown = true;
        animHandle?.PlayDrangonAnimation("work" + deviceLv, 1);
        ShowWorking(0);
    }

    void ShowWorking(float share)
    {
        // With a share of 0.6 the cold left is 0.4: the main bar shows 0.4, but the small clocks
        // show 0.4 / 0.5 = 0.8, since they cover only the lower half. At exactly 0.5 there is no
        // warning yet.
        var left = 1 - share;
        loadbar?.Fill = left;
        if (left >= low)
            return;
        if (!isLow)
        {
            isLow = true;
            Show(workCountDown, true);
            shakeWorkIcon();
        }
        foreach (var bar in workLoadBar)
            bar.Fill = left / low;
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(moreIce))
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.CantRefrigerate);
    }

    void Thaw()
    {
        changeSlotSpriteState(false);
        Show(workCountDown, false);
        loadbar?.Fill = 0;
        // Set directly, since ChangeState would start the cold timer again for this state.
        state = EMachineState.EMS_WaitMaking;
    }

    public void shakeWorkIcon()
    {
        foreach (var icon in workIconImg)
        {
            // Tint and scale are animated on two different objects, so both are stopped before new
            // loops start on them.
            Tweens.Kill(icon);
            Tweens.Kill(icon.Object);
            icon.Tint = alarm;
            icon.Object.LocalScale = new(0.8f);
            icon.TintTo(Color.White, 0.5).Loops(backAndForth: true);
            icon.Object.ScaleTo(0.9f, 0.7).Loops(backAndForth: true);
        }
    }

    // The trays

    /// <summary>Fresh, or thawed. Only what has thawed is thrown away: two quick taps on fresh fish take two.</summary>
    public void changeSlotSpriteState(bool isNormal)
    {
        foreach (var slot in slotList)
        {
            slot.changeSpriteState(isNormal);
            slot.Get<DmTouch.TouchResponser>()?.SetIsCanDoubleClick(!isNormal);
        }
    }

    /// <summary>What freezes lies under the lid.</summary>
    public void changeSlotState(bool visible)
    {
        foreach (var slot in slotList)
        {
            if (visible)
                slot.ShowDevImg();
            else
                slot.HideDevImg();
        }
        Show(normalIce, visible);
        Show(Child("Lid"), !visible);
    }

    static void Show(SceneObject? part, bool on) => part.Live()?.Shown = on;

    /// <summary>
    /// Lets a plain method serve as a timer's dial. Only the share matters here; start and end are
    /// handled by Began and Finished.
    /// </summary>
    sealed class Gauge(Action<float> turn) : IDial
    {
        public void Start(bool burning) { }
        public void Turn(float share) => turn(share);
        public void End() { }
    }
}
