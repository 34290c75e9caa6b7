/*
 * Cooks one egg through timed stages and shows how far it is. EggBeginWork resets the pot and
 * shows the egg, then OnFrame fills the green image and steps eggMakeState from None up to Egg_C,
 * where it stays until the egg is taken or thrown away. EggInPot.Shown is the only record that an
 * egg is there, so hiding that object also stops the clock.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>An egg in the hot spring. It is soft, then medium, then hard, as its bubble shows, and never burns.</summary>
public class SpringEggPotPopCtrl : MovingPart
{
    public enum EggMakeState { None, Egg_A, Egg_B, Egg_C }

    const float EggImgDoScaleTime = 0.1f;
    const float laterStage = 1.9f, laterStages = 4;   // seconds
    const int beforeFirstEgg = 6;   // among the foods

    // From the scene
    public int DeviceID;
    public Sprite[] EggSprites = [];   // by state
    public SceneObject EggInPot = null!;
    public SceneObject BubTrans = null!;
    public SceneSprite EggIconImg = null!;
    public Image BaseGreenImg = null!;
    public SceneObject? QuickCookFlashPotDb;

    public EggMakeState eggMakeState;
    public float TotalWorkTime;
    public float[] PerPartWorkTimeArr = [];

    float elapsed;   // of this stage

    public override void OnFirstFrame()
    {
        TotalWorkTime = CDManager.Data<MachineInfoTable>().WorkSeconds(DeviceID);
        MethodTimePerState();
        Motion?.Tells = () => GetIfEggInPot() ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
    }

    void MethodTimePerState()
    {
        if (TotalWorkTime < laterStages)
            Log.Error($"{TotalWorkTime} seconds are too short for a hot-spring egg");
        // The last two stages have fixed lengths and the first takes what the machine's time
        // leaves: 10 seconds give 6, 1.9 and 1.9. Below 4 the first is negative and the egg turns
        // soft on its first running frame.
        PerPartWorkTimeArr = [TotalWorkTime - laterStages, laterStage, laterStage];
    }

    public bool GetIfEggInPot() => EggInPot.Shown;
    /// <summary>
    /// Egg_A is 1 + 6 = 7 and Egg_C is 9. None gives 6, below the egg dishes, so a raw egg still
    /// counts as able to become any of them.
    /// </summary>
    public int GetEggStateProductID() => (int)eggMakeState + beforeFirstEgg;
    public void PutEggIntoBowlFromPot() => ResetAll();
    public void OnDoubleClickDestroy() => ResetAll();

    public void ResetAll()
    {
        (eggMakeState, elapsed) = (EggMakeState.None, 0);
        BaseGreenImg.Fill = 0;
        EggIconImg.Sprite = EggSprites[0];
        EggInPot.Shown = BubTrans.Shown = false;
    }

    public void EggBeginWork()
    {
        ResetAll();
        EggInPot.Shown = BubTrans.Shown = true;
        Pop();
    }

    public override void OnFrame()
    {
        // Egg_C has no entry among the three stage times, so this test also keeps the index below
        // in range.
        if (!GetIfEggInPot() || eggMakeState == EggMakeState.Egg_C || GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
            return;
        // The prop cuts short the first stage only. The later ones keep their time, so the player
        // can still choose when to take the egg.
        var (stage, isHurried) = (PerPartWorkTimeArr[(int)eggMakeState], eggMakeState == EggMakeState.None && PropManager.IsUseCutDownCookTime);
        elapsed += Clock.Delta;
        if (isHurried)
            Flashes.Play(QuickCookFlashPotDb);
        if (isHurried || elapsed >= stage - Clock.Tolerance)
            SetEggState();
        else
            BaseGreenImg.Fill = elapsed / stage;
    }

    void SetEggState()
    {
        eggMakeState++;
        // Time beyond the end of a stage is dropped, and the next one starts from 0.
        BaseGreenImg.Fill = elapsed = 0;
        EggIconImg.Sprite = EggSprites[(int)eggMakeState];
        VoiceManager.PlayFoodComplete(true);
        Pop();
    }

    void Pop()
    {
        // A new pop may start while the last still runs, so that one is stopped and the size set
        // back before growing again.
        Tweens.Kill(BubTrans);
        BubTrans.LocalScale = Vector3.One;
        BubTrans.ScaleTo(1.5f, EggImgDoScaleTime / 2).OnDone(() => BubTrans.ScaleTo(1, EggImgDoScaleTime));
    }
}
