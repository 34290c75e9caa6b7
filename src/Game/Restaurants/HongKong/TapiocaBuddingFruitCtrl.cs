namespace Tobrellan.Game;

/// <summary>A tray of cut fruit, with a piece for each level of the cutters.</summary>
public class TapiocaBuddingFruitCtrl : MultipleNumContainerCtrl
{
    public void AddAllFruit() => AddAllSlot();

    /// <summary>Takes a piece; false when there is none.</summary>
    public bool CheckIfCanAddFruitToProduct() => AddSlotDiceToProduct();

    public bool CheckIfNeedCutFruit() => CheckNeedMake();
}
