using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Long balloons are blown up, kept on their stands and twisted into figures; two machines shave ice; chicken legs and lemonade.</summary>
public abstract class BalloonCarKitchen : ListKitchen
{
    const int lastColour = 3;
    const int ice = 8;
    const float shaving = 1.667f, twisting = 1, rest = 0.2f;   // seconds
    const int iceAtOnce = 4027;   // step of a lesson

    public BalloonMachineCtr[] balloonMachineCtr = [];
    public BalloonShow balloonShow = null!;

    /// <summary>A balloon is being twisted.</summary>
    public bool makeBalloonAniTag;

    Spot Table => new(Row(nameof(balloonShow)), 0);

    static bool IsColour(int food) => food <= lastColour;

    protected override void Ready()
    {
        foreach (var machine in balloonMachineCtr)
            machine.Face = ClockOf(machine.Object, "balloon-tank", machine.deviceId);
    }

    // Balloons

    /// <summary>The first free machine takes the colour.</summary>
    public void ClickBalloon(DmTouchData touchData)
    {
        Answer(touchData);
        if (Array.Find(balloonMachineCtr, machine => machine.CheckIsFree()) is not { Object.Shown: true } free)
            return;
        switch (touchData.annexParam)
        {
            case 1:
                free.addBlueBalloon();
                break;
            case 2:
                free.addGreenBalloon();
                break;
            default:
                free.addRedBalloon();
                break;
        }
    }

    /// <summary>A whole balloon is enough for its stand.</summary>
    public void ClickBalloonMachine(DmTouchData touchData)
    {
        var machine = balloonMachineCtr[touchData.annexParam - 1];
        if (machine.CheckIsWorkDone() && Lay(machine.Colour, Row("commonMultiplePlateManagers"), Fill.All) > 0)
            machine.successAddBalloon();
    }

    public void ClickBalloonPlat(DmTouchData touchData) => Send(Find(touchData));

    public void ClickBalloonButton(DmTouchData touchData)
    {
        Answer(touchData);
        MotionOf(At(Find(touchData)))?.Play("press");
        if (!makeBalloonAniTag && Lying(Table) is [_])
            Run(waitMakeBalloon(touchData.annexParam));
    }

    IEnumerator<Wait> waitMakeBalloon(int shape)
    {
        makeBalloonAniTag = true;
        var balloon = Food(Table)!.GetIngredientGroup();
        for (var passed = 0f; passed < twisting && !PropManager.IsUseCutDownCookTime;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
                continue;
            passed += Clock.Delta;
            balloonShow.Twist(passed / twisting);
        }
        balloonShow.hideSprite();
        if (balloon is not null && ReferenceEquals(Food(Table)!.GetIngredientGroup(), balloon))
        {
            MakeRestaurantProduct(At(Table), shape, true, PropManager.IsUseCutDownCookTime, false, false);
            PlayElasticAnimation(balloon);
        }
        yield return Wait.Seconds(rest);
        makeBalloonAniTag = false;
    }

    protected override void Laid(Spot to, int food)
    {
        if (to == Table && IsColour(food))
            balloonShow.showSprite(food - 1);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from == Table)
            balloonShow.hideSprite();
    }

    protected override bool MayThrow(Spot from) => from != Table || !makeBalloonAniTag;

    // Ice

    /// <summary>Each machine keeps a bowl for itself, so that both may run.</summary>
    public void ClickIce(DmTouchData touchData)
    {
        var (syrup, machine) = (touchData.annexParam, At(Find(touchData)).Get<BaseProductManager>()!);
        if (!machine.IsIdle() || Reserve(File.PlatesOf(2)!) is not { IsNone: false } bowl)
            return;
        VoiceManager.PlayPutBreadSound(true);
        machine.maxWorkingTime = BeginnerGuideManager.IsTutorialOpening && BeginnerGuideManager.Instance.CurrentID == iceAtOnce ? 0 : shaving;
        machine.AddSlotToTarget(() =>
        {
            Lay(ice, bowl);
            Lay(syrup, bowl);
        });
    }

    public void ClickChickenLegOven(DmTouchData touchData) => Send(Find(touchData));

    // What can be seen

    BalloonMachineCtr? MachineAt(Spot spot) => At(spot).Get<BalloonMachineCtr>();

    bool IsSyrup(Spot spot, int food) => spot.Row.Line == 2 && File.FoodOf(ice)!.with.Contains(food);

    public override List<int> SeenIn(Spot spot) => MachineAt(spot) is { } machine ? (machine.CheckIsFree() ? [] : [machine.Colour]) : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) => MachineAt(spot) is { } machine ? machine.CheckIsWorkDone() : base.LooksReady(spot) && !(spot == Table && makeBalloonAniTag);

    public override bool LooksFree(Spot spot, int food) =>
        MachineAt(spot) is { } machine ? machine.CheckIsFree()
        : spot == Table && !IsColour(food) ? !makeBalloonAniTag && Lying(spot) is [_]
        : base.LooksFree(spot, IsSyrup(spot, food) ? ice : food);
}
