namespace Tobrellan.Game.GuildSystem;

/// <summary>The player's own requests for hearts, newest first.</summary>
public class GuildHeartServer : DataLoadingAttribute<GuildHeartServer>
{
    const int ShownRequests = 3;

    public List<GuildChatAttributeBase> AttributeList { get; private set; } = [];

    public void SetValue(List<GuildChatAttributeBase>? rows)
    {
        AttributeList = rows ?? [];
        AdjustValue();
    }

    public void AdjustValue()
    {
        GuildManager.Instance.HandleChatSortTime(AttributeList, true);
        for (var place = 0; place < AttributeList.Count; place++)
            Adjust(place);
    }

    /// <summary>The player has taken hearts of one request.</summary>
    public void AdjustValue(GuildChatAttributeBase row)
    {
        if (AttributeList.IndexOf(row) is >= 0 and var place)
            Adjust(place);
    }

    public void AddValue(GuildChatAttributeBase row)
    {
        if (AttributeList.Find(known => known.MID == row.MID) is not GuildChatAttributeUserHelpRequest held)
            AttributeList.Insert(0, row);
        else if (row is GuildChatAttributeUserHelpRequest newer)
            (held.helpMax, held.helpers, held.helpClaimed) = (newer.helpMax, newer.helpers, newer.helpClaimed);
        AdjustValue();
    }

    /// <summary>It fades first.</summary>
    public void RemoveValue(GuildChatAttributeBase row) => GuildManager.Instance.HandleChatRemoveDisappear(row, () => AttributeList.Remove(row));

    // The newest can still get hearts; of the older two only those are shown whose hearts wait.
    void Adjust(int place)
    {
        if (AttributeList[place] is GuildChatAttributeUserHelpRequest { helpers: var helpers } request)
        {
            request.Show = place < ShownRequests && helpers is not null
                && (place == 0 ? helpers.Count > 0 && request.helpMax != request.helpClaimed : helpers.Count != request.helpClaimed);
        }
    }
}
