/*
 * Reads and changes gold, diamonds, stars, keys and props in the save. Gold, keys and left stars
 * belong to a city, while diamonds and the star total belong to the player. Overloads without
 * amounts read, and those with amounts write. Added amounts pass through Sum, which prevents
 * overflow, and then through Within before they are stored. Changes to gold and diamonds are also
 * reported to achievements, tasks or analysis, depending on their sign.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Gold, diamonds, stars, keys and props.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// Holds the amount as it was passed in. When gold is set instead of added, this is the new
    /// amount and not the difference.
    /// </summary>
    public static int ChangeGoldsNum;   // the last amounts, for the counters that run up
    public static int ChangeGoldsCity;  // whose gold that was
    public static int ChangeDiamonsNum;
    public static int ChangeTicketsNum;

    /// <summary>
    /// Gives -1 when there is no list of worlds, so callers can tell that from a true sum of 0.
    /// </summary>
    static int SumOfCities(Func<WorldInfo, int> amount) => Read(save => save.PlayerWorldInfos)?.Worlds.Sum(amount) ?? -1;

    // Event maps earn and spend the gold of the newest city.
    static int GoldCity(int city) => CommonDefine.Common.CheckIsActivityWorld(city) ? CanSelectWorld() : city;

    // Gold
    public static int PlayerGolds() => CityInfo(GoldCity(PlayerSelectedWorld))?.Golds ?? -1;
    /// <summary>
    /// A missing city gives 0 here, while PlayerGolds gives -1.
    /// </summary>
    public static int GetGoldsOfCity(int cityId) => CityInfo(cityId)?.Golds ?? 0;
    public static int YachtGolds() => Read(save => save.YachtGolds, 0);

    /// <summary>Adds gold or sets it. City 0 is the selected one.</summary>
    public static void PlayerGolds(int Golds, bool IsInc, int city, EExpendTargetType expendTargetType, int tarID, int count)
    {
        // City 0 has to be replaced before GoldCity is asked, or a selected event map would not be
        // led to the city whose gold it uses.
        city = GoldCity(city == 0 ? PlayerSelectedWorld : city);
        if (CityInfo(city) is not { } info)
            return;

        // Only gold that is added counts for achievements; setting an amount does not. The event
        // goes out twice, for target 0 and for the city.
        if (Golds > 0 && IsInc)
        {
            OnEventHandler(EAchievementEventType.EAET_Golds, 0, Golds);
            OnEventHandler(EAchievementEventType.EAET_Golds, city, Golds);
        }
        else if (Golds < 0 && expendTargetType != EExpendTargetType.Undefined)
        {
            // Spending arrives as a negative number and is recorded as a positive one. The city is
            // passed counting from 0.
            DataAnalysis.RecordUseGolds(city - 1, expendTargetType, -Golds);
            TbLog.LogCost(VirtualCurrency.CityCoin, expendTargetType, 0, tarID, -Golds, count);
        }
        (ChangeGoldsNum, ChangeGoldsCity) = (Golds, city);
        // With 100 in the city, 50 makes 150 when IsInc is true and 50 when it is false.
        info.Golds = Within(IsInc ? Sum(info.Golds, Golds) : Golds);
        Save();
    }

    // Diamonds
    public static int PlayerDiamons() => Read(save => save.PlayerDiamons, -1);

    public static void PlayerDiamons(int Diamons, bool IsInc, EExpendTargetType expendTargetType, int tarID, int count)
    {
        if (SaveDataRef is not { } save)
            return;
        // Tasks and achievements hear only of changes, not of an amount that is set.
        if (IsInc)
            TellOfDiamonds(Diamons);
        ChangeDiamonsNum = Diamons;
        save.PlayerDiamons = Within(IsInc ? Sum(save.PlayerDiamons, Diamons) : Diamons);
        Save();

        if (Diamons < 0 && expendTargetType != EExpendTargetType.Undefined)
        {
            DataAnalysis.RecordVirtualCurrencySpent(VirtualCurrency.Diamond, expendTargetType, -Diamons);
            TbLog.LogCost(VirtualCurrency.Diamond, expendTargetType, 0, tarID, -Diamons, count);
        }
        else if (Diamons > 0)
        {
            DataAnalysis.RecordVirtualCurrencyRewarded(VirtualCurrency.Diamond, Diamons);
        }
    }

    /// <summary>
    /// Splits a change by its sign, and tasks get the amount as a positive number. A change of 0
    /// tells nobody.
    /// </summary>
    static void TellOfDiamonds(int change)
    {
        if (change < 0)
        {
            DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_SpendDiamond, -change);
        }
        else if (change > 0)
        {
            OnEventHandler(EAchievementEventType.EAET_Diamons, 0, change);
            DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_GetDiamond, change);
            ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.GetDiamond, change);
        }
    }

    // Stars
    public static int PlayerTickets() => Read(save => save.PlayerTickets, -1);
    public static int PlayerLeftTickets() => PlayerLeftTicketsByCity(PlayerSelectedWorld);
    public static int PlayerLeftTicketsByCity(int city) => CityInfo(city)?.LeftTickets ?? -1;
    public static int PlayerAllLeftTickets() => SumOfCities(city => city.LeftTickets);

    public static void PlayerTickets(int tickets, bool isJumpText)
    {
        // When nothing could be written, neither the counter nor the red point is touched.
        if (!Write(save => save.PlayerTickets = Within(Sum(save.PlayerTickets, tickets))))
            return;
        if (isJumpText)
            ChangeTicketsNum = tickets;
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_YachtTickets);
    }

    /// <summary>
    /// Sets the amount and does not add to it. City -1 stands for the last active city.
    /// </summary>
    public static void PlayerLeftTickets(int leftTickets, int cityId) =>
        WriteLater(_ => CityInfo(cityId == -1 ? GetLastActiveCity() : cityId), city => city.LeftTickets = Within(leftTickets));

    // Keys
    public static int PlayerKeys() => PlayerKeysInCity(GetLastActiveCity());
    public static int PlayerKeysInCity(int cityId) => CityInfo(cityId)?.Keys ?? -1;
    /// <summary>
    /// A missing city answers -1, and Math.Max keeps that out of the sum: 3 keys, a missing city
    /// and 4 keys make 7, not 6.
    /// </summary>
    public static int GetAllPlayerKeys() => Enumerable.Range(1, GetLastActiveCity()).Sum(city => Math.Max(0, PlayerKeysInCity(city)));
    public static int PlayerAllKeys() => SumOfCities(city => city.Keys);
    public static int CurentCityMaxKey() => CDManager.Data<LevelInfoTable>().GetCurrentCityMaxKey(PlayerSelectedWorld);

    public static void PlayerKeys(int keys, bool IsInc)
    {
        // Keys go to the last active city, whichever one is selected.
        var cityId = GetLastActiveCity();
        if (CityInfo(cityId) is not { } city)
            return;
        city.Keys = Within(IsInc ? Sum(city.Keys, keys) : keys);
        // The map notice is raised when the keys exactly reach the city's maximum, and only for
        // cities up to 16.
        if (cityId <= 16 && city.Keys == CDManager.Data<LevelInfoTable>().GetCurrentCityMaxKey(cityId))
            SetShowFlag(EGameNoticeType.EGNT_Map, 1, 0);
        Save();
    }

    // Props
    public static PropInfoNode? GetPropInfoFromID(int propID)
    {
        foreach (var node in Read(save => save.PropInfos)?.PropInfoNodes ?? [])
        {
            if (node.ID == propID)
                return node;
        }
        return null;
    }

    /// <summary>
    /// Adds a node without looking for one with the same id. GetPropInfoFromID returns the first
    /// match, so a second node would stay hidden from it.
    /// </summary>
    public static PropInfoNode? AddInfinitePropBase(int propID)
    {
        if (Read(save => save.PropInfos ??= new()) is not { } props)
            return null;
        var node = new PropInfoNode { ID = propID };
        props.PropInfoNodes.Add(node);
        PlayerNeedSave = true;
        return node;
    }

    /// <summary>The props for levels that the player has, with their number.</summary>
    public static int GetHaveAllProp(out Dictionary<int, int> PropsDic)
    {
        PropsDic = [];
        foreach (var node in Read(save => save.PropInfos)?.PropInfoNodes ?? [])
        {
            // Only props of type 1 with a count above 0 are listed. The method returns the number
            // of different props: counts of 3 and 2 give 2, not 5.
            if (node.Count > 0 && StoreInfoTable.GetTypeFromPropID(node.ID) == 1)
                PropsDic[node.ID] = node.Count;
        }
        return PropsDic.Count;
    }

    /// <summary>
    /// Adds as long and then limits the result to the range of int. 2147483000 + 1000 gives
    /// 2147483647, where a plain int addition would wrap to a negative number.
    /// </summary>
    static int Sum(int amount, int change) => (int)Math.Clamp((long)amount + change, int.MinValue, int.MaxValue);
}
