/*
 * Plays the cheese pot and the puddings of kitchen 734 through taps and checks the states they
 * pass through. The pot is asked directly, by its CheckIs methods, because its cheese does not
 * show on the board before it is served. Tests that serve something first wait for a guest who has
 * ordered and then overwrite the wishes of all seated guests.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>The fondue pots of the snow bar, and its burning puddings.</summary>
public class SnowBarTests : LevelTest
{
    const int region = 734;
    const string cheese = "IngredientSlots#1", bread = "IngredientSlots#2", pudding = "IngredientSlots#9", match = "IngredientSlots#10", wood = "WoodPile", board = "1.plates";

    /// <summary>
    /// Looked up anew at each use, and valid only after EnterKitchen has made the kitchen.
    /// </summary>
    static CheeseHotpotCtr Pot => ((UniSnowBarGameLogicManager)Kitchen).CheeseHotpotCtr[0];

    // Everybody wants what lies there.
    static void Order(string place)
    {
        // Read at the time of the call, so the food has to lie on the place before Order is
        // called.
        var dish = Place(place).GetIngredientGroupID();
        Guests.CurOnSeatCustomer.ForEach(guest => guest.DemandList.ForEach(demand => demand.DemandProductID = dish));
    }

    [Test]
    public void EveryCheeseAfterTheFirstNeedsWood()
    {
        using var run = EnterKitchen(region);
        var cook = new Cook(run);
        cook.Tap(cheese, bread);
        Assert.That(Pot.CheckIsWork());
        run.Until(Pot.CheckIsWorkDone, 10);
        run.Until(() => Guests.CurOnSeatCustomer.Exists(guest => guest.IsShowMenuOver), 30);
        Assert.That(On(board), Is.EqualTo("2"), "the cheese comes in only when it is served");
        // Order(board) would not do here, as the board holds only the 2. The dish of cheese and
        // bread is looked up by its foods 1 and 2.
        var dish = Menu(region).Find(dish => KitchenFile.Same(KitchenFile.FoodsOf(dish), [1, 2]));
        Guests.CurOnSeatCustomer.ForEach(guest => guest.DemandList.ForEach(demand => demand.DemandProductID = dish));
        cook.Tap(board);
        // One tap on the board uses up both: the pot is free, the board empty and one dish served.
        Assert.That((Pot.CheckIsFree(), On(board), Kitchen.offerDishCount), Is.EqualTo((true, "", 1)));

        cook.Tap(cheese);
        run.Seconds(8);
        // The first cheese melted without wood. The second has not after eight seconds, and gets
        // done only once the wood is tapped.
        Assert.That(Pot.CheckIsFZ());
        cook.Tap(wood);
        run.Until(Pot.CheckIsWorkDone, 10);
    }

    [Test]
    public void CheeseThatNobodyTakesPutsTheFireOut()
    {
        using var run = EnterKitchen(region);
        new Cook(run).Tap(cheese);
        run.Until(Pot.CheckIsWorkDone, 10);
        run.Until(Pot.CheckIsFZ, 30);
        // The lost cheese does not count as burnt food.
        Assert.That(PlayerLevelData.CurBurnedCount, Is.Zero);
    }

    [Test]
    public void TheCookTimeBoosterMeltsItInAFlash()
    {
        using var run = EnterKitchen(region);
        // Set before the tap, so that it already holds when the cheese goes in.
        PropManager.IsUseCutDownCookTime = true;
        new Cook(run).Tap(cheese);
        run.Frames(2);
        Assert.That((Pot.CheckIsWorkDone(), Pot.Child("FlashPot")!.Shown), Is.EqualTo((true, true)));
    }

    [TestCase(false, ExpectedResult = "9 10")]
    [TestCase(true, ExpectedResult = "", TestName = "APuddingThatLeavesWhileTheMatchBurnsLeavesAnEmptyPlate")]
    public string AMatchSetsThePuddingAlight(bool isServed)
    {
        using var run = EnterKitchen(region);
        var cook = new Cook(run);
        run.Until(() => Guests.CurOnSeatCustomer.Exists(guest => guest.IsShowMenuOver), 30);
        cook.Tap(pudding);
        run.Until(() => !Place("3.pans").Working, 10);
        cook.Tap("3.pans", match);
        if (isServed)
        {
            // Comes after the match, since Order reads the dish from the plate while the match
            // still burns.
            Order("3.plates");
            cook.Tap("3.plates");
        }
        // Time for the match to burn down. If the pudding has been served by then, its 10 must not
        // land on the empty plate.
        run.Seconds(3);
        return On("3.plates");
    }
}
