/*
 * Base for whatever wants a call when a subject is raised.
 */
namespace Tobrellan.Game;

public abstract class IGameEventObserver
{
    public abstract void Notify();
    public abstract void SetSubject(IGameEventSubject subject);
}
