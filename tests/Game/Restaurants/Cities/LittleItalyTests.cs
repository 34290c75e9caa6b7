/*
 * Plays region 59 headlessly and checks a board worked by rubbing, custard moving from pot to
 * well, and a pizza built up in a fixed order. Tests act through Cook or raw touch events, let
 * simulated time pass with the run, then read the state. Kitchen stands for the kitchen that is
 * open, so it is read after EnterKitchen.
 */
using System.Numerics;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;

namespace Tobrellan.Tests.Game.Restaurants;

public class LittleItalyTests : LevelTest
{
    const int region = 59;

    static MeatFlaser Board => Kitchen.Target("MyMeatFlaser")!.Get<MeatFlaser>()!;

    /// <summary>
    /// Pushes the event before advancing the run, so the board spends the whole time with the
    /// pointer in its new state.
    /// </summary>
    static void Touch(Headless run, InputKind kind, Vector2 point, double seconds)
    {
        Input.Push(new InputEvent(kind) { Point = point });
        run.Seconds(seconds);
    }

    [Test]
    public void EachStrokeNeedsAMovementOfTheHeldPointer()
    {
        using var run = EnterKitchen(region, machines: 3);
        run.Until(() => Board.CanFlaser, 10, "ground meat");
        var point = Cook.PointOf(Board.Object);
        var aside = new Vector2(3, 0);
        Touch(run, InputKind.TouchDown, point, 2);
        Assert.That(Board.gestureCount, Is.Zero, "held still");
        Touch(run, InputKind.TouchMove, point + aside, 2);
        Assert.That(Board.gestureCount, Is.EqualTo(1), "one movement");
        Touch(run, InputKind.TouchUp, point + aside, 1);
        Touch(run, InputKind.TouchMove, point, 1);
        Assert.That(Board.gestureCount, Is.EqualTo(1), "moved without the button");
        // A finished rub resets the counter while setting canServe, so a count of 0 alone does not
        // tell a finished board from an untouched one.
        Cook.Rub(run, point, 1.5f);
        Assert.That((Board.canServe, Board.gestureCount), Is.EqualTo((true, 0)));

        var cook = new Cook(run);
        cook.Tap("MyMeatFlaser");
        Assert.That(Enumerable.Range(1, 3).Select(pan => Cook.On($"MeatPots#{pan}")), Is.All.EqualTo("2"));
        Assert.That((Cook.Place("MeatPots#1").Working, Board.CanFlaser, Board.canServe), Is.EqualTo((true, false, false)));
        run.Until(() => Board.CanFlaser, 10, "the next meat");
        // The pans still hold the first batch, so the tap after this rub must leave both flags
        // true.
        Cook.Rub(run, point, 2);
        cook.Tap("MyMeatFlaser");
        Assert.That((Board.CanFlaser, Board.canServe), Is.EqualTo((true, true)), "no pan is free");
    }

    [Test]
    public void CustardFreezesInItsWell()
    {
        using var run = EnterKitchen(region);
        var cook = new Cook(run);
        cook.Tap("MilkPot");
        run.Until(() => Kitchen.PortionsIn(new Spot(Kitchen.File.Row("MilkPot")!, 0)).Now > 0, 30, "custard");
        cook.Tap("MilkPot");
        Assert.That((Cook.On("3.pans"), Cook.Place("3.pans").Working), Is.EqualTo(("9", true)));
    }

    [Test]
    public void APizzaIsLaidOutInOrderAndWaitsInItsOvenForAGuest()
    {
        using var run = EnterKitchen(region);
        var cook = new Cook(run);
        var board = Kitchen.Target("PizzaPlates")!.Get<PizzaPlatItem>()!;
        cook.Tap("IngredientSlots#3");
        Assert.That(board.SlotList, Is.Empty, "ham on bare dough");
        cook.Tap("IngredientSlots#2");
        run.Seconds(1);
        // The repeated ingredient adds nothing, and the unfinished pizza stays on the board: the
        // count is still 1.
        cook.Tap("IngredientSlots#2", "PizzaPlates");
        Assert.That((board.SlotList.Count, Cook.On("2.plates")), Is.EqualTo((1, "")), "half a pizza");
        cook.Tap("IngredientSlots#3");
        run.Seconds(1);
        cook.Tap("PizzaPlates");
        Assert.That((board.SlotList.Count, Cook.On("2.plates")), Is.EqualTo((0, "6 7 8")));
        run.Until(() => !Cook.Place("2.plates").Working, 20);
        // With all demands of the seated guests marked as met, nobody wants the pizza, and the tap
        // must leave it in the oven.
        Kitchen.CusManager.CurOnSeatCustomer.ForEach(guest => guest.DemandList.ForEach(demand => demand.IsOK = true));
        cook.Tap("2.plates");
        Assert.That(Cook.On("2.plates"), Is.EqualTo("6 7 8"));
    }
}
