/*
 * Pans and resizes the camera from the touches that FollowFingers reads in each frame. One finger
 * pans and two pinch; anything else ends the gesture under way, which raises its ended signal
 * once. Both gestures put the Target somewhere and then call CenterNow, so the camera stays with
 * the fingers without the lag of Smoothness.
 */
using System.Numerics;

namespace Tobrellan.Engine;

public sealed partial class MapCamera
{
    const float GlideSeconds = 0.12f;       // how far the map runs on when a moving finger lets go

    Vector2 way;            // of the finger since it came down
    Vector2 speed;          // world units a second
    float apart;            // of two fingers
    bool panning, zooming;

    public bool PanAllowed { get; set; } = true;

    public bool PinchAllowed { get; set; } = true;

    /// <summary>1 keeps the map under the finger.</summary>
    public float PanSpeed { get; set; } = 1;

    public float PinchSpeed { get; set; } = 1;

    public Signal PanBegan { get; } = new();
    public Signal PanEnded { get; } = new();
    public Signal ZoomBegan { get; } = new();
    public Signal ZoomEnded { get; } = new();

    public override void OnHide()
    {
        EndPan();
        EndZoom();
    }

    void FollowFingers()
    {
        var touches = Touches.All;
        if (touches.Count == 1 && touches[0].Phase != TouchPhase.Ended && PanAllowed)
            Pan(touches[0]);
        else
            EndPan();
        // While SizeTo runs, seconds is above zero and Resize would overwrite the pinched size.
        if (touches.Count == 2 && touches[0].Phase != TouchPhase.Ended && touches[1].Phase != TouchPhase.Ended && PinchAllowed && seconds <= 0)
            Pinch(touches[0].Position, touches[1].Position);
        else
            EndZoom();
    }

    void Pan(in Touch touch)
    {
        if (touch.Phase == TouchPhase.Began)
            way = Vector2.Zero;
        way += touch.Delta;
        if (!panning)
        {
            if (way.Length() < UiInput.DragDistance)
                return;
            panning = true;
            speed = Vector2.Zero;
            PanBegan.Raise();
            // A listener may just have switched panning off; the next frame then ends this pan.
            if (!PanAllowed)
                return;
        }
        // From screen to world: with HalfHeight 6 seen over 1200 pixels, a finger's 50 pixels move
        // the camera 0.5 units the other way.
        var step = -touch.Delta * (2 * View.HalfHeight / (View.View.Height * Screen.Height)) * PanSpeed;
        if (Clock.RealDelta > 0)
            speed = Vector2.Lerp(speed, step / Clock.RealDelta, 0.5f);
        PutTarget(Flat(Object.Position) + step);
        CenterNow();
    }

    void EndPan()
    {
        if (!panning)
            return;
        panning = false;
        way = Vector2.Zero;
        // Only the target jumps; OnLateFrame eases the camera after it. At 5 units a second that
        // is 0.6 units.
        PutTarget(Flat(Object.Position) + speed * GlideSeconds);
        PanEnded.Raise();
    }

    void Pinch(Vector2 one, Vector2 other)
    {
        var distance = MathF.Max(Vector2.Distance(one, other), 1);
        if (!zooming)
        {
            zooming = true;
            // The first frame only notes the distance, as there is none to compare it with.
            apart = distance;
            ZoomBegan.Raise();
            return;
        }
        if (distance == apart)
            return;
        // What lies between the fingers stays there.
        var middle = (one + other) / 2;
        var before = View.ToWorld(middle);
        // Fingers going from 200 to 400 apart at PinchSpeed 1 halve the size, say from 6 to 3.
        View.HalfHeight = Math.Clamp(View.HalfHeight * MathF.Pow(apart / distance, PinchSpeed), MinSize, MaxSize);
        apart = distance;
        PutTarget(Flat(Object.Position + before - View.ToWorld(middle)));
        CenterNow();
    }

    void EndZoom()
    {
        if (!zooming)
            return;
        zooming = false;
        ZoomEnded.Raise();
    }

    /// <summary>
    /// Keep reads the size of the view, so a pinch must set HalfHeight before it comes here.
    /// </summary>
    void PutTarget(Vector2 point) => Target.Position = new Vector3(Keep(point), Target.Position.Z);
}
