/*
 * Finds the dearest maps, yacht floors and panels in two rounds. Dearest enters each place by
 * name, lets it settle and takes a short look, then goes back to the two that cost most and
 * watches them for longer. Measure runs this for the three kinds in one window and one headless
 * game, with a way to enter and a way to watch for each kind.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Dev;

/// <summary>Looks at every map, floor and panel of a player who has everything, and then for longer at the one of each kind that costs most.</summary>
sealed class DearestFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const int FirstStreet = 71, StreetCount = 17;
    /// <summary>
    /// In frames: to settle after entering, for the first round, and for a panel in the second.
    /// </summary>
    const int FirstFrames = 30, ShortLook = 8, LongLook = 300;
    const int Watched = 2;   // of each kind, as a short look may err

    static readonly string[] floors = ["Home", "Home2", "Home3", HallStand.Scene];

    // Parts of other panels, and those that only a level can open
    static readonly string[] leftOut =
    [
        "reformBtn", "MailBoxMail", "MailBoxItem", "HomeItemSkinDialog", "HomePetReplaceDialog", "YachtItemLockHintPanel", "TargetLodingPanel", "InteractionPanel",
        "PauseBgPanel", "EnterReturnMainPanel", "RestaurantBuyPropPanel", "GameFailReasonPanel", "WaitFinishPanel", "GameFailPanel", "GameWinPanel", "GameFailGiftShopPanel",
    ];

    readonly record struct Cost(string Name, double Milliseconds);

    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var window = new BenchWindow();
        using var run = Headless.Start();
        FinishedPlayer.Start(run);
        Screen.FitsStillPictures = true;
        // Dearest is lazy, and AddRange makes it run here. Handing its sequence out instead would
        // put the work after the window and the game are disposed.
        var costs = new List<Figure>();
        costs.AddRange(Dearest("map", Cities().Concat(Streets()), map => EnterMap(run, map), window, static draw => MapFigures.Tour(draw)));
        costs.AddRange(Dearest("yacht floor", floors, floor => EnterFloor(run, floor), window, static draw => MapFigures.Tour(draw)));
        costs.AddRange(Dearest("panel", Panels(), panel => OpenPanel(run, panel), window, static draw => [.. Enumerable.Range(0, LongLook).Select(_ => draw())]));
        Screen.FitsStillPictures = false;
        return costs;
    }

    /// <summary>
    /// Cities count from 1, and MaxLimit itself is left out: a limit of 10 would give 1 to 9.
    /// </summary>
    static IEnumerable<string> Cities() => Enumerable.Range(1, (int)CityScenes.MaxLimit - 1).Select(static city => GetCitySceneName(city)!);

    /// <summary>
    /// The numbers 71 to 87.
    /// </summary>
    static IEnumerable<string> Streets() => Enumerable.Range(FirstStreet, StreetCount).Select(static city => GetActivityMapName(city)!);

    /// <summary>
    /// Panels are found by their templates, so a new one is measured without being listed here. A
    /// name in leftOut must be the file's name without folder and ending, or it has no effect.
    /// </summary>
    static IEnumerable<string> Panels() => new ContentNames(Path.Combine(Project.Root, "content")).All.Where(static name => name.StartsWith("UIWindow/"))
        .Select(static name => Path.GetFileNameWithoutExtension(name)).Except(leftOut);

    /// <summary>
    /// A place is entered twice if it gets to the second round, so "enter" must work again after
    /// other places have been visited.
    /// </summary>
    static IEnumerable<Figure> Dearest(string kind, IEnumerable<string> names, Action<string> enter, BenchWindow window, Func<Func<double>, List<double>> watch)
    {
        // The first frames paint pictures to size, once.
        void Settle(string name)
        {
            enter(name);
            window.Time(static canvas => Loop.Frame(Frame, canvas), FirstFrames);
        }

        // One frame at a time, so that "watch" gets each frame's cost and not just the lowest of
        // many.
        double Draw() => window.Time(static canvas => Loop.Frame(Frame, canvas), frames: 1).Seen;

        // The list is complete before the second round begins, as ranking needs every cost, and
        // its count goes into the figure's name.
        var costs = names.Select(name =>
        {
            Settle(name);
            // The quietest of eight frames, so a chance hiccup does not push a cheap place up.
            // What is dear only now and then can be missed here, and shows in the long look.
            return new Cost(name, window.Time(static canvas => Loop.Frame(Frame, canvas), frames: ShortLook).Seen);
        }).OrderByDescending(static cost => cost.Milliseconds).ToList();
        foreach (var (name, _) in costs.Take(Watched))
        {
            Settle(name);
            var times = watch(Draw);
            // Of a panel's 300 times this is index 285, with 14 dearer ones above it. 16.7 ms is
            // one frame at 60 a second.
            yield return new Figure($"dearest {kind}s of {costs.Count}: {name}, 95 in 100 frames", times.Order().ElementAt(times.Count * 95 / 100), "ms", 16.7);
        }
    }

    static void EnterMap(Headless run, string map)
    {
        // The streets of a festival are entered through the festival, which has to be begun first;
        // any other map is a plain change of scene.
        if (StreetStand.FestivalOf(map) is { } festival)
        {
            StreetStand.Begin(festival, week: 4);
            StreetStand.Enter(run);
        }
        else
        {
            Global.JumpSceneAsync(map, false);
            // The name alone is not enough: the jump must be over too before the map gets its time
            // to settle.
            run.Until(() => Scenes.Active.Name == map && !Global.IsJumpingScene, 30, map);
        }
        run.Seconds(5);
    }

    static void EnterFloor(Headless run, string floor)
    {
        if (floor == HallStand.Scene)
            HallStand.Enter(run);
        else
            YachtStand.Enter(run, floor);
        run.Seconds(2);
    }

    static void OpenPanel(Headless run, string panel)
    {
        PanelStand.EnterCity(run);
        PanelStand.Open(panel);
        run.Seconds(2);
    }
}
