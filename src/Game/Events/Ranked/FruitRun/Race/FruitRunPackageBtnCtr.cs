/*
 * Grows a gift in with the picture of its rank, and passes taps on to the shared board with that
 * rank.
 */
namespace Tobrellan.Game;

/// <summary>The gift behind the finish of the first three. A tap shows what is in it.</summary>
public class FruitRunPackageBtnCtr : Component
{
    public const float ANIMATION_DURATION = 0.2f;

    FruitRunPackageBoard? board;
    int rank;

    /// <summary>
    /// Until Show has set a board, a tap does nothing.
    /// </summary>
    public override void OnCreate() => Get<Button>()!.Click.Add(() => board?.Toggle(Object, rank));

    public void InitComponentState()
    {
        Tweens.Kill(Object);
        Object.LocalScale = Vector3.Zero;
    }

    public void Show(int rank, FruitRunPackageBoard rewards)
    {
        (this.rank, board) = (rank, rewards);
        // Comes before the test of the rank, so a button used again for the fourth place or lower
        // stays at scale zero.
        InitComponentState();
        if (!TrackCtr.IsTop3(rank))
            return;
        Get<Image>()!.Sprite = PackageSprite(rank);
        Object.ScaleTo(1, ANIMATION_DURATION).Ease(Ease.OutBack);
    }

    public static Sprite? PackageSprite(int rank) =>
        AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Activity/ActivityForFruitRun/Textures/common/Package{rank}.png");
}
