using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// How far the player has come in a restaurant of the event map. Its machines and ingredients follow that.
public partial class FestivalActivityData
{
    const int Open = 1;
    const int Passed = 2;

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    static int RecordedMap => PlayerRuntimeData.GetActivityMapInfo()?.MapID ?? -1;

    static IEnumerable<int> LevelsAt(int restaurantId, int state) =>
        (PlayerRuntimeData.GetActivityRestaurantInfo(restaurantId)?.Levels ?? []).Where(level => level.Value == state).Select(level => level.Key);

    /// <summary>Branches do not count.</summary>
    public int GetActivityRestaurantLastPassedMaxLevel(int restaurantId) =>
        LevelsAt(restaurantId, Passed).Where(level => !Levels.CheckIsBranchLevel(RecordedMap, level)).DefaultIfEmpty().Max();

    /// <summary>The first open level of the main path, or its end when it is finished.</summary>
    public int GetActivityRestaurantPreSelectMaxLevel(int restaurantId)
    {
        if (PlayerRuntimeData.GetActivityRestaurantInfo(restaurantId) is null)
            return 0;
        var main = Levels.GetActivityRestaurantMaxMainLevel(RecordedMap, restaurantId);
        var last = Levels.GetActivityRestaurantMaxNormalLevel(RecordedMap, restaurantId);
        var end = main >= 1 && main <= last ? main : last;
        return GetActivityRestaurantLastPassedMaxLevel(restaurantId) == end ? end : LevelsAt(restaurantId, Open).FirstOrDefault(level => level <= end);
    }
}
