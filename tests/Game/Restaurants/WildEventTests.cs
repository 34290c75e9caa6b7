/*
 * Plays short scenes in three event kitchens and checks the rules of their special machines: an
 * oven with a door, a jar, a sleigh, a hearth and a leg that is glazed. A scene enters the
 * kitchen, lets a Cook tap places by name, waits for a state or a time, and then compares what
 * lies on the spots. Places are named by row and a number that counts from 1, while a Spot takes
 * an index from 0. The waits matter, since a tap before the food is done would test something
 * else.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>Saloon, gingerbread house and hunter's hut of the event maps.</summary>
public class WildEventTests : LevelTest
{
    const int saloon = 710, gingerbreadHouse = 736, hut = 756;
    const string steaks = "IngredientSlots#4", potatoes = "IngredientSlots#5", oven = "steakOvenManagers#1", board = "2.plates#1";

    /// <summary>
    /// Looked up anew at each use, so it belongs to the kitchen that is open now.
    /// </summary>
    static WestworldSteakOvenManager Oven => Kitchen.Target(oven)!.Get<WestworldSteakOvenManager>()!;

    [Test]
    public void AnOvenIsOpenedBeforeItsSidesAreTaken()
    {
        using var run = EnterKitchen(saloon);
        var cook = new Cook(run);
        cook.Tap(steaks, potatoes);
        // Both the oven and the pan must be done, or the two taps that follow would find nothing
        // to serve.
        run.Until(() => Oven.IsDone() && !Place("2.pans").Working, 20);
        cook.Tap("2.pans", oven);
        // The steak is on the board, but the first tap on the oven has only opened it: all 3 sides
        // are still inside.
        Assert.That((On(board), Oven.currentCount), Is.EqualTo(("4", 3)));
        run.Seconds(30);
        // The two oven taps together take one side, 3 to 2, since the board then has its side. The
        // tap on the potatoes leaves the count at 2.
        cook.Tap(oven, oven, potatoes);
        Assert.That((On(board), Oven.currentCount, Place(oven).IsEmpty()), Is.EqualTo(("4 5", 2, true)), "open, it burns nothing, and takes nothing new before it is empty");
    }

    [TestCase(703), TestCase(saloon)]
    public void SidesBurnBehindAShutDoorAndAreThrownAwayAsOne(int region)
    {
        using var run = EnterKitchen(region);
        var cook = new Cook(run);
        cook.Tap(potatoes);
        run.Until(() => Place(oven).ProductIsBurned(), 40);
        var blamed = UIManager.GetPanelByName<GameFailReasonPanel>("GameFailReasonPanel")!.IngredientTarget;
        Assert.That(blamed?.IsBelow(Kitchen.Target(oven)!), Is.True, "the fail panel points at them");
        cook.Tap(oven);
        // One tap is enough for the oven itself to count as empty. The double tap then throws the
        // burned sides away, and they add 1 to the abandoned food, not one for each side.
        Assert.That(Oven.IsEmpty());
        cook.TapTwice(Kitchen.Target(oven)!);
        Assert.That((PlayerLevelData.CurAbandonCount, Place(oven).IsEmpty()), Is.EqualTo((1, true)));
    }

    [Test]
    public void OnlyAnEmptyJarIsFilled()
    {
        using var run = EnterKitchen(saloon, machines: 3);
        var cook = new Cook(run);
        var jar = new Spot(Kitchen.File.Row("biscuitsMachineManagers")!, 0);
        cook.Tap("IngredientSlots#2", "biscuitsMachineManagers#2", "IngredientSlots#1", "biscuitsMachineManagers#1", "IngredientSlots#1");
        // The first jar ends with 2 of 3 portions, so the second tap on slot 1 did not fill it up
        // while some were left.
        Assert.That((On("1.plates"), Kitchen.PortionsIn(jar)), Is.EqualTo(("1 2", (2, 3))));
    }

    [Test]
    public void AFullSleighLeavesTheNextBatchInTheOven()
    {
        using var run = EnterKitchen(gingerbreadHouse, machines: 2);
        var cook = new Cook(run);
        var sleigh = new Spot(Kitchen.File.Row("CandyHouseGingerBread")!, 0);
        // A batch takes two taps, one to start it and one to move it out. The second batch finds
        // the sleigh full at 2 and stays in the pan as "5".
        for (var batch = 0; batch < 2; batch++)
        {
            cook.Tap("2.pans");
            run.Until(() => !Place("2.pans").Working, 20);
            cook.Tap("2.pans");
        }
        Assert.That((Kitchen.PortionsIn(sleigh).Now, On("2.pans")), Is.EqualTo((2, "5")));
    }

    [Test]
    public void TheHearthKeepsAPlaceForMeatThatIsCut()
    {
        using var run = EnterKitchen(hut, machines: 2);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#2");
        // The double tap clears the first pan, so that slots 1 and 2 can be tapped in the order
        // that matters here.
        cook.TapTwice(Kitchen.Target("1.pans")!);
        cook.Tap("IngredientSlots#1", "IngredientSlots#2");
        run.Seconds(2.5);
        Assert.That((On("1.pans#1"), On("1.pans#2")), Is.EqualTo(("1", "2")));
    }

    [Test]
    public void OneGlazedLegFillsAllPlates()
    {
        using var run = EnterKitchen(hut, machines: 3);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#7", "IngredientSlots#7");
        // The pan already shows "6" while it is still working, so this stage is awaited and
        // checked before the end of the work is.
        run.Until(() => On("2.pans") == "6", 20);
        Assert.That(Place("2.pans").Working);
        run.Until(() => !Place("2.pans").Working, 20);
        Assert.That(((HunterHutKitchen)Kitchen).RawLeg.Shown, Is.False);
        cook.Tap("2.pans");
        // One tap serves the plates at both ends of the row, and the raw leg is shown again.
        Assert.That((On("2.plates#1"), On("2.plates#3"), ((HunterHutKitchen)Kitchen).RawLeg.Shown), Is.EqualTo(("6 7", "6 7", true)));
    }
}
