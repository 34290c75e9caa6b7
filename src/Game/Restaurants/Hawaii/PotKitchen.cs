using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The kitchen on the pier and its heirs: what is fried leaves a dirty pot, and a dirty pot takes nothing until it is scrubbed.</summary>
public abstract class PotKitchen : EarlyKitchen
{
    const int prawns = 6, squid = 7;
    const int stoves = 4;   // device
    const int scrubFirst = 2303, scrubStep = 2330;   // a hint, and its step

    public SceneObject[] StoveList = [];
    public PotBrush[] potBushList = [];

    PlaceRow Pots => Row("2.pans");

    bool IsFried(int food) => food == Food(prawns) || food == Food(squid);

    // Each stove has its pot and its brush.
    protected override int Count(PlaceRow row, int level) => base.Count(row, row == Pots || row.name == nameof(potBushList) ? Level(stoves) : level);

    // Fillings

    // Squid lies beside prawns, though each is fried alone.
    protected override bool Takes(Spot to, int food) =>
        to.Row == Pots ? potBushList[to.Index].PotCouldUse() : food != Food(squid) || Lying(to).Contains(Food(prawns));

    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Pots)
            CheckSinglePotCouldUse(to.Index);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Pots)
            CheckSinglePotNeedClean(from.Index);
    }

    public override void SlotTouch(DmTouchData touchData)
    {
        if (!IsFried(touchData.annexParam))
        {
            base.SlotTouch(touchData);
            return;
        }
        if (CheckPotOnlyOilShow(touchData) is >= 0 and var dirty && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(scrubStep))
            Hint(scrubFirst, At(new(Pots, dirty)));
        if (CheckPotCouldUse())
            base.SlotTouch(touchData);
    }

    /// <summary>Uses up one filling of a pot, from 0.</summary>
    public bool CheckSinglePotCouldUse(int index) => potBushList.ElementAtOrDefault(index)?.UseOnce() == true;

    public void CheckSinglePotNeedClean(int index) => potBushList.ElementAtOrDefault(index)?.CheckNeedClean();

    public bool CheckPotCouldUse() => Array.Exists(potBushList, brush => brush.IsActive && brush.PotCouldUse());

    /// <summary>The empty pots of a tap's line, from 0.</summary>
    public bool CheckPotDeviceContainer(DmTouchData touchData, out List<int> needIndexList)
    {
        needIndexList = [.. Walk(Pots).Where(pot => CheckSingleContainer(At(pot), true, touchData.annexParam)).Select(pot => pot.Index)];
        return needIndexList.Count > 0;
    }

    /// <summary>The first empty pot with stains, from 0; -1 when there is none.</summary>
    public int CheckPotOnlyOilShow(DmTouchData touchData)
    {
        CheckPotDeviceContainer(touchData, out var empty);
        var dirty = empty.FindIndex(index => potBushList[index].IsHaveStains());
        return dirty < 0 ? -1 : empty[dirty];
    }

    // Scrubbing

    public override void DeviceTouch(DmTouchData touchData) => CleanPot();

    /// <summary>Scrubs the first pot that wants it.</summary>
    public bool CleanPot()
    {
        for (var index = 0; index < potBushList.Length; index++)
            if (CleanSinglePot(index))
                return true;
        return false;
    }

    public bool CleanSinglePot(int index) => Has(new(Pots, index)) && Food(new Spot(Pots, index))!.IsEmpty() && potBushList[index].CheckCleanPot();

    // Who empties a pot and scrubs it at once taps twice.
    public override void DeviceContainerTouch(DmTouchData touchData)
    {
        if (Find(touchData) is var pot && pot.Row == Pots && Has(pot) && Food(pot)!.IsEmpty())
            CleanSinglePot(pot.Index);
        else
            base.DeviceContainerTouch(touchData);
    }

    // Squid is put back as long as it is good; of all else, only what is burnt is thrown away.
    protected override bool MayThrow(Spot from) => from.Row != Pots || Food(from)!.ProductIsBurned() || Lying(from).Contains(Food(squid));

    // What the bot sees

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        foreach (var pot in Walk(Pots))
            if (Food(pot)!.IsEmpty() && potBushList[pot.Index].IsHaveStains())
                yield return new(At(pot));
    }
}
