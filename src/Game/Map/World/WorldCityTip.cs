namespace Tobrellan.Game;

[Pending]
public partial class WorldCityTip : Component
{
    public int CityIndex { get; set; }

    public void Init(int cIdx, SceneObject cityBtn, TheEarthCtrl eCtrl, bool isUnlock) => CityIndex = cIdx;
    public void Refresh() { }
    public void RefreshDownloadBtnPos() { }
    public void CreatDownloadBtn(bool DisplayImmediate) { }
    public void ShowUpdate() { }
    public void PlayCityTipAni() { }
    public void SetSelection() { }
    public void OnClick() { }
    public void JumpScene() { }
    public void UnlockCity(float duration, bool isEnterCity) { }
}
