namespace Tobrellan.Game.ConfigureTable;

/// <summary>The gift boxes of the lottery shop.</summary>
public sealed class ActivityGiftInfoTable : ConfigTable<Activitygiftinfo>
{
    public List<Activitygiftinfo> ActivityGiftInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, List<int>> ActivityGiftIDList { get; set; } = [];   // by event
    public Dictionary<int, Activitygiftinfo> ActivityGiftInfoDic { get; set; } = [];

    public override void MakeDirectory()
    {
        ActivityGiftIDList.Clear();
        ActivityGiftInfoDic.Clear();
        Index(ActivityGiftInfoDic, Rows, gift => gift.id, Repeats.KeepFirst);
        foreach (var gift in Rows)
        {
            if (!ActivityGiftIDList.TryGetValue(gift.eventid, out var gifts))
                ActivityGiftIDList[gift.eventid] = gifts = [];
            gifts.Add(gift.id);
        }
    }

    /// <summary>Draws from the boxes of all events, whose weights make 100 together.</summary>
    public List<Reward>? GetRandomRewardList(out int id)
    {
        var drawn = Rand.Int(0, 100);
        foreach (var gift in Rows)
        {
            drawn -= gift.weights;
            if (drawn > 0)
                continue;
            id = gift.id;
            return gift.rewards;
        }
        id = -1;
        return null;
    }

    public List<int>? GetRewardList(int eventID) => ActivityGiftIDList.TryGetValue(eventID, out var gifts) ? [.. gifts] : null;
    public List<Reward>? GetRewardInfoByID(int id) => Get(ActivityGiftInfoDic, id, gift => gift.rewards, null);
}
