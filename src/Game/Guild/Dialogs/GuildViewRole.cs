namespace Tobrellan.Game.GuildSystem;

/// <summary>A member, as others see him.</summary>
public class GuildViewRole : GuildPlayerRow
{
    // From the template
    public GuildRankMark Rank = null!;
    public SceneObject leadImg = null!;

    public void Setup(int index, GuildPlayerAttribute role, string? leaderID)
    {
        Rank.Show(index);
        ShowPlayer(role);
        leadImg.Shown = role.UID == leaderID;
    }
}
