/*
 * Runs the smokehouse, where fish hang on hooks behind a door and go from there to plates. Ready
 * must connect the hooks with the smoking machine before the first click. Sausage and stew go
 * through Send of the base class. A hook keeps its fish and state itself, so SeenIn, LooksReady
 * and LooksFree read the hook for that row and ask the base class for others. Chores weighs orders
 * against hanging and plated fish to decide when the bot moves the door or clears a place.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;
using static Tobrellan.Game.HookCtr;

namespace Tobrellan.Game;

/// <summary>The smokehouse: fish on hooks behind a door, a sausage that fills every board, and a stew that waits half-way for its beetroot.</summary>
public class CopenhagenrRestaurant1GameLogicManager : ListKitchen
{
    static readonly int[] fishes = [1, 2];

    const int stew = 11, beetroot = 12;
    const int stewFirst = 4245;   // hint

    public SmokedFishMachine smokedFishMachine = null!;
    public HookCtr[] hookCtrs = [];
    public SceneObject[] SmokeFishPlateList = [];

    PlaceRow Hooks => Row(nameof(hookCtrs));
    PlaceRow Plates => Row("1.plates");

    protected override void Ready()
    {
        SmokeFishPlateList = Places(Plates);
        var oven = Hooks.device;
        var burnTime = BurnSeconds(oven);
        foreach (var hook in hookCtrs)
            hook.SetUp(smokedFishMachine, NewRun(oven, static () => { }), burnTime, ClockOf(hook.Object, Hooks.look, oven), SepecialCookBurnedProduct);
        // The machine gets only the hooks that are shown, so its hookCtrs can be shorter than the
        // array here. A spot's index belongs to the full array.
        smokedFishMachine.SetUp([.. hookCtrs.Where(hook => hook.Object.Shown)]);
    }

    // Smoked fish

    public void HangFish(DmTouchData touchData)
    {
        Answer(touchData);
        smokedFishMachine.addSlot(touchData.annexParam);
    }

    public void ClickDoor()
    {
        Sound("door");
        if (!smokedFishMachine.IsOpen)
        {
            smokedFishMachine.OpenTheDoor();
            return;
        }
        smokedFishMachine.CloseTheDoor();
        if (smokedFishMachine.FireAniCtr.Shown)
            Sound("smoulder");
    }

    /// <summary>The closed door is in front of the hooks.</summary>
    public void ClickSmokeFish(DmTouchData touchData)
    {
        if (!smokedFishMachine.IsOpen)
        {
            ClickDoor();
            return;
        }
        var hook = hookCtrs[Find(touchData).Index];
        PlayElasticAnimation(hook.Object);
        // The fish leaves its hook only after a plate took it; with no plate free it goes on
        // hanging.
        if (!hook.ClickFish() || Lay(hook.fishId, Plates) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        hook.HideFish();
    }

    public void ClickSmokeFishSide(DmTouchData touchData)
    {
        Answer(touchData);
        Lay(touchData.annexParam, Plates);
    }

    // Sausage and stew

    public void ClickMedisterPot(DmTouchData touchData) => Send(Find(touchData));

    public void ClickStewPot(DmTouchData touchData)
    {
        PlayElasticAnimation(At(Find(touchData)));
        Send(Find(touchData));
    }

    protected override void Refused(Spot from, int food)
    {
        // Beetroot cannot begin a stew, so an empty pot at this moment means that the stew itself
        // comes first.
        if (food == beetroot && Walk(Row("3.pans")).Any(pot => Food(pot)!.IsEmpty()))
            Hint(stewFirst, SlotFor(stew), why: TriggerType.RemindToPutIngredient);
    }

    // What the bot sees

    HookCtr? HookAt(Spot spot) => spot.Row == Hooks ? hookCtrs[spot.Index] : null;

    public override List<int> SeenIn(Spot spot) => HookAt(spot) is not { } hook ? base.SeenIn(spot) : hook.hookState == HookState.none ? [] : [hook.fishId];

    /// <summary>
    /// ClickFish is asked here and in Chores merely to look, so it has to remain a question that
    /// changes nothing.
    /// </summary>
    public override bool LooksReady(Spot spot) => HookAt(spot) is { } hook ? smokedFishMachine.IsOpen && hook.ClickFish() : base.LooksReady(spot);

    public override bool LooksFree(Spot spot, int food) => HookAt(spot) is { } hook ? smokedFishMachine.IsOpen && hook.hookState == HookState.none : base.LooksFree(spot, food);

    /// <summary>
    /// Fish are counted by id whatever their state, so raw ones count as supply too.
    /// </summary>
    int Hanging(int fish) => smokedFishMachine.hookCtrs.Count(hook => hook.fishId == fish);
    int OnPlates(int fish) => Walk(Plates).Count(plate => Lying(plate).Contains(fish));

    // The door is open while a wanted fish can be hung or taken. Fish that nobody wants make room for it,
    // but never leave before one that is wanted: what is laid on them next would land on the wrong plate.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        int Ordered(int fish) => wanted.Count(dish => dish.Contains(fish));
        var hooks = smokedFishMachine.hookCtrs;
        // With two ordered, one hanging and none on a plate, 2 > 1 holds and the fish is missing.
        var isMissing = fishes.Any(fish => Ordered(fish) > Hanging(fish) + OnPlates(fish));
        var hasHook = Array.Exists(hooks, hook => hook.hookState == HookState.none);
        var freePlates = Walk(Plates).Count(plate => Food(plate)!.IsEmpty());
        var hasPlate = freePlates > 0;
        var done = Array.Find(hooks, hook => hook.ClickFish());
        var isRaw = Array.Exists(hooks, hook => hook.hookState is HookState.waitWork or HookState.freeze);
        var isSmoking = isRaw || Array.Exists(hooks, hook => hook.hookState == HookState.working);
        var isAwaited = Array.Exists(hooks, hook => hook.ClickFish() && Ordered(hook.fishId) > OnPlates(hook.fishId));
        var maySmokeMore = hasHook && hooks.Count(hook => hook.hookState != HookState.none) < freePlates;   // the bot hangs no fish without a plate for it
        // A missing fish opens the door if it can be hung, or if a done one can make room. With a
        // free plate, an awaited fish opens it too, while a done fish that nobody awaits must wait
        // until nothing is smoking.
        var wantsOpen = (isMissing && (maySmokeMore || done is not null))
            || (hasPlate && (isAwaited || (done is not null && !isSmoking)));

        // With one ordered, one on a plate and one done on a hook, 2 > 1 makes the hanging fish
        // spare.
        var spare = Array.Find(hooks, hook => hook.ClickFish() && Hanging(hook.fishId) + OnPlates(hook.fishId) > Ordered(hook.fishId));

        // An open door is closed only when raw fish wait behind it. If the door needs no click, a
        // spare fish is taken down when the hooks are full and a plate is free. With no free
        // plate, a plate whose fish exceeds the orders is thrown away, provided that the mode
        // allows it.
        if (smokedFishMachine.IsOpen ? !wantsOpen && isRaw : wantsOpen)
            yield return new(smokedFishMachine.Object, IsUrgent: true);
        else if (smokedFishMachine.IsOpen && !hasHook && hasPlate && !isAwaited && spare is not null)
            yield return new(spare.Object);
        else if (!hasPlate && done is not null && GameModeBase.IsCanAbandon && Walk(Plates).FirstOrDefault(plate => fishes.Any(fish => Lying(plate).Contains(fish) && OnPlates(fish) > Ordered(fish)), Spot.None) is { IsNone: false } vain)
            yield return new(At(vain), Twice: true);
    }
}
