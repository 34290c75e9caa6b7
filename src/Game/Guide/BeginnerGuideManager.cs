namespace Tobrellan.Game;

[Pending]
public partial class BeginnerGuideManager : Singleton<BeginnerGuideManager>
{
    public void Init(bool forceInit) { }
}
