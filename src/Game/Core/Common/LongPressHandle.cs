/*
 * Raises an event when its button is pressed and again while it is held. OnPress raises 0 and
 * starts the clock; OnFrame waits half a second, then raises the seconds since repeating began, at
 * most once per frame. Release, leaving or hiding stops it.
 */
namespace Tobrellan.Game;

/// <summary>Beside a button: held down, it repeats.</summary>
public class LongPressHandle : Component, IPress, IHover
{
    public const float delay = 0.05f;
    public const float longPressActivateTime = 0.5f;

    Button? btn;
    bool isDown;
    bool canResposeLongPress;
    double lastIsDownTime;
    double LongPressBeginTime;

    /// <summary>At the press with 0, then with the seconds since it began to repeat.</summary>
    public Signal<float> LongPressEventHandle { get; } = new();

    /// <summary>
    /// Replaces every handler added before.
    /// </summary>
    public void SetPressDownEvent(Action<float> action)
    {
        LongPressEventHandle.Clear();
        LongPressEventHandle.Add(action);
    }

    public override void OnFirstFrame() => btn = Get<Button>();

    public override void OnFrame()
    {
        if (!isDown || !CanPress)
            return;
        if (Clock.Now - lastIsDownTime > longPressActivateTime)
        {
            canResposeLongPress = true;
            // Both times start together, so the first repeat comes over 0.05 seconds later, with
            // about 0.05 as its value.
            LongPressBeginTime = lastIsDownTime = Clock.Now;
        }
        if (canResposeLongPress && Clock.Now - lastIsDownTime > delay)
        {
            lastIsDownTime = Clock.Now;
            LongPressEventHandle.Raise((float)(Clock.Now - LongPressBeginTime));
        }
    }

    public virtual void OnPress(PointerData pointer)
    {
        if (CanPress)
            LongPressEventHandle.Raise(0);
        // Set even when the button is unusable; OnFrame checks that again, so a held button can
        // start repeating once it becomes usable.
        isDown = true;
        lastIsDownTime = Clock.Now;
    }

    public virtual void OnRelease(PointerData pointer)
    {
        isDown = canResposeLongPress = false;
        LongPressBeginTime = 0;
    }

    public virtual void OnEnter(PointerData pointer) { }

    public virtual void OnLeave(PointerData pointer) => isDown = false;

    public override void OnHide() => isDown = canResposeLongPress = false;

    /// <summary>
    /// False too before the first frame, while btn is still null.
    /// </summary>
    bool CanPress => btn.Live() is { Usable: true };
}
