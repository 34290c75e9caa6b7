/*
 * Tells what lies on a spot and whether it can give or take food, where the plain rows of the base
 * class do not suffice. The table and pot controllers add the gherkin, and the spot in flouring
 * marks the basin in use. Chores asks for another tap on half-flattened meat.
 */
namespace Tobrellan.Game;

// Meat on its way through the flour, and beef that waits for its gherkin.
public abstract partial class BlackForestKitchen
{
    bool IsMeatTable(Spot spot) => spot.Row.Kind == PlaceKind.slot && At(spot) == MeatTableCtrl.Object;

    /// <summary>
    /// While one basin is flouring the others do not count as free either.
    /// </summary>
    bool HasFreeBasin => flouring.IsNone && Walk(Basins).Any(basin => Food(basin)!.IsEmpty());

    public override List<int> SeenIn(Spot spot)
    {
        if (spot.Row == Basins && spot == flouring)
            return [Food(schnitzel)];
        if (spot.Row == Table)
            return RouladenTableCtrl.isHaveCuke ? [Food(roulade), Food(gherkin)] : [];
        var seen = base.SeenIn(spot);
        return spot.Row == Pots && seen.Count > 0 && RoladenPotCtrls[spot.Index].isHaveCuke ? [.. seen, Food(gherkin)] : seen;
    }

    public override bool LooksReady(Spot spot)
    {
        if (spot.Row == Table)
            return RouladenTableCtrl.isHaveCuke && RouladenTableCtrl.IsIdle;
        if (spot.Row == Bowls)
            return Lying(spot).Count > 1;
        return IsMeatTable(spot) ? MeatTableCtrl.IsIdle() && HasFreeBasin : base.LooksReady(spot);
    }

    public override bool LooksFree(Spot spot, int food)
    {
        if (spot.Row == Table)
            return !RouladenTableCtrl.isHaveCuke && RouladenTableCtrl.IsIdle;
        // Potatoes need an empty bowl and other food needs exactly one thing in it, so a bowl is
        // ready from two on.
        if (spot.Row == Bowls)
            return food == Food(potatoes) ? Food(spot)!.IsEmpty() : Lying(spot).Count == 1;
        return spot != flouring && base.LooksFree(spot, food);
    }

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (MeatTableCtrl.IsHalfFlat)
            yield return new(MeatTableCtrl.Object);
    }
}
