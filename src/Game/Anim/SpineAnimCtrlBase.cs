/*
 * Defines the calls that figure controllers share, so that a caller such as VezAnimCtrl can hold
 * any of them through one type. The methods are virtual, and a subclass overrides those it
 * supports.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SpineAnimCtrlBase : Component
{
    public List<string> AnimNames = [];

    public virtual void Init() { }
    public virtual void InitialSkin(string skinName) { }
    public virtual void ResetSkin(string skinName) { }
    public virtual void SetSortingOrder(string orderName, int sortingOrder) { }

    // Playing
    public virtual void PlaySpineAnim(string animClipName, bool isLoop = false, bool updateAnim = false, Action? Complete = null) { }
    public virtual void PlaySpineAnim(int animIndex, bool isLoop = false, bool updateAnim = false, Action? Complete = null) { }
    public virtual void UpdateAnim(bool isUpdate, float time, Action? Complete) { }
    /// <summary>
    /// -1 cannot be a real length, so callers should test for it before they time anything by the
    /// result.
    /// </summary>
    public virtual float GetDuration(int index) => -1;
    public virtual float GetDuration(string animName) => -1;
    /// <summary>
    /// Looks for an exact, case-sensitive match in AnimNames; while that list is empty the answer
    /// is false for each name.
    /// </summary>
    public virtual bool CheckContainsAnimName(string animName) => AnimNames.Contains(animName);
    public virtual void AdvancePlay(float advanceTime) { }
    public virtual void SetTimeScale(float scale) { }
    public virtual float GetTimeScale() => -1;

    // Listeners
    public virtual void SetComplete(Action complete) { }
    public virtual void SetCompleteOnce(Action complete) { }
    /// <summary>
    /// Forwards to SetCompleteOnce, so a subclass that overrides that one covers both spellings.
    /// </summary>
    public virtual void SetComleteOnce(Action complete) => SetCompleteOnce(complete);
    public virtual void SetStart(Action start) { }
    public virtual void SetEnd(Action end) { }
    public virtual void updateComplete(Action complete) { }
    public virtual void AddEvent(string name, Action? action) { }
}
