namespace Tobrellan.Game;

[Pending]
public partial class YachtItemLockHintPanel : WinBase
{
    public void FillInfo(EHintType mHintType, SceneObject mParentTrans) { }
}
