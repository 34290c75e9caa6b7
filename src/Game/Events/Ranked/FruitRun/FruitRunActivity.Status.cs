/*
 * Works out which phase of the race applies to this player, from times on the server's clock and
 * from his saved info. ReadTimes has to fill the times first. The yes-or-no questions and
 * GetRemainSecond all go through GetActivityStatus, which computes the phase anew and stores it in
 * EActivityStatus. Reading that property alone gives the phase of the last check.
 */
using System.Globalization;

namespace Tobrellan.Game;

// Times, and what follows from them for this player.
public partial class FruitRunActivity
{
    const string ResultIsReady = "RESULT_READY";

    public DateTime startTime, endTime, settlementTime, receivedTime;
    public TimeSpan settlementDuration;   // on show after the claim
    public string? serverEventStatus;
    public bool isNeedContinueShow;       // the race was opened from the map just before its time on show ended

    public FruitRunActivityStatus EActivityStatus { get; private set; }

    public void CheckActivityStatus() => EActivityStatus = CurrentStatus();

    public FruitRunActivityStatus GetActivityStatus()
    {
        CheckActivityStatus();
        return EActivityStatus;
    }

    FruitRunActivityStatus CurrentStatus()
    {
        // The order of the tests matters: each one relies on the earlier phases being ruled out.
        // An eventId of -1 stands for no run.
        if (GetLocalActivityInfo() is not { } info || info.eventId == -1 || !CheckIsQualified() || GetStartTimeRemainTime() >= 1)
            return FruitRunActivityStatus.None;
        if (GetEndtimeRemainTime() >= 1)
            return FruitRunActivityStatus.IsAcitve;
        // Past the end, a player who never chose a fruit has no result to wait for.
        if (info.characterId == -1)
            return FruitRunActivityStatus.None;
        if (GetResulttimeRemainTime() >= 1)
            return FruitRunActivityStatus.IsPending;
        // Asked before the server's status, so a claimed run cannot become claimable again. It
        // stays on show until receivedTime + settlementDuration, or longer while
        // isNeedContinueShow is set.
        if (info.hasRecivedRewards)
            return GetJustShowRemainTime() >= 1 || isNeedContinueShow ? FruitRunActivityStatus.IsJustShow : FruitRunActivityStatus.None;
        if (serverEventStatus != ResultIsReady)
            return FruitRunActivityStatus.SettlementNotReward;
        return userRewardsList is { Count: > 0 } ? FruitRunActivityStatus.IsCanGetReward : FruitRunActivityStatus.None;
    }

    public long GetStartTimeRemainTime() => SecondsTo(startTime);
    public long GetEndtimeRemainTime() => SecondsTo(endTime);
    public long GetResulttimeRemainTime() => SecondsTo(settlementTime);
    public long GetJustShowRemainTime() => SecondsTo(receivedTime + settlementDuration);

    public long GetRemainSecond() => GetActivityStatus() switch
    {
        FruitRunActivityStatus.IsAcitve => GetEndtimeRemainTime(),
        FruitRunActivityStatus.IsPending => GetResulttimeRemainTime(),
        FruitRunActivityStatus.IsJustShow => GetJustShowRemainTime(),
        _ => 0,
    };

    public bool CheckNeedCDTime() => GetActivityStatus() is FruitRunActivityStatus.IsAcitve or FruitRunActivityStatus.IsPending;
    public bool CheckIfCanDisplayOnCityMapUI() => GetActivityStatus() != FruitRunActivityStatus.None;
    public bool CheckNeedShowNotice() => GetActivityStatus() == FruitRunActivityStatus.IsAcitve;
    public bool IfRecivedRewards() => GetActivityStatus() == FruitRunActivityStatus.IsJustShow;

    public bool IsCanClickActivityBtn() => GetActivityStatus() is
        FruitRunActivityStatus.IsAcitve or FruitRunActivityStatus.SettlementNotReward or FruitRunActivityStatus.IsCanGetReward or FruitRunActivityStatus.IsJustShow;

    public void ClearNeedContinueShowState() => isNeedContinueShow = false;

    /// <summary>
    /// The cast cuts off fractions: 0.9 seconds left gives 0, so the "&gt;= 1" tests count that
    /// time as reached. Past times give zero or less.
    /// </summary>
    static long SecondsTo(DateTime time) => (long)(time - Global.GetServerTimeUtc()).TotalSeconds;

    /// <summary>
    /// A time that reads as null becomes default, the year 1, and therefore counts as long past.
    /// </summary>
    void ReadTimes(FruitRunActivityInfo info)
    {
        startTime = DateText.Read(info.startTime) ?? default;
        endTime = DateText.Read(info.endTime) ?? default;
        settlementTime = DateText.Read(info.settlementTime) ?? default;
        receivedTime = DateText.Read(info.receivedTime) ?? default;
        settlementDuration = TimeSpan.TryParse(info.settlementDuration, CultureInfo.InvariantCulture, out var span) ? span : default;
    }
}
