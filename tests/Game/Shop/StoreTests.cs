/*
 * Checks the promise PurchaseManager makes to its callers: one request ends in one answer,
 * whatever the store does. Ask sends a request and Hear collects the answers in a list, which is
 * compared with the expected products in order. Faults must be set before the step that contacts
 * the store, and StoreStand then plays the buyer at the sheet and the receipt.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.DremloFile;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Shop;

public class StoreTests : MapTest
{
    readonly List<(bool Sold, string Product)> answers = [];

    static BuyResultDialog Receipt => World.First<BuyResultDialog>()!;
    static int Payments => PlayerRuntimeData.SaveDataRef!.PaymentTimes;

    /// <summary>
    /// NUnit uses one instance for all cases of a class by default, so answers from an earlier case
    /// would otherwise still be in the list.
    /// </summary>
    [SetUp]
    public void Forget() => answers.Clear();

    void Hear(bool sold, string product, int treasure) => answers.Add((sold, product));

    void Ask(string product) => PurchaseManager.Instance.OnPurchaseClicked(product, Hear);

    [TestCase(StoreOutcome.Bought)]
    [TestCase(StoreOutcome.Cancelled)]
    [TestCase(StoreOutcome.Failed)]
    public void EveryProductEndsInExactlyOneAnswer(StoreOutcome outcome)
    {
        PlayerStand.EnterMap(Run, "en", 9);
        // Set without a count, so the error lasts for all products in the loop.
        if (outcome == StoreOutcome.Failed)
            Faults.Set(StoreProduct.BuyPath, NetFault.Error);
        var products = StoreServer.Products().ConvertAll(product => product.Id);
        foreach (var product in products)
        {
            Ask(product);
            // Asked again while the first request is open: this must add neither an answer nor a
            // payment.
            Ask(product);
            StoreStand.Answer(Run, buys: outcome != StoreOutcome.Cancelled);
            // Single throws unless exactly one of the three looks is shown, so two at once fail as
            // well as none.
            Assert.That(new[] { Receipt.SuccessT, Receipt.CancelT, Receipt.FailedT }.Single(look => look.Shown).Index, Is.EqualTo(LookOf(outcome).Index), product);
            StoreStand.ReadReceipt(Run);
        }
        Assert.That(answers, Is.EqualTo(products.ConvertAll(product => (outcome == StoreOutcome.Bought, product))));
        Assert.That(Payments, Is.EqualTo(outcome == StoreOutcome.Bought ? products.Count : 0));
        Assert.That(MapIsFree);

        static SceneObject LookOf(StoreOutcome outcome) => outcome switch { StoreOutcome.Bought => Receipt.SuccessT, StoreOutcome.Cancelled => Receipt.CancelT, _ => Receipt.FailedT };
    }

    [TestCase("pack1", NetFault.Silent)]
    [TestCase("pack1", NetFault.Nonsense)]
    [TestCase("pack1", NetFault.AnswerLost)]
    [TestCase("no such thing", null)]
    public void ABadAnswerIsAFailureAndLeavesNothingLocked(string product, NetFault? fault)
    {
        PlayerStand.EnterMap(Run, "en", 9);
        Ask(product);
        // An unknown product has no fault and never gets as far as the sheet, so there is nothing
        // to answer and the receipt comes directly.
        if (fault is { } kind)
        {
            Faults.Set(StoreProduct.BuyPath, kind);
            StoreStand.Answer(Run);
        }
        StoreStand.ReadReceipt(Run);
        Assert.That(answers, Is.EqualTo(new[] { (false, product) }));
        // Only an unreadable answer is reported as a processing error; silence and a lost answer
        // are not.
        Assert.That(AnalyticsSink.Events.Exists(static sent => sent.Name == "ProcessPurchaseError"), Is.EqualTo(fault == NetFault.Nonsense));
        Run.Seconds(1);
        // On failure the message lists the touch locks that are still held.
        Assert.That(MapIsFree, string.Join(" ", TouchEventsManager.TouchEventsDict.Values.SelectMany(locks => locks)));
    }

    [Test]
    public void AStoreThatWasAwayAtTheStartRefusesAndIsFoundLater()
    {
        // Must be set before entering the map, so that the first request for the product list
        // fails.
        Faults.Set(StoreProduct.ListPath, NetFault.Error);
        PlayerStand.EnterMap(Run, "en", 9);
        Ask("pack1");
        // The refusal comes at once: no game time has passed since the request.
        Assert.That(answers, Is.EqualTo(new[] { (false, "pack1") }));
        Assert.That(UIManager.CheckPanelOpeningByName("NetOffLineDialog"));

        Faults.Clear();
        // Nothing is asked again here, so the price can only appear if the list is fetched anew by
        // itself.
        Run.Seconds(4);
        Assert.That(PurchaseManager.GetProductPriceText("pack1"), Is.EqualTo("0.99"));
    }

    [Test]
    public void APayerStaysOne()
    {
        // The scenario has to be chosen before the map is entered, so that its payment and the
        // no-ads flag are there on loading.
        Dev.Scenario.Use("payer");
        PlayerStand.EnterMap(Run, "en", 9);
        Assert.That((Payments, PlayerRuntimeData.GetSpecialDoneFlag(SthSpecialDoneFlag.SSDF_NoAds)), Is.EqualTo((1, true)));
    }
}
