/*
 * Tells the bot what lies in the lunch kitchen's places, which are ready or free, and when the
 * fire needs wood, and leaves to the base whatever has no rule of its own here.
 */
namespace Tobrellan.Game;

// What goes into the ovens as one thing, and a fire that wants wood.
public abstract partial class LunchKitchen
{
    public override List<int> SeenIn(Spot spot)
    {
        if (spot.Row == Table)
            return PieMachine.IsEmpty() ? [] : [.. Pie];
        var seen = base.SeenIn(spot);
        // A batch lies in its oven as one food, so whatever is found there is told as the full
        // list of parts.
        return seen.Count == 0 ? seen : spot.Row == PieOven ? [.. Pie] : spot.Row == Roaster ? [.. StuffedApple] : seen;
    }

    public override bool LooksReady(Spot spot) =>
        spot.Row == Table ? PieMachine.IsReadyToMake()
        : spot.Row == Boards ? IsFirstBoardFull && !isCuttingApple
        : base.LooksReady(spot) && (spot.Row != Grill || stoveMachine.CanGetFish());

    public override bool LooksFree(Spot spot, int food) =>
        spot.Row == Table ? PieMachine.IsEmpty()
        : spot.Row == Grill ? stoveMachine.machineState == WoodStove.EMachineState.EMS_Idle
        : base.LooksFree(spot, food);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (stoveMachine.Strength < 1 && stoveMachine.machineState == WoodStove.EMachineState.EMS_Working)
            yield return new(WoodTrans, IsUrgent: true);
    }
}
