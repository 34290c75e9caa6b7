/*
 * Indexes the city levels, takes in the event levels later, and sets the run-time values of a
 * level when it is asked for. MakeDirectory must come before AddActivityInfoTable, since it
 * empties the indexes that the latter extends. Both lookups return the shared row, so what they
 * write into it is seen by later readers.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>Every level of the cities and, once merged, of the event maps.</summary>
public sealed partial class LevelInfoTable : LevelTable
{
    public const int MainLevelMask = 10;
    public const int RestaurantMask = 10000;
    public const int TableMask = 10000000;
    public const int ActivityLevelTableMask = 11000000;
    public const int ActivityLevelSubLevel = 1;

    const int firstEventMap = 71;
    const int firstEventRestaurant = 700;

    public List<LevelInfo> LevelInfo { get => Rows; set => Rows = value; }   // without the event levels

    public Dictionary<int, Dictionary<int, List<LevelInfo>>> ActivityLevelInfos { get; set; } = [];   // ids that end in 3
    public Dictionary<int, Dictionary<int, LevelInfo>> BranchLevelsDic = [];

    public override void MakeDirectory()
    {
        // Must come before the base call, which fills this index through the Index override below.
        ActivityLevelInfos = [];
        base.MakeDirectory();
    }

    protected override bool Index(LevelInfo level)
    {
        // A repeated id was not filed by the base, so it must stay out of the event index too.
        if (!base.Index(level))
            return false;
        if (GetLv(level.id) == 3)
            Append(ActivityLevelInfos, level);
        return true;
    }

    public void AddActivityInfoTable(List<LevelInfo>? infoList)
    {
        if (infoList is null)
            return;
        // Adds to the same indexes as the cities but leaves Rows as it was.
        Index(infoList);
        InitBranchLevelsList();
    }

    public override LevelInfo? GetLevelInfo(int ID)
    {
        if (!LevelInfos.TryGetValue(ID, out var level))
            return null;
        AddFestivalRewards(level);
        return level;
    }

    public override LevelInfo GetLevelInfo(int City, int Level, int SubLevel)
    {
        // Rows are found by their position in the list: sub-level 2 is index 1. An unknown city or
        // main level throws, as does a list too short for the sub-level.
        var level = CityLevelInfos[City][Level][FixedSubLevel(SubLevel) - 1];
        level.levelType = (int)(City >= firstEventMap ? LevelType.LT_ActivityMap : LevelType.LT_Normal);
        FixDiamondRewards(level);
        AddFestivalRewards(level);
        return level;
    }

    // Drawn once: a level that lost its diamond stays without it until the next start.
    static void FixDiamondRewards(LevelInfo level)
    {
        if (level.rewards is not { } rewards)
            return;
        var diamonds = Rand.Float(0, 1) < rewards.diamondDrop ? rewards.diamond : 0;
        // Caps the payout at one: 5 diamonds in the row become 1.
        rewards.diamond = Math.Min(diamonds, 1);
    }

    static void AddFestivalRewards(LevelInfo level)
    {
        // City 1 pays tokens only from level 21. Sub-levels 1, 2 and 3 give 20, 25 and 30. The
        // number is set, not added, so repeated calls do not pile up.
        if (level.IsCityLevel() && level.rewards is { } rewards && (level.cityId > 1 || level is { cityId: 1, lvl: > 20 }))
            rewards.festivalToken = Math.Max((5 * level.subLvl) + 15, 20);
    }

    /// <summary>
    /// Out-of-range values move to the nearest end: 0 becomes 1 and 7 becomes 3.
    /// </summary>
    public int FixedSubLevel(int value) => Math.Clamp(value, 1, 3);
}
