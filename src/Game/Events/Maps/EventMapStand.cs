using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A player on the map of an event, for pictures, tests and developers.</summary>
public static class EventMapStand
{
    const int restaurants = 4, days = 28;

    public static void Begin(int festival)
    {
        var now = Global.GetServerTimeUtc();
        PlayerRuntimeData.CreateActivityMapInfo(new() { EventID = festival, StartTime = DateText.Write(now), EndTime = DateText.Write(now.AddDays(days)) });
    }

    /// <summary>The event of this level runs, all its restaurants are open, and the levels before this one are won.</summary>
    public static void Reach(LevelInfo level)
    {
        var (festival, data) = (FestivalActivityData.GetEventIdByCityId(level.cityId), FestivalActivityData.Instance);
        if (data.GetFestivalID() != festival)
            Begin(festival);
        data.unlockActivityRestaurantCount = restaurants;
        data.vipSaleEndTime = data.GetFestivalEndTime();
        if (data.GetActivityMapID() != level.cityId)
            data.CreateActivityRestaurantInfo(level.cityId, data.GetActivityRestaurantIdArray());
        data.UpdateActivityRestaurantPassLevel(level.cityId, level.lvl);
        PlayerRuntimeData.PlayerSelectedWorld = level.cityId;
        PlayerRuntimeData.PlayerSelectedLevel = level.lvl;
    }
}
