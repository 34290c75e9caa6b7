/*
 * Follows one plate from order to installation, then opens a box with four deliveries at once. The
 * steps build on each other: the plate must be on its way before diamonds can hurry it, and it
 * must have arrived before the box is opened and the plate installed.
 */
namespace Tobrellan.Game;

/// <summary>A new plate is on its way to the bakery; it arrives and is unpacked.</summary>
public sealed class DeliveriesStage : Stage
{
    const int Plate = 2000101;
    const string Shelves = "DeviceUpgradePanel_1", Box = "InstallRestaurantSlotPanel";
    const string Card = $"{Shelves}/BG/DeviceToggle/DeviceGroup/Row(Clone)/UpgradableObject";

    static readonly int[] overNight = [Plate, 2000102, 3000102, 3000106];

    protected override void Play()
    {
        Step("order a plate", () =>
        {
            UpgradesStage.EnterWithGold();
            // A time above zero keeps the plate on its way, so that there is something to hurry.
            PlayerRuntimeData.StartDeliveryRestaurantSlot(Plate, 5400);
            UIManager.OpenPanel(Shelves);
            Seconds(1.2);
        });
        Step("look where it is", () =>
        {
            Tap(Card);
            Seconds(1);
        });
        Step("hurry it with diamonds", () =>
        {
            Tap("EnterUpgradePanel/BG/Delivery/Buttons/Diamonds");
            Seconds(1.2);
        });
        // The player's data has the new level as soon as the delivery is hurried, before the box
        // is opened; the shelf's own level is checked after installing.
        Expect("level", () => PlayerRuntimeData.PlayerDeviceLevel(1, 1), 2);
        Expect("deliveries", () => PlayerRuntimeData.GetDeviceDeliveryDic()!.Count, 0);
        Step("open the box", () =>
        {
            Tap($"{Box}/BG/OpenBtn");
            Seconds(2);
        });
        Step("install it", () =>
        {
            Tap($"{Box}/BG/InstallBtn");
            Seconds(2.5);
        });
        Expect("shown level", () => Get<DeviceUpgradePanel>().DeviceObjList[0].ItemLevel, 2);
        Step("unpack four that came over night", () =>
        {
            // With a time of 0 nothing is left to wait for, so all four can lie in the box when it
            // opens.
            foreach (var id in overNight)
                PlayerRuntimeData.StartDeliveryRestaurantSlot(id, 0);
            UIManager.OpenPanel(Box, new UIParam().SetSingParam("isFirstEnterGame", true));
            Seconds(1.2);
            Tap($"{Box}/BG/OpenBtn");
            Seconds(2);
        });
        Expect("things in the box", () => Get<InstallRestaurantSlotPanel>().contentTrans.Count, overNight.Length);
    }
}
