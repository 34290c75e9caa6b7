/*
 * Turns moments of play into named analytics events: scenes, unlocked regions, decorations, slot
 * games, screens, tasks, the season and live events. A method names its event, gathers pairs of
 * key and value and hands them to one of the class's senders, and that choice decides who hears of
 * it. Send tells analytics alone, SendWithSocial adds the social receiver, and SendToAll adds the
 * first attribution service too. SendAndShow and LogAndSend tell analytics and write to the log.
 * Shared pairs such as Diamonds and Tickets are read at the moment of the call.
 */
namespace Tobrellan.Game;

// Progress, screens and live events.
public static partial class DataAnalysis
{
    /// <summary>
    /// The scene told is the one in Global.NextSceneName, not the active one that the Scene pair
    /// gives. If that name is null or empty, the event says "StartUp".
    /// </summary>
    public static void RecordSceneEntered(double loadingTime) => Send(
        "sceneEntered",
        ("sceneName", string.IsNullOrEmpty(Global.NextSceneName) ? "StartUp" : Global.NextSceneName),
        ("isTutorial", BeginnerGuideManager.Instance.IsJumpSceneTutorial()), ("loadingTime", loadingTime),
        Coins, Diamonds, Hearts, ("userKey", PlayerRuntimeData.PlayerAllKeys()), Tickets, ("userStar", PlayerRuntimeData.PlayerGetTotalStars()));

    /// <summary>
    /// Writes the text to the game's log and also sends it as an event with the data version.
    /// FirebaseManager uses it when the dependencies of the analytics fail.
    /// </summary>
    public static void RecordLogMessage(string logMessage)
    {
        Log.Info(logMessage);
        Send("log", DataVersion, ("logMessage", logMessage));
    }

    public static void RecordRegionUnlocked(int cityID, int restaurantID, int buildingID, int Gold, int userHeart, int Diamond)
    {
        SendToAll("regionUnlocked",
            ("cityID", cityID), ("regionID", restaurantID), ("buildingID", $"{buildingID}"), ("userCoin", Gold), ("userHeart", userHeart), ("userDiamond", Diamond), Tickets);
        // Both numbers must match: region 2 of city 1 gives the milestone, region 2 of city 3 does
        // not. No stored flag guards it, so a second call for the same region tells it again.
        if ((cityID, restaurantID) == (1, 2))
            Milestone("af_steak_restaurant_unlocked");
    }

    // The yacht
    public static void RecordDecoChanged(int yachtItemID, int targetSkin, int diamondSpent, int petLocation = -1, string lastPetID = "")
    {
        (string, object?)[] pet = petLocation == -1 ? [] : [("petLocation", petLocation), ("lastPetID", lastPetID)];
        // The two pet pairs are spread in only when petLocation is not -1. With the default, a
        // lastPetID that was passed is left out too; with petLocation 0 both go.
        SendWithSocial("decoChanged", [("decoID", yachtItemID), ("decoSkinID", targetSkin), ("diamondSpent", diamondSpent), Diamonds, Tickets, .. pet]);
    }

    public static void RecordActivityDecoChanged(int activitydecoID, int userDecoTicket) =>
        LogAndSend("activityDecoChanged", ("activitydecoID", activitydecoID), ("userDecoTicket", userDecoTicket));

    public static void RecordSlotPlayed(string slotCost, int slotCostAmount, string rewardName, int rewardAmount) =>
        Send("slotPlayed", ("slotCost", slotCost), ("slotCostAmount", slotCostAmount), ("rewardName", rewardName), ("rewardAmount", rewardAmount));

    // Screens
    public static void StartCartoonStarted() => Send("introStarted");
    public static void StartCartoonSkipped() => Send("introSkipped");
    public static void StartCartoonCompleted() => Send("introCompleted");
    /// <summary>
    /// A null or empty name is told as "NONE", so UIName is never empty in this event.
    /// </summary>
    public static void RecordUIImpressed(string? UIName) => Send("uiImpressed", ("UIName", NameOrNone(UIName)));

    public static void RecordUIInteraction(string uiName, string uiLocation, string sceneName, string uiAction) =>
        Send("uiInteraction", ("UIName", uiName), ("UILocation", uiLocation), ("sceneName", sceneName), ("UIAction", uiAction), DataVersion);

    // Tasks
    public static void RecordDailyTaskEntered() => Send("dailyTaskEntered", Scene);
    public static void RecordDailyTaskGetReward(int dailyTaskID) => SendAndShow("dailyTaskRewardClaimed", ("dailyTaskID", dailyTaskID));
    public static void RecordDailyTaskGoTapped(int dailyTaskID) => Send("dailyTaskGoTapped", ("dailyTaskID", dailyTaskID));

    public static void RecordActivityTaskImpression(string activityName, int activityTaskID) =>
        Send("activityTaskImpression", ("activityName", activityName), ("activityTaskID", activityTaskID));

    public static void RecordActivityTaskCompleted(string activityName, int activityTaskID) =>
        Send("activityTaskCompleted", ("activityName", activityName), ("activityTaskID", activityTaskID));

    // The season
    static (string, object?)[] Season =>
        [("seasonName", $"{BattlePassActivity.Instance.GetActivityType()}"), ("seasonStage", BattlePassActivity.Instance.GetBattlePassCurLevel())];

    /// <summary>
    /// Season is a property, so the type and the level are asked for anew at each call.
    /// BattlePassActivity.Instance must exist by then, and the stage told is the level at that
    /// moment.
    /// </summary>
    public static void RecordSeasonDataPayEvent() => Send("seasonGoldTicketPurchased", Season);

    public static void RecordSeasonDataGetRewardEvent() =>
        Send("seasonStageReached", [.. Season, ("hasSeasonTicket", BattlePassActivity.Instance.GetBattlePassDataTicksState(DmSaveData.NewBattlePassState.PurchaseAll))]);

    // Other events
    public static void RecordChristmasSignGetReward(int payId, int day) => SendAndShow("christmasDailyLog", ("christmasLoginName", $"{payId}"), ("christmasLoginDays", day));

    public static void RecordSecondAnniversaryGetReward(string userOperation, int puzzleStage) =>
        SendAndShow("secondAnniversary", ("userOperation", userOperation), ("puzzleStage", puzzleStage));

    /// <summary>
    /// userDiamond is read during the call, so it includes a diamond prize only if the prize was
    /// credited before.
    /// </summary>
    public static void RecordJackpotRewarded(int stage, int itemId, int itemAmount) =>
        Send("jackpotRewarded", ("jackpotStage", stage), Diamonds, ("itemID", $"{itemId}"), ("itemAmount", itemAmount));

    public static void RecordFlipCardOpen(int refreshTime, int cardIndex, int cardCost, int cardRewardId, int cardCredits) => Send(
        "flipCardEvent",
        ("flipCardTime", refreshTime), ("flipCardLevel", cardIndex), ("flipCardCost", cardCost), ("flipCardRewards", cardRewardId), ("cardCredits", cardCredits));

    /// <summary>
    /// The list goes as one text, because analytics takes texts, whole numbers and doubles: 3, 0
    /// and 2 become "3,0,2", and an empty list becomes "None". A null list throws in MergeIntValue
    /// before anything is sent.
    /// </summary>
    public static void GemExchange(int activityID, int exchangeID, List<int> userGem, int exchangeLimitNumber, int exchangeEachRoundNumber) => Send(
        "gemExchangeShop",
        ("activityID", activityID), ("exchangeID", exchangeID), ("userGem", MergeIntValue(userGem)),
        ("exchangeLimitNumber", exchangeLimitNumber), ("exchangeEachRoundNumber", exchangeEachRoundNumber));

    public static void GemSweepstakes(int activityID, int getRewardsID, List<int> userGem, int sweepstakesTimes) =>
        Send("gemSweepstakesEvent", ("activityID", activityID), ("getRewardsID", getRewardsID), ("userGem", MergeIntValue(userGem)), ("sweepstakesTimes", sweepstakesTimes));

    /// <summary>
    /// The pairs are written to the log first and then sent to analytics; no other receiver gets
    /// them.
    /// </summary>
    public static void DuvedeDeviv(int activityID, string eventType, int score1, int score2, int rewardID) => LogAndSend(
        "duvedeDevivEvent",
        ("duvedeDevivID", activityID), ("duvedeDevivEventName", eventType), ("duvedeDevivLevelA", score1), ("duvedeDevivLevelB", score2), ("duvedeDevivRewardID", rewardID));

    public static void FortuneWheelPack(string fortuneWheelName, string packName, string packReward) =>
        LogAndSend("fortuneWheel", ("fortuneWheelName", fortuneWheelName), ("packName", packName), ("packReward", packReward));

    // No receiver asks for these.
    public static void RecordTutorialCompleted(int tutorialID) { }
    /// <summary>
    /// The arguments are accepted and dropped. Giving one of these methods a body would start
    /// reports from whatever places call it.
    /// </summary>
    public static void RecordCompleteTask(int taskID, int targetID) { }
    public static void RecordJoinActivity(int activityID) { }
    public static void RecordTaskReward(int activityID) { }
    public static void RecordGameInit(string initname) { }
    public static void RecordGameGuide(int guideid) { }
    public static void RecordGameGuideBufflevelup(int sceneid, int subsceneid, string bufftype, int buffid, int bef, int af) { }
    public static void RecordGameLogin(string username, string logintype) { }
}
