/*
 * Keeps the state of a board that goes from idle to waiting for the brush, to working, to done,
 * and back to idle by ResetState. WaitBrushOil and StartWork each accept only the state before
 * their own and return false otherwise. StartWork runs the timed brushing, which ends in WorkDone.
 * Each change goes through Show, so the tip and the butter match the state.
 */
namespace Tobrellan.Game;

/// <summary>A lobster is laid here and brushed, then it goes to a grill with what it was brushed with.</summary>
public class LobsterBoardCtrl : Component
{
    public enum ELobsterBoardState
    {
        ELBS_Idle = 1,
        ELBS_WaitBrushOil = 2,
        ELBS_Woring = 3,
        ELBS_Done = 4,
    }

    // From the scene
    public SceneObject? lobsterBoardTipTrans;   // asks for the brush
    public SceneObject? butter;   // seen once it is brushed
    public float maxBrushOilTime = 1.33f;   // seconds

    public ELobsterBoardState state = ELobsterBoardState.ELBS_Idle;
    public SceneObject? countdownTrans;
    public Image? loadBar;

    readonly TimedRun brushing = new() { IdleWhenDone = true };

    public float curBrushOilTime => brushing.Elapsed;

    public ELobsterBoardState GetState() => state;

    public override void OnFirstFrame()
    {
        countdownTrans = Child("CountDownNode/CountDown");
        loadBar = countdownTrans?.Child("Normal/Clock_Load_Img")?.Get<Image>();
        (brushing.Name, brushing.StepTime, brushing.Finished) = (Name, maxBrushOilTime, WorkDone);
        // Without a countdown in the scene the brushing is still timed, only with no dial to show
        // it.
        brushing.Dial = countdownTrans is null ? null : new Dial(countdownTrans, loadBar, Dial.Usual);
        ResetState();
    }

    public void ResetState() => Show(ELobsterBoardState.ELBS_Idle);

    public bool AddLobsterToBoard() => WaitBrushOil();

    /// <summary>
    /// Show runs only if the board is idle, so a second lobster changes nothing and gets false.
    /// </summary>
    public bool WaitBrushOil() => state == ELobsterBoardState.ELBS_Idle && Show(ELobsterBoardState.ELBS_WaitBrushOil);

    public bool AddOilToBoard() => StartWork();

    public bool StartWork()
    {
        if (state != ELobsterBoardState.ELBS_WaitBrushOil)
            return false;
        Run(StartBrushing());
        return Show(ELobsterBoardState.ELBS_Woring);
    }

    public IEnumerator<Wait> StartBrushing() => brushing.Go();

    public void WorkDone() => Show(ELobsterBoardState.ELBS_Done);

    /// <summary>
    /// Returns true so that callers can end in it: their false then means that the state was wrong.
    /// </summary>
    bool Show(ELobsterBoardState next)
    {
        state = next;
        lobsterBoardTipTrans.Live()?.Shown = next == ELobsterBoardState.ELBS_WaitBrushOil;
        butter.Live()?.Shown = next is ELobsterBoardState.ELBS_Woring or ELobsterBoardState.ELBS_Done;
        return true;
    }
}
