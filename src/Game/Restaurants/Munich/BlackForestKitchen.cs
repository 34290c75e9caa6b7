/*
 * Runs three dishes from raw to plate. Meat is struck on the hammer table, dusted in a flour basin
 * and moved to a pan; potatoes wait in bowls until broth joins them; roulades go from the rolling
 * table through a pot to a plate. Ready and Started give the hammer and rolling tables their
 * callbacks, so finished pieces move on by themselves, while taps drive the other steps. A gherkin
 * inside a roulade is remembered beside its pot, in RoladenPotCtrls, which shares its indexes with
 * the pot row.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The Black Forest tavern and its heirs: meat is struck flat, floured and fried, hot broth is poured over potatoes in their bowls,
/// and roulades are rolled around a gherkin.
/// </summary>
public abstract partial class BlackForestKitchen : EarlyKitchen
{
    const int schnitzel = 1, potatoes = 2, broth = 4, roulade = 8, gherkin = 9;
    const int brothFirst = 2806;   // a hint
    const int mallet = 1;   // a device

    public SceneObject[] PotatoBowls = [];
    public SceneObject[] FlourBasins = [];
    public DmProductContainer? ChickenSoupPot;
    public FlourStation FlourBasinsCtrl = null!;
    public RollingTable RouladenTableCtrl = null!;
    public HammerTable MeatTableCtrl = null!;
    public RouladePot[] RoladenPotCtrls = [];

    /// <summary>
    /// One field is enough because the station takes one piece at a time. It is None while nothing
    /// is being floured.
    /// </summary>
    Spot flouring = Spot.None;   // the basin that the station works for

    PlaceRow Basins => Row(nameof(FlourBasins));
    PlaceRow Bowls => Row(nameof(PotatoBowls));
    PlaceRow Table => Row(nameof(RouladenTableCtrl));
    PlaceRow Pans => Row("1.pans");
    PlaceRow Plates => Row("1.plates");
    PlaceRow Pots => Row("3.pans");
    PlaceRow RouladePlates => Row("3.plates");

    protected override void Ready()
    {
        // The hammer table is the object at the schnitzel's own slot, so the scene must give
        // schnitzel a slot with a HammerTable on it.
        MeatTableCtrl = Places(File.SlotOf(Food(schnitzel))!.Value.Row)[File.SlotOf(Food(schnitzel))!.Value.Index].Get<HammerTable>()!;
        MeatTableCtrl.SetUp(Portions(mallet, Level(mallet)), AddMeatToFlourBasins);
        RoladenPotCtrls = [.. Places(Pots).Select(pot => pot.Get<RouladePot>()!)];
    }

    protected override void Started() => RouladenTableCtrl.Init(AddRoladenToPot);

    public void StartAutoMaking() => WaterPotOnClick();

    // Schnitzel

    public void StartHammer() => MeatTableCtrl.StartHammer();

    /// <summary>Meat that finds no basin is lost.</summary>
    public void AddMeatToFlourBasins()
    {
        var basin = Walk(Basins).FirstOrDefault(basin => Food(basin)!.IsEmpty(), Spot.None);
        // The basin is noted only after the station has accepted the piece. A busy station answers
        // false, and the basin of the piece in work stays as it was.
        if (!basin.IsNone && FlourBasinsCtrl.AddSlotToTarget(Floured))
            flouring = basin;
    }

    void Floured()
    {
        var basin = flouring;
        flouring = Spot.None;
        if (Lay(Food(schnitzel), basin))
            Food(basin)!.IngredientGroup?.NewIngredint?.Get<DmProduct>()?.BeWaitingCookShowFreshImg(Food(schnitzel));
    }

    /// <summary>The first floured piece goes into the first free pan.</summary>
    public void AddMeatToPot()
    {
        var basin = Walk(Basins).FirstOrDefault(basin => !Food(basin)!.IsEmpty(), Spot.None);
        // Laying comes before emptying: when no pan takes the meat, Lay gives 0 and the floured
        // piece stays in its basin.
        if (basin.IsNone || Lay(Food(schnitzel), Pans) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        Food(basin)!.DestroyCurrentProduct(false);
    }

    // Potato salad

    public void FillPotatoBowls()
    {
        foreach (var bowl in Walk(Bowls).Where(bowl => Food(bowl)!.IsEmpty()))
            MakeRestaurantProduct(At(bowl), Food(potatoes), true, false, false, true);
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(SlotFor(Food(potatoes)));
    }

    /// <summary>Potatoes leave their bowl together with the broth.</summary>
    public void TapPotatoBowl(DmTouchData touchData)
    {
        var bowl = Find(touchData);
        if (Food(bowl)!.IsEmpty())
            return;
        // One thing in the bowl means potatoes without broth, so nothing leaves and the hint
        // points at the soup pot.
        if (Lying(bowl).Count == 1)
        {
            Hint(brothFirst, ChickenSoupPot?.Object);
            return;
        }
        // The broth goes first and its result decides: if no plate takes it, the bowl keeps both
        // parts.
        if (Lay(Food(broth), Plates) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        Lay(Food(potatoes), Plates);
        Food(bowl)!.DestroyCurrentProduct(false);
    }

    // Roulades

    public void OnCukeClick()
    {
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(SlotFor(Food(gherkin)));
        // The table refuses a second gherkin, and refuses one while it is rolling; only an
        // accepted gherkin makes it bounce.
        if (RouladenTableCtrl.OnCukeClick())
            PlayElasticAnimation(RouladenTableCtrl.Object);
    }

    public void OnTableClick() => RouladenTableCtrl.OnTableClick();

    /// <summary>A roulade that finds no pot is lost.</summary>
    public void AddRoladenToPot(bool isHaveCuke)
    {
        var pot = Walk(Pots).FirstOrDefault(pot => Food(pot)!.IsEmpty(), Spot.None);
        if (pot.IsNone)
            return;
        // Written for both answers, so a plain roulade also overwrites whatever the pot remembered
        // before.
        RoladenPotCtrls[pot.Index].isHaveCuke = isHaveCuke;
        Lay(Food(roulade), pot);
    }

    public void RoladenDeviceContainerToContainer(DmTouchData touchData)
    {
        var pot = Find(touchData);
        // Needs a pot whose roulade can be taken and a wholly empty plate, since roulade and
        // gherkin must land on the same one.
        if (Food(pot)?.CouldTakeSlot() != true || Walk(RouladePlates).FirstOrDefault(plate => Food(plate)!.IsEmpty(), Spot.None) is not { IsNone: false } plate)
            return;
        VoiceManager.PlayPutBreadSound(true);
        Lay(Food(roulade), plate);
        // The gherkin becomes a second item on the plate: a filled roulade is served as 8 and 9, a
        // plain one as 8 alone. The flag has to be read before it is cleared below.
        if (RoladenPotCtrls[pot.Index].isHaveCuke)
            Lay(Food(gherkin), plate);
        Food(pot)!.DestroyCurrentProduct(false);
        RoladenPotCtrls[pot.Index].isHaveCuke = false;
    }

    /// <summary>
    /// Clears the gherkin flag together with the pot, so that it doesn't outlive its roulade.
    /// </summary>
    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Pots)
            RoladenPotCtrls[from.Index].isHaveCuke = false;
    }
}
