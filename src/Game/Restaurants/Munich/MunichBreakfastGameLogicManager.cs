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

    // The oven

    /// <summary>A batch goes in, or into the baskets: what they have no room for is eaten by the staff.</summary>
    public void TapOven(DmTouchData touchData)
    {
        if (breadOven.IsEmpty())
        {
            VoiceManager.PlayPutBreadSound(true);
            Lay(dough, Find(touchData));
        }
        else if (breadOven.CouldTakeSlot())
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

    public override bool LooksFree(Spot spot, int food) => spot.Row == Baskets || base.LooksFree(spot, food);

    // A roll that nobody ordered holds up the board; it can only leave over a plate.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (wanted.Count == 0 || !breadCut.IsDone())
            yield break;
        if (Walk(Plates).Any(plate => Food(plate)!.IsEmpty()))
        {
            if (!IsWanted(breadCut.curSlotID))
                yield return new(breadCut.Object);
        }
        else if (GameModeBase.IsCanAbandon && Walk(Plates).FirstOrDefault(plate => Lying(plate) is [var roll] && !IsWanted(roll)) is { IsNone: false } taken)
        {
            yield return new(At(taken), Twice: true);
        }

        bool IsWanted(int roll) => wanted.Exists(dish => dish.Contains(roll));
    }
}
