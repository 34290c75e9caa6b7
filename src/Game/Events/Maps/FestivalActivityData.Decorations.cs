namespace Tobrellan.Game;

// The decorations that some festivals sell for the yacht's hall.
public partial class FestivalActivityData
{
    const int FirstDecorationGift = 8100359;
    const int LastCallDays = 2;
    const int FirstLevel = 10010011;

    /// <summary>So many decorations bring a gift.</summary>
    public readonly List<int> ValentineYachtDecoGiftsRewardLimit = [8, 16, 24, 32];

    /// <summary>The hall has not made its last offer in this run.</summary>
    public bool isFirstEnterYacht = true;

    public int GetValentineYachtDecoGiftsRewardID(int index) => index >= 0 && index < ValentineYachtDecoGiftsRewardLimit.Count ? FirstDecorationGift + index : 0;

    public int GetValentineYachtDecoGiftsRewardLimitValue(int index) => ValentineYachtDecoGiftsRewardLimit.ElementAtOrDefault(index);

    public List<int> GetValentineYachtDecoGiftsRewardLimit() => ValentineYachtDecoGiftsRewardLimit;

    public void GetNewYachtDeco() => PlayerRuntimeData.GetNewYachtDeco();

    /// <summary>Also those of earlier years: they are not sold again, and the last gifts could never be reached without them.</summary>
    public int GetActivityYachtDecoGetCount() =>
        PlayerRuntimeData.GetActivityMapInfo() is { } map ? Math.Max(map.YachtDecoGetCount, ActivityYachtData.CountOwned(map.EventID)) : -1;

    public bool CheckGetAllYachtDeco() =>
        mapTableInfo is { } map && GetActivityYachtDecoGetCount() == ActivityYachtData.GetSingleActivityYachtInfoListByActivityID(map.EventID)?.Count;

    public bool CheckHaveYachtDecoShop() => GetFestivalID() is 0 or 1 or 3;

    public TimeSpan GetYachtShopLastTime() => GetFestivalEndTime().AddDays(LastCallDays) - Global.GetServerTimeUtc();

    /// <summary>To the festival's end, and then to that of the last call.</summary>
    public double YachtShopSecondsLeft => (GetFestivalEndTime() - Global.GetServerTimeUtc()).TotalSeconds is > 0 and var left ? left : GetYachtShopLastTime().TotalSeconds;

    /// <summary>The shop stays for two days after its festival, for those who still lack something.</summary>
    public bool CheckYachtDecoShopTimeOut()
    {
        if (!CheckHaveYachtDecoShop() || CheckIfMapNotYetTime())
            return true;
        var daysLeft = (GetFestivalEndTime() - Global.GetServerTimeUtc()).TotalDays;
        if (daysLeft < -LastCallDays || daysLeft < 0 && GetActivityYachtDecoGetCount() >= ValentineYachtDecoGiftsRewardLimit[^1])
            return true;
        return PlayerRuntimeData.MaxShipShopType() == 0 || !PlayerRuntimeData.CheckHavePassedLevelByLevelUID(FirstLevel);
    }
}
