/*
 * Runs a grill kitchen with three chains of work that meet only in the shared taps and hooks.
 * Lobster goes through the states of LobsterBoard and then to a free grill together with its
 * butter. Potato cream waits on its own board until a tart takes it. Ice laid in a cup starts
 * PourBlueHawaii, which gathers the cups that hold only ice and passes them to the drink machine.
 * Laid and Refused are where lessons and hints are tied to what was laid or turned away.
 */
using Tobrellan.Game.DmTouch;
using static Tobrellan.Game.LobsterBoardCtrl.ELobsterBoardState;

namespace Tobrellan.Game;

/// <summary>The beach grill of Honolulu: lobster is brushed before it is grilled, potatoes are mashed by the portion, and drinks are poured over ice.</summary>
public class HonoluluGameLogicManager : EarlyKitchen
{
    const int lobster = 1, butter = 5, shell = 7, potatoCream = 8, ice = 12, blueDrink = 13;
    const int shellFirst = 2507, iceFirst = 2508;   // hints
    const int shellStep = 2361, iceStep = 2360;   // of lessons

    public LobsterBoardCtrl LobsterBoard = null!;
    public PurplePotatoBoardCtrl purplePotatoBoardCtrl = null!;

    /// <summary>The cups of the last pour; null for one that got nothing.</summary>
    public List<SceneObject?> haveIceCupList = [];

    PlaceRow Grills => Row("1.pans");
    PlaceRow Tarts => Row("3.plates");
    PlaceRow Cups => Row("4.cups");

    public ProductInTurnMachineManager DrinkManager => drinkManager!;

    protected override void Ready() => MotionOf(LobsterBoard.Object)!.Tells = StageOfBoard;

    protected override void Laid(Spot to, int food)
    {
        if (food == shell)
            BeginnerGuideManager.Instance.FinshedOptTutorial(shellStep, true, false);
        else if (food == ice)
            PourOver(to);
    }

    protected override void Refused(Spot from, int food)
    {
        // Hints only when no plate at all holds a shell. Cream (8) refused by bare plates brings
        // the hint, but one shell (7) on any plate keeps it quiet, as the refusal then has another
        // cause.
        if (from.Row.Line == Tarts.Line && food is not (0 or shell) && !Walk(Tarts).Any(plate => Lying(plate).Contains(shell)))
            Hint(shellFirst, SlotFor(shell));
    }

    // Lobster

    MachineMotion.Stage StageOfBoard() => LobsterBoard.state switch
    {
        ELBS_Idle => MachineMotion.Stage.Idle,
        ELBS_Woring => MachineMotion.Stage.Working,
        _ => MachineMotion.Stage.Done,
    };

    public bool MakeLobsterAndOilToBoard(DmTouchData touchData)
    {
        // The tap is answered before the board is asked, so it is acknowledged even when the
        // result is false.
        Answer(touchData);
        return touchData.annexParam switch
        {
            lobster => LobsterBoard.WaitBrushOil(),
            butter => Brush(),
            _ => false,
        };
    }

    bool Brush()
    {
        // StartWork refuses unless a lobster is waiting for the brush, so butter tapped over an
        // empty or busy board makes no sound and returns false.
        if (!LobsterBoard.StartWork())
            return false;
        Sound("brush");
        return true;
    }

    public void LobsterBoardOnClick()
    {
        // A tap on the board can stand in for the butter tap. Idle and working boards have no case
        // here and ignore it.
        switch (LobsterBoard.state)
        {
            case ELBS_WaitBrushOil:
                VoiceManager.PlayPutBreadSound(true);
                Brush();
                break;
            case ELBS_Done:
                VoiceManager.PlayPutBreadSound(true);
                LobsterBoardToPot();
                break;
        }
    }

    /// <summary>
    /// Does not look at the board's state itself, so call it only when brushing is done, as
    /// LobsterBoardOnClick does.
    /// </summary>
    public bool LobsterBoardToPot()
    {
        // A grill must be both empty and at rest. If there is none, the method leaves before
        // anything changes, and the lobster stays on the board for another tap.
        var free = Walk(Grills).FirstOrDefault(grill => Food(grill) is { Working: false } place && place.IsEmpty(), Spot.None);
        if (free.IsNone)
            return false;
        foreach (var food in (int[])[lobster, butter])
            MakeRestaurantProduct(At(free), food, true, PropManager.IsUseCutDownCookTime, false, true);
        PlayElasticAnimation(Food(free)!.GetIngredientGroup());
        if (!PropManager.IsUseCutDownCookTime)
            VoiceManager.PlayBBQ(true);
        // Comes last, since an idle board takes the next lobster; the brushed one has to be on the
        // grill by then.
        LobsterBoard.ResetState();
        return true;
    }

    public bool LobsterDeviceContainerToContainer(DmTouchData touchData) => Send(Find(touchData));

    // Purple potatoes

    public void PurplePotatoOnClick(DmTouchData touchData)
    {
        if (purplePotatoBoardCtrl.IsIdle())
        {
            Answer(touchData);
            purplePotatoBoardCtrl.StartWorking();
        }
        else if (purplePotatoBoardCtrl.IsDone())
        {
            LayPotatoCream(Find(touchData));
        }
    }

    void LayPotatoCream(Spot board)
    {
        VoiceManager.PlayPutBreadSound(true);
        // Lay tells how many portions found a place. At 0 the cream is kept on the board, and
        // Refused may point to the missing shell.
        if (Lay(potatoCream, Tarts) > 0)
            purplePotatoBoardCtrl.ResetState(false);
        else
            Refused(board, potatoCream);
    }

    // The blue drink

    protected override bool FillsAtStart(PlaceRow cups) => false;

    void PourOver(Spot cup)
    {
        BeginnerGuideManager.Instance.FinshedOptTutorial(iceStep, true, false);
        // When ice lands in several cups at once, Laid runs for each of them. Only the cup with no
        // lower-numbered one still waiting starts a pour: with ice in 0, 1 and 2, cup 0 starts it
        // and the others join in.
        if (!Walk(Cups).Any(other => other.Index < cup.Index && WantsDrink(other)))
            Run(PourBlueHawaii());
    }

    /// <summary>
    /// Matches a cup that holds ice and nothing else; an empty cup or one with 12 and 13 does not.
    /// </summary>
    bool WantsDrink(Spot cup) => Lying(cup) is [ice];

    /// <summary>Fills every glass that has only ice so far, once the ice lies in all of them and the last pour is over.</summary>
    public IEnumerator<Wait> PourBlueHawaii()
    {
        // The wait comes before the test, so at least one frame passes even when the machine is at
        // rest. That leaves time for ice to reach the other cups of the same laying.
        do
            yield return Wait.Frame;
        while (DrinkManager.isWorking);
        // Building the list also makes the drinks, as PourInto does both. Each cup keeps its
        // position: with ice only in the second of three, the list is null, cup, null.
        haveIceCupList = [.. Walk(Cups).Select(PourInto)];
        if (haveIceCupList.Exists(cup => cup is not null))
            DrinkManager.PlayPourWaterInTurnAni(haveIceCupList);
    }

    SceneObject? PourInto(Spot cup) =>
        WantsDrink(cup) && MakeRestaurantProduct(At(cup), blueDrink, true, PropManager.IsUseCutDownCookTime, true, false) ? At(cup) : null;

    /// <summary>
    /// Only a cup that is still working counts as incomplete; a place in another row, or one
    /// without a container, passes.
    /// </summary>
    public bool ProductIsComplete(DmTouchData touchData) => Find(touchData) is var cup && (cup.Row != Cups || Food(cup)?.Working != true);

    public override void PassDrink2Customer(DmTouchData touchData)
    {
        // The hint does not hold the drink back: the base call follows either way.
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(iceStep))
            Hint(iceFirst, SlotFor(ice));
        base.PassDrink2Customer(touchData);
    }

    // What can be seen

    public override List<int> SeenIn(Spot spot) => spot.Row.name != nameof(LobsterBoard) ? base.SeenIn(spot) : LobsterBoard.state switch
    {
        ELBS_Idle => [],
        ELBS_WaitBrushOil => [lobster],
        _ => [lobster, butter],
    };

    public override bool LooksReady(Spot spot) => spot.Row.name == nameof(LobsterBoard) ? LobsterBoard.state == ELBS_Done : base.LooksReady(spot);

    /// <summary>
    /// The board takes foods in a fixed order: lobster (1) only while idle, and butter (5) only
    /// once a lobster waits for the brush.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) =>
        spot.Row.name == nameof(LobsterBoard) ? LobsterBoard.state == (food == lobster ? ELBS_Idle : ELBS_WaitBrushOil) : base.LooksFree(spot, food);
}
