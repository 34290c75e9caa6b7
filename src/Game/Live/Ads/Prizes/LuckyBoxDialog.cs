/*
 * Deals three rewards at random to three boxes and pays one for each video watched. Fill shuffles
 * the reward indexes over the buttons and wires them if the offer is open. A click then leads
 * through AdOffer.Watch to OnRewardedAdCompleted, which pays, shows the box as opened and, after
 * the third, closes the dialog. Closing uses up one bubble and runs the callback, however many
 * boxes were opened.
 */
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.AdvertisingData;

namespace Tobrellan.Game;

/// <summary>Three closed boxes from a bubble of the map; each opens for a video.</summary>
public class LuckyBoxDialog : TopPanel
{
    const AdPlacement Placement = AdPlacement.RewardedVideoLuckyBox;
    const int Boxes = 3;

    public SceneObject rewardBoxParentTrans = null!;   // from the template
    public Action? callback;

    readonly Dictionary<int, Button> boxBtnsDic = [];
    int watchedAdsNum;

    public static bool IsOnOffer => AdOffer.IsOpen(EAdsRewardType.EART_Bubble, Placement);

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    /// <summary>Runs when the dialog closes, whether or not a box was opened.</summary>
    public void SetCallBack(Action? cb) => callback = cb;

    protected override void Fill()
    {
        watchedAdsNum = 0;
        InitBoxDic();
        RefreshBoxBtnDic();
        DataAnalysis.RecordAdPlacementImpression(Placement, AdType.REWARDED_VIDEO);
    }

    public override void Close()
    {
        // Read before the base closes: only a dialog that was open may use up a bubble and run the
        // callback.
        var wasOpen = IsOpened;
        base.Close();
        if (!wasOpen)
            return;
        AdvertisingData.Instance.ConsumeBubbleCount();
        callback?.Invoke();
    }

    public void InitBoxDic()
    {
        boxBtnsDic.Clear();
        for (var i = 0; i < Math.Min(Boxes, rewardBoxParentTrans.Count); i++)
        {
            var button = rewardBoxParentTrans[i].Child("watchAdBtn")!;
            // The key is the reward index and not the place of the box, so the first box may well
            // hold reward 2. Later lookups by id depend on this.
            boxBtnsDic[GetRandomIndex()] = button.Get<Button>()!;
            ChangeBoxImg(button, isOpened: false);
        }
    }

    int GetRandomIndex()
    {
        // Leaves out the indexes already dealt: after 2 and 0 only 1 remains. The caller draws at
        // most three times after clearing, so the list is never empty here.
        var free = Enumerable.Range(0, Boxes).Except(boxBtnsDic.Keys).ToList();
        return free[Rand.Int(0, free.Count)];
    }

    public void RefreshBoxBtnDic()
    {
        var isShow = IsOnOffer;
        foreach (var (index, button) in boxBtnsDic)
        {
            // Without this, a second refresh would leave two handlers on a button and one click
            // would start two watches.
            button.Click.Clear();
            SetBtnGray(button.Object, !isShow);
            if (!isShow)
                continue;
            // The handler keeps this list, so the box pays what was looked up at the refresh and
            // not at the click.
            var rewards = AdvertisingData.Instance.GetADSReward(PlayerRuntimeData.PlayerMaxRegion(), EAdsRewardType.EART_Bubble, index);
            button.Click.Add(() => OnAdsBtnClick(index, rewards));
        }
    }

    public static void ChangeBoxImg(SceneObject adBtnTrans, bool isOpened)
    {
        adBtnTrans.Parent!.Child("idleImg")!.Shown = !isOpened;
        adBtnTrans.Parent.Child("openedImg")!.Shown = isOpened;
    }

    public static void SetBtnGray(SceneObject targetBtn, bool isGray) => AdOffer.SetGrey(targetBtn.Get<Button>()!, isGray);

    public void OnAdsBtnClick(int id, List<RewardInfo> rewards)
    {
        VoiceManager.PlayTouch(true);
        if (IsOpened)
            AdOffer.Watch(Placement, boxBtnsDic[id], () => OnRewardedAdCompleted(id, rewards));
    }

    public void OnRewardedAdCompleted(int id, List<RewardInfo> rewards)
    {
        // Paid before the check below: a player who has watched the video gets the reward even if
        // the dialog is gone by then. Only the display is skipped.
        AdOffer.Pay(rewards, EAdsRewardType.EART_Bubble, PlayerRuntimeData.PlayerMaxRegion(), PropIcon.GoldCity);
        if (this.Live() is null)
            return;
        watchedAdsNum++;
        ChangeBoxImg(boxBtnsDic[id].Object, isOpened: true);
        SetBtnGray(boxBtnsDic[id].Object, true);
        VoiceManager.PlayOpenBox(true);
        After(0.3, () =>
        {
            // Counted when the delay ends. The dialog closes before the rewards are shown.
            if (watchedAdsNum >= Boxes)
                Close();
            AdOffer.Show(rewards);
        });
    }
}
