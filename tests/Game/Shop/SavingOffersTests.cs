/*
 * Plays the time-limited saving offers through the running game: buttons are tapped, Run.Travel
 * moves the date, and StoreStand gives the store's answer to a purchase. The tests that use the
 * map call Enter first, and the growth package tests then call ResetData before opening its panel.
 * A purchase goes through BuyWithTwoTaps, after which a test either reads the receipt or uses
 * KillAndComeBack to see what had reached the save. The settings tests skip the screen and hand
 * JSON from BankOf or Period straight to the managers. Results are compared as differences in
 * diamonds, stock and owned goods.
 */
using System.Text.Json;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ActivityForPiggyBank;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Shop;

/// <summary>The piggy bank, the growth package and the mix and match pack.</summary>
public class SavingOffersTests : MapTest
{
    const string ClaimBtn = "DailyCheckPanel/DailyCheckBtn";

    /// <summary>
    /// Read anew on every access, so a test has to store the value before a purchase to compare
    /// with it afterwards.
    /// </summary>
    static int Diamonds => PlayerRuntimeData.PlayerDiamons();
    static int Stock => PlayerRuntimeData.GetPiggyBankStock();
    static ActivityForPiggyBankManager Bank => ActivityForPiggyBankManager.Instance;
    static GrowthPackageDataMgr Package => GrowthPackageDataMgr.Instance;

    /// <summary>
    /// Counts from the server's UTC date rather than the device's, so 0 is today and -1 is a date
    /// that has passed.
    /// </summary>
    static string InDays(int days) => DateText.Write(Global.GetServerTimeUtc().Date.AddDays(days));

    /// <summary>
    /// Piggy bank settings as JSON, valid by default. The product wants a min of 100, so a max
    /// below that makes the settings bad without touching anything else.
    /// </summary>
    static string BankOf(int endsIn = 7, int model = 1, int max = 300, bool isForce = false) => JsonSerializer.Serialize(new PiggyBankInfo
    {
        startDate = InDays(0), endDate = InDays(endsIn), model = model, isForce = isForce, max = max,
        products = [new(), new() { name = "piggybank1", min = 100 }],
    });

    /// <summary>
    /// With two dollar signs only doubled braces are filled in, so the single ones stay as JSON.
    /// ABadPeriodIsLeftOut replaces pieces of this text literally, so its spacing and quotes must
    /// match the cases there.
    /// </summary>
    static string Period(string title) => $$"""
        { "title": "{{title}}", "startDate": "{{InDays(0)}}", "endDateForPurchase": "{{InDays(4)}}", "productId": "dailyloginpack", "discount": "80",
          "diamonds": { "id": 100401, "basic": 650 }, "subsequent": { "a": 50, "b": 20 }, "package": { "100204": 1 } }
        """;

    void Enter() => PlayerStand.EnterMap(Run, "en", 25);

    void Press(string button)
    {
        Run.Seconds(0.5);
        Run.Tap(button);
        Run.Seconds(1.5);
    }

    /// <summary>
    /// The second press goes straight to the button with no game time in between, and only one
    /// answer is given. A second order would show up as a double payment. The receipt is left
    /// unread, so the caller decides what happens next.
    /// </summary>
    void BuyWithTwoTaps(string button)
    {
        Run.Tap(button);
        World.Find(button)!.Get<Button>()!.Press();
        StoreStand.Answer(Run);
        Run.Seconds(0.1);
    }

    /// <summary>
    /// The last value is the panel that opens by itself on entering the map. The piggy bank has
    /// none, so its case goes directly to the button.
    /// </summary>
    [TestCase("PiggyBank", HubEntries.PiggyBank, null)]
    [TestCase("GrowthPackage", HubEntries.Growth, "GrowthPackagePanel")]
    [TestCase("MixPack", HubEntries.MixGift, "MixGiftPackPanel")]
    public void TheCalendarBringsEachToTheHubAndTakesItAway(string row, string button, string? panel)
    {
        Calendar.UseShipped();
        Calendar.Rows = [Calendar.Row(row)!];
        // Goes to one hour after the start of the row's latest period within the coming year, so
        // the test does not depend on the day it is run.
        Run.Travel(Calendar.Row(row)!.LatestStarted(Clock.DeviceUtc.AddYears(1))!.Start.AddHours(1) - Clock.DeviceUtc);
        PlayerStand.EnterMap(Run, "en", 40);
        if (panel is not null)
        {
            // The panel has to be closed before the hub button is looked for.
            Run.Until(() => IsOpen(panel), 10, panel);
            Run.Seconds(1);
            UIManager.ClosePanel(panel);
            Run.Seconds(1);
        }
        Run.Until(() => ActivityPanelNew.OnMap?.ButtonOf(button).Shown == true, 10, "its button");
        // A week on, the period must be over and the button gone without entering the map again.
        Run.Travel(TimeSpan.FromDays(7));
        Run.Seconds(2);
        Assert.That(ActivityPanelNew.OnMap!.ButtonOf(button).Shown, Is.False);
    }

    [Test]
    public void WinsFillThePigAndItsDiamondsAreSavedBeforeItBreaks()
    {
        Enter();
        // The bank starts with 50, and the three levels add 15, 20 and 25, which gives 65, 85 and
        // 110.
        ActivityForPiggyBankManager.Try(50);
        List<int> stocks = [];
        foreach (var level in (int[])[10010011, 10010012, 10010013])
        {
            // The amount added depends on the current level, so this must be set before
            // GetPiggyBankAddCount is asked.
            GameModeBase.LevelInfo = CDManager.Data<LevelInfoTable>().GetLevelInfo(level);
            Bank.CreatPiggyBankAddition(Bank.GetPiggyBankAddCount());
            stocks.Add(Stock);
        }
        Assert.That(stocks, Is.EqualTo(new[] { 65, 85, 110 }));

        var before = Diamonds;
        Press(HubEntries.PiggyBank);
        Run.Tap("Purchase_Button");
        // A cancelled purchase must neither pay out nor empty the bank.
        StoreStand.Answer(Run, buys: false);
        StoreStand.ReadReceipt(Run);
        Assert.That((Diamonds, Stock), Is.EqualTo((before, 110)));
        BuyWithTwoTaps("Purchase_Button");
        // Killed before the receipt is read, so the 110 diamonds and the empty stock can only come
        // from the save. Coming back a month later must not undo or repeat the payment.
        KillAndComeBack(later: TimeSpan.FromDays(30));
        Assert.That((Diamonds - before, Stock, Bank.GetPiggyBankState()), Is.EqualTo((110, 0, true)));
    }

    [Test]
    public void NewSettingsEmptyOrCutTheBankOnlyWhenTheyShould()
    {
        PlayerStand.Start(Run);
        Bank.SetPiggyBankInfo(BankOf());
        // More than fits: the stock stops at the max of 300.
        Bank.CreatPiggyBankAddition(500);
        // The end date is unchanged, so the stock of 300 stays although it is now above the max of
        // 200, and the next 15 are not added.
        Bank.SetPiggyBankInfo(BankOf(max: 200));
        Bank.CreatPiggyBankAddition(15);
        Assert.That(Stock, Is.EqualTo(300), "the same end, and a smaller bank takes nothing out");
        // Broken JSON, no fields, an end that has passed, and a max of 50 under the product's min
        // of 100. The last one also has a new end date, so accepting it would empty the bank.
        foreach (var bad in (string[])["{", "{}", BankOf(endsIn: -1), BankOf(endsIn: 9, max: 50)])
            Bank.SetPiggyBankInfo(bad);
        Assert.That((Stock, Bank.GetPiggyBankMax()), Is.EqualTo((300, 200)), "bad settings");
        // A different end date counts as a new bank and starts from zero, with the max back at
        // 300.
        Bank.SetPiggyBankInfo(BankOf(endsIn: 8));
        Assert.That(Stock, Is.Zero, "another end");

        // Once bought, the bank ignores new settings even with another end date, until they are
        // forced.
        Bank.SetPiggyBankIsBought();
        Bank.CreatPiggyBankAddition(250);
        Bank.SetPiggyBankInfo(BankOf(endsIn: 20, model: 2, max: 150));
        Assert.That((Stock, Bank.GetPiggyBankMax()), Is.EqualTo((250, 300)), "bought");
        // Forcing cuts the 250 down to the new max of 150 instead of emptying the bank.
        Bank.SetPiggyBankInfo(BankOf(endsIn: 20, model: 2, max: 150, isForce: true));
        Assert.That((Stock, Bank.GetPiggyBankMax()), Is.EqualTo((150, 150)), "forced");
    }

    /// <summary>
    /// 650 comes with the purchase and 260 from the daily claims. Missing day 3 costs that day's 20
    /// diamonds and also the gift.
    /// </summary>
    [TestCase(0, 650 + 260, 1)]
    [TestCase(3, 650 + 240, 0)]
    public void TheGrowthPackagePaysEachDayOnItsDayAndTheGiftOnlyWithoutAGap(int missedDay, int diamonds, int gifts)
    {
        const int gift = 100304;
        Enter();
        Package.ResetData();
        var (before, giftsBefore) = (Diamonds, Owned(gift));
        Press(HubEntries.Growth);
        BuyWithTwoTaps("DailyCheckPanel/PurchaseBtn");
        StoreStand.ReadReceipt(Run);
        RewardsStand.TapAway(Run);
        for (var day = 1; day <= 10; day++)
        {
            Run.Seconds(1);
            // Taps again after a successful claim to show that a day pays once. The loop ends as
            // soon as a tap brings no rewards.
            for (var tap = 0; tap < 3 && day != missedDay; tap++)
            {
                Run.Tap(ClaimBtn);
                Run.Seconds(0.1);
                if (!IsOpen("RewardsPanel"))
                    break;
                RewardsStand.TapAway(Run);
                Run.Seconds(2);
            }
            // A new period arriving while the bought one is running must not replace it or change
            // the totals.
            Package.CheckIfHasGrowthPackageMessage(day < 10 ? Period("another") : "{}");
            Run.Travel(TimeSpan.FromDays(1));
        }
        Run.Seconds(1);
        Assert.That((Diamonds - before, Owned(gift) - giftsBefore, Package.CheckGrowthPackageState()), Is.EqualTo((diamonds, gifts, false)));
    }

    /// <summary>
    /// With 40 seconds left the first day's 50 comes on top of the 650; with 120 left it does not.
    /// </summary>
    [TestCase(40, 700)]
    [TestCase(120, 650)]
    public void WhoBuysJustBeforeMidnightGetsTheFirstDayWithIt(int secondsLeft, int diamonds)
    {
        Enter();
        Package.ResetData();
        Press(HubEntries.Growth);
        var now = Global.GetServerTimeUtc();
        // Moves to the given number of seconds before the server's midnight, after the panel is
        // open, so that opening it does not use up the time.
        Run.Travel(now.Date.AddDays(1).AddSeconds(-secondsLeft) - now);
        var before = Diamonds;
        BuyWithTwoTaps("DailyCheckPanel/PurchaseBtn");
        KillAndComeBack();
        Assert.That(Diamonds - before, Is.EqualTo(diamonds));
    }

    /// <summary>
    /// Each case spoils one thing: a missing product id, an unknown item, text for a number, and a
    /// start far in the future. The last moves the real date to a key of its own, which keeps the
    /// JSON valid.
    /// </summary>
    [TestCase("\"productId\"", "\"product\"")]
    [TestCase("100204", "999")]
    [TestCase("\"b\": 20", "\"b\": \"many\"")]
    [TestCase("\"startDate\": \"", "\"startDate\": \"2999-01-01\", \"was\": \"")]
    public void ABadPeriodIsLeftOut(string good, string bad)
    {
        PlayerStand.Start(Run);
        Package.CheckIfHasGrowthPackageMessage(Period("good"));
        Package.CheckIfHasGrowthPackageMessage(Period("bad").Replace(good, bad));
        Assert.That(PlayerRuntimeData.GetGrowthPackageBasicData()!.title, Is.EqualTo("good"));
    }

    [Test]
    public void TheMixPackKeepsItsTwelveGoodsAndSellsThePickedOnesOnce()
    {
        const int ownedFrame = 104061;
        Enter();
        PropManager.AddProp(ownedFrame, 1, false);
        // Gives the player a history of much-used items before the pack is put together, so this
        // must come before Try.
        foreach (var favourite in (int[])[100202, 100204, 100305, 100103, 100301])
        {
            for (var use = 0; use < 20; use++)
                PlayerRuntimeData.SetPlayerUseProp(favourite);
        }
        MixGiftPackMgr.Try();
        Press(HubEntries.MixGift);
        var goods = Places();
        Assert.That(goods.Select(one => one.Id), Is.Unique.And.Contain(100902).And.Not.Contain(ownedFrame));
        Press("MixGiftPackPanel/BG/CloseBtn");
        Press(HubEntries.MixGift);
        // Reopening must show the same goods in the same places, not draw new ones.
        Assert.That(Places(), Is.EqualTo(goods));

        // Places count from 1 but the list from 0, so place 7 is goods[6].
        int[] picks = [1, 2, 6, 7];
        var before = picks.Select(place => Owned(goods[place - 1].Id)).ToList();
        foreach (var place in picks)
            Press($"Places/Place{place}");
        Assert.That(World.First<MixGiftPackWindow>()!.TextPurchaseBtn.Text, Is.EqualTo("6.99"));
        BuyWithTwoTaps("BtnPurchase");
        KillAndComeBack();
        // Each picked item must have grown by exactly the amount shown on its place, read after a
        // restart.
        Assert.That(picks.Select((place, i) => Owned(goods[place - 1].Id) - before[i]), Is.EqualTo(picks.Select(place => goods[place - 1].Count)));
        Assert.That(MixGiftPackMgr.Instance.CheckActivityIsActive(), Is.False);

        static List<Goods> Places() => [.. Enumerable.Range(1, 12).Select(place => World.Find($"Places/Place{place}")!.Get<MixGiftPackPropItem>()!).Select(place => new Goods(place.PropId, place.Amount))];
    }

    [TestCase("PiggyBank")]
    [TestCase("GrowthPackage")]
    [TestCase("DecorationShop")]
    public void TheLastHoursAreRightAtOnceAfterTheWindowWasMinimised(string offer)
    {
        const int hoursLeft = 20;
        switch (offer)
        {
            case "PiggyBank":
                Enter();
                ActivityForPiggyBankManager.Try(150);
                // The bank runs 7 days, so 148 hours pass to leave 20. The growth package runs 5
                // days, so there it is 100 hours.
                Run.Travel(TimeSpan.FromHours(7 * 24 - hoursLeft));
                UIManager.OpenPanel("ActivityForPiggyBankPanel");
                break;
            case "GrowthPackage":
                Enter();
                Package.ResetData();
                Run.Travel(TimeSpan.FromHours(5 * 24 - hoursLeft));
                UIManager.OpenPanel("GrowthPackagePanel");
                break;
            default:
                PlayerStand.Start(Run, reached: 25);
                // The decimal point matters: 20 / 24 in whole numbers would be 0 days.
                HallStand.BeginFestival(1, hoursLeft / 24.0);
                HallStand.Enter(Run);
                break;
        }
        Run.Seconds(1.5);
        // Only the case's own panel is in the world, so the chain finds the label of whichever one
        // was opened.
        var left = (World.First<ActivityForPiggyBankPanel>()?.TimeText ?? World.First<GrowthPackageSignInPanel>()?.TimeText ?? World.First<ActivityYachtDecoShop>()!.timeTxt).Get<Label>()!;
        Assert.That(left.Text, Does.Contain("19:59"));
        Loop.Focus(false);
        Run.Travel(TimeSpan.FromHours(2));
        Loop.Focus(true);
        // A single frame is allowed after focus returns, so the label may not wait for its next
        // regular tick.
        Run.Frames(1);
        Assert.That(left.Text, Does.Contain("17:59"));
    }
}
