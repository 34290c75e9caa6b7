/*
 * Runs a number from OldTarget to CurrentTarget and hands each step to a callback, which does the
 * writing. ChangeTargetWithAnim starts the routine Count, or jumps to the end if the object is
 * hidden. OldTarget follows the number shown, so that a count cut short by a new target goes on
 * from there.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Counts a number up or down to its new value, in a second at most.</summary>
public class JumpNumberText : Component
{
    public float JumpRate = 1;
    public int OldTarget;
    public int CurrentTarget = -1;

    Label? mText;
    Action<int>? setTarget;
    Routine? mCor;

    public void SetOldTarget(int value) => OldTarget = value;

    public void ChangeTargetWithAnim(int target, Action<int>? setCallback, Action? endCallBack = null)
    {
        mText = mText.Live() ?? Get<Label>();
        // The same target again is ignored, whether its count is still running or done; no
        // callback is called.
        if (target == CurrentTarget)
            return;
        // Two counts at once would both write OldTarget and the text.
        Stop(mCor);
        CurrentTarget = target;
        setTarget = setCallback;
        if (Object.ShownInTree)
            mCor = Run(Count(endCallBack));
        else
            setCallback?.Invoke(OldTarget = target);    // it would show the old number when it comes back
    }

    public void ChangeTargetWithAnim(int origin, int target, Action<int>? setCallback, Action? endCallBack = null)
    {
        OldTarget = origin;
        // The -1 gets a repeated target past the equality check in the other overload. A running
        // count is left alone, because its text differs from the target anyway.
        if (mCor is not { HasEnded: false } && Get<Label>() is { } text && text.Text != $"{target}")
            CurrentTarget = -1;     // others have written there since the last count
        ChangeTargetWithAnim(target, setCallback, endCallBack);
    }

    /// <summary>
    /// Hands over the value at once and leaves OldTarget and CurrentTarget as they are.
    /// </summary>
    public void ChangeTargetWithAnimTwo(int target, Action<int>? setCallback) => setCallback?.Invoke(target);

    public void StopJumpText()
    {
        StopAll();
        CancelAll();
    }

    IEnumerator<Wait> Count(Action? end)
    {
        var start = OldTarget;
        var gap = CurrentTarget - OldTarget;
        // The first division is between integers: a gap of 1 gives 0 and skips the loop, while 2
        // or more reaches the limit of 1 / JumpRate, so a rate of 2 takes half a second.
        var duration = MathF.Min(MathF.Abs(gap / 2 / JumpRate), 1 / JumpRate);
        for (var elapsed = 0f; elapsed < duration; elapsed += Clock.Delta)
        {
            // From 100 to 200 in one second, 0.25 seconds give 125.
            OldTarget = start + (int)MathF.Round(elapsed * gap / duration);
            setTarget?.Invoke(OldTarget);
            yield return Wait.Frame;
        }
        // The loop stops before it reaches the full duration, so the exact target is written here.
        OldTarget = start + gap;
        setTarget?.Invoke(OldTarget);
        end?.Invoke();
        mCor = null;
    }

    /// <summary>The number with the digits that have changed written larger.</summary>
    public static string GetPerCharJumpText(int prevNum, int curNum, int fontSize)
    {
        var from = ChangedFrom(prevNum, curNum);
        // From 1234 to 1254 the tens are the first to differ; dividing by 100 leaves 12 in normal
        // size and 54 in large. Equal numbers are written large as a whole.
        var (lead, tail) = from is null ? (0, curNum) : Math.DivRem(curNum, from.Value * 10);
        var large = $"<size={fontSize}>{tail}</size>";
        return lead >= 1 ? lead + large : large;
    }

    static int? ChangedFrom(int before, int now)
    {
        // Goes from the highest place down and compares all digits up to it, so the first
        // difference is the leftmost changed digit.
        for (var place = 10000; place >= 1; place /= 10)
        {
            if (before / place != now / place)
                return place;
        }
        return null;
    }
}
