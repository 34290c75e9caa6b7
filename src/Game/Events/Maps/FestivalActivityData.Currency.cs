namespace Tobrellan.Game;

// What videos may pay of a festival's currency.
public partial class FestivalActivityData
{
    const int MostCurrencyFromAds = 5000;

    public DateTime GetFestivalStartTime() => DateText.Read(PlayerRuntimeData.GetActivityMapInfo()?.StartTime) ?? default;

    public bool CheckCouldGetCurrencyByWitchAD() => GetActivityCurrency() > 0 && PlayerRuntimeData.GetActivityMapInfo()?.getCurrencyCountByWitchAD < MostCurrencyFromAds;

    public void AddGetCurrencyCountByWitchAD(int addNum) => PlayerRuntimeData.AddGetCurrencyCountByWitchAD(addNum);
}
