namespace Tobrellan.Game;

[Pending]
public partial class RewardsPanel : WinBase
{
    public void SetOneMoreBtn(AdsChestItem touchItem) { }
    public void SetCallBack(Action? callback) { }
    public void SetGiftEndPos(Vector3 position) { }
    public void PlaySpineAnim(string name, bool isLoop, bool updateAnim) { }
    public void BGButtonInvoke() { }
    public bool CheckNeedNotHud() => false;
}
