using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// Plates and cups go to the guests; cups are filled again.
public abstract partial class Kitchen
{
    protected bool Serve(Spot from)
    {
        var row = from.Row;
        if (File.Form.PlateSquashes && row.Kind == PlaceKind.plate)
            PlayElasticAnimation(At(from));
        var tapped = from;
        if (row.serve != "tapped")
            from = (row.serve == "last" ? Walk(row).Reverse() : Walk(row)).FirstOrDefault(IsReady, Spot.None);
        if (from.IsNone || !IsReady(from))
        {
            isSilent = row.Kind == PlaceKind.cup && Food(tapped) is { Working: true };   // it is being filled
            return false;
        }

        var isTaken = HandOver(from, byProp: false);
        if (row.sound == "always" || (row.sound == "refused" && !isTaken))
            VoiceManager.PlayPutBreadSound(true);
        if (!isTaken)
        {
            Refused(from, 0);
            TellIfUnwanted(from);
        }
        return isTaken;
    }

    // Guests wait for a dish from such a plate, none is free, and nothing that is added makes this one what they ordered.
    void TellIfUnwanted(Spot plate)
    {
        if (plate.Row.Kind != PlaceKind.plate || !KitchenFile.TakesDoubleTaps(plate.Row) || Food(plate)?.GetIngredientFoodList() is not { Count: > 0 } lying
            || Walk(plate.Row).Any(other => Food(other)!.IsEmpty()))
            return;
        var (menu, pantry) = (CDManager.Data<DishInfoTable>(), CDManager.Data<IngredientInfoTable>());
        var wanted = CusManager.CurOnSeatCustomer.SelectMany(guest => guest.DemandList).Where(demand => !demand.IsOK)
            .Select(demand => menu.GetIngredients(demand.DemandProductID) ?? [])
            .Where(foods => foods.Exists(food => pantry.GetDishGroup(food) == pantry.GetDishGroup(lying[0]))).ToList();
        if (wanted.Count > 0 && !wanted.Exists(foods => lying.TrueForAll(foods.Contains)))
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.WrongIngredients, 1, At(plate));
    }

    bool IsReady(Spot spot) => Food(spot) is { Working: false } place && !place.IsEmpty() && !place.ProductIsBurned();

    /// <summary>Offers what lies on a place. False when no guest took it.</summary>
    protected bool HandOver(Spot from, bool byProp)
    {
        var place = Food(from)!;
        var dish = place.GetIngredientGroupID();
        SceneObject? taken = null;
        AfterPassedCustomer(place, ref taken, byProp, null, -1, true);
        if (taken is null)
            return false;
        if (from.Row.counts)
            offerDishCount++;
        Emptied(from, dish, Left.Served);
        Refill(from);
        return true;
    }

    /// <summary>Builds a dish on a place and offers it at once; takes it back if nobody wants it.</summary>
    protected bool Offer(Spot at, params int[] foods)
    {
        if (Food(at) is not { } place || !place.IsEmpty())
            return false;
        foreach (var food in foods)
            MakeRestaurantProduct(At(at), food, false, false, false, false);
        if (HandOver(at, byProp: false))
            return true;
        place.DestroyCurrentProduct(false);
        return false;
    }

    public override void AutoServer()
    {
        for (var turn = 1; turn <= File.Rows.Count; turn++)
            foreach (var row in File.Rows)
                if (row.auto == turn)
                    OfferAll(row);
    }

    // Asked in every frame while the prop is on. It does not wait for a drink to be poured, but for a dish that is served from its fire.
    void OfferAll(PlaceRow row)
    {
        for (var spot = new Spot(row, 0); spot.Index < row.Points.Length; spot = spot with { Index = spot.Index + 1 })
            if (Has(spot) && (row.Kind == PlaceKind.cup || IsReady(spot)) && Food(spot) is { } place && !place.IsEmpty() && CheckCanServeToCustomer(place))
                HandOver(spot, byProp: true);
    }

    // Drinks

    protected List<SceneObject?> LastPour { get; private set; } = [];

    /// <summary>Fills the empty cups, unless their machine is busy.</summary>
    public virtual void DrinkMachineAutoWork()
    {
        foreach (var row in File.Rows)
            if (row.fills != 0 && row.pour != "self" && FillsAtStart(row) && BottleOf(row) is not { isWorking: true })
                FillCups(row);
    }

    protected virtual bool FillsAtStart(PlaceRow cups) => true;

    /// <summary>What pours for a row: it stands on the first cup, or on a machine of the same device.</summary>
    protected ProductInTurnMachineManager? BottleOf(PlaceRow cups) =>
        File.Rows.Where(row => row == cups || (row.Kind == PlaceKind.prop && row.device == cups.device)).SelectMany(Places)
            .Select(place => place.Get<ProductInTurnMachineManager>()).FirstOrDefault(bottle => bottle is not null);

    void FillCups(PlaceRow row)
    {
        var filled = LastPour = [.. Walk(row).Select(cup => FillCup(cup) ? At(cup) : null)];
        if (row.pour == "turn")
            BottleOf(row)?.PlayPourWaterInTurnAni(filled);
        else if (row.pour == "connect")
            BottleOf(row)?.PlayPlayWaterConnectionInTurnAni(filled);
    }

    /// <summary>A cup was emptied.</summary>
    protected virtual void Refill(Spot cup)
    {
        if (At(cup).Get<DmDevice>() is { HideImgOnWork: true } device)
            device.ShowDevImg();
        if (cup.Row.fills == 0 || cup.Row.pour == "self" || !FillCup(cup))
            return;
        if (cup.Row.pour == "turn")
            BottleOf(cup.Row)?.PlayPourWaterInTurnAni(cup.Index);
        else if (cup.Row.pour == "connect")
            BottleOf(cup.Row)?.PlayPlaySingleWaterConnectionInAni(cup.Index);
    }

    // A cup with a machine of its own gets the drink when that is through.
    bool FillCup(Spot cup)
    {
        if (!Food(cup)!.IsEmpty())
            return false;
        if (cup.Row.pour != "each" || At(cup).Get<BaseProductManager>() is not { } machine)
            return Lay(cup.Row.fills, cup);
        Run(WhenIdle(machine, () => machine.AddSlotToTarget(() => Lay(cup.Row.fills, cup))));
        return true;
    }

    // Not before the next frame: a machine reads its time in its first.
    static IEnumerator<Wait> WhenIdle(BaseProductManager machine, Action then)
    {
        do
            yield return Wait.Frame;
        while (!machine.IsIdle());
        then();
    }
}
