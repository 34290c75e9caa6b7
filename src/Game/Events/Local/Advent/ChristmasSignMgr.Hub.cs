namespace Tobrellan.Game.ChristmasSign;

// What the rest of the game knows of it.
public partial class ChristmasSignMgr
{
    const string Panel = "ChristmasSignPanel";
    const int Introduction = 4073;

    public static readonly HubEntry Entry = new(HubEntries.Advent, static () => Instance.CheckIsOpenAct(),
        static () => HubEntries.Until(PlayerRuntimeData.SaveDataRef?.ChristmasSignData?.ChristmasActivityEndDate), HubEntry.Opens(Panel))
    {
        ComesFirst = true,
        Outlasts = true,
        // Its button stays until all doors are open. Only the next calendar takes what is left.
        Owes = new(204145, static () => false, static () => Instance.TakeWhatWaits()),
        Dot = (RedPoint.ERedPointEventType.ERPET_ChristmasSignBtn, ESubjectType.ENET_ChristmasSignRed, static () => Instance.CheckCanClaim()),
        Arrivals = [Arrival.News(Turn.Offers, HubEntry.Queues(Panel, IsNewToPlayer))],
        Lesson = new(Introduction),
        Message = (RemoteConfigManager.ChristmasSign, SetConfig),
        Above = ([], Panel),
    };

    // Once, and not before the player knows the button that leads to it.
    static bool IsNewToPlayer() =>
        Instance.CheckIsOpenAct() && !MultiPanelCtrl.Instance.CheckPanelHaveAutoOpened(Panel) && PlayerRuntimeData.IsOptionalBegginerGuideFinished(Introduction);
}
