/*
 * Keeps gifts by id and the gift ids of each event, both built by MakeDirectory, and draws a
 * random gift from the rows themselves.
 */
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

    /// <summary>Draws among an event's gifts, each by its share of all weights.</summary>
    public List<Reward>? GetRandomRewardList(int eventID, out int id)
    {
        // Gifts without a positive weight are left out, so they are never drawn and cannot distort
        // the sum.
        var gifts = Rows.FindAll(gift => gift.eventid == eventID && gift.weights > 0);
        var drawn = gifts.Count > 0 ? Rand.Int(0, gifts.Sum(static gift => gift.weights)) : 0;
        foreach (var gift in gifts)
        {
            // The gift that takes the number below 0 wins: with weights 10, 30, 60 and 25 drawn,
            // the first leaves 15, the second -15, so the second is chosen.
            drawn -= gift.weights;
            if (drawn >= 0)
                continue;
            id = gift.id;
            return gift.rewards;
        }
        id = -1;
        return null;
    }

    /// <summary>
    /// Hands out a copy, so callers can change it without touching the index.
    /// </summary>
    public List<int>? GetRewardList(int eventID) => ActivityGiftIDList.TryGetValue(eventID, out var gifts) ? [.. gifts] : null;
    public List<Reward>? GetRewardInfoByID(int id) => Get(ActivityGiftInfoDic, id, gift => gift.rewards, null);
}
