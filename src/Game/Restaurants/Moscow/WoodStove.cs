namespace Tobrellan.Game;

/// <summary>A fire with a grate on top: a whole batch of fish grills under one lid, as fast as the fire burns. Only a burning fire burns the fish.</summary>
public abstract class WoodStove : WoodFire
{
    public enum EMachineState
    {
        EMS_Idle = 0,
        EMS_Done = 1,
        EMS_Burned = 2,
        EMS_Working = 3,
        EMS_Stop = 4,
    }

    const float lidTime = 0.7f;   // seconds

    // From the scene
    public ClipPlayer workDBAni = null!;   // the lid
    public SceneObject loadBar = null!;
    public SceneObject coolObj = null!;   // asks for wood

    public DmProductContainer[] fishContain = [];

    TimedRun grilling = null!;
    float lidMoves;   // seconds that are left of it

    public EMachineState machineState => grilling.Now switch
    {
        TimedRun.State.Working => EMachineState.EMS_Working,
        TimedRun.State.Done => EMachineState.EMS_Done,
        TimedRun.State.Burnt => EMachineState.EMS_Burned,
        _ => EMachineState.EMS_Idle,
    };

    public EMachineState stoveState => Strength > 0 ? EMachineState.EMS_Working : EMachineState.EMS_Stop;

    // Silence tells that it wants wood.
    protected override float Loudness => Strength == 1 ? 1 : 0;

    /// <summary>The lid is at rest.</summary>
    public bool canWork => lidMoves <= 0;

    public int machineLV => fishContain.Length;
    public int fishCount => fishContain.Count(static place => !place.IsEmpty());
    public bool CanGetFish() => machineState == EMachineState.EMS_Done && canWork;

    public void SetUp(float seconds, SceneObject woodpile, int feedTheFire, DmProductContainer[] places, TimedRun run, float burnTime, Dial? clock)
    {
        Light(seconds, woodpile, feedTheFire);
        (fishContain, grilling) = (places, run);
        (run.IdleWhenDone, run.BurnTime, run.Dial, run.Finished, run.Burned) = (false, burnTime, clock, MachineComplete, BurnAll);
        run.Speed = () => canWork || PropManager.IsUseCutDownCookTime ? Strength : 0;
        run.BurnSpeed = () => canWork && Strength > 0 ? 1 : 0;
        foreach (var place in places)
            place.ctrProduct = false;
    }

    public override void OnFrame()
    {
        base.OnFrame();
        if (!IsHeld)
            lidMoves -= Clock.Delta;
    }

    /// <summary>Fish lies on the grate: the lid comes down.</summary>
    public void AddSlot()
    {
        Run(grilling.Go());
        MoveLid("off");
        AskForWood();
    }

    void MoveLid(string clip)
    {
        workDBAni.Play(clip, 1);
        lidMoves = lidTime;
    }

    public void MachineComplete()
    {
        foreach (var place in fishContain)
            if (place.Working)
                place.SetProductComplete();
        MoveLid("open");
        AskForWood();
    }

    // A batch counts as one.
    void BurnAll()
    {
        var before = PlayerLevelData.CurBurnedCount;
        foreach (var place in fishContain)
            place.SetProductBurn();
        PlayerLevelData.CurBurnedCount = Math.Min(PlayerLevelData.CurBurnedCount, before + 1);
    }

    /// <summary>The grate is empty again.</summary>
    public void GetGrillFish() => grilling.Take();

    public override void ChangeCurWorkScale(float workScale)
    {
        base.ChangeCurWorkScale(workScale);
        AskForWood();
    }

    void AskForWood() => ColdSign.Show(coolObj, Strength == 0 && machineState == EMachineState.EMS_Working);

    protected override void ShowFuel() => loadBar.LocalScale = new(1, Left, 1);
}
