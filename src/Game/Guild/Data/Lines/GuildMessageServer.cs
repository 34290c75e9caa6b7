/*
 * Keeps the guild's letters, invitations or applications, in one sorted list together with the
 * range of their IDs. Changes to the list end in AdjustValue, which sorts, reads the range anew
 * and notifies the red point. The subclasses supply the sorting and the red point, and give the
 * list a name of its own.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>A list of letters, newest first, that is fetched page by page.</summary>
public abstract class GuildMessageServer<TLine, T> : DataLoadingAttribute<TLine> where T : class, IGuildMessage
{
    public int MessageMin, MessageMax;
    public Action<T>? MessageAccept, MessageRefuse;   // the page listens while it is open

    protected List<T> Letters = [];

    protected abstract ESubjectType Dot { get; }

    protected abstract void Sort(List<T> list);

    /// <summary>
    /// The given list itself is kept, not a copy, so AddValue and RemoveValue later change the
    /// caller's list too.
    /// </summary>
    public void SetValue(List<T>? list) => AdjustValue(Letters = list ?? []);

    public void AdjustValue(List<T> list)
    {
        // The range is read from the two ends, so the sort must come first; an empty list gives 0
        // and 0.
        Sort(list);
        (MessageMax, MessageMin) = list is [var newest, ..] ? (newest.MID, list[^1].MID) : (0, 0);
        RedPointEventSystem.Instance.NotifySubject(Dot);
    }

    /// <summary>What is held already is replaced: two pages may overlap.</summary>
    public void AddValue(List<T>? list)
    {
        if (list is not { Count: > 0 })
            return;
        // Held 9, 8, 7 and a page of 7, 6 become 9, 8, 7, 6 with the page's copy of 7; the range
        // is then 9 to 6.
        Letters.RemoveAll(held => list.Exists(letter => letter.MID == held.MID));
        Letters.AddRange(list);
        AdjustValue(Letters);
    }

    public void RemoveValue(T? letter)
    {
        if (letter is not null)
            Letters.Remove(letter);
        // Runs for null as well, so order, range and red point are renewed even if nothing was
        // removed.
        AdjustValue(Letters);
    }
}

public class GuildMessageInvitationServer : GuildMessageServer<GuildMessageInvitationServer, GuildMessageInvitationAttribute>
{
    public List<GuildMessageInvitationAttribute> MessageInvitationAttribute => Letters;

    protected override ESubjectType Dot => ESubjectType.ENET_GuildMessageGetGuildInvitation;

    protected override void Sort(List<GuildMessageInvitationAttribute> list) => GuildManager.Instance.HandleMessageInvitationListSort(list);
}

public class GuildMessageApplicationServer : GuildMessageServer<GuildMessageApplicationServer, GuildMessageApplicationAttribute>
{
    public List<GuildMessageApplicationAttribute> MessageApplicationAttribute => Letters;

    protected override ESubjectType Dot => ESubjectType.ENET_GuildMessageGetPlayerApplication;

    protected override void Sort(List<GuildMessageApplicationAttribute> list) => GuildManager.Instance.HandleMessageApplicationListSort(list);
}
