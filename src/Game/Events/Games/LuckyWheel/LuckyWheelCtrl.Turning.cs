/*
 * Carries one turn from the first press to the next stage's wheel. BeginToRoll brings the disc up
 * to speed, StopRolling settles the prize and brakes, GetRewardAnim celebrates it,
 * GetRollDoneReward hands it over and ReplaceWheel swaps the wheels. Tween callbacks and timers
 * link the steps, and ChangeLuckyWheelState frees the button only where a press is expected.
 * EndRewardIdx and won must stay as they are until the new wheel is out, since the later steps
 * still use them.
 */
using Tobrellan.Game.DmJackpotLuckyWheel;
using Action = System.Action;

namespace Tobrellan.Game;

// One turn, from the press of the button to the next wheel.
public partial class LuckyWheelCtrl
{
    const int constRewardCount = 8;
    const float constOneCircleTime = 0.8f, constFirstCircleRate = 3;
    const int constBeginRotateRateDownOffIdx = 5;   // slots that it still runs on once it brakes
    const float SlotAngle = 360f / constRewardCount;
    /// <summary>
    /// With slots of 45 degrees this is 360 + 5 * 45 = 585 degrees.
    /// </summary>
    const float CoastAngle = 360 + (constBeginRotateRateDownOffIdx * SlotAngle);   // a round more: it would brake with a jerk
    const float CoastSeconds = 7.5f, TensionAt = 0.75f;
    const float GatherSeconds = 0.8f;
    const double JackpotSeconds = 10;

    /// <summary>
    /// A copy of the prize, because StopRolling replaces RewardsDataInfoList long before the prize
    /// is shown.
    /// </summary>
    RewardsInfo won;

    SceneObject WonSlot => Wheel.Slots[EndRewardIdx];
    SceneObject WonPicture => WonSlot.Child("PropIcon")!;

    public void BeginToRoll()
    {
        ChangeLuckyWheelState(LuckyWheelState.IsBeginRoll);
        VezTalk.Shown = false;
        Wheel.Disc.TurnBy(-360, constOneCircleTime * constFirstCircleRate).Ease(Ease.InQuad).OnDone(() =>
        {
            Wheel.Idle(constOneCircleTime);
            // The button becomes usable only when its caption already says what the next press
            // does.
            After(0.4, () => RotateAndChangePlayBtnTxt(PlayBtnStopTxtKey, () => ChangeLuckyWheelState(LuckyWheelState.IsRolling)));
        });
    }

    /// <summary>The prize is drawn, granted and saved before the wheel slows down.</summary>
    public void StopRolling()
    {
        EndRewardIdx = RandomGetReward();
        won = RewardsDataInfoList[EndRewardIdx];
        PropManager.AddProp(won.itemId, won.num, false);
        DataAnalysis.RecordJackpotRewarded(preLuckyWheelState, won.itemId, won.num);
        // Has to come before JackpotLuckyWheelDonePart: the report takes its stage from Stage,
        // which that call can move on.
        if (won.itemId == Diamonds)
            JackpotLuckyWheelManager.AfterGetJackpotRecordInfoToSever(won.num);
        PlayerRuntimeData.JackpotLuckyWheelDonePart();
        PlayerRuntimeData.Save();
        // From here the list holds the coming wheel's prizes, while the disc shows the old ones
        // until ShowNextWheel dresses it.
        RewardsDataInfoList = GetCurrentRewardsList();
        ChangeLuckyWheelState(LuckyWheelState.IsBeginRollDown);
        SlowDown();
    }

    public int RandomGetReward() => PrizeDraw.Draw(RewardsDataInfoList, static prize => prize.wt);

    void SlowDown()
    {
        // Finds the angle from which the coast ends on the prize. For slot 6, brake is 11 % 8 = 3,
        // or 135 degrees. A disc at 100 has way = -35, made 325, and turns to -225, which equals
        // 135. The coast of 585 then ends at -450, which equals 270 = 6 * 45.
        var brake = (EndRewardIdx + constBeginRotateRateDownOffIdx) % constRewardCount;
        var way = (Wheel.Disc.LocalAngles.Z - (brake * SlotAngle)) % 360;
        // The remainder keeps its sign in C#, and a negative way would turn the disc backwards.
        if (way < 0)
            way += 360;
        // Ends the idle turning, which would otherwise go on beside the turns below.
        Tweens.Kill(Wheel.Disc);
        // Takes the share of a round's 0.8 seconds that the way needs, so 325 degrees last about
        // 0.72 seconds. The minimum avoids a turn of no length when the disc already stands right.
        Wheel.Disc.TurnBy(-way, Math.Max(0.01, way / 360 * constOneCircleTime)).Ease(Ease.Linear).OnDone(() =>
        {
            // Comes 5.625 seconds into the coast, with 1.875 seconds left to run.
            After(CoastSeconds * TensionAt, HoldBreath);
            Wheel.Disc.TurnBy(-CoastAngle, CoastSeconds).Ease(Ease.OutQuint).OnDone(GetRewardAnim);
        });
    }

    void HoldBreath()
    {
        VoiceManager.PlayLuckyWheelLightKaKaKa(true);
        Wheel.Lamps.Play(LampPlay.Blink, beat: 0.1);
        VezDbCtrl(VezDbType.PreGetReward);
    }

    public void GetRewardAnim()
    {
        VoiceManager.PlayLuckyWheelGetReward(true);
        Wheel.Selected.Alpha = 1;
        Wheel.Selected.FillTo(1, 0.3);
        GetRewardBackPS.Position = WonPicture.Position;
        GetRewardBackPS.Shown = true;
        Tweens.Steps(WonPicture, done: null, (1.6f, 0.12f), (1.25f, 0.3f));
        // Starts after the two steps above, which take 0.42 seconds together, and pulses until
        // GetRollDoneReward kills it.
        WonPicture.ScaleTo(1.35f, 0.5).Delay(0.45).Loops(0, backAndForth: true);
        VezDbCtrl(VezDbType.GetReward);
        if (won.itemId == Diamonds)
            PlayJackpot();
        RotateAndChangePlayBtnTxt(PlayBtnClaimTxtKey, () =>
        {
            ChangeLuckyWheelState(LuckyWheelState.IsWaitGetReward);
            Button.ScaleTo(1.1f, 0.5).Loops(0, backAndForth: true);
        });
    }

    /// <summary>
    /// Flattens the caption, changes its text while it cannot be seen, and unfolds it; then runs
    /// after both halves, about 0.2 seconds later.
    /// </summary>
    public void RotateAndChangePlayBtnTxt(int text, Action? then = null)
    {
        var caption = PlayBtnTxt.Object;
        caption.ScaleTo(new Vector3(1, 0, 1), 0.1).OnDone(() =>
        {
            PlayBtnTxt.Text = Words.Of(text);
            caption.ScaleTo(1, 0.1).OnDone(then ?? (static () => { }));
        });
    }

    void PlayJackpot()
    {
        JackPotPs.Shown = true;
        VoiceManager.PlayLuckyWheelGetJackPot(true);
        // Scheduled by name, so that StopJackPotJetAinm can cancel it when the player claims or
        // the panel hides first.
        After(JackpotSeconds, nameof(StopJackPotJetAinm));
    }

    public void StopJackPotJetAinm()
    {
        Cancel(nameof(StopJackPotJetAinm));
        // The timer, the claim and OnHide all end up here; whoever comes after the first finds the
        // effect hidden and leaves the sound alone.
        if (!JackPotPs.Shown)
            return;
        JackPotPs.Shown = false;
        VoiceManager.PlayLuckyWheelGetJackPot(false);
    }

    public override void OnHide() => StopJackPotJetAinm();

    public void GetRollDoneReward()
    {
        StopJackPotJetAinm();
        GetRewardBackPS.Shown = false;
        // The endless pulse would work against the shrinking below.
        Tweens.Kill(WonPicture);
        AnimationHelp.ShowSingleItemFlyAnim(won.itemId, won.num, WonPicture, null);
        Tweens.Steps(WonPicture, done: null, (1.8f, 0.2f), (0, 0.2f));
        // The prize has been the player's since StopRolling; only the counters catch up here, once
        // it has flown.
        After(1.2, () =>
        {
            if (won.itemId == Diamonds)
                Global.BeginJumpNum(RewardType.Diamond);
            PropManager.SuperHeartCtl(true, 0, 0);
            ChangeLuckyWheelState(LuckyWheelState.IsAllDone);
            ReplaceWheel();
        });
    }

    /// <summary>All prizes are drawn into the hub, and the next stage's wheel comes out.</summary>
    public void ReplaceWheel()
    {
        VoiceManager.PlayLuckyWheelSpinReplace(true);
        Tweens.Kill(Button);
        Button.LocalScale = Vector3.One;
        Wheel.Selected.Fill = 0;
        Wheel.Hub.ScaleTo(1.3f, GatherSeconds).Ease(Ease.InQuad);
        Wheel.Disc.TurnBy(-540, GatherSeconds).Ease(Ease.InQuad);
        foreach (var slot in Wheel.Slots)
            slot.ScaleTo(0, GatherSeconds).Ease(Ease.InBack);
        After(GatherSeconds, ShowNextWheel);
    }

    void ShowNextWheel()
    {
        Wheel.Rest();
        Wheel.Lamps.Play(LampPlay.Neighbours, beat: 0.5);
        // The slot is used again, and GetRollDoneReward left its picture at scale 0.
        WonPicture.LocalScale = Vector3.One;
        ReplaceWheelPS.Shown = true;
        Tweens.Steps(Wheel.Hub, done: null, (1.6f, 0.15f), (1, 0.15f));
        ShowWheel();
        // Each slot starts 0.03 seconds after the one before, so the eighth begins at 0.21.
        foreach (var (place, slot) in Wheel.Slots.Index())
            slot.ScaleTo(1, 0.3).Ease(Ease.OutBack).Delay(0.03 * place);
        VezDbCtrl(VezDbType.WeiXiao);
        After(0.5, OfferWayBack);
    }

    void OfferWayBack()
    {
        PlayBtnTxt.Text = Words.Of(GoOnText);
        // Set by hand, because IsAllDone leaves the button unusable until the new wheel is out.
        PlayBtn.Usable = true;
        Back.Object.Shown = true;
        Back.Click.Add(CloseLuckyWheelAndReturnCity);
        // Asks for the stage that was played, not the present one. After the last stage the panel
        // leaves by itself unless the player is quicker.
        if (preLuckyWheelState < LastStage)
            SetVezTalkInfo(NextJackpotText);
        else
            After(1.5, CloseLuckyWheelAndReturnCity);
    }
}
