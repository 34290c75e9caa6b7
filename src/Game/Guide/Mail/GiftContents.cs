using System.Globalization;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What gifts and mails from outside hold: their order on screen, and what of it this game knows.</summary>
static class GiftContents
{
    public const int NoAdsType = 7;

    /// <summary>Diamonds, gold and hearts come first; the rest keeps its order.</summary>
    public static List<(int Id, int Count)> InOrder(IEnumerable<(int Id, int Count)> items) => [.. items.OrderBy(static item => (EProp)item.Id switch
    {
        EProp.EP_PropDiamonds => 0,
        EProp.EP_PropGolds => 1,
        EProp.EP_PropHeart => 2,
        _ => 3,
    })];

    public static int TypeOf(int prop) => CDManager.Data<BoosterInfoTable>().GetType(prop);

    /// <summary>False, with a line in the log, for an item that does not exist or an amount that is none.</summary>
    public static bool IsSound(string id, int count)
    {
        if (count > 0 && CDManager.Data<BoosterInfoTable>().GetInfoItem(Number(id)) is not null)
            return true;
        Log.Warn($"A gift holds {count} of item '{id}', which cannot be given; the rest of it can");
        return false;
    }

    /// <summary>0 for what is no number.</summary>
    public static int Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public static void RemoveAds() => PlayerRuntimeData.SetSpecialDoneFlag(SthSpecialDoneFlag.SSDF_NoAds);
}
