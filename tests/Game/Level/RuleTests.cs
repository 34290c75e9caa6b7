using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Tests.Game.Level;

/// <summary>Who is served, when the restaurant closes, and what ends a level.</summary>
public class RuleTests : LevelTest
{
    const int SteakLevel = 10020283;
    const int Steak = 6010203, Corn = 6010204;
    const int MoreChance = 100303;

    static void Order(params int[] dishes) => GameModeBase.LevelController!.Orders = [.. Enumerable.Range(0, 9).Select(_ => dishes.ToList())];

    // The offer to go on would need a player.
    static void DropOffer()
    {
        Assert.That(GameInstance.LevelCurrentStatus, Is.EqualTo(EGameStatus.EGSWaitFinish));
        World.First<GameFailReasonPanel>()?.Object.Destroy();
    }

    [Test]
    public void TheLeastPatientIsServedFirstAndWaitsLongerForTheRest()
    {
        using var run = Enter(SteakLevel);
        Order(Steak, Corn);
        run.Until(() => Guests.CurOnSeatCustomer.Count(guest => guest.IsShowMenuOver) >= 2, 60, "two guests who order");
        var (other, hurried) = (Guests.CurOnSeatCustomer[0], Guests.CurOnSeatCustomer[1]);
        (other.Satisfaction, hurried.Satisfaction) = (other.MaxSatisfaction * 0.5f, hurried.MaxSatisfaction * 0.4f);

        Serve(Steak);
        Assert.That((other.DemandList[0].IsOK, hurried.DemandList[0].IsOK), Is.EqualTo((false, true)));
        Assert.That(hurried.Satisfaction / hurried.MaxSatisfaction, Is.EqualTo(0.4f + (1 / 3f)).Within(0.001f));

        var (gold, likes) = (PlayerLevelData.CurEarnGolds, PlayerLevelData.CurGoodCount);
        other.Satisfaction = other.MaxSatisfaction;
        Serve(Corn);
        var price = CDManager.Data<DishInfoTable>().GetDishPrice(2, Corn);
        Assert.That((PlayerLevelData.CurEarnGolds - gold, PlayerLevelData.CurGoodCount - likes), Is.EqualTo((price, 1)));
        Assert.That(PlayerLevelData.CurTip, Is.GreaterThan(0));
    }

    static void Serve(int dish)
    {
        var plates = new List<DmProductContainer>();
        World.All(plates);
        var plate = plates.Find(place => place.IsProduct && place.IsEmpty())!;
        foreach (var food in CDManager.Data<DishInfoTable>().GetIngredients(dish))
            Kitchen.MakeRestaurantProduct(plate.Object, CDManager.Data<IngredientInfoTable>().GetIngredientSunID(food), false, false, false, false);
        SceneObject? icon = null;
        Kitchen.AfterPassedCustomer(plate, ref icon, false, null, -1, false);
        Assert.That(icon, Is.Not.Null);
    }

    [Test]
    public void TheSignComesOutTwoSecondsBeforeTheEndHoweverLongThePause()
    {
        using var run = Enter(Bakery);
        (GameModeBase.MaxTime, GameModeBase.DemandGold) = (60, 100_000);
        var began = GameInstance.StartTime;
        run.Seconds(20);
        Kitchen.GameLogicPauseClick(true);
        run.Seconds(30);
        Kitchen.GameLogicPauseClick(false);
        run.Until(() => Kitchen.animaClosed is { Shown: true }, 60, "the sign");
        Assert.That(Clock.Now - began, Is.EqualTo(88).Within(0.1));
        run.Until(() => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning, 60, "the end");
        Assert.That(Clock.Now - began, Is.EqualTo(90).Within(0.1));
        DropOffer();
    }

    [Test]
    public void ABrokenRuleEndsTheLevelUnlessItIsForgiven()
    {
        using var run = Enter(Bakery);
        DynamicDifficulty.Instance.BasePoints = 50;
        GameModeBase.IsCanBurned = false;
        run.Seconds(2);
        PlayerLevelData.CurBurnedCount++;
        run.Frames(2);
        DropOffer();

        PropManager.AddProp(MoreChance, 1, false);
        Assert.That(PropManager.UseProp(MoreChance, BoostUsedLocation.LEVEL_FAIL, 1, false));
        Kitchen.UsePropReturnGame();
        run.Seconds(3);
        Assert.That(GameInstance.LevelCurrentStatus, Is.EqualTo(EGameStatus.EGSRunning));

        PlayerLevelData.CurBurnedCount++;
        run.Frames(2);
        DropOffer();
        Kitchen.ComfirmGameFinish();
        run.Seconds(6);
        Assert.That((GameInstance.LevelCurrentStatus, GameModeBase.GameWin), Is.EqualTo((EGameStatus.EGSFinish, false)));
        Assert.That(DynamicDifficulty.Instance.ControlPoint, Is.EqualTo(0.39f).Within(0.001f));
    }

    /// <summary>Fifty guests later each look is in the scene once, and the special guest has come a single time.</summary>
    [Test]
    public void GuestsComeAgainButNeverTwiceAtATime()
    {
        var level = CDManager.Data<LevelInfoTable>().GetLevelInfo(SteakLevel)!;
        (level.specialCusProbability, level.specialCusWeight) = (100, new() { ["49"] = 1 });
        try
        {
            using var run = Enter(SteakLevel);
            (GameModeBase.MaxTime, GameModeBase.IsCanLastCustomer) = (10_000, true);
            var special = new HashSet<uint>();
            run.Until(() =>
            {
                foreach (var guest in Guests.CurOnSeatCustomer)
                {
                    guest.Satisfaction = Math.Min(guest.Satisfaction, 2);
                    if (guest.IsSpecialCustomer)
                        special.Add(guest.ID);
                }
                return GameInstance.CustomerKilledCount >= 50;
            }, 2000, "the fiftieth guest");

            var all = new List<Customer>();
            World.All(all);
            World.Find("ObjsPool")!.AllBelow(all, hidden: true);
            Assert.That(special, Has.Count.EqualTo(1));
            Assert.That(all.Distinct().Count(), Is.LessThanOrEqualTo(Guests.CustomerTemplates.Count + 1));
        }
        finally
        {
            (level.specialCusProbability, level.specialCusWeight) = (0, null);
        }
    }
}
