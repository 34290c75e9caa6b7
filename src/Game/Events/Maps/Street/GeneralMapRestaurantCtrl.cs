/*
 * Shows one restaurant of the street and answers taps on it. Init reads its state from
 * FestivalActivityData and picks the locked or unlocked look, then CheckRestaurantOpenState adds
 * the closed sign or the countdown of the time left. That method registers itself for the
 * countdown's end, so the sign changes without outside help. Taps lead to the next level, to a
 * board that explains, or to the offer of the pass, and BoughtVipCallback updates the view after a
 * purchase. restaurantId must be set before anything else, as nearly all lookups use it.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>A restaurant on an event map's street: being built, open for a time, closed again, or open for good with its pass.</summary>
public partial class GeneralMapRestaurantCtrl : Component
{
    static readonly Color closedTint = Color.Parse("#B8B0D4");

    const float MoveSeconds = 0.4f;

    // From the scene
    public SpineAnimCtrl restaurantSpineCtrl = null!;
    public SpineAnimCtrl? repeatSpineCtrl;
    public SceneObject? repeatPlay;
    public Image? walls;
    public SceneObject levelGo = null!;
    public Slider levelSliderImage = null!;
    public Label levelSliderText = null!;
    public Button? playButton;
    public SceneObject levelButtonImage = null!;
    public SceneObject vipGo = null!;
    public SceneObject restaurantLock = null!;
    public Countdown restaurantLockTimeText = null!;
    public SceneObject unlockPSPoint = null!;
    public LimitBoardAni closeTipsAni = null!;
    public Label closeTipsText = null!;
    public SceneObject openLeftTimeGo = null!;
    public Countdown openLeftTimeText = null!;
    public SceneObject resCloseGo = null!;
    public SceneObject earlyAccessGo = null!;
    public Button? earlyAccessButton;
    public ClipPlayer anim = null!;

    public int restaurantId = -1;
    public int restaurantIndex = -1;
    /// <summary>
    /// A copy taken in Init and again in BoughtVipCallback; an unlock at any other time isn't seen
    /// until one of them runs.
    /// </summary>
    public bool unlockStatus;
    /// <summary>
    /// Decides between first and second tap in OnPlayButtonClick, so it has to follow the board
    /// however that closes.
    /// </summary>
    public bool isShowLimitBoard;
    public Action? playUnlockAnimCallBack;
    public GeneralMapRestaurantVipBubble? vipBubble;

    public int RestaurantId => restaurantId;
    public int RestaurantIndex => restaurantIndex;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    public override void OnCreate()
    {
        SetRestaurantLockShowState(false);
        playButton?.Click.Add(OnPlayButtonClick);
        earlyAccessButton?.Click.Add(OnEarlyAccessButtonClick);
    }

    public void Init(int restaurantId)
    {
        this.restaurantId = restaurantId;
        restaurantIndex = Festival.GetActivityRestaurantIndex(restaurantId);
        unlockStatus = Festival.CheckActivityRestaurantUnlock(restaurantId);
        if (unlockStatus)
            ShowUnlockStatus();
        else
            ShowLockStatus();
        // Comes after unlockStatus has been set, because CheckNeedShowClose reads it.
        CheckRestaurantOpenState();
        CheckCloseTipsText();
    }

    public void ShowUnlockStatus()
    {
        // Unlocked but not yet built: it keeps looking locked, so that the opening animation has a
        // building site to start from.
        if (!Festival.GetIsPlayedActivityBuildUnlockAnim(restaurantId))
        {
            ShowLockStatus();
            return;
        }
        restaurantSpineCtrl.PlaySpineAnim("idle", true);
        SetRestaurantLockShowState(false);
        var (repeats, hasPass) = (Festival.GetActivityRestaurantIsRepeat(restaurantId), Festival.GetActivityVipState(restaurantId));
        levelGo.Shown = !repeats;
        repeatSpineCtrl.Live()?.Object.Shown = repeats;
        levelButtonImage.Shown = !Festival.CheckActivityRestaurantIsPass(restaurantId);
        vipGo.Shown = !hasPass;
        earlyAccessGo.Shown = false;
        // The bubble is made only for restaurants without the pass, the first time it is needed.
        if (!hasPass)
            InstantiateVIPObj();
        if (repeats)
            RefreshRepeat();
        else
            ShowProgress();
    }

    void ShowProgress()
    {
        var levels = Festival.GetActivityRestaurantLevels(restaurantId);
        // Only levels in state 2 count as passed: 3 of 12 give the text 3/12 and a bar at 0.25.
        var passed = levels.Values.Count(static state => state == 2);
        levelSliderText.Text = $"{passed}/{levels.Count}";
        // Without levels the division would give NaN, so the bar stays at 0.
        levelSliderImage.Value = levels.Count > 0 ? (float)passed / levels.Count : 0;
    }

    public void ShowLockStatus()
    {
        restaurantSpineCtrl.PlaySpineAnim("done");
        levelGo.Shown = vipGo.Shown = false;
        repeatSpineCtrl.Live()?.Object.Shown = false;
        earlyAccessGo.Shown = true;
        SetRestaurantLockShowState(true);
    }

    void SetRestaurantLockShowState(bool isShow)
    {
        restaurantLock.Shown = isShow;
        // The countdown runs only while the lock can be seen.
        if (isShow)
            restaurantLockTimeText.Ask(() => Festival.GetRestaurantUnlockCountDown(restaurantId), GetActivityRemainTimeTxt);
        else
            restaurantLockTimeText.Stop();
    }

    // Open or closed

    public bool CheckNeedShowClose() => unlockStatus && !Festival.GetActivityVipState(restaurantId) && !CheckNeedShowOpenLeftTime();

    public bool CheckNeedShowOpenLeftTime() => Festival.IsPassOnSale(restaurantId);

    public void CheckRestaurantOpenState()
    {
        // Stopped first, because the method may return below without starting the countdown again.
        openLeftTimeText.Stop();
        // Closed means unlocked, without the pass, and the pass no longer on sale. The sign also
        // needs the building to be finished, while the tint of the walls and the grey button
        // follow closed alone.
        var (closed, isBuilt) = (CheckNeedShowClose(), Festival.GetIsPlayedActivityBuildUnlockAnim(restaurantId));
        resCloseGo.Shown = closed && isBuilt;
        walls.Live()?.Tint = closed ? closedTint : Color.White;
        if (playButton.Live() is { } play)
            SetTargetGray(play.Object, closed, false);
        openLeftTimeGo.Shown = !closed && isBuilt && CheckNeedShowOpenLeftTime();
        if (!openLeftTimeGo.Shown)
            return;
        // The method adds itself on each call, so without the Clear the handlers would pile up and
        // one ending would run it several times.
        openLeftTimeText.Over.Clear();
        openLeftTimeText.Over.Add(CheckRestaurantOpenState);
        openLeftTimeText.Ask(static () => Festival.GetVipSaleLeftTime(), GetActivityRemainTimeTxt);
    }

    /// <summary>A lesson shows how the sign looks when the time runs out.</summary>
    public void ShowCloseTutorial()
    {
        // Changes only what is seen, not the festival's data, so EndCloseTutorial can restore the
        // true state by working it out again.
        resCloseGo.Shown = false;
        openLeftTimeText.Stop();
        openLeftTimeGo.Shown = true;
        openLeftTimeText.Get<Label>()!.Text = "00:00:00";
    }

    public void EndCloseTutorial() => CheckRestaurantOpenState();

    // The board that explains

    void CheckCloseTipsText() => closeTipsText.Text = LanguageManager.Instance.GetText(GetCloseTipsTextId());

    int GetCloseTipsTextId()
    {
        if (!Festival.CheckActivityRestaurantIsPass(restaurantId))
            return 400520;
        // The index counts from 0: in a street of five, index 4 is the last, since 4 + 1 = 5, and
        // it gets text 201113 whatever else has been passed.
        var isLast = restaurantIndex + 1 == Festival.GetActivityRestaurantIdArray().Length;
        return !isLast && Festival.CheckUnlockRestaurantIsWholePass() ? 201114 : 201113;
    }

    void ShowBoard()
    {
        // The board can also close without CloseBoard; unless the flag is reset then, the next tap
        // would count as the second.
        closeTipsAni.SetCloseCallback(() => isShowLimitBoard = false);
        closeTipsAni.DisplayBoard(true);
        isShowLimitBoard = true;
        // At the edge of the view half of its words would be cut off.
        GeneralMapSceneManagerBase.instance.Live()?.MoveToTargetPos(Object, MoveSeconds);
    }

    void CloseBoard()
    {
        closeTipsAni.CloseBoard(true);
        isShowLimitBoard = false;
    }

    // Taps

    public void OnPlayButtonClick()
    {
        if (!unlockStatus)
            return;
        var isPassed = Festival.CheckActivityRestaurantIsPass(restaurantId);
        // Until the opening has been shown, taps on an unpassed restaurant do nothing.
        if (!isPassed && !Festival.GetIsPlayedActivityBuildUnlockAnim(restaurantId))
            return;
        // Still open and not yet passed: the tap goes straight to the next level and needs no
        // board.
        if (!isPassed && !Festival.CheckActivityRestaurantClose(restaurantId))
        {
            VoiceManager.PlayTouch(true);
            GeneralMapSceneManagerBase.instance.Live()?.ShowRestaurantNextLevel(restaurantId, false, true);
            return;
        }
        // The first tap explains, the second one offers the pass.
        if (!isShowLimitBoard)
        {
            ShowBoard();
            return;
        }
        CloseBoard();
        // For a passed restaurant the second tap merely closes the board, as there is nothing to
        // offer.
        if (!isPassed)
            OpenVipPanel();
    }

    public void OnEarlyAccessButtonClick() => OpenVipPanel();

    public void OpenVipPanel() => PassOffer.Open(restaurantId, EShopEnterSource.ACTIVITY_VIP_RESTAURANTCLOSE);

    // The pass

    void InstantiateVIPObj()
    {
        // Can be called repeatedly: a living bubble is kept, and if none can be made the method
        // just leaves.
        if (vipBubble.Live() is not null || MapTemplates.Make(Festival.GetRestaurantVipBubblePrefabPath(-1), vipGo) is not { } bubble)
            return;
        vipBubble = bubble.Get<GeneralMapRestaurantVipBubble>();
        vipBubble?.SetData(restaurantId);
        bubble.LocalPosition = Vector3.Zero;
        bubble.Shown = true;
    }

    public SceneObject GetVipButton()
    {
        InstantiateVIPObj();
        // Falls back to the bubble's holder when there is no bubble or it has no button, so the
        // caller still gets an object.
        return vipBubble.Live()?.vipButton?.Object ?? vipGo;
    }

    public void SetVipBubbleMoving(bool moves) => vipBubble.Live()?.Object.GetBelow<Breathe>(hidden: true)?.Enabled = moves;

    public void BoughtVipCallback()
    {
        vipGo.Shown = false;
        CloseBoard();
        // Read again before the open state is worked out, since the pass may have unlocked the
        // restaurant, and a stale value would give the wrong sign.
        unlockStatus = Festival.CheckActivityRestaurantUnlock(restaurantId);
        CheckRestaurantOpenState();
    }

    void RefreshRepeat()
    {
        var (step, total) = (Festival.GetActivityRepeatStepCount(restaurantId), Festival.GetRepeatLevelCount());
        if (repeatPlay.Live() is { } play)
        {
            // Each refresh would otherwise add another pulse on top of the running one. The size
            // is reset as well, because the old pulse may stop halfway.
            Tweens.Kill(play);
            play.LocalScale = Vector3.One;
            if (step != total)
                play.ScaleTo(1.1f, 0.6).Ease(Ease.Linear).Loops(0, backAndForth: true);
        }
        // At step 3 of 5 the button pulses and the figure idles; at 5 of 5 the button is still and
        // the figure plays preClick.
        repeatSpineCtrl.Live()?.PlaySpineAnim(step == total ? "preClick" : "idle", true);
    }
}
