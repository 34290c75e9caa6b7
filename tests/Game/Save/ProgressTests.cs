/*
 * Checks how a player gets on: levels and stars, keys, cities, gold, hearts, upgrades and
 * achievements. Most tests call the static functions that both read and change the player's
 * record, then read the result through others. Where something must outlast the session, they
 * restart the game in between. Level ids are 10000000 plus the restaurant times 10000, the level
 * times 10 and the difficulty, so 10010021 is level 2 of restaurant 1 at its first difficulty.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Tests.Game.Save;

public class ProgressTests : PlayerTest
{
    static List<int> Levels(int city) => GetLevels(city);

    [Test]
    public void AWonLevelOpensTheNextAndClimbsOneStepAtATime()
    {
        PlayerLevelInfo(1, 2, false);
        PlayerLevelInfo(2, 2, false);
        PlayerLevelInfo(3, 2, false);
        Assert.That(Levels(1)[..5], Is.EqualTo(new[] { 2, 2, 2, 1, 0 }));
        // Level 3 would jump from 2 to 4, and level 12 is not open yet, so both calls change
        // nothing.
        PlayerLevelInfo(3, 4, false);
        PlayerLevelInfo(12, 2, false);
        Assert.That(Levels(1)[..5], Is.EqualTo(new[] { 2, 2, 2, 1, 0 }), "no step is left out");
        Restart();
        Assert.That(Levels(1)[..5], Is.EqualTo(new[] { 2, 2, 2, 1, 0 }));
        // Three levels with one star each make 3. The last number packs city 1, level 3 and 1 into
        // 65536 + 48 + 1 = 65585.
        Assert.That((PlayerPassedMaxLevel(1), PlayerGetTotalStars(), PlayerRealPassedMaxLevelInCity()), Is.EqualTo((3, 3, (1 << 16) + (3 << 4) + 1)));
    }

    [TestCase(1, 0, 10)]
    [TestCase(1, 10, 20)]
    [TestCase(1, 25, 30)]
    [TestCase(16, 10, 20)]
    public void KeysBringLevelsIntoSightInTens(int city, int keys, int levels)
    {
        // The cities are entered in turn, since the keys given below go to the city the player is
        // in.
        for (var reached = 1; reached <= city; reached++)
            PlayerSelectedWorld = reached;
        PlayerKeys(keys, false);
        // Ten levels are in sight from the start, and each full ten keys add ten: 25 keys give 10
        // + 20 = 30.
        Assert.That(PlayerCanWatchMaxLevel(city), Is.EqualTo(levels));
    }

    [Test]
    public void AllKeysOfACityShowAllItsLevels()
    {
        var all = CDManager.Data<LevelInfoTable>().GetMaxLevelInCity(1);
        PlayerKeys(CurentCityMaxKey(), false);
        Assert.That(IsShowNotice(EGameNoticeType.EGNT_Map), Is.True, "the next city is near");
        UnlockNewWatchMaxLevels(1);
        Assert.That(GetLevelsCount(1), Is.EqualTo(all));
    }

    [Test]
    public void TheNextStartIsTheHighestLevelWithStarsToWin()
    {
        // A level climbs one status at a time, so 4 is only reached by way of 2 and 3.
        for (var status = 2; status <= 4; status++)
            PlayerLevelInfo(1, status, false);
        Assert.That(PlayerRuntimeData.LevelInfo!.id, Is.EqualTo(10010021), "level 2, first difficulty");
        PlayerSelectedLevel = 1;
        Assert.That(PlayerRuntimeData.LevelInfo!.id, Is.EqualTo(10010013), "a finished level is played at its hardest");
        Assert.That(LevelRegion, Is.EqualTo(1));
    }

    [Test]
    public void EventMapsSpendTheGoldOfTheNewestCity()
    {
        PlayerSelectedWorld = 2;
        PlayerSelectedWorld = 76;
        // City 0 stands for no city in particular. On event map 76 the gold then goes to city 2,
        // the last ordinary one entered.
        PlayerGolds(500, true, 0, EExpendTargetType.Undefined, 0, 0);
        Assert.That((GetGoldsOfCity(2), PlayerGolds(), GetLastActiveCity(), CanSelectWorld()), Is.EqualTo((500, 500, 2, 2)));
        // Spending 700 of 500 leaves 0, not -200.
        PlayerGolds(-700, true, 2, EExpendTargetType.Upgrade, 31, 1);
        Assert.That(GetGoldsOfCity(2), Is.Zero);
        PlayerGolds(int.MaxValue, true, 2, EExpendTargetType.Undefined, 0, 0);
        // The second huge gift would overflow an int if it were simply added, but the sum stops at
        // 999999999.
        PlayerGolds(int.MaxValue, true, 2, EExpendTargetType.Undefined, 0, 0);
        Assert.That(GetGoldsOfCity(2), Is.EqualTo(999999999));
    }

    // A heart takes 1800 seconds.
    [TestCase(2, 200, 4000, 4, 1200)]
    [TestCase(4, 0, 100, 4, 1700)]
    [TestCase(0, 0, 90000, 5, 0)]
    public void HeartsRefillWhileThePlayerIsAway(int hearts, double before, double away, int after, int countdown)
    {
        // Taking 5 empties the hearts whatever the player began with, so the number added next is
        // exact.
        PlayerEnergy(-5, true);
        PlayerEnergy(hearts, true);
        Record.LastExitTime = DateText.Write(Global.GetLocalTime().AddSeconds(-before));
        Away(away);
        InitLiveTime();
        // Away for 200 + 4000 seconds, the player gets two hearts, and of the 600 left over 1200
        // are missing for the next. At 5 hearts the countdown is 0, however long the absence.
        Assert.That((PlayerEnergy(), Global.CurrPowerRevTime), Is.EqualTo((after, countdown)));
    }

    [Test]
    public void FreeEnergyEndsAfterItsTime()
    {
        PlayerUserSuperHeartTime(DateText.Write(Global.GetLocalTime()));
        PlayerSuperHeartAllTime(3600, true);
        PropManager.IsUseSuperHeart = true;
        Away(1200);
        InitLiveTime();
        // Of the 3600 seconds 1200 are over. The further 2401 go one second past the end, and from
        // then on a heart is spent again.
        Assert.That(Global.CurrPowerRevTime, Is.EqualTo(2400));
        Assert.That(PlayerEnergy(-1, false), Is.EqualTo(5), "costs nothing meanwhile");
        Away(2401);
        InitLiveTime();
        Assert.That((PropManager.IsUseSuperHeart, PlayerEnergy(-1, false)), Is.EqualTo((false, 4)));
    }

    [Test]
    public void UpgradesRaiseWhatBelongsTogether()
    {
        MakeShopInfoIfNull(1);
        Assert.That((PlayerDeviceLevel(1, 1), PlayerIngredientLevel(1, 1)), Is.EqualTo((1, 1)));
        // The machine starts at level 1 and ends at 3, so the third upgrade is refused. An unknown
        // machine is refused as well.
        Assert.That((PlayerUpgradeDevice(1, 1), PlayerUpgradeDevice(1, 1), PlayerUpgradeDevice(1, 1)), Is.EqualTo((true, true, false)));
        Assert.That(PlayerDeviceLevel(1, 1), Is.EqualTo(3));
        Assert.That(PlayerUpgradeDevice(1, 99), Is.False);
    }

    sealed class Dot : IGameEventObserver
    {
        public bool Shown;

        /// <summary>
        /// Asks again at each notice, so Shown tells what the red dot would show after the latest
        /// one.
        /// </summary>
        public override void Notify() => Shown = CheckAchievementCanGetReward();
        public override void SetSubject(IGameEventSubject subject) { }
    }

    [Test]
    public void AnAchievementWaitsAndPaysOnce()
    {
        const int id = 901031;
        // Read before the table is replaced, so that the small goal of 5000 still pays the shipped
        // reward.
        var row = CDManager.Data<AchievementInfoTable>().AchievementInfo.Find(row => row.id == id)!;
        UseTable(new AchievementInfoTable
        {
            AchievementInfo = [new() { id = id, flag = 1, completeCondition = [new() { type = (int)EAchievementEventType.EAET_Golds, num = 5000 }], achievementRewards = row.achievementRewards }],
        });
        var prize = CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(row.achievementRewards!.itemId)!.Single();
        SetupAcievement(isDebugClean: true);
        PlayerGolds(3000, true, 0, EExpendTargetType.Undefined, 0, 0);
        Assert.That(GetAchievementStatus(id), Is.EqualTo(-1));

        Restart();
        // The dot is registered after the restart, because a restart drops the observers along
        // with the other static state.
        var dot = new Dot();
        RedPointEventSystem.Instance.RegisterObserver(ESubjectType.ENET_AchievementCanGetReward, dot);
        PlayerGolds(2500, true, 0, EExpendTargetType.Undefined, 0, 0);
        // The 3000 from before the restart count too: 5500 passes 5000. The reward is ready, but
        // no diamonds are paid until it is claimed.
        Assert.That((GetAchievementStatus(id) > 0, dot.Shown, PlayerDiamons()), Is.EqualTo((true, true, 0)));

        // The values are worked out from left to right: the first claim pays, the second is
        // refused, and by then the dot is off.
        Assert.That((GetAhievementReward(id), GetAhievementReward(id), dot.Shown), Is.EqualTo((true, false, false)));
        Restart();
        Assert.That((Completeds.Single(), GetAhievementReward(id), PlayerDiamons()), Is.EqualTo((id, false, prize.param)));
    }
}
