using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Moves a larger content behind a window: follows the finger, glides on and springs back from its edges.</summary>
public class ScrollBox : Component, IDrag, IGrab, IWheel
{
    const float WheelStep = 120;
    const float WheelPace = 18;         // share of the way to go, a second
    const float SpeedSense = 20;
    const float SpeedKept = 0.135f;     // of a gliding list, after a second
    const float SpringTime = 0.1f;
    const float SnapSpeed = 800;
    const float Slowest = 1;

    Vector2 speed;              // units a second
    Vector2 pull;               // where the content would be without the edges
    Vector2 grip;               // where the finger took it
    Vector2 lastPlace;
    Vector2 lastPosition = new(float.NaN);
    Vector2 wheelLeft;
    PointerData? holder;
    int fingers;                // resting on it; they hold it still

    /// <summary>What moves. It lies in the box that it is seen through.</summary>
    public Box Content = null!;

    public bool Horizontal { get; set; } = true;

    public bool Vertical { get; set; } = true;

    /// <summary>Glides on when let go.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Raised with <see cref="Position"/> in each frame in which the content moved, whoever moved it.</summary>
    public Signal<Vector2> Moved { get; } = new();

    /// <summary>0 to 1 from left to right and from bottom to top; beyond that while pulled past an edge.</summary>
    [Derived]
    public Vector2 Position
    {
        get
        {
            if (Content == null)
                return Vector2.Zero;
            var range = Measure();
            return new Vector2(range.PositionOn(0), range.PositionOn(1));
        }
        set
        {
            if (Content == null)
                return;
            var range = Measure();
            PlaceContent(Content.Offset + range.Low - value * range.Hidden - range.ContentLow);
        }
    }

    public bool Dragging => holder is not null;

    internal RowList? Rows;

    /// <summary>Ends gliding at once.</summary>
    public void StopMoving() => speed = wheelLeft = Vector2.Zero;

    public virtual void OnDragBegin(PointerData pointer)
    {
        if (Content == null)
            return;
        holder = pointer;
        StopMoving();
        Rows.Live()?.ForgetSnap();
        // Past an edge it has followed at half speed: undo that, or it would jump.
        pull = Content.Offset - Open(Measure().WayBack);
        grip = Window.FromScreen(pointer.Point - pointer.Delta);
    }

    public virtual void OnDrag(PointerData pointer)
    {
        if (holder != pointer || Content == null)
            return;
        var finger = Window.FromScreen(pointer.Point);
        var way = finger - grip;
        grip = finger;
        pull += Open(way);
        // Past an edge it follows at half speed.
        var back = Open(Measure().WayBackFrom(pull - Content.Offset));
        PlaceContent(pull + back / 2);
    }

    public virtual void OnDragEnd(PointerData pointer)
    {
        if (holder == pointer)
            holder = null;
    }

    public override void OnFirstFrame()
    {
        if (Content != null)
            lastPlace = Content.Offset;
    }

    public override void OnHide()
    {
        holder = null;
        fingers = 0;
        StopMoving();
    }

    public override void OnLateFrame()
    {
        if (Content == null)
            return;
        var seconds = MathF.Min(Clock.RealDelta, (float)Loop.LongestDelta);
        if (holder is null && fingers == 0)
            MoveOn(seconds);
        else if (holder is not null && seconds > 0)
            speed = Vector2.Lerp(speed, (Content.Offset - lastPlace) / seconds, MathF.Min(seconds * SpeedSense, 1));
        lastPlace = Content.Offset;
        Rows.Live()?.Follow();
        Tell();
    }

    /// <summary>Every move of the content goes through here.</summary>
    protected virtual void PlaceContent(Vector2 offset) => Content.Offset = offset;

    void IGrab.OnGrab(PointerData pointer)
    {
        fingers++;
        StopMoving();
    }

    void IGrab.OnLetGo(PointerData pointer) => fingers = Math.Max(fingers - 1, 0);

    public virtual void OnWheel(float notches)
    {
        speed = Vector2.Zero;
        wheelLeft += Vertical ? new Vector2(0, -notches * WheelStep) : Horizontal ? new Vector2(notches * WheelStep, 0) : Vector2.Zero;
    }

    /// <summary>The content was moved along with its rows, which stay where they are seen.</summary>
    internal void Shift(Vector2 way)
    {
        Content.Offset += way;
        pull += way;
        lastPlace += way;
    }

    Box Window => Content.Object.Parent?.Box ?? Object.Box!;

    Vector2 Open(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    void MoveOn(float seconds)
    {
        var back = Open(WayToRest());
        if (back == Vector2.Zero && speed == Vector2.Zero && wheelLeft == Vector2.Zero)
            return;
        var place = Content.Offset;
        for (var axis = 0; axis < 2; axis++)
        {
            if (back[axis] != 0)
                (place[axis], speed[axis]) = Spring(place[axis], place[axis] + back[axis], speed[axis], seconds);
            else if (wheelLeft[axis] != 0)
                place[axis] += TurnWheel(axis, seconds);
            else if (speed[axis] != 0)
                place[axis] += Glide(axis, seconds);
        }
        if (place != Content.Offset)
            PlaceContent(place);
    }

    float Glide(int axis, float seconds)
    {
        speed[axis] = Inertia ? speed[axis] * MathF.Pow(SpeedKept, seconds) : 0;
        if (MathF.Abs(speed[axis]) < Slowest)
            speed[axis] = 0;
        return speed[axis] * seconds;
    }

    // Back from past an edge, or on to the row that belongs in the middle.
    Vector2 WayToRest()
    {
        var range = Measure();
        var back = range.WayBack;
        if (back != Vector2.Zero || Rows == null || speed.Length() > SnapSpeed || wheelLeft != Vector2.Zero)
            return back;
        var way = Rows!.SnapWay();
        return way + range.WayBackFrom(way);
    }

    // The wheel ends at the edges.
    float TurnWheel(int axis, float seconds)
    {
        var step = wheelLeft[axis] * MathF.Min(seconds * WheelPace, 1);
        if (MathF.Abs(wheelLeft[axis]) < Slowest)
            step = wheelLeft[axis];
        var way = Vector2.Zero;
        way[axis] = step;
        var back = Measure().WayBackFrom(way)[axis];
        wheelLeft[axis] = back == 0 ? wheelLeft[axis] - step : 0;
        return step + back;
    }

    // Critically damped: it comes to rest at the edge without swinging.
    static (float Place, float Speed) Spring(float place, float edge, float speed, float seconds)
    {
        const float pace = 2 / SpringTime;
        var fade = MathF.Exp(-pace * seconds);
        var from = place - edge;
        var drive = (speed + pace * from) * seconds;
        speed = (speed - pace * drive) * fade;
        place = edge + (from + drive) * fade;
        return MathF.Abs(place - edge) < 0.1f && MathF.Abs(speed) < Slowest ? (edge, 0) : (place, speed);
    }

    void Tell()
    {
        var position = Position;
        if (position == lastPosition)
            return;
        var first = float.IsNaN(lastPosition.X);
        lastPosition = position;
        if (!first)
            Moved.Raise(position);
    }

    Range Measure()
    {
        Layout.Settle(Content.Object);
        var window = Window;
        var place = Content.Object.LocalPosition;
        var scale = new Vector2(Content.Object.LocalScale.X, Content.Object.LocalScale.Y);
        Vector2 low = new Vector2(place.X, place.Y) + Content.Low * scale, size = Content.Size * scale;
        // What is smaller than the window hangs where its pivot is.
        var spare = Vector2.Max(window.Size - size, Vector2.Zero);
        return new Range(window.Low, window.Size, low - spare * Content.Pivot, size + spare);
    }

    readonly record struct Range(Vector2 Low, Vector2 Size, Vector2 ContentLow, Vector2 ContentSize)
    {
        const float Slack = 0.01f;

        public Vector2 Hidden => ContentSize - Size;

        /// <summary>From past an edge back to it; zero within.</summary>
        public Vector2 WayBack => WayBackFrom(Vector2.Zero);

        public Vector2 WayBackFrom(Vector2 moved) => new(WayBackOn(0, moved.X), WayBackOn(1, moved.Y));

        public float PositionOn(int axis)
        {
            var past = Low[axis] - ContentLow[axis];
            return Hidden[axis] > Slack ? past / Hidden[axis] : past > Slack ? 1 : 0;
        }

        float WayBackOn(int axis, float moved)
        {
            var low = ContentLow[axis] + moved;
            var past = low - Low[axis];
            var missing = Low[axis] + Size[axis] - low - ContentSize[axis];
            return past > Slack ? -past : missing > Slack ? missing : 0;
        }
    }
}
