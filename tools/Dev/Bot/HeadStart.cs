using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>A player who has just arrived in a city, or at one of its restaurants: all levels before are won, and it has the purse of a newcomer.</summary>
/// <param name="Level">Of the city, to begin further on.</param>
readonly record struct HeadStart(int City, int Region, int Level = 0)
{
    const int EventsBeginAt = 25;   // level of the first city

    public bool IsEvent => Game.CommonDefine.Common.CheckIsActivityRegion(Region);

    /// <summary>Only the newest restaurant of an event is open to all. Which one that is no save tells.</summary>
    public void OpenEvent()
    {
        var festival = FestivalActivityData.Instance;
        (festival.unlockActivityRestaurantCount, festival.vipSaleEndTime) = (festival.GetActivityRestaurantIndex(Region) + 1, festival.GetFestivalEndTime());
    }

    /// <summary>Writes it into the live record.</summary>
    public void Give()
    {
        var (city, region, number) = (City, Region, Math.Max(1, Level));
        var first = CDManager.Data<LevelInfoTable>().LevelInfos.Values.FirstOrDefault(level => region != 0 ? level.region == region : level.cityId == city && level.lvl == number)
            ?? throw new ArgumentException("there is no such city or restaurant");
        if (IsEvent)
        {
            PlayerStand.Reach(EventsBeginAt);
            EventMapStand.Reach(CDManager.Data<LevelInfoTable>().RegionLevelInfos[region].Find(level => level.lvl == number) ?? first);
            return;
        }
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_FirstEnterGame, 1, 0);
        for (var before = 1; before < first.cityId; before++)
            Pass(before, CDManager.Data<LevelInfoTable>().CityLevelInfos[before].Count);
        Pass(first.cityId, first.lvl - 1);
        PlayerRuntimeData.PlayerSelectedLevel = first.lvl;
        PlayerRuntimeData.MakeShopInfoIfNull(first.region);
        PlayerRuntimeData.ShipShopType(first.region);
        PlayerRuntimeData.PlayerGolds(new Newcomer(first.cityId, first.lvl).Gold, true, first.cityId, EExpendTargetType.Undefined, 0, 0);
    }

    static void Pass(int city, int levels)
    {
        PlayerRuntimeData.PlayerSelectedWorld = city;
        PlayerRuntimeData.MakeWorldInfoIfNull(city);
        PlayerRuntimeData.EnableWorldMapCity(city);
        if (levels == 0)
            return;
        PlayerRuntimeData.PlayerKeys(levels, false);
        PlayerRuntimeData.PlayerTickets(levels, false);
        PlayerRuntimeData.UnlockNewWatchMaxLevels(city);
        for (var level = 1; level <= levels; level++)
        {
            PlayerRuntimeData.PlayerLevelInfo(level, (int)Game.CommonDefine.Common.ELevelStatus.LS_Passed3, IsForce: true);
            PlayerRuntimeData.MakeShopInfoIfNull(PlayerRuntimeData.GetRegionId(city, level));
        }
        PlayerRuntimeData.LastEnterMaxLevel(levels, city);
        PlayerRuntimeData.ShipShopType(PlayerRuntimeData.GetRegionId(city, levels));
    }
}
