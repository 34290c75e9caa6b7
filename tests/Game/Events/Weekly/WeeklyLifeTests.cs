/*
 * Plays the four weekly events as a player would, from the hub's button on the map to the last
 * reward, and then looks in again a week later. The table of records holds what differs between
 * events: hub entry, panel, table row, and how to read the score and the end. The one test picks a
 * record by its index and loops: GoOn moves through the game until there is a kitchen, a great
 * chest or the end, and then either the chest is tapped or Cook wins the level. The scene that
 * Cook settles is kept in a field, so that it is not taken for the next kitchen.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.VezGreenHouse;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events.Weekly;

/// <summary>A player who only taps: from the hub's button to an event's last reward, with a kill on the way, and into the next week.</summary>
public class WeeklyLifeTests : MapTest
{
    /// <param name="Row">Of the table of weekly events.</param>
    sealed record Weekly(string Entry, string Panel, int Row, Func<int> Score, Func<bool> IsOver);

    /// <summary>
    /// The order counts: the test picks by index, and its last assertion names places 0 and 2. For
    /// the burger and the green house a score of zero is not enough to be over, since a fresh event
    /// has it too, so the final item must also be owned.
    /// </summary>
    static readonly Weekly[] all =
    [
        new(HubEntries.Burger, "DuvedeDevivPanel", 1, static () => DuvedeDevivDataMgr.Instance.TotalScore,
            static () => DuvedeDevivDataMgr.Instance.TotalScore == 0 && PropManager.HaveProp(DuvedeDevivDataMgr.Instance.GetAvatarItemId())),
        new(HubEntries.Challenge, "RestaurantChallengePanel", 2, static () => RestaurantChallengeActivity.Instance.Progress, static () => RestaurantChallengeActivity.Instance.GetFinalRewards() is null),
        new(HubEntries.GreenHouse, "VezGreenHousePanel", 3, static () => GreenHouseManager.Instance.GetTotalScore(),
            static () => GreenHouseManager.Instance.GetTotalScore() == 0 && PropManager.HaveProp(GreenHouseManager.FinalFlower)),
        new(HubEntries.Stocks, "StockExchangePanel", 4, PlayerRuntimeData.GetStockExchangeNowScore, PlayerRuntimeData.GetStockExchangeActivityEnd),
    ];

    /// <summary>
    /// The kitchen that was settled last. It can still be the current scene while the win panel is
    /// up, so it is compared by reference.
    /// </summary>
    GameLogicManager? finished;

    [Test]
    public void AWeeklyEventIsPlayedToItsLastRewardAndComesBack([Range(0, 3)] int place)
    {
        var weekly = all[place];
        PlayerStand.Start(Run, reached: 25);
        var row = CDManager.Data<LocalActivityInfoTable>().GetActivityInfo(weekly.Row)!;
        // Lands one hour into the event, a week after the start that the manager names. The
        // server's present time is taken off because Travel wants a span and not a date.
        Run.Travel(LocalizedActivityManager.Instance.GetActivityStartTime((DayOfWeek)row.startDate, row.startTime).AddDays(7).AddHours(1) - Global.GetServerTimeUtc());
        PlayerStand.HearTheNews();
        ComeToTheMap();
        Enter(weekly);

        var (wins, killed) = (0, false);
        for (; !weekly.IsOver() && wins < 40; wins++)
        {
            // The kill comes once, at the first score of 9 or more, so a score that jumps past 9
            // still sets it off. The score must survive it unchanged, and the panel has to be
            // entered again because the restart leaves it closed.
            if (!killed && weekly.Score() >= 9)
            {
                killed = true;
                var before = weekly.Score();
                KillAndComeBack();
                Assert.That(weekly.Score(), Is.EqualTo(before));
                Enter(weekly);
            }
            Assert.That(GoOn(() => IsInKitchen || weekly.IsOver() || GreatChest is not null), Is.True, "hearts");
            if (GreatChest is { } chest)
                Tap(chest);
            else if (!weekly.IsOver())
                Cook();
        }
        // A pass of the loop may be a tap on the chest as well as a win, and 40 passes are the
        // limit. Asking for the kill too makes sure that the score did reach 9 on the way.
        Assert.That((weekly.IsOver(), killed), Is.EqualTo((true, true)), $"after {wins} wins");

        KillAndComeBack(TimeSpan.FromDays(7));
        ComeToTheMap();
        Enter(weekly);
        // The new week begins at zero for each event. Places 0 and 2 still read as over, because
        // their test is a score of zero plus an item that the player keeps from last week.
        Assert.That((weekly.Score(), weekly.IsOver()), Is.EqualTo((0, place is 0 or 2)));
    }

    // Of the challenge: the only last reward that wants a tap of its own
    static SceneObject? GreatChest =>
        World.Find("RestaurantChallengePanel/BG/MainPanel/RewardBox") is { } chest && !RestaurantChallengeActivity.Instance.CheckHaveLevel() && Traveller.CanBeHit(chest) ? chest : null;

    bool IsInKitchen => GameLogicManager.InScene is Kitchen kitchen && !ReferenceEquals(kitchen, finished) && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning && !Global.IsJumpingScene;

    bool GoOn(Func<bool> isThere) => new Traveller(Run, finished, []).GoOn(isThere);

    // What happens in the kitchen is for other tests.
    void Cook()
    {
        // Noted before the settlement, so that IsInKitchen is false for this scene from here on,
        // even while its status still says running.
        finished = GameLogicManager.InScene;
        finished!.Settlement(ECheckResult.ECR_CustomerOverWin);
        Run.Until(() => IsOpen("GameWinPanel"), 20, "the win panel");
        Run.Seconds(1);
    }

    void ComeToTheMap()
    {
        LocalizedActivityManager.BeginsEvents = true;
        EnterMap();
    }

    bool IsAtHand(string entry)
    {
        if (IsOpen("MenuPanel"))
            Run.Seconds(1);   // a notice may still fly into the hub
        return Traveller.CanBeHit(ActivityPanelNew.OnMap!.ButtonOf(entry));
    }

    void Enter(Weekly weekly)
    {
        Run.Until(() => ActivityPanelNew.OnMap is not null, 10, "the hub");
        // The panel may open by itself while GoOn is at work, so it is looked for again before the
        // tap. A tap that is lost to something else on the screen is made good by the next of five
        // tries.
        for (var tries = 0; tries < 5 && !IsOpen(weekly.Panel); tries++)
        {
            Run.Seconds(3);
            GoOn(() => IsOpen(weekly.Panel) || IsAtHand(weekly.Entry));
            if (!IsOpen(weekly.Panel))
                Tap(ActivityPanelNew.OnMap!.ButtonOf(weekly.Entry));
            Run.Seconds(1);
        }
        Assert.That(IsOpen(weekly.Panel), Is.True, Traveller.Look());
    }
}
