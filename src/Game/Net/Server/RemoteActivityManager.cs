namespace Tobrellan.Game;

[Pending]
public partial class RemoteActivityManager : Singleton<RemoteActivityManager>
{
    public void GetServerActivityData() { }
}
