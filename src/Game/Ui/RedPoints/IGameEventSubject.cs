/*
 * Keeps observers in the order they were attached and calls them in turn; one attached twice is
 * called twice.
 */
namespace Tobrellan.Game;

/// <summary>Something that red dots look at.</summary>
public class IGameEventSubject
{
    protected readonly List<IGameEventObserver> m_Observers = [];

    public void Attach(IGameEventObserver observer) => m_Observers.Add(observer);

    public void Detach(IGameEventObserver observer) => m_Observers.Remove(observer);

    public virtual void Notify()
    {
        // Walked by index, since Attach during a foreach would throw.
        for (var i = 0; i < m_Observers.Count; i++)
            m_Observers[i].Notify();
    }

    public virtual void SetParam(object? value) { }
}
