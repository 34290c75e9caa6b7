/*
 * Holds one static slot number, shared by all instances.
 */
namespace Tobrellan.Game;

[Pending]
public partial class CandyLandGameLogicManager : GameLogicManager
{
    public static int CottonCandyShapeSlotId_2;
}
