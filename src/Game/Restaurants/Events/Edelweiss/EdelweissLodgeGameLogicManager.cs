namespace Tobrellan.Game;

/// <summary>A roast ham is cut on its board, a slice at each tap; ring cakes are sugared and glazed on their plates; the blender fills all free glasses.</summary>
public class EdelweissLodgeGameLogicManager : SlotKitchen
{
    const int ham = 1, cake = 7, glaze = 8, shake = 11;
    const float cutting = 0.7f, emptying = 1.2f;   // seconds

    readonly bool[] _cakeContainsState = new bool[3];   // something is done to the cake on this plate

    bool _isCutting;

    PlaceRow HamPlates => Row("1.plates");
    PlaceRow CakePlates => Row("2.plates");
    PlaceRow Glasses => Row("3.plates");
    Spot Board => new(Row("HamCutSPAni"), 0);
    Spot Blender => new(Row("3.pans"), 0);

    // Some lessons begin with a ham on the board.
    public override void SpecialProcessing()
    {
        base.SpecialProcessing();
        if (BeginnerGuideManager.IsTutorialOpening && CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID))
            StockAt(Board).Fill();
    }

    // Ham

    /// <summary>The next ham has to wait until the last slice is gone.</summary>
    public void TouchHamMachine(DmTouch.DmTouchData touchData) => Send(Find(touchData));

    public void TouchHamDevice()
    {
        if (!_isCutting && !StockAt(Board).IsEmpty && Landing(HamPlates, ham) is { IsNone: false } plate)
            Run(Cut(plate));
    }

    IEnumerator<Wait> Cut(Spot plate)
    {
        _isCutting = true;
        MotionOf(At(Board))?.Play("cut");
        Sound("carving");
        for (var passed = 0f; passed < cutting; passed += GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? Clock.Delta : 0)
            yield return Wait.Frame;
        Note(At(Board));
        if (Lay(ham, plate))
            StockAt(Board).Take();
        _isCutting = false;
    }

    protected override bool Takes(Spot to, int food) => to == Board ? StockAt(to).IsEmpty : to.Row != CakePlates || !_cakeContainsState[to.Index];

    // Cakes

    public void TouchCakeMachine(DmTouch.DmTouchData touchData) => Send(Find(touchData));

    protected override void Laid(Spot to, int food)
    {
        if (to.Row == CakePlates && food is cake or glaze)
            OnCakeAddToContainer(to, food);
    }

    void OnCakeAddToContainer(Spot plate, int food)
    {
        _cakeContainsState[plate.Index] = true;
        ToolsOver(plate).Play(food == cake ? "work1" : "work2", () => _cakeContainsState[plate.Index] = false);
    }

    DishClip ToolsOver(Spot plate) => At(plate).Child("SPAnim")!.Get<DishClip>()!;

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row != CakePlates)
            return;
        ToolsOver(from).Stop();
        _cakeContainsState[from.Index] = false;
    }

    // Milkshakes

    public void TouchBlenderSlot(DmTouch.DmTouchData touchData)
    {
        Answer(touchData);
        if (Has(Blender) && Food(Blender)!.IsEmpty() && Walk(Glasses).Any(glass => Food(glass)!.IsEmpty()) && Lay(shake, Blender))
            Run(OnBlenderMachineComplate());
    }

    /// <summary>The blender has no tap of its own: it pours as soon as it is done.</summary>
    public void TouchBlender() => PlayElasticAnimation(At(Blender));

    IEnumerator<Wait> OnBlenderMachineComplate()
    {
        var isHurried = PropManager.IsUseCutDownCookTime;
        do
            yield return Wait.Frame;
        while (Food(Blender)!.Working);
        Lay(shake, Glasses, Fill.All);
        VoiceManager.PlayPutBreadSound(true);
        if (isHurried)
            yield return Wait.Seconds(emptying);
        Food(Blender)!.DestroyCurrentProduct(false);
    }

    // What the bot sees

    bool IsBlenderSlot(Spot spot) => spot.Row.Kind == PlaceKind.slot && spot.Row.FoodOf(spot.Index) == shake;

    public override List<int> SeenIn(Spot spot) => spot == Blender ? [] : IsBlenderSlot(spot) && !Food(Blender)!.IsEmpty() ? [shake] : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) =>
        spot == Board ? !_isCutting && base.LooksReady(spot)
        : IsBlenderSlot(spot) ? Food(Blender)!.IsEmpty()
        : base.LooksReady(spot);
}
