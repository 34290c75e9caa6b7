namespace Tobrellan.Game;

// Each puzzle has a title, and pictures of its own
public partial class PuzzleActivityManager
{
    public enum PuzzleEventType
    {
        Normal,
        NewYear,
        ValentineDay,
        Easter,
        West,
        Summer,
        MidAutumn,
        Halloween,
        Christmas,
        Valentine25,
        Ocean,
        HappyTime,
        SweetTime,
        SnowWorld,
        ChristmasElk,
        NewYear26,
        Valentine26,
        Birthday26,
    }

    const string Sprite_prefix_url = "Assets/Activity/PuzzleActivity/Textures/";

    static readonly int[] titles =
        [-1, 400958, 403011, 403380, 403393, 403110, 403123, 403136, 403167, 403198, 403253, 403270, 403289, 403326, 403340, 403353, 403366, 403373];

    /// <summary>A text's number, or -1 for a puzzle without a title.</summary>
    public int GetPuzzleActivityTitleKeyID(PuzzleEventType puzzle) => (int)puzzle is >= 0 and var place && place < titles.Length ? titles[place] : -1;

    public int GetPuzzleActivityTitleKeyID() => GetPuzzleActivityTitleKeyID(GetPuzzleActivityEventType());

    public string GetPuzzleActivityEventTypeString() => PlayerRuntimeData.GetPuzzleActivityEventType();

    public PuzzleEventType GetPuzzleActivityEventType() =>
        Enum.TryParse<PuzzleEventType>(GetPuzzleActivityEventTypeString(), out var puzzle) && Enum.IsDefined(puzzle) ? puzzle : PuzzleEventType.Normal;

    public Sprite? GetPuzzleActivityBgSprite() => Picture("PuzzleMainPanel/bg.jpg");

    /// <summary>The whole picture. Its pieces are cut out of it as they are shown.</summary>
    public Sprite? GetPuzzleActivityBgFullMaskSprite() => Picture("PuzzleMainPanel/FullMask.jpg");

    // What a puzzle lacks is that of the plain one.
    Sprite? Picture(string name)
    {
        var own = $"{Sprite_prefix_url}{GetPuzzleActivityEventType()}/{name}";
        return AssetsManager.LoadSpriteFromSpriteAtlas(AssetsManager.CheckAssetExist(own) ? own : $"{Sprite_prefix_url}{PuzzleEventType.Normal}/{name}");
    }
}
