namespace Tobrellan.Game;

[Pending]
public partial class HomePlayerInfo : WinBase
{
    public SceneObject CityGoldHUDTrans = null!;

    public void ChangeAddTimeBtnState(bool isImmediate) { }
    public bool isInited;
    public void CheckShowTheHeartLetter() { }
    public virtual List<SceneObject> GetTargetTransform() => [];
    public void SetInfoBtnsActive(bool isenable) { }
}
