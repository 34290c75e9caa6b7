namespace Tobrellan.Engine;

/// <summary>A value between two ends, set by dragging its handle. Without a handle it is a progress bar.</summary>
public class Slider : Control, IDrag
{
    [Copied] float min;
    [Copied] float max = 1;
    [Copied] float value;       // unclamped until created: a file may name it before the ends
    float grip;                 // from the handle's middle to the finger
    Box? filled;
    SceneObject? handle;

    /// <summary>Raised when the value really changes, by a drag or from code.</summary>
    public Signal<float> Changed { get; } = new();

    [Derived]
    public float Min
    {
        get => min;
        set
        {
            min = value;
            KeepWithin();
        }
    }

    [Derived]
    public float Max
    {
        get => max;
        set
        {
            max = value;
            KeepWithin();
        }
    }

    [Derived]
    public float Value
    {
        get => Within(value);
        set
        {
            var before = Value;
            this.value = Created ? Within(value) : value;
            if (before == Value)
                return;
            Place();
            if (InScene)
                Changed.Raise(Value);
        }
    }

    /// <summary>The value as a part of the way, 0 to 1.</summary>
    [Derived]
    public float Shown
    {
        get => max > min ? (Value - min) / (max - min) : 0;
        set => Value = min + (max - min) * value;
    }

    /// <summary>Spans its parent from the left end to the value.</summary>
    public Box? Filled
    {
        get => filled;
        set
        {
            filled = value;
            Place();
        }
    }

    /// <summary>Slides along its parent.</summary>
    public SceneObject? Handle
    {
        get => handle;
        set
        {
            handle = value;
            Place();
        }
    }

    public override void OnCreate() => value = Within(value);

    public override void OnShow()
    {
        base.OnShow();
        Place();
    }

    public override void OnPress(PointerData pointer)
    {
        base.OnPress(pointer);
        if (!Usable)
            return;
        // Taken by its handle it does not jump.
        grip = 0;
        if (handle.Live()?.Box is { } knob && knob.Holds(knob.FromScreen(pointer.Point)))
            grip = Track.FromScreen(pointer.Point).X - (Track.Low.X + Shown * Track.Width);
        Follow(pointer);
    }

    public virtual void OnDragBegin(PointerData pointer) { }

    public virtual void OnDrag(PointerData pointer)
    {
        if (Usable)
            Follow(pointer);
    }

    public virtual void OnDragEnd(PointerData pointer) { }

    Box Track => handle.Live()?.Parent?.Box ?? Object.Box!;

    void Follow(PointerData pointer)
    {
        if (handle != null && Track.Width > 0)
            Shown = (Track.FromScreen(pointer.Point).X - grip - Track.Low.X) / Track.Width;
    }

    float Within(float wanted) => MathF.Max(min, MathF.Min(wanted, max));

    void KeepWithin()
    {
        if (Created)
            Value = value;
        Place();
    }

    void Place()
    {
        if (filled != null)
        {
            filled!.AnchorLow = filled.AnchorLow with { X = 0 };
            filled.AnchorHigh = filled.AnchorHigh with { X = Shown };
        }
        if (handle.Live()?.Box is { } knob)
        {
            knob.AnchorLow = knob.AnchorLow with { X = Shown };
            knob.AnchorHigh = knob.AnchorHigh with { X = Shown };
        }
    }
}
