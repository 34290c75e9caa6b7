/*
 * Adjusts the main camera's rect on the first frame if DifferentDeviceTool.IsIphoneX holds, and
 * otherwise leaves it alone.
 */
namespace Tobrellan.Game;

/// <summary>Sets up the title's camera.</summary>
public class StartUp : Component
{
    public override void OnFirstFrame() => InitializeMainCamera();

    public void InitializeMainCamera()
    {
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetMainCameraRectForX();
    }
}
