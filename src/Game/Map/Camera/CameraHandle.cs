/*
 * Ties the map's camera to the game: it finds or adds a MapCamera on its own object, holds back
 * taps during a pan or pinch, and passes sizes, limits and speeds on to it. OnCreate fills
 * Camera2D and has to run before the speed and smoothness setters, which don't check for null. The
 * static members share one instance, set by OnCreate or found by tag on demand. Callbacks gathered
 * here are run and dropped by DisplayFinshed when a move ends.
 */
namespace Tobrellan.Game;

/// <summary>The camera of the maps: moves to places, follows the ship, zooms, and tells when it has arrived.</summary>
public partial class CameraHandle : Component
{
    const float WideSize = 8.25f;
    const float NormalSize = 11;

    static CameraHandle? instance;

    public MapCamera? Camera2D;
    public Action? DisplayFinishedCB;
    public SceneObject? MoveTarget;
    public float TargetCameraSize = NormalSize;

    public static CameraHandle? Instance
    {
        get
        {
            // A destroyed handle counts as none, so the search by tag runs again, and repeats on
            // each read until it finds one.
            if (instance.Live() is { } living)
                return living;
            instance = World.Tagged(Camera.MainTag)?.Get<CameraHandle>();
            if (instance is null)
                Log.Warn("[CameraHandle] Can't find main Camera.");
            return instance;
        }
    }

    /// <summary>
    /// The iPad and iPhone 6 flags overrule the IsIphoneX one.
    /// </summary>
    internal static bool IsLongScreen => DifferentDeviceTool.IsIphoneX && !DifferentDeviceTool.IsIpad && !DifferentDeviceTool.IsIphone6;

    public override void OnCreate()
    {
        instance = this;
        Camera2D = Object.Get<MapCamera>() ?? Object.Add<MapCamera>();
        // Taps on the map wait while a finger drags or pinches it.
        Camera2D.PanBegan.Add(() => TouchEventsManager.SetEventsEnable(TouchEventsType.TouchMove, "Move", false, false));
        Camera2D.PanEnded.Add(() => TouchEventsManager.SetEventsEnable(TouchEventsType.TouchMove, "Move", true, false));
        Camera2D.ZoomBegan.Add(() => TouchEventsManager.SetEventsEnable(TouchEventsType.TouchMove, "Zoom", false, false));
        Camera2D.ZoomEnded.Add(() => TouchEventsManager.SetEventsEnable(TouchEventsType.TouchMove, "Zoom", true, false));
        // UpdateMaxScreenSize zooms to this value: 8.25 on a long screen, 11 on the others.
        TargetCameraSize = IsLongScreen ? WideSize : NormalSize;
    }

    public override void OnDestroy()
    {
        // A newer handle may have taken the place already, and the old one must not clear it.
        if (ReferenceEquals(instance, this))
            instance = null;
    }

    /// <summary>Called once each at the end of the move that runs, or of the next one.</summary>
    public void AddDisplayFinishedCB(Action cb) => DisplayFinishedCB += cb;

    // Size

    public void UpdateScreenSize(float newSize, float duration, Action<float>? finishedCb = null)
    {
        Global.IsCityCameraScale = duration > 0;
        Camera2D.Live()?.SizeTo(newSize, duration, size =>
        {
            // Lessons wait for the zoom's end, with every button locked.
            Global.IsCityCameraScale = false;
            finishedCb?.Invoke(size);
        });
    }

    public void UpdateMaxScreenSize(float duration) => UpdateScreenSize(TargetCameraSize, duration);

    public void SetScreenSizeLimite(float maxSize, float MinSize)
    {
        if (Camera2D.Live() is { } camera)
            (camera.MaxSize, camera.MinSize) = (maxSize, MinSize);
    }

    // Feel

    public static void SetMoveable(bool enabled)
    {
        Log.Info($"[CameraHandle] Moveable {enabled}");
        // Reads the field and not Instance, so without a living handle nothing is searched for and
        // the call has no effect.
        if (instance.Live()?.Camera2D.Live() is { } camera)
            camera.PanAllowed = camera.PinchAllowed = enabled;
    }

    public void ResetNormal() => SetMoveable(true);

    public void SetZoomSpeed(float zoomSpeed) => Camera2D!.PinchSpeed = zoomSpeed;

    public void SetMoveSmoothness(float smoothness) => Camera2D!.Smoothness = smoothness;

    public void SetMoveMulti(float multiValue) => Camera2D!.PanSpeed = multiValue;

    public bool CheckMoveable() => true;
}
