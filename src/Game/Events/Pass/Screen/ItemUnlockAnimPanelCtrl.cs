/*
 * Grows two objects from nothing, plays a clip with a sound, and later shrinks them away. Nothing
 * here ends by itself: whoever calls Show must call Hide.
 */
namespace Tobrellan.Game;

/// <summary>New stages: a padlock bursts open in the middle of the screen.</summary>
public sealed class ItemUnlockAnimPanelCtrl : Component
{
    // From the template
    public SceneObject itemPsTrans = null!;
    public SceneObject lockTrans = null!;
    public ClipPlayer animCtrl = null!;

    public void Show()
    {
        Object.Shown = itemPsTrans.Shown = lockTrans.Shown = true;
        // Hide leaves both at a scale of 0.2, so each showing starts again from zero.
        itemPsTrans.LocalScale = lockTrans.LocalScale = Vector3.Zero;
        itemPsTrans.ScaleTo(1, 0.1);
        lockTrans.ScaleTo(1, 0.1);
        animCtrl.Play("idle", 1);
        VoiceManager.PlayGetAchiveSound(true);
    }

    public void Hide()
    {
        itemPsTrans.ScaleTo(0.2f, 0.2);
        // Switched off only at the end, or the shrinking would not be seen.
        lockTrans.ScaleTo(0.2f, 0.2).OnDone(() => Object.Shown = itemPsTrans.Shown = lockTrans.Shown = false);
    }
}
