using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Dev.Survey;

namespace Tobrellan.Dev;

// What to tap next.
public sealed partial class LevelBot
{
    const float nearlyGone = 0.3f;   // part of a guest's patience
    const float practised = 0.7f;   // skill
    const int vainTaps = 3;   // on one thing, that move no food
    const double rest = 4;   // seconds for which it is left alone then; a helper too, after its tap

    readonly Dictionary<SceneObject, double> restsUntil = [];
    Survey survey = null!;
    List<Chore> chores = [];
    List<Leg>? menu;
    (SceneObject? Thing, int State, int Times) repeated;
    double lastWork;

    static bool WantsCombos => GameModeBase.DemandComboGolds > 0;

    // Every dish of the kitchen, also those that are not on sale yet.
    List<Leg> Menu => menu ??= [.. kitchen.File.Dishes.Where(dish => dish.Row.row).Select(dish => kitchen.File.LastLegOf(dish.Foods)).OfType<Leg>()];

    Move? Next()
    {
        var wishes = Wishes();
        survey = new(kitchen, thing => Clock.Now < restsUntil.GetValueOrDefault(thing));
        chores = [.. kitchen.Chores(wishes.ConvertAll(wish => wish.Road.Gives))];
        Match(wishes);
        Pursue(wishes);
        var helping = survey[Job.Help];
        var move = Choose(wishes);
        if (move is { Thing: var thing } && !chores.Exists(chore => chore.Thing == thing) && (move == helping || IsInVain(thing)))
            restsUntil[thing] = Clock.Now + rest;
        return move;
    }

    bool IsInVain(SceneObject thing)
    {
        var state = survey.State;
        repeated = (thing, state, repeated.Thing == thing && repeated.State == state ? repeated.Times + 1 : 0);
        return repeated.Times >= vainTaps;
    }

    Move? Choose(List<Wish> wishes)
    {
        if ((ToDo(urgent: true) ?? ToClearStand()) is { } chore)
            return chore;
        if (ComboInfoTable.LastComboTime > 0 && (WantsCombos || ThinksAhead) && ToServe(wishes) is { } chained)
            return chained;
        if (WantsCombos)
            return ForCombos(wishes);
        // The practised keep the fire busy, the others serve first; where nothing may burn, everybody minds the fire.
        if ((ThinksAhead || !GameModeBase.IsCanBurned) && (ToMove() ?? survey[Job.Start]) is { } early)
            return early;
        return ToServe(wishes) ?? Work() ?? ToMakeRoom() ?? ToStock();
    }

    Move? Work() => ToClean() ?? ToDo(urgent: false) ?? survey[Job.Help] ?? ToTop() ?? ToMove() ?? survey[Job.Start] ?? survey[Job.Load];

    // Dishes are held back until there are enough for a combo, or somebody will not wait longer.
    Move? ForCombos(List<Wish> wishes)
    {
        var ready = wishes.FindAll(wish => wish.IsReady);
        var isLate = GameModeBase.HasTimeLimit && GameModeBase.MaxTime - GameInstance.PlayedSeconds < 2 + ready.Count;
        if (ready.Count >= 4 + (4 * skill) || isLate || ready.Exists(wish => wish.Patience < nearlyGone))
            return ToServe(wishes) ?? Work();
        var room = ToMakeRoom();
        if ((Work() ?? ToStock()) is { } work)
        {
            lastWork = Clock.Now;
            return work;
        }
        var isFull = ready.Count == wishes.Count && seenAt.Count == kitchen.Seats.Length;
        var holding = isFull ? 0 : ready.Count < ComboInfoTable.MinUnInterruptedComboCount ? 8 : skill * (GameModeBase.HasTimeLimit ? 2 : 8);
        return (Clock.Now - lastWork > holding ? ToServe(wishes) : null) ?? room;
    }

    // Moves

    Move? ToDo(bool urgent) => chores.Where(chore => chore.IsUrgent == urgent).Select(chore => (Move?)new Move(chore.Thing, chore.Twice, Rub: chore.Rub)).FirstOrDefault();

    Move? ToServe(List<Wish> wishes) => wishes.Where(wish => wish.IsReady).Select(wish => survey.Tap(wish.Plate!.At)).FirstOrDefault(move => move is not null);

    Move? ToClean() => GameModeBase.IsCanAbandon ? survey.ToClean() : null;

    Move? ToMove() => survey.ToMove(anywhere: !GameModeBase.IsCanBurned);

    Move? ToMakeRoom() => survey.ToMakeRoom(mayThrow: GameModeBase.IsCanAbandon);

    Move? ToTop() => survey[Job.Top] is { Topping: not 0 and var food } && Confuses && Beside(food) is { } wrong ? new(wrong) : survey[Job.Top];

    SceneObject? Beside(int food) => kitchen.SlotFor(food + (chance.Int(0, 2) == 0 ? 1 : -1));

    // In quiet moments food is cooked ahead, as far as plates and trays are free for it. Beginners think of one portion, and late.
    Move? ToStock()
    {
        if (Happens(atNoSkill: 1.7f))
            return null;
        var known = skill > practised ? Menu : asked;
        return known.DistinctBy(road => road.Row).Select(ToFillPlates)
            .Concat(known.SelectMany(road => road.Feeds).Where(feed => feed.Holder?.Kind == PlaceKind.stock).DistinctBy(feed => feed.Food).Select(ToFillTray))
            .FirstOrDefault(move => move is not null);
    }

    Move? ToFillPlates(Leg road)
    {
        var first = road.Feeds[0];
        if (Menu.Exists(other => other.Row == road.Row && !KitchenFile.Same(other.Feeds[0].Gives, first.Gives)))
            return null;   // the next guest may want another beginning
        var cooking = survey.UnderWay(first);
        var bare = survey.Portions.Count(plate => plate.Claims == 0 && plate.At.Row == road.Row && KitchenFile.Same(plate.Foods, first.Gives));
        var isShort = cooking < survey.FreePlaces(road.Row) && cooking + bare < (skill > practised || WantsCombos ? 3 : 1);
        return isShort ? survey.ToBringAhead(first, road) : null;
    }

    Move? ToFillTray(Leg tray) => survey.UnderWay(tray) == 0 ? survey.ToBringAhead(tray.Feeds[0], tray) : null;
}
