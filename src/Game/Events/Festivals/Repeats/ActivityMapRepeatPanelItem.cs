/*
 * Draws one level as locked, unlocked or newly won. Init compares the level's number with the
 * recorded steps and, for a new win, starts PlayAnim, which unlocks it with a flight and tells the
 * panel when to move its bar. PlayShowAnim serves the start of another cycle and brings the items
 * in one after the other. Both begin by stopping what still runs, since their routines switch the
 * same objects.
 */
namespace Tobrellan.Game;

/// <summary>One level of a cycle.</summary>
public class ActivityMapRepeatPanelItem : Component
{
    const float Longest = 0.5f, Nearer = 0.05f;
    const int Middle = 5, StepsWithOwnTime = 10;

    // From the template
    public ClipPlayer anim = null!;
    public SceneObject selectedObj = null!;
    public SceneObject lock1Obj = null!;
    public SceneObject unlock1Obj = null!;
    public SceneObject unlock2Obj = null!;
    public SceneObject levelBgObj = null!;
    public Label levelText = null!;
    public SceneObject flyPoint = null!;

    public int index;

    Action<float>? callback;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    public void SetAnimCallBack(Action<float>? action) => callback = action;

    /// <summary>True when its win is new and is celebrated now.</summary>
    public bool Init(int index, int restaurantId)
    {
        this.index = index;
        StopAll();
        levelBgObj.Shown = true;
        levelText.Text = $"{index}";
        SetSelectedState(false);
        // Levels count from 1: with three steps recorded, items 1 to 3 are done and item 4 is not.
        var isDone = Festival.GetActivityRepeatStepCount(restaurantId) >= index;
        var isNew = isDone && !Festival.GetRepeatLevelIsPlayedAnim(index, restaurantId);
        // A new win still looks locked here, because PlayAnim does the unlocking.
        SetUnlockState(isDone && !isNew);
        if (!isNew)
            return false;
        // Marked as played before the show starts, so closing the panel halfway leaves the mark in
        // place.
        Festival.SetPlayWinAnimLevel(index, restaurantId);
        Run(PlayAnim());
        return true;
    }

    public void SetSelectedState(bool state) => selectedObj.Shown = state;

    public void SetUnlockState(bool isUnlock) => (lock1Obj.Shown, unlock1Obj.Shown, unlock2Obj.Shown) = (!isUnlock, isUnlock, isUnlock);

    IEnumerator<Wait> PlayAnim()
    {
        yield return Wait.Seconds(0.5);
        (unlock1Obj.Shown, unlock2Obj.Shown) = (true, true);
        anim.Play("win");
        yield return Wait.Seconds(0.5);
        // Level 5 flies longest, 0.5 seconds, and each place away from it takes off 0.05: level 1
        // gets 0.3 and level 10 gets 0.25. Beyond 10 the full 0.5 applies, or the time would go on
        // shrinking towards zero.
        var seconds = index > StepsWithOwnTime ? Longest : Longest - Nearer * Math.Abs(index - Middle);
        Fly(flyPoint, unlock2Obj.Position, seconds);
        callback?.Invoke(seconds + 0.1f);
        // As long as the longest flight, so the lock disappears only once the flight is over.
        yield return Wait.Seconds(0.5);
        SetUnlockState(true);
    }

    protected virtual void Fly(SceneObject target, Vector3 origin, float seconds) => AnimationHelp.ShowGrowthPackageAnim(target, origin, seconds, 0.1f, 1);

    public void PlayShowAnim()
    {
        StopAll();
        Run(DelayPlayShowAnim());
    }

    IEnumerator<Wait> DelayPlayShowAnim()
    {
        foreach (var part in (SceneObject[])[selectedObj, lock1Obj, unlock1Obj, unlock2Obj, levelBgObj])
            part.Shown = false;
        // The wait grows with the index, so item 1 appears after 0.15 seconds and item 4 after
        // 0.6. Only the lock and the background return; the selection is left to the panel.
        yield return Wait.Seconds(index * 0.15);
        (lock1Obj.Shown, levelBgObj.Shown) = (true, true);
        anim.Play("enter");
    }
}
