/*
 * Plays back what was won since the last visit, then opens the reached chests one at a time. Fill
 * draws the state at ScoreBeforeOpen; after the opening animation ShowProgress grows the slider,
 * DropLayers adds the layers, and CheckAndAutoGetReward opens a chest. That chest reports to
 * OnGetReward, which searches again after a pause, until none waits and the buttons come back.
 * When all chests are claimed, ResetDuvedeDeviv clears the data and a tap leads to BeginAgain.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>The burger event's diner: each finished stage drops a layer on the burger and opens a chest.</summary>
public sealed class DuvedeDevivViewMgr : StageEventPanel
{
    const float LayerSeconds = 0.8f, BetweenChests = 0.9f, FadeSeconds = 2.2f;

    // From the template
    public Button TopPriseObj = null!;
    public Image AvatarImage = null!;
    public SceneObject BubbleObj = null!;   // speaks for the avatar
    public UISpineAnimCtrl BQSpAni = null!;
    public List<DuvedeDevivRewardItem> RewardItemList = [];
    /// <summary>
    /// Matched with RewardItemList by place, so it needs at least as many labels as there are
    /// chests in use.
    /// </summary>
    public List<Label> CheckPointText = [];
    public DuvedeDevivPanelTutorial bqTutorial = null!;

    static DuvedeDevivDataMgr Burger => DuvedeDevivDataMgr.Instance;

    protected override TimeSpan TimeLeft => Burger.GetActiveLeftTime();

    public override void Init()
    {
        base.Init();
        bqTutorial.PlayAction = OnPlayBtnClick;
        TopPriseObj.Click.Add(ShowAvatarBubble);
        foreach (var chest in RewardItemList)
            (chest.GetRewardAction, chest.ShowRewardAction, chest.HideHUDAction) = (OnGetReward, Bubble, HideHUD);
    }

    protected override void Fill()
    {
        base.Fill();
        // InitPanelState reads ScoreBeforeOpen and other fields directly, which does not load the
        // record.
        Burger.GetSavaDataRef();
        InitPanelState(true);
        SetAvatarReward();
    }

    public void InitPanelState(bool needInitReward)
    {
        // Starts from the score shown last, so that the growth can be seen.
        SliderFill.Set(CalculatorTargetProgress(Burger.ScoreBeforeOpen));
        // Finished stages only: with points 2, 3 and 5, a shown score of 5 is in stage 3 and gives
        // 2 layers.
        var layers = Burger.GetStageByScoreWithoutSelf(Burger.ScoreBeforeOpen) - 1;
        BQSpAni.Object.Shown = layers > 0;
        if (layers > 0)
        {
            BQSpAni.PlaySpineAnim($"{layers}_5idle", isLoop: true);
            // QueueLayers can queue the layer that already lies on the burger; it must not drop
            // again.
            Burger.AnimList.Remove(layers);
        }
        VezSpAni.PlaySpineAnim("idle1", isLoop: true);
        foreach (var (place, point) in Burger.DuvedeDevivRewardDic.Keys.Index())
        {
            if (place >= RewardItemList.Count)
                break;
            if (needInitReward)
                RewardItemList[place].SetItemInfo(point);
            RewardItemList[place].SetRewardState();
            CheckPointText[place].Text = $"{point}";
        }
    }

    public float CalculatorTargetProgress(int score)
    {
        if (score >= Burger.TotalNeedScore)
            return 1;
        var stage = Burger.GetStageByScoreWithoutSelf(score);
        // A score of 4 with points 2, 3 and 5 is in stage 2, with 2 of its 3 wins, so ValueAt gets
        // 2 and about 0.67.
        return SliderFill.ValueAt(stage, (score - Burger.GetTargetScore(stage - 1)) / (float)Math.Max(1, Burger.GetScoreByStage(stage)));
    }

    // The avatar in the last chest

    public void SetAvatarReward()
    {
        var picture = Burger.CheckAvatarIsUnLock();
        TopPriseObj.Object.Shown = picture > 0;
        BubbleObj.Shown = false;
        if (picture > 0)
            Common.SetPlayerPhotoIsUseLocalPic(AvatarImage, picture, isDynamic: false);
    }

    void ShowAvatarBubble()
    {
        Tweens.Kill(BubbleObj);
        BubbleObj.Shown = true;
        BubbleObj.LocalScale = Vector3.Zero;
        // The bubble swells to 1.1, settles at 1, stays for three seconds, then shrinks and is
        // hidden.
        Tweens.Steps(BubbleObj, () => After(3, () => Tweens.Steps(BubbleObj, () => BubbleObj.Shown = false, (1.1f, 0.05f), (0, 0.3f))), (1.1f, 0.3f), (1, 0.05f));
    }

    // What was won since the last visit

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        if (!IsOpened)
            return;
        // All chests may have been claimed on a visit that ended before the reset; it is made up
        // for here.
        if (Burger.GetAllCheckPointRewardState())
            ResetDuvedeDeviv();
        else
            Run(ShowProgress());
    }

    IEnumerator<Wait> ShowProgress()
    {
        yield return Wait.Seconds(0.2);
        if (Burger.TotalScore != Burger.ScoreBeforeOpen)
        {
            // A player who has not heard the rules gets those first, in CheckAndAutoGetReward.
            if (DuvedeDevivPanelTutorial.KnowsRules)
                bqTutorial.ShowTutorialStep1();
            yield return GuidedSteps.End;
            // Saved before the slider grows, so a visit cut short does not show the same progress
            // again.
            Burger.SetScoreBeforeOpen();
            SliderFill.GrowTo(CalculatorTargetProgress(Burger.TotalScore));
            yield return Wait.Seconds(0.85);
        }
        // The buttons stay off until CheckAndAutoGetReward finds no chest waiting.
        SetButtonState(false);
        // Chests wait until all layers have dropped.
        if (Burger.NeedPlayBurgerAnim)
            yield return Wait.For(Run(DropLayers()));
        Run(CheckAndAutoGetReward());
    }

    IEnumerator<Wait> DropLayers()
    {
        // Cleared in the save before the first layer falls, so an interrupted show is not repeated
        // from the flag.
        Burger.SetAnimState(false);
        BQSpAni.Object.Shown = true;
        // A copy, since the loop pauses between layers and AnimList is shared.
        int[] layers = [.. Burger.AnimList];
        foreach (var layer in layers)
        {
            BQSpAni.PlaySpineAnim($"{layer}_5work");
            After(0.35, PlayBurgerDropSound);
            yield return Wait.Seconds(LayerSeconds);
        }
        Burger.AnimList.Clear();
        if (layers is not [.., var last])
            yield break;
        BQSpAni.PlaySpineAnim($"{last}_5idle", isLoop: true);
        VezSpAni.PlaySpineAnim("idle2", Complete: () => VezSpAni.PlaySpineAnim("idle1", isLoop: true));
        // Layers are numbered by stage, so the layer equal to the number of chests completes the
        // burger.
        if (last == RewardItemList.Count)
            yield return Wait.For(Run(Fireworks()));
    }

    // Chests, one after the other

    IEnumerator<Wait> CheckAndAutoGetReward()
    {
        if (RewardItemList.Find(static chest => chest.IsReached && !chest.hasOpened) is not { } chest)
        {
            SetButtonState(true);
            yield return GuidedSteps.End;   // a chest may have taught something
            bqTutorial.ShowTutorial();      // it ends at the next level, so no chest may wait
            yield break;
        }
        if (chest.GetCheckPoint() == Burger.FinalNeedScore && Burger.CheckAvatarIsUnLock() != 0)
            bqTutorial.ShowTutorial3();
        yield return GuidedSteps.End;
        // Only one chest is opened here; its callback starts the next search.
        chest.GetRewards();
    }

    /// <summary>
    /// The argument is the picture's item id, or -1 for a chest without one.
    /// </summary>
    public void OnGetReward(int avatar)
    {
        if (avatar != -1)
        {
            SetAvatarReward();
            // With a picture won, the reset waits until its notice is closed.
            NewAvatarNoticePanel.closeAction = ResetDuvedeDeviv;
            UIManager.OpenPanel(Common.NewAvatarNoticePanel, new UIParam().SetSingParam("avatarID", avatar));
        }
        else if (Burger.GetAllCheckPointRewardState())
        {
            ResetDuvedeDeviv();
        }
        else
        {
            After(BetweenChests, InvokeCheckReward);
        }
    }

    public void InvokeCheckReward()
    {
        // The panel may have been closed during the pause.
        if (IsOpened)
            Run(CheckAndAutoGetReward());
    }

    /// <summary>The burger is eaten, and the next one begins.</summary>
    public void ResetDuvedeDeviv()
    {
        GuildSystem.GuildManager.Instance.ServerDuvedeDevivComplete();
        StopAll();
        // The data is reset even if the panel is closed; only the show after it needs an open
        // panel.
        Burger.DuvedeDevivReset();
        if (!IsOpened)
            return;
        SetButtonState(false);
        bqTutorial.ShowTutorial4(BeginAgain);
    }

    void BeginAgain()
    {
        SliderFill.GrowTo(0);
        PlayBurgerFadeOutSound();
        BQSpAni.Object.Shown = true;
        BQSpAni.PlaySpineAnim("fadeout");
        VezSpAni.PlaySpineAnim("idle2", Complete: () => VezSpAni.PlaySpineAnim("idle1", isLoop: true));
        After(FadeSeconds, () =>
        {
            // Runs after the fade, with the score at 0: the burger is hidden, and the chests are
            // bound again so they read as unclaimed and drop a picture already won.
            InitPanelState(true);
            SetAvatarReward();
            SetButtonState(true);
        });
    }

    public void HideTopPrise() => TopPriseObj.Object.Shown = false;
    public void PlayBurgerDropSound() => VoiceManager.PlayBurgerDropSound(true);
    public void PlayBurgerFadeOutSound() => VoiceManager.PlayBurgerFadeOutSound(true);
}
