/*
 * Checks that the targets and dishes named by lesson steps exist, and that each city after the
 * first has its two lessons. A single game on the map, with a high level reached, serves all
 * steps. Exists tries the cheap places first and opens panels or loads all templates only when it
 * must, and both results are kept for later steps. Faults of steps carry the file and line of
 * their row; those of cities all point at the map's lessons.xml.
 */
using Tobrellan.Baker.Tables;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>All that lessons point at is there, and every city has the two that its map counts on. Texts and follow-ups are checked with the tables.</summary>
sealed class LessonCheck : ICheck
{
    const int LevelWithAllOpen = 30;

    readonly HashSet<string> seen = [];
    /// <summary>
    /// Null until a target is found neither among the words, kitchen rows and panels nor in the
    /// active scene.
    /// </summary>
    List<SceneObject>? templates;

    public void Run(Action<string> report)
    {
        using var run = Headless.Start();
        PlayerStand.EnterMap(run, "en", LevelWithAllOpen);
        foreach (var (step, file, line) in TableStep.Lessons(Path.Combine(Project.Root, "content")).Where(lesson => lesson.Step.flag != -1))
            foreach (var fault in Faults(run, step))
                report($"{Path.GetRelativePath(Project.Root, file)}({line}): {fault}");
        foreach (var fault in CDManager.Data<CityInfoTable>().CityInfo.Where(city => city.id > 1).SelectMany(Faults))
            report("content/ui/Map/World/lessons.xml(1): " + fault);
    }

    static IEnumerable<string> Faults(CityInfo city)
    {
        var steps = CDManager.Data<TutorialInfoTable>();
        // City 2 needs a lesson triggered by UnlockNewCity 1 and another by UnlockBuilding 201.
        var welcome = steps.GetIDFromTriggerParameter((int)TriggerType.UnlockNewCity, city.id - 1);
        var opened = steps.GetIDFromTriggerParameter((int)TriggerType.UnlockBuilding, (city.id * 100) + 1);
        // The thousands of an id tell its type, so dividing 3000 to 3999 by 1000 gives the same
        // number. The welcome lesson must lead the city's list, while the one for the building
        // must not be in it.
        if (welcome / 1000 != (int)TutorialType.Activate || city.cityTutorialIDs.FirstOrDefault() != welcome)
            yield return $"city {city.id} needs a lesson on \"UnlockNewCity {city.id - 1}\" with an id from 3000 to 3999, first in its cityTutorialIDs";
        if (opened / 1000 != (int)TutorialType.Activate || city.cityTutorialIDs.Contains(opened))
            yield return $"city {city.id} needs a lesson on \"UnlockBuilding {city.id}01\" with an id from 3000 to 3999, not in its cityTutorialIDs";
    }

    IEnumerable<string> Faults(Headless run, TutorialInfo step)
    {
        // Steps without an action or a click have null paths, which are skipped. A path may leave
        // room for the running event's id, filled in before the search.
        foreach (var path in (string?[])[step.action?.circleClick?.assetPath, step.action?.circleClick?.otherAssetPath])
            if (path is { Length: > 0 } && !Exists(run, path.Replace("{0}", $"{BattlePassActivity.Instance.localEventId}"), step.region))
                yield return $"there is no target \"{path}\"";
        foreach (var dish in step.guests.SelectMany(order => order).Where(dish => BeginnerGuideManager.DishOf(step.region, dish) == 0))
            yield return $"restaurant {step.region} has no dish {dish}";
    }

    bool Exists(Headless run, string path, int region)
    {
        // "Shop/List/Item" splits into "Shop" and "List/Item": the first part names a thing, the
        // rest is the way down from it.
        var parts = path.Split('/', 2);
        var (first, rest) = (parts[0], parts.ElementAtOrDefault(1));
        if (LessonTarget.Words.Contains(first.Split('#')[0]))
            return true;
        // "row#3" is there when all kitchen rows of that name have at least three points together;
        // without a number the first is meant. A name that is no row of this kitchen may still be
        // a panel or an object.
        if (region != 0 && KitchenFile.Of(region) is { } kitchen && first.Split('#') is [var row, .. var place] && kitchen.Row(row) is not null)
            return int.TryParse(place.FirstOrDefault("1"), out var number) && number >= 1 && number <= kitchen.Rows.Where(own => own.name == row).Sum(own => own.Points.Length);
        // Once a panel has this name, it alone decides. Its template is searched first, and it is
        // opened only when the child is not in there.
        if (AssetsManager.CheckAssetExist($"UIWindow/{first}.prefab"))
            return rest is null || Assets.Load<SceneObject>($"UIWindow/{first}.prefab")?.Child(rest) is not null || Opened(run, first)?.Child(rest) is not null;
        return Scenes.Active.Roots.Any(root => Holds(root, first, rest)) || (templates ??= Elsewhere()).Exists(root => Holds(root, first, rest));
    }

    // Rows of lists are only there when their panel is open.
    SceneObject? Opened(Headless run, string panel)
    {
        // Only the first request opens the panel and waits for it; later ones take whatever panel
        // exists by then.
        if (seen.Add(panel))
        {
            UIManager.OpenPanel(panel);
            run.Seconds(2);
        }
        return UIManager.GetExistencePanelByName<WinBase>(panel)?.Object;
    }

    // Other scenes, and what code puts into them
    static List<SceneObject> Elsewhere()
    {
        List<SceneObject> all = [];
        Templates.CheckAll(all.Add);
        return all;
    }

    /// <summary>
    /// Searches the whole tree below the thing. Objects made from a template have "(Clone)" after
    /// their name, and a path without it still finds them.
    /// </summary>
    static bool Holds(SceneObject thing, string first, string? rest) =>
        ((thing.Name == first || thing.Name + "(Clone)" == first) && (rest is null || thing.Child(rest) is not null))
        || Enumerable.Range(0, thing.Count).Any(child => Holds(thing[child], first, rest));
}
