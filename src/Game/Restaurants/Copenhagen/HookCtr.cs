namespace Tobrellan.Game;

/// <summary>One hook of the smoking oven. Its fish smokes while the door is closed, and burns if nobody takes it.</summary>
public class HookCtr : Component
{
    public enum HookState
    {
        none = 0,
        waitWork = 1,
        working = 2,
        freeze = 3,
        workDone = 4,
    }

    const int noFish = -1, kinds = 2;
    const float fullSize = 1.15f;

    static readonly Color charred = new(0.42f, 0.32f, 0.32f);

    public int fishId = noFish;

    SmokedFishMachine oven = null!;
    TimedRun smoking = null!;
    SceneObject hung = null!, ComplateTips = null!;
    ClipPlayer clips = null!;
    Particles burnedSmoke = null!;
    SceneSprite? smoked;

    public HookState hookState => fishId == noFish ? HookState.none : smoking.Now switch
    {
        TimedRun.State.Idle => HookState.waitWork,
        TimedRun.State.Working => oven.IsOpen ? HookState.freeze : HookState.working,
        _ => HookState.workDone,
    };

    public bool ClickFish() => hookState == HookState.workDone;

    /// <param name="burnt">Tells the level.</param>
    public void SetUp(SmokedFishMachine machine, TimedRun run, float burnTime, Dial? clock, Action<SceneObject> burnt)
    {
        (oven, smoking, hung) = (machine, run, Child("Hung")!);
        (ComplateTips, clips, burnedSmoke) = (hung.Child("Tips")!, hung.Get<ClipPlayer>()!, hung.Child("Smoke")!.Get<Particles>()!);
        (run.IdleWhenDone, run.Dial) = (false, clock);
        run.Speed = () => oven.IsOpen ? 0 : 1;
        run.Began = () => run.BurnTime = PropManager.IsUseCutDownCookTime ? 0 : burnTime;   // what the booster smokes never burns
        run.Flashed = () => Flashes.Play(Child("FlashPot"));
        run.Finished = ShowDone;
        run.Burned = () =>
        {
            smoked!.Tint = charred;
            burnedSmoke.Play();
            ShowTips(false);
            VoiceManager.PlayMealBurnt(true);
            burnt(Object);
        };
    }

    public bool addFish(int FishIndex)
    {
        if (fishId != noFish)
            return false;
        fishId = FishIndex;
        for (var kind = 1; kind <= kinds; kind++)
            hung.Child("Fish/Raw" + kind)!.Shown = hung.Child("Fish/Smoked" + kind)!.Shown = kind == FishIndex;
        smoked = hung.Child("Fish/Smoked" + FishIndex)!.Get<SceneSprite>()!;
        (smoked.Alpha, smoked.Tint) = (0, Color.White);
        hung.Shown = true;
        ShowTips(false);
        clips.Play("hang");
        return true;
    }

    /// <summary>Smokes the raw fish; one that the open door has halted goes on by itself.</summary>
    public void StartMakeProduct()
    {
        if (hookState != HookState.waitWork)
            return;
        clips.Play("work");
        Run(smoking.Go());
    }

    public override void OnFrame()
    {
        if (fishId == noFish || smoking.Now != TimedRun.State.Working)
            return;
        smoked!.Alpha = Math.Clamp(smoking.Elapsed / smoking.StepTime, 0, 1);
        clips.Speed = oven.IsOpen || GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning ? 0 : 1;
    }

    void ShowDone()
    {
        (smoked!.Alpha, clips.Speed) = (1, 1);
        clips.Play("idle");
        ShowTips(true);
        VoiceManager.PlayFoodComplete(true);
    }

    public void HideFish()
    {
        smoking.Take();
        fishId = noFish;
        clips.Speed = 1;
        clips.Stop();
        burnedSmoke.Stop();
        ShowTips(false);
        hung.Shown = false;
    }

    void ShowTips(bool on)
    {
        Tweens.Kill(ComplateTips);
        (ComplateTips.Shown, ComplateTips.LocalScale) = (on, Vector3.One);
        if (on)
            ComplateTips.ScaleTo(fullSize, 0.25).Loops(backAndForth: true);
    }
}
