namespace Tobrellan.Game;

[Pending]
public partial class YachtItemManager : Singleton<YachtItemManager>
{
    public bool Load() => true;
    public void Save() { }
    public void ResetAllActivedYachtItemUsableCount() { }
    public void OnListenLeaveUsingYachtItem() { }
    public void OnTouchYachtItem(int id) { }
}
