namespace Tobrellan.Game;

[Pending]
public partial class BeginnerGuideManager : Singleton<BeginnerGuideManager>
{
    public void Init(bool forceInit) { }
    public bool Inited { get; private set; }
    public static bool IsTutorialOpening { get; private set; }
}
