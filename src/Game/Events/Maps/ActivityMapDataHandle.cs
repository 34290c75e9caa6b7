using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>How far the player was when he first saw an event map in this run. What has come since is celebrated.</summary>
public static class ActivityMapDataHandle
{
    public static ActivityMapInfoNew? playerStartData;
    public static int actMaxMainLevel;
    public static bool isInited;
    public static List<int> affectedLevels = [];

    public static void ActivityMapInitialData()
    {
        if (isInited)
            return;
        isInited = true;
        playerStartData = FestivalActivityData.Instance.GetActivityMapInfo();
        actMaxMainLevel = FestivalActivityData.Instance.GetActivityRestaurantLastPassedMaxLevel(-1);
    }

    public static int GetActMaxMainLevel() => actMaxMainLevel;

    /// <summary>True once for each level.</summary>
    public static bool CheckIsFirstAffectedLevels(int level)
    {
        if (affectedLevels.Contains(level))
            return false;
        affectedLevels.Add(level);
        return true;
    }
}
