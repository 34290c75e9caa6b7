/*
 * Checks the daily tasks: which ones are drawn for a day, how playing counts for them, how they
 * are claimed, swapped and paid late, and where their buttons lead. Tests either hold a fixed list
 * of tasks, written into the save and loaded from there, or let the manager draw a day. Then they
 * report progress to the manager, or tap in the dialog on the map, and read the tasks and the
 * chests again. Midnight is crossed with Travel, often with a restart or an open dialog, since the
 * change of day has to work from any of these.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GameAds;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;
using static Tobrellan.Game.ConfigureTable.EDailyTaskType;

namespace Tobrellan.Tests.Game.Guide;

public class DailyTaskTests : MapTest
{
    const string Dialog = "DailyTaskDialog";

    static DailyTaskManager Tasks => DailyTaskManager.Instance;
    static DailyTaskInfoTable Table => CDManager.Data<DailyTaskInfoTable>();

    /// <summary>
    /// Puts these tasks in place of the day's own. They go through the save, so Load builds them
    /// just as after a start. Their order is kept, so the first id is row 0 of the dialog.
    /// </summary>
    static void Hold(params int[] ids)
    {
        PlayerRuntimeData.SaveDataRef!.DailyTasks = new() { Ids = [.. ids] };
        Tasks.Load();
    }

    // The shop has a question for who leaves it.
    void LeaveAll()
    {
        // Closes up to five panels, one Escape each. The wait before the key lets an opening end,
        // and the wait after it lets the next panel come up before the condition is read again.
        for (var i = 0; i < 5 && MultiPanelCtrl.Instance.IsAnyOnScreen; i++)
        {
            Run.Seconds(1);
            Run.Key(Key.Escape);
            Run.Seconds(1);
        }
    }

    void OpenDialog()
    {
        Run.Tap("MenuPanel/LeftPanel/DailyTaskBtn");
        Run.Seconds(1);
    }

    /// <summary>
    /// The balance decides what may be asked. At level 9 there is no task for the machine; at 40 an
    /// empty purse leaves only the 2 rows about videos, 700 adds 1 row about prizes, and 5000 gives
    /// 2 about prizes and none about videos.
    /// </summary>
    [TestCase(9, 5000, 0, 0)]
    [TestCase(40, 0, 0, 2)]
    [TestCase(40, 700, 1, 2)]
    [TestCase(40, 5000, 2, 0)]
    public void TheSlotMachinesTasksFollowThePullsThatThePlayerHas(int reached, int yachtGold, int prizeRows, int videoRows)
    {
        PlayerStand.EnterMap(Run, "en", reached);
        // YachtGolds adds its amount, so the present balance is taken off to end at exactly the
        // number of the case.
        PlayerRuntimeData.YachtGolds(yachtGold - PlayerRuntimeData.YachtGolds(), EExpendTargetType.Undefined, true);
        var outlook = new TaskOutlook();
        Assert.That((outlook.RowsOf(EDTT_SlotRewardProp).Count, outlook.RowsOf(EDTT_SlotMachineWatchAds).Count), Is.EqualTo((prizeRows, videoRows)));
    }

    /// <summary>
    /// Sixty days are drawn at each level, because a draw that goes wrong may do so only now and
    /// then. Each day needs as many different types as the last chest asks for, none of them
    /// locked, and none that this player cannot do.
    /// </summary>
    [TestCase(0)]
    [TestCase(9)]
    [TestCase(40)]
    [TestCase(90)]
    public void EveryDayIsFullAndAsksForNothingOutOfReach(int reached)
    {
        PlayerStand.Start(Run, reached: reached);
        // Leaves exactly 7 diamonds, so a task to spend more than 7 is out of reach. Together with
        // the shops upgraded below, this rules out whole kinds of tasks.
        PlayerRuntimeData.PlayerDiamons(-PlayerRuntimeData.PlayerDiamons() + 7, true, EExpendTargetType.Undefined, 0, 0);
        foreach (var shop in (int[])[1, 2, 3, 4])
            PlayerStand.Upgrade(shop, 1000);
        for (var day = 0; day < 60; day++)
        {
            Run.Travel(TimeSpan.FromDays(1));
            Tasks.Update();
            var tasks = Tasks.DailyTaskDatas.Values.ToList();
            Assert.That(tasks.DistinctBy(task => task.Type).Count(), Is.EqualTo(Tasks.TargetDatas[^1].Target));
            // A player at 0 is treated as being at level 1, or each task that unlocks at 1 would
            // count as locked.
            Assert.That(tasks.Where(task => Table.GetUnlockLv(task.Id) > Math.Max(1, reached)), Is.Empty);
            Assert.That(tasks.Where(task => task.Type is EDTT_Upgrade or EDTT_UpgradeCostGold || (task.Type == EDTT_SpendDiamond && task.Target > 7)).Select(task => task.Id), Is.Empty);
        }
    }

    [TestCase(1, EDTT_Valentine_StrawberryMilkShake, EDTT_Valentine_PassedLevel)]
    [TestCase(4, EDTT_CandyLand_PassedLevel, EDTT_CandyLand_ServeBear)]
    [TestCase(12, EDTT_GeneralMap1_OfferDish, EDTT_GeneralMap1_OpenGiftBox)]
    public void AnEventHasATaskOfItsOwn(int festival, EDailyTaskType first, EDailyTaskType last)
    {
        PlayerStand.Start(Run, reached: 40);
        StreetStand.Begin(festival);
        Tasks.RefreshDailyTasks();
        // Relies on the types of one festival standing next to each other in the enum, so that
        // first and last enclose them all.
        Assert.That(Tasks.DailyTaskDatas.Values.Count(task => task.Type >= first && task.Type <= last), Is.EqualTo(1));
    }

    // The day is drawn while the game starts, before any server has answered.
    [TestCase(1)]
    [TestCase(12)]
    public void ADayThatBeginsWithTheGameKnowsTheEventToo(int festival)
    {
        PlayerStand.EnterMap(Run, "en", 40);
        StreetStand.Begin(festival);
        Run.Frames(1);
        Run.Travel(TimeSpan.FromDays(1));
        KillAndComeBack();
        Run.Until(() => MapIsFree, 30, "the map");
        Assert.That(Tasks.DailyTaskDatas.Keys.Select(Table.GetSimilarType), Has.Member((int)ESimilarType.FestivalActivity));
    }

    [Test]
    public void TheDialogShowsTheTaskOfAnEventThatTheServerToldOfLater()
    {
        Calendar.UseShipped();
        // Starts four hours into the next run of the wheel. The event is on by the calendar, but
        // the game does not know of it until it has been told.
        Run = Headless.Start(utc: Calendar.Row("LuckyWheel")!.Next(Clock.DeviceUtc).Start.AddHours(4));
        Calendar.UseShipped();
        PlayerStand.EnterMap(Run, "en", 40, 4);
        Run.Travel(TimeSpan.FromDays(1));
        KillAndComeBack();
        // Right after the restart the day is already drawn, without the wheel's task. Once the
        // wheel is known, TakeEventsIn has to put the task in while the number of tasks stays the
        // same, so it replaces another.
        Assert.That(Tasks.DailyTaskDatas.Values.Select(held => held.Type), Has.No.Member(EDTT_PlayedLuckyWheel));
        Run.Until(() => !JackpotLuckyWheelManager.CheckIfTimeOut(), 30, "the wheel");
        Tasks.TakeEventsIn();
        Assert.That(Tasks.DailyTaskDatas.Values.Select(held => held.Type), Has.Member(EDTT_PlayedLuckyWheel).And.Exactly(Tasks.DailyTaskCount).Items);
    }

    [Test]
    public void EveryGroupHasItsPlaceInTheDay()
    {
        PlayerStand.EnterMap(Run, "en", 40);
        // Without a guild there is no reason to draw a guild's task, so the player joins one
        // before the day is drawn again.
        PlayerRuntimeData.SetGuildID(7);
        Tasks.RefreshDailyTasks();
        var groups = Tasks.DailyTaskDatas.Keys.Select(Table.GetSimilarType).ToList();
        Assert.That(groups, Has.Member((int)ESimilarType.Guild).And.Member((int)ESimilarType.Activity));
        Assert.That(Table.DailyTaskSimilarTypesDic.Keys, Is.All.LessThan(ESimilarType.Max), "a row of another group is never drawn");
    }

    [Test]
    public void PlayingALevelCountsForTasksAndAchievements()
    {
        PlayerStand.Start(Run, reached: 14);
        Hold(183, 353, 143, 123, 33, 683, 193);
        MapStand.Cook(Run, 14);
        new Dev.LevelBot(Run, 1, 1).Play();
        Run.Seconds(3);
        // One level has to move all seven tasks. Those left below 1 are listed by type, so a
        // failure names what was not counted.
        Assert.That(Tasks.DailyTaskDatas.Values.Where(task => task.Progress < 1).Select(task => task.Type), Is.Empty);
        // The lasting achievement and the day's task are fed by the same drinks and must agree.
        Assert.That(PlayerRuntimeData.Runnings![901015].Data[0].Counts, Is.EqualTo(Tasks.DailyTaskDatas[143].Progress), "drinks");
    }

    [Test]
    public void ARestartKeepsTheDayAndClosingTheDialogAfterMidnightEndsIt()
    {
        PlayerStand.EnterMap(Run, "en", 22);
        Hold(181, 351, 191);
        // An amount of -1 must not leave a task looking claimed: below, the one that was not
        // claimed stands at 0, while -1 is the mark of the claimed ones.
        Tasks.CheckDailyTask(EDTT_ReduceHeart, -1);
        Tasks.CheckDailyTask(EDTT_OfferDish, 500);
        Tasks.CheckDailyTask(EDTT_ServeCustomer, 30);
        Tasks.SetItemCompleted(181);
        Tasks.SetItemCompleted(351);
        Tasks.SetTargetItemCompleted(0);
        // The only task about dishes is already claimed, so nothing is left that this could count
        // for.
        Assert.That(Tasks.CheckDailyTask(EDTT_OfferDish, 0), Is.False);
        Run.Frames(1);

        KillAndComeBack();
        Run.Until(() => MapIsFree, 30, "the map");
        Run.Seconds(2);
        Assert.That(Tasks.DailyTaskDatas.Values.Select(task => task.Progress), Is.EqualTo(new[] { -1, -1, 0 }));
        // Chests count the claimed tasks, here 2. The first chest was claimed itself and so shows
        // -1 like a claimed task.
        Assert.That(Tasks.TargetDatas.Select(chest => chest.Progress), Is.EqualTo(new[] { -1, 2, 2 }));

        OpenDialog();
        Run.Travel(TimeSpan.FromHours(13));
        Run.Seconds(2);
        // With the dialog open over midnight, the three old tasks stay and the clock stands at
        // zero, so nothing changes under the player's hand. Only closing it draws the new day,
        // with 8 tasks and empty chests.
        Assert.That((Tasks.DailyTaskDatas.Count, World.Find("DailyTaskDialog/BG/LeftPanel/LeftTime/LeftTimeText")!.Get<Label>()!.Text), Is.EqualTo((3, "00:00:00")));
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(Tasks.DailyTaskDatas, Has.Count.EqualTo(8));
        Assert.That(Tasks.TargetDatas.Select(chest => chest.Progress), Is.All.Zero);
        Assert.That(World.Find("MenuPanel/LeftPanel/DailyTaskBtn/RedPoint/Dot"), Is.Not.Null);
    }

    /// <summary>
    /// Two finished tasks were left unclaimed. At level 22 the next day pays their 300 gold and the
    /// first chest; at level 5 the board is still closed, so neither money nor a panel may come.
    /// </summary>
    [TestCase(22, 300)]
    [TestCase(5, 0, Description = "the board is not open yet")]
    public void WhatWasDoneAndNotClaimedIsPaidWithTheNewDay(int reached, int gold)
    {
        PlayerStand.EnterMap(Run, "en", reached);
        Hold(181, 351, 191);
        Tasks.CheckDailyTask(EDTT_OfferDish, 500);
        Tasks.CheckDailyTask(EDTT_ServeCustomer, 30);
        // The chest is noted before the day changes, since the new day sets up its targets again.
        var (before, first) = (PlayerRuntimeData.PlayerGolds(), Tasks.TargetDatas[0].Id);
        var chest = PackSale.ContentsOf(Table.GetRewardID(first))[0];
        var owned = PropManager.GetPropCount(chest.Id);
        Run.Travel(TimeSpan.FromDays(1));
        PlayerStand.HearTheNews();
        EnterMap();
        Run.Seconds(3);
        Assert.That((PlayerRuntimeData.PlayerGolds() - before, PropManager.GetPropCount(chest.Id) - owned, IsOpen("RewardsPanel")), Is.EqualTo((gold, gold > 0 ? chest.Count : 0, gold > 0)));
    }

    [TestCase("opens the board")]
    [TestCase("sails on")]
    [TestCase("wakes the computer")]
    [TestCase("signs in with the guild")]
    public void TheNewDayHasBegunBeforeAnythingCountsForIt(string what)
    {
        PlayerStand.EnterMap(Run, "en", 22);
        Hold(181, 351, 191);
        var videos = AdvertisingData.Instance;
        // Uses up the day's bubbles, so that a positive number at the end can only come from the
        // new day.
        for (var bubble = 0; bubble < 30; bubble++)
            videos.ConsumeBubbleCount();
        Assert.That(videos.GetMaxBubbleWatchCount(), Is.Zero);
        Run.Travel(TimeSpan.FromHours(13));
        if (what == "opens the board")
            OpenDialog();
        else if (what == "sails on")
            EnterMap();
        else if (what == "signs in with the guild")
            Tasks.CheckDailyTask(EDTT_GridSign, 1);
        else
        {
            // Away and back again, as when a computer sleeps over midnight. No scene is loaded, so
            // the return itself has to notice the new day.
            Global.Instance.OnAppPause(true);
            Global.Instance.OnAppPause(false);
        }
        Run.Seconds(2);
        // A positive time left shows that the day's end was moved as well, and not only the list
        // of tasks.
        Assert.That((Tasks.DailyTaskDatas.Count, Tasks.GetLeftTime() > TimeSpan.Zero), Is.EqualTo((8, true)));
        Assert.That(videos.GetMaxBubbleWatchCount(), Is.Positive, "videos come back with the day");
    }

    // It may be unpacked by the box on the map, and on another day.
    [Test]
    public void AnUpgradeCountsOnceWhenItIsPaid()
    {
        PlayerStand.EnterMap(Run, "en", 22);
        Hold(Table.GetDailyTaskInfosByType(EDTT_Upgrade)[^1].id, Table.GetDailyTaskInfosByType(EDTT_UpgradeCostGold)[^1].id);
        var wares = Wares.Devices;
        // Looks for a device at level 1 or 2 whose delivery takes time. Without that time the
        // upgrade would not wait to be unpacked, and the second half of the test would check
        // nothing. The last two digits of an id are the device's number in its shop.
        var (shop, id) = (2, wares.IdsOf(2).First(id => wares.Level(2, id % 100) is > 0 and < 3 && wares.DeliverySeconds(id, wares.Level(2, id % 100)) > 0));
        // Read before the upgrade, because the price goes by the device's level.
        var price = wares.Gold(id, wares.Level(shop, id % 100));
        UIManager.GetPanelByName<EnterUpgradePanel>("EnterUpgradePanel")!.InitData(shop, id % 100, wares.Level(shop, id % 100), true, false);
        var panel = (EnterUpgradePanel)UIManager.OpenPanel("EnterUpgradePanel")!;
        Run.Seconds(1);
        panel.UpgradeItem();
        int[] counted = [1, price];
        Assert.That(Tasks.DailyTaskDatas.Values.Select(task => task.Progress), Is.EquivalentTo(counted));
        Run.Key(Key.Escape);
        Run.Travel(TimeSpan.FromDays(0.2));
        // Unpacks the delivery almost five hours after it was paid. Both counts must stay at one
        // upgrade and its price.
        InstallRestaurantSlotPanel.Show(true, shop, id);
        Run.Seconds(4);
        Assert.That(Tasks.DailyTaskDatas.Values.Select(task => task.Progress), Is.EquivalentTo(counted));
    }

    [TestCase(false)]
    [TestCase(true)]
    public void WhoHasPassedAllCitiesCanOpenAllChests(bool hasEvent)
    {
        const int last = 16;
        PlayerStand.Start(Run);
        // One past the last level of the last city, so no level is left to win. With the shops
        // upgraded as well, few kinds of tasks remain, and the last chest must not ask for more
        // than were drawn.
        PlayerStand.Travel(last, CDManager.Data<LevelInfoTable>().GetMaxLevelInCity(last) + 1);
        foreach (var shop in CDManager.Data<CityInfoTable>().CityInfo[^1].regions)
            PlayerStand.Upgrade(shop.id, 1000);
        if (hasEvent)
            WeeklyEventStand.BeginStockExchange();
        for (var day = 0; day < 20; day++)
        {
            Tasks.RefreshDailyTasks();
            Assert.That(Tasks.TargetDatas[^1].Target, Is.LessThanOrEqualTo(Tasks.DailyTaskDatas.Count));
            if (hasEvent)
                Assert.That(Tasks.DailyTaskDatas, Has.Count.EqualTo(8), "levels of events are wins, too");
        }
    }

    [Test]
    public void AnotherTaskCostsDiamondsOnlyIfThereIsOne()
    {
        PlayerStand.EnterMap(Run, "en", 22);
        Hold(181, 182);
        // The free swaps for videos are used up, so the same button now asks for diamonds.
        Tasks.TaskItemRefreshedNum = DailyTaskManager.WatchAdsDailyRefreshUpperLimit;
        OpenDialog();
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Run.Tap($"{Dialog}/BG/TaskList/Content/0/Buttons/RefreshBtn");
        Assert.That(Tasks.DailyTaskDatas.Keys, Has.Count.EqualTo(2).And.No.Member(181));
        Assert.That(Tasks.DailyTaskDatas.Keys.Select(Table.GetFlag), Is.All.EqualTo(1));
        Assert.That(Tasks.CheckDailyTask(EDTT_OfferDish, 1), "the other task of its kind goes on counting");

        // Marks types 1 to 97 as given up, so that no other task can be drawn. The second tap must
        // then change nothing, and the sum over both taps is the price of a single swap.
        Tasks.RefreshAbandonTypeList.AddRange(Enumerable.Range(1, 97));
        var held = Tasks.DailyTaskDatas.Keys.ToArray();
        Run.Tap($"{Dialog}/BG/TaskList/Content/0/Buttons/RefreshBtn");
        Assert.That(Tasks.DailyTaskDatas.Keys, Is.EqualTo(held));
        Assert.That(diamonds - PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(DailyTaskItem.DiamondRefreshSpend));
    }

    [Test]
    public void AVideoBringsAnotherTaskIntoViewForNothing()
    {
        PlayerStand.EnterMap(Run, "en", 22);
        Tasks.RefreshDailyTasks();
        var held = Tasks.DailyTaskDatas.Keys.ToArray();
        foreach (var task in Tasks.DailyTaskDatas.Values.Where(task => task.Target > 1))
            task.SetProgress(1);
        OpenDialog();
        Run.Until(() => World.First<DailyTaskItem>()!.refresh_Spend_AdsImg.Shown, 10, "a video");
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Run.Tap($"{Dialog}/BG/TaskList/Content/0/Buttons/RefreshBtn");
        // The counter goes up when the swap is done, which is later than the video's last picture.
        Run.Until(() => Tasks.TaskItemRefreshedNum == 1, 40, "the video's end");
        Run.Seconds(1);
        // Single fails unless exactly one task is new, so this also checks that the others were
        // left alone.
        var fresh = Tasks.DailyTaskDatas.Keys.Except(held).Single();
        var rows = new List<DailyTaskItem>();
        World.All(rows);
        var slip = rows.Single(row => row.Object.ShownInTree && row.dailyTaskId == fresh);
        Assert.That(Headless.PlaceOf(slip.Object).Y / Screen.Size.Y, Is.InRange(0.1, 0.9), "the new task is in view");
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(diamonds));
    }

    // The tournament and the festivals have to run. A video is its own way.
    static readonly EDailyTaskType[] withoutPlace = [EDTT_Target, EDTT_WatchAds, EDTT_ExclusiveAds, EDTT_PlayStageClearEvent];

    /// <summary>
    /// Task 211 wants two videos and shows 1/2 after the first; task 411 is done after one. The
    /// player has to be back in the dialog either way.
    /// </summary>
    [TestCase(211, "1/2")]
    [TestCase(411, "1/1")]
    public void ATaskAboutVideosPlaysOneAndLeadsBackToItsSlip(int task, string progress)
    {
        PlayerStand.EnterMap(Run, "en", 22);
        Hold(task);
        Run.Seconds(1);
        OpenDialog();
        Run.Tap($"{Dialog}/BG/TaskList/Content/0/Buttons/WatchGoBtn");
        Run.Until(() => AdScreen.IsPlaying, 3, "the video");
        Run.Until(() => !AdScreen.IsPlaying, 60, "its end");
        Run.Seconds(1.5);
        Assert.That((IsOpen(Dialog), World.First<DailyTaskItem>()!.progressTxt.Text), Is.EqualTo((true, progress)));
    }

    [Test]
    public void TheWayToEveryTaskEndsSomewhere()
    {
        PlayerStand.EnterMap(Run, "en", 35);
        var puzzle = PuzzleActivityManager.Instance;
        // Takes each type in the table once and drops the festivals by the part of the name after
        // the first underscore: EDTT_Valentine_PassedLevel gives "Valentine". The tasks of the
        // puzzle that lead anywhere are added, so both kinds of way go through the same loop.
        var ways = Table.DailyTaskInfo.Select(static row => (EDailyTaskType)row.completeType).Distinct().Except(withoutPlace)
            .Where(type => $"{type}".Split('_')[1] is not ("Valentine" or "WestTown" or "Easter" or "CandyLand" or "GeneralMap1"))
            .Select(type => ($"{type}", (System.Action)(() => Tasks.GoToTaskTarget(type))))
            .Concat(Enum.GetValues<PuzzleTaskType>().Where(PuzzleActivityManager.LeadsAnywhere).Select(type => ($"{type}", (System.Action)(() => puzzle.GoToTaskTarget(type)))))
            .ToList();
        List<string> lost = [];
        foreach (var (name, go) in ways)
        {
            go();
            // Gives each way up to four seconds to leave the map or open a panel. Those that do
            // neither are collected by name, so one run reports them all.
            for (var i = 0; i < 40 && !IsSomewhere(); i++)
                Run.Seconds(0.1);
            if (!IsSomewhere())
                lost.Add(name);
            // A jump or a touch event may still be under way, and the next way must not begin
            // before it has ended.
            Run.Until(static () => !Global.IsJumpingScene && TouchEventsManager.TouchEventsDict.Count == 0, 30, name);
            // If the way led to another scene, a restart brings the player back to the map. Panels
            // that are still open are then closed, so that they do not count as the next way's
            // success.
            if (Scenes.Active.Name != PlayerStand.Map)
                KillAndComeBack();
            LeaveAll();
        }
        Assert.That(lost, Is.Empty);

        static bool IsSomewhere() => Scenes.Active.Name != PlayerStand.Map || MultiPanelCtrl.Instance.IsAnyOnScreen;
    }

    [TestCase(false)]
    [TestCase(true, Description = "a festival's task leads there, too")]
    public void WhoHasWonAllLevelsPlaysOnInAnEvent(bool byTask)
    {
        const int last = 16;
        PlayerStand.Start(Run);
        var levels = CDManager.Data<LevelInfoTable>().GetMaxLevelInCity(last);
        PlayerStand.Travel(last, levels);
        // Reaching the last level is not the same as winning it, so it is marked as passed.
        // Otherwise that level would still be there to play.
        PlayerStand.Reach(levels, last, isPassed: true);
        EnterMap(Tobrellan.Game.CommonDefine.Common.GetCitySceneName(last));
        WeeklyEventStand.BeginChallenge(5);
        if (byTask)
            ActivityTaskManager.Instance.GoToTaskTarget(EActivityTaskType.ServeCustomer);
        else
            NextLevel.Play();
        Run.Seconds(2);
        Assert.That(IsOpen(RestaurantChallengeActivity.PANEL_NAME));
    }

    /// <summary>
    /// Each task's button has to close the dialog, open the place where the task can be done, and
    /// leave nothing behind that blocks the map once that place is left.
    /// </summary>
    [TestCase(181, LevelPanel)]
    [TestCase(71, LevelPanel)]
    [TestCase(91, LevelPanel)]
    [TestCase(51, "DeviceUpgradePanel_2")]
    [TestCase(331, "ShopPanel")]
    [TestCase(391, LevelPanel)]
    public void GoLeadsToWhereItCanBeDoneAndLeavesTheMapFree(int task, string? panel)
    {
        PlayerStand.EnterMap(Run, "en", 22);
        Hold(task);
        Run.Seconds(1);
        OpenDialog();
        Run.Tap($"{Dialog}/BG/TaskList/Content/0/Buttons/GoBtn");
        Run.Seconds(3);
        Assert.That(IsOpen(Dialog), Is.False);
        if (panel is not null)
        {
            Assert.That(World.Find(panel), Is.Not.Null);
            LeaveAll();
        }
        Assert.That(MapIsFree);
    }
}
