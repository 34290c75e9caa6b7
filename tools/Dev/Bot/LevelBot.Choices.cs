using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

// What to tap next.
public sealed partial class LevelBot
{
    const float liked = 0.5f, nearlyGone = 0.3f;   // parts of a guest's patience

    /// <summary>A dish that a guest waits for, and the plate on which it comes about.</summary>
    sealed record Wish(List<int> Foods, float Patience)
    {
        public SceneObject? Plate;
        public List<int> Lying = [];

        public bool IsReady => Lying.Count == Foods.Count;
    }

    readonly Dictionary<Customer, double> seenAt = [];
    readonly Dictionary<int, List<int>> recipes = [];
    readonly HashSet<int> asked = [];   // first foods of the orders so far
    List<(SceneObject Place, List<int> Foods)> spare = [];   // dishes that nobody wants now
    double lastWork;

    Move? Next()
    {
        var wishes = Match(Wishes());
        if (GoesByRoads)
            return ByRoads(wishes);
        if (ComboInfoTable.LastComboTime > 0 && (WantsCombos || ThinksAhead) && ToServe(wishes) is { } chained)
            return chained;
        if (WantsCombos)
            return ForCombos(wishes);
        // The practised keep the fire busy, the others serve first; where nothing may burn, everybody minds the fire.
        if ((ThinksAhead || !GameModeBase.IsCanBurned) && (ToMove() ?? ToStart(wishes)) is { } early)
            return early;
        return ToServe(wishes) ?? Work(wishes) ?? ToMakeRoom(wishes) ?? ToStock();
    }

    static bool WantsCombos => GameModeBase.DemandComboGolds > 0;

    Move? Work(List<Wish> wishes) => ToClean() ?? ToTop(wishes) ?? ToMove() ?? ToStart(wishes);

    // Dishes are held back until there are enough for a combo, or somebody will not wait longer.
    Move? ForCombos(List<Wish> wishes)
    {
        var ready = wishes.FindAll(wish => wish.IsReady);
        var isLate = GameModeBase.HasTimeLimit && GameModeBase.MaxTime - GameInstance.PlayedSeconds < 2 + ready.Count;
        if (ready.Count >= 4 + (4 * skill) || isLate || ready.Exists(wish => wish.Patience < nearlyGone))
            return ToServe(wishes) ?? Work(wishes);
        if ((Work(wishes) ?? ToStock()) is { } work)
        {
            lastWork = Clock.Now;
            return work;
        }
        var isFull = ready.Count == wishes.Count && seenAt.Count == kitchen.Seats.Length;
        var holding = isFull ? 0 : ready.Count < ComboInfoTable.MinUnInterruptedComboCount ? 8 : skill * (GameModeBase.HasTimeLimit ? 2 : 8);
        return (Clock.Now - lastWork > holding ? ToServe(wishes) : null) ?? ToMakeRoom(wishes);
    }

    // Orders

    // An order is known a moment after it could be seen; a forgetful guest's is remembered.
    void ReadOrders()
    {
        var guests = kitchen.CusManager.CurOnSeatCustomer;
        foreach (var guest in guests)
            if (guest is { IsShowMenu: true, DemandIsHide: false })
                seenAt.TryAdd(guest, Clock.Now);
        foreach (var (guest, _) in seenAt)
            if (!guests.Contains(guest))
                seenAt.Remove(guest);
    }

    // The least patient first; where likes count, those who can still give one.
    List<Wish> Wishes()
    {
        var wishes = new List<Wish>();
        foreach (var (guest, seen) in seenAt)
            foreach (var demand in guest.DemandList)
                if (!demand.IsOK && Clock.Now >= seen + Reading && Recipe(demand.DemandProductID) is [var first, ..] foods)
                {
                    wishes.Add(new(foods, guest.Satisfaction / guest.MaxSatisfaction));
                    asked.Add(first);
                }
        return [.. wishes.OrderBy(wish => GameModeBase.DemandGood > 0 && GameModeBase.IsCanLastCustomer && wish.Patience < liked).ThenBy(wish => wish.Patience)];
    }

    List<int> Recipe(int dish)
    {
        if (!recipes.TryGetValue(dish, out var foods))
            recipes[dish] = foods = kitchen.File.InOrder(CDManager.Data<DishInfoTable>().GetIngredients(dish).ConvertAll(CDManager.Data<IngredientInfoTable>().GetIngredientSunID)) ?? [];
        return foods;
    }

    /// <summary>Gives each wish the plate that is nearest to it: dishes with toppings go where they fit, bare ones to who is next.</summary>
    List<Wish> Match(List<Wish> wishes)
    {
        spare = [.. kitchen.Served()];
        Assign((wish, lying) => lying.Count > 1 && lying.Count == wish.Foods.Count);
        Assign((_, lying) => lying.Count > 1);
        Assign((_, lying) => lying.Count > 0);
        return wishes;

        void Assign(Func<Wish, List<int>, bool> fits)
        {
            foreach (var wish in wishes)
                if (wish.Plate is null && spare.FindIndex(dish => fits(wish, dish.Foods) && dish.Foods.TrueForAll(wish.Foods.Contains)) is >= 0 and var found)
                {
                    (wish.Plate, wish.Lying) = spare[found];
                    spare.RemoveAt(found);
                }
        }
    }

    static bool Same(List<int> one, List<int> other) => one.Count == other.Count && one.TrueForAll(other.Contains);

    // Moves

    static Move? ToServe(List<Wish> wishes) => wishes.Find(wish => wish.IsReady)?.Plate is { } plate ? new(plate) : null;

    Move? ToClean() => GameModeBase.IsCanAbandon && kitchen.Burnt() is { } pan ? new(pan, Twice: true) : null;

    // A topping lands on the first plate that takes it. That must be one like the plate it is meant for.
    Move? ToTop(List<Wish> wishes)
    {
        foreach (var wish in wishes)
        {
            if (wish.Plate is null || wish.IsReady)
                continue;
            foreach (var food in wish.Foods)
            {
                if (wish.Lying.Contains(food) || kitchen.SlotFor(food) is not { } slot || kitchen.WouldTake(food) is not { } plate)
                    continue;
                var lying = wishes.Find(other => other.Plate == plate)?.Lying ?? spare.Find(dish => dish.Place == plate).Foods;
                if (lying is not null && lying.TrueForAll(wish.Foods.Contains) && (lying.Count <= 1 || Same(lying, wish.Lying)))
                    return new(Confuses ? Beside(food) ?? slot : slot);
            }
        }
        return null;
    }

    SceneObject? Beside(int food) => kitchen.SlotFor(food + (chance.Int(0, 2) == 0 ? 1 : -1));

    /// <summary>From the fire onto a free plate.</summary>
    Move? ToMove() => kitchen.Done().FirstOrDefault(kitchen.HasRoomFor) is { } pan ? new(pan) : null;

    Move? ToStart(List<Wish> wishes)
    {
        foreach (var line in wishes.GroupBy(wish => wish.Foods[0]))
        {
            var (waiting, cooking) = (line.Count(wish => wish.Plate is null), kitchen.OnFire(line.Key));
            var room = kitchen.FreePlates(line.Key) + line.Count(wish => wish.Plate is not null && !WantsCombos);
            if (cooking < Math.Min(waiting, room) && Starter(line.Key) is { } starter)
                return starter;
        }
        return null;
    }

    // In quiet moments food is cooked ahead, as far as plates are free for it. Beginners think of one portion, and late.
    Move? ToStock()
    {
        if (!Happens(atNoSkill: 1.7f))
            foreach (var food in skill > 0.7f ? kitchen.FirstFoods() : asked)
            {
                var cooking = kitchen.OnFire(food);
                var stock = cooking + spare.Count(dish => dish.Foods is [var only] && only == food);
                if (cooking < kitchen.FreePlates(food) && stock < (skill > 0.7f || WantsCombos ? 3 : 1) && Starter(food) is { } starter)
                    return starter;
            }
        return null;
    }

    Move? Starter(int food) => kitchen.StarterFor(food) is { } starter && !Kitchen.ShowsClock(starter) ? new(starter) : null;

    // A dish that nobody wants goes into the bin when its plate is needed.
    Move? ToMakeRoom(List<Wish> wishes)
    {
        if (!GameModeBase.IsCanAbandon)
            return null;
        foreach (var wish in wishes)
        {
            var food = wish.Foods[0];
            if (wish.Plate is null && kitchen.FreePlates(food) == 0 && spare.Find(dish => dish.Foods.Count > 1 && dish.Foods.Contains(food)).Place is { } plate)
                return new(plate, Twice: true);
            // A topping that would land on the wrong plate
            if (wish is { Plate: not null, IsReady: false } && kitchen.WouldTake(wish.Foods.Find(next => !wish.Lying.Contains(next))) is { } first
                && spare.Exists(dish => dish.Place == first))
                return new(first, Twice: true);
        }
        return null;
    }
}
