/*
 * Tests the special machines of the kitchens 742, 743, 745 and 751, and some of their rules in
 * 702, 704, 705 and 733. Taps go through a Cook, and results are read from the places with On.
 * Where a machine has states that a place does not show, such as portions left or a finished
 * balloon, Part fetches its component and the test asks that. Wishes of guests are overwritten
 * where it matters whether a food is wanted.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>The kitchens of the sweet festivals and of their heirs on the event maps.</summary>
public class SweetEventTests : LevelTest
{
    const int valentine = 742, candyLand = 743, balloonVan = 745, easter = 751;
    const string pump = "balloonPump", balloon = "balloonMachine", bunny = "IngredientSlots#11";
    const string yellow = "IngredientSlots#3", blue = "IngredientSlots#4";

    static T Part<T>(string place) where T : Component => Kitchen.Target(place)!.Get<T>()!;

    /// <summary>
    /// Takes away the wishes of those who sit there now, so that a tap on finished food finds no
    /// taker.
    /// </summary>
    static void Nobody()
    {
        foreach (var guest in Kitchen.CusManager.CurOnSeatCustomer)
            guest.DemandList.ForEach(demand => demand.DemandProductID = 0);
    }

    /// <summary>
    /// The third stroke fills the balloon and it reaches the plate as 12. A fourth bursts it, and
    /// the last tap finds nothing to move.
    /// </summary>
    [TestCase(3, ExpectedResult = "12")]
    [TestCase(4, ExpectedResult = "", TestName = "TooMuchAirBurstsABalloon")]
    public string ThreeStrokesFillABalloon(int strokes)
    {
        using var run = EnterKitchen(easter);
        var cook = new Cook(run);
        cook.Tap(bunny);
        for (var stroke = 0; stroke < strokes; stroke++)
        {
            cook.Tap(pump);
            // Each stroke gets time to end before the next one.
            run.Seconds(0.6);
        }
        cook.Tap(balloon);
        return On("3.plates");
    }

    [Test]
    public void TwoColoursMakePaintForThreeEggs()
    {
        using var run = EnterKitchen(easter);
        var (cook, glass) = (new Cook(run), Part<EasterPourPaintMachine>("pourPaintMachineArray"));
        cook.Tap("IngredientSlots#1", blue);
        run.Seconds(0.5);
        // Blue is in the glass as 4. It takes neither a second 4 nor a 2, only the 3 that makes up
        // the pair.
        Assert.That((glass.IsCanAddSlotById(4), glass.IsCanAddSlotById(2), glass.IsCanAddSlotById(3)), Is.EqualTo((false, false, true)), "it waits for its other colour");
        cook.Tap(yellow);
        run.Seconds(8);
        // The glass is tapped twice on purpose: the first tap paints the egg, the second must not
        // use up more paint.
        cook.Tap("1.pans", "pourPaintMachineArray", "pourPaintMachineArray");
        Assert.That(On("1.plates"), Is.EqualTo("1 3 4 17"));
        // Three portions less the one on the egg leave 2.
        Assert.That((glass.Paint!.Count, glass.IsCanAddSlotById(4)), Is.EqualTo((2, false)), "a painted egg takes no more, and the glass no colour before it is empty");
    }

    [TestCase(705), TestCase(candyLand)]
    public void ASweetThatNobodyWantsStaysInItsBowlAndIsNotUsed(int region)
    {
        const int bonbon = 9;
        using var run = EnterKitchen(region, before: LoadTables);
        // Counting starts before the sweets are made, so a count at the making or at the vain tap
        // would show.
        var used = CountUsed(CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(region, bonbon));
        var (cook, bowl) = (new Cook(run), Part<CandyLandCandyContainerCtrl>("candyContainerCtrl"));
        cook.Tap("candyMachines");
        run.Until(bowl.IsFull, 10);
        Nobody();
        cook.Tap("candyContainerCtrl");
        // The full bowl still has its 3 sweets, none lies ready to serve and none is counted as
        // used.
        Assert.That((bowl.currentCount, Place("candyContainerCtrl").IsEmpty(), used.Counts), Is.EqualTo((3, true, 0)));
        cook.ServeAll([Menu(region).Find(dish => KitchenFile.FoodsOf(dish) is [bonbon])]);
        // One served sweet lowers the bowl from 3 to 2 and raises the count from 0 to 1.
        Assert.That((bowl.currentCount, used.Counts), Is.EqualTo((2, 1)));
    }

    // By an achievement for it.
    static PlayerRuntimeData.AchievementData CountUsed(int food)
    {
        var (id, progress) = (1, new PlayerRuntimeData.AchievementData(0, 0));
        // 99 is far more than the test uses, so the achievement is not completed on the way.
        CDManager.Data<AchievementInfoTable>().AchievementInfos[id] = new() { completeCondition = [new() { type = (int)EAchievementEventType.EAET_UsedIngredients, condition = food, num = 99 }] };
        // The same progress object is stored here and returned, so the caller sees what the game
        // counts. Other running achievements are replaced.
        PlayerRuntimeData.Runnings = new() { [id] = new(id) { Data = [progress] } };
        return progress;
    }

    [Test]
    public void WhicheverCupIsTappedTheMiddleOneIsServed()
    {
        using var run = EnterKitchen(candyLand, 3);
        var (cook, machine) = (new Cook(run), Part<CandyLandIceCreamMachineCtrl>("iceCreamMachineCtrl"));
        run.Until(machine.IsDone, 10);
        // One tap on the finished machine hands out the ice for the cups.
        cook.Tap("iceCreamMachineCtrl");
        run.Seconds(2);
        var ice = Menu(candyLand).Find(dish => KitchenFile.FoodsOf(dish) is [16]);
        run.Until(() => Guests.CurOnSeatCustomer.Exists(guest => guest.IsShowMenuOver), 30);
        // With the same wish for everybody it is not the guests who decide which cup goes.
        Guests.CurOnSeatCustomer.ForEach(guest => guest.DemandList.ForEach(demand => demand.DemandProductID = ice));
        cook.Tap("4.cups#3");
        // Cup 3 was tapped, yet cup 2 is the one that is empty.
        Assert.That((On("4.cups#1"), On("4.cups#2"), On("4.cups#3")), Is.EqualTo(("16", "", "16")));
    }

    [TestCase(702), TestCase(704), TestCase(705), TestCase(733)]
    public void EveryDishIsMadeAlsoWhileAllCooksAtOnce(int region)
    {
        using var run = EnterKitchen(region, 2);
        PropManager.IsUseCutDownCookTime = true;
        // There is no assertion here, so a dish that cannot be made has to fail inside ServeAll.
        new Cook(run).ServeAll(Menu(region));
    }

    [Test]
    public void ColourComesOnlyAfterAShape()
    {
        using var run = EnterKitchen(candyLand);
        var cook = new Cook(run);
        const string heart = "IngredientSlots#1", bear = "IngredientSlots#3", lemon = "IngredientSlots#6";
        cook.Tap(lemon);
        run.Seconds(6);
        // The lemon came before any shape, so even six seconds later nothing has been spun.
        Assert.That(On("CottonCandyMachineCtrl"), Is.Empty);
        // The bear replaces the heart, and the lemon starts the machine. The second heart comes
        // too late, which leaves "3 6".
        cook.Tap(heart, bear, lemon, heart);
        run.Seconds(6);
        Assert.That(On("CottonCandyMachineCtrl"), Is.EqualTo("3 6"), "the shape that was chosen last, and none while it spins");
    }

    /// <summary>
    /// With one plate the first machine takes it and the second gets none, hence only 12. With two
    /// plates each machine fills its own.
    /// </summary>
    [TestCase(1, ExpectedResult = "12")]
    [TestCase(2, ExpectedResult = "12 13")]
    public string ASundaeMachineKeepsAPlateForItself(int plates)
    {
        using var run = EnterKitchen(valentine, plates);
        new Cook(run).Tap("IngredientSlots#12", "IngredientSlots#13");
        run.Seconds(6);
        // Joined in the order of the plates, so the result also tells which plate got which food.
        return string.Join(' ', Enumerable.Range(1, plates).Select(plate => On($"3.plates#{plate}")));
    }

    [Test]
    public void ABowlIsKeptWhileItsIceIsMade()
    {
        using var run = EnterKitchen(balloonVan, 2);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#9");
        // A double tap while the ice is being made must not clear the bowl.
        cook.TapTwice(Kitchen.Target("2.plates")!);
        cook.Tap("IngredientSlots#8");
        run.Seconds(3);
        // Both bowls end up filled, each with its own ice, so the second order did not go into the
        // kept bowl.
        Assert.That((On("2.plates#1"), On("2.plates#2")), Is.EqualTo(("8 10", "8 9")));
    }

    [Test]
    public void ABalloonThatNobodyTakesBursts()
    {
        using var run = EnterKitchen(balloonVan, 1);
        var (cook, tank) = (new Cook(run), Part<BalloonMachineCtr>("balloonMachineCtr"));
        cook.Tap("IngredientSlots#1");
        run.Until(tank.CheckIsWorkDone, 10);
        // No tap comes in between, so the tank can only become free by losing its balloon.
        run.Until(tank.CheckIsFree, 30);
        // Nothing lies on the plates either, so the balloon was not just moved there.
        Assert.That(Kitchen.SeenIn(new(Kitchen.File.Row("commonMultiplePlateManagers")!, 0)), Is.Empty);
    }

    [Test]
    public void ABalloonTakenAtTheLastMomentLeavesTheNextOneItsWholeTime()
    {
        using var run = EnterKitchen(balloonVan, 1);
        var (tank, machines) = (Part<BalloonMachineCtr>("balloonMachineCtr"), CDManager.Data<MachineInfoTable>());
        // The time a finished balloon lasts is read from the machine table, for the tank's device
        // in this kitchen.
        var life = machines.GetDeviceOvercookTime(machines.GetPlayerCurrentDeviceTableIDFormGameID(balloonVan, tank.deviceId));
        Blow();
        // If a balloon lasts 10 seconds, the first is taken at 9.7 and the second is looked at
        // after 9.5. Had the old clock run on, the second would burst after 0.3 seconds.
        run.Seconds(life - 0.3);
        new Cook(run).Tap("balloonMachineCtr");
        Assert.That(tank.CheckIsFree());
        Blow();
        run.Seconds(life - 0.5);
        Assert.That(tank.CheckIsWorkDone());

        // Returns when the balloon is done, so the waits after it count from the start of the
        // balloon's life.
        void Blow()
        {
            new Cook(run).Tap("IngredientSlots#1");
            run.Until(tank.CheckIsWorkDone, 10);
        }
    }
}
