/*
 * Presents a reward that is already granted and offers one more video until five have been seen in
 * a row. Show hands prop and count to Open, which lays out the items and starts LoadAds, a
 * coroutine that asks once a second whether a video is ready. Watching more and closing both go
 * through ShowRewardsAni: it lets icons fly, shrinks the panel, hides it and then runs the action
 * it was given. The reward lists also serve as a guard, since they become null on the first way
 * out and a second click then does nothing.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Game.GameNotifications;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Shows what a video has paid, and offers a diamond for one more.</summary>
public class WatchAdsRewardsPanel : WinBase
{
    const AdPlacement Placement = AdPlacement.RewardedVideoWatchMoreAd;
    const int WatchMoreStrID = 200313, LoadingStrID = 200692;
    const string AnimName_Normal = "UIguanggao01", AnimName_Gray = "UIguanggao02";
    const int MostExtraVideos = 5;
    const int LargeAmount = 50;
    const int FlightOrder = 162;

    // From the template
    public SceneObject bg = null!;
    public SceneObject itemsRoot = null!;
    public SceneObject title = null!;
    public SceneObject MoreHint = null!;
    public Button panelBtn = null!;
    public Button continueBtn = null!;
    public Button WatchMorebtn = null!;
    public Label watchMoreTxt = null!;
    public UISpineAnimCtrl adIconAnim = null!;

    bool isAdsComplete;
    List<int>? propIds, propCount;   // null once they fly

    /// <summary>The reward has been granted.</summary>
    public static void Show(int prop, int count) =>
        UIManager.OpenPanel(nameof(WatchAdsRewardsPanel), new UIParam().SetSingParam("rewards", new List<int> { prop }).SetSingParam("counts", new List<int> { count }));

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        WatchMorebtn.Click.Add(OnClickWatchMoreBtn);
        continueBtn.Click.Add(() => PanelBtnClose(isPanelBtn: false));
        panelBtn.Click.Add(() => PanelBtnClose(isPanelBtn: true));
    }

    public override void Open()
    {
        // Both lists must be there, with a count for each id, because ShowItems reads them side by
        // side. Two ids with one count are refused: the object is hidden and the base never opens.
        if (mParam?.GetParam("rewards") is not List<int> { Count: > 0 } ids || mParam.GetParam("counts") is not List<int> counts || counts.Count < ids.Count)
        {
            Log.Error("WatchAdsRewardsPanel  have no mParam set");
            Object.Shown = false;
            return;
        }
        (propIds, propCount) = (ids, counts);
        base.Open();
        PlayOpenAnimation();
        ShowItems(ids, counts);
        SetButtonsUsable(true);
        // Ends a poll left from an earlier opening, so that two never run side by side.
        Stop(nameof(LoadAds));
        Run(LoadAds(), nameof(LoadAds));
    }

    /// <summary>
    /// Takes the same animated way out as the continue button. The base is closed only at its end,
    /// in ReviveAnimFinishCallback.
    /// </summary>
    public override void Close() => PanelBtnClose(isPanelBtn: false);

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        Object.ToFront();
        OpenAnimFinishCallback();
        // Touch is off until the title has settled, 0.3 + 0.3 + 0.2 = 0.8 seconds later. The call
        // that turns it on again must use the same type and name.
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, false, true);
        VoiceManager.PlayGameWin(true);
        Tweens.Kill(bg);
        bg.LocalScale = title.LocalScale = Vector3.Zero;
        bg.ScaleTo(1, 0.3);
        // The title waits 0.3 seconds for the background to reach full size, then grows past its
        // own size and settles.
        Tweens.Line(title).Wait(0.3).Then(title.ScaleTo(1.2f, 0.3)).Then(title.ScaleTo(1, 0.2))
            .OnDone(() => TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, true, true));
    }

    void ShowItems(List<int> ids, List<int> counts)
    {
        ClearItems();
        for (var i = 0; i < ids.Count; i++)
        {
            // Gold or diamonds in the fourth place end the list, along with whatever comes after
            // them. Another prop in that place is shown and the list goes on.
            if (i == 3 && (EProp)ids[i] is EProp.EP_PropGolds or EProp.EP_PropDiamonds)
                break;
            var item = AssetsManager.LoadInstance("Assets/Common/Prefab/Rewards/RewardImgBig.prefab", itemsRoot)!.Add<RewardItem>();
            item.Object.LocalPosition = Vector3.Zero;
            item.FillInfo(ids[i], counts[i], cityId: PlayerRuntimeData.CanSelectWorld());
            item.Show(0.5f, 0.3f * i, 2);
        }
    }

    void ClearItems()
    {
        // Goes from the end, so that the indexes still to come hold even if a destroyed child
        // leaves the list at once.
        for (var i = itemsRoot.Count - 1; i >= 0; i--)
            itemsRoot[i].Destroy();
    }

    // One more video

    public void CheckIsAdsLoadComplete() => isAdsComplete = AdsManager.IsRewardedAdReady(Placement);

    IEnumerator<Wait> LoadAds()
    {
        // Asks before the first wait, so a video that is ready never shows the button as loading.
        for (CheckIsAdsLoadComplete(); !isAdsComplete; CheckIsAdsLoadComplete())
        {
            SetWatchMoreBtnGray(true);
            yield return Wait.Seconds(1);
        }
        CheckWatchMoreBtnState();
    }

    void CheckWatchMoreBtnState()
    {
        var watched = PlayerRuntimeData.GetWatchMoreCount();
        Log.Info("Videos seen in a row: " + watched);
        // Counts 0 to 4 keep the offer; at 5 the button and its hint disappear, and from then on a
        // tap on the panel closes it.
        var isOffered = watched is >= 0 and < MostExtraVideos;
        WatchMorebtn.Object.Shown = MoreHint.Shown = isOffered;
        if (!isOffered)
            return;
        SetWatchMoreBtnGray(false);
        // Reached only when a video is ready and offered, so a button that is still loading counts
        // as no impression.
        DataAnalysis.RecordAdPlacementImpression(Placement, AdType.REWARDED_VIDEO);
    }

    void SetWatchMoreBtnGray(bool isGray)
    {
        AdOffer.SetGrey(WatchMorebtn, isGray);
        watchMoreTxt.Text = LanguageManager.Instance.GetText(isGray ? LoadingStrID : WatchMoreStrID);
        adIconAnim.PlaySpineAnim(isGray ? AnimName_Gray : AnimName_Normal, isLoop: true);
    }

    void OnClickWatchMoreBtn()
    {
        // A click while the button still says loading is dropped.
        if (isAdsComplete)
            ShowRewardsAni(Global.Instance.WatchMoreAdsShow);
    }

    // Closing

    void PanelBtnClose(bool isPanelBtn)
    {
        // A tap on the panel closes it only when no further video is on offer, so a stray tap
        // can't throw the offer away. The continue button and Close pass regardless.
        if (!isPanelBtn || !WatchMorebtn.Object.ShownInTree)
            ShowRewardsAni(AskForReminders);
    }

    /// <summary>
    /// The continue button stays enabled; its second click is caught by the null check in
    /// ShowRewardsAni.
    /// </summary>
    void SetButtonsUsable(bool usable) => panelBtn.Enabled = WatchMorebtn.Enabled = usable;

    void ShowRewardsAni(Action after)
    {
        if (propIds is null || propCount is null)
            return;
        VoiceManager.PlayTouch(true);
        SetButtonsUsable(false);
        // A poll still running could light up the button and record an impression while the panel
        // leaves.
        Stop(nameof(LoadAds));
        ClearItems();
        // Only the first reward flies. The lists are dropped right after, which shuts the way for
        // further clicks.
        Fly(propIds[0], propCount[0]);
        propIds = propCount = null;
        // Half a second of waiting and half a second of shrinking: the panel is hidden one second
        // after the click, and only then does the next video or the request for reminders begin.
        bg.ScaleTo(0, 0.5).Delay(0.5).OnDone(() =>
        {
            ReviveAnimFinishCallback();
            after();
        });
    }

    // The icons belong to the layer: the last ones are still on their way when the panel hides.
    void Fly(int prop, int count)
    {
        // The counters that the icons fly to belong to different panels in the home scenes and
        // elsewhere. Without a target no icon flies, but the panel closes all the same.
        var targets = Scenes.Active.Name.Contains("Home")
            ? UIManager.GetExistencePanelByName<HomePlayerInfo>("HomePlayerInfoPanel")?.GetTargetTransform()
            : UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform();
        if (AnimationHelp.GetTarget(prop, targets) is not { } target)
            return;
        // Amounts below 50 send three icons, others five. They leave a tenth of a second apart, at
        // 0.03, 0.13, 0.23 and so on.
        for (var i = 0; i < (count < LargeAmount ? 3 : 5); i++)
        {
            var icon = AnimationHelp.GetTaskRewardFlyItem(Object.Parent, new() { isAd = true, startOrder = FlightOrder }, i)?.Get<RewardFlyItem>();
            icon?.FillInfo(AnimationHelp.GetRewardType(prop), prop, target, Duration: 0.7f, Delay: (i + 0.3f) / 10,
                needJump: false, stayMap: false, stayPos: false, FromLevBtn: false, doFadeLeadTime: 0.3f, isUsePropTail: false, Ease.OutQuad);
        }
    }

    public override void ReviveAnimFinishCallback()
    {
        // It has to be the base's Close: the override here would only lead back into
        // PanelBtnClose.
        base.Close();
        Object.Shown = false;
        base.ReviveAnimFinishCallback();
    }

    // Once for each installation, and never under a video that follows.
    static void AskForReminders()
    {
        var asked = $"EGNT_{EGameNoticeType.EGNT_FirstWatchAD}";
        if (Prefs.Int(asked) == 1)
            return;
        // Stored before the request, so it is not made again, whatever comes of it.
        Prefs.Set(asked, 1);
        CommonDefine.Common.CheckNotification(GameNotificationType.GNT_Advertising);
    }
}
