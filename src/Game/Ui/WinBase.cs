namespace Tobrellan.Game;

[Pending]
public partial class WinBase : Component
{
    public Button? CloseBtn;

    public virtual void Init() { }
    public virtual void Open() { }
    public virtual void Close() { }
    public virtual void PlayOpenAnimation() { }
    public virtual void PlayReviveAnimation() { }
    public virtual void ReviveAnimFinishCallback() { }
}
