namespace Tobrellan.Game;

[Pending]
public partial class DuvedeDevivFloating : Component
{
    public Action? onAnimComplete;

    public virtual void PlayShowAnim(bool isWin, Action? complete) => (complete ?? onAnimComplete)?.Invoke();
    public void SetProgressOnFail(Action? complete) => complete?.Invoke();
}
