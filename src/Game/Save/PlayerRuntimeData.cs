/*
 * Answers queries about the running player with constants: the query methods take their arguments
 * but do not look at them, and the setters have empty bodies, so nothing passed to them is kept.
 * Of the members here only LevelInfo and PlayerSelectedWorld hold state, and being static they are
 * shared by the whole process.
 */
namespace Tobrellan.Game;

/// <summary>The player's record while the game runs.</summary>
[Pending]
public static partial class PlayerRuntimeData
{
    public static ConfigureTable.LevelInfo? LevelInfo;
    /// <summary>
    /// Gives 0 while no level is set, which a caller cannot tell from a level in region 0.
    /// </summary>
    public static int LevelRegion => LevelInfo?.region ?? 0;
    public static int PlayerSelectedWorld { get; set; } = 1;
    public static int CanSelectWorld() => 1;
    public static int PlayerMaxLevel(int cityId) => 0;
    public static int GetCityLevelStatus(int level) => 0;
    public static int GetCityLevelStatus(int city, int level) => 0;
    public static int PlayerDeviceLevel(int ShopID, int DeviceGameID) => 1;
    public static int PlayerIngredientLevel(int ShopID, int IngredientGameID) => 1;
    /// <summary>
    /// -1 is the number that the saved LanguageType uses for "as the device".
    /// </summary>
    public static int PlayerLanguage() => -1;
    public static void PlayerLanguage(int Languagetype) { }
    /// <summary>
    /// Each call builds a new list, so an ID added to the result is gone at the next call.
    /// </summary>
    public static List<int>? GetFinishedOptionTutorialIDs() => [];
    public static List<int>? GetFinishedActivateTutorialIDs() => [];
    public static bool IsRechargedGift(DremloFile.EBoughtGiftType gType) => false;
    public static bool IsShowNotice(DremloFile.EGameNoticeType eType) => false;
    public static bool NotictGiftPackUpshift() => false;
    public static double GetNoticeGiftEndTime() => 0;
    public static double GetExGiftEndTime() => 0;
    public static double GetLeGiftEndTime() => 0;
    public static void SetNoticeGiftEndTime(double endTime) { }
    public static bool CheckIfCanWatchActAds() => false;
    public static string? GetAdsGiftCoolDown(int groupId) => null;
    public static void SetAdsGiftCoolDown(string coolDown, int groupId) { }
}
