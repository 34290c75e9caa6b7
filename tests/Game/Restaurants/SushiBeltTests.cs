/*
 * Runs the sushi bar of kitchen 738 and follows dishes from the plate or cup onto the belt and to
 * the guests. Enter waits for four guests and clears their wishes, so nothing is taken until a
 * test names a dish with Want or sets a demand itself. Riding counts the dishes under way, and
 * offerDishCount and CurAbandonCount tell served dishes from wasted ones.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>The sushi bar where dishes ride past the guests.</summary>
public class SushiBeltTests : LevelTest
{
    const int region = 738;
    const string plate = "1.plates", bell = "Bell", cup = "4.cups", salmon = "IngredientSlots#1";

    static UnRotarySushiGameLogicManager Bar => (UnRotarySushiGameLogicManager)Kitchen;

    static int Riding => Bar.OnTheWay.Count();

    /// <summary>
    /// Changes only the guests who sit there now. Dish 0 stands for no wish.
    /// </summary>
    static void Want(int dish) => Guests.CurOnSeatCustomer.ForEach(guest => guest.DemandList.ForEach(demand => demand.DemandProductID = dish));

    static Headless Enter(int machines = 3)
    {
        var run = EnterKitchen(region, machines);
        run.Until(() => Guests.CurOnSeatCustomer.Count(guest => guest.IsShowMenuOver) == 4, 60, "four guests");
        Want(0);
        return run;
    }

    static void MakeSushi(Headless run, Cook cook)
    {
        // Rice that is left from an earlier batch is used up first, so the pan is needed only when
        // none is there.
        if (Kitchen.SeenIn(new(Kitchen.File.Row("riceMultiplePlateManager")!, 0)).Count == 0)
        {
            // A pan that already cooks or holds rice is left alone until it is done.
            if (Place("1.pans").IsEmpty())
                cook.Tap("1.pans");
            run.Until(() => !Place("1.pans").Working, 10);
            // The second tap moves the finished rice out of the pan.
            cook.Tap("1.pans");
        }
        cook.Tap("riceMultiplePlateManager", salmon);
        Assert.That(On(plate), Is.EqualTo("1 2"));
    }

    [Test]
    public void TwoQuickTapsSendOneDish([Values(plate, bell)] string tapped)
    {
        using var run = Enter();
        var cook = new Cook(run);
        MakeSushi(run, cook);
        cook.TapTwice(Kitchen.Target(tapped)!);
        run.Seconds(0.5);
        // The second tap must neither send another dish nor throw one away.
        Assert.That((Riding, On(plate), PlayerLevelData.CurAbandonCount), Is.EqualTo((1, "", 0)));
    }

    [Test]
    public void WhatNobodyWantsComesRoundAgainUntilSomebodyDoes()
    {
        using var run = Enter();
        var cook = new Cook(run);
        MakeSushi(run, cook);
        // Read before the tap, because the plate is empty once the dish rides.
        var dish = Place(plate).GetIngredientGroupID();
        cook.Tap(plate);
        run.Seconds(12);
        // After twelve seconds the dish still rides and nobody has been served.
        Assert.That((Riding, Kitchen.offerDishCount), Is.EqualTo((1, 0)));
        Want(dish);
        run.Until(() => Kitchen.offerDishCount == 1, 12, "a guest who takes it");
        run.Seconds(1);
        Assert.That(Riding, Is.Zero);
    }

    [Test]
    public void TheBeltHoldsNoMoreThanItsCarriersCan()
    {
        using var run = Enter();
        var (cook, most) = (new Cook(run), Bar.containerGroupCtr.containerList.Length);
        // Sends a drink about every half second until each carrier has one. The 120 seconds keep a
        // belt that never fills from hanging the test.
        for (var end = Clock.Now + 120; Riding < most && Clock.Now < end; run.Seconds(0.5))
            cook.Tap(cup);
        run.Until(() => !Place(cup).Working, 10);
        cook.Tap(cup);
        run.Seconds(5);
        // With the belt full the last tap changes nothing, and the drink stays in its cup as "13".
        Assert.That((Riding, On(cup)), Is.EqualTo((most, "13")));

        // Any carrier with a dish on it will do, so the first one is taken.
        var carrier = Array.Find(Bar.containerGroupCtr.containerList, carrier => Bar.containerGroupCtr.HolderOn(carrier) is not null)!;
        cook.TapTwice(carrier);
        Assert.That((Riding, PlayerLevelData.CurAbandonCount), Is.EqualTo((most - 1, 0)), "a double tap takes a dish off the belt, and wastes nothing");
    }

    [Test]
    public void EachPassOffersADishToAllSeatsInTurn()
    {
        using var run = Enter();
        var cook = new Cook(run);
        for (var seat = 0; seat < 4; seat++)
        {
            // Clears what is left from the turn before, so that only the guest on this seat wants
            // the drink.
            Want(0);
            run.Until(() => !Place(cup).Working && !Place(cup).IsEmpty(), 10);
            var guest = Guests.CurOnSeatCustomer.Find(guest => guest.CurSeatIdx == seat)!;
            // A guest may have been served in part, and only an open demand can still be met.
            var demand = guest.DemandList.Find(demand => !demand.IsOK)!;
            demand.DemandProductID = Place(cup).GetIngredientGroupID();
            cook.Tap(cup);
            run.Until(() => demand.IsOK, 8, $"the guest on seat {seat}");
        }
    }

    [Test]
    public void APauseStopsTheBelts()
    {
        using var run = Enter();
        new Cook(run).Tap(cup);
        run.Seconds(1);
        GameInstance.SwitchStatus(EGameStatus.EGSPaused);
        // ToList fixes the positions now. Without it the query would run only at the comparison
        // and find the belts equal to themselves.
        var before = Bar.waitingAeraContainerGroupCtr.Holders.Concat(Bar.containerGroupCtr.Holders).Select(holder => holder.Position).ToList();
        run.Seconds(5);
        Assert.That(Bar.waitingAeraContainerGroupCtr.Holders.Concat(Bar.containerGroupCtr.Holders).Select(holder => holder.Position), Is.EqualTo(before));
    }
}
