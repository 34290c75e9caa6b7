using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The breakfast patio: chorizo is cut over the eggs, churros and buns wait on racks that are filled only when they are empty, and one
/// round of toast dresses the rolls of all three boards.
/// </summary>
public class MexicoBreakfastGameLogicManager : SlotKitchen
{
    const int chorizo = 2, churros = 6, buns = 7, bread = 8, cream = 13;
    const int hearth = 2, knives = 3, boards = 10;   // devices
    const int rollsOnBoard = 3;
    const int putFirst = 4082, wantsCream = 4083;   // hints

    DishClip[] cutting = [];

    PlaceRow Pans => Row("1.pans");
    PlaceRow Plates => Row("1.plates");
    PlaceRow Rolls => Row("3.plates");

    // Set-up

    // The hearth tells how many pans there are.
    protected override int Count(PlaceRow row, int level) => base.Count(row, row == Pans ? Level(hearth) : level);

    public override void SetupDevice()
    {
        base.SetupDevice();
        foreach (var (index, roll) in Places(Rolls).Index())
            roll.Shown &= index % rollsOnBoard < Level(boards);
    }

    protected override void Ready() => cutting = [.. Places(Plates).Select(plate => plate.Child("Cutting")!.Get<DishClip>()!)];

    // Eggs

    public void TouchFryingPan(DmTouchData touchData) => Send(Find(touchData));

    public void TouchMeat(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(Plates, chorizo) is { IsNone: false } plate)
            cutting[plate.Index].Play($"Bwork_{Math.Max(1, Level(knives))}", () => Lay(chorizo, plate));
    }

    bool IsCutOver(Spot spot) => spot.Row == Plates && cutting[spot.Index].IsBusy;

    protected override bool Takes(Spot to, int food) => !IsCutOver(to);

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Plates)
            cutting[from.Index].Stop();
    }

    // Churros and buns

    public void TouchSugarDevice(DmTouchData touchData)
    {
        var machine = Find(touchData);
        Answer(touchData);
        if (!IsRackEmpty(machine.Row))
            return;
        if (CheckSugarTutorial())
            Hint(putFirst, SlotFor(machine.Row.name == "churroPot" ? churros : buns), why: TriggerType.RemindToPutIngredient);
        else
            Send(machine);
    }

    bool IsRackEmpty(PlaceRow machine) => Walk(Row(machine.to)).All(place => Food(place)!.IsEmpty());

    /// <summary>Nothing sweet is left, and none is being made.</summary>
    public bool CheckSugarTutorial() => SugarMachines.All(IsRackEmpty) && CheckAllSugarDeviceIsEmpty();

    public bool CheckAllSugarDeviceIsEmpty() => SugarMachines.SelectMany(Walk).All(place => Food(place)!.IsEmpty());

    PlaceRow[] SugarMachines => [Row("churroPot"), Row("bunStone")];

    // Rolls

    /// <summary>The toast goes onto every board that has room; full boards leave it in the toaster.</summary>
    public void TouchToaster(DmTouchData touchData)
    {
        Answer(touchData);
        var toaster = Find(touchData);
        if (!LooksReady(toaster) || !Walk(Rolls).Any(IsFree))
            return;
        foreach (var roll in Walk(Rolls).Where(IsFree))
            UpdateBreadNum(roll);
        Food(toaster)!.DestroyCurrentProduct(false);
    }

    void UpdateBreadNum(Spot roll)
    {
        foreach (var food in (int[])[bread, Rolls.FoodOf(roll.Index)])
            MakeRestaurantProduct(At(roll), food, true, false, false, true);
        PlayElasticAnimation(Food(roll)!.GetIngredientGroup());
    }

    bool IsFree(Spot roll) => Food(roll)!.IsEmpty();

    /// <summary>Any place of a board serves its first roll.</summary>
    public void PassBread(DmTouchData touchData)
    {
        var kind = Rolls.FoodOf(Find(touchData).Index);
        if (Walk(Rolls).FirstOrDefault(roll => Rolls.FoodOf(roll.Index) == kind && !IsFree(roll), Spot.None) is { IsNone: false } first)
            Serve(first);
    }

    bool IsCreamWanted => CusManager.CurOnSeatCustomer.Exists(guest => guest.DemandList.Exists(demand => !demand.IsOK && KitchenFile.FoodsOf(demand.DemandProductID).Contains(cream)));

    // Chocolate that nobody takes may want cream.
    protected override void Refused(Spot from, int food)
    {
        if (from.Row.Kind == PlaceKind.cup && Lying(from).Count == 1 && IsCreamWanted && SlotFor(cream) is { } box)
            Hint(wantsCream, box);
    }

    // What the bot sees

    public override bool LooksReady(Spot spot) => base.LooksReady(spot) && (spot.Row.@do != nameof(TouchSugarDevice) || IsRackEmpty(spot.Row));

    public override bool LooksFree(Spot spot, int food) => spot.Row == Rolls ? IsFree(spot) : base.LooksFree(spot, food);
}
