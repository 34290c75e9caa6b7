using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Level;

/// <summary>Whole levels, played by taps alone.</summary>
public class LevelTests : LevelTest
{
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
}
