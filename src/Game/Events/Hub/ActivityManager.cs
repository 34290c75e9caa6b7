/*
 * Joins the update queue in Setup, though its update does nothing. Pause only sets what IsPending
 * returns, scores are ignored, and GetPhoto gives null.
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
    public void IncScoreRankActivityProgress(int level, int levelTableID) { }
    public Sprite? GetPhoto(int eventID, int gameID, int outWidth, int outHeight) => null;
}
