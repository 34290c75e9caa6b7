/*
 * Makes the shelf card stand for a device and adds what its drop animation needs, read from the
 * machine table at each refresh.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.Item;

public class UpgradableDevice : UpgradableObject
{
    public int DeviceGameID;

    public override ItemType Type => ItemType.Device;
    public override int GetGameId() => DeviceGameID;

    public override void RefreshItem()
    {
        IsPlayDropAnim = CDManager.Data<MachineInfoTable>().IsDeviceDropAnim(TableID);
        IsDropUseImg = CDManager.Data<MachineInfoTable>().IsDeviceDropUseImg(TableID);
        base.RefreshItem();
    }

    /// <summary>
    /// Relies on the flag from RefreshItem: with it the device's own image at its present level,
    /// without it the store picture of level 1.
    /// </summary>
    public override Sprite? GetDropItemSpr() => IsDropUseImg
        ? AssetsManager.LoadSpriteFromSpriteAtlas(CDManager.Data<MachineInfoTable>().GetDeviceImagePath(TableID, ItemLevel)!)
        : GetStoreSprite(1);
}
