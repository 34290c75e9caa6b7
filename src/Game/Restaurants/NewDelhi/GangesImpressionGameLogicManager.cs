/*
 * Runs a kitchen where three dishes have a step of their own on top of the shared Send handling.
 * Stirring a thali pot is a timed run that refills the bowl stock with the same index. Bhel puri
 * needs a sheet of paper on a tray first, and paperAni and aniTagList together hold the state of
 * each tray until the wrapped food is really laid there. Cane juice puts a timed press run in
 * front of the inherited filling, unless the prop that cuts cooking time is in use. Ready creates
 * the runs and the sheet list, so it must come before any tap or bot query that uses them.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The terrace on the Ganges: a thali is put together from the bowls of three pots, bhel puri is wrapped in paper, and cane is pressed before juice flows.</summary>
public class GangesImpressionGameLogicManager : ListKitchen
{
    const int paneer = 7, peas = 8, bhelPuri = 9, paper = 11;
    const int pots = 1, press = 8;   // devices
    const int paneerFirst = 2888, paperFirst = 2889;   // hints
    const float rollTime = 1;   // seconds

    static readonly int[] thaliFoods = [2, 1, 3];   // in the order of their pots

    public MultiplePlateManager?[] thaliSlotMultiCtrl = new MultiplePlateManager?[3];   // null for a bowl that the player does not have
    public MachineMotion?[] thaliPotAniCtrl = new MachineMotion?[3];
    public SceneObject?[] thaliFlashPotlist = new SceneObject?[3];
    public SceneObject[] paperAni = [];   // shown while a sheet lies there
    /// <summary>
    /// Together with paperAni this gives three states: sheet hidden, sheet shown and true (waiting
    /// for filling), sheet shown and false (being wrapped).
    /// </summary>
    public bool[] aniTagList = [true, true, true];   // sheets that nothing is wrapped in yet

    readonly TimedRun[] stirring = new TimedRun[3];
    readonly TimedRun[] rolling = new TimedRun[3];   // one for each cup
    TimedRun firstRoll = null!;

    PlaceRow Bowls => Row("ThaliBowls");
    PlaceRow Pans => Row("2.pans");
    PlaceRow Trays => Row("3.plates");
    PlaceRow Cups => Row("4.cups");

    // Set-up

    // No pans before all that belongs on a thali is there.
    protected override int Count(PlaceRow row, int level) =>
        row != Pans || Array.TrueForAll(thaliFoods, food => CheckDeviceIngredientItemCanUse(false, food, out _)) ? base.Count(row, level) : 0;

    protected override void Ready()
    {
        for (var index = 0; index < thaliFoods.Length; index++)
        {
            PreparePot(index);
            // Declared inside the loop so that each callback keeps its own cup. The callback calls
            // the base Refill, because the override here could start another roll instead of
            // filling.
            var cup = new Spot(Cups, index);
            rolling[index] = NewRoll(() => base.Refill(cup));
        }
        firstRoll = NewRoll(base.DrinkMachineAutoWork);
        paperAni = [.. Places(Trays).Select(tray => tray.Child("Paper")!)];
    }

    void PreparePot(int index)
    {
        // Pots are counted from 1 and bowls from 0, so index 0 joins pot 1 to bowl 0. The run is
        // made even if the player lacks the bowl; ClickThaliPot checks for that before starting
        // it.
        var (pot, bowl) = (SpotAt("ThaliPots", index + 1), new Spot(Bowls, index));
        thaliSlotMultiCtrl[index] = Has(bowl) ? new(StockAt(bowl), At(bowl)) : null;
        (thaliPotAniCtrl[index], thaliFlashPotlist[index]) = (MotionOf(At(pot)), At(pot).Child("FlashPot"));
        var run = stirring[index] = NewRun(pots, () => FillBowls(index));
        run.Dial = ClockOf(At(pot), pot.Row.look, pots);
        run.Flashed = () => Flashes.Play(thaliFlashPotlist[index]);
    }

    TimedRun NewRoll(Action fill)
    {
        var run = NewRun(press, fill);
        run.StepTime = rollTime;
        return run;
    }

    // Each pot moves only with its own spoon.
    protected override void Started()
    {
        foreach (var (index, motion) in thaliPotAniCtrl.Index())
        {
            motion?.Runs.Clear();
            motion?.Runs.Add(stirring[index]);
        }
    }

    public override void OnFrame()
    {
        base.OnFrame();
        // Stopping a sheet's clip also holds back its end callback, so the wrapped food is not
        // laid on the tray while the level is not running.
        foreach (var sheet in paperAni)
            if (sheet.Shown)
                sheet.Get<ClipPlayer>()!.Speed = GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? 1 : 0;
    }

    // The thali

    public void ClickThaliPot(DmTouchData touchData)
    {
        // The parameter counts from 1: a tap with 3 uses index 2. A pot that is being stirred, has
        // no bowls or has full bowls ignores the tap.
        var pot = touchData.annexParam - 1;
        if (stirring[pot].Now != TimedRun.State.Idle || thaliSlotMultiCtrl[pot] is not { } bowls || bowls.IsFull())
            return;
        Answer(touchData);
        Run(stirring[pot].Go());
    }

    void FillBowls(int pot)
    {
        // Cannot be null here, since ClickThaliPot starts the run only for a pot that has bowls.
        var bowls = thaliSlotMultiCtrl[pot]!;
        bowls.AddProduct();
        PlayElasticAnimation(bowls.GetProductTrans());
        VoiceManager.PlayPutBreadSound(true);
    }

    public void ClickThaliSlot(DmTouchData touchData) => Send(Find(touchData));

    // Matar paneer

    public void ClickMatarPaneerPot(DmTouchData touchData) => Send(Find(touchData));

    protected override void Refused(Spot from, int food)
    {
        // An empty pan that still turns peas away is taken to lack its paneer, so the hint points
        // there. If all pans hold something, no hint is given.
        if (food == peas && Walk(Pans).Any(pan => Food(pan)!.IsEmpty()))
            Hint(paneerFirst, SlotFor(paneer), why: TriggerType.RemindToPutIngredient);
    }

    // Bhel puri

    public void ClickParchmentPaper(DmTouchData touchData)
    {
        Answer(touchData);
        // One tap lays paper on all trays that can take it, not just the first.
        foreach (var tray in Walk(Trays))
        {
            if (!TakesPaper(tray))
                continue;
            Sound("paper");
            paperAni[tray.Index].Shown = true;
            // Puts the sheet back to its idle clip, as its player may still be at the end of the
            // last wrapping.
            Play(tray, "idle", null);
            PlayElasticAnimation(paperAni[tray.Index]);
        }
    }

    bool TakesPaper(Spot tray) => !paperAni[tray.Index].Shown && Food(tray)!.IsEmpty();

    bool TakesFilling(Spot tray) => paperAni[tray.Index].Shown && aniTagList[tray.Index];

    /// <summary>Fills one sheet.</summary>
    public void ClickBhelPuri(DmTouchData touchData)
    {
        Answer(touchData);
        // Spot.None is passed as the fallback so that the IsNone test can tell when no tray
        // matched. The hint needs a tray free for paper and no sheet in sight; while the sheets
        // shown are all being wrapped, the tap just gets its answer.
        if (Walk(Trays).FirstOrDefault(TakesFilling, Spot.None) is { IsNone: false } tray)
            Wrap(tray);
        else if (!Array.Exists(paperAni, sheet => sheet.Shown) && Walk(Trays).Any(TakesPaper))
            Hint(paperFirst, SlotFor(paper), why: TriggerType.RemindToPutIngredient);
    }

    void Wrap(Spot tray)
    {
        Sound("puffs");
        // Marked before the clip starts, so a quick second tap goes to another sheet. The tray's
        // own food container stays empty until the callback, which hides the sheet, resets the
        // mark for the next one, and lays paper and then filling.
        aniTagList[tray.Index] = false;
        Play(tray, "work", () =>
        {
            paperAni[tray.Index].Shown = false;
            aniTagList[tray.Index] = true;
            Lay(paper, tray);
            Lay(bhelPuri, tray);
        });
    }

    void Play(Spot tray, string clip, Action? then)
    {
        var player = paperAni[tray.Index].Get<ClipPlayer>()!;
        player.Play(clip, 1, then);
        player.Advance(0);
    }

    // Sugar cane juice

    public override void DrinkMachineAutoWork()
    {
        if (PropManager.IsUseCutDownCookTime)
            base.DrinkMachineAutoWork();
        else
            Roll(firstRoll);
    }

    protected override void Refill(Spot cup)
    {
        // Pressing comes first only if no cup is being filled. If cup 0 is emptied while cup 1 is
        // filling, cup 0 is refilled directly; if none is filling, rolling[0] runs first and its
        // callback does the refill.
        if (cup.Row == Cups && !PropManager.IsUseCutDownCookTime && CheckDrinkCanRolling())
            Roll(rolling[cup.Index]);
        else
            base.Refill(cup);
    }

    void Roll(TimedRun run)
    {
        Sound("cane");
        Run(run.Go());
    }

    /// <summary>While a cup fills, there is juice enough for the next.</summary>
    public bool CheckDrinkCanRolling() => !Walk(Cups).Any(cup => Food(cup)!.Working);

    // What the bot sees

    public override List<int> SeenIn(Spot spot) =>
        spot.Row != Trays || !paperAni[spot.Index].Shown ? base.SeenIn(spot)
        : aniTagList[spot.Index] ? [paper]
        : [paper, bhelPuri];

    /// <summary>
    /// A tray with a sheet is ready while it waits for filling and stops being ready once wrapping
    /// begins. Without a sheet the base answers for the finished food.
    /// </summary>
    public override bool LooksReady(Spot spot) => spot.Row == Trays && paperAni[spot.Index].Shown ? aniTagList[spot.Index] : base.LooksReady(spot);

    /// <summary>
    /// Paper and filling are never both welcome on one tray: the first needs the sheet hidden, the
    /// second needs it shown.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) =>
        spot.Row != Trays ? base.LooksFree(spot, food)
        : food == paper ? TakesPaper(spot)
        : food == bhelPuri ? TakesFilling(spot)
        : base.LooksFree(spot, food);
}
