using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Asking the player for a rating: the reasons wait in a queue.
public static partial class PlayerRuntimeData
{
    const int NeverAsk = 128;
    const string AskedForRating = "AskedForRating";   // the day on which it came last

    static bool HasRated => Read(save => save.RateUsDataNew)?.HaveRateUs == true || (GetCanAutoRateUs() & NeverAsk) != 0;

    /// <summary>Queues a reason, unless it waits already, was shown, or the player wants to be left alone.</summary>
    public static void SetAutoOpenRateUs(RateUsType rateUsType, bool insertFirstPos)
    {
        if (Read(save => save.RateUsDataNew ??= new()) is not { } rating)
            return;
        var reason = (int)rateUsType;
        if (HasRated || rating.ShowedRateUsTypes.Contains(reason) || rating.NeedShowRateUsTypes.Contains(reason))
            return;
        rating.NeedShowRateUsTypes.Insert(insertFirstPos ? 0 : rating.NeedShowRateUsTypes.Count, reason);
        Log.Info($"[SetAutoOpenRateUs] Type{rateUsType}");
        Save();
    }

    public static bool NeedAutoOpenRateUs() => !HasRated && Prefs.Int(AskedForRating) != Global.GetLocalDay() && Read(save => save.RateUsDataNew)?.NeedShowRateUsTypes.Count > 0;
    public static RateUsType GetNextShowTag() => (RateUsType)(Read(save => save.RateUsDataNew)?.NeedShowRateUsTypes.FirstOrDefault() ?? 0);

    public static void ShowRateUsDlg(RateUsType rateUsType)
    {
        if (Read(save => save.RateUsDataNew) is not { } rating || !rating.NeedShowRateUsTypes.Remove((int)rateUsType))
            return;
        rating.ShowedRateUsTypes.Add((int)rateUsType);
        Save();
    }

    /// <summary>Who is asked answers for all reasons that wait, and is left alone for the rest of the day.</summary>
    public static void SetAskedForRating()
    {
        Prefs.Set(AskedForRating, Global.GetLocalDay());
        Write(save => save.RateUsDataNew, static rating => rating.NeedShowRateUsTypes.Clear());
    }

    /// <summary>A reason that was only closed may come again.</summary>
    public static void RemoveShowedRateUsType(RateUsType rateUsType)
    {
        if (Read(save => save.RateUsDataNew)?.ShowedRateUsTypes.Remove((int)rateUsType) == true)
            Save();
    }

    public static void SetHaveRateUs()
    {
        if (Read(save => save.RateUsDataNew ??= new()) is not { HaveRateUs: false } rating)
            return;
        rating.HaveRateUs = true;
        Save();
    }

    public static void SetCanAutoRateUs(int Flag) => Write(save => save.HaveRateUs |= Flag & 0xFF);
    public static int GetCanAutoRateUs() => Read(save => save.HaveRateUs, 255);
    public static void SetRateUsCity() => Write(save => save.RateUsDataNew, rating => rating.RateUsCity = PlayerSelectedWorld);
    public static int GetRateUsCity() => Read(save => save.RateUsDataNew?.RateUsCity, -1);

    public static void SetRateUsLastTotalDaysType(int rateUsType) =>
        Write(save => save.RateUsDataNew ??= new(), rating => rating.RateUsLastTotalDaysType = rateUsType);

    public static int GetRateUsLastTotalDaysType() => Read(save => save.RateUsDataNew?.RateUsLastTotalDaysType, 0);
}
