/*
 * Buys and spends in the shop as a player would, from the map's shop button through the tabs to
 * the store's answer and the receipt. Most tests call Enter, set the purse or items, open a tab
 * with OpenShop, and compare diamonds and boosters with the values taken beforehand. Paths that
 * come into the shop from another dialog are followed until the map is free again. Videos are
 * waited out with AdScreen.Seconds before the rewards are tapped away.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Shop;

public class ShopTests : MapTest
{
    const int DoubleGold = 100201, DoubleDiamonds = 102701;

    static int Diamonds => PlayerRuntimeData.PlayerDiamons();
    /// <summary>
    /// Looks up the existing panel and does not create one, so the shop must have been opened
    /// before this is used.
    /// </summary>
    static ShopPanel Shop => UIManager.GetExistencePanelByName<ShopPanel>("ShopPanel")!;

    void Press(string button)
    {
        Run.Tap(button);
        Run.Seconds(1.5);
    }

    void Enter(int reached = 25) => PlayerStand.EnterMap(Run, "en", reached);

    void OpenShop(string tab = "BundlesToggle")
    {
        Press("MenuPanel/RightPanel/ShopBtn");
        Press($"ShopPanel/BG/{tab}");
    }

    /// <summary>
    /// Sets the purse to an exact count, where the Diamonds property only reads it.
    /// </summary>
    static void SetDiamonds(int count) => PlayerRuntimeData.PlayerDiamons(count, false, EExpendTargetType.Undefined, 0, 0);

    /// <summary>
    /// The numbers are the diamonds a first purchase adds.
    /// </summary>
    [TestCase("BundlesToggle", "offer1b/BoughtBtn", 150)]
    [TestCase("BundlesToggle", "bundle1/BoughtBtn", 200)]
    [TestCase("BundlesToggle", "bundle2/BoughtBtn", 420)]
    [TestCase("BundlesToggle", "bundle3/BoughtBtn", 900)]
    [TestCase("BundlesToggle", "bundle4/BoughtBtn", 1800)]
    [TestCase("DiamonToggle", "pack1/BuyBtn", 150)]
    [TestCase("DiamonToggle", "pack6/BuyBtn", 10200)]
    public void OnlyASaleGivesAnythingAndItIsInTheFileBeforeTheReceiptIsRead(string tab, string button, int diamonds)
    {
        Enter();
        PlayerRuntimeData.SetNoticeGiftEndTime(3600);
        var before = Diamonds;
        OpenShop(tab);
        // One fault for two rounds: the first is cancelled, the second agrees to buy and meets the
        // error. Neither may give diamonds, and the purchase after them goes through.
        Faults.Set(StoreProduct.BuyPath, NetFault.Error, times: 1);
        foreach (var wants in (bool[])[false, true])
        {
            Run.Tap(button);
            StoreStand.Answer(Run, wants);
            StoreStand.ReadReceipt(Run);
            Assert.That(Diamonds, Is.EqualTo(before));
        }

        Run.Tap(button);
        // Pressed twice within the same moment, yet only one payment may be counted.
        World.Find(button)!.Get<Button>()!.Press();
        StoreStand.Answer(Run);
        Run.Seconds(0.1);
        // The game is killed with the receipt still unread, so the diamonds must already have been
        // saved.
        KillAndComeBack();
        Assert.That((Diamonds - before, PlayerRuntimeData.SaveDataRef!.PaymentTimes), Is.EqualTo((diamonds, 1)));
    }

    [Test]
    public void DoubledDiamondsKeepTheFirstBonusAndHoldWhenTheTimeEndsAtTheTill()
    {
        Enter();
        // Three of these together give the 60 minutes checked below.
        PropManager.AddProp(DoubleDiamonds, 3, false);
        DoubleDiamondDataMgr.Instance.SetIsShowedIntroducePanel();
        Assert.That(DoubleDiamondDataMgr.Instance.GetLeftTime().TotalMinutes, Is.EqualTo(60).Within(0.1));
        OpenShop("DiamonToggle");
        List<int> gains = [];
        for (var purchase = 0; purchase < 3; purchase++)
        {
            var before = Diamonds;
            Run.Tap("pack2/BuyBtn");
            // The hour runs out between the tap and the store's answer. The first purchase must
            // still count as doubled because it was begun in time.
            Run.Travel(TimeSpan.FromHours(1));
            StoreStand.Answer(Run);
            StoreStand.ReadReceipt(Run);
            Run.Seconds(2);
            gains.Add(Diamonds - before);
        }
        // The first is doubled, 2 x 300. It does not use up the first-purchase bonus, so the
        // second gets 300 + 100, and the third is the plain 300.
        Assert.That(gains, Is.EqualTo(new[] { 600, 400, 300 }));
    }

    [Test]
    public void WhoIsShortSeesOnlyPacksThatHelpAndGetsHisBoosterByItself()
    {
        Enter();
        SetDiamonds(0);
        var stock = PropManager.GetPropCount(DoubleGold);
        // Three boosters for 500 diamonds, with an empty purse.
        UIManager.GetPanelByName<ShopBuyConfirmDialog>("ShopBuyConfirmDialog")!.SetItem(108, DoubleGold, 3, 0, cost: 500, null);
        UIManager.OpenPanel("ShopBuyConfirmDialog");
        SignInStand.Press(Run, "ShopBuyConfirmDialog", "BG/EnterBtn");
        SignInStand.Press(Run, "PromptPanel", "BG/EnterBuyBtn");
        Run.Seconds(2);
        // Only packs that cover the missing 500 are listed, largest first.
        Assert.That(Shop.DiamondItemList.Where(row => row.trans!.Shown).Select(row => row.productID), Is.EqualTo(new[] { "pack6", "pack5", "pack4", "pack3" }));

        Run.Tap("pack3/BuyBtn");
        StoreStand.Answer(Run);
        StoreStand.ReadReceipt(Run);
        Run.Seconds(3);
        // pack3 brings 750 and the waiting order takes 500 at once, which leaves 250. The boosters
        // arrive and the shop closes without another tap.
        Assert.That((Diamonds, PropManager.GetPropCount(DoubleGold) - stock, Shop.IsOpened), Is.EqualTo((250, 3, false)));
        Assert.That(MapIsFree);
    }

    /// <summary>
    /// The price is 18 for three boosters. One diamond short sells nothing and leads away from the
    /// booster page; too low a level sells nothing either, but stays on it.
    /// </summary>
    [TestCase(25, 18, 0, 3, true)]
    [TestCase(25, 17, 17, 0, false)]
    [TestCase(5, 18, 18, 0, true)]
    public void ABoosterNeedsItsLevelAndItsPrice(int reached, int purse, int left, int gained, bool staysOnPage)
    {
        Enter(reached);
        SetDiamonds(purse);
        var stock = PropManager.GetPropCount(DoubleGold);
        OpenShop("PropToggle");
        Press("MallPropItem0/BuyBtn");
        Assert.That((Diamonds, PropManager.GetPropCount(DoubleGold) - stock, Shop.PropToggle.IsOn), Is.EqualTo((left, gained, staysOnPage)));
    }

    [Test]
    public void AQuickBuyWithoutDiamondsGoesThroughTheShopAndBack([Values] bool buys)
    {
        Enter();
        SetDiamonds(0);
        var offer = new UIParam().SetSingParam("propID", DoubleGold).SetSingParam("cost", 18);
        var dialog = (PurchaseItemDialog)UIManager.OpenPanel("PurchaseItemDialog", offer)!;
        // The dialog is kept in a variable because the purchase leads into the shop and back to
        // this same dialog, whose status is checked then.
        dialog.SetQuickBuyType(QuickBuyType.FromLevSelect);
        SignInStand.Press(Run, "PurchaseItemDialog", "BG/EnterBtn");
        Run.Seconds(2);
        Run.Tap("pack1/BuyBtn");
        StoreStand.Answer(Run, buys);
        // Only the failed purchase has its receipt tapped away; after a sale the shop has to close
        // by itself.
        if (!buys)
            StoreStand.ReadReceipt(Run);
        Run.Seconds(2);
        // The 150 from pack1 are still whole here: coming back does not spend them, the player
        // confirms the booster in the dialog.
        Assert.That((Diamonds, Shop.IsOpened, dialog.GetBuyStatus()), Is.EqualTo((buys ? 150 : 0, false, buys ? 1 : 0)));

        Press(buys ? "PurchaseItemDialog/BG/EnterBtn" : "PurchaseItemDialog/BG/CloseBtn");
        Run.Seconds(3);
        // sIsPurchasing is static and outlives the dialog, so both ways out must leave it false.
        Assert.That((MapIsFree, PurchaseItemDialog.sIsPurchasing), Is.EqualTo((true, false)));
    }

    [Test]
    public void TheDailyChestOpensForAVideoAndTheShopIsStillThere()
    {
        Enter();
        OpenShop("PropToggle");
        Run.Tap("ShopChest_1/BuyBtn");
        Run.Seconds(AdScreen.Seconds + 1);
        RewardsStand.TapAway(Run);
        Run.Seconds(3);
        // The red point goes out once the day's chest has been taken.
        Assert.That((Shop.Object.ShownInTree, Shop.RedPoint.Shown), Is.EqualTo((true, false)));
    }

    [Test]
    public void LeavingWithEmptyHandsOffersTwoDiamondsForAVideo()
    {
        Enter();
        var before = Diamonds;
        OpenShop();
        Press("ShopPanel/BG/ExitButton");
        Run.Tap("RewardAdPanel/BG/OkBtn");
        Run.Seconds(AdScreen.Seconds + 1);
        RewardsStand.TapAway(Run);
        Assert.That(Diamonds - before, Is.EqualTo(2));
    }

    [Test]
    public void EscOnTheSheetCancelsAndLeavesTheShopOpen()
    {
        Enter();
        OpenShop();
        Press("bundle1/BoughtBtn");
        Run.Key(Key.Escape);
        Run.Seconds(1);
        // BuyIsCancel is null when no dialog is found, so comparing with true also proves that the
        // sheet was there.
        Assert.That((World.First<BuyResultDialog>()?.BuyIsCancel, Shop.IsOpened), Is.EqualTo(((bool?)true, true)));
    }

    [Test]
    public void TheLessonLeadsToAPresent()
    {
        Enter(13);
        var (diamonds, stock) = (Diamonds, PropManager.GetPropCount(DoubleGold));
        // Lessons have to be switched on before the check, or the lesson would not start.
        BeginnerGuideManager.GivesLessons = true;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.LevelUsable);
        foreach (var target in (string[])["MenuPanel/RightPanel/ShopBtn", "ShopPanel/BG/PropToggle", "MallPropItem0/BuyBtn"])
        {
            Run.Seconds(2);
            // The lesson must still be running before each of its three taps; the message names
            // the step that broke.
            Assert.That(BeginnerGuideManager.IsTutorialOpening, target);
            Run.Tap(target);
        }
        Run.Seconds(2);
        // Three boosters gained and no diamonds lost: the lesson's purchase costs the player
        // nothing.
        Assert.That((Diamonds - diamonds, PropManager.GetPropCount(DoubleGold) - stock), Is.EqualTo((0, 3)));
        Press("ShopPanel/BG/ExitButton");
        Assert.That(UIManager.CheckPanelOpeningByName(LevelPanel));
    }
}
