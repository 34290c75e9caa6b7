/*
 * Runs the roll table as a small state machine, while blender and steamer go through Send. A wrap
 * takes rollsStateTag from none to idle, a filling to rolling, FinishRoll to makeDone, and a tap
 * that finds a plate back to none. typeOfroll keeps the filling from Roll until it is served, and
 * also picks the clips. Ready must come before the first frame or tap, since it finds the clips
 * and creates the run. The bot's answers read the same state as the taps.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The roadside stall and its heir: rolls are filled and rolled on a table, the blender takes a second ingredient half-way,
/// and one load of blender or steamer fills every free plate.
/// </summary>
public abstract class RoadsideKitchen : ListKitchen
{
    public enum rollsState { none, idle, rolling, makeDone }

    /// <summary>
    /// These numbers go through Food() before they are laid or compared with a slot.
    /// </summary>
    const int wrap = 1, beef = 2, corn = 3, avocado = 7, tomato = 8, drink = 11, lime = 12;
    const int avocadoLine = 2, steamerLine = 3, drinkLine = 4;
    const int wantsLime = 2967, wantsBerries = 2970;   // hints

    public SceneObject rollTable = null!;
    public SceneObject rollsAni = null!;
    public SceneObject? rollsFlashPot;
    public SceneObject? potMask;
    public ClipPlayer? drinkMachineAni;
    public rollsState rollsStateTag;
    public int typeOfroll;   // its filling

    TimedRun rolling = null!;
    ClipPlayer rollClips = null!;
    /// <summary>
    /// The speed the present clip should have. OnFrame copies it to the player, so a change made to
    /// the player alone lasts only until the next frame.
    /// </summary>
    float rollSpeed = 1;

    PlaceRow Table => Row(nameof(rollTable));
    PlaceRow Plates => Row("1.plates");

    // Set-up

    public override void SetupDevice()
    {
        base.SetupDevice();
        DrinkMachineAniSteup();
    }

    /// <summary>
    /// Without a drink machine, or without a clip player on its Fruit, the field becomes null and
    /// nothing is set.
    /// </summary>
    public void DrinkMachineAniSteup() => (drinkMachineAni = drinkManager?.Child("Fruit")?.Get<ClipPlayer>())?.Auto = "start";

    protected override void Ready()
    {
        (rollsAni, rollsFlashPot) = (rollTable.Child("Roll")!, rollTable.Child("FlashPot"));
        rollClips = rollsAni.Get<ClipPlayer>()!;
        // The row needs at least one place here; the lid itself may be missing.
        potMask = MotionOf(Places(Row("3.pans"))[0])?.Child("Lid");
        rolling = NewRun(Table.device, FinishRoll);
        rolling.Dial = ClockOf(rollTable, Table.look, Table.device);
    }

    public override void OnFrame()
    {
        base.OnFrame();
        rollClips.Speed = GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? rollSpeed : 0;
    }

    public override bool IsUseMulity(int ingredientGourp, int slotId) => slotId == Food(beef) || slotId == Food(corn) || base.IsUseMulity(ingredientGourp, slotId);

    public override bool CheckIsNotNeedElastic(int ingredientGourp, int slotId) => ingredientGourp == steamerLine || slotId == Food(avocado) || slotId == Food(tomato);

    /// <summary>
    /// On the avocado line only the avocado gives true, and the base is not asked about the others.
    /// </summary>
    public override bool CheckNeedEmpty(int ingredientGourp, int slotId, ETouchItemType itemType) =>
        ingredientGourp == avocadoLine ? slotId == Food(avocado) : base.CheckNeedEmpty(ingredientGourp, slotId, itemType);

    // The roll table

    public void ClickMakeRollsSlot(DmTouchData touchData)
    {
        Answer(touchData);
        if (!rollTable.Shown || !TableTakes(touchData.annexParam))
            return;
        // TableTakes has let the food through, so none means a wrap, and otherwise a wrap is lying
        // there and this is its filling.
        if (rollsStateTag == rollsState.none)
            LayWrap();
        else
            Roll(touchData.annexParam);
    }

    /// <summary>
    /// A wrap needs an empty table, any other food a wrap that waits. Corn on an empty table
    /// compares none with idle and is refused; while rolling or done, both are refused.
    /// </summary>
    bool TableTakes(int food) => rollsStateTag == (food == Food(wrap) ? rollsState.none : rollsState.idle);

    void LayWrap()
    {
        rollsStateTag = rollsState.idle;
        rollsAni.Shown = true;
        rollTable.Get<DmDevice>()?.StopNewDeviceAnim(default);
        Show("idle");
    }

    void Roll(int filling)
    {
        typeOfroll = filling;
        // With the prop the roll is done at once: the state skips rolling and the run is not
        // started.
        if (PropManager.IsUseCutDownCookTime)
            FinishRoll();
        else
            Run(waitRolls(rolling.StepTime, Level(Table.device), filling, rollTable));
    }

    /// <summary>
    /// There is no yield in here, so state, clip and speed are set during the call itself, not at
    /// the first step of the run. A second tap finds the table already rolling.
    /// </summary>
    public IEnumerator<Wait> waitRolls(float workTime, int slotlevel, int rollsType, SceneObject obj)
    {
        (rollsStateTag, typeOfroll, rolling.StepTime) = (rollsState.rolling, rollsType, workTime);
        Show("work" + FillingClip);
        // This must follow Show, which puts the speed back to 1. The clip is fitted to the work: 3
        // seconds of clip for 2 seconds of work give a speed of 1.5.
        rollSpeed = rollClips.Length("work" + FillingClip) / workTime;
        Sound("rolling");
        return rolling.Go();
    }

    void FinishRoll()
    {
        rollsStateTag = rollsState.makeDone;
        Show("done" + FillingClip);
        VoiceManager.PlayFoodComplete(true);
        if (PropManager.IsUseCutDownCookTime)
            Flashes.Play(rollsFlashPot);
    }

    /// <summary>
    /// Beef has the first set of clips, every other filling the second.
    /// </summary>
    string FillingClip => typeOfroll == Food(beef) ? "_1" : "_2";

    void Show(string clip)
    {
        rollClips.Speed = rollSpeed = 1;
        rollClips.Play(clip);
        rollClips.Advance(0);
    }

    public void ClickRollTable()
    {
        // Without a plate that takes the wrap, the roll stays done on the table and can be tapped
        // again. Both pieces go to the one plate found here.
        if (rollsStateTag != rollsState.makeDone || Landing(Plates, Food(wrap)) is not { IsNone: false } plate)
            return;
        Lay(Food(wrap), plate);
        Lay(typeOfroll, plate);
        VoiceManager.PlayPutBreadSound(true);
        rollsAni.Shown = false;
        rollsStateTag = rollsState.none;
    }

    // Blender and steamer; the steamer's lid follows what is in it.

    public void ClickAvocadoBlender(DmTouchData touchData) => Send(Find(touchData));

    public void ClickSteamerOfHazelnuts(DmTouchData touchData) => Send(Find(touchData));

    // A plain drink that nobody takes: the guest who has waited longest wants something in it.
    protected override void Refused(Spot from, int food)
    {
        if (from.Row.Line != drinkLine || from.Row.Kind != PlaceKind.cup || Lying(from).Count != 1)
            return;
        // A result of zero or less means there is no dish to hint at.
        if (CusManager.GetProductIDPlayerTouchBySatisfaction(FoodId(Food(drink)), drinkLine) is not (> 0 and var dish))
            return;
        // The last part that is not the drink decides: a dish of drink and lime gives the lime
        // hint, any other topping the berries hint.
        var topping = KitchenFile.FoodsOf(dish).FindLast(part => part != Food(drink));
        Hint(topping == Food(lime) ? wantsLime : wantsBerries, SlotFor(topping));
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) => spot.Row != Table ? base.SeenIn(spot) : rollsStateTag switch
    {
        rollsState.none => [],
        rollsState.idle => [Food(wrap)],
        _ => [Food(wrap), typeOfroll],
    };

    public override bool LooksReady(Spot spot) => spot.Row == Table ? rollsStateTag == rollsState.makeDone : base.LooksReady(spot);

    /// <summary>
    /// The table answers the bot by the same rule that a tap must pass.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) => spot.Row == Table ? TableTakes(food) : base.LooksFree(spot, food);

    // A roll that nobody wants is only thrown away from a plate.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (wanted.Count == 0 && rollsStateTag == rollsState.makeDone && HasRoom(Plates, Food(wrap)))
            yield return new(rollTable);
    }
}
