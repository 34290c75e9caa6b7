/*
 * Adds rice, coconut soup and tom yum to the slot handling of SlotKitchen. Tom yum is the involved
 * part: broth starts the first cooking step, the pot then stops until a matching pair of
 * ingredients lies in it, and the second step begins. Each pot's BangkokSunsetTomYumMachine holds
 * that progress, and Takes, Laid, MayThrow and the bot's queries all ask it. Ready must have set
 * the machines up before any of them is used.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The rooftop and its heirs: rice from a cooker, coconut soup for every bowl, and tom yum that stops half-way for its two ingredients
/// and cooks faster under a fan.
/// </summary>
public abstract class SunsetKitchen : SlotKitchen
{
    /// <summary>
    /// These numbers, like those in pairs, go through Food before they are compared with or laid as
    /// a food, so never compare them with a food directly.
    /// </summary>
    const int rice = 2, broth = 12;

    // What makes a soup. A pot takes one pair only.
    static readonly (int One, int Other)[] pairs = [(8, 10), (9, 11)];

    public BangkokSunsetRiceMachine RiceCookerMachine = null!;

    PlaceRow Pan => Row("1.pans");
    PlaceRow Pots => Row("3.pans");

    BangkokSunsetTomYumMachine PotAt(Spot spot) => At(spot).Get<BangkokSunsetTomYumMachine>()!;

    protected override void Ready()
    {
        foreach (var pot in Walk(Pots))
        {
            // The callback is empty because nothing here reacts to the end of a step; the methods
            // below ask the pot for its state instead.
            var cooking = NewRun(Pots.device, () => { });
            cooking.BurnTime = BurnSeconds(Pots.device);
            PotAt(pot).SetUp(cooking, Food(pot)!, ClockOf(At(pot), Pots.look, Pots.device)!);
        }
    }

    public void PearlMilkTeaMachineAutoWork() => DrinkMachineAutoWork();
    public void MilkTeaMachineOnClick(DmTouchData touchData) => PassDrink2Customer(touchData);
    public bool ProductIsComplete(DmTouchData touchData) => true;

    // Rice

    public void RiceCookerOnClick(DmTouchData touchData)
    {
        // Laying is part of the test, so a portion is used up only after the pan has accepted the
        // rice.
        if (!RiceCookerMachine.IsDone() || !Lay(Food(rice), new Spot(Pan, 0)))
            return;
        RiceCookerMachine.UseIngredient();
        Answer(touchData);
        VoiceManager.PlayStirSound(true);
    }

    public void RicePanOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Coconut soup

    public void CoconutMilkCasseroleOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Tom yum

    public void TomyumSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(Pots, touchData.annexParam) is { IsNone: false } pot)
            Lay(touchData.annexParam, pot);
    }

    /// <summary>
    /// Broth needs a pot that is at its start, and every other food one that has stopped half-way.
    /// </summary>
    protected override bool Takes(Spot to, int food) =>
        to.Row != Pots || (food == Food(broth) ? PotAt(to).IsNone() : PotAt(to).IsNeedChangeSide());

    protected override void Laid(Spot to, int food)
    {
        if (to.Row != Pots)
            return;
        // After broth, the first ingredient changes nothing: with only 8 in the pot no pair is
        // complete, and the method returns without a sound. When 10 joins it, the pair (8, 10) is
        // found and the second step starts.
        if (food == Food(broth))
            PotAt(to).StartMakingFirst();
        else if (Lying(to) is var lying && Array.Exists(pairs, pair => lying.Contains(Food(pair.One)) && lying.Contains(Food(pair.Other))))
            PotAt(to).ChangeProductSide();
        else
            return;
        VoiceManager.PlayNoodleInPot(true);
    }

    /// <summary>Fans the fire of a pot that cooks, and serves one that is done.</summary>
    public void TomyumMachineOnClick(DmTouchData touchData)
    {
        var pot = Find(touchData);
        // A tap in any other state, such as the half-way stop, does nothing.
        if (PotAt(pot).IsWorking())
            PotAt(pot).UseFan(true);
        else if (PotAt(pot).IsDone())
            Serve(pot);
    }

    /// <summary>
    /// A tom yum that still cooks or waits for ingredients can't be thrown away.
    /// </summary>
    protected override bool MayThrow(Spot from) => from.Row != Pots || PotAt(from).IsDone() || PotAt(from).IsBurned();

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Pots)
            PotAt(from).ReductMachineState();
    }

    // What the bot sees

    public override (int Now, int Most) PortionsIn(Spot spot) => spot.Row == Row(nameof(RiceCookerMachine))
        ? (RiceCookerMachine.curIngredientCount, RiceCookerMachine.maxIngredientCount) : base.PortionsIn(spot);

    /// <summary>
    /// A pot at its half-way stop counts as ready too, although it can't be served yet.
    /// </summary>
    public override bool LooksReady(Spot spot) => spot.Row == Pots ? PotAt(spot).IsDone() || PotAt(spot).IsNeedChangeSide() : base.LooksReady(spot);

    public override bool LooksSpoilt(Spot spot) => spot.Row == Pots ? PotAt(spot).IsBurned() : base.LooksSpoilt(spot);

    /// <summary>
    /// Each cooking pot is offered only until its fan is on, so the bot doesn't tap it again.
    /// </summary>
    public override IEnumerable<Chore> Chores(List<List<int>> wanted) =>
        Walk(Pots).Where(pot => PotAt(pot) is { isUseFan: false } machine && machine.IsWorking()).Select(pot => new Chore(At(pot)));
}
