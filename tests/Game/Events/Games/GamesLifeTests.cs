/*
 * Plays the small games of the calendar and the daily goals through the real map, hub and panels.
 * EnterDuring narrows the calendar to one row and moves the clock into its next run, and
 * TravelToNext later moves on to the run after that. Win cooks a level to the end, while other
 * wins are reported straight to the managers to save time. Rest and TakeGifts clear away panels
 * until things stay quiet, which a test needs before it taps the map. The restarts fall between a
 * claim and its display, so the checks afterwards show what was stored at once.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GameAds;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;
using static Tobrellan.Game.ELocalActType;

namespace Tobrellan.Tests.Game.Events.Games;

/// <summary>One run of each small game as a player lives it, from where he meets it to its last prize, killed on the way, and the run after it.</summary>
public class GamesLifeTests : MapTest
{
    static int Diamonds => PlayerRuntimeData.PlayerDiamons();

    /// <summary>In the first hour of a calendar row's next run, with nothing else in the calendar.</summary>
    void EnterDuring(string row, int reached = 40)
    {
        // The full calendar comes back first, because the row is looked up in it before it becomes
        // the only one.
        Calendar.UseShipped();
        Calendar.Rows = [Calendar.Row(row)!];
        TravelToNext();
        PlayerStand.EnterMap(Run, "en", reached);
    }

    /// <summary>
    /// Measured from the present clock to an hour after the next start. Called within a run, it
    /// leads to the following one, so a test can use it again to see a fresh event.
    /// </summary>
    void TravelToNext() => Run.Travel(Calendar.Rows[0].Next(Clock.DeviceUtc).Start.AddHours(1) - Clock.DeviceUtc);

    void Win(int level = 40)
    {
        MapStand.Cook(Run, level);
        MapStand.Win(Run);
        MapStand.Return(Run);
        Rest();
    }

    // What opens by itself is not what is looked at here.
    void Rest()
    {
        // Six checks in a row, about 4.2 seconds, must find no panel. Any panel sets the count
        // back to 0, as closing one may let another open.
        for (var quiet = 0; quiet < 6;)
        {
            Run.Seconds(0.7);
            quiet++;
            if (MultiPanelCtrl.Instance.TopPanel is null)
                continue;
            quiet = 0;
            // The prizes are closed by a tap in the middle of the screen, the other panels by
            // Escape.
            if (IsOpen("RewardsPanel"))
                Run.Tap(Screen.Size / 2);
            else
                Run.Key(Key.Escape);
        }
    }

    void TapHub(string button, string panel)
    {
        Run.Until(() => ActivityPanelNew.OnMap?.ButtonOf(button).Shown == true && UiInput.Enabled, 10, button);
        // The button may lie outside the visible part of the list, where a tap would miss it, so
        // it is scrolled into view first.
        ActivityPanelNew.OnMap!.LeftPanel.ScrollTo(ActivityPanelNew.OnMap.ButtonOf(button));
        Run.Seconds(0.5);
        Tap(ActivityPanelNew.OnMap.ButtonOf(button));
        Run.Until(() => IsOpen(panel) && UiInput.Enabled, 5, panel);
        Run.Seconds(1);
    }

    [Test]
    public void TheJigsaw()
    {
        EnterDuring("Puzzle");
        var puzzle = PuzzleActivityManager.Instance;
        for (var piece = 1; piece <= 12; piece++)
        {
            PuzzleStand.Finish(piece);
            TapHub(HubEntries.Puzzle, PuzzleActivityManager.PanelName);
            TapWhenItCan($"Board/Front/Piece{piece}");
            TapWhenItCan("TaskWindow/Plate/BtnClaim");
            // Killed right after the claim, before the prize is tapped away. The loop goes on with
            // piece 6, so the final check for a complete picture also proves that piece 5 was
            // kept.
            if (piece == 5)
            {
                KillAndComeBack();
                Rest();
                continue;
            }
            RewardsStand.TapAway(Run);
            TapWhenItCan("TaskWindow/Plate/CloseBtn");
            TakeGifts();
            TapWhenItCan("PuzzleActivityPanel/BG/MainPanel/CloseBtn");
            Run.Until(() => !IsOpen(PuzzleActivityManager.PanelName), 5, "the map");
        }
        Assert.That((PuzzleActivityManager.Instance.IsComplete, PlayerRuntimeData.CheckIsClaimedPuzzleAvatarReward(), PlayerRuntimeData.CheckIsClaimedPuzzleFrameReward()), Is.EqualTo((true, true, true)));
        // The next run must begin with no claimed pieces, though the last one ended complete.
        TravelToNext();
        KillAndComeBack();
        Rest();
        TapHub(HubEntries.Puzzle, PuzzleActivityManager.PanelName);
        Assert.That((PlayerRuntimeData.GetAllClaimedPuzzles()!.Count, puzzle.IsComplete), Is.EqualTo((0, false)));
    }

    // Boxes open one after another, and at last come the whole picture's prizes.
    void TakeGifts()
    {
        // Twelve quiet checks of 0.3 seconds, about 3.6 in all, mean that no further box follows;
        // each prize starts the count again.
        for (var quiet = 0; quiet < 12;)
        {
            Run.Seconds(0.3);
            quiet++;
            if (!IsOpen("RewardsPanel"))
                continue;
            quiet = 0;
            Run.Tap(Screen.Size / 2);
        }
    }

    [Test]
    public void TheNoticesOfTheWheelAndOfTheBurgerTowerTellWhatCanBeWon()
    {
        const string Panel = "ActivityNotificationPanel";
        EnterDuring("LuckyWheel");
        Run.Until(() => IsOpen(Panel), 10, "the wheel's notice");
        Run.Seconds(1.5);
        var wheel = World.First<LuckyWheelNotice>()!;
        // The tag with the last winner is expected only if there is one, so the check holds with
        // or without a winner.
        Assert.That((wheel.DiamondCount.Text, wheel.HangTag.Object.Shown), Is.EqualTo(($"{JackpotLuckyWheelManager.GetThJackPotBigRewardCount()}", JackpotLuckyWheelManager.LastGetJackpotUser is not null)));
        // The 3 must stand alone between two tags, so a 13 or a 30 would not pass.
        Assert.That(World.First<NoticePanelBase>()!.NormalWords.Text, Does.Contain(">3<"));
        Rest();

        WeeklyEventStand.BeginBurger();
        ActivityNotificationManager.Instance.CheckNeedShowNoticePanel();
        UIManager.OpenPanel(Panel);
        Run.Seconds(1);
        // The notice must list the same point values as the stored reward steps, in the same
        // order.
        Assert.That(World.First<BurgerNotice>()!.valueList.ConvertAll(static one => int.Parse(one.Text)), Is.EqualTo(DuvedeDevivDataMgr.Instance.PointReceivedStateDic.Keys));
    }

    [Test]
    public void TheJackpotWheel()
    {
        const string Button = "LuckyWheelPanel/bg/WheelBg/BtnBase/GreenBtn";
        EnterDuring("LuckyWheel");
        Run.Until(() => IsOpen("ActivityNotificationPanel") || IsOpen("LuckyWheelIntroducePanel"), 10, "the news of it");
        Rest();
        TapHub(HubEntries.LuckyWheel, "LuckyWheelIntroducePanel");
        TapWhenItCan("LuckyWheelIntroducePanel/BG/ContinueBtn");
        Run.Until(() => IsOpen(LevelPanel), 5, "the next level");
        Rest();
        // Four rounds for three stages: the wins needed are 3, 5, 7 and 7, as the last stage
        // repeats.
        for (var stage = 1; stage <= 4; stage++)
        {
            var needed = JackpotLuckyWheelManager.GetNeedWinTotalCount();
            Assert.That(needed, Is.EqualTo(stage switch { 1 => 3, 2 => 5, _ => 7 }));
            // One win and then a loss with the offer refused. The count falls to 0, so the full
            // five wins are still needed afterwards.
            if (stage == 2)
            {
                Win();
                MapStand.Cook(Run, 40);
                GameLogicManager.InScene!.Settlement(ECheckResult.ECR_TimeOverFail);
                Run.Until(() => WaitFinishPanel.IsWork, 20, "the offer");
                Run.Seconds(0.7);
                Run.Tap("WaitFinishPanel/BG/ConfirmBtn");
                TapWhenItCan("closebtn");   // the streak would be over
                Run.Until(() => IsOpen("GameFailPanel"), 10, "the loss");
                Assert.That(JackpotLuckyWheelManager.GetHavenSequenWinTimes(), Is.Zero);
                MapStand.Return(Run);
            }
            // All wins but the last are reported directly. The last one is cooked, because the
            // wheel opens on the way back from a level.
            for (var win = 1; win < needed; win++)
                JackpotLuckyWheelManager.RestaurantGameDoneProcess(true);
            MapStand.Cook(Run, 40);
            MapStand.Win(Run);
            TapWhenItCan("Buttons/Back");
            Run.Until(() => World.Find("LuckyWheelPanel") is not null, 20, "the wheel");
            TapWhenItCan(Button);
            Run.Seconds(3);
            TapWhenItCan(Button);
            Run.Seconds(0.1);
            // Read just after the second tap: by now the prize is settled, the stage has moved on
            // and the count of wins is back at 0.
            var prize = World.First<LuckyWheelCtrl>()!.EndRewardIdx;
            Assert.That((JackpotLuckyWheelManager.Stage, JackpotLuckyWheelManager.GetHavenSequenWinTimes(), prize >= 0), Is.EqualTo((Math.Min(stage + 1, 3), 0, true)));
            // The first wheel is cut off before its prize is shown. The next round expects stage 2
            // with five wins, so the step must have been stored.
            if (stage == 1)
            {
                KillAndComeBack();
                GameParameters.HandOver();
                Rest();
                continue;
            }
            TapWhenItCan(Button);
            Run.Seconds(2);
            if (stage == 2)
                TapWhenItCan(Button);
            Run.Until(() => Scenes.Active.Name == PlayerStand.Map && !Global.IsJumpingScene, 20, "the map");
            Rest();
        }
        TravelToNext();
        KillAndComeBack();
        GameParameters.HandOver();
        Assert.That((JackpotLuckyWheelManager.CheckIfTimeOut(), JackpotLuckyWheelManager.Stage), Is.EqualTo((false, 1)), "the next one begins with the first wheel");
    }

    [TestCase(1, 0)]
    [TestCase(76, 2)]
    public void OnlyCitiesBreakTheJackpotsStreak(int world, int left)
    {
        EnterDuring("LuckyWheel");
        JackpotLuckyWheelManager.RestaurantGameDoneProcess(true);
        JackpotLuckyWheelManager.RestaurantGameDoneProcess(true);
        MapStand.Cook(Run, 40);
        // The world is changed after the level was entered, so that the same level is scored as a
        // city or as another kind of world. Two wins are in the count: world 1 loses them, world
        // 76 keeps them.
        PlayerRuntimeData.PlayerSelectedWorld = world;
        GameLogicManager.InScene!.CheckActivityScore(isWin: false);
        Assert.That(JackpotLuckyWheelManager.GetHavenSequenWinTimes(), Is.EqualTo(left));
    }

    [Test]
    public void TheFlipCards()
    {
        EnterDuring("WinterFestival");
        var cards = ActivityFlipCardDataMgr.Instance;
        Rest();
        // The coins held at the start equal the price of the first card exactly.
        Assert.That(cards.GetUserCoinCount(), Is.EqualTo(cards.GetCoinSpendCount()), "the first card is free");
        PropManager.AddProp(ActivityFlipCardDataMgr.CoinId, 1000, false);
        TapHub(HubEntries.FlipCard, "ActivityFlipCardPanel");
        for (var card = 0; card < 8; card++)
        {
            // A tap may come while the cards are still moving and do nothing, so it is repeated
            // until the number of open cards grows, 30 times at most.
            for (var tries = 0; ActivityFlipCardDataMgr.Instance.GetOpenCardCount() == card && tries < 30; tries++)
                TapWhenItCan($"Cards/Card{card}/Back/Btn");
            // Two frames after the fourth card was opened the game is killed. The next round waits
            // for the count to pass 4, so the card must still be open after the restart.
            if (card == 3)
            {
                Run.Frames(2);
                KillAndComeBack();
                Rest();
                TapHub(HubEntries.FlipCard, "ActivityFlipCardPanel");
                continue;
            }
            Run.Until(() => IsOpen("RewardsPanel"), 10, "the prize");
            RewardsStand.TapAway(Run);
        }
        // Opening the eighth card brings a new deal, in which none is open.
        Run.Until(() => cards.GetOpenCardCount() == 0, 10, "a new deal");
        TravelToNext();
        KillAndComeBack();
        Rest();
        TapHub(HubEntries.FlipCard, "ActivityFlipCardPanel");
        Run.Seconds(7);
        // The fresh run starts with no open cards, so this one makes exactly 1.
        TapWhenItCan("Cards/Card0/Back/Btn");
        Assert.That(ActivityFlipCardDataMgr.Instance.GetOpenCardCount(), Is.EqualTo(1));
    }

    [Test]
    public void TheGoalsOfADay()
    {
        PlayerStand.EnterMap(Run, "en", 40);
        // The second day repeats the first, which works only if goals and claimed gifts are set
        // back overnight.
        for (var day = 0; day < 2; day++)
        {
            Run.Seconds(7);
            for (var win = 0; win < 2; win++)
                Win();
            Run.Tap("activity_100001");
            Run.Until(() => IsOpen("ActivityDayDialog") && UiInput.Enabled, 5, "the day's wins");
            // The gift may be diamonds or the other item, so both are added up and the sum merely
            // has to grow.
            var before = Owned(100402) + Diamonds;
            TapWhenItCan("Progress/Progress_2/Button");
            KillAndComeBack();
            Rest();
            // Checked after the restart: the claim of step 2 and its gift were both stored
            // although the prize was not tapped away.
            Assert.That((PlayerRuntimeData.sLocalActMag.GetIncentive(ELAT_DayAct), Owned(100402) + Diamonds > before), Is.EqualTo((2, true)));
            // Eight more wins on top of the two cooked ones reach 10, enough for the gifts at 5
            // and 10.
            for (var win = 2; win < 10; win++)
                PlayerRuntimeData.sLocalActMag.UpdateActivityProgress(LocalActivityManager.activityDayRewardID, 1, true);
            Run.Tap("activity_100001");
            foreach (var gift in (int[])[5, 10])
            {
                TapWhenItCan($"Progress/Progress_{gift}/Button");
                RewardsStand.TapAway(Run);
            }
            Run.Until(() => !IsOpen("ActivityDayDialog"), 5, "it closes when nothing is left");
            KillAndComeBack(TimeSpan.FromDays(1));
            Rest();
        }
    }

    [Test]
    public void TheStreakLendsBoostersToTheNextLevel()
    {
        PlayerStand.EnterMap(Run, "en", 40);
        Run.Seconds(7);
        Run.Tap("activity_100020");
        Run.Until(() => IsOpen("PassedLevelDialog") && UiInput.Enabled, 5, "the streak");
        TapWhenItCan("PassedLevelDialog/BG/ConfirmBtn");
        for (var win = 1; win < 7; win++)
            PlayerRuntimeData.sLocalActMag.RaiseStreak();
        Run.Frames(1);
        KillAndComeBack();
        Rest();
        // The loop raises the streak six times, so one step was there before it.
        Assert.That(PlayerRuntimeData.sLocalActMag.GetUninterruptActivityProgress(), Is.EqualTo(7));
        MapStand.Cook(Run, 40);
        int[] lent = [100301, 100105, 100203];
        Assert.That(lent.Select(PlayerRuntimeData.sLocalActMag.IsHaveItemInTmpPackage), Is.All.True);
        // The player's own stock is noted before the offer, to tell whether a lent booster or one
        // of his own gets used.
        var stock = lent.Select(PropManager.GetPropCount).ToArray();
        GameLogicManager.InScene!.Settlement(ECheckResult.ECR_TimeOverFail);
        Run.Until(() => WaitFinishPanel.IsWork, 20, "the offer of more time");
        Run.Seconds(0.7);
        Run.Tap("WaitFinishPanel/BG/RescuedBtns/BuyItemBtn");
        Run.Seconds(2);
        // The level runs on and the stock is unchanged, so the extra time came out of the lent
        // package.
        Assert.That((lent.Select(PropManager.GetPropCount), GameInstance.LevelCurrentStatus), Is.EqualTo((stock, EGameStatus.EGSRunning)), "the lent clock was used");
        GameLogicManager.InScene!.Settlement(ECheckResult.ECR_CustomerOverFail);
        Run.Until(() => WaitFinishPanel.IsWork, 20, "the offer");
        Run.Seconds(0.7);
        Run.Tap("WaitFinishPanel/BG/ConfirmBtn");
        Run.Until(() => IsOpen("GameFailPanel"), 10, "the loss");
        // A loss with the offer refused takes one step off the streak, from 7 to 6, and does not
        // clear it.
        Assert.That(PlayerRuntimeData.sLocalActMag.GetUninterruptActivityProgress(), Is.EqualTo(6));
    }

    [Test]
    public void TheAnniversary()
    {
        EnterDuring("Anniversary");
        var jubilee = Anniversary2ndLogicManager.Instance;
        for (var win = 1; win <= 6; win++)
        {
            Win();
            Assert.That(jubilee.GetAnniversaryExistingID(), Has.Count.EqualTo(win), "the first six wins");
        }
        // Eight pieces on top of the six won make 14, which is enough for the first gift.
        jubilee.AddAnniversaryPuzzlesNums(8);
        TapHub(HubEntries.Anniversary, "Anniversary2ndPanel");
        var before = Diamonds;
        // The panel takes no touches while new pieces are being laid, so the gift can be tapped
        // only afterwards.
        Run.Until(() => !World.First<Anniversary2ndPanel>()!.TouchBlock, 30, "the last piece");
        TapWhenItCan("Gifts/Gift0");
        KillAndComeBack();
        Rest();
        // The 20 diamonds must be there although the game was killed straight after the tap.
        Assert.That(Diamonds - before, Is.EqualTo(20));
        // 55 is the whole picture, so with the 14 already there this is more than enough; the
        // count is expected to stop at 55.
        Anniversary2ndLogicManager.Instance.AddAnniversaryPuzzlesNums(55);
        TapHub(HubEntries.Anniversary, "Anniversary2ndPanel");
        Run.Until(() => IsFull(), 40, "the last piece");
        // Killed as soon as the last piece is in, before the feast has ended. Opening the panel
        // again must still play it, and the remaining gifts follow.
        KillAndComeBack();
        Rest();
        TapHub(HubEntries.Anniversary, "Anniversary2ndPanel");
        Run.Until(() => Anniversary2ndLogicManager.Instance.CheckIsPlayedEnding(), 3, "the feast, though it was cut short");
        Run.Until(() => !World.First<Anniversary2ndPanel>()!.TouchBlock, 40, "its end");
        static bool IsFull() => Anniversary2ndLogicManager.Instance.GetPuzzleUnLockNum() == 55;
        foreach (var gift in (int[])[1, 2, 3])
        {
            TapWhenItCan($"Gifts/Gift{gift}", 40);
            RewardsStand.TapAway(Run);
        }
        TapWhenItCan("Anniversary2ndPanel/BG/MainPanel/ShareBtn");
        Run.Until(() => IsOpen("ShareSheet"), 5, "the sheet");
        // Sharing writes a picture of 1430 by 800 to a file and puts the text on the clipboard.
        Assert.That((Sprite.From(Files.Read("anniversary2ndcapture.jpg"))!.Size, Platform.Clipboard), Is.EqualTo((new Vector2(1430, 800), LanguageManager.Instance.GetText(201311))));
        TapWhenItCan("ShareSheet/BG/OkBtn");
        TravelToNext();
        KillAndComeBack();
        Rest();
        TapHub(HubEntries.Anniversary, "Anniversary2ndPanel");
        Assert.That(Anniversary2ndLogicManager.Instance.GetAnniversaryExistingID(), Is.Empty);
    }

    [Test]
    public void TheAnniversarysWheelAfterFiveWins()
    {
        EnterDuring("Anniversary");
        // Four wins are only counted; the fifth is cooked, because the wheel appears on the way
        // back to the map.
        for (var win = 1; win < 5; win++)
            Anniversary2ndLogicManager.Instance.AddVectorCount();
        MapStand.Cook(Run, 40);
        MapStand.Win(Run);
        TapWhenItCan("Buttons/Back");
        Run.Until(() => IsOpen("Anniversary2ndTurntable"), 20, "the wheel");
        TapWhenItCan("Anniversary2ndTurntable/BG/WatchAdsBtn");
        Run.Until(() => AdScreen.IsPlaying, 5, "a video");
        Run.Until(() => !AdScreen.IsPlaying, 60, "its end");
        Run.Seconds(1);
        Run.Key(Key.Escape);   // the spin is paid for
        TapWhenItCan("Anniversary2ndTurntable/BG/StopBtn");
        Run.Until(() => Scenes.Active.Name == PlayerStand.Map && !Global.IsJumpingScene, 20, "the map");
        // The one spin is used up, so the wheel must not open again without further wins.
        Assert.That(Anniversary2ndLogicManager.Instance.CheckTurnTableCanOpen(), Is.False);
    }
}
