/*
 * Sets a kitchen up from its scene lists and drives it frame by frame. OnCreate runs Initialize,
 * which shows the ingredient slots and device places the player can use, then opens the panels.
 * The first frame starts the game and only then lets the drink machine fill its cups, which relies
 * on set-up having shown them; later frames bring in customers. The look-ups at the end serve the
 * tap handling and answer null for what the scene lacks.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>A kitchen whose devices, places and slots are lists of its scene.</summary>
public partial class GameLogicManagerBaseNew : GameLogicManager
{
    const int filledAtStart = 10;   // the device whose cups the drink machine fills by itself

    /// <summary>
    /// One element that CouldAddSlot overwrites with the table id of the ingredient it was last
    /// asked about; it must not be emptied.
    /// </summary>
    protected readonly List<int> unCoExis = [0];

    // From the scene
    public List<ContainerInfo> ContainerList = [];   // by ingredient group
    public List<DmIngredient> IngredientSlots = [];
    public ProductInTurnMachineManager? DrinkManager;
    public int DrinkSlotId;
    public int DrinkSlotGroupId;
    public int DrinkContainerId;
    public bool DrinkCanDiscard;
    public List<DmDevice> DecDevices = [];

    public struct ContainerInfo
    {
        /// <summary>
        /// Null in an entry that was never filled, since a struct's default sets no list; readers
        /// have to guard for it.
        /// </summary>
        public List<DeviceGroup> DeviceGroupList;
    }

    public class DeviceGroup
    {
        public List<DmProductContainer> ProductContainers = [];

        /// <summary>
        /// Taken from the first place alone, so the places of a group must share one device. It is
        /// -1 when the group is empty or its first place is missing.
        /// </summary>
        public int DeviceId => ProductContainers is [{ } first, ..] ? first.DeviceID : -1;
    }

    public override void OnCreate()
    {
        Initialize();
        UIManager.OpenPanel("TargetLodingPanel", null, null, false, true);
        UIManager.OpenPanel("InteractionPanel", null, null, false, true);
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetMainCameraRectForX();
    }

    public override void Initialize()
    {
        base.Initialize();
        SetupIngredient();
        DeviceListSteup();
        ProductManager.Initialize();
    }

    public override void OnFirstFrame()
    {
        Log.Info("Game logic manager laucher. Current Shop type is" + InstanceShopType);
        base.OnFirstFrame();
        StartGame();
        DrinkMachineAutoWork();
    }

    public override void OnFrame()
    {
        base.OnFrame();
        GenerateCustomer(false);
    }

    // Set-up

    public virtual void SetupIngredient()
    {
        // Slots are only ever switched on here; one that cannot be used keeps the state the scene
        // gave it.
        foreach (var slot in IngredientSlots)
            if (slot.Get<DmDevice>() is { My_Type: DmDevice.Type.Ingredient } mark && CheckDeviceIngredientItemCanUse(false, mark.IngredientGameID))
                slot.Object.Shown = true;
    }

    public virtual void DeviceListSteup()
    {
        var machines = ConfigureTable.CDManager.Data<ConfigureTable.MachineInfoTable>();
        foreach (var entry in ContainerList)
            foreach (var device in entry.DeviceGroupList ?? [])
            {
                if (device.ProductContainers is not [{ } first, ..] places || !CheckDeviceIngredientItemCanUse(true, device.DeviceId))
                    continue;
                var portions = machines.GetDevicePortions(machines.GetPlayerCurrentDeviceTableIDFormGameID(GameModeBase.ShopType, first.GetPosNumLinkId()));
                // A device with no portions in the table still gets its place if it has just one;
                // with several places, 0 portions leaves them all untouched.
                if (portions == 0 && places.Count == 1)
                    portions = 1;
                // Places are used from the front, up to the smaller of both counts: 2 portions and
                // 3 places show the first two. Gaps in the list are skipped but still use up a
                // portion.
                for (var place = 0; place < portions && place < places.Count; place++)
                    if (places[place] != null)
                        Use(places[place]);
            }
        // Unlike the slots, these are set both ways, so an unusable device is hidden.
        foreach (var device in DecDevices)
            device.Object.Shown = CheckDeviceIngredientItemCanUse(true, device.DeviceGameID);
    }

    /// <summary>
    /// Showing a place and hooking it to pause and resume belong together, so places left out of
    /// use hear of neither. A second call for one place would add its listeners again.
    /// </summary>
    void Use(DmProductContainer place)
    {
        place.Object.Shown = true;
        AddGamePauseListener(place.HandleContainerPause);
        AddGameRRuningEventListener(place.HandleContainerRRuning);
    }

    // Look-ups; what a tap names and the scene has not is null

    /// <summary>Places of a device; the group counts from 0 here.</summary>
    public List<DmProductContainer>? GetContainerGroup(int groupIndex, int deviceId) =>
        groupIndex >= 0 && groupIndex < ContainerList.Count ? ContainerList[groupIndex].DeviceGroupList?.Find(device => device.DeviceId == deviceId)?.ProductContainers : null;

    public DmProductContainer? GetProductContainer(int groupIndex, int deviceId, int containerIndex) =>
        GetContainerGroup(groupIndex, deviceId) is { } places && containerIndex >= 0 && containerIndex < places.Count ? places[containerIndex].Live() : null;

    /// <summary>
    /// Holds only for taps whose annexParam is a slot id; on served or discarded places the same
    /// field is a place number.
    /// </summary>
    DmIngredient? SlotOf(DmTouchData tap) => IngredientSlots.Find(slot => slot.SlotId == tap.annexParam);

    static bool IsContainer(ETouchItemType type) => type is ETouchItemType.ETIT_DeviceContainer or ETouchItemType.ETIT_Container or ETouchItemType.ETIT_AllContainer;
}
