/*
 * Ties the green house to the hub, the level results and gifts through one entry of callbacks. A
 * won level calls AddLeaf, which adds a point and leaves two notes: EnterBtnFraction for the hub's
 * icon and NeedShowLeafScore for the results. TakeLeaf then uses up the second note.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.VezGreenHouse;

// What the rest of the game knows of it.
public partial class GreenHouseManager
{
    const string Panel = "VezGreenHousePanel";

    public static readonly HubEntry Entry = new(HubEntries.GreenHouse, static () => Instance.CheckActivityAct(), static () => HubEntries.Until(Instance.GetActivityEndTime()), HubEntry.Opens(Panel))
    {
        Icon = "Assets/Activity/VezGreenHouse/GreenHouseEnter.prefab",
        Week = new(3, PlayerRuntimeData.GetGreenHouseEndDate, static (start, end) => PlayerRuntimeData.CreatNewGreenHouseDataInfo(DateText.Write(start), DateText.Write(end), ActiveMode.Local)),
        Owes = new(204133, static () => !Instance.CheckActivityAct(), static () => Instance.TakeWhatWaits()),
        Dot = (RedPoint.ERedPointEventType.ERPET_VezGreenHouseBtn, ESubjectType.ENET_VezGreenHouse, static () => Instance.CheckIsNeedNotice()),
        Arrivals = [new(Turn.Results, HubEntry.Queues(Panel, static () => Instance.CheckIsNeedAutoOpenPanel()))],
        Lesson = new(4335),
        WinLevel = static _ => Instance.AddLeaf(),
        Won = (EProp.EP_Leaf, static _ => Instance.TakeLeaf()),
        TakeGift = static leaves =>
        {
            if (Instance.CheckActivityAct())
                Instance.AddTotalScore(leaves);
        },
    };

    void AddLeaf()
    {
        // The limit check also cuts a score that is too high down to the last target. With a full
        // score a win leaves no point and no note.
        if (!CheckActivityAct() || CheckGreenHouseScoreHasLimit())
            return;
        AddTotalScore(1);
        EnterBtnFraction++;
        NeedShowLeafScore = true;
    }

    int TakeLeaf()
    {
        if (!CheckActivityAct() || !NeedShowLeafScore)
            return 0;
        // Cleared on reading, so a point is told once. EnterBtnFraction counts instead: two wins
        // before the hub shows them make 2.
        NeedShowLeafScore = false;
        return 1;
    }
}
