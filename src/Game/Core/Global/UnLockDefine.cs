/*
 * Holds the limits at which cities, shops, ads and other features open, and the check whether one
 * more city may follow. The check asks PlayerRuntimeData on each call and keeps nothing itself.
 */
namespace Tobrellan.Game.CommonDefine;

/// <summary>When features unlock.</summary>
public static class UnLockDefine
{
    public const int CanUnlockMaxShopID = 61;
    public const int UnLockedMaxCityID = 16;
    public const int UnlockAchievementCity = 1;
    public const int UnlockAchievementLevel = 8;
    public const int DefNoticeGiftUnlockLevelUID = 10010071;
    public const int DefNoticeGiftCdTime = 28800;
    public const int AdsUnlockLevel = 6;
    public const int TournamentMinCity = 9;
    public const int GoldenHatMinLevelUID = 10020151;
    public const int DefFloor4UnlockLevelUID = 10020111;
    public const int UnLockExtendABLevelUID = 10010103;

    public static bool CheckIsCanUnlockNewCity()
    {
        // The last city is included: with 15 cities enabled next is 16 and passes, with 16 it is
        // 17 and fails.
        var next = PlayerRuntimeData.EnableWorldMapCity() + 1;
        Log.Info($"[CheckIsCanUnlockNewCity] newCityID is {next} And CanUnlockMaxCityID is {UnLockedMaxCityID})");
        return next <= UnLockedMaxCityID;
    }
}
