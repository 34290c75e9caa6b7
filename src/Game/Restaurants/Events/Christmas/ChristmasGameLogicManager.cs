/*
 * Counts what is served in a level and passes the counts to the activity tasks on a win. Emptied
 * adds to the counters during play, choosing one by the line of the row that the food leaves;
 * GameWinHandle reads them once the level is won.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The gingerbread house of the Christmas festival.</summary>
public class ChristmasGameLogicManager : ChristmasKitchen
{
    // Served in this level
    public int offerSweetHouse;
    public int offerChicken;
    public int offerGingersnap;
    public int offerGrenadineJuice;

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // A place can be emptied in other ways than by serving, and those must not count.
        if (how != Left.Served)
            return;
        switch (from.Row.Line)
        {
            case 1:
                offerChicken++;
                break;
            case 2:
                offerSweetHouse++;
                break;
            case 3:
                offerGingersnap++;
                break;
            // Any line but 1, 2 and 3 ends up here, so a further row would be counted as juice.
            default:
                offerGrenadineJuice++;
                break;
        }
    }

    public override void GameWinHandle()
    {
        base.GameWinHandle();
        Report(EActivityTaskType.Christmas_SweetHouse, offerSweetHouse);
        Report(EActivityTaskType.Christmas_Chicken, offerChicken);
        Report(EActivityTaskType.Christmas_Gingersnap, offerGingersnap);
        Report(EActivityTaskType.Christmas_GrenadineJuice, offerGrenadineJuice);
    }

    // Nothing done would set the day's progress back.
    static void Report(EActivityTaskType task, int count)
    {
        if (count > 0)
            ActivityTaskManager.Instance.CheckActivityTask(task, count);
    }
}
