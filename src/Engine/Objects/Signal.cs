/*
 * Keeps lists of listeners and calls them when a signal is raised. The base class holds one list,
 * with the first `bound` places for listeners from files and the rest for those that code adds.
 * The sealed and generic types only turn a Binding into a delegate of their own shape and run the
 * loop. A raise takes a snapshot, asks Listens before each call and hands the snapshot back, so
 * listeners may add, remove or raise again meanwhile.
 */
namespace Tobrellan.Engine;

/// <summary>A list of listeners. Those bound in a file come first; each is called on a snapshot and guarded on its own.</summary>
public abstract class SignalBase<TCall> : IBindable where TCall : Delegate
{
    static readonly Stack<List<TCall>> spares = [];
    readonly List<TCall> listeners = [];
    int bound;                  // so many from files stand in front

    public int Count => listeners.Count;

    public void Add(TCall listener) => listeners.Add(listener);

    /// <summary>Removes one listener; an unknown one does nothing.</summary>
    public void Remove(TCall listener)
    {
        // Searches from the end, so of a listener held twice the later one goes, and one added by
        // code goes before the same one bound by a file.
        var place = listeners.LastIndexOf(listener);
        if (place < 0)
            return;
        listeners.RemoveAt(place);
        if (place < bound)
            bound--;
    }

    /// <summary>Removes what code has added; what the file binds stays.</summary>
    public void Clear() => listeners.RemoveRange(bound, listeners.Count - bound);

    internal void Bind(TCall listener) => listeners.Insert(bound++, listener);

    void IBindable.Bind(Binding binding) => Bind(Listener(binding));

    /// <summary>
    /// Passes on only bound listeners whose target is a Binding, since only these can be remade for
    /// the copy; what code added stays behind.
    /// </summary>
    void IBindable.CopyBound(IBindable to, Copier copier)
    {
        for (var i = 0; i < bound; i++)
        {
            if (listeners[i].Target is Binding binding)
                to.Bind(binding.For(copier));
        }
    }

    private protected abstract TCall Listener(Binding binding);

    protected List<TCall> Snapshot()
    {
        var copy = spares.Count > 0 ? spares.Pop() : [];
        copy.AddRange(listeners);
        return copy;
    }

    protected static void GiveBack(List<TCall> copy)
    {
        copy.Clear();
        spares.Push(copy);
    }

    /// <summary>
    /// Checked right before each call, because an earlier listener in the same raise may have
    /// removed this one or ended its target. One added during a raise is not in the snapshot and
    /// waits for the next.
    /// </summary>
    protected bool Listens(TCall listener) => listener.Target is not (Living { Gone: true } or Binding { Target.Gone: true }) && listeners.Contains(listener);
}

public sealed class Signal : SignalBase<Action>
{
    private protected override Action Listener(Binding binding) => binding.Call;

    public void Raise()
    {
        if (Count == 0)
            return;
        var calls = Snapshot();
        foreach (var call in calls)
        {
            if (Listens(call))
                Guard.Run(call);
        }
        GiveBack(calls);
    }
}

public class Signal<T> : SignalBase<Action<T>>
{
    private protected override Action<T> Listener(Binding binding) => binding.Call;

    public void Raise(T value)
    {
        if (Count == 0)
            return;
        var calls = Snapshot();
        foreach (var call in calls)
        {
            if (Listens(call))
                Guard.Run(call, value);
        }
        GiveBack(calls);
    }
}

public sealed class Signal<T1, T2> : SignalBase<Action<T1, T2>>
{
    private protected override Action<T1, T2> Listener(Binding binding) => binding.Call;

    public void Raise(T1 first, T2 second)
    {
        if (Count == 0)
            return;
        var calls = Snapshot();
        foreach (var call in calls)
        {
            if (!Listens(call))
                continue;
            try
            {
                call(first, second);
            }
            catch (Exception error)
            {
                Guard.Report(error, call.Target);
            }
        }
        GiveBack(calls);
    }
}
