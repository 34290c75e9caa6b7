using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Cotton candy in a shape and a colour, sweets from machines, doughnuts, and soft ice that is poured into all cups.</summary>
public abstract partial class CandyLandKitchen : SlotKitchen
{
    const int firstShape = 4, lastShape = 6;
    const int softIce = 16;
    const int wholeBowl = 10;   // more than any holds

    // The middle cup is served and filled first.
    static readonly int[] cupOrder = [1, 0, 2];

    public CandyLandCandyContainerCtrl[] candyContainerCtrl = [];
    public CandyLandIceCreamMachineCtrl iceCreamMachineCtrl = null!;

    // Served in this level
    public int CottonCandyCount;
    public int DoughnutCount;
    public int IceCreamCount;

    PlaceRow Cups => Row("4.cups");

    protected override void Ready()
    {
        cottonCandySlotCtrlArray = [.. Enumerable.Range(firstShape, 3).Select(shape => At(File.SlotOf(shape)!.Value).Get<CandyLandCottonCandySlotCtrl>()!)];
        if (iceCreamMachineCtrl.Object.Shown)
            StockAt(new(Row(nameof(iceCreamMachineCtrl)), 0)).Fill();   // it never runs out; its clock decides
    }

    public override void FillStocks()
    {
        base.FillStocks();
        foreach (var bowl in candyContainerCtrl)
            bowl.AddProduct(wholeBowl);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (how != Left.Served)
            return;
        switch (from.Row.Line)
        {
            case 1:
                CottonCandyCount++;
                break;
            case 3:
                DoughnutCount++;
                break;
            case 4:
                IceCreamCount++;
                break;
        }
    }

    // It grows as it is poured.
    protected override bool Squashes(Spot to, int food) => food != softIce;

    // Sweets

    public void CandyMachineOnClick(DmTouchData touchData)
    {
        var (machine, bowl) = (At(Find(touchData)), candyContainerCtrl[touchData.annexParam - 1]);
        if (machine.Get<BaseProductManager>() is not { } maker || !maker.IsIdle())
            return;
        VoiceManager.PlayPutBreadSound(true);
        machine.Get<CandyLandCandyMatchineSoundCtrl>()?.StartPlayWorkSound();
        maker.AddSlotToTarget(() =>
        {
            bowl.AddProduct(wholeBowl);
            PlayElasticAnimation(bowl.Object);
        });
    }

    /// <summary>Hands out one sweet. It is made only for the guest who takes it.</summary>
    public void CandyContainerOnClick(DmTouchData touchData)
    {
        var (spot, bowl) = (Find(touchData), candyContainerCtrl[touchData.annexParam - 1]);
        if (bowl.IsEmpty())
            return;
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(bowl.Object);
        var sweet = spot.Row.FoodOf(spot.Index);
        if (!Offer(spot, sweet))
            return;
        PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_UsedIngredients, FoodId(sweet), 1);
        bowl.ReduceProduct(1);
    }

    // Doughnuts

    public void DoughnutMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Soft ice

    /// <summary>Pours into every empty cup.</summary>
    public void JuicerMahineOnClick()
    {
        if (!iceCreamMachineCtrl.IsActive || iceCreamMachineCtrl.IsPouringWater() || !iceCreamMachineCtrl.IsDone())
            return;
        var cups = InOrder().Where(cup => Lay(softIce, cup)).Select(At).ToList();
        if (cups.Count == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        iceCreamMachineCtrl.PlayPourWaterInTurnAni(cups);
    }

    IEnumerable<Spot> InOrder() => cupOrder.Select(index => new Spot(Cups, index)).Where(Has);

    /// <summary>Whichever cup was tapped, the first that is ready is served.</summary>
    public override void PassDrink2Customer(DmTouchData touchData)
    {
        if (InOrder().FirstOrDefault(LooksReady, Spot.None) is { IsNone: false } cup)
            Serve(cup);
    }
}
