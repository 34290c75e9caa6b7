/*
 * Runs three stations on top of the base kitchen's laying and serving. An octopus from the tray
 * stands in a pan as a scene object only, and is laid on a plate together with the side dish fried
 * in that pan. A tapped fish starts one cutting run, whose end spreads the fillet over the plates.
 * Ice is laid on a waffle only when its pouring clip ends, and until then a tag keeps the waffle
 * from being filled or thrown away.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The terrace on the Han river: an octopus lies in its pan until a side dish is fried with it, one cut fills every plate of that fish,
/// and soft ice is piped into fish waffles.
/// </summary>
public class HanjiangRiversideRestaurantGameLogicManager : ListKitchen
{
    const int octopus = 1, firstFish = 4, mango = 8, kinds = 3;
    const int waffleLine = 3;
    const int wantsMango = 4182;   // hint
    const int trayLesson = 4172;   // a step that begins with one boiled octopus

    public SceneObject[] OctopusInPotList = [];   // in each pan, until something is fried with it
    /// <summary>
    /// -1 means none. TouchOctopusSideDish sets the food, and ClickFryPot or Emptied puts -1 back
    /// when the pan is cleared.
    /// </summary>
    public int[] fryPotType = [-1, -1, -1];   // the side dish in each pan
    public DishClip[] IceAnisCtr = [];   // over each waffle
    public bool[] addTaiyakiTag = [true, true, true];   // waffles that no ice is piped into
    public SceneObject Knife = null!;

    /// <summary>
    /// 0 while no ice is being piped. It changes together with addTaiyakiTag, so a stand has either
    /// 0 and true, or an ice and false.
    /// </summary>
    readonly int[] piped = new int[3];   // the ice of each
    SceneObject fish = null!;
    TimedRun cutting = null!;
    int cut;   // the fish on the board

    PlaceRow Pans => Row("1.pans");
    PlaceRow Waffles => Row("3.plates");
    Spot Tray => new(Row("OctopusTray"), 0);

    protected override void Ready()
    {
        OctopusInPotList = [.. Places(Pans).Select(pan => pan.Child("Octopus")!)];
        IceAnisCtr = [.. Places(Waffles).Select(stand => stand.Child("Pouring")!.Get<DishClip>()!)];
        var board = new Spot(Row("Board"), 0);
        (Knife, fish) = (At(board).Child("Cutting/Knife")!, At(board).Child("Cutting/Fish")!);
        cutting = NewRun(board.Row.device, SpreadFish);
        cutting.Dial = ClockOf(At(board), board.Row.look, board.Row.device);
        cutting.Flashed = () => Flashes.Play(At(board).Child("FlashPot"));
    }

    public override void SpecialProcessing()
    {
        base.SpecialProcessing();
        if (BeginnerGuideManager.IsTutorialOpening && CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID) && BeginnerGuideManager.Instance.CurrentID == trayLesson)
            StockAt(Tray).Add();
    }

    public override void OnFrame()
    {
        base.OnFrame();
        fish.Get<ClipPlayer>()!.Speed = GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? 1 : 0;
    }

    // Octopus

    public void TouchOctopusBoiling(DmTouchData touchData) => Send(Find(touchData));

    public void TouchOctopusPlat()
    {
        // A pan is looked for before Take, so a tap with nowhere to land costs no portion.
        if (StockAt(Tray).IsEmpty || Landing(Pans, octopus) is not { IsNone: false } pan)
            return;
        StockAt(Tray).Take();
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(At(Tray));
        OctopusInPotList[pan.Index].Shown = true;
        PlayElasticAnimation(OctopusInPotList[pan.Index]);
    }

    public void TouchOctopusSideDish(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(Pans, touchData.annexParam) is not { IsNone: false } pan)
            return;
        OctopusInPotList[pan.Index].Shown = false;
        fryPotType[pan.Index] = touchData.annexParam;
        Lay(touchData.annexParam, pan);
    }

    public void ClickFryPot(DmTouchData touchData)
    {
        var pan = Find(touchData);
        // Lay returns 0 when no plate took the pair, and the pan then keeps its food for a later
        // tap. With fryPotType at 2 the plate is given [1, 2].
        if (!Food(pan)!.CouldTakeSlot() || Lay([octopus, fryPotType[pan.Index]], Row("1.plates")) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        fryPotType[pan.Index] = -1;
        Food(pan)!.DestroyCurrentProduct(false);
    }

    // Sashimi

    public void TouchSashimiSlot(DmTouchData touchData)
    {
        Answer(touchData);
        // Landing only asks whether some plate would take this fish. The plates are filled by
        // SpreadFish when the run ends, so cut must keep the kind until then.
        if (Landing(Row("2.plates"), touchData.annexParam).IsNone)
            return;
        cut = touchData.annexParam;
        ShowFish(true);
        Sound("slicing");
        Run(cutting.Go());
    }

    void ShowFish(bool shown)
    {
        Knife.Shown = !shown;
        fish.Shown = shown;
        for (var kind = firstFish; kind < firstFish + kinds; kind++)
            fish.Child("Fillet" + kind)!.Shown = kind == cut;
    }

    void SpreadFish()
    {
        ShowFish(false);
        Lay(cut, Row("2.plates"), Fill.All);
        VoiceManager.PlayPutBreadSound(true);
    }

    // Fish waffles

    public void ClickTaiyakiMachine(DmTouchData touchData) => Send(Find(touchData));

    /// <summary>One waffle at a time for each kind of ice.</summary>
    public void TouchIce(DmTouchData touchData)
    {
        Answer(touchData);
        var ice = touchData.annexParam;
        // A second tap on an ice that is still being piped is dropped, while another kind may
        // start on a different stand.
        if (piped.Contains(ice) || Landing(Waffles, ice) is not { IsNone: false } stand)
            return;
        (piped[stand.Index], addTaiyakiTag[stand.Index]) = (ice, false);
        Sound("piping");
        IceAnisCtr[stand.Index].Play("work" + ice, () =>
        {
            // Takes refuses the stand while its tag is false, so the tag is restored before the
            // ice is laid.
            StopPiping(stand);
            Lay(ice, stand);
        });
    }

    public void TouchMango(DmTouchData touchData)
    {
        Answer(touchData);
        Lay(mango, Waffles);
    }

    void StopPiping(Spot stand) => (piped[stand.Index], addTaiyakiTag[stand.Index]) = (0, true);

    protected override bool Takes(Spot to, int food) => to.Row != Waffles || addTaiyakiTag[to.Index];

    protected override bool MayThrow(Spot from) => from.Row != Waffles || addTaiyakiTag[from.Index];

    // The ice of a waffle that has left is lost with it.
    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Pans)
            fryPotType[from.Index] = -1;
        if (from.Row != Waffles)
            return;
        IceAnisCtr[from.Index].Stop();
        // Without this reset the ice would stay in piped, and TouchIce would go on refusing it.
        StopPiping(from);
    }

    protected override void Refused(Spot from, int food)
    {
        if (from.Row != Waffles || Lying(from) is not { Count: 2 } lying)
            return;
        // Mango is hinted at only if the dish found for it also contains both foods on the waffle,
        // since otherwise mango would not lead to that dish.
        if (CusManager.GetProductIDPlayerTouchBySatisfaction(FoodId(mango), waffleLine) is > 0 and var dish && lying.TrueForAll(KitchenFile.FoodsOf(dish).Contains))
            Hint(wantsMango, SlotFor(mango));
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) =>
        spot.Row != Pans ? base.SeenIn(spot)
        : OctopusInPotList[spot.Index].Shown ? [octopus]
        : Food(spot)!.IsEmpty() ? []
        : [octopus, .. Lying(spot)];

    /// <summary>
    /// A pan is free for octopus (1) only while it shows none, and for a side dish only while it
    /// shows one; both need an empty container. The fish plates are not free while the cutting
    /// runs, because its end will fill them.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) =>
        spot.Row == Pans ? Food(spot)!.IsEmpty() && OctopusInPotList[spot.Index].Shown == (food != octopus)
        : (spot.Row != Row("2.plates") || cutting.Now == TimedRun.State.Idle) && base.LooksFree(spot, food);
}
