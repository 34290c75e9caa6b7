namespace Tobrellan.Game;

public partial class CityBuilding
{
    [Pending] public void ResetSortingOrder() { }
    [Pending] public void UnlockBuildingReward() { }
    [Pending] public void UnlockBuildingRewardEnd() { }
    [Pending] public void ChangeVezPos(bool isPassAllLevel) { }
    [Pending] public void ShowLoadUnlockAnimHandle(bool isFirstRestrauant) { }
    public void ShowFirstRestauantLoadUnlockAnimHandle() => ShowLoadUnlockAnimHandle(true);
    [Pending] public void UnlockBuilding() { }
    [Pending] public void PlayBuildingAnim() { }
    [Pending] public void PlayBuildingAppearAnim() { }
    [Pending] public void PlayRestaurantAppearAnim() { }
}
