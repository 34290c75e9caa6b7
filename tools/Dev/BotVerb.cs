using System.Diagnostics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Plays a real level without a window: real panels, real taps. 0 when it was won.</summary>
static class BotVerb
{
    public static int Run(Arguments arguments)
    {
        var level = int.TryParse(arguments.Need(0, "the level's id"), out var id) ? id : throw new UsageException("the level is a number such as 10010011");
        var seed = (int)arguments.Number("seed", 1);
        var skill = (float)arguments.Number("skill", 0.8);
        Bakery.EnsureReady();
        Log.Quiet = true;
        var errors = new List<string>();
        Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Error)
                errors.Add(entry.Text);
        };

        using var run = Headless.Start(seed);
        if (!Level.Enter(run, level))
        {
            Console.WriteLine($"bot: there is no level {level}");
            return 1;
        }
        var clock = Stopwatch.StartNew();
        if (arguments.Has("idle"))
            run.Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSFinish, 1200, "the level's end");
        else
            new LevelBot(run, seed, skill).Play();
        run.Seconds(5);   // customers leave, the result is booked
        foreach (var error in errors.Distinct().Take(10))
            Console.WriteLine(error);
        Console.WriteLine($"{Result(level)}, {PlayerLevelData.IntervalTime:0.0} s played in {clock.Elapsed.TotalSeconds:0.0} s");
        return GameModeBase.GameWin && errors.Count == 0 ? 0 : 1;
    }

    static string Result(int level)
    {
        var stars = Math.Max(0, PlayerRuntimeData.GetCityLevelStatus(PlayerRuntimeData.PlayerSelectedLevel) - 1);
        var (what, reached, goal) = GameModeBase.LevelGoal switch
        {
            GoalType.ForDishes => ("dishes", PlayerLevelData.CurProductCount, GameModeBase.DemandProduct),
            GoalType.ForLikes => ("likes", PlayerLevelData.CurGoodCount, GameModeBase.DemandGood),
            GoalType.ForComboGolds => ("combo gold", PlayerLevelData.GetGameSceneComboGolds(), GameModeBase.DemandComboGolds),
            GoalType.ForRainbowHeart => ("hearts", PlayerLevelData.CurRainbowHeartCount, GameModeBase.DemandRainbowHeart),
            _ => ("gold", PlayerLevelData.GetGameSceneTotalGolds(), GameModeBase.DemandGold),
        };
        return $"level {level} {(GameModeBase.GameWin ? "won" : "lost")}, {stars} stars, {what} {reached}/{goal}, "
            + $"{PlayerLevelData.CurServerCustomerCount} guests, best combo {LevelBot.BestCombo}";
    }
}
