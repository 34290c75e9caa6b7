/*
 * Turns clicks on stew, chicken and prawns into moves between the rows of places. Stew and chicken
 * rely on Send and Lay of the base class. A prawn goes to a board, is wrapped there once dough
 * follows, moves to a pan with a click on the board and to a plate with a click on the pan. The
 * boards keep their state in BrazilRoadsideShrimpTempMachine, so SeenIn, LooksReady and LooksFree
 * answer for that row themselves and leave most others to the base class.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The truck stop and its heirs: stew in two steps, chicken with a side from a basket, and prawns that are wrapped in dough before they are fried.</summary>
public abstract class TruckStopKitchen : SlotKitchen
{
    const int broth = 1, fish = 2, chicken = 6, prawn = 8, dough = 9;
    const int brothFirst = 2626, prawnFirst = 2630, doughNext = 2633;   // hints

    public BrazilRoadsideShrimpTempMachine[] shrimpTempMachine = [];
    public SceneObject? StewStove;
    public SceneObject? ChickenOilSPAni;

    PlaceRow StewPots => Row("1.pans");
    PlaceRow Boards => Row(nameof(shrimpTempMachine));
    PlaceRow ShrimpPans => Row("3.pans");

    BrazilRoadsideShrimpTempMachine BoardAt(Spot spot) => shrimpTempMachine[spot.Index];

    protected override void Ready()
    {
        DeviceList = [.. Places(Row("SidePan")), .. Places(Row("SideBasket"))];
        ChickenOilSPAni = MotionOf(Places(Row("2.pans"))[0])?.Child("Filling");
        if (StewStove is { } stove)
            MotionOf(stove)?.Watched = [.. Walk(StewPots).Select(pot => Food(pot)!)];
    }

    // Stew

    public void StewSlotOnClick(DmTouchData touchData)
    {
        PlayElasticAnimation(SlotFor(touchData.annexParam));
        // Fish that was refused while some pot would accept broth means that the broth is missing,
        // hence the hint at that pot.
        if (StartAddSlotToContainer(touchData))
            VoiceManager.PlayNoodleInPot(true);
        else if (touchData.annexParam == Food(fish) && Landing(StewPots, Food(broth)) is { IsNone: false } empty)
            Hint(brothFirst, At(empty), TriggerType.RemindToPutIngredient);
    }

    public void StewPotMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Chicken

    public void ChickenSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        // Lay returns how many places took the food, so a refused chicken stays silent, and so
        // does a side that was laid.
        if (Lay(touchData.annexParam, File.TargetOf(touchData.annexParam)!) > 0 && touchData.annexParam == Food(chicken))
            VoiceManager.PlayFriedChickenNuggets(true);
    }

    /// <summary>One chicken fills every free plate, one pan of the side its basket, and the basket one plate after another.</summary>
    public void ChickenMatchineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Prawns in dough

    public void ShrimpSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        // Prawn and dough share this path, and the flag tells the board which came. Dough gets the
        // hint only if no board takes it while one would take a prawn.
        if (Landing(Boards, touchData.annexParam) is { IsNone: false } board)
            BoardAt(board).AddSolt(isShrimp: touchData.annexParam == Food(prawn));
        else if (touchData.annexParam == Food(dough) && Landing(Boards, Food(prawn)) is { IsNone: false } empty)
            Hint(prawnFirst, At(empty), TriggerType.RemindToPutIngredient);
    }

    public void ShrimpMachineOnClick(DmTouchData touchData)
    {
        var from = Find(touchData);
        if (from.Row == ShrimpPans)
            ServePrawn(from);
        else if (BoardAt(from) is { isWorking: false } board && board.IsHalf())
            Hint(doughNext, SlotFor(Food(dough)), why: TriggerType.RemindToPutIngredient);
        else if (BoardAt(from).IsDone() && Lay(Food(prawn), ShrimpPans) > 0)
        {
            // The board is cleared only after a pan took the prawn; with all pans in use it keeps
            // the wrapped prawn for a later click.
            BoardAt(from).ReductMachineState();
            VoiceManager.PlayPutBreadSound(true);
        }
    }

    void ServePrawn(Spot from)
    {
        // The pan was given the prawn alone, but the dish consists of prawn and dough, so both are
        // laid on the plate in one call.
        if (!base.LooksReady(from) || Lay([Food(prawn), Food(dough)], Row("3.plates")) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        Food(from)!.DestroyCurrentProduct(false);
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) =>
        spot.Row == ShrimpPans ? Food(spot)!.IsEmpty() ? [] : [Food(prawn), Food(dough)]
        : spot.Row != Boards ? base.SeenIn(spot)
        : BoardAt(spot).IsEmpty() ? []
        : BoardAt(spot).IsHalf() && !BoardAt(spot).isWorking ? [Food(prawn)] : [Food(prawn), Food(dough)];

    public override bool LooksReady(Spot spot) => spot.Row == Boards ? BoardAt(spot).IsDone() : base.LooksReady(spot);

    /// <summary>
    /// A board stays Half while the dough is being wrapped, so isWorking must be asked as well, or
    /// a second dough would seem welcome.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) =>
        spot.Row != Boards ? base.LooksFree(spot, food) : !BoardAt(spot).isWorking && (food == Food(prawn) ? BoardAt(spot).IsEmpty() : BoardAt(spot).IsHalf());
}
