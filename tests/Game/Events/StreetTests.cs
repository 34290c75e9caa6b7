/*
 * Follows the player between the city, the streets of the event maps and their kitchens, and
 * checks what a street shows of won levels, passes, keys, opening times and lessons. Visit leads
 * onto a street, PlayAt from there into a kitchen, and AwaitStreet waits for the way back. A jump
 * replaces the scene, so Street and its restaurants have to be read again after it. WinUpTo spares
 * the kitchen and writes wins straight into the festival's data.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Map;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The streets of the event maps: in, into a kitchen, and back.</summary>
public class StreetTests : MapTest
{
    const string Panel = "UICanvas/Medium/LevelSelectPanel/BG/LevelSelectInfo/";

    /// <summary>
    /// Reads the current instance at each use. It is only good while a street is up, so a test
    /// waits with AwaitStreet after a jump before it looks.
    /// </summary>
    static GeneralMapSceneManagerBase Street => GeneralMapSceneManagerBase.instance!;

    /// <summary>
    /// The level panel is left open on arrival. PlayAt counts on that, while tests that use the
    /// street directly close it first.
    /// </summary>
    void Visit(int festival, int week = 1)
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(festival, week);
        StreetStand.Enter(Run);
    }

    /// <summary>From the offered level to the next one of another restaurant.</summary>
    void PlayAt(int place)
    {
        // The level panel covers the street and has to go before a building can be tapped. Places
        // count from 1, but restaurantCtrls from 0, so place 1 is restaurantCtrls[0].
        Run.Tap(Panel + "LevelSelectExitBtn");
        Run.Seconds(1);
        if (World.Find($"UICanvas/Bottom/StreetPasses/BG/VipButtons/Button{place}") is { } tab)   // the one in sight has none
            Tap(tab);
        Run.Seconds(1);
        Run.Tap($"MapCanvas/MainCity/Restaurants/Restaurant{place}/Level/Play");
        Run.Seconds(1);
        Run.Tap(Panel + "Btns/Activity/PlayBtn");
        MapStand.WaitForGuests(Run);
    }

    /// <summary>
    /// Both conditions are needed, because a street instance can exist while the jump is still
    /// running.
    /// </summary>
    void AwaitStreet() => Run.Until(() => GeneralMapSceneManagerBase.instance.Live() is not null && !Global.IsJumpingScene, 20, "the street");

    [Test]
    public void ABuildingLeadsToItsKitchenAndBack()
    {
        Visit(5);
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(1));
        PlayAt(1);
        Assert.That(Scenes.Active.Name, Is.EqualTo("GameScene706"));
        MapStand.Win(Run);
        // False leads back to the street the player came from; with true the tests below reach the
        // city.
        Global.JumpToLastSelectCity(false);
        AwaitStreet();
        Run.Seconds(1);
        Assert.That(Street.restaurantCtrls[0].levelSliderText.Text, Is.EqualTo("1/40"));
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(2));
    }

    [Test]
    public void WhoWasAskedForARatingIsLeftAloneUntilTheNextDay()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        // These two reasons for asking are turned off, so that only the two requests made here can
        // bring up the dialog.
        PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.ContinuousOnline, false);
        PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.UnlockNewCity, false);
        // Two requests are made, but the expected list holds "a contest" once: the second has to
        // wait until the next day.
        RateDialog.AskWhenFree(RateUsType.TournamentPlayerRank);
        RateDialog.AskWhenFree(RateUsType.GoldenHatPlayerRank);
        List<string> asked = [];
        Answer("a contest");
        StreetStand.Begin(5);
        StreetStand.Enter(Run);
        Answer("the street");
        for (var level = 1; level <= 2; level++)
        {
            PlayAt(1);
            MapStand.Win(Run);
            Global.JumpToLastSelectCity(false);
            AwaitStreet();
            Run.Seconds(1);
            Answer($"level {level}");
        }
        Run.Travel(TimeSpan.FromDays(1));
        StreetStand.Enter(Run);
        Answer("the next day");
        Assert.That(asked, Is.EqualTo(new[] { "a contest", "the next day" }));

        // Notes the moment once for each dialog it closes, so a second dialog at the same moment
        // would show up as a repeated entry.
        void Answer(string moment)
        {
            Run.Seconds(1);
            for (; IsOpen("RateDialog"); Run.Seconds(1))
            {
                asked.Add(moment);
                World.First<RateDialog>()!.CloseBtnOnClick();
            }
        }
    }

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    /// <summary>
    /// Compares the gift for four keys without and with the portrait. Once the portrait is owned,
    /// the list shrinks from five goods to four and the diamonds rise from 200 to 250.
    /// </summary>
    [Test]
    public void WhoBoughtThePortraitGetsDiamondsForItWithTheLastKey()
    {
        const int portrait = 103505, diamonds = 100401;
        Visit(5);
        var treasure = Festival.GetGatherKeyTreasureID(4);
        var first = Festival.KeyGift(treasure);
        PropManager.AddProp(portrait, 1, false);
        var second = Festival.KeyGift(treasure);
        Assert.That((first.Find(static goods => goods.Id == diamonds).Count, first.Count, second.Find(static goods => goods.Id == diamonds).Count, second.Count),
            Is.EqualTo((200, 5, 250, 4)));
    }

    /// <summary>
    /// Writes each level from 1 up to the given one in order, for street 76 only. Nothing on screen
    /// is refreshed by it here.
    /// </summary>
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
        // The wins are written before the pass is bought, so they are what the pass has to pay for
        // afterwards.
        WinUpTo(5, 706);
        var waiting = Festival.GetCanReceivedVipRewards(76, 706);
        var before = waiting.Keys.ToDictionary(item => item, Owned);
        Run.Tap("UICanvas/Bottom/StreetPasses/BG/VipContents/Page1/SelectedStatus/BuyButton");
        Run.Seconds(1);
        var panel = World.First<ActivityMapVipPanel>()!;
        Assert.That((panel.currentProductVipKey, panel.saleText!.Text), Is.EqualTo(("vipkey", "75% OFF")));
        // The store's result is handed over directly, so the payout is compared right after this
        // call, with no waiting and no rewards to tap away.
        panel.OnBoughtResult(true, "", 0);
        Assert.That(waiting.ToDictionary(reward => reward.Key, reward => Owned(reward.Key) - before[reward.Key]), Is.EqualTo(waiting));
        Assert.That(Festival.GetCanReceivedVipRewards(76, 706), Is.Empty);
        panel.Close();
        // The key counter is read only when the map is free again, after the key has arrived.
        Run.Until(() => MapIsFree, 10, "the key's flight");
        Assert.That(World.First<ActivityMapCityVipKeyProgress>()!.keyCountText.Text, Is.EqualTo("1/4"));
    }

    [Test]
    public void TheNextWeekOpensARestaurantAndClosesTheFirst()
    {
        Visit(5);
        // The street is left and entered again because the opening of the second restaurant is
        // played on arrival. The count is raised in between.
        Global.JumpToLastSelectCity(true);
        Run.Until(() => MainSceneManager.instance is not null && !Global.IsJumpingScene, 20, "the city");
        Festival.unlockActivityRestaurantCount = 2;
        StreetStand.Enter(Run);
        Run.Until(() => !Street.isPlayRestaurantUnlockAnim && MapIsFree, 20, "the opening");
        // Each pair says closed, then locked: the first restaurant is over, the second is open,
        // and the third and fourth are still to come.
        Assert.That(Street.restaurantCtrls.Select(restaurant => (restaurant.resCloseGo.Shown, restaurant.restaurantLock.Shown)), Is.EqualTo(new[] { (true, false), (false, false), (false, true), (false, true) }));

        // The third restaurant is still locked, but its early access button leads to a pass, sold
        // under vipkey10.
        Run.Tap("UICanvas/Bottom/StreetPasses/BG/VipButtons/Button3");
        Run.Seconds(1);
        Run.Tap("MapCanvas/MainCity/Restaurants/Restaurant3/EarlyAccess/Button");
        Run.Seconds(1);
        Assert.That(World.First<ActivityMapVipPanel>()!.currentProductVipKey, Is.EqualTo("vipkey10"));
    }

    [Test]
    public void TheLastLevelIsCelebratedWithFireworks()
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(5);
        StreetStand.Win(12);
        StreetStand.Enter(Run);
        var restaurant = Street.restaurantCtrls[0];
        // The slider shows the won share: 12 of 40 is 0.3.
        Assert.That((restaurant.levelSliderText.Text, restaurant.levelSliderImage.Filled!.AnchorHigh.X), Is.EqualTo(("12/40", 0.3f)));

        // With 39 levels written as won, the next one played is the 40th and last.
        WinUpTo(39, 706);
        PlayAt(1);
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(40));
        MapStand.Win(Run);
        Global.JumpToLastSelectCity(false);
        AwaitStreet();
        Run.Seconds(1);
        // Read again, because the restaurant held from before belongs to the street that was left
        // for the kitchen.
        restaurant = Street.restaurantCtrls[0];
        Assert.That((restaurant.levelSliderText.Text, restaurant.unlockPSPoint.GetBelow<Sorted>() is not null), Is.EqualTo(("40/40", true)));
        Run.Seconds(10);
        // The fireworks have to be put away within ten seconds of being seen.
        Assert.That(restaurant.unlockPSPoint.Shown, Is.False);
    }

    /// <summary>
    /// Makes one arrival with lessons on, answers each step until AwaitStep gives 0, and returns
    /// the step ids in the order shown. It ends in the city with lessons off, so the next call is a
    /// fresh arrival.
    /// </summary>
    int[] LessonsOnArrival()
    {
        BeginnerGuideManager.GivesLessons = true;
        StreetStand.Enter(Run);
        List<int> shown = [];
        while (Pupil.AwaitStep(Run) is not 0 and var step)
        {
            shown.Add(step);
            Pupil.Answer(Run);
            Run.Seconds(0.5);
        }
        BeginnerGuideManager.GivesLessons = false;
        Global.JumpToLastSelectCity(true);
        Run.Until(() => MainSceneManager.instance is not null && !Global.IsJumpingScene, 20, "the city");
        return [.. shown];
    }

    /// <summary>
    /// The first arrival gives two lessons, the second one more, the third none. Street 6 starts
    /// over for the same player, so what was seen on street 5 does not count there.
    /// </summary>
    [Test]
    public void EveryStreetIsExplainedOnce()
    {
        PlayerStand.Start(Run, reached: 25);
        foreach (var festival in (int[])[5, 6])
        {
            StreetStand.Begin(festival);
            Assert.That((int[][])[LessonsOnArrival(), LessonsOnArrival(), LessonsOnArrival()], Is.EqualTo(new int[][] { [2683, 2732], [2740], [] }), $"street {festival}");
        }
    }

    [Test]
    public void MachinesGrowWithTheNextOpenLevel()
    {
        const int second = 707, firstLevel = 71, machine = 1;
        Visit(5, week: 2);
        // No level was chosen by tapping, so the current level is set by hand before the machine's
        // level is asked for.
        PlayerRuntimeData.LevelInfo = CDManager.Data<LevelInfoTable>().GetLevelInfo(76, firstLevel, 0);
        var grows = new Dictionary<int, int>();
        // The machine is looked at before the win is written, so next is the first level not yet
        // won. TryAdd keeps only the first sighting of each machine level: 2 appears when level 73
        // is next, 3 when 85 is.
        for (var next = firstLevel; next < firstLevel + 40; next++)
        {
            grows.TryAdd(PlayerRuntimeData.PlayerDeviceLevel(second, machine), next);
            Festival.UpdateActivityRestaurantPassLevel(76, next, second);
        }
        Assert.That(grows, Is.EqualTo(new Dictionary<int, int> { [1] = firstLevel, [2] = 73, [3] = 85 }));
    }

    [Test]
    public void EveryBuildingLeadsToItsOwnKitchenAndBack([Values(5, 16)] int festival)
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(festival, week: 4);
        var restaurants = Festival.GetActivityRestaurantIdArray();
        // The restaurants and their passes are set up before the street is entered, so that
        // neither a closed nor a locked building stops the tour through all of them.
        Festival.CreateActivityRestaurantInfo(Festival.GetFestivalMapCityType(), restaurants);
        Array.ForEach(restaurants, Festival.SetActivityPurchaseVip);
        StreetStand.Enter(Run);
        var kitchens = new List<string>();
        for (var place = 1; place <= restaurants.Length; place++)
        {
            // Coming back opens the level panel again, and PlayAt begins by closing it.
            Run.Until(() => IsOpen(LevelPanel) && UiInput.Enabled, 20, "the next level");
            Run.Seconds(1);
            PlayAt(place);
            kitchens.Add(Scenes.Active.Name);
            Run.Seconds(1);
            // Leaves through the pause menu without winning, the other way back to the street.
            Run.Tap("UICanvas/Bottom/InteractionPanel/PauseBtn");
            Run.Seconds(1);
            Run.Tap("UICanvas/Medium/PauseBgPanel/BG/PauseReturnMainBtn");
            Run.Seconds(1);
            Run.Tap("UICanvas/Top/EnterReturnMainPanel/BG/EnterBtn");
            AwaitStreet();
        }
        // The order counts: the building at place 1 must lead to the scene of the first restaurant
        // id, and so on.
        Assert.That(kitchens, Is.EqualTo(restaurants.Select(static restaurant => $"GameScene{restaurant}")));
    }

    [Test]
    public void TheEndOfTheEventSendsThePlayerHome()
    {
        Visit(5);
        // Begun in the first week, the event is over after 29 days, and the player must reach the
        // city without a tap.
        Run.Travel(TimeSpan.FromDays(29));
        Run.Until(() => MainSceneManager.instance is not null && !Global.IsJumpingScene, 20, "the city");
    }

    [Test]
    public void TheNextRestaurantOpensWhileThePlayerStandsBeforeIt()
    {
        Visit(5);
        Run.Tap(Panel + "LevelSelectExitBtn");
        Run.Seconds(1);
        // Just over a week passes without leaving the street. The second restaurant must then show
        // its remaining time, while the third stays locked.
        Run.Travel(TimeSpan.FromDays(7.1));
        Run.Seconds(12);
        Assert.Multiple(() =>
        {
            Assert.That(Street.restaurantCtrls.ConvertAll(static restaurant => restaurant.openLeftTimeGo.Shown), Is.EqualTo((bool[])[false, true, false, false]));
            Assert.That(Street.restaurantCtrls[2].restaurantLock.Shown, Is.True);
        });
    }

    /// <summary>
    /// Runs for the twelve festivals from 5 to 16. The restaurant ids must match in order as well,
    /// since a swapped pair would lead into the wrong kitchens.
    /// </summary>
    [Test]
    public void EveryStreetStandsWithItsFourRestaurants([Range(5, 16)] int festival)
    {
        Visit(festival);
        Assert.That(Street.restaurantCtrls.Select(restaurant => restaurant.RestaurantId), Is.EqualTo(Festival.GetActivityRestaurantIdArray(festival)));
        Assert.That(Street.activityMapCityBackground!.target, Has.Count.EqualTo(4));
    }
}
