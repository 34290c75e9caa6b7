/*
 * Reads and redraws the level that each section of a city offers again, along with its type, its
 * remaining count and the time of the next draw. CheckActivityLevel is the way in: at intervals it
 * walks the sections of the selected city and calls MakeActivityLevel for those that are due. That
 * draws through MakeRandomActivityLevel and stores the result with the setters. They use
 * WriteLater, so changes wait for the next save.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Levels of a city's sections that come back for another goal. Only saves of older versions hold such sections.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// The least time between two checks, in the unit of Clock.Now.
    /// </summary>
    public const float contCheckLActDelay = 10;

    /// <summary>
    /// Holds the moment from which the next check may run, that is the last check plus the delay.
    /// </summary>
    public static float sLastCheckLocalActivityTime;
    /// <summary>
    /// While this is set, CheckActivityLevel draws nothing.
    /// </summary>
    public static bool sIsSelectLevelUIOpened;

    /// <summary>
    /// Null for a number outside the list, which makes the setters do nothing and ends the loop in
    /// CheckActivityLevel.
    /// </summary>
    static CityRefreshLevel? Section(int number) => CityInfo(PlayerSelectedWorld)?.RefreshInf.ElementAtOrDefault(number - 1);

    // Sections of the selected city, from 1
    public static int GetRefreshCount(int Section) => PlayerRuntimeData.Section(Section)?.Count ?? 0;
    /// <summary>
    /// A missing section gives the text "null", one without a time gives an empty text.
    /// </summary>
    public static string GetRefreshTime(int Section) => PlayerRuntimeData.Section(Section) is { } section ? section.RefreshTime ?? "" : "null";

    public static void SetRefreshTime(int Section, string DateString) =>
        WriteLater(_ => PlayerRuntimeData.Section(Section), section => section.RefreshTime = DateString);

    public static int GetRefreshLevel(int Section) => PlayerRuntimeData.Section(Section)?.Level ?? -1;
    public static void SetRefreshLevel(int Section, int Level) => WriteLater(_ => PlayerRuntimeData.Section(Section), section => section.Level = Level);
    public static int GetRefreshType(int Section) => PlayerRuntimeData.Section(Section)?.ActivityType ?? -1;
    public static void SetRefreshType(int Section, int AType) => WriteLater(_ => PlayerRuntimeData.Section(Section), section => section.ActivityType = AType);

    /// <summary>
    /// Replacing stores the count as it is; adding keeps it between 0 and the section's count in
    /// the table. With 3 in the table, 2 plus 5 gives 3.
    /// </summary>
    public static void SetRefreshCount(int Section, int Count, bool IsReplace) => WriteLater(_ => PlayerRuntimeData.Section(Section), section =>
        section.Count = IsReplace ? Count : Math.Clamp(section.Count + Count, 0, CDManager.Data<RefreshControlInfoTable>().GetCount(Section)));

    // Levels
    public static int GetCityLevelStatus(int city, int level) => PlayerLevelInfoByCity(city, level);
    public static bool IsActivityLevel(int City, int Level) => false;

    public static int GetSectionActivityLevel(int City, int Level)
    {
        var section = LevelTable.GetSectionFromLevel(City, Level);
        if (section == -1)
            return -1;
        // A city the record doesn't know gives 0, a known city without this section -1.
        return Read(save => save.PlayerWorldInfos)?.Worlds.Find(city => city.ID == City) is { } known ? known.RefreshInf.ElementAtOrDefault(section - 1)?.Level ?? -1 : 0;
    }

    /// <summary>0 until every level of the section has three stars.</summary>
    public static int MakeRandomActivityLevel(int City, int Section)
    {
        LevelTable.GetSectionBeginAndEnd(City, Section, out var first, out var last);
        if (first <= 0 || last < first)
            return 0;
        for (var level = first; level <= last; level++)
        {
            if (GetCityLevelStatus(City, level) != (int)ELevelStatus.LS_Passed3)
                return 0;
        }
        // The upper end is open, hence the 1 added to let the last level be drawn.
        return Rand.Int(first, last + 1);
    }

    /// <summary>Draws a new level for a section and answers the one before.</summary>
    public static int MakeActivityLevel(int City, int Section, bool isReset)
    {
        // City has to be the selected one: this line looks into City, but the getters and setters
        // below work on PlayerSelectedWorld.
        if (CityInfo(City)?.RefreshInf.ElementAtOrDefault(Section - 1) is null)
            return 0;
        var old = GetRefreshLevel(Section);
        // 0 means that stars are still missing, and then the section keeps all it had.
        if (MakeRandomActivityLevel(City, Section) is not (> 0 and var level))
            return old;

        SetRefreshLevel(Section, level);
        SetRefreshType(Section, Rand.Int(1, 4));
        var rules = CDManager.Data<RefreshControlInfoTable>();
        // The first draw and a reset fill the count and set a new time. Any other draw uses up one
        // of the count, never going below 0, and leaves the time alone.
        if (old == -1 || isReset)
        {
            SetRefreshCount(Section, rules.GetCount(Section), true);
            SetRefreshTime(Section, DateText.Write(Global.GetLocalTime().AddSeconds(rules.GetCdTime(Section))));
        }
        else if (GetRefreshCount(Section) is >= 1 and var left)
        {
            SetRefreshCount(Section, left - 1, true);
        }
        return old;
    }

    /// <summary>Draws anew for every section whose time has come.</summary>
    public static bool CheckActivityLevel()
    {
        if (sIsSelectLevelUIOpened || Clock.Now <= sLastCheckLocalActivityTime)
            return false;
        sLastCheckLocalActivityTime = (float)Clock.Now + contCheckLActDelay;

        var city = PlayerSelectedWorld;
        var refreshed = false;
        for (var number = 1; Section(number) is { } section; number++)
        {
            // Passes over sections that never had a level, have no readable time or are not due
            // yet.
            if (section.Level == -1 || DateText.Read(section.RefreshTime) is not { } due || Global.GetLocalTime() < due)
                continue;
            // A reset, so that a successful draw moves the time on. If no level can be drawn the
            // time stays past, and the next check tries again.
            MakeActivityLevel(city, number, true);
            refreshed = true;
        }
        return refreshed;
    }
}
