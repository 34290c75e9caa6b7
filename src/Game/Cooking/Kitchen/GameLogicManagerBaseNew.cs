using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The last restaurants: a line may have several devices, and taps name the one that they mean.</summary>
public class GameLogicManagerBaseNew : LineKitchen
{
    const int filledAtStart = 10;   // the device whose cups the drink machine fills by itself

    public List<ContainerInfo> ContainerList = [];   // line 1 first
    public List<DmIngredient> IngredientSlots = [];
    public ProductInTurnMachineManager? DrinkManager;
    public int DrinkSlotId;
    public int DrinkSlotGroupId;
    public int DrinkContainerId;
    public bool DrinkCanDiscard;
    public List<DmDevice> DecDevices = [];

    public struct ContainerInfo
    {
        public List<DeviceGroup> DeviceGroupList;
    }

    public class DeviceGroup
    {
        public List<DmProductContainer> ProductContainers = [];

        public int DeviceId => ProductContainers is [{ } first, ..] ? first.DeviceID : -1;
    }

    // Set-up

    protected override void FillFields()
    {
        base.FillFields();
        ContainerList = [.. Enumerable.Range(1, Lines).Select(line => new ContainerInfo { DeviceGroupList = [.. RowsOf(line).Select(GroupOf)] })];
        if (Drinks is not { } cups)
            return;
        (DrinkManager, DrinkSlotId, DrinkSlotGroupId, DrinkContainerId) = (BottleOf(cups), cups.fills, cups.Line, cups.device);
        DrinkCanDiscard = cups.@throw != "never";
    }

    IEnumerable<PlaceRow> RowsOf(int line) => File.Rows.Where(row => row.Line == line && row.HasContainers);

    DeviceGroup GroupOf(PlaceRow row) => new() { ProductContainers = [.. Places(row).Select(place => place.Get<DmProductContainer>()!)] };

    public override void SetupDevice() => DeviceListSteup();

    public virtual void DeviceListSteup() => base.SetupDevice();

    // Another device may give the number. One without portions still has its only place.
    protected override int Count(PlaceRow row, int level)
    {
        if (row.count != "uses" || Food(new Spot(row, 0)) is not { } first)
            return base.Count(row, level);
        var portions = Portions(first.GetPosNumLinkId(), Level(first.GetPosNumLinkId()));
        return portions == 0 && row.Points.Length == 1 ? 1 : portions;
    }

    protected override bool FillsAtStart(PlaceRow cups) => cups.device == filledAtStart;

    // Taps

    public override void DeviceContainerTouch(DmTouchData touchData)
    {
        if (touchData.TType == ETouchCType.ETCDouble || !OnDeviceContainerTouch(touchData))
            base.DeviceContainerTouch(touchData);
    }

    public override void SlotTouch(DmTouchData touchData)
    {
        if (Has(Find(touchData)) && !OnSlotTouch(touchData))
            base.SlotTouch(touchData);
    }

    /// <summary>For kitchens with devices of their own: true when the tap is dealt with.</summary>
    public virtual bool OnDeviceContainerTouch(DmTouchData touchData) => false;

    public virtual bool OnSlotTouch(DmTouchData touchData) => false;

    // Laying

    protected override PlaceRow? TargetOf(DmTouchData tap) =>
        tap.targetType is ETouchItemType.ETIT_DeviceContainer or ETouchItemType.ETIT_Container or ETouchItemType.ETIT_AllContainer
            ? RowsOf(tap.ingredientGourp).FirstOrDefault(row => row.device == tap.targetId)
            : null;

    public bool AddSlotToContainer(List<DmProductContainer> tragetArray, DmTouchData touchData, bool showFlash) =>
        tragetArray is [{ } first, ..] && File.Rows.Find(row => Places(row)[0] == first.Object) is { } to
        && Lay(touchData.annexParam, to, FillOf(touchData), flashes: showFlash) > 0;

    public bool AddSlotToContainerShowFlash(List<DmProductContainer> tragetArray, DmTouchData touchData) => AddSlotToContainer(tragetArray, touchData, true);

    public override bool CheckNeedMake(DmTouchData touchData) => TargetOf(touchData) is not null && CheckContainer(touchData);

    /// <summary>No machine on a slot starts by itself here; such kitchens use <see cref="OnSlotTouch"/>.</summary>
    public bool CheckContainer(DmTouchData touchData) => false;

    // Look-ups; what the scene does not have is null

    /// <summary>Places of a device; the group counts from 0 here.</summary>
    public List<DmProductContainer>? GetContainerGroup(int groupIndex, int deviceId) =>
        groupIndex >= 0 && groupIndex < ContainerList.Count ? ContainerList[groupIndex].DeviceGroupList.Find(device => device.DeviceId == deviceId)?.ProductContainers : null;

    public DmProductContainer? GetProductContainer(int groupIndex, int deviceId, int containerIndex) =>
        GetContainerGroup(groupIndex, deviceId) is { } places && containerIndex >= 0 && containerIndex < places.Count ? places[containerIndex].Live() : null;
}
