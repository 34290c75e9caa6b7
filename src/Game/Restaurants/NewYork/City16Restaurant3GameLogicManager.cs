/*
 * Runs a grill whose cooking depends on a shared fire, held by SteakDeceive, and a kettle that
 * restarts itself. A steak travels twice, from its slot to the grill and from the grill to a
 * plate, and on both trips Bring reserves the target in onTheWay until the clip ends and the steak
 * is laid. Laid then hands a steak on the grill over to SteakDeceive. Tea goes round between
 * DrinkMachineAutoWork and SeverToTarget for as long as glasses have room.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// Steak house: steaks cook only as long as the fire under them is fed, and are carved on their plates. A kettle brews tea whenever
/// a glass is empty.
/// </summary>
public class City16Restaurant3GameLogicManager : GameLogicManagerBaseNew
{
    const int stripSteak = 1, tomahawk = 2, bacon = 6, broccoli = 7, prawns = 9, tea = 10;

    public SteakWorkMgr SteakDeceive = null!;
    public SteakProductContainer[] MachineList = [];

    /// <summary>
    /// The key is the place a steak is going to, not the one it came from. An entry makes Takes
    /// refuse that place and lets SeenIn show the steak before it is laid.
    /// </summary>
    readonly Dictionary<Spot, int> onTheWay = [];   // steaks between tongs or under the knife
    readonly Dictionary<Spot, DishClip> onSeveredAnimList = [];   // what is done to the food on a place
    TimedRun brewing = null!;

    PlaceRow Grill => Row(nameof(MachineList));
    PlaceRow SteakPlates => Row("1.plates");
    PlaceRow Glasses => Row("4.cups");
    Spot DrinkContainer => new(Row(nameof(DrinkContainer)), 0);

    protected override void Ready()
    {
        SteakDeceive.Init(MachineList);
        foreach (var row in (PlaceRow[])[Grill, SteakPlates, Row("2.plates"), Row("3.plates")])
            foreach (var (index, place) in Places(row).Index())
                onSeveredAnimList[new(row, index)] = place.Child("Handling")!.Get<DishClip>()!;
        foreach (var place in MachineList)
            MotionOf(place.Object)!.Tells = () => Seen(place);

        // The end of each brewing pours the tea, and SeverToTarget then asks for the next one.
        brewing = NewRun(DrinkContainer.Row.device, SeverToTarget);
        brewing.Dial = ClockOf(At(DrinkContainer), DrinkContainer.Row.look, DrinkContainer.Row.device);
    }

    // On a cold grill nothing moves.
    MachineMotion.Stage Seen(SteakProductContainer place) =>
        place.IsEmpty() || place.workSpeed == 0 ? MachineMotion.Stage.Idle
        : place.Working ? MachineMotion.Stage.Working
        : place.ProductIsBurned() ? MachineMotion.Stage.Burnt
        : MachineMotion.Stage.Done;

    // Steaks

    public void AddFire()
    {
        if (SteakDeceive.IsAddFire)
            return;
        Sound("coal");
        SteakDeceive.AddFire();
    }

    public void ClickGroup1Slot(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(Grill, touchData.annexParam) is { IsNone: false } place)
            Bring(touchData.annexParam, place);
    }

    public void ClickGourp1Machine(DmTouchData touchData)
    {
        var place = Find(touchData);
        // The plate is found before the grill is touched, so without a free plate the steak stays
        // on the fire. The list pattern takes the first food lying there as the steak.
        if (!LooksReady(place) || Lying(place) is not [var steak, ..] || Landing(SteakPlates, steak) is not { IsNone: false } plate)
            return;
        // The grill is cleared before the carving clip, so during the clip the steak exists only
        // as an entry in onTheWay.
        Food(place)!.DestroyCurrentProduct(false);
        Sound("carving");
        Bring(steak, plate);
    }

    void Bring(int steak, Spot to)
    {
        onTheWay[to] = steak;
        // The clip is named after the food number, so tomahawk plays "work2".
        onSeveredAnimList[to].Play($"work{steak}", () =>
        {
            // Removed before Lay, because Takes refuses the place while the entry stands.
            onTheWay.Remove(to);
            Lay(steak, to);
        });
    }

    protected override bool Takes(Spot to, int food) => !onTheWay.ContainsKey(to);

    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Grill)
            SteakDeceive.OnSevered(MachineList[to.Index]);
        // Side dishes get their clip only on a plate, not when they are laid in the place where
        // they cook.
        if (food is not (bacon or broccoli or prawns) || to.Row.Kind != PlaceKind.plate)
            return;
        onSeveredAnimList[to].Play($"work{food}", static () => { });
        if (SlotFor(food) is { } box)
            MotionOf(box)?.Play("work");
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // Glasses and other places without a handling clip also come through here, hence the
        // lookup that may fail.
        if (onSeveredAnimList.TryGetValue(from, out var clip))
            clip.Stop();
    }

    // Tea

    /// <summary>Puts the kettle on as soon as a glass is empty.</summary>
    public override void DrinkMachineAutoWork()
    {
        // A brewing in progress is never restarted, so this can be called for every emptied glass.
        if (Has(DrinkContainer) && brewing.Now == TimedRun.State.Idle && HasRoom(Glasses, tea))
            Run(brewing.Go());
    }

    public void SeverToTarget()
    {
        if (Lay(tea, Glasses, Fill.All) > 0)
            VoiceManager.PlayPutBreadSound(true);
        // Looks again for a glass emptied in the meantime. If none has room the kettle rests until
        // Refill calls.
        DrinkMachineAutoWork();
    }

    protected override void Refill(Spot cup)
    {
        if (cup.Row == Glasses)
            DrinkMachineAutoWork();
        else
            base.Refill(cup);
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) => onTheWay.TryGetValue(spot, out var steak) ? [steak] : base.SeenIn(spot);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // Feeding the fire is worth suggesting if a steak is ordered, or if CheakCanStopAudio
        // answers false. It becomes urgent once the fire is cold.
        var isWanted = !SteakDeceive.CheakCanStopAudio() || wanted.Exists(dish => dish.Contains(stripSteak) || dish.Contains(tomahawk));
        if (SteakDeceive.WantsFire && isWanted)
            yield return new(SteakDeceive.Object, IsUrgent: SteakDeceive.nowState == SteakWorkMgr.WorkState.Cold);
    }
}
