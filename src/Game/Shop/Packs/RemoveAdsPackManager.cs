namespace Tobrellan.Game;

[Pending]
public partial class RemoveAdsPackManager : Singleton<RemoveAdsPackManager>
{
    public bool SetEndTime() => false;
    public void CheckNeedAutoShow() { }

    // What the hub asks
    public DateTime endTime;
    public bool CheckActivityIsActive() => false;
}
