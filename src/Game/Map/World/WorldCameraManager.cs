/*
 * Runs the opening of the world map and holds its input lock. OnFirstFrame finds the globe, locks
 * input, builds the globe and zooms in. Arrive then asks WorldMapPanel whether a new city opens,
 * and releases the lock at once or at the end of a lesson. During the opening zoom mIsBeginScale
 * keeps CameraScaleHandle from being updated.
 */
namespace Tobrellan.Game;

/// <summary>Opens the world map: comes down to the globe, then gives it into the player's hands.</summary>
public class WorldCameraManager : Component
{
    public const float contMaxCameraSize = 66.8f;
    public const float contMinCameraSize = 45;

    const string Key = "Earth";

    public static WorldCameraManager? Instance;

    public TheEarthCtrl? TheEarth;
    public float Distance = 125;
    public float CameraScaleMaxSize = 55;
    public float CameraScaleMinSize = 30;
    public float CameraBeginScaleInterval;
    public float CameraScaleDelay;
    public float UsableDistance;
    public float Speed = 0.05f;

    bool mIsBeginScale;

    public bool IsCanZoom { get; set; }
    public bool IsCtrl { get; set; }

    Camera Lens => Object.Get<Camera>()!;

    public override void OnCreate() => Instance = this;

    public override void OnFirstFrame()
    {
        TheEarth = World.Tagged("TheEarth")!.Get<TheEarthCtrl>()!;
        IsCanZoom = IsCtrl = true;
        // TheEarth has to be found before this, since the lock also switches the globe's CanTouch.
        LockInput(true);
        // Replaces the preset Speed by one taken from the screen's proportions; it has to come
        // before Init, which is handed that value.
        CheckScaleSpeed();
        Object.MoveLocalTo(Object.LocalPosition with { Z = -Distance }, 2);
        Lens.HalfHeight = contMaxCameraSize;
        VoiceManager.PlayCityBg(true);
        TheEarth.init();
        CameraScaleHandle.Instance.Init(UsableDistance, Speed, CameraScaleMaxSize, CameraScaleMinSize);
        World.Find("UICanvas/ReturnBtn")?.Get<Button>()?.Click.Add(OnReturnClick);
        mIsBeginScale = true;
        ZoomTo(contMinCameraSize, CameraScaleDelay).Ease(Ease.OutQuad).Delay(CameraBeginScaleInterval).OnDone(Arrive);
    }

    public override void OnFrame()
    {
        if (!mIsBeginScale)
            CameraScaleHandle.Instance.Update();
    }

    void Arrive()
    {
        mIsBeginScale = false;
        // A voyage that this starts waits at least a frame before it locks input, so its lock
        // comes after the release below.
        World.First<WorldMapPanel>()!.CheckNewCityEnable();
        if (BeginnerGuideManager.IsTutorialOpening)
            BeginnerGuideManager.Instance.AddToTutorialEndCb(() => LockInput(false));
        else
            LockInput(false);
    }

    public Tween ZoomTo(float size, float seconds) =>
        Tweens.To(Lens, static lens => lens.HalfHeight, static (lens, value) => lens.HalfHeight = value, size, seconds).Ease(Ease.InOutSine);

    /// <summary>Buttons and globe. The lock does not run out by itself: a voyage may take longer than that.</summary>
    public void LockInput(bool on)
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.World, Key, !on, autoReset: !on);
        SetMoveable(!on);
    }

    public void SetMoveable(bool enable) => TheEarth.Live()?.ChangeTouchStatus(enable);

    public void CheckScaleSpeed() => Speed = Screen.Width / Screen.Height / 34f;

    public void OnReturnClick()
    {
        if (Touches.All.Count > 1)
            return;
        VoiceManager.PlayTouch(true);
        Global.JumpToLastSelectCity(false);
    }
}
