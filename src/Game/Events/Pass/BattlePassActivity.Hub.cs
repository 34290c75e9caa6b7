/*
 * Ties the battle pass to the hub through two static entries, one for the season and one for the
 * offer of a doubled win. Their lambdas ask for Instance at the time of the call, so the entries
 * hold no season themselves. The queue methods decide which dialogs wait for the player on the
 * map, and OpenSeason opens the season's dialog. Points of a level enter through TakePoints,
 * gather in localAddScore and are handed out by TakeSeasonScore.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class BattlePassActivity
{
    /// <summary>
    /// Divides the lesson numbers: season 40 gets lesson 4, season 41 gets 4380.
    /// </summary>
    const int FirstNewSeason = 41;

    /// <summary>
    /// The reminder's lambda reads Entry itself, which is still null while this initializer runs,
    /// so it must not be called before the initializer is done.
    /// </summary>
    public static readonly HubEntry Entry = new(HubEntries.BattlePass, static () => Instance.CheckIfNotTimeOut(), static () => Instance.GetActivityTimeSpan().TotalSeconds, static () => Instance.OpenSeason())
    {
        TakeScore = static () => Instance.TakeSeasonScore(),
        Farewell = (200710, 200709),
        Owes = new(204140, static () => Instance.CheckActivityTimeOut(), static () => Instance.TakeWhatWaits()),
        Dot = (RedPoint.ERedPointEventType.ERPET_BattlePassBtn, ESubjectType.ENET_BattlePassCanGetReward, static () => Instance.CheckIsHaveRewardWait2Get()),
        Arrivals = [Arrival.News(Turn.Season, static () => Instance.QueueNotice()), Arrival.News(Turn.Season, static () => Instance.QueuePrizes())],
        Lesson = new(4) { Number = static () => Instance.localEventId < FirstNewSeason ? 4 : 4380 },
        CountsHere = static () => FestivalActivityData.Instance.CheckActivityMapIsCanAddBattlePassScore(),
        WinLevel = static level => Instance.TakePoints(level),
        Won = (EProp.EP_BattlePassScore, static level => Instance.CheckCanShowBattlePassScoreIcon() && !IsWesternMap ? level.battlePassScore : 0),
        AtStake = (static () => Instance.TitleText, static () => Instance.CheckIfActivityNotTimeOut() && Instance.CheckIsGetTripleScore()),
        Reminders = [new(4, static () => Instance.CheckActivityNotTimeOut() && Instance.localEventId != -1 && Entry!.CountsHere(), static offer => Instance.Warn(offer))],
        Message = (RemoteConfigManager.SeasonEvent, static value => Instance.initBattlePassInfo(value)),
    };

    /// <summary>After a defeat it offers to count the next win twice.</summary>
    public static readonly HubEntry DoubleEntry = new(HubEntries.WinDouble, static () => Instance.CheckActivityNotTimeOut(), static () => Instance.GetWinDoubleLeftTime().TotalSeconds, static () => Instance.OpenDouble())
    {
        Arrivals = [new(Turn.Comfort, static () => Instance.QueueDouble())],
    };

    static bool HasLost => PlayerRuntimeData.GameResult == PlayerRuntimeData.EGameResult.GameFailed;

    internal void QueueNotice()
    {
        if (CheckNeedShowNotice())
            MainSceneManager.Queue("BattlePassNoticeDialog");
    }

    internal void QueuePrizes()
    {
        // After a defeat the waiting gifts are held back; QueueDouble handles that case, so one
        // result never queues both dialogs.
        if (!HasLost && CheckIsHaveRewardWait2Get())
            MainSceneManager.Queue(GetBattlePassDialogName());
    }

    /// <summary>
    /// The autoOpen value tells the panel how it came up: false from the hub's entry, true when it
    /// was queued after a defeat.
    /// </summary>
    void OpenDouble() => UIManager.OpenPanel(GetBattlePassWinDoublePanelName(), new UIParam().SetSingParam("autoOpen", false));

    void QueueDouble()
    {
        if (HasLost && PlayerRuntimeData.CheckWinDoubleState())
            MainSceneManager.Queue(GetBattlePassWinDoublePanelName(), new UIParam().SetSingParam("autoOpen", true));
    }

    void OpenSeason()
    {
        if (isInited)
        {
            UIManager.OpenPanel(GetBattlePassDialogName());
            return;
        }
        // Without an inited season there is no dialog to show, so the player gets the offline
        // dialog, and then the method that also takes the season message is called.
        UIManager.OpenPanel("NetOffLineDialog");
        initBattlePassInfo("");
    }

    // A season that has ended since the level began takes nothing, and the win panel must not speak of it.
    void TakePoints(GameLogicManager level)
    {
        // The zero is written into the level rather than just skipping the points, because the
        // entry's Won reads the same field.
        if (!CheckIfActivityNotTimeOut())
            level.battlePassScore = 0;
        // Adds the points both to the season's sum and to localAddScore, from which the hub takes
        // them later.
        CheckActivityScore(level.battlePassScore);
    }

    int TakeSeasonScore()
    {
        // The value is read before the reset so that points are told of once: with 5 waiting, the
        // first call returns 5 and the next 0.
        var score = localAddScore;
        if (score > 0)
            RestLocalAddScore();
        return score;
    }
}
