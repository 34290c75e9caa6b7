/*
 * Joins the update queue in Setup and remembers whether it is paused; the update itself does
 * nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LocalActivityManager : Tb.Updatable
{
    bool paused;

    public bool Load() => true;
    public void Setup() => PlayerRuntimeData.AddToUpdateQueue(this);
    public void RuntimeUpdate() { }
    public int GetUpdatorID() => GetHashCode();
    public void Pause(bool value) => paused = value;
    public bool IsPending() => paused;
}
