/*
 * Keeps a board's open state apart from its animation: isOpened changes at once, while
 * isShowFinish is false until the tween ends. Both ways of closing meet in Closed, which stops the
 * countdown and tells the owner if asked.
 */
namespace Tobrellan.Game;

/// <summary>Opens and closes a board that shows what a gift holds. Its owner fills it.</summary>
public partial class LimitBoardAni : Component
{
    const float openFor = 3;   // seconds

    public bool isOpened;
    public bool isShowFinish = true;
    public Action? CloseCallback;   // for one closing

    /// <summary>The delayed call that closes this board by itself.</summary>
    public string AutoCloseTweenerId = nameof(AutoClose);

    public void SetCloseCallback(Action? Callback) => CloseCallback = Callback;

    public void DisplayBoard(bool autoClose)
    {
        if (isOpened)
            return;
        // Stops a closing animation that may still be running, so that it doesn't work against the
        // opening.
        Tweens.Kill(Object);
        Object.Shown = true;
        (isOpened, isShowFinish) = (true, false);
        CDoTween.Common.ShowNormalScaleShake(Object, () => isShowFinish = true);
        if (autoClose)
            AudoCloseBoard();
    }

    public void AudoCloseBoard()
    {
        // A second call restarts the three seconds instead of adding another countdown.
        Cancel(AutoCloseTweenerId);
        After(openFor, AutoCloseTweenerId);
    }

    public void AutoClose() => CloseBoard(true);

    public void CloseBoard(bool doCloseCallback)
    {
        if (!isOpened)
            return;
        Tweens.Kill(Object);
        isShowFinish = false;
        CDoTween.Common.PlayReviveAnimation(Object, () => isShowFinish = true);
        Closed(doCloseCallback);
    }

    /// <summary>Without the animation.</summary>
    public void CloseSoonBoard(bool doCloseCallback)
    {
        Tweens.Kill(Object);
        // Set by hand, as no animation is left to do it.
        isShowFinish = true;
        Object.Shown = false;
        Closed(doCloseCallback);
    }

    void Closed(bool tell)
    {
        isOpened = false;
        Cancel(AutoCloseTweenerId);
        if (!tell || CloseCallback is not { } callback)
            return;
        // Emptied before the call, so that the callback can set a new one. A closing that doesn't
        // tell keeps it for the next.
        CloseCallback = null;
        callback();
    }
}
