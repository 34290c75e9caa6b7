using System.Runtime.CompilerServices;

namespace Tobrellan.Engine;

/// <summary>
/// A change over time. It runs from its creation on; the start value is read when the delay is over.
/// A destroyed target ends it silently.
/// </summary>
public abstract class Tween : IEnding
{
    enum State : byte { Going, Paused, Held, Ended }

    internal bool Listed;
    internal Line? Line;
    State state;
    Ease ease = Engine.Ease.OutQuad;
    float overshoot = Eases.Overshoot;
    bool realTime;
    bool backAndForth;
    bool begun;
    bool orphaned;
    int loops = 1;
    double start;
    double delay;
    double pausedAt;
    float eased;
    Action? onDone, onLoop, onFrame, awaiting;

    private protected Tween(object? target, double seconds)
    {
        (Target, Length) = (target, Math.Max(0, seconds));
        start = Clock.GameNow;
        Tweens.Start(this);
    }

    /// <summary>What <see cref="Tweens.Kill"/> finds it by, beside its id.</summary>
    public object? Target { get; private set; }

    /// <summary>Seconds that one loop takes, without the delay.</summary>
    public double Length { get; }

    /// <summary>Finished, killed or without its target.</summary>
    public bool HasEnded => state == State.Ended;

    internal object? Name { get; private set; }

    /// <summary>Loops that are over.</summary>
    private protected int Cycle { get; private set; }

    private protected bool Turns => backAndForth;

    private protected double Now => realTime ? Clock.RealNow : Clock.GameNow;

    private protected double Elapsed => Now - start - delay;

    // How it runs

    public Tween Ease(Ease curve, float overshoot = Eases.Overshoot)
    {
        (ease, this.overshoot) = (curve, overshoot);
        return this;
    }

    public Tween Delay(double seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>So many times; 0 or less is without end. Back and forth counts each way as one.</summary>
    public Tween Loops(int times = 0, bool backAndForth = false)
    {
        (loops, this.backAndForth) = (times, backAndForth);
        return this;
    }

    /// <summary>Runs on the real clock, whatever the game's speed.</summary>
    public Tween RealTime()
    {
        realTime = true;
        start = Clock.RealNow;
        return this;
    }

    /// <summary>A name to find it by; tweens may share one.</summary>
    public Tween Id(object id)
    {
        Name = id;
        return this;
    }

    /// <summary>Binds it to a target: killed with it, and gone without a callback when that is destroyed.</summary>
    public Tween Owner(object owner)
    {
        Target = owner;
        return this;
    }

    public Tween OnFrame(Action call)
    {
        onFrame += call;
        return this;
    }

    /// <summary>After every loop, the last one included.</summary>
    public Tween OnLoop(Action call)
    {
        onLoop += call;
        return this;
    }

    public Tween OnDone(Action call)
    {
        onDone += call;
        return this;
    }

    // What can be done to it

    /// <summary>Ends it: at its end and with its callback, or where it is and without. An endless one always ends where it is.</summary>
    public void Kill(bool complete = false)
    {
        if (state == State.Ended)
            return;
        if (!complete || loops <= 0 || IsOrphan)
        {
            End(done: false);
            return;
        }
        Try(static tween => tween.JumpToEnd());
        if (state != State.Ended)
            End(done: true);
    }

    public virtual void Pause()
    {
        if (state != State.Going)
            return;
        state = State.Paused;
        pausedAt = Now;
    }

    /// <summary>Goes on after a pause. On one that runs it does nothing.</summary>
    public virtual void Play()
    {
        if (state != State.Paused)
            return;
        state = State.Going;
        start += Now - pausedAt;
    }

    /// <summary>Starts again from its first start value, also after its end.</summary>
    public void Restart()
    {
        Rewind();
        Begin();
    }

    /// <summary>Starts again from another start value, with the same end and length.</summary>
    public void Restart(object from)
    {
        SetStart(from);
        begun = true;
        Restart();
    }

    public Awaiter GetAwaiter() => new(this);

    // For the list and for lines

    internal void Begin(double ago = 0)
    {
        (state, start, Cycle, orphaned) = (State.Going, Now - ago, 0, false);
        Tweens.Start(this);
    }

    internal void HoldFor(Line line)
    {
        Line = line;
        state = State.Held;
    }

    internal bool IsDropped => state is State.Ended or State.Held;

    internal virtual void Rewind()
    {
        Cycle = 0;
        if (begun && !IsOrphan)
            Try(static tween => tween.Apply(0));
    }

    internal void Advance()
    {
        if (IsDropped)
            return;
        if (IsOrphan)
            End(done: false);
        else if (state == State.Going && Elapsed >= -Clock.Tolerance)
            Move();
    }

    private protected virtual void Move()
    {
        var elapsed = Math.Max(0, Elapsed);
        var over = Length > Clock.Tolerance ? (int)((elapsed + Clock.Tolerance) / Length) : Cycle + 1;
        var isLast = loops > 0 && over >= loops;
        var share = isLast ? 1 : Length > Clock.Tolerance ? (float)Math.Max(0, elapsed / Length - over) : 0;
        var before = Cycle;
        Cycle = isLast ? loops - 1 : over;

        MoveTo(share);
        Call(onFrame);
        for (var i = before; i < (isLast ? loops : over) && state != State.Ended; i++)
            Call(onLoop);
        if (isLast && state != State.Ended)
            End(done: true);
    }

    private protected virtual void JumpToEnd()
    {
        Cycle = loops - 1;
        MoveTo(1);
        Call(onLoop);
    }

    /// <summary>Reads the value it starts from.</summary>
    private protected virtual void ReadStart() { }

    private protected virtual void SetStart(object from) => throw new NotSupportedException($"{GetType().Name} has no start value to change");

    /// <summary>Puts the value at this share of its way; eases may leave 0 to 1.</summary>
    private protected virtual void Apply(float share) { }

    private protected void StartLoop() => start = Now - delay;

    /// <summary>The loop is over; true when it was the last one.</summary>
    private protected bool CountLoop()
    {
        Cycle++;
        Call(onLoop);
        return state == State.Ended || loops > 0 && Cycle >= loops;
    }

    private protected virtual void End(bool done)
    {
        orphaned = !done && IsOrphan;
        state = State.Ended;
        if (done)
            Call(onDone);
        var waiters = awaiting;
        awaiting = null;
        Call(waiters);
        Line?.GoOn();
    }

    bool IsOrphan => Target is Living { Gone: true };

    void MoveTo(float share)
    {
        if (!begun)
        {
            begun = true;
            Try(static tween => tween.ReadStart());
        }
        var time = backAndForth && Cycle % 2 == 1 ? 1 - share : share;
        eased = Eases.At(ease, time, overshoot);
        Try(static tween => tween.Apply(tween.eased));
    }

    // A tween that throws would do so in every frame: it ends.
    void Try(Action<Tween> act)
    {
        try
        {
            act(this);
        }
        catch (Exception error)
        {
            Guard.Report(error, $"A tween of {Target ?? Name}");
            End(done: false);
        }
    }

    void Call(Action? call)
    {
        if (call is not null)
            Guard.Run(call, Target);
    }

    /// <summary>Lets a tween be awaited. The wait is cancelled when the target is destroyed.</summary>
    public readonly struct Awaiter(Tween tween) : INotifyCompletion
    {
        public bool IsCompleted => tween.HasEnded;

        public void GetResult()
        {
            if (tween.orphaned)
                throw new OperationCanceledException();
        }

        public void OnCompleted(Action goOn) => tween.awaiting += goOn;
    }
}
