using Tobrellan.Dev;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Level;

/// <summary>A few levels of Los Angeles stand for all: "dev bot rates" plays the rest.</summary>
public class BalanceTests : LevelTest
{
    [TestCase(13)]   // the last of its city
    [TestCase(56)]
    public void ANewcomerCanPayForWhatIsRecommendedAndIsNeverRich(int restaurant)
    {
        foreach (var level in CDManager.Data<LevelInfoTable>().RegionLevelInfos[restaurant].Where(level => level.subLvl == 1).Skip(1))
        {
            var player = new Newcomer(level.cityId, level.lvl);
            Assert.That(player.Wanted.Count(upgrade => upgrade.Recommended <= level.lvl), Is.LessThan(3), $"level {level.lvl}");
            Assert.That(player.Bought.Count(upgrade => upgrade.Recommended > level.lvl), Is.LessThan(4), $"level {level.lvl}");
            var dearest = player.Bought.Concat(player.Wanted).Where(upgrade => upgrade.TableId / 100 % 1000 == restaurant).Max(upgrade => upgrade.Price);
            Assert.That(player.Gold, Is.LessThan(2 * dearest), $"level {level.lvl}");
        }
    }

    [TestCase(10010081)]   // dishes, nothing may burn
    [TestCase(10020192)]   // likes
    [TestCase(10020272)]   // combos against the clock
    [TestCase(10030503)]   // gold against the clock
    public void NewcomersMostlyWinExpertsAlwaysAndIdlersNever(int level)
    {
        var trial = new Trial(CDManager.Data<LevelInfoTable>().GetLevelInfo(level)!);
        int Wins(int times, float skill) => trial.Play(1, times, skill).Count(result => result.IsWon);
        Assert.That(Wins(12, 0.5f), Is.GreaterThanOrEqualTo(4));
        Assert.That(Wins(3, 0.9f), Is.EqualTo(3));
        Assert.That(Wins(3, 0.1f), Is.LessThan(3));
        Assert.That(Wins(1, Trial.Idle), Is.Zero);
    }
}
