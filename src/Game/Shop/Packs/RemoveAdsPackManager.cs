namespace Tobrellan.Game;

/// <summary>For an hour after an advertisement that he did not ask for, the player can buy himself free of them.</summary>
public partial class RemoveAdsPackManager : Singleton<RemoveAdsPackManager>
{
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
        if (!NeedShowTag || !CheckActivityIsActive())
            return;
        NeedShowTag = false;
        MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(CommonDefine.Common.RemoveAdsPackPanel, null, null, -1);
    }
}
