/*
 * These tweens keep a start value and hand each mixed value to a setter. PropertyTween reads its
 * start when it first moves, ValueTween is given one, and CallTween has none.
 */
namespace Tobrellan.Engine;

/// <summary>Brings a property of its target to a value.</summary>
sealed class PropertyTween<TTarget, T>(object? target, TTarget thing, Func<TTarget, T> get, Action<TTarget, T> set, T to, double seconds)
    : Tween(target, seconds) where T : struct
{
    T from;

    private protected override void ReadStart() => from = get(thing);

    /// <summary>
    /// The boxed value must be exactly a T: an int for a float tween throws, and Restart passes
    /// that on to its caller.
    /// </summary>
    private protected override void SetStart(object value) => from = (T)value;

    private protected override void Apply(float share) => set(thing, share == 1 ? to : Mixer<T>.Mix(from, to, share));
}

/// <summary>Hands out the values between two others.</summary>
sealed class ValueTween<T>(T from, T to, double seconds, Action<T> set) : Tween(null, seconds) where T : struct
{
    T from = from;

    private protected override void SetStart(object value) => from = (T)value;

    private protected override void Apply(float share) => set(share == 1 ? to : Mixer<T>.Mix(from, to, share));
}

/// <summary>Only waits; then it calls.</summary>
sealed class CallTween : Tween
{
    public CallTween(object? target, double seconds, Action? call) : base(target, seconds)
    {
        // Hung on the loop, not the end, so with Loops it calls every time.
        if (call is not null)
            OnLoop(call);
    }
}
