using System.Reflection;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>Draws a scene, a panel or any other template, or a stage, without a window.</summary>
static class ShotVerb
{
    const string Panels = "UIWindow/";
    const int FirstOfEvents = 17000000;   // level

    public static int Run(Arguments arguments)
    {
        var what = arguments.Need(0, "what to show");
        var path = Path.GetFullPath(arguments.Need(1, "the picture's file"));
        Assembly.Load("Tobrellan.Game");
        Bakery.EnsureReady();
        var errors = 0;
        Log.Quiet = true;
        Log.Written += entry =>
        {
            errors += entry.Level == LogLevel.Error ? 1 : 0;
            if (entry.Level == LogLevel.Error || arguments.Has("log"))
                Console.WriteLine(entry.Text);
        };
        Occasion.Take(arguments, isQuietOtherwise: true);
        using var run = Headless.Start((int)arguments.Number("seed", 1));
        try
        {
            BeginnerGuideManager.GivesLessons = arguments.Has("lesson");
            Show(run, what, arguments);
            Pupil.GoTo(run, (int)arguments.Number("lesson", 0));
            run.Seconds(arguments.Number("at", 1));
            Script.Play(run, arguments.Text("do") ?? "");
            if (arguments.Has("whole"))
                MapStand.ShowWhole(run);
        }
        catch (Exception problem) when (problem is StageException or FormatException or InvalidOperationException or TimeoutException)
        {
            Console.WriteLine($"shot: {problem.Message}");
            return 1;
        }
        run.Shot(path, (float)arguments.Number("scale", 0.5));
        Console.WriteLine(errors == 0 ? $"{what} is in {path}" : $"{what} is in {path}, with {errors} errors in the log");
        return errors == 0 ? 0 : 1;
    }

    static void Show(Headless run, string what, Arguments arguments)
    {
        var language = arguments.Text("lang") ?? "en";
        var reached = (int)arguments.Number("reached", 0);
        if (int.TryParse(what, out var level))
        {
            PlayerStand.Start(run, language, reached);
            if (!Level.EnterUpgraded(run, level, (int)arguments.Number("upgrades", level > FirstOfEvents ? 0 : 1), [.. (arguments.Text("boosters") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)]))
                throw new StageException($"there is no level {level}");
            if (arguments.Has("play"))
                new LevelBot(run, 1, 0.7f).Play(arguments.Number("play", 0));
            return;
        }
        if (what.StartsWith(Panels, StringComparison.Ordinal))
        {
            if (!Assets.Has(what))
                throw NearNames.Instead(what);
            if (reached > 0)
                PlayerStand.EnterMap(run, language, reached);
            else
                PanelStand.Enter(run, language);
            PanelStand.Open(what[Panels.Length..], arguments.Text("with"));
            return;
        }
        if (what == HallStand.Scene)
        {
            PlayerStand.Start(run, language, Math.Max(25, reached));
            HallStand.BeginFestival((int)arguments.Number("festival", 0));
            HallStand.Decorate((int)arguments.Number("owned", 32));
            HallStand.Enter(run);
            HallStand.CloseShop(run);
            return;
        }
        if (what is "Home" or "Home2" or "Home3")
        {
            PlayerStand.Start(run, language, Math.Max(12, reached));
            YachtStand.Furnish((int)arguments.Number("tasks", int.MaxValue), (int)arguments.Number("skin", 0));
            PlayerStand.HearTheNews();
            YachtStand.Enter(run, what);
            YachtStand.Look((int)arguments.Number("room", -1));
            return;
        }
        if (StreetStand.FestivalOf(what) is { } festival)
        {
            PlayerStand.Start(run, language, Math.Max(25, reached));
            StreetStand.Begin(festival, (int)arguments.Number("week", 1));
            StreetStand.Win((int)arguments.Number("won", 0));
            StreetStand.Enter(run);
            return;
        }
        if (what == PlayerStand.Map && (int)arguments.Number("won", 0) is > 0 and var won)
        {
            PlayerStand.Start(run, language, won);
            MapStand.WinKey(run, won);
            return;
        }
        if (what == PlayerStand.Map)
        {
            PlayerStand.EnterMap(run, language, Math.Max(1, reached));
            return;
        }
        if (what == Game.CommonDefine.Common.GameWorldMapName)
        {
            PlayerStand.Start(run, language);
            GlobeStand.Enter(run, (int)arguments.Number("city", 1), arguments.Has("passed"));
            return;
        }
        if (Enum.TryParse<Game.CommonDefine.Common.CityScenes>(what, out var city))
        {
            PlayerStand.EnterMap(run, language, reached, (int)city);
            return;
        }
        if (Stage.All().Find(stage => stage.Name == what || Path.GetFileName(stage.Name) == what) is not { } stage)
        {
            if (!Scenes.Exists(what) && !Assets.Has(what))
                throw NearNames.Instead(what);
            if (arguments.Has("lang") && !Scenes.Exists(what))
                PanelStand.Enter(run, language);
            Stand.Show(run, what);
            return;
        }
        stage.Language = language;
        foreach (var (place, line) in stage.Begin(run).Take((int)arguments.Number("steps", int.MaxValue)).Index())
        {
            line.Run();
            if (arguments.Has("each"))
                run.Shot(Path.ChangeExtension(Path.GetFullPath(arguments.Need(1, "the picture's file")), $"{place + 1}.png"), (float)arguments.Number("scale", 0.5));
        }
    }
}
