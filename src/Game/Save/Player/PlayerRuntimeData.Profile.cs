/*
 * Reads and changes the player's identity, score, login rewards and festival tasks in the save,
 * and keeps the date stamps by which daily features tell a new day. Getters supply a default for
 * what the save lacks. A few methods reach beyond the save: a new avatar frame or score is passed
 * on to a server once it is stored, and rewards are paid out through PropManager or as diamonds.
 * DateText.Unset stands for a stamp that was not made yet.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// The player's profile, and the days that daily features compare with the calendar.
public static partial class PlayerRuntimeData
{
    // Who the player is
    public static int PlayerGameID() => Read(save => save.GameID, 0);
    /// <summary>
    /// The first ID stays: 0 takes 15, and a later 20 leaves 15 in place.
    /// </summary>
    public static void PlayerGameID(int ID) => WriteLater(save => save.GameID = save.GameID == 0 ? ID : save.GameID);
    public static string PlayerLocalName() => Read(save => save.LocalName) ?? "Vez";
    public static bool CheckIsHaveLocalName() => Read(save => save.NotDefaultNameTag, false);
    public static bool CheckIsDefaultName() => !CheckIsHaveLocalName();
    public static void SetPlayerPersonalPhotoId(int id) => WriteLater(save => save.PersonalPhotoID = id);
    public static int GetPlayerPersonalPhotoId() => Read(save => save.PersonalPhotoID, -1);
    public static List<int>? NewPlayerAvatar => Read(save => save.NewPlayerAvatar ??= []);   // got but not yet seen
    public static int GetPlayerPersonalAvatarFrameId() => Read(save => save.AvatarFrame, 0);

    /// <summary>
    /// Name and tag change together, since CheckIsDefaultName goes by the tag and not by the text.
    /// </summary>
    public static void SaveDisplayName(string displayName) => Write(save =>
    {
        save.LocalName = displayName;
        save.NotDefaultNameTag = true;
    });

    public static void SetPlayerPersonalAvatarFrameId(int id)
    {
        Log.Info("[SetPlayerPersonalAvatarFrameId] UpdateAvatarFrameId  is: " + id);
        // The server hears of the frame just when the save has taken it.
        if (WriteLater(save => save.AvatarFrame = id))
            UpdateUserFrame(id);
    }

    /// <summary>Tells the game server. The choice stands whatever it answers.</summary>
    public static void UpdateUserFrame(int frameId) => ServerApi.UpdateUserAvatarFrame(
        new() { userId = Global.FBPFmanager?.GetLocalPlayFabID(), avatarFrame = frameId },
        _ => Log.Info("The new frame is shown to others"),
        _ => Log.Info("The new frame could not be shown to others"));

    // Score
    public static int GetScore() => Read(save => save.Score, 0);

    /// <summary>
    /// With isInc the value is added, otherwise it replaces the score: 40 and a value of 5 come to
    /// 45 or to 5. The result passes through Within before it is stored.
    /// </summary>
    public static void SetScore(int value, bool isInc)
    {
        if (Write(save => save.Score = Within(isInc ? Sum(save.Score, value) : value)))
            Global.MsgClient?.UpdateScore(value);
    }

    // The page in the social network: the offer is made once
    public static bool IsFollowedFB() => Read(save => save.FI?.firstFollowFB, 0) != 0;

    public static void FollowFB(bool isCancel)
    {
        // The order matters. The flag is written before the diamonds are given, so a repeated call
        // ends at the first test and the reward is not paid twice. Cancelling is tested last, so
        // it uses up the offer as well, without a reward.
        if (IsFollowedFB() || !Write(save => save.FI, first => first.firstFollowFB = 1) || isCancel)
            return;
        PlayerDiamons(5, true, EExpendTargetType.Undefined, 0, 0);
        Global.BeginJumpNum(RewardType.Diamond);
    }

    // Items whose unlock was shown
    public static void AddItemToDic(int id) => WriteLater(save => (save.ItemUnlock ??= []).TryAdd(id.ToString(), 1));
    public static bool GetItemDic(int id) => Read(save => save.ItemUnlock ??= [])?.ContainsKey(id.ToString()) == true;

    // Daily stamps
    public static string PlayerLastLoginReward() => Read(save => save.LastLoginRewardTime) ?? DateText.Unset;
    /// <summary>
    /// The time of day is cut off, so 08:00 and 23:50 of one day give the same stamp and the texts
    /// can be compared day by day. The other stamps below follow the same rule.
    /// </summary>
    public static void PlayerLastLoginReward(DateTime Time) => WriteLater(save => save.LastLoginRewardTime = DateText.Write(Time.Date));
    public static string PlayerLastDailyTaskTime() => Read(save => save.LastDailyTaskTime) ?? DateText.Unset;
    public static void PlayerLastDailyTaskTime(DateTime Time) => WriteLater(save => save.LastDailyTaskTime = DateText.Write(Time.Date));
    public static string PlayerLastActivityTaskTime() => Read(save => save.LastActivityTaskTime) ?? DateText.Unset;
    public static void PlayerLastActivityTaskTime(DateTime Time) => WriteLater(save => save.LastActivityTaskTime = DateText.Write(Time.Date));
    public static string PlayerActivityTaskOpenTime() => Read(save => save.ActivityTaskOpenTime) ?? DateText.Unset;
    public static void PlayerActivityTaskOpenTime(DateTime Time) => WriteLater(save => save.ActivityTaskOpenTime = DateText.Write(Time.Date));

    // The week of login rewards
    public static int PlayerSeqLoginDays() => Read(save => save.SeqLoginDays, -1);
    /// <summary>
    /// With IsInc, 3 saved days and a value of 1 make 4; without it the value replaces them, as
    /// when the week starts over.
    /// </summary>
    public static void PlayerSeqLoginDays(int Days, bool IsInc) => WriteLater(save => save.SeqLoginDays = IsInc ? save.SeqLoginDays + Days : Days);
    /// <summary>
    /// Returns the list of the save itself, on which AddReward2SaveData relies. Without one it is a
    /// loose empty list.
    /// </summary>
    public static List<int> GetDailyRewardList() => Read(save => save.DailyRewards)?.IDs ?? [];

    /// <summary>A day that holds a reward keeps it.</summary>
    public static void AddReward2SaveData(int DayIndex, int TreasureID)
    {
        var days = GetDailyRewardList();
        // Days count from 1, so day 3 is at index 2. A 0 marks a day without a reward; a day out
        // of range is ignored, as is any day when the list is empty.
        if (DayIndex >= 1 && DayIndex <= days.Count && days[DayIndex - 1] == 0)
            days[DayIndex - 1] = TreasureID;
        Save();
    }

    /// <summary>Gives the player all that is in a reward package.</summary>
    public static bool GetBonusItem(int TreasureBoxID)
    {
        // An unknown package gives false before anything is handed out.
        if (CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(TreasureBoxID) is not { } items)
            return false;
        foreach (var item in items)
            PropManager.AddProp(item.itemId, item.param, false);
        return true;
    }

    // The festival's tasks
    public static DmSaveData.ActivityTaskInfo? GetActivityTaskInfo() => Read(save => save.ActivityTaskInfo ??= new());

    /// <summary>Another season: its first day is still to come, and its chest is closed.</summary>
    public static void BeginActivityTasks()
    {
        // The stamps go back together with the tasks; a stamp left from the season before could
        // pass for a day of the new one.
        WriteLater(save => (save.ActivityTaskInfo, save.ActivityTaskOpenTime, save.LastActivityTaskTime) = (new(), DateText.Unset, DateText.Unset));
        // The score is held as a prop and not in ActivityTaskInfo, so the new record alone would
        // not clear it.
        PropManager.CleanPropByID((int)EProp.EP_PropFestivalTaskScore);
    }

    /// <summary>
    /// Sets the season's dates and keeps the tasks' progress.
    /// </summary>
    public static void SetActivityTaskInfoTime(string startTime, string endTime) =>
        Write(save => save.ActivityTaskInfo, tasks => (tasks.startTime, tasks.endTime) = (startTime, endTime));
}
