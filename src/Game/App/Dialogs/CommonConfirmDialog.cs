/*
 * Finds its box and buttons by path, animates the box in and out, and reports a confirmation and
 * the end of closing through two callbacks. Init must run before Open, which does nothing without
 * the box. Confirming does not close the dialog; the callback has to call Close if it should.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A question that is no panel: whoever makes it places it, and it destroys itself when it closes.</summary>
public class CommonConfirmDialog : Component
{
    Button? mConfirmBtn, mCloseBtn;
    SceneObject? BG;
    bool mCanClose, mCanClickConfirmBtn;
    Action? mReviveAnimationCallBack;

    public void Init(Action? onConfirmCallBack)
    {
        BG = Child("BG");
        mConfirmBtn = Object.FindComponentInPath<Button>("BG/EnterBtn");
        mCloseBtn = Object.FindComponentInPath<Button>("BG/CloseBtn");
        Get<Button>()?.Click.Add(Close);
        mCloseBtn?.Click.Add(Close);
        mConfirmBtn?.Click.Add(() =>
        {
            if (mCanClickConfirmBtn)
                onConfirmCallBack?.Invoke();
        });
    }

    public void SetReviveAnimationCallBack(Action? callback) => mReviveAnimationCallBack = callback;

    public void Open() => PlayOpenAnimation();

    public void Close()
    {
        if (!mCanClose)
            return;
        // Both flags fall before the animation starts, so further presses during it neither
        // confirm nor close a second time.
        mCanClose = mCanClickConfirmBtn = false;
        PlayReviveAnimation();
    }

    public void PlayOpenAnimation()
    {
        if (BG is null)
            return;
        BG.LocalScale = Vector3.Zero;
        // Only the end of the opening animation sets the flags; presses before it have no effect.
        CDoTween.Common.PlayOpenAnimation(BG, () => mCanClose = mCanClickConfirmBtn = true);
    }

    public void PlayReviveAnimation() => CDoTween.Common.PlayReviveAnimation(BG, () =>
    {
        // The field is emptied first, so a callback is called once.
        var call = mReviveAnimationCallBack;
        mReviveAnimationCallBack = null;
        call?.Invoke();
        Object.Destroy();
    });
}
