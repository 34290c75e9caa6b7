/*
 * Shows one of three pictures for the bin and shakes it whenever ChangeTrashBinSkin is called.
 * Each throw sets a named timer that leads to ResetTrashBinSkin, which puts the closed picture
 * back.
 */
namespace Tobrellan.Game;

/// <summary>The bin: it opens for what is thrown, and is full from the second time on.</summary>
public partial class TrashBinContrl : Component
{
    public static TrashBinContrl? _instance;

    public float Time = 0.5f;   // seconds until it closes
    public Sprite? OpenSpr;
    public Sprite? CloseSpr;
    public Sprite? FullSpr;
    public SceneSprite? TrashSprite;
    public bool NeedFirstDiff = true;

    public override void OnCreate() => _instance = this;

    public override void OnFirstFrame()
    {
        TrashSprite ??= Get<SceneSprite>();
        Show(CloseSpr ?? OpenSpr);
    }

    public void ChangeTrashBinSkin()
    {
        Show(NeedFirstDiff ? OpenSpr : FullSpr);
        // Ends a running shake at its final turn, so the next one does not start from a slanted
        // bin.
        Tweens.Kill(Object, complete: true);
        Object.ShakeTurn(5, 0.3);
        NeedFirstDiff = false;
        // A second throw restarts the wait; otherwise the first timer would close the bin too
        // early.
        Cancel("ResetTrashBinSkin");
        After(Time, "ResetTrashBinSkin");
    }

    public void ResetTrashBinSkin()
    {
        if (CloseSpr is not null)
            Show(CloseSpr);
    }

    void Show(Sprite? picture)
    {
        if (TrashSprite is not null)
            TrashSprite.Sprite = picture;
    }
}
