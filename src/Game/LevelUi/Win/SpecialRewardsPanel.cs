/*
 * Reads prop IDs, counts and two callbacks from the opening parameters and makes one item per
 * prop. The end of the opening animation starts ShowRewardsPanelAnim for the first item, and a
 * press of the continue button starts it for the next. After the last item the button sends the
 * icons flying and closes the panel. currentShowIndex tells both how far the show has come, and
 * the button rests while an item comes in.
 */
namespace Tobrellan.Game;

/// <summary>Presents special props one by one, each with what it does. They are in stock already.</summary>
public partial class SpecialRewardsPanel : WinBase
{
    const float WordsAfter = 0.9f;
    const int FlightOrder = 164;

    // From the template
    public Button continueBtn = null!;
    public SceneObject rewardItemObj = null!;
    public SceneObject itemContent = null!;
    public Fader describeCanvasGroup = null!;
    public Fader continueTextCanvasGroup = null!;

    public SceneObject? topParent;
    public List<int> propIds = [];
    public List<int> propCount = [];
    public Action? callBack, flyEndCallBack;
    public List<SpecialRewardsItem> listRewardItem = [];
    public int currentShowIndex;   // so many were shown

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        topParent = World.Tagged("UICanvas")?.Child("Top");
        Object.SetParent(topParent);
        continueBtn.Click.Add(OnContinueButtonClick);
    }

    public override void Open()
    {
        base.Open();
        propIds = mParam?.GetParam("ids") as List<int> ?? [];
        propCount = mParam?.GetParam("counts") as List<int> ?? [];
        callBack = mParam?.GetParam("callback") as Action;
        flyEndCallBack = mParam?.GetParam("flyEndCallBack") as Action;
        // Each ID needs a count; surplus counts are let through. Close calls callBack in this case
        // too, so whoever waits for the panel goes on.
        if (propIds.Count == 0 || propCount.Count < propIds.Count)
        {
            Log.Error("SpecialRewardsPanel was opened without a reward");
            Close();
            return;
        }
        MakeItems();
        PlayOpenAnimation();
        Object.ToFront();
        currentShowIndex = 0;
        describeCanvasGroup.Alpha = continueTextCanvasGroup.Alpha = 0;
        continueBtn.Usable = false;
    }

    void MakeItems()
    {
        // The template is hidden before it is copied, as each item is to appear only when its turn
        // comes in ShowRewardsPanelAnim.
        rewardItemObj.Shown = false;
        foreach (var old in listRewardItem)
            old.Object.Destroy();
        listRewardItem.Clear();
        for (var i = 0; i < propIds.Count; i++)
        {
            var item = rewardItemObj.Copy(itemContent).Get<SpecialRewardsItem>()!;
            item.SetData(propIds[i], propCount[i], i);
            listRewardItem.Add(item);
        }
    }

    /// <summary>
    /// Sets at once what the end of ShowRewardsPanelAnim would set, since a run cut short would
    /// leave the button dead.
    /// </summary>
    public override void OnShow()
    {
        // Another panel has covered it while an item came in.
        if (IsOpened && !continueBtn.Usable && currentShowIndex > 0)
            (describeCanvasGroup.Alpha, continueTextCanvasGroup.Alpha, continueBtn.Usable) = (1, 1, true);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        ShowNext();
    }

    void ShowNext()
    {
        // Two runs at once would both raise currentShowIndex and hurry past an item.
        Stop(nameof(ShowRewardsPanelAnim));
        Run(ShowRewardsPanelAnim(), nameof(ShowRewardsPanelAnim));
    }

    IEnumerator<Wait> ShowRewardsPanelAnim()
    {
        continueBtn.Usable = false;
        if (currentShowIndex > 0)
        {
            listRewardItem[currentShowIndex - 1].PlayFlyAnimtion();
            FadeWords();
            yield return Wait.Seconds(0.35);
        }
        // The index is used first, then raised, so in the next run currentShowIndex - 1 is the
        // item still on screen. Open and OnContinueButtonClick make sure that one is left.
        var item = listRewardItem[currentShowIndex++];
        item.Object.Shown = true;
        var seconds = item.PlayShowAnimtion();
        VoiceManager.PlaySpecialReward(true);
        yield return Wait.Seconds(WordsAfter);
        describeCanvasGroup.FadeTo(1, 0.1);
        // Waits out the rest of the clip: with one of 2 s, the button works 2.1 s after the item
        // appeared. A clip shorter than 0.9 s adds no wait here.
        yield return Wait.Seconds(Math.Max(0, seconds - WordsAfter));
        continueTextCanvasGroup.FadeTo(1, 0.1);
        yield return Wait.Seconds(0.1);
        continueBtn.Usable = true;
    }

    void FadeWords()
    {
        describeCanvasGroup.FadeTo(0, 0.1);
        continueTextCanvasGroup.FadeTo(0, 0.1);
    }

    public void OnContinueButtonClick()
    {
        if (currentShowIndex < listRewardItem.Count)
        {
            ShowNext();
            return;
        }
        // A second press would let the prizes fly twice. Closing after 0.5 s leaves time for the
        // 0.2 s of shrinking in Fly.
        continueBtn.Usable = false;
        FadeWords();
        Fly();
        After(0.5, Close);
    }

    public override void OnBackKey()
    {
        if (continueBtn.Usable)
            continueBtn.Press();
    }

    void Fly()
    {
        var starts = new List<Vector3>();
        // Items appear in order, so the shown ones are the front of the list, and starts matches
        // propIds by index.
        foreach (var item in listRewardItem.TakeWhile(static item => item.Object.Shown))
        {
            starts.Add(item.iconImage.Object.Position);
            Tweens.Kill(item.Object);
            item.ScaleTo(0.7f, 0.2).OnDone(() => item.Object.Shown = false);
        }
        var data = new AnimationHelp.FlyItemData { propsPos = starts, isBuildAward = true, startOrder = FlightOrder };
        var targets = UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform();
        AnimationHelp.ShowTaskRewardsAnim(topParent!, targets, propIds, propCount, data, flyEndCallBack);
    }

    public override void Close()
    {
        base.Close();
        callBack?.Invoke();
        PlayReviveAnimation();
        StopAll();
    }
}
