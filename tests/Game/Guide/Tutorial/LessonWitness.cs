/*
 * Plays through a running lesson as a pupil would and gathers complaints instead of failing at
 * once. Follow alternates between Await, which waits until the guide wants the player, and Idle or
 * Answer, depending on how the step finishes. Idle measures how long the kitchen had nothing in
 * the making, while Answer compares snapshots from Seen before and after a click. The loop ends
 * when the tutorial is no longer open.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Guide;

/// <summary>Follows a lesson in a kitchen and holds each step to its words: a click does something, and nobody waits for what is done.</summary>
sealed class LessonWitness(Headless run)
{
    const double SecondsToRead = 1, LongestEffect = 1, LongestIdleness = 2.5;

    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;
    static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;
    static IEnumerable<Spot> Places => Kitchen.File.Rows.SelectMany(Kitchen.Spots);
    static List<int> Orders => [.. Kitchen.CusManager.CurOnSeatCustomer.SelectMany(guest => guest.DemandList).Where(demand => !demand.IsOK).Select(demand => demand.DemandProductID)];

    public List<string> Complaints { get; } = [];

    /// <summary>The steps that were shown.</summary>
    public List<int> Follow()
    {
        List<int> shown = [];
        // The step before is handed to Await so that a complaint can name what the wait followed;
        // on the first round it is null, and Name gives empty quotes and brackets.
        for (TutorialInfo? last = null; Await(last) is { } step; last = step)
        {
            shown.Add(step.id);
            if (step.finishCondition == (int)FinishCondition.AutoCloseWin)
                Idle(() => Guide.CurrentID != step.id, $"in {Name(step)}");
            else
                Answer(step);
        }
        run.Frames(2);
        return shown;
    }

    TutorialInfo? Await(TutorialInfo? last)
    {
        Idle(() => Guide.AwaitsPlayer, $"after {Name(last)}");
        return BeginnerGuideManager.IsTutorialOpening ? Guide.Step : null;
    }

    /// <summary>
    /// Only the stretch since something was last being made counts: a wait of 6 s with cooking up
    /// to the fourth second is 2 s idle and passes, but cooking up to the third leaves 3 s and a
    /// complaint.
    /// </summary>
    void Idle(Func<bool> test, string when)
    {
        var busyAt = Clock.Now;
        run.Until(() =>
        {
            if (Places.Any(Kitchen.IsMaking))
                busyAt = Clock.Now;
            return test() || !BeginnerGuideManager.IsTutorialOpening;
        }, 60, when);
        if (Clock.Now - busyAt > LongestIdleness)
            Complaints.Add($"{Clock.Now - busyAt:0.0} s of nothing {when}");
    }

    void Answer(TutorialInfo step)
    {
        run.Seconds(SecondsToRead);
        var target = Guide.CurHighLightGo;
        // Both are taken before the click, as they are what its effect is measured against.
        var (before, making) = (Seen(target), Places.Where(Kitchen.IsMaking).ToList());
        Pupil.Answer(run);
        if (step.finishCondition != (int)FinishCondition.ClickBtn || Kitchen.SpotOf(target).IsNone)
            return;
        // A changed snapshot or a place that newly starts making ends the wait; a place that
        // merely stops making does not.
        for (var end = Clock.Now + LongestEffect; Seen(target) == before && Places.Where(Kitchen.IsMaking).All(making.Contains); run.Frames(1))
            if (Clock.Now > end)
            {
                Complaints.Add($"nothing comes of the click on {Name(step)}; ordered: {string.Join(", ", Orders.Select(dish => string.Join('+', KitchenFile.FoodsOf(dish))))}");
                return;
            }
    }

    static string Name(TutorialInfo? step) => $"\"{step?.action!.circleClick!.assetPath}\" ({step?.id})";

    // What food does by itself, getting done, is no answer to a click.
    static string Seen(SceneObject? target)
    {
        // Without open orders the region's menu stands in, so that chores can still be compared.
        var wanted = Orders is [_, ..] orders ? orders : Cook.Menu(PlayerRuntimeData.LevelRegion);
        return string.Join("; ", Places.Select(place => $"{string.Join(' ', Kitchen.SeenIn(place))} {Kitchen.PortionsIn(place).Now} {Kitchen.LooksHalfDone(place)}")
            .Concat(Kitchen.Chores(wanted.ConvertAll(KitchenFile.FoodsOf)).Select(chore => chore.Thing.Name))
            .Concat(Looks(target)).Append($"{PlayerLevelData.CurProductCount}"));
    }

    // A switch, a pump or a parcel has nothing but its looks, and what is cut or painted shows it where it lies.
    static IEnumerable<string> Looks(SceneObject? target)
    {
        if (target is null || Kitchen.SpotOf(target) is not { IsNone: false } place)
            return [];
        var row = place.Row.Kind == PlaceKind.slot ? Kitchen.File.TargetOf(place.Row.FoodOf(place.Index)) : null;
        return (row is null ? [] : Kitchen.Spots(row).Select(Kitchen.HandleOf)).Append(target).SelectMany(ShownIn).Select(part => $"{part.Name} {part.Get<ClipPlayer>()?.Current}");
    }

    /// <summary>
    /// A hidden part takes its whole subtree with it, because the walk goes down only through parts
    /// that are shown.
    /// </summary>
    static IEnumerable<SceneObject> ShownIn(SceneObject thing) =>
        Enumerable.Range(0, thing.Count).Select(place => thing[place]).Where(part => part.Shown).SelectMany(part => ShownIn(part).Prepend(part));
}
