namespace Tobrellan.Game;

/// <summary>The small plate with the slices of one fish.</summary>
public class CiShenCutAddSprCtrl : MultipleNumContainerCtrl
{
    public bool[] MeatIsReady => SlotIsReady;
    public int PlateLevel => devLevel1;

    public bool AddMeatDiceToProduct() => AddSlotDiceToProduct();
    public void AddAllMeat() => AddAllSlot();
}
