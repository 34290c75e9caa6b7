namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>Stands above the guilds that will play in this league next.</summary>
public class GuildTournamentPagePlank : Component
{
    // From the template
    public Label plankTxt = null!;
    public Image BoardImg = null!, badgeImg = null!;

    /// <param name="rank">The league.</param>
    public void Refresh(int rank)
    {
        BoardImg.Sprite = TournamentPictures.Board(rank);
        badgeImg.Sprite = TournamentPictures.Badge(rank);
        plankTxt.Text = TournamentPictures.NameOf(rank);
    }
}
