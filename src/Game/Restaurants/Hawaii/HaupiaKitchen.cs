/*
 * Serves haupia in steps and radish by the bowl. A tap on the closed parcel opens it, later taps
 * move haupia to haupiaMachine, and a tap on the finished machine lays it on a plate. A fresh
 * filling comes in a closed parcel, which is why Started and Laid both call RestState. Radish goes
 * through its slicer, which fills the whole bowl when done.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The luau garden and its heirs: haupia comes out of a parcel that is tapped open, and radish is sliced by the bowl.</summary>
public abstract class HaupiaKitchen : EarlyKitchen
{
    const int haupia = 1, radish = 2;

    public MultipleNumContainerCtrl haupiaPlateCtrl = null!;
    public MultipleNumContainerCtrl radishPlateCtrl = null!;
    public SimpleProductManager haupiaMachine = null!;
    public ProductPackage haupiaPackage = null!;

    protected override void Ready() => haupiaPackage = haupiaPlateCtrl.Get<ProductPackage>()!;

    protected override void Started()
    {
        haupiaPlateCtrl.AddAllSlot();
        haupiaPackage.RestState();
    }

    // A new parcel has come.
    protected override void Laid(Spot to, int food)
    {
        if (to.Row.name == nameof(haupiaPlateCtrl))
            haupiaPackage.RestState();
    }

    // Haupia

    public void HaupiaPlateOnClick()
    {
        if (!haupiaPackage.IsOpened())
        {
            if (haupiaPackage.couldOpen)
                Sound("leaves");
            haupiaPackage.OpenPackage();
            return;
        }
        // The machine is asked first, because the second call already takes haupia from the
        // parcel; the other way round, a tap on a busy machine would cost a piece.
        if (!haupiaMachine.IsIdle() || !haupiaPlateCtrl.AddSlotDiceToProductAscending())
            return;
        haupiaMachine.AddSlotToTarget(() => VoiceManager.PlayPutBreadSound(true));
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(haupiaPlateCtrl.Object);
    }

    public void HaupiaMachineOnClick()
    {
        // If no plate takes the haupia, Lay gives 0 and it stays in the machine for a later tap.
        if (!haupiaMachine.IsDone() || Lay(Food(haupia), Row("1.plates"), flashes: false) == 0)
            return;
        haupiaMachine.GiveSlotToTarget();
        haupiaMachine.PlayIdleState();
    }

    // Radish

    public override void DeviceTouch(DmTouchData touchData)
    {
        // The tap is answered only if the slicer accepts the radish.
        if (SlotFor(Food(radish))?.Get<SimpleProductManager>() is { } slicer && slicer.AddSlotToTarget(FillRadishPlate))
            Answer(touchData);
    }

    void FillRadishPlate()
    {
        VoiceManager.PlayPutBreadSound(true);
        radishPlateCtrl.AddAllSlot();
        PlayElasticAnimation(radishPlateCtrl.Object);
    }

    public void RadishPlateOnClick(DmTouchData touchData) => Send(Find(touchData));

    // What the bot sees

    public override bool LooksReady(Spot spot) => base.LooksReady(spot) && (spot.Row.name != nameof(haupiaPlateCtrl) || haupiaPackage.IsOpened());

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // An unopened parcel is a chore only while some wanted dish contains haupia.
        if (!haupiaPackage.IsOpened() && haupiaPackage.couldOpen && wanted.Exists(dish => dish.Contains(Food(haupia))))
            yield return new(haupiaPlateCtrl.Object);
    }
}
