/*
 * Checks the bistro, cafe, salon and riverboat, where some machines start on their own and others
 * wait for a tap. Tests reach the machines of a region through Of, wait on their state, and
 * compare it with the foods that On reports. Where a test waits before its first tap, it relies on
 * work that the kitchen begins by itself.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class ParisTests : LevelTest
{
    const int bistro = 18, cafe = 19, salon = 20, riverboat = 21;

    /// <summary>
    /// The cast fails at run time when T is not the kitchen of the region entered.
    /// </summary>
    static T Of<T>() where T : Kitchen => (T)Kitchen;

    [Test]
    public void AShellGoesOntoTheGrillOnlyWithItsScallops()
    {
        const string shell = "scallopContainerObjList", grill = "grillContainerObjList";
        using var run = EnterKitchen(bistro);
        var cook = new Cook(run);
        run.Until(() => !Of<FlavorGameLogicManager>().mushroomContainnerCtrl.IsEmpty(), 10);
        // The shell already holds food 4 but lacks the scallops from slot 3, so tapping it does
        // not send it to the grill.
        cook.Tap("mushroomContainnerCtrl", shell);
        Assert.That((On(shell), On(grill)), Is.EqualTo(("4", "")));

        cook.Tap("IngredientSlots#3", shell);
        Assert.That((On(shell), On(grill)), Is.EqualTo(("", "3 4")));

        run.Until(Of<FlavorGameLogicManager>().scallopMachineCtr[0].IsBurned, 40);
        // A single tap leaves burnt scallops where they are; the double tap clears the grill and
        // lets it take a new shell.
        cook.Tap(grill);
        Assert.That(On(grill), Is.EqualTo("3 4"));
        cook.TapTwice(Kitchen.Target(grill)!);
        Assert.That((On(grill), Of<FlavorGameLogicManager>().scallopMachineCtr[0].CouldAddSlot()), Is.EqualTo(("", true)));
    }

    [Test]
    public void AnEggGoesIntoTheNextPancakeOnly()
    {
        using var run = EnterKitchen(cafe);
        // Slot 1 is tapped twice before any pancake is poured, yet only one egg waits: the first
        // pan gets 1 2 and the second just 1.
        new Cook(run).Tap("IngredientSlots#1", "IngredientSlots#1");
        run.Seconds(0.3);
        new Cook(run).Tap("pancakesCtr", "pancakesCtr");
        Assert.That((On("1.pans#1"), On("1.pans#2")), Is.EqualTo(("1 2", "1")));
    }

    [Test]
    public void AMacaronBoxKeepsWhatNobodyWants()
    {
        using var run = EnterKitchen(cafe, machines: 3);
        var cook = new Cook(run);
        var box = Of<ParisBreakfastGameLogicManager>().macaronContainerArray[1];
        run.Until(() => Kitchen.LooksReady(Kitchen.File.SlotOf(10)!.Value), 10);
        cook.Tap("IngredientSlots#7");
        run.Until(() => On("macaronPad") == "10", 10);
        cook.Tap("macaronPad");
        run.Until(() => Place("6.pans").CouldTakeSlot(), 10);
        cook.Tap("6.pans");
        Assert.That(box.ReadyCount, Is.EqualTo(3));
        // With all demands marked as met, a tap on the box finds no taker and must not use up a
        // macaron.
        Kitchen.CusManager.CurOnSeatCustomer.ForEach(guest => guest.DemandList.ForEach(demand => demand.IsOK = true));
        cook.Tap("macaronContainerArray#2");
        Assert.That(box.ReadyCount, Is.EqualTo(3));
    }

    [Test]
    public void OneTossFillsAllPlatesAndTheNextDuckWaitsForTheBowl()
    {
        using var run = EnterKitchen(salon, machines: 3);
        var salad = Of<FrenchUpscaleGameLogicManager>();
        // No tap comes before this: the first duck is cooked and put into the bowl by the kitchen
        // itself.
        run.Until(salad.duckSaladPot.IsDone, 30);
        Assert.That(salad.duckSaladMaker.IsLoaded);

        new Cook(run).Tap("duckSaladMaker");
        run.Until(salad.duckSaladMaker.IsEmpty, 10);
        Assert.That((On("1.plates#1"), On("1.plates#2"), On("1.plates#3")), Is.EqualTo(("1", "1", "1")));

        // The bowl was emptied by the toss, so this tap can move the next duck into it, and the
        // pot starts again at once.
        new Cook(run).Tap("duckSaladPot");
        Assert.That(salad.duckSaladMaker.IsLoaded && salad.duckSaladPot.IsWorking());
    }

    [Test]
    public void BurntPotatoesMakeRoomForANewBatch()
    {
        using var run = EnterKitchen(riverboat, machines: 2);
        var cook = new Cook(run);
        var stove = Of<SeineGameLogicManager>().potatoMachine;
        run.Until(stove.IsWaitReprocess, 20);
        cook.Tap("potatoBaskets#2");
        run.Until(stove.IsBurned, 40);
        // Throwing away one burnt basket clears the whole batch: the stove works again, and both
        // baskets hold new potatoes.
        cook.TapTwice(Kitchen.Target("potatoBaskets#1")!);
        Assert.That((stove.IsWorking(), On("potatoBaskets#1"), On("potatoBaskets#2")), Is.EqualTo((true, "4", "4")));
    }
}
