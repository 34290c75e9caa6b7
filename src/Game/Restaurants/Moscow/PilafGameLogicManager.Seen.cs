/*
 * Answers what a spot holds, whether it can give or take food, and which extra taps are worth
 * making. Questions about the cauldron are settled by stewMachine's state, and those about other
 * rows go to the base class. Chores offers a way to free the cauldron first, then the cutting of
 * bread on racks that the player has.
 */
namespace Tobrellan.Game;

// What is in the cauldron, and bread that wants cutting.
public partial class PilafGameLogicManager
{
    public override List<int> SeenIn(Spot spot) =>
        spot.Row != Cauldron ? base.SeenIn(spot)
        : stewMachine.IsEmpty ? []
        : stewMachine.IsNeedChangeSid ? [stewMachine.ingredientID]
        : [stewMachine.ingredientID, rice];

    public override bool LooksReady(Spot spot) => spot.Row == Cauldron ? stewMachine.CouldTakeSlot() : base.LooksReady(spot);

    public override bool LooksFree(Spot spot, int food) => spot.Row == Cauldron ? stewMachine.CouldAddSlot(food) : base.LooksFree(spot, food);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (!stewMachine.IsEmpty && ToFreeTheCauldron(wanted) is { } way)
            yield return way;
        foreach (var machine in (RyebaMachineManager[])[blackRyebaMachine, whiteRyebaMachine])
            if (Has(Rack(machine)) && machine.IsEmpty && !machine.IsWorking)
                yield return new(machine.Object);
    }

    // Nothing can be taken out of the cauldron again: what nobody wants has to be finished, too.
    Chore? ToFreeTheCauldron(List<List<int>> wanted)
    {
        var isWanted = wanted.Exists(dish => dish.Contains(stewMachine.ingredientID));
        // An unwanted portion still gets its rice, because only finished pilaf can leave the
        // cauldron.
        if (stewMachine.IsNeedChangeSid)
            return isWanted || SlotFor(rice) is not { } box ? null : new(box);
        if (!stewMachine.IsCompleted)
            return null;
        // With a bare plate at hand, wanted pilaf needs no chore here; unwanted pilaf is tapped
        // out onto that plate.
        if (Walk(Row("1.plates")).Any(plate => Lying(plate).Count == 0))
            return isWanted ? null : new(stewMachine.Object);
        // No plate is bare, so this seeks one whose foods fit no wanted dish. It is cleared only
        // for pilaf that somebody wants.
        var vain = Walk(Row("1.plates")).FirstOrDefault(plate => !wanted.Exists(dish => CanGoOn(Lying(plate), dish) && Lying(plate).TrueForAll(dish.Contains)), Spot.None);
        return vain.IsNone || !isWanted || !GameModeBase.IsCanAbandon ? null : new(At(vain), Twice: true);
    }
}
