/*
 * Plays lost levels through to the player's way out and checks what is shown, paid and kept. A
 * test enters a level and loses it, either by calling Settlement or by letting the level run, then
 * waits for WaitFinishPanel, the offer to go on. From there it takes the offer with diamonds,
 * stock, a video or a store pack, or gives up and goes on from GameFailPanel. Run moves the game's
 * clock, and the checks read the panels, the player's stock and IsRunning.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.LevelUi;

/// <summary>Why a level is lost, how it goes on, and what follows when the player gives up.</summary>
public class LossTests : ResultTest
{
    const int NoBurning = 10020281, ComboLevel = 10020271;
    const int QuickCooking = 100202, ComboBooster = 100204, Steak = 1;
    const string Buy = Offer + "RescuedBtns/BuyItemBtn", Watch = Offer + "RescuedBtns/WatchAdBtn";
    const string Reason = "GameFailReasonPanel/";

    /// <summary>
    /// The price is a third of the table's cost, rounded down by the integer division: a cost of
    /// 100 would give 33.
    /// </summary>
    static int PriceOf(int row) => CDManager.Data<StoreInfoTable>().GetItemCost(row) / 3;

    /// <summary>
    /// A snapshot in seat order. Two of them can be compared guest by guest as long as nobody comes
    /// or goes in between.
    /// </summary>
    static float[] Patience => [.. Kitchen.CusManager.CurOnSeatCustomer.Select(guest => guest.Satisfaction)];

    /// <summary>
    /// Forces the clock's verdict right after entering instead of playing the time out, and returns
    /// when the offer is ready for taps.
    /// </summary>
    void RunOutOfTime()
    {
        Enter(ClockLevel);
        Kitchen.Settlement(ECheckResult.ECR_TimeOverFail);
        WaitForOffer();
    }

    /// <summary>
    /// Aims at the offset of the hit shape, not at the thing's origin, by way of a world point and
    /// a screen point. A thing without a HitShape throws here.
    /// </summary>
    void Tap(SceneObject thing) => Run.Tap(Camera.Main.ToScreen(thing.ToWorldPoint(new(thing.Get<HitShape>()!.Offset, 0))));

    /// <summary>
    /// Returns as soon as the level stops, before the offer comes, so that SecondsUntilOffer can
    /// measure from the loss. The ring counts as placed when some burnt food lies within 0.5 of it.
    /// </summary>
    void BurnASteak()
    {
        Tap(((Kitchen)Kitchen).SlotFor(Steak)!);
        Run.Until(() => !IsRunning, 60, "the smoke");
        var foods = new List<DmProduct>();
        World.All(foods);
        Assert.That(foods.Exists(food => food.IsBurn && (food.Object.Position - World.Find(Reason + "Circle1")!.Position).Length() < 0.5), "the ring is on the steak");
    }

    /// <summary>
    /// Measures from the call, so it has to follow the loss directly.
    /// </summary>
    double SecondsUntilOffer()
    {
        var began = Clock.Now;
        Run.Until(() => WaitFinishPanel.IsWork, 5, "the offer");
        return Clock.Now - began;
    }

    /// <summary>
    /// The first burnt steak brings the girl with her words and a wait of 3 seconds; the second, in
    /// the same level, brings neither and takes 2. Between them another chance is bought, which
    /// must resume the level with the same time on the clock.
    /// </summary>
    [Test]
    public void BurntFoodIsExplainedOnceAndAnotherChanceGoesOnWhereTheLevelStood()
    {
        Enter(NoBurning);
        GameModeBase.MaxTime = 300;
        BurnASteak();
        Assert.That((IsSeen(Reason + "TopPos/GirlPos/GirlAnim"), Text("DialogTxt")), Is.EqualTo((true, Text(300021))));
        // Taken after the loss and before the offer, so that the 20 seconds spent in front of the
        // offer must not show in them.
        var (patience, clock, diamonds) = (Patience, Text("RemainTxt"), Diamonds);
        Assert.That(patience, Is.Not.Empty);
        Assert.That(SecondsUntilOffer(), Is.EqualTo(3).Within(0.1));

        Run.Seconds(20);
        Assert.That((Text("MessageTxt_1"), Text("MessageTxt_2"), Text("BuyTxt")), Is.EqualTo((Text(300016), Text(300011), $"{PriceOf(111)}")));
        Assert.That(Patience, Is.EqualTo(patience));
        Assert.That(Text(Offer + "Score/Text"), Is.EqualTo(Text("TargetTxt")), "the offer tells how near the goal is");
        Run.Tap(Buy);
        Run.Frames(2);
        // The chance goes straight to work: the diamonds fall by one price and no MoreChance stays
        // in stock.
        Assert.That((IsRunning, diamonds - Diamonds, PropManager.GetPropCount(MoreChance)), Is.EqualTo((true, PriceOf(111), 0)));
        Assert.That(Text("RemainTxt"), Is.EqualTo(clock));
        // The two frames since the tap may cost a little patience, hence the 0.2. Not.Empty is
        // needed because All passes on an empty list.
        Assert.That(Patience.Zip(patience, (now, then) => now - then), Is.Not.Empty.And.All.GreaterThan(-0.2f), "nobody has waited meanwhile");

        Run.Seconds(1);
        BurnASteak();
        Assert.That((IsSeen(Reason + "TopPos/GirlPos/GirlAnim"), IsSeen(Reason + "TopPos/BubbleDialog")), Is.EqualTo((false, false)));
        Assert.That(SecondsUntilOffer(), Is.EqualTo(2).Within(0.1));
    }

    /// <summary>
    /// A row gives the level, the prop owned, the id of the words, and the seconds or guests
    /// gained, one of which is 0. With nothing owned, diamonds buy 15 seconds or 3 guests; props
    /// 100305 and 100304 raise that to 30 seconds and 5 guests.
    /// </summary>
    [TestCase(ClockLevel, 0, 300013, 15, 0)]
    [TestCase(ClockLevel, MoreTime, 300012, 15, 0)]
    [TestCase(ClockLevel, 100305, 300092, 30, 0)]
    [TestCase(10010011, 0, 300015, 0, 3)]
    [TestCase(10010011, 100304, 300094, 0, 5)]
    public void TheOfferAnswersTheLossFromStockOrForDiamonds(int level, int owned, int words, int seconds, int guests)
    {
        Enter(level);
        // Two in stock, so that the count reads x2 and a use that took both would be noticed.
        if (owned != 0)
            PropManager.AddProp(owned, 2, false);
        // No settlement is forced here: the level runs on until it is lost by itself.
        WaitForOffer();
        Assert.That((Text("MessageTxt_2"), World.Find("ItemCountTxt")?.Get<Label>()!.Text), Is.EqualTo((Text(words), owned == 0 ? null : "x2")));
        var diamonds = Diamonds;
        // The second tap follows at once, to check that an impatient player gives one price or one
        // prop, not two.
        Run.Tap(Buy);
        Run.Tap(Buy);
        Run.Seconds(0.2);
        Assert.That((IsRunning, diamonds - Diamonds), Is.EqualTo((true, owned == 0 ? PriceOf(seconds > 0 ? 101 : 102) : 0)));
        Assert.That(owned == 0 || PropManager.GetPropCount(owned) == 1);
        // RemainTxt counts seconds in one level and guests in the other. As one of the two numbers
        // is 0, their sum is the expected value, for instance 15 + 0 or 0 + 3. The tolerance of 1
        // covers the time since the tap.
        Assert.That(int.Parse(Text("RemainTxt")), Is.EqualTo(seconds + guests).Within(1));
    }

    [Test]
    public void WithoutDiamondsTheOfferStaysAndEscGivesUp()
    {
        Enter(ClockLevel);
        // With false the number replaces the balance instead of being added to it, so the player
        // is left with 1 diamond, too little for the offer.
        PlayerRuntimeData.PlayerDiamons(1, false, EExpendTargetType.Undefined, 0, 0);
        Kitchen.Settlement(ECheckResult.ECR_TimeOverFail);
        Run.Until(() => WaitFinishPanel.IsWork, 5, "the offer");
        UIManager.ClosePanel("WaitFinishPanel");   // while it is still opening
        Run.Seconds(1);
        // A price the player cannot pay begins with a colour tag, while an affordable one is the
        // bare number.
        Assert.That(Text("BuyTxt"), Does.StartWith("<color=#fff000>"));
        Run.Tap(Buy);
        Run.Seconds(1);
        Assert.That((WaitFinishPanel.IsWork, Diamonds, IsSeen("ShopPanel")), Is.EqualTo((true, 1, true)));
        // The first Esc closes the shop and leaves the offer standing; the second reaches the
        // offer and gives the level up.
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That((WaitFinishPanel.IsWork, IsSeen("ShopPanel")), Is.EqualTo((true, false)));
        Run.Key(Key.Escape);
        Run.Until(() => IsSeen("GameFailPanel"), 10, "the lost level's panel");
    }

    [Test]
    public void WhatAPackBringsIsUsedWithoutAnotherPurchase()
    {
        Enter(ClockLevel);
        PlayerRuntimeData.PlayerDiamons(1, false, EExpendTargetType.Undefined, 0, 0);
        Kitchen.Settlement(ECheckResult.ECR_TimeOverFail);
        WaitForOffer();
        Run.Tap(Buy);
        Run.Seconds(1);
        // The props arrive while the shop is open, after the offer was first shown without any.
        // Back at the offer, Buy must notice them: one of the two is used, one is left, and the
        // single diamond stays.
        PropManager.AddProp(MoreTime, 2, false);
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Run.Tap(Buy);
        Run.Seconds(0.2);
        Assert.That((IsRunning, Diamonds, PropManager.GetPropCount(MoreTime)), Is.EqualTo((true, 1, 1)));
    }

    [TestCase(Video.Watched)]
    [TestCase(Video.ClosedEarly)]
    [TestCase(Video.Failed)]
    public void OnlyAWatchedVideoGoesOnAndUsesUpTheDaysTurn(Video video)
    {
        RunOutOfTime();
        var diamonds = Diamonds;
        Play(video, Watch);
        Assert.That((IsRunning, Diamonds), Is.EqualTo((video == Video.Watched, diamonds)));
        if (video != Video.Watched)
        {
            // A video that failed or was broken off locks its button for this offer, so the level
            // is resumed with diamonds to reach a second loss.
            Assert.That(World.Find(Watch)!.Get<Button>()!.Usable, Is.False);
            Run.Tap(Buy);
        }
        // WaitForOffer looks at IsWork first, so the old offer gets a second to go away before the
        // next one is awaited.
        Run.Seconds(1);
        WaitForOffer();
        // After a watched video the next offer comes without the button; after the other two
        // outcomes it is there again.
        Assert.That(IsSeen(Watch), Is.EqualTo(video != Video.Watched));
    }

    [Test]
    public void PlayingAgainWithABoosterTakesOneAndPutsItToWork()
    {
        Enter(NoBurning);
        PropManager.AddProp(QuickCooking, 3, false);
        Kitchen.Settlement(ECheckResult.ECR_CustomerOverFail);
        GiveUp();
        Assert.That(IsSeen("HeartBroken"));
        // Read after giving up, so that the difference covers just the booster chosen for the next
        // try.
        var stock = PropManager.GetPropCount(QuickCooking);
        Run.Tap(Headless.PlaceOf(World.First<LevelSelectFillInfo>()!.GetselectPanelItem(QuickCooking)!.Object));
        // The place is looked up once, because the button may already be leaving when the second
        // tap comes. Both taps together must take one booster.
        var play = Headless.PlaceOf(Retry + "Btns/Normal/PlayBtn");
        Run.Tap(play);
        Run.Tap(play);
        Run.Until(() => !IsSeen("GameFailPanel") && IsRunning, 30, "the level again");
        Assert.That((stock - PropManager.GetPropCount(QuickCooking), PropManager.IsUseCutDownCookTime), Is.EqualTo((1, true)));
        Assert.That(PlayerRuntimeData.sIsSelectLevelUIOpened, Is.False);
    }

    [Test]
    public void ALevelThatWasGivenUpSellsNoBooster()
    {
        Enter(NoBurning);
        Run.Until(() => World.First<InteractionPanel>() is { isAllCan: true }, 20, "the first order");
        Kitchen.Settlement(ECheckResult.ECR_CustomerOverFail);
        WaitForOffer();
        Run.Tap(Offer + "ConfirmBtn");
        // Waits until the offer no longer lies over the booster's button. Otherwise the tap might
        // not reach it, and the missing dialog would prove nothing.
        Run.Until(() => UiInput.ControlAt(Headless.PlaceOf("PropSockBtn"))?.Name == "PropSockBtn", 2, "the offer's leaving");
        Run.Tap("PropSockBtn");
        Assert.That(IsSeen("PurchaseItemDialog"), Is.False);
    }

    [Test]
    public void PlayingAgainAtOnceLeavesNoPanelToWaitFor()
    {
        RunOutOfTime();
        Run.Tap(Offer + "ConfirmBtn");
        Run.Until(() => IsSeen("GameFailPanel"), 10, "the lost level's panel");
        // Half a second is shorter than the pause in GiveUp, which is why that method is not used
        // here.
        Run.Seconds(0.5);
        Run.Tap(Retry + "Btns/Normal/PlayBtn");
        Run.Until(() => !IsSeen("GameFailPanel") && IsRunning, 30, "the level again");
        Assert.That(MultiPanelCtrl.Instance.IsNeedAddQueue(), Is.False);
    }

    /// <summary>
    /// Closes the panel once soon after it appears and once after it has stood for 2 seconds. The
    /// flag is true while the panel is up and has to fall with the tap itself, before the map is
    /// there.
    /// </summary>
    [TestCase(0.4)]
    [TestCase(2)]
    public void TheCrossLeadsToTheMapAndNoLevelCountsAsOpen(double after)
    {
        RunOutOfTime();
        Run.Tap(Offer + "ConfirmBtn");
        Run.Until(() => IsSeen("GameFailPanel"), 10, "the lost level's panel");
        Run.Seconds(after);
        Assert.That(PlayerRuntimeData.sIsSelectLevelUIOpened);
        Run.Tap(Headless.PlaceOf(World.First<GameFailPanel>()!.CloseBtn!.Object));
        Assert.That(PlayerRuntimeData.sIsSelectLevelUIOpened, Is.False);
        WaitForMap();
    }

    [TestCase(Video.Watched)]
    [TestCase(Video.ClosedEarly)]
    [TestCase(Video.Failed)]
    public void OnlyAWatchedVideoBringsTheGiftOnTheSign(Video video)
    {
        RunOutOfTime();
        GiveUp();
        var gift = World.First<GameFailPanel>()!.AdGift;
        // The gift may be gold, hearts, diamonds or a prop, and these are counted in different
        // places, so the gift's id chooses which count is compared before and after the video.
        int Owned() => (EProp)gift.PropID switch
        {
            EProp.EP_PropGolds => Gold,
            EProp.EP_PropHeart => PlayerRuntimeData.PlayerEnergy(),
            EProp.EP_PropDiamonds => PlayerRuntimeData.PlayerDiamons(),
            _ => PropManager.GetPropCount(gift.PropID),
        };
        var before = Owned();
        Play(video, "adBtn");
        Assert.That((Owned() - before, IsSeen("RewardsPanel")), Is.EqualTo(video == Video.Watched ? (gift.Count, true) : (0, false)));
        if (video == Video.Watched)
        {
            // The rewards panel has to be tapped away before the retry button can be used.
            Run.Seconds(1);
            TapAnywhere();
            Run.Seconds(1);
        }
        // The sign allows one try: its button is locked after a failed or broken-off video as
        // well.
        Assert.That(World.Find("adBtn")!.Get<Button>()!.Usable, Is.False);
        Run.Tap(Retry + "Btns/Normal/PlayBtn");
        Run.Until(() => !IsSeen("GameFailPanel") && IsRunning, 30, "the level again");
    }

    /// <summary>
    /// The second loss brings a tutorial and one ComboBooster, which is put to use in the next try.
    /// If the stock starts at 0, it reads 1 through the three steps and 0 once the level runs. The
    /// first and third losses bring neither.
    /// </summary>
    [Test]
    public void TwoLostComboLevelsBringTheirBoosterOnce()
    {
        Enter(ComboLevel);
        for (var loss = 1; loss <= 3; loss++)
        {
            var stock = PropManager.GetPropCount(ComboBooster);
            Kitchen.Settlement(ECheckResult.ECR_TimeOverFail);
            GiveUp();
            Assert.That(IsSeen("GameFailPanelTutorial(Clone)"), Is.EqualTo(loss == 2), $"loss {loss}");
            foreach (var step in loss == 2 ? new[] { "step1", "step2", "step3" } : [])
            {
                Run.Until(() => IsSeen(step), 1, step);
                Assert.That(PropManager.GetPropCount(ComboBooster), Is.EqualTo(stock + 1));
                TapAnywhere();
            }
            // After the tutorial's last step the level starts by itself, so the button is tapped
            // just after the other losses.
            if (loss != 2)
                Run.Tap(Retry + "Btns/Normal/PlayBtn");
            Run.Until(() => !IsSeen("GameFailPanel") && IsRunning, 30, "the level again");
            Assert.That((PropManager.IsUseFreezeCombo, PropManager.GetPropCount(ComboBooster)), Is.EqualTo((loss == 2, stock)));
        }
    }

    // Rescue packs

    void BuyPack(bool pays)
    {
        // Needs the offer on screen. The store answers here, but the receipt is left for the
        // caller to read with ReadReceipt, so a test can also stop in between.
        Run.Tap("WaitFinishPanel/BG/PacksBtn");
        Run.Seconds(1);
        Run.Tap("First");
        StoreStand.Answer(Run, pays);
    }

    [Test]
    public void APaidPackIsInTheFileBeforeAnyDialogIsClosed()
    {
        RunOutOfTime();
        var diamonds = Diamonds;
        BuyPack(pays: true);
        // The kill comes before the receipt is read or a dialog is closed, so the 720 diamonds and
        // 4 props must have been saved with the payment itself.
        KillAndStartAgain();
        Assert.That((Diamonds - diamonds, PropManager.GetPropCount(MoreTime)), Is.EqualTo((720, 4)));
    }

    [Test]
    public void APackLetsTheLevelGoOnWhenItHasBeenShownAndARefusalLeadsBackToTheOffer()
    {
        RunOutOfTime();
        BuyPack(pays: false);
        StoreStand.ReadReceipt(Run);
        // After a refusal the offer must be back at its full scale of 1, not merely present.
        Assert.That((IsSeen("GameFailGiftShopPanel"), World.Find("WaitFinishPanel")!.LocalScale.X), Is.EqualTo((false, 1f)));

        BuyPack(pays: true);
        StoreStand.ReadReceipt(Run);
        Run.Seconds(2);
        // The level stays halted for as long as the rewards are shown.
        Assert.That((IsSeen("RewardsPanel"), IsRunning), Is.EqualTo((true, false)));
        TapAnywhere();
        Run.Seconds(4);
        // One of the pack's 4 MoreTime is spent without a tap on Buy, which leaves 3.
        Assert.That((IsRunning, PropManager.GetPropCount(MoreTime), IsSeen("WaitFinishPanel")), Is.EqualTo((true, 3, false)));
    }

    [Test]
    public void DiamondsFromTheShopLetTheLevelGoOn()
    {
        RunOutOfTime();
        PlayerRuntimeData.PlayerDiamons(0, false, EExpendTargetType.Undefined, 0, 0);
        Run.Tap("BuyItemBtn");
        Run.Seconds(2);
        Run.Tap("pack1/BuyBtn");
        StoreStand.Answer(Run);
        StoreStand.ReadReceipt(Run);
        Run.Seconds(4);
        Assert.That((IsRunning, IsSeen("ShopPanel"), IsSeen("WaitFinishPanel")), Is.EqualTo((true, false, false)));
        // The balance was 0 and the level went on without another tap on the offer, so what is
        // left is the shop pack less the price.
        Assert.That(Diamonds, Is.InRange(1, 149));
    }

    [Test]
    public void WithoutAStoreThePacksDoNotOpen()
    {
        // The store is out of reach before the offer appears. The packs' panel then gives way to
        // the offline dialog, and the offer stays at work behind it.
        Faults.Set("store.", NetFault.Error);
        RunOutOfTime();
        UIManager.OpenPanel("GameFailGiftShopPanel");
        Run.Seconds(1);
        Assert.That((IsSeen("GameFailGiftShopPanel"), IsSeen("NetOffLineDialog"), WaitFinishPanel.IsWork), Is.EqualTo((false, true, true)));
    }
}
