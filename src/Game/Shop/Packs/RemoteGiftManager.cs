/*
 * Decides which packs from the server may be offered, and keeps them in memory under their title
 * key. AddGift admits a pack that is sound and passes CheckValidity; the hub lists the admitted
 * ones, and CheckIfNeedAutoShowGiftPanel queues those not yet shown. Panels receive the GiftInfo
 * object itself, so the flag they set on it is seen here. Purchases and first showings are kept as
 * dates in the save, and later checks count the hours since then by the server's clock.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>The sale packs that the server has sent in this run. The save knows only when one was bought, or first shown.</summary>
public class RemoteGiftManager : Singleton<RemoteGiftManager>
{
    // Looks with an emblem of their own in the hub
    public const string ChristmasOffer = "ChristmasOffer";
    public const string NewYearOffer = "NewYearOffer";
    public const string SpringFestivalOffer = "SpringFestivalOffer";
    public const string ValentineOffer = "ValentineOffer";

    public const string DataInfoStr = "DataInfo";

    const string Panel = CommonDefine.Common.RemoteGiftShopPanel;
    const int None = -1;

    public sealed class GiftInfo
    {
        public SalePackData SalePackData;
        public bool HaveAutoShown;
    }

    readonly Dictionary<string, GiftInfo> _giftsDic = [];

    /// <summary>
    /// Without a loaded save each call returns a new empty dictionary, so nothing written to it is
    /// kept.
    /// </summary>
    public static Dictionary<int, string> RemoteGiftBuyTime => PlayerRuntimeData.SaveDataRef is { } save ? save.RemoteGiftBuyTime ??= [] : [];
    public static Dictionary<int, string> RemoteGiftActiveTime => PlayerRuntimeData.SaveDataRef is { } save ? save.RemoteGiftActiveTime ??= [] : [];

    static string NowText => DateText.Write(Global.GetServerTimeUtc());

    public static bool IsOneOff(SalePackData pack) => pack.ActivityName == RemoteConfigManager.OneOffPack;

    public void AddGift(SalePackData packData)
    {
        // A pack with a title already held replaces the earlier one, and its new GiftInfo counts
        // as not yet shown.
        if (packData.IsSound() && CheckValidity(packData))
            _giftsDic[$"{packData.Titlekey}"] = new() { SalePackData = packData };
    }

    public bool CheckValidity(SalePackData packData)
    {
        // A pack that names a predecessor waits until that one has been bought.
        if (packData.PreTitleKey != None && !RemoteGiftBuyTime.ContainsKey(packData.PreTitleKey))
            return false;
        if (IsOneOff(packData) && !CheckOneOffPackValidity(packData))
            return false;
        if (!RemoteGiftBuyTime.TryGetValue(packData.Titlekey, out var bought))
            return true;
        // An interval of -1 means that the pack sells only once. With 24, it returns when more
        // than 24 hours have passed since the purchase; a date that cannot be read does not hold
        // it back.
        return packData.PaymentInterval != None && (HoursSince(bought) is not { } hours || hours > packData.PaymentInterval);
    }

    /// <summary>
    /// Null means that no first showing is known, so the hour has not begun. After 0.9 hours the
    /// pack still passes, at exactly 1 it does not.
    /// </summary>
    public bool CheckOneOffPackValidity(SalePackData packData) => HoursSince(RemoteGiftActiveTime.GetValueOrDefault(packData.Titlekey)) is null or < 1;

    /// <summary>The hour of a one-off pack begins when it is first seen.</summary>
    public static void NoteShowing(SalePackData pack)
    {
        // TryAdd keeps the first date, so opening the panel again neither restarts the hour nor
        // saves again.
        if (IsOneOff(pack) && RemoteGiftActiveTime.TryAdd(pack.Titlekey, NowText))
            PlayerRuntimeData.Save();
    }

    public void RemoveBoughtGiftInfo(int titleKey)
    {
        // From this date on, CheckValidity measures the payment interval, and packs that name this
        // title as their predecessor are let through.
        RemoteGiftBuyTime[titleKey] = NowText;
        if (_giftsDic.Remove($"{titleKey}"))
            Log.Info($"[RemoteGift] Remove {titleKey}");
    }

    public bool CheckIfNeedAutoShowGiftPanel()
    {
        // The cast cuts towards zero, so -0.5 seconds still counts as due and -1 does not.
        // Queueing leaves HaveAutoShown as it is; the panel sets it when it fills.
        var due = _giftsDic.Values.Where(static gift => !gift.HaveAutoShown && (long)gift.SalePackData.SecondsLeft() >= 0).ToList();
        foreach (var gift in due)
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(Panel, ParamOf(gift), null, -1);
        return due.Count > 0;
    }

    /// <summary>Those that get a button in the hub.</summary>
    public List<SalePackData> GetAllSalePackTempInfo() => [.. _giftsDic.Values.Select(static gift => gift.SalePackData).Where(static pack => !IsOneOff(pack))];

    public void OpenGiftPanel(string titlekey)
    {
        if (_giftsDic.TryGetValue(titlekey, out var gift))
            UIManager.OpenPanel(Panel, ParamOf(gift));
    }

    public void SetGiftPanelOpenFlag(string titlekey)
    {
        if (_giftsDic.ContainsKey(titlekey))
            PlayerRuntimeData.SetNewSpecialOfferIsAutoOpened();
    }

    /// <summary>Seconds that are left of the special offer in the save; below 0 when it is over.</summary>
    public float GetShowLeftTime(string titlekey)
    {
        var offer = PlayerRuntimeData.GetNewSpecialOfferData();
        // Returns 0 if the save's offer has another title, its date cannot be read, or the pack is
        // not held here.
        if (offer?.title != titlekey || HoursSince(offer.startShowingDate) is not { } hours || !_giftsDic.TryGetValue(titlekey, out var gift))
            return 0;
        // With 3600 seconds of duration, half an hour after the first showing leaves 1800, and an
        // hour and a half gives -1800.
        return (float)(gift.SalePackData.DuraSeconds - TimeSpan.FromHours(hours).TotalSeconds);
    }

    public static UIParam ParamOf(GiftInfo gift) => new UIParam().SetSingParam(DataInfoStr, gift);

    static double? HoursSince(string? date) => (Global.GetServerTimeUtc() - DateText.Read(date))?.TotalHours;
}
