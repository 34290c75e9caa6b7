/*
 * Keeps the temperature of one oven mouth's fire and derives from it the baking rate, the flame
 * clip, the crackle and the gauge. AddFireWood sets the temperature to full, and OnFrame lowers it
 * while the level runs. Both end in CheckFireStateAndCookRate, so rate and picture follow the
 * temperature. The baking half of the class reads CookRate to set its speed, which means a change
 * here also changes how fast pizzas bake and burn.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The fire: wood brings it to full heat, and it cools steadily until it is out.
public partial class PizzaCookedPlateCtrl
{
    /// <summary>
    /// LevelNUM shares the value 2 with Level_2, so none is 3 and lies above the last state that
    /// has a clip.
    /// </summary>
    public enum SpineFireState { Level_0, Level_1, Level_2, LevelNUM = Level_2, none }

    public const float MAX_FireTemperature = 100, MIN_FireTemperature = 0;

    static readonly string[] fireClips = ["0", "1", "2"];

    // From the scene
    public ClipPlayer In_FireSpineHandle = null!;
    public SceneObject TempValueImg = null!;
    public SceneObject CoolGo = null!;

    public SceneObject? TutorialPosGo;
    public int FireOutHint;
    public int CoolDownTime;   // seconds that a full fire lasts
    public float FireCoolDownRate;
    public float FireNowTemperature;
    public float CookRate;
    public SpineFireState spinefirestate;

    /// <summary>
    /// Starts as none so that the first real state differs from it and gets its clip played.
    /// </summary>
    SpineFireState spineFireStateNow = SpineFireState.none;

    protected override bool IsHeld => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning;

    /// <summary>
    /// The rate is degrees per second: 50 seconds give 100 / 50 = 2. Zero or less counts as 1 in
    /// the division, though CoolDownTime keeps the number as given.
    /// </summary>
    public void SetCoolDownTime(int t) => (CoolDownTime, FireCoolDownRate) = (t, MAX_FireTemperature / Math.Max(1, t));

    public override void OnFirstFrame()
    {
        FollowLevel();
        CheckFireStateAndCookRate();
    }

    public override void OnFrame()
    {
        // The booster is checked first, so it refills the fire in every frame, even while the
        // level is held.
        if (PropManager.IsUseCutDownCookTime)
            UseQuickCookPropSetFireSate();
        else if (!IsHeld && FireNowTemperature > MIN_FireTemperature)
            FireCoolDown();
    }

    protected override void OnLevelPause(bool paused)
    {
        // Resuming calls Crackle(true), yet a fire that is out stays silent because Crackle checks
        // the state too.
        In_FireSpineHandle.Speed = paused ? 0 : 1;
        Crackle(!paused);
    }

    public override void OnDestroy()
    {
        Crackle(false);
        base.OnDestroy();
    }

    public void AddFireWood()
    {
        FireNowTemperature = MAX_FireTemperature;
        CheckFireStateAndCookRate();
    }

    public void UseQuickCookPropSetFireSate() => AddFireWood();

    void FireCoolDown()
    {
        FireNowTemperature = Math.Max(MIN_FireTemperature, FireNowTemperature - (Clock.Delta * FireCoolDownRate));
        CheckFireStateAndCookRate();
        // The fire reaches zero here once per burning down, since OnFrame stops calling at zero;
        // the hint is therefore not asked for in every frame.
        if (spinefirestate == SpineFireState.Level_0)
            CheckTutorial();
    }

    /// <summary>
    /// The upper bound is exclusive: 51 bakes at rate 1, exactly 50 at 0.5, and 0 not at all.
    /// </summary>
    public void CheckFireStateAndCookRate()
    {
        (CookRate, spinefirestate) = FireNowTemperature switch
        {
            > MAX_FireTemperature / 2 => (1, SpineFireState.Level_2),
            > MIN_FireTemperature => (0.5f, SpineFireState.Level_1),
            _ => (0, SpineFireState.Level_0),
        };
        SetFireSpineAnim(spinefirestate);
        SetTempreatureValue();
    }

    public void SetFireSpineAnim(SpineFireState fireTempState)
    {
        // Cooling calls this in every frame, and without this return the clip would restart each
        // time.
        if (fireTempState == spineFireStateNow)
            return;
        if (fireTempState > SpineFireState.LevelNUM)
        {
            Log.Error($"The fire has no state {fireTempState}");
            return;
        }
        spineFireStateNow = fireTempState;
        In_FireSpineHandle.Play(fireClips[(int)fireTempState]);
        SetCoolImgState(fireTempState);
        Crackle(true);
    }

    /// <summary>
    /// The second argument is 0.5 for a low fire and 1 for a high one. It comes from
    /// spinefirestate, which must be set before SetFireSpineAnim is called.
    /// </summary>
    void Crackle(bool on) => VoiceManager.PlayFireWood(on && spinefirestate != SpineFireState.Level_0, (int)spinefirestate * 0.5f);

    public void SetTempreatureValue() => TempValueImg.LocalScale = new(FireNowTemperature / MAX_FireTemperature, 1, 1);

    public void SetCoolImgState(SpineFireState fireState) => CoolGo.Shown = fireState == SpineFireState.Level_0;

    public void CheckTutorial()
    {
        if (TutorialPosGo is not null)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.AddFirewood, FireOutHint, TutorialPosGo);
    }
}
