using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Works a kitchen by touches alone, along the roads of its file.</summary>
sealed class Cook(Headless run)
{
    const double longestStep = 30;   // seconds
    const double betweenTaps = 0.25;   // or two would be a double tap
    const float rubbed = 60;   // pixels

    static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;

    /// <summary>Seconds that food is left where it was made.</summary>
    public double Dawdles { get; init; }

    public static Vector2 PointOf(SceneObject thing) => Camera.Main.ToScreen(thing.ToWorldPoint(new Vector3(thing.Get<HitShape>()!.Offset, 0)));

    public static DmProductContainer Place(string name) => Kitchen.Target(name)!.Get<DmProductContainer>()!;

    /// <summary>The foods on a place, by the kitchen's numbers.</summary>
    public static string On(string place) => string.Join(' ', (Place(place).GetIngredientFoodList() ?? []).Select(food => food % 100).Order());

    public void Tap(params string[] places)
    {
        foreach (var place in places)
            Tap(Kitchen.Target(place)!);
    }

    public void Tap(SceneObject thing)
    {
        run.Tap(PointOf(thing));
        run.Seconds(betweenTaps);
    }

    public void TapTwice(SceneObject thing)
    {
        run.Tap(PointOf(thing));
        run.Seconds(0.07);
        Tap(thing);
    }

    /// <summary>Holds the pointer on a thing and moves it a little.</summary>
    public static void Rub(Headless run, Vector2 point, float seconds) => run.Drag(point, point + new Vector2(rubbed, 0), seconds);

    void Do(Chore chore)
    {
        if (chore.Rub > 0)
            Rub(run, PointOf(chore.Thing), chore.Rub);
        else if (chore.Twice)
            TapTwice(chore.Thing);
        else
            Tap(chore.Thing);
    }

    /// <summary>Has guests order each of these dishes, and makes and serves it.</summary>
    public void ServeAll(List<int> dishes)
    {
        var left = dishes.ToHashSet();
        while (left.Count > 0)
        {
            GameModeBase.LevelController!.Orders = [.. Enumerable.Repeat(left, 999).SelectMany(all => all).Take(999).Select(dish => new List<int> { dish })];
            run.Until(() => Wish(left) != 0, 120, "a guest who orders");
            var dish = Wish(left);
            var served = PlayerLevelData.CurProductCount;
            Make(dish, () => Wish(left));
            for (var end = Clock.Now + longestStep; Kitchen.OnTheWay.Any() && Clock.Now < end; run.Frames(1))
                Wish(left);
            if (PlayerLevelData.CurProductCount != served + 1)
                throw new InvalidOperationException($"the road to dish {dish} served {PlayerLevelData.CurProductCount - served} dishes");
            left.Remove(dish);
            Clear();
        }
    }

    // Who wants one of them waits; the others go.
    static int Wish(HashSet<int> dishes)
    {
        var wish = 0;
        foreach (var guest in Kitchen.CusManager.CurOnSeatCustomer.Where(guest => guest.IsShowMenuOver))
        {
            var wanted = guest.DemandList.Find(demand => !demand.IsOK && dishes.Contains(demand.DemandProductID))?.DemandProductID ?? 0;
            guest.Satisfaction = wanted != 0 ? guest.MaxSatisfaction * 0.6f : Math.Min(guest.Satisfaction, 0.1f);
            wish = wish != 0 ? wish : wanted;
        }
        return wish;
    }

    // The parts of a set are made one by one, and their last tap puts them on the stand.
    void Make(int dish, Func<int> keepGuests)
    {
        var parts = CDManager.Data<DishInfoTable>().GetDishSub(dish) ?? [];
        foreach (var part in parts.DefaultIfEmpty(dish))
            Follow(KitchenFile.FoodsOf(part), keepGuests);
        if (parts.Count > 0)
            Tap(Kitchen.Stand!);
    }

    void Follow(List<int> dish, Func<int> keepGuests)
    {
        var road = Kitchen.RoadLeft(dish)!;
        for (var next = 0; next < road.Count; next++)
        {
            var step = road[next = Furthest(road, next, dish)];
            if (step.Does == RoadStep.Deed.Start && IsBegun(step))
                continue;
            Await(step, dish, keepGuests);
            if (Dawdles > 0 && next > 0)
            {
                Dawdle(keepGuests);
                Await(step, dish, keepGuests);
            }
            Tap(Kitchen.TapFor(step, dish)!);
        }
    }

    void Dawdle(Func<int> keepGuests)
    {
        for (var end = Clock.Now + Dawdles; Clock.Now < end; run.Frames(1))
            keepGuests();
    }

    // A double tap that empties a machine also begins anew.
    static bool IsBegun(RoadStep step)
    {
        var places = Kitchen.Spots(step.Row).ToList();
        return places.TrueForAll(place => Kitchen.SeenIn(place).Count > 0) && places.Exists(place => Kitchen.SeenIn(place).Contains(step.Food) && !Kitchen.LooksSpoilt(place));
    }

    // Meanwhile the kitchen's chores are done.
    void Await(RoadStep step, List<int> dish, Func<int> keepGuests)
    {
        for (var end = Clock.Now + longestStep; ; run.Frames(1))
        {
            if (Clock.Now > end)
                throw new TimeoutException($"{step.Does} {step.Row.name} ({step.Food}) for {string.Join(' ', dish)} did not happen within {longestStep} s");
            var isWanted = keepGuests() != 0;
            if (Dawdles > 0 && isWanted && Kitchen.TapFor(step, dish) is not null)
                return;
            if (Kitchen.Chores([dish]).FirstOrDefault() is { Thing: not null } chore)
            {
                if (Dawdles > 0)
                    Dawdle(keepGuests);   // a door that stays shut burns what hangs behind it
                Do(chore);
            }
            else if (isWanted && Kitchen.TapFor(step, dish) is not null)
                return;
        }
    }

    // Food that waits in a tray or a machine already is taken from there, and what is half done is finished.
    static int Furthest(List<RoadStep> road, int next, List<int> dish)
    {
        if (next > 0 && road[next - 1].For == road[next].For)
            return next;
        return Math.Max(next, road.FindLastIndex(step => step.For == road[next].For && (step.Does == RoadStep.Deed.Send || IsSecondHalf(step)) && Kitchen.TapFor(step, dish) is not null));
    }

    static bool IsSecondHalf(RoadStep step) =>
        step.Does == RoadStep.Deed.Fetch && Kitchen.File.FoodOf(step.Food) is { } food && (food.turns || (food.has.Count > 0 && Kitchen.File.TargetOf(food.Number)!.Kind == PlaceKind.pan));

    /// <summary>Does the kitchen's chores, also those that finish what nobody wants.</summary>
    public void Tidy(double seconds)
    {
        for (var end = Clock.Now + seconds; Clock.Now < end; run.Frames(1))
            if (Kitchen.Chores([]).FirstOrDefault() is { Thing: not null } chore)
                Do(chore);
    }

    /// <summary>Throws away what may be thrown.</summary>
    public void Clear()
    {
        var file = Kitchen.File;
        ClearStand();
        foreach (var (row, index) in file.Tappable().Where(spot => spot.Row.@throw != "never").OrderBy(spot => spot.Row.Kind == PlaceKind.plate))
        {
            if (Kitchen.Target($"{row.name}#{index + 1}") is not { } place)
                continue;
            var holder = row.Kind == PlaceKind.prop ? file.PansOf(row)! : null;
            if (holder is null ? IsFilled(place) : Kitchen.SeenIn(new(row, index)).Count > 0 || holder.Points.Where((_, pan) => IsFilled(Kitchen.Target($"{holder.name}#{pan + 1}"))).Any())
                TapTwice(place);
        }
        ClearStand();   // the first of two taps has put there what lay on a plate
        for (var end = Clock.Now + longestStep; Kitchen.OnTheWay.Any() && Clock.Now < end;)
            Tidy(0.1);
    }

    void ClearStand()
    {
        if (Kitchen.Stacked.Count > 0)
            TapTwice(Kitchen.Stand!);
    }

    static bool IsFilled(SceneObject? place) => place?.Get<DmProductContainer>()?.IsEmpty() == false;

    public static List<int> Menu(int region) =>
        [.. CDManager.Data<DishInfoTable>().DishInfos.Values.Where(dish => dish.region == region && dish.minLevel < KitchenFile.NeverOnSale).Select(dish => dish.id)];
}
