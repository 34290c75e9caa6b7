/*
 * Plays inside a level and checks its bar, its pause menu, the purchases made on the way and what
 * leaving costs. A test enters through EnterLevel, which can change the level's data and bring
 * boosters, or through GiveUp, which goes on to the panel of a lost level; both work on the run
 * shared with the base class. Controls are then tapped by their path in the scene, and the test
 * compares the words shown with the stock, hearts and status that the game keeps.
 */
using System.Numerics;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;

namespace Tobrellan.Tests.Game.LevelUi;

/// <summary>The bar above a level, its pause, and leaving it.</summary>
public class InLevelTests : ScreenTest
{
    const int First = 10010011, UnlimitedHearts = 100505;
    const string Pause = "InteractionPanel/PauseBtn";
    const string Resume = "PauseBgPanel/BG/PauseReturnGameBtn", Leave = "PauseBgPanel/BG/PauseReturnMainBtn";
    const string PlayAgain = "GameFailPanel/BG/LevelSelectInfo/Btns/Normal/PlayBtn";
    const string Goal = "TargetLodingBG/TargetBG/TargetTxt";

    static List<LevelDemandFlyItem> Flying()
    {
        List<LevelDemandFlyItem> icons = [];
        World.All(icons);
        return icons;
    }

    /// <summary>
    /// Follows each icon frame by frame from its first visible place to the goal. Faults are
    /// gathered in a list during play and judged once at the end, together with the number of
    /// landings.
    /// </summary>
    [Test]
    public void IconsLeaveTheGuestLandOnTheGoalAndOnlyThenItRises()
    {
        Dictionary<LevelDemandFlyItem, List<Vector3>> ways = [];
        List<string> faults = [];
        var landed = 0;
        // The callback runs the frame itself and looks at the scene afterwards, so no position
        // between two frames is missed.
        run = Headless.Start(1, nextFrame: () =>
        {
            Loop.Frame(1 / 60.0);
            if (TargetLodingPanel.InScene?.GetTargetTransform() is not { } goal)
                return;
            // An icon is followed from the moment it can be seen, and stays followed if it fades
            // before it lands.
            foreach (var icon in Flying().Where(icon => icon.Img.Alpha > 0 || ways.ContainsKey(icon)))
            {
                var way = ways[icon] = ways.GetValueOrDefault(icon) ?? [];
                way.Add(icon.Object.Position with { Z = 0 });
                // Until the icon is within 0.01 of the goal only its place is noted; the checks
                // below need the whole way.
                if (Vector3.Distance(icon.Object.Position, goal.Position) > 0.01)
                    continue;
                List<Customer> guests = [];
                World.All(guests);
                // The start has to lie less than 4 units to the side of some guest and at least 1
                // below the goal.
                if (!guests.Exists(guest => Math.Abs(guest.Object.Position.X - way[0].X) < 4) || way[0].Y > goal.Position.Y - 1)
                    faults.Add($"began at {way[0]}, by no guest");
                // Thirty frames at 60 a second: the icon has to rest for half a second where it
                // began.
                if (way.Take(30).Any(place => Vector3.Distance(place, way[0]) > 0.01))
                    faults.Add($"moved from {way[0]} before its flight");
                // Forgetting the way lets the same object start a new one when it is used for
                // another flight.
                ways.Remove(icon);
                landed++;
            }
            if (landed == 0 && Bar.OldTarget > 0)
                faults.Add("the goal rose before anything had landed");
        });
        PlayerStand.Start(run);
        Dev.Level.Enter(run, First);
        new LevelBot(run, 1, 0.8f).Play();
        // Gives the last icons time to land, as one landing is expected for each step of the goal.
        run.Seconds(1.5);
        Assert.That(faults, Is.Empty);
        Assert.That((landed, Bar.OldTarget), Is.EqualTo((Bar.MaxTarget, Bar.MaxTarget)));
    }

    /// <summary>
    /// With a gold goal of 500 two icons fly and the badge shows. With gold at 0 the combo is the
    /// goal, so one flies without a badge.
    /// </summary>
    [TestCase(500, 2)]
    [TestCase(0, 1)]
    public void DoubleGoldSendsASecondCoinOnlyToAGoldGoal(int gold, int coins)
    {
        EnterLevel(First, change: level => level.goals = new Goals { gold = gold, combo = 50 }, boosters: DoubleGold);
        var arrivals = 0;
        // The second flight shows that an icon taken from the pool again keeps nothing of the
        // first. The arrival is reported once for each flight, even when two coins fly.
        for (var flight = 1; flight <= 2; flight++)
        {
            var icon = PoolTools.GetObj(AssetsManager.Load("Assets/Common/Prefab/Rewards/LevelDemandFlyItem.prefab")!).Get<LevelDemandFlyItem>()!;
            icon.FillInfo(DemondType.Gold, null, Bar.GetTargetTransform(), 0.4f, 0.5f, () => arrivals++, null, true);
            run.Seconds(0.8);
            Assert.That((Flying().Count, icon.Img.Alpha, icon.Badge.Object.Shown), Is.EqualTo((coins, 1, coins == 2)));
            run.Seconds(2);
            Assert.That((arrivals, Flying().Count), Is.EqualTo((flight, 0)));
        }
    }

    [Test]
    public void TheBarExplainsItsIconsAndNeverCountsDown()
    {
        EnterLevel(First, change: level => (level.goals, level.limits) = (new Goals { likes = 30 }, new Limits { noTrash = true, noBurn = true }));
        run.Seconds(2);
        foreach (var (icon, says) in new[] { ("TargetBG/TargetImg/targetIcon", "Make 30 guests happy"), ("RemainBG/RemainImg", $"{Bar.CurrentRemain} guests left") })
        {
            Tap("TargetLodingBG/" + icon);
            Assert.That(Words("LimitItem/LimitTxt"), Is.EqualTo(says));
        }
        // Limits follow the order trash, burning, so index 1 is the rule against burning.
        Tap(Bar.Limits[1].Get<LimitItem>()!);
        Assert.That((Words("LimitItem/LimitTxt"), World.Find("LimitItem")!.LocalScale.X), Is.EqualTo(("Burn nothing", 1.6f)));

        // After 12 the smaller 5 must change nothing: the bar still says 12/30.
        foreach (var amount in new[] { 12, 5 })
        {
            Bar.WillChangeCurrentTarget(amount);
            Bar.RefreshAnimTarget();
            Bar.ChangeTargetWithAnim();
            run.Seconds(1.2);
            Assert.That(Words(Goal), Is.EqualTo("12/30"));
        }
    }

    [Test]
    public void ALevelsTipsTakeTurns()
    {
        const int vezOnHerTravels = 401014, onPatience = 401013;
        var text = "TargetLodingBG/TipBG/TipText";
        EnterLevel(First, change: level => level.hintTextId = [vezOnHerTravels, onPatience]);
        // The first tip is read after one second and the second five seconds later, so the change
        // has to fall in between.
        run.Seconds(1);
        var first = Words(text);
        run.Seconds(5);
        Assert.That((first, Words(text)), Is.EqualTo((LanguageManager.Instance.GetText(vezOnHerTravels), LanguageManager.Instance.GetText(onPatience))));
        Assert.That(Bar.TipScroll, Is.False);
    }

    /// <summary>
    /// Boosters ticked during the pause are spent only on resuming. NoBurn already works in this
    /// level, so its 1 stays; Frost goes from 2 to 1, and Turbo from the 3 just bought to 2.
    /// </summary>
    [Test]
    public void ThePauseHoldsTheClocksAndItsBoostersWorkAfterIt()
    {
        EnterLevel(First, AllBoostersOpen, level => (level.goals, level.limits) = (new Goals { time = 60 }, new Limits()), boosters: NoBurn);
        PropManager.AddProp(NoBurn, 1, false);
        PropManager.AddProp(Frost, 2, false);
        run.Seconds(3);
        // Starts a combo countdown, so that the pause has a second clock to hold.
        Bar.SetIsCombo(true);
        Bar.UpdateCombeCountDown(true);
        Tap(Pause);
        var clocks = (Words("TargetLodingBG2/RemainBG/RemainTxt"), Bar.CurrentComboTime);
        // Makes sure that the level's clock was already moving; a clock still at zero would pass
        // the later comparison for nothing.
        Assert.That(clocks.Item1, Does.Match(@"^[1-9]/60$"));

        foreach (var booster in new[] { NoBurn, Frost, Turbo })
            Tap(Row(booster));
        Tap(Buy);
        run.Seconds(1.5);
        Assert.That((IsTicked(NoBurn), IsTicked(Turbo), Stock(Turbo)), Is.EqualTo((true, true, "3")));
        Assert.That((Words("TargetLodingBG2/RemainBG/RemainTxt"), Bar.CurrentComboTime), Is.EqualTo(clocks));

        Tap(Resume);
        Assert.That(new[] { NoBurn, Frost, Turbo }.Select(PropManager.GetPropCount), Is.EqualTo(new[] { 1, 1, 2 }));
        Assert.That((GameInstance.LevelCurrentStatus, Bar.freezeCombo!.Shown, Bar.Child("Buff/QuickPan")!.Shown), Is.EqualTo((EGameStatus.EGSRunning, true, true)));
    }

    [Test]
    public void ABoosterBoughtAtItsButtonFliesToTheGuestAtOnce()
    {
        const int lollipop = 100101;
        EnterLevel(First, AllBoostersOpen);
        // The lollipop needs a waiting guest to fly to.
        run.Until(() => World.First<Customer>() is { MyStatus: ECustomerStatus.CS_Waiting }, 20, "a waiting guest");
        run.Seconds(1);
        Tap("PropSockBtn");
        // Closing the offer without buying has to resume the level and leave the stock at zero.
        run.Key(Key.Escape);
        Settle();
        Assert.That((GameInstance.LevelCurrentStatus, PropManager.GetPropCount(lollipop)), Is.EqualTo((EGameStatus.EGSRunning, 0)));

        Tap("PropSockBtn");
        Assert.That(GameInstance.LevelCurrentStatus, Is.EqualTo(EGameStatus.EGSPaused));
        run.Tap(Buy);
        List<Customer> guests = [];
        World.All(guests);
        // Three are bought and one is used at once, which leaves 2. The picture on a guest's gauge
        // shows that it has arrived.
        run.Until(() => guests.Exists(guest => guest.SatisImg.Shown && guest.SatisImg.Get<Image>()!.Sprite == LevelIcons.Prop(lollipop)), 2, "the lollipop on the gauge");
        Assert.That((GameInstance.LevelCurrentStatus, PropManager.GetPropCount(lollipop)), Is.EqualTo((EGameStatus.EGSRunning, 2)));
    }

    [Test]
    public void TheLevelWaitsWhileThePlayerBuysSomethingElse()
    {
        EnterLevel(First, AllBoostersOpen);
        // Takes away the diamonds, so that Buy leads on to the shop.
        PlayerRuntimeData.PlayerDiamons(-Diamonds, false, EExpendTargetType.Undefined, 0, 0);
        run.Until(() => World.First<Customer>() is { MyStatus: ECustomerStatus.CS_Waiting }, 20, "a waiting guest");
        run.Seconds(1);
        Tap("PropSockBtn");
        Tap(Buy);
        Tap("ShopPanel/BG/BundlesToggle");
        Tap("bundle1/BoughtBtn");
        // The purchase is declined, and the level has to stay paused until the shop itself is
        // closed.
        StoreStand.Answer(run, buys: false);
        StoreStand.ReadReceipt(run);
        Assert.That((World.Find("PurchaseItemDialog"), GameInstance.LevelCurrentStatus), Is.EqualTo(((SceneObject?)null, EGameStatus.EGSPaused)));
        Tap("ShopPanel/BG/ExitButton");
        Assert.That(GameInstance.LevelCurrentStatus, Is.EqualTo(EGameStatus.EGSRunning));
    }

    /// <summary>
    /// The booster rows appear in three places. Each is reached in its own way, and from there the
    /// same purchase is made.
    /// </summary>
    [TestCase("map")]
    [TestCase("pause")]
    [TestCase("lost level")]
    public void ABundleBoughtOnTheWayIsThereWhenTheShopCloses(string place)
    {
        const string bundle = "bundle3";
        if (place == "lost level")
            GiveUp();
        else if (place == "map")
            EnterMap(AllBoostersOpen);
        else
            EnterLevel(First, AllBoostersOpen);
        if (place == "map")
            OpenSelect();
        if (place == "pause")
        {
            run.Seconds(3);
            Tap(Pause);
        }
        SetDiamonds(0);
        Tap(Row(Turbo));
        Tap(Buy);
        Tap("ShopPanel/BG/BundlesToggle");
        Tap($"{bundle}/BoughtBtn");
        StoreStand.Answer(run);
        StoreStand.ReadReceipt(run);
        RewardsStand.TapAway(run);
        // Added while the shop is still open, so the play button has to pick it up on return, just
        // as the rows pick up the bundle.
        PropManager.AddProp(UnlimitedHearts, 1, true);
        run.Seconds(1);
        Tap("ShopPanel/BG/ExitButton");
        run.Seconds(1);
        List<BoosterRow> rows = [];
        World.All(rows);
        Assert.That(rows, Is.Not.Empty);
        // Compares the number shown in each row with the real stock, so a row left stale by the
        // purchase fails.
        Assert.That(rows.ConvertAll(row => (row.ItemID, Stock(row.ItemID))), Is.EqualTo(rows.ConvertAll(row => (row.ItemID, $"{PropManager.GetPropCount(row.ItemID)}"))));
        Assert.That(PropManager.GetPropCount(Turbo), Is.Positive);
        Tap(Row(Turbo));
        Assert.That((IsTicked(Turbo), World.Find("PurchaseItemDialog")), Is.EqualTo((true, (SceneObject?)null)), "it is there to be taken along");
        if (place != "pause")
            Assert.That(World.First<LevelSelectFillInfo>()!.PlayBtn!.Child("Cost/Free")!.Shown, "unlimited hearts");
    }

    // Unlimited hearts save the question only as long as nothing else goes.
    [TestCase(false, false, "You lose a heart\nand all that you earned here.")]
    [TestCase(false, true, "You lose a heart\nand all that you earned here.\nYou also fall back in: Lucky Wheel")]
    [TestCase(true, true, "You lose all that you earned here.\nYou also fall back in: Lucky Wheel")]
    [TestCase(true, false, null)]
    public void WhoLeavesIsToldWhatItCosts(bool isHeartFree, bool hasWins, string? words)
    {
        EnterLevel(First);
        // The wheel's event has to be running for its wins to be at stake, so its end is set a day
        // ahead.
        JackpotLuckyWheelManager.CurrentEndtimeTicks = DateText.Seconds(Global.GetServerTimeUtc().AddDays(1));
        if (hasWins)
            PlayerRuntimeData.SetJackpotDataSequenWinTimes(true);
        if (isHeartFree)
            PropManager.AddProp(UnlimitedHearts, 1, true);
        run.Seconds(1);
        Tap(Pause);
        run.Tap(Leave);
        run.Seconds(0.5);
        // When no question is asked the panel is not found, and the chain gives null, which is
        // what the last case expects.
        Assert.That(World.Find("EnterReturnMainPanel/BG/Words")?.Get<Label>()?.Text, Is.EqualTo(words));
    }

    [Test]
    public void AStockExchangeLevelIsLostOnlyWhenLeavingIsConfirmed()
    {
        EnterLevel(First);
        WeeklyEventStand.BeginStockExchange();
        GameModeBase.LevelInfo!.levelType = (int)LevelType.LT_StockExchanege;
        run.Seconds(1);
        Tap(Pause);
        Assert.That(Words("StockExchangePanel/PanelBg/TipsText"), Does.Contain("0"));
        foreach (var cancel in new[] { "ContinueBtn", "CloseBtn" })
        {
            Tap(Leave);
            Tap("EnterReturnMainPanel/BG/" + cancel);
            Assert.That((WeeklyEventStand.StockResults, GameInstance.LevelCurrentStatus), Is.EqualTo((0, EGameStatus.EGSPaused)));
        }

        Tap(Leave);
        // The place is taken before the first tap, because the button may be gone by the second.
        // The impatient second tap must not count another loss or take another heart.
        var confirm = Headless.PlaceOf("EnterReturnMainPanel/BG/EnterBtn");
        run.Tap(confirm);
        run.Tap(confirm);
        run.Until(() => Scenes.Active.Name == PlayerStand.Map, 20, "the map");
        Assert.That((WeeklyEventStand.StockResults, PlayerRuntimeData.PlayerEnergy()), Is.EqualTo((1, 4)));
    }

    [Test]
    public void TheQuestionToBuyHoldsTheLevelAndChargesOnce()
    {
        EnterLevel(First);
        SetDiamonds(30);
        UIManager.GetPanelByName<RestaurantBuyPropPanel>("RestaurantBuyPropPanel")!.FillInfo(106, 100101, 3, 12);
        UIManager.OpenPanel("RestaurantBuyPropPanel");
        run.Seconds(0.5);
        Assert.That(GameInstance.LevelCurrentStatus, Is.EqualTo(EGameStatus.EGSPaused));
        // Two taps, one charge: 30 diamonds less 12 leave 18, and 3 pieces arrive.
        run.Tap("EnterBuyItemBGImg/EnterBuyBtn");
        Tap("EnterBuyItemBGImg/EnterBuyBtn");
        Assert.That((GameInstance.LevelCurrentStatus, Diamonds, PropManager.GetPropCount(100101)), Is.EqualTo((EGameStatus.EGSRunning, 18, 3)));
    }

    [Test]
    public void PlayingAgainAfterGivingUpSpendsExactlyOneBooster()
    {
        GiveUp();
        Tap(Row(NoBurn));
        // GiveUp left three, and one is taken into the new level.
        run.Tap(PlayAgain);
        WaitForLevel();
        Assert.That((PropManager.GetPropCount(NoBurn), PropManager.IsUseNoBurn, Bar.Child("Buff/NoBurnPan")!.Shown), Is.EqualTo((2, true, true)));
    }

    [Test]
    public void HeartsAndBoostersCanBeBoughtAfterALostLevelToo()
    {
        GiveUp();
        // Without hearts, Play has to open the panel that sells them. The refill is to five, of
        // which the new level takes one.
        while (PlayerRuntimeData.PlayerEnergy() > 0)
            PlayerRuntimeData.PlayerEnergy(-1, false);
        Tap(Row(Turbo));
        Tap(Buy);
        Tap(PlayAgain);
        Assert.That(Words("EnergyBuyPanel/BG/HeartTxt"), Does.Match(@"^\d+m \d+s$"));
        run.Tap("EnergyBuyPanel/BG/RestoreBtn1");
        run.Until(() => World.Find(PlayAgain) is not null, 5, "the way back in");
        Settle();
        run.Tap(PlayAgain);
        WaitForLevel();
        Assert.That((PropManager.GetPropCount(Turbo), PropManager.IsUseCutDownCookTime, PlayerRuntimeData.PlayerEnergy()), Is.EqualTo((2, true, 4)));
    }

    /// <summary>
    /// Loses a level by a limit of three seconds and turns down the offer to go on. Afterwards the
    /// panel of the lost level is open, with three NoBurn in stock.
    /// </summary>
    void GiveUp()
    {
        EnterLevel(First, AllBoostersOpen, level => level.limits = new Limits { timer = 3 });
        PropManager.AddProp(NoBurn, 3, false);
        run.Until(() => WaitFinishPanel.IsWork, 60, "the offer to go on");
        run.Seconds(1.5);
        run.Tap("WaitFinishPanel/BG/ConfirmBtn");
        run.Until(() => World.First<GameFailPanel>() is { OpenPanelOver: true }, 20, "the way back in");
        run.Seconds(2);
    }
}
