/*
 * Takes the zoom settings in Init and does nothing with them.
 */
namespace Tobrellan.Game;

[Pending]
public partial class CameraScaleHandle : Component
{
    public void Init(float usableDistance, float speed, float maxCameraSize, float minCameraSize) { }
}
