/*
 * Runs the reels, idling or pulled, and the figures and lights around them. StartReels starts one
 * Launcher for each reel; each stops the idle routine of its own reel, runs it to its symbol in
 * mTurnIdx and counts itself in mTurnOverFlag. The last to stop goes on alone to show the prize
 * and to lift mWorking, which onPull set.
 */
namespace Tobrellan.Game;

// The show of a pull: lever, lights, reels, and those who watch.
public sealed partial class SlotMachineDialog
{
    const double ReelDelay = 0.1;
    const float IdleOffset = 600;

    sealed record Mood(string Lights, string Vez, string Parrot)
    {
        public static readonly Mood Idle = new("idle", "idle", "idle");
        public static readonly Mood Spinning = new("spin", "daiji_2", "play");
        public static readonly Mood Won = new("win", "daiji_3", "hop");
    }

    public List<SlotReel> Reels = [];
    public ClipPlayer Lights = null!, mPullrodAnimator = null!;
    public Rig Vez = null!, Parrot = null!;
    public int mTurnOverFlag;   // reels that have stopped

    static string IdleRoutine(int channel) => $"{nameof(AutoLauncher)}{channel}";

    public void ReSetUp(bool isStart)
    {
        if (isStart)
            Reels.ForEach(static reel => reel.Reset(0));
    }

    public void StartAutoLauncher(bool isStart)
    {
        if (mWorking || !Object.ShownInTree)
            return;
        ShowMood(Mood.Idle);
        for (var channel = 1; channel <= Reels.Count; channel++)
        {
            // The reel may still be idling, and two Idle loops would both move it in each frame.
            Stop(IdleRoutine(channel));
            Run(AutoLauncher(channel, isStart), IdleRoutine(channel));
        }
    }

    /// <summary>
    /// Has no yield of its own, so the reset happens at the call and the caller runs the routine
    /// that Idle returns. Three reels start 0, 600 and 1200 units along and 0, 0.1 and 0.2 seconds
    /// apart.
    /// </summary>
    public IEnumerator<Wait> AutoLauncher(int channel, bool isStart)
    {
        if (isStart)
            Reels[channel - 1].Reset(IdleOffset * (channel - 1));
        return Reels[channel - 1].Idle(ReelDelay * (channel - 1));
    }

    void StartReels()
    {
        mTurnOverFlag = 0;
        mPullrodAnimator.Play("NewPullrod");
        VoiceManager.PlayPullRodSound(true);
        VoiceManager.PlaySlotMachineVoice(true);
        ShowMood(Mood.Spinning);
        LetAct(false);
        for (var channel = 1; channel <= Reels.Count; channel++)
            Run(Launcher(channel));
    }

    public IEnumerator<Wait> Launcher(int channel)
    {
        var reel = Reels[channel - 1];
        yield return Wait.Seconds(ReelDelay * channel);
        // Only now, so the reel idles until its turn and RunTo picks up its currentSpeed.
        Stop(IdleRoutine(channel));
        yield return Wait.For(Run(reel.RunTo(mTurnIdx[channel - 1])));
        SlotTurnEndDuang(reel.turnparent);
        // With three reels the first two count 1 and 2 and leave here; the third counts 3 and
        // finishes the pull.
        if (++mTurnOverFlag < Reels.Count)
            yield break;

        yield return Wait.Seconds(mIsReward ? 0.3 : 1.5);
        if (mIsReward)
        {
            ShowMood(Mood.Won);
            yield return Wait.Seconds(2.5);
        }
        Run(mIsReward ? threeRateAnimEnd(ItemID, ItemCount) : YachtPSCtrl(ItemCount), PrizeRoutine);
        ChangeBtnState();
        // Until here Close, OnHelpClick and further pulls are refused. A win takes 2.8 seconds
        // from the last stop, a miss 1.5.
        mWorking = false;
        LetAct(true);
    }

    /// <summary>
    /// Shakes only the parent of the strips for 0.41 seconds and ends at 0, so the offsets of turn1
    /// and turn2, from which Symbol is read, stay as they are.
    /// </summary>
    public void SlotTurnEndDuang(SceneObject turnParent) => Tweens.Line(turnParent)
        .Then(turnParent.OffsetYTo(35, 0.06))
        .Then(turnParent.OffsetYTo(-17, 0.1))
        .Then(turnParent.OffsetYTo(30, 0.1))
        .Then(turnParent.OffsetYTo(-7, 0.1))
        .Then(turnParent.OffsetYTo(0, 0.05));

    void LetAct(bool free)
    {
        TapBtn.Usable = free;
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Panel, free, free);
    }

    void ShowMood(Mood mood)
    {
        Lights.Play(mood.Lights, times: 0);
        Vez.Play(mood.Vez, times: 0);
        Parrot.Play(mood.Parrot, times: 0);
    }
}
