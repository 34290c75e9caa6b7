/*
 * Turns the globe by hand in two stages: OnDrag records the pointer's movement as events arrive,
 * and FollowPointer, called from OnFrame, applies it. While Ondrag is set, Drag turns at MaxSpeed;
 * after the release, the speed left over carries the globe on through RunOut. StopTurning clears
 * what both stages share, so a press, a pinch or a move to a city starts from rest.
 */
namespace Tobrellan.Game;

// Turning by hand, and running out.
public partial class TheEarthCtrl
{
    const float Upright = 270;      // MaxRotationX counts from here
    const double Stall = 0.07;      // seconds; a mouse does not report in every frame

    public bool Ondrag;
    public float MaxSpeed = 2;
    public float speed;
    public float DecDuration = 0.8f;
    public float decTime;
    public float Axisx, Axisy;
    public float MaxRotationX = 300;
    public float NowCameraSize = 45;
    public int TouchNum;

    bool hasMoved;
    double lastMove;

    float MostTilt => MaxRotationX - Upright;

    public void OnPointerDown()
    {
        if (Touches.All.Count > 1)
            Ondrag = false;
        else
            StopTurning();
    }

    public void OnDrag()
    {
        if (!CanTouch || BeginnerGuideManager.IsTutorialOpening || Touches.All.Count == 0)
            return;
        var wasPinch = TouchNum > 1;
        TouchNum = Touches.All.Count;
        // The first event after a pinch is dropped too, so lifting one of two fingers does not
        // count as a drag.
        if (wasPinch || TouchNum > 1)
        {
            StopTurning();
        }
        else if (Pointer.Axis != Vector2.Zero)
        {
            (Axisx, Axisy) = (-Pointer.Axis.X, Pointer.Axis.Y);
            (Ondrag, hasMoved, lastMove) = (true, true, Clock.Now);
        }
    }

    /// <summary>
    /// A closer view allows more tilt: size 45 gives 300, a limit of 30 degrees, and size 30 gives
    /// 310, a limit of 40.
    /// </summary>
    public void ChangeEarthRotateSpeedAndMaxAugle(float size) => (MaxRotationX, NowCameraSize) = (330 - size * 2 / 3, size);

    public void DebugEarthRotateSpeed(float speed) => MaxSpeed = speed;

    void StopTurning()
    {
        Ondrag = hasMoved = false;
        Axisx = Axisy = decTime = speed = 0;
    }

    void FollowPointer()
    {
        if (!CanClick || isMoving)
            return;
        if (Ondrag)
            Drag();
        else if (speed > 0)
            RunOut();
    }

    void Drag()
    {
        speed = MaxSpeed;
        if (hasMoved)
            Turn();
        hasMoved = false;
        // A pointer held still this long clears the speed, so letting go afterwards does not send
        // the globe on.
        if (Clock.Now - lastMove > Stall)
            StopTurning();
        Ondrag &= Pointer.Held;
    }

    void RunOut()
    {
        decTime += (float)Clock.Delta;
        // The share taken grows with decTime and reaches the whole at DecDuration, so the run ends
        // after about 0.8 seconds at any frame rate.
        speed -= speed * decTime / DecDuration;
        if (speed > 0)
            Turn();
        else
            StopTurning();
    }

    /// <summary>
    /// With a limit of 30 and a tilt of 35, the range is -30 to 35.
    /// </summary>
    void Turn()
    {
        // A globe that is tilted beyond the limit may come back, and does not jump.
        var tilt = Math.Clamp(Facing.X - speed * Axisy, Math.Min(Facing.X, -MostTilt), Math.Max(Facing.X, MostTilt));
        Facing = new Vector3(tilt, Facing.Y + speed * Axisx, 0);
    }
}
