namespace Tobrellan.Game;

/// <summary>The wood fire of the tiled oven: all its spits roast as fast as it burns. It weakens half-way and goes out unless it is fed.</summary>
public class PigKnuckleMaker : MachineShow
{
    public enum EMachineState
    {
        EMS_Working = 0,
        EMS_Stop = 1,
    }

    const float halfFire = 0.5f, fullTurn = 180, leftmost = 90;   // of the needle, in degrees
    const int feedTheFire = 2604;   // a hint

    // From the scene
    public ClipPlayer animHandle = null!;
    public SceneObject? loadBarArrow;

    public SinglePigKnuckleMaker[] makerArray = [];
    public EMachineState state;
    public float maxWorkingTime = -1;   // seconds that one feeding burns
    public float curWorkingTime;

    SceneObject? wood;
    string clip = "";
    bool burnsOn;   // without a limit

    /// <summary>How fast the spits roast: 1, 0.5 or 0.</summary>
    public float Strength { get; private set; } = 1;

    float Left => burnsOn ? 1 : Math.Clamp(1 - (curWorkingTime / maxWorkingTime), 0, 1);

    protected override bool IsHeld => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning;

    public void SetUp(float seconds, SinglePigKnuckleMaker[] spits, SceneObject? woodpile) => (maxWorkingTime, makerArray, wood) = (seconds, spits, woodpile);

    public override void OnFirstFrame()
    {
        FollowLevel();
        if (maxWorkingTime < 0)
            Log.Error($"[PigKnuckleMaker] {Name} machine worktime error");
        RestMaker();
    }

    /// <summary>Wood: the fire burns at its best again, for its whole time.</summary>
    public void RestMaker()
    {
        (state, curWorkingTime, burnsOn) = (EMachineState.EMS_Working, 0, maxWorkingTime < 0);
        ChangeCurWorkScale(1);
        ChangeFireAnimation("work2");
        TurnNeedle();
    }

    public override void OnFrame()
    {
        if (PropManager.IsUseCutDownCookTime && !burnsOn)
            UnlimitedWork();
        if (IsHeld || burnsOn || state == EMachineState.EMS_Stop)
            return;
        curWorkingTime += Clock.Delta;
        TurnNeedle();
        if (Left <= halfFire && Strength == 1)
            Weaken();
        if (Left <= 0)
            StopWrokIng();
    }

    /// <summary>The cook-time booster keeps it alight until it is fed again.</summary>
    public void UnlimitedWork()
    {
        RestMaker();
        burnsOn = true;
    }

    void Weaken()
    {
        ChangeCurWorkScale(halfFire);
        ChangeFireAnimation("work1");
        BeginnerGuideManager.Instance.CheckTutorial(ConfigureTable.TriggerType.AddFirewood, feedTheFire, wood);
    }

    public void StopWrokIng()
    {
        state = EMachineState.EMS_Stop;
        ChangeCurWorkScale(0);
        ChangeFireAnimation("idle");
    }

    public void ChangeCurWorkScale(float workScale)
    {
        Strength = workScale;
        foreach (var spit in makerArray)
            spit.ChangeCurWorkScale(workScale);
    }

    public void ChangeFireAnimation(string aniName)
    {
        if (clip != aniName)
            animHandle.Play(clip = aniName);
        Crackle(true);
    }

    void TurnNeedle() => loadBarArrow?.LocalAngles = new(0, 0, (fullTurn * Left) - leftmost);

    void Crackle(bool on) => VoiceManager.PlayFireWood(on && Strength > 0, Strength);

    protected override void OnLevelPause(bool paused)
    {
        animHandle.Speed = paused ? 0 : 1;
        Crackle(!paused);
    }

    public override void OnDestroy()
    {
        Crackle(false);
        base.OnDestroy();
    }
}
