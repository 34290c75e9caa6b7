/*
 * Records purchases, the ends of timed gifts, the sale packs on offer and the exchange of a
 * finished city's gold. Flags are kept compactly, first purchases as a list by product number and
 * gift packs as bits of one number. Sale packs are told apart by name and reached through
 * SalePacks, which creates their part of the record on first use. The exchange holds a single
 * city: setting the state of another one replaces it.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.ExchangeLastCityGold;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// What was bought, timed gifts, sale packs, and the exchange of a finished city's gold.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// The gear at which NotictGiftPackUpshift stops.
    /// </summary>
    const int LastGear = 3;

    /// <summary>
    /// Normally the stored list itself, so callers change it directly and then call Save. Without a
    /// record it is a new empty list on each call, and what is added there is lost.
    /// </summary>
    static List<DDNACtrlSalePackInf> SalePacks => Read(save => save.DDNACtrlSalePackData ??= new())?.DnaCtrlPackInfList ?? [];

    // First purchases of diamonds; the last two digits of a mall id number the product
    public static bool GetShopFirstBuy(int mallId) => Read(save => save.ShopFirstBuy)?.ElementAtOrDefault((mallId % 100) - 1) == true;

    /// <summary>
    /// Takes the product number, not the mall id that GetShopFirstBuy takes. Product 5 is stored at
    /// index 4 and is found again by any mall id ending in 05.
    /// </summary>
    public static void SetShopFirstBuy(int id, bool bought)
    {
        // Numbers below 1 would lead to an index before the start of the list.
        if (id >= 1)
            Write(save => save.ShopFirstBuy ??= [], products => SetAt(products, id - 1, bought));
    }

    // Gift packs
    public static void RechargeGift(EBoughtGiftType gType) => Write(save => save.BoughtGift = WithBit(save.BoughtGift, (int)gType, true));
    public static bool IsRechargedGift(EBoughtGiftType gType) => HasBit(Read(save => save.BoughtGift, 0), (int)gType);
    /// <summary>
    /// Besides the gift's own bit, the mask drops everything above the lowest 16 bits. Clearing bit
    /// 1 of binary 1011 leaves 1001.
    /// </summary>
    public static void ClearBoughtFlag(EBoughtGiftType gType) => Write(save => save.BoughtGift = WithBit(save.BoughtGift, (int)gType, false) & 0xFFFF);

    /// <summary>Marks a restaurant whose upgrades are complete.</summary>
    public static void SetStoreDic(string ShopType, int num) => WriteLater(save => (save.StoreDic ??= [])[ShopType] = num);

    // Ends of timed gifts, in seconds since year 1
    public static double GetNoticeGiftEndTime() => Read(save => save.SpecialOfferEndTime, 0.0);

    /// <summary>
    /// Takes a duration in seconds and stores the moment it ends: 3600 means one hour from now. The
    /// getter answers that moment, not the time left.
    /// </summary>
    public static void SetNoticeGiftEndTime(double endTime) =>
        WriteLater(save => save.SpecialOfferEndTime = ((double)Global.GetLocalTime().Ticks / TimeSpan.TicksPerSecond) + endTime);

    public static double GetExGiftEndTime() => Read(save => save.ExquisiteEndTime, 0.0);
    /// <summary>
    /// Unlike SetNoticeGiftEndTime, this and SetLeGiftEndTime store the value as given, so the
    /// caller passes the end itself.
    /// </summary>
    public static void SetExGiftEndTime(double endTime) => WriteLater(save => save.ExquisiteEndTime = endTime);
    public static double GetLeGiftEndTime() => Read(save => save.LegendaryEndTime, 0.0);
    public static void SetLeGiftEndTime(double endTime) => WriteLater(save => save.LegendaryEndTime = endTime);
    public static int GetNotictGiftPackGear() => Read(save => save.NoticePackageGearId, -1);
    /// <summary>
    /// True when it moved up: gear 2 becomes 3, and at 3 it stays and answers false.
    /// </summary>
    public static bool NotictGiftPackUpshift() => SaveDataRef is { NoticePackageGearId: < LastGear } && Write(save => save.NoticePackageGearId++);

    // Sale packs
    public static void SetNotictGiftDDNAInfo(string packname, string UnlockLevelUID, string timeSeconds, string productname, int discount, Dictionary<string, string> rewardsdic)
    {
        // The first pack of a name stays as it is. Level and duration arrive as text, and a pack
        // where either is no whole number is dropped.
        if (SalePacks.Exists(pack => pack.SalePackName == packname) || !int.TryParse(UnlockLevelUID, out var level) || !int.TryParse(timeSeconds, out var seconds))
            return;
        SalePacks.Add(new()
        {
            SalePackName = packname,
            SalePackData = new() { LevelUID = level, DuraSeconds = seconds, ProductName = productname, Discount = discount, RewardsDic = rewardsdic },
        });
        Save();
    }

    /// <summary>
    /// Here the newer pack wins: it takes the place of the one with the same name, or joins the end
    /// of the list.
    /// </summary>
    public static void SetCommonGiftDDNAInfo(DDNACtrlSalePackInf info)
    {
        var packs = SalePacks;
        var known = false;
        for (var i = 0; i < packs.Count; i++)
        {
            if (packs[i].SalePackName != info.SalePackName)
                continue;
            packs[i] = info;
            known = true;
        }
        if (!known)
            packs.Add(info);
        Save();
    }

    public static void RemoveCommonGiftDDNAInfo(EBoughtGiftType gType)
    {
        // Only packs named exactly like the enum member are found.
        var name = gType.ToString();
        if (SalePacks.RemoveAll(pack => pack.SalePackName == name) > 0)
            Save();
    }

    public static void GetNotictGiftDDNAInfo(string packname, out int LevelUID, out int DurTime)
    {
        // The name has to be in the list. Where that is uncertain, GetNotictGiftDDNAPackData is
        // the one to ask.
        var data = SalePacks.FindLast(pack => pack.SalePackName == packname).SalePackData;
        (LevelUID, DurTime) = (data.LevelUID, data.DuraSeconds);
    }

    /// <summary>
    /// A missing pack is answered with new data whose EndTime is -1, not with null.
    /// </summary>
    public static SalePackData GetNotictGiftDDNAPackData(string packname) =>
        SalePacks.FindIndex(pack => pack.SalePackName == packname) is >= 0 and var index ? SalePacks[index].SalePackData : new() { EndTime = -1 };

    // Festival tokens that normal levels gave
    public static void SetFestivalTokenGivenByNormalLevel(int num, bool isAdd) =>
        Write(save => save.FestivalTokenGivenByNormalLevel = isAdd ? save.FestivalTokenGivenByNormalLevel + num : num);

    /// <summary>How many of them may still be given.</summary>
    public static int CheckNeedAddFestivalTokenGivenByNormalLevelNum(int num) => SaveDataRef is { } save
        ? Math.Min(num, FestivalActivityData.Instance.GetFestivalTokenGivenByNormalLevelUpperLimit() - save.FestivalTokenGivenByNormalLevel)
        : 0;

    // The exchange of the last city's gold
    public static LastCityExchange? GetPlayerLastCityExchange() => Read(save => save.PlayerLastCityExchange ??= new());

    public static void SetLastCityGoldExchangeCityState(int cityId, EActivateState state) => WriteLater(_ => GetPlayerLastCityExchange(), exchange =>
    {
        // For the city already held only the state changes, so its start and the numbers used so
        // far survive.
        if (exchange.ExchangeList is [{ } known, ..] && known.cityId == cityId)
        {
            known.activateState = (int)state;
            return;
        }

        // An exchange gets its start time here only if it is created in use; otherwise the text is
        // empty.
        var began = state == EActivateState.AS_Using ? DateText.Write(Global.GetLocalTime()) : "";
        // Gathers the items from all rows of the city, each with nothing used yet.
        var items = CDManager.Data<CityGoldExchangeInfoTable>().CityGoldExchangeInfo
            .Where(row => row.cityId == cityId)
            .SelectMany(row => row.ExchangeItemList, (_, item) => new CityGoldExchangeItemData(item.id, 0));
        // The old city has to go first, since the check above looks only at the first entry.
        exchange.ExchangeList.Clear();
        exchange.Add(new(cityId, (int)state, began, [.. items]));
    });

    /// <summary>
    /// If the exchange, the city or the item is missing, the search gives null and nothing is
    /// counted.
    /// </summary>
    public static void SetLastCityGoldExchangeUsedNum(int cityId, int propId, int addUseNum) => WriteLater(
        save => save.PlayerLastCityExchange?.ExchangeList.Find(city => city.cityId == cityId)?.CityGoldExchangeItems.Find(item => item.propId == propId),
        item => item.usedNum += addUseNum);
}
