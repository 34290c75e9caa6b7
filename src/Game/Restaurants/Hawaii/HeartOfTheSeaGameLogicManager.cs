/*
 * Runs a kitchen in which one freezer decides whether the three fish can be taken, while rice and
 * shakes renew themselves. Ready gives the freezer the devices of the fish slots, and Started lays
 * the first dishes and begins the shake loop. Taps on the freezer come through DeviceTouch and
 * taps on fish through SlotTouch; both go by the state of freezerMachine, as do the two members
 * that serve the bot.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The restaurant at the reef of Hawaii: its fish can be taken only while it is cold, and rice and shakes are made without end.</summary>
public class HeartOfTheSeaGameLogicManager : EarlyKitchen
{
    const int rice = 1, greens = 2, shake = 17;
    const int iceDevice = 99;   // of a tap
    const int iceStep = 2342;   // of a lesson
    const int thawed = 2402;   // a hint

    static readonly int[] fish = [3, 4, 5];

    public FreezerMachine freezerMachine = null!;
    public SceneObject iceSlot = null!;
    public SimpleProductManager drinkMachine = null!;

    PlaceRow Cookers => Row("1.pans");
    PlaceRow Shakes => Row("4.plates");

    // Set-up

    protected override void Ready()
    {
        freezerMachine.workAudioIndex = File.Looks.Sound("frost");
        foreach (var food in fish)
        {
            // A fish without a slot, or a slot without a DmDevice, throws here, so the scene needs
            // both for each number in the fish array.
            var slot = At(File.SlotOf(food)!.Value);
            var device = slot.Get<DmDevice>()!;
            device.DeviceSprites = [.. File.Looks.Levels("tray-" + File.LookOf(food)).OfType<Sprite>()];
            device.CustomerSprites = [.. File.Looks.Levels("thawed-" + File.LookOf(food)).OfType<Sprite>()];
            freezerMachine.slotList.Add(device);
        }
    }

    protected override void Started()
    {
        Lay(greens, Row("1.plates"), Fill.All, flashes: false);
        CookRice();
        StartMakeDrink();
    }

    // Rice

    void CookRice() => Lay(rice, new Spot(Cookers, 0));

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // The reason for leaving is not looked at: a cooker emptied in whatever way starts the
        // next rice.
        if (from.Row == Cookers)
            CookRice();
    }

    // Fish

    public override void DeviceTouch(DmTouchData touchData)
    {
        if (touchData.annexParam != iceDevice)
        {
            base.DeviceTouch(touchData);
            return;
        }
        PlayElasticAnimation(iceSlot);
        // A freezer that cannot be used still answers the tap with its bounce, but its state stays
        // and the lesson step is not finished.
        if (!freezerMachine.CheckCouldUse())
            return;
        freezerMachine.ChangeWorkingState();
        // Who was told to click it may still forget it later.
        if (!BeginnerGuideManager.IsTutorialOpening)
            BeginnerGuideManager.Instance.FinshedOptTutorial(iceStep, true, false);
    }

    public override void SlotTouch(DmTouchData touchData)
    {
        // While the freezer is usable, even a double tap on fish is passed on as a single one.
        // When it is not, a double tap throws the thawed fish out and a single tap only hints at
        // that; during making, both are ignored.
        if (Array.IndexOf(fish, touchData.annexParam) < 0 || freezerMachine.CheckCouldUse())
            base.SlotTouch(As(ETouchCType.ETCSingle, touchData));
        else if (!freezerMachine.CheckIsMaking() && touchData.TType == ETouchCType.ETCDouble)
            ThrowThawed(At(Find(touchData)));
        else if (!freezerMachine.CheckIsMaking())
            Hint(thawed, At(Find(touchData)));
    }

    void ThrowThawed(SceneObject slot)
    {
        // The state belongs to the whole freezer, so throwing from one slot moves all the fish on,
        // though the throw is counted for the tapped slot alone.
        freezerMachine.ChangeMakingState();
        AddThrowCount(slot);
    }

    // Shakes

    public void StartMakeDrink() => drinkMachine.SetAutoWorkCallBack(AutoMakeDrink);

    public void AutoMakeDrink() => drinkMachine.AddSlotToTarget(FillShakes);

    void FillShakes()
    {
        VoiceManager.PlayPutBreadSound(true);
        Note(drinkMachine.Object);
        Lay(shake, Shakes, Fill.All);
        // Asks for the next round at once; without this call the machine would stop after one
        // filling.
        AutoMakeDrink();
    }

    // It keeps what nobody has room for.
    public void DrinkMachineOnClick()
    {
        // With no room the finished shakes stay in the machine, and a later tap can try again.
        if (drinkMachine.IsDone() && HasRoom(Shakes, shake))
            drinkMachine.GiveSlotToTarget();
    }

    // What the bot sees

    public override bool LooksReady(Spot spot) =>
        base.LooksReady(spot) && (spot.Row.Kind != PlaceKind.slot || Array.IndexOf(fish, spot.Row.FoodOf(spot.Index)) < 0 || freezerMachine.CheckCouldUse());

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // A freezer running low comes before thawed fish. For the latter one slot is enough, and
        // the chore is marked Twice because SlotTouch throws only on a double tap.
        if (freezerMachine.IsRunningLow)
            yield return new(iceSlot, IsUrgent: true);
        else if (freezerMachine.state == FreezerMachine.EMachineState.EMS_WaitMaking && SlotFor(fish[0]) is { } thawed)
            yield return new(thawed, Twice: true);
    }
}
