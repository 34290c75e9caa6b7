/*
 * Keeps a list of animations, reports its count and stores a callback for changes.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DragonBonesMultiAnimHandle : Component
{
    public bool AutoPlay;
    public List<string> animNames = [];
    public List<DBAnimLoadHandle> skeletonAnimations = [];
    public int animIndex;
    public float delayHideAnimTime;
    public Action<int>? AnimChangeCallback;

    public void Init() { }
    public void InitCheck() { }
    public int GetAnimCount() => skeletonAnimations.Count;
    /// <summary>
    /// A new callback replaces the former one; null clears it.
    /// </summary>
    public void SetAnimChangeCallback(Action<int> cb) => AnimChangeCallback = cb;
    public void BeginAutoPlayAnim() { }
}
