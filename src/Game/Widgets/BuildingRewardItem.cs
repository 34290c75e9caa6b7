namespace Tobrellan.Game;

[Pending]
public partial class BuildingRewardItem : Component
{
    public void FillInfo(int PropID, int Count, bool isShowCheckmark = true, bool isJump = false, bool isFromSave = false) { }
}
