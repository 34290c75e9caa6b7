/*
 * Holds clip names and playback settings, and takes calls to switch clips. Only the
 * SwitchAnimation overload with a callback has an effect.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DragonBonesAnimHandle : Component
{
    public bool IsRest_Device;
    public bool IsRandomPlay;
    public bool AutoPlay;
    public float gapTime;
    public List<string> animNames = [];
    public bool IsReturn;
    public int animIndex;
    public Vector2[] PosOffSet = [];

    public void Init() { }
    public virtual void SwitchAnimation(int idx, bool isFadeIn, float fadeDuration, int playTimes) { }
    /// <summary>
    /// Calls back at once, whatever endDelay says, so the caller's next step runs inside this call.
    /// A null callback is allowed.
    /// </summary>
    public virtual void SwitchAnimation(int idx, Action? endCallback, float endDelay) => endCallback?.Invoke();
    public void SwitchAnimationImmediate(int idx) { }
    public void SwitchAnimationStop(int idx) { }
    public void FadeInAnimation(int idx) { }
    public void SwitchNextAnimation() { }
    public void FadeInNextAnimation(float fadeDuration) { }
    public void PlayDrangonAnimation(string aniname) { }
}
