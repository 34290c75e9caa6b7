namespace Tobrellan.Game;

[Pending]
public partial class HomeSceneManager : Component
{
    public static HomeSceneManager? instance;
    public PetRootManager? PetRootMgr;

    public static void ShowTalkDialog(List<int> talkList) { }
    public void GetSlotGameCallBack() { }
}
