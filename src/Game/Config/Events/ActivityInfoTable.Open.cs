using System.Globalization;

namespace Tobrellan.Game.ConfigureTable;

// Whether an activity is open, and for how long.
public sealed partial class ActivityInfoTable
{
    const int boughtOnce = 1;   // group of the gift offers
    const int renewedFor = 8 * 3600;
    const int keysForGoals = 10;

    /// <summary>Not only asks: a notice gift whose time is over is renewed here, up to three times.</summary>
    public bool isCurrentActivity(int id)
    {
        if (getActivity(id) is not { flag: not 0 } activity || CheckActivityHaveBoughtByID(id))
            return false;
        return (EActivityOpenType)activity.dateType switch
        {
            EActivityOpenType.EAOT_Date => TryDate(activity.startDate, out var start) && TryDate(activity.endDate, out var end)
                && Clock.DeviceLocal is var now && start <= now && now < end,
            EActivityOpenType.EAOT_Week => int.TryParse(activity.startDate, out var first) && int.TryParse(activity.endDate, out var last)
                && IsWithin(first, last, Weekday),
            EActivityOpenType.EAOT_GameCall => IsOfferOpen(id),
            _ => false,
        };
    }

    /// <summary>The three timed gifts count as bought, the notice gift only once it is.</summary>
    public bool CheckActivityHaveBoughtByID(int id) => getActivity(id) is { flag: not 0, groupId: boughtOnce } && id switch
    {
        exquisiteGift or legendaryGift => true,
        noticeGift => PlayerRuntimeData.IsRechargedGift(DremloFile.EBoughtGiftType.EBGT_Notice),
        _ => false,
    };

    // From Monday 1 to Sunday 7; a run may go over the end of the week.
    static int Weekday => Global.GetLocalTime().DayOfWeek is var day && day == DayOfWeek.Sunday ? 7 : (int)day;

    static bool IsWithin(int first, int last, int day) => first <= last ? day >= first && day <= last : day >= first || day <= last;

    static bool TryDate(string text, out DateTime date) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out date);

    // Seconds since the year 1, as the save keeps them.
    static double Now => (double)Global.GetLocalTime().Ticks / TimeSpan.TicksPerSecond;

    static double OfferEnd(int id) => id switch
    {
        noticeGift => PlayerRuntimeData.GetNoticeGiftEndTime(),
        exquisiteGift => PlayerRuntimeData.GetExGiftEndTime(),
        legendaryGift => PlayerRuntimeData.GetLeGiftEndTime(),
        _ => 0,
    };

    static bool IsOfferOpen(int id)
    {
        var end = OfferEnd(id);
        if (end <= 0)
            return false;
        if (Now < end)
            return true;
        if (id != noticeGift || !PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_FirstCharge) || !PlayerRuntimeData.NotictGiftPackUpshift())
            return false;

        PlayerRuntimeData.SetNoticeGiftEndTime(renewedFor);
        Global.Instance.ClearShowDialogFlag(DremloFile.EBoughtGiftType.EBGT_Notice);
        return true;
    }

    /// <summary>Seconds until it closes; -1 when it is not open.</summary>
    public int getRemainTime(int id)
    {
        if (!isCurrentActivity(id) || getActivity(id) is not { } activity)
            return -1;
        return (int)((EActivityOpenType)activity.dateType switch
        {
            EActivityOpenType.EAOT_Week => LeftOfWeek(int.Parse(activity.endDate)),
            EActivityOpenType.EAOT_GameCall => LeftOfOffer(activity),
            _ => TryDate(activity.endDate, out var end) ? (end - Global.GetLocalTime()).TotalSeconds : -1,
        });
    }

    static double LeftOfWeek(int last)
    {
        var days = last - Weekday;
        if (days < 0)
            days += 7;
        var now = Global.GetLocalTime();
        return (now.Date.AddDays(days + 1).AddSeconds(-1) - now).TotalSeconds;
    }

    static double LeftOfOffer(ActivityInfo activity)
    {
        var end = OfferEnd(activity.type switch { 10 => noticeGift, 11 => exquisiteGift, 12 => legendaryGift, _ => 0 });
        if (end != 0)
            return end - Now;
        return int.TryParse(activity.endDate, out var days) ? (days * 86400) - 1 : -1;
    }

    /// <summary>All that is open now. Ads, gifts and goals wait until the player knows the game; ads also between two rounds.</summary>
    public List<int> getCurrentUsableActivity()
    {
        var open = new List<int>();
        foreach (var activity in Rows)
            if (isCurrentActivity(activity.id) && IsReadyFor(activity.id))
                open.Add(activity.id);
        return open;
    }

    static bool IsReadyFor(int id) => id switch
    {
        watchAds => MayWatchAds,
        winsOfDay or winningStreak => PlayerRuntimeData.PlayerKeysInCity(1) >= keysForGoals,
        exquisiteGift or legendaryGift => PlayerRuntimeData.GetNoticeGiftEndTime() > 0,
        _ => true,
    };

    static bool MayWatchAds => (PlayerRuntimeData.PlayerSelectedWorld != 1 || PlayerRuntimeData.GetCityLevelStatus(6) > 1) && PlayerRuntimeData.CheckIfCanWatchActAds();

    public int getCurrentUsableActivity(int actType)
    {
        foreach (var activity in Rows)
            if (activity.type == actType && isCurrentActivity(activity.id))
                return activity.id;
        return 0;
    }
}
