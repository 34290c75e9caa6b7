/*
 * Connects the challenge to the hub through one entry of callbacks for its time, weekly start,
 * unclaimed prizes, red dot and level results. The callbacks read Instance when they are called,
 * so they keep working after the singleton is replaced. QueueProgress brings the panel back once a
 * challenge level has ended.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class RestaurantChallengeActivity
{
    /// <summary>
    /// AtStake holds while a loss would cost progress: at 7 with the last won checkpoint at 5, two
    /// levels would be lost; at 5, none.
    /// </summary>
    public static readonly HubEntry Entry = new(HubEntries.Challenge, static () => Instance.CheckActivityIsActive(), static () => Instance.GetActivityLeftTime().TotalSeconds, static () => HubDownloads.OpenWithKitchen(Instance.RestaurantID, PANEL_NAME))
    {
        Week = new(2, PlayerRuntimeData.GetLocalChallengeEndTime, static (_, end) => Instance.CreateNewActivityInfo(LocalizedActivityManager.KitchenOf(end, ENABLED_REGION_LIST), DateText.Write(end))),
        Owes = new(204134, static () => !Instance.CheckActivityIsActive(), static () => Instance.TakeWhatWaits()),
        Dot = (RedPoint.ERedPointEventType.ERPET_RestaurantChanllenge, ESubjectType.ENET_RestaurantChallenge, static () => Instance.CheckRedPoint()),
        Arrivals = [new(Turn.Results, QueueProgress)],
        Lesson = new(4030),
        CountsHere = static () => GameModeBase.LevelInfo is { levelType: (int)LevelType.LT_Challenge },
        WinLevel = static _ => Instance.SetProgress(isWin: true),
        LoseLevel = static _ => Instance.SetProgress(isWin: false),
        LeaveLevel = static () => Instance.SetProgress(isWin: false),
        AtStake = (static () => 212300, static () => Instance.Progress > Instance.GetCheckPointLevelID()),
        HasLevels = static () => true,
    };

    static void QueueProgress()
    {
        MainSceneManager.PutCityLevelBack(LevelType.LT_Challenge, Instance.LevelInfoBeforeOpenPanel);
        // True only while the event runs and a level has ended since the panel or a wheel last
        // opened, so the panel is not queued without news.
        if (Instance.CheckNeedShowMainPanel())
            MainSceneManager.Queue(PANEL_NAME);
    }
}
