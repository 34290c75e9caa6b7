/*
 * Shows the received items until a tap sends them to the currency bar or the bag. Open reads the
 * parameters, and ChosePlayAni starts the gift box or goes to ShowRewards after 0.3 seconds; the
 * box ends in ShowRewards too, which makes the icons and sets Close as the next tap. Close shrinks
 * the title, then Leave calls back, starts the flight and has the object destroyed. SetNext keeps
 * one step on the button, or none while the panel is busy.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Shows what the player has just received, out of a gift box if wanted. It is in stock already.</summary>
public partial class RewardsPanel : WinBase
{
    const int const_twoRowThresdhold = 7;
    const float IconScale = 1.15f;

    public SceneObject? Place;   // the slot behind a reward
    public SceneObject? rewardItems;
    public List<int> propIds = [];
    public List<int> propCount = [];
    public Vector3 giftEndPos = new(0, -300, 0);
    public bool isTwoRow;
    public bool isShowBox;

    SceneObject body = null!;
    SceneObject? title, tapContinue;
    Button? mBGBtn;
    Action? callBack, flyEndCallBack, showGiftCallback;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        mBGBtn = Get<Button>();
        body = Child("bg")!;
        title = body.Child("BoxShowPart/TitleImg");
        tapContinue = Child("tocontinue");
    }

    public override void Open()
    {
        base.Open();
        if (mParam?.GetParam("ids") is not List<int> ids || mParam.GetParam("counts") is not List<int> counts)
        {
            Log.Warn("[Wrong Debug] Reward item is NULL ! Please Cheack NormalRewardPanel Parms!");
            // Goes past Close and its title animation. propIds is still empty, so Fly returns at
            // once and the object is destroyed half a second later.
            Leave();
            return;
        }
        (propIds, propCount) = (ids, counts);
        callBack = mParam.GetParam("callback") as Action;
        flyEndCallBack = mParam.GetParam("flyEndCallBack") as Action;
        showGiftCallback = mParam.GetParam("ShowGiftCallback") as Action;
        isShowBox = mParam.GetParam("showBox") is true;
        isTwoRow = ids.Count > const_twoRowThresdhold;
        // One of the two containers is chosen here, and the slots are both made in it and
        // collected from it when leaving.
        rewardItems = body.Child(isTwoRow ? "RewardItemsTwoRow" : "RewardItems");
        if (rewardItems is not null)
            rewardItems.Shown = true;
        Global.Instance.Live()?.SetRewardPanel(Object, false);
        ChosePlayAni();
    }

    void ChosePlayAni()
    {
        Object.Shown = true;
        PanelOpening();
        // Taps do nothing until ShowRewards or the waiting box sets a step.
        SetNext(null);
        if (mPanelImg is not null)
            mPanelImg.Alpha = 0.87f;
        foreach (var late in new[] { title, tapContinue })
        {
            if (late is not null)
                late.LocalScale = Vector3.Zero;
        }
        if (isShowBox)
        {
            // The title and the winning sound are left to the box: PlayGiftAnim brings the title,
            // OnShowGiftEnd the sound.
            After(0.3, PlayGiftAnim);
            return;
        }
        VoiceManager.PlayGameWin(true);
        PlayTitleAnim();
        After(0.3, () => ShowRewards(0.5f, 0.3f));
    }

    void ShowRewards(float duration, float gap)
    {
        // An id without a count is shown as 1: with three ids and two counts, the third gets 1.
        for (var i = 0; i < propIds.Count; i++)
            GetRewardImgBig(propIds[i], i < propCount.Count ? propCount[i] : 1, duration, gap * i);
        if (body.Child("BoxShowPart/ColorBelt") is { } belt)
        {
            belt.Shown = true;
            var paper = new List<Particles>();
            belt.AllBelow(paper);
            foreach (var kind in paper)
                kind.Play();
        }
        OpenAnimFinishCallback();
        // The tap works at once, although the icons appear one after another: with four rewards
        // and a gap of 0.3 the last starts at 0.9 seconds.
        SetNext(Close);
    }

    void GetRewardImgBig(int id, int count, float duration, float delay)
    {
        if (rewardItems is null || Place?.Copy(rewardItems) is not { } place)
            return;
        place.Shown = true;
        place.LocalScale = Vector3.Zero;
        place.ScaleTo(1, 0.25).Ease(Ease.OutBack).Delay(delay);
        // The slot stays even when no icon loads, and its position still counts in Leave.
        if (AssetsManager.LoadInstance("Assets/Common/Prefab/Rewards/RewardImgBig.prefab", place) is not { } icon)
            return;
        icon.LocalPosition = Vector3.Zero;
        var item = icon.Add<RewardItem>();
        item.FillInfo(id, count, false);
        item.Show(duration, delay, IconScale);
    }

    void PlayTitleAnim()
    {
        // The hint grows only after the title's bounce, so without a title it stays hidden too.
        if (title is null)
            return;
        Tweens.Kill(title);
        Tweens.Steps(title, () => tapContinue?.ScaleTo(1, 0.2), (1.2f, 0.2f), (0.85f, 0.16f), (1.05f, 0.16f), (0.95f, 0.16f), (1, 0.16f));
    }

    /// <summary>What the next tap does.</summary>
    void SetNext(Action? next)
    {
        if (mBGBtn is null)
            return;
        // Steps would pile up on the button otherwise, and one tap would run them all.
        mBGBtn.Click.Clear();
        mBGBtn.Usable = next is not null;
        if (next is not null)
            mBGBtn.Click.Add(next);
    }

    public void BGButtonInvoke()
    {
        if (mBGBtn is { Usable: true })
            mBGBtn.Press();
    }

    public override void OnBackKey() => BGButtonInvoke();

    public bool CheckNeedNotHud() => UIManager.CheckPanelOpeningByName("ActivityExchangeShop") || UIManager.CheckPanelOpeningByName("GeneralMapLotteryShop");

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        SetNext(null);
        tapContinue?.ScaleTo(0, 0.3);
        // Leave hangs on the end of the title's shrinking, so without a title it has to be called
        // directly.
        if (title is null)
            Leave();
        else
            title.ScaleTo(0, 0.3).OnDone(Leave);
    }

    void Leave()
    {
        callBack?.Invoke();
        var starts = new List<Vector3>();
        for (var i = 0; i < (rewardItems?.Count ?? 0); i++)
        {
            // Declared inside the loop, so that each OnDone hides its own slot.
            var place = rewardItems![i];
            // Taken before the shrinking, so the flight starts where the slot was seen.
            starts.Add(place.Position);
            // After a quick tap the slot may still be growing, or waiting for its delay to start.
            Tweens.Kill(place);
            place.ScaleTo(0.7f, 0.2).OnDone(() => place.Shown = false);
        }
        Fly(starts);
        PropManager.SuperHeartCtl(true, 0, 0);
        ReviveAnimFinishCallback();
        Global.Instance.Live()?.SetRewardPanel(Object, true);
        mPanelImg.Live()?.FadeTo(0, 0.4);
        // A little longer than the 0.4 seconds of the backdrop's fade, which would be cut off
        // otherwise.
        Tweens.Call(0.5, Object.Destroy);
    }

    void Fly(List<Vector3> starts)
    {
        if (propIds.Count == 0 || World.Tagged("UICanvas")?.Child("Top") is not { } top)
            return;
        var data = new AnimationHelp.FlyItemData { isBuildAward = true, propsPos = starts, startOrder = 151 };
        // Tested first: while one of these shops is open, the rewards go to the bag, whatever bar
        // the scene has.
        if (CheckNeedNotHud())
            AnimationHelp.ShowRewardsAnim2Bag(top, propIds, propCount, data, flyEndCallBack);
        else if (Targets() is { Count: > 0 } targets)
            AnimationHelp.ShowTaskRewardsAnim(top, targets, propIds, propCount, data, flyEndCallBack);
    }

    /// <summary>
    /// Matches part of the name, so "Home4" counts as a home scene as well.
    /// </summary>
    static List<SceneObject>? Targets() => Scenes.Active.Name.Contains("Home")
        ? UIManager.GetPanelByName<HomePlayerInfo>("HomePlayerInfoPanel")?.GetTargetTransform()
        : UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform();

    /// <summary>
    /// Open overwrites this with its own parameter, even with null, so it has to be called after
    /// Open to last.
    /// </summary>
    public void SetCallBack(Action? callback) => callBack = callback;
    /// <summary>
    /// Counts only if set before PlayGiftAnim reads it, 0.3 seconds after opening.
    /// </summary>
    public void SetGiftEndPos(Vector3 position) => giftEndPos = position;

    // Opening a chest once more
    [Pending] public void SetOneMoreBtn(AdsChestItem touchItem) { }
}
