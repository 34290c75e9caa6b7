/*
 * Zooms and drags a picture together with its partner, AdditionalTrans, according to the number of
 * touches in each frame. One touch goes to Move, two go to Pinch, and both place the pictures
 * through Put, which clamps them. Pinch compares the finger distance with that of the last handled
 * frame and keeps a step back towards the middle for each picture, so that shrinking ends centred.
 */
namespace Tobrellan.Game;

/// <summary>Two fingers zoom a picture, one moves it; its partner always shows the same part. The wheel counts as two fingers.</summary>
public sealed class DoubleFingerAmplification : Component
{
    const float Largest = 2, Same = 1e-5f;

    public SceneObject? AdditionalTrans;

    Vector2 _oldPos1, _oldPos2, _newPos1, _newPos2, _offset;
    Vector2 _reducePositionOffset1, _reducePositionOffset2;

    static float Step => (float)DFinderManager.Instance.ZoomFactor;

    /// <summary>
    /// Half of what the zoom adds, so no edge comes inside the frame: a width of 1000 at scale 1.5
    /// may move 250 either way, and at scale 1 nothing moves.
    /// </summary>
    Vector2 Limit => Box.Size * Math.Max(Object.LocalScale.X - 1, 0) / 2;
    Box Box => Object.Box!;

    public override void OnFrame()
    {
        if (Touches.All.Count == 1)
            Move(Touches.All[0]);
        else if (Touches.All.Count == 2)
            Pinch(Touches.All[0], Touches.All[1]);
    }

    public static (bool IsLarge, bool IsEqual) IsEnLarge(Vector2 oldP1, Vector2 oldP2, Vector2 newP1, Vector2 newP2)
    {
        float before = Vector2.Distance(oldP1, oldP2), now = Vector2.Distance(newP1, newP2);
        // Equal distances count as neither larger nor smaller, so two fingers moving in parallel
        // do not zoom.
        return (before < now, before == now);
    }

    public void SetReducePositionOffset()
    {
        _reducePositionOffset1 = WayBack(Object);
        _reducePositionOffset2 = AdditionalTrans.Live() is { } partner ? WayBack(partner) : default;
    }

    void Move(Touch touch)
    {
        var finger = Object.Parent!.Box!.FromScreen(touch.Position);
        // Keeps the distance between finger and picture from the first touch, or the picture would
        // jump to the finger.
        if (touch.Phase == TouchPhase.Began)
            _offset = PlaceOf(Object) - finger;
        if (touch.Phase != TouchPhase.Moved)
            return;
        Block();
        Put(Object, finger + _offset);
        Put(AdditionalTrans, finger + _offset);
    }

    void Pinch(Touch first, Touch second)
    {
        if (first.Phase == TouchPhase.Began || second.Phase == TouchPhase.Began)
        {
            (_oldPos1, _oldPos2) = (first.Position, second.Position);
            SetReducePositionOffset();
        }
        if (first.Phase != TouchPhase.Moved && second.Phase != TouchPhase.Moved)
            return;
        Block();
        (_newPos1, _newPos2) = (first.Position, second.Position);
        var (isLarge, isEqual) = IsEnLarge(_oldPos1, _oldPos2, _newPos1, _newPos2);
        if (isLarge && Object.LocalScale.X <= Largest)
        {
            // The scale grows by one fixed step for each frame of spreading, however far the
            // fingers went.
            Object.LocalScale += new Vector3(Step);
            if (AdditionalTrans.Live() is { } partner)
                partner.LocalScale += new Vector3(Step);
            SetReducePositionOffset();
        }
        else if (!isLarge && !isEqual && Object.LocalScale.X > 1)
        {
            // Object shrinks first, because Put clamps the partner by the Limit of Object too.
            Shrink(Object, ref _reducePositionOffset1);
            Shrink(AdditionalTrans, ref _reducePositionOffset2);
        }
        (_oldPos1, _oldPos2) = (_newPos1, _newPos2);
    }

    void Shrink(SceneObject? picture, ref Vector2 wayBack)
    {
        if (picture.Live() is null)
            return;
        picture!.LocalScale = new(Math.Max(1, picture.LocalScale.X - Step));
        // Within Same of scale 1 the picture counts as unzoomed and goes exactly to the middle,
        // which removes rounding leftovers.
        if (picture.LocalScale.X - 1 < Same)
            wayBack = default;
        Put(picture, picture.LocalScale.X - 1 < Same ? default : PlaceOf(picture) - wayBack);
    }

    void Put(SceneObject? picture, Vector2 place)
    {
        if (picture.Live() is not null)
            picture!.LocalPosition = new(Vector2.Clamp(place, -Limit, Limit), 0);
    }

    static Vector2 WayBack(SceneObject picture) => PlaceOf(picture) / Math.Max(picture.LocalScale.X - 1, 1) * Step;

    static Vector2 PlaceOf(SceneObject thing) => new(thing.LocalPosition.X, thing.LocalPosition.Y);

    // A drag is no wrong tap.
    static void Block() => MessageManager.Instance.DispatchMessage(DFinderItem.Messages, "BlockDFinderOnClick");
}
