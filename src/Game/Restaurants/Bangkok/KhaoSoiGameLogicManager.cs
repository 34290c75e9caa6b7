/*
 * Handles three separate lines of food: noodles cooked in pots, rice plates with toppings, and
 * grass jelly from a machine. A pot's liquid is not a product but a flag in its
 * KhaoSoiMachineManager, and that flag decides which noodles are laid and what goes into the bowl.
 * A pot must get its liquid before noodles, and has to be restored after emptying before it
 * accepts liquid again. The bot's queries translate those flags back into food numbers.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The noodle house: the same noodles are boiled in water or fried in oil, whichever the pot was filled with.</summary>
public class KhaoSoiGameLogicManager : SlotKitchen
{
    const int oil = 1, water = 2, noodles = 3, egg = 6, rice = 7, jelly = 10, crispNoodles = 15;

    public KhaoSoiChaokuaiManager? chaokuaiManager;
    public SceneObject? eggPlateManager;
    public KhaoSoiMachineManager[] khaoSoiMachineManager = [];

    PlaceRow Pots => Row("1.pans");
    PlaceRow Bowls => Row("1.plates");
    PlaceRow Plates => Row("2.plates");

    protected override void Ready()
    {
        // Kept in the order of the pots' row, because PotAt looks a pot up by its index.
        khaoSoiMachineManager = [.. Places(Pots).Select(pot => pot.Get<KhaoSoiMachineManager>()!)];
        DeviceList = [.. Places(Row("EggPan")), .. Places(Row("Wok"))];
    }

    // The first bowl of some lessons is filled already.
    public override void SpecialProcessing()
    {
        base.SpecialProcessing();
        if (!BeginnerGuideManager.IsTutorialOpening || !CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID))
            return;
        foreach (var food in (int[])[water, noodles])
            MakeRestaurantProduct(Places(Bowls)[0], food, true, false, false, true);
    }

    // Noodles

    KhaoSoiMachineManager PotAt(Spot pot) => khaoSoiMachineManager[pot.Index];

    /// <summary>The pot that the next noodles go into.</summary>
    Spot NextPot => Walk(Pots).FirstOrDefault(pot => !PotAt(pot).IsEmpty() && Food(pot)!.IsEmpty(), Spot.None);

    /// <summary>
    /// The slot sends 3 for both kinds; an oil pot turns that into 15, so the two dishes stay
    /// distinct from here on.
    /// </summary>
    static int NoodlesIn(KhaoSoiMachineManager pot) => pot.isOil ? crispNoodles : noodles;

    public void KhaoSoiSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        // Any stops at the first pot whose AddSlot succeeds, so one tap fills one pot. If pot 0
        // already holds water and pot 1 is empty, AddSlot returns false for pot 0 and fills pot 1.
        if (touchData.annexParam == noodles)
            CookNoodles();
        else
            Walk(Pots).Any(pot => Food(pot)!.IsEmpty() && PotAt(pot).AddSlot(touchData.annexParam));
    }

    void CookNoodles()
    {
        if (NextPot is not { IsNone: false } pot || !Lay(NoodlesIn(PotAt(pot)), pot))
            return;
        // Only the picture goes. The isOil and isWater flags stay, since serving the pot still
        // depends on them.
        PotAt(pot).HideSprite();
        if (PotAt(pot).isWater)
            VoiceManager.PlayNoodleInPot(true);
        else
            VoiceManager.PlayFriedChickenNuggets(true);
    }

    /// <summary>Boiled noodles begin a bowl, fried ones crown it.</summary>
    public void KhaoSoiMachineOnClick(DmTouchData touchData)
    {
        var pot = Find(touchData);
        if (!Food(pot)!.CouldTakeSlot())
            return;
        // The liquid stands first because the bowl is chosen by it alone; the noodles then follow
        // into that same bowl.
        int[] foods = PotAt(pot).isOil ? [oil, crispNoodles] : [water, noodles];
        if (Landing(Bowls, foods[0]) is not { IsNone: false } bowl)
            return;
        foreach (var food in foods)
            Lay(food, bowl);
        VoiceManager.PlayPutBreadSound(true);
        Food(pot)!.DestroyCurrentProduct(false);
        // Called by hand so that Restore clears the pot's flags; with a flag still set, the pot
        // would refuse new liquid.
        Emptied(pot, 0, Left.Moved);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Pots)
            PotAt(from).Restore();
    }

    // Water and oil can be poured away.
    public override void DeletedProduct(DmTouchData touchData)
    {
        var spot = Find(touchData);
        // Only an owned pot with liquid and no noodles is handled below; all else is left to the
        // base.
        if (spot.Row != Pots || !Has(spot) || !Food(spot)!.IsEmpty())
        {
            base.DeletedProduct(touchData);
            return;
        }
        if (PotAt(spot).IsEmpty())
            return;
        // The liquid exists only as a flag and a picture, so a product is made of it first for
        // DestroyCurrentProduct to remove.
        MakeRestaurantProduct(At(spot), PotAt(spot).isOil ? oil : water, false, false, false, true);
        PotAt(spot).Restore();
        Food(spot)!.DestroyCurrentProduct(true);
    }

    // Rice with basil pork

    public void EggOrMeatSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        if (!Lay(touchData.annexParam, new Spot(File.TargetOf(touchData.annexParam)!, 0)))
            return;
        if (touchData.annexParam == egg)
            VoiceManager.PlayBBQ(true);
        else
            VoiceManager.PlayStirSound(true);
    }

    /// <summary>One fried egg fills the whole egg plate.</summary>
    public void PadKraPaoMachine_1_OnClick(DmTouchData touchData) => Send(Find(touchData));

    public void PadKraPaoMachine_2_OnClick(DmTouchData touchData) => Send(Find(touchData));
    public void PadKraPaoMachine_3_OnClick(DmTouchData touchData) => Send(Find(touchData));

    // What belongs on rice looks for it first.
    protected override bool Takes(Spot to, int food) =>
        to.Row == Pots ? NextPot == to && NoodlesIn(PotAt(to)) == food
        : to.Row != Plates || food == rice || HasRiceFor(to, food) || !Walk(Plates).Any(plate => HasRiceFor(plate, food));

    /// <summary>
    /// Takes uses this to steer toppings. With plate 0 empty and plate 1 holding rice, an egg is
    /// refused by plate 0 and goes to plate 1. Once plate 1 has its egg, no plate has rice for
    /// another, and plate 0 accepts one.
    /// </summary>
    bool HasRiceFor(Spot plate, int food) => Lying(plate) is var lying && lying.Contains(rice) && !lying.Contains(food);

    // Grass jelly

    public void ChaokuaiOnClick(DmTouchData touchData)
    {
        // The jelly is laid as part of the test, after IsDone. If no place took any, the method
        // leaves before Restart and the finished jelly keeps waiting.
        if (chaokuaiManager is not { } machine || !machine.IsDone() || Lay(jelly, Row("3.plates"), FillOf(touchData)) == 0)
            return;
        Answer(touchData);
        machine.Restart();
    }

    public bool ProductIsComplete(DmTouchData touchData) => true;

    // What the bot sees

    public override List<int> SeenIn(Spot spot)
    {
        // The container knows nothing of the liquid, so it is added here: a pot with oil alone
        // gives [1], with noodles in it [1, 15].
        if (spot.Row != Pots || PotAt(spot).IsEmpty())
            return base.SeenIn(spot);
        var liquid = PotAt(spot).isOil ? oil : water;
        return Food(spot)!.IsEmpty() ? [liquid] : [liquid, NoodlesIn(PotAt(spot))];
    }

    /// <summary>
    /// Liquid needs a pot without liquid and without noodles. For plates this is stricter than
    /// Takes: a topping never sees a plate without rice as free, even when no plate has rice.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) => spot.Row == Pots && food is oil or water
        ? PotAt(spot).IsEmpty() && Food(spot)!.IsEmpty()
        : base.LooksFree(spot, food) && (spot.Row != Plates || food == rice || HasRiceFor(spot, food));
}
