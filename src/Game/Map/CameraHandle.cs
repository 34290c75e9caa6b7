namespace Tobrellan.Game;

[Pending]
public partial class CameraHandle : Component
{
    public static void SetMoveable(bool enabled) { }
}
