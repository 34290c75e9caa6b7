namespace Tobrellan.Game.ChristmasSign;

// What the rest of the game knows of it.
public partial class ChristmasSignMgr
{
    public static readonly HubEntry Entry = new(HubEntries.Advent, static () => Instance.CheckIsOpenAct(),
        static () => HubEntries.Until(PlayerRuntimeData.SaveDataRef?.ChristmasSignData?.ChristmasActivityEndDate), HubEntry.Opens("ChristmasSignPanel"))
    {
        ComesFirst = true,
        Outlasts = true,
        Dot = (RedPoint.ERedPointEventType.ERPET_ChristmasSignBtn, ESubjectType.ENET_ChristmasSignRed, static () => Instance.CheckCanClaim()),
        Lesson = 4073,
        Message = (RemoteConfigManager.ChristmasSign, SetConfig),
        Above = ([], "ChristmasSignPanel"),
    };
}
