/*
 * Moves cups one at a time under a spout by means of a queue. DrinkMachineDoSth adds a cup at the
 * end, and OnFrame sends the first one in, shows the water, and sends it home when its time is up
 * or another needs the place. BottleIsIn and stayed describe the cup under the spout, while Waited
 * runs for each queued cup.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Draws the cups that fill themselves under its one spout, each in its turn.</summary>
public class MilkyTeaInTurnCtrl : MachineShow
{
    const float slide = 0.2f;   // seconds

    public sealed class BottleInfo(SceneObject bottle)
    {
        public readonly SceneObject BottleTrans = bottle;
        public float Waited;   // since it was queued
    }

    // From the scene
    public Vector2 BottleWaitPos;   // from the machine
    public SceneObject WaterGO = null!;

    public readonly List<BottleInfo> BotterInfosList = [];
    public SceneObject[] BottleSlots = [];
    public float WorkTime;
    public float minAniTime;   // under the spout, when another waits
    public bool BottleIsIn;

    Vector3[] homes = [];
    float stayed;
    bool isPause;

    protected override bool IsHeld => isPause;

    protected override void OnLevelPause(bool paused) => isPause = paused;

    public override void OnFirstFrame()
    {
        FollowLevel();
        WorkTime = CDManager.Data<MachineInfoTable>().GetDeviceProductTime(Device.TableId, Device.Level);
        // A higher level shortens the stay under the spout: a WorkTime of 6 at level 3 gives 2
        // seconds.
        minAniTime = WorkTime / Device.Level;
        // Read before OnFrame moves any cup, since these are the places they return to.
        homes = Array.ConvertAll(BottleSlots, bottle => bottle.LocalPosition);
        foreach (var bottle in BottleSlots.Where(bottle => bottle.Shown))
            DrinkMachineDoSth(bottle);
    }

    /// <summary>
    /// The cup must be one of BottleSlots, because GoHome looks up its home by that index. Under
    /// the cook-time prop nothing is queued.
    /// </summary>
    public void DrinkMachineDoSth(SceneObject bottle)
    {
        if (!PropManager.IsUseCutDownCookTime)
            BotterInfosList.Add(new(bottle));
    }

    public override void OnFrame()
    {
        if (isPause || BotterInfosList.Count == 0)
            return;
        // Time counts for the whole queue, not just the first. With three cups queued together, a
        // WorkTime of 6 and a stay of 2, they leave at about 2, 4 and 6 seconds; the last has
        // nobody to make way for and stays until its full time.
        foreach (var waiting in BotterInfosList)
            waiting.Waited += Clock.Delta;
        stayed += Clock.Delta;

        var first = BotterInfosList[0];
        var makesWay = BottleIsIn && stayed >= minAniTime && BotterInfosList.Count > 1;
        // Under the prop the queue empties by one cup a frame, even if the first never came in.
        if (makesWay || first.Waited >= WorkTime || PropManager.IsUseCutDownCookTime)
            GoHome(first.BottleTrans);
        else if (!BottleIsIn)
            MoveIn(first.BottleTrans);
        else
            WaterGO.Shown = stayed >= slide;
    }

    void MoveIn(SceneObject bottle)
    {
        (BottleIsIn, stayed) = (true, 0);
        VoiceManager.PlayPourWater(true);
        Move(bottle, Object.LocalPosition + new Vector3(BottleWaitPos, 0));
    }

    void GoHome(SceneObject bottle)
    {
        // Frees the spout, so the next frame can move the following cup in.
        BottleIsIn = WaterGO.Shown = false;
        BotterInfosList.RemoveAt(0);
        VoiceManager.PlayPourWater(false);
        Move(bottle, homes[Array.IndexOf(BottleSlots, bottle)]);
    }

    static void Move(SceneObject bottle, Vector3 to) => bottle.FollowLocalPath([to], slide);

    public override void OnDestroy()
    {
        // Ends the pouring sound if the machine goes while a cup is still in.
        if (BottleIsIn)
            VoiceManager.PlayPourWater(false);
        base.OnDestroy();
    }
}
