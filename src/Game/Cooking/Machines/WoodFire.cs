using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A wood fire: what is over it cooks as fast as it burns. It weakens half-way and goes out unless it is fed.</summary>
public abstract class WoodFire : MachineShow
{
    protected const float halfFire = 0.5f;

    // From the scene
    public ClipPlayer animHandle = null!;   // "work2", "work1" and "idle": full, low and out

    public float maxWorkingTime = -1;   // seconds that one feeding burns
    public float curWorkingTime;

    SceneObject? wood;
    int feedTheFire;   // a hint
    string clip = "";
    bool burnsOn;   // without a limit

    /// <summary>How fast all cooks: 1, 0.5 or 0.</summary>
    public float Strength { get; private set; } = 1;

    protected virtual float Loudness => Strength;

    protected float Left => burnsOn ? 1 : Math.Clamp(1 - (curWorkingTime / maxWorkingTime), 0, 1);

    protected override bool IsHeld => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning;

    protected void Light(float seconds, SceneObject? woodpile, int hint) => (maxWorkingTime, wood, feedTheFire) = (seconds, woodpile, hint);

    protected abstract void ShowFuel();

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
        (curWorkingTime, burnsOn) = (0, maxWorkingTime < 0);
        Burn(1, "work2");
        ShowFuel();
    }

    public override void OnFrame()
    {
        if (PropManager.IsUseCutDownCookTime && !burnsOn)
            UnlimitedWork();
        if (IsHeld || burnsOn || Strength == 0)
            return;
        curWorkingTime += Clock.Delta;
        ShowFuel();
        if (Left <= halfFire && Strength == 1)
            Weaken();
        if (Left <= 0)
            StopWorking();
    }

    /// <summary>The cook-time booster keeps it alight until it is fed again.</summary>
    public void UnlimitedWork()
    {
        RestMaker();
        burnsOn = true;
    }

    public void StopWorking() => Burn(0, "idle");

    void Weaken()
    {
        Burn(halfFire, "work1");
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.AddFirewood, feedTheFire, wood);
    }

    void Burn(float strength, string fire)
    {
        ChangeCurWorkScale(strength);
        ChangeFireAnimation(fire);
        Crackle(true);
    }

    public void ChangeFireAnimation(string aniName)
    {
        if (clip != aniName)
            animHandle.Play(clip = aniName);
    }

    public virtual void ChangeCurWorkScale(float workScale) => Strength = workScale;

    void Crackle(bool on) => VoiceManager.PlayFireWood(on && Loudness > 0, Loudness);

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
