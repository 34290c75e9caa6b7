using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The kadai house: peppers go in when the chicken is half done, naan is rolled before it is baked, and ice is flavoured before it is shaved.</summary>
public class DicedChickenGameLogicManager : ListKitchen
{
    const int naan = 4, firstIce = 8;
    const int stoves = 3;   // device
    const int wantsNaan = 2828;   // hint
    const int plainKadai = 6124201, hotKadai = 6124203;   // dishes; the next after each has naan

    public NewDelhiNaanPlateManager? NewDelhiNaanPlateManager;   // null until the player has it
    public SceneObject naanBoard = null!;
    public bool isWordDone = true;   // nothing is rolled on the board
    public int iceType;   // flavour chosen last, from 1

    ClipPlayer rolling = null!;
    Dictionary<Spot, Stock> moreIce = [];   // behind the cup on each stand

    PlaceRow Pots => Row("1.pans");
    PlaceRow Oven => Row("naanOven");
    PlaceRow IceMachine => Row("3.pans");
    PlaceRow Stands => Row("3.plates");
    Spot Basket => new(Row("naanPlate"), 0);

    protected override void Ready()
    {
        NewDelhiNaanPlateManager = Has(Basket) ? new(StockAt(Basket), At(Basket)) : null;
        naanBoard = At(SlotOfNaan).Child("Board")!;
        rolling = naanBoard.Get<ClipPlayer>()!;
        DeviceList = [.. Places(Oven), At(Basket)];
        moreIce = Walk(Stands).ToDictionary(stand => stand, ReserveAt);
    }

    Spot SlotOfNaan => File.SlotOf(naan)!.Value;

    // Each stove has its pan.
    protected override int Count(PlaceRow row, int level) => base.Count(row, row == Pots ? Level(stoves) : level);

    public override void OnFrame()
    {
        base.OnFrame();
        rolling.Speed = GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? 1 : 0;
    }

    // Chicken

    public void ClickKadaiPot(DmTouchData touchData) => Send(Find(touchData));

    // The plate is wanted, but with naan.
    protected override void Refused(Spot from, int food)
    {
        if (from.Row.name == "1.plates" && Food(from)!.GetIngredientGroupID() is plainKadai or hotKadai && IsWanted(Food(from)!.GetIngredientGroupID() + 1))
            Hint(wantsNaan, At(Basket));
    }

    bool IsWanted(int dish) => CusManager.CurOnSeatCustomer.Exists(guest => guest.DemandList.Exists(demand => !demand.IsOK && demand.DemandProductID == dish));

    // Naan

    public void PlayBoardAnim(DmTouchData touchData)
    {
        if (!LooksFree(new(Oven, 0), naan) || Lay(naan, Oven) == 0)
            return;
        Answer(touchData);
        Sound("rolling");
        isWordDone = false;
        naanBoard.Shown = true;
        rolling.Play("work", 1, () =>
        {
            isWordDone = true;
            naanBoard.Shown = false;
        });
    }

    public void ClickNaanOven(DmTouchData touchData) => Send(Find(touchData));

    public void ClickNaanPlate(DmTouchData touchData) => Send(Find(touchData));

    // Pani puri and ice

    public void ClickPaniPuri(DmTouchData touchData) => Send(Find(touchData));

    protected override void Laid(Spot to, int food)
    {
        if (to.Row == IceMachine)
            iceType = food - firstIce + 1;
        else if (to.Row == Stands)
            moreIce[to].Fill();
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row != Stands)
            return;
        if (how == Left.Served && moreIce[from].Take())
            MakeRestaurantProduct(At(from), Stands.FoodOf(from.Index), false, false, false, true);
        else
            moreIce[from].Clear();
    }

    public void ClickIceMachine(DmTouchData touchData) => Send(Find(touchData));

    // What the bot sees

    public override (int Now, int Most) PortionsIn(Spot spot) =>
        spot.Row == Stands ? (moreIce[spot].Count + Lying(spot).Count, moreIce[spot].Capacity + 1) : base.PortionsIn(spot);

    public override bool LooksFree(Spot spot, int food) => (spot.Row != Oven || isWordDone) && base.LooksFree(spot, food);
}
