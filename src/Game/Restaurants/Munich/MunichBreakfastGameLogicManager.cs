using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The breakfast room of Munich: one batch from the oven fills the baskets of all three kinds of rolls, and each roll is cut open before it is laid on a plate.</summary>
public class MunichBreakfastGameLogicManager : EarlyKitchen
{
    const int dough = 1, firstTopping = 4, lastTopping = 9;
    const int rollFirst = 2702;   // a hint

    public DmProductContainer breadOven = null!;
    public MultipleNumContainerCtrl[] customBreadArray = [];
    public CustomBreadCutMachine breadCut = null!;

    PlaceRow Baskets => Row(nameof(customBreadArray));
    PlaceRow Cutter => Row(nameof(breadCut));
    PlaceRow Plates => Row("1.plates");

    bool WantBread => Walk(Baskets).Any(basket => !StockAt(basket).IsFull);

    // The oven

    /// <summary>A batch goes in, or into the baskets. While all of them are full it stays in the oven.</summary>
    public void TapOven(DmTouchData touchData)
    {
        if (breadOven.IsEmpty())
        {
            VoiceManager.PlayPutBreadSound(true);
            Lay(dough, Find(touchData));
        }
        else if (breadOven.CouldTakeSlot() && WantBread)
        {
            VoiceManager.PlayPutBreadSound(true);
            breadOven.DestroyCurrentProduct(false);
            foreach (var basket in Walk(Baskets))
            {
                StockAt(basket).Fill();
                PlayElasticAnimation(At(basket));
            }
        }
    }

    // The cutter

    public void AddCustomBread2DeviceContainer(DmTouchData touchData)
    {
        if (!breadCut.IsIdle() || Find(touchData) is not { IsNone: false } basket || !StockAt(basket).Take())
            return;
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(At(basket));
        breadCut.MakeBread(Baskets.FoodOf(basket.Index), null);
    }

    public void AddCustomBread2Container()
    {
        if (!breadCut.IsDone() || Lay(breadCut.curSlotID, Plates, flashes: false) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        breadCut.GiveSlotToTarget();
    }

    // What goes on a roll waits for one.
    protected override void Refused(Spot from, int food)
    {
        if (food is >= firstTopping and <= lastTopping && breadCut.IsDone() && Walk(Plates).Any(plate => Food(plate)!.IsEmpty()))
            Hint(rollFirst, breadCut.Object);
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) => spot.Row != Cutter ? base.SeenIn(spot) : breadCut.IsIdle() ? [] : [breadCut.curSlotID];

    public override bool LooksFree(Spot spot, int food) => spot.Row == Baskets ? WantBread : base.LooksFree(spot, food);
}
