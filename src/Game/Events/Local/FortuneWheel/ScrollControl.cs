/*
 * Turns drags and wheel notches into three actions: to the right, to the left, or stay. It does
 * not know about pages; its owner chooses the target and calls MoveTo. A drag is judged once, at
 * its end, by how far Position.X has moved since its beginning.
 */
namespace Tobrellan.Game;

/// <summary>Pages side by side. A drag turns one as soon as it has gone far enough, and so does the mouse wheel.</summary>
public sealed class ScrollControl : ScrollBox
{
    public float MinValue = 0.2f;
    public bool Enable = true;

    Action scrollToRightAction = static () => { }, scrollToLeftAction = static () => { }, keepCurrentAction = static () => { };
    Func<bool> canDragCheckFunc = static () => true;
    float horValueBeginDrag;

    public void SetScrollAction(Action? toRight, Action? toLeft, Action? keepCur)
    {
        // A null leaves the action set before, at first one that does nothing.
        scrollToRightAction = toRight ?? scrollToRightAction;
        scrollToLeftAction = toLeft ?? scrollToLeftAction;
        keepCurrentAction = keepCur ?? keepCurrentAction;
    }

    public void SetScrollFunc(Func<bool>? dragCheck) => canDragCheckFunc = dragCheck ?? canDragCheckFunc;

    public Tween MoveTo(float position, double seconds)
    {
        // The old tween and the strip's own momentum must stop first, or they would go on moving
        // it against the new tween.
        Tweens.Kill(this);
        StopMoving();
        return Tweens.To(this, static strip => strip.Position.X, static (strip, now) => strip.Position = new(now, 0), position, seconds).Ease(Ease.OutCubic);
    }

    public override void OnDragBegin(PointerData pointer)
    {
        Horizontal = canDragCheckFunc();
        if (Enable)
            horValueBeginDrag = Position.X;
        base.OnDragBegin(pointer);
    }

    public override void OnDragEnd(PointerData pointer)
    {
        base.OnDragEnd(pointer);
        Horizontal = canDragCheckFunc();
        if (!Enable)
            return;
        // With MinValue at 0.2, a drag from 0.5 to 0.25 gives -0.25 and calls the right action;
        // one to 0.4 gives -0.1 and keeps the page.
        var way = Position.X - horValueBeginDrag;
        if (way < -MinValue)
            scrollToRightAction();
        else if (way > MinValue)
            scrollToLeftAction();
        else
            keepCurrentAction();
    }

    public override void OnWheel(float notches)
    {
        if (!Enable || !canDragCheckFunc())
            return;
        if (notches > 0)
            scrollToRightAction();
        else
            scrollToLeftAction();
    }
}
