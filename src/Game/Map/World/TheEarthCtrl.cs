namespace Tobrellan.Game;

[Pending]
public partial class TheEarthCtrl : Component
{
    public bool CanTouch { get; set; }
    public bool CanClick = true;
    public List<Vector3> eulerAngles = [];
    public List<WorldCityTip> cityTips = [];
    public List<SceneObject> city3dBtns = [];

    public void init() { }
    public void OnPointerDown() { }
    public void OnDrag() { }
    public void MoveToSelectCity(int cityIdx, bool isForUpdate = false, bool playAnim = true, Action? finishCb = null) => finishCb?.Invoke();
    public void MoveAndOpenCity(int cityIdx, bool playAnim) { }
    public void CityPointBeTouched(int cityNum) { }
    public void JumpSceneToCity(int cityId) { }
    public void CityTipCreatDownLoad(int idx) { }
    public void OpenCityINfoPanel(int cityIdx) { }
    public void ChangeEarthRotateSpeedAndMaxAugle(float size) { }
    public void DebugEarthRotateSpeed(float speed) { }
    public void ChangeTouchStatus(bool canTouch) => CanTouch = canTouch;
    public void SetBoolCanClick(bool canClick) => CanClick = canClick;
    public void RefreshTips() { }
    public void RefreshCityBtn() { }

    // The voyage to a new city
    public void AniBeginStepOne(int d) { }
    public void AniMidStepTwo(float delay) { }
    public void AniMidStepTwoForExt(float delay) { }
    public void AniEndStepThree() { }
    public void AniEndResetStepFour() { }
    public void LA2LD() { }
}
