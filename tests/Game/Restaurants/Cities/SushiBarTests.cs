/*
 * Plays the sushi bar from the rice pot over the work table to two boards, tapping each station in
 * turn.
 */
using Tobrellan.Dev;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class SushiBarTests : LevelTest
{
    const int sushiBar = 14;

    [Test]
    public void RiceWaitsForSeaweedAndOneRollFillsEveryBoard()
    {
        using var run = EnterKitchen(sushiBar, machines: 2);
        var cook = new Cook(run);
        cook.Tap("SS_RicePot");
        run.Seconds(4.5);
        // The rice is done, but without seaweed on the table the tap leaves it in the pot.
        cook.Tap("SS_RicePot");
        Assert.That(On("SS_RicePot"), Is.EqualTo("1"));
        cook.Tap("Seaweed", "SS_RicePot", "WorkTableCtrl");
        run.Seconds(3.5);
        cook.Tap("WorkTableCtrl");

        // A garnish needs a topping; a board takes one topping and two garnishes.
        cook.Tap("IngredientSlots#4", "IngredientSlots#1", "IngredientSlots#2", "IngredientSlots#5", "IngredientSlots#6", "IngredientSlots#4");
        // The first tap on slot 4 comes before the toppings and is lost. Of the three garnishes
        // that count, board 1 takes two and board 2 the one left.
        Assert.That((On("SS_Plates#1"), On("SS_Plates#2")), Is.EqualTo(("1 2 6 7 16", "1 3 5 16")));
    }
}
