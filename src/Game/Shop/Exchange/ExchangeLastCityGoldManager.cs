/*
 * Keeps track of the exchange that lets a new city's player spend the gold of the city before.
 * CanAutoOpenPanel decides whether an arrival deserves one, BeginActiveByCityID starts it, and
 * EndActive ends it. The state lives in the save's exchange list, where the running city is the
 * entry marked AS_Using; the static time fields only serve the display.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game.ExchangeLastCityGold;

/// <summary>For a while after the arrival in a new city, the gold left over in the one before buys things.</summary>
public partial class ExchangeLastCityGoldManager : Singleton<ExchangeLastCityGoldManager>
{
    public static int ExchangeActivityTime;   // seconds left
    public static int ExchangeHour, ExchangeMinute, ExchangeSecond;

    /// <summary>
    /// Null without save data. The readers below then find nothing, and no exchange counts as
    /// running.
    /// </summary>
    public LastCityExchange? LastCityExchange => PlayerRuntimeData.SaveDataRef?.PlayerLastCityExchange;

    /// <summary>0 while none runs.</summary>
    public int ActivityCityID => GetAcitvityCurrentCity();

    public void Init() => KeepOnly(PlayerRuntimeData.CanSelectWorld());

    public int GetAcitvityCurrentCity() => LastCityExchange?.ExchangeList.Find(static city => city.activateState == (int)EActivateState.AS_Using)?.cityId ?? 0;

    /// <summary>
    /// Looks at the first entry only, unlike the search below.
    /// </summary>
    public ExchangeItemsInfoData? GetLastCityGoldExchangeCity(int cityId) => LastCityExchange?.ExchangeList is [var first, ..] && first.cityId == cityId ? first : null;
    public ExchangeItemsInfoData? GetExchangeItemsInfo_Save(int cityId) => LastCityExchange?.ExchangeList.Find(city => city.cityId == cityId);
    public List<ExchangeItem>? GetExchangeItemList_Table() => ActivityCityID > 0 ? CDManager.Data<CityGoldExchangeInfoTable>().GetExchangeItemList(ActivityCityID) : null;

    /// <summary>Not only asks: the exchange of an earlier city ends here.</summary>
    public bool CanAutoOpenPanel(int cityID)
    {
        // Arriving in city 3 while the exchange of city 2 still runs ends that one, even if the
        // answer is then false.
        if (ActivityCityID > 0 && ActivityCityID < cityID)
            EndActive();
        // Without a live main scene the comparison is with null, which also refuses.
        if (cityID != PlayerRuntimeData.CanSelectWorld() || MainSceneManager.instance.Live()?.CheckFirstRestauantUnlocked() != false)
            return false;
        var hasJustArrived = CDManager.Data<CityInfoTable>().GetFirstRestList()?.Contains(PlayerRuntimeData.ShipShopType()) == true;
        // An entry for this city, running or finished, means that its exchange has had its turn.
        return hasJustArrived && (LastCityExchange?.ExchangeList is not [var first, ..] || first.cityId < cityID) && IsAnythingAffordable(cityID);
    }

    // Who comes with an empty purse is not sent to the trader.
    static bool IsAnythingAffordable(int city)
    {
        // The test is one first unit of any article, paid with the gold of the city before.
        var gold = PlayerRuntimeData.GetGoldsOfCity(city - 1);
        return CDManager.Data<CityGoldExchangeInfoTable>().GetExchangeItemList(city)?.Exists(item => gold >= ExchangeItemPanel.PriceOf(item.Prices, 0, 1)) == true;
    }

    public void BeginActiveByCityID(int cityid)
    {
        PlayerRuntimeData.SetLastCityGoldExchangeCityState(cityid, EActivateState.AS_Using);
        PlayerRuntimeData.InitExchangeTime(cityid);
        PlayerRuntimeData.Save();
    }

    public void EndActive()
    {
        var newest = PlayerRuntimeData.CanSelectWorld();
        // The newest city's entry is kept and marked as done, which stops CanAutoOpenPanel from
        // offering it again. Entries of older cities are simply removed.
        if (ActivityCityID == newest)
            PlayerRuntimeData.SetLastCityGoldExchangeCityState(newest, EActivateState.AS_Activated);
        else
            KeepOnly(newest);
        SetExchangeTime(ExchangeActivityTime = 0);
        ActivityPanelNew.OnMap?.CheckLastCityGoldExchangeBtn(true);
    }

    public static void SetExchangeTime(int time)
    {
        // Shows one second less than is left, never below zero: 3661 becomes 3660, shown as
        // 1:01:00.
        var seconds = Math.Max(time - 1, 0);
        (ExchangeHour, ExchangeMinute, ExchangeSecond) = (seconds / 3600, seconds / 60 % 60, seconds % 60);
    }

    void KeepOnly(int cityId) => LastCityExchange?.ExchangeList.RemoveAll(city => city.cityId != cityId);
}
