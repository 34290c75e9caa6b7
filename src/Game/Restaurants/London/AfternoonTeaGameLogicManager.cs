/*
 * Runs the tea room's machines and hands the tower its food. Ready creates the sandwich and tea
 * batches, finds the knife and the cake reserve, and sets up the tower, so it has to come before
 * any tap. A tap on a machine starts its batch, and the method given to that batch fills the
 * plates or cups when it ends. Cakes need no clock: one lies on the plate and the rest are counted
 * in moreCakes, which NextCake draws on.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The tea room: scones, sandwiches and mousse cakes go to the guests on a tower; tea and champagne by themselves.</summary>
public partial class AfternoonTeaGameLogicManager : LondonKitchen
{
    const int sandwich = 4, mousse = 7, blackTea = 10;

    public SceneObject[] SconeMachineSlots = [];
    public SceneObject[] SconePans = [];
    public SceneObject[] SandwichPans = [];
    public SceneObject[] ChampagneSlots = [];
    public SceneObject[] BlackTeaSlots = [];
    public SceneObject[] IngredientObjs = [];
    public SceneObject SconeMachine = null!;
    public SceneObject ChampagneMachine = null!;
    public SceneObject BlackTeaMachine = null!;
    public SceneObject MousseCakeMachine = null!;
    public SceneObject MousseCakePan = null!;

    readonly List<SceneObject> brewingFor = [];   // the cups that were empty when the urn began
    MakeProuctCountDown sandwiches = null!, teas = null!;
    SanwichDragonAniCtrl knife = null!;
    Stock moreCakes = null!;   // behind the one on its plate

    public bool SanwichMachineIsWorking => sandwiches.IsWorking;

    Spot CakePlate => new(Row(nameof(MousseCakePan)), 0);
    Spot Board => File.SlotOf(sandwich)!.Value;
    List<SceneObject> EmptyCups => [.. Walk(Row(nameof(BlackTeaSlots))).Where(cup => Food(cup)!.IsEmpty()).Select(At)];

    public void MakeAfternoonTeaFromIngredientID(int ID) => TapIngredient(ID);
    public void MakeSconeFromSconeMachine(int ID) => Do(nameof(SconeMachineSlots), ID);
    public void PassAfternoonTea2Customer(ETouchObjectType TObjType, int ID) => Tap(TObjType, ID);
    public void DeletedProduct(ETouchObjectType TObjType, int ID) => Tap(TObjType, ID, ETouchCType.ETCDouble);

    /// <summary>
    /// Lays food on the tower's tiers and brings up the next cake. Neither is to count for an
    /// achievement or bounce by itself.
    /// </summary>
    public void MakeAfternoonTeaProduct(SceneObject ParentObj, int GameID, bool IsUseCookDown) =>
        MakeRestaurantProduct(ParentObj, GameID, IsAchievement: false, IsUseCookDown, useMulit: false, playElastic: false);

    protected override void Ready()
    {
        sandwiches = NewBatch(Board, FillSandwichPlates);
        teas = NewBatch(SpotAt(nameof(BlackTeaMachine), 1), FillCups);
        knife = At(Board).Get<SanwichDragonAniCtrl>()!;
        moreCakes = ReserveAt(CakePlate);
        SetUpTower();
    }

    protected override void Dispatch(DmTouchData tap)
    {
        // A double tap on the tower throws the whole of it away. The tower is no ordinary place
        // with one product, so it is caught before the base class sees it.
        if (tap is { TOType: ETouchObjectType.ET_AfternoonTea_Tower, TType: ETouchCType.ETCDouble })
            ClearTower();
        else
            base.Dispatch(tap);
    }

    // Sandwiches

    public void MakeSandwichFromMachine()
    {
        // TapBatch is asked first, so it sees the tap even when the first pan is not shown, though
        // nothing is then cut.
        if (TapBatch(sandwiches) && SandwichPans[0].Shown)
            Run(SandwichCountDown());
    }

    /// <summary>
    /// There is no yield in here, so the knife starts as soon as this is called, not when the
    /// returned steps are first run.
    /// </summary>
    public IEnumerator<Wait> SandwichCountDown()
    {
        // With the prop in use, or a step time of 0, there is no time to fill, so the clip and
        // sound are left out. Otherwise the clip gets the batch's own step time to keep pace with
        // it.
        if (!PropManager.IsUseCutDownCookTime && sandwiches.StepTime > 0)
        {
            knife.PlaySandwichCutAni(sandwiches.StepTime);
            Sound("slicing");
        }
        return sandwiches.Go();
    }

    void FillSandwichPlates()
    {
        // The clip is ended here and not left to run out, so the knife is done when the plates
        // fill.
        knife.AnimComplete();
        VoiceManager.PlayFoodComplete(true);
        FillEmpty(At(Board), sandwich, Row(nameof(SandwichPans)));
    }

    // Mousse cakes wait in their case; it takes no time to fetch one.
    public void MakeMousseFromMachine()
    {
        Note(MousseCakeMachine);
        // Lay gives 0 when the plate takes no cake, and then the reserve is not filled and the
        // case stays shut. One successful tap fills both the plate and the reserve.
        if (Lay(mousse, CakePlate.Row, counts: false) == 0)
            return;
        moreCakes.Fill();
        MotionOf(MousseCakeMachine)?.Play("open");
    }

    void NextCake()
    {
        // With the reserve used up the plate stays empty until MakeMousseFromMachine is called
        // again.
        if (moreCakes.Take())
            MakeAfternoonTeaProduct(MousseCakePan, mousse, IsUseCookDown: false);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // When the cake's plate is reported as emptied, the cakes behind it go too, so the next
        // tap on the case starts afresh.
        if (from == CakePlate)
            moreCakes.Clear();
    }

    // Tea

    public void MakeBlackTeaFromMachine()
    {
        // With no empty cup there is nothing to brew for, and the batch is not started.
        if (!TapBatch(teas) || EmptyCups is not { Count: > 0 } cups)
            return;
        brewingFor.Clear();
        // The list is fixed for this brew. A cup emptied while it runs gets neither the clip nor
        // tea, and waits for the next one.
        brewingFor.AddRange(cups);
        if (!PropManager.IsUseCutDownCookTime)
            cups.ForEach(cup => cup.GetBelow<BlackTeaAniCtrl>()?.PlayBlackTeaAni(Level(Row(nameof(BlackTeaMachine)).device)));
        Run(teas.Go());
    }

    void FillCups()
    {
        foreach (var cup in brewingFor)
        {
            // The pouring clip is hidden before the tea is laid, so the two are not seen together.
            // Cups without a clip are simply filled.
            cup.GetBelow<BlackTeaAniCtrl>()?.armat?.Object.Shown = false;
            MakeRestaurantProduct(cup, blackTea, false, false, false, true);
        }
    }

    // What the bot sees

    public override (int Now, int Most) PortionsIn(Spot spot) => spot == CakePlate ? (1, moreCakes.Capacity + 1) : base.PortionsIn(spot);
}
