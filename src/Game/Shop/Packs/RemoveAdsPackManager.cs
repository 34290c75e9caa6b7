namespace Tobrellan.Game;

/// <summary>For an hour after an advertisement that he did not ask for, the player can buy himself free of them.</summary>
public partial class RemoveAdsPackManager : Singleton<RemoveAdsPackManager>
{
    const string LastOffer = "RemoveAdsOffer";   // the day on which the panel opened by itself
    const int DaysBetweenOffers = 4;

    /// <summary>The panel has not yet opened by itself in this run.</summary>
    public bool NeedShowTag = true;

    public string? GetEndTime() => PlayerRuntimeData.GetRemoveAdsPackData()?.EndTime;

    /// <summary>An end that cannot be read is over.</summary>
    public TimeSpan GetActivityLeftTime() => DateText.Read(GetEndTime()) - Global.GetServerTimeUtc() ?? TimeSpan.Zero;

    public bool CheckActivityIsActive() => PurchaseManager.IsInitialized() && !PlayerRuntimeData.SeesNoForcedAds && GetActivityLeftTime() > TimeSpan.Zero;

    /// <summary>True when an offer has begun.</summary>
    [DebugCommand("Offer the remove-ads pack")]
    public bool SetEndTime()
    {
        if (CheckActivityIsActive() || PlayerRuntimeData.SeesNoForcedAds)
            return false;
        return PlayerRuntimeData.SetRemoveAdsPackData(new() { EndTime = DateText.Write(Global.GetServerTimeUtc().AddHours(1)) });
    }

    public void CheckNeedAutoShow()
    {
        var today = Global.GetLocalDay();
        if (!NeedShowTag || !CheckActivityIsActive() || Math.Abs(today - Prefs.Int(LastOffer)) < DaysBetweenOffers)
            return;
        NeedShowTag = false;
        Prefs.Set(LastOffer, today);
        MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(CommonDefine.Common.RemoveAdsPackPanel, null, null, -1);
    }
}
