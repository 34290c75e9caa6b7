using System.Globalization;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game.ConfigureTable;

/// <summary>The daily (1) and the weekly (2) gift box: free after an ad, or for diamonds.</summary>
public sealed class AdsGiftBoxInfoTable : ConfigTable<AdsGiftBoxInfo>
{
    const int weekly = 2;

    public List<AdsGiftBoxInfo> AdsGiftBoxInfo { get => Rows; set => Rows = value; }

    AdsGiftBoxInfo? Find(int group, bool free) => Rows.Find(box => box.Group == group && (free ? box.AdTime : box.Diamond) > 0);

    public int GetCoolDownByGroup(int groupId) => Find(groupId, free: true)?.AdTime ?? -1;
    public int GetDiamondsByGroup(int groupId) => Find(groupId, free: false)?.Diamond ?? -1;
    public List<int>? GetPropNumberByGroup(int groupId, bool isFree) => Find(groupId, isFree)?.range;
    public List<AdsGiftReward>? GetRewardListByGroup(int groupId, bool isFree) => Find(groupId, isFree)?.Reward;

    /// <summary>Seconds until a box is free; 0 or less: it is. The first question about the weekly box starts its week.</summary>
    public static double GetLeftTimeByChestGroup(int groupId)
    {
        var now = Global.GetServerTimeUtc();
        var stamp = PlayerRuntimeData.GetAdsGiftCoolDown(groupId);
        if (groupId == weekly && string.IsNullOrEmpty(stamp))
        {
            stamp = now.AddMinutes(CDManager.Data<AdsGiftBoxInfoTable>().GetCoolDownByGroup(weekly)).ToString(CultureInfo.InvariantCulture);
            PlayerRuntimeData.SetAdsGiftCoolDown(stamp, weekly);
        }
        return (DateTime.TryParse(stamp, CultureInfo.InvariantCulture, out var free) ? free - now : DateTime.MinValue - now).TotalSeconds;
    }

    /// <summary>Whether a box can be opened now.</summary>
    public static bool CheckNeedShowNotice()
    {
        var day = GetLeftTimeByChestGroup(1);
        var week = GetLeftTimeByChestGroup(weekly);
        return (day <= 0 && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoDailyGift))
            || (week <= 0 && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoWeeklyGift));
    }
}
