/*
 * Drives the real game headless with random acts and counts what goes wrong. Run plays one Monkey
 * after another, seeded firstSeed plus the round, and gathers their faults into an exit code. A
 * round starts the game in a folder of its own, hands the player a stand, then alternates wild
 * acts with checks. Faults come from three sides: log messages that Hear doesn't excuse, timeouts,
 * and belongings that differ after a restart. Start must have set run before anything else uses
 * it, and Restart replaces it, so nothing may hold on to an old one.
 */
using System.Diagnostics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>
/// An impatient, curious and unlucky player. Each round has its own seed and its own save: wild stretches, after each of which
/// the game must come to rest in good order, and a careful player must still get into a level.
/// </summary>
sealed partial class Monkey(int seed, bool tells, bool wanders)
{
    const int Stretches = 12, ActsInStretch = 70, StretchesToALevel = 4;

    // City and level
    static readonly (int City, int Level)[] stands =
    [
        (1, 0), (1, 0), (1, 4), (1, 9), (1, 10), (1, 11), (1, 20), (1, 30), (1, 31), (1, 60), (1, 90), (2, 0), (2, 12), (3, 30), (4, 20), (7, 1), (10, 40), (13, 25), (16, 10),
    ];

    // Warnings that tell of nothing wrong
    static readonly string[] routine = ["[TouchEventsManager] UICanvas", "CheckOpenLevelPaneL panel.IsOpened", "CheckOpenLevelPanel Global.IsJumpingScene",
        "Enter Restaurant Tutorial Is Opening"];

    // What the game says of answers that make no sense
    static readonly string[] complaints = ["The store's answer is unreadable", "The list of content cannot be read", "has its times in the wrong order", "Season 0 is left out", "but did not say which"];

    /// <summary>
    /// The acts are drawn from this one sequence, so a draw added, removed or moved shifts all that
    /// follow it, and a seed reported earlier then plays a different round.
    /// </summary>
    readonly Dice chance = Rand.New(seed);
    readonly List<string> faults = [];
    Headless run = null!;
    /// <summary>
    /// Device time handed to the next Start; Restart moves it on by the time away, so the calendar
    /// continues across restarts.
    /// </summary>
    DateTime today = Headless.FirstDay;
    int starts, done;
    string lastAct = "";
    bool isEquipped;

    /// <param name="panels">Of all there are, it tells at the end which it never met.</param>
    public static int Run(int firstSeed, double minutes, double rounds, bool tells, bool wanders, IEnumerable<string> panels)
    {
        var clock = Stopwatch.StartNew();
        var (round, acts, restarts) = (0, 0, 0);
        HashSet<string> faults = [];
        // The time limit is looked at only between rounds; a round that has begun is played to its
        // end.
        for (; round < rounds && clock.Elapsed.TotalMinutes < minutes; round++)
        {
            var monkey = new Monkey(firstSeed + round, tells, wanders);
            monkey.PlayRound();
            (acts, restarts) = (acts + monkey.done, restarts + monkey.starts - 1);
            // A set, so the same text from three rounds is printed three times but counts as one
            // fault.
            faults.UnionWith(monkey.faults);
        }
        Console.WriteLine($"{round} rounds, {acts} acts, {pressed.Count} different controls pressed, {restarts} restarts, {faults.Count} faults");
        Console.WriteLine($"never met: {string.Join(' ', panels.Except(met))}");
        return faults.Count == 0 ? 0 : 1;
    }

    void PlayRound()
    {
        var folder = Directory.CreateTempSubdirectory("tobrellan-monkey-");
        // Listens before the game starts, so that warnings from loading count too.
        Log.Written += Hear;
        try
        {
            Files.UseFolder(folder.FullName);
            if (wanders)
                today = ChooseDay();
            Start();
            Equip();
            for (var stretch = 0; stretch < Stretches; stretch++)
            {
                for (var act = 0; act < ActsInStretch; act++)
                    Act();
                CheckAtRest();
                // With 12 stretches and 4 to a level this holds for stretch 3, 7 and 11, so the
                // last stretch also ends with a careful level.
                if (stretch % StretchesToALevel == StretchesToALevel - 1)
                    GoOnCarefully();
            }
        }
        catch (TimeoutException problem)
        {
            // Only a timeout becomes a fault of the round; any other exception passes through the
            // cleanup and ends the whole run.
            Fault(problem.Message);
        }
        finally
        {
            // Closing comes first, while Hear still listens and the folder still exists. Without
            // the unsubscribing, this monkey would go on hearing the rounds after it.
            run.Dispose();
            Log.Written -= Hear;
            folder.Delete(recursive: true);
        }
    }

    void Equip()
    {
        // Consecutive seeds walk through the stands: of 19, seed 4 gets (1, 10) and seed 23 gets
        // it again. City 1 at level 0 skips the block below and stays a new player.
        var (city, level) = stands[seed % stands.Length];
        if (city > 1 || level > 0)
        {
            if (city > 1)
                PlayerStand.Travel(city, level);
            else
                PlayerStand.Reach(level);
            if (city == 1 && level % 10 == 0 && chance.Int(0, 2) == 0)   // one star before the next restaurant
            {
                PlayerRuntimeData.PlayerLevelInfo(level, 3, true);
                PlayerRuntimeData.PlayerTickets(1, false);
            }
            PlayerRuntimeData.PlayerGolds(chance.Int(0, 2) * 20_000, false, 0, EExpendTargetType.Undefined, 0, 0);
            PlayerRuntimeData.PlayerDiamons(chance.Int(0, 2) * 500, false, EExpendTargetType.Undefined, 0, 0);
            // A product of two draws: 0 in the first takes nothing, 1 and 4 take four hearts, one
            // at a time.
            for (var lost = chance.Int(0, 2) * chance.Int(4, 6); lost > 0; lost--)
                PlayerRuntimeData.PlayerEnergy(-1, false);
            PlayerRuntimeData.SetMiniGameLevelCount(MiniGameManager.TriggerCount - 1);   // the next won level brings one
            if (chance.Int(0, 3) == 0)
                YachtStand.Furnish(chance.Int(1, 150));
            foreach (var booster in Enum.GetValues<EProp>().Where(prop => prop < EProp.EP_PropDiamonds && chance.Int(0, 3) == 0))
                PropManager.AddProp(booster, 2, false);
        }
        if (wanders && chance.Int(0, 2) == 0)
            OneOf(Scenario.Stories)(run);
        isEquipped = true;
        purse = null;
        run.Frames(1);
        // Sends all that was just handed out through a save and a load, and Restart compares the
        // two. This counts as a restart in the totals.
        Restart(properly: true, TimeSpan.Zero);
    }

    void Start()
    {
        starts++;
        purse = null;
        // Each start gets a seed of its own, 7001 and then 7002 for seed 7, so a restart doesn't
        // repeat the session before it.
        run = Headless.Start((seed * 1000) + starts, utc: today, nextFrame: Frame);
        Platform.Reach = reach;
        StrikeServices();
        BeginnerGuideManager.GivesLessons = true;
        PlayerStand.SeesOffers = true;
        PlayerStand.ReachTitle(run);
        // Only on the first start, since later ones load a save in which the scenario has already
        // happened.
        if (starts == 1)
            PlayerStand.Prepare?.Invoke(run);
    }

    void Restart(bool properly, TimeSpan away)
    {
        today = Clock.DeviceUtc + away;
        if (properly)
            run.Dispose();
        // Read after the closing but before Start, while the old session's values are still in
        // memory; afterwards they would be the loaded ones. Hearts are left uncounted until
        // heartsAreDueUntil, which LetTimePass sets one second ahead.
        var (before, hearts, counts) = (Belongings.Now, PlayerRuntimeData.PlayerEnergy(), Clock.Now >= heartsAreDueUntil && !HeartsMayBeGiven);
        var (most, isChoosing) = (Common.GetPlayerMaxEnergy(), Common.TicketCount != 0 || UIManager.CheckPanelOpeningByName("HomeItemSkinDialog"));
        var hasGifts = DailyTaskManager.Instance.IsDailyTaskWaitReward() || Enum.GetValues<ELocalDayActReward>().Any(PlayerRuntimeData.sLocalActMag.IsDayGiftReady);
        heartsAreDueUntil = 0;
        Start();
        if (!IsSame(Belongings.Now, before, isChoosing, hasGifts))
            Fault($"a restart made {Belongings.Now} of {before}");
        if (counts)
            CheckHeartsGrew(hearts, most, away.TotalSeconds);
    }

    void GoOnCarefully()
    {
        if (PlayerRuntimeData.PlayerKeys() == PlayerRuntimeData.CurentCityMaxKey())
            return;   // there may be no level left
        Tell("goes on carefully");
        // The Traveller is made anew for each try because Restart has replaced run. Each failure
        // moves the day on by 25 minutes, so three of them make 75.
        while (!new Traveller(run, null, []).GoToKitchen())
            Restart(properly: true, TimeSpan.FromMinutes(25));
    }

    void Hear(LogEntry entry)
    {
        // The ResetEvents message is excused only while trouble is set, the complaints from the
        // first trouble on, even once it has gone. Messages about a broken file pass only for
        // paths in halfWritten. Texts are matched by parts, so a short entry in routine would
        // silence much more than intended.
        if (entry.Level == LogLevel.Info || (trouble is not null && entry.Text.Contains("Trigger ResetEvents"))   // a lost answer is waited for longer than taps are locked
            || (hasSeenTrouble ? routine.Concat(complaints) : routine).Any(entry.Text.Contains) || halfWritten.Any(file => entry.Text == $"{file}: the copy before it is used" || entry.Text.StartsWith($"{file} makes no sense") || entry.Text.StartsWith($"{Path.GetRelativePath(Files.Data, file)}: the secret")))
            return;
        Fault($"{entry.Level}: {entry.Text}");
        if (tells)
            Console.WriteLine(Environment.StackTrace);
    }

    void Fault(string text)
    {
        if (faults.Contains(text))
            return;
        faults.Add(text);
        Console.WriteLine($"--seed {seed}, act {done} ({lastAct}): {text}");
    }

    void Tell(string act)
    {
        // Kept even when nothing is printed, because Fault names the last act; call Tell before
        // acting, or a fault is put down to the act before.
        lastAct = act;
        if (tells)
            Console.WriteLine($"{done} {Clock.Now:0.00} [{Traveller.Look()}] {act}");
    }
}
