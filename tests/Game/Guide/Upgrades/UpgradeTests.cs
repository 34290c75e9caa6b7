/*
 * Checks prices, payment and deliveries of upgrades against the player's data, without entering
 * the map or a level. Ask fills the purse, prepares the dialog for the plate's current level and
 * opens it; a test then pays in one way and compares Left, which holds gold, diamonds and level.
 * Prices and rates are read from the tables, so expected sums follow them. The last tests leave
 * the dialog aside and work on deliveries.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Save;

namespace Tobrellan.Tests.Game.Guide;

/// <summary>What upgrades cost and bring, in the bakery.</summary>
public class UpgradeTests : PlayerTest
{
    const int Bakery = 1, Plate = 1, Oven = 2000102;

    EnterUpgradePanel dialog = null!;

    static int Price => CDManager.Data<MachineInfoTable>().GetDeviceUpgradeGold(2000101, 1);
    static int Rate => CDManager.Data<CityInfoTable>().GetExchangeRate(1, Bakery);
    static int Level => PlayerRuntimeData.PlayerDeviceLevel(Bakery, Plate);

    [SetUp]
    public void EnterKitchen()
    {
        Assets.Load<SceneObject>("pieces/canvas")!.Copy();
        PlayerRuntimeData.LastEnterMaxLevel(12, -1);
        PlayerRuntimeData.MakeShopInfoIfNull(Bakery);
    }

    /// <summary>
    /// The purse is filled before InitData, so the dialog opens on these amounts; a test that wants
    /// them to change behind its back calls Own afterwards.
    /// </summary>
    void Ask(int gold, int diamonds)
    {
        Own(gold, diamonds);
        dialog = UIManager.GetPanelByName<EnterUpgradePanel>("EnterUpgradePanel")!;
        dialog.InitData(Bakery, Plate, Level, true, false);
        UIManager.OpenPanel("EnterUpgradePanel");
        Run.Seconds(1);
    }

    static void Own(int gold, int diamonds)
    {
        PlayerRuntimeData.PlayerGolds(gold, false, 1, EExpendTargetType.Undefined, 0, 0);
        PlayerRuntimeData.PlayerDiamons(diamonds, false, EExpendTargetType.Undefined, 0, 0);
    }

    static (int Gold, int Diamonds, int Level) Left => (PlayerRuntimeData.PlayerGolds(), PlayerRuntimeData.PlayerDiamons(), Level);

    /// <summary>
    /// The dialog is set to level 1, so each text speaks of what level 2 adds to that machine.
    /// </summary>
    [TestCase(12, 4, "Better machines cook faster.")]   // one slicer at any level
    [TestCase(12, 6, "Better machines cook faster and hold more.")]
    [TestCase(12, 5, "More room keeps more dishes ready at once.")]
    [TestCase(12, 7, "A better one lasts longer.")]   // firewood
    [TestCase(28, 1, "A better mallet needs fewer blows.")]
    public void TheDialogPromisesWhatTheNextLevelBrings(int restaurant, int machine, string promise)
    {
        LanguageManager.Instance.LoadLanguageConfig();
        // The set-up made shop data for the bakery only, and these cases use other restaurants.
        PlayerRuntimeData.MakeShopInfoIfNull(restaurant);
        dialog = UIManager.GetPanelByName<EnterUpgradePanel>("EnterUpgradePanel")!;
        dialog.InitData(restaurant, machine, 1, true, false);
        UIManager.OpenPanel("EnterUpgradePanel");
        Assert.That(dialog.upgradeTipText.Text, Is.EqualTo(promise));
    }

    [Test]
    public void GoldAlonePaysWhenThereIsEnough()
    {
        Ask(Price, 9);
        Run.Tap("EnterUpgradePanel/BG/Update/Pay");
        Assert.That(Left, Is.EqualTo((0, 9, 2)));
    }

    [Test]
    public void DiamondsCoverTheMissingGold()
    {
        // One missing gold costs one whole diamond, so 9 become 8 and the gold goes to 0.
        Ask(Price - 1, 9);
        Run.Tap("EnterUpgradePanel/BG/Update/PayMixed");
        Assert.That(Left, Is.EqualTo((0, 8, 2)));
    }

    [Test]
    public void GoldBoughtMeanwhileSavesTheDiamonds()
    {
        Ask(0, 9);
        // The dialog was opened with an empty purse. Paying must look at the purse as it is now:
        // the gold covers the price, 5 are left and no diamond goes.
        Own(Price + 5, 9);
        dialog.UpgradeItem();
        Assert.That(Left, Is.EqualTo((5, 9, 2)));
    }

    [Test]
    public void TooPoorBuysNothing()
    {
        // One diamond fewer than the price needs when rounded up. With a price of 250 and a rate
        // of 100 that is 3 - 1 = 2 diamonds, worth 200 gold.
        Ask(0, ((Price + Rate - 1) / Rate) - 1);
        var before = Left;
        dialog.UpgradeItem();
        Assert.That(Left, Is.EqualTo(before));
    }

    [Test]
    public void WithoutARateDiamondsBuyNoGold()
    {
        // This city has no exchange rate, so neither the normal payment nor the exchange may touch
        // the purse or raise the level.
        UseTable(new CityInfoTable { CityInfo = [new() { id = 1, regions = [new() { id = Bakery }] }] });
        Ask(5, 9);
        dialog.UpgradeItem();
        dialog.UpGradeItemByExChangeDiamon();
        Assert.That(Left, Is.EqualTo((5, 9, 1)));
    }

    /// <summary>
    /// With one diamond the hint covers the one missing gold and the level rises. With none, and no
    /// connection, nothing is paid, the offline dialog opens and the hint does not head for the
    /// shop.
    /// </summary>
    [TestCase(1, true)]
    [TestCase(0, false)]
    public void TheHintOnMissingGoldBuysOnceOrSaysThatTheShopIsFar(int diamonds, bool isOnline)
    {
        Platform.Reach = isOnline ? Reach.Local : Reach.None;
        Ask(Price - 1, diamonds);
        var hint = UIManager.GetPanelByName<NotEnoughCoinDialog>("NotEnoughCoinDialog")!;
        // The hint gets the diamond cost that the dialog worked out, so Ask has to run first.
        hint.FillInfo(Price - 1, Price, dialog.costDiamond, dialog.slotID, Bakery);
        UIManager.OpenPanel("NotEnoughCoinDialog");
        Run.Seconds(1);
        hint.UpGradeItem();
        Assert.That(Left, Is.EqualTo(diamonds > 0 ? (0, 0, 2) : (Price - 1, 0, 1)));
        Assert.That((hint.IsGoShop, UIManager.CheckPanelOpeningByName("NetOffLineDialog")), Is.EqualTo((false, !isOnline)));
    }

    [Test]
    public void ASecondTapPaysNothing()
    {
        // Enough gold for twenty upgrades, so that a second payment could not fail for lack of
        // money; exactly one price may be missing at the end.
        Ask(Price * 20, 9);
        dialog.UpgradeItem();
        dialog.UpgradeItem();
        Run.Seconds(3);
        Assert.That(Left, Is.EqualTo((Price * 19, 9, 2)));
    }

    [Test]
    public void WhatIsPaidOutlivesTheGame()
    {
        Ask(Price, 0);
        dialog.UpgradeItem();
        // The level and the empty purse must come back from what was saved, as nothing is set
        // again after the restart.
        Restart();
        Assert.That(Left, Is.EqualTo((0, 0, 2)));
    }

    [Test]
    public void ADeliveryRaisesTheLevelOnce()
    {
        // A delivery of 0 seconds is over at once, while the plate's 5000 seconds keep running.
        // Showing the box twice raises the oven from 1 to 2 and not to 3, and leaves the plate's
        // delivery alone.
        PlayerRuntimeData.StartDeliveryRestaurantSlot(Oven, 0);
        PlayerRuntimeData.StartDeliveryRestaurantSlot(2000101, 5000);
        InstallRestaurantSlotPanel.Show(true, Bakery, Oven);
        InstallRestaurantSlotPanel.Show(true, Bakery, Oven);
        Assert.That(PlayerRuntimeData.PlayerDeviceLevel(Bakery, 2), Is.EqualTo(2));
        Assert.That(PlayerRuntimeData.GetDeviceDeliveryDic()!.Keys, Is.EqualTo(new[] { 2000101 }));
    }

    [Test]
    public void AllThatCameMeanwhileIsUnpackedTogether()
    {
        PlayerRuntimeData.StartDeliveryRestaurantSlot(Oven, 60);
        PlayerRuntimeData.StartDeliveryRestaurantSlot(3000102, 60);
        PlayerRuntimeData.StartDeliveryRestaurantSlot(2000103, 5000);
        // After 100 seconds away the two deliveries of 60 are over and that of 5000 is not. One is
        // a machine and one an ingredient, and both are raised, while the third stays at level 1.
        Away(100);
        UIManager.OpenPanel("InstallRestaurantSlotPanel", new UIParam().SetSingParam("isFirstEnterGame", true));
        Assert.That(World.First<InstallRestaurantSlotPanel>()!.allItemList, Is.EqualTo(new[] { Oven, 3000102 }));
        Assert.That((PlayerRuntimeData.PlayerDeviceLevel(Bakery, 2), PlayerRuntimeData.PlayerIngredientLevel(Bakery, 2), PlayerRuntimeData.PlayerDeviceLevel(Bakery, 3)), Is.EqualTo((2, 2, 1)));
    }
}
