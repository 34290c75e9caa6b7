/*
 * Brings the value of a remote key to the feature it belongs to. HandOver looks for the title in
 * features first, and otherwise reads the value as a sale pack if salePacks has the title; other
 * titles are dropped. Deserialize2SalePackData reads a pack through ReadPack and checks its end
 * against the server's time. CheckMysteryShop and CheckFortuneWheel wait for no trigger: they read
 * the active value when they are called.
 */
using System.Text.Json;

namespace Tobrellan.Game;

// Which feature a key belongs to. Its title is what stands before the first "_".
public partial class RemoteConfigManager
{
    // Sale packs
    public const string BlackFridayPack = "BlackFridayPack";
    public const string OneOffPack = "OneOffPack";
    public const string WeekendPack = "WeekendPack";
    public const string SpringFestivalPack = "SpringFestivalPack";
    /// <summary>
    /// Titles are compared letter by letter, case included, so the spelling of the value must match
    /// the key, not the constant's name.
    /// </summary>
    public const string FatehrsDayPackdPack = "FatehrsDayPack";
    public const string MothersDayPack = "MothersDayPack";
    public const string ChristmasPack = "ChristmasPack";
    public const string HalloweenPack = "HalloweenPack";
    public const string MidAutumnPack = "MidAutumnPack";
    public const string NewYearPack = "NewYearPack";
    public const string BastilleDayPack = "BastilleDayPack";
    public const string IndependenceDayPack = "IndependenceDayPack";
    public const string ValentinePack = "ValentinePack";
    public const string ThanksgivingPack = "ThanksgivingPack";

    // Shops and events
    public const string MysteryShop = "MysteryShop";
    public const string FortuneWheelPack = "FortuneWheelPack";
    public const string PiggyBankEvent = "PiggyBankEvent";
    public const string DailyLoginSale = "DailyLoginSale";
    public const string ChristmasSign = "ActivityLogin";
    public const string FoodFestivalLockMission = "FoodFestivallockMission";
    public const string FoodFestivalEvent = "FoodFestivalEvent";
    public const string SeasonEvent = "SeasonEvent";
    public const string InterstitialAds = "InterstitialAds";
    public const string Anniversary2nd = "anniversary2nd";

    // Handed to nobody
    public const string LockMission = "LockMission";
    public const string MixGiftPack = "MixGiftPack";

    /// <summary>
    /// A constant above is not enough: unless features knows the title, a pack missing from this
    /// list is dropped without a word.
    /// </summary>
    static readonly string[] salePacks =
    [
        BlackFridayPack, OneOffPack, WeekendPack, SpringFestivalPack, FatehrsDayPackdPack, MothersDayPack, ChristmasPack,
        HalloweenPack, MidAutumnPack, NewYearPack, BastilleDayPack, IndependenceDayPack, ValentinePack, ThanksgivingPack,
    ];

    /// <summary>
    /// Filled once from the hub entries that have a Message. Two entries with the same title would
    /// throw here, while the two titles set below replace an entry of the same name.
    /// </summary>
    static readonly Dictionary<string, Action<string>> features = new(HubEntries.Everything.Select(static entry => entry.Message).OfType<(string Title, Action<string> Take)>()
        .Select(static message => KeyValuePair.Create(message.Title, message.Take)))
    {
        [FoodFestivalLockMission] = static value => FestivalActivityData.Instance.MapLockInitialzed(value),
        [InterstitialAds] = static _ => Global.Instance.ShowInterstitialAd = true,
    };

    void HandOver(string title, string value)
    {
        if (features.TryGetValue(title, out var feature))
            feature(value);
        else if (salePacks.Contains(title) && Deserialize2SalePackData(value, out var pack))
            RemoteGiftManager.Instance.AddGift(pack);
    }

    public void CheckMysteryShop()
    {
        // The name is set to MysteryShop whatever "activityName" the value carries, and an ended
        // or unreadable offer leaves the shop's data alone.
        if (Deserialize2SalePackData(Service.Value(MysteryShop), out var offer))
            BeCtrlMysteryShopManager.SetSalePackTempInfo(offer with { ActivityName = MysteryShop });
    }

    public void CheckFortuneWheel() => FortuneWheelActivity.Instance.CheckActivity(Service.Value(FortuneWheelPack));

    /// <summary>False for a pack that has ended or cannot be read.</summary>
    public bool Deserialize2SalePackData(string jsonStr, out DmSaveData.SalePackData data)
    {
        // Stays at its default on each false, so the result is of use only after true.
        data = default;
        try
        {
            var value = RemoteValue.Parse(jsonStr);
            var pack = ReadPack(value);
            // The cast cuts toward zero: a pack that ended 0.4 seconds ago gives 0 and still
            // passes, one that ended 1 second ago gives -1 and is refused.
            if ((long)(pack.EndTime - SecondsOf(Global.GetServerTimeUtc())) < 0)
            {
                Log.Info("endtime wrong   return  endDate" + value.Text("endDate"));
                return false;
            }
            data = pack;
            return true;
        }
        catch (JsonException)
        {
            // The whole text is recorded, since a pack that cannot be read is otherwise only a
            // false to the caller.
            DataAnalysis.RecordLogMessage("specialOffer  is not valid :  " + jsonStr);
            return false;
        }
    }

    /// <summary>
    /// Name, discount and rewards come from the first product alone; further ones are ignored. The
    /// quoted names are those looked up in the remote text, so "npcRefreshInterva" has to match it
    /// as written. The start is kept twice, as seconds and as the text that was delivered.
    /// </summary>
    static DmSaveData.SalePackData ReadPack(RemoteValue value)
    {
        var product = value.FirstOf("products");
        return new()
        {
            Titlekey = value.Int("title"),
            ActivityName = value.Has("activityName") ? value.Text("activityName") : "",
            DuraSeconds = value.Int("durationInSeconds", -1),
            ProductName = product.Text("name"),
            Discount = product.Int("discount"),
            RewardsDic = product.Texts("rewards"),
            EndTime = SecondsOf(value.Date("endDate")),
            StartTime = SecondsOf(value.Date("startDate")),
            StartDate = value.Text("startDate"),
            RefreshInterval = value.Int("npcRefreshInterva", -1),
            PaymentInterval = value.Int("PaymentInterval", -1),
            PreTitleKey = value.Int("PreTitleKey", -1),
        };
    }

    /// <summary>
    /// Counts from DateTime.MinValue, not from 1970: one day after it is 86400. EndTime and
    /// StartTime can only be compared with values made the same way, not with Unix seconds.
    /// </summary>
    static double SecondsOf(DateTime moment) => (moment - DateTime.MinValue).TotalSeconds;
}
