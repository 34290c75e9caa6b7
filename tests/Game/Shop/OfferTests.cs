/*
 * Plays the offers made on the map: gift packs sent to the player, the special and welcome gifts,
 * the travelling merchant, the pack that removes ads, and the trader who takes an earlier city's
 * gold. What an offer depends on is set through PlayerStand before the map is entered. Then Await
 * waits for the panel, TapTwice buys, StoreStand gives the store's answer, and the change in
 * Diamonds shows what was delivered. Pass moves the clock to see offers end or return.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ExchangeLastCityGold;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Tests.Game.Shop;

public class OfferTests : MapTest
{
    const string SalePanel = nameof(RemoteGiftShopPanel);
    const string BuyBtn = "BG/Board/PurchaseNode/BuyBtn";
    const int Diamond = 100401, Title = 207800;

    static RemoteGiftManager Gifts => RemoteGiftManager.Instance;
    /// <summary>
    /// Asks for the sample anew each time. Tests vary it using "with", which changes a copy and
    /// leaves the sample as it is.
    /// </summary>
    static SalePackData Pack => OfferCommands.Sample("HalloweenOffer");
    static int Diamonds => PlayerRuntimeData.PlayerDiamons();

    void Arrive() => PlayerStand.EnterMap(Run, "en", 25);

    /// <summary>
    /// Waits for the end of the opening animation too, so that a tap does not meet a panel still on
    /// the move.
    /// </summary>
    void Await(string panel) => Run.Until(() => UIManager.GetExistencePanelByName<WinBase>(panel) is { IsOpened: true, IsAnimationing: false }, 10, panel);

    /// <summary>
    /// Hands over type and pack together, so one call serves panels that need different things.
    /// </summary>
    void Open(string panel, int type = 0)
    {
        UIManager.OpenPanel(panel, new UIParam().SetSingParam("type", type).SetSingParam("DataInfo", Pack));
        Await(panel);
    }

    /// <summary>
    /// The second press goes straight to the button, past anything that may cover it by now. Each
    /// purchase made this way also checks that a double press does not count twice.
    /// </summary>
    void TapTwice(string panel, string button)
    {
        var target = World.Find(panel)!.Child(button)!;
        Tap(target);
        target.Get<Button>()!.Press();
    }

    /// <summary>
    /// The short run after the jump lets timers and panels notice the new time before a test looks
    /// at them.
    /// </summary>
    void Pass(TimeSpan time)
    {
        Run.Travel(time);
        Run.Seconds(0.1);
    }

    /// <summary>
    /// The receipt comes before the rewards and has to be read first. The last seconds let the map
    /// become free again.
    /// </summary>
    void TakeGoods()
    {
        StoreStand.ReadReceipt(Run);
        RewardsStand.TapAway(Run);
        Run.Seconds(3);
    }

    /// <summary>
    /// Each row names a panel, the type it is opened with, the path of its button and the diamonds
    /// its pack holds.
    /// </summary>
    [TestCase("OneTimeGiftPanel", 0, BuyBtn, 700)]
    [TestCase("WeekendGiftPanel", 0, BuyBtn, 1500)]
    [TestCase("MysteryShopPanel", 0, BuyBtn, 480)]
    [TestCase("NewGiftShopCommonPanel2", 0, BuyBtn, 480)]
    [TestCase("RemoveAdsPackPanel", 0, BuyBtn, 600)]
    [TestCase("NoticeGiftDialog", 0, BuyBtn, 150)]
    [TestCase("NoticeExDialog", 1, "BG/exquisitebg/exquisitediamondsbg/BuyBtn", 200)]
    [TestCase("NoticeLeDialog", 2, "BG/legendarybg/legendarydiamondsbg/BuyBtn", 500)]
    [TestCase("BeginnerGiftDialog", 0, "BG/JuniorGift/BoughtBtn", 420)]
    public void ASellerGivesNothingForACancelOrAFailureAndEverythingOnceBeforeTheReceiptIsRead(string panel, int type, string button, int diamonds)
    {
        Arrive();
        // The merchant's panel sells the pack set here. Its interval must be above 0, as a pack of
        // his that moves "every 0 seconds" is turned away.
        BeCtrlMysteryShopManager.SetSalePackTempInfo(Pack with { RefreshInterval = 60 });
        Open(panel, type);
        var before = Diamonds;
        TapTwice(panel, button);
        StoreStand.Answer(Run, buys: false);
        StoreStand.ReadReceipt(Run);
        Assert.That((Diamonds, IsOpen(panel)), Is.EqualTo((before, true)));

        // This time the player agrees but the request to the store fails. Nothing may be given,
        // and the panel must stay open for another try.
        Faults.Set(StoreProduct.BuyPath, NetFault.Error);
        TapTwice(panel, button);
        StoreStand.Answer(Run);
        StoreStand.ReadReceipt(Run);
        Assert.That((Diamonds, IsOpen(panel)), Is.EqualTo((before, true)));

        Faults.Clear();
        TapTwice(panel, button);
        StoreStand.Answer(Run);
        Run.Seconds(0.1);
        // The game dies a moment after the store's answer, with the receipt unread. The diamonds
        // must be saved by then, and given once in spite of the two presses.
        KillAndComeBack();
        Assert.That(Diamonds, Is.EqualTo(before + diamonds));
    }

    [Test]
    public void PacksOpenOnDifferentDaysAndABoughtOneReturnsAfterItsInterval()
    {
        // The second pack names a look that does not exist, and is still expected to open later in
        // this test. A missing look must not cost the player the offer.
        PlayerStand.Prepare = _ =>
        {
            Gifts.AddGift(Pack with { PaymentInterval = 24 });
            Gifts.AddGift(Pack with { Titlekey = 7, ActivityName = "NoSuchLook" });
        };
        Arrive();
        Await(SalePanel);
        var (before, panel) = (Diamonds, World.First<RemoteGiftShopPanel>()!);
        Assert.That((panel.Board.NowPrice.Text, panel.Board.NormalTxt!.Text), Is.EqualTo(("4.99", "16.63")));
        Pass(TimeSpan.FromHours(2));
        // 24 hours less the two that have passed, and less the seconds spent so far, gives 21:59.
        Assert.That(panel.Board.TimeText!.Get<Label>()!.Text, Does.StartWith("21:59"));

        // The look is loaded below BG under a name of its own, so the path is put together from
        // the object in the scene.
        TapTwice(SalePanel, $"BG/{panel.Scene.Object.Name}/Board/PurchaseNode/BuyBtn");
        StoreStand.Answer(Run);
        Assert.That(Diamonds, Is.EqualTo(before + 480));
        TakeGoods();
        Run.Seconds(2);
        Assert.That((MapIsFree, IsOpen(SalePanel)), Is.EqualTo((true, false)));

        Pass(TimeSpan.FromHours(12));
        // The news is heard again before the map is entered, so the second pack gets its turn
        // while the first is still waiting out its interval.
        PlayerStand.HearTheNews();
        EnterMap();
        Await(SalePanel);
        Assert.That(World.First<RemoteGiftShopPanel>()!.salePackData.Titlekey, Is.EqualTo(7));
        // The first pack was bought about 12 hours ago. 11 more make 23, too few for its interval
        // of 24, and the next 2 make 25.
        Pass(TimeSpan.FromHours(11));
        Assert.That(Gifts.CheckValidity(Pack with { PaymentInterval = 24 }), Is.False);
        Pass(TimeSpan.FromHours(2));
        Assert.That(Gifts.CheckValidity(Pack with { PaymentInterval = 24 }));
        // With an interval of -1 a pack that was bought does not return, however much time has
        // passed.
        Assert.That(Gifts.CheckValidity(Pack with { PaymentInterval = -1 }), Is.False);
        // A pack with a PreTitleKey needs that earlier pack to have been bought. The first pack
        // was, while pack 7 was only shown.
        Assert.That(Gifts.CheckValidity(Pack with { Titlekey = 8, PreTitleKey = Title }));
        Assert.That(Gifts.CheckValidity(Pack with { Titlekey = 8, PreTitleKey = 7 }), Is.False);
    }

    [Test]
    public void APackThatEndsWhileItIsShownCannotBeBought()
    {
        Arrive();
        OfferCommands.OfferSalePack("HalloweenOffer");
        Await(SalePanel);
        var panel = World.First<RemoteGiftShopPanel>()!;
        Pass(TimeSpan.FromHours(25));
        // Calls the handler directly, because a tap would already stop at the unusable button. The
        // handler itself must refuse a pack that has ended.
        panel.OnBuyBtnClick();
        Assert.That((panel.Board.BuyBtn.Usable, PurchaseManager.IsBuying), Is.EqualTo((false, false)));
    }

    [Test]
    public void TheWeekendsOfferCountsThroughBothDaysAndThenStopsSelling()
    {
        PlayerStand.Prepare = _ => PlayerRuntimeData.SetNoticeGiftEndTime(3600);
        Arrive();
        var now = Global.GetLocalTime();
        // Goes to 10:00 on the Saturday of the week after. On a Monday 7 + 6 - 1 gives 12 days, on
        // a Saturday 7 and on a Sunday 13, so the span is always positive.
        Pass(now.Date.AddDays(7 + DayOfWeek.Saturday - now.DayOfWeek).AddHours(10) - now);
        Open(nameof(NoticeLeDialog), type: 2);
        var panel = World.First<NoticeLeDialog>()!;
        Pass(TimeSpan.FromHours(2));
        // It is Saturday noon, and 36 hours remain until Sunday ends. A few seconds less reads
        // 35:59.
        Assert.That(panel.mTimerTxt.Get<Label>()!.Text, Does.StartWith("35:59"));
        Pass(TimeSpan.FromHours(36));
        Assert.That(panel.Offers.Select(offer => offer.Get<PackBoard>()!.BuyBtn.Usable), Is.All.False);
    }

    [Test]
    public void AOneOffPackIsGoneAnHourAfterItsFirstShowing()
    {
        Arrive();
        OfferCommands.OfferSalePack("OneOffPack");
        Await(SalePanel);
        // The pack has left the list as soon as it is shown. From then on only its own hour keeps
        // it valid.
        Assert.That(Gifts.GetAllSalePackTempInfo(), Is.Empty);
        KillAndComeBack(TimeSpan.FromMinutes(58));
        Assert.That(Gifts.CheckValidity(OfferCommands.Sample("OneOffPack")));
        // 58 and 3 minutes make 61, just past the hour. The first 58 pass while the game is not
        // running, so the end must be stored as a time and not counted down in play.
        Pass(TimeSpan.FromMinutes(3));
        Assert.That(Gifts.CheckValidity(OfferCommands.Sample("OneOffPack")), Is.False);
    }

    [Test]
    public void APackThatCouldNotBeDeliveredIsLeftOut()
    {
        Arrive();
        (SalePackData Pack, string Reason)[] faulty =
        [
            (Pack with { StartTime = Pack.EndTime + 1 }, "ends before it starts"),
            (Pack with { ActivityName = "../Secret" }, "no name of a look"),
            (Pack with { Discount = 100 }, "discount is 100"),
            (Pack with { ProductName = "nothing" }, "does not sell"),
            (Pack with { RewardsDic = new() { ["5"] = "1" } }, "\"1\" of \"5\""),
            (Pack with { RewardsDic = new() { ["100401"] = "many" } }, "\"many\""),
            (Pack with { ActivityName = "MysteryShop", RefreshInterval = 0 }, "every 0 seconds"),
        ];
        // Each pack is the sound sample with one thing spoiled, and its reason is a piece of the
        // message expected in the log. "../Secret" is refused because a look's name becomes part
        // of an asset's path.
        foreach (var (pack, reason) in faulty)
        {
            Gifts.AddGift(pack);
            ExpectLog(reason);
        }
        Assert.That(Gifts.GetAllSalePackTempInfo(), Is.Empty);
    }

    [Test]
    public void EveryPackOfTheCalendarIsSoundAndHasItsLook()
    {
        Arrive();
        Calendar.UseShipped();
        // The calendar sends other things as well. Packs are known by having both "activityName"
        // and "products" in their text, and the next line makes sure that the loop has something
        // to check.
        var payloads = Calendar.Rows.SelectMany(row => row.Sends).Select(sending => sending.Payload.ToJsonString()).Where(json => json.Contains("activityName") && json.Contains("products")).ToList();
        Assert.That(payloads, Is.Not.Empty);
        foreach (var payload in payloads)
        {
            // The placeholders get a year's span here, as the raw text holds no dates to read.
            Assert.That(RemoteConfigManager.Instance.Deserialize2SalePackData(payload.Replace("{start}", "01/01/2026").Replace("{end}", "01/01/2027"), out var pack), payload);
            Assert.That(pack.IsSound() && pack.TitleText() == pack.Titlekey, payload);
            // The look's name appears twice in the path, as folder and as start of the file name,
            // so both must match the payload to the letter.
            Assert.That(Assets.Has($"Assets/Prefabs/RemoteGift/{pack.ActivityName}/{pack.ActivityName}Comp.prefab"), payload);
        }
    }

    [Test]
    public void TheMerchantMovesOnTheHourAndLeavesWithHisSale()
    {
        // The sale began 9000 seconds ago, which is two and a half hours with a move every 3600.
        // After 28 minutes it stands at 2:58 and the merchant has not moved. 3 minutes later it is
        // past 3:00 and he has.
        PlayerStand.Prepare = _ => BeCtrlMysteryShopManager.SetSalePackTempInfo(Pack with { RefreshInterval = 3600, StartTime = SalePacks.Now - 9000 });
        Arrive();
        var place = MysteryShopManager.Merchant!.Parent;
        Pass(TimeSpan.FromMinutes(28));
        EnterMap();
        Run.Seconds(2);
        // Compared by name, since the map was entered again in between and its objects may be new
        // ones.
        Assert.That(MysteryShopManager.Merchant!.Parent!.Name, Is.EqualTo(place!.Name));
        Pass(TimeSpan.FromMinutes(3));
        Run.Seconds(2);
        Assert.That(MysteryShopManager.Merchant!.Parent!.Name, Is.Not.EqualTo(place.Name));
        Pass(TimeSpan.FromDays(1));
        Run.Seconds(2);
        Assert.That((World.Find("MysteryShop"), BeCtrlMysteryShopManager.IsMysteryShopCome), Is.EqualTo(((SceneObject?)null, false)));
    }

    [Test]
    public void TheWelcomeGiftOpensOnceARunAndIsClaimedAfterAPurchase()
    {
        const string name = nameof(FirstChargeGiftPackPanel);
        PlayerStand.SeesOffers = true;
        Arrive();
        Await(name);
        var panel = World.First<FirstChargeGiftPackPanel>()!;
        Tap(panel.goBtn.Object);
        Await("ShopPanel");
        Run.Seconds(2);
        // The gift is earned by a purchase of any kind in the shop. Escape then leads back to its
        // panel, which now has the button to claim it.
        StoreStand.BecomePayer(Run);
        Run.Seconds(1);
        Run.Key(Key.Escape);
        Run.Seconds(1.5);
        // Taken before the claim, so that the function it returns can tell how often each thing in
        // the treasure was given. Each must come once, despite the two presses.
        var times = Watch(FirstChargeGiftPackPanel.TreasureID);
        TapTwice(name, "BG/Board/GetBtn");
        RewardsStand.TapAway(Run);
        Run.Until(() => MapIsFree, 10, "the map");
        Assert.That(times(), Is.All.EqualTo(1));
        // A killed game must not offer the gift again, so the claim has to be saved together with
        // the goods.
        KillAndComeBack();
        Assert.That(FirstChargeGiftPackPanel.IsUnclaimed, Is.False);
    }

    [Test]
    public void TheSpecialOfferComesBackRicherAndEndsWhenBought()
    {
        const string name = nameof(NoticeGiftDialog);
        // An end time of -1 lets the map open the offer as one that comes back. It then holds 320
        // diamonds, against the 150 this dialog sells in the table of sellers above.
        PlayerStand.Prepare = _ => PlayerRuntimeData.SetNoticeGiftEndTime(-1);
        Arrive();
        Await(name);
        var (before, board) = (Diamonds, World.First<NoticeGiftDialog>()!.Board);
        Assert.That((board.DisCountText!.Text, board.NormalTxt!.Text), Is.EqualTo(("500% value", "4.95")));
        TapTwice(name, BuyBtn);
        StoreStand.Answer(Run);
        TakeGoods();
        Assert.That((Diamonds, IsOpen(name), MapIsFree), Is.EqualTo((before + 320, false, true)));
        Assert.That(World.Find("activity_100011"), Is.Null);
    }

    [Test]
    public void TheSpecialOfferFollowsTheDailyGiftAndTheWelcomeGiftComesAnotherTime()
    {
        PlayerStand.SeesOffers = true;
        // The last daily reward lies a day back, so today's is due and opens first. The special
        // offer still has an hour and comes second.
        PlayerStand.Prepare = _ =>
        {
            PlayerRuntimeData.SetNoticeGiftEndTime(3600);
            PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(-1));
        };
        Arrive();
        Await("DailyRewardPanel");
        Run.Seconds(2);
        Run.Key(Key.Escape);
        Await(nameof(NoticeGiftDialog));
        Run.Seconds(2);
        Run.Key(Key.Escape);
        Run.Seconds(3);
        // Two panels have opened on this visit, and the welcome gift must not follow as a third.
        // It waits until the map is entered again.
        Assert.That(IsOpen(nameof(FirstChargeGiftPackPanel)), Is.False);
        EnterMap();
        Await(nameof(FirstChargeGiftPackPanel));
    }

    [Test]
    public void TheRemoveAdsPackCanBeDeclined()
    {
        const string name = "RemoveAdsPackPanel";
        Arrive();
        // Starts the pack's hour, so that the panel has a running offer to show.
        RemoveAdsPackManager.Instance.SetEndTime();
        Open(name);
        Run.Seconds(1);
        Tap(World.Find(name)!.Child("BG/CloseBtn")!);
        Run.Until(() => !UIManager.CheckPanelOpeningByName(name), 2, "its closing");
    }

    [Test]
    public void TheRemoveAdsPackLastsAnHourAndEndsForGood()
    {
        const string name = "RemoveAdsPackPanel";
        var offer = RemoveAdsPackManager.Instance;
        Arrive();
        // SetEndTime tells whether it has started a new hour: yes at first, no after 59 minutes
        // while the old one runs, and yes again after 61.
        Assert.That(offer.SetEndTime());
        Pass(TimeSpan.FromMinutes(59));
        Assert.That(offer.SetEndTime(), Is.False);
        Pass(TimeSpan.FromMinutes(2));
        // The order matters: the second call starts a new hour, so asking first is the only way to
        // see that the old one has ended.
        Assert.That((offer.CheckActivityIsActive(), offer.SetEndTime()), Is.EqualTo((false, true)));
        EnterMap();
        Await(name);
        TapTwice(name, "BG/Small/BuyBtn");
        StoreStand.Answer(Run);
        TakeGoods();
        // Once ads are removed, SetEndTime must no longer start an hour, or a player would be
        // offered what he already has.
        Assert.That((PlayerRuntimeData.GetRemoveAdsTag(), offer.CheckActivityIsActive(), offer.SetEndTime(), MapIsFree), Is.EqualTo((true, false, false, true)));
    }

    [Test]
    public void WhoSeesAnAdEveryDayIsOfferedTheRemoveAdsPackEveryFourthDay()
    {
        Arrive();
        List<int> days = [];
        for (var day = 0; day < 9; day++)
        {
            Run.Travel(TimeSpan.FromDays(1));
            RemoveAdsPackManager.Instance.NeedShowTag = true;   // as after a start
            RemoveAdsPackManager.Instance.SetEndTime();
            EnterMap();
            // Offers open one after another, so each day gets ten seconds, and open panels are
            // closed with Escape to let the next one come.
            for (var second = 0; second < 10; second++)
            {
                Run.Seconds(1);
                if (IsOpen("RemoveAdsPackPanel"))
                    days.Add(day);
                if (UiInput.Enabled && MultiPanelCtrl.Instance.GetPanelShowListCount() > 0)
                    Run.Key(Key.Escape);
            }
        }
        // A panel seen in several seconds puts its day in the list several times, hence Distinct.
        // Three days must lie between two offers: 0, 4, 8.
        Assert.That(days.Distinct(), Is.EqualTo(new[] { 0, 4, 8 }));
    }

    /// <summary>
    /// With one unit bought, three more cost 150 + 200 + 300 = 650. In the first row 600 is 300 +
    /// 300, which fits a price of 0 being charged at the next one set. In the last row no price
    /// follows the first, and int.MaxValue puts the units out of reach.
    /// </summary>
    [TestCase(new[] { 100, 150, 0, 300 }, 2, 2, 600)]
    [TestCase(new[] { 100, 150, 200, 300 }, 1, 3, 650)]
    [TestCase(new[] { 100, 0, 0, 0 }, 0, 3, int.MaxValue)]
    public void TheTradersPricesRiseWithEveryUnit(int[] prices, int bought, int units, int sum) => Assert.That(ExchangeItemPanel.PriceOf(prices, bought, units), Is.EqualTo(sum));

    /// <summary>
    /// 5 is the price of the cheapest thing bought in the next test. With 4 gold of the first city
    /// nothing could be had, and the trader stays away.
    /// </summary>
    [TestCase(4, 0)]
    [TestCase(5, 2)]
    public void TheTraderComesToWhoCanBuyFromHim(int gold, int city)
    {
        PlayerStand.SeesOffers = true;
        PlayerStand.Prepare = _ => PlayerRuntimeData.PlayerGolds(gold, false, 1, EExpendTargetType.Undefined, 0, 0);
        PlayerStand.EnterMap(Run, "en", 0, city: 2);
        Run.Seconds(2);
        Assert.That(ExchangeLastCityGoldManager.Instance.ActivityCityID, Is.EqualTo(city));
    }

    [Test]
    public void OldGoldBuysThingsForADayAfterTheArrival()
    {
        const string name = nameof(LastCityGoldExchangePanel), rows = "BG/ScrollView/Viewport/Content/";
        PlayerStand.SeesOffers = true;
        // Marks the first-charge notice as shown, so that it does not open in the trader's place.
        PlayerStand.Prepare = _ => PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_FirstChargePackage, 1, 0);
        PlayerStand.EnterMap(Run, "en", 0, city: 2);
        Await(name);
        Run.Seconds(1);
        var panel = World.First<LastCityGoldExchangePanel>()!;
        var (old, fresh, diamonds) = (PlayerRuntimeData.GetGoldsOfCity(1), PlayerRuntimeData.GetGoldsOfCity(2), Diamonds);
        // Add comes first and raises the diamonds from one unit to two before they are exchanged.
        foreach (var button in new[] { $"Item{Diamond}/ChangeNum/Add", $"Item{Diamond}/ExchangeBtn", "Item100402/ExchangeBtn", "Item100801/ExchangeBtn" })
        {
            Tap(panel.Child(rows + button)!);
            Run.Seconds(2);
        }
        // The two diamonds cost 2000 and 3000, as the price rises with each unit. The other things
        // cost 5 and 15, and one of them is a piece of the second city's gold.
        Assert.That((old - PlayerRuntimeData.GetGoldsOfCity(1), PlayerRuntimeData.GetGoldsOfCity(2) - fresh, Diamonds - diamonds), Is.EqualTo((2000 + 3000 + 5 + 15, 1, 2)));

        Pass(TimeSpan.FromHours(25));
        Run.Seconds(1.5);
        // The panel was open all along. Its button must go dead once the day is over, and the
        // trader must not come back for this city.
        Assert.That(panel.Child($"{rows}Item100402/ExchangeBtn")!.Get<Button>()!.Usable, Is.False);
        Assert.That((ExchangeLastCityGoldManager.Instance.ActivityCityID, ExchangeLastCityGoldManager.Instance.CanAutoOpenPanel(2)), Is.EqualTo((0, false)));
    }
}
