/*
 * Turns the distance between two touches into the size of the main camera's view. Init sets the
 * limits, then Update is to be called every frame: it passes a pair of touches to Pinch and, once
 * fewer than two are left, tells the globe the new size.
 */
namespace Tobrellan.Game;

/// <summary>Two fingers, or the wheel, bring the globe nearer.</summary>
public class CameraScaleHandle
{
    static CameraScaleHandle? instance;

    float mUsableDistance, mSpeed, mMaxCameraSize, mMinCameraSize, mLastDistance;
    bool mIsBeginScale;

    public static CameraScaleHandle Instance => instance ??= new CameraScaleHandle();

    static TheEarthCtrl? Earth => WorldCameraManager.Instance.Live()?.TheEarth.Live();

    /// <summary>
    /// Must run before the first pinch, since limits of 0 would clamp the view to nothing. The
    /// maximum comes before the minimum here, and Math.Clamp throws if they are swapped.
    /// </summary>
    public void Init(float usableDistance, float speed, float maxCameraSize, float minCameraSize)
    {
        (mUsableDistance, mSpeed, mMaxCameraSize, mMinCameraSize) = (usableDistance, speed, maxCameraSize, minCameraSize);
        mIsBeginScale = false;
    }

    public void Update()
    {
        if (mIsBeginScale && Touches.All.Count < 2)
        {
            mIsBeginScale = false;
            ShowOutTheNewCameraScale();
        }
        else if (Touches.All is [var one, var other] && Earth is { CanTouch: true })
        {
            // A long turn of the wheel lifts its two touches and puts them down anew.
            mIsBeginScale &= other.Phase != TouchPhase.Began;
            Pinch(Vector2.Distance(one.Position, other.Position));
        }
    }

    void Pinch(float distance)
    {
        // The first frame of a pinch just sets the reference and so changes nothing.
        if (!mIsBeginScale)
            (mIsBeginScale, mLastDistance) = (true, distance);
        if (distance < mUsableDistance || distance == mLastDistance)
            return;
        var camera = Camera.Main;
        // Fingers moving apart shrink the view: from 200 to 260 at a speed of 0.01 takes 0.6 off
        // the half height. The reference moves on even at a limit, so turning back takes effect at
        // once.
        camera.HalfHeight = Math.Clamp(camera.HalfHeight - mSpeed * (distance - mLastDistance), mMinCameraSize, mMaxCameraSize);
        mLastDistance = distance;
    }

    public void ShowOutTheNewCameraScale()
    {
        if (Earth is { } earth)
            earth.ChangeEarthRotateSpeedAndMaxAugle(Camera.Main.HalfHeight);
        else
            Log.Error("Cannot find the Earth or the Script <TheEarthCtrl>...");
    }
}
