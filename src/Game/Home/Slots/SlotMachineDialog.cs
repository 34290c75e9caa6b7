/*
 * Opens, resets and closes the machine's window, and routes its close, help and back keys. Open
 * clears what the last visit left, lays out the panels through Setup, prices the next pull and
 * sets the reels idling. Close is refused while mWorking is set, so a pull's show runs to its end;
 * after it the window swings out and is hidden only when that is done.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The yacht's slot machine. A pull is paid, drawn and granted at once; the reels only show what came of it.</summary>
public sealed partial class SlotMachineDialog : WinBase
{
    const string Panel = "SlotMachineDialog";
    const int LessonCode = 11;

    public SceneObject mRewardPanel = null!, mPromptPanel = null!, QuesMarkPanel = null!;
    public Fader Lounge = null!;
    public Label mYachtMoneyTxt = null!, mFreeTimeCountTxt = null!;

    /// <summary>
    /// No touch at all counts too, so input without a finger passes.
    /// </summary>
    static bool IsOneFinger => Touches.All.Count <= 1;
    static HomePlayerInfo? homePlayerInfoPanel => UIManager.GetExistencePanelByName<HomePlayerInfo>("HomePlayerInfoPanel").Live();

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Object.ToBack();
        Lounge.Alpha = 0;
        AdsCount.Text = FreeText(MostFreePulls, MostFreePulls);
    }

    public override void Open()
    {
        if (IsOpened)
            return;
        // Has to come before StartAutoLauncher below, which does nothing while the object is
        // hidden.
        Object.Shown = true;
        base.Open();
        VoiceManager.PlayOpenDialogSpecial(true);
        VoiceManager.PlaySlotGameBg(true);
        (mIsWatchAdsSuss, mHasBuy, pullCostType, PullSlotCostAmount) = (false, false, SlotPullCostType.None, 0);
        Setup();
        PlayOpenAnimation();
        ChangeBtnState();
        // Half a second is long enough to close the dialog or pull the lever, so FirstTiggerEnter
        // looks at both again.
        After(0.5, FirstTiggerEnter);
        StartAutoLauncher(isStart: true);
    }

    public void Setup()
    {
        ReSetUp(isStart: true);
        Array.Clear(mTurnIdx);
        ShowYachtGold();
        ShowMood(Mood.Idle);
        mRewardPanel.Shown = mPromptPanel.Shown = QuesMarkPanel.Shown = false;
        yachtGoldPS.Stop();
        yachtGoldPS.Clear();
        isFountainOn = false;
    }

    public void FirstTiggerEnter()
    {
        if (IsOpened && !mWorking)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, LessonCode);
    }

    public override void PlayOpenAnimation()
    {
        PanelOpening();
        Swing(1, 0.3, Ease.OutBack).OnDone(OpenAnimFinishCallback);
    }

    public override void PlayReviveAnimation()
    {
        MultiPanelCtrl.Instance.PanelBeOpened(this);   // it may have been left before it was in
        Swing(0, 0.5, Ease.InBack).OnDone(() =>
        {
            Object.Shown = false;
            ReviveAnimFinishCallback();
        });
    }

    /// <summary>
    /// Both opening and closing pass here, and either may interrupt the other, so running tweens
    /// are killed first. Taps are let in as opening begins and shut out as closing begins. The
    /// scaling is returned, so a caller's OnDone hangs on that and not on the fade.
    /// </summary>
    Tween Swing(float to, double seconds, Ease ease)
    {
        Tweens.Kill(Lounge);
        Tweens.Kill(mBaseBg!);
        Lounge.FadeTo(to, seconds).Ease(Ease.Linear);
        bgCanvasGroup!.TakesTaps = to > 0;
        return mBaseBg!.ScaleTo(to, seconds).Ease(ease);
    }

    public override void Close()
    {
        if (mWorking || !IsOpened)
            return;
        base.Close();
        VoiceManager.PlayCityBg(true);
        YachtItemManager.Instance.OnListenLeaveUsingYachtItem();
        PlayReviveAnimation();
        // Pulls change the balances without telling the home panels, so these are brought up to
        // date on leaving.
        homePlayerInfoPanel?.UpdateGoldText();
        homePlayerInfoPanel?.UpdateCityGoldText();
        homePlayerInfoPanel?.ShowTheCityGlodHUD(false);
        UIManager.GetExistencePanelByName<HomeMenuPanel>("HomeMenuPanel")?.CheckTigerTaskFreeState();
    }

    public override void OnDestroy()
    {
        // LetAct has turned off touch events under the panel's name, outside this object, and a
        // pull cut off here may never reach the line that turns them on again.
        if (mWorking)
            TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Panel, true, true);
        base.OnDestroy();
    }

    public void onCloseClick()
    {
        if (!IsOneFinger)
            return;
        VoiceManager.PlayTouch(true);
        Close();
    }

    public void OnHelpClick()
    {
        if (mWorking)
            return;
        VoiceManager.PlayTouch(true);
        QuesMarkPanel.Shown = true;
    }

    public override void OnBackKey() => AndriodBackBtnCheckSlotStatus();

    public void AndriodBackBtnCheckSlotStatus()
    {
        // One press puts away one layer, and the machine itself goes only when nothing lies over
        // it. A prize page goes through CloseReward, so it ends as it would by a tap.
        if (mRewardPanel.Shown)
            CloseReward();
        else if (QuesMarkPanel.Shown)
            QuesMarkPanel.Shown = false;
        else if (mPromptPanel.Shown)
            mPromptPanel.Shown = false;
        else
            Close();
    }

    void ShowYachtGold() => mYachtMoneyTxt.Text = PlayerRuntimeData.YachtGolds().ToString();
}
