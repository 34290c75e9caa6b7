using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The café on Red Square: beef stews in clay pots, noodles get a cutlet, and ice cream is dug from tubs that run empty.</summary>
public class RedSquareGameLogicManager : SlotKitchen
{
    const int beef = 1;
    const int dinnerPlates = 4;   // a device: there are as many pans as plates
    const float stirring = 0.5f;   // seconds

    public RedSquareIceCreamResICSprCtrl VanillaIceCream = null!;
    public RedSquareIceCreamResICSprCtrl BlueberryIceCream = null!;

    /// <summary>The spoon over the beef is at rest.</summary>
    public bool workDone;

    PlaceRow Pots => Row("1.pans");
    PlaceRow CutletPans => Row("2.pans");

    protected override int Count(PlaceRow row, int level) => base.Count(row, row == CutletPans ? Level(dinnerPlates) : level);

    protected override void Ready()
    {
        foreach (var tub in (RedSquareIceCreamResICSprCtrl[])[VanillaIceCream, BlueberryIceCream])
            if (Has(TubOf(tub)))
                tub.SetUp(StockAt(TubOf(tub)));
    }

    Spot TubOf(RedSquareIceCreamResICSprCtrl tub) => new(Row(tub == VanillaIceCream ? nameof(VanillaIceCream) : nameof(BlueberryIceCream)), 0);

    protected override void Started() => workDone = true;

    // Beef

    /// <summary>Each helping is stirred before the next can be taken.</summary>
    public void StirBeef(DmTouchData touchData)
    {
        if (!workDone)
            return;
        VoiceManager.PlayPutBreadSound(true);
        if (Lay(beef, Pots) > 0)
            Run(Stir());
    }

    IEnumerator<Wait> Stir()
    {
        workDone = false;
        if (SlotFor(beef) is { } bowl)
            MotionOf(bowl)?.Play("stir");
        yield return Wait.Seconds(stirring);
        workDone = true;
    }

    public void BeefCanOnClick(DmTouchData touchData) => Send(Find(touchData));

    /// <summary>Noodles fill every empty plate; a cutlet lies on noodles.</summary>
    public void EggNoodleOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Ice cream

    public void IceCreamSlotOnClick(DmTouchData touchData)
    {
        var spot = Find(touchData);
        var tub = At(spot).Get<RedSquareIceCreamResICSprCtrl>()!;
        if (tub.isWorkingDone && Send(spot))
            tub.DigIceCreamInBox();
    }

    // What the bot sees

    public override bool LooksReady(Spot spot)
    {
        if (spot.Row.Kind == PlaceKind.slot && spot.Row.FoodOf(spot.Index) == beef)
            return workDone;
        return base.LooksReady(spot) && At(spot).Get<RedSquareIceCreamResICSprCtrl>() is not { isWorkingDone: false };
    }
}
