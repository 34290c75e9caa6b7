/*
 * Plays what has happened in the green house since the last visit. Two scores drive it: the one
 * already shown and the total. InitPanelState draws the shown one, and ShowProgress then waters
 * the plant, grows it stage by stage and marks the total as shown. After that ClaimNext and
 * OnGetReward take turns until no gift is ready. Once the boxes have all been received, BeginAgain
 * resets the score and starts over.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

/// <summary>The green house: Vez waters, the plant grows, and a gift opens with each stage.</summary>
public sealed class GreenHousePanel : StageEventPanel
{
    const float StepSeconds = 1.68f, LastStepSeconds = 3.7f, BetweenGifts = 1;
    const int Rules = 4336, FirstGift = 4339, LastGift = 4341, NewPlant = 4343;

    // From the template
    public List<GreenHouseGiftBoxCtr> GiftBoxCtrs = [];
    public List<Label> CheckPointText = [];
    public UISpineAnimCtrl ActivityItemSpAni = null!;
    public SceneObject BloomComplateParticle = null!;

    static GreenHouseManager House => GreenHouseManager.Instance;

    protected override TimeSpan TimeLeft => House.GetActiveLeftTime();

    public override void Init()
    {
        base.Init();
        foreach (var box in GiftBoxCtrs)
            box.Tips = Bubble;
    }

    protected override void Fill()
    {
        base.Fill();
        InitPanelState();
    }

    public void InitPanelState()
    {
        // The old score on purpose: drawing the total here would leave ShowProgress nothing to
        // catch up with.
        var shown = House.GeteScoreBeforeOpen();
        SliderFill.Set(CalculatorTargetProgress(shown));
        ShowPlant(House.GetMaxComplateStageWithScore(shown));
        BloomComplateParticle.Shown = false;
        VezSpAni.PlaySpineAnim("idle", isLoop: true);
        for (var stage = 1; stage <= CheckPointText.Count; stage++)
            CheckPointText[stage - 1].Text = $"{House.GetTargetScore(stage)}";
        SetGiftBoxState();
    }

    void ShowPlant(int stage) => ActivityItemSpAni.PlaySpineAnim(stage > 0 ? $"step{stage}_idle" : "seed", isLoop: true);

    public float CalculatorTargetProgress(int score)
    {
        // With stages of 5 and 10 points, a score of 8 lies in stage 2, which starts at 5, so it
        // is 3/10 through. Past the last stage the number would be one too high; the clamp brings
        // it back, and the bar is full.
        var stage = Math.Clamp(House.GetStageWithScore(score), 1, GiftBoxCtrs.Count);
        var start = House.GetTargetScore(stage - 1);
        return score >= House.GetTargetScore(stage) ? 1 : SliderFill.ValueAt(stage, (score - start) / (float)House.GetScoreByStage(stage));
    }

    // What was won since the last visit

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // The panel may have been closed before its opening animation ends.
        if (IsOpened)
            Run(ShowProgress());
    }

    IEnumerator<Wait> ShowProgress()
    {
        SetButtonState(false);
        var (total, before) = (House.GetTotalScore(), House.GeteScoreBeforeOpen());
        var (target, stage) = (House.GetMaxComplateStageWithScore(total), House.GetMaxComplateStageWithScore(before));
        yield return Wait.Seconds(0.2);
        if (total != before)
            yield return Wait.For(Run(Water(total, stage)));

        Teach(target);
        // The buttons work while the lesson runs, and are off again for the growth that follows.
        SetButtonState(true);
        yield return GuidedSteps.End;
        SetButtonState(false);
        // Counts up before each call: from stage 1 to 3 it plays Grow(2) and then Grow(3).
        while (stage < target)
            yield return Wait.For(Run(Grow(++stage)));
        // stage has reached target by now, so the old stage is worked out from the old score
        // again. The fireworks come only on the visit that completes the last stage.
        if (target > House.GetMaxComplateStageWithScore(before) && target >= GiftBoxCtrs.Count)
        {
            yield return Wait.For(Run(Fireworks()));
            GuidedSteps.Give(LastGift, trigger: TriggerType.FinalRewardCanGet);
            yield return GuidedSteps.End;
        }
        BloomComplateParticle.Shown = false;
        // Must come before SetGiftBoxState, which goes by the shown score; the other way round,
        // gifts just earned would still look locked.
        House.UpdateSorce();
        SetGiftBoxState();
        // The buttons are still off here. OnGetReward turns them on when no gift is left to open.
        Run(ClaimNext());
    }

    /// <summary>
    /// The stage is the old one, so the plant keeps its size while the bar already grows to the new
    /// score. The wait is a fixed 1.7 seconds in all and does not depend on the end of the bar's
    /// growth.
    /// </summary>
    IEnumerator<Wait> Water(int score, int stage)
    {
        VezSpAni.PlaySpineAnim("idle2_1", Complete: () => VezSpAni.PlaySpineAnim("idle2_2", isLoop: true));
        VoiceManager.PlayWateringFlowers(true);
        ActivityItemSpAni.PlaySpineAnim($"step{stage}_water", Complete: () => ShowPlant(stage));
        yield return Wait.Seconds(0.5);
        SliderFill.GrowTo(CalculatorTargetProgress(score), () =>
        {
            VoiceManager.PlayWateringFlowers(false);
            VezSpAni.PlaySpineAnim("idle2_3", Complete: () => VezSpAni.PlaySpineAnim("idle", isLoop: true));
        });
        yield return Wait.Seconds(1.2);
    }

    /// <summary>
    /// A finished stage comes first and leads to the lesson on gifts. Otherwise a player who owns
    /// the final flower is told of the new plant, and others get the rules.
    /// </summary>
    static void Teach(int stage)
    {
        if (stage > 0)
            GuidedSteps.Give(FirstGift, trigger: TriggerType.FirstRewardCanGet);
        else if (PropManager.HaveProp(GreenHouseManager.FinalFlower))
            GuidedSteps.Give(NewPlant, trigger: TriggerType.DuvedeDevivNew);
        else
            GuidedSteps.Give(Rules);
    }

    IEnumerator<Wait> Grow(int stage)
    {
        var isLast = stage == GiftBoxCtrs.Count;
        ActivityItemSpAni.PlaySpineAnim($"step{stage}_pre", Complete: () =>
        {
            ShowPlant(stage);
            if (!isLast)
                return;
            VoiceManager.PlayFlowersComplate(true);
            BloomComplateParticle.Shown = true;
        });
        if (isLast)
            After(1.3, static () => VoiceManager.PlayMagicFlowers(true));
        // Growth is timed by these constants, not by the end of the animation, so they have to
        // suit its length.
        yield return Wait.Seconds(isLast ? LastStepSeconds : StepSeconds);
    }

    // Gifts, one after the other

    public void SetGiftBoxState()
    {
        var ready = House.GetAvailableGiftBoxList(House.GeteScoreBeforeOpen());
        foreach (var box in GiftBoxCtrs)
        {
            // Read anew each time, because a flower the player has received since is left out of
            // the contents.
            box.Init();
            box.SetGiftBoxState(ready.Contains(box.BoxId) ? GreenHouseGiftBoxCtr.boxState.Available
                : House.GetReceivedGiftBoxList()?.Contains(box.BoxId) == true ? GreenHouseGiftBoxCtr.boxState.Received
                : GreenHouseGiftBoxCtr.boxState.notCollectable);
        }
    }

    public bool HaveReward() => GiftBoxCtrs.Exists(static box => box.giftBoxState == GreenHouseGiftBoxCtr.boxState.Available);

    IEnumerator<Wait> ClaimNext()
    {
        if (GiftBoxCtrs.Find(static box => box.giftBoxState == GreenHouseGiftBoxCtr.boxState.Available) is not { } box)
        {
            // Goes through OnGetReward even without a gift, as that is where the buttons come back
            // or a new plant is begun.
            OnGetReward();
            yield break;
        }
        yield return Wait.Seconds(0.5);
        // The box is recorded as received within this call, so SetGiftBoxState can show it so at
        // once. OnGetReward follows when the goods have flown.
        box.GetGiftReward(OnGetReward);
        SetGiftBoxState();
    }

    public void OnGetReward()
    {
        if (!IsOpened)
            return;
        // Received boxes are checked first: with all four taken a new plant begins. Otherwise the
        // next ready gift follows after a second, or the buttons come back.
        if (House.GetReceivedGiftBoxList()?.Count >= House.GiftBoxNum)
            Run(BeginAgain());
        else if (HaveReward())
            After(BetweenGifts, () => Run(ClaimNext()));
        else
            SetButtonState(true);
    }

    /// <summary>The flower leaves for the yacht, and a new one is planted.</summary>
    IEnumerator<Wait> BeginAgain()
    {
        SetButtonState(false);
        // Reset before the animations, so that closing the panel halfway still leaves a new plant.
        // InitPanelState below then draws it from the zeroed scores.
        House.GreenHouseResetScore();
        ActivityItemSpAni.PlaySpineAnim("fadeout");
        yield return Wait.Seconds(1.4);
        SliderFill.GrowTo(0);
        yield return Wait.Seconds(0.85);
        InitPanelState();
        SetButtonState(true);
        GuidedSteps.Give(NewPlant, trigger: TriggerType.DuvedeDevivNew);
    }

    public override void OnPlayBtnClick()
    {
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_VezGreenHouse);
        base.OnPlayBtnClick();
    }

    public override void Close()
    {
        // Closing during the watering could cut off the bar's callback, which otherwise ends this
        // sound.
        VoiceManager.PlayWateringFlowers(false);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_VezGreenHouse);
        base.Close();
    }
}
