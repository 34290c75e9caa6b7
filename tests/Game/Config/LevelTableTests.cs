/*
 * Checks how the level table numbers, finds and groups levels, what they pay, and how event maps
 * and ranked pools are drawn from them. Level makes a row whose id follows from its place, and
 * Table puts rows into a table and builds its lookups. The tests then ask that table, mostly with
 * a handful of rows chosen to sit on both sides of a rule.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Config;

public class LevelTableTests : GameTest
{
    /// <summary>
    /// The id is built like those of the game: region 701, main level 5, sub-level 1 give 10000000
    /// + 7010000 + 50 + 1 = 17010051. Only sub-level 2 pays a gold card.
    /// </summary>
    static LevelInfo Level(int city, int main, int sub = 1, int region = 1, int group = 0, params int[] next) => new()
    {
        id = 10000000 + (region * 10000) + (main * 10) + sub,
        cityId = city,
        region = region,
        lvl = main,
        subLvl = sub,
        grindGroup = group,
        goals = new Goals { dishes = 1 },
        rewards = new Rewards { goldCard = sub == 2 ? 1 : 0 },
        orders = new Orders(),
        nextId = [.. next],
    };

    static LevelInfoTable Table(params IEnumerable<LevelInfo> levels)
    {
        var table = new LevelInfoTable { LevelInfo = [.. levels] };
        table.MakeDirectory();
        return table;
    }

    /// <summary>
    /// Sub-level 0 leaves the ending to the type: 3 for ERT_NORMAL, and 12 for ERT_Fruit, which
    /// makes that id one digit longer. Restaurant 701 gets sub-level 1 although 3 is asked for.
    /// </summary>
    [TestCase(1, 1, 1, ERefreshType.ERT_INVALID, 10010011)]
    [TestCase(1, 1, 0, ERefreshType.ERT_NORMAL, 10010013)]
    [TestCase(1, 1, 0, ERefreshType.ERT_Fruit, 100100112)]
    [TestCase(701, 5, 3, ERefreshType.ERT_INVALID, 17010051)]
    public void IdsTellWhereALevelIs(int restaurant, int main, int sub, ERefreshType type, int id) =>
        Assert.That(new LevelInfoTable().MakeLevelID(restaurant, main, sub, type), Is.EqualTo(id));

    [Test]
    public void SubLevelsAreHeldWithinThree()
    {
        var table = Table(Level(1, 5, 1), Level(1, 5, 2), Level(1, 5, 3));
        // 0 is raised to 1 and 7 is lowered to 3.
        Assert.That((table.GetLevelInfo(1, 5, 0).subLvl, table.GetLevelInfo(1, 5, 7).subLvl), Is.EqualTo((1, 3)));
    }

    [TestCase(0, 0)]
    [TestCase(100, 1)]
    public void ADiamondIsDrawnOnceAndNeverMore(int chance, int diamonds)
    {
        var level = Level(1, 1);
        (level.rewards.diamond, level.rewards.diamondDrop) = (3, chance);
        var table = Table(level);
        // The draw happens here. Raising the chance to 100 afterwards must not turn a lost draw
        // into a diamond, and a won one pays 1 although the row says 3.
        table.GetLevelInfo(1, 1, 1);
        level.rewards.diamondDrop = 100;
        Assert.That(table.GetRewardDiamond(1, 1, 1), Is.EqualTo(diamonds));
    }

    // City, main level, sub-level, tokens
    [TestCase(1, 20, 2, 0)]
    [TestCase(1, 21, 2, 25)]
    [TestCase(2, 1, 3, 30)]
    [TestCase(71, 1, 1, 0)]
    public void FestivalsPayTokensInCitiesOnly(int city, int main, int sub, int tokens)
    {
        var table = Table(Level(city, main, 1), Level(city, main, 2), Level(city, main, 3));
        // The level is fetched before its tokens are asked for, as the reward belongs to the level
        // being entered.
        table.GetLevelInfo(city, main, sub);
        // The id can leave out the city because all these rows are in region 1.
        Assert.That(table.GetRewardFestivalTokens(10010000 + (main * 10) + sub), Is.EqualTo(tokens));
    }

    [Test]
    public void LevelsWithTheSameGroupFormASection()
    {
        // Levels 1 and 2 form the first section, 3 to 5 the second. Level 6 has group 5 again but
        // is no neighbour of the first two, so it opens a third.
        int[] groups = [5, 5, 7, 7, 7, 5];
        var table = Table(groups.Select((group, i) => Level(1, i + 1, group: group)));
        table.GetSectionBeginAndEnd(1, 2, out var begin, out var end);
        Assert.Multiple(() =>
        {
            Assert.That(table.GetSection(1), Is.EqualTo(new[] { 1, 3, 6 }));
            Assert.That(table.GetSectionFromLevel(1, 4), Is.EqualTo(2));
            Assert.That((begin, end), Is.EqualTo((3, 5)));
        });
    }

    [Test]
    public void AnEventMapForksAtACheckpoint()
    {
        static int Id(int main) => 17010001 + (main * 10);
        List<LevelInfo> map = [];
        for (var main = 10; main <= 22; main++)
        {
            // Level 10 forks to 11 and 16. One way ends at 15, the other runs from 16 towards 22.
            var level = Level(71, main, region: 701, next: main is 15 or 22 ? [] : main == 10 ? [Id(11), Id(16)] : [Id(main + 1)]);
            level.checkPoint = main is 10 or 15;
            map.Add(level);
        }
        // This is level 21. It now leads to 17 instead of 22, which nothing reaches any more.
        map[^2].nextId = [Id(17)];   // leads back, so that nobody may walk it for ever
        map[0].nextId!.Add(Id(99));   // leads nowhere

        var table = Table();
        table.AddActivityInfoTable(map);
        Assert.Multiple(() =>
        {
            // Levels 10 to 21, each once: the walk ends in spite of the loop, ignores the missing
            // level and leaves out 22.
            Assert.That(table.GetLevelCheckPointAreaList(71, 10).Select(level => level.lvl), Is.EqualTo(Enumerable.Range(10, 12)));
            Assert.That(table.CheckIsBranchLevel(71, 18), Is.True);
            Assert.That(table.CheckIsBranchLevel(71, 12), Is.False);
            // The main way ends at 15; higher numbers on the branch do not count.
            Assert.That(table.GetActivityRestaurantMaxMainLevel(71, 701), Is.EqualTo(15));
        });
    }

    [Test]
    public void TheEventPoolIsTheSameForEverybodyAndChangesRestaurants()
    {
        var levels = new List<LevelInfo>();
        for (var region = 5; region <= 9; region++)
            for (var main = 1; main <= 20; main++)
            {
                levels.Add(Level(2, main, region: region));
                // Rates run from 20 at level 1 to 58 at level 20, so level 1 is the one that the
                // pool has to leave out.
                levels[^1].failureRate = 18 + (main * 2);
                levels[^1].rewards.diamond = 1;
            }
        var table = Table(levels);
        var pool = table.TournamentEventLevels(5, 9, 4, 77);
        Assert.Multiple(() =>
        {
            Assert.That(table.TournamentEventLevels(5, 9, 4, 77), Is.EqualTo(pool));
            Assert.That(pool[0].region, Is.EqualTo(9));
            Assert.That(pool.Select(level => level.failureRate), Is.All.GreaterThan(20));
            // Among the first twelve pairs of neighbours at most one may stay in the same
            // restaurant.
            Assert.That(pool.Zip(pool.Skip(1)).Take(12).Count(pair => pair.First.region == pair.Second.region), Is.LessThanOrEqualTo(1));
        });
    }
}
