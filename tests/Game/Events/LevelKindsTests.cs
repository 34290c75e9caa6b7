/*
 * Starts many events side by side, plays one level and compares what the player owns before and
 * after with what the win panel lists. The first test does this for levels of several kinds, and
 * the second after the events have run out; both end in PaysWhatItShows, which settles a level
 * that is still running. BeginAll and BeginCup prepare the events from the callback of
 * Level.Enter, and Has hides where each count is kept. Two further tests check what a loss or an
 * early exit costs. Nearly all state lives in global managers, so a count must be read before the
 * win that changes it.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GuildTournamentSystem;
using Tobrellan.Game.VezGreenHouse;
using Tobrellan.Tests.Game.Map;
using static Tobrellan.Game.ConfigureTable.EProp;

namespace Tobrellan.Tests.Game.Events;

/// <summary>All events at once, in a level of each kind: what its panels show is what a win pays, no less and no more.</summary>
public class LevelKindsTests : MapTest
{
    // Of the events that gather things in levels; all else is asked of the bag.
    static readonly Dictionary<int, Func<int>> gathered = new()
    {
        [(int)EP_BattlePassScore] = PlayerRuntimeData.GetBattlePassScore,
        [(int)EP_RainbowRushScore] = static () => RainbowRushActivity.Instance.EnterButtonShowLocalAddScore,
        [(int)EP_Puzzle] = static () => Anniversary2ndLogicManager.Instance.GetAnniversaryExistingID()!.Count,
        [(int)EP_Leaf] = static () => GreenHouseManager.Instance.GetTotalScore(),
        [ActivityFlipCardDataMgr.CoinId] = static () => PropManager.GetPropCount(ActivityFlipCardDataMgr.CoinId),
        [StockPoints] = PlayerRuntimeData.GetStockExchangeNowScore,
    };

    /// <summary>
    /// Western points are a second name for season points: Has and PaysWhatItShows both turn 101903
    /// into EP_BattlePassScore. Without this, one amount would be looked for under two items and
    /// the comparison would fail.
    /// </summary>
    const int StockPoints = 101910, WesternPoints = 101903;
    const int NotYetShown = 3;   // points for the cup, from a win before this one

    static LocalActivityManager Local => PlayerRuntimeData.sLocalActMag;

    /// <summary>
    /// Looks the item up in the table of counters first and falls back to Owned, so an event that
    /// keeps its score outside the bag needs its own entry in the table.
    /// </summary>
    static int Has(int item) => gathered.TryGetValue(item == WesternPoints ? (int)EP_BattlePassScore : item, out var count) ? count() : Owned(item);

    /// <summary>
    /// The end times set here lie one or two days ahead, which matters to the test that travels 90
    /// days to outlast them. The fruit run's info is set before ActLocalInit is called.
    /// </summary>
    static void BeginAll()
    {
        var now = Global.GetServerTimeUtc();
        GoldenHatActivity.Instance.EActivityStatus = RainbowRushActivity.Instance.EActivityStatus = EventActivityStatus.IsAcitve;
        JackpotLuckyWheelManager.CurrentEndtimeTicks = DateText.Seconds(now.AddDays(1));
        PlayerRuntimeData.SetFruitRunInfo(new() { eventId = 7, characterId = 1, startTime = DateText.Write(now.AddHours(-1)), endTime = DateText.Write(now.AddDays(2)) });
        FruitRunActivity.Instance.ActLocalInit();
        WeeklyEventStand.BeginBurger();
        WeeklyEventStand.BeginGreenHouse();
        WeeklyEventStand.BeginStockExchange();
        WeeklyEventStand.BeginChallenge(5);
        Anniversary2ndLogicManager.Begin();
        ActivityFlipCardDataMgr.Begin();
        SeasonStand.Begin(41);
        Local.ActionActivity(ELocalActType.ELAT_Uninterrupt);
    }

    // His guild plays for the cup: the one who serves the most guests.
    static void BeginCup()
    {
        // The times of the cup are whole seconds: it began a minute ago and lasts 86,400 seconds,
        // one day, from now. The score is set last, after the reset, so that 3 points are waiting
        // when the level begins.
        var now = (long)Global.GetServerUTcTimeStamp();
        PlayerRuntimeData.SetGuildID(1);
        PlayerRuntimeData.ResetGuildTournamentData();
        PlayerRuntimeData.SetGuildTournamentActivityData(new() { eventId = 1, scoreType = "CUSTOMER", startTime = now - 60, endTime = now + 86_400 });
        GuildTournamentManager.Instance.DataPlayerScore.AllowUploadSetup();
        GuildTournamentManager.Instance.DataPlayer.PlayerScore = NotYetShown;
    }

    static DailyTaskData Give(EDailyTaskType type)
    {
        // Takes the last task in the table for this type and makes it the only one in the list.
        // The caller gets the very object that the manager holds, so its Progress can be read
        // after the win.
        var task = new DailyTaskData(CDManager.Data<DailyTaskInfoTable>().GetDailyTaskInfosByType(type)[^1].id, 0);
        DailyTaskManager.Instance.DailyTaskCheckDatas[type] = [task];
        return task;
    }

    // A level's number, and which of hat, wheel and season it counts for
    [TestCase(10020152, LevelType.LT_Normal, true, true, true)]
    [TestCase(10020152, LevelType.LT_Tournament, true, true, true)]
    [TestCase(20050011, LevelType.LT_Challenge, false, true, true)]
    [TestCase(30050011, LevelType.LT_StockExchanege, false, true, true)]
    [TestCase(17010461, LevelType.LT_ActivityMap, true, false, true, TestName = "Christmas land, a repeated level")]
    [TestCase(17020021, LevelType.LT_ActivityMap, true, false, false, TestName = "Valentine's land")]
    [TestCase(17030021, LevelType.LT_ActivityMap, true, false, true, TestName = "Western land")]
    [TestCase(17060021, LevelType.LT_ActivityMap, true, false, true, TestName = "A street")]
    public void AWinPaysWhatItsPanelsShow(int id, LevelType kind, bool hat, bool wheel, bool season)
    {
        PlayerStand.Start(Run, reached: 41);
        DailyTaskData[] tasks = [];
        Dev.Level.Enter(Run, id, info =>
        {
            // The kind is forced onto the level's info, which is how number 10020152 can serve
            // both as a normal and as a tournament level.
            info.levelType = (int)kind;
            BeginAll();
            BeginCup();
            tasks = [Give(EDailyTaskType.EDTT_CompletedLevel), Give(EDailyTaskType.EDTT_ReduceHeart)];
        });
        var level = GameLogicManager.InScene!;
        Run.Seconds(1);
        // One second in, the reminder of the hat must be open, and the level must hold season
        // points, exactly where the case says that they count.
        Assert.That((IsOpen("GoldenHatLevelBeginRemindPanel"), level.battlePassScore > 0), Is.EqualTo((hat, season)));
        Run.Seconds(3);
        // The bot has to serve somebody: the cup is checked against the number of guests, and zero
        // guests would prove nothing.
        new LevelBot(Run, 1, 1).Cook(Clock.Now + 30);

        // Read before the level is settled, since the checks below look at the growth and not at
        // the totals.
        var (run, wins) = (PlayerRuntimeData.GetFruitRunScore(), JackpotLuckyWheelManager.GetHavenSequenWinTimes());
        PaysWhatItShows(level, hat);
        Assert.That(
            (GoldenHatActivity.Instance.LevelPlayedCount > 0, JackpotLuckyWheelManager.GetHavenSequenWinTimes() > wins, PlayerRuntimeData.GetFruitRunScore() - run, Local.GetProgress(ELocalActType.ELAT_DayAct), Local.GetUninterruptActivityProgress()),
            Is.EqualTo((hat, wheel, PlayerLevelData.CurComboScore, 1, 2)));
        var guests = level.offerCustomerNum;
        Assert.That(guests, Is.Positive);
        // The player's own score holds this level only, while TakeScore also brings the points
        // that were waiting. With 4 guests the pair is 4 and 7.
        Assert.That((PlayerRuntimeData.GetGuildTournamentPlayerActivityScore(), GuildTournamentEnter.TakeScore()), Is.EqualTo((guests, guests + NotYetShown)));
        Assert.That(tasks.Select(static task => task.Progress), Is.All.EqualTo(1), "a level won, a heart used");
    }

    [TestCase(10020152)]
    [TestCase(17030021)]
    public void WhatHasEndedMeanwhileIsNeitherShownNorPaid(int id)
    {
        PlayerStand.Start(Run, reached: 41);
        Dev.Level.Enter(Run, id, static _ => BeginAll());
        // The hat is ended by hand through its status; the 90 days below are meant for the events
        // that have an end time.
        GoldenHatActivity.Instance.EActivityStatus = EventActivityStatus.None;
        Run.Seconds(3);
        Run.Travel(TimeSpan.FromDays(90));
        // With the hat ended, the win panel itself is awaited. Whatever it still shows must be
        // paid, and season points must stay at zero.
        PaysWhatItShows(GameLogicManager.InScene!, hat: false);
        Assert.That(PlayerRuntimeData.GetBattlePassScore(), Is.Zero);
    }

    [TestCase(10020152, false)]
    [TestCase(17020021, true)]
    public void OnlyALossWhereTheSeasonCountsEndsItsRowOfWins(int id, bool goesOn)
    {
        PlayerStand.Start(Run, reached: 41);
        Dev.Level.Enter(Run, id, static _ => SeasonStand.Begin(41));
        // The row has to be going on beforehand, or the case that expects it to end would pass
        // without any loss. Valentine's land keeps it, as season points do not count there.
        PlayerRuntimeData.SetBattlePassLastLevelIsWin(true);
        GameLogicManager.InScene!.CheckGameWinStates(false);
        Assert.That(PlayerRuntimeData.CheckBattlePassLastLevelIsWin(), Is.EqualTo(goesOn));
    }

    // Progress of the challenge, price of the shares, wins on the lucky wheel: 1, 400 and 1 before
    [TestCase(10020152, LevelType.LT_Normal, 1, 400, 0)]
    [TestCase(20050011, LevelType.LT_Challenge, 0, 400, 0)]
    [TestCase(30050011, LevelType.LT_StockExchanege, 1, 300, 0)]
    [TestCase(17020021, LevelType.LT_ActivityMap, 1, 400, 1)]
    public void WhoLeavesLosesOnlyWhereTheLevelCounts(int id, LevelType kind, int challenge, int shares, int wheel)
    {
        PlayerStand.Start(Run, reached: 41);
        Dev.Level.Enter(Run, id, info =>
        {
            info.levelType = (int)kind;
            // Sets the three values that leaving can cost: a progress of 1, two wins that make a
            // price of 400, and one win on the wheel. Leaving a stock level takes the price to 300
            // and the wheel to 0, but spares the challenge.
            WeeklyEventStand.BeginChallenge(5, progress: 1);
            WeeklyEventStand.BeginStockExchange(results: "ww");
            JackpotLuckyWheelManager.CurrentEndtimeTicks = DateText.Seconds(Global.GetServerTimeUtc().AddDays(1));
            PlayerRuntimeData.SetJackpotDataSequenWinTimes(true);
        });
        Run.Seconds(3);
        UIManager.OpenPanel("EnterReturnMainPanel");
        Run.Seconds(1);
        // Opening the panel costs nothing yet; the tap on its button is what leaves the level.
        Run.Tap("UICanvas/Top/EnterReturnMainPanel/BG/EnterBtn");
        Assert.That((PlayerRuntimeData.GetLocalChallengeData()!.Progress, PlayerRuntimeData.GetStockExchangeNowScore(), JackpotLuckyWheelManager.GetHavenSequenWinTimes()),
            Is.EqualTo((challenge, shares, wheel)));
    }

    /// <summary>Ends the level with a win.</summary>
    void PaysWhatItShows(GameLogicManager level, bool hat)
    {
        int[] items = [.. gathered.Keys, (int)EP_PropGolds, (int)EP_PropDiamonds, FestivalActivityData.Instance.GetActivityCurrency()];
        // The festival's currency may already be among the gathered items, and ToDictionary throws
        // on a repeated key, so doubles go first. Numbers of zero or less are dropped as no item.
        var before = items.Distinct().Where(static item => item > 0).ToDictionary(static item => item, Has);
        // The bot may have finished the level already, and then there is nothing left to settle.
        if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
            level.Settlement(ECheckResult.ECR_CustomerOverWin);
        // Where the hat counts, its score animation is awaited instead of the win panel, which
        // must nevertheless exist by then, as the next line reads it unchecked.
        Run.Until(() => IsOpen(hat ? "GoldenHatGetScoreAnimPanel" : "GameWinPanel"), 10, "the win");
        var panel = UIManager.GetPanelByName<GameWinPanel>("GameWinPanel")!;
        // Prizes that were not counted beforehand are left out, as there is nothing to compare
        // them with. Tokens and diamonds have fields of their own on the panel and replace an
        // entry of the same item. Tokens are not filtered, so a shown token that is missing from
        // the counted items fails the test.
        var shown = new Dictionary<int, int>(panel.propRewardDic.Where(prize => before.ContainsKey(prize.Key)))
        {
            [panel.TokensID == WesternPoints ? (int)EP_BattlePassScore : panel.TokensID] = panel.TokensCount,
            [(int)EP_PropDiamonds] = panel.Diamonds,
        };
        // FinalGolds is taken for city levels only; elsewhere gold is expected only if it is among
        // the panel's prizes.
        if (level.LevelInfo.IsCityLevel())
            shown[(int)EP_PropGolds] = panel.FinalGolds;
        var paid = before.ToDictionary(static item => item.Key, item => Has(item.Key) - item.Value);
        // Zeros are dropped on both sides, so an item shown as 0 equals one not shown at all.
        // Season points going from 10 to 14 leave the pair of that item and 4, which the panel
        // must show too; the order does not matter.
        Assert.That(paid.Where(static item => item.Value != 0), Is.EquivalentTo(shown.Where(static item => item.Value != 0)));
    }
}
