/*
 * Runs the tea house: taps come in through the public methods and Dispatch, and the base class
 * does the general work and calls back through hooks such as Takes, Laid and Emptied. Here those
 * hooks keep the two basket stacks in step with the food in them, so that food is served or thrown
 * from the top basket. The board and the oven get their own answers wherever a general rule would
 * not fit them. Chores, LooksReady and LooksFree describe the same state to whoever plays by
 * looking at the kitchen.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The tea house: rice rolls and dumplings share one steam oven and wait in stacks; radish cakes; oolong tea.</summary>
public partial class MorningTeaGameLogicManager : OldKitchen
{
    const int changFen = 1, shaoMai = 4;   // each is followed by its filling and its topping

    public SceneObject[] MorningTeaIngredientSlots = [];
    public DmProductContainer[] ChangFen_Plates = [];
    public DmProductContainer[] ShaoMai_Plates = [];
    public SteamerPlatesCtrl ChangFenPlatesCtrl = null!;
    public SteamerPlatesCtrl ShaoMaiPlatesCtrl = null!;
    public SceneObject[] RadishPans = [];
    public SceneObject[] RadishPlates = [];
    public SceneObject[] WuLongTeaBottles = [];
    public SceneObject? WuLongTea_Pot;

    public void MakeFoodFromIngredientID(int ID) => Do(ETouchObjectType.ETObjIngredientPlate, ID);
    public void RadishPansOnClick(int ID) => Do(nameof(RadishPans), ID);
    public void PassFoodToCustomer(ETouchObjectType TouchObjType, int Index) => Do(TouchObjType, Index);
    public void DeleteProduct(ETouchObjectType TObjType, int ID) => Do(TObjType, ID, twice: true);

    /// <summary>
    /// The stacks build their lists from Plates on their first frame, so the baskets must be handed
    /// over before that.
    /// </summary>
    protected override void Ready()
    {
        (ChangFenPlatesCtrl.Plates, ShaoMaiPlatesCtrl.Plates) = (ChangFen_Plates, ShaoMai_Plates);
        ReadyOven();
    }

    protected override void Dispatch(DmTouchData tap)
    {
        // A double tap names just the stack. Which basket was hit is not looked at, since the top
        // one is thrown in any case.
        if (tap.TType == ETouchCType.ETCDouble && tap.TOType is ETouchObjectType.ET_BeefSteak_BeefSteakPan or ETouchObjectType.ET_BeefSteak_LambChopPan)
            DeleteChangFenOrShaoMai(IsChangFen(tap));
        else
            base.Dispatch(tap);
    }

    // The stacks

    static bool IsChangFen(DmTouchData tap) => tap.TOType == ETouchObjectType.ET_BeefSteak_BeefSteakPan;

    SteamerPlatesCtrl Stack(bool isChangFen) => isChangFen ? ChangFenPlatesCtrl : ShaoMaiPlatesCtrl;

    PlaceRow Baskets(bool isChangFen) => Row(isChangFen ? nameof(ChangFen_Plates) : nameof(ShaoMai_Plates));

    SteamerPlatesCtrl? StackOf(Spot spot) => spot.Row.name switch
    {
        nameof(ChangFen_Plates) => ChangFenPlatesCtrl,
        nameof(ShaoMai_Plates) => ShaoMaiPlatesCtrl,
        _ => null,
    };

    /// <summary>
    /// False for places outside the stacks and for empty baskets; a basket with food is covered
    /// unless it is the top one.
    /// </summary>
    bool IsCovered(Spot spot) => StackOf(spot) is { } stack && !Food(spot)!.IsEmpty() && stack.GetTopestPlateContainer() != Food(spot);

    /// <summary>
    /// An empty stack has no top container, so no basket matches and the result is Spot.None.
    /// Callers have to check IsNone before they use it.
    /// </summary>
    Spot Top(bool isChangFen) => Walk(Baskets(isChangFen)).FirstOrDefault(spot => Food(spot) == Stack(isChangFen).GetTopestPlateContainer(), Spot.None);

    public void SteamerOnClick(DmTouchData TouchData) => PassChangFenOrShaoMaiToCustomer(IsChangFen(TouchData));

    public void PassChangFenOrShaoMaiToCustomer(bool isChangFen)
    {
        if (Top(isChangFen) is { IsNone: false } top)
            Serve(top);
    }

    public void DeleteChangFenOrShaoMai(bool isChangFen)
    {
        if (Top(isChangFen) is { IsNone: false } top)
            Throw(top);
    }

    protected override bool Takes(Spot to, int food) => !IsCovered(to);

    /// <summary>
    /// New food brings its own sorting order, which must be fitted between the baskets. At stack
    /// level 3 the second basket from the top has order 20, so a picture with order 4 becomes 24.
    /// </summary>
    protected override void Laid(Spot to, int food) => StackOf(to)?.ChangePlateProductSpriteOrder();

    /// <summary>
    /// DelTopestPlate drops the first basket of the list without looking at the spot, so food in a
    /// stack has to leave from the top. Take frees the oven after a burnt batch is thrown away.
    /// </summary>
    protected override void Emptied(Spot from, int dish, Left how)
    {
        StackOf(from)?.DelTopestPlate();
        if (Food(from) == TMP_Plate)
            TMP_Plate.ResetFreshProductInfo(true);
        else if (Food(from) == MakingOven)
            steaming.Take();
    }

    // What can be seen

    public override SceneObject HandleOf(Spot spot) => StackOf(spot)?.Object ?? base.HandleOf(spot);

    public override bool LooksReady(Spot spot) => Food(spot) == TMP_Plate ? IsWholeRecipe(TMP_Plate) : !IsCovered(spot) && base.LooksReady(spot);

    /// <summary>
    /// Asks the same rule that the tap on an ingredient obeys, so the board doesn't look free for
    /// food it would refuse.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) => Food(spot) == TMP_Plate ? Accepts(food) : base.LooksFree(spot, food);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // Steamed for nobody, it would burn; half made, it would block the board.
        if (OvenMachineIsWorkState == OvenMachineState.IsDone && !IsBatchNeeded(wanted))
            yield return new(MakingOven.Object);
        if (OvenMachineIsWorkState == OvenMachineState.IsBurn && GameModeBase.IsCanAbandon)
            yield return new(MakingOven.Object, Twice: true);
        // A lone wrapper that no wanted dish contains is completed, so that it can go into the
        // oven: with [4] on the board and no order for 4, the slot of 5 is offered.
        if (TMP_Plate.FreshIngredientList is [var wrapper] && !wanted.Exists(dish => dish.Contains(wrapper)) && SlotFor(wrapper + 1) is { } filling)
            yield return new(filling);
        foreach (var isChangFen in (bool[])[true, false])
            if (GameModeBase.IsCanAbandon && IsInTheWay(Top(isChangFen), wanted))
                yield return new(Stack(isChangFen).Object, Twice: true);
    }

    /// <summary>
    /// A batch is needed if a wanted dish contains its wrapper and its stack has an empty basket.
    /// Otherwise Chores has the oven emptied.
    /// </summary>
    bool IsBatchNeeded(List<List<int>> wanted) =>
        wanted.Exists(dish => dish.Contains(TmpProductIsChangFen ? changFen : shaoMai)) && Walk(Baskets(TmpProductIsChangFen)).Any(basket => Food(basket)!.IsEmpty());

    /// <summary>
    /// The top basket is in the way when each wanted dish with the same first ingredient is shorter
    /// than what lies there. With [1, 2, 3] on top and orders for [1, 2] it is; one order of three
    /// ingredients keeps it. If nobody wants that first ingredient, the answer is false and the
    /// basket stays.
    /// </summary>
    bool IsInTheWay(Spot top, List<List<int>> wanted) =>
        !top.IsNone && Lying(top) is var lying && wanted.FindAll(dish => dish.Contains(lying[0])) is { Count: > 0 } alike && alike.TrueForAll(dish => dish.Count < lying.Count);
}
