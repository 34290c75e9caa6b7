using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>An event map at any stage of its four weeks, for pictures and tests. The game has started.</summary>
public static class StreetStand
{
    const int FirstCity = 71, LastFestival = 16;

    /// <summary>Whose map a scene is; null for other scenes.</summary>
    public static int? FestivalOf(string scene)
    {
        for (var festival = 0; festival <= LastFestival; festival++)
        {
            if (GetActivityMapName(FirstCity + festival) == scene)
                return festival;
        }
        return null;
    }

    /// <summary>Runs a festival in its first, second, third or fourth week.</summary>
    public static void Begin(int festival, int week = 1)
    {
        FestivalActivityData.Begin(festival);
        FestivalActivityData.Instance.unlockActivityRestaurantCount = week;
    }

    /// <summary>The first levels of its first restaurant are won; beyond the last one come those that repeat.</summary>
    public static void Win(int levels)
    {
        var festival = FestivalActivityData.Instance;
        var (city, restaurant) = (festival.GetFestivalMapCityType(), festival.GetActivityRestaurantIdByIndex(0));
        if (levels > 0 && festival.GetActivityMapID() != city)
            festival.CreateActivityRestaurantInfo(city, festival.GetActivityRestaurantIdArray());
        for (var level = 1; level <= levels; level++)
            festival.UpdateActivityRestaurantPassLevel(city, level, restaurant);
        festival.SetActivityLastEnteredLevel(levels, restaurant);
    }

    /// <summary>Goes there and waits until the player may act.</summary>
    public static void Enter(Headless run)
    {
        Global.JumpActivitySceneAsync(FestivalActivityData.Instance.GetFestivalMapCityType(), isAdditive: false);
        run.Until(() => Scenes.Active.Name == GetActivityMapName(PlayerRuntimeData.PlayerSelectedWorld) && !Global.IsJumpingScene, 30, "the event map");
        run.Seconds(1);
    }
}
