/*
 * Runs the fire as one angle, nowRatate, which AddFire raises and OnFrame lowers while the level
 * runs. The angle's band gives the state, except for Burn, which a tap at the top sets and a fixed
 * time ends. State changes here go through ChangeState, which resets the burn clock, hands cooking
 * speed and burning to the places in MachineList, and switches flames and gauge. Init must come
 * before OnFirstFrame, since it collects the places and flames that the later steps walk through.
 */
namespace Tobrellan.Game;

/// <summary>
/// The fire of a steak grill, with its gauge. Each tap drives the pointer up, and it sinks by itself. At the top the grill overheats,
/// and all that lies on it burns.
/// </summary>
public class SteakWorkMgr : MachineShow
{
    public enum WorkState
    {
        Cold,
        Work,
        SpeedWork,
        Burn,
    }

    const int lightingTheFire = 4500;   // a step of a lesson
    const int sizzling = 1034;   // sound
    const float addAngle = 122, addAngleInLesson = 243;   // degrees
    const float coldToworkState = 78, workTospeedState = 172, burnState = 244;
    const float stateTime = 15, burnTime = 5, stokeTime = 0.5f;   // seconds
    const float workMultiple = 1.25f;
    const float middle = 122, swing = 12;   // where the pointer is upright; how fast it follows

    // From the scene
    public ClipPlayer FireAnim = null!;
    public ClipPlayer AddFireAnim = null!;
    public ClipPlayer ThermometerAnim = null!;   // in place of the dial while the grill is too hot
    public SceneObject Biao = null!;   // the dial
    public SceneObject ZhiZhen = null!;   // its pointer

    public List<SteakProductContainer> MachineList = [];
    public WorkState nowState;
    public float nowRatate;
    public float nowBurnTime;

    readonly List<ClipPlayer> fires = [];
    /// <summary>
    /// shownAngle trails nowRatate so that the pointer glides. stoking is the time left of a tap's
    /// animation, during which further taps are ignored.
    /// </summary>
    float shownAngle, stoking;
    bool sizzles;

    /// <summary>Coal is flying; it takes no more.</summary>
    public bool IsAddFire => stoking > 0;

    /// <summary>More coal would help, and burn nothing.</summary>
    public bool WantsFire => !IsAddFire && nowState is WorkState.Cold or WorkState.Work && nowRatate < middle + (addAngle / 4);

    protected override bool IsHeld => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning;

    /// <summary>
    /// Degrees per second, chosen so that each band takes 15 seconds to sink through: 78 / 15 = 5.2
    /// when cold, 94 / 15 or about 6.3 at work, 72 / 15 = 4.8 above that. In Burn the angle stands
    /// still.
    /// </summary>
    float RotateWorkSpeed => nowState switch
    {
        WorkState.Cold => coldToworkState / stateTime,
        WorkState.Work => (workTospeedState - coldToworkState) / stateTime,
        WorkState.SpeedWork => (burnState - workTospeedState) / stateTime,
        _ => 0,
    };

    /// <summary>
    /// Burn has the fast speed too, which counts when the booster keeps the food from burning.
    /// </summary>
    float CookingSpeed => nowState switch { WorkState.Cold => 0, WorkState.Work => 1, _ => workMultiple };

    /// <summary>
    /// A limit belongs to the band above it: 78 is Work, 172 is SpeedWork. Burn is not returned,
    /// because at 244 the angle alone cannot tell it from SpeedWork.
    /// </summary>
    static WorkState BandOf(float angle) => angle >= workTospeedState ? WorkState.SpeedWork : angle >= coldToworkState ? WorkState.Work : WorkState.Cold;

    public void Init(IEnumerable<SteakProductContainer> places)
    {
        MachineList = [.. places];
        fires.Add(FireAnim);
        fires.AddRange(MachineList.Select(place => place.Child("Heat")!.Get<ClipPlayer>()!));
    }

    public override void OnFirstFrame()
    {
        FollowLevel();
        PlayFireAnimState();
    }

    /// <summary>One tap on the fire.</summary>
    public void AddFire()
    {
        if (IsAddFire)
            return;
        nowRatate += BeginnerGuideManager.Instance.IsOptTutorialOpen(lightingTheFire) ? addAngleInLesson : addAngle;
        // From Work at 130 a tap gives 252, which is cut to 244 and becomes SpeedWork, not Burn.
        // The same tap from SpeedWork at 200 burns, and one during Burn starts its five seconds
        // again.
        if (nowRatate < burnState)
            ChangeState(BandOf(nowRatate));
        else
            Top(nowState == WorkState.Work ? WorkState.SpeedWork : WorkState.Burn);
        stoking = stokeTime;
        AddFireAnim.Object.Shown = true;
        AddFireAnim.Play("work", 1);
        AddFireAnim.Advance(0);
    }

    void Top(WorkState state)
    {
        nowRatate = burnState;
        ChangeState(state);
    }

    /// <summary>
    /// Also called with the state unchanged, as by a tap within one band: the burn clock then
    /// returns to 0 and the flame clips are played anew.
    /// </summary>
    public void ChangeState(WorkState workState)
    {
        (nowState, nowBurnTime) = (workState, 0);
        foreach (var place in MachineList)
            OnSevered(place);
        PlayFireAnimState();
        PointerAnim();
    }

    /// <summary>Gives the fire's heat to a place, also when a steak has just come there.</summary>
    public void OnSevered(SteakProductContainer place)
    {
        place.ChangeSpeed(CookingSpeed);
        place.SetBurn(IsBurn());
    }

    /// <summary>
    /// The booster spares the food only; nowState stays Burn, with its gauge and its five seconds.
    /// </summary>
    public bool IsBurn() => nowState == WorkState.Burn && !PropManager.IsUseNoBurn;

    public override void OnFrame()
    {
        // Comes before the return below, so that a level that stops also silences the grill.
        CheckAudio(!IsHeld && CheckCanPlayAudio() && !CheakCanStopAudio());
        if (IsHeld)
            return;
        if (IsAddFire && (stoking -= Clock.Delta) <= 0)
            AddFireAnim.Object.Shown = false;
        if (nowState == WorkState.Burn)
            CoolDown();
        else if (nowRatate > 0)
            Sink();
        // Closes a share of the gap in each frame, 24% at 0.02 seconds. The cap of 1 keeps a long
        // frame from overshooting.
        shownAngle += (nowRatate - shownAngle) * Math.Min(1, Clock.Delta * swing);
        ZhiZhen.LocalAngles = new(0, 0, middle - shownAngle);
    }

    void CoolDown()
    {
        nowBurnTime += Clock.Delta;
        // Cooling leaves the angle at 244, so it takes another 15 seconds without a tap to sink to
        // Work.
        if (nowBurnTime > burnTime)
            Top(WorkState.SpeedWork);
    }

    void Sink()
    {
        nowRatate = Math.Max(0, nowRatate - (Clock.Delta * RotateWorkSpeed));
        // Only a crossing counts; a ChangeState in each frame would restart the flame clips each
        // time.
        if (BandOf(nowRatate) is var band && band != nowState)
            ChangeState(band);
    }

    // Look and sound

    void PlayFireAnimState()
    {
        var clip = nowState switch { WorkState.Cold => "work1", WorkState.Work => "work2", WorkState.SpeedWork => "work3", _ => "burn" };
        foreach (var fire in fires)
        {
            fire.Play(clip);
            fire.Advance(0);
        }
    }

    void PointerAnim()
    {
        var isTooHot = nowState == WorkState.Burn;
        Biao.Shown = ZhiZhen.Shown = !isTooHot;
        // Nothing changes, so a tap that prolongs the burning does not restart the burn clip.
        if (ThermometerAnim.Object.Shown == isTooHot)
            return;
        ThermometerAnim.Object.Shown = isTooHot;
        if (isTooHot)
            ThermometerAnim.Play("burn");
    }

    public bool CheckCanPlayAudio() => nowState is WorkState.Work or WorkState.SpeedWork;

    /// <summary>No steak cooks any more.</summary>
    public bool CheakCanStopAudio()
    {
        foreach (var place in MachineList)
        {
            if (place.Working)
                return false;
        }
        return true;
    }

    void CheckAudio(bool isPlay)
    {
        // OnFrame asks in each frame, but the sound call is made only when the answer changes.
        if (sizzles == isPlay)
            return;
        sizzles = isPlay;
        VoiceManager.CommonPlaySound(sizzling, isPlay, true);
    }

    protected override void OnLevelPause(bool paused)
    {
        foreach (var fire in fires)
            fire.Speed = paused ? 0 : 1;
        AddFireAnim.Speed = ThermometerAnim.Speed = paused ? 0 : 1;
    }

    public override void OnDestroy()
    {
        CheckAudio(false);
        base.OnDestroy();
    }
}
