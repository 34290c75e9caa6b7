/*
 * Turns the name given on the command line into something on the screen of a running Headless.
 * Show tries the kinds of names in a fixed order and hands over to one method, which sets up the
 * player's state through the stands and then enters the place. Options are read where they are
 * needed, each with its own default. A name that fits nothing ends in a StageException from
 * NearNames, which the caller has to catch.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Dev;

/// <summary>Brings what a picture is wanted of onto the screen: a level, a panel, a scene, a stage or any other template.</summary>
sealed class ShotScene(Headless run, Arguments arguments)
{
    const string Panels = "UIWindow/";
    const int FirstOfEvents = 17000000;   // level

    readonly string language = arguments.Text("lang") ?? "en";
    readonly int reached = (int)arguments.Number("reached", 0);

    int Count(string option, int otherwise) => (int)arguments.Number(option, otherwise);

    public void Show(string what)
    {
        // The order decides. Numbers come first because Enum.TryParse would accept them as cities
        // too, and a stage goes before a template of the same name.
        if (int.TryParse(what, out var level))
            ShowLevel(level);
        else if (what.StartsWith(Panels, StringComparison.Ordinal))
            ShowPanel(what);
        else if (what == HallStand.Scene)
            ShowHall();
        else if (what is "Home" or "Home2" or "Home3")
            ShowYacht(what);
        else if (StreetStand.FestivalOf(what) is { } festival)
            ShowStreet(festival);
        else if (what == PlayerStand.Map)
            ShowMap();
        else if (what == GameWorldMapName)
            ShowGlobe();
        else if (Enum.TryParse<CityScenes>(what, out var city))
            PlayerStand.EnterMap(run, language, reached, (int)city);
        else if (Stage.All().Find(stage => stage.Name == what || Path.GetFileName(stage.Name) == what) is { } stage)
            Play(stage);
        else
            ShowTemplate(what);
    }

    void ShowLevel(int level)
    {
        PlayerStand.Start(run, language, reached);
        // "3 5" becomes [3, 5]; anything that is no number throws a FormatException.
        int[] boosters = [.. (arguments.Text("boosters") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        // Without --upgrades, levels above FirstOfEvents are entered with 0 and the others with 1.
        if (!Level.EnterUpgraded(run, level, Count("upgrades", level > FirstOfEvents ? 0 : 1), boosters))
            throw new StageException($"there is no level {level}");
        if (arguments.Has("play"))
            new LevelBot(run, 1, 0.7f).Play(arguments.Number("play", 0));
    }

    void ShowPanel(string what)
    {
        if (!Assets.Has(what))
            throw NearNames.Instead(what);
        // With --reached the panel opens over the map of such a player, otherwise on the panel
        // stand.
        if (reached > 0)
            PlayerStand.EnterMap(run, language, reached);
        else
            PanelStand.Enter(run, language);
        // Assets know the panel by its whole name, but Open wants it without the prefix:
        // "UIWindow/Shop" is opened as "Shop".
        PanelStand.Open(what[Panels.Length..], arguments.Text("with"));
    }

    void ShowHall()
    {
        // A smaller --reached is raised to 25; the yacht does the same with 12. The festival and
        // decorations are set before the hall is entered.
        PlayerStand.Start(run, language, Math.Max(25, reached));
        HallStand.BeginFestival(Count("festival", 0));
        HallStand.Decorate(Count("owned", 32));
        HallStand.Enter(run);
        HallStand.CloseShop(run);
    }

    void ShowYacht(string floor)
    {
        PlayerStand.Start(run, language, Math.Max(12, reached));
        YachtStand.Furnish(Count("tasks", int.MaxValue), Count("skin", 0));
        PlayerStand.HearTheNews();
        YachtStand.Enter(run, floor);
        YachtStand.Look(Count("room", -1));
    }

    void ShowStreet(int festival)
    {
        PlayerStand.Start(run, language, Math.Max(25, reached));
        StreetStand.Begin(festival, Count("week", 1));
        StreetStand.Win(Count("won", 0));
        StreetStand.Enter(run);
    }

    void ShowMap()
    {
        // Without a positive --won this is the plain map, with --reached raised to at least 1.
        // Otherwise the player starts at the level won, and --reached is not used.
        if (Count("won", 0) is not (> 0 and var won))
        {
            PlayerStand.EnterMap(run, language, Math.Max(1, reached));
            return;
        }
        PlayerStand.Start(run, language, won);
        MapStand.WinKey(run, won);
    }

    void ShowGlobe()
    {
        PlayerStand.Start(run, language);
        GlobeStand.Enter(run, Count("city", 1), arguments.Has("passed"));
    }

    void ShowTemplate(string what)
    {
        if (!Scenes.Exists(what) && !Assets.Has(what))
            throw NearNames.Instead(what);
        // The language is set up through the panel stand for templates alone; for a scene, --lang
        // has no effect here.
        if (arguments.Has("lang") && !Scenes.Exists(what))
            PanelStand.Enter(run, language);
        Stand.Show(run, what);
    }

    void Play(Stage stage)
    {
        // Has to be set before Begin, which makes the lines.
        stage.Language = language;
        foreach (var (place, line) in stage.Begin(run).Take(Count("steps", int.MaxValue)).Index())
        {
            line.Run();
            // The step's number goes before the extension: out.png becomes out.1.png, out.2.png
            // and so on.
            if (arguments.Has("each"))
                run.Shot(Path.ChangeExtension(Path.GetFullPath(arguments.Need(1, "the picture's file")), $"{place + 1}.png"), (float)arguments.Number("scale", 0.5));
        }
    }
}
