namespace Tobrellan.Game;

/// <summary>How much of a city is seen from afar, by the shape of the screen.</summary>
public class CityCameraCtrl : Component
{
    public static float MaxMagni = 2;

    public override void OnCreate() => MaxMagni = DifferentDeviceTool.IsIphoneX ? 1.5f : 2;

    public float GetCityDefaultCameraSize() => MaxMagni * 5.5f;

    public void FirstEnterMapMove() { }
}
