using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>
/// A player that sees what a player sees and only taps. Skill sets how soon it reacts, how often it misses, and how far ahead it cooks.
/// </summary>
public sealed class LevelBot(Headless run, int seed, float skill)
{
    const double doubleTap = 0.1;

    readonly Dice chance = Rand.New(seed);
    readonly Kitchen kitchen = (Kitchen)GameLogicManager.InScene!;
    double nextTap;

    public int Taps { get; private set; }

    /// <summary>The longest combo of the level so far.</summary>
    public static int BestCombo { get; private set; }

    // 0: a tap a second, every seventh one wasted. 1: four a second, none.
    double Pause => 1.0 - (0.76 * skill) + chance.Float(0, 0.1f);
    bool Misses => chance.Float(0, 1) < 0.14f * (1 - skill);
    int Ahead => skill > 0.6f ? 2 : 1;

    /// <summary>Plays until the level has a result. Any panel that offers to go on is declined.</summary>
    public void Play(double limit = 1200)
    {
        var end = Clock.Now + limit;
        BestCombo = 0;
        while (GameInstance.LevelCurrentStatus != EGameStatus.EGSFinish && Clock.Now < end)
        {
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning && Clock.Now >= nextTap && Next() is { } place)
                Tap(place);
            Answer(run);
            run.Frames(1);
            BestCombo = Math.Max(BestCombo, ComboInfoTable.CurCombo);
        }
    }

    /// <summary>Goes on after a pause, and gives up where the game offers to continue.</summary>
    public static void Answer(Headless run)
    {
        if (GameInstance.LevelCurrentStatus == EGameStatus.EGSPaused)
            Press<PauseBgPanel>(run, "BG/PauseReturnGameBtn");
        else if (GameInstance.LevelCurrentStatus == EGameStatus.EGSWaitFinish && WaitFinishPanel.IsWork)
            Press<WaitFinishPanel>(run, "BG/ConfirmBtn");
    }

    static void Press<T>(Headless run, string button) where T : WinBase
    {
        if (World.First<T>() is { IsOpened: true, IsAnimationing: false } panel)
            run.Tap($"UICanvas/Medium/{panel.Object.Name}/{button}");
    }

    /// <summary>Makes one dish, whether anybody wants it or not. False when the level ends before, or nothing comes of it.</summary>
    public bool Make(List<int> foods, double limit = 60)
    {
        for (var end = Clock.Now + limit; GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning && Clock.Now < end; run.Frames(1))
        {
            if (kitchen.Served().Any(dish => Same(dish.Foods, foods)))
                return true;
            if (Clock.Now >= nextTap && (ToClean() ?? ToTop([foods]) ?? ToMove() ?? ToStart([foods])) is { } place)
                Tap(place);
        }
        return false;
    }

    /// <summary>Throws away what lies on the plates.</summary>
    public void Clear()
    {
        foreach (var (place, _) in kitchen.Served().ToList())
        {
            TapTwice(place);
            run.Seconds(1);
        }
    }

    void Tap(SceneObject thing)
    {
        nextTap = Clock.Now + Pause;
        if (Misses)
            return;
        Taps++;
        run.Tap(PointOf(thing));
    }

    void TapTwice(SceneObject thing)
    {
        run.Tap(PointOf(thing));
        run.Seconds(doubleTap);
        Tap(thing);
    }

    static Vector2 PointOf(SceneObject thing)
    {
        var shape = thing.Get<HitShape>()!;
        return Camera.Main.ToScreen(thing.ToWorldPoint(new Vector3(shape.Offset, 0)));
    }

    /// <summary>The most useful thing to tap now.</summary>
    SceneObject? Next()
    {
        var wishes = Wishes();
        return ToServe(wishes) ?? ToClean() ?? ToTop(wishes) ?? ToMove() ?? ToStart(wishes);
    }

    // What the guests still want, the least patient first, by the kitchen's own numbers
    List<List<int>> Wishes()
    {
        var ingredients = CDManager.Data<IngredientInfoTable>();
        var menu = CDManager.Data<DishInfoTable>();
        return
        [
            .. kitchen.CusManager.CurOnSeatCustomer.Where(guest => guest.IsShowMenu).OrderBy(guest => guest.Satisfaction)
                .SelectMany(guest => guest.DemandList.Where(demand => !demand.IsOK))
                .Select(demand => menu.GetIngredients(demand.DemandProductID).ConvertAll(ingredients.GetIngredientSunID)),
        ];
    }

    static bool Same(List<int> one, List<int> other) => one.Count == other.Count && one.TrueForAll(other.Contains);

    SceneObject? ToServe(List<List<int>> wishes)
    {
        foreach (var wish in wishes)
            foreach (var (place, foods) in kitchen.Served())
                if (Same(foods, wish))
                    return place;
        return null;
    }

    SceneObject? ToClean()
    {
        if (kitchen.Burnt() is not { } place)
            return null;
        if (!GameModeBase.IsCanAbandon)
            return null;
        TapTwice(place);
        return null;
    }

    /// <summary>The next topping, if it lands on the dish that it is meant for.</summary>
    SceneObject? ToTop(List<List<int>> wishes)
    {
        var served = kitchen.Served().ToList();
        var taken = new HashSet<SceneObject>();
        foreach (var wish in wishes)
        {
            if (served.Exists(dish => !taken.Contains(dish.Place) && Same(dish.Foods, wish)))
            {
                taken.Add(served.Find(dish => !taken.Contains(dish.Place) && Same(dish.Foods, wish)).Place);
                continue;
            }
            foreach (var (place, foods) in served)
            {
                if (taken.Contains(place) || foods.Count == 0 || foods.Count >= wish.Count || !foods.TrueForAll(wish.Contains))
                    continue;
                if (kitchen.File.InOrder(wish) is not { } order)
                    break;
                taken.Add(place);
                var food = order.Find(next => !foods.Contains(next));
                if (kitchen.SlotFor(food) is { } slot && kitchen.WouldTake(food) == place)
                    return slot;
                break;
            }
        }
        return null;
    }

    /// <summary>From the fire onto a free plate.</summary>
    SceneObject? ToMove() => kitchen.Done().FirstOrDefault(kitchen.HasRoomFor);

    SceneObject? ToStart(List<List<int>> wishes)
    {
        var first = wishes.Select(wish => kitchen.File.InOrder(wish)?[0] ?? 0).Where(food => food != 0).ToList();
        foreach (var food in first.Distinct())
        {
            var needed = first.Count(other => other == food) + (Ahead - 1);
            if (kitchen.CountOf(food) < needed && kitchen.StarterFor(food) is { } starter)
                return starter;
        }
        return null;
    }
}
