/*
 * Measures the screen once, on the first read of a property, and sorts it by its aspect ratio into
 * flags that the rest of the game asks for. Calling DiffDeviceTool measures again at any time. The
 * two camera methods apply the measured rectangle whatever the shape, so the choice to narrow the
 * view lies with their caller.
 */
namespace Tobrellan.Game;

/// <summary>Sorts screens by their shape. The game's own view is 16:9 on every machine.</summary>
public static class DifferentDeviceTool
{
    public const float XOffset = 91;

    static bool isMeasured;
    static bool isIphoneX, isIphone6, isIpad;
    static float aspectRatio;
    static int width;
    static Area cameraRect;

    /// <summary>Wide screens: the picture keeps away from both sides.</summary>
    public static bool IsIphoneX => Measure(ref isIphoneX);
    public static bool IsIphone6 => Measure(ref isIphone6);
    public static bool IsIpad => Measure(ref isIpad);
    public static float AspectRatio => Measure(ref aspectRatio);
    public static int screenWidth => Measure(ref width);
    public static Area CameraRect => Measure(ref cameraRect);

    public static void DiffDeviceTool() => DiffDeviceTool((int)Screen.Width, (int)Screen.Height);

    /// <summary>Measures again. What the screen was before is not forgotten.</summary>
    public static void DiffDeviceTool(int pixelsWide, int pixelsHigh)
    {
        isMeasured = true;
        width = pixelsWide;
        // In shares of the width: at 1820 pixels the view starts at 0.05 and is 0.9 wide.
        cameraRect = new Area(XOffset / width, 0, (width - 2 * XOffset) / width, 1);
        aspectRatio = (float)pixelsWide / pixelsHigh;
        // 4:3 is 1.33 and 16:9 is 1.78. A ratio right on a limit, such as 1.4, sets no flag.
        if (aspectRatio is > 1.3f and < 1.4f)
            isIpad = true;
        else if (aspectRatio is > 1.4f and < 1.8f)
            isIphone6 = true;
        else if (aspectRatio > 1.8)
            isIphoneX = true;
    }

    public static void SetMainCameraRectForX()
    {
        Camera.Main.View = CameraRect;
        var scene = Scenes.Active.Name;
        if ((scene.StartsWith("City", StringComparison.Ordinal) || scene.StartsWith("ActivityMap", StringComparison.Ordinal))
            && World.Tagged(CommonDefine.Common.UICameraTag)?.Get<Camera>() is { } second)
            second.View = CameraRect;
    }

    public static void SetAllCameraRectForX()
    {
        foreach (var camera in Camera.All)
        {
            // The background camera keeps its view, so it can still reach the sides the others
            // give up.
            if (camera.Object.Tag != CommonDefine.Common.BGCameraTag)
                camera.View = CameraRect;
        }
    }

    /// <summary>
    /// Takes a reference because the field is filled during the call; a copy would still hold the
    /// value from before measuring.
    /// </summary>
    static T Measure<T>(ref T value)
    {
        if (!isMeasured)
            DiffDeviceTool();
        return value;
    }
}
