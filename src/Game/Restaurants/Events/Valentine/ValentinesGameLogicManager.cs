/*
 * Counts what the player binds and serves in a level and hands the totals to the daily tasks when
 * it is won. Laid counts flowers as they are put down, Emptied counts dishes only when they leave
 * by being served, and GameWinHandle reports both.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The café of the Valentine festival.</summary>
public class ValentinesGameLogicManager : ValentineKitchen
{
    const int tulip = 1, lily = 2, rose = 3, chocolate = 5, iceCream = 13, milkshake = 17;

    // In what was served in this level
    public int roseCount;
    public int lilyCount;
    public int tulipCount;
    public int chocolateCount;
    public int iceCreamCount;
    public int StrawberryMilkShakeCount;
    public int SnuffCount;   // bouquets begun
    public int saleDishCount;

    protected override void Laid(Spot to, int food)
    {
        // Counted at laying, so a bouquet that is later thrown away still counts.
        if (food is tulip or lily or rose)
            SnuffCount++;
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (how != Left.Served)
            return;
        var foods = KitchenFile.FoodsOf(dish);
        // Gives 1 for a food found in the dish, however often, so a dish of tulip and rose adds 1
        // to each of these and 1 to saleDishCount.
        int In(int food) => foods.Contains(food) ? 1 : 0;
        roseCount += In(rose);
        lilyCount += In(lily);
        tulipCount += In(tulip);
        chocolateCount += In(chocolate);
        iceCreamCount += In(iceCream);
        StrawberryMilkShakeCount += In(milkshake);
        saleDishCount++;
    }

    public override void GameWinHandle()
    {
        base.GameWinHandle();
        Report(EDailyTaskType.EDTT_Valentine_Rose, roseCount);
        Report(EDailyTaskType.EDTT_Valentine_Lily, lilyCount);
        Report(EDailyTaskType.EDTT_Valentine_Tulip, tulipCount);
        Report(EDailyTaskType.EDTT_Valentine_Chocolate, chocolateCount);
        Report(EDailyTaskType.EDTT_Valentine_IceCream, iceCreamCount);
        Report(EDailyTaskType.EDTT_Valentine_StrawberryMilkShake, StrawberryMilkShakeCount);
        Report(EDailyTaskType.EDTT_Valentine_Snuff, SnuffCount);
        Report(EDailyTaskType.EDTT_Valentine_SaleDish, saleDishCount);
    }
}
