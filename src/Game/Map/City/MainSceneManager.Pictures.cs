/*
 * Holds the sprites that level buttons fetch by number, and reads the map's pictures before they
 * come into view. The lookups give null for a number they do not know, and also for a sprite that
 * was not set.
 */
namespace Tobrellan.Game;

// Pictures that the scene gives to its level buttons.
public partial class MainSceneManager
{
    public Sprite? ClockImg;
    public Sprite? RedColor;
    public Sprite? YellowColor;
    public Sprite? BlueColor;
    public Sprite? RewardKeySprite;
    public Sprite? RewardTicketSprite;
    public List<Sprite> StarList = [];
    public List<Vector2> StarsPos = [];

    public Sprite? GetClockImg() => ClockImg;

    /// <summary>
    /// Counts from 0, unlike the colours and rewards below, which count from 1.
    /// </summary>
    public Sprite? GetLevelStarImg(int starIdx) => starIdx >= 0 && starIdx < StarList.Count ? StarList[starIdx] : null;

    public Sprite? GetLevelColorImg(int num) => num switch { 1 => RedColor, 2 => YellowColor, 3 => BlueColor, _ => null };

    public Sprite? GetLevelRewardImg(int num) => num switch { 1 => RewardKeySprite, 2 => RewardTicketSprite, _ => null };

    // Read only when they are dragged into view, they would make the map stutter.
    void ReadPicturesAhead()
    {
        var tiles = new List<SceneSprite>();
        // Hidden tiles are included, because they too may be shown later.
        MainBgObj?.Child("Ground")?.AllBelow(tiles, hidden: true);
        foreach (var tile in tiles)
            Assets.Prepare(tile.Sprite);

        var pictures = new List<Visual>();
        MainBgObj?.AllBelow(pictures, hidden: true);
        // A visual that is neither SceneSprite nor Image enters the list as null.
        Assets.Prefetch(pictures.Select(static picture => (picture as SceneSprite)?.Sprite ?? (picture as Image)?.Sprite));
        _ = Assets.Prefetch("art/heroine");
    }
}
