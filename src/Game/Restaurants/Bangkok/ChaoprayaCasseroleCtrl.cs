/*
 * Lets a crab wait on a pot's rim, then run away unless it is caught in time. CheckRun decides
 * whether it is a lively one and starts Sit on one of two crab players, which fills the bar, plays
 * the escape and hides the crab. StopRun catches it. The shared turn number ties each routine to
 * its crab: a new crab or a catch raises it, and an older routine that is still waiting sees this
 * and leaves. The ladle animation is separate from all this.
 */
namespace Tobrellan.Game;

/// <summary>A crab pot. A lively crab sits on its rim for a moment, and is gone unless the pot is tapped.</summary>
public class ChaoprayaCasseroleCtrl : Component
{
    const float idleAnimTime = 2, runAnimTime = 1, scoopAnimTime = 0.667f;   // seconds
    /// <summary>
    /// A roll of 49 leaves the crab sitting for good, a roll of 50 makes it lively.
    /// </summary>
    const int staysPutBelow = 50;   // percent
    const int firstLesson = 2405, lastLesson = 2407;   // steps that show how to catch one
    const int waitingStep = 2406;
    const int curry = 2, chilli = 3;

    // From the scene
    public ClipPlayer? runAni_1_Obj;
    public ClipPlayer? runAni_2_Obj;
    public ClipPlayer? scoopAniObj;
    public SceneObject runCountDownObj = null!;
    public Image loadBar = null!;

    /// <summary>A crab sits here and may run away.</summary>
    public bool isRuning;

    /// <summary>
    /// Set only while a crab can still be caught, so StopRun does not hide one that is already
    /// running off.
    /// </summary>
    ClipPlayer? waiting;
    float normalScale;
    int turn;   // a routine of an earlier crab ends by itself

    public static bool IsTutorialOpening() => BeginnerGuideManager.IsTutorialOpening && BeginnerGuideManager.Instance.CurrentID is >= firstLesson and <= lastLesson;

    /// <summary>
    /// Taken before the pulse first changes the scale, so that RestCountNode has a true size to
    /// return to.
    /// </summary>
    public override void OnCreate() => normalScale = runCountDownObj.LocalScale.X;

    /// <summary>Whether this crab has to be caught.</summary>
    public bool CheckRun()
    {
        if (runAni_1_Obj is null || runAni_2_Obj is null)
        {
            Log.Error($"ChaoprayaCasseroleCtrl CheckRun runAni_1_Obj = {runAni_1_Obj}, runAni_2_Obj = {runAni_2_Obj}");
            return false;
        }
        // During the lesson the crab is lively without a roll, so there is one to catch.
        isRuning = IsTutorialOpening() || Rand.Int(0, 100) >= staysPutBelow;
        // If the first crab is still on screen, the second player is used, so the escape in
        // progress is not cut short.
        if (isRuning)
            Run(runAni_1_Obj.Object.Shown ? Run_2() : Run_1());
        return isRuning;
    }

    // The newer crab sits in front of the one that is still running.
    public IEnumerator<Wait> Run_1() => Sit(runAni_1_Obj!, runAni_2_Obj!);
    public IEnumerator<Wait> Run_2() => Sit(runAni_2_Obj!, runAni_1_Obj!);

    IEnumerator<Wait> Sit(ClipPlayer crab, ClipPlayer other)
    {
        var mine = ++turn;
        waiting = crab;
        (crab.Object.LocalPosition, other.Object.LocalPosition) = (crab.Object.LocalPosition with { Z = -3 }, other.Object.LocalPosition with { Z = -2 });
        crab.Object.Shown = true;
        crab.Play("idle");
        RestCountNode(true);
        ShakeCountNode();

        // The bar is updated after each pass: 1 second waited fills it to 0.5. A routine that has
        // been replaced leaves before that step and so cannot overwrite the newer crab's bar.
        for (var waited = 0f; waited < idleAnimTime; loadBar.Fill = waited / idleAnimTime)
        {
            yield return Wait.Frame;
            if (mine != turn)
                yield break;
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                waited += Clock.Delta;
            // Holds the wait at the lesson's mark, given in tenths of a second: a parameter of 15
            // stops it at 1.5, with the bar at 0.75, and the crab stays until it is caught or the
            // lesson closes.
            if (IsTutorialOpening())
                waited = Math.Min(waited, ConfigureTable.CDManager.Data<ConfigureTable.TutorialInfoTable>().GetFinishParameter(waitingStep) / 10f);
        }
        (isRuning, waiting) = (false, null);
        RestCountNode(false);
        crab.Play("run", 1);

        // The turn is no longer checked here, so the escape plays to its end even when a new crab
        // sits down meanwhile.
        for (var gone = 0f; gone < runAnimTime;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                gone += Clock.Delta;
        }
        crab.Object.Shown = false;
    }

    /// <summary>The crab is caught.</summary>
    public void StopRun()
    {
        // Makes the waiting Sit routine end at its next frame, before it can play the escape of a
        // crab already caught.
        turn++;
        waiting?.Object.Shown = false;
        (isRuning, waiting) = (false, null);
        RestCountNode(false);
    }

    public void RestCountNode(bool state)
    {
        // Killed first, since a pulse still running would override the restored scale.
        Tweens.Kill(runCountDownObj);
        runCountDownObj.LocalScale = new(normalScale);
        runCountDownObj.Shown = state;
        loadBar.Fill = 0;
    }

    public void ShakeCountNode() => runCountDownObj.ScaleTo(normalScale * 1.15f, 0.25).Loops(backAndForth: true);

    /// <summary>A ladle pours the sauce.</summary>
    public void PlayScoopAnim(int slotId)
    {
        // Any other slot, or a pot without a ladle, is ignored before the sound plays.
        if (slotId is not (curry or chilli) || scoopAniObj is not { } scoop)
            return;
        VoiceManager.PlayShala(true);
        scoop.Object.Shown = true;
        scoop.Play(slotId == curry ? "lali" : "latang", 1);
        Run(Scoop(scoop));
    }

    static IEnumerator<Wait> Scoop(ClipPlayer scoop)
    {
        // Time stands still while the level is not running, so the ladle stays visible through a
        // pause.
        for (var poured = 0f; poured < scoopAnimTime;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                poured += Clock.Delta;
        }
        scoop.Object.Shown = false;
    }
}
