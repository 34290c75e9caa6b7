namespace Tobrellan.Game;

[Pending]
public partial class GrowthPackageDataMgr : Singleton<GrowthPackageDataMgr>
{
    public bool IsNewData;

    public bool CheckGrowthPackageRedDotTipsState() => false;
    public bool CheckGrowthPackageState() => false;
    public void CheckIfHasGrowthPackageMessage(string messageStr) { }
}
