/*
 * Counts steaks, cookies and bean soups for the daily tasks and reports them when the level is
 * won. Steaks count in Laid on reaching a plate, the other two in Emptied on being served.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The saloon of the Wild West.</summary>
public class WestworldGameLogicManager : WestKitchen
{
    const int steak = 4;

    public int steakCount;   // on plates, sold or not

    // Served in this level
    public int cookieCount;
    public int beanSoupCount;

    protected override void Laid(Spot to, int food)
    {
        if (food == steak && to.Row.Kind == PlaceKind.plate)
            steakCount++;
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (how != Left.Served)
            return;
        cookieCount += from.Row.Line == 1 ? 1 : 0;
        beanSoupCount += from.Row.Line == 3 ? 1 : 0;
    }

    public override void GameWinHandle()
    {
        base.GameWinHandle();
        Report(EDailyTaskType.EDTT_WestTown_Steak, steakCount);
        Report(EDailyTaskType.EDTT_WestTown_Cookie, cookieCount);
        Report(EDailyTaskType.EDTT_WestTown_BeanSoup, beanSoupCount);
    }
}
