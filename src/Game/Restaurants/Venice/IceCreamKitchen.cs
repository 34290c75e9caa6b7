/*
 * Turns taps in an ice cream kitchen into work for the batch kitchen beneath it: many public
 * methods just hand a touch type and an ID to Do. Ready comes before any cutting or scooping,
 * because it registers the two fruit batches and gives the tubs their stock. After that a cut runs
 * from Cut through TapBatch to the routine that Batch returns, while MakeRoom spreads out what
 * lies together on a dish.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Scoops come from tubs that run empty and freeze anew, fruit is diced into trays, and waffles and cakes are baked in batches that burn.</summary>
public abstract class IceCreamKitchen : BatchKitchen
{
    public enum IceCreamDeviceType
    {
        /// <summary>
        /// Numbers run on from 1, so the knife is 9; a member inserted in the middle shifts the
        /// later ones, which are cast to int as device numbers.
        /// </summary>
        ETCDT_IceCreamMachine_Left = 1,
        ETCDT_SaladTable,
        ETCDT_IceCreamShip,
        ETCDT_EggZaiMachine,
        ETCDT_EggZaiShelf,
        ETCDT_CoffeeMachine,
        ETCDT_CakeMachine,
        ETCDT_CakePlate,
        ETCDT_SalaKnife,
        ETCDT_IceCreamMachine_Right,
    }

    const int greenFruit = 6, redFruit = 7, waffle = 14;

    public SceneObject[] IngredientSlots = [];
    public SceneObject[] Ice_ShipPlates = [];
    public IceCreamMachineDoorCtrl[] DoorCtrls = [];
    public IceCreamResFruitDiceCtrl? FruitGreenDiceCtrl;
    public IceCreamResFruitDiceCtrl? FruitRedDiceCtrl;
    public SceneObject? EggZaiMachine;
    public SceneObject? EggZaiPaster;
    public SceneObject[] EggZaiShelfs = [];
    public SceneObject? CoffeeMachine;
    public SceneObject[] CoffeeCups = [];
    public SceneObject? CakeMachie;
    public SceneObject[] CakePlates = [];

    public void MakeFoodFromIngredientID(int ID) => Do(ETouchObjectType.ETObjIngredientPlate, ID);
    public void PutIceCreamBallIntoPlate(int ID) => Do(ETouchObjectType.ETObjIcecreamMachine, ID);
    public void CutFruitOnClick(int id) => Do(ETouchObjectType.ET_BeefSteak_SaladMachine, id);
    public void MakeEggZaiUseMachine() => Do(ETouchObjectType.ET_Cake_CookedCakePlate, waffle);
    public void PassFoodToCustomer(ETouchObjectType TouchObjType, int Index) => Do(TouchObjType, Index);
    /// <summary>
    /// The twice flag alone sets this apart from PassFoodToCustomer.
    /// </summary>
    public void DeleteProduct(ETouchObjectType TObjType, int ID) => Do(TObjType, ID, twice: true);

    // Scoops stand beside each other, those in a waffle also behind, with wafers or cherries between them.
    public override void MakeRoom(LaidDish dish)
    {
        // The number of scoops found picks the layout; a lone scoop matches no case and is not
        // moved.
        switch (dish.Of(3, 4, 5))
        {
            case [var left, var right, var middle]:
                dish.Put(left, -0.6f, 0.116f);
                dish.Put(right, 0.6f, 0.116f);
                dish.Put(middle, 0, 0);
                break;
            case [var left, var right]:
                dish.Put(left, -0.5f, 0);
                dish.Put(right, 0.5f, 0);
                break;
        }
        switch (dish.Of(8, 9, 10))
        {
            case [var right, var left, var back]:
                dish.Put(right, 0.37f, -0.19f);
                dish.Put(left, -0.31f, 0.07f);
                dish.Put(back, 0.22f, 0.42f);
                dish.Of(11, 12).ForEach(topping => dish.Put(topping, 0.2f, 0));
                break;
            // With two, the first stays put and just the second moves behind it; wafers and
            // cherries shift only when there are three.
            case [_, var second]:
                dish.Put(second, 0.15f, 0.4f);
                break;
        }
    }

    protected override void Ready()
    {
        AddBatch(greenFruit, (int)IceCreamDeviceType.ETCDT_SalaKnife);
        AddBatch(redFruit, (int)IceCreamDeviceType.ETCDT_SalaKnife);
        // The refill entry of a row decides whether its places are tubs, and each such place must
        // carry an IceCreamResICSprCtrl.
        foreach (var tub in File.Rows.Where(row => row.refill != "").SelectMany(Walk))
            OpenTub(tub);
    }

    void OpenTub(Spot tub)
    {
        var box = At(tub).Get<IceCreamResICSprCtrl>()!;
        // The stock has to be set before the filling, which would otherwise go to the empty
        // default stock.
        box.Scoops = StockAt(tub);
        box.AddAllIceCream();
        MotionOf(At(tub))?.Tells = () => box.IceCreamBoxIsEmpty() ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
    }

    public void SlideDoor(DmTouchData tap)
    {
        VoiceManager.PlayIceCreamDoorSoundt(true);
        // Param counts from 1, so 1 moves DoorCtrls[0], and 0 is out of range.
        DoorCtrls[tap.Param - 1].ChangePos();
    }

    // Fruit

    public void CutGreenFruit() => Cut(greenFruit);
    public void CutRedFruit() => Cut(redFruit);
    public bool CheckIfKnifeIsOnWork() => IsMaking(greenFruit) || IsMaking(redFruit);

    void Cut(int fruit)
    {
        // A tap that TapBatch turns down starts no countdown.
        if (TapBatch(fruit))
            Run(FruitCutCountDown(fruit));
    }

    public IEnumerator<Wait> FruitCutCountDown(int Fruit) => Batch(Fruit);
}
