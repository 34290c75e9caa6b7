/*
 * Tells for each button whether its red dot should be lit and which subjects can change that. Both
 * answers come from one table, dots, which joins the entries of HubEntries.Everything with the
 * rows written here. GetSubjectTypeList reads the subjects of a row, and CheckNoticState runs its
 * condition once the save data is there. The conditions ask the managers and the player's data
 * afresh at each call, so no result has to be reset when something changes.
 */
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.RedPoint;
using static Tobrellan.Game.ESubjectType;
using static Tobrellan.Game.RedPoint.ERedPointEventType;

namespace Tobrellan.Game;

/// <summary>What lights the dot of each button, and what can change that.</summary>
public static class RedPointEventUtil
{
    const int SlotMachine = 7;

    /// <summary>
    /// A row without IsOn still has subjects, but CheckNoticState answers false for it.
    /// </summary>
    sealed record Dot(Func<bool>? IsOn, params ESubjectType[] Subjects);

    /// <summary>
    /// OfType drops hub entries whose Dot is null. A button that also has a row below takes that
    /// row, because the indexer overwrites; a button that comes twice among the hub entries makes
    /// the constructor throw, and the whole class fails to initialise.
    /// </summary>
    static readonly Dictionary<ERedPointEventType, Dot> dots = new(HubEntries.Everything.Select(static entry => entry.Dot).OfType<(ERedPointEventType Button, ESubjectType Subject, Func<bool> IsOn)>()
        .Select(static dot => KeyValuePair.Create(dot.Button, new Dot(dot.IsOn, dot.Subject))))
    {
        // A condition that gathers others needs the subjects of each: CheckShip includes
        // CheckSlotMachineFree, so ENET_SlotMachineFreeTimes stands here as well as in the next
        // row.
        [ERPET_ShipBtn] = new(CheckShip, ENET_SlotMachineFreeTimes, ENET_YachtTickets),
        [ERPET_SlotMachineBtn] = new(CheckSlotMachineFree, ENET_SlotMachineFreeTimes),
        [ERPET_FriendBtn] = new(() => CheckCanGetHeart() || CheckAskMeForHeart(), ENET_GetHeartFromFriend, ENET_GetHeartFromVez, ENET_AskMeForHeartFromFriend),
        [ERPET_DailyTasksBtn] = new(CheckDailyTasksCanGetReward, ENET_DailyTasksCanGetReward),
        [ERPET_GuildBtn] = new(
            () => CheckGuildChatMarkNotice() || CheckGuildTournamentMarkNotice() || CheckGuildMessageMarkNotice() || GuildPot.HasGift,
            ENET_GuildChatGetNewUserMessage, ENET_GuildChatGetNewHelpRequest, ENET_GuildTournamentGetNewActivity, ENET_GuildTournamentGetRewards,
            ENET_GuildMessageGetGuildInvitation, ENET_GuildMessageGetPlayerApplication, ENET_GuildChatEmojiNotice, ENET_GuildPot),
        [ERPET_AchievementBtn] = new(PlayerRuntimeData.CheckAchievementCanGetReward, ENET_AchievementCanGetReward),
        [ERPET_SettingBtn] = new(CheckNewAvatar, ENET_PlayerAvatar),
        [ERPET_PersonalInfoBtn] = new(CheckNewAvatar, ENET_PlayerAvatar),
        [ERPET_YachtTask] = new(() => YachtTaskManager.Instance.CheckHaveEnoughTicketsForTask(), ENET_YachtTickets),
        [ERPET_GuildChatMark] = new(CheckGuildChatMarkNotice, ENET_GuildChatGetNewUserMessage, ENET_GuildChatGetNewHelpRequest, ENET_GuildChatEmojiNotice),
        [ERPET_GuildMessageMark] = new(CheckGuildMessageMarkNotice, ENET_GuildMessageGetGuildInvitation, ENET_GuildMessageGetPlayerApplication),
        [ERPET_GuildTournamentMark] = new(CheckGuildTournamentMarkNotice, ENET_GuildTournamentGetNewActivity, ENET_GuildTournamentGetRewards),
        [ERPET_GuildSignMark] = new(static () => GuildPot.HasGift, ENET_GuildPot),
        [ERPET_FriendCanGetHeartBtn] = new(CheckCanGetHeart, ENET_GetHeartFromFriend, ENET_GetHeartFromVez),
        [ERPET_FriendAskMeForHeartBtn] = new(CheckAskMeForHeart, ENET_AskMeForHeartFromFriend),
        [ERPET_GuildChatEmojiBtn] = new(CheckEmoji, ENET_GuildChatEmojiNotice),
        [ERPET_MailBoxBtn] = new(CheckMailBoxHaveNotice, ENET_MailBoxNotice),
    };

    // One list for all calls, walked at once.
    static readonly List<ESubjectType> typeList = [];

    /// <summary>
    /// The next call empties the returned list, whatever button it is for. A caller that keeps it
    /// sees its contents change, and one that calls again inside its foreach gets an exception. A
    /// button without a row gives an empty list.
    /// </summary>
    public static List<ESubjectType> GetSubjectTypeList(ERedPointEventType type)
    {
        typeList.Clear();
        if (dots.TryGetValue(type, out var dot))
            typeList.AddRange(dot.Subjects);
        return typeList;
    }

    /// <summary>Whether the button has something to tell. Buttons that only gather others have not.</summary>
    public static bool CheckNoticState(ERedPointEventType type) => PlayerRuntimeData.SaveDataRef is not null && dots.GetValueOrDefault(type)?.IsOn?.Invoke() == true;

    // Conditions that other screens ask too

    public static bool CheckMailBoxHaveNotice() => MailInfoManager.Instance.hasNewMail;

    public static bool CheckDailyTasksCanGetReward() => DailyTaskManager.Instance.CheckIsNeedNotice();

    public static bool CheckActivityDecoShopCanBuy() => ActivityYachtData.CheckCouldBuyNewDeco();

    public static bool CheckGrowthPackageCanSignin() => GrowthPackageDataMgr.Instance.CheckGrowthPackageRedDotTipsState();

    public static bool CheckRestaurantChallengeNotice() => RestaurantChallengeActivity.Instance.CheckRedPoint();

    /// <summary>
    /// Asked by the row of the chat mark and by that of the guild button, so a further condition
    /// here needs its subject in both. The same goes for the message and tournament checks below.
    /// </summary>
    public static bool CheckGuildChatMarkNotice() =>
        GuildManager.Instance.RedPointCheckChatNewUserMessage() || GuildManager.Instance.RedPointCheckChatNewHelpRequest() || CheckEmoji();

    public static bool CheckGuildMessageMarkNotice() =>
        GuildManager.Instance.RedPointCheckMessageGetGuildInvitation() || GuildManager.Instance.RedPointCheckMessageGetPlayerApplication();

    public static bool CheckGuildTournamentMarkNotice() =>
        GuildManager.Instance.RedPointCheckTournamentGetRewards() || GuildManager.Instance.RedPointCheckTournamentGetNewActivity();

    // The rest

    static bool CheckShip() => CheckSlotMachineFree() || YachtTaskManager.Instance.IsWorthAVisit;

    /// <summary>
    /// Relies on CheckNoticState having tested SaveDataRef, since the table is the only way here.
    /// Once unlocked, SlotMachineFreeTimes of 1 is enough; at 0 it takes a WatchSlotMachineAdv
    /// result below 1, so 0 lights the dot and 1 does not.
    /// </summary>
    static bool CheckSlotMachineFree() =>
        UnOpenFuncManager.IsUnlock(SlotMachine, PlayerRuntimeData.CanSelectWorld(), PlayerRuntimeData.PlayerPassedMaxLevel()) == EUnOpenState.Normal
        && (PlayerRuntimeData.SaveDataRef!.SlotMachineFreeTimes >= 1 || PlayerRuntimeData.WatchSlotMachineAdv(true) < 1);

    /// <summary>
    /// Missing save data, a missing collection and an empty one all give false.
    /// </summary>
    static bool CheckNewAvatar() => PlayerRuntimeData.SaveDataRef?.NewPlayerAvatar is { Count: > 0 };

    /// <summary>
    /// Without a live FBPFmanager the comparison is null == true, which is false, so the dot stays
    /// dark.
    /// </summary>
    static bool CheckCanGetHeart() => Global.FBPFmanager.Live()?.CheckCanGetHeartFromFriend() == true;

    static bool CheckAskMeForHeart() => Global.FBPFmanager.Live()?.CheckAskMeForHeartFromFriend() == true;

    /// <summary>
    /// The guild ID is tested first, so at -1 the notice is not even asked for.
    /// </summary>
    static bool CheckEmoji() => PlayerRuntimeData.GetGuildID() != -1 && PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_FirstCheckEmoji);
}
