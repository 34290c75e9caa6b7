/*
 * Runs the inn's knuckles, pancakes and beer next to the usual kitchen work. Ready ties the spits
 * to one fire, the forks to the board, and each line of steins to its tap. A knuckle starts
 * roasting when it is laid on a spit; a torn pancake fills the board, which then gives out single
 * portions. For beer, AutoMakeDrink picks a stein and blocks its line until Fill has laid the
 * drink in it.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The country inn of Munich: knuckles roast as fast as the wood fire burns, a pancake is torn up for several plates, and steins queue at three taps.</summary>
public class RoadsideGameLogicManager : EarlyKitchen
{
    const int fish = 6, corn = 7, pancake = 8, firstBeer = 12;
    const int fire = 3, board = 8;   // devices
    const int sharedGrill = 2605;   // a hint
    const int grillStep = 2365, woodStep = 2366;   // of lessons

    /// <summary>
    /// The order matters: a row's index added to firstBeer gives its food, so paleSteins hold 12,
    /// wheatSteins 13 and darkSteins 14.
    /// </summary>
    static readonly string[] beers = ["paleSteins", "wheatSteins", "darkSteins"];

    public PigKnuckleMaker pigKnuckleMaker = null!;
    public SceneObject woodTrans = null!;
    public MultipleNumContainerCtrl omeletCtrl = null!;
    public OmeletCut omeletCut = null!;
    public BeerCupController[] cupControllerArray = [];

    SinglePigKnuckleMaker[] spits = [];

    PlaceRow Spits => Row("1.pans");
    PlaceRow Grill => Row("2.pans");
    PlaceRow Board => Row(nameof(omeletCtrl));
    PlaceRow Desserts => Row("3.plates");

    // Each beer brings its own steins.
    protected override int Count(PlaceRow row, int level) =>
        Array.IndexOf(beers, row.name) is >= 0 and var beer && !CheckDeviceIngredientItemCanUse(false, firstBeer + beer, out _) ? 0 : base.Count(row, level);

    /// <summary>
    /// Rows that aren't steins give -1 and take what they are offered here; a stein row takes its
    /// own beer alone.
    /// </summary>
    protected override bool Takes(Spot to, int food) => Array.IndexOf(beers, to.Row.name) is var beer && (beer < 0 || food == firstBeer + beer);

    protected override void Ready()
    {
        spits = [.. Walk(Spits).Select(SetUpSpit)];
        var burns = WorkSeconds(fire);
        pigKnuckleMaker.SetUp(burns, spits, woodTrans);

        omeletCut = omeletCtrl.Get<OmeletCut>()!;
        // FillBoard is handed over as a callback because the forks decide when the portions
        // appear: at once below level 2, otherwise after the cut.
        omeletCut.init(Level(board), FillBoard);

        cupControllerArray = [.. beers.Select((_, beer) => SlotFor(firstBeer + beer)?.Get<BeerCupController>()).OfType<BeerCupController>()];
        foreach (var (beer, line) in cupControllerArray.Index())
            line.SetUp(Walk(Row(beers[beer])).Select(At));
    }

    SinglePigKnuckleMaker SetUpSpit(Spot spot)
    {
        var spit = At(spot).Get<SinglePigKnuckleMaker>()!;
        // The empty action is enough, because the spit's SetUp assigns Finished and Burned itself.
        var run = NewRun(Spits.device, static () => { });
        run.BurnTime = BurnSeconds(Spits.device);
        spit.SetUp(run, ClockOf(At(spot), Spits.look, Spits.device));
        return spit;
    }

    // Knuckles

    protected override void Laid(Spot to, int food)
    {
        // The spits array was built by walking this row, so the place's index also finds its spit.
        if (to.Row == Spits)
            spits[to.Index].StartWork();
        else if (to.Row == Grill && food == fish)
            BeginnerGuideManager.Instance.FinshedOptTutorial(grillStep, true, false);
        else if (to.Row == Grill && food == corn)
            Hint(sharedGrill, At(to));
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // Resets the spit along with its place; otherwise it would still count as done or burnt
        // with nothing on it.
        if (from.Row == Spits)
            spits[from.Index].RestMakerState();
    }

    public void AddFirewood()
    {
        BeginnerGuideManager.Instance.FinshedOptTutorial(woodStep, true, false);
        Sound("log");
        pigKnuckleMaker.RestMaker();
        MotionOf(woodTrans)?.Play("throw");
        PlayElasticAnimation(woodTrans);
    }

    // The pancake

    /// <summary>A new pancake takes the place of what was left of the last. While the forks are busy it goes onto a plate whole.</summary>
    public void TearPancake(DmTouchData touchData)
    {
        if (Food(Find(touchData))?.CouldTakeSlot() != true)
            return;
        if (omeletCut.isWorking)
        {
            DeviceContainerToContainer(touchData, Places(Desserts), true);
            return;
        }
        VoiceManager.PlayPutBreadSound(true);
        Food(Find(touchData))!.DestroyCurrentProduct(false);
        // The old portions must go before the cut starts: a board below level 2 is filled inside
        // CutOmele, and clearing afterwards would wipe out the new ones.
        omeletCtrl.ClearAllSlot();
        omeletCut.CutOmele();
    }

    void FillBoard()
    {
        omeletCtrl.AddAllSlot();
        PlayElasticAnimation(omeletCtrl.Object);
    }

    /// <summary>One portion onto the first empty plate.</summary>
    public void OmeletPotOnClick(DmTouchData touchData)
    {
        // The plate is tried first, so a portion leaves the board only when a plate has taken it.
        if (omeletCtrl.IsEmpty() || Lay(pancake, Desserts, flashes: false) == 0)
            return;
        omeletCtrl.AddSlotDiceToProductAscending();
        VoiceManager.PlayPutBreadSound(true);
    }

    // Beer

    public void DrawBeer(int food) => AutoMakeDrink(food - firstBeer);

    /// <summary>Draws a beer into the first empty stein of a line.</summary>
    public void AutoMakeDrink(int index)
    {
        // Does nothing without a tap, while the line is still pouring, or when no stein is empty.
        // The stein is remembered before the line moves, and Fill later pours into that same one.
        if (SlotFor(firstBeer + index) is not { } tap || cupControllerArray.ElementAtOrDefault(index) is not { isWorking: false } line || line.GetEmptyCupIndex(out _) is not { } cup)
            return;
        // Moves the line on until an empty stein stands in front.
        while (line.GetEmptyCupIndex(out var isFirst) is not null && !isFirst)
            line.changeCupPos();
        line.isWorking = true;
        PlayElasticAnimation(tap);
        tap.Get<SimpleProductManager>()!.AddSlotToTarget(() => Fill(line, cup, index));
    }

    void Fill(BeerCupController line, DmProductContainer cup, int index)
    {
        VoiceManager.PlayPutBreadSound(true);
        var row = Row(beers[index]);
        // The place is looked up by the stein's object, as its position in the queue says nothing
        // about its index in the row.
        Lay(firstBeer + index, new Spot(row, Array.IndexOf(Places(row), cup.Object)));
        line.isWorking = false;
        // Brings the next empty stein one step forward after pouring; with no empty stein left,
        // the line stays put.
        if (line.GetEmptyCupIndex(out var isFirst) is not null && !isFirst)
            line.changeCupPos();
    }

    // What the bot sees

    // Fresh portions would push out those that are left.
    public override bool LooksFree(Spot spot, int food) => spot.Row == Board ? omeletCtrl.IsEmpty() && !omeletCut.isWorking : base.LooksFree(spot, food);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // Wood is asked for only while a knuckle is roasting, so the bot doesn't feed a fire that
        // nothing needs.
        if (pigKnuckleMaker.Strength < 1 && Array.Exists(spits, spit => spit.IsWorking()))
            yield return new(woodTrans, IsUrgent: true);
    }
}
