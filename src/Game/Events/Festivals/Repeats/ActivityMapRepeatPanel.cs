/*
 * Shows how far a cycle has come and hands out its gift. Fill reads the restaurant, makes the
 * items and calls RefreshUI, where each item compares its level with the record. New wins play
 * their show and call back PlaySliderAnim, which moves the bar once; with no new win the bar stays
 * put. Both ways end in CheckBoxAnimByStatus, which alone makes the play button usable after a
 * refresh. That button opens the next level, or in a full cycle takes the gift, after which
 * WaitCloseRepeatGiftBox draws the panel anew.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>The ten levels of a cycle side by side, and the gift that they lead to. What has come since the last look is celebrated.</summary>
public class ActivityMapRepeatPanel : TopPanel
{
    const int Play = 200004, Take = 200099;
    const int GiftOrder = 170;

    // From the template
    public Slider sliderPS = null!;
    public SceneObject sliderGlow = null!;
    public Label progressText = null!;
    public SpineAnimCtrl spineAnim = null!;
    public SceneObject boxEnterPoint = null!;
    public Button playBtn = null!;
    public Label playText = null!;
    public Button boxBtn = null!;
    public LimitBoardAni limitBoardAni = null!;
    public SceneObject itemParent = null!;
    public ActivityMapRepeatPanelItem itemObj = null!;

    public List<ActivityMapRepeatPanelItem> itemList = [];
    public int restaurantId = -1;
    public bool isFinish;
    public int oldSliderNum;
    public bool isPlayedProgressAnim;

    /// <summary>The lesson after the first gift.</summary>
    protected virtual int GiftLesson => 0;

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static int Count => Festival.GetRepeatLevelCount();

    int Steps => Festival.GetActivityRepeatStepCount(restaurantId);

    public ActivityMapRepeatPanel() => IsNeedClickBG = false;

    public override void Init()
    {
        base.Init();
        playBtn.Click.Add(OnPlayBtnClick);
        boxBtn.Click.Add(OnBoxBtnOnClick);
        itemObj.Object.Shown = false;
        limitBoardAni.Object.Shown = false;
    }

    protected override void Fill()
    {
        // No parameter, or an id of zero or less, becomes -1, the value that ActivityRepeatManager
        // passes to the same festival calls.
        restaurantId = mParam?.GetParamWithType<int>("restaurantId") is > 0 and var told ? told : -1;
        // Items survive from one opening to the next, so only the missing ones are copied. The
        // list grows with Count but does not shrink.
        while (itemList.Count < Count)
        {
            var made = itemObj.Object.Copy(itemParent);
            made.Shown = true;
            itemList.Add(made.Get<ActivityMapRepeatPanelItem>()!);
        }
        isPlayedProgressAnim = false;
        RefreshUI();
    }

    public void RefreshUI()
    {
        // Unusable until CheckBoxAnimByStatus runs, so nobody can start a level or take the gift
        // while the wins are still being shown.
        SetUsable(false);
        spineAnim.PlaySpineAnim("idle", true);
        // Read before the items' Init, which records new wins as played. The bar starts from this
        // older count and then moves to Steps.
        oldSliderNum = Festival.GetPlayRepeatWinAnimCount(restaurantId);
        isFinish = Steps >= Count;
        var moves = false;
        for (var i = 0; i < itemList.Count; i++)
        {
            // Set before Init, because Init may start the routine that calls it.
            itemList[i].SetAnimCallBack(PlaySliderAnim);
            // The |= still calls Init on each item after one has moved. A short-circuiting ||
            // would leave the later items undrawn.
            moves |= itemList[i].Init(i + 1, restaurantId);
        }
        playText.Text = LanguageManager.Instance.GetText(isFinish ? Take : Play);
        playBtn.Object.Shown = true;
        sliderGlow.Shown = false;
        ShowProgress(oldSliderNum);
        // With no new win no item calls back, so the button has to be released here.
        if (!moves)
            CheckBoxAnimByStatus();
    }

    void SetUsable(bool usable) => playBtn.Usable = usable;

    void ShowProgress(float steps)
    {
        // Max keeps an empty cycle from dividing by zero. With three of ten steps the bar stands
        // at 0.3.
        sliderPS.Value = steps / Math.Max(1, Count);
        // The cast cuts the fraction, so a bar on its way from 2 to 3 reads 2/10 until it arrives.
        progressText.Text = $"{(int)steps}/{Count}";
    }

    /// <summary>The first step that has landed moves the bar for all.</summary>
    public void PlaySliderAnim(float delayTime)
    {
        // Each item with a new win calls this, but one run already covers the whole distance from
        // oldSliderNum to Steps. Fill and the gift's end reset the flag.
        if (isPlayedProgressAnim)
            return;
        isPlayedProgressAnim = true;
        Run(SliderAnimaDelay(delayTime));
    }

    /// <summary>
    /// The delay comes from the item: its flight time plus 0.1 seconds, so the bar starts just
    /// after the landing.
    /// </summary>
    IEnumerator<Wait> SliderAnimaDelay(float delay)
    {
        if (Steps != oldSliderNum)
        {
            yield return Wait.Seconds(delay);
            sliderGlow.Shown = true;
            Tweens.Value((float)oldSliderNum, Steps, 0.5, ShowProgress).Owner(this);
            // One second covers the half-second tween and lets the glow stay a little. The exact
            // count is then written once more.
            yield return Wait.Seconds(1);
            sliderGlow.Shown = false;
            ShowProgress(Steps);
            Tweens.Steps(progressText.Object, null, (1.2f, 0.1f), (1, 0.1f));
            yield return Wait.Seconds(0.2);
        }
        CheckBoxAnimByStatus();
    }

    /// <summary>
    /// Ends each refresh. Steps doubles as the index of the next level: with three steps done,
    /// itemList[3] is level 4. The bound matters when there are no more items than steps.
    /// </summary>
    public void CheckBoxAnimByStatus()
    {
        if (isFinish)
            spineAnim.PlaySpineAnim("preClick", true);
        else if (Steps < itemList.Count)
            itemList[Steps].SetSelectedState(true);
        PlayButtonAnim(true);
        SetUsable(true);
    }

    public void PlayButtonAnim(bool isPlay)
    {
        // Ends an earlier breathing and resets the scale, so that two tweens do not run together
        // and stopping does not leave the button enlarged.
        Tweens.Kill(playBtn.Object);
        playBtn.Object.LocalScale = Vector3.One;
        if (isPlay)
            CDoTween.Common.PlayTransBreathingAnim(playBtn.Object, 1.1f, 0.6f, 1);
    }

    public void OnPlayBtnClick()
    {
        if (!isFinish)
        {
            Close();
            ActivitySceneManager.instance.Live()?.ShowRepeatLevel();
            MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear("LevelSelectPanel", false);
            return;
        }
        // Both buttons are locked while the gift is shown, so a second press cannot take another.
        // WaitCloseRepeatGiftBox unlocks them; OnHide frees the cross and Close frees both if the
        // show is cut short.
        SetUsable(false);
        CloseBtn?.Usable = false;
        VoiceManager.PlayTouch(true);
        PlayButtonAnim(false);
        playBtn.Object.Shown = false;
        OpenRepeatGiftBox();
    }

    void OpenRepeatGiftBox()
    {
        // The gift is taken before the animation, which only presents the prop that came back.
        var prop = Festival.TakeRepeatGift(restaurantId);
        AnimationHelp.ShowGiftRewardsAnimByTargetPos([prop], [1], boxEnterPoint.Position, GiftOrder, GiftBoxAnimObjName.General, 1,
            RewardsPanelCloseCallback, null, () => this.Live()?.spineAnim.PlaySpineAnim("received", true));
    }

    // The rewards still hide this panel, and no routine would start.
    void RewardsPanelCloseCallback()
    {
        if (this.Live() is not null && IsOpened)
            After(0.3, () => Run(WaitCloseRepeatGiftBox()));
    }

    /// <summary>
    /// Starts the next cycle on screen: the map's own display first, then this panel, then the
    /// entrance of the levels.
    /// </summary>
    IEnumerator<Wait> WaitCloseRepeatGiftBox()
    {
        ActivitySceneManager.instance.Live()?.RepeatManager.Live()?.UpdateActivityRepeat(false);
        isPlayedProgressAnim = false;
        RefreshUI();
        // RefreshUI may just have released the button through CheckBoxAnimByStatus, so it is held
        // back again until the levels have come in.
        PlayButtonAnim(false);
        SetUsable(false);
        itemList.ForEach(static item => item.PlayShowAnim());
        // Items enter 0.15 seconds apart by index, so the tenth comes after 1.5 seconds. Level 1
        // is selected only then, because the entrance hides every selection first.
        yield return Wait.Seconds(1.5);
        itemList[0].SetSelectedState(true);
        SetUsable(true);
        CloseBtn?.Usable = true;
        if (GiftLesson > 0)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.ActivityCyclesLevel, GiftLesson);
        PlayButtonAnim(true);
    }

    public void OnBoxBtnOnClick()
    {
        if (limitBoardAni.isOpened)
            limitBoardAni.CloseBoard(true);
        else
            limitBoardAni.DisplayBoard(true);
    }

    // A panel that comes between ends the show, which would have given the cross back.
    public override void OnHide() => CloseBtn?.Usable = true;

    public override void Close()
    {
        base.Close();
        // This can cut a routine before it gives the buttons back, so the lines below restore what
        // it would have left locked, breathing or glowing for the next opening.
        StopAll();
        PlayButtonAnim(false);
        limitBoardAni.CloseBoard(true);
        sliderGlow.Shown = false;
        SetUsable(true);
        CloseBtn?.Usable = true;
    }
}
