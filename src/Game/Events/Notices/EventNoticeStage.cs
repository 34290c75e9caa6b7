/*
 * Plays a scene on the map in which notices appear for the jackpot wheel, then the burger tower,
 * then both, and checks the wheel's texts and the number of notices. Tell gathers the due events
 * and opens the panel, and CloseNotice sends the notices away before the next step.
 */
using Tobrellan.Game.DmJackpotLuckyWheel;

namespace Tobrellan.Game;

/// <summary>Two events begin, are told of one after the other, and then together.</summary>
public sealed class EventNoticeStage : Stage
{
    protected override void Play()
    {
        Step("come to the map", () => PlayerStand.EnterMap(Run, Language, 25));
        Step("hear of the jackpot wheel", () =>
        {
            JackpotLuckyWheelManager.Begin(wins: 1);
            JackpotLuckyWheelManager.LastGetJackpotUser = new() { displayName = "Marguerite", stage = 3 };
            Tell();
        });
        Expect("what it holds", () => (Get<LuckyWheelNotice>().DiamondCount.Text, Get<LuckyWheelNotice>().HangTag.Count.Text), ("60", "500"));
        Step("hear of the burger tower", () =>
        {
            CloseNotice();
            WeeklyEventStand.BeginBurger();
            Tell();
        });
        Step("hear of both", () =>
        {
            CloseNotice();
            // Both events were marked as announced when they were shown; without dropping that
            // record, CheckActivity would pass them over.
            PlayerRuntimeData.SaveDataRef!.ActivitysData = null;
            Tell();
        });
        Expect("notices side by side", () => Get<ActivityNotificationPanel>().NoticeList.Count, 2);
    }

    void Tell()
    {
        ActivityNotificationManager.Instance.CheckNeedShowNoticePanel();
        // The check above also queues the panel to open by itself; the queue is emptied because
        // the panel is opened directly here.
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        UIManager.OpenPanel(ActivityNotificationManager.ActivityNotificationPanel);
        Seconds(1.5);
    }

    void CloseNotice()
    {
        Get<ActivityNotificationPanel>().PlayCloseAnim();
        // At the default DoScaleSpeed the flight takes 0.6 seconds and the shrinking 0.72, so the
        // notice is gone by then.
        Seconds(2);
    }
}
