using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Level;

/// <summary>Whole levels, played by taps alone.</summary>
public class LevelTests : LevelTest
{
    static int HardLevelOf(int region) =>
        CDManager.Data<LevelInfoTable>().LevelInfo.Last(level => level.region == region && level.subLvl == 1 && level.IsCityLevel()).id;

    [Test]
    public void APlayerWinsTheFirstLevel()
    {
        using var run = Enter(Bakery);
        new LevelBot(run, 1, 0.8f).Play();
        Assert.That(GameModeBase.GameWin);
        run.Seconds(8);
        Assert.That((GameInstance.IsSceneEmpty(), PlayerRuntimeData.GetCityLevelStatus(1)), Is.EqualTo((true, 2)));
    }

    [Test]
    public void NobodyWaitsForever()
    {
        using var run = Enter(Bakery);
        run.Until(() => WaitFinishPanel.IsWork, 900, "the offer to go on");
        run.Seconds(1);
        LevelBot.Answer(run);
        run.Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSFinish, 5, "the end of the level");
        Assert.That((GameModeBase.GameWin, PlayerLevelData.CurProductCount), Is.EqualTo((false, 0)));
        Assert.That(PlayerLevelData.CurLastCustomerCount, Is.GreaterThan(0));
    }

    [Test]
    public void APauseHoldsGuestsAndFood()
    {
        using var run = Enter(Bakery);
        run.Until(() => Guests.CurOnSeatCustomer.Exists(guest => guest.IsShowMenu), 30, "a guest who orders");
        run.Seconds(1);
        var guest = Guests.CurOnSeatCustomer[0];
        var (patience, played) = (guest.Satisfaction, PlayerLevelData.IntervalTime);
        Kitchen.GameLogicPauseClick(true);
        run.Seconds(30);
        Assert.That((guest.Satisfaction, PlayerLevelData.IntervalTime), Is.EqualTo((patience, played)));
        Kitchen.GameLogicPauseClick(false);
        run.Seconds(1);
        Assert.That(guest.Satisfaction, Is.InRange(patience - 5, patience - 0.001f));
    }

    /// <summary>Every dish on sale can be made by touches alone, whatever the player's machines.</summary>
    [Test]
    public void EveryDishIsMadeByTaps([Values(1, 2, 3, 56)] int region, [Values(1, 3)] int machines)
    {
        var run = EnterWith(region, machines);
        var ingredients = CDManager.Data<IngredientInfoTable>();
        var dishes = CDManager.Data<DishInfoTable>().DishInfo.Where(dish => dish.region == region).Select(dish => dish.id).ToList();
        Assert.That(dishes, Is.Not.Empty);
        var missing = new List<int>();
        foreach (var dish in dishes)
        {
            if (PlayerLevelData.IntervalTime > 40)   // a level is short
                run = EnterWith(region, machines);
            var bot = new LevelBot(run, region, 1);
            if (!bot.Make(CDManager.Data<DishInfoTable>().GetIngredients(dish).ConvertAll(ingredients.GetIngredientSunID)))
                missing.Add(dish);
            bot.Clear();
        }
        Assert.That(missing, Is.Empty);
    }

    static Headless EnterWith(int region, int machines)
    {
        var run = Enter(HardLevelOf(region));
        for (var device = 1; device <= 9; device++)
            for (var level = 1; level < machines; level++)
                PlayerRuntimeData.PlayerUpgradeDevice(region, device);
        Scenes.Replace($"GameScene{region}");
        run.Until(() => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning, 30);
        run.Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning, 30);
        return run;
    }

    /// <summary>Wild tapping breaks nothing: afterwards the kitchen still serves.</summary>
    [Test]
    public void WildTapsDoNoHarm([Values(1, 2, 3, 56)] int region)
    {
        using var run = Enter(HardLevelOf(region), region);
        var chance = Rand.New(region);
        for (var tap = 0; tap < 150 && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning; tap++)
        {
            run.Tap(chance.Float(0, Screen.Width), chance.Float(Screen.Height * 0.4f, Screen.Height));
            run.Frames(chance.Int(1, 20));
        }
        var served = PlayerLevelData.CurProductCount;
        new LevelBot(run, region, 1).Play();
        Assert.That(PlayerLevelData.CurProductCount, Is.GreaterThan(served));
    }
}
