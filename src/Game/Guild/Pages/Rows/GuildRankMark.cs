namespace Tobrellan.Game.GuildSystem;

/// <summary>A place in a list: a medal for the first three, a number for all others.</summary>
public class GuildRankMark : Component
{
    const int Medals = 3;

    // From the template
    public Image rankImg = null!;
    public Label rankTxt = null!;

    /// <summary>Counts from 0.</summary>
    public void Show(int index)
    {
        var rank = index + 1;
        (rankImg.Object.Shown, rankTxt.Object.Shown) = (rank <= Medals, rank > Medals);
        if (rank <= Medals)
            rankImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{GuildDefine.ImgPrefix_Rank}{rank}.png");
        else
            rankTxt.Text = $"{rank}";
    }
}
