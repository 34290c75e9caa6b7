/*
 * Sends the ladle along a queue of bowls. PlayMakeSoupAnim adds a bowl and starts the run if none
 * is under way, and PlaySponePullAnim works until the queue is empty and then hides the ladle.
 * SponeGo.Shown doubles as the sign that a run is going on.
 */
namespace Tobrellan.Game;

/// <summary>The soup pot's ladle goes from bowl to bowl in the order they were served. It is only a show: the bowls fill themselves.</summary>
public class WeiZengSoupPotCtrl : MachineShow
{
    const float moveTime = 0.2f, stayTime = 0.5f;   // seconds

    public SceneObject SponeGo = null!;
    public ClipPlayer SponeAnim = null!;
    public Vector3 Wa_Offset;   // in the pot
    public Vector3 Dao_Offset;   // above a bowl
    public SceneObject[] Bowls = [];

    readonly Queue<Vector3> AnimTargetTempList = [];

    protected override bool IsHeld => GameInstance.LevelCurrentStatus is EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish;

    public void PlayMakeSoupAnim(int bowlIdx)
    {
        if (PropManager.IsUseCutDownCookTime)
            return;
        FollowLevel();
        AnimTargetTempList.Enqueue(Bowls[bowlIdx].Position);
        VoiceManager.PlayPourSoup(true, true);
        // The bowl is queued before this test, so a run already under way picks it up in its loop
        // and no second one starts.
        if (SponeGo.Shown)
            return;
        (SponeGo.Shown, SponeGo.LocalPosition) = (true, Wa_Offset);
        SponeAnim.Play("wa", 1);
        Run(PlaySponePullAnim());
    }

    IEnumerator<Wait> PlaySponePullAnim()
    {
        // This wait is for the first scoop. One bowl takes 0.5 + 0.2 + 0.5 = 1.2 seconds, and each
        // further one 0.7.
        yield return Working(stayTime);
        while (AnimTargetTempList.TryDequeue(out var bowl))
        {
            // Bowls are queued by world position, while the ladle moves within the pot, so the
            // target is converted here.
            SponeGo.MoveLocalTo(Object.FromWorldPoint(bowl + Dao_Offset), moveTime);
            yield return Working(moveTime);
            SponeAnim.Play("dao", 1);
            yield return Working(stayTime);
        }
        SponeGo.Shown = false;
        VoiceManager.PlayPourSoup(false, false);
    }

    protected override void OnLevelPause(bool paused)
    {
        if (SponeGo.Shown)
            VoiceManager.PlayPourSoup(!paused, true);
    }

    public override void OnDestroy()
    {
        // The run may be cut off before its last line, so the pouring sound is stopped here too.
        VoiceManager.PlayPourSoup(false, false);
        base.OnDestroy();
    }
}
