/*
 * Draws one lane of the race at the bidding of FruitRunViewMgr. InitComponentState brings it to
 * rest with rank, card and speed-up hidden, and has to run before a new race is shown.
 * SetTrackImById then marks the player's own lane, and SetRank unfolds the rank and, if it was
 * given a board, lets packageBtnctr show the prize afterwards.
 */
namespace Tobrellan.Game;

/// <summary>A lane: its ground, the place of its runner, and the prize behind the finish.</summary>
public class TrackCtr : Component
{
    public const string TRACK_IMAGE_PATH_MINE = "Assets/Activity/ActivityForFruitRun/Textures/caoping1_repeat.png";
    public const string TRACK_IMAGE_PATH2 = "Assets/Activity/ActivityForFruitRun/Textures/caoping2_repeat.png";
    public const string TRACK_IMAGE_PATH1 = "Assets/Activity/ActivityForFruitRun/Textures/caoping5_repeat.png";
    public const float ANIMATION_DURITION = 0.2f;

    // From the template
    public Image ground = null!, rankImg = null!, card = null!;
    public ScrollingStrip strip = null!;
    public SceneObject rankTr = null!, accelerateTr = null!;
    public FruitRunPackageBtnCtr packageBtnctr = null!;

    public void InitComponentState()
    {
        strip.Moving = false;
        accelerateTr.Shown = card.Object.Shown = false;
        // Zero width hides the rank until SetRank unfolds it.
        rankTr.LocalScale = new(0, 1, 1);
        packageBtnctr.InitComponentState();
    }

    public void SetTrackImById(string? id, int trackIndex)
    {
        // An empty lane has a null id; without the null check it would pass for the player's own
        // whenever SelfPlayFabID is null too.
        var isMine = id is not null && id == FruitRunActivity.Instance.SelfPlayFabID;
        // Lanes of others alternate: 1, 3 and 5 get TRACK_IMAGE_PATH2, 0, 2 and 4 get
        // TRACK_IMAGE_PATH1.
        ground.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(isMine ? TRACK_IMAGE_PATH_MINE : trackIndex % 2 == 1 ? TRACK_IMAGE_PATH2 : TRACK_IMAGE_PATH1);
        card.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(isMine ? "art/fruit-run/card-own" : "art/fruit-run/card");
    }

    public void SetTrackImageMoveSpeed(float speed)
    {
        strip.Moving = speed > 0;
        strip.Factor = speed * FruitRunActivity.TRACK_MOVE_SPEED_SCALE;
    }

    public void ShowAccelerateImage(bool show) => accelerateTr.Shown = show;

    /// <summary>With the gift for it behind the finish, as long as they run.</summary>
    public void SetRank(int rank, FruitRunPackageBoard? rewards)
    {
        card.Object.Shown = true;
        // SetRank can come again during a race, from ShowNewRanks; an unfolding still under way
        // would pull at the same scale.
        Tweens.Kill(rankTr);
        rankTr.LocalScale = new(0, 1, 1);
        rankImg.Sprite = RankSprite(rank);
        // Takes the earlier prize back until the new rank has unfolded.
        packageBtnctr.InitComponentState();
        rankTr.ScaleTo(Vector3.One, ANIMATION_DURITION).OnDone(() =>
        {
            if (rewards is not null)
                packageBtnctr.Show(rank, rewards);
        });
    }

    /// <summary>A medal for the first three.</summary>
    public static Sprite? RankSprite(int rank) =>
        AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Activity/ActivityForFruitRun/Textures/common/{(IsTop3(rank) ? "Rank" : "")}{rank}.png");

    /// <summary>
    /// Ranks count from 1. In RankSprite, 3 gives Rank3.png and 4 gives plain 4.png.
    /// </summary>
    public static bool IsTop3(int rank) => rank < 4;
}
