namespace Tobrellan.Engine;

/// <summary>All running tweens. They advance and end in the order of their start; none replaces another one.</summary>
public static partial class Tweens
{
    static readonly List<Tween> running = [];

    /// <summary>Hands out the values from one to another.</summary>
    public static Tween Value<T>(T from, T to, double seconds, Action<T> set) where T : struct => new ValueTween<T>(from, to, seconds, set);

    /// <summary>Brings any property of a thing to a value: <c>Tweens.To(slider, s => s.Value, (s, v) => s.Value = v, 1f, 0.3)</c>.</summary>
    public static Tween To<TTarget, T>(TTarget target, Func<TTarget, T> get, Action<TTarget, T> set, T to, double seconds)
        where TTarget : class where T : struct => new PropertyTween<TTarget, T>(target, target, get, set, to, seconds);

    /// <summary>Calls after a time; <see cref="KillAll"/> ends it too.</summary>
    public static Tween Call(double seconds, Action action, object? id = null)
    {
        var call = new CallTween(null, seconds, action);
        return id is null ? call : call.Id(id);
    }

    /// <summary>Tweens one after another and side by side.</summary>
    public static Line Line(object? owner = null) => new(owner);

    /// <summary>Scales an object in steps: each with its size and seconds.</summary>
    public static Line Steps(SceneObject target, Action? done, params ReadOnlySpan<(float Scale, float Seconds)> steps)
    {
        var line = Line(target);
        foreach (var (scale, seconds) in steps)
            line.Then(target.ScaleTo(scale, seconds));
        if (done is not null)
            line.OnDone(done);
        return line;
    }

    /// <summary>Kills what runs on exactly this target, or under this id.</summary>
    public static void Kill(object? targetOrId, bool complete = false)
    {
        for (int i = 0, count = running.Count; i < count && i < running.Count; i++)
        {
            if (Matches(running[i], targetOrId))
                running[i].Kill(complete);
        }
    }

    public static void KillAll(bool complete = false)
    {
        for (int i = 0, count = running.Count; i < count && i < running.Count; i++)
            running[i].Kill(complete);
    }

    public static void Pause(object? targetOrId)
    {
        foreach (var tween in running)
        {
            if (Matches(tween, targetOrId))
                tween.Pause();
        }
    }

    public static void PauseAll()
    {
        foreach (var tween in running)
            tween.Pause();
    }

    public static void Play(object? targetOrId)
    {
        foreach (var tween in running)
        {
            if (Matches(tween, targetOrId))
                tween.Play();
        }
    }

    /// <summary>Whether a tween of this target or id is on its way, waiting or paused ones included.</summary>
    public static bool IsOn(object? targetOrId)
    {
        foreach (var tween in running)
        {
            if (!tween.IsDropped && Matches(tween, targetOrId))
                return true;
        }
        return false;
    }

    internal static void Start(Tween tween)
    {
        if (tween.Listed)
            return;
        tween.Listed = true;
        running.Add(tween);
    }

    internal static void RunFrame()
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
            running[i].Advance();
        running.RemoveAll(static tween =>
        {
            tween.Listed = !tween.IsDropped;
            return tween.IsDropped;
        });
    }

    internal static void Reset() => running.Clear();

    static bool Matches(Tween tween, object? targetOrId) =>
        targetOrId is not null && (ReferenceEquals(tween.Target, targetOrId) || tween.Name is not null && tween.Name.Equals(targetOrId));
}
