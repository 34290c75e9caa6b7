/*
 * Keeps a scene object drifting between random points at an even speed, each finished flight
 * choosing the next target. A click that lands in its HitShape stops the flight, pushes the object
 * through rigid and sways it for a second; a timer then starts the wandering again.
 * IsRaycastLocationValid has to run before BallonOnClick, because it leaves in Inputpos the point
 * from which the push is worked out.
 */
namespace Tobrellan.Game;

/// <summary>The hot-air balloon that wanders over London. A click pushes it away.</summary>
public class HotBallonCtrl : Component, IClick
{
    const float Pos_Z = 15;
    const float ShakeDegrees = 15, ShakeSwings = 1.5f;
    const double RestSeconds = 3;

    public float X_min = -3000, X_max = 3000, Y_min = -1500, Y_max = 1500;
    public float FlySpeed = 100;
    public float power = 80;

    // From the template
    public Drift rigid = null!;
    public SceneObject Center = null!;

    Vector3 Inputpos;
    Vector2 BallMove;
    Tween? shake;

    public override void OnFirstFrame() => NormalFlyFindTarget();

    public void NormalFlyFindTarget() => FlyToTarget(new(Rand.Float(X_min, X_max), Rand.Float(Y_min, Y_max), Pos_Z));

    /// <summary>
    /// Distance over FlySpeed gives the seconds: 500 units at 100 take 5.
    /// </summary>
    public void FlyToTarget(Vector3 target) =>
        Object.MoveLocalTo(target, Vector3.Distance(Object.LocalPosition, target) / FlySpeed).Ease(Ease.Linear).OnDone(NormalFlyFindTarget);

    public bool IsRaycastLocationValid(Vector2 screenPoint, Camera camera)
    {
        Inputpos = camera.ToWorld(screenPoint);
        return Get<HitShape>()!.Holds(Inputpos);
    }

    public void OnClick(PointerData pointer)
    {
        if (IsRaycastLocationValid(pointer.Point, Camera.Main))
            BallonOnClick();
    }

    public void BallonOnClick()
    {
        // The flight, the last sway and a waiting restart go first; a restart left from an earlier
        // click would begin a flight in the middle of this push.
        Tweens.Kill(Object);
        shake?.Kill();
        Cancel(nameof(NormalFlyFindTarget));

        var away = new Vector2(Center.Position.X - Inputpos.X, Center.Position.Y - Inputpos.Y);
        // A click right on Center has no direction, and normalizing a zero vector gives NaN, so
        // there is no push then.
        BallMove = away.Length() < 0.00001f ? Vector2.Zero : Vector2.Normalize(away);
        rigid.Push(BallMove * power);
        VoiceManager.PlayBalloonInflationSound(true);
        shake = Tweens.Value(0f, 1f, 1, Sway).Owner(this).Ease(Ease.Linear);
        After(1.5 + RestSeconds, nameof(NormalFlyFindTarget));
    }

    /// <summary>
    /// The swing shrinks to nothing while the sine makes 1.5 turns: at part 0.5 it is 15 * 0.5 *
    /// sin(1.5π) = -7.5 degrees, and at 1 the balloon hangs straight.
    /// </summary>
    void Sway(float part) => Object.LocalAngles = new Vector3(0, 0, ShakeDegrees * (1 - part) * MathF.Sin(part * ShakeSwings * MathF.Tau));
}
