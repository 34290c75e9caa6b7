/*
 * Makes soft ice without a tap and pours it into a list of cups. The first frame starts the
 * making; a pour then runs as a coroutine from cup to cup, waits a moment and starts the making
 * again through AddSlotToTarget. The pouring flag is set for that whole time, and the kitchen
 * takes no new pour while it is.
 */
namespace Tobrellan.Game;

/// <summary>Makes soft ice by itself, and pours it into one cup after another.</summary>
public sealed class CandyLandIceCreamMachineCtrl : BaseProductManager
{
    const float drip = 0.3f;   // seconds until it starts anew
    const float seed = 0.05f;   // size of the ice when its cup is still waiting

    public SceneObject? sPAniTran;   // the stream
    public Vector3 fixVector3;   // from a cup to it
    public bool isPouringWater;
    public float pourWaterMaxTime = 1;

    public bool IsPouringWater() => isPouringWater;

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        AddSlotToTarget(null);
    }

    public override bool AddSlotToTarget(ProductMakeDelegate? callback)
    {
        StopAll();
        PourWaterEnd();
        Work.Take();
        Run(StartMaking());
        return true;
    }

    public override void StartWork()
    {
        if (!PropManager.IsUseCutDownCookTime)
            VoiceManager.PlayBlender(true);
    }

    public void PlayPourWaterInTurnAni(List<SceneObject> objList)
    {
        // With the prop there is no stream: the portions keep their size and the machine starts
        // again at once.
        if (PropManager.IsUseCutDownCookTime)
            AddSlotToTarget(null);
        else if (objList.Count > 0)
            Run(PlayPourWaterInAni(objList));
    }

    IEnumerator<Wait> PlayPourWaterInAni(List<SceneObject> cups)
    {
        PourWaterStart();
        var portions = cups.ConvertAll(cup => cup.GetBelow<DmProduct>()?.Object);
        // Shrinks them all before the first turn, or the later cups would look full while they
        // wait.
        foreach (var portion in portions)
            Size(portion, seed);
        // The cups share one pouring time: 1 second over 2 cups gives each half a second.
        var step = pourWaterMaxTime / cups.Count;
        for (var turn = 0; turn < cups.Count; turn++)
        {
            sPAniTran?.Position = cups[turn].Position + fixVector3;
            // If the prop comes on in mid-pour, the loops end without waiting and the remaining
            // cups are filled in the same frame.
            for (var passed = 0f; passed < step && !PropManager.IsUseCutDownCookTime;)
            {
                yield return Wait.Frame;
                if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
                    continue;
                passed += Clock.Delta;
                Size(portions[turn], Math.Clamp(passed / step, seed, 1));
            }
            Size(portions[turn], 1);
        }
        VoiceManager.PlayPourWater(false);
        sPAniTran?.Shown = false;
        // The flag stays set during this wait; AddSlotToTarget clears it.
        yield return Wait.Seconds(drip);
        AddSlotToTarget(null);
    }

    /// <summary>
    /// The ice widens faster than it rises: a share of 0.25 is half as wide and a quarter as high.
    /// </summary>
    static void Size(SceneObject? portion, float share) => portion.Live()?.LocalScale = new(MathF.Sqrt(share), share, 1);

    public void PourWaterStart()
    {
        isPouringWater = true;
        sPAniTran?.Shown = true;
        VoiceManager.PlayPourWater(true);
        Child(MachineMotion.Path)?.Get<MachineMotion>()?.Play("pour");
    }

    public void PourWaterEnd()
    {
        if (!isPouringWater)
            return;
        isPouringWater = false;
        sPAniTran?.Shown = false;
        VoiceManager.PlayPourWater(false);
    }
}
