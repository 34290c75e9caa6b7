/*
 * Draws one piece from what PuzzleActivityManager knows about its PuzzleIndex. InitializedUI sets
 * the picture, and CheckItemState brings all parts to rest in the state that the manager reports.
 * The two animations are iterators, so nothing happens until a caller steps through them.
 * PlayUnlockAnim ends in CheckItemState, so the piece must be claimed in the manager before it
 * ends, or the colour goes again.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>A piece of the jigsaw. It is grey until it was claimed, and shines as soon as that can be done.</summary>
public sealed class PuzzleItem : Component
{
    const float FlySeconds = 0.35f, LandSeconds = 0.3f, EggSeconds = 1.1f;

    // From the template
    public int PuzzleIndex;   // from 1
    public Button PuzzleItemButton = null!;
    public SceneObject Flashlight = null!, PuzzleComplateMask = null!, EasterEgg = null!, LightEffect = null!, Number = null!, Lifted = null!;
    public Image Picture = null!;

    static PuzzleActivityManager Puzzle => PuzzleActivityManager.Instance;

    public PuzzleTaskItem? TaskItem => Puzzle.GetPuzzleTaskItemByPuzzleIndex(PuzzleIndex);

    public void InitializedUI(Sprite? whole)
    {
        Picture.Sprite = whole;
        CheckItemState();
    }

    /// <summary>
    /// Can be called at any time, even over an animation. The tweens are stopped first and the
    /// scale goes back to one, because PlayUnlockAnim starts the coloured part at zero.
    /// </summary>
    public void CheckItemState()
    {
        var isClaimed = Puzzle.CheckPuzzleIsClaimed(PuzzleIndex);
        Tweens.Kill(PuzzleComplateMask);
        Tweens.Kill(EasterEgg);
        PuzzleComplateMask.LocalScale = Vector3.One;
        PuzzleComplateMask.Shown = isClaimed;
        Number.Shown = !isClaimed;
        EasterEgg.Shown = LightEffect.Shown = Lifted.Shown = false;
        SetWaitUnlock(Puzzle.CheckPuzzleIsWaitClaim(PuzzleIndex));
    }

    /// <summary>
    /// A shining piece also comes to the front, so that its neighbours do not cover the light.
    /// </summary>
    public void SetWaitUnlock(bool isWaitUnlock)
    {
        Flashlight.Shown = isWaitUnlock;
        if (isWaitUnlock)
            Object.ToFront();
    }

    /// <summary>An egg jumps out of the piece that hid it.</summary>
    public IEnumerator<Wait> ShowEasterEgg()
    {
        VoiceManager.PlayJumpBoxSound(true);
        EasterEgg.Shown = true;
        EasterEgg.LocalScale = Vector3.Zero;
        // The egg grows in the first 0.55 seconds and stays for the other 0.55.
        EasterEgg.ScaleTo(1, EggSeconds / 2).Ease(Ease.OutBack);
        yield return Wait.Seconds(EggSeconds);
        EasterEgg.Shown = false;
    }

    /// <summary>The piece comes in colour and clicks into its place.</summary>
    public IEnumerator<Wait> PlayUnlockAnim()
    {
        SetWaitUnlock(false);
        Number.Shown = false;
        PuzzleComplateMask.Shown = true;
        PuzzleComplateMask.LocalScale = Vector3.Zero;
        Lifted.Shown = true;
        PuzzleComplateMask.ScaleTo(1.3f, FlySeconds).Ease(Ease.OutBack);
        // The wait is 0.15 seconds longer than the growth, so the piece hangs large for a moment
        // before it lands. With landing and light, the whole takes 0.5 + 0.3 + 0.6 = 1.4 seconds.
        yield return Wait.Seconds(FlySeconds + 0.15);
        PuzzleComplateMask.ScaleTo(1, LandSeconds).Ease(Ease.InQuad);
        yield return Wait.Seconds(LandSeconds);
        Lifted.Shown = false;
        VoiceManager.PlayFurnitureReplace(true);
        LightEffect.Shown = true;
        yield return Wait.Seconds(0.6);
        LightEffect.Shown = false;
        CheckItemState();
    }
}
