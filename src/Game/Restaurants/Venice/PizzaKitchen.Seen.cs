/*
 * Answers what can be seen, used or urgently done in the pizza kitchen, leaving rows it doesn't
 * know to the base class. A mouth and a peel with the same index share one container and one
 * control, and HoldsPizza decides which of them shows the pizza. StateOf builds on that, and the
 * Looks methods build on StateOf.
 */
using static Tobrellan.Game.PizzaCookedPlateCtrl;

namespace Tobrellan.Game;

// A pizza is seen in the mouth of the oven while its peel is inside, and on the peel after that.
public abstract partial class PizzaKitchen
{
    bool IsOven(Spot spot) => spot.Row == Mouths || spot.Row == Peels;

    /// <summary>
    /// Inside, the comparison is true for the mouth and false for the peel; once the peel is out it
    /// is the reverse.
    /// </summary>
    bool HoldsPizza(Spot spot) => !CookPizzaPlates[spot.Index].IsEmpty() && CookPizzaCtrls[spot.Index].IsInTheOven == (spot.Row == Mouths);

    PizzCookState StateOf(Spot spot) => HoldsPizza(spot) ? CookPizzaCtrls[spot.Index].pizzCookState : PizzCookState.none;

    /// <summary>
    /// While baking, the container still holds raw ingredients, so those are listed; later states
    /// list the finished product on the peel.
    /// </summary>
    public override List<int> SeenIn(Spot spot) => !IsOven(spot) ? base.SeenIn(spot) : StateOf(spot) switch
    {
        PizzCookState.none => [],
        PizzCookState.isCooking => [.. CookPizzaPlates[spot.Index].GetFreshProductIDList()],
        _ => Lying(new(Peels, spot.Index)),
    };

    public override bool LooksReady(Spot spot) => IsOven(spot) ? StateOf(spot) is PizzCookState.isBurning or PizzCookState.isWaiting : base.LooksReady(spot);

    public override bool LooksSpoilt(Spot spot) => IsOven(spot) ? StateOf(spot) == PizzCookState.isBurned : base.LooksSpoilt(spot);

    public override bool LooksFree(Spot spot, int food)
    {
        // An empty pan takes dough alone, and no ingredient goes in twice: ham needs dough there
        // and no ham yet.
        if (spot.Row == Pans)
            return !Food(spot)!.HaveFreshIngredient(food) && (food == dough || Food(spot)!.HaveFreshIngredient(dough));
        if (spot.Row == Mouths)
            return CookPizzaPlates[spot.Index].IsEmpty();
        return spot.Row == Peels ? !HoldsPizza(spot) : base.LooksFree(spot, food);
    }

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        foreach (var mouth in Walk(Mouths).Where(mouth => CookPizzaCtrls[mouth.Index].IsBrowning))
            yield return new(At(mouth), IsUrgent: true);
        // One request for wood is enough for all mouths, and it is made only if a pizza is baking
        // below full rate.
        if (Walk(Mouths).Any(mouth => StateOf(mouth) == PizzCookState.isCooking && CookPizzaCtrls[mouth.Index].CookRate < 1))
            yield return new(FireWood, IsUrgent: true);
    }
}
