namespace Tobrellan.Engine;

enum WaitKind : byte
{
    Frame,
    Seconds,
    RealSeconds,
    Step,
    FrameEnd,
    Test,
    Thing,
    Task,
}

/// <summary>What a routine waits for before it goes on: at the earliest one frame later.</summary>
public readonly struct Wait
{
    internal readonly WaitKind Kind;
    internal readonly double Length;
    internal readonly object? On;

    Wait(WaitKind kind, double length = 0, object? on = null) => (Kind, Length, On) = (kind, length, on);

    public static Wait Frame => default;

    /// <summary>The next fixed step.</summary>
    public static Wait Step => new(WaitKind.Step);

    /// <summary>After the next drawing.</summary>
    public static Wait FrameEnd => new(WaitKind.FrameEnd);

    /// <summary>Game time. It runs on through a level pause.</summary>
    public static Wait Seconds(double seconds) => new(WaitKind.Seconds, seconds);

    public static Wait RealSeconds(double seconds) => new(WaitKind.RealSeconds, seconds);

    /// <summary>Asks once a frame.</summary>
    public static Wait Until(Func<bool> test) => new(WaitKind.Test, 0, test);

    /// <summary>A routine, a tween or a load.</summary>
    public static Wait For(IEnding thing) => new(WaitKind.Thing, 0, thing);

    public static Wait For(Task task) => new(WaitKind.Task, 0, task);
}

/// <summary>Something that comes to an end: routines, tweens and loads can be waited for.</summary>
public interface IEnding
{
    bool HasEnded { get; }
}
