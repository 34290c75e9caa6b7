/*
 * Gives the game its fixed numbers: id arithmetic, limits, times, screen sizes and the values that
 * stand for nothing valid. They are compile-time constants, so there is no state and no order of
 * calls. Because Common is partial, its other parts can name them without a prefix. The compiler
 * copies a constant into the code that uses it, so an assembly built against an old value keeps
 * that value until it is rebuilt.
 */
namespace Tobrellan.Game.CommonDefine;

public static partial class Common
{
    // Level ids and masks
    public const int ConstLevelIDOffset = 10000;
    /// <summary>
    /// This mask and its neighbours are powers of ten, so they suit decimal digits taken with / and
    /// %, not bits taken with &amp;: 10010071 / 10 is 1001007 and 10010071 % 10 is 1.
    /// </summary>
    public const int ConstLevelMask = 1000;
    public const int MainLevelMask = 10;
    public const int RestaurantMask = 10000;
    public const int CityMask = 100000;
    public const int ActivityLevelMask = 10;
    public const int InvaildLevel = -1;
    public const int GameSceneMaxLevel = 90;
    public const int PerLevelMaxStatus = 3;

    // Worlds and restaurants
    public const int ActivityRegionMinValue = 700;
    /// <summary>
    /// CheckIsActivityWorld writes this bound as world &gt; 69, and CheckIsActivityRegion writes
    /// 700 as region &gt; 699, so a change here must be made there too.
    /// </summary>
    public const int ActivityCityMinValue = 70;
    public const int CanUnlockMaxShopID = 35;
    public const int contCityBase = 1000;

    // Machines
    public const int contMachineBase = 2000000;
    public const int DeviceShopTypeMask = 1000;
    public const int DeviceTypeMask = 100;
    public const int DeviceLevelMask = 10;
    public const int DeviceSpriteLevelMask = 10;
    public const int InvaildDeviceID = -1;
    public const int MaxVaildDeviceLv = 3;
    public const int contCakeMachineDeviceID = 2000102;

    // Ingredients
    public const int contIngreBase = 3000000;
    public const int IngredientLevelMask = 10;
    public const int IngredientTypeMask = 1000;
    public const int IngredientDeviceMask = 100000;
    public const int IngredientShopMask = 10000000;
    public const int IngredientGameIDOffset = 7;
    /// <summary>
    /// 127 is (1 &lt;&lt; 7) - 1, the seven low bits, and so matches the offset of 7: change one
    /// and the other must follow.
    /// </summary>
    public const int IngredientGameIDTypeMask = 127;
    public const int MaxValidIngredientLv = 3;
    public const int IngredientLongXia = 3000301;
    public const int IngredientYuMi = 3000303;
    public const int sanwichId = 3000704;

    // Snack restaurant
    public const int SnackSeatCount = 4;
    public const int SnackDeviceTypeNum = 6;
    public const int SnackIngredientTypeNum = 16;

    // Customers
    public const int CustomerBornPosiCount = 2;
    public const float MinSeatOffset = 0.1f;
    /// <summary>
    /// This is 2^24 - 1, still in the range where a float holds every whole number exactly.
    /// </summary>
    public const int CustomerSortOrder = 16777215;

    // Combo
    public const float DefComboDelayTime = 2f;

    // Currencies
    public const int PlayerMaxAssets = 999999999;
    public const int UIGeneralShowAssets = 999999;

    // Energy
    public const int PlayerMaxEnergy = 5;
    public const int PlayerUPMaxEnergy = 8;
    /// <summary>
    /// Half an hour.
    /// </summary>
    public const int PlayerEnergyRenewSeconds = 1800;

    // Gift box thresholds
    public const int contCondiLegendaryGift = 1400;
    public const int contCondiExquisiteGift = 300;
    public const int contCondiSpecialGift = 60;

    // Notice gift
    public const int DefNoticeGiftUnlockLevelUID = 10010071;
    public const int DefNoticeGiftUnlockSecondLevelUID = 10020171;
    public const int DefNoticeGiftUnlockThirdLevelUID = 10020271;
    /// <summary>
    /// Three days: 3 * 86400 seconds.
    /// </summary>
    public const int DefNoticeGiftCdTime = 259200;

    // Other unlocks
    public const int contAdsUnlockLevel = 6;

    // Refresh
    public const int DefMaxRefreshCount = 5;
    public const int DefRenewTime = 600;

    // Daily tasks and repeats
    public const float DailyTaskDifficultPercent = 0.5f;
    public const int RepeatLevelGetRewardMaxCount = 2000;

    // Sign-in
    public const int MaxSeqLoginDays = 7;

    // Yacht
    public const int FloorMaxNum = 3;
    /// <summary>
    /// YachtFoolrList has three floors, so GetFloorRoomListByFloorIndex gives null for this one.
    /// </summary>
    public const int ActivityYatchFloor = 4;
    /// <summary>
    /// Not the length of YachtFoolrList, which holds rooms 1 to 28.
    /// </summary>
    public const int CurrentRoomCount = 25;
    public const int BeginYachtID = 2004;
    public const float ReplaceSkinHoldTime = 1f;

    // Shop
    public const int GameMallCategoryMask = 1000;
    public const int GameMallSortCategoryMask = 100;

    // Passes
    public const int BattlePassFinalBoxMaxScore = 100;
    public const int MiniPassFinalBoxMaxScore = 50;

    // Player
    public const int MaxNameLenght = 32;
    public const int MinAge = 13;

    // Screen and camera
    public const float ScreenDefWidth = 1024f;
    public const float ScreenDefHeight = 768f;
    public const float OriginCameraSize = 5.5f;
    public const float NormalCameraSize = 7.68f;
    public const float DefDialogSpeed = 1500f;

    // Time
    public const int TimeStampTicksRate = 10000000;

    // Misc
    public const int PriorityGroup = 5;
    public const int InvalidValue = -1;
}
