/*
 * Counts the dishes that are served and reports the totals as daily tasks when the level is won.
 * Emptied sorts each served dish by the line of its row, and GameWinHandle passes the three counts
 * on.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The restaurant of the Easter festival.</summary>
public class EasterGameLogicManager : EasterKitchen
{
    // Served in this level
    public int balloonCount;
    public int eggCount;
    public int chocolateCount;

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // A dish that leaves its plate in any other way does not count.
        if (how != Left.Served)
            return;
        switch (from.Row.Line)
        {
            case 1:
                eggCount++;
                break;
            case 2:
                chocolateCount++;
                break;
            default:
                balloonCount++;
                break;
        }
    }

    public override void GameWinHandle()
    {
        base.GameWinHandle();
        Report(EDailyTaskType.EDTT_Easter_Egg, eggCount);
        Report(EDailyTaskType.EDTT_Easter_Chocolate, chocolateCount);
        Report(EDailyTaskType.EDTT_Easter_Balloon, balloonCount);
    }
}
