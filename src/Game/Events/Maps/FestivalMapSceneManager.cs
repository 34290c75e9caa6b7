/*
 * Takes the camera calls for a festival map; they leave the camera alone and do not invoke cb.
 */
namespace Tobrellan.Game;

[Pending]
public partial class FestivalMapSceneManager : Component
{
    public void CheckCameraPos(int targetLevel) { }
    public void MoveToFirstLevelPos(float moveDuration) { }
    public void MoveToRewardShipPos(float moveDuration) { }
    public void MoveToTargetLevel(int level, float moveDuration, bool autoOpen, Action? cb) { }
}
