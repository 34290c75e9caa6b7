namespace Tobrellan.Game;

/// <summary>Answers the store as a player would, for stages, scenarios and tests.</summary>
public static class StoreStand
{
    /// <summary>On the sheet, until the store has answered.</summary>
    public static void Answer(Headless run, bool buys = true)
    {
        run.Until(() => World.First<StoreSheet>()?.Plate.Get<Fader>()!.TakesTaps == true, 5, "the store's sheet");
        run.Tap(buys ? "StoreSheet/Plate/BuyBtn" : "StoreSheet/Plate/CancelBtn");
        run.Until(() => !PurchaseManager.IsBuying, 20, "the store's answer");
    }

    public static void ReadReceipt(Headless run)
    {
        SignInStand.Press(run, "BuyResultDialog", "BG/EnterBtn");
        run.Seconds(0.4);
    }

    /// <summary>A player who has bought something before.</summary>
    public static void BecomePayer(Headless run)
    {
        run.Until(PurchaseManager.IsInitialized, 10, "the store");
        const string product = PurchaseManager.contProductBundle1;
        PurchaseManager.Instance.OnPurchaseClicked(product, static (isSold, _, treasure) => PurchaseManager.Instance.TakeGiftToPlayer(0, isSold ? treasure : 0));
        Answer(run);
        ReadReceipt(run);
    }
}
