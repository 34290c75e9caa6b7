/*
 * Turns taps into work for the Easter machines and tells the bot what it may do. Ready ties the
 * paint machines and the balloon machine to their rows, stocks and clock. The click handlers then
 * check a machine's state, lay its product on the plates, and only after that use the product up.
 * SeenIn, LooksReady, LooksFree and Chores read the same machine states, so a change to a
 * handler's conditions has to be repeated there.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Eggs are boiled, painted and dressed; chocolate rabbits come out of a press; balloons are blown up by hand.</summary>
public abstract partial class EasterKitchen : SlotKitchen
{
    const int firstPaint = 2, lastPaint = 4;
    const int firstBalloon = 12;

    public EasterPourPaintMachine[] pourPaintMachineArray = [];
    public EasterBalloonMachine balloonMachine = null!;
    public SceneObject balloonPump = null!;

    protected override void Ready()
    {
        foreach (var row in File.Rows.Where(row => row.name == nameof(pourPaintMachineArray)))
        {
            var (spot, machine) = (new Spot(row, 0), Places(row)[0].Get<EasterPourPaintMachine>()!);
            machine.Pigment = row.FoodOf(0);
            // A hidden machine gets no stock, so it counts as empty and EggMachineOnClick leaves
            // it alone.
            if (At(spot).Shown)
                machine.Paint = StockAt(spot);
        }
        balloonMachine.clock = ClockOf(balloonMachine.Object, File.LookOf(Row(nameof(balloonMachine)), 0), Row(nameof(balloonMachine)).device);
    }

    // Eggs

    public void EggSlotOnClick(DmTouchData touchData)
    {
        var slot = At(Find(touchData));
        // Foods 2 to 4 are paints and go to a machine. The others go to a container, unless their
        // button is still down.
        if (touchData.annexParam is < firstPaint or > lastPaint)
        {
            if (slot.Get<EasterEggSlotCtrl>() is not { isWorking: false } button)
                return;
            button.OnClick();
            StartAddSlotToContainer(touchData);
            return;
        }
        PlayElasticAnimation(slot);
        // The first shown machine that still lacks this colour takes it. If none does, the tap has
        // only its bounce and sound.
        if (Array.Find(pourPaintMachineArray, machine => machine.Object.Shown && machine.IsCanAddSlotById(touchData.annexParam)) is { } taker)
            taker.AddSlot(touchData.annexParam);
        VoiceManager.PlayPutBreadSound(true);
    }

    /// <summary>Paints one bare egg with a mix and the two colours that are in it.</summary>
    public void EggMachineOnClick(DmTouchData touchData)
    {
        var machine = At(Find(touchData)).Get<EasterPourPaintMachine>()!;
        // Lay stands last because it already changes the plates, and 0 means that nothing was
        // laid, so no paint is used. The colours are sorted: with 4 on the left and 2 on the
        // right, the egg gets the pigment, then 2, then 4.
        if (machine.IsEmpty() || machine.IsWorking() || Lay([machine.Pigment, .. machine.Colours.Order()], File.PlatesOf(1)!) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(machine.Object);
        machine.ReduceProduct(1);
    }

    public void ChocolateMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Balloons

    public void BalloonSlotOnClick(DmTouchData touchData)
    {
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(At(Find(touchData)));
        if (balloonMachine.IsEmpty())
            balloonMachine.AddSlot(touchData.annexParam, File.Looks.Picture(File.LookOf(touchData.annexParam)));
    }

    /// <summary>A stroke of the pump, or the full balloon goes to its plate.</summary>
    public void BalloonMachineOnClick(DmTouchData touchData)
    {
        // Pump and balloon share this handler. The pump also works on a full balloon, and that
        // stroke bursts it.
        if (At(Find(touchData)) == balloonPump)
        {
            if (!balloonMachine.IsCanInflation())
                return;
            MotionOf(balloonPump)?.Play("press");
            balloonMachine.Inflation();
            return;
        }
        // If no plate takes the balloon, it stays on the machine, still full.
        if (!balloonMachine.IsFinish() || Lay(balloonMachine.GetSlotId(), File.PlatesOf(3)!) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        balloonMachine.DestroyBalloon(false);
    }

    // What can be seen

    bool IsBalloon(Spot spot) => At(spot) == balloonMachine.Object;

    /// <summary>
    /// A balloon is seen as soon as it is put on; LooksReady tells when it can be taken.
    /// </summary>
    public override List<int> SeenIn(Spot spot) =>
        IsBalloon(spot) ? (balloonMachine.IsEmpty() ? [] : [balloonMachine.GetSlotId()])
        : At(spot).Get<EasterPourPaintMachine>() is { } machine ? (machine.IsEmpty() ? [] : [machine.Pigment, .. machine.Colours])
        : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) =>
        IsBalloon(spot) ? balloonMachine.IsFinish() : base.LooksReady(spot) && At(spot).Get<EasterPourPaintMachine>()?.IsWorking() != true;

    public override bool LooksFree(Spot spot, int food) => IsBalloon(spot) ? balloonMachine.IsEmpty() : base.LooksFree(spot, food);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (balloonMachine.IsCanInflation() && !balloonMachine.IsFinish())
            yield return new(balloonPump);
        // Names the bottle of a missing colour for an empty machine whose pigment is wanted. While
        // paint is being poured, IsCanAddSlotById refuses both colours, so FirstOrDefault gives 0
        // and no bottle is named.
        foreach (var machine in pourPaintMachineArray)
            if (machine.Object.Shown && machine.IsEmpty() && wanted.Exists(dish => dish.Contains(machine.Pigment)) && machine.Colours.FirstOrDefault(machine.IsCanAddSlotById) is not 0 and var colour && SlotFor(colour) is { } bottle)
                yield return new(bottle);

        // One that nobody wants gives way: too much air bursts it.
        if (balloonMachine.IsFinish() && !HasRoom(File.PlatesOf(3)!, balloonMachine.GetSlotId()))
            yield break;
        // If balloon 13 is full, no dish contains 13 and some dish is just 12, the pump is named
        // and its extra stroke makes room for 12.
        if (balloonMachine.IsFinish() && !wanted.Exists(dish => dish.Contains(balloonMachine.GetSlotId())) && wanted.Exists(dish => dish[0] >= firstBalloon && dish.Count == 1))
            yield return new(balloonPump);
    }
}
