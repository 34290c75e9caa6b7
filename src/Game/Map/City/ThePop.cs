namespace Tobrellan.Game;

[Pending]
public partial class ThePop : Component
{
    public AdPopStruct m_PopInfo;

    public void SetInfo(AdPopStruct info) => m_PopInfo = info;
    public AdPopStruct GetInfo() => m_PopInfo;
    public void Init() { }
    public void OnAdPopBtnClick() { }
    public void OnRewardedAdCompleted() { }
    public void OnRewardedAdSkipped() { }
    public void OnDoubleClick() { }
    public void GetRewardAni() { }
}
