/*
 * Turns the first argument into a mode of play and returns 0 or 1 for the modes played here, while
 * journey, monkey, rates and tune are handed on with their options. Errors gather in one static
 * list, filled by a listener on the log and by Play itself. A single level and the series of "any"
 * both go through Play, which starts a game of its own, brings the level to its end and sums it up
 * in a line. Whoever starts another round in the same process has to clear the list first, as
 * PlayMany does.
 */
using System.Diagnostics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>
/// Plays a real level without a window: real panels, real taps. 0 when it was won. "any" plays levels, seeds, skills and
/// boosters by chance, and looks for errors, guests that hang about and levels that do not end. "journey" is a new player on
/// the way through the cities. "rates" tells how often a newcomer wins each level, and "tune" makes that what it should be.
/// </summary>
static class BotVerb
{
    const double longest = 1200;   // seconds of play
    const int wholeTour = 10_000;   // levels, at most

    /// <summary>
    /// Only PlayMany hands these out, each taken or left by a draw of its own. A single level is
    /// played with none.
    /// </summary>
    static readonly int[] boosters = [100201, 100202, 100203, 100204, 100206];

    /// <summary>
    /// Journey, Rates and Tuner are given this same list, so what the log listener adds during
    /// their runs reaches them too.
    /// </summary>
    static readonly List<string> errors = [];

    public static int Run(Arguments arguments)
    {
        var what = arguments.Need(0, "the level's id");
        Bakery.EnsureReady();
        Log.Quiet = true;
        // Listens before the occasion is set and any mode starts, so errors from there on are
        // kept. The bake above is already over by then.
        Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Error)
                errors.Add(entry.Text);
        };
        // Quiet is the default for every mode but journey and monkey, and for a journey whose head
        // start is an event. The arguments go along, so that Take sees what was asked for.
        Occasion.Take(arguments, isQuietOtherwise: what is not ("journey" or "monkey") || HeadStartOf(arguments) is { IsEvent: true });
        var seed = (int)arguments.Number("seed", 1);
        if (what == "journey")
            return Travel(arguments, seed);
        if (what == "monkey")
            return Monkey.Run(seed, arguments.Number("minutes", 2), arguments.Number("rounds", double.MaxValue), arguments.Has("log"), wanders: !arguments.Has("date") && !arguments.Has("during"), LabelCheck.Panels());
        if (what == "rates")
            return Rates.Run(arguments, errors);
        if (what == "tune")
            return Tuner.Run(arguments, errors);
        if (what == "any")
            return PlayMany(seed, (int)arguments.Number("times", 100));
        if (!int.TryParse(what, out var level))
            throw new UsageException("the level is a number such as 10010011");

        // Play has to come before the errors are printed, since it adds its own complaints to
        // them. A won level still gives 1 when anything was logged.
        var won = Play(level, seed, (float)arguments.Number("skill", 0.8), [], arguments.Has("idle"), out var line);
        foreach (var error in errors.Distinct().Take(10))
            Console.WriteLine(error);
        Console.WriteLine(line);
        return won && errors.Count == 0 ? 0 : 1;
    }

    static int Travel(Arguments arguments, int seed)
    {
        var goal = (int)arguments.Number("to", 0);
        // With a goal the number of levels is only a ceiling, 10000 unless told otherwise; without
        // one the journey is 20 levels long.
        var levels = (int)arguments.Number("levels", goal > 0 ? wholeTour : 20);
        var (skill, restartEvery) = ((float)arguments.Number("skill", 0.8), (int)arguments.Number("restart-every", 3));
        return Journey.Run(levels, seed, skill, restartEvery, errors, HeadStartOf(arguments), (int)arguments.Number("fps", 60), goal);
    }

    /// <summary>
    /// Null means an ordinary start. A city of 1 alone counts as that, while a region of 5 alone
    /// gives city 1, region 5 and from 0.
    /// </summary>
    static HeadStart? HeadStartOf(Arguments arguments) =>
        arguments.Has("region") || arguments.Has("from") || arguments.Number("city", 1) > 1
            ? new((int)arguments.Number("city", 1), (int)arguments.Number("region", 0), (int)arguments.Number("from", 0))
            : null;

    /// <summary>
    /// Gives back whether the level was won, which is separate from whether something went wrong: a
    /// lost level adds no error, and a won one with a guest left behind does. An unknown id returns
    /// false with a line that says so, and adds no error here.
    /// </summary>
    static bool Play(int level, int seed, float skill, int[] props, bool idle, out string line)
    {
        using var run = Headless.Start(seed);
        if (!Level.EnterPrepared(run, level, props))
        {
            line = $"bot: there is no level {level}";
            return false;
        }
        var clock = Stopwatch.StartNew();
        if (idle)
            for (var end = Clock.Now + longest; GameInstance.LevelCurrentStatus != EGameStatus.EGSFinish && Clock.Now < end; run.Frames(1))
                LevelBot.Answer(run);   // nobody plays, but the offer to go on wants an answer
        else
            new LevelBot(run, seed, skill).Play(longest);
        // Taken before the wait below, so a level that only finishes during those eight seconds
        // still counts as one that does not end. The look for remaining guests comes after the
        // wait, to give them time to go.
        var ended = GameInstance.LevelCurrentStatus == EGameStatus.EGSFinish;
        run.Seconds(8);   // guests leave, the result is booked
        if (!ended)
            errors.Add($"level {level} does not end");
        else if (!GameInstance.IsSceneEmpty())
            errors.Add($"level {level} is over, but somebody is still there");
        line = $"{Result(level)}, {PlayerLevelData.IntervalTime:0.0} s played in {clock.Elapsed.TotalSeconds:0.0} s";
        return GameModeBase.GameWin;
    }

    static int PlayMany(int seed, int times)
    {
        // The levels are picked from the tables before the first game is started, so the tables
        // must be loaded here.
        CDManager.LoadConfig();
        // Only levels whose region has a kitchen file with at least one food can be drawn.
        int[] levels = [.. CDManager.Data<LevelInfoTable>().LevelInfos.Values.Where(level => KitchenFile.Of(level.region) is { Foods.Count: > 0 }).Select(level => level.id)];
        var chance = Rand.New(seed);
        var (won, bad) = (0, 0);
        var (clock, played) = (Stopwatch.StartNew(), 0.0);
        for (var round = 0; round < times; round++)
        {
            // The list is shared by all rounds; without this, one bad round would make every later
            // one look bad.
            errors.Clear();
            // All chance comes from one generator in a fixed order: level, seed, skill, one draw
            // for each booster, then whether the bot stays idle. Another draw in between shifts
            // all that follows, and the same seed then gives a different series.
            var (level, own, skill) = (levels[chance.Int(0, levels.Length)], chance.Int(1, 1_000_000), chance.Float(0, 1));
            int[] props = [.. boosters.Where(_ => chance.Int(0, 6) == 0)];
            if (Play(level, own, skill, props, chance.Int(0, 20) == 0, out _))
                won++;
            played += PlayerLevelData.IntervalTime;
            if (errors.Count == 0)
                continue;
            // A round can count as won and as bad at once. Only its first error is printed, and
            // only bad rounds decide the exit code; defeats do not.
            bad++;
            Console.WriteLine($"bot {level} --seed {own} --skill {skill:0.00} with [{string.Join(' ', props)}]: {errors[0]}");
        }
        Console.WriteLine($"{times} levels, {won} won, {bad} with errors; {played:0} s played in {clock.Elapsed.TotalSeconds:0} s");
        return bad == 0 ? 0 : 1;
    }

    static string Result(int level)
    {
        // The stored status is one more than the stars: 1 is open without a star, 4 is three
        // stars. The floor at 0 keeps a status of 0 from giving -1.
        var stars = Math.Max(0, PlayerRuntimeData.GetCityLevelStatus(PlayerRuntimeData.PlayerSelectedLevel) - 1);
        // Each kind of goal has its own counter and its own demand, which must be taken as a pair;
        // any kind not named here is measured in total gold.
        var (what, reached, goal) = GameModeBase.LevelGoal switch
        {
            GoalType.ForDishes => ("dishes", PlayerLevelData.CurProductCount, GameModeBase.DemandProduct),
            GoalType.ForLikes => ("likes", PlayerLevelData.CurGoodCount, GameModeBase.DemandGood),
            GoalType.ForComboGolds => ("combo gold", PlayerLevelData.GetGameSceneComboGolds(), GameModeBase.DemandComboGolds),
            GoalType.ForRainbowHeart => ("hearts", PlayerLevelData.CurRainbowHeartCount, GameModeBase.DemandRainbowHeart),
            _ => ("gold", PlayerLevelData.GetGameSceneTotalGolds(), GameModeBase.DemandGold),
        };
        return $"level {level} {(GameModeBase.GameWin ? "won" : "lost")}, {stars} {(stars == 1 ? "star" : "stars")}, {what} {reached}/{goal}, "
            + $"{PlayerLevelData.CurServerCustomerCount} guests, best combo {LevelBot.BestCombo}";
    }
}
