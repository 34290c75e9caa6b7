/*
 * Exercises the sterlet house, pilaf house, Red Square and stove house, where dishes pass through
 * several stages and a batch may burn as a whole. Tests tap in right and wrong order, move time
 * on, and read both the foods in a place and the fields of the special machines. Those machines
 * are reached by casting Kitchen to the class of the region, so the matching region must have been
 * entered first. Burned and abandoned counts come from PlayerLevelData.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class MoscowTests : LevelTest
{
    const int sterletHouse = 38, pilafHouse = 39, redSquare = 40, stoveHouse = 41;

    // Sterlet house

    [Test]
    public void MeatSetsInBrothForEveryPlate()
    {
        using var run = EnterKitchen(sterletHouse, machines: 3);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#6", "freezerManager");
        Assert.That(On("2.pans"), Is.Empty, "broth needs meat");
        cook.Tap("IngredientSlots#5", "IngredientSlots#6", "freezerManager");
        Assert.That(On("2.pans"), Is.Empty, "the ladle is still pouring");
        // Pouring needs this second. The same tap on the freezer was refused just before it and is
        // accepted afterwards.
        run.Seconds(1);
        cook.Tap("freezerManager");
        run.Until(() => !Place("2.pans").Working, 30);
        cook.Tap("2.pans");
        // Plates 1 and 3 are both filled and the pan is empty, so one pan serves the whole row
        // with a single tap.
        Assert.That((On("2.plates#1"), On("2.plates#3"), On("2.pans")), Is.EqualTo(("5 6", "5 6", "")));
    }

    [Test]
    public void DumplingsAreCutThenBoiledAndBurnAsOneBatch()
    {
        using var run = EnterKitchen(sterletHouse);
        var (cook, machine) = (new Cook(run), Kitchen.Target("4.pans")!.Get<PelmeniMachineManager>()!);
        cook.Tap("IngredientSlots#7");
        // Cutting ends between 1.3 and 1.9 seconds after the tap: the pan is still empty at the
        // first check and holds food 7 at the second.
        run.Seconds(1.3);
        Assert.That((machine.machineState, On("4.pans")), Is.EqualTo((PelmeniMachineManager.EMachineState.EMS_Start, "")));
        run.Seconds(0.6);
        Assert.That(On("4.pans"), Is.EqualTo("7"));
        run.Until(() => machine.IsBurned, 40);
        Assert.That(PlayerLevelData.CurBurnedCount, Is.EqualTo(1));
        cook.Tap("4.pans", "IngredientSlots#7");
        // Joining the two texts checks both at once: an empty plate adds nothing, so only the name
        // of the state remains.
        Assert.That(On("4.plates") + machine.machineState, Is.EqualTo("EMS_Burned"));
        cook.TapTwice(machine.Object);
        Assert.That((machine.IsIdle, machine.HavePelmeni, PlayerLevelData.CurAbandonCount), Is.EqualTo((true, false, 1)));
    }

    // Pilaf house

    [Test]
    public void PilafNeedsAPortionThenRiceThenAPlate()
    {
        using var run = EnterKitchen(pilafHouse, machines: 3);
        var (cook, kitchen) = (new Cook(run), (PilafGameLogicManager)Kitchen);
        // Slot 1 is tapped while no portion is in the stew machine, so the rice is refused. Slot 2
        // starts the pan that later yields the portions.
        cook.Tap("IngredientSlots#1", "IngredientSlots#2");
        Assert.That(kitchen.stewMachine.IsEmpty, "rice alone");
        run.Until(() => !Place("1.pans").Working, 30);
        cook.Tap("1.pans");
        Assert.That((kitchen.carrotContainer.halfDishCount, kitchen.beefContainer.halfDishCount), Is.EqualTo((3, 0)));
        // The second tap on the portion takes nothing more: 3 portions become 2, not 1. The rice
        // then sets the machine to work.
        cook.Tap("halfDishes#1", "halfDishes#1", "IngredientSlots#1");
        Assert.That((kitchen.carrotContainer.halfDishCount, kitchen.stewMachine.IsWorking), Is.EqualTo((2, true)));
        run.Until(kitchen.stewMachine.CouldTakeSlot, 30);
        cook.Tap("stewMachine");
        Assert.That((On("1.plates"), kitchen.stewMachine.IsEmpty), Is.EqualTo(("1 2", true)));
    }

    [Test]
    public void ALoafIsCutATrayAtATime()
    {
        using var run = EnterKitchen(pilafHouse, machines: 2);
        var (cook, bread) = (new Cook(run), ((PilafGameLogicManager)Kitchen).blackRyebaMachine);
        cook.Tap("blackRyebaMachine", "blackRyebaMachine");
        Assert.That((bread.IsWorking, bread.RyebaCount), Is.EqualTo((true, 0)));
        run.Until(() => !bread.IsWorking, 30);
        // The loaf is cut until the second tray is filled and none is left, and the last tap
        // starts the next loaf. What a tap does depends on the state of the machine.
        cook.Tap("blackRyebaMachine", "blackRyebaMachine", "blackRyebaMachine");
        Assert.That((On("3.plates#2"), bread.RyebaCount, bread.IsWorking), Is.EqualTo(("9", 0, true)));
    }

    // Red Square

    [Test]
    public void ATubRunsEmptyAndFillsAgain()
    {
        using var run = EnterKitchen(redSquare, machines: 1);
        var (cook, tub) = (new Cook(run), ((RedSquareGameLogicManager)Kitchen).VanillaIceCream);
        for (var left = tub.MaxCount - 1; left >= 0; left--)
        {
            cook.Tap("VanillaIceCream");
            Assert.That((On("3.plates"), tub.RemainCount), Is.EqualTo(("7", left)));
            // Clears the plate, so that the next tap on the tub has somewhere to put its portion.
            cook.TapTwice(Kitchen.Target("3.plates")!);
        }
        run.Until(() => tub.RemainCount == tub.MaxCount, 30);
    }

    // The Russian stove

    static WoodStove Stove => ((LunchKitchen)Kitchen).stoveMachine;

    [Test]
    public void FishGrillsAsTheFireBurnsAndBurnsAsOneBatch()
    {
        using var run = EnterKitchen(stoveHouse, machines: 3);
        var cook = new Cook(run);
        // Setting the working time to its maximum puts the fire out. The short wait lets the stove
        // take notice before the fish goes in.
        Stove.curWorkingTime = Stove.maxWorkingTime;
        run.Seconds(0.5);
        cook.Tap("IngredientSlots#1");
        run.Seconds(30);
        Assert.That((Stove.fishCount, Stove.machineState, Stove.coolObj.Shown), Is.EqualTo((3, WoodStove.EMachineState.EMS_Working, true)), "no fire");
        cook.Tap("WoodTrans");
        run.Until(Stove.CanGetFish, 10);
        // The fire is put out again once the fish is done, so the 30 seconds that follow must not
        // burn it.
        Stove.curWorkingTime = Stove.maxWorkingTime;
        run.Seconds(30);
        Assert.That(Stove.CanGetFish(), "nothing burns without a fire");
        cook.Tap("WoodTrans");
        run.Until(() => Stove.machineState == WoodStove.EMachineState.EMS_Burned, 18);
        // A double tap on one pan clears all three fish. The burned and abandoned counts rise by 1
        // each, not by 3.
        cook.TapTwice(Kitchen.Target("1.pans#2")!);
        Assert.That((Stove.fishCount, Stove.machineState, PlayerLevelData.CurBurnedCount, PlayerLevelData.CurAbandonCount), Is.EqualTo((0, WoodStove.EMachineState.EMS_Idle, 1, 1)));
    }

    [Test]
    public void ApplesAreStuffedInTheirOrder()
    {
        using var run = EnterKitchen(stoveHouse, machines: 3);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#6", "IngredientSlots#7");
        Assert.That(On("AppleContainList#3"), Is.EqualTo("8"), "the knife is still at work");
        run.Seconds(0.6);
        // Slot 8 comes before slot 7 here and is refused, and the unfinished apple does not leave
        // for the pan. Only the last two taps add 9 and then 10.
        cook.Tap("IngredientSlots#8", "AppleContainList", "IngredientSlots#7", "IngredientSlots#8");
        Assert.That((On("AppleContainList#3"), On("3.pans")), Is.EqualTo(("8 9 10", "")));
        cook.Tap("AppleContainList");
        // The pan reports only food 8, yet the plate later receives 8 9 10: the stuffing is kept
        // with the apple while it bakes.
        Assert.That((On("AppleContainList#3"), On("3.pans")), Is.EqualTo(("", "8")));
        run.Until(() => !Place("3.pans").Working, 30);
        cook.Tap("3.pans");
        Assert.That(On("3.plates#3"), Is.EqualTo("8 9 10"));
    }
}
