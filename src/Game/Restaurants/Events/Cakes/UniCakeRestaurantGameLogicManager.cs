using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The tea room of Rainbow Lake: cakes are spread with icing on their plates, and two cutters halve scones for the places beside them.
/// </summary>
public class UniCakeRestaurantGameLogicManager : ListKitchen
{
    DishClip[] knives = [];   // over each cake
    readonly Dictionary<PlaceRow, TimedRun> cutting = [];

    PlaceRow Cakes => Row("1.plates");
    bool IsBrushing(Spot cake) => cake.Row == Cakes && knives[cake.Index].IsBusy;

    // Set-up

    protected override void Ready()
    {
        knives = [.. Places(Cakes).Select(plate => plate.Child("Icing")!.Get<DishClip>()!)];
        DeviceList = [.. Cutters.SelectMany(cutter => Places(PlacesOf(cutter)))];
        foreach (var cutter in Cutters)
            Prepare(cutter);
    }

    IEnumerable<PlaceRow> Cutters => File.Rows.Where(row => row.Kind == PlaceKind.prop);

    PlaceRow PlacesOf(PlaceRow cutter) => File.TargetOf(cutter)!;

    void Prepare(PlaceRow cutter)
    {
        var machine = Places(cutter)[0];
        var run = cutting[cutter] = NewRun(cutter.device, () => HandOut(cutter));
        run.Dial = ClockOf(machine, cutter.look, cutter.device);
        run.Flashed = () => Flashes.Play(machine.Child("FlashPot"));
    }

    // Cakes

    public void ClickCakeMachine(DmTouchData touchData) => Send(Find(touchData));

    /// <summary>Spreads the first cake that is still bare. Another tap takes the next one.</summary>
    public void ClickCakeCream(DmTouchData touchData)
    {
        Answer(touchData);
        var icing = touchData.annexParam;
        if (Landing(Cakes, icing) is not { IsNone: false } cake)
            return;
        var knife = knives[cake.Index];
        knife.Object.Child("Coat")!.Get<SceneSprite>()!.Sprite = File.Looks.Picture(File.LookOf(icing));
        knife.Play("work", () => Lay(icing, cake));
    }

    protected override bool Takes(Spot to, int food) => !IsBrushing(to);

    protected override bool MayThrow(Spot from) => !IsBrushing(from);

    // Scones

    public void ClickSconeOven(DmTouchData touchData) => Send(Find(touchData));

    /// <summary>A cutter works while one of its places is free, and fills them all.</summary>
    public void ClickScone(DmTouchData touchData)
    {
        var cutter = Find(touchData).Row;
        Answer(touchData);
        if (cutting[cutter].Now != TimedRun.State.Idle || !HasRoom(PlacesOf(cutter), cutter.gives))
            return;
        Places(cutter)[0].Child("Held")!.Shown = true;
        Run(cutting[cutter].Go());
    }

    void HandOut(PlaceRow cutter)
    {
        Places(cutter)[0].Child("Held")!.Shown = false;
        Lay(cutter.gives, PlacesOf(cutter), Fill.All);
        VoiceManager.PlayPutBreadSound(true);
    }
}
