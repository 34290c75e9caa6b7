namespace Tobrellan.Game;

[Pending]
public partial class BuildingUnlockAnimHandle : Component
{
    public CityBuilding.BuildingType buildingType;
    public bool animFinished;
    public const int MinWidth = 350;

    public void PlayBuildingCanUnlockAnim(CityBuilding.BuildingType buType) { }
    public void PlayBuildingWaitUnlockAnim(CityBuilding.BuildingType buType) { }
    public void PlayFireworks(float duration) { }
    public void StopFireworks() { }
    public void StopBuildingUnlockAnim() { }
    public void PlayStarsAnim() { }
    public void PlayDustAnim() { }
    public void SetDustSetting(float width) { }
}
