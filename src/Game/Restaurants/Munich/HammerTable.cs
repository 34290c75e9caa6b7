namespace Tobrellan.Game;

/// <summary>A piece of meat that is struck flat: each tap is one strike, and better mallets need fewer of them.</summary>
public abstract class HammerTable : BaseProductManager
{
    const float HammerCDTime = 0.33f, hammerDownTime = 0.05f, fadeTime = 0.3f;   // seconds
    const string stages = "Meat";   // its children: fresh, then flatter and flatter

    public int maxHammerNum = 1;
    public int curHammerNum;

    Action? flattened;

    MachineMotion? Motion => Child(MachineMotion.Path)?.Get<MachineMotion>();

    /// <summary>It waits for another strike.</summary>
    public bool IsHalfFlat => Work.Now == TimedRun.State.Waiting;

    public bool CanStrike => IsIdle() || IsHalfFlat;

    public void SetUp(int strikes, Action whenFlat) => (maxHammerNum, flattened) = (Math.Max(1, strikes), whenFlat);

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        (maxWorkingTime, Work.Steps) = (HammerCDTime, maxHammerNum);
        if (Work.Dial is { } clock)
            Work.Dial = new Gauge(clock, Work);
        Motion?.Tells = static () => MachineMotion.Stage.Idle;
        Show(0);
    }

    /// <summary>One strike.</summary>
    public void StartHammer()
    {
        if (!CanStrike)
            return;
        VoiceManager.PlayPutBreadSound(true);
        PlayWorkAudio(true);
        Motion?.Play("strike");
        curHammerNum++;
        Tweens.Call(hammerDownTime, Flatten).Owner(this);
        if (!Work.Next())
            Run(StartMaking());
    }

    // The last picture is the flat one, however few strikes it takes.
    void Flatten()
    {
        var isFlat = curHammerNum >= maxHammerNum;
        Show(isFlat ? 3 : curHammerNum);
        GameLogicManager.InScene?.PlayElasticAnimation(Child(stages));
    }

    public override void WorkDone()
    {
        curHammerNum = 0;
        state = EMachineState.EMS_Working;   // until the next piece lies there
        flattened?.Invoke();
        Show(0);
        var fresh = Child(stages)?[0].Get<SceneSprite>();
        fresh?.Alpha = 0;
        fresh?.FadeTo(1, fadeTime);
        Tweens.Call(fadeTime, Work.Take).Owner(this);
    }

    void Show(int stage)
    {
        if (Child(stages) is not { } meat)
            return;
        for (var index = 0; index < meat.Count; index++)
            meat[index].Shown = index == stage;
    }

    /// <summary>One ring for all strikes.</summary>
    sealed class Gauge(IDial clock, TimedRun work) : IDial
    {
        public void Start(bool burning)
        {
            if (work.Step == 1)
                clock.Start(burning);
        }

        public void Turn(float share) => clock.Turn((work.Step - 1 + share) / work.Steps);

        public void End()
        {
            if (work.Now != TimedRun.State.Waiting)
                clock.End();
        }
    }
}
