namespace Tobrellan.Game;

[Pending]
public partial class WorldMapPanel : Component
{
    public List<WorldCityItem> CityItemList = [];
    public TheEarthCtrl? earthCtrl;
    public bool isOpen;
    public const int spacing = 336;

    public void CheckNewCityEnable() { }
    public bool CheckNeedUnLockNewCity() => false;
    public void PlayEnterNewCityAni() { }
    public void MoveToSelectCity(int cityIdx, bool isOpenCity) { }
    public void OnCityBtnClick(int cityID) { }
    public void ShowLockCityBulb(Vector3 pos, int cityID) { }
    public void SetFalseLockCityBulb() { }
    public void SetPanelOpen(bool open, bool playAnim) => isOpen = open;
    public void OnArrowBtnClick() { }
}
