/*
 * Serves kitchens whose taps name a line and a food. FillFields sorts the places of the kitchen
 * file into ContainerList, one entry per line, by row names such as "1.plates", "1.cups" and
 * "1.pans". The checks look up a tap's line there and ask whether one of its places takes the
 * food, while AddSlotToContainer finds the row that starts with the given place and lays the food
 * through Lay.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Most restaurants: each line has its pans and its plates.</summary>
public abstract class SlotKitchen : LineKitchen
{
    public ContainerInfo[] ContainerList = [];   // line 1 first
    public SceneObject[] IngredientSlots = [];
    public SceneObject[] DeviceList = [];
    public ProductInTurnMachineManager? drinkManager;
    public int drinkSlotId;

    /// <summary>What was last put into the pans of each line. A pan gives what lies on it, whatever this says.</summary>
    public Dictionary<int, int> MultItemDeviceContainerDic = [];

    /// <summary>One line: its plates or cups, and its pans.</summary>
    public struct ContainerInfo
    {
        public SceneObject[] containerList;
        public SceneObject[] deviceList;
    }

    protected override void FillFields()
    {
        base.FillFields();
        ContainerList =
        [
            .. Enumerable.Range(1, Lines).Select(line => new ContainerInfo
            {
                containerList = [.. Listed($"{line}.plates"), .. Listed($"{line}.cups")],
                deviceList = [.. Listed($"{line}.pans")],
            }),
        ];
        // Without a drinks row both fields are left alone.
        if (Drinks is { } cups)
            (drinkManager, drinkSlotId) = (BottleOf(cups), cups.fills);
    }

    /// <summary>
    /// Joins the places of all rows with exactly this name, in file order. A name that the file
    /// lacks gives an empty list, so a line can do without cups.
    /// </summary>
    IEnumerable<SceneObject> Listed(string name) => File.Rows.Where(row => row.name == name).SelectMany(Places);

    /// <summary>
    /// Goes by kind: pans, then plates and cups, then stock and props. Slots fall in none of the
    /// three passes.
    /// </summary>
    public override void SetupDevice()
    {
        DeviceListSteup();
        ContainerListSteup();
        ExtraDeviceList();
    }

    public void DeviceListSteup() => SetUp(row => row.Kind == PlaceKind.pan);
    public void ContainerListSteup() => SetUp(row => row.Kind is PlaceKind.plate or PlaceKind.cup);
    public void ExtraDeviceList() => SetUp(row => row.Kind is PlaceKind.stock or PlaceKind.prop);

    public int GetSkinIdByIngredientGourp(int ingredientGourp) => ingredientSkinIDDic.GetValueOrDefault(ingredientGourp, -1);

    /// <summary>Lays an ingredient on the first of these places that takes it, or on all of them.</summary>
    public bool AddSlotToContainer(SceneObject[] objArray, int ingredientGourp, int slotId, ETouchItemType itemType, bool showFlash, bool playElastic) =>
        objArray is [var first, ..] && File.Rows.Find(row => Places(row)[0] == first) is { } to
        && Lay(slotId, to, itemType == ETouchItemType.ETIT_AllContainer ? Fill.All : Fill.One, flashes: showFlash) > 0;

    /// <summary>
    /// A target on a device must be empty whatever the food. Otherwise a known food follows the
    /// file, and an unknown number needs an empty place only if it is the line's skin.
    /// </summary>
    public virtual bool CheckNeedEmpty(int ingredientGourp, int slotId, ETouchItemType itemType) =>
        itemType == ETouchItemType.ETIT_DeviceContainer || (File.FoodOf(slotId) is { } food ? File.IntoOf(food) == "empty" : slotId == GetSkinIdByIngredientGourp(ingredientGourp));

    public bool CheckDeviceContainer(DmTouchData touchData) => AnyFits(LineOf(touchData).deviceList, touchData);
    public bool CheckContainer(DmTouchData touchData) => AnyFits(LineOf(touchData).containerList, touchData);

    public bool CheckSingleContainer(SceneObject obj, bool needEmpty, int slotId) =>
        obj.Get<DmProductContainer>() is { } place && CheckSingleContainer(place, needEmpty, slotId);

    ContainerInfo LineOf(DmTouchData tap) => ContainerList.ElementAtOrDefault(tap.ingredientGourp - 1);

    bool AnyFits(SceneObject[]? places, DmTouchData tap) =>
        Array.Exists(places ?? [], place => CheckSingleContainer(place, CheckNeedEmpty(tap.ingredientGourp, tap.annexParam, tap.targetType), tap.annexParam));

    private protected override void NoteLaid(Spot to, int food)
    {
        // Only pans leave a note, and the latest food on a line replaces the one before.
        if (to.Row.Kind == PlaceKind.pan)
            MultItemDeviceContainerDic[to.Row.Line] = food;
    }
}
