/*
 * Connects the farm's taps with its beds, hens, shake tray and cow. Ready hands each helper its
 * callbacks: the can asks ThirstyPlots where to fly and ends in Grow, a hen's run ends in
 * EggPlateAddProduct, and the last push at the cow ends in AddMile. The nests are shared between
 * hens and taps through addEggTag together with their stocks. The overrides at the end show the
 * bot the same states that the click handlers check.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The farm: seeds are sown into three beds and watered bed by bed; fed hens lay eggs that go onto the vegetables; coconut shakes are served
/// from their tray; a cow is milked push by push into all free bottles.
/// </summary>
public class Uni750RestaurantGameLogicManager : ListKitchen
{
    const int carrots = 1, corn = 4, egg = 5, shake = 6, milk = 7;
    const int can = 2, cow = 7;   // devices
    const int pushOn = 4214;   // hint
    const int harvestLesson = 4210;   // step

    public KettleCtr kettleCtr = null!;
    public ChickenAniCtr[] chickenAniCtr = [];
    public PushMilk pushMilk = null!;
    /// <summary>
    /// True with an empty stock means free, false with an empty stock means that an egg is on its
    /// way, and false with a filled stock means that it can be taken.
    /// </summary>
    public bool[] addEggTag = [];   // of each nest: it is empty, and no hen lays for it yet

    Stock shakes = null!;

    PlaceRow Plates => Row("1.plates");
    PlaceRow Nests => Row("ChickenPlatGroup");
    PlaceRow Bottles => Row("3.plates");
    Spot ShakeTray => new(Row("2.plates"), 0);
    List<PlaceRow> Beds => File.Rows.FindAll(row => row.look == "plot");

    FarmPlot PlotAt(Spot plot) => At(plot).Get<FarmPlot>()!;

    // Set-up

    protected override void Ready()
    {
        kettleCtr.SetUp(BodyOf(kettleCtr.Object, Level(can)), ThirstyPlots, Grow);
        // One entry for every point of the row, because the array is read by the index of the
        // nest.
        addEggTag = [.. Nests.Points.Select(_ => true)];
        PrepareHens();
        PrepareShakes();
        pushMilk.SetUp(Portions(cow, Level(cow)), ClockOf(pushMilk.Object, "cow", cow), MotionOf(pushMilk.Object));
        pushMilk.Forgotten = () => Hint(pushOn, null, why: ConfigureTable.TriggerType.RemindToPutIngredient);
    }

    void PrepareHens()
    {
        var hens = Row(nameof(chickenAniCtr));
        foreach (var hen in chickenAniCtr)
        {
            // Each hen has a run of her own, but all of them end in the same method, which is not
            // told whose egg it is.
            var laying = NewRun(hens.device, EggPlateAddProduct);
            laying.Dial = ClockOf(hen.Object, hens.look, hens.device);
            hen.SetUp(laying, MotionOf(hen.Object));
        }
    }

    void PrepareShakes()
    {
        var portions = At(ShakeTray).Child(PortionsName)!;
        // The pictures on the tray are the portions. The level sets how many may be filled, at
        // least one, and the tray starts empty.
        shakes = new([.. Enumerable.Range(0, portions.Count).Select(index => portions[index])]) { Capacity = Math.Max(1, Portions(ShakeTray.Row.device, Level(ShakeTray.Row.device))) };
        shakes.Clear();
    }

    // The first plate of one lesson is filled already.
    public override void SpecialProcessing()
    {
        base.SpecialProcessing();
        if (BeginnerGuideManager.IsTutorialOpening && BeginnerGuideManager.Instance.CurrentID == harvestLesson && CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID))
            MakeRestaurantProduct(Places(Plates)[0], carrots, false, false, false, true);
    }

    // Beds

    public void ClickSeedSlot(DmTouchData touchData)
    {
        Answer(touchData);
        foreach (var plot in Walk(File.TargetOf(touchData.annexParam)!))
        {
            // A plot is taken either by a grown plant, which Food knows, or by a spade or
            // seedling, which IsSown knows. The first plot with neither is sown, one for each tap.
            if (!Food(plot)!.IsEmpty() || PlotAt(plot).IsSown)
                continue;
            Sound("digging");
            PlotAt(plot).Sow();
            return;
        }
    }

    /// <summary>One pass of the can waters one bed. Up to three are remembered.</summary>
    public void ClickKettle() => kettleCtr.StartWork();

    List<FarmPlot> ThirstyPlots()
    {
        // Only the first bed with thirsty plots is returned. The can clears WantsWater as it
        // flies, so with seedlings in beds one and three, the first pass waters bed one and the
        // next bed three.
        foreach (var bed in Beds)
            if (Walk(bed).Select(PlotAt).Where(plot => plot.WantsWater).ToList() is { Count: > 0 } thirsty)
                return thirsty;
        return [];
    }

    void Grow(List<FarmPlot> watered)
    {
        foreach (var plot in Beds.SelectMany(Walk).Where(plot => watered.Contains(PlotAt(plot))).ToList())
        {
            // Clear has to come before Lay, as Takes refuses a plot that is still sown.
            PlotAt(plot).Clear();
            Lay(plot.Row.FoodOf(plot.Index), plot);
        }
    }

    public void ClickVegetables(DmTouchData touchData) => Send(Find(touchData));

    protected override bool Takes(Spot to, int food) => !Beds.Contains(to.Row) || !PlotAt(to).IsSown;

    // Eggs

    /// <summary>The first free hen lays for the first nest that waits.</summary>
    public void ClickChickenRice(DmTouchData touchData)
    {
        Answer(touchData);
        var hen = Array.Find(chickenAniCtr, hen => hen.Object.Shown && !hen.GetWorkState());
        // Both an idle hen and a free nest are needed; otherwise the tap is answered but nobody is
        // fed.
        if (hen is null || Walk(Nests).FirstOrDefault(nest => addEggTag[nest.Index], Spot.None) is not { IsNone: false } nest)
            return;
        // Reserved before the egg exists, so that a second tap picks another nest.
        addEggTag[nest.Index] = false;
        hen.StartMakeProduct();
    }

    public void EggPlateAddProduct()
    {
        foreach (var nest in Walk(Nests))
        {
            // Skips nests that wait for no egg or already have one. If two hens are laying for
            // nests 0 and 1, the one that is done first fills nest 0, whichever nest she was
            // started for.
            if (addEggTag[nest.Index] || !StockAt(nest).IsEmpty)
                continue;
            StockAt(nest).Fill();
            PlayElasticAnimation(At(nest));
            return;
        }
    }

    public void ClickEggPlat(DmTouchData touchData)
    {
        var nest = Find(touchData);
        PlayElasticAnimation(At(nest));
        // The egg goes to the plates together with the corn. If Lay returns 0, it stays in its
        // nest and the nest stays reserved.
        if (StockAt(nest).IsEmpty || Lay([egg, corn], Plates) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        StockAt(nest).Take();
        addEggTag[nest.Index] = true;
    }

    // Coconut shakes

    public void ClickCocoMachine(DmTouchData touchData)
    {
        // With a full tray the shake stays in its machine.
        if (!Food(Find(touchData))!.CouldTakeSlot() || shakes.IsFull)
            return;
        Food(Find(touchData))!.DestroyCurrentProduct(false);
        // One finished machine fills the whole tray: with room for three and one left, two are
        // added.
        shakes.Fill();
        PlayElasticAnimation(At(ShakeTray));
        VoiceManager.PlayPutBreadSound(true);
    }

    public void ClickCocoContainer()
    {
        if (shakes.IsEmpty)
            return;
        // Shakes go out straight from the tray, and a portion is used up only if the offer is
        // accepted.
        if (Offer(ShakeTray, shake))
        {
            VoiceManager.PlayPutBreadSound(true);
            shakes.Take();
        }
        PlayElasticAnimation(At(ShakeTray));
    }

    // Milk

    public void PushMilk()
    {
        // Room is asked for at every push, so a milking that has begun can rest while all bottles
        // are full. The last push then fills every free one.
        if (HasRoom(Bottles, milk))
            pushMilk.StartMakeProduct(AddMile);
    }

    void AddMile()
    {
        Lay(milk, Bottles, Fill.All);
        VoiceManager.PlayPutBreadSound(true);
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) =>
        spot == ShakeTray ? (shakes.IsEmpty ? [] : [shake])
        : spot.Row == Nests ? (StockAt(spot).IsEmpty ? [] : [egg, corn])
        : Beds.Contains(spot.Row) && PlotAt(spot).IsSown ? [spot.Row.FoodOf(spot.Index)]
        : base.SeenIn(spot);

    /// <summary>
    /// The cow is ready for a tap whenever no push or pouring is under way, however many pushes are
    /// still missing.
    /// </summary>
    public override bool LooksReady(Spot spot) =>
        spot == ShakeTray ? !shakes.IsEmpty
        : At(spot) == pushMilk.Object ? !pushMilk.GetWorkState()
        : base.LooksReady(spot);

    /// <summary>
    /// A tray with some shakes left still counts as free, just as ClickCocoMachine would refill it.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) => spot == ShakeTray ? !shakes.IsFull : base.LooksFree(spot, food);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // Sends the can only when no pass is pending, though a player may ask for three.
        if (kettleCtr.TouchCount == 0 && ThirstyPlots().Count > 0)
            yield return new(kettleCtr.Object);
        // This only continues a milking that has begun; pushTime is 0 before the first push and
        // again from the pouring on.
        if (pushMilk.pushTime > 0 && !pushMilk.GetWorkState() && HasRoom(Bottles, milk))
            yield return new(pushMilk.Object);
        // Asks for the same things as ClickChickenRice, a free nest and an idle hen, so the corn
        // is not tapped in vain.
        if (wanted.Exists(dish => dish.Contains(egg)) && SlotFor(corn) is { } feed && Walk(Nests).Any(nest => addEggTag[nest.Index]) && Array.Exists(chickenAniCtr, hen => hen.Object.Shown && !hen.GetWorkState()))
            yield return new(feed);
    }
}
