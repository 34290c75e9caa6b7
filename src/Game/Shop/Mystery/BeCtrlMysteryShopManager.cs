/*
 * Holds the merchant's current sale, his place and next move in each city, and the delegate
 * through which his animation is steered. SetSalePackTempInfo brings a sale in and
 * RemoveRemoteCtrlSalePackTempInfo ends it. The map asks RefreshMysteryShopCityRecord where he
 * stands, which draws a new place once the old time is up. The state is static, so it is shared by
 * the maps of all cities.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>The travelling merchant's pack, and where he stands in each city. Nothing of it is saved.</summary>
public static class BeCtrlMysteryShopManager
{
    public const string AnimStringIdle = "idle", AnimStringClick = "click", AnimStringLeave = "likai";
    public const string UIParam_DataInfo = RemoteGiftManager.DataInfoStr;

    // Times are seconds since year 1.
    public sealed record MysteryShopGiftInfo(SalePackData salePackData, double startTime, int refreshInterva);

    public sealed class MysteryShopCityInfo
    {
        public int cityID;
        public int posIndex = -1;
        /// <summary>
        /// Zero at first, which is long past, so the first look at a city draws a place at once.
        /// </summary>
        public double refreshTime;
    }

    public static List<MysteryShopCityInfo> cityInfoList = [];
    public static MysteryShopGiftInfo? RemoteCtrlMysteryShopGiftInfo;
    public static bool IsMysteryShopCome;
    /// <summary>
    /// Set by the object on the map to its own method, and also read there to find out which object
    /// has the merchant.
    /// </summary>
    public static Action<string>? MysteryShopAnimStatue;

    public static SalePackData SalePackData => RemoteCtrlMysteryShopGiftInfo?.salePackData ?? default;

    public static double GetMysteryShopEndTime() => RemoteCtrlMysteryShopGiftInfo?.salePackData.EndTime ?? -1;
    public static string? GetMysteryShopGiftName() => SalePackData.ProductName;

    public static void SetSalePackTempInfo(SalePackData data)
    {
        // Unsound data changes nothing, and a sale already running goes on.
        if (!data.IsSound())
            return;
        // An interval of -1 means that he does not come; the flag drops, while the record of the
        // former sale stays.
        IsMysteryShopCome = data.RefreshInterval != -1;
        if (IsMysteryShopCome)
            RemoteCtrlMysteryShopGiftInfo = new(data, data.StartTime, data.RefreshInterval);
    }

    public static void RemoveRemoteCtrlSalePackTempInfo(string? packName)
    {
        // A name that is not the current pack's is ignored, so a late call for an old pack can't
        // end a newer sale.
        if (Sells(packName))
            (RemoteCtrlMysteryShopGiftInfo, IsMysteryShopCome) = (null, false);
    }

    public static void OpenMysteryMerchPanel(string? packName)
    {
        if (Sells(packName))
            UIManager.OpenPanel(CommonDefine.Common.RemoteGiftShopPanel, RemoteGiftManager.ParamOf(new() { SalePackData = SalePackData }));
    }

    // Where he stands

    public static void RefreshMysteryShopCityRecord(int cityID, int count, out MysteryShopCityInfo info)
    {
        if (cityInfoList.Find(city => city.cityID == cityID) is not { } known)
            cityInfoList.Add(known = new() { cityID = cityID });
        info = known;
        // Until the time is up the city keeps its place, so coming back to the map finds him where
        // he was.
        if (info.refreshTime < SalePacks.Now)
            (info.posIndex, info.refreshTime) = (RefreshMysteryShopPositionIndex(info.posIndex, count), RefreshMysteryShopRefreshTime());
    }

    /// <summary>Any other place than the one before, which is -1 at first.</summary>
    public static int RefreshMysteryShopPositionIndex(int oriIndex, int count)
    {
        // With no place before, or no other to go to, any place will do.
        if (oriIndex == -1 || count < 2)
            return Rand.Int(0, count);
        var other = Rand.Int(0, count - 1);
        // Draws among one place fewer and steps over the old one: with four places and old index
        // 1, a draw of 0 stays 0, 1 becomes 2 and 2 becomes 3.
        return other < oriIndex ? other : other + 1;
    }

    /// <summary>He moves at whole intervals after the sale's start.</summary>
    public static double RefreshMysteryShopRefreshTime()
    {
        // Needs a sale to be set; without one this throws.
        var (_, start, interval) = RemoteCtrlMysteryShopGiftInfo!;
        // With a start of 1000, an interval of 600 and the time at 2300, two intervals are full,
        // so the next move is at 1000 + 3 * 600 = 2800. Exactly at 2200 it is 2800 too, so the
        // result lies ahead.
        return Math.Floor(start + ((Math.Floor((SalePacks.Now - start) / interval) + 1) * interval));
    }

    // What he does

    public static void RefreshMysteryShopAnimStatus(string status)
    {
        if (IsMysteryShopCome)
            MysteryShopAnimStatue?.Invoke(status);
    }

    public static void RefreshMysteryShopAnimStatus2Idle() => RefreshMysteryShopAnimStatus(AnimStringIdle);
    public static void RefreshMysteryShopAnimStatus2Click() => RefreshMysteryShopAnimStatus(AnimStringClick);

    static bool Sells(string? packName) => IsMysteryShopCome && GetMysteryShopGiftName() == packName;
}
