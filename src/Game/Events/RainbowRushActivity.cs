/*
 * Tells from the inherited status whether the event is active; added points change nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class RainbowRushActivity : EventActivityBaseManager<RainbowRushActivity>
{
    public bool CheckRainbowRushIsActive() => EActivityStatus == EventActivityStatus.IsAcitve;
    public void CheckAddActivityScore(int addScore) { }
}
