using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The curry palace: curry leaves dirty pots that want scrubbing, and sweets lie on platters that are filled again when they are empty.</summary>
public class CurryRiceGameLogicManager : ListKitchen
{
    const int curry = 2, jalebi = 10;
    const int stoves = 12;   // device
    const int scrubFirst = 2830, jalebiFirst = 2833;   // hints

    public CurryRicePotBrush[] curryRicePotBrushes = [];
    public ClipPlayer[] potAni = [];   // the fires below the curry pots
    public List<CurryRiceMultiplePlateManager> indianDessertPlattertMultiCtrl = [];   // those that the player has
    public SceneObject? ricePotImg;   // lid of the empty rice pot

    PlaceRow Pots => Row("1.pans");
    PlaceRow DessertPlate => Row("3.plates");
    IEnumerable<Spot> Platters => File.Rows.Where(row => row.Kind == PlaceKind.stock).Select(row => new Spot(row, 0)).Where(Has);

    // Each stove has its pot and its brush.
    protected override int Count(PlaceRow row, int level) => base.Count(row, row == Pots || row.name == nameof(curryRicePotBrushes) ? Level(stoves) : level);

    protected override void Ready()
    {
        ricePotImg = MotionOf(At(new(Row("RicePot"), 0)))?.Child("Lid");
        potAni = [.. curryRicePotBrushes.Select(brush => brush.Child("Fire")!.Get<ClipPlayer>()!)];
        var fire = "start" + Math.Max(1, PlayerRuntimeData.PlayerIngredientLevel(LevelRegion, curry));
        foreach (var player in potAni)
            player.Play(fire);
        foreach (var platter in Platters)
        {
            indianDessertPlattertMultiCtrl.Add(new(StockAt(platter), At(platter)));
            indianDessertPlattertMultiCtrl[^1].AddProduct();
        }
    }

    // Rice and curry

    public void ClickCurryRicePot(DmTouchData touchData) => Send(Find(touchData));

    /// <summary>Hands on the curry, or scrubs the empty pot.</summary>
    public void ClickCurryMeatPot(DmTouchData touchData)
    {
        var pot = Find(touchData);
        if (!Food(pot)!.IsEmpty())
            Send(pot);
        else if (Clean(pot.Index))
            Answer(touchData);
    }

    // Who empties a pot and scrubs it at once taps twice.
    public override void DeviceContainerTouch(DmTouchData touchData)
    {
        if (Find(touchData) is var pot && pot.Row == Pots && Has(pot) && Food(pot)!.IsEmpty())
            ClickCurryMeatPot(touchData);
        else
            base.DeviceContainerTouch(touchData);
    }

    protected override bool Takes(Spot to, int food) => to.Row != Pots || curryRicePotBrushes[to.Index].PotCouldUse();

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row != Pots)
            return;
        var brush = curryRicePotBrushes[from.Index];
        brush.UseOnce();
        brush.CheckNeedClean();
        potAni[from.Index].Object.Shown = brush.PotCouldUse();
    }

    public override void SlotTouch(DmTouchData touchData)
    {
        base.SlotTouch(touchData);
        if (touchData.annexParam == curry && Walk(Pots).FirstOrDefault(IsDirty, Spot.None) is { IsNone: false } dirty)
            Hint(scrubFirst, At(dirty), why: TriggerType.NeedToCleanThePan);
    }

    bool IsDirty(Spot pot) => curryRicePotBrushes[pot.Index].IsHaveStains();

    /// <summary>The wash tub: scrubs the first pot that wants it.</summary>
    public override void DeviceTouch(DmTouchData touchData)
    {
        Answer(touchData);
        foreach (var pot in Walk(Pots))
            if (Clean(pot.Index))
                return;
    }

    bool Clean(int pot) => curryRicePotBrushes[pot].IsHaveStains() && curryRicePotBrushes[pot].CleanPot(potAni[pot].Object);

    // Sweets

    public void ClickGulabJamun(DmTouchData touchData) => Send(Find(touchData));

    public void ClickDessertSlot(DmTouchData touchData) => Send(Find(touchData));

    protected override void Refused(Spot from, int food)
    {
        if (from.Row.Kind == PlaceKind.stock && food != jalebi && Lying(new(DessertPlate, 0)).Count == 0)
            Hint(jalebiFirst, Platters.Where(platter => platter.Row.FoodOf(0) == jalebi).Select(At).FirstOrDefault());
    }

    // What the bot sees

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        foreach (var pot in Walk(Pots))
            if (IsDirty(pot))
                yield return new(At(pot));
    }
}
