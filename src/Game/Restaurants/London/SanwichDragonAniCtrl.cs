/*
 * Switches the knife between its work and idle animations, both chosen by ingredient level.
 * PlaySandwichCutAni starts the work and a named coroutine ends it after the given time;
 * AnimComplete ends it early. The isWork flag tells the pause handler whether there is a cut to
 * freeze.
 */
namespace Tobrellan.Game;

/// <summary>The knife that cuts the sandwiches.</summary>
public class SanwichDragonAniCtrl : MachineShow
{
    public int IngredientGameID = 9;

    public int SandwichLV;
    public SceneObject? cutSanwishAnimObj;
    public ProductSpineAnimHandle? cutSanwishArmature;
    public bool isPause;
    public bool isWork;

    protected override bool IsHeld => isPause;

    public override void OnFirstFrame()
    {
        cutSanwishAnimObj = Child("AnimPos/SPAni");
        cutSanwishArmature = cutSanwishAnimObj?.Get<ProductSpineAnimHandle>();
        SandwichLV = PlayerRuntimeData.PlayerIngredientLevel(PlayerRuntimeData.LevelRegion, IngredientGameID);
        // Needs the armature and level read above, since resting plays the idle animation of that
        // level.
        AnimComplete();
        FollowLevel();
    }

    protected override void OnLevelPause(bool paused)
    {
        isPause = paused;
        // Only a cut is frozen and resumed; an idle knife plays on through a pause.
        if (isWork && paused)
            cutSanwishArmature.Live()?.PauseAnim();
        else if (isWork)
            cutSanwishArmature.Live()?.StartAnim();
    }

    public void PlaySandwichCutAni(float workTime)
    {
        cutSanwishArmature?.PlayDrangonAnimation("work" + SandwichLV, 1);
        Run(CutStopEvent(workTime), nameof(CutStopEvent));
    }

    IEnumerator<Wait> CutStopEvent(float workTime)
    {
        isWork = true;
        yield return Working(workTime);
        Rest();
    }

    public void AnimComplete()
    {
        // Stopped first, or the old countdown would later put a newer cut to rest.
        Stop(nameof(CutStopEvent));
        Rest();
    }

    void Rest()
    {
        isWork = false;
        cutSanwishArmature?.PlayDrangonAnimation("idle" + SandwichLV, 1);
    }
}
