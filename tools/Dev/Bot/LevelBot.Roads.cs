using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

// Kitchens with more to them than pans and plates are worked one dish at a time, along its road.
public sealed partial class LevelBot
{
    const double longestWait = 25;   // seconds for one step; then the road is begun anew

    List<RoadStep> road = [];
    List<int> goal = [];
    double lastStep;

    bool GoesByRoads =>
        kitchen.File.Rows.Exists(row => row.Kind == PlaceKind.stock || row.helps != "" || row.starts != 0 || row.Parts.HasMachine)
        || kitchen.File.Foods.Exists(food => food.turns || food.Parts.HasMachine);

    Move? ByRoads(List<Wish> wishes) => ToServe(wishes) ?? ToClean() ?? ToFollow(wishes) ?? (road.Count == 0 ? ToMakeRoom(wishes) : null);

    Move? ToFollow(List<Wish> wishes)
    {
        // The last tap is left to whoever wants the dish by then.
        if ((road.Count == 0 || Clock.Now > lastStep + longestWait) && wishes.Find(wish => !wish.IsReady && kitchen.RoadLeft(wish.Foods) is { Count: > 1 }) is { } next)
            (goal, road, lastStep) = (next.Foods, kitchen.RoadLeft(next.Foods)![..^1], Clock.Now);
        if (road is not [var step, ..])
            return null;
        if (kitchen.TapFor(step, goal) is not { } thing)
            return step.Does == RoadStep.Deed.Send ? ToMakeRoom(wishes) : null;
        road.RemoveAt(0);
        lastStep = Clock.Now;
        return new(thing, IsSure: true);
    }
}
