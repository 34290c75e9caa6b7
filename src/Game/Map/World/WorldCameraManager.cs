namespace Tobrellan.Game;

[Pending]
public partial class WorldCameraManager : Component
{
    public static WorldCameraManager? Instance;
    public TheEarthCtrl? TheEarth;
    public bool IsCanZoom = true;
    public bool IsCtrl = true;
    public float Distance = 125;
    public float CameraScaleMaxSize = 55;
    public float CameraScaleMinSize = 30;
    public float CameraBeginScaleInterval;
    public float CameraScaleDelay;
    public float UsableDistance;
    public float Speed = 0.05f;
    public const float contMaxCameraSize = 66.8f;
    public const float contMinCameraSize = 45;

    public void SetMoveable(bool enable) => TheEarth.Live()?.ChangeTouchStatus(enable);
    public void CheckScaleSpeed() { }
    public void OnReturnClick() { }
}
