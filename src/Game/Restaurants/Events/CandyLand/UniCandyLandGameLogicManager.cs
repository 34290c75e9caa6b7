namespace Tobrellan.Game;

/// <summary>The same shop on an event map.</summary>
public class UniCandyLandGameLogicManager : CandyLandKitchen
{
    public static int CottonCandyShapeSlotId_2;

    protected override int Colour { get => CottonCandyShapeSlotId_2; set => CottonCandyShapeSlotId_2 = value; }
}
