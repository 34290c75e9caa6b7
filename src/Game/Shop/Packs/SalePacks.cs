/*
 * Turns the raw data of a server pack into what the panels need: time left, a title and an ordered
 * list of goods. IsSound asks FaultOf for the first fault and logs it. Contents parses without any
 * check of its own, so it relies on a pack having passed IsSound first.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>Reads the packs that come from the server.</summary>
public static class SalePacks
{
    const int Diamonds = (int)EProp.EP_PropDiamonds, Gold = (int)EProp.EP_PropGolds;
    const int AnyPackText = 500006;

    /// <summary>On the scale of a pack's dates.</summary>
    public static double Now => (Global.GetServerTimeUtc() - DateTime.MinValue).TotalSeconds;

    /// <summary>
    /// Negative once the end has passed, and also for a pack whose EndTime is 0, so callers must
    /// test for that case themselves.
    /// </summary>
    public static double SecondsLeft(this SalePackData pack) => pack.EndTime - Now;

    /// <summary>
    /// A title without a text in the current language falls back to the general one.
    /// </summary>
    public static int TitleText(this SalePackData pack) => LanguageManager.Instance.GetText(pack.Titlekey) == "" ? AnyPackText : pack.Titlekey;

    /// <summary>Diamonds first, then gold. For packs that were found sound.</summary>
    public static List<Goods> Contents(this SalePackData pack) =>
        InOrder((pack.RewardsDic ?? []).Select(static reward => new Goods(int.Parse(reward.Key), int.Parse(reward.Value))));

    /// <summary>
    /// The sort is stable: booster A, gold, booster B, diamonds becomes diamonds, gold, booster A,
    /// booster B.
    /// </summary>
    public static List<Goods> InOrder(IEnumerable<Goods> contents) => [.. contents.OrderBy(static goods => goods.Id switch { Diamonds => 0, Gold => 1, _ => 2 })];

    /// <summary>A pack that could take money and fail to deliver is refused whole, with a line in the log.</summary>
    public static bool IsSound(this SalePackData pack)
    {
        if (FaultOf(pack) is not { } fault)
            return true;
        Log.Warn($"The sale pack {pack.Titlekey} is left out: {fault}");
        return false;
    }

    static string? FaultOf(SalePackData pack)
    {
        if (pack.StartTime > pack.EndTime)
            return "it ends before it starts";
        // A missing or empty name passes, since there is no character to object to.
        if (!(pack.ActivityName ?? "").All(char.IsAsciiLetterOrDigit))
            return $"\"{pack.ActivityName}\" is no name of a look";
        if (pack.Discount is < 0 or > 99)
            return $"its discount is {pack.Discount}%";
        // The store is asked only once purchases are initialised; until then any name that is not
        // empty passes.
        if (string.IsNullOrEmpty(pack.ProductName) || (PurchaseManager.IsInitialized() && StoreClient.Find(pack.ProductName) is null))
            return $"the store does not sell \"{pack.ProductName}\"";
        // Concerns the merchant's pack alone: -1 and positive intervals pass, 0 and -2 do not.
        if (pack.RefreshInterval is 0 or < -1 && pack.ActivityName == RemoteConfigManager.MysteryShop)
            return $"its merchant would move every {pack.RefreshInterval} seconds";
        if (pack.RewardsDic is not { Count: > 0 } rewards)
            return "it is empty";
        foreach (var (item, amount) in rewards)
        {
            // Both halves must be whole numbers, the item must be in the booster table and the
            // amount at least 1. This is what keeps int.Parse in Contents from throwing.
            if (!int.TryParse(item, out var id) || CDManager.Data<BoosterInfoTable>().GetInfoItem(id) is null || !int.TryParse(amount, out var count) || count < 1)
                return $"it holds \"{amount}\" of \"{item}\"";
        }
        return null;
    }
}
