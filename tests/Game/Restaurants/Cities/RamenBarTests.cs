/*
 * Plays the ramen kitchen with taps and checks which food ids end up on its pans, plates and cups.
 * Each test enters the kitchen first, because Kitchen, Place and On all look at the one that is
 * running. A Cook then taps spots by name, while the run lets game time pass between the taps.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class RamenBarTests : LevelTest
{
    const int ramen = 15;

    static RamenGameLogicManager Bar => (RamenGameLogicManager)Kitchen;

    [Test]
    public void NoodlesCookOpenAreStirredAndTakeFishCakeOrNori()
    {
        using var run = EnterKitchen(ramen);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1");
        // Thirty seconds without a stir make the noodles ask for their turn but do not burn them,
        // and the lid stays off until they are lifted out.
        run.Seconds(30);
        Assert.That((Bar.RamenPotLidList[0].Shown, Place("1.pans").ProductNeedChangeSide, Place("1.pans").ProductIsBurned()), Is.EqualTo((false, true, false)));
        cook.Tap("1.pans");
        run.Until(() => !Place("1.pans").Working, 10);
        cook.Tap("1.pans", "IngredientSlots#4", "IngredientSlots#5");
        Assert.That((Bar.RamenPotLidList[0].Shown, On("1.plates")), Is.EqualTo((true, "1 4")));
    }

    [Test]
    public void TheDipPrefersAPlateWithTempura()
    {
        using var run = EnterKitchen(ramen, machines: 3);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#10");
        run.Until(() => !Place("3.pans").Working, 10);
        cook.Tap("3.pans");
        Place("3.plates#1").DestroyCurrentProduct(false);
        // Plate 1 was just cleared and is free, yet both taps go to plates 2 and 3, which hold
        // food 10. Only the third tap, with no such plate left, falls back to plate 1.
        cook.Tap("IngredientSlots#11", "IngredientSlots#11");
        Assert.That((On("3.plates#1"), On("3.plates#2"), On("3.plates#3")), Is.EqualTo(("", "10 11", "10 11")));
        cook.Tap("IngredientSlots#11");
        Assert.That(On("3.plates#1"), Is.EqualTo("11"));
    }

    [Test]
    public void WaterGoesOnlyOnLeaves()
    {
        using var run = EnterKitchen(ramen, machines: 2);
        new Cook(run).Tap("YuluTeaManager", "IngredientSlots#12", "YuluTeaManager");
        Assert.That((On("4.cups#1"), On("4.cups#2"), Bar.YuluTeaManager.isWorking), Is.EqualTo(("12 13", "", true)));
    }
}
