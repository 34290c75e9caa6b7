/*
 * Checks the tournament from two sides: the generator that makes its row of levels, and one round
 * played by tapping. The generator tests build rows from the shipped levels or reorder small pools
 * made with Level. The last test starts a run of its own inside a tournament taken from the
 * calendar, opens the dialog, wins a level and compares place and score with those noted before.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;
using Tobrellan.Tests.Services;

namespace Tobrellan.Tests.Game.Events;

public class TournamentTests : ServiceTest
{
    static Dictionary<int, List<LevelInfo>> Shipped => CDManager.Data<LevelInfoTable>().GetRegionLevelInfos();

    /// <summary>
    /// Region and failure rate are all the ordering test looks at. The id joins both, 5 and 50
    /// giving 5050, so it stays distinct for distinct pairs with rates below 1000.
    /// </summary>
    static LevelInfo Level(int region, int failureRate) =>
        new() { id = (region * 1000) + failureRate, region = region, lvl = 30, failureRate = failureRate, goals = new(), rewards = new(), orders = new() };

    [Test]
    public void EveryNewestRestaurantHasItsRowOfLevels()
    {
        PlayerStand.Start(Run);
        for (var newest = 8; newest <= TournamentLevelGenerator.MaxRegion; newest++)
        {
            var levels = Row(newest);
            // Row makes a new generator with the same arguments each time, so equal rows show that
            // nothing random or left over gets in.
            Assert.That(levels.Select(Describe), Is.EqualTo(Row(newest).Select(Describe)), "the same again");
            Assert.That(levels.Select(level => level.region), Is.All.InRange(TournamentLevelGenerator.MinRegion, newest));
            // Places count from 0. Timed levels stand at 6, 12 and 18, and their time grows by 10
            // from one to the next.
            Assert.That(levels.Index().Where(place => place.Item.goals.time > 0).Select(place => (place.Index, place.Item.goals.time)).Take(3),
                Is.EqualTo(new[] { (6, 100), (12, 110), (18, 120) }), $"up to restaurant {newest}");
        }

        static List<LevelInfo> Row(int newest)
        {
            var made = new TournamentLevelGenerator(1769500800, newest, Shipped);
            // Looks at 300 levels at most, or fewer if the generator holds fewer.
            return [.. Enumerable.Range(0, Math.Min(300, made.Count)).Select(place => made.GenerateLevel(place)!)];
        }

        static (int, int, int) Describe(LevelInfo level) => (level.id, level.goals.time, level.rewards.diamond);
    }

    // Restaurant and failure rate
    [TestCase("5 50, 5 52, 6 55, 7 60, 8 61, 9 85", "5 50, 6 55, 7 60, 8 61, 9 85, 5 52")]
    [TestCase("5 50, 6 52, 7 55, 8 60, 9 61, 5 70", "5 50, 6 52, 7 55, 8 60, 5 70, 9 61")]
    public void RestaurantsAlternateAndEveryFourthLevelIsALeap(string before, string after)
    {
        var pool = before.Split(", ").Select(pair => pair.Split(' ')).Select(pair => Level(int.Parse(pair[0]), int.Parse(pair[1]))).ToList();
        // The list is reordered in place. In the first case 5 52 would follow 5 50 in the same
        // restaurant and goes to the end; in the second 5 70 moves ahead of 9 61 to the fifth
        // place, the leap after four levels.
        new TournamentLevelGenerator(1, 9, []).FixLevelPool(pool);
        Assert.That(string.Join(", ", pool.Select(level => $"{level.region} {level.failureRate}")), Is.EqualTo(after));
    }

    [Test]
    public void AWonLevelBringsAPointAndTheNextLevel()
    {
        Calendar.UseShipped();
        var run = Calendar.Row("Tournament")!.Next(Clock.DeviceUtc);
        // Four hours after the start the tournament is under way. The calendar is set again below,
        // after the new run has begun.
        Run = Headless.Start(utc: run.Start.AddHours(4));
        Calendar.UseShipped();
        // Has to be set before EnterMap, which brings the player into the game.
        PlayerStand.Prepare = ContestStand.Join;
        PlayerStand.EnterMap(Run, "en", reached: 20, city: 4);
        var tournament = TournamentActivity.Instance;
        var chosen = PlayerRuntimeData.LevelInfo!.id;
        // Opening and leaving the dialog twice must not replace the level chosen in the city; that
        // happens only with the play button.
        for (var look = 0; look < 2; look++)
        {
            UIManager.OpenPanel("StageClearEventDialog");
            Run.Seconds(5);
            Run.Key(Key.Escape);
            Run.Seconds(2);
            Assert.That(PlayerRuntimeData.LevelInfo!.id, Is.EqualTo(chosen), "whoever only looks keeps the city's level");
        }
        UIManager.OpenPanel("StageClearEventDialog");
        Run.Seconds(5);
        // Noted before the level is played, as the start for the comparison at the end.
        var (place, score) = (tournament.GetActivityPoolIdx(), tournament.GetSelfScore());
        Run.Tap("StageClearEventDialog/BG/PlankBorder/PlankButtom/Button");
        Run.Seconds(2);
        Run.Tap("StageClearEventDialog/BG/LevelSide/LevelSelectInfo/Btns/Activity/PlayBtn");
        Run.Until(() => Scenes.Active.Name.Contains("GameScene") && !Global.IsJumpingScene, 30, "the kitchen");
        Run.Seconds(3);
        Assert.That(PlayerRuntimeData.LevelInfo!.region, Is.EqualTo(tournament.currentLevelInfo!.region));
        GameLogicManager.InScene!.Settlement(ECheckResult.ECR_CustomerOverWin);
        Run.Seconds(8);
        // The place moves on by one. A timed level brings three points, a level without time one.
        Assert.That((tournament.GetActivityPoolIdx(), tournament.GetSelfScore()), Is.EqualTo((place + 1, score + (PlayerRuntimeData.LevelInfo.goals.time > 0 ? 3 : 1))));
    }
}
