/*
 * Setup enters this object in PlayerRuntimeData's update queue; RuntimeUpdate does nothing, and
 * Pause sets what IsPending returns.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ActivityManager : Tb.Updatable
{
    bool paused;

    public void Setup() => PlayerRuntimeData.AddToUpdateQueue(this);
    public void RuntimeUpdate() { }
    public int GetUpdatorID() => GetHashCode();
    public void Pause(bool value) => paused = value;
    public bool IsPending() => paused;
}
