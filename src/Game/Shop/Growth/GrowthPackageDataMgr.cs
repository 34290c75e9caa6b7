/*
 * Keeps the growth package's one period: it takes an offer from a remote message, mirrors the
 * saved record in public fields and answers what can be bought or claimed now. GetSaveDataRef
 * fills the fields, and rebuilds them only when the record is another object or Changed has
 * cleared the flag. Purchases and claims go the other way: the setter writes first, then Changed
 * reloads the fields, raises the red dot event and updates the panel on the map. Begin replaces
 * the period, after settling the gift of the old one.
 */
using System.Globalization;
using System.Text.Json;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Game;

public readonly record struct GPDailyReward(int amount, bool isReceived);

/// <summary>Bought once in a period, it pays diamonds on each of ten days, and a gift to whoever came on all of them. Days change at midnight UTC.</summary>
public partial class GrowthPackageDataMgr : Singleton<GrowthPackageDataMgr>
{
    public const int Days = 10;

    /// <summary>A new period has come, and its panel has not been seen.</summary>
    public bool IsNewData;

    public bool IsPurchasedBasicReward, IsReceivedFinalReward;
    public DateTime StartDate, EndDateForPurchase, BuyBasicRewardDate;
    public int BasicRewardId, BasicRewardCount, Discount;
    public string ProductId = "";
    public Dictionary<int, GPDailyReward> DailyRewardsDic = [];
    public Dictionary<int, int> FinalRewardsDic = [];

    DmSaveData.GrowthPackagePlayerData? loaded;   // a save from the cloud brings another
    bool isGetSaveData, hasData;

    public int DaysClaimed => DailyRewardsDic.Values.Count(static day => day.isReceived);
    public bool CanClaimToday => CheckGrowthPackageState() && !GetDailyRewardIsReceived(GetCurrentDay());
    /// <summary>
    /// True only on the last day itself: with ten entries, on day 10 with ten claims. A gift left
    /// behind after that is paid through TakeFinal.
    /// </summary>
    public bool CanClaimFinal => CheckGrowthPackageState() && !IsReceivedFinalReward && GetCurrentDay() == DailyRewardsDic.Count && DaysClaimed == DailyRewardsDic.Count;

    static DateTime Now => Global.GetServerTimeUtc();

    // The period

    public bool CheckGrowthPackageState()
    {
        GetSaveDataRef();
        // Until the purchase the sale's end decides; after it the day count does, so a package
        // bought in the sale's last hour still runs its ten days.
        return hasData && StartDate <= Now && (IsPurchasedBasicReward ? GetCurrentDay() <= Days : Now < EndDateForPurchase);
    }

    public int GetTimeDuration(DateTime dateTime) => Common.GetDaysDifference(dateTime, Now) + 1;
    public int GetCurrentDay() => IsPurchasedBasicReward ? GetTimeDuration(BuyBasicRewardDate) : 0;
    public TimeSpan GetPurchaseLeftTime() => EndDateForPurchase - Now;
    /// <summary>
    /// Counted from midnight of the purchase day, not from its hour: bought at 15:00 on the 3rd, it
    /// ends as the 13th begins, and the 12th is day 10.
    /// </summary>
    public TimeSpan GetDailyRewardLeftTime() => BuyBasicRewardDate.Date.AddDays(Days) - Now;
    /// <summary>
    /// A day with no entry counts as received, so day 0 before the purchase, or a day past the
    /// list, offers nothing to claim.
    /// </summary>
    public bool GetDailyRewardIsReceived(int day) => !DailyRewardsDic.TryGetValue(day, out var reward) || reward.isReceived;
    public bool CheckGrowthPackageRedDotTipsState() => CanClaimToday || CanClaimFinal;

    public void GetSaveDataRef()
    {
        var record = SaveDataRef?.GrowthPackagePlayerData;
        // Same record and no write since, so the fields still hold. A change inside the same
        // record is not noticed here, which is why the setters go through Changed.
        if (isGetSaveData && ReferenceEquals(record, loaded))
            return;
        (loaded, isGetSaveData) = (record, true);
        var period = GetGrowthPackageBasicData() ?? new();
        var start = DateText.Read(period.startDate);
        (hasData, StartDate) = (start is not null, start ?? default);
        EndDateForPurchase = DateText.Read(period.endDateForPurchase) ?? default;
        (ProductId, BasicRewardId, BasicRewardCount, Discount) = (period.productId ?? "", period.basicRewardId, period.basicRewardCount, period.discount);
        (IsPurchasedBasicReward, IsReceivedFinalReward, BuyBasicRewardDate) = (GetIsPurchasedBasicReward(), GetIsReceivedFinalReward(), GetBuyBasicRewardDate());
        var claims = PlayerRuntimeData.GetDailyRewardIsReceived();
        // Day 1 takes index 0. A claims list shorter than the amounts gives 0 for the rest, which
        // means unclaimed.
        DailyRewardsDic = (period.dailyRewardAmountList ?? []).Index()
            .ToDictionary(static day => day.Index + 1, day => new GPDailyReward(day.Item, claims.ElementAtOrDefault(day.Index) == 1));
        FinalRewardsDic = [];
        // Pairs stop at the shorter list, and an id named twice keeps its last amount.
        foreach (var (id, amount) in (period.finalRewardIdsList ?? []).Zip(period.finalRewardAmountList ?? []))
            FinalRewardsDic[id] = amount;
    }

    // Records. Whoever calls them grants the goods in the same frame.

    public bool PurchaseBasicReward() => Changed(SetPurchasedBasicReward(Now));
    public bool ReceiveDailyReword(int day) => Changed(SetReceivedDailyReward(day));
    public bool ReceiveFinalReword() => Changed(SetReceivedFinalReward());

    // Whoever came on all days has won it with the last day's diamonds.
    List<Goods> TakeFinal()
    {
        GetSaveDataRef();
        if (!IsPurchasedBasicReward || IsReceivedFinalReward || DaysClaimed < DailyRewardsDic.Count)
            return [];
        // Recorded before the goods are returned, so a second call finds the gift received and
        // returns an empty list.
        ReceiveFinalReword();
        return [.. FinalRewardsDic.Select(static item => new Goods(item.Key, item.Value))];
    }

    /// <summary>
    /// The argument is a setter's result and is evaluated before the body runs, so the reload below
    /// already sees the new save.
    /// </summary>
    bool Changed(bool isWritten)
    {
        isGetSaveData = false;
        GetSaveDataRef();
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_GrowthPackageCanGetReward);
        ActivityPanelNew.OnMap?.GPPurchaseBasicReward();
        return isWritten;
    }

    // News of a period

    public void CheckIfHasGrowthPackageMessage(string messageStr)
    {
        try
        {
            var message = RemoteValue.Parse(messageStr);
            var start = message.Date("startDate");
            // The whole message is read and checked before Begin touches the save, so bad data
            // leaves the present period alone.
            if (CheckGrowthPackageIsNeedRefreshData(message.Text("title")))
                Begin(Read(message, start));
        }
        catch (Exception error) when (error is JsonException or FormatException or OverflowException)
        {
            DataAnalysis.RecordLogMessage($"The growth package's data is not valid: {error.Message}");
        }
    }

    /// <summary>A period that was paid for runs to its end.</summary>
    public bool CheckGrowthPackageIsNeedRefreshData(string title)
    {
        GetSaveDataRef();
        // Bought, on day 4 and with the gift unclaimed, another title is turned away; on day 11 it
        // is accepted.
        return !hasData || (loaded!.title != title && (!IsPurchasedBasicReward || IsReceivedFinalReward || GetCurrentDay() > Days));
    }

    void Begin(GrowthPackageBasicData period)
    {
        // Must come before the new record is written, since Owes works from the old period's
        // claims and gift.
        LateGifts.Pay(Entry.Owes!);
        CreateNewGrowthPackageDataInfo(period);
        IsNewData = true;
        Changed(isWritten: true);
    }

    static GrowthPackageBasicData Read(RemoteValue message, DateTime start)
    {
        var basic = RemoteValue.Parse(message.Text("diamonds"));
        var gift = message.Texts("package");
        var end = message.Date("endDateForPurchase");
        var period = new GrowthPackageBasicData
        {
            title = message.Text("title"),
            startDate = DateText.Write(start),
            endDateForPurchase = DateText.Write(end),
            productId = message.Text("productId"),
            discount = message.Int("discount"),
            basicRewardId = basic.Int("id"),
            basicRewardCount = basic.Int("basic"),
            dailyRewardAmountList = Numbers(message.Texts("subsequent").Values),
            finalRewardIdsList = Numbers(gift.Keys),
            finalRewardAmountList = Numbers(gift.Values),
        };
        if (end <= start)
            throw new JsonException("it ends before it begins");
        return FaultOf(period) is { } fault ? throw new JsonException(fault) : period;
    }

    static string? FaultOf(GrowthPackageBasicData period)
    {
        int[] items = [period.basicRewardId, .. period.finalRewardIdsList!];
        int[] amounts = [period.basicRewardCount, .. period.dailyRewardAmountList!, .. period.finalRewardAmountList!];
        if (!Array.TrueForAll(items, static id => CDManager.Data<BoosterInfoTable>().GetInfoItem(id) is not null))
            return "it names an unknown item";
        // The basic count is in the array, so Min never meets an empty sequence; an empty day list
        // needs its own check.
        if (amounts.Min() < 1 || period.dailyRewardAmountList!.Count == 0)
            return "an amount is missing";
        return period.discount is < 0 or > 99 ? "its discount is not from 0 to 99" : null;
    }

    /// <summary>
    /// Throws on text that is no integer or is too large; CheckIfHasGrowthPackageMessage catches
    /// both and drops the message.
    /// </summary>
    static List<int> Numbers(IEnumerable<string> texts) => [.. texts.Select(static text => int.Parse(text, CultureInfo.InvariantCulture))];
}
