using System.Collections.Concurrent;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Runs the game one frame at a time. The window and the headless run drive it alike.</summary>
public static class Loop
{
    /// <summary>The longest step of game time. The rest of a stall is lost to the game, not to the real clock.</summary>
    public const double LongestDelta = 0.1;

    static readonly ConcurrentQueue<Action> posted = [];
    static readonly Queue<Action> ending = [];
    static double stepDebt;

    public static bool Paused { get; private set; }

    /// <summary>Set when the game asked to end; the host closes the window.</summary>
    public static bool QuitAsked { get; internal set; }

    /// <summary>Whether somebody sees the frames.</summary>
    public static bool IsDrawn { get; private set; }

    /// <summary>Runs the action on the game's thread in the next frame, in order.</summary>
    public static void Post(Action action) => posted.Enqueue(action);

    /// <summary>Runs the action once, when all else in this frame is done, also when the game pauses or ends before that: for saving.</summary>
    public static void AtEnd(Action action) => ending.Enqueue(action);

    /// <summary>One frame: input, steps, frames, tweens, layout and, with a canvas, drawing.</summary>
    public static void Frame(double seconds, SKCanvas? canvas = null)
    {
        if (Paused)
        {
            Clock.RealNow += seconds;
            return;
        }

        GameThread.Enter();
        IsDrawn = canvas is not null;
        Advance(seconds);
        Input.Dispatch();
        RunPosted();
        RunSteps();
        LifeCycle.RunFirstFrames();
        LifeCycle.Frames.Run();
        Routines.RunFrame();
        Tweens.RunFrame();
        Delays.RunFrame();
        LifeCycle.LateFrames.Run();
        Layout.RunFrame();
        Motion.RunFrame();
        Layout.RunFrame();
        Picture.RunFrame(canvas);
        Routines.RunFrameEnd();
        Sounds.RunFrame();
        LifeCycle.BuryDead();
        Scenes.RunChanges();
        RunEnding();
        Prefs.Save();
    }

    /// <summary>The window was minimised or came back.</summary>
    public static void Pause(bool on)
    {
        if (Paused == on)
            return;
        Paused = on;
        Input.LetGo();
        LifeCycle.TellAll(on ? static c => c.OnAppPause(true) : static c => c.OnAppPause(false));
        if (on)
            Keep();
    }

    public static void Focus(bool on) =>
        LifeCycle.TellAll(on ? static c => c.OnAppFocus(true) : static c => c.OnAppFocus(false));

    /// <summary>The window closes: everybody saves, then the call returns.</summary>
    public static void Quit()
    {
        LifeCycle.TellAll(static c => c.OnQuit());
        Keep();
    }

    static void Keep()
    {
        RunEnding();
        Prefs.Save();
        Files.ForceToDisk();
    }

    internal static void Reset()
    {
        posted.Clear();
        ending.Clear();
        stepDebt = 0;
        Paused = false;
        QuitAsked = false;
    }

    static void Advance(double seconds)
    {
        Clock.Frame++;
        Clock.RealNow += seconds;
        Clock.RealDelta = (float)seconds;
        var delta = Math.Min(seconds * Clock.Scale, LongestDelta);
        Clock.FrameDelta = (float)delta;
        Clock.GameNow += delta;
        stepDebt += delta;
    }

    static void RunPosted()
    {
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var action); left--)
            Guard.Run(action);
    }

    static void RunEnding()
    {
        for (var left = ending.Count; left > 0; left--)
            Guard.Run(ending.Dequeue());
    }

    static void RunSteps()
    {
        while (stepDebt + Clock.Tolerance >= Clock.StepLength)
        {
            stepDebt -= Clock.StepLength;
            Clock.InStep = true;
            Clock.StepNow += Clock.StepLength;
            Clock.RealStepNow = Clock.RealNow;
            Input.BeginStep();
            LifeCycle.Steps.Run();
            Routines.RunStep();
            Clock.InStep = false;
        }
    }
}
