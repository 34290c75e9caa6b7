/*
 * Runs a kitchen where two foods need handwork before a machine takes them: chicken is brushed
 * before it goes on a grill, and modaks are shaped before they are steamed. Each step plays a clip
 * whose end callback clears a flag, and those flags decide whether the next tap counts. Steamed
 * modaks move to multiplePlate, which Ready builds, so Ready has to run before modaks are
 * collected, served or looked up. The overrides at the end turn the same flags into answers for
 * the bot, so a change to a tap's conditions usually needs the matching change there.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The painted truck: chicken is brushed and then waits for a grill; modaks are shaped, steamed and served from the plate where they are kept.</summary>
public class FastFoodTruckGameLogicManager : ListKitchen
{
    const int chicken = 1, marinade = 5, samosas = 6, modaks = 10;
    const int grills = 2, modakPlate = 6, moulds = 7;   // devices
    const int modakDish = 6124401;

    public SceneObject brushChickenAni = null!;   // seen from the first stroke until the chicken is on a grill
    public bool isBrushing;
    public SceneObject bakingPanAni = null!;
    public bool isShaping;
    public MultiplePlateManager multiplePlate = null!;
    public SceneObject[] chickenMachineList = [];   // the coals below the grills

    ClipPlayer brushing = null!;
    ClipPlayer shaping = null!;

    PlaceRow Grills => Row("1.pans");
    PlaceRow Plates => Row("1.plates");
    Spot Steamer => new(Row("3.pans"), 0);
    Spot ModakPlace => new(Row("3.plates"), 0);

    // Set-up

    public override void SetupDevice()
    {
        base.SetupDevice();
        AniSteup();
    }

    /// <summary>
    /// Rebuilds the list from the current device level: at level 2 it holds the first two grills of
    /// the row.
    /// </summary>
    public void AniSteup() => chickenMachineList = [.. Walk(Grills).Take(Level(grills)).Select(At)];

    protected override void Ready()
    {
        brushChickenAni = At(new(Row("BrushTray"), 0)).Child("Chicken")!;
        brushing = brushChickenAni.Get<ClipPlayer>()!;
        bakingPanAni = MotionOf(At(new(Row("BakingPan"), 0)))!.Object;
        shaping = bakingPanAni.Get<ClipPlayer>()!;
        var portions = At(ModakPlace).Child("Stock")!;
        // Every child of the stock object becomes one piece. The capacity is held at 1 or more, so
        // a device entry that gives 0 portions still leaves a plate that can be filled.
        var stock = new Stock([.. Enumerable.Range(0, portions.Count).Select(index => portions[index])]) { Capacity = Math.Max(1, Portions(modakPlate, Level(modakPlate))) };
        stock.Clear();
        multiplePlate = new(stock, portions);
        DeviceList = Places(Row("BakingPan"));
    }

    public override void OnFrame()
    {
        base.OnFrame();
        // At speed 0 the clip stands still, so isBrushing is not cleared while the level is not
        // running.
        brushing.Speed = GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? 1 : 0;
    }

    public override bool CheckIsNotNeedElastic(int ingredientGourp, int slotId) => slotId == samosas;

    public bool CheckIsMulity(int slotId) => IsUseMulity(File.FoodOf(slotId)?.line ?? 0, slotId);

    // Chicken

    public void BrushChicken(DmTouchData touchData)
    {
        // The visible chicken doubles as the sign that the tray is taken. It stays visible after
        // the brushing ends, until ClickMarinade finds it a grill, so one piece at a time is
        // prepared.
        if (brushChickenAni.Shown)
            return;
        Answer(touchData);
        Sound("brush");
        isBrushing = brushChickenAni.Shown = true;
        brushing.Play("work", 1, () =>
        {
            isBrushing = false;
            brushing.Play("idle");
        });
    }

    public void ClickMarinade(DmTouchData touchData)
    {
        if (!brushChickenAni.Shown)
            return;
        Answer(touchData);
        // Lay gives back how much it placed. At 0 the chicken stays on the tray, and a later tap
        // can try again.
        if (!isBrushing && Lay(chicken, Grills) > 0)
            brushChickenAni.Shown = false;
    }

    public void ClickTandooriCoals(DmTouchData touchData)
    {
        var grill = Find(touchData);
        // The plate is filled before the grill is cleared. If no plate takes the chicken with its
        // marinade, the method returns here and the food stays on the grill.
        if (!Food(grill)!.CouldTakeSlot() || Lay([chicken, marinade], Plates) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        Food(grill)!.DestroyCurrentProduct(false);
    }

    public void ClickSamosaFryer(DmTouchData touchData) => Send(Find(touchData));

    // Modaks

    bool CanShape => !isShaping && Has(Steamer) && Food(Steamer) is { Working: false } steamer && steamer.IsEmpty();

    public void ClickModakSlot(DmTouchData touchData)
    {
        Answer(touchData);
        if (!CanShape)
            return;
        // Set before the clip starts, so a second tap fails CanShape and cannot start another
        // batch.
        isShaping = true;
        Sound("shape");
        // A work time of 4 gives speed 0.25, so the clip takes four seconds. The lower bound of 1
        // avoids a division by zero and means shaping never runs faster than one second.
        shaping.Speed = 1f / Math.Max(1, WorkSeconds(moulds));   // its clip lasts a second
        shaping.Play("work", 1, () =>
        {
            isShaping = false;
            shaping.Play("idle");
            Lay(modaks, Steamer);
        });
    }

    /// <summary>One steaming fills the whole plate.</summary>
    public void ClickModakSteamer()
    {
        // With a full plate the batch stays in the steamer. A plate that is only partly empty
        // accepts it: with 1 of 4 left, a whole batch is spent to get back to 4.
        if (!Food(Steamer)!.CouldTakeSlot() || multiplePlate.IsFull())
            return;
        multiplePlate.AddProduct();
        PlayElasticAnimation(multiplePlate.GetProductTrans());
        VoiceManager.PlayPutBreadSound(true);
        Food(Steamer)!.DestroyCurrentProduct(false);
    }

    public void ClickModakPlat()
    {
        if (multiplePlate.IsEmpty())
            return;
        // A portion leaves the plate only if Offer succeeds; the bounce plays either way.
        if (Offer(ModakPlace, modaks))
        {
            VoiceManager.PlayPutBreadSound(true);
            multiplePlate.ReduceProduct();
        }
        PlayElasticAnimation(multiplePlate.GetProductTrans());
    }

    public override void AutoServer()
    {
        base.AutoServer();
        // Serves at most one modak per call, and only if a seated guest with an open menu still
        // waits for one.
        if (!multiplePlate.IsEmpty() && IsWanted(modakDish))
            ClickModakPlat();
    }

    bool IsWanted(int dish)
    {
        foreach (var guest in CusManager.CurOnSeatCustomer)
            foreach (var demand in guest.DemandList)
                if (guest.IsShowMenu && !demand.IsOK && demand.DemandProductID == dish)
                    return true;
        return false;
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) =>
        spot == ModakPlace ? (multiplePlate.IsEmpty() ? [] : [modaks])
        : spot == File.SlotOf(chicken) ? (brushChickenAni.Shown ? [chicken] : [])
        : spot == File.SlotOf(modaks) ? (isShaping ? [modaks] : [])
        : base.SeenIn(spot);

    /// <summary>
    /// For the two food slots, ready means that a tap would start brushing or shaping; for the
    /// plate, it means there is a portion to serve.
    /// </summary>
    public override bool LooksReady(Spot spot) =>
        spot == ModakPlace ? !multiplePlate.IsEmpty()
        : spot == File.SlotOf(chicken) ? !brushChickenAni.Shown
        : spot == File.SlotOf(modaks) ? CanShape
        : base.LooksReady(spot);

    public override bool LooksFree(Spot spot, int food) => spot == ModakPlace ? !multiplePlate.IsFull() : base.LooksFree(spot, food);

    // What was brushed goes to the next free grill.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // Repeats the conditions of ClickMarinade, so the bot is not sent to the bowl for a tap
        // that would place nothing.
        if (brushChickenAni.Shown && !isBrushing && !Landing(Grills, chicken).IsNone && SlotFor(marinade) is { } bowl)
            yield return new(bowl);
    }
}
