/*
 * Holds the rows of the rankings, two of guilds and two of players. SetValue keeps the received
 * list itself and hands it to AdjustValue, where GuildManager sorts it and updates the player's
 * own entry, in an order that differs between the two bases. The classes at the end give the rows
 * a name and, through the type argument, a line of their own.
 */
namespace Tobrellan.Game.GuildSystem;

// The four boards

public abstract class GuildRankGuildServer<TLine> : DataLoadingAttribute<TLine>
{
    protected List<GuildInfoAttribute> Rows = [];

    public void SetValue(List<GuildInfoAttribute>? list) => AdjustValue(Rows = list ?? []);

    public void AdjustValue(List<GuildInfoAttribute> list)
    {
        // Comes before the sort, unlike on the players' boards, so that the own guild is placed by
        // its updated numbers.
        GuildManager.Instance.HandleGuildListUpadteSelf(list);
        GuildManager.Instance.HandleGuildListSort(list);
    }
}

public abstract class GuildRankPlayerServer<TLine> : DataLoadingAttribute<TLine>
{
    protected List<GuildPlayerAttribute> Rows = [];

    public void SetValue(List<GuildPlayerAttribute>? list) => AdjustValue(Rows = list ?? []);

    /// <summary>The player's own row keeps the place that the server's numbers give it.</summary>
    public void AdjustValue(List<GuildPlayerAttribute> list)
    {
        GuildManager.Instance.HandlePlayerListSort(list);
        GuildManager.Instance.HandlePlayerListUpdateSelf(list);
    }
}

public class GuildRankGlobalGuildServer : GuildRankGuildServer<GuildRankGlobalGuildServer>
{
    public List<GuildInfoAttribute> RankGlobalGuildAttribute => Rows;
}

public class GuildRankLocalGuildServer : GuildRankGuildServer<GuildRankLocalGuildServer>
{
    public List<GuildInfoAttribute> RankLocalGuildAttribute => Rows;
}

public class GuildRankGlobalPlayerServer : GuildRankPlayerServer<GuildRankGlobalPlayerServer>
{
    public List<GuildPlayerAttribute> RankGlobalPlayerAttribute => Rows;
}

public class GuildRankFriendPlayerServer : GuildRankPlayerServer<GuildRankFriendPlayerServer>
{
    public List<GuildPlayerAttribute> RankFriendPlayerAttribute => Rows;
}
