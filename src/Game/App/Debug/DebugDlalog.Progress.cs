/*
 * Changes the player's progress: to a level or city, to upgraded restaurants, past the lessons, or
 * back to a new save. JumpLevel and changeToSelectCity both rely on PassUpTo, which takes no city
 * and works on the selected world, so that must be set beforehand. Most commands end by refreshing
 * or loading a scene, after the data has been changed.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// Commands that move the player on, or back to the start.
public partial class DebugDlalog
{
    /// <summary>
    /// The label of changeToSelectCity repeats this number, so change both together.
    /// </summary>
    const int LastCity = 16;
    /// <summary>
    /// Table keys are base + restaurant * 100 + item ID: machine 7 of restaurant 3 is 2000307, food
    /// 7 is 3000307.
    /// </summary>
    const int MachineIds = 2000000, FoodIds = 3000000;

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    [DebugCommand("Jump to level: 12, or 12-status")]
    public static void JumpLevel(string text)
    {
        if (!TryReadPair(text, out var level, out var status) || MainSceneManager.Instance == null)
            return;
        var last = Levels.GetMaxLevelInCity(PlayerRuntimeData.PlayerSelectedWorld);
        // Out of range means the last level: with 40 levels, both 0 and 99 lead to 40.
        if (level < 1 || level > last)
            level = last;
        // Standing on the last level without having passed it needs this flag, set before
        // RefreshScene. A missing status does not match and leaves the flag alone.
        if (status == (int)ELevelStatus.LS_Usable && level == last)
            Global.IsPassedMaxLevel = true;
        PassUpTo(level, status ?? (int)ELevelStatus.LS_Passed2);
        Global.Instance.RefreshScene();
    }

    static void PassUpTo(int level, int status)
    {
        PlayerRuntimeData._levelInfo = null;
        PlayerRuntimeData.PlayerKeys(level, false);
        // Rounds up to the end of a block of ten: levels 1 and 10 give 10, levels 11 and 12 give
        // 20.
        PlayerRuntimeData.UnlockNewLevels((level - 1) / 10 * 10 + 10);
        // Levels before the target get LS_Passed3; the target alone gets the status asked for.
        for (var passed = 1; passed < level; passed++)
            PlayerRuntimeData.PlayerLevelInfo(passed, (int)ELevelStatus.LS_Passed3, IsForce: true);
        PlayerRuntimeData.PlayerLevelInfo(level, status, IsForce: true);
        PlayerRuntimeData.PlayerSelectedLevel = level;
        PlayerRuntimeData.LastEnterMaxLevel(level, -1);
        SkipForcedLessons();
        PlayerRuntimeData.Save();
    }

    [DebugCommand("Go to city: 1 to 16")]
    public static void changeToSelectCity(int worldType)
    {
        // Range and scene are checked before any record changes, so a refused city leaves the
        // progress untouched.
        if (worldType is < 1 or > LastCity || !Scenes.Exists(GetCitySceneName(worldType)))
            return;
        // Completes each city from the last active one up to the one before the target: active 2
        // and target 5 complete 2, 3 and 4. For a target at or below the active city the loop does
        // not run.
        for (var city = PlayerRuntimeData.GetLastActiveCity(); city < worldType; city++)
            SetCityLevelStatus(city);
        // The loop leaves its last city selected, so the target is selected only now.
        PlayerRuntimeData.PlayerSelectedWorld = worldType;
        PlayerRuntimeData.MakeWorldInfoIfNull(worldType);
        PlayerRuntimeData.PlayerSelectedLevel = 1;
        Global.JumpSceneAsync(GetCitySceneName(worldType), true);
    }

    public static void SetCityLevelStatus(int cityId)
    {
        // Selected first, because the records that PassUpTo writes go to the selected world. It
        // stays selected afterwards.
        PlayerRuntimeData.PlayerSelectedWorld = cityId;
        PlayerRuntimeData.MakeWorldInfoIfNull(cityId);
        PassUpTo(Levels.GetMaxLevelInCity(cityId), (int)ELevelStatus.LS_Passed3);
    }

    [DebugCommand("Upgrade restaurant: 3, or 3-level")]
    public static void UpgradeShopDevice(string text)
    {
        if (!TryReadPair(text, out var number, out var level) || PlayerRuntimeData.Shop(number) is not { } shop)
            return;
        foreach (var machine in shop.Devices)
        {
            // At least 1, since Math.Clamp throws when its upper bound is below the lower one.
            var most = Math.Max(1, CDManager.Data<MachineInfoTable>().GetDeviceMaxLevel(MachineIds + number * 100 + machine.ID));
            // Without a level each machine goes to its maximum. With a maximum of 3, level 9 gives
            // 3 and level 0 gives 1.
            machine.Level = Math.Clamp(level ?? most, 1, most);
        }
        foreach (var food in shop.Ingredients)
        {
            // Unlike for machines, one is added to the table's answer: 2 there allows level 3
            // here.
            var most = Math.Max(1, CDManager.Data<IngredientInfoTable>().GetMaxLevel(FoodIds + number * 100 + food.ID) + 1);
            food.Level = Math.Clamp(level ?? most, 1, most);
        }
        PlayerRuntimeData.Save();
    }

    [DebugCommand("Show the daily gift of day")]
    public static void DayReward(string text)
    {
        // Text that is not a whole number shows day 1. An empty field does not get this far, as
        // Run refuses a missing argument.
        MainSceneManager.Instance.Live()?.CheckAutoShowDailyRewardPanel(int.TryParse(text, out var day) ? day : 1);
        MultiPanelCtrl.Instance.CheckAutoOpenPanel();
    }

    [DebugCommand("Skip the first lessons")]
    public static void JumpBeginner()
    {
        SkipForcedLessons();
        PlayerRuntimeData.PlayerLocalName("Robot", true);
        Global.Instance.RefreshScene();
    }

    [DebugCommand("Skip all lessons")]
    public static void JumpAllBeginner()
    {
        // The optional lessons come first, because JumpBeginner ends by refreshing the scene.
        PlayerRuntimeData.SaveOptionalBeginnerGuide(CDManager.Data<TutorialInfoTable>().GetOptionalTutorialIds(), 1, false);
        JumpBeginner();
    }

    static void SkipForcedLessons()
    {
        foreach (var id in CDManager.Data<TutorialInfoTable>().GetFirstForceTutorialIDs().Values)
            PlayerRuntimeData.SetBeginnerGuideStatus(id, 1, false);
        // The manager starts again only after the statuses are set, and the guide panel is closed
        // last.
        BeginnerGuideManager.Instance.Init(true);
        UIManager.ClosePanel("BeginnerGuidePanel");
    }

    [DebugCommand("DELETE THE SAVE", Alone = true)]
    public static void cleanSaveData()
    {
        DeviceUpgradePanel.UnlockItemIDs.Clear();
        // Saving stays forbidden while the old save is dropped, deleted and replaced, and is
        // allowed again after both loads. Keep new steps that touch the save between the two
        // assignments.
        PlayerRuntimeData.ForbidSaveData = true;
        PlayerRuntimeData.SaveDataRef = null;
        DmFileManager.Instance.DeleteSaveFile();
        DmFileManager.IsLoadedSave = false;
        PlayerRuntimeData.Load(true);
        PlayerRuntimeData.DelayLoad(true, false);
        PlayerRuntimeData.ForbidSaveData = false;
        // The managers are set up again from the newly loaded data, before the jump to city 1.
        BeginnerGuideManager.Instance.Init(true);
        DailyTaskManager.Instance.Load();
        Global.SetPowerRevTime(0);
        Global.JumpSceneAsync(GetCitySceneName(1), true);
        Global.FBPFmanager.DebugLgClean();
    }

    /// <summary>"12" or "12-1".</summary>
    static bool TryReadPair(string text, out int first, out int? second)
    {
        // "12" gives 12 and null, "12-1" gives 12 and 1. "12-" and "12-x" fail, and so does "-5",
        // whose first part is empty. Parts after the second are ignored.
        var parts = text.Split('-');
        second = parts.Length > 1 && int.TryParse(parts[1], out var number) ? number : null;
        return int.TryParse(parts[0], out first) && (parts.Length == 1 || second is not null);
    }
}
