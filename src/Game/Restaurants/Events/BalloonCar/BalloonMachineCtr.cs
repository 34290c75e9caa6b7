using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Blows up one balloon. What nobody takes in time bursts.</summary>
public sealed class BalloonMachineCtr : Component
{
    public enum BalloonState
    {
        none,
        work,
        workdone,
    }

    const float limp = 0.25f, strained = 0.75f, trembling = 34, swelling = 0.12f;

    readonly TimedRun run = new();

    // From the scene
    public int deviceId;
    public SceneSprite balloon = null!;
    public SceneObject burst = null!;

    public Dial? Face { set => run.Dial = value; }

    /// <summary>By the number of its food; 0 for none.</summary>
    public int Colour;

    public BalloonState balloonState => run.Now switch { TimedRun.State.Idle => BalloonState.none, TimedRun.State.Done => BalloonState.workdone, _ => BalloonState.work };

    public bool CheckIsFree() => balloonState == BalloonState.none;
    public bool CheckIsWorkDone() => balloonState == BalloonState.workdone;

    public override void OnFirstFrame()
    {
        var machines = CDManager.Data<MachineInfoTable>();
        (run.Name, run.StepTime, run.BurnTime) = (Name, machines.WorkSeconds(deviceId), machines.BurnSeconds(deviceId));
        run.Burned = Burst;
        run.Flashed = () => Flashes.Play(Child("FlashPot"));
    }

    // The caller has asked whether it is free.
    public void addBlueBalloon() => Blow(1, "long-blue");
    public void addGreenBalloon() => Blow(2, "long-green");
    public void addRedBalloon() => Blow(3, "long-red");

    void Blow(int colour, string picture)
    {
        Colour = colour;
        balloon.Sprite = Looks.Now?.Picture(picture);
        balloon.Object.LocalScale = new(limp);
        balloon.Object.Shown = true;
        VoiceManager.PlayBalloonInflationSound(true);
        Run(run.Go());
    }

    public override void OnFrame()
    {
        if (CheckIsFree() || run.StepTime <= 0)
            return;
        var share = CheckIsWorkDone() ? 1 : Math.Min(1, run.Elapsed / run.StepTime);
        var strain = CheckIsWorkDone() && run.BurnTime > 0 ? Math.Max(0, (run.Elapsed / run.BurnTime) - strained) : 0;
        balloon.Object.LocalScale = new((limp + ((1 - limp) * share)) * (1 + (strain * 4 * swelling)), limp + ((1 - limp) * share), 1);
        balloon.Object.LocalAngles = new(0, 0, strain * 10 * MathF.Sin(run.Elapsed * trembling));
    }

    void Burst()
    {
        VoiceManager.PlayBalloonBlastSound(true);
        burst.Shown = true;
        burst.LocalScale = new(0.4f);
        burst.ScaleTo(1.1f, 0.16).OnDone(() => burst.Shown = false);
        successAddBalloon();
    }

    /// <summary>Its balloon is gone.</summary>
    public void successAddBalloon()
    {
        run.Take();
        Colour = 0;
        balloon.Object.Shown = false;
    }
}
