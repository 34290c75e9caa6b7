/*
 * Finds achievements by id and answers for their texts, conditions and rewards. MakeDirectory has
 * to run once Rows is filled, because the lookups read AchievementInfos and not Rows. Plain fields
 * go through Of, which passes on the value to give for an id that is not there. The three getters
 * for a single condition index directly instead, and GetCondiMaxNum builds on GetCompleteCondition
 * to tell how far a progress bar runs.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The achievements. Only those with flag 1 are found.</summary>
public sealed class AchievementInfoTable : ConfigTable<AchievementInfo>
{
    public const int contNameIDMul = 10;

    public List<AchievementInfo> AchievementInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, AchievementInfo> AchievementInfos { get; set; } = [];

    /// <summary>
    /// Empties the dictionary first, so that a second load leaves no achievement of the first
    /// behind. A row with another flag never gets in, so its id is answered like an unknown one.
    /// </summary>
    public override void MakeDirectory()
    {
        AchievementInfos.Clear();
        Index(AchievementInfos, Rows.FindAll(achievement => achievement.flag == 1), achievement => achievement.id, Repeats.KeepLast);
    }

    T Of<T>(int id, Func<AchievementInfo, T> value, T missing) => Get(AchievementInfos, id, value, missing);

    // An achievement
    public int GetCity(int id) => Of(id, achievement => achievement.cityId, -1);
    public int GetRegion(int id) => Of(id, achievement => achievement.region, -1);
    public int GetTipsID(int id) => Of(id, achievement => achievement.tips, -1);
    /// <summary>
    /// Name texts are numbered in steps of ten: achievement 12 has its name at 120. The -1 of an
    /// unknown id is not multiplied.
    /// </summary>
    public int GetNameID(int id) => Of(id, achievement => achievement.id * contNameIDMul, -1);
    public int GetGroupNumber(int id) => Of(id, achievement => achievement.groupNumber, -1);
    /// <summary>
    /// Reads the same field as GetGroupNumber, but gives 0 instead of -1 for an unknown id.
    /// GetAchievementLv and GetLevel differ in the same way, so they can't be swapped freely.
    /// </summary>
    public int GetGroupOfAchievement(int id) => Of(id, achievement => achievement.groupNumber, 0);
    public int GetLevel(int id) => Of(id, achievement => achievement.lvl, -1);
    public int GetAchievementLv(int id) => Of(id, achievement => achievement.lvl, 0);
    public int GetDescribeID(int id) => Of(id, achievement => achievement.desTextId, -1);
    public int GetActype(int id) => Of(id, achievement => achievement.tabGroup, 0);
    public int GetFlag(int id) => Of(id, achievement => achievement.flag, 0);
    public int GetTrustIcon(int id) => 0;
    public int GetAllAchievementCount() => AchievementInfos.Count;

    // Its conditions, from 0
    public List<CompleteCondition>? GetCompleteCondition(int id) => Of(id, achievement => achievement.completeCondition, null);
    /// <summary>
    /// Throws for an unknown id or an index outside the list, as do the next two.
    /// GetCompleteCondition tells beforehand whether the id is there and how many conditions it
    /// has.
    /// </summary>
    public int GetCompleteCondiType(int id, int index) => AchievementInfos[id].completeCondition[index].type;
    public int GetCompleteCondiCondi(int id, int index) => AchievementInfos[id].completeCondition[index].condition;
    public int GetCompleteCondiNum(int id, int index) => AchievementInfos[id].completeCondition[index].num;

    // Its reward
    public AchievementRewards? GetRewards(int id) => Of(id, achievement => achievement.achievementRewards, null);
    public int GetTreasureBoxId(int id) => GetRewards(id)?.itemId ?? -1;
    /// <summary>
    /// Gives the word "null" as a text, not a null reference, when the achievement, its reward or
    /// the title is missing.
    /// </summary>
    public string GetAchievementTitle(int id) => GetRewards(id)?.title ?? "null";

    /// <summary>Where the progress of a condition ends: at its number, or at 1 when it is met at once.</summary>
    public int GetCondiMaxNum(int id, int sort)
    {
        // An unknown id has no list, and with two conditions a sort of 2 is already past the end;
        // both give 0.
        if (GetCompleteCondition(id) is not { } conditions || sort >= conditions.Count)
            return 0;
        // The types met at once come first because their numbers also lie in the range of the
        // second arm. With a num of 500, type 10 ends at 500, type 2 at 1, and type 15, past the
        // range, at 0.
        return (EAchievementEventType)conditions[sort].type switch
        {
            EAchievementEventType.EAET_FinishedLevel or EAchievementEventType.EAET_UsableInCity or EAchievementEventType.EAET_UpgradeMachines
                or EAchievementEventType.EAET_UpgradeIngredients or EAchievementEventType.EAET_Tasks => 1,
            > EAchievementEventType.EAET_Invalid and <= EAchievementEventType.EAET_Activity => conditions[sort].num,
            _ => 0,
        };
    }
}
