/*
 * Draws one guild of the ranking, with the player's own guild on a different ground.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>A guild on the board.</summary>
public class GuildRankInfo : GuildInfoRow
{
    // From the template
    public Image Ground = null!;
    public GuildRankMark Rank = null!;
    public GuildLeagueBadge League = null!;

    public void Refresh(int index, GuildInfoAttribute info)
    {
        ShowGuild(info);
        // A player without a guild has null here, so a guild with an id gets the plain row.
        Ground.Sprite = Assets.Load<Sprite>(info.GID == GuildManager.Instance.DataGuild.DataGuild?.GID ? "art/contest/row-own" : "art/contest/row-plain");
        Rank.Show(index);
        League.Show(info.LeagueLevel);
    }
}
