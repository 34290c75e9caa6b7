/*
 * Sorts the taps on a building. Scissors and building come through UnlockClick, which opens what
 * may be opened, explains what is locked, and takes an open restaurant to its upgrades. While
 * isCanNormalUnlock is false, UnlockClick and ClickTip only ask for a hint bubble.
 */
namespace Tobrellan.Game;

public partial class CityBuilding
{
    /// <summary>The scissors, and the building itself.</summary>
    public void UnlockClick()
    {
        if (!isCanNormalUnlock)
        {
            HintSoon();
            return;
        }
        // Ignored without a sound while the building waits to appear or an animation runs.
        if (isDelayShowAnim || isAnimPlaying)
            return;
        VoiceManager.PlayTouch(true);
        // Asked before isLock alone, since a building that may be opened is still locked.
        if ((canUnlock && isLock) || EnableFirstRestUnlock())
            UnlockBuilding();
        else if (isLock)
            OpenLockDialog();
        else if (IsRestaurant)
            MapShopBtnClick();
    }

    public void ClickTip()
    {
        if (!isCanNormalUnlock)
        {
            HintSoon();
            return;
        }
        VoiceManager.PlayTouch(true);
        if (isLock)
            OpenLockDialog();
    }

    public void OnClick()
    {
        if (IsRestaurant && !isLock)
            MapShopBtnClick();
    }

    /// <summary>Opens the kitchen's upgrades.</summary>
    public void MapShopBtnClick()
    {
        if (PlayerRuntimeData.PlayerCanSelectShopType() != -1)
            PlayerRuntimeData.MakeShopInfoIfNull(shopType);
        UIManager.OpenPanel($"DeviceUpgradePanel_{shopType}");
    }

    void OpenLockDialog() =>
        (UIManager.OpenPanel("LockBuildingDialog") as LockBuildingDialog)?.FileInfo((int)buildingType, shopType, unlockLevel, UnlockRewardsBoxID);

    void HintSoon()
    {
        if (buildingImg is not null)
            MsManager.Live()?.PlayHintBubbleAnim(buildingImg.Object);
    }
}
