/*
 * Shows the week's challenge: the restaurant, the chain of level buttons, the final chest, the
 * timers and the checkpoint wheel. Fill rebuilds it all from the activity singleton at each
 * opening, and OpenAnimFinishCallback then plays what the last level changed: first the unlocking,
 * then the wheel. The wheel takes the place of the main panel until its Closed callback brings
 * that back. Level buttons and the play button share OnPlayButtonClick, which opens the current
 * level.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The cooking challenge: this week's restaurant and the chain of its levels.</summary>
public sealed class RestaurantChallengePanel : OfferPanel
{
    const string RestaurantBuildPath = "Assets/Activity/RestaurantChallenge/Restaurant_";
    const int Rules = 4033, ExchangeLesson = 4034;

    // From the template
    public List<ChallengeLvlBtn> LevelBtnList = [];
    public EventLevelView LevelView = null!;
    public RSTurntablePanel TurntablePanel = null!;
    public SceneObject MainPanel = null!, BuildPos = null!, LockTrans = null!, TouchPad = null!;
    public Button _helpButton = null!, _playButton = null!, _finalRewardsButton = null!, _exchangeBtn = null!;
    public Image RewardBox = null!;
    public ClipPlayer BoxMotion = null!;
    public Countdown _timerText = null!, _exchangeLeftTime = null!;
    public RewardBubble _rewardsInfoBubble = null!;
    public HelpPage _helpPanel = null!;

    /// <summary>
    /// The loaded instance of the restaurant, owned here and destroyed before another is loaded.
    /// </summary>
    SceneObject? building;

    static RestaurantChallengeActivity Challenge => RestaurantChallengeActivity.Instance;

    public override void Init()
    {
        base.Init();
        _helpButton.Click.Add(() => _helpPanel.Show(true));
        _helpPanel.Get<Button>()!.Click.Add(() => _helpPanel.Show(false));
        _playButton.Click.Add(OnPlayButtonClick);
        _finalRewardsButton.Click.Add(FinalRewardOnClick);
        _exchangeBtn.Click.Add(OnExchangeBtnClick);
        TurntablePanel.Closed = CloseTurntable;
        // Done once for each button; Fill later changes only the level that a button shows, not
        // its callbacks.
        foreach (var button in LevelBtnList)
            button.SetButtonClickAction(OnPlayButtonClick, OnCheckPointLevelClick);
    }

    protected override void Fill()
    {
        // Comes first, since the steps below read the level list, the progress and the region from
        // the activity.
        Challenge.LoadLocalSave();
        Challenge.LevelInfoBeforeOpenPanel = EventLevelView.CityLevel(Challenge.LevelInfoBeforeOpenPanel);
        // Clears the mark that a level has ended, so the hub does not queue this panel again for
        // the same result. The unlock mark is separate and is still needed after the opening
        // animation.
        Challenge.OnShowRestaurantChallengePanel();
        InviteFriendsWindow.ShowCounters();
        LevelView.Reset();
        _rewardsInfoBubble.CloseAtOnce();
        (_helpPanel.Object.Shown, TurntablePanel.Object.Shown, LockTrans.Shown, TouchPad.Shown) = (false, false, false, true);
        LoadRestaurantBuild();
        RefreshLevelBtns();
        RefreshFinalRewardAnim();
        // Once all levels are won there is nothing to play, and the button is disabled.
        _playButton.Usable = Challenge.CheckHaveLevel();
        _timerText.Ask(static () => Challenge.GetActivityLeftTime().TotalSeconds);
        // The exchange is offered only while the event runs and after a win has been recorded;
        // HistoryRecord stays when a loss sets Progress back.
        _exchangeBtn.Object.Shown = Challenge.CheckActivityIsActive() && PlayerRuntimeData.GetLocalChallengeData()?.HistoryRecord > 0;
        _exchangeLeftTime.Ask(static () => Challenge.GetActivityLeftTime().TotalSeconds, Common.GetActivityRemainTimeTxt);
    }

    public void LoadRestaurantBuild()
    {
        building.Live()?.Destroy();
        // Region 0 means that no challenge is stored, and then no building is loaded.
        building = Challenge.RestaurantID is > 0 and var region ? AssetsManager.LoadInstance($"{RestaurantBuildPath}{region}.prefab", BuildPos) : null;
    }

    public void RefreshLevelBtns()
    {
        for (var i = 0; i < LevelBtnList.Count; i++)
        {
            // The template has a fixed row of buttons; those beyond the number of levels are
            // hidden and not filled.
            LevelBtnList[i].Object.Shown = i < Challenge.LevelList.Count;
            if (i < Challenge.LevelList.Count)
                LevelBtnList[i].InitButton(Challenge.LevelList[i]);
        }
    }

    public void RefreshFinalRewardAnim()
    {
        var isTaken = PlayerRuntimeData.GetLocalChallengeData()?.FinalReward == true;
        RewardBox.Sprite = Assets.Load<Sprite>(isTaken ? "art/ui/chest-plum-open" : "art/ui/chest-plum");
        // The box shakes only while its reward can be claimed: all levels are won and it has not
        // been taken.
        BoxMotion.Play(!isTaken && Challenge.HasWonAll ? "shake" : "rest");
    }

    // After it has come in: what the last level changed

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // The panel may have been closed while it was still coming in; then nothing more is
        // played.
        if (!IsOpened)
            return;
        if (Challenge.IsNeedUnlockAnim())
        {
            // The list counts from 0 and levels from 1, so with Progress 5 the index 5 is the
            // button of level 6. IsNeedUnlockAnim holds only while a level is left, which keeps
            // the index within LevelList.
            Unlock(LevelBtnList[Challenge.Progress]);
            // Unlock calls CheckTurntable itself when its animation is done, so the wheel does not
            // open over the lock.
            return;
        }
        GuidedSteps.Give(Rules, OnPlayButtonClick);
        CheckTurntable();
    }

    void Unlock(ChallengeLvlBtn button)
    {
        LockTrans.Shown = true;
        // One lock serves all buttons, so it is moved to the button that opens.
        LockTrans.Position = button.Object.Position;
        LockTrans.Get<ClipPlayer>()!.Play("dakai", done: () =>
        {
            LockTrans.Shown = false;
            button.ToBlue();
            GuidedSteps.Give(ExchangeLesson);
            CheckTurntable();
        });
    }

    /// <summary>The free spin of a checkpoint that was just won begins by itself.</summary>
    void CheckTurntable()
    {
        // Fill shows the pad, and both ways through OpenAnimFinishCallback end here, where it is
        // hidden again.
        TouchPad.Shown = false;
        // Only a checkpoint that is exactly the current progress and has no recorded spin opens
        // its wheel. With Progress 0 no level is found, and a wheel with only the ad spin left
        // waits for a click.
        if (!BeginnerGuideManager.IsTutorialOpening && Challenge.IsCheckPointLevel(Challenge.Progress) && Challenge.GetCheckPointState(Challenge.Progress) == 0)
            OnCheckPointLevelClick(Challenge.GetLevelInfoByLvl(Challenge.Progress)!);
    }

    public void OnCheckPointLevelClick(LevelInfo li)
    {
        // The main panel is hidden only after it has faded, while the wheel already opens over it.
        MainPanel.Get<Fader>()!.FadeTo(0, 0.3).OnDone(() => MainPanel.Shown = false);
        TurntablePanel.Open(li);
    }

    void CloseTurntable()
    {
        MainPanel.Shown = true;
        MainPanel.Get<Fader>()!.FadeTo(1, 0.3);
        // A spin may have used up the wheel, so the buttons are filled again to drop its sign.
        RefreshLevelBtns();
    }

    // Buttons

    public void OnPlayButtonClick()
    {
        _rewardsInfoBubble.CloseAtOnce();
        // After the end of the event, or with all levels won, no level view opens.
        if (!Common.RefuseAfterEnd(Challenge.CheckActivityIsActive()) && Challenge.GetCurrentLevelInfo() is { } level)
            LevelView.Open(level, this);
    }

    public void FinalRewardOnClick()
    {
        // Null means that the reward was claimed before, or that the table has none.
        if (Challenge.GetFinalRewards() is not { } rewards)
            return;
        var gift = rewards.ConvertAll(static item => new Goods(item.itemId, item.param));
        // Until all levels are won, a click only shows or hides a preview of the gift.
        if (!Challenge.HasWonAll)
        {
            _rewardsInfoBubble.Toggle(_finalRewardsButton.Object, gift);
            return;
        }
        // Marked as taken before the gift is granted, so that another click finds nothing to
        // claim.
        Challenge.SetFinalReward();
        Gift.Grant(gift);
        RefreshFinalRewardAnim();
        Gift.Show(gift, _finalRewardsButton.Object, 2, box: Common.GiftBoxAnimObjName.Challenge);
        UIManager.GetExistencePanelByName<RewardsPanel>("RewardsPanel")?.SetGiftEndPos(new(0, -100, 0));
    }

    public void OnExchangeBtnClick()
    {
        VoiceManager.PlayTouch(true);
        if (Common.RefuseAfterEnd(Challenge.CheckActivityIsActive()))
            return;
        Close();
        if (UIManager.OpenPanel("ActivityExchangeShop", new UIParam().SetSingParam("ShopID", 1)) is ActivityExchangeShop shop)
            shop.SetCloseFinishCB(static () =>
            {
                // The event may run out while the shop is open; the panel comes back only if it is
                // still active.
                if (Challenge.CheckActivityIsActive())
                    UIManager.OpenPanel(RestaurantChallengeActivity.PANEL_NAME);
            });
    }

    public override void OnBackKey()
    {
        // Goes from the innermost view outwards, so one press closes one layer. The wheel decides
        // for itself, and ignores the key while a free spin waits.
        if (_helpPanel.Object.Shown)
            _helpPanel.Show(false);
        else if (LevelView.IsOpen)
            LevelView.Close();
        else if (TurntablePanel.Object.Shown)
            TurntablePanel.OnBackKey();
        else
            base.OnBackKey();
    }

    public override void Close()
    {
        // The city level that Fill remembered is put back only if the panel is open, and before
        // the base class closes it.
        if (IsOpened)
            EventLevelView.PutBack(Challenge.LevelInfoBeforeOpenPanel);
        base.Close();
    }
}
