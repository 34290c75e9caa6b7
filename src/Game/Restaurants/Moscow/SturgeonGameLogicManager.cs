/*
 * Runs the fish, the aspic and the dumplings by moving food between rows when something is tapped.
 * Aspic passes from the mould in freezerManager to the refrigerator and then to a plate. For
 * dumplings, one tap starts the machine's own clock and a second one here that drops the dough
 * into the pot. HavePelmeni keeps the machine taken from that tap until Emptied reports that the
 * batch has left. The bot's questions are answered from the same machine states.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The sterlet house: fish from the pan, meat that sets in broth in the refrigerator, dumplings from a machine, and soup that fills its bowls by itself.</summary>
public class SturgeonGameLogicManager : SlotKitchen
{
    const int meat = 5, broth = 6, dumplings = 7;
    /// <summary>
    /// Keep this below the machine's 2 seconds of cutting: the dumplings then lie in the pot about
    /// 0.2 seconds before the boiling starts. SetDoneAni completes only a pot that is already
    /// working.
    /// </summary>
    const float doughToPot = 1.8f;   // seconds

    public FreezerMakeMachineManager freezerManager = null!;
    public PelmeniMachineManager pelmeniMachineManager = null!;
    public SturgeonSoupManager? soupManager;

    PlaceRow Station => Row(nameof(freezerManager));
    PlaceRow Freezer => Row("2.pans");
    PlaceRow Machine => Row("4.pans");

    protected override void Ready()
    {
        pelmeniMachineManager = Places(Machine)[0].Get<PelmeniMachineManager>()!;
        var boiling = NewRun(Machine.device, static () => { });
        boiling.BurnTime = BurnSeconds(Machine.device);
        pelmeniMachineManager.SetUp(boiling, ClockOf(Places(Machine)[0], Machine.look, Machine.device));
    }

    public void SturgeonMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Meat in aspic

    /// <summary>Meat comes into the mould, then broth. A tap on the mould puts it in the refrigerator.</summary>
    public void FreezerSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        if (touchData.annexParam == meat)
            freezerManager.AddMeatToMachine();
        else if (touchData.annexParam == broth)
            freezerManager.AddBrothToMachine();
        else if (IsMouldFull && Lay(broth, Freezer) > 0)
            freezerManager.ResetMachineState();
    }

    bool IsMouldFull => freezerManager.CanAddToFreezer() && !freezerManager.IsPlaySoupAnim();

    public void FreezerMachineOnClick(DmTouchData touchData)
    {
        var freezer = Find(touchData);
        // One food in the refrigerator becomes two on the plate. If no plate takes them, the aspic
        // stays where it is.
        if (Food(freezer)!.CouldTakeSlot() && Lay([meat, broth], Row("2.plates"), Fill.All) > 0)
            Food(freezer)!.DestroyCurrentProduct(false);
    }

    // Dumplings

    public void PelmeniSlotOnClick(DmTouchData touchData)
    {
        // HavePelmeni is set by StartWork at once, so a second tap cannot send more dough while
        // the first is still on its way.
        if (pelmeniMachineManager.HavePelmeni || !pelmeniMachineManager.Object.Shown)
            return;
        VoiceManager.PlayPelmeniWorkSound(true);
        PlayElasticAnimation(SlotFor(dumplings));
        pelmeniMachineManager.StartWork();
        Run(InvokeAddProduct(touchData));
    }

    /// <summary>The dough has to pass the cutters before it falls into the pot.</summary>
    public IEnumerator<Wait> InvokeAddProduct(DmTouchData touchData)
    {
        // Time is counted frame by frame, so that it stands still whenever the level is not
        // running, just as in the machine's cutting.
        for (var left = doughToPot; left > 0;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                left -= Clock.Delta;
        }
        Note(pelmeniMachineManager.Object);
        Lay(touchData.annexParam, Machine);
    }

    public void PelmeniMachineOnClick(DmTouchData touchData)
    {
        if (pelmeniMachineManager.IsDone)
            Send(Find(touchData));
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // This frees the machine however the batch left. Without it HavePelmeni would stay set and
        // further dough would be refused.
        if (from.Row == Machine)
            pelmeniMachineManager.GetPelmeni();
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot)
    {
        if (spot.Row == Station)
            return freezerManager.mState switch
            {
                FreezerMakeMachineManager.EFreezerState.EFS_None => [],
                FreezerMakeMachineManager.EFreezerState.EFS_HaveMeat => [meat],
                _ => [meat, broth],
            };
        // Dumplings are reported from the first tap on, even before they have dropped into the
        // pot.
        if (spot.Row == Machine)
            return pelmeniMachineManager.HavePelmeni ? [dumplings] : [];
        var seen = base.SeenIn(spot);
        return spot.Row == Freezer && seen.Count > 0 ? [meat, broth] : seen;
    }

    public override bool LooksReady(Spot spot) =>
        spot.Row == Station ? IsMouldFull : base.LooksReady(spot) && (spot.Row != Machine || pelmeniMachineManager.IsDone);

    public override bool LooksFree(Spot spot, int food) =>
        spot.Row == Station ? SeenIn(spot).Count == (food == meat ? 0 : 1)
        : spot.Row == Machine ? !pelmeniMachineManager.HavePelmeni
        : base.LooksFree(spot, food);
}
