using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Which place takes a food.
public abstract partial class Kitchen
{
    readonly HashSet<Spot> reserved = [];

    static int MostOf(Fill fill) => fill == Fill.One ? 1 : int.MaxValue;

    /// <summary>Lays food on the first place that takes it, or on all. Answers how many did.</summary>
    /// <param name="counts">As a used ingredient.</param>
    /// <param name="flashes">In a pan, under the cook-time prop.</param>
    protected int Lay(int food, PlaceRow to, Fill fill = Fill.One, bool counts = true, bool flashes = true) => Lay([food], to, MostOf(fill), counts, flashes);

    /// <summary>Lays food on just this place, which may be reserved for it.</summary>
    protected bool Lay(int food, Spot to)
    {
        reserved.Remove(to);
        return Has(to) && CanTake(to, food) && Put(to, food, counts: true, flashes: true);
    }

    /// <summary>Lays foods that only come together.</summary>
    protected int Lay(int[] foods, PlaceRow to, Fill fill = Fill.One) => Lay([.. foods], to, MostOf(fill), counts: true, flashes: true);

    // The first food finds the place; the others go along.
    int Lay(List<int> foods, PlaceRow to, int most, bool counts, bool flashes)
    {
        if (to.Kind == PlaceKind.stock)
            return AddPortions(foods[0], to, most);
        var laid = 0;
        foreach (var spot in Walk(to))
        {
            if (EndsWalk(spot, foods[0]))
                break;
            if (!CanTake(spot, foods[0]) || !Put(spot, foods[0], counts, flashes))
                continue;
            foreach (var food in foods[1..])
                Put(spot, food, counts, flashes);
            if (++laid == most)
                break;
        }
        return laid;
    }

    bool EndsWalk(Spot spot, int food) =>
        File.Form.LeastEndsWalk && Food(spot) is { Working: false } && Lying(spot) is { Count: > 0 } lying && lying.Count < File.FoodOf(food)?.least && MayBecomeDish(spot, food);

    /// <summary>Whether some place of a row would take a food now.</summary>
    protected bool HasRoom(PlaceRow row, int food) => Walk(row).Any(spot => CanTake(spot, food));

    bool CanTake(Spot spot, int food)
    {
        if (reserved.Contains(spot) || (spot.Row.holds.Count > 0 && spot.Row.FoodOf(spot.Index) != food && Lying(spot).Count == 0))
            return false;
        if (spot.Row.Kind == PlaceKind.stock)
            return !StockAt(spot).IsFull && Takes(spot, food);
        if (Food(spot) is not { Working: false } place || place.ProductIsBurned() || File.FoodOf(food) is not { } row)
            return false;
        var fits = spot.Row.Kind == PlaceKind.pan
            ? (row.turns ? place.ProductNeedChangeSide && !Lying(spot).Contains(food) : place.IsEmpty())
            : File.Fits(row, food, Lying(spot), File.Form.AsksDishRow ? DishRowOn(place) : null) && MayBecomeDish(spot, food);
        return fits && Takes(spot, food);
    }

    static List<int> DishRowOn(DmProductContainer place) => place.GetIngredientGroupID() is not 0 and var dish ? KitchenFile.FoodsOf(dish) : [];

    bool MayBecomeDish(Spot spot, int food) =>
        File.Form.AsksDishRow || Food(spot)!.IsEmpty() || food == spot.Row.fills
        || ProductManager.CouldAddSlot(spot.Row.Line, FoodId(food), Food(spot)!.GetIngredientFoodList()!);

    protected int FoodId(int food) => CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(LevelRegion, food);

    bool Put(Spot spot, int food, bool counts, bool flashes)
    {
        var place = Food(spot)!;
        var cooks = spot.Row.Kind == PlaceKind.pan || food == spot.Row.fills;
        var turns = place.ProductNeedChangeSide;
        var panLook = cooks || ProductManager.checkUseingMulityList(place.GetIngredientFoodList(), place);
        if (!MakeRestaurantProduct(At(spot), food, counts, flashes && cooks && PropManager.IsUseCutDownCookTime, panLook, Squashes(spot, food)))
            return false;
        if (turns)
            Turn(spot);
        else if (spot.Row.Kind == PlaceKind.pan)
            Sizzle(spot.Row);
        if (place.IngredientGroup.Live() is { } plate)   // a guest may have it already
            Jump(plate);
        NoteLaid(spot, food);
        Laid(spot, food);
        return true;
    }

    /// <summary>Moves all that lies on a place to an empty one, as it is.</summary>
    protected void Carry(Spot from, Spot to)
    {
        foreach (var food in Lying(from).Order())
            MakeRestaurantProduct(At(to), food, true, to.Row.Kind == PlaceKind.pan && PropManager.IsUseCutDownCookTime, false, false);
        PlayElasticAnimation(Food(to)!.GetIngredientGroup());
        Food(from)!.DestroyCurrentProduct(false);
    }

    /// <summary>For a face's own books; <see cref="Laid"/> stays free for the kitchen.</summary>
    private protected virtual void NoteLaid(Spot to, int food) { }

    /// <summary>An empty place, taken until food is laid on that spot or its maker gives up.</summary>
    protected Spot Reserve(PlaceRow to)
    {
        foreach (var spot in Walk(to))
            if (Food(spot)?.IsEmpty() == true && reserved.Add(spot))
                return spot;
        return Spot.None;
    }

    protected void Release(Spot spot) => reserved.Remove(spot);
}
