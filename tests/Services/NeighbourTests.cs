/*
 * Checks the simulated neighbours, first directly through Neighbours with fixed seeds, then
 * through the leaderboard that the game gets from the service. The direct tests compare wins,
 * stars and levels at chosen times, without starting a player. The board tests start one and read
 * the board again after a restart, after thirty days, or after the player's stars have changed.
 */
using System.Text.Json;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Tests.Services;

public class NeighbourTests : ServiceTest
{
    static readonly DateTime founded = Headless.FirstDay.Date;

    [TestCase(30, 4, 10)]
    [TestCase(30, 3, 10)]
    [TestCase(7, 3, 3)]
    public void AnOrdinaryPlayerEndsHighInAGroupAndAKeenOneWins(int size, int days, int worstRank)
    {
        for (var seed = 1; seed <= 100; seed++)
        {
            // Steps of seven hours let the joining fall on different times of day.
            var joined = founded.AddHours(seed * 7);
            // One place of the group is left for the player himself.
            var wins = new Neighbours(seed, founded).Group(size - 1, seed).ConvertAll(one => one.Wins(joined, joined.AddDays(days)));
            // The ordinary player wins 8 levels a day, 24 in three days, and his rank is one more
            // than the number who won more. The keen one with 20 a day must beat them all.
            Assert.That(1 + wins.Count(theirs => theirs > 8 * days), Is.LessThanOrEqualTo(worstRank), $"seed {seed}");
            Assert.That(wins.Max(), Is.LessThan(20 * days));
        }
    }

    [Test]
    public void TheyGetOnOnlyWhileOnlineAndNeverFallBack()
    {
        var all = new Neighbours(7, founded);
        foreach (var one in all.Group(20, 0))
        {
            for (var now = founded; now < founded.AddDays(3); now = now.AddMinutes(10))
            {
                var won = one.Wins(founded, now.AddMinutes(10)) - one.Wins(founded, now);
                // Online at either end of the ten minutes allows progress; offline at both demands
                // none.
                Assert.That(won, one.IsOnline(now) || one.IsOnline(now.AddMinutes(10)) ? Is.GreaterThanOrEqualTo(0) : Is.Zero);
            }
            var years = Enumerable.Range(0, 75).Select(year => founded.AddYears(year)).ToList();
            Assert.That(years.Select(one.Stars), Is.Ordered.And.All.LessThan(16 * 90 * 3));
            Assert.That(years.Select(year => PlayerRuntimeData.PlaceOfMaxLevel(one.Level(year))), Is.Ordered.And.All.InRange((1, 1), (16, 90)));
            Assert.That(all.ById(one.Id), Is.EqualTo(one));
        }
        Assert.That(all.ById("0123456789ABCDEF"), Is.Null);
    }

    [Test]
    public void TheBoardHoldsTheBestHundredAlsoAfterARestart()
    {
        PlayerStand.Start(Run, reached: 3);
        var board = Board();
        Assert.That(board.Select(row => row.position), Is.EqualTo(Enumerable.Range(1, 100)));
        Assert.That(board.Select(row => row.stars), Is.Ordered.Descending);

        KillAndComeBack();
        // Comparing the JSON text covers all the fields that are written, not just the order.
        Assert.That(WireJson.Text(Board()), Is.EqualTo(WireJson.Text(board)));
        Run.Travel(TimeSpan.FromDays(30));
        Assert.That(Board()[0].stars, Is.GreaterThan(board[0].stars + 100));
    }

    [Test]
    public void APersonWithEnoughStarsStandsAmongThem()
    {
        PlayerStand.Start(Run);
        var tenth = Board()[9].stars;
        // One star more than the tenth has, so the player must land in the first ten.
        PlayFabAPICoroutines.ExecuteCloudScript(new(BackendScripts.UpdatePlayerStars, JsonSerializer.SerializeToElement(new { Stars = tenth + 1 })), _ => { }, _ => { });
        Run.Frames(2);
        Assert.That(Board().Single(row => row.userId == Me).position, Is.LessThanOrEqualTo(10));
    }

    List<LeaderboardUser> Board() => Get<GetLeaderboardResult>((done, failed) => ServerApi.GetLeaderboard(new() { name = "Stars" }, done, failed)).leaderboard!;
}
