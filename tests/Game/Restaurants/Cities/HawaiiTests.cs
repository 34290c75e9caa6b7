/*
 * Checks Hawaiian kitchens whose supplies need care before they can be used: a parcel to open,
 * pots to scrub, a chest to keep cold and ice to crush. A test enters its kitchen, taps through
 * Cook and waits until a machine reports the state it needs. Casts to a kitchen's class fit only
 * the region entered, and Kitchen changes with each entry. A name without a number, as in
 * 1.plates, means the first place of the row.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

public class HawaiiTests : LevelTest
{
    const int luau = 22, pier = 23, reef = 24, beach = 25;

    /// <summary>
    /// Looked up afresh at each use, so it follows the kitchen just entered; the cast holds only in
    /// the reef region.
    /// </summary>
    static FreezerMachine Chest => ((HeartOfTheSeaGameLogicManager)Kitchen).freezerMachine;

    [Test]
    public void HaupiaIsTakenOnlyFromAnOpenParcelAndTheLastPieceBringsANewOne()
    {
        using var run = EnterKitchen(luau, machines: 2);
        var garden = (BoliviaGameLogicManager)Kitchen;
        var cook = new Cook(run);
        Assert.That(garden.haupiaPlateCtrl.ReadyCount, Is.EqualTo(2));
        // Three taps go into opening the parcel, with a short wait for each. The machine must
        // still be idle afterwards, which shows that no opening tap takes a piece as well.
        for (var step = 0; step < 3; step++)
        {
            cook.Tap("haupiaPlateCtrl");
            run.Seconds(0.2);
        }
        Assert.That((garden.haupiaPackage.IsOpened(), garden.haupiaMachine.IsIdle()), Is.EqualTo((true, true)));
        // Takes, cooks and plates one piece before touching the next. Two pieces use up the parcel
        // and fill both plates.
        for (var piece = 0; piece < 2; piece++)
        {
            cook.Tap("haupiaPlateCtrl");
            run.Until(garden.haupiaMachine.IsDone, 10);
            cook.Tap("haupiaMachine");
        }
        Assert.That((On("1.plates#1"), On("1.plates#2")), Is.EqualTo(("1", "1")));
        // Once the last piece is gone a new parcel arrives by itself, with 2 pieces and an openNum
        // of 0, so it has to be opened from the start.
        run.Until(() => !garden.haupiaPlateCtrl.IsEmpty(), 10);
        Assert.That((garden.haupiaPlateCtrl.ReadyCount, garden.haupiaPackage.openNum), Is.EqualTo((2, 0)));
    }

    [Test]
    public void APotFriesOnceBeforeItMustBeScrubbed()
    {
        using var run = EnterKitchen(pier, machines: 2);
        var cook = new Cook(run);
        foreach (var pot in (string[])["2.pans#1", "2.pans#2"])
        {
            cook.Tap("IngredientSlots#6");
            Assert.That(On(pot), Is.EqualTo("6"));
            run.Until(() => !Place(pot).Working, 10);
            // Slot 5 lays the base on the plate, and the tap on the pot adds food 6 to it.
            cook.Tap("IngredientSlots#5", pot);
        }
        // Both pots are empty but stained, so the third helping goes into neither.
        cook.Tap("IngredientSlots#6");
        Assert.That((On("2.plates#1"), On("2.plates#2"), On("2.pans#1"), On("2.pans#2")), Is.EqualTo(("5 6", "5 6", "", "")));

        var brushes = ((HarbourGameLogicManager)Kitchen).potBushList;
        cook.Tap("StoveList");   // scrubs the first that wants it
        // The stains count as gone as soon as the scrubbing starts, so a clean pot is not yet a
        // free one; the test waits for the brush to be idle before it fries again.
        Assert.That((brushes[0].IsWorking(), brushes[0].IsHaveStains(), brushes[1].IsHaveStains()), Is.EqualTo((true, false, true)));
        run.Until(brushes[0].IsIdle, 10);
        cook.Tap("IngredientSlots#6");
        Assert.That((On("2.pans#1"), On("2.pans#2")), Is.EqualTo(("6", "")));
    }

    [Test]
    public void FishIsTakenOnlyWhileItIsCold()
    {
        using var run = EnterKitchen(reef, machines: 2);
        var cook = new Cook(run);
        run.Until(() => !Place("1.pans").Working, 10);
        // Taps the fish while the chest is still freezing. The plate shows 1 2 without food 3, so
        // the fish was refused.
        cook.Tap("1.pans", "IngredientSlots#2");
        Assert.That((Chest.CheckIsMaking(), On("1.plates")), Is.EqualTo((true, "1 2")), "still freezing");
        run.Until(Chest.CheckCouldUse, 10);
        // The pan refills without a tap, so a second portion is ready for the second plate.
        run.Until(() => !Place("1.pans").Working, 10);
        cook.Tap("1.pans");
        cook.TapTwice(Kitchen.Target("IngredientSlots#2")!);
        Assert.That((On("1.plates"), On("1.plates#2")), Is.EqualTo(("1 2 3", "1 2 3")), "two quick taps take two");

        run.Until(() => Chest.IsRunningLow, 60);
        cook.Tap("iceSlot");
        // Ice added in time puts the chest back to nearly its full working time, less what passed
        // during the tap.
        Assert.That(Chest.curWorkingTime, Is.GreaterThan(Chest.maxWorkingTime - 1), "fresh ice");

        run.Until(() => !Chest.CheckCouldUse(), 60);
        Place("1.plates").DestroyCurrentProduct(false);
        // Read after the plate was cleared, so the difference of 1 below comes from the thrown
        // fish alone.
        var thrown = PlayerLevelData.CurAbandonCount;
        cook.Tap("iceSlot", "IngredientSlots#2");
        Assert.That(Chest.state, Is.EqualTo(FreezerMachine.EMachineState.EMS_WaitMaking), "too late for ice");
        // Once the cold has run out only a double tap helps: it throws the fish away, counted
        // once, and the chest starts freezing anew.
        cook.TapTwice(Kitchen.Target("IngredientSlots#2")!);
        Assert.That((Chest.CheckIsMaking(), PlayerLevelData.CurAbandonCount), Is.EqualTo((true, thrown + 1)));
    }

    /// <summary>
    /// With the lesson open, adding ice leaves guide 2342 unfinished; with it closed, the same
    /// touch marks the guide as finished.
    /// </summary>
    [TestCase(true, false)]
    [TestCase(false, true)]
    public void OnlyWhoAddsIceUnaskedNeedsNoReminder(bool isTold, bool knows)
    {
        using var run = EnterKitchen(reef);
        run.Until(Chest.CheckCouldUse, 10);
        BeginnerGuideManager.SetTutorialOpening(isTold);
        ((HeartOfTheSeaGameLogicManager)Kitchen).DeviceTouch(new() { annexParam = 99 });
        Assert.That(PlayerRuntimeData.IsOptionalBegginerGuideFinished(2342), Is.EqualTo(knows));
    }

    [Test]
    public void DoughGoesIntoTheNextFreeFryer()
    {
        using var run = EnterKitchen(beach, machines: 2);
        // The second piece of dough must pass over the first fryer, which is taken, and land in
        // the second.
        new Cook(run).Tap("2.pans#1", "IngredientSlots#11", "IngredientSlots#11");
        Assert.That((On("2.pans#1"), On("2.pans#2")), Is.EqualTo(("6", "6")));
    }

    [Test]
    public void OneCrushOfIceFillsEveryGlassAndThenTheBlueIsPoured()
    {
        using var run = EnterKitchen(beach, machines: 3);
        new Cook(run).Tap("IngredientSlots#10");
        // Glass 3 is the one waited for. When it holds 12 and 13 and is no longer working, the
        // other two must hold the same, all from one tap.
        run.Until(() => On("4.cups#3") == "12 13" && !Place("4.cups#3").Working, 30);
        Assert.That((On("4.cups#1"), On("4.cups#2")), Is.EqualTo(("12 13", "12 13")));
    }
}
