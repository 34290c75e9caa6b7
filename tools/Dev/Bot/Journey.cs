/*
 * Plays the game from the title, level by level, prints how it went and returns 0 for success. Run
 * gives the saves a temporary folder, Go repeats PlayNextLevel until a goal or a limit is met, and
 * Restart ends the game and starts it again on those saves. Start replaces run, while the other
 * fields carry on: played and today continue the time, defeats and guildmate what the player has
 * been through. Restart also compares the belongings before and after, and a difference goes into
 * errors, which spoils the result.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>
/// A new player goes from the title through level after level. Now and then the game ends, half of the times without
/// notice, and is started again on the same files.
/// </summary>
/// <param name="goal">The restaurant whose first won level ends the journey; 0 for none.</param>
/// <param name="ahead">Where it begins. A journey to an event stays there.</param>
sealed class Journey(int seed, float skill, List<string> errors, int fps, int goal, HeadStart? ahead)
{
    const int MostTries = 5;   // for each level, on average
    static readonly TimeSpan Pause = TimeSpan.FromMinutes(1), Night = TimeSpan.FromHours(9);

    Headless run = null!;
    DateTime today = Headless.FirstDay;
    double played;
    int starts, won, tries, restaurant;
    GameLogicManager? last;
    readonly Guildmate guildmate = new(founds: seed % 2 == 0);
    readonly Dictionary<int, int> defeats = [];   // by level, since it was won last
    readonly SortedDictionary<int, CityBook> cities = [];

    public static int Run(int levels, int seed, float skill, int restartEvery, List<string> errors, HeadStart? ahead = null, int fps = 60, int goal = 0)
    {
        var folder = Directory.CreateTempSubdirectory("tobrellan-journey-");
        try
        {
            Files.UseFolder(folder.FullName);
            return new Journey(seed, skill, errors, fps, goal, ahead).Go(levels, restartEvery);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    int Go(int levels, int restartEvery)
    {
        var arrived = true;
        Start();
        try
        {
            // With restartEvery at 3, three tries are played and a restart comes before the
            // fourth. The limit on tries ends a journey that keeps losing: 10 levels allow 50.
            for (var sinceStart = 0; won < levels && tries < levels * MostTries && !HasArrived; sinceStart++)
            {
                if (sinceStart >= restartEvery)
                {
                    Restart(Pause);
                    sinceStart = 0;
                }
                PlayNextLevel();
            }
            run.Seconds(10);
        }
        catch (TimeoutException problem)
        {
            Console.WriteLine($"{problem.Message}; {Traveller.Look()}");
            arrived = false;
        }
        // Result and belongings come from the live game, so they are read before Stop disposes of
        // it.
        var isDone = won >= levels || HasArrived;
        var own = Belongings.Now;
        var guild = $"{guildmate}";
        Stop(properly: true);
        foreach (var error in errors.Distinct().Take(20))
            Console.WriteLine(error);
        foreach (var (city, book) in cities)
            Console.WriteLine($"city {city}: {book}");
        Console.WriteLine(guild);
        // An upgrade level is a digit that starts at '1', so "1231" makes 0 + 1 + 2 + 0 = 3
        // upgrades.
        Console.WriteLine($"{won} levels won in {tries} tries, {own.Golds} gold, {own.Stars} stars, {Written(played)} played, "
            + $"{own.Keys} keys, {own.Upgrades.Sum(level => level - '1')} upgrades, {own.Furniture} pieces on the yacht, restaurant {restaurant} reached, {starts - 1} restarts, {errors.Count} errors");
        return arrived && isDone && errors.Count == 0 ? 0 : 1;
    }

    void PlayNextLevel()
    {
        var traveller = new Traveller(run, last, defeats, seed + tries) { Guildmate = guildmate };
        // Taken before the way to the kitchen, so diamonds spent there count for this level too.
        var (diamonds, waits) = (PlayerRuntimeData.PlayerDiamons(), 0);
        for (; !traveller.GoToKitchen(); waits++)
            Restart(Night);   // no hearts left
        new LevelBot(run, seed + tries, skill).Play();
        tries++;
        restaurant = Math.Max(restaurant, GameModeBase.ShopType);
        last = GameLogicManager.InScene;
        if (GameInstance.LevelCurrentStatus != EGameStatus.EGSFinish)
            throw new TimeoutException($"level {PlayerRuntimeData.LevelInfo?.id} does not end");
        // A lost level of an event ends on its map.
        run.Until(() => IsOpen("GameWinPanel") || IsOpen("GameFailReasonPanel") || IsOpen("GameFailPanel") || GameLogicManager.InScene.Live() is null, 30, "the level's result");
        var level = PlayerRuntimeData.PlayerSelectedLevel;
        if (GameModeBase.GameWin)
        {
            won++;
            defeats.Remove(level);
        }
        else
        {
            defeats[level] = defeats.GetValueOrDefault(level) + 1;
        }
        var city = PlayerRuntimeData.PlayerSelectedWorld;
        cities[city] = cities.GetValueOrDefault(city).With(GameModeBase.GameWin, waits, PlayerRuntimeData.PlayerDiamons() - diamonds);
        Console.WriteLine($"{tries}. level {PlayerRuntimeData.LevelInfo?.id} {(GameModeBase.GameWin ? "won" : "lost")}, {PlayerRuntimeData.PlayerGolds()} gold{Cycle()}");
        // A pause that differs from try to try but repeats with the seed: seed 3 and 6 tries give
        // 1 + 6 = 7 seconds.
        run.Seconds(seed * 7 % 5 + tries % 4 * 3);
    }

    // Of the festival levels that repeat
    static string Cycle() =>
        PlayerRuntimeData.LevelInfo is { repeatMission: not 0 } level
            ? $", tier {level.diffControl}, {FestivalActivityData.Instance.GetActivityRepeatStepCount(-1)} in this cycle, {FestivalActivityData.Instance.GetActivityRestaurantInfo(-1)!.RepeatGiftCount} gifts"
            : "";

    /// <summary>
    /// The field restaurant keeps the highest one played, even if the level there was lost, so the
    /// win has to be asked for as well.
    /// </summary>
    bool HasArrived => TourIsOver || (goal > 0 && restaurant >= goal && GameModeBase.GameWin);

    static bool TourIsOver => WorldTour.NewestIsPassed && !WorldTour.NextIsDue;

    /// <summary>
    /// Hours are worked out apart so that they can pass 24: 90061 seconds give 25:01:01.
    /// </summary>
    static string Written(double seconds) => $"{(int)(seconds / 3600)}:{TimeSpan.FromSeconds(seconds):mm\\:ss}";

    static bool IsOpen(string panel) => UIManager.CheckPanelOpeningByName(panel);

    void Start()
    {
        starts++;
        run = Pupil.Start(seed + starts, today, Heard, fps);
        PlayerStand.SeesOffers = true;
        PlayerStand.ReachTitle(run);
        // Done at the first start alone, since later ones find it in the saves. An event's
        // restaurant is not saved and has to be opened again each time.
        if (starts == 1)
        {
            PlayerStand.Prepare?.Invoke(run);
            ahead?.Give();
        }
        if (ahead is not { IsEvent: true } place)
            return;
        place.OpenEvent();
        StreetStand.Enter(run);
    }

    void Heard(int step)
    {
        Console.WriteLine($"   step {step} at {Written(played + Clock.Now)}");
        if (Environment.GetEnvironmentVariable("LESSON_PICTURES") is { } folder)
            run.Shot(Path.Combine(folder, $"{played + Clock.Now:00000}-{step}.png"), 0.35f);
    }

    void Stop(bool properly)
    {
        // Both clocks belong to the running game, so they are read before it goes. Without Dispose
        // it ends with no notice.
        played += Clock.Now;
        today = Clock.DeviceUtc;
        if (properly)
            run.Dispose();
    }

    void Restart(TimeSpan away)
    {
        var before = Belongings.Now;
        // The first restart comes without notice, the second properly, and so on by turns.
        Stop(properly: starts % 2 == 0);
        // Has to follow Stop, which sets today anew; added earlier, the time away would be lost.
        today += away;
        Start();
        if (Belongings.Now != before)
            errors.Add($"restart {starts - 1} lost something: {before} became {Belongings.Now}");
    }

    readonly record struct CityBook(int Won, int Tries, int Waits, int Earned, int Spent)
    {
        /// <summary>
        /// The diamonds are the level's net change: -30 adds 30 to Spent and nothing to Earned, and
        /// 20 gained with 50 paid in one level also count as 30 spent.
        /// </summary>
        public CityBook With(bool isWon, int waits, int diamonds) =>
            new(Won + (isWon ? 1 : 0), Tries + 1, Waits + waits, Earned + Math.Max(0, diamonds), Spent - Math.Min(0, diamonds));

        public override string ToString() => $"{Won} levels won in {Tries} tries, {Waits} waits for hearts, {Earned} diamonds earned, {Spent} spent";
    }
}
