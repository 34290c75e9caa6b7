/*
 * Runs skewers that each grill one kind of meat and give it out in portions, and passes cod and
 * pasties on to the inherited handling. A skewer's index is also the position of its meat in the
 * row's holds, which is how slots, skewers and portions find each other. Serving takes time: a
 * plate is reserved at the tap, the skewer's machine cuts, and AddSlotToBarbecueContainer lays the
 * portion when it calls back.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The beach kiosk and its heirs: each meat has a skewer of its own that serves several plates, and one pan of cod fills them all.</summary>
public abstract class BeachKitchen : SlotKitchen
{
    const int stillOnSkewer = 1;   // a hint

    public BeachBarbecueMachineManager[] barbecueMachineManager = [];
    public BeachBarbecueStoveManager? barbecueStoveManager;

    PlaceRow Skewers => Row(nameof(barbecueMachineManager));
    PlaceRow Plates => Row("1.plates");

    BeachBarbecueMachineManager SkewerAt(Spot spot) => barbecueMachineManager[spot.Index];

    protected override void Ready()
    {
        foreach (var skewer in Walk(Skewers))
        {
            var meat = Skewers.FoodOf(skewer.Index);
            (SkewerAt(skewer).containerManager, SkewerAt(skewer).ingredientID) = (new(StockAt(skewer)), meat);
            MotionOf(At(skewer))?.Child("Filling")?.Get<SceneSprite>()?.Sprite = File.Looks.Picture(File.LookOf(meat) + "-spit");
        }
        // The first skewer has no lid; the lids lie over places 1 and 2 until the player has those
        // skewers.
        barbecueStoveManager?.Cover(second: !Has(new(Skewers, 1)), third: !Has(new(Skewers, 2)));
    }

    // Barbecue

    public void BarbecueSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        var skewer = new Spot(Skewers, Skewers.holds.IndexOf(touchData.annexParam));
        if (!Has(skewer))
            return;
        // AddSlotToTarget returns false unless the skewer is idle. The hint then appears only if
        // the second device is above level 1 and the meat is ready and not being cut.
        if (SkewerAt(skewer).AddSlotToTarget(null))
            VoiceManager.PlayBBQ(true);
        else if (SkewerAt(skewer).GetDevice2Level() > 1 && LooksReady(skewer))
            Hint(stillOnSkewer, At(skewer), why: TriggerType.BrazilBarbecue);
    }

    /// <summary>A plate is kept free for what is being cut.</summary>
    public void BarbecueMachineOnClick(DmTouchData touchData)
    {
        var skewer = Find(touchData);
        // Reserve comes last, so no plate is held back when the skewer isn't done or is already
        // being cut.
        if (!SkewerAt(skewer).IsDone() || SkewerAt(skewer).IsServing() || Reserve(Plates) is not { IsNone: false } plate)
            return;
        VoiceManager.PlayPutBreadSound(true);
        SkewerAt(skewer).ProductToContainer(AddSlotToBarbecueContainer, Skewers.FoodOf(skewer.Index), plate.Index);
    }

    /// <summary>
    /// Runs after the cut, or without a delay for the last portion. The index is that of the plate
    /// reserved at the tap.
    /// </summary>
    public void AddSlotToBarbecueContainer(int slotId, int index)
    {
        Note(At(new(Skewers, Skewers.holds.IndexOf(slotId))));
        Lay(slotId, new Spot(Plates, index));
    }

    protected override bool Takes(Spot to, int food) => to.Row != Skewers || SkewerAt(to).IsIdle();

    // Cod and pasties

    public void BacalaoMachineOnClick(DmTouchData touchData) => Send(Find(touchData));
    public void BacalaoContainerOnClick(DmTouchData touchData) => Serve(Find(touchData));
    public void PieMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // What the bot sees

    public override List<int> SeenIn(Spot spot) => spot.Row == Skewers && SkewerAt(spot).IsWorking() ? [Skewers.FoodOf(spot.Index)] : base.SeenIn(spot);

    /// <summary>
    /// While the knife is cutting, the skewer doesn't count as ready, matching the check in
    /// BarbecueMachineOnClick.
    /// </summary>
    public override bool LooksReady(Spot spot) => base.LooksReady(spot) && (spot.Row != Skewers || !SkewerAt(spot).IsServing());
}
