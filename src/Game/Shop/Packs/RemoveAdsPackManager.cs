namespace Tobrellan.Game;

[Pending]
public partial class RemoveAdsPackManager : Singleton<RemoveAdsPackManager>
{
    public bool SetEndTime() => false;
    public void CheckNeedAutoShow() { }
}
