using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The streets of the event maps: in, into a kitchen, and back.</summary>
public class StreetTests : MapTest
{
    const string Panel = "UICanvas/Medium/LevelSelectPanel/BG/LevelSelectInfo/";

    static GeneralMapSceneManagerBase Street => GeneralMapSceneManagerBase.instance!;

    void Visit(int festival, int week = 1)
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(festival, week);
        StreetStand.Enter(Run);
    }

    [Test]
    public void ABuildingLeadsToItsKitchenAndBack()
    {
        Visit(5);
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(1));
        Run.Tap(Panel + "LevelSelectExitBtn");
        Run.Seconds(1);
        Run.Tap("MapCanvas/MainCity/Restaurants/Restaurant1/Level/Play");
        Run.Seconds(1);
        Run.Tap(Panel + "Btns/Activity/PlayBtn");
        MapStand.WaitForGuests(Run);
        Assert.That(Scenes.Active.Name, Is.EqualTo("GameScene706"));
        MapStand.Win(Run);
        Global.JumpToLastSelectCity(false);
        Run.Until(() => GeneralMapSceneManagerBase.instance.Live() is not null && !Global.IsJumpingScene, 20, "the street");
        Run.Seconds(1);
        Assert.That(Street.restaurantCtrls[0].levelSliderText.Text, Is.EqualTo("1/40"));
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(2));
    }

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    static void WinUpTo(int level, int restaurant)
    {
        for (var won = 1; won <= level; won++)
            Festival.UpdateActivityRestaurantPassLevel(76, won, restaurant);
    }

    [Test]
    public void APassPaysOnceForAllThatWasWonBefore()
    {
        Visit(5);
        Run.Tap(Panel + "LevelSelectExitBtn");
        Run.Seconds(1);
        WinUpTo(5, 706);
        var waiting = Festival.GetCanReceivedVipRewards(76, 706);
        var before = waiting.Keys.ToDictionary(item => item, Owned);
        Run.Tap("UICanvas/Bottom/StreetPasses/BG/VipContents/Page1/SelectedStatus/BuyButton");
        Run.Seconds(1);
        var panel = World.First<ActivityMapVipPanel>()!;
        Assert.That((panel.currentProductVipKey, panel.saleText!.Text), Is.EqualTo(("vipkey", "75% OFF")));
        panel.OnBoughtResult(true, "", 0);
        Assert.That(waiting.ToDictionary(reward => reward.Key, reward => Owned(reward.Key) - before[reward.Key]), Is.EqualTo(waiting));
        Assert.That(Festival.GetCanReceivedVipRewards(76, 706), Is.Empty);
        panel.Close();
        Run.Until(() => MapIsFree, 10, "the key's flight");
        Assert.That(World.First<ActivityMapCityVipKeyProgress>()!.keyCountText.Text, Is.EqualTo("1/4"));
    }

    [Test]
    public void TheNextWeekOpensARestaurantAndClosesTheFirst()
    {
        Visit(5);
        Global.JumpToLastSelectCity(true);
        Run.Until(() => MainSceneManager.instance is not null && !Global.IsJumpingScene, 20, "the city");
        Festival.unlockActivityRestaurantCount = 2;
        StreetStand.Enter(Run);
        Run.Until(() => !Street.isPlayRestaurantUnlockAnim && MapIsFree, 20, "the opening");
        Assert.That(Street.restaurantCtrls.Select(restaurant => (restaurant.resCloseGo.Shown, restaurant.restaurantLock.Shown)), Is.EqualTo(new[] { (true, false), (false, false), (false, true), (false, true) }));

        Run.Tap("UICanvas/Bottom/StreetPasses/BG/VipButtons/Button3");
        Run.Seconds(1);
        Run.Tap("MapCanvas/MainCity/Restaurants/Restaurant3/EarlyAccess/Button");
        Run.Seconds(1);
        Assert.That(World.First<ActivityMapVipPanel>()!.currentProductVipKey, Is.EqualTo("vipkey10"));
    }

    [Test]
    public void TheEndOfTheEventSendsThePlayerHome()
    {
        Visit(5);
        Run.Travel(TimeSpan.FromDays(29));
        Run.Until(() => MainSceneManager.instance is not null && !Global.IsJumpingScene, 20, "the city");
    }

    [Test]
    public void EveryStreetStandsWithItsFourRestaurants([Range(5, 16)] int festival)
    {
        Visit(festival);
        Assert.That(Street.restaurantCtrls.Select(restaurant => restaurant.RestaurantId), Is.EqualTo(Festival.GetActivityRestaurantIdArray(festival)));
        Assert.That(Street.activityMapCityBackground!.target, Has.Count.EqualTo(4));
    }
}
