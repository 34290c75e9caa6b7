/*
 * Drives what an event street sells by tapping through its panels and comparing texts, lock states
 * and owned amounts with fixed results. Visit puts a player on the street of festival 5, and from
 * there a test goes to a pass, the exchange shop or the lottery. BuyPass and ClosePass are the two
 * halves of buying a pass, with the payout checked or tapped away between them; Goods and Exchange
 * do the same work for single wares. Time passes only through Run, so a tap is preceded by a wait
 * until its panel is up and input is enabled.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

/// <summary>What is bought on the street of an event map: passes with their keys, goods for gems, and the lottery.</summary>
public class StreetShopTests : MapTest
{
    const string LevelExit = "UICanvas/Medium/LevelSelectPanel/BG/LevelSelectInfo/LevelSelectExitBtn";
    const string Shop = "UICanvas/Top/ActivityExchangeShop/BG/", Lottery = "UICanvas/Top/GeneralMapLotteryShop/";
    /// <summary>
    /// Gems is the prop that the exchange shop and the lottery take as payment. First and Second
    /// are restaurant ids, by which the festival calls tell whose pass is meant.
    /// </summary>
    const int Gems = 101905, First = 706, Second = 707;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    /// <summary>
    /// The festival has to begin and the wins have to be recorded before the street is entered.
    /// Arriving opens the level panel, so it is closed here and given a second to go, which leaves
    /// the street free for the test's next tap.
    /// </summary>
    void Visit(int won = 0)
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(5);
        StreetStand.Win(won);
        StreetStand.Enter(Run);
        Run.Tap(LevelExit);
        Run.Seconds(1);
    }

    /// <summary>
    /// Looked up anew at each use, so no stale panel is kept. Using it before the pass was opened
    /// ends in a null reference.
    /// </summary>
    static ActivityMapVipPanel PassPanel => UIManager.GetExistencePanelByName<ActivityMapVipPanel>("ActivityMap_Common_VipPanel1")!;

    /// <summary>
    /// The pass must be on top and input enabled before the tap on the pay button.
    /// APassPaysOnceThoughTheGameDies takes these steps by hand, because it has to stop between the
    /// store's answer and the receipt.
    /// </summary>
    void BuyPass()
    {
        Run.Until(() => MultiPanelCtrl.Instance.TopPanel is ActivityMapVipPanel && UiInput.Enabled, 10, "the pass");
        Tap(PassPanel.payBtn.Object);
        StoreStand.Answer(Run);
        StoreStand.ReadReceipt(Run);
    }

    /// <summary>
    /// Waits until the pass is fully faded in, its close button is usable and nothing lies above
    /// it. An open rewards panel would keep it from being on top, so callers tap the rewards away
    /// first.
    /// </summary>
    void ClosePass()
    {
        Run.Until(() => PassPanel.canvasGroup.Alpha == 1 && PassPanel.CloseBtn!.Usable && MultiPanelCtrl.Instance.TopPanel is ActivityMapVipPanel, 30, "the pass again");
        Tap(PassPanel.CloseBtn!.Object);
    }

    /// <summary>
    /// Shows that the 40 locks of a pass open gradually after the purchase, and that the player can
    /// then collect, close the pass and use the map again.
    /// </summary>
    [Test]
    public void TheLocksOfABoughtPassOpenOneByOneAndThePlayerGoesOn()
    {
        Visit(won: 2);
        Run.Tap("UICanvas/Bottom/StreetPasses/BG/VipContents/Page1/SelectedStatus/BuyButton");
        BuyPass();
        var open = new List<int>();
        // The condition also acts: each time it is asked it presses Escape and notes how many
        // locks are open. The pass therefore has to withstand repeated Escapes until the count
        // reaches 40.
        Run.Until(() =>
        {
            Run.Key(Key.Escape);   // leaves once all was seen
            open.Add(PassPanel.levels.Bubbles.Count(static bubble => !bubble.lockNode!.Shown));
            return open[^1] == 40;
        }, 20, "the last lock");
        // The count can take 41 values, from 0 to 40. Locks that opened all at once would give
        // only two of them, while a bound of 35 forgives a few rounds in which two locks opened
        // together.
        Assert.That(open.Distinct().Count(), Is.GreaterThan(35));
        TapAwayRewards("RewardsPanel");
        ClosePass();
        Run.Until(() => !PassPanel.Object.Shown && MapIsFree, 10, "the map");
    }

    /// <summary>
    /// The same purchase, begun from the bubble on the win panel instead of from the street.
    /// Closing the pass must lead back to a visible win panel that takes input, or the player could
    /// not go on.
    /// </summary>
    [Test]
    public void APassIsBoughtOnTheWinPanelAndThePlayerGoesOn()
    {
        Visit();
        Run.Tap("MapCanvas/MainCity/Restaurants/Restaurant1/Level/Play");
        Run.Seconds(1);
        Run.Tap("UICanvas/Medium/LevelSelectPanel/BG/LevelSelectInfo/Btns/Activity/PlayBtn");
        MapStand.WaitForGuests(Run);
        MapStand.Win(Run);
        Run.Until(() => World.First<ActivityMapGameWinVipBubble>() is not null && UiInput.Enabled, 10, "the offer");
        Run.Seconds(3);
        Tap(World.First<ActivityMapGameWinVipBubble>()!.vipButton!.Object);
        BuyPass();
        TapAwayRewards("RewardsPanel");
        ClosePass();
        Run.Until(() => World.First<GameWinPanel>() is { Object.ShownInTree: true } && UiInput.Enabled, 10, "the win panel");
    }

    [Test]
    public void ThePriceRisesTheSecondTheSaleEnds()
    {
        Visit();
        PassOffer();
        Run.Seconds(1);
        (string, string) Offer() => (PassPanel.saleText!.Text, PassPanel.currentProductVipKey);
        // Half a second before the end the old price still holds. The next 1.5 seconds lead one
        // second past the end, where text, product key and countdown must all have changed while
        // the panel stayed open.
        Run.Travel(TimeSpan.FromSeconds(Festival.GetVipSaleLeftTime() - 0.5));
        Assert.That(Offer(), Is.EqualTo(("75% OFF", "vipkey")));
        Run.Seconds(1.5);
        Assert.That((Offer(), PassPanel.saleLeftTimeGo!.Shown), Is.EqualTo((("25% OFF", "vipkey10"), false)));
    }

    /// <summary>
    /// False kills the game after the store's answer, before the receipt is read; true kills it
    /// while the rewards are on show. Either way the player must end up with exactly one payout.
    /// </summary>
    [TestCase(false)]
    [TestCase(true)]
    public void APassPaysOnceThoughTheGameDies(bool showsRewards)
    {
        const int street = 76;
        Visit(won: 5);
        // Both are taken before the purchase: what the pass owes for the five won levels, and how
        // much of each item is owned now. Later the owed list is empty and could not serve as the
        // expected value.
        var waiting = Festival.GetCanReceivedVipRewards(street, First);
        var before = waiting.Keys.ToDictionary(static item => item, Owned);
        PassOffer();
        Run.Until(() => MultiPanelCtrl.Instance.TopPanel is ActivityMapVipPanel && UiInput.Enabled, 10, "the pass");
        Tap(PassPanel.payBtn.Object);
        StoreStand.Answer(Run);
        if (showsRewards)
        {
            StoreStand.ReadReceipt(Run);
            Run.Until(() => IsOpen("RewardsPanel"), 20, "the rewards");
        }
        KillAndComeBack();
        Run.Seconds(5);
        // The street is entered once more before counting, so a payout made at the start and
        // another made on the street would both be in the sum.
        StreetStand.Enter(Run);
        Run.Seconds(5);
        // The gain per item must equal what was owed, which fails for a lost payout as well as for
        // a doubled one. Not.Empty keeps the test from passing when nothing was owed.
        Assert.That(waiting.Keys.ToDictionary(static item => item, item => Owned(item) - before[item]), Is.EqualTo(waiting).And.Not.Empty);
        Assert.That((Festival.GetActivityVipState(First), Festival.GetCanReceivedVipRewards(street, First).Count), Is.EqualTo((true, 0)));
    }

    /// <summary>
    /// Pairs a festival with the lesson that must be running on the win panel. The word about the
    /// row that follows has the next id, 2687 for festival 5; festival 1 has none.
    /// </summary>
    [TestCase(5, 2686)]
    [TestCase(1, 2492)]
    [TestCase(2, 2546)]
    [TestCase(3, 2600)]
    [TestCase(4, 2644)]
    public void AfterAWinVezShowsWhatTheKeyBrings(int festival, int lesson)
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(festival);
        StreetStand.Enter(Run);
        Run.Tap("UICanvas/Medium/LevelSelectPanel/BG/LevelSelectInfo/Btns/Activity/PlayBtn");
        MapStand.WaitForGuests(Run);
        // Switched on only now, so that lessons given on arrival cannot get in the way of the taps
        // that lead into the kitchen.
        BeginnerGuideManager.GivesLessons = true;
        MapStand.Win(Run);
        Run.Until(() => World.First<BeginnerGuidePanel>() is { GraphicType1.ShownInTree: true }, 10, "the ring");
        var button = World.First<ActivityMapGameWinVipBubble>()!.vipButton!.Object;
        // The position is kept from the moment the ring appears and compared once the lesson waits
        // for the player. A bubble still moving in between would leave the ring around the wrong
        // spot.
        var ringed = button.Position;
        Run.Until(() => BeginnerGuideManager.Instance.AwaitsPlayer, 10, "the lesson");
        Assert.That((BeginnerGuideManager.Instance.CurrentID, button.Position), Is.EqualTo((lesson, ringed)), "the bubble has come down before the ring shows");
        Run.Tap(World.First<BeginnerGuidePanel>()!.LitPoint);
        // The panel name is asked for with -1 for festivals 1 to 4 and with the restaurant id for
        // festival 5.
        Run.Until(() => IsOpen(Festival.GetVipPanelName(festival < 5 ? -1 : First)), 10, "the pass");
        for (var rows = festival == 1 ? 0 : 1; rows > 0; rows--)
        {
            Run.Until(() => BeginnerGuideManager.Instance.AwaitsPlayer, 10, "a word about the row");
            Assert.That((BeginnerGuideManager.Instance.CurrentID, World.First<ActivityMapVipPanel>() is not null), Is.EqualTo((lesson + 1, true)), "above the win panel, which was slower");
            Run.Tap(World.First<BeginnerGuidePanel>()!.LitPoint);
        }
        Run.Until(() => !BeginnerGuideManager.IsTutorialOpening, 10, "the end of the lesson");
    }

    /// <summary>
    /// Both passes are set as bought directly in the festival's data, past the store, so the key
    /// panel has to be refreshed by hand before its text and slider are read.
    /// </summary>
    [Test]
    public void TwoKeysPayTheirGiftOnce()
    {
        Visit();
        foreach (var restaurant in (int[])[First, Second])
            Festival.SetActivityPurchaseVip(restaurant);
        var keys = World.First<ActivityMap78CityVipKeyProgress>()!;
        keys.RefreshUI();
        Assert.That((keys.keyCountText.Text, keys.vipKeySliderImage.Filled!.AnchorHigh.X), Is.EqualTo(("2/4", 0.505f)));

        var paid = Watch(Festival.GetGatherKeyTreasureID(2));
        Tap(keys.giftBoxButton.Object);
        // The gift has to be paid a tenth of a second after the tap, while its rewards have yet to
        // be tapped away.
        Run.Seconds(0.1);
        Assert.That(paid(), Is.All.EqualTo(1));
        Run.Seconds(2);
        TapAwayRewards("RewardsPanel");
        Run.Seconds(2);
        TapAwayRewards("RewardsPanel");
        Run.Seconds(3);
        // The second tap on the box must open the help panel and pay nothing, so the highest
        // amount paid is still 1.
        Tap(keys.giftBoxButton.Object);
        Run.Seconds(1);
        Assert.That((IsOpen(Festival.GetCollectVipKeyHelpName()), paid().Max()), Is.EqualTo((true, 1)));
    }

    /// <summary>
    /// Needs the shop to be open. Find gives null when no ware has the id, and the exclamation mark
    /// does not change that: the season ticket test relies on the null to see that the ticket is
    /// not on offer.
    /// </summary>
    ExchangeShopItem Goods(int id)
    {
        var all = new List<ExchangeShopItem>();
        World.First<ActivityExchangeShop>()!.Object.AllBelow(all);
        return all.Find(item => item.ID == id)!;
    }

    /// <summary>
    /// A refused exchange brings no rewards, so the rewards panel is tapped away only if it is
    /// there.
    /// </summary>
    void Exchange(int id)
    {
        Tap(Goods(id).BtnGet.Object);
        Run.Seconds(3);
        if (IsOpen("RewardsPanel"))
            TapAwayRewards("RewardsPanel");
        Run.Seconds(3);
    }

    [Test]
    public void ASeasonTicketIsSoldWhileItBringsSomething()
    {
        const int ticket = 508;
        var season = BattlePassActivity.Instance;
        Visit();
        // These come on top of the 100 gems the player already has, hence the 2100 in the sum
        // below.
        PropManager.AddProp(Gems, 2000, true);
        Open();
        Assert.That(Goods(ticket), Is.Null, "there is no season");
        Leave();

        SeasonStand.Begin(104);
        Run.Until(() => season.isInited, 5, "the season");
        Open();
        // Tried twice, but paid once: 2100 - 400 leaves 1700 gems. The ticket stays listed as not
        // exchangeable while the shop is open and is gone only when the shop is opened again.
        Exchange(ticket);
        Exchange(ticket);
        Assert.That((season.Owns(PassTrack.Golden), PropManager.GetPropCount(Gems), Goods(ticket).ItemState), Is.EqualTo((true, 2100 - 400, ShopItemState.SIS_CanNotExchangey)));
        Leave();
        Open();
        Assert.That(Goods(ticket), Is.Null, "it is owned");

        void Open()
        {
            UIManager.OpenPanel("ActivityExchangeShop");
            Run.Seconds(2);
        }

        void Leave()
        {
            UIManager.ClosePanel("ActivityExchangeShop");
            Run.Seconds(1);
        }
    }

    [Test]
    public void GoodsHaveAPauseAndAnEnd()
    {
        const int chef = 503;
        Visit();
        // The row is changed before the shop opens: two per round, five in all, and a pause of
        // 3600 seconds, which is the hour travelled below.
        var goods = CDManager.Data<ActivityGemShopInfoTable>().GetItemInfoByID(chef)!;
        (goods.exchangeEachRoundNumber, goods.exchangeLimitNumber, goods.coolDownTimes) = (2, 5, 3600);
        PropManager.AddProp(Gems, 2000, true);
        UIManager.OpenPanel("ActivityExchangeShop");
        Run.Seconds(2);
        var bought = PropManager.GetPropCount(goods.exchangeID);
        var states = new List<ShopItemState>();
        // True lets an hour pass before the purchase. The first purchase leaves the round open,
        // the second starts the pause; after an hour the third and fourth repeat this. After
        // another hour the fifth reaches the limit, and the sixth changes nothing.
        foreach (var waits in (bool[])[false, false, true, false, true, false])
        {
            if (waits)
            {
                Run.Travel(TimeSpan.FromHours(1));
                Run.Seconds(2);
            }
            Exchange(chef);
            states.Add(Goods(chef).ItemState);
        }
        Assert.That(states, Is.EqualTo(new[]
        {
            ShopItemState.SIS_CanExchange, ShopItemState.SIS_InRecovery, ShopItemState.SIS_CanExchange, ShopItemState.SIS_InRecovery,
            ShopItemState.SIS_CanNotExchangey, ShopItemState.SIS_CanNotExchangey,
        }));
        Assert.That((PropManager.GetPropCount(goods.exchangeID) - bought, PropManager.GetPropCount(Gems)), Is.EqualTo((5, 2100 - 5 * goods.items[0].param)));
    }

    [Test]
    public void WithoutAVideoTheLuckyBoxIsAGift()
    {
        Visit();
        // No video can be had while the shop opens, which turns the box into a gift. Videos are
        // back before the tap, yet the lottery must open without one.
        HouseAds.SoldOut = true;
        UIManager.OpenPanel("ActivityExchangeShop");
        Run.Seconds(2);
        HouseAds.SoldOut = false;   // the promise holds
        Run.Tap(Shop + "Gems/Lucky/Free");
        Run.Until(() => IsOpen("GeneralMapLotteryShop"), 5, "the lottery");
        Assert.That(AdScreen.IsPlaying, Is.False);
    }

    /// <summary>
    /// 150 gems are exactly the price and leave none. With 149 nothing is taken and the boxes are
    /// not mixed.
    /// </summary>
    [TestCase(149, 149, false)]
    [TestCase(150, 0, true)]
    public void TheLotteryMixesItsBoxesForGems(int gems, int left, bool mixes)
    {
        Visit();
        UIManager.OpenPanel("GeneralMapLotteryShop");
        Run.Seconds(3);
        Run.Tap(Lottery + "BG/Box2");
        Run.Until(() => World.Find(Lottery + "Mask/Tips") is not null && UiInput.Enabled, 10, "the prize");
        Run.Tap(Screen.Size / 2);
        Run.Until(() => World.Find(Lottery + "BG/Refresh") is not null && UiInput.Enabled, 10, "the other boxes");
        // Clearing before adding gives the exact amount, whatever the drawn box may have brought.
        // The button is then refreshed by hand, because the amount changed behind its back.
        PropManager.CleanPropByID(Gems);
        PropManager.AddProp(Gems, gems, true);
        World.First<LotteryShopRefreshBtn>()!.RefreshUI();
        Run.Tap(Lottery + "BG/Refresh");
        Run.Seconds(4);
        Assert.That((PropManager.GetPropCount(Gems), World.Find(Lottery + "BG/Choose") is not null), Is.EqualTo((left, mixes)));
        // Input must come back after a refusal too, not only after the mixing.
        Run.Until(() => UiInput.Enabled, 10, "the next tap");
    }

    /// <summary>
    /// Compares both ways: no foreign gift is drawn, and each gift of festival 5 turns up at least
    /// once in a thousand draws. A gift with a very small chance could make this fail by luck.
    /// </summary>
    [Test]
    public void TheLotteryDrawsOnlyGiftsOfItsFestival()
    {
        Visit();
        var table = CDManager.Data<ActivityGiftInfoTable>();
        var drawn = new HashSet<int>();
        for (var i = 0; i < 1000; i++)
        {
            table.GetRandomRewardList(5, out var gift);
            drawn.Add(gift);
        }
        Assert.That(drawn, Is.EquivalentTo(table.GetRewardList(5)!));
    }

    [TestCase("ActivityExchangeShop")]
    [TestCase("GeneralMapLotteryShop")]
    [TestCase("ActivityMap_Common_VipPanel1")]
    [TestCase(LevelPanel)]
    public void TheEndOfTheEventSendsThePlayerHomeWhateverIsOpen(string panel)
    {
        Visit();
        if (panel == LevelPanel)
            Run.Tap("MapCanvas/MainCity/Restaurants/Restaurant1/Level/Play");
        else if (panel.Contains("Vip"))
            PassOffer();
        else
            UIManager.OpenPanel(panel);
        Run.Seconds(2);
        Assert.That(IsOpen(panel));
        // Stops one second before the end, where no jump may have begun. After another 1.1 seconds
        // the jump must be running or the street already gone.
        Run.Travel(Festival.GetFestivalEndTime() - Global.GetServerTimeUtc() - TimeSpan.FromSeconds(1));
        Assert.That(Global.IsJumpingScene, Is.False);
        Run.Seconds(1.1);
        Assert.That(Global.IsJumpingScene || GeneralMapSceneManagerBase.instance.Live() is null, "it leaves within a second");
        Run.Until(() => MainSceneManager.instance is not null && !Global.IsJumpingScene, 20, "the city");
        Run.Until(() => MapIsFree, 20, "the first tap in the city");
    }

    /// <summary>
    /// Taps and returns without waiting for the pass, so callers have to let time pass themselves.
    /// </summary>
    void PassOffer() => Run.Tap("UICanvas/Bottom/StreetPasses/BG/VipContents/Page1/SelectedStatus/BuyButton");
}
