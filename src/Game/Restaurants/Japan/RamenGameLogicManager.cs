/*
 * Runs a ramen bar on top of the base class, which does the ordinary cooking; this class adds pot
 * lids, the cabbage bowl, the rules for tempura dip and the tea. Laid and Emptied move the lids
 * and drive lessons and hints. Tea takes two steps: leaves are laid into a cup, then
 * WaterPotOnClick brews every cup that holds just leaves and has the water poured in turn.
 * WantsDip and WantsWater read the exact contents of a place, so they turn false as soon as the
 * next ingredient is in.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The ramen bar: noodles are stirred half-way, cabbage is cut by the bowl, and tea is poured on its leaves.</summary>
public class RamenGameLogicManager : EarlyKitchen
{
    /// <summary>
    /// The values are device numbers: Count casts one of them to look up a level, so they can't be
    /// renumbered freely.
    /// </summary>
    public enum DeviceType
    {
        ETRDT_RamenPot = 1,
        ETRDT_Ramenbowl = 2,
        ETRDT_TonkotsuPot = 3,
        ETRDT_TonkotsuPlate = 4,
        ETRDT_TonkotsuPlate2 = 5,
        ETRDT_TempuraPot = 6,
        ETRDT_TempuraPlate = 7,
        ETRDT_YuluTeaPot = 8,
        ETRDT_YuluTeaCup = 9,
        ETRDT_YuluTeaSlot = 10,
    }

    const int cabbage = 7, tempura = 10, dip = 11, leaves = 12, water = 13;
    const int leavesFirst = 1508, dipLevel = 10150421;   // hints
    const int leavesStep = 2261, dipStep = 2263;   // of lessons

    public MultipleNumContainerCtrl cabbageContainnerCtrl = null!;
    public ProductInTurnMachineManager YuluTeaManager = null!;
    public List<SceneObject> RamenPotLidList = [];

    /// <summary>The cups of the last pour; null for one that got no water.</summary>
    public List<SceneObject?> unEmptyCupList = [];

    PlaceRow Pots => Row("1.pans");
    PlaceRow TempuraPlates => Row("3.plates");
    PlaceRow Cups => Row("4.cups");

    // The pot tells how long tea takes, the cups how many there are.
    protected override int Count(PlaceRow row, int level) => base.Count(row, row == Cups ? Level((int)DeviceType.ETRDT_YuluTeaCup) : level);

    /// <summary>
    /// The lids are listed in the order of the pots, because UpdatePotLidState finds them by the
    /// index of the spot. Each pot needs a child named Lid.
    /// </summary>
    protected override void Ready() => RamenPotLidList = [.. Places(Pots).Select(pot => MotionOf(pot)!.Child("Lid")!)];

    /// <summary>
    /// A pot loses its lid when food goes in, and Emptied puts it back. The dip lesson is finished
    /// by dip that lands on a plate without tempura.
    /// </summary>
    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Pots)
            UpdatePotLidState(to.Index, false);
        else if (food == leaves)
            BeginnerGuideManager.Instance.FinshedOptTutorial(leavesStep, true, false);
        else if (food == dip && !Lying(to).Contains(tempura))
            BeginnerGuideManager.Instance.FinshedOptTutorial(dipStep, true, false);
    }

    /// <summary>
    /// The hint about dip appears when tempura is moved out of its pan, not when it leaves in
    /// another way, and just if there is a slot for dip.
    /// </summary>
    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Pots)
            UpdatePotLidState(from.Index, true);
        else if (from.Row == Row("3.pans") && how == Left.Moved && SlotFor(dip) is { } box)
            Hint(dipLevel, box, why: TriggerType.FoodCooked);
    }

    // Noodles

    public void RamenPotOnClick(DmTouchData touchData) => Send(Find(touchData));

    /// <summary>
    /// An index without a lid is ignored.
    /// </summary>
    public void UpdatePotLidState(int index, bool state) => RamenPotLidList.ElementAtOrDefault(index)?.Shown = state;

    // Cabbage

    public void CabbageOnClick()
    {
        // Cutting starts just if the bowl needs cabbage. The slicer gets FillCabbageBowl as its
        // callback, so the bowl is filled by that call and not by the tap itself.
        if (SlotFor(cabbage)?.Get<SimpleProductManager>() is not { } slicer)
            Log.Error("CabbageOnClick SimpleProductManager is null");
        else if (cabbageContainnerCtrl.CheckNeedMake())
            slicer.AddSlotToTarget(FillCabbageBowl);
    }

    void FillCabbageBowl()
    {
        VoiceManager.PlayPutBreadSound(true);
        cabbageContainnerCtrl.AddAllSlot();
        PlayElasticAnimation(cabbageContainnerCtrl.Object);
    }

    public void CabbagePotOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Tempura: the dip goes to an empty plate only when no prawns wait for it.

    protected override bool Takes(Spot to, int food) => food != dip || WantsDip(to) || !Walk(TempuraPlates).Any(WantsDip);

    /// <summary>
    /// True for [10] alone. With one plate at [10] and another empty, Takes refuses dip on the
    /// empty one; once the first is [10, 11], the empty one may have it.
    /// </summary>
    bool WantsDip(Spot plate) => Lying(plate) is [tempura];

    // Tea

    protected override bool FillsAtStart(PlaceRow cups) => false;

    bool WantsWater(Spot cup) => Lying(cup) is [leaves];

    /// <summary>
    /// Does nothing while water is being poured. If no cup waits for water, the hint to lay leaves
    /// first comes just when a cup is empty; cups that already hold tea need no advice.
    /// </summary>
    public override void WaterPotOnClick()
    {
        if (YuluTeaManager.isWorking)
            return;
        if (!Walk(Cups).Any(WantsWater))
        {
            if (Walk(Cups).Any(cup => Food(cup)!.IsEmpty()))
                Hint(leavesFirst, SlotFor(leaves));
            return;
        }
        // Brews each cup once and keeps a null for those left out, so positions in the list still
        // match the cups.
        unEmptyCupList = [.. Walk(Cups).Select(Brew)];
        YuluTeaManager.PlayPourWaterInTurnAni(unEmptyCupList);
    }

    /// <summary>
    /// The check comes first, so water isn't added to a cup that is empty or already brewed.
    /// </summary>
    SceneObject? Brew(Spot cup) =>
        WantsWater(cup) && MakeRestaurantProduct(At(cup), water, true, PropManager.IsUseCutDownCookTime, true, false) ? At(cup) : null;

    public override void PassDrink2Customer(DmTouchData touchData) => CheckOwnCup();

    /// <summary>Any cup serves the first tea that is ready.</summary>
    public void CheckOwnCup()
    {
        // A ready cup that can't be handed over is passed by, and the search ends with the first
        // one that can.
        foreach (var cup in Walk(Cups))
            if (Food(cup)!.CouldTakeSlot() && HandOver(cup, byProp: false))
                return;
    }

    // What the bot sees

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // Offered under the same conditions in which a tap on the water pot would start to pour.
        if (!YuluTeaManager.isWorking && Walk(Cups).Any(WantsWater))
            yield return new(YuluTeaManager.Object);
    }
}
