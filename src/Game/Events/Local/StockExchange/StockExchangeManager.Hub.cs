using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game.StockExchange;

// What the rest of the game knows of it.
public partial class StockExchangeManager
{
    const string Panel = "StockExchangePanel";

    public static readonly HubEntry Entry = new(HubEntries.Stocks, static () => Instance.CheckActivityAct(), static () => HubEntries.Until(Instance.GetEndTime()), static () => HubDownloads.OpenWithKitchen(Instance.GetReginId(), Panel))
    {
        Dot = (RedPoint.ERedPointEventType.ERPET_StockExchangeBtn, ESubjectType.ENET_StockExchange, static () => Instance.CheckIsNeedNotice()),
        OpenItself = OpenItself,
        Lesson = 4344,
        HasLevels = static () => true,
        Above = ([Diamond, Power], Panel),
    };

    // Results come at once, a new week when there is room for news.
    static void OpenItself()
    {
        MainSceneManager.PutCityLevelBack(LevelType.LT_StockExchanege, Instance.LevelInfoBeforeOpenPanel);
        var queue = HubEntry.Queues(Panel, static () => Instance.CheckAutoOpenPanel());
        if (Instance.HasResults)
            queue();
        else
            MultiPanelCtrl.Instance.Tell(queue);
    }
}
