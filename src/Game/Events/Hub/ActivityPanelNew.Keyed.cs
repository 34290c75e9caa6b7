/*
 * Keeps buttons that are made on demand, with activities, sale packs and server events sharing the
 * same tables by number. Remember files a new button with its label, then Seed stores when it ends
 * and calls UpdateRemainTime, which shows, hides and labels it. That order matters, since an
 * unknown key is passed over. For a fresh round, ForgetKeyedTimes drops all ends, the sources seed
 * again, and HideUnseeded hides whatever got none.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// Buttons that are made when they are needed, each known by a number: rows of the activity table, sale packs, the older server's event.
public partial class ActivityPanelNew
{
    public const int contAdsID = 100009;
    const int FirstSaleKey = 100111;
    const int LeftBar = 1;
    const string RewardButton = "RewardBtn";
    const string SaleTemplate = "Assets/CommonPanel/Prefab/Enter/CommonGiftBtn.prefab";

    /// <summary>
    /// Offers with a look of their own, by the pack's activity name. The value ends the name of the
    /// fallback emblem, as in sale-idle2.
    /// </summary>
    static readonly Dictionary<string, string> seasonalLooks = new()
    {
        ["ChristmasOffer"] = "idle",
        ["NewYearOffer"] = "idle1",
        ["SpringFestivalOffer"] = "idle2",
        ["ValentineOffer"] = "idle3",
    };

    public Dictionary<int, SceneObject> actBtns = [];
    public Dictionary<int, Label> mTimerTxt = [];
    public Dictionary<int, int> mLocalRemainSec = [];

    /// <summary>
    /// Moments and not seconds, so the time left comes from the server clock at each update and
    /// does not drift when updates are missed.
    /// </summary>
    readonly Dictionary<int, DateTime> keyedEnds = [];

    static ActivityInfoTable Activities => CDManager.Data<ActivityInfoTable>();

    /// <summary>
    /// Moves a pack's title key into a range of its own, because activities use the same tables:
    /// title 5 becomes 100116.
    /// </summary>
    public static int CreatFakeKey(int idx) => idx + FirstSaleKey;

    // Rows of the activity table

    public void ShowLocalActivityBtn(int actID, bool isShow)
    {
        if (isShow)
            RefreshLocalActivityBtn(actID);
        else if (actBtns.TryGetValue(actID, out var button))
            button.Shown = false;
    }

    /// <summary>Null for an activity without an icon.</summary>
    public SceneObject? RefreshLocalActivityBtn(int actID)
    {
        // The button is made at the first request and used again afterwards.
        if (!actBtns.ContainsKey(actID) && !MakeLocalButton(actID))
            return null;
        // With no time left this hides the button, yet it is still returned. Not null therefore
        // does not mean visible.
        Seed(actID, PlayerRuntimeData.sLocalActMag.GetActivityRemainSec((ELocalActType)Activities.getActivityType(actID)));
        return actBtns[actID];
    }

    bool MakeLocalButton(int actID)
    {
        var icon = $"Assets/Common/Textures/SpecialActivity/icons/activity_{actID}.png";
        // Checked before anything is copied, so an activity without an icon leaves no half-made
        // button behind.
        if (!AssetsManager.CheckAssetExist(icon))
            return false;
        var content = Activities.GetActivityDisplayType(actID) == LeftBar ? LeftContent : RightContent;
        var item = MakeItem(actID, content, Activities.getIconAddress(actID));
        var look = item.Get<HubButton>()!;
        item.ActID = actID;
        look.Emblem.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(icon);
        look.Wear($"Assets/CommonPanel/Prefab/Enter/Active_{actID}.prefab");

        // Videos have no end worth telling.
        look.Time.Object.Shown = actID != contAdsID;
        item.Child("Caption")!.Shown = actID == contAdsID;
        return true;
    }

    LocalActivityItem MakeItem(int key, SceneObject content, string panel)
    {
        var button = mActBtnTemplate.Copy(content);
        var item = button.Get<LocalActivityItem>()!;
        button.Name = $"activity_{key}";
        button.Get<Button>()!.Click.Add(item.onActClick);
        item.mActPanelName = panel;
        Remember(key, button);
        return item;
    }

    // Sale packs

    public void CheckCommonGiftShopBtn()
    {
        // Whole seconds since the year 1, the scale on which a pack's EndTime has to count for the
        // difference to be its time left.
        var now = (double)(Global.GetServerTimeUtc().Ticks / TimeSpan.TicksPerSecond);
        var look = 1;
        foreach (var pack in RemoteGiftManager.Instance.GetAllSalePackTempInfo())
        {
            var (key, seconds) = (CreatFakeKey(pack.Titlekey), (int)(pack.EndTime - now));
            // Ended packs are passed over before the look is counted, so they use up no number.
            if (seconds < 0)
                continue;
            var seasonal = seasonalLooks.GetValueOrDefault(pack.ActivityName ?? "");
            // A known pack only gets its new end. A new one is seeded only if its button could be
            // made.
            if (actBtns.ContainsKey(key) || MakeSaleButton(pack.Titlekey, $"art/offers/entry-{pack.ActivityName}", $"art/hub/sale-{seasonal ?? $"{look}_{look}"}"))
                Seed(key, seconds);
            // Only packs without a seasonal look count on: the first falls back to sale-1_1, the
            // next to sale-2_2.
            if (seasonal is null)
                look++;
        }
    }

    /// <summary>It wears the first of the emblems that there is.</summary>
    bool MakeSaleButton(int title, params string[] emblems)
    {
        if (AssetsManager.LoadInstance(SaleTemplate, RightContent) is not { } button)
            return false;
        button.Name = $"{title}";
        button.ToBack();
        // If neither picture exists, the template's own emblem stays.
        if (Array.Find(emblems, AssetsManager.CheckAssetExist) is { } emblem)
            button.Get<HubButton>()!.Emblem.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(emblem);
        button.Get<Button>()!.Click.Add(() =>
        {
            VoiceManager.PlayTouch(true);
            // The title is read back from the button's name at the click, so the button must not
            // be renamed.
            RemoteGiftManager.Instance.OpenGiftPanel(button.Name);
        });
        Remember(CreatFakeKey(title), button);
        return true;
    }

    // The older event server. It is never asked, so its lists are empty and neither button shows.

    public SceneObject? AddTopRankBtn()
    {
        // The pattern fails for null as well as for an empty list. Of several events, only the
        // first gets a button.
        if (Global.ServerEvents is not [var running, ..])
            return null;
        var key = running.ActType;
        var item = actBtns.GetValueOrDefault(key)?.Get<LocalActivityItem>() ?? MakeItem(key, LeftContent, "Rank5Activity");
        (item.mEventID, item.mEventStatus) = (running.ID, running.Status);
        Seed(key, (int)HubEntries.Until(running.EndDate));
        return item.Object;
    }

    public void ShowTopRankBtn(ActivityEventType type, bool isShow)
    {
        if (isShow)
            AddTopRankBtn();
        else
            Seed((int)type, 0);
    }

    /// <summary>
    /// Shown while at least one of the player's events has a rank; rank 0 counts as none.
    /// </summary>
    public void CheckRewardBtn() => ButtonOf(RewardButton).Shown = Global.MyEvents.Exists(static mine => mine.Rank != 0);

    static void AskForRewards()
    {
        foreach (var mine in Global.MyEvents.Where(static mine => mine.Rank != 0))
            Global.MsgClient?.GetEventReward(mine.EventID, null);
    }

    // Their countdowns

    public void UpdateRemainTime(int key)
    {
        if (!actBtns.TryGetValue(key, out var button))
            return;
        // Rounded to the nearest second: 0.6 left counts as 1 and still shows, 0.4 counts as 0 and
        // hides. A key without an end counts as over.
        var seconds = keyedEnds.TryGetValue(key, out var end) ? (int)Math.Round((end - Global.GetServerTimeUtc()).TotalSeconds) : 0;
        if (seconds < 1)
        {
            mLocalRemainSec.Remove(key);
            button.Shown = false;
            return;
        }
        mLocalRemainSec[key] = seconds;
        // Videos show no time, and whether one can be watched decides about the button.
        if (key == contAdsID)
        {
            OfferVideo(button);
            return;
        }
        button.Shown = true;
        mTimerTxt[key].Text = Common.GetActivityRemainTimeTxt(seconds);
        // Only buttons with a LocalActivityItem have a dot to refresh; others are passed over.
        button.Get<LocalActivityItem>()?.RefreshDot();
    }

    static void OfferVideo(SceneObject button)
    {
        var isReady = PlayerRuntimeData.CheckIfCanWatchActAds() && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoCityMap);
        // Recorded only when the button goes from hidden to shown, not at each update. It must
        // therefore come before Shown is set.
        if (isReady && !button.Shown)
            DataAnalysis.RecordAdPlacementImpression(AdPlacement.RewardedVideoCityMap, AdType.REWARDED_VIDEO);
        button.Shown = isReady;
    }

    /// <summary>
    /// Both tables are filled together, so UpdateRemainTime can take the label of any button it
    /// finds.
    /// </summary>
    void Remember(int key, SceneObject button) => (actBtns[key], mTimerTxt[key]) = (button, button.Get<HubButton>()!.Time);

    void Seed(int key, int seconds)
    {
        keyedEnds[key] = Global.GetServerTimeUtc().AddSeconds(seconds);
        UpdateRemainTime(key);
    }

    void ForgetKeyedTimes()
    {
        keyedEnds.Clear();
        mLocalRemainSec.Clear();
    }

    void HideUnseeded()
    {
        foreach (var (key, button) in actBtns)
            button.Shown &= keyedEnds.ContainsKey(key);
    }
}
