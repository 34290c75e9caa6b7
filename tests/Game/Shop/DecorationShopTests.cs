/*
 * Plays the festival's decoration shop on the map: the shop itself, the last call that sells the
 * missing pieces after the end, and the panel that shows ways to get roses. Visit sets up the
 * player, the festival and the purse and then enters the map, and Press taps a button and waits
 * for the panels to settle. Several tests move the clock past the festival's end while a panel is
 * open, as panels must react to that without being opened again.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Shop;

public class DecorationShopTests : MapTest
{
    const int Valentine = 1, Roses = 101902;
    const string LastCall = "ActivityYachtAllExchangePanel", Ways = "ActivityCurrencyGetNavigation";

    static int Diamonds => PlayerRuntimeData.PlayerDiamons();

    /// <summary>
    /// The map is entered last, so that it finds the festival, the owned pieces and the purse in
    /// place. A negative daysLeft means that the festival is already over: -1 is a day after its
    /// end.
    /// </summary>
    void Visit(int owned, int roses, int diamonds, double daysLeft = 7)
    {
        PlayerStand.Start(Run, reached: 25);
        PlayerRuntimeData.PlayerDiamons(diamonds, false, EExpendTargetType.Undefined, 0, 0);
        HallStand.BeginFestival(Valentine, daysLeft);
        HallStand.Decorate(owned);
        PropManager.AddProp(Roses, roses, false);
        HallStand.Enter(Run);
    }

    void Press(string button)
    {
        Run.Tap(button);
        // Gives panels time to open or close before the next tap.
        Run.Seconds(1.5);
    }

    [Test]
    public void ThePurseLeavesRoomForTheCross()
    {
        Visit(owned: 3, roses: 0, diamonds: 0);
        Press("ValentineYachtDecoShop/BG/CloseBtn");
        // Both must be closed: a tap that missed the cross would leave the shop open, or open the
        // ways to get roses.
        Assert.That((IsOpen("ValentineYachtDecoShop"), IsOpen(Ways)), Is.EqualTo((false, false)));
    }

    /// <summary>
    /// In turn: diamonds make up for missing roses, roses alone are enough, and 3 diamonds are too
    /// few.
    /// </summary>
    [TestCase(110, 5000, true)]
    [TestCase(50000, 0, true)]
    [TestCase(110, 3, false)]
    public void TheLastCallGivesEachMissingPieceOnceForTheRestInDiamonds(int roses, int diamonds, bool isBought)
    {
        Visit(owned: 20, roses, diamonds, daysLeft: -1);
        var missing = ActivityYachtDecoShop.Decorations.Skip(20).ToList();
        // 25 missing roses cost one diamond and the remainder is dropped: with pieces worth 1000
        // and 110 roses owned, 890 / 25 gives 35. With more roses than needed the difference is
        // negative, and the price is 0.
        var price = Math.Max(0, (missing.Sum(offer => offer.typeActivity.quantity) - roses) / 25);
        // Leaves the last call through its question and comes back by the menu, which shows that
        // declining once does not lose the offer.
        Press($"{LastCall}/BG/CloseBtn");
        Press("Question/Plate/LeaveBtn");
        Press("HallMenu/ShopBtn");
        var buy = World.Find($"{LastCall}/BG/BuyBtn")!.Get<Button>()!;
        // Two presses with no time in between must lead to one purchase only.
        buy.Press();
        buy.Press();
        Run.Seconds(1.5);

        // The collection's gifts for 24 and 32 come along.
        var gifts = new[] { 8100361, 8100362 }.SelectMany(PackSale.ContentsOf).ToList();
        var extra = gifts.Where(static goods => goods.IsDiamonds).Sum(static goods => goods.Count);
        // A purchase takes all the roses, even when 50000 are more than the pieces cost, and adds
        // the diamonds among the gifts. A failed one takes nothing and opens the shop for
        // diamonds.
        Assert.That((Diamonds, Owned(Roses), IsOpen("ShopPanel")), Is.EqualTo(isBought ? (diamonds - price + extra, 0, false) : (diamonds, roses, true)));
        Assert.That(gifts.Count > 1 && IsOpen("RewardsPanel"), Is.EqualTo(isBought));
        Assert.That(missing.Select(offer => Owned(offer.typeActivity.itemId)), Is.All.EqualTo(isBought ? 1 : 0));
        // A bought piece must also be put on at once, in the skin of this festival.
        Assert.That(missing.Select(offer => ActivityYachtData.GetItemUseSkinIndexByID(offer.id) == Valentine), Is.All.EqualTo(isBought));
    }

    [Test]
    public void AtTheFestivalsEndTheOpenShopMakesWayForTheLastCall()
    {
        Visit(owned: 3, roses: 0, diamonds: 0, daysLeft: 0.5);
        Assert.That(IsOpen("ValentineYachtDecoShop"));
        // Exactly the time that was left, so the festival ends while its shop is open.
        Run.Travel(TimeSpan.FromDays(0.5));
        Run.Seconds(2);
        Assert.That((IsOpen("ValentineYachtDecoShop"), IsOpen(LastCall)), Is.EqualTo((false, true)));
        var call = World.First<ActivityYachtAllExchangePanel>()!;
        // The first Escape brings up the question and the second takes it away. The last call
        // stays open both times.
        foreach (var asks in (bool[])[true, false])
        {
            Run.Key(Key.Escape);
            Run.Seconds(1);
            Assert.That((call.closePopNode.Shown, IsOpen(LastCall)), Is.EqualTo((asks, true)));
        }
        // The last call has an end of its own, and two days later it closes by itself.
        Run.Travel(TimeSpan.FromDays(2));
        Run.Seconds(2);
        Assert.That(IsOpen(LastCall), Is.False);
    }

    /// <summary>
    /// 40 diamonds are just enough for the pack of 500 roses. With 39 nothing is taken and the shop
    /// for diamonds opens.
    /// </summary>
    [TestCase(40, 500)]
    [TestCase(39, 0)]
    public void WhoLacksRosesIsShownTheWaysAndMayBuySome(int diamonds, int roses)
    {
        Visit(owned: 3, roses: 0, diamonds);
        var rows = World.First<ActivityYachtDecoShop>()!.yachtDecoShopItemList;
        // Tuples compare by their first part and false comes before true, so pieces not yet owned
        // stand first, each group by rising cost.
        Assert.That(rows.Select(row => (row.isHave, row.GetCostValue())), Is.Ordered);
        Press("Shelf/Content/Item1");
        Press("ChangeDecorationNode/ConfirmBtn");
        Press($"{Ways}/BG/Pack/BuyBtn");
        Assert.That((Owned(Roses), Diamonds, IsOpen("ShopPanel")), Is.EqualTo(roses > 0 ? (roses, 0, false) : (0, diamonds, true)));
    }

    [TestCase(1)]
    [TestCase(-1)]
    public void ItsNoticeStaysUntilThePlayerClosesIt(double daysLeft)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        HallStand.BeginFestival(Valentine, daysLeft);
        UIManager.OpenPanel(nameof(ActivityDecoYachtShopNoticePanel));
        Run.Seconds(3);
        Assert.That(IsOpen(nameof(ActivityDecoYachtShopNoticePanel)));
        // A few seconds off a full day gives 23:59 or a little less. With -1 this shows that a
        // countdown of about a day also runs after the festival's end.
        Assert.That(World.First<ActivityDecoYachtShopNoticePanel>()!.timeText.Get<Label>()!.Text, Does.Contain("23:5"));
    }

    [TestCase(0, "2 3 4")]
    [TestCase(1, "1 2 3 4")]
    [TestCase(3, "1 2 4")]
    public void EachFestivalShowsTheWaysThatPayItsCoins(int festival, string ways)
    {
        PlayerStand.Start(Run, reached: 25);
        HallStand.BeginFestival(festival);
        HallStand.Enter(Run);
        HallStand.CloseShop(Run);
        UIManager.OpenPanel(Ways);
        Run.Seconds(1);
        Assert.That(string.Join(' ', Enumerable.Range(1, 8).Where(static way => World.Find($"Item_Navigation_{way}") is not null)), Is.EqualTo(ways));
        // Festival 0 does not list way 1, which the rest of the test needs.
        if (festival == 0)
            return;

        // Adds up the festival's own currency in the rewards of its city's levels. Way 1 leads
        // there, so it has to pay a worthwhile amount.
        var levels = CDManager.Data<LevelInfoTable>().GetNormalLevelList(FestivalActivityData.Instance.GetFestivalMapCityType(), -1);
        Assert.That(levels.Sum(level => CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(level.vipReward)!.Where(static item => item.itemId == FestivalActivityData.Instance.GetActivityCurrency()).Sum(static item => item.param)), Is.GreaterThan(500));
        Press("Item_Navigation_1/bg/goBtn");
        Run.Until(() => World.First<FestivalVipPanel>() is { Object.ShownInTree: true }, 40, "the pass");
    }

    [TestCase(false)]
    [TestCase(true)]
    public void CityLevelsAreAWayOnlyWhileTheFestivalRuns(bool wasOpen)
    {
        Visit(owned: 0, roses: 0, diamonds: 0, daysLeft: 0.5);
        // The festival ends either before the panel opens or while it is open. The button must be
        // dead in both cases.
        if (!wasOpen)
            Run.Travel(TimeSpan.FromDays(1));
        UIManager.OpenPanel(Ways);
        Run.Seconds(1);
        var go = World.Find("Item_Navigation_3/bg/goBtn")!.Get<Button>()!;
        Assert.That(go.Usable, Is.EqualTo(wasOpen));
        if (wasOpen)
            Run.Travel(TimeSpan.FromDays(1));
        // Taps the button's place on the screen, as a player could, though the button is no longer
        // usable. The scene must not change.
        Run.Tap(Headless.PlaceOf(go.Object));
        Run.Seconds(2);
        Assert.That((Scenes.Active.Name, go.Usable), Is.EqualTo(("Home4", false)));
    }

    [Test]
    public void TheVideoThatPassesTheLimitIsPaidInFullAndIsTheLast()
    {
        Visit(owned: 0, roses: 0, diamonds: 0);
        // Close below the limit, so the button still works. One more video goes past it, and must
        // pay its full 50 or more before the button is shut.
        FestivalActivityData.Instance.AddGetCurrencyCountByWitchAD(4990);
        UIManager.OpenPanel(Ways);
        Run.Seconds(1);
        var watch = World.Find("Item_Navigation_4/bg/goBtn")!.Get<Button>()!;
        Assert.That(watch.Usable);
        World.First<ActivityCurrencyGetNavigation>()!.OnRewardedVideoCompleted();
        Assert.That((Owned(Roses) >= 50, watch.Usable), Is.EqualTo((true, false)));
    }

    /// <summary>
    /// Half a day was left, so one day later the last call still takes roses and the pack sells for
    /// 40. Four days later that is over too, and the press must cost nothing.
    /// </summary>
    [TestCase(1, 40)]
    [TestCase(4, 0)]
    public void NobodyBuysRosesWhenNothingCostsThemAnyMore(int daysAfterTheEnd, int price)
    {
        Visit(owned: 0, roses: 0, diamonds: 100, daysLeft: 0.5);
        UIManager.OpenPanel(Ways);
        Run.Seconds(1);
        Run.Travel(TimeSpan.FromDays(daysAfterTheEnd));
        Press("Pack/BuyBtn");
        Assert.That((100 - Diamonds, Owned(Roses) > 0), Is.EqualTo((price, price > 0)));
    }
}
