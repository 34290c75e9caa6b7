/*
 * Checks how fire, burning, portions and machine levels behave in these three kitchens. Targets
 * are tapped by name, simulated time decides when a product is done, and On or Place tells what a
 * pan or plate holds. Counts and flags that belong to one kitchen are read through a cast of
 * Kitchen, which holds only after that region was entered. Several tests first tap too early or
 * too often, to show that such a tap changes nothing.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>The inn, the breakfast room and the tavern.</summary>
public class MunichTests : LevelTest
{
    const int inn = 26, breakfastRoom = 27, tavern = 28;

    static RoadsideGameLogicManager Inn => (RoadsideGameLogicManager)Kitchen;
    static BlackForestKitchen Tavern => (BlackForestKitchen)Kitchen;

    // At the first level a knuckle needs 7 seconds, and one feeding burns for 24.
    [TestCase(0, 7)]
    [TestCase(9, 11.3f)]
    [TestCase(24, -1)]
    public void KnucklesRoastAsFastAsTheFireBurns(float fireAge, float seconds)
    {
        using var run = EnterKitchen(inn, machines: 1);
        var cook = new Cook(run);
        cook.Tap("woodTrans");
        run.Seconds(fireAge);
        cook.Tap("IngredientSlots#1");
        // Stops 0.8 seconds short of the expected end and then runs 1 more: a knuckle due at 7
        // still roasts at 6.2 and is done at 7.2. A negative value means that the fire is dead:
        // after 30 seconds the knuckle is still not done, and new wood finishes it in 7.
        run.Seconds(seconds < 0 ? 30 : seconds - 0.8);
        Assert.That(Place("1.pans").Working);
        if (seconds < 0)
            cook.Tap("woodTrans");
        run.Seconds(seconds < 0 ? 7 : 1);
        Assert.That((Place("1.pans").Working, Place("1.pans").IsEmpty()), Is.EqualTo((false, false)));
    }

    [TestCase("woodTrans", 2366)]
    [TestCase("IngredientSlots#6", 2365)]
    public void NobodyIsTaughtWhatHeHasDone(string tapped, int step)
    {
        using var run = EnterKitchen(inn, machines: 1);
        new Cook(run).Tap(tapped);
        // Doing the thing once marks its optional guide step as finished, without the guide having
        // been followed.
        Assert.That(PlayerRuntimeData.IsOptionalBegginerGuideFinished(step));
    }

    [Test]
    public void ADoneKnuckleBurnsWithoutFireAndIsThrownAway()
    {
        using var run = EnterKitchen(inn, machines: 1);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1");
        // No wood is fed in this test, so the knuckle passes from done to burnt without a new
        // fire.
        run.Until(Place("1.pans").ProductIsBurned, 40);
        cook.Tap("1.pans");
        Assert.That(Place("1.pans").IsEmpty(), Is.False);
        cook.TapTwice(Kitchen.Target("1.pans")!);
        cook.Tap("woodTrans", "IngredientSlots#1");
        Assert.That((Place("1.pans").Working, PlayerLevelData.CurBurnedCount, PlayerLevelData.CurAbandonCount), Is.EqualTo((true, 1, 1)));
    }

    [Test]
    public void SteinsQueueForTheTap()
    {
        using var run = EnterKitchen(inn, machines: 2);
        var cook = new Cook(run);
        // Taken before anything is poured, since the steins change places. At the end the second
        // stein stands where the first one stood.
        var first = Kitchen.Target("paleSteins#1")!.LocalPosition;
        // Three beers are asked for but there are two steins, so the last tap finds none to fill.
        for (var beer = 0; beer < 3; beer++)
        {
            cook.Tap("IngredientSlots#12");
            run.Seconds(4);
        }
        Assert.That((On("paleSteins#1"), On("paleSteins#2")), Is.EqualTo(("12", "12")));
        Assert.That(Kitchen.Target("paleSteins#2")!.LocalPosition, Is.EqualTo(first));
    }

    [Test]
    public void ANewPancakeTakesThePlaceOfWhatWasLeft()
    {
        using var run = EnterKitchen(inn, machines: 3);
        var cook = new Cook(run);
        for (var pancake = 0; pancake < 2; pancake++)
        {
            cook.Tap("IngredientSlots#8");
            run.Until(() => !Place("3.pans").Working, 30);
            cook.Tap("3.pans");
            run.Seconds(1);
            // The second pancake comes while 2 portions are left and brings the count to 3, not 5:
            // the rest is replaced, not added to.
            Assert.That(Inn.omeletCtrl.ReadyCount, Is.EqualTo(3));
            cook.Tap("omeletCtrl");
            Assert.That(Inn.omeletCtrl.ReadyCount, Is.EqualTo(2));
        }
    }

    [Test]
    public void OneBatchFillsAllBasketsAndTheCutterTakesOneRoll()
    {
        using var run = EnterKitchen(breakfastRoom, machines: 2);
        var cook = new Cook(run);
        var room = (MunichBreakfastGameLogicManager)Kitchen;
        cook.Tap("breadOven");
        run.Until(() => !room.breadOven.Working, 30);
        cook.Tap("breadOven", "customBreadArray#2", "customBreadArray#3");
        // A full basket holds 2. The tap on basket 2 takes a roll for the cutter, which then has
        // no room for one from basket 3.
        Assert.That(room.customBreadArray.Select(basket => basket.ReadyCount), Is.EqualTo([2, 1, 2]));
        cook.Tap("IngredientSlots#1");
        run.Until(room.breadCut.IsDone, 10);
        cook.Tap("breadCut", "IngredientSlots#1");
        Assert.That(On("1.plates"), Is.EqualTo("2 4"));
    }

    [TestCase(1, 3)]
    [TestCase(2, 2)]
    [TestCase(3, 1)]
    public void BetterMalletsNeedFewerStrikes(int level, int strikes)
    {
        using var run = EnterKitchen(tavern, level);
        var cook = new Cook(run);
        for (var strike = 1; strike <= strikes; strike++)
        {
            // The basin stays empty until the last strike has landed. The 2 seconds after each tap
            // let the strike finish.
            Assert.That(Place("FlourBasins").IsEmpty());
            cook.Tap("IngredientSlots#1");
            run.Seconds(2);
        }
        Assert.That(On("FlourBasins"), Is.EqualTo("1"));
        cook.Tap("FlourBasins");
        Assert.That((Place("1.pans").Working, Place("FlourBasins").IsEmpty()), Is.EqualTo((true, true)));
    }

    [Test]
    public void PotatoesLeaveTheirBowlOnlyWithBroth()
    {
        using var run = EnterKitchen(tavern, machines: 3);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1");
        run.Until(() => !Place("FlourBasins").IsEmpty(), 10);
        cook.Tap("FlourBasins", "IngredientSlots#2", "ChickenSoupPot");
        run.Until(() => !Place("1.pans").Working && !Tavern.ChickenSoupPot!.Working, 30);
        // The potatoes are tapped before any broth is poured over them, so they stay in their bowl
        // and the plate holds only 1.
        cook.Tap("1.pans", "PotatoBowls#1");
        Assert.That((On("1.plates"), On("PotatoBowls#3")), Is.EqualTo(("1", "2")));
        // The broth goes into the bowls, not onto the plate: bowl 1 then leaves with 2 4, and bowl
        // 3 keeps its own 2 4.
        cook.Tap("ChickenSoupPot", "PotatoBowls#1");
        Assert.That((On("1.plates"), On("PotatoBowls#1"), On("PotatoBowls#3")), Is.EqualTo(("1 2 4", "", "2 4")));
    }

    [Test]
    public void ARouladeKeepsItsGherkin()
    {
        using var run = EnterKitchen(tavern);
        var cook = new Cook(run);
        cook.Tap("RouladenTableCtrl", "IngredientSlots#7", "IngredientSlots#7", "RouladenTableCtrl");
        // Waits for the pan to be filled first, as a wait for the end of the work alone could pass
        // while the pan is still empty.
        run.Until(() => !Place("3.pans").IsEmpty(), 10);
        run.Until(() => !Place("3.pans").Working, 30);
        cook.Tap("3.pans");
        // Slot 7 was tapped twice, but no gherkin is left on the table or in the pot for the next
        // roulade.
        Assert.That((On("3.plates"), Tavern.RoladenPotCtrls[0].isHaveCuke, Tavern.RouladenTableCtrl.isHaveCuke), Is.EqualTo(("8 9", false, false)));
    }
}
