/*
 * Gives fruit names to the slots and level that the base class keeps, holding no state itself.
 */
namespace Tobrellan.Game;

/// <summary>The tray of one diced fruit.</summary>
public class IceCreamResFruitDiceCtrl : MultipleNumContainerCtrl
{
    public bool[] FruitIsReady => SlotIsReady;
    public int FruitLevel => devLevel1;

    public bool AddFruitDiceToProduct() => AddSlotDiceToProduct();
    public void AddAllFruit() => AddAllSlot();
}
