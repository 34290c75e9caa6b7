namespace Tobrellan.Game;

[Pending]
public partial class CityBuilding : Component
{
    public MainSceneManager? MsManager;
    public BuildingType buildingType;
    public int shopType;
    public int unlockLevel;
    public Sprite? NomaleBuildingSpr;
    public SceneObject? NormalSubGo;
    public SceneObject? appearePS;
    public bool isFx;
    public int NameId;
    public Signal onUnlock = new();
    public int cityId;
    public bool isLock = true;
    public bool canUnlock;
    public bool isAnimPlaying;
    public int UnlockRewardsBoxID = 8100235;
    public static bool isFristUnlock;
    public void CheckYesOrNo() { }
    public void MapShopBtnClick() { }
    public void ResetSortingOrder() { }
    public void UnlockBuildingReward() { }
    public void UnlockBuildingRewardEnd() { }
    public int Id => 0;

    public enum BuildingType
    {
        None,
        BT_Building,
        BT_Restaurant,
    }

    // What it is
    public BuildingType GetBuildingType() => buildingType;
    public int GetShopType() => shopType;
    public int GetUnlockLevel() => unlockLevel;
    public bool GetCanUnLock() => canUnlock;
    public bool UnlockEnable() => canUnlock && isLock && shopType < 62;
    public bool EnableFirstRestUnlock() => false;
    public bool GetBuildingNormalUnlock() => false;

    // How it looks
    public void InitBuilding() { }
    public void InitBuildingTip() { }
    public void RefreshTipText() { }
    public void RefreshDownloadState() { }
    public void ChangeVezPos(bool isPassAllLevel) { }
    public void SetImageGray(bool isGray) { }

    // Taps
    public void UnlockClick() { }
    public void ClickTip() { }
    public void OnClick() { }

    // Unlocking
    public void ShowLoadUnlockAnimHandle(bool isFirstRestrauant) { }
    public void ShowFirstRestauantLoadUnlockAnimHandle() => ShowLoadUnlockAnimHandle(true);
    public void UnlockBuilding() { }
    public void PlayBuildingAnim() { }
    public void PlayBuildingAppearAnim() { }
    public void PlayRestaurantAppearAnim() { }
}
