/*
 * Tests whether an achievement's condition holds, from the player's level statuses, machine
 * levels, ingredient levels or a running count. Each public method works out a yes or no, hands it
 * to RunningData.Meet and returns what that answers. The level conditions rest on
 * GetCityLevelStatus, the upgrade conditions on the Machines and Foods tables.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// Conditions of achievements. Levels are those of the selected city.
public static partial class PlayerRuntimeData
{
    public static bool OnFinishingAllDifficultLevel(AchievementData RunningData, int Level) => HasStatus(RunningData, Level, ELevelStatus.LS_Passed3);
    public static bool OnFinishingEasyDifficultLevel(AchievementData RunningData, int Level) => HasStatus(RunningData, Level, ELevelStatus.LS_Passed1);
    public static bool OnFinishingMiddleDifficultLevel(AchievementData RunningData, int Level) => HasStatus(RunningData, Level, ELevelStatus.LS_Passed2);
    public static bool OnFinishingDiffDifficultLevel(AchievementData RunningData, int Level) => HasStatus(RunningData, Level, ELevelStatus.LS_Passed3);
    public static bool OnUsableLevel(AchievementData RunningData, int Level) => HasStatus(RunningData, Level, ELevelStatus.LS_Usable);
    /// <summary>
    /// The count grows before it is compared: 4 with incCount 2 becomes 6 and meets a CondiNum of
    /// 5.
    /// </summary>
    public static bool OnIncCount(AchievementData RunningData, int CondiNum, int incCount) => RunningData.Meet((RunningData.Counts += incCount) >= CondiNum);
    public static bool OnTaskSubmit(AchievementData RunningData) => RunningData.Meet(true);

    /// <summary>
    /// The status must be equal, not merely reached: a level at LS_Passed3 does not fit LS_Passed2.
    /// </summary>
    static bool HasStatus(AchievementData data, int level, ELevelStatus status) => data.Meet(GetCityLevelStatus(level) == (int)status);

    /// <summary>All levels before this one have three stars, back to where the restaurant of the achievement begins.</summary>
    public static bool OnFinishingDiffCityLevelAndForward(AchievementData RunningData, int Level, int AchievementID)
    {
        var first = AchievementID switch
        {
            901115 or 901116 => 1,
            901117 => 11,
            _ => Level - 29,
        };
        // The level itself is left out. By the default case level 40 checks 11 to 39, and level 30
        // checks 1 to 29.
        return RunningData.Meet(EveryLevel(first, Level - 1, status => status == (int)ELevelStatus.LS_Passed3));
    }

    public static bool OnFinishingCityLevel(AchievementData RunningData, int Status)
    {
        var last = LevelsIn(PlayerSelectedWorld);
        // While the highest passed level is below the city's last one the answer is false, and
        // Meet is not called.
        return PlayerPassedMaxLevel() >= last && RunningData.Meet(EveryLevel(1, last, status => status >= Status));
    }

    /// <summary>
    /// Stops at the first level that does not fit. A range whose last lies below its first counts
    /// as fitting.
    /// </summary>
    static bool EveryLevel(int first, int last, Predicate<int> fits)
    {
        for (var level = first; level <= last; level++)
        {
            if (!fits(GetCityLevelStatus(level)))
                return false;
        }
        return true;
    }

    /// <summary>param: a machine, a city + 1000 or a restaurant, whose machines shall all be at their best.</summary>
    public static bool OnMachineUpgrade(AchievementData RunningData, int param, int reachNum, int condi, int CondiNum) => RunningData.Meet(param switch
    {
        >= MachineInfoTable.MachineCityMask => PlayerDeviceLevel(Machines.GetDeviceRegion(param), param % 100) == reachNum,
        >= 1000 => param == PlayerSelectedWorld + 1000 && Machines.GetRestaurantFromCity(param - 1000).Keys.All(AllMachinesAreBest),
        _ => AllMachinesAreBest(param),
    });

    /// <summary>
    /// The largest range is tested first, since an ingredient id is also above 1000. A single
    /// ingredient must stand exactly at reachNum; cities and restaurants ignore it and ask for the
    /// best level. Param 1003 holds only while city 3 is selected. The values condi and CondiNum
    /// are not read.
    /// </summary>
    public static bool OnIngredientUpgrade(AchievementData RunningData, int param, int reachNum, int condi, int CondiNum) => RunningData.Meet(param switch
    {
        >= IngredientInfoTable.IngredientIDMask => PlayerIngredientLevel(Foods.GetIngredientRegion(param), Foods.GetIngredientSunID(param)) == reachNum,
        >= 1000 => param == PlayerSelectedWorld + 1000 && Foods.GetRestaurantFromCity(param - 1000).Keys.All(AllFoodsAreBest),
        _ => AllFoodsAreBest(param),
    });

    /// <summary>
    /// The last two digits of a machine's id are its number within the restaurant. An empty list of
    /// machines counts as all at their best.
    /// </summary>
    static bool AllMachinesAreBest(int shop)
    {
        Machines.GetDeviceIDsByShop(shop, out var ids);
        return ids.TrueForAll(id => PlayerDeviceLevel(shop, id % 100) >= Machines.GetDeviceMaxLevel(id));
    }

    /// <summary>
    /// Each food is measured against its own highest level, so foods with different maximums can
    /// stand side by side.
    /// </summary>
    static bool AllFoodsAreBest(int shop)
    {
        Foods.GetIngredientIDsByShop(shop, out var ids);
        return ids.TrueForAll(id => PlayerIngredientLevel(shop, Foods.GetIngredientSunID(id)) >= Foods.GetMaxLevel(id));
    }
}
