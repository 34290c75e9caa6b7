using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The Russian lunch and its heirs: fish by the batch over a wood fire, pies that are filled on a table and baked for all plates,
/// and apples that are cut and stuffed in their order before they are roasted.
/// </summary>
public abstract partial class LunchKitchen : SlotKitchen
{
    const int fish = 1, dough = 5, mushrooms = 6, crust = 7, apple = 8, berries = 9, nuts = 10;
    const int fire = 1;   // a device
    const int woodFeedsIt = 2796, fireIsLow = 2797;   // hints
    const float cutting = 0.6f;   // seconds

    public WoodStove stoveMachine = null!;
    public SceneObject WoodTrans = null!;
    public PieTable PieMachine = null!;
    public SceneObject[] AppleContainList = [];
    public ProductInTurnMachineManager? ShakeMachine;

    /// <summary>The first apple of a board is being cored.</summary>
    public bool isCuttingApple;

    PlaceRow Grill => Row("1.pans");
    PlaceRow Table => Row(nameof(PieMachine));
    PlaceRow PieOven => Row("2.pans");
    PlaceRow Boards => Row(nameof(AppleContainList));
    PlaceRow Roaster => Row("3.pans");

    int[] Pie => [Food(dough), Food(mushrooms), Food(crust)];
    int[] StuffedApple => [Food(apple), Food(nuts), Food(berries)];

    protected override void Ready()
    {
        ShakeMachine = drinkManager;
        var burns = WorkSeconds(fire);
        stoveMachine.SetUp(burns, WoodTrans, File.OwnHint(fireIsLow), [.. Walk(Grill).Select(place => Food(place)!)],
            NewRun(Grill.device, static () => { }), BurnSeconds(Grill.device), ClockOf(stoveMachine.Object, Row(nameof(stoveMachine)).look, Grill.device));
    }

    // Fish

    public void AddFirewood()
    {
        VoiceManager.PlayPutBreadSound(true);
        stoveMachine.RestMaker();
        MotionOf(WoodTrans)?.Play("throw");
        PlayElasticAnimation(WoodTrans);
    }

    /// <summary>One tap fills the whole grate.</summary>
    public void GrillFishSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        if (stoveMachine.machineState != WoodStove.EMachineState.EMS_Idle)
            return;
        foreach (var place in Walk(Grill))
            Lay(Food(fish), place);
        stoveMachine.AddSlot();
        Hint(woodFeedsIt, WoodTrans, why: TriggerType.AddFirewood);
    }

    /// <summary>A fish for each empty plate. What finds none is lost.</summary>
    public void GrillFishDeviceOnClick()
    {
        if (!stoveMachine.CanGetFish())
            return;
        var served = 0;
        while (served < stoveMachine.fishCount && Lay(Food(fish), Row("1.plates")) > 0)
            served++;
        if (served == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        ClearGrate();
    }

    void ClearGrate()
    {
        foreach (var place in stoveMachine.fishContain)
            place.DestroyCurrentProduct(false);
        stoveMachine.GetGrillFish();
    }

    // A burnt batch is thrown away as a whole.
    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row != Grill)
            return;
        foreach (var place in stoveMachine.fishContain)
            if (place.GetIngredientGroup() is { } burnt)
                Toss(burnt);
        ClearGrate();
    }

    // Pies

    public void MuseroomPieSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        if (Find(touchData).Row != Table)
        {
            PieMachine.MakePie();
            PieMachine.AddHoney();
        }
        else if (PieMachine.IsReadyToMake() && Lay(Food(mushrooms), new Spot(PieOven, 0)))
        {
            PieMachine.DestoryCurrentProduct();
        }
    }

    public void MuseroomPieMacineOnClick(DmTouchData touchData) => ServeBatch(Find(touchData), Pie, Row("2.plates"));

    void ServeBatch(Spot oven, int[] foods, PlaceRow plates)
    {
        if (!Food(oven)!.CouldTakeSlot() || Lay(foods, plates, Fill.All) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        Food(oven)!.DestroyCurrentProduct(false);
    }

    // Apples

    /// <summary>The same piece for every board that is ready for it.</summary>
    public void AppleSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        if (Lay(touchData.annexParam, Boards, Fill.All) > 0 && touchData.annexParam == Food(apple))
            Run(CutApples());
    }

    IEnumerator<Wait> CutApples()
    {
        isCuttingApple = true;
        foreach (var board in AppleContainList)
            if (board.Shown)
                MotionOf(board)?.Play("cut");
        yield return Wait.Seconds(cutting);
        isCuttingApple = false;
    }

    protected override bool Takes(Spot to, int food) => to.Row != Boards || food == Food(apple) || !isCuttingApple;

    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Boards && food == Food(apple))
            Food(to)!.IngredientGroup?.NewIngredint?.Get<DmProduct>()?.BeWaitingCookShowFreshImg(food);
    }

    /// <summary>The first board tells when the apples go into the roaster, with all that lies on the others.</summary>
    public void AppleContainerOnClick()
    {
        if (!IsFirstBoardFull || !Lay(Food(apple), new Spot(Roaster, 0)))
            return;
        VoiceManager.PlayPutBreadSound(true);
        foreach (var board in Walk(Boards))
            Food(board)!.DestroyCurrentProduct(false);
    }

    bool IsFirstBoardFull => Lying(new(Boards, 0)).Count == StuffedApple.Length;

    public void AppleMachineOnClick(DmTouchData touchData) => ServeBatch(Find(touchData), StuffedApple, Row("3.plates"));
}
