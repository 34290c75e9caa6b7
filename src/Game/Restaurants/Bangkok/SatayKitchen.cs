using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The satay stall and its heirs: skewers are turned over charcoal and wait in a tray of their kind, and one pot of coconut milk
/// is poured over every dessert.
/// </summary>
public abstract class SatayKitchen : EarlyKitchen
{
    const int grill = 2;   // device

    public MultipleNumContainerCtrl[] BBQPlateArray = [];
    public SceneObject? FireSpineAnim;

    /// <summary>The skewer that was last laid on each place of the grill, from 0.</summary>
    public Dictionary<int, int> gridironContainerSlotDic = [];

    protected override void Started() => PlayFireAnimByDeviceLv();

    /// <summary>The coals glow from the first frame on.</summary>
    public void PlayFireAnimByDeviceLv()
    {
        if (FireSpineAnim is { } fire && CheckDeviceIngredientItemCanUse(true, grill, out _))
            MotionOf(fire)?.Tells = static () => MachineMotion.Stage.Working;
    }

    // Skewers

    public void BBQGridronOnClick(DmTouchData touchData) => Send(Find(touchData));

    public void BBQTmpPlateOnClick(DmTouchData touchData) => Send(Find(touchData));

    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Row("2.pans"))
            gridironContainerSlotDic[to.Index] = food;
    }

    // Coconut milk

    public void CocoMilkMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Asking

    public void StartAutoMaking() => WaterPotOnClick();

    /// <summary>Position of the first place that neither cooks nor holds food; -1 when there is none.</summary>
    public int GetEmptyDeviceContainer(IEnumerable<SceneObject> places)
    {
        foreach (var (index, place) in places.Index())
        {
            if (!place.Shown || place.Get<DmProductContainer>() is not { } food)
                break;
            if (food is { Working: false } && food.IsEmpty())
                return index;
        }
        return -1;
    }

    /// <summary>The positions of the line's pans that would take the food.</summary>
    public bool CheckPotDeviceContainer(DmTouchData touchData, out List<int> indexList)
    {
        indexList = [];
        foreach (var (index, place) in ContainerList[touchData.ingredientGourp - 1].deviceList.Index())
        {
            if (CheckSingleContainer(place, CheckNeedEmpty(touchData.ingredientGourp, touchData.annexParam, touchData.targetType), touchData.annexParam))
                indexList.Add(index);
        }
        return indexList.Count > 0;
    }
}
