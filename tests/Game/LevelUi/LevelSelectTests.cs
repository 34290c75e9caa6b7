/*
 * Opens the level select on the map and checks what it shows, what its boosters and hearts cost,
 * and what Play takes along. Tests enter the map, prepare stock, diamonds or the level's data, and
 * only then call OpenSelect, since the panel is filled on opening. Taps go by path in the scene,
 * and the results are read both from the panel and from the game's own counts. The heart tests
 * share EnterWithoutHearts, and LeaveTheShop closes the shop that opens when diamonds run short.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.LevelUi;

/// <summary>From the map into a level.</summary>
public class LevelSelectTests : ScreenTest
{
    const string Hearts = "EnergyBuyPanel/BG/";

    /// <summary>
    /// The level chosen on the map. Tests write to it directly, before the panel is opened.
    /// </summary>
    static LevelInfo Level => PlayerRuntimeData.LevelInfo!;

    [Test]
    public void ThreeBoughtBoostersEndSelectedEveryTime()
    {
        EnterMap(AllBoostersOpen);
        OpenSelect();
        var price = Row(Turbo).ItemCost;
        // Each try waits a hundredth of a second longer, from 1.5 to 1.69 seconds, so that the
        // check meets the panel at slightly different moments.
        for (var attempt = 0; attempt < 20; attempt++)
        {
            // Exactly one purchase can be paid, so three pieces and no diamonds are the only right
            // result of two taps.
            SetDiamonds(price);
            Tap(Row(Turbo));
            run.Tap(Buy);
            run.Tap(Buy);   // an impatient second tap
            run.Seconds(1.5 + (attempt * 0.01));
            Assert.That((IsTicked(Turbo), Stock(Turbo), PropManager.GetPropCount(Turbo), Diamonds), Is.EqualTo((true, "3", 3, 0)), $"try {attempt}");

            // Unticks the booster and empties its stock, so the next try starts with the offer
            // again.
            Tap(Row(Turbo));
            PropManager.CleanPropByID(Turbo);
            Info.RefreshLevelItemList();
        }
    }

    [Test]
    public void PlaySpendsWhatIsSwitchedOnEvenWhileItIsStillCountedUp()
    {
        EnterMap(AllBoostersOpen);
        PropManager.AddProp(DoubleGold, 150, false);
        PropManager.AddProp(NoBurn, 1, false);
        OpenSelect();
        // The row shows at most 99, though 150 are there; the sum further down counts from 150.
        Assert.That(Stock(DoubleGold), Is.EqualTo("99"));
        // Taps switch on and off: three leave DoubleGold on and two leave NoBurn off. Turbo has no
        // stock, so its tap opens the offer.
        foreach (var booster in new[] { DoubleGold, DoubleGold, DoubleGold, NoBurn, NoBurn, Turbo })
            Tap(Row(booster));
        Tap(Buy);
        // The purchase is still being counted up and the tick is not there yet, but Play has to
        // spend one all the same: 3 become 2.
        Assert.That(IsTicked(Turbo), Is.False);
        // Taken once, because the button may be gone by the second tap, which must not spend
        // anything more.
        var play = Headless.PlaceOf(Play);
        run.Tap(play);
        run.Tap(play);
        WaitForLevel();
        Assert.That(new[] { DoubleGold, Turbo, NoBurn }.Select(PropManager.GetPropCount), Is.EqualTo(new[] { 149, 2, 1 }));
        Assert.That((PropManager.IsUseDoubleGolds, PropManager.IsUseCutDownCookTime, PropManager.IsUseNoBurn), Is.EqualTo((true, true, false)));
        Assert.That(DataAnalysis.UsePropsBeforGame, Is.EqualTo(new[] { 1, 1, 0, 0, 0 }));
    }

    /// <summary>
    /// Of a price of 30, flag 1 takes nothing off, flag 3 a tenth, flag 4 a fifth and flag 6 two
    /// fifths, which gives 27, 24 and 18.
    /// </summary>
    [TestCase(1, 30)]
    [TestCase(3, 27)]
    [TestCase(4, 24)]
    [TestCase(6, 18)]
    public void TheOfferAsksTheDiscountedPriceAndSellsNothingForLess(int flag, int price)
    {
        EnterMap(AllBoostersOpen);
        var entry = CDManager.Data<StoreInfoTable>().StoreInfo.Find(row => row.itemId == Turbo)!;
        (entry.price, entry.flag) = (30, flag);
        // One diamond short of the discounted price, so Buy must lead to the shop and sell
        // nothing.
        SetDiamonds(price - 1);
        OpenSelect();
        Tap(Row(Turbo));
        Assert.That(Words(Buy + "/BuyPropBtn/Text"), Is.EqualTo($"{price}"));
        Tap(Buy);
        Assert.That((Diamonds, PropManager.GetPropCount(Turbo)), Is.EqualTo((price - 1, 0)));
        LeaveTheShop();
        run.Key(Key.Escape);
        run.Seconds(0.6);
        Assert.That((World.Find("PurchaseItemDialog"), IsTicked(Turbo)), Is.EqualTo(((SceneObject?)null, false)));
    }

    void LeaveTheShop()
    {
        run.Until(() => World.First<ShopPanel>() is not null, 3, "the shop");
        run.Seconds(1);
        run.Key(Key.Escape);
        run.Seconds(1);
    }

    [Test]
    public void AnUnlimitedBoosterStaysOnUntilItsTimeIsUp()
    {
        EnterMap(AllBoostersOpen);
        PropManager.AddProp(Turbo, 2, false);
        PropManager.AddProp(TurboForAWhile, 1, false);
        // The end time is kept in whole seconds, hence the division of the ticks. Five seconds are
        // enough for the checks before it runs out.
        PlayerRuntimeData.SaveDataRef!.PropInfos!.PropInfoNodes.Find(prop => prop.ID == Turbo)!.endTime = (Global.GetLocalTime().Ticks / TimeSpan.TicksPerSecond) + 5;
        OpenSelect();
        Info.RefreshLevelItemList();
        Assert.That(Info.GetselectPanelItem(Turbo)!.IsUsed, "after a refresh");
        Tap(Row(Turbo));
        // A tap must not switch an unlimited booster off while its time runs.
        Assert.That(Info.GetselectPanelItem(Turbo)!.IsUsed, "after a tap");

        run.Seconds(5);
        // When the time is up the row falls back to the two ordinary pieces, unticked, and can be
        // switched on as usual.
        Assert.That((Info.GetselectPanelItem(Turbo)!.IsUsed, IsTicked(Turbo), Stock(Turbo)), Is.EqualTo((false, false, "2")));
        Tap(Row(Turbo));
        Assert.That(IsTicked(Turbo));
    }

    [TestCase("GameScene3", AllBoostersOpen, "CommonSmallDialog")]
    [TestCase("Label_Extend", 24, "BackstageUpdateDialog")]
    public void BoostersStayWhenTheKitchenIsNotThere(string missing, int level, string answer)
    {
        EnterMap(level);
        PropManager.AddProp(DoubleGold, 1, false);
        OpenSelect();
        // Held back before Play is tapped, so the jump to the kitchen fails. The booster has to be
        // neither spent nor in use afterwards.
        ContentServer.HoldBack(missing);
        Tap(Row(DoubleGold));
        run.Tap(Play);
        run.Until(() => UIManager.CheckPanelOpeningByName(answer), 5, "the answer");
        Assert.That((Global.IsJumpingScene, PropManager.GetPropCount(DoubleGold), PropManager.IsUseDoubleGolds), Is.EqualTo((false, 1, false)));
    }

    [Test]
    public void GoalsRulesAndLocksExplainThemselvesOneAtATime()
    {
        EnterMap(12);
        (Level.goals, Level.limits) = (new Goals { gold = 500, fruitType = 9, fruit = 3 }, new Limits { timer = 120, noBurn = true });
        OpenSelect();
        Assert.That(Words(Select + "GoalsBg/LimitsPanel/remain_time/Time_Text"), Is.EqualTo("120s"));
        (string Icon, string? Says)[] taps =
        [
            ("GoalsBg/TargetPanel/1/TargetImg", "Earn 500 gold"),
            ("GoalsBg/LimitsPanel/bunengzuohu", "Burn nothing"),
            ("LevelItemSlectScrollView/Viewport/Content/BuyItemObjE1", "Opens in Los Angeles at level 13"),
            ("LevelItemSlectScrollView/Viewport/Content/BuyItemObjE1", null),
            ("GoalsBg/TargetPanel/1/TargetImg", "Earn 500 gold"),
            ("LevelTextBg", null),
        ];
        // One label serves the icons, so a tap on another icon replaces its words. A second tap on
        // the same icon, or one beside the icons, takes it away, which the null entries expect.
        foreach (var (icon, says) in taps)
        {
            Tap(Select + icon);
            Assert.That(Words("LimitItem/LimitTxt"), Is.EqualTo(says), icon);
        }
    }

    /// <summary>
    /// The kinds of level are opened one after another in the same panel, and the normal one
    /// returns at the end, so anything left over from the kinds between would show.
    /// </summary>
    [Test]
    public void EachOpeningShowsOnlyItsOwnLevel()
    {
        EnterMap(AllBoostersOpen);
        WeeklyEventStand.BeginStockExchange();
        (LevelType Kind, Goals Goals, string Title, string Shown, int Recommended)[] levels =
        [
            (LevelType.LT_Normal, new() { gold = 500, dishes = 20 }, "Level 41-1", "Normal Normal", 0),
            (LevelType.LT_Tournament, new() { combo = 50 }, "Level 1", "TopRank Activity", 3),
            (LevelType.LT_Challenge, new() { time = 60 }, "Level 41", "Challenge Activity", 1),
            (LevelType.LT_StockExchanege, new() { maxCombo = 4 }, "Level 41", "StockExchange Activity", -1),
            (LevelType.LT_Normal, new() { dishes = 20 }, "Level 41-1", "Normal Normal", 2),
        ];
        // A copy is changed in the loop, so the level's own row stays as it is.
        var level = LevelInfo.DeepClone(Level);
        foreach (var (kind, goals, title, shown, recommended) in levels)
        {
            (level.levelType, level.goals, level.limits) = ((int)kind, goals, new Limits());
            PlayerRuntimeData.LevelInfo = level;
            OpenSelect();
            Assert.That((Info.LevelTxt.Text, $"{ShownIn("LevelType")} {ShownIn("Btns")}"), Is.EqualTo((title, shown)));
            // FindIndex gives -1 when no row carries the tip, as the stock exchange level expects.
            Assert.That(Info.selectPanelItems.FindIndex(row => row.recommendTip!.Shown), Is.EqualTo(recommended), title);
            Assert.That((Info.Content.Count, Info.LimitBgPanel.Shown), Is.EqualTo((5, false)));
            Assert.That(Info.GetselectPanelItem(DoubleGold)!.Object.Shown, Is.EqualTo(kind == LevelType.LT_Normal), "more gold, where it is paid");
            Tap(Select + "LevelSelectExitBtn");
        }
        OpenSelect();
        Assert.That(ShownIn("GoalsBg/TargetPanel"), Is.EqualTo("GoalTxt,target_product"));

        // Joins the names of a group's visible children with commas, so one comparison also
        // catches a child that should be hidden.
        static string ShownIn(string group) =>
            string.Join(',', Enumerable.Range(0, Info.Child(group)!.Count).Select(i => Info.Child(group)![i]).Where(child => child.Shown).Select(child => child.Name));
    }

    [Test]
    public void VezAdvisesUpgradesUntilThereAreNoneLeft()
    {
        EnterMap(24);
        Level.upgradeRecom = 1;
        OpenSelect();
        Assert.That(Info.CheckVezCanShow());
        Tap(Select + "Btns/Normal/UpgradeBtn");
        Assert.That(World.Find("LevelSelectPanel"), Is.Null);

        // Brings devices and ingredients to level 3 except one ingredient at 2. Its upgrade is on
        // the way, so nothing is left to advise.
        var kitchen = PlayerRuntimeData.SaveDataRef!.PlayerWorldInfos![0].Shops.Find(shop => shop.ID == Level.region)!;
        kitchen.Devices.ForEach(device => device.Level = 3);
        kitchen.Ingredients.ForEach(food => food.Level = 3);
        var last = kitchen.Ingredients[0];
        last.Level = 2;
        PlayerRuntimeData.StartDeliveryRestaurantSlot(CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(Level.region, last.ID), 600);
        run.Key(Key.Escape);
        run.Seconds(1);
        Assert.That(Info.CheckVezCanShow(), Is.False, "what is bought already needs no advice");
    }

    [Test]
    public void AdviceToUnpackLeadsToThePageWithTheBox()
    {
        EnterMap(13);
        Level.upgradeRecom = 2;   // the ingredients' page
        // A delivery of zero seconds has arrived at once and waits to be unpacked. It is a device,
        // so the button has to open the devices although the level recommends the other page.
        PlayerRuntimeData.StartDeliveryRestaurantSlot(2000201, 0);
        OpenSelect();
        Tap(Select + "Btns/Normal/UpgradeBtn");
        run.Seconds(1);
        var shelves = World.First<DeviceUpgradePanel>()!;
        Assert.That((shelves.DeviceGroup.Shown, shelves.DeviceObjList[0].IsOrdered), Is.EqualTo((true, true)));
        Assert.That(shelves.GetRecomentItemIndex(shelves.DeviceObjList), Is.GreaterThan(0), "what is paid for already is no buy");
    }

    [Test]
    public void WithoutAHeartThePlayerIsToldWhenOneComesAndMayRefill()
    {
        EnterWithoutHearts();
        Assert.That((Words(Hearts + "TitleImg/Text"), Words(Hearts + "RestoreBtn1/Price")), Is.EqualTo(("Out of hearts", "50")));
        var wait = Words(Hearts + "HeartTxt");
        run.Seconds(2);
        Assert.That(Words(Hearts + "HeartTxt"), Does.Match(@"^\d+m \d+s$").And.Not.EqualTo(wait));

        // One diamond less than the price: nothing may be sold, and the shop opens instead.
        SetDiamonds(49);
        Tap(Hearts + "RestoreBtn1");
        Assert.That((Diamonds, PlayerRuntimeData.PlayerEnergy()), Is.EqualTo((49, 0)));
        LeaveTheShop();
        SetDiamonds(50);
        OpenSelect();
        Tap(Play);
        run.Seconds(2);
        run.Tap(Hearts + "RestoreBtn1");
        // The refill fills up to five hearts, and the level select comes back by itself.
        Assert.That((Diamonds, PlayerRuntimeData.PlayerEnergy()), Is.EqualTo((0, 5)));
        run.Until(() => World.Find(Play) is not null, 5, "the level select");
        Settle();
        run.Tap(Play);
        WaitForLevel();
    }

    [Test]
    public void AVideoGivesOneHeartAndIsNotOfferedAgainSoon()
    {
        EnterWithoutHearts();
        Tap(Hearts + "AdsBtn");
        // Escape leaves the video early, which must give no heart; only the second one is watched
        // to its end.
        run.Key(Key.Escape);
        run.Until(() => World.Find(Play) is not null, 5, "the level select after a skipped video");
        Assert.That(PlayerRuntimeData.PlayerEnergy(), Is.Zero);

        Settle();
        Tap(Play);
        Tap(Hearts + "AdsBtn");
        run.Until(() => World.Find(Play) is not null, AdScreen.Seconds + 5, "the level select");
        Assert.That(PlayerRuntimeData.PlayerEnergy(), Is.EqualTo(1));
        // Spends the heart just won, so that the hearts panel opens again, now without the video.
        PlayerRuntimeData.PlayerEnergy(-1, false);
        OpenSelect();
        Tap(Play);
        Assert.That((World.Find(Hearts + "AdsBtn"), Words(Hearts + "RestoreBtn/Price")), Is.EqualTo(((SceneObject?)null, "50")));
    }

    /// <summary>
    /// Takes the hearts one by one until none is left, so Play opens the hearts panel and not the
    /// level.
    /// </summary>
    void EnterWithoutHearts()
    {
        EnterMap(5);
        while (PlayerRuntimeData.PlayerEnergy() > 0)
            PlayerRuntimeData.PlayerEnergy(-1, false);
        OpenSelect();
        Tap(Play);
    }

    [Test]
    public void ThePromptNamesTheMissingDiamondsAfterTheQuestionHasGone()
    {
        EnterMap(5);
        SetDiamonds(25);
        UIManager.GetPanelByName<LevelSelectEnterBuyItemPanel>("LevelSelectEnterBuyItemPanel")!.FillInfo(103, NoBurn, 3, 40);
        UIManager.OpenPanel("LevelSelectEnterBuyItemPanel");
        Settle();
        run.Tap("EnterBuyItemBGImg/EnterBuyBtn");
        // The price is 40 and 25 are there, so 15 are missing. The prompt has to wait until the
        // question has closed, which is why it is looked for twice.
        Assert.That(World.Find("PromptPanel"), Is.Null);
        run.Seconds(1);
        Assert.That((Words("PromptPanel/BG/Info/InfoTxt")!.Contains(">15<"), Diamonds), Is.EqualTo((true, 25)));
    }
}
