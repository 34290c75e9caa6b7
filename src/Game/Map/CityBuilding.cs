namespace Tobrellan.Game;

[Pending]
public partial class CityBuilding : Component
{
    public static bool isFristUnlock;
    public void CheckYesOrNo() { }
    public void MapShopBtnClick() { }
    public void ResetSortingOrder() { }
    public void UnlockBuildingReward() { }
    public void UnlockBuildingRewardEnd() { }
}
