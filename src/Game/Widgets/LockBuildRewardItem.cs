namespace Tobrellan.Game;

[Pending]
public partial class LockBuildRewardItem : Component
{
    public void FillInfo(int PropID, int Count) { }
}
