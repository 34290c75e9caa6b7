/*
 * Holds the settings of an animation by name and answers requests to play one by calling back.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DBAnimLoadHandle : Component
{
    public bool isUGUI;
    public string sortingLayerName = "Default";
    public int sortingOrder;
    public bool isStart;
    public bool AutoPlay = true;
    public string animName = "newAnimation";
    public bool IsPlayLoop = true;
    public bool isPlaying { get; private set; }

    public void InitAnim() { }
    /// <summary>
    /// Calls cb before it returns, whatever the name, loop or time, so code meant to follow runs
    /// within this call. A null cb is skipped.
    /// </summary>
    public void SetDBAnimation(string animationName, bool loop, Action? cb = null, float cbBeforTime = 0) => cb?.Invoke();
    public void SetDBAnimationFadeIn(string animationName, bool loop, Action? cb = null, float cbBeforTime = 0) => cb?.Invoke();
    public void SetSortingLayer(string layerName, int order) { }
    public void SetInitalFlipX(bool isFlipX) { }
}
