namespace Tobrellan.Game;

[Pending]
public partial class AdsBubble : Component
{
    public int index;
    public Action<int>? callback;
    public Vector3 initPos;
    public Button btn = null!;
    public const int radius = 400;
    public const int flyTime = 30;

    public void Init(int index, Action<int> callback)
    {
        this.index = index;
        this.callback = callback;
    }

    public void AutoFlay() { }
    public void RemoveSelf() => callback?.Invoke(index);
    public void CannelAllAni() { }
}
