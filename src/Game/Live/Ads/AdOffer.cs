namespace Tobrellan.Game.GameAds;

/// <summary>What every button does that gives something for watching an advertisement.</summary>
public static class AdOffer
{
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

    static void SetUsable(Button? button, bool usable)
    {
        if (button.Live() is { } live)
            live.Usable = usable;
    }
}
