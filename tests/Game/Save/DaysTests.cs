/*
 * Checks what the player's record does as time passes: calls delivered once a second, waits, the
 * daily reset, gifts to friends, deliveries, and the move of an old access ticket. Tick lets the
 * game run with a component that drives FixedUpdate, while Away lets time pass with the game
 * paused. Tests choose between the two, because per-second calls need steps and the other rules
 * only need the clock to have moved.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.PlayerRuntimeData;
using Updatable = Tobrellan.Game.Tb.Updatable;

namespace Tobrellan.Tests.Game.Save;

public class DaysTests : PlayerTest
{
    sealed class Counter(int id) : Updatable
    {
        public int Calls;
        bool paused;

        public void RuntimeUpdate() => Calls++;
        public int GetUpdatorID() => id;
        public void Pause(bool value) => paused = value;
        public bool IsPending() => paused;
    }

    // The application object calls this in every fixed step.
    sealed class Steps : Component
    {
        public override void OnStep() => FixedUpdate();
    }

    void Tick(double seconds)
    {
        // A second component would call FixedUpdate twice in a step, so one is added only if the
        // world has none.
        if (World.First<Steps>() is null)
            new SceneObject("steps").Add<Steps>();
        Run.Seconds(seconds);
    }

    [Test]
    public void EverySecondIsDeliveredOnceToEachWhoIsNotPaused()
    {
        var (first, second) = (new Counter(1), new Counter(2));
        AddToUpdateQueue(first);
        AddToUpdateQueue(first);
        AddToUpdateQueue(second);
        // Both get 3 calls, though the first was added twice. While the second is paused the first
        // reaches 5, and after the first is removed the second reaches 4.
        Tick(3.1);
        PauseUpdateFromID(2, true);
        Tick(2);
        DelFromUpdateQueue(1);
        PauseUpdateFromID(2, false);
        Tick(1);
        Assert.That((first.Calls, second.Calls), Is.EqualTo((5, 4)));
    }

    [Test]
    public void AfterAStallEveryStepMakesUpForOneSecond()
    {
        var counter = new Counter(1);
        AddToUpdateQueue(counter);
        Tick(1.5);
        // With the component off, 5 seconds pass without a step, as in a stall.
        World.First<Steps>()!.Enabled = false;
        Run.Seconds(5);
        World.First<Steps>()!.Enabled = true;
        var before = counter.Calls;
        // Five steps of 0.02 seconds bring five calls, one for each missed second. The next 0.2
        // seconds bring none, as the debt is paid and no new second is full.
        Run.Seconds(5 * 0.02);
        Assert.That(counter.Calls, Is.EqualTo(before + 5));
        Run.Seconds(0.2);
        Assert.That(counter.Calls, Is.EqualTo(before + 5));
    }

    [Test]
    public void ASharedWaitIsOverAfterItsSeconds()
    {
        Tick(0.5);
        // The first call takes the lock and the second finds it taken. It is still taken after 29
        // seconds and free after 30.1.
        Assert.That((LockCommonCD30(), LockCommonCD30()), Is.EqualTo((true, false)));
        Tick(29);
        Assert.That(LockCommonCD30(), Is.False);
        Tick(1.1);
        Assert.That(LockCommonCD30(), Is.True);
    }

    [Test]
    public void ANewDayGivesBackWhatADayHas()
    {
        // The count of 3 in this row is what the free turns are set back to on a new day.
        UseTable(new YachtDecoInfoTable { YachtDecoInfo = [new() { id = 7004002, count = 3 }] });
        static void UseUp()
        {
            RequestGiftFromVez();
            GetGiftFromVez();
            Record.SlotMachineFreeTimes = 0;
        }
        UseUp();
        Tick(0.5);
        Assert.That((IsCanRequestFromVez(), Record.SlotMachineFreeTimes), Is.EqualTo((false, 0)), "the day is not over");

        Away(86400);
        // The new day is only looked for while the game runs, so time has to be ticked after the
        // player is back.
        Tick(301);
        Assert.That((IsCanRequestFromVez(), Record.SlotMachineFreeTimes), Is.EqualTo((true, 3)));
        Assert.That(PlayerResettingTime(), Is.EqualTo("01/06/2026 00:00:00"));

        // Used up again on the same day, nothing comes back after another 301 seconds.
        UseUp();
        Tick(301);
        Assert.That((IsCanRequestFromVez(), Record.SlotMachineFreeTimes), Is.EqualTo((false, 0)), "only once");
    }

    [Test]
    public void AFriendGetsAHeartOnceADay()
    {
        SetGiftSentDate("maya", DateText.Write(Global.GetLocalTime()));
        Assert.That((CanSentGift("maya"), CanSentGift("tim")), Is.EqualTo((false, true)));
        // Twelve hours are enough here, so a friend need not wait a full 24.
        Away(12 * 3600);
        Assert.That(CanSentGift("maya"), Is.True);
    }

    [Test]
    public void ADeliveryHurriesButNeverComesFromNothing()
    {
        StartDeliveryRestaurantSlot(7, 7200);
        // A second start does not replace the running delivery: the next call still finds 7200
        // seconds and takes 3600 off, which leaves 3600.
        StartDeliveryRestaurantSlot(7, 10);
        Assert.That(SpeedUpSingleRestaurantSlotIsDeliveryLeftSec(7), Is.EqualTo(3600).Within(1));
        Assert.That(CheckRestaurantSlotDelivery(), Is.False);
        // The second hurry uses up the remaining 3600 seconds, and -1 says that no time is left. A
        // slot without a delivery also answers -1 and gets no entry, as the keys show below.
        Assert.That(SpeedUpSingleRestaurantSlotIsDeliveryLeftSec(7), Is.EqualTo(-1));
        Assert.That(SpeedUpSingleRestaurantSlotIsDeliveryLeftSec(8), Is.EqualTo(-1), "nobody paid for that one");
        Away(2);
        Assert.That(GetDeviceDeliveryDic()!.Keys, Is.EqualTo(new[] { 7 }));
        Assert.That(CheckSingleRestaurantSlotIsDelivery(7), Is.True);
        // Checking the slot leaves its entry in place. The refresh is what removes deliveries that
        // have arrived.
        ReFreshRestaurantSlotDelivery();
        Assert.That(GetDeviceDeliveryDic(), Is.Empty);
    }

    [Test]
    public void TheTicketOfAnOldSaveMovesToTheSecrets()
    {
        Record.AccessToken = "ticket";
        // The first read moves the ticket out of the record, so the second one must find it in its
        // new place. Setting null later reads back as an empty text, not as null.
        Assert.That(GetAccessToken(), Is.EqualTo("ticket"));
        Assert.That(Record.AccessToken, Is.Null);
        Assert.That(GetAccessToken(), Is.EqualTo("ticket"));
        SetAccessToken(null);
        Assert.That(GetAccessToken(), Is.Empty);
    }
}
