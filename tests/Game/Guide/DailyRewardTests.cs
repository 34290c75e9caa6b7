/*
 * Checks the daily gift that opens by itself on the map: which day of the week of gifts is due,
 * that a claim pays once, and that other panels wait for it. The tests set what was taken or when
 * the last gift was, enter the map or restart the game, and wait until the panel is open, at rest
 * and taking input before they tap.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Guide;

public class DailyRewardTests : MapTest
{
    const string Gift = "DailyRewardPanel";

    /// <summary>
    /// Must be there when it is asked for, so the waits look at IsOpen first. It can still be read
    /// after it was closed.
    /// </summary>
    static DailyRewardPanel Panel => UIManager.GetExistencePanelByName<DailyRewardPanel>(Gift)!;

    [TestCase(3, 1, 4, TestName = "TheNextDayGoesOnWithTheWeek")]
    [TestCase(3, 2, 1, TestName = "AMissedDayBeginsTheWeekAnew")]
    [TestCase(6, 1, 7, TestName = "TheSeventhDayGivesAllOfItsGift")]
    [TestCase(7, 1, 1, TestName = "AFullWeekIsFollowedByANewOne")]
    public void TheGiftIsGivenOnceEvenIfTheGameDiesInTheClaim(int taken, int daysAway, int day)
    {
        PlayerStand.Start(Run, reached: 9);
        for (var before = 1; before <= taken; before++)
            PlayerRuntimeData.AddReward2SaveData(before, 8000001 + before * 10);
        Run.Frames(1);
        KillAndComeBack(TimeSpan.FromDays(daysAway));
        Run.Until(() => IsOpen(Gift) && !Panel.IsAnimationing && UiInput.Enabled, 30, "the gift");
        // FindIndex counts from zero and gives -1 if no cell is open, which becomes 0 here and
        // matches no day.
        Assert.That(Panel.Items.FindIndex(cell => cell.IsOpen) + 1, Is.EqualTo(day));
        Assert.That(Panel.Items.Count(cell => cell.IsRewarded), Is.EqualTo(day - 1));

        var treasure = Panel.TreasureID;
        var got = Watch(treasure);
        // Escape must not throw the gift away: the claim on the next line needs the panel still
        // open. The kill then follows the tap at once, so the payment has to be saved before any
        // animation has ended.
        Run.Key(Key.Escape);
        Tap(Panel.ClaimBtn.Object);
        KillAndComeBack();
        Run.Seconds(8);
        Assert.That(got(), Is.All.EqualTo(1));
        Assert.That(PlayerRuntimeData.GetDailyRewardList()[day - 1], Is.EqualTo(treasure));
        Assert.That(IsOpen(Gift), Is.False);
    }

    [Test]
    public void AGiftLeftOpenOverMidnightDoesNotCostTheNext()
    {
        PlayerStand.Start(Run, reached: 9);
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(-1));
        EnterMap();
        Run.Until(() => IsOpen(Gift) && !Panel.IsAnimationing && UiInput.Enabled, 30, "the gift");
        Run.Travel(TimeSpan.FromHours(13));
        Assert.That(DailyRewardPanel.IsDue);
        Tap(Panel.ClaimBtn.Object);
        Run.Seconds(3);
        // The claim after midnight counts for the day on which the panel was opened, so the new
        // day's gift is still due.
        Assert.That((IsOpen(Gift), DailyRewardPanel.IsDue), Is.EqualTo((false, true)));
        EnterMap();
        Run.Until(() => IsOpen(Gift) && !Panel.IsAnimationing, 30, "the new day's gift");
        Assert.That(Panel.Items.FindIndex(cell => cell.IsOpen) + 1, Is.EqualTo(2), "the week goes on");
    }

    [Test]
    public void TheMapOpensOnePanelAfterTheOther()
    {
        PlayerStand.Start(Run, reached: 9);
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(-1));
        // Now both the gift and the level's panel want to open on the same map. The level's has to
        // wait until the gift is claimed.
        Global.IsNeedOpenLevelPanel = true;
        EnterMap();
        Run.Until(() => IsOpen(Gift) && !Panel.IsAnimationing && UiInput.Enabled, 30, "the gift");
        Run.Seconds(2);
        Assert.That(IsOpen(LevelPanel), Is.False);
        Tap(Panel.ClaimBtn.Object);
        Run.Until(() => IsOpen(LevelPanel), 3, "the level's panel");
        Assert.That(Panel.Object.Shown, Is.False);
    }
}
