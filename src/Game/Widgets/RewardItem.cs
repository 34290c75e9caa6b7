namespace Tobrellan.Game;

[Pending]
public partial class RewardItem : Component
{
    public void FillInfo(int PropID, int Count, bool isShowCheckmark = true, bool isJump = false, bool isFromSave = false, int cityId = -1) { }
    public void Show(float Duration, float DelayTime, float scale) { }
}
