namespace Tobrellan.Game;

[Pending]
public partial class GrowthPackageDataMgr : Singleton<GrowthPackageDataMgr>
{
    public bool IsNewData;

    public bool CheckGrowthPackageRedDotTipsState() => false;
    public bool CheckGrowthPackageState() => false;
    public void CheckIfHasGrowthPackageMessage(string messageStr) { }

    // What the hub asks
    public bool IsPurchasedBasicReward => false;
    public double GetDailyRewardLeftTime() => 0;
    public double GetPurchaseLeftTime() => 0;
}
