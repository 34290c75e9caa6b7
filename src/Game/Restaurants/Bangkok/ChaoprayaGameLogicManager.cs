/*
 * Connects the pots and the pancake griddle to the slot and place handling inherited from
 * SlotKitchen. Ready has to run first: it fills pancakePlateArray and gives each pancake plate its
 * timed run, and later methods look plates up there by Spot.Index. Takes decides which place
 * accepts a food, Laid starts the baking or animation that follows, and Emptied resets a pancake
 * plate. The griddle's switch reaches the plates only through Heat, which lets their runs advance
 * or stand still.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The restaurant on the river: crabs that must be caught before they run, and pancakes on a griddle with a switch.</summary>
public class ChaoprayaGameLogicManager : SlotKitchen
{
    const int griddle = 6;   // device
    const int crab = 1, batter = 10, cream = 11, threads = 12, shrimps = 13;

    static readonly Color charred = new(0.3f, 0.22f, 0.22f, 1);

    public SceneObject[] deviceList = [];
    public ChaoprayaPancakeMachine? pancakeMachineCom;
    public ChaoprayaPancakePlate[] pancakePlateArray = [];
    public MachineMotion? crab_SlotAnim;

    PlaceRow Pots => Row("1.pans");
    PlaceRow Pancakes => Row("3.plates");

    protected override void Ready()
    {
        deviceList = [.. Places(Row(nameof(pancakeMachineCom)))];
        pancakePlateArray = [.. Places(Pancakes).Select(place => place.Get<ChaoprayaPancakePlate>()!)];
        // Line counts from 1 and the list from 0, hence the subtraction. Both lists of this line
        // then refer to the same plates.
        ContainerList[Pancakes.Line - 1].deviceList = ContainerList[Pancakes.Line - 1].containerList;
        crab_SlotAnim = SlotFor(crab) is { } tank ? MotionOf(tank) : null;
        crab_SlotAnim?.Tells = static () => MachineMotion.Stage.Working;
        foreach (var plate in Walk(Pancakes))
            SetUpPancake(plate);
        foreach (var pot in Walk(Pots))
            Food(pot)!.SetBurnCallBack(() => CharSauce(pot));
    }

    void SetUpPancake(Spot plate)
    {
        var pancake = pancakePlateArray[plate.Index];
        // Baking time comes from the griddle's device, burning time from the row's own. Both must
        // be set before SetUp, which copies them into workTime and overTime.
        var baking = NewRun(Pancakes.device, pancake.ShowDone);
        (baking.StepTime, baking.BurnTime) = (WorkSeconds(griddle), BurnSeconds(Pancakes.device));
        pancake.SetUp(baking, Food(plate)!, ClockOf(At(plate), Pancakes.look, Pancakes.device)!);
    }

    // Only the crab has a burnt picture.
    void CharSauce(Spot pot)
    {
        List<DmProduct> foods = [];
        At(pot).AllBelow(foods);
        foreach (var food in foods.Where(food => food.IngredientGameID != crab))
            food.Get<SceneSprite>()!.Tint = charred;
    }

    // Crabs

    ChaoprayaCasseroleCtrl CasseroleAt(Spot pot) => At(pot).Get<ChaoprayaCasseroleCtrl>()!;

    /// <summary>One in two crabs has to be caught in its pot.</summary>
    public void CrabOnClick()
    {
        PlayElasticAnimation(SlotFor(crab));
        // Leaves when no pot can take a crab; past this point the pot is a real place.
        if (Landing(Pots, crab) is not { IsNone: false } pot)
            return;
        VoiceManager.PlayPutBreadSound(true);
        // When CheckRun returns true, nothing is laid yet: the crab goes in only once the pot is
        // tapped, through AddCrabToContainer.
        if (!CasseroleAt(pot).CheckRun())
            PutCrab(pot);
    }

    void PutCrab(Spot pot)
    {
        Lay(crab, pot);
        VoiceManager.PlayNoodleInPot(true);
    }

    /// <summary>Catches the crab that waits in the pot, or serves up the one that is done.</summary>
    public void AddCrabToContainer(DmTouchData touchData)
    {
        var pot = Find(touchData);
        if (!CasseroleAt(pot).isRuning)
        {
            Send(pot);
            return;
        }
        // Takes refuses a crab while isRuning is set, so the run is stopped before the crab is
        // laid.
        CasseroleAt(pot).StopRun();
        VoiceManager.PlayPutBreadSound(true);
        PutCrab(pot);
    }

    /// <summary>
    /// A pot refuses only a crab, and only while one is running there. A pancake plate lets batter
    /// through here, but other foods wait for a done pancake: shrimps are refused while the batter
    /// bakes and accepted once IsDone is true. Other rows add no condition.
    /// </summary>
    protected override bool Takes(Spot to, int food) =>
        to.Row == Pots ? food != crab || !CasseroleAt(to).isRuning
        : to.Row != Pancakes || food == batter || pancakePlateArray[to.Index].IsDone();

    protected override void Laid(Spot to, int food)
    {
        // The order of the branches matters. The last one uses the index without looking at the
        // row, so it relies on cream outside the pots landing only on pancake plates.
        if (to.Row == Pots && food != crab)
            CasseroleAt(to).PlayScoopAnim(food);
        else if (to.Row == Pancakes && food == batter)
            pancakePlateArray[to.Index].StartWork();
        else if (food == cream)
            pancakePlateArray[to.Index].PlayFinallyWorkAnim();
    }

    // Pancakes

    public void PancakeMachineOnClick()
    {
        // While the switch is moving, IsCanClick is false and taps are dropped, so two switchings
        // can't overlap.
        if (pancakeMachineCom is not { IsCanClick: true } griddle)
            return;
        VoiceManager.PlayMachineDoorSound(true);
        // Heat(true) runs only when the switch has finished, but Heat(false) runs at once, so
        // baking stops before the machine reports Idle.
        if (griddle.State == ChaoprayaPancakeMachine.ChaoprayaPancakeMachineState.Idle)
            griddle.IdleToStartWork(() => Heat(true));
        else
            griddle.WorkToStartIdle(() => Heat(false));
    }

    void Heat(bool on)
    {
        // The flag sets the speed of baking and burning to 1 or 0, so a half-baked pancake keeps
        // its progress while the griddle is off.
        foreach (var plate in Walk(Pancakes))
            pancakePlateArray[plate.Index].SetMachineWorkState(on);
    }

    /// <summary>A pancake is served only when it is done.</summary>
    public bool ProductIsComplete(DmTouchData touchData) => Find(touchData) is var spot && (spot.Row != Pancakes || pancakePlateArray[spot.Index].IsDone());

    /// <summary>
    /// A double touch goes on to the base whatever the plate's state; other touches are swallowed
    /// until the pancake is done.
    /// </summary>
    public override void ContainerTouch(DmTouchData touchData)
    {
        if (touchData.TType == ETouchCType.ETCDouble || ProductIsComplete(touchData))
            base.ContainerTouch(touchData);
    }

    // One that can still be filled is not thrown away by mistake.
    protected override bool MayThrow(Spot from) =>
        from.Row != Pancakes || pancakePlateArray[from.Index].IsBurned() || (pancakePlateArray[from.Index].IsDone() && Lying(from).Exists(food => food is threads or shrimps));

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Pancakes)
            pancakePlateArray[from.Index].ReductMachineState();
    }

    // What the bot sees

    public override bool LooksReady(Spot spot) => base.LooksReady(spot) && (spot.Row != Pancakes || pancakePlateArray[spot.Index].IsDone());

    public override bool LooksSpoilt(Spot spot) => spot.Row == Pancakes ? pancakePlateArray[spot.Index].IsBurned() : base.LooksSpoilt(spot);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        foreach (var pot in Walk(Pots).Where(pot => CasseroleAt(pot).isRuning))
            yield return new(At(pot), IsUrgent: true);
        if (pancakeMachineCom is not { IsCanClick: true, IsActive: true } griddle)
            yield break;
        // The bot taps the switch in two cases. With batter waiting on a cold griddle, bakes is
        // true and isHot false, so it turns the heat on. With nothing baking, the griddle hot and
        // a done pancake on it, it turns the heat off, which also stops the burning. A hot griddle
        // without baking or done pancakes is left alone.
        var bakes = Walk(Pancakes).Any(plate => pancakePlateArray[plate.Index].IsWorking());
        var isHot = griddle.State == ChaoprayaPancakeMachine.ChaoprayaPancakeMachineState.Work;
        if (bakes != isHot && (bakes || Walk(Pancakes).Any(plate => pancakePlateArray[plate.Index].IsDone())))
            yield return new(griddle.Object);
    }
}
