using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The riverboat and its heirs: the stew is stirred half-way and pigeons are laid on it; potatoes fry by the batch, which must be turned,
/// and start anew by themselves; drinks stand ready without a machine.
/// </summary>
public abstract class RiverKitchen : EarlyKitchen
{
    const int stew = 2, potatoes = 4;
    const int pots = 5;   // a device: how many stand on the stove

    public SimpleMachineCtr potatoMachine = null!;
    public DmProductContainer[] soupPotArray = [];
    public DmProductContainer[] pigeonOvenArray = [];

    bool potatoesAreWanted = true;

    PlaceRow Pots => Row("1.pans");
    PlaceRow Baskets => Row("potatoBaskets");

    protected override int Count(PlaceRow row, int level) => base.Count(row, row == Pots ? Level(pots) : level);

    protected override void Ready()
    {
        soupPotArray = [.. Places(Pots).Select(pot => pot.Get<DmProductContainer>()!)];
        foreach (var pot in soupPotArray)
            pot.SetBurnCallBack(() => Char(pot, Food(stew)));
        potatoMachine.productContainerArray = [.. Places(Baskets).Select(basket => basket.Get<DmProductContainer>()!)];
        foreach (var basket in potatoMachine.productContainerArray)
            basket.ctrProduct = false;   // the machine's clock counts
    }

    protected override void Started() => AddSlotToPotatoMachine();

    // Stew. A pot that is half done takes the cream, and that stirs it.

    public void SoupPotOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Pigeons

    public void AddPigeonToContainer(DmTouchData touchData) => Send(Find(touchData));

    // Potatoes. The baskets take both kinds of taps.

    public void AddSlotToPotatoMachine()
    {
        if (!potatoMachine.CouldAddSlot() || Walk(Baskets).Count(basket => Lay(Food(potatoes), basket)) == 0)
            return;
        potatoMachine.SetMachineState(SimpleMachineCtr.EMachineState.EMS_Working);
        potatoMachine.StartWork(isChangeSide: false);
    }

    public override void DeviceContainerTouch(DmTouchData touchData)
    {
        if (Find(touchData) is var basket && basket.Row == Baskets)
            PotatoMachineClick(basket, touchData.TType);
        else
            base.DeviceContainerTouch(touchData);
    }

    void PotatoMachineClick(Spot basket, ETouchCType kind)
    {
        if (potatoMachine.IsWaitReprocess())
        {
            VoiceManager.PlayPutBreadSound(true);
            potatoMachine.ChangeAllSide();
        }
        else if (potatoMachine.IsCookDone())
        {
            Note(At(basket));
            Send(Food(basket)!.IsEmpty() ? Walk(Baskets).First(other => !Food(other)!.IsEmpty()) : basket);
        }
        else if (potatoMachine.IsBurned() && kind == ETouchCType.ETCDouble)
        {
            foreach (var burnt in Walk(Baskets))
                Throw(burnt);
        }
    }

    // After the last portion the next batch begins.
    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row != Baskets || !potatoMachine.IsEmpty())
            return;
        potatoMachine.RestMachineState();
        AddSlotToPotatoMachine();
    }

    // Drinks

    public void CheckOwnCup() => Serve(new(Row("4.cups"), 0));

    // What the bot sees

    public override bool LooksReady(Spot spot) => base.LooksReady(spot) && (spot.Row != Baskets || potatoMachine.IsCookDone());

    public override bool LooksHalfDone(Spot spot) => base.LooksHalfDone(spot) && (spot.Row != Baskets || (potatoesAreWanted && potatoMachine.IsWaitReprocess()));

    // Half done they keep for ever, but once turned they burn. So nobody turns them before they are ordered.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        potatoesAreWanted = wanted.Exists(dish => dish.Contains(Food(potatoes)));
        if (potatoMachine.IsBurned() && GameModeBase.IsCanAbandon)
            yield return new(At(Walk(Baskets).First(basket => !Food(basket)!.IsEmpty())), Twice: true);
    }
}
