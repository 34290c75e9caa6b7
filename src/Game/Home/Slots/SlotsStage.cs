/*
 * Plays a scripted visit to the slot machine by tapping the real buttons and waiting on the
 * dialog's own state. It relies on the first pull being a fixed win, then repeats pulls until
 * mIsReward is false, since later ones are drawn by chance.
 */
namespace Tobrellan.Game;

/// <summary>The first pull of a save wins; then the player pulls until he misses, and reads the list of prizes.</summary>
public sealed class SlotsStage : Stage
{
    const string Pull = "SlotMachineDialog/BG/slot_machine_dashboard_bg/tapBtn";

    static SlotMachineDialog Machine => UIManager.GetPanelByName<SlotMachineDialog>("SlotMachineDialog")!;

    protected override void Play()
    {
        Step("walk up to it", () =>
        {
            PlayerStand.Start(Run, Language, 25);
            YachtStand.Furnish(20);
            PlayerStand.HearTheNews();
            // Makes CheckAddNotifications return at once, so no question comes up after a prize.
            Prefs.Set($"EGNT_{EGameNoticeType.EGNT_FirstOpenSlotMachine}", 1);
            PlayerRuntimeData.YachtGolds(1250, EExpendTargetType.Undefined, false);
            YachtStand.Enter(Run);
            Run.Tap("HomeMenuPanel/LeftSideBarPanel/TigerTaskBtn");
            Seconds(1.5);
        });
        Step("pull", () =>
        {
            Run.Tap(Pull);
            Until(() => Machine.mTurnOverFlag == 3);
            Seconds(1);
        });
        // With the second before it this makes five, enough for the 2.8 seconds before the prize
        // page and the 1.5 of its entrance.
        Step("see the prize", () => Seconds(4));
        // The first pull gives contExchangeDiamonds, not the usual 200.
        Expect("diamonds won", () => Machine.ItemCount, 10);
        Step("pull until it misses", () =>
        {
            while (Machine.mIsReward)
            {
                Machine.CloseReward();
                Seconds(1);
                Run.Tap(Pull);
                Until(() => !Machine.mWorking);
            }
            Seconds(1.2);
        });
        Step("ask what can be won", () =>
        {
            Seconds(4);
            Run.Tap("SlotMachineDialog/BG/Ques_btn");
            Seconds(0.5);
        });
        Step("look at the other games", () =>
        {
            // The first press puts away the list of prizes, the second closes the machine, whose
            // swing of half a second fits in the wait.
            Run.Key(Key.Escape);
            Seconds(0.5);
            Run.Key(Key.Escape);
            Seconds(1);
            UIManager.OpenPanel("MiniGameDialog");
            Seconds(1);
            Run.Tap("dollmachine");
            Seconds(0.6);
        });
    }
}
