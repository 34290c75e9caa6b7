namespace Tobrellan.Game;

[Pending]
public partial class RedPointEventSystem : Singleton<RedPointEventSystem>
{
    public void NotifySubject(ESubjectType type) { }
    public void Release() { }
}
