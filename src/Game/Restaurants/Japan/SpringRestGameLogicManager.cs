/*
 * Runs the inn's hot pots, crab table and milk cooler, and tells what is seen at each place. A
 * crab goes from the pot to the table and then into the bowls, with crabworktableState guarding
 * each step and FillCrabBowls freeing the table at the end. Milk is one batch, with the cooler's
 * door closed when it begins and opened when it ends. Ready has to create both countdowns before a
 * tap can run them. SeenIn and LooksReady answer for the crab table and the eggs from their own
 * state and leave other places to the base class.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The inn at the hot spring: hot pots, crab from the carving table, eggs of three kinds, and cold milk.</summary>
public partial class SpringRestGameLogicManager : BatchKitchen
{
    public enum SpringRestDeviceType
    {
        SRDT_HotPot = 1,
        SRDT_HotPotBowls,
        SRDT_CrabPot,
        SRDT_CrabWorkTable,
        SRDT_CrabBowls,
        SRDT_EggPots,
        SRDT_EggBowls,
        SRDT_MilkMaChine,
        SRDT_MilkBottle,
    }

    /// <summary>
    /// The steps run in this order and back to IsEmpty. IsPutOn is a whole crab that waits for a
    /// second tap.
    /// </summary>
    public enum CrabWorkTableState { IsEmpty, IsPutOn, IsWorking }

    const int crab = 5, milk = 11;
    const int mostInABowl = 3;

    public SceneObject[] IngredientSlots = [];
    public SceneObject[] HotPots = [];
    public SceneObject[] HotPots_Bowls = [];
    public SceneObject[] CrabBowls = [];
    public SceneObject[] MilkBottles = [];
    public DmProductContainer CrabPot = null!;
    public SceneObject CrabWorkTabel = null!;
    public SpringMilkMachineDoorCtrl MilkMachie = null!;
    public CrabWorkTableState crabworktableState;

    MakeProuctCountDown CrabMakeCountDown = null!;
    MakeProuctCountDown MilkMachinCountDown = null!;

    public void MakeFoodFromIngredientID(int ID) => Do(ETouchObjectType.ETObjIngredientPlate, ID);
    public void HotPotOnClick(int ID) => Do(nameof(HotPots), ID);
    public void PassFoodToCustomer(ETouchObjectType type, int Param) => Do(type, Param);
    public void DeleteProduct(ETouchObjectType type, int Param) => Do(type, Param, twice: true);

    protected override void Ready()
    {
        CrabMakeCountDown = NewCountDown(SpringRestDeviceType.SRDT_CrabWorkTable, nameof(CrabWorkTabel), FillCrabBowls);
        // A crab lies on the table before its batch starts, so the motion asks TableShows, which
        // knows that step too.
        MotionOf(CrabWorkTabel)?.Tells = TableShows;
        MilkMachinCountDown = NewCountDown(SpringRestDeviceType.SRDT_MilkMaChine, nameof(MilkMachie), FillBottles);
        // The door closes at the start of the run and is opened again by FillBottles, so the two
        // must stay paired.
        MilkMachinCountDown.Began = MilkMachie.CloseDeviceDoor;
    }

    MakeProuctCountDown NewCountDown(SpringRestDeviceType device, string row, Action done) => NewBatch(SpotAt(row, 1), (int)device, done);

    void MakeProductCookCountDown(MakeProuctCountDown record) => Run(record.Go());

    protected override void Dispatch(DmTouchData tap)
    {
        // Only the double tap on an egg pot is caught here, to throw the egg away. Other taps take
        // the base way.
        if (tap is { TType: ETouchCType.ETCDouble, TOType: ETouchObjectType.ET_BreakFast_EggFryingPan })
            SpringEggPotOnClick(tap.Param, isDouble: true);
        else
            base.Dispatch(tap);
    }

    /// <summary>
    /// A place with two foods takes a third, one with three refuses more.
    /// </summary>
    protected override bool Takes(Spot to, int food) => Lying(to).Count < mostInABowl;

    // Crab

    public void CrabOnClick(DmTouchData tap) => CrabMachineOnClick(tap.Param);

    /// <summary>0 is the pot, 1 the table.</summary>
    public void CrabMachineOnClick(int ID)
    {
        // The table must be empty before the crab leaves the pot, otherwise it stays in the pot
        // and the tap does nothing.
        if (ID == 0 && CrabPot.CouldTakeSlot() && crabworktableState == CrabWorkTableState.IsEmpty)
        {
            CrabPot.DestroyCurrentProduct(false);
            crabworktableState = CrabWorkTableState.IsPutOn;
            VoiceManager.PlayPutBreadSound(true);
            PlayElasticAnimation(CrabWorkTabel);
        }
        else if (ID == 1 && crabworktableState == CrabWorkTableState.IsPutOn && HasRoom(Row(nameof(CrabBowls)), crab))
        {
            // Room in the bowls was checked before this, so a crab with nowhere to go stays whole
            // on the table. The state is set before the run because FillCrabBowls sets it back to
            // IsEmpty; the other way round, a run that ended at once would leave the table stuck
            // at IsWorking.
            crabworktableState = CrabWorkTableState.IsWorking;
            MakeProductCookCountDown(CrabMakeCountDown);
        }
    }

    /// <summary>
    /// A whole crab shows as Done, in step with LooksReady, because the table is then waiting for a
    /// tap.
    /// </summary>
    MachineMotion.Stage TableShows() => crabworktableState switch
    {
        CrabWorkTableState.IsPutOn => MachineMotion.Stage.Done,
        CrabWorkTableState.IsWorking => MachineMotion.Stage.Working,
        _ => MachineMotion.Stage.Idle,
    };

    void FillCrabBowls()
    {
        // The table is freed whether or not the bowls can still take the crab.
        crabworktableState = CrabWorkTableState.IsEmpty;
        Note(CrabWorkTabel);
        Lay(crab, Row(nameof(CrabBowls)), Fill.All);
    }

    // Milk

    public void MilkMachineOnClick()
    {
        // A tap during a run is ignored, so the batch is not started twice.
        if (MilkMachinCountDown.Now == TimedRun.State.Idle)
            MakeProductCookCountDown(MilkMachinCountDown);
    }

    void FillBottles()
    {
        MilkMachie.OpenDeviceDoor();
        VoiceManager.PlayFoodComplete(true);
        FillEmpty(MilkMachie.Object, milk, Row(nameof(MilkBottles)));
    }

    // What can be seen

    public override List<int> SeenIn(Spot spot) => spot.Row.name switch
    {
        nameof(CrabWorkTabel) => crabworktableState == CrabWorkTableState.IsEmpty ? [] : [crab],
        nameof(EggPos) => EggPos[spot.Index].GetIfEggInPot() ? [EggMeant(EggPos[spot.Index])] : [],
        _ => base.SeenIn(spot),
    };

    /// <summary>
    /// An egg is ready when its present stage is the dish it is meant for. If that is 8, an egg at
    /// Egg_A gives 7 and must wait, and at Egg_B it gives 8 and is ready.
    /// </summary>
    public override bool LooksReady(Spot spot) => spot.Row.name switch
    {
        nameof(CrabWorkTabel) => crabworktableState == CrabWorkTableState.IsPutOn,
        nameof(EggPos) => IsAsMeant(EggPos[spot.Index]),
        _ => base.LooksReady(spot),
    };
}
