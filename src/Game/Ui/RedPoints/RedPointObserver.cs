/*
 * Passes Notify on to the callback last given to BindingNotify; until one is given, Notify does
 * nothing.
 */
namespace Tobrellan.Game;

public class RedPointObserver : IGameEventObserver
{
    public IGameEventSubject? subject;
    Action? notifyCallBack;

    public void BindingNotify(Action callback) => notifyCallBack = callback;
    public override void Notify() => notifyCallBack?.Invoke();
    public override void SetSubject(IGameEventSubject value) => subject = value;
}
