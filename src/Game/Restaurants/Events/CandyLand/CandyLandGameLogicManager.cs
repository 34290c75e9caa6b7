/*
 * Gives the shared candy kitchen a place for the chosen colour, and reports the three served
 * counts as daily tasks on a win. The colour is static, so it outlives the level.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The shop of Sweet Valley.</summary>
public class CandyLandGameLogicManager : CandyLandKitchen
{
    public static int CottonCandyShapeSlotId_2;

    protected override int Colour { get => CottonCandyShapeSlotId_2; set => CottonCandyShapeSlotId_2 = value; }

    public override void GameWinHandle()
    {
        base.GameWinHandle();
        Report(EDailyTaskType.EDTT_CandyLand_CottonCandy, CottonCandyCount);
        Report(EDailyTaskType.EDTT_CandyLand_Doughnut, DoughnutCount);
        Report(EDailyTaskType.EDTT_CandyLand_IceCream, IceCreamCount);
    }
}
