/*
 * Lays meat on the grills and records it by grill, keeps a noodle tray stocked, and gives hints
 * when a food is refused. The noodles go round in a loop: Started calls MakeRefrigeratorProduct,
 * whose cooling run ends in FillTray, and when the tray is emptied, Emptied starts the next run.
 * Ready builds that run, so it has to come before Started.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The charcoal house: each grill remembers its meat, a refrigerator makes noodles whenever their tray is empty, and one load of chicken fills every basket.</summary>
public class KoreanBarbecueGameLogicManager : ListKitchen
{
    const int broth = 7, tea = 12, plums = 13;
    const int brothFirst = 4141, wantsPlums = 4142;   // hints
    const int teaWithPlums = 6145111;   // dish

    public SceneObject Refrigerator = null!;
    public SceneObject? FlashPot;
    public int[] bakingTrayStatus = new int[3];   // the meat on each grill; 0 for none

    TimedRun cooling = null!;

    PlaceRow Grills => Row("1.pans");
    PlaceRow Bowls => Row("2.plates");
    Spot Tray => new(Row("NoodleTray"), 0);

    protected override void Ready()
    {
        DeviceList = Places(Grills);
        FlashPot = Refrigerator.Child("FlashPot");
        cooling = NewRun(Row(nameof(Refrigerator)).device, FillTray);
        cooling.Dial = ClockOf(Refrigerator, Row(nameof(Refrigerator)).look, Row(nameof(Refrigerator)).device);
        cooling.Flashed = () => Flashes.Play(FlashPot);
    }

    protected override void Started() => MakeRefrigeratorProduct();

    // Barbecue

    public void ClickBarbecueSlot(DmTouchData touchData)
    {
        Answer(touchData);
        Lay(touchData.annexParam, Grills);
    }

    public void ClickBakingTray(DmTouchData touchData) => Send(Find(touchData));

    protected override void Laid(Spot to, int food)
    {
        // Written here rather than in ClickBarbecueSlot, because only the laying tells which grill
        // took the meat.
        if (to.Row == Grills)
            bakingTrayStatus[to.Index] = food;
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // 0 marks the grill as bare again, however the dish left it; how is not looked at.
        if (from.Row == Grills)
            bakingTrayStatus[from.Index] = 0;
        else if (from == Tray)
            MakeRefrigeratorProduct();
    }

    // Noodles

    public void MakeRefrigeratorProduct()
    {
        if (Has(Tray))
            Run(waitRefrigeratorProduct());
    }

    public IEnumerator<Wait> waitRefrigeratorProduct() => cooling.Go();

    void FillTray()
    {
        StockAt(Tray).Fill();
        PlayElasticAnimation(At(Tray));
        VoiceManager.PlayPutBreadSound(true);
    }

    public void ClickNoodleSlot(DmTouchData touchData)
    {
        Answer(touchData);
        Send(Find(touchData));
    }

    // Chicken

    public void ClickFryer(DmTouchData touchData) => Send(Find(touchData));

    protected override void Refused(Spot from, int food)
    {
        // Noodles refused while a bowl is still empty mean that broth has to go in first; with no
        // empty bowl they give no hint. A refused tea leads to the plums only when a guest is
        // found for dish 6145111.
        if (from == Tray && Walk(Bowls).Any(bowl => Food(bowl)!.IsEmpty()))
            Hint(brothFirst, SlotFor(broth), why: TriggerType.RemindToPutIngredient);
        else if (from.Row.fills == tea && CusManager.GetDemandCustomerBySatisfaction(teaWithPlums, DemandType.Normal) is not null)
            Hint(wantsPlums, SlotFor(plums));
    }
}
