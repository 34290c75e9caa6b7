using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Bouquets that are bound one at a time, heart cakes, sundaes from two machines, and milkshakes that pour themselves.</summary>
public abstract class ValentineKitchen : SlotKitchen
{
    const int lastFlower = 3;
    const int strawberrySundae = 12;

    // The plates that the sundae machines will fill; -1 for none
    public int StrawberrySundaeTargetIndex = -1;
    public int CoffeSundaeTargetIndex = -1;

    public List<SimpleProductManager> FloweBasketSimpleProductManager = [];

    protected override void Ready() =>
        FloweBasketSimpleProductManager = [.. Enumerable.Range(1, lastFlower).Select(flower => At(File.SlotOf(flower)!.Value).Get<SimpleProductManager>()!)];

    // Vez has two hands: she binds one bouquet at a time.
    protected override bool Takes(Spot to, int food) => food > lastFlower || !FloweBasketSimpleProductManager.Exists(basket => basket.IsWorking());

    /// <summary>Each machine keeps a plate for itself, so that both may run.</summary>
    public void MakeSundae(DmTouchData touchData)
    {
        var (food, machine) = (touchData.annexParam, At(Find(touchData)).Get<BaseProductManager>()!);
        if (!machine.IsIdle() || Reserve(File.PlatesOf(3)!) is not { IsNone: false } plate)
            return;
        Aim(food, plate.Index);
        VoiceManager.PlayPutBreadSound(true);
        machine.AddSlotToTarget(() =>
        {
            Lay(food, plate);
            Aim(food, -1);
        });
    }

    void Aim(int food, int plate)
    {
        if (food == strawberrySundae)
            StrawberrySundaeTargetIndex = plate;
        else
            CoffeSundaeTargetIndex = plate;
    }
}
