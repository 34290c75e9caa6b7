namespace Tobrellan.Game;

[Pending]
public partial class WorldCityItem : Component
{
    public int cityID;
    public List<Sprite> CityIconList = [];
    public List<Sprite> LockCityIconList = [];

    public void Init(int cityID, Action<int>? clickCallBack, Action<Vector3, int>? showLockCallBack) => this.cityID = cityID;
    public void ReFreshItemState() { }
    public void PlayUnlockAnim(float duration, Action? finishCb) => finishCb?.Invoke();
}
