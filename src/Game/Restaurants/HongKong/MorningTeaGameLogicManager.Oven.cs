/*
 * Cooks rice rolls and dumplings in batches: a wrapper and its filling are laid on TMP_Plate, the
 * whole recipe becomes one product in MakingOven, and taking that out fills the free baskets of
 * its stack. The steaming run holds the oven's state, which OvenMachineIsWorkState translates for
 * taps, motion and throwing away. Wrapping on the board and steaming are started together, so
 * PlateCanPutIn tells separately whether the board is still busy. ReadyOven has to come first,
 * since it creates the run and finds the board's animation.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

// From the board into the steam oven, and from there into every free basket.
public partial class MorningTeaGameLogicManager
{
    public enum OvenMachineState { IsEmpty, IsWork, IsDone, IsBurn }

    const int oven = 1;
    const float sizeInOven = 0.8f;

    public DmProductContainer TMP_Plate = null!;
    public DmProductContainer MakingOven = null!;
    public FoodMakeMachineDBAniCtrl TmpPlateDbAniCtrl = null!;
    public Color BurnPlateColor = new(116 / 255f, 58 / 255f, 37 / 255f, 1);
    public float TmpPlateDbAnimTime = 2;
    public bool TmpProductIsChangFen;
    public bool PlateCanPutIn = true;

    TimedRun steaming = null!;
    readonly List<DmProduct> inOven = [];

    public OvenMachineState OvenMachineIsWorkState => steaming.Now switch
    {
        TimedRun.State.Idle => OvenMachineState.IsEmpty,
        TimedRun.State.Done => OvenMachineState.IsDone,
        TimedRun.State.Burnt => OvenMachineState.IsBurn,
        _ => OvenMachineState.IsWork,
    };

    void ReadyOven()
    {
        TMP_Plate.IsFreshProduct = true;
        TmpPlateDbAniCtrl = TMP_Plate.Get<FoodMakeMachineDBAniCtrl>()!;
        MakingOven.ctrProduct = false;
        // The run reports back through Steamed and Burn. With IdleWhenDone off, a finished batch
        // keeps the oven occupied until Take is called.
        steaming = NewRun(oven, Steamed);
        (steaming.IdleWhenDone, steaming.IfNoTime, steaming.Burned) = (false, NoTime.Block, Burn);
        steaming.BurnTime = BurnSeconds(oven);
        var dial = ClockOf(MakingOven.Object, Row(nameof(MakingOven)).look, oven)!;
        // The list is read at the moment of the shake, so the lambda reaches whichever batch was
        // put in last.
        dial.Shaken = () => inOven.ForEach(food => food.ShakeProductSprite(true));
        steaming.Dial = dial;
        MotionOf(MakingOven.Object)?.Tells = OvenShows;
    }

    // The door stays open until the basket is in.
    MachineMotion.Stage OvenShows() => OvenMachineIsWorkState switch
    {
        OvenMachineState.IsWork when PlateCanPutIn => MachineMotion.Stage.Working,
        OvenMachineState.IsDone => MachineMotion.Stage.Done,
        OvenMachineState.IsBurn => MachineMotion.Stage.Burnt,
        _ => MachineMotion.Stage.Idle,
    };

    // The board

    bool Accepts(int food) =>
        PlateCanPutIn && (food is changFen or shaoMai ? TMP_Plate.IsEmpty() : TMP_Plate.FreshIngredientList is [var wrapper] && food == wrapper + 1);

    /// <summary>
    /// The tap animation plays even when the food is refused. Accepts wants an empty board for 1 or
    /// 4, and for a filling the wrapper numbered just below it: [1] takes 2, [4] takes 5, and a
    /// board with both takes nothing more.
    /// </summary>
    public void PutFreshIngredientToTmpPlate(int ID)
    {
        PlayTapAnimation(SlotFor(ID));
        if (Accepts(ID))
            LayFresh(ID, SpotAt(nameof(TMP_Plate), 1));
    }

    /// <summary>
    /// Param 0 stands for the board and 1 for the oven. A tap that doesn't fit the oven's state is
    /// ignored, so a new batch can't push out one that is still inside.
    /// </summary>
    public void ChangFenShaoMaiPlateOnClick(DmTouchData TouchData)
    {
        if (TouchData.Param == 0 && OvenMachineIsWorkState == OvenMachineState.IsEmpty)
            PutTmpPlateFreshIntoOvenMachie();
        else if (TouchData.Param == 1 && OvenMachineIsWorkState == OvenMachineState.IsDone)
            PutFoodFromOvenInToSteamer(TmpProductIsChangFen);
    }

    public void PutTmpPlateFreshIntoOvenMachie()
    {
        // Has to be read before ResetFreshProductInfo clears the board. It is written even if the
        // recipe turns out not to be whole, which harms no batch as long as the oven is empty, as
        // the tap handler demands.
        TmpProductIsChangFen = TMP_Plate.HaveFreshIngredient(changFen);
        if (!IsWholeRecipe(TMP_Plate) || !CookFreshProductToRealProduct(TMP_Plate, MakingOven))
            return;
        TMP_Plate.ResetFreshProductInfo(true);
        Arrange(MakingOven);
        var basket = MakingOven.GetIngredientGroup()!;
        inOven.Clear();
        basket.AllBelow(inOven, hidden: true);
        (basket.Shown, basket.LocalScale) = (false, new(sizeInOven));
        Run(Wrap(basket));
        MakeChangFenShaoMaiInOver(TmpProductIsChangFen);
    }

    IEnumerator<Wait> Wrap(SceneObject basket)
    {
        PlateCanPutIn = false;
        TmpPlateDbAniCtrl.PlayDbAni(TmpProductIsChangFen ? "changfen" + PlayerRuntimeData.PlayerIngredientLevel(LevelRegion, changFen + 1) : "shaomai", 1);
        Sound("wrap");
        // Time counts just in frames where the level is running, so a pause stretches the wrap.
        // With the prop in use the loop ends at its next check, or isn't entered at all.
        for (var passed = 0f; passed < TmpPlateDbAnimTime && !PropManager.IsUseCutDownCookTime;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                passed += Clock.Delta;
        }
        PlateCanPutIn = true;
        TmpPlateDbAniCtrl.ForceStopDbAni();
        // The basket was hidden when it went in, and may be gone by the time the wrap ends.
        basket.Live()?.Shown = true;
    }

    // The oven

    public void MakeChangFenShaoMaiInOver(bool isChangFen)
    {
        TmpProductIsChangFen = isChangFen;
        MakingOven.Working = true;
        Run(steaming.Go());
    }

    void Steamed()
    {
        MakingOven.Working = false;
        if (!PropManager.IsUseCutDownCookTime)
            VoiceManager.PlayFoodComplete(true);
    }

    /// <summary>
    /// Ends the shaking that the dial started before the burnt look is set. The last product in
    /// inOven gets a tint instead of a picture, so the list must not be empty here.
    /// </summary>
    void Burn()
    {
        foreach (var food in inOven)
        {
            food.ShakeProductSprite(false);
            food.IsCanBurn = true;
        }
        VoiceManager.PlayMealBurnt(true);
        MakingOven.SetAllProductOnBurn();
        inOven[^1].Get<SceneSprite>()?.Tint = BurnPlateColor;   // the filling has no burnt picture
    }

    /// <summary>
    /// Food may be thrown from the oven just when it is burnt; other places are not restricted
    /// here.
    /// </summary>
    protected override bool MayThrow(Spot from) => Food(from) != MakingOven || OvenMachineIsWorkState == OvenMachineState.IsBurn;

    /// <summary>
    /// The dish number is read first, because the product it comes from is destroyed before the
    /// baskets are filled. One batch yields a portion for each free basket: with three free, three
    /// are cooked. With none free, the oven is emptied all the same. Sorting comes last, as it
    /// works on the pictures of the new food.
    /// </summary>
    public void PutFoodFromOvenInToSteamer(bool isChangFen)
    {
        var (dish, stack) = (MakingOven.GetIngredientGroupID(), Stack(isChangFen));
        steaming.Take();
        MakingOven.DestroyCurrentProduct(false);
        foreach (var basket in stack.GetWhichPlateCanAddProduct())
        {
            ProductManager.CookFreshFood(dish, basket);
            PlayElasticAnimation(basket.Get<DmProductContainer>()!.GetIngredientGroup());
        }
        stack.ChangePlateProductSpriteOrder();
        VoiceManager.PlayPutBreadSound(true);
    }
}
