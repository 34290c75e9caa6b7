/*
 * Checks the records that events keep for a player: battle passes, puzzles, event maps, the
 * Christmas calendar, the stock chart, requests for a rating and ranked events. A test creates the
 * record it needs, with dates relative to the server clock, changes it through the static
 * functions and reads it back. Restart saves first and loads again, while Forget only drops what
 * is in memory, so the two prove different things about what has reached the disk. Helpers start a
 * season or replace the level table with a small event map.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmEventsDataFileManager;
using static Tobrellan.Game.DremloFile.DmSaveData;
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Tests.Game.Save;

public class EventRecordTests : PlayerTest
{
    /// <summary>
    /// Date text that many days from the server's now. Two calls give equal texts only while the
    /// clock stands still, which the tests here rely on.
    /// </summary>
    static string In(double days) => DateText.Write(Global.GetServerTimeUtc().AddDays(days));

    /// <summary>
    /// The season began yesterday and lasts 20 more days, so it is running whatever its number.
    /// </summary>
    static void StartSeason(int season, bool mini = false) => CreatNewBattlePassDataInfo(In(-1), In(20), null, season, season, mini);

    [Test]
    public void AMiniPassRemembersItsTicketAndWhatWasTaken()
    {
        StartSeason(45, mini: true);
        Assert.That(GetBattlePassDataTicksState(NewBattlePassState.PurchaseSilver), Is.False);
        BuyBattlePassTicks();
        Assert.That(GetBattlePassDataTicksState(NewBattlePassState.PurchaseSilver), Is.True);
        // Despite its name this call takes the reward: it answers true the first time and false
        // once it has been taken. The Check functions only look.
        Assert.That((GetBattlePassRewardIsReceived(3, true), GetBattlePassRewardIsReceived(3, true)), Is.EqualTo((true, false)));
        Assert.That(CheckBattlePassRewardIsReceived(4, false), Is.False);
        GetBattlePassRewardIsReceived(4, false);
        Restart();
        Assert.That((GetBattlePassDataTicksState(NewBattlePassState.PurchaseSilver), CheckBattlePassRewardIsReceived(4, false)), Is.EqualTo((true, true)));
        // The silver queries find the same two rewards, so both ways of asking read one record.
        Assert.That((CheckBattlePassSilverRewardIsReceived(3, true), CheckBattlePassSilverRewardIsReceived(4, false)), Is.EqualTo((true, true)));
    }

    [Test]
    public void TwoTicketsOfAPassMakeBothTracks()
    {
        StartSeason(41);
        StartSeason(12);
        // Season 12 is started last, yet 41 answers, so the season number decides and not the
        // order of creation.
        Assert.That(GetBattlePassPhaseNum(), Is.EqualTo(41), "the newer record answers");
        BuyBattlePassGoldenTicks();
        // The golden ticket alone does not count as the silver one. Only with both does the state
        // become PurchaseAll.
        Assert.That(GetBattlePassDataTicksState(NewBattlePassState.PurchaseSilver), Is.False);
        BuyBattlePassSilverTicks();
        Assert.That(GetNewBattlePassDataTicksState(), Is.EqualTo(NewBattlePassState.PurchaseAll));
    }

    [Test]
    public void FirstWinsAndDoubleWindowsScoreMore()
    {
        StartSeason(41);
        var level = CDManager.Data<LevelInfoTable>().LevelInfo.First(row => row.diff == 0).id;
        // A first win doubles the 1 point of this level to 2, and the double window makes it 4.
        // Once the level is listed as won and the window is over after 5 hours, 1 is left.
        Assert.That(GetBattlePassWinScore(level, true), Is.EqualTo(2));
        CheckActiveWinDouble();
        Assert.That(GetBattlePassWinScore(level, true), Is.EqualTo(4));
        CheckUpdateBattlePassFirstWinList(level);
        Away(5 * 3600);
        Assert.That(GetBattlePassWinScore(level, true), Is.EqualTo(1));
    }

    [Test]
    public void TwoPiecesWithTheSameTaskAreFinishedOneAfterTheOther()
    {
        CreatNewPuzzleActivityDataInfo("sea", In(0), In(10), null, null, 1, 2);
        // The event was to last 10 days, but a puzzle ends after 7 at the latest.
        Assert.That(GetPuzzleActivityEndDate(), Is.EqualTo(In(7)));
        foreach (var piece in (int[])[1, 2])
            GetPuzzleTasks()!.Add(new(piece, piece, 0, PuzzleTaskType.Serving, 5, 0, 0, null));
        // Each piece needs 5, and steps of 3 fill it in two calls. Five calls are therefore enough
        // for both, even if what is left over from the first piece is lost.
        for (var i = 0; i < 5; i++)
            AddProgressByComplateType(PuzzleTaskType.Serving, 3);
        Assert.That(GetWaitClaimPuzzles(), Is.EqualTo(new[] { 1, 2 }));
        // Claiming moves piece 1 from the waiting list to the claimed one and leaves piece 2 where
        // it was.
        SetPuzzleIsClaimed(1);
        Assert.That((GetWaitClaimPuzzles()!.Single(), GetAllClaimedPuzzles()!.Single()), Is.EqualTo((2, 1)));
    }

    // Level 1 forks into 2 and 3, which meet again in 4.
    static LevelInfo Level(int number, params int[] next) => new()
    {
        id = 10000000 + (790 * 10000) + (number * 10) + 1,
        region = 790,
        cityId = 90,
        lvl = number,
        subLvl = 1,
        nextId = [.. next.Select(level => 10000000 + (790 * 10000) + (level * 10) + 1)],
    };

    /// <summary>
    /// Puts the player into restaurant 790 of map 90 with only the given levels. The empty table
    /// has to be in place before the rows are added, and the rows before the restaurant is created,
    /// because its levels come from them.
    /// </summary>
    static void EnterEventMap(List<LevelInfo> map)
    {
        UseTable(new LevelInfoTable());
        CDManager.Data<LevelInfoTable>().AddActivityInfoTable(map);
        CreateActivityMapInfo(new() { EventID = 19, MapID = 90 });
        CreateActivityRestaurantInfo(90, [790]);
    }

    // The machine is recommended from levels 10, 20 and 35 on.
    [TestCase(5, 1)]
    [TestCase(10, 2)]
    [TestCase(25, 3)]
    [TestCase(40, 4)]
    public void EventKitchensHaveTheMachinesOfThePlayersLevel(int reached, int machine)
    {
        UseTable(new MachineInfoTable { MachineInfo = [new() { id = 2079002, recomLevels = [10, 20, 35] }] });
        EnterEventMap([.. Enumerable.Range(1, 39).Select(level => Level(level, level + 1)), Level(40)]);
        // Passing a level opens the next, so passing reached - 1 levels leaves the level "reached"
        // as the highest open one. With 25 the limits 10 and 20 are met but not 35, which gives
        // machine 1 + 2 = 3.
        for (var passed = 1; passed < reached; passed++)
            UpdateActivityRestaurantPassLevel(90, passed, 790);
        // The level being played is the first, so the machine must follow from how far the player
        // has come.
        PlayerRuntimeData.LevelInfo = Level(1);
        Assert.That(PlayerDeviceLevel(790, 2), Is.EqualTo(machine));
    }

    [Test]
    public void WhatLiesOutsideAListChangesNothing([Values(-1, 99)] int place)
    {
        // The lists must exist, or the calls below would return early for want of a record and
        // never meet the bad index.
        CreateNewGrowthPackageDataInfo(new());
        CreatNewChristmasSignDataInfo(In(0), In(0), In(24));
        CreatNewStockExchangeDataInfo(In(0), In(3), 5, ActiveMode.Local);
        CreatNewPuzzleActivityDataInfo("sea", In(0), In(10), null, null, 1, 2);
        // Taken after the records are made, since making them changes the data as well.
        var before = PacketUserData();

        GetChristmasSignReward(1, place);
        BuyChristmasSignTicket(place);
        RemoveExistingInflectionPointListWithIndex(place);
        UpdateLastProgressById(place);
        Assert.That((SetReceivedDailyReward(place), CheckChristmasSignTicketStatus(place)), Is.EqualTo((false, false)));
        // Getters answer a bad index with -1 or null and do not throw.
        Assert.That((GetCompleteParamById(place), GetRewardsByBoxId(place)?.Count), Is.EqualTo((-1, (int?)null)));
        Assert.That(PacketUserData(), Is.EqualTo(before));
    }

    [Test]
    public void AnEventMapOpensLevelByLevel()
    {
        EnterEventMap([Level(1, 2, 3), Level(2, 4), Level(3, 4), Level(4)]);
        var levels = GetActivityRestaurantInfo(-1)!.Levels!;
        // 0 is closed, 1 open and 2 passed. The list is read once and changes in place, so the
        // check below sees the later updates.
        Assert.That(levels.Values, Is.EqualTo(new[] { 1, 0, 0, 0 }));

        // Level 4 is passed before 3. When 3 is passed it opens its next level, which must not put
        // 4 back from 2 to 1.
        foreach (var passed in (int[])[1, 2, 4, 3])
            UpdateActivityRestaurantPassLevel(90, passed, 790);
        Assert.That(levels.Values, Is.All.EqualTo(2), "the last one stays passed when the other branch reaches it");
    }

    [Test]
    public void TheChartDropsOnlyWhatHasLeftIt()
    {
        CreatNewStockExchangeDataInfo(In(0), In(3), 5, ActiveMode.Local);
        // With no points yet, the shared zero point is returned instead of null.
        Assert.That(GetExistingInflectionPointListLastPoint(), Is.SameAs(InflectionPoint.zero));
        // The points from -4 to 7 wait until the refresh moves them into the chart. Then -4, -3
        // and -2 are dropped, which leaves nine points from -1 to 7.
        for (var x = -4; x < 8; x++)
            AddPointIntoWaitDrawInflectionPointList(new(x, 1));
        RefreshExistingInflectionPointList();
        ReMoveUnUseExistingInflectionPoint();
        Assert.That(GetExistingInflectionPointList()!.Select(point => point.x), Is.EqualTo(Enumerable.Range(-1, 9)), "the line from -1 still reaches the chart");
        // The score stops at 0 and does not become negative.
        SetStockExchangeNowScore(-500);
        Assert.That(GetStockExchangeNowScore(), Is.Zero);
    }

    [Test]
    public void ReasonsForARatingWaitInTheirOrder()
    {
        SetAutoOpenRateUs(RateUsType.ContinuousOnline, false);
        SetAutoOpenRateUs(RateUsType.GoldenHatPlayerRank, true);
        Assert.That(GetNextShowTag(), Is.EqualTo(RateUsType.GoldenHatPlayerRank));
        ShowRateUsDlg(RateUsType.GoldenHatPlayerRank);
        // Setting the reason again after it was shown does not bring it back.
        SetAutoOpenRateUs(RateUsType.GoldenHatPlayerRank, true);
        Assert.That(GetNextShowTag(), Is.EqualTo(RateUsType.ContinuousOnline), "shown once");
        SetCanAutoRateUs(128);
        // After the call above a new reason is not taken up, so the answer stays what it was.
        SetAutoOpenRateUs(RateUsType.UnlockNewCity, true);
        Assert.That(GetNextShowTag(), Is.EqualTo(RateUsType.ContinuousOnline), "the player wants to be left alone");
    }

    [Test]
    public void RankedEventsKeepAFileOfTheirOwn()
    {
        Assert.That(DmEventsDataFile.Instance.GetAllEventList(), Is.Null);
        DmEventsDataFile.Instance.AddEvents(new() { EventTypeId = 1, EventSerialNum = 9, StageHeartRewardsInfo = new() });
        // An event of the same type is already there, so this one is ignored: the count stays 1
        // and the serial number 9.
        DmEventsDataFile.Instance.AddEvents(new() { EventTypeId = 1, EventSerialNum = 10 });
        DmEventsDataFile.Instance.BeginPlayRestaurantLevel(1, 10010011);
        DmEventsDataFile.Instance.BeginPlayRestaurantLevel(1, 10010011);
        DmEventsDataFile.Instance.SetActivityFirstWinRewardStatus(1, 33);
        // Nothing is saved by hand here, so what is read back must have been written by the calls
        // themselves.
        Forget();

        var read = DmEventsDataFile.Instance;
        Assert.That((read.Count, read.GetCurrentEventSerialNum(1), read.GetRestaurantLevelPlayedCount(1, 10010011)), Is.EqualTo((1, 9, 2)));
        Assert.That(read.GetActivityFirstWinRewardStatus(1, 1), Is.True);
        // A file of another type is answered with null, not with an exception or a half-filled
        // object.
        Assert.That(BinarySave.Load<EventInfo>(DmEventsDataFile.SaveFileName), Is.Null, "another kind of object");
    }
}
