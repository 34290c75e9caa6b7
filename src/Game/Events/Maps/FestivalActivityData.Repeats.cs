using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Who has finished a festival of one restaurant plays on in cycles of ten levels, each with a gift at its end.
public partial class FestivalActivityData
{
    const int levelsInCycle = 10, firstHarder = 3, firstHard = 6;
    const int tries = 1001;
    const int noneLeft = 1000000;

    static readonly int[] giftPool = [100501, 100502, 101001, 100901, 101201];

    public int GetRepeatLevelCount() => GetFestivalID() is >= 0 and < FirstGeneralMap ? levelsInCycle : 0;

    public bool GetActivityRestaurantIsRepeat(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.IsRepeat == true;
    public int GetActivityRepeatStepCount(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.RepeatStepCount ?? 0;

    /// <summary>The restaurant whose gift waits.</summary>
    ActivityRestaurantInfoNew? WithFullCycle => GetRepeatLevelCount() is > 0 and var steps
        ? GetAllActivityRestaurantInfo()?.Find(restaurant => restaurant.IsRepeat && restaurant.RepeatStepCount == steps)
        : null;

    public int GetRepeatLevelDiff(int restaurantId) => GetActivityRepeatStepCount(restaurantId) switch { < firstHarder => 1, < firstHard => 2, _ => 3 };

    public int GetRandomRepeatLevelLvl(int mapID, int restaurantId)
    {
        var levels = Levels.GetRepeatLevelList(mapID, GetRepeatLevelDiff(restaurantId), restaurantId);
        return levels[GetLevelNonRepetition(levels, restaurantId, 0)].lvl;
    }

    /// <summary>A place in the list, rather of a level that was not won in this cycle.</summary>
    public int GetLevelNonRepetition(List<LevelInfo> list, int restaurantId, int num)
    {
        var won = GetActivityRestaurantInfo(restaurantId)?.passedRepeatLvList ?? [];
        var place = Rand.Int(0, list.Count);
        for (; num < tries && won.Contains(list[place].lvl); num++)
            place = Rand.Int(0, list.Count);
        return place;
    }

    public void ReceivedActivityRepeatGift(int mapId, int restaurantId)
    {
        PlayerRuntimeData.ReceivedActivityRepeatGift(restaurantId);
        if (Levels.GetRepeatLevelList(mapId, restaurantId) is { Count: > 0 } levels)
            BattlePassActivity.Instance.CheckRemoveBattlePassFirstWinList(levels.ConvertAll(level => level.id));
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_FestivalMapReward);
    }

    /// <summary>The gift is the player's, and the next cycle begins, before anything is shown of it. Returns what it was.</summary>
    public int TakeRepeatGift(int restaurantId)
    {
        var prop = DrawRepeatGift(restaurantId);
        PropManager.AddProp(prop, 1, false);
        return prop;
    }

    int DrawRepeatGift(int restaurantId)
    {
        ReceivedActivityRepeatGift(GetActivityMapID(), restaurantId);
        return giftPool[Rand.Int(0, giftPool.Length)];
    }

    // What the panel has celebrated
    public int GetPlayRepeatWinAnimCount(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.PlayWinAnimLevel?.Count ?? 0;
    public bool GetRepeatLevelIsPlayedAnim(int level, int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.PlayWinAnimLevel?.Contains(level) == true;
    public void SetPlayWinAnimLevel(int level, int restaurantId) => PlayerRuntimeData.SetPlayWinAnimLevel(level, restaurantId);

    // The currency that they may still bring
    public int GetRepeatLevelGetRewardCount(int mapId, int restaurantId) =>
        CheckActivityMapIDIsRight(mapId) ? GetActivityRestaurantInfo(restaurantId)?.RepeatLevelGetRewardCount ?? noneLeft : noneLeft;

    public void SetRepeatLevelGetRewardCount(int mapId, int count, int restaurantId)
    {
        if (CheckActivityMapIDIsRight(mapId))
            PlayerRuntimeData.SetRepeatLevelGetRewardCount(count, restaurantId);
    }
}
