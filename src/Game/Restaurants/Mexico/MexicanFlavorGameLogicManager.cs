/*
 * Fills the meat board by one timed cut, and pours a topping over a bowl that is laid only when
 * the bowl's clip ends. Until then IsPouredOver makes Takes and MayThrow refuse that bowl. Ready
 * comes before the taps, since it creates the run and the two arrays that share their index with
 * the Bowls row. Laid and Emptied keep smoke and clip in step with what the bowl holds.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The taqueria: one cut off the spit fills the board with meat, one load of stew or biscuits fills every free plate, and what goes on a
/// stew is poured.
/// </summary>
public class MexicanFlavorGameLogicManager : ListKitchen
{
    const int meat = 2, crema = 7;

    public SceneObject meatAni = null!;
    public DishClip[] soupAni = [];   // over each bowl
    public Particles[] productSmokePs = [];

    TimedRun cutting = null!;

    PlaceRow Spit => Row(nameof(meatAni));
    PlaceRow Bowls => Row("2.plates");
    Spot Board => new(Row("multiplePlate"), 0);

    protected override void Ready()
    {
        soupAni = [.. Places(Bowls).Select(bowl => bowl.Child("Pouring")!.Get<DishClip>()!)];
        productSmokePs = [.. Places(Bowls).Select(bowl => bowl.GetBelow<Particles>(hidden: true)!)];
        cutting = NewRun(Spit.device, FillBoard);
        cutting.Dial = ClockOf(meatAni, Spit.look, Spit.device);
        cutting.Flashed = () => Flashes.Play(meatAni.Child("FlashPot"));
        // A level without a meat slot gets no motion. The state is read whenever the motion asks,
        // so it follows the run by itself.
        if (SlotFor(meat) is { } spit)
            MotionOf(spit)?.Tells = () => cutting.Now == TimedRun.State.Working ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
    }

    public override bool CheckIsNotNeedElastic(int ingredientGourp, int slotId) => ingredientGourp == 1 || slotId == crema;

    // Meat

    public void ClickMeatSlot(DmTouchData touchData)
    {
        Answer(touchData);
        if (!StockAt(Board).IsFull)
            Run(waitCut());
    }

    public IEnumerator<Wait> waitCut() => cutting.Go();

    /// <summary>
    /// Called by the run when the cut is through; ClickMeatSlot starts one only while the board has
    /// room.
    /// </summary>
    void FillBoard()
    {
        StockAt(Board).Fill();
        PlayElasticAnimation(At(Board));
        VoiceManager.PlayPutBreadSound(true);
    }

    public void ClickMeatPalt(DmTouchData touchData) => Send(Find(touchData));

    // Stew and biscuits

    public void ClickPumpkinStew(DmTouchData touchData) => Send(Find(touchData));

    public void ClickBiscuitOven(DmTouchData touchData) => Send(Find(touchData));

    public void ClickSoupSlot(DmTouchData touchData)
    {
        Answer(touchData);
        var topping = touchData.annexParam;
        // The bowl is chosen before the clip starts, and the topping goes to that same bowl at its
        // end. DishClip hides itself before it calls back, so IsBusy is false again by then and
        // Takes does not refuse the topping.
        if (Landing(Bowls, topping) is { IsNone: false } bowl)
            soupAni[bowl.Index].Play(topping == crema ? "Awork" : "Bwork", () => Lay(topping, bowl));
    }

    /// <summary>
    /// The row is compared first, because the index fits soupAni only for a bowl.
    /// </summary>
    bool IsPouredOver(Spot spot) => spot.Row == Bowls && soupAni[spot.Index].IsBusy;

    protected override bool Takes(Spot to, int food) => !IsPouredOver(to);

    protected override bool MayThrow(Spot from) => !IsPouredOver(from);

    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Bowls)
            productSmokePs[to.Index].Play();
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row != Bowls)
            return;
        soupAni[from.Index].Stop();
        productSmokePs[from.Index].Stop();
    }

    // What the bot sees

    public override bool LooksFree(Spot spot, int food) => (spot != Board || cutting.Now == TimedRun.State.Idle) && base.LooksFree(spot, food);
}
