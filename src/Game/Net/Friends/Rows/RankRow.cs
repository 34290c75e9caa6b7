/*
 * Draws a player's statistics into the labels and pictures of a row. Subclasses call Show with a
 * rank counted from 1, and it stores the rank and the entry before the drawing methods run, since
 * they read both from the fields. The properties are views of entry, so replacing it changes the
 * whole row's data at once. Wear changes the row's background pictures and is left to the
 * subclasses that tell the player's own row apart.
 */
namespace Tobrellan.Game;

/// <summary>A player on a board of stars: medal or rank, picture, name, furthest level and stars.</summary>
public abstract class RankRow : Component
{
    protected const string ScrollPictures = "Assets/CommonPanel/Texture/Scroll/Textures/";

    static readonly Color cocoa = Color.Parse("#4E2D26");

    // From the template
    public Image Ground = null!, StarBase = null!;
    public SceneObject PhotoNode = null!, Madel = null!, Crown = null!;
    public Label NameText = null!, RankNumText = null!, CityLevel = null!, ScoreText = null!;

    /// <summary>From 1; less for a player who is not on the board.</summary>
    public int RankNum;

    protected DmPlayerStatistics entry;

    public string? PlayFabID => entry.PlayFabID;
    public string? FB_Name => entry.PlayerName;
    public string? PicUrl => entry.PicUrl;
    public int Level => entry.MaxLevel;
    public int StarScore => entry.StarScore;
    public int AvatarFrame => entry.AvatarFrame;

    /// <summary>
    /// Compares ids at each call, so it holds for the entry stored at that moment.
    /// </summary>
    protected bool IsOwn => PlayFabID == Global.FBPFmanager.GetLocalPlayFabID();

    protected void Show(int rank, DmPlayerStatistics statistics)
    {
        (RankNum, entry) = (rank, statistics);
        ShowName();
        ShowRankNum();
        ShowCityLevelAndStar();
        SetPhotoToImage();
    }

    protected void Wear(string ground, string starBase)
    {
        Ground.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(ground);
        StarBase.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(starBase);
    }

    public void SetPhotoToImage() => CommonDefine.Common.CheckAndSetPlayerLocalPhoto(PhotoNode, PicUrl, PlayFabID, AvatarFrame);

    public void ShowRankNum()
    {
        // Ranks 1 to 3 get a medal in place of the number. Rank 4 shows "4" and rank -1 shows
        // "--", both without a medal.
        Madel.Shown = RankNum is >= 1 and <= 3;
        // The medals are children named by their rank: for rank 2 only the child named "2" is
        // shown. Renaming them in the template would leave the place empty.
        for (var i = 0; i < Madel.Count; i++)
            Madel[i].Shown = Madel[i].Name == $"{RankNum}";
        RankNumText.Object.Shown = !Madel.Shown;
        RankNumText.Text = RankNum < 1 ? "--" : $"{RankNum}";
        Crown.Shown = RankNum == 1;
    }

    public void ShowCityLevelAndStar()
    {
        // The level is left blank when its place has no city above 0.
        CityLevel.Text = PlayerRuntimeData.PlaceOfMaxLevel(Level).City > 0 ? PlayerRuntimeData.PlayerStatisticsMaxLevelToString(Level) : "";
        ScoreText.Text = $"{StarScore}";
    }

    // A golden name needs its outline on the cream row; the others are cocoa.
    void ShowName()
    {
        NameText.Text = FB_Name ?? "";
        CommonDefine.Common.CheckPlayerNameColor(NameText, AvatarFrame, false);
        var shines = AvatarFrame >= 1;
        NameText.Get<Outline>()!.Enabled = shines;
        // Comes after CheckPlayerNameColor, so cocoa has the last word for names without a frame.
        // Rows are reused, so the outline is set both ways above.
        if (!shines)
            NameText.Tint = cocoa;
    }
}
