namespace Tobrellan.Game;

/// <summary>A place on the griddle: the batter on it bakes, and burns, only while the griddle is hot.</summary>
public class ChaoprayaPancakePlate : MovingPart
{
    public enum EMachineState
    {
        EMS_None = 1,
        EMS_Working,
        EMS_Done,
        EMS_Burned,
        EMS_Finally,
        EMS_Idle,   // finished by a booster, as soon as the griddle is hot
    }

    const float pouring = 0.28f, opening = 0.1f, closing = 0.233f;   // seconds
    const float open = -0.7f;   // height of a half that lies flat, upside down
    const float hinge = -0.28f;   // below the middle of the pancakes

    static readonly Color charred = new(0.3f, 0.22f, 0.22f, 1);

    public float workTime = -1;   // seconds
    public float overTime = -1;

    /// <summary>The griddle is hot.</summary>
    public bool machineIsWork;

    TimedRun baking = null!;
    DmProductContainer place = null!;

    public EMachineState machineState => baking.Now switch
    {
        TimedRun.State.Idle => EMachineState.EMS_None,
        TimedRun.State.Done => EMachineState.EMS_Done,
        TimedRun.State.Burnt => EMachineState.EMS_Burned,
        _ => PropManager.IsUseCutDownCookTime && !machineIsWork ? EMachineState.EMS_Idle : EMachineState.EMS_Working,
    };

    public bool IsIdle() => machineState == EMachineState.EMS_Idle;
    public bool IsWorking() => baking.Now == TimedRun.State.Working;
    public bool IsDone() => baking.Now == TimedRun.State.Done;
    public bool IsBurned() => baking.Now == TimedRun.State.Burnt;

    public void SetUp(TimedRun run, DmProductContainer container, Dial clock)
    {
        (baking, place) = (run, container);
        place.ctrProduct = false;   // this clock counts
        (run.IdleWhenDone, run.Dial, run.Burned) = (false, clock, SetAllProductOnBurn);
        run.Speed = run.BurnSpeed = () => machineIsWork ? 1 : 0;
        (workTime, overTime) = (run.StepTime, run.BurnTime);
        Motion?.Tells = () => MachineMotion.StageOf(run);
    }

    /// <summary>Batter was poured. The place shows it until the pancake is done.</summary>
    public void StartWork()
    {
        baking.Take();
        place.GetIngredientGroup()!.Shown = false;
        place.Working = true;
        if (machineIsWork)
            VoiceManager.PlayBBQ(true);
        Run(baking.Go());
        SetClipSpeed(1);
        Tweens.Call(pouring, Settle).Owner(this);
    }

    // Batter spreads on a cold griddle too, but it bubbles only on a hot one.
    void Settle() => SetClipSpeed(machineIsWork ? 1 : 0);

    void SetClipSpeed(float speed) => Motion?.Get<ClipPlayer>()!.Speed = speed;

    public void SetMachineWorkState(bool isWork)
    {
        if (isWork && !machineIsWork && IsWorking())
            VoiceManager.PlayBBQ(true);
        machineIsWork = isWork;
        Settle();
    }

    public void ShowDone()
    {
        place.Working = false;
        place.GetIngredientGroup()?.Shown = true;
        VoiceManager.PlayFoodComplete(true);
    }

    public void SetAllProductOnBurn()
    {
        List<DmProduct> foods = [];
        Object.AllBelow(foods);
        foreach (var food in foods)
        {
            food.IsCanBurn = true;
            food.Get<SceneSprite>()!.Tint = charred;
        }
        VoiceManager.PlayMealBurnt(true);
        place.SetAllProductOnBurn();
    }

    /// <summary>Filled, the pancakes are folded: their near halves lie open for a moment and close over the cream.</summary>
    public void PlayFinallyWorkAnim()
    {
        if (place.GetIngredientGroup()?.Below("Front") is { } half)
            Tweens.Line(half).Then(Fold(1, open, opening).Ease(Ease.OutQuad)).Then(Fold(open, 1, closing).Ease(Ease.InCubic));

        Tween Fold(float from, float to, float seconds) => Tweens.Value(from, to, seconds, shut => Turn(half, shut));
    }

    static void Turn(SceneObject half, float shut) =>
        (half.LocalScale, half.LocalPosition) = (half.LocalScale with { Y = shut }, half.LocalPosition with { Y = hinge * (1 - shut) });

    public void ReductMachineState() => baking.Take();
}
