/*
 * Checks the special machines of four Bangkok kitchens: coals that want a turn, a crab that runs,
 * a griddle with a switch, a soup pot that is fanned and noodle pots. A test enters a kitchen by
 * its region number, taps places through Cook and lets time pass with run.Seconds or run.Until,
 * whose number is the longest wait in seconds. Kitchen is the one just entered, so casts and
 * lookups belong after EnterKitchen. On lists the foods of a place in ascending order, parted by
 * spaces, and gives an empty string for a bare one.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class BangkokTests : LevelTest
{
    const int satay = 30, riverside = 31, rooftop = 32, noodleHouse = 33;

    [Test]
    public void ASkewerLeavesTheCoalsOnlyWhenBothSidesAreDone()
    {
        using var run = EnterKitchen(satay);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#4");
        run.Until(() => Place("2.pans").ProductNeedChangeSide, 30);
        // The first tap turns the skewer and the second tries to take it off at once. The empty
        // plate shows that a half-done skewer stays put.
        cook.Tap("2.pans", "2.pans");
        Assert.That(((SatayKitchen)Kitchen).BBQPlateArray[0].IsEmpty());
        run.Until(() => !Place("2.pans").Working, 30);
        // The skewer travels in two steps, from the coals to the barbecue plate and from there to
        // the serving plate. Names count from 1 and arrays from 0, so BBQPlateArray#1 is
        // BBQPlateArray[0].
        cook.Tap("2.pans", "BBQPlateArray#1");
        Assert.That(On("2.plates"), Is.EqualTo("4"));
    }

    // Riverside

    static ChaoprayaCasseroleCtrl PotWithALivelyCrab(Headless run)
    {
        var pot = Kitchen.Target("1.pans")!.Get<ChaoprayaCasseroleCtrl>()!;
        // Returns at the moment the crab starts to run, so the seconds of a test case count from
        // there and not from the opening of the kitchen.
        run.Until(pot.CheckRun, 30);
        return pot;
    }

    /// <summary>
    /// A tap 1 second into the run keeps food 1 in the pot; after 2.2 seconds the pot is empty. In
    /// both cases the running is over.
    /// </summary>
    [TestCase(1, "1")]
    [TestCase(2.2, "")]
    public void ACrabIsCaughtInTimeOrGone(double seconds, string caught)
    {
        using var run = EnterKitchen(riverside);
        var pot = PotWithALivelyCrab(run);
        run.Seconds(seconds);
        new Cook(run).Tap("1.pans");
        Assert.That((On("1.pans"), pot.isRuning), Is.EqualTo((caught, false)));
    }

    [Test]
    public void PancakesBakeOnlyWhileTheGriddleIsHot()
    {
        using var run = EnterKitchen(riverside);
        var (cook, pancake) = (new Cook(run), ((ChaoprayaGameLogicManager)Kitchen).pancakePlateArray[0]);
        cook.Tap("IngredientSlots#10");
        // The griddle starts cold, so even 30 seconds leave the pancake merely working.
        run.Seconds(30);
        Assert.That(pancake.machineState, Is.EqualTo(ChaoprayaPancakePlate.EMachineState.EMS_Working));
        cook.Tap("pancakeMachineCom");
        run.Until(pancake.IsDone, 10);
        // Switches the heat off again. The next 30 seconds must not burn the finished pancake,
        // which is why it can still be topped.
        cook.Tap("pancakeMachineCom");
        run.Seconds(30);
        // Four taps add only 11 and 12 to pancake 10: one tap on slot 12 and the one on slot 13
        // come to nothing.
        cook.Tap("IngredientSlots#12", "IngredientSlots#11", "IngredientSlots#12", "IngredientSlots#13");
        Assert.That((pancake.IsDone(), On("3.plates")), Is.EqualTo((true, "10 11 12")));
        // Burning needs heat as well, so the griddle goes on once more before the wait. The double
        // tap then throws the pancake away and resets the machine.
        cook.Tap("pancakeMachineCom");
        run.Until(pancake.IsBurned, 30);
        cook.TapTwice(Kitchen.Target("3.plates")!);
        Assert.That((On("3.plates"), pancake.machineState), Is.EqualTo(("", ChaoprayaPancakePlate.EMachineState.EMS_None)));
    }

    // Rooftop

    static BangkokSunsetTomYumMachine FirePot => Kitchen.Target("3.pans")!.Get<BangkokSunsetTomYumMachine>()!;

    [TestCase(false)]
    [TestCase(true)]
    public void AFanSpeedsUpTheHalfThatCooks(bool fanned)
    {
        using var run = EnterKitchen(rooftop, machines: 1);
        var cook = new Cook(run);
        var began = Clock.Now;
        cook.Tap("IngredientSlots#10");
        // Two taps on the pot fan the fire. With a workTime of 10, the fanned half must end in
        // under 8 seconds and the other between 9.9 and 10.1.
        if (fanned)
            cook.Tap("3.pans", "3.pans");
        run.Until(FirePot.IsNeedChangeSide, 30);
        Assert.That(Clock.Now - began, fanned ? Is.LessThan(FirePot.workTime * 0.8) : Is.EqualTo(FirePot.workTime).Within(0.1));
    }

    [Test]
    public void ASoupWaitsForItsPairAndBurnsAsOneDish()
    {
        using var run = EnterKitchen(rooftop);
        var cook = new Cook(run);
        // Slot numbers are not food numbers here: slot 10 puts in food 12, slot 6 food 8 and slot
        // 8 food 10.
        cook.Tap("IngredientSlots#6", "IngredientSlots#10");
        run.Until(FirePot.IsNeedChangeSide, 30);
        // Slots 7 and 9 do not go with food 8, so they leave no trace and the soup keeps waiting.
        // Only slot 8 completes the pair and starts the second half.
        cook.Tap("IngredientSlots#6", "IngredientSlots#7", "IngredientSlots#9");
        Assert.That((On("3.pans"), FirePot.IsNeedChangeSide()), Is.EqualTo(("8 12", true)));
        cook.Tap("IngredientSlots#8");
        run.Until(FirePot.IsBurned, 60);
        // Three foods burn in the pot but count as one dish.
        Assert.That(PlayerLevelData.CurBurnedCount, Is.EqualTo(1));
        cook.TapTwice(Kitchen.Target("3.pans")!);
        cook.Tap("IngredientSlots#10");
        Assert.That((On("3.pans"), FirePot.IsWorking()), Is.EqualTo(("12", true)));
    }

    [Test]
    public void TheBoosterThatServesWaitsForASoup()
    {
        using var run = EnterKitchen(rooftop);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#10");
        run.Until(FirePot.IsNeedChangeSide, 30);
        const int prawnSoup = 6093202;
        // Ninety-nine equal orders make sure that whoever sits down wants the prawn soup.
        GameModeBase.LevelController!.Orders = [.. Enumerable.Repeat<List<int>>([prawnSoup], 99)];
        // Both conditions matter: a guest must have finished showing the menu and the kitchen must
        // be able to serve the dish. Otherwise the booster could leave the soup for want of a
        // buyer, and the first check would prove nothing.
        run.Until(() => Guests.CurOnSeatCustomer.Exists(guest => guest.IsShowMenuOver) && Kitchen.CheckCanServeToCustomer(prawnSoup), 60);
        cook.Tap("IngredientSlots#6", "IngredientSlots#8");
        Kitchen.AutoServer();
        Assert.That(On("3.pans"), Is.EqualTo("8 10 12"));
        run.Until(FirePot.IsDone, 30);
        Kitchen.AutoServer();
        Assert.That(On("3.pans"), Is.Empty);
    }

    // Noodle house

    [Test]
    public void WhatThePotHoldsDecidesTheNoodles()
    {
        using var run = EnterKitchen(noodleHouse);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#3", "IngredientSlots#1", "IngredientSlots#2", "IngredientSlots#3", "IngredientSlots#3");
        run.Until(() => !Place("1.pans#1").Working && !Place("1.pans#2").Working, 30);
        // Pot 1 is tried on an empty bowl first and refused. Once pot 2 has filled the bowl, the
        // same tap is accepted and brings the foods to 1 2 3 15.
        cook.Tap("1.pans#1");
        Assert.That(On("1.plates"), Is.Empty, "crisp noodles crown a bowl that is filled");
        cook.Tap("1.pans#2", "1.pans#1");
        Assert.That(On("1.plates"), Is.EqualTo("1 2 3 15"));
    }

    [Test]
    public void OilIsPouredAwayAsWaste()
    {
        using var run = EnterKitchen(noodleHouse);
        var (cook, pot) = (new Cook(run), Kitchen.Target("1.pans")!);
        // Double-taps a pot with nothing in it. The final count of 1 covers both double taps, so
        // throwing out nothing must cost nothing.
        cook.TapTwice(pot);
        cook.Tap("IngredientSlots#1");
        cook.TapTwice(pot);
        Assert.That((PlayerLevelData.CurAbandonCount, pot.Get<KhaoSoiMachineManager>()!.IsEmpty(), On("1.pans")), Is.EqualTo((1, true, "")));
    }
}
