namespace Tobrellan.Game.GuildSystem;

/// <summary>A player on the board. The best one wears a crown.</summary>
public class GuildRankRole : GuildPlayerRow
{
    // From the template
    public Image Ground = null!;
    public GuildRankMark Rank = null!;
    public SceneObject headCrownImg = null!;

    public void Refresh(int index, GuildPlayerAttribute role)
    {
        Ground.Sprite = Assets.Load<Sprite>(role.UID == OwnId ? "art/contest/row-own" : "art/contest/row-plain");
        Rank.Show(index);
        ShowPlayer(role);
        headCrownImg.Shown = index == 0;
    }
}
