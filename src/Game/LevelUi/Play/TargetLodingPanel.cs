/*
 * Draws the bar above a level and keeps its numbers up to date. Init picks one of two layouts,
 * reads goal, limit and rules from GameModeBase and writes the first numbers; FindParts must come
 * first, since the other steps use the fields it sets. On each frame of a running level OnFrame
 * takes in boosters, counts time or customers and drains the combo. Goal points come from callers:
 * CurrentTarget is set first, RefreshAnimTarget copies it to AnimTarget, and ChangeTargetWithAnim
 * brings text, bar and icon up to it.
 */
namespace Tobrellan.Game;

/// <summary>The bar above a level: goal, time or customers left, rules, combo, tips and the boosters that work.</summary>
public partial class TargetLodingPanel : WinBase
{
    const float IconPulseFrom = 0.9f;   // of a time goal

    public int MaxTarget;
    public int CurrentTarget;
    public int AnimTarget;
    /// <summary>
    /// Starts below 0 so that the first SetTarget(0) passes the check against going back.
    /// </summary>
    public int OldTarget = -1;
    public int MaxRemain;
    public int CurrentRemain;
    public float RemainTime;
    public bool IsPlayingTargetAnim;
    public List<SceneObject> Limits = [];
    public SceneObject? LimitImg;   // how a rule looks

    SceneObject root = null!;
    SceneObject targetIcon = null!;
    SceneObject face = null!;   // the icon's picture: flying icons and the bubble hang on the icon and must not swell with it
    Label? targetText, remainText;
    Slider? progress;
    JumpNumberText? counting;
    /// <summary>
    /// No real count equals this, so the first WriteRemain always writes.
    /// </summary>
    int shownRemain = int.MinValue;

    /// <summary>The one of the level on screen.</summary>
    public static TargetLodingPanel? InScene => UIManager.GetExistencePanelByName<TargetLodingPanel>("TargetLodingPanel").Live();

    /// <summary>
    /// Named by exception: every status but these three counts as running.
    /// </summary>
    static bool IsRunning => GameInstance.LevelCurrentStatus is not (EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish or EGameStatus.EGSFinish);
    static bool IsTimeGoal => GameModeBase.GoalTime > 0;
    /// <summary>
    /// A MaxTime of -1 without extra time means that customers, not seconds, limit the level.
    /// </summary>
    static bool HasTimeLimit => GameModeBase.MaxTime + GameInstance.AddExtraTime != -1;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Bottom"));
        FindParts();
        ShowGoal();
        ShowLimit();
        ShowRules();
        // Both start from the same number; which of the two is counted and shown later depends on
        // the kind of limit.
        CurrentRemain = MaxRemain;
        RemainTime = MaxRemain;
        // Needs MaxTarget from ShowGoal. AnimTarget is still 0 too, so the text is a plain 0 over
        // the goal.
        SetTarget(0);
        WriteRemain(MaxRemain);
        InitCombo();
        Show("TipBG", CanTellTips);
        TellFailReason();
    }

    public override void Open()
    {
        base.Open();
        RefreshHUDBG();
        ShowFlashPot();
        if (HasTips)
            Run(TellTips(GameModeBase.TipIds!));
    }

    /// <summary>How near the goal is, for a panel that lies over the bar.</summary>
    public (Sprite? Icon, string Words, float Share) Score =>
        (face.Get<Image>()!.Sprite, IsTimeGoal ? targetText?.Text ?? "" : $"{CurrentTarget}/{MaxTarget}", IsTimeGoal ? progress?.Value ?? 0 : (float)CurrentTarget / Math.Max(1, MaxTarget));

    public void FadeAway(bool away)
    {
        var fader = root.Get<Fader>() ?? root.Add<Fader>();
        // Ends a fade still under way, so fading out and in do not work against each other.
        Tweens.Kill(fader);
        fader.FadeTo(away ? 0 : 1, 0.2);
    }

    void FindParts()
    {
        // Time goals have a layout of their own, and all later searches for goal, limit and combo
        // parts start from this root.
        root = Child(IsTimeGoal ? "TargetLodingBG2" : "TargetLodingBG")!;
        root.Shown = true;
        targetIcon = root.Child("TargetBG/TargetImg/targetIcon")!;
        face = targetIcon.Child("Face")!;
        progress = root.Child("TargetProgressBGImg")?.Get<Slider>();
        var remain = root.Child("RemainBG/RemainTxt")?.Get<Label>();
        // In a time goal the label for what remains carries the goal text instead. remainText is
        // then null, which makes WriteRemain do nothing.
        targetText = IsTimeGoal ? remain : root.Child("TargetBG/TargetTxt")?.Get<Label>();
        remainText = IsTimeGoal ? null : remain;
        counting = IsTimeGoal ? null : targetText?.Get<JumpNumberText>();
        Child("Image")?.Get<Button>()?.Click.Add(LimitItemAni.CloseOpenBubble);
    }

    void ShowGoal()
    {
        (var picture, MaxTarget) = Goal();
        LimitItem.Explain(targetIcon, picture, MaxTarget);
        // Copied after Explain, which works on targetIcon, so that the face shows the goal's
        // picture.
        face.Get<Image>()!.Sprite = targetIcon.Get<Image>()!.Sprite;
    }

    static (string Picture, int Amount) Goal()
    {
        const string room = "RoomTarget/";
        // The first demand that is not 0 wins, in this order: 300 gold together with 5 goods shows
        // the gold goal. The longest combo is left for when no other demand is set.
        return true switch
        {
            _ when GameModeBase.DemandGold != 0 => ($"{room}{GameModeBase.LevelInfo?.cityId}", GameModeBase.DemandGold),
            _ when GameModeBase.DemandGood != 0 => (room + "target_good", GameModeBase.DemandGood),
            _ when GameModeBase.DemandProduct != 0 => (room + "target_product", GameModeBase.DemandProduct),
            _ when GameModeBase.DemandFuritCount != 0 => (LevelIcons.Fruit("RoomTarget", GameModeBase.DemandFuritType), GameModeBase.DemandFuritCount),
            _ when GameModeBase.DemandComboGolds != 0 => (room + "target_combocoin", GameModeBase.DemandComboGolds),
            _ when GameModeBase.GoalTime != 0 => (room + "target_time", GameModeBase.GoalTime),
            _ when GameModeBase.DemandRainbowHeart != 0 => (room + "target_rainbowheart", GameModeBase.DemandRainbowHeart),
            _ => (room + "target_combo", GameModeBase.DemandMaxCombo),
        };
    }

    void ShowLimit()
    {
        var isByCustomers = GameModeBase.MaxTime == -1;
        if (!IsTimeGoal)
            LimitItem.Explain(root.Child("RemainBG/RemainImg")!, isByCustomers ? LevelIcons.Customers : LevelIcons.Time);
        // Extras already granted are part of the start value: 12 customers and 3 extra give 15, or
        // 90 seconds and 30 extra give 120.
        MaxRemain = isByCustomers
            ? GameModeBase.MaxCustomerNum + GameInstance.AddExtraCustomer
            : GameModeBase.MaxTime + GameInstance.AddExtraTime;
    }

    void ShowRules()
    {
        (bool Allowed, string Picture)[] rules =
        [
            (GameModeBase.IsCanAbandon, LevelIcons.NoTrash),
            (GameModeBase.IsCanBurned, LevelIcons.NoBurn),
            (GameModeBase.IsCanLastCustomer, LevelIcons.NoLostGuest),
        ];
        // The flags tell what is allowed, so a false one puts up its sign.
        var forbidden = Array.FindAll(rules, rule => !rule.Allowed);
        Show("Limit", forbidden.Length > 0);
        Show("BG", forbidden.Length > 0);
        Show("rightbg", forbidden.Length == 0);
        // Child 0 of Limit has the places for one sign, child 1 for two, child 2 for three. Two
        // forbidden things thus use child 1 and its places 0 and 1.
        if (forbidden.Length == 0 || root.Child("Limit")?[forbidden.Length - 1] is not { } places || LimitImg is null)
            return;
        places.Shown = true;
        for (var i = 0; i < forbidden.Length; i++)
        {
            var icon = LimitImg.Copy(places[i]);
            icon.LocalPosition = Vector3.Zero;
            // Three signs are drawn a little smaller than one or two.
            icon.LocalScale = Vector3.One * (forbidden.Length == 3 ? 0.63f : 0.7f);
            icon.Shown = true;
            LimitItem.Explain(icon, forbidden[i].Picture);
            Limits.Add(icon);
        }
    }

    void Show(string path, bool on)
    {
        if (root.Child(path) is { } part)
            part.Shown = on;
    }

    /// <summary>When the level is lost, a ring is drawn around what ran out.</summary>
    void TellFailReason()
    {
        if (UIManager.GetPanelByName<GameFailReasonPanel>("GameFailReasonPanel") is not { } reason)
            return;
        reason.HubTarget = targetText?.Object;
        // A time goal has no label for the remainder, so the reason panel's TimeLimitTarget is
        // left as it was.
        if (remainText is not null)
            reason.TimeLimitTarget = remainText.Object;
    }

    public override void OnFrame()
    {
        // Asked before the check for a running level, so the tips can hide or return during a
        // pause as well.
        if (HasTips)
            Show("TipBG", CanTellTips);
        if (IsFirstOpen || !IsRunning)
            return;
        CloseBubbleOnKitchenTap();
        // Comes before CountRemain, so a booster's customers show in the same frame.
        TakeProps();
        if (IsTimeGoal)
            CountTimeGoal();
        CountRemain();
        DrainCombo();
    }

    // It would hide a guest's order for the rest of the level.
    static void CloseBubbleOnKitchenTap()
    {
        // Looks at the first touch alone, in the frame it begins, and leaves touches on the
        // interface to the controls there.
        if (Touches.All is [{ Phase: TouchPhase.Began } touch, ..] && !UiInput.IsOver(touch))
            LimitItemAni.CloseOpenBubble();
    }

    void TakeProps()
    {
        // Extra time needs no more than this, as CountRemain reads AddExtraTime anew on each
        // frame.
        PropManager.IsUseAddTime = false;
        if (!PropManager.IsUseAddCustomerNum)
            return;
        // The extra customers become the count and are not added to it. Clearing the flag
        // afterwards makes this happen once; left set, it would put the count back on every frame.
        CurrentRemain = GameModeBase.ExtraCustomerNum;
        PropManager.IsUseAddCustomerNum = false;
    }

    void CountTimeGoal()
    {
        // In a time goal RemainTime is the time played, counting up and held at the goal: 61.5 s
        // played of 60 gives 60.
        RemainTime = PlayerLevelData.KeepGoalTime = Math.Clamp((float)GameInstance.PlayedSeconds, 0, GameModeBase.GoalTime);
        // The text changes with whole seconds: from 12.0 to 12.9 the target stays 12 and just the
        // icon may pulse.
        if (CurrentTarget == (int)RemainTime)
        {
            Pulse();
            return;
        }
        CurrentTarget = AnimTarget = (int)RemainTime;
        ChangeTargetWithAnim();
    }

    void CountRemain()
    {
        // A time goal is left out because its RemainTime already holds the time played. Otherwise
        // 120 s less 45.4 played leaves 74.6, shown as 75.
        if (HasTimeLimit && !IsTimeGoal)
            RemainTime = Math.Max(0, GameModeBase.MaxTime + GameInstance.AddExtraTime - (float)GameInstance.PlayedSeconds);
        // Halves round to the even number, so 2.5 shows 2 and 3.5 shows 4. Customers can be
        // counted below 0 but are shown as 0.
        WriteRemain(HasTimeLimit ? (int)MathF.Round(RemainTime) : Math.Max(0, CurrentRemain));
    }

    void WriteRemain(int left)
    {
        // Called on every frame, so the label is touched just when the number differs from the
        // last one written.
        if (remainText is null || left == shownRemain)
            return;
        shownRemain = left;
        remainText.Text = left.ToString();
    }

    // The goal

    public void WillChangeCurrentTarget(int targetNum) => CurrentTarget = targetNum;
    /// <summary>
    /// CurrentTarget may run ahead of what the bar shows; this lets the next animation catch up
    /// with it.
    /// </summary>
    public void RefreshAnimTarget() => AnimTarget = CurrentTarget;
    public int GetCurrentTarget() => CurrentTarget;
    /// <summary>
    /// Not capped, unlike the bar: 25 of 20 gives 1.25.
    /// </summary>
    public float GetCrurentProgress() => (float)CurrentTarget / MaxTarget;

    /// <summary>Where icons fly to that count for the goal.</summary>
    public SceneObject? GetTargetTransform() => targetIcon.Live();

    public void ChangeTargetWithAnim()
    {
        // With a counting label the text climbs to the target through SetTarget; without one it is
        // written at once.
        if (counting is not null)
            counting.ChangeTargetWithAnim(AnimTarget, SetTarget);
        else
            SetTarget(AnimTarget);
        if (progress is not null && MaxTarget > 0)
        {
            Tweens.Kill(progress);
            // Held at 1, so points beyond the goal leave the bar just full.
            Tweens.To(progress, bar => bar.Value, (bar, value) => bar.Value = value, Math.Min(1, (float)AnimTarget / MaxTarget), 1.5);
        }
        Pulse();
    }

    void Pulse()
    {
        // One pulse at a time. In a time goal it waits for the last tenth: with a goal of 60 s,
        // the icon pulses from about second 54.
        if (IsPlayingTargetAnim || (IsTimeGoal && GameModeBase.GoalTime * IconPulseFrom > RemainTime))
            return;
        IsPlayingTargetAnim = true;
        // The flag falls when both steps are done, which lets CountTimeGoal start the next pulse.
        Tweens.Steps(face, () => IsPlayingTargetAnim = false, (1.2f, 0.15f), (1, 0.3f));
    }

    void SetTarget(int amount)
    {
        if (targetText is null)
            return;
        if (IsTimeGoal)
        {
            targetText.Text = $"{amount}/{GameModeBase.GoalTime}";
            return;
        }
        // Points never count back on screen, and an amount already shown is not written again.
        if (amount <= OldTarget)
            return;
        // The final amount is written plainly; amounts on the way there get the jump text, built
        // from the last one shown.
        var number = amount == AnimTarget ? amount.ToString() : JumpNumberText.GetPerCharJumpText(OldTarget, amount, 62);
        targetText.Text = $"{number}/{MaxTarget}";
        OldTarget = amount;
    }

    public void PlayTargetIconShake() => face.Get<ClipPlayer>()!.Play("shake");

    public void StopTargetIconShake()
    {
        face.Get<ClipPlayer>()!.Stop();
        // Stopping the clip can leave the icon tilted, so it is set straight by hand.
        face.LocalAngles = Vector3.Zero;
    }

    // Time and customers left

    public void ChangeCurrentRemain(int n) => CurrentRemain = n;
    /// <summary>
    /// Takes one customer off and returns the new count, so 5 becomes 4. Use CurrentRemain to read
    /// without counting.
    /// </summary>
    public int GetCurrentRemain() => --CurrentRemain;

    /// <summary>
    /// Writes the 0 itself, since OnFrame no longer counts once the level's status is finished.
    /// </summary>
    public void GameFinished()
    {
        RemainTime = 0;
        WriteRemain(0);
    }

    // Looks

    public void RefreshHUDBG() =>
        ChangePanelBg.Instance.ChangeBg($"{LevelDress.Difficulty}", ChangePanelBg.EChangeBg.ECB_Target,
            [root.Child("rightbg"), root.Child("BG"), root.Child("GoalTray"), root.Child("RemainBG/Tray")]);

    /// <summary>Shows the boosters that work in this level.</summary>
    public void ShowFlashPot()
    {
        if (Child("Buff") is not { } buffs)
            return;
        (bool Works, string Name, string? Clip)[] effects =
        [
            (PropManager.IsUseCutDownCookTime, "QuickPan", "jiasuguobuff"),
            (PropManager.IsUseDoubleGolds, "DoubleGold", "youjicaibuff"),
            (PropManager.IsCanTrash, "CanTrash", null),
            (PropManager.IsUseNoBurn, "NoBurnPan", "buzhanguobuff"),
            (PropManager.GetPropEffecStatus(PropEffectDefine.PropEffectType.Satisfaction_All_Double), "MusicPlayer", "musicplayer"),
        ];
        foreach (var (works, name, clip) in effects)
        {
            // A buff already showing is passed over, so a second call adds new ones without
            // starting the others' clips again. One that no longer works is not hidden here.
            if (!works || buffs.Child(name) is not { Shown: false } buff)
                continue;
            buff.Shown = true;
            // CanTrash has no clip and is just shown.
            if (clip is not null)
                buff.Child("Status")!.Get<ClipPlayer>()!.Play(clip, 0);
        }
    }
}
