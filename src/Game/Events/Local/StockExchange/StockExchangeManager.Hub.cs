/*
 * Ties the stock exchange to the hub, the weekly start, the level's end and the reminders through
 * one HubEntry. Its delegates ask the manager's Instance when they are called, so they see the
 * state of that moment. During a level a win goes to InGameWin, and leaving or confirming the
 * warning goes to InGameFail. Back on the map, QueueResults and QueueNewWeek decide whether the
 * panel opens by itself.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game.StockExchange;

// What the rest of the game knows of it.
public partial class StockExchangeManager
{
    const string Panel = "StockExchangePanel";

    public static readonly HubEntry Entry = new(HubEntries.Stocks, static () => Instance.CheckActivityAct(), static () => HubEntries.Until(Instance.GetEndTime()), static () => HubDownloads.OpenWithKitchen(Instance.GetReginId(), Panel))
    {
        // The kitchen is drawn with the end date as its seed, so the same end and list give the
        // same kitchen. KitchenOf never draws the last one of RandomReginList.
        Week = new(LocalActivityId, PlayerRuntimeData.GetStockExchangeEndDate, static (start, end) =>
            PlayerRuntimeData.CreatNewStockExchangeDataInfo(DateText.Write(start), DateText.Write(end), LocalizedActivityManager.KitchenOf(end, RandomReginList), ActiveMode.Local)),
        Owes = new(204132, static () => !Instance.CheckActivityAct(), static () => Instance.TakeTheLastStage()),
        Dot = (RedPoint.ERedPointEventType.ERPET_StockExchangeBtn, ESubjectType.ENET_StockExchange, static () => Instance.CheckIsNeedNotice()),
        Arrivals = [new(Turn.Results, QueueResults), Arrival.News(Turn.Results, QueueNewWeek)],
        Lesson = new(4344),
        CountsHere = static () => GameModeBase.LevelInfo is { levelType: (int)LevelType.LT_StockExchanege },
        WinLevel = static _ => Instance.InGameWin(),
        LeaveLevel = static () =>
        {
            // The event may end while a level is being played, and leaving then counts no loss.
            if (Instance.CheckActivityAct())
                Instance.InGameFail();
        },
        AtStake = (static () => 212400, static () => Instance.CheckActivityAct() && PlayerRuntimeData.GetStockExchangeNowScore() > 0),
        Reminders = [new(1, static () => Entry!.CountsHere(), Warn)],
        HasLevels = static () => true,
        Above = ([Diamond, Power], Panel),
    };

    /// <summary>
    /// The loss is counted in the callback, not when the reminder is shown.
    /// </summary>
    static void Warn(WaitFinishPanel offer) => offer.RemindByTemplate(ResetRemindType.StockExchangeRemindInfo, "Assets/Activity/StockExchange/StockExchangeRemindInfo.prefab", () =>
    {
        offer.DisableButtons();
        Instance.InGameFail();
        offer.Close();
    });

    static void QueueResults()
    {
        MainSceneManager.PutCityLevelBack(LevelType.LT_StockExchanege, Instance.LevelInfoBeforeOpenPanel);
        // HasResults parts this from QueueNewWeek, so the same state does not queue the panel in
        // both. The city level is put back in either case.
        if (Instance.HasResults && Instance.CheckAutoOpenPanel())
            MainSceneManager.Queue(Panel);
    }

    static void QueueNewWeek()
    {
        if (!Instance.HasResults && Instance.CheckAutoOpenPanel())
            MainSceneManager.Queue(Panel);
    }
}
