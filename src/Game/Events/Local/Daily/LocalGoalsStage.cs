/*
 * Plays through two goals by tapping as a player would. The steps build on one another: the wins
 * of the first fill the gift that the second takes. After that the streak's button opens its
 * dialog, and the check reads the progress that this has started.
 */
namespace Tobrellan.Game;

/// <summary>The wins of a day and a winning streak, from the hub's buttons.</summary>
public sealed class LocalGoalsStage : Stage
{
    static LocalActivityManager Activities => PlayerRuntimeData.sLocalActMag;

    protected override void Play()
    {
        Step("win five times", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            Until(() => Activities.GetActivityIDFromType(ELocalActType.ELAT_DayAct) != 0);
            // Five wins reach the mark of the second gift, while the third still needs ten.
            for (var win = 0; win < 5; win++)
                Activities.UpdateActivityProgress(LocalActivityManager.activityDayRewardID, 1, true);
            Tap("activity_100001");
            Seconds(4);
        });
        Step("take the second gift", () =>
        {
            Tap("Progress/Progress_5/Button");
            Seconds(2);
            RewardsStand.TapAway(Run);
            Seconds(1);
        });
        Step("begin a streak", () =>
        {
            Tap("ActivityDayDialog/BG/CloseBtn");
            Seconds(1);
            Tap("activity_100020");
            Seconds(2);
        });
        // Opening the dialog starts a streak that stood at 0, so 1 is due before a win is added.
        Expect("it has begun", () => Activities.GetUninterruptActivityProgress(), 1);
        Step("win on", () =>
        {
            Tap("PassedLevelDialog/BG/ConfirmBtn");
            Seconds(1);
            for (var win = 0; win < 5; win++)
                Activities.RaiseStreak();
            Tap("activity_100020");
            Seconds(2);
        });
    }
}
