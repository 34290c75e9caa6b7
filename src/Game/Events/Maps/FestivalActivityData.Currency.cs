/*
 * Translates the festival's id into the id of its currency, and tells whether that currency can
 * still be earned from city levels or from videos. Counts are read from mapTableInfo, with a fixed
 * answer when there is no record, and changes go through PlayerRuntimeData. GetActivityCurrency is
 * the centre: its -1, for a festival without a currency, also rules out the videos.
 */
namespace Tobrellan.Game;

// The currency that a festival's levels bring, and what else the player has earned there.
public partial class FestivalActivityData
{
    public const int GetCurrencyMaxCountByWitchAD = 5000;

    /// <summary>The currency of all streets.</summary>
    public const int Gems = 101905;

    const int mostTokensInCities = 9500;

    /// <summary>
    /// Wider than the switch in GetActivityCurrency: 101907 and 101910 count as event currency
    /// here, though no festival id yields them.
    /// </summary>
    static readonly List<int> allActivityCurrency = [101901, 101902, 101904, Gems, 101907, 101910];

    public int GetActivityCurrency() => GetActivityCurrency(GetFestivalID());
    public int GetActivityCurrency(int eventId) => eventId switch { 0 => 101901, 1 => 101902, 3 => 101904, >= FirstGeneralMap and <= LastGeneralMap => Gems, _ => -1 };
    public bool CheckIsActivityCurrency(int currencyId) => allActivityCurrency.Contains(currencyId);
    public bool CheckTokensShowRight_GeneralHud(int itemID) => !IsStreet(GetFestivalID()) && CheckIsActivityCurrency(itemID);

    // From the levels of the cities
    public bool CheckCanGetTokens_NormaModelGameWin() => GetFestivalID() is 0 or 1;
    public int GetFestivalTokenGivenByNormalLevelUpperLimit() => GetFestivalID() is 0 or 1 ? mostTokensInCities : 0;

    // From videos
    public int GetCurrencyCountByWitchAD() => mapTableInfo?.getCurrencyCountByWitchAD ?? -1;
    /// <summary>
    /// Without a record the comparison with null is false. The count is tested before a reward is
    /// added, not together with it: at 4999 one more video is allowed, whatever it brings.
    /// </summary>
    public bool CheckCouldGetCurrencyByWitchAD() => GetActivityCurrency() > 0 && mapTableInfo?.getCurrencyCountByWitchAD < GetCurrencyMaxCountByWitchAD;
    public void AddGetCurrencyCountByWitchAD(int addNum) => PlayerRuntimeData.AddGetCurrencyCountByWitchAD(addNum);

    // The exchange shop's first gift and first opening
    public bool GetIsGaveGemState() => mapTableInfo?.IsGaveGem ?? true;
    public void SetIsGaveGem() => PlayerRuntimeData.SetIsGaveGem();
    public void SetActivityHadAutoOpenShop() => PlayerRuntimeData.SetHadAutoOpenExchangeShop();

    // The season pass
    public bool CheckActivityMapIsCanAddBattlePassScore() => PlayerRuntimeData.PlayerSelectedWorld != 72;
    public bool CheckActivityMapShowBattlePassBtn() => PlayerRuntimeData.PlayerSelectedWorld != 72;
    public bool CheckBattlePassWinDouble_ActivityMap() => PlayerRuntimeData.PlayerSelectedWorld != 73;
}
