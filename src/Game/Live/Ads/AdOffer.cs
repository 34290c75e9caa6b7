using static Tobrellan.Game.AdvertisingData;

namespace Tobrellan.Game.GameAds;

/// <summary>What every button does that gives something for watching an advertisement.</summary>
public static class AdOffer
{
    const float MostWait = 5;

    /// <summary>
    /// False when none starts: the player is offline, and is told so, or none is ready. Else the button rests, and exactly one
    /// of the two actions follows; before <paramref name="skipped"/> the button works again. Its panel may be gone by then.
    /// </summary>
    public static bool Watch(AdPlacement placement, Button? button, Action completed, Action? skipped = null)
    {
        if (AdScreen.IsPlaying || CommonDefine.Common.OpenCommNetErrorDialog() || !AdsManager.IsRewardedAdReady(placement))
            return false;
        SetUsable(button, false);
        AdsManager.SetRewardAdsHandlers(completed, () =>
        {
            SetUsable(button, true);
            skipped?.Invoke();
        });
        AdsManager.ShowRewardedAd(placement);
        return true;
    }

    /// <summary>
    /// Like <see cref="Watch"/>, but waits some seconds for a video that is not ready yet. <paramref name="left"/> is called without
    /// one, too. By calls, as another panel may hide the owner meanwhile.
    /// </summary>
    public static void WatchSoon(Component owner, AdPlacement placement, Button button, Action completed, Action left)
    {
        if (Watch(placement, button, completed, left))
            return;
        if (AdsManager.IsRewardedAdReady(placement))
        {
            left();   // offline, and told so
            return;
        }
        button.Usable = false;
        UIManager.OpenPanel("BusynessDialog");
        Load(Clock.RealNow + MostWait);

        void Load(double until)
        {
            if (!AdsManager.IsRewardedAdReady(placement) && Clock.RealNow < until)
            {
                owner.After(0.2, () => Load(until));
                return;
            }
            UIManager.ClosePanel("BusynessDialog");
            if (!Watch(placement, button, completed, left))
                left();
        }
    }

    /// <summary>The newest restaurant has something left to give, and a video is ready.</summary>
    public static bool IsOpen(EAdsRewardType kind, AdPlacement placement) =>
        AdvertisingData.Instance.CheckNeedShowAdsNodeByRestaurantID(PlayerRuntimeData.PlayerMaxRegion(), kind) && AdsManager.IsRewardedAdReady(placement);

    /// <summary>Grants and saves. Gold comes out of a restaurant's pool, and need not go to the newest city like other gifts.</summary>
    public static void Pay(List<RewardInfo> rewards, EAdsRewardType kind, int restaurant, int goldCity)
    {
        foreach (var (item, count) in rewards)
        {
            if (item != constGoldLanID)
            {
                PropManager.AddProp(item, count, false);
                continue;
            }
            PropManager.AddCurrentCityGolds(count, goldCity);
            AdvertisingData.Instance.GetReward(kind, restaurant, count);
        }
        PlayerRuntimeData.Save();
    }

    public static void Show(List<RewardInfo> rewards) =>
        AnimationHelp.ShowRewardsPanelAnim(rewards.ConvertAll(reward => reward.itemID), rewards.ConvertAll(reward => reward.itemCount), null, null);

    /// <summary>A button of the kit turns grey by itself; its television does not.</summary>
    public static void SetGrey(Button button, bool isGrey)
    {
        button.Usable = !isGrey;
        if (button.Child("TvIcon") is { } television)
            CommonDefine.Common.SetTargetGray(television, isGrey, true);
    }

    static void SetUsable(Button? button, bool usable)
    {
        if (button.Live() is { } live)
            live.Usable = usable;
    }
}
