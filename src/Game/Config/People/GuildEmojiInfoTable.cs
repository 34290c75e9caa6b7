/*
 * Sorts the guild emojis into groups for the picker. MakeDirectory must run first, because the
 * lookups read GroupDict and not the rows.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class GuildEmojiInfoTable : ConfigTable<GuildEmojiInfo>
{
    public List<GuildEmojiInfo> GuildEmojiInfo { get => Rows; set => Rows = value; }

    public Dictionary<int, List<GuildEmojiInfo>> GroupDict = [];
    public List<int> tempIntList = [];
    public List<GuildEmojiInfo> tempInfoList = [];

    public override void MakeDirectory()
    {
        GroupDict.Clear();
        foreach (var emoji in Rows)
        {
            if (!GroupDict.TryGetValue(emoji.group, out var group))
                GroupDict[emoji.group] = group = [];
            // Emojis keep the order of the rows within their group.
            group.Add(emoji);
        }
    }

    /// <summary>The groups from low to high, in a list that the next call fills anew.</summary>
    public List<int> GetMarkList()
    {
        // One list is reused to spare an allocation, so a caller that keeps the result must copy
        // it.
        tempIntList.Clear();
        tempIntList.AddRange(GroupDict.Keys);
        tempIntList.Sort();
        return tempIntList;
    }

    /// <summary>
    /// Null for an unknown group; otherwise the group's own list, with no check of unlock.
    /// </summary>
    public List<GuildEmojiInfo>? GetUnLockItemList(int group) => GroupDict.GetValueOrDefault(group);

    public int GetEmojiIDByItemID(int itemID)
    {
        // A linear search that stops at the first match; -1 when no emoji has the item.
        foreach (var group in GroupDict.Values)
            foreach (var emoji in group)
                if (emoji.itemID == itemID)
                    return emoji.id;
        return -1;
    }
}
