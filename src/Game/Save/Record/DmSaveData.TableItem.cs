namespace Tobrellan.Game.DremloFile;

public sealed partial class DmSaveData
{
    /// <summary>
    /// All that is kept of a player. What a file lacks stays 0 or null: only a new player gets the values of
    /// <see cref="Fresh"/>. Dates are texts, see <see cref="DateText"/>. New members go to the end.
    /// </summary>
    public sealed class TableItem
    {
        public string? LocalName { get; set; }
        public string? AvatarUrl { get; set; }
        public int PersonalPhotoID { get; set; }   // -1: none chosen
        public int AvatarFrame { get; set; }
        public double Version { get; set; }   // seconds since 1970 by the device's own clock, of the last save
        public string? TbAppVersion { get; set; }
        public int GameID { get; set; }   // on the legacy event server; the first one sticks
        public string? PreFacebookID { get; set; }
        public string? PrePlayFabID { get; set; }
        public string? AccessToken { get; set; }   // kept empty; only saves of older versions hold one
        public string? LastLoginFacebook { get; set; }
        public string? PlayFabEntityID { get; set; }
        public string? PlayFabEntityType { get; set; }
        public string? PlayFabFileLoadURL { get; set; }
        public string? LastSaveTime { get; set; }
        public string? SaveTimeStamp { get; set; }
        public string? LocalSaveTimeStamp { get; set; }
        public string? CreateTime { get; set; }
        public int FbIG { get; set; }   // the item given for the first social login; 0: none yet
        public int Score { get; set; }
        public int SoundSet { get; set; }   // 0 on, 1 off
        public int MusicSet { get; set; }   // 0 on, 1 off
        public int PlayerDiamons { get; set; }
        public int PlayerEnergy { get; set; }
        public int PlayerTickets { get; set; }   // stars
        public int YachtGolds { get; set; }
        public int CookingLevel { get; set; }   // league tier, 1 to 9
        public int SeqLoginDays { get; set; }
        public int HaveRateUs { get; set; }   // bits; 128 ends all automatic prompts
        public string? FirstEnterDate { get; set; }
        public string? LastLoginRewardTime { get; set; }
        public string? LastDailyTaskTime { get; set; }
        public string? LastExitTime { get; set; }   // when the present point of energy began to refill
        public string? LastExitGameTime { get; set; }
        public string? LastResettingTime { get; set; }   // the last day change that was handled
        public string? UseSuperHeartTime { get; set; }
        public int LastActiveCity { get; set; }   // 0 before the first city exists
        public int EnableWorldMapCity { get; set; }
        public int SuperHeartTime { get; set; }   // seconds
        public TopActivityData? RunningTopData { get; set; }
        public TopActivityData? PreviousTopData { get; set; }
        public int LanguageType { get; set; }   // -1: as the device
        public int LastSelecCity { get; set; }   // this and other members without use keep their place in the file
        public List<bool>? ShopFirstBuy { get; set; }
        public int SlotPlayed { get; set; }
        public BeginnerGuide? ForceTutorials { get; set; }
        public List<int>? OptionalTutorials { get; set; }
        public List<int>? ActivateTutorials { get; set; }
        public List<int>? GameFailReasons { get; set; }   // by reason: above 0 once explained
        public DailyTaskInfo? DailyTasks { get; set; }
        public HomeInfo? Home { get; set; }   // of older versions; becomes YachtInfo
        public TaskInfo? ActivedTask { get; set; }
        public List<int>? CompletedTaskIDs { get; set; }
        public DmWorld? PlayerWorldInfos { get; set; }
        public PropInfo? PropInfos { get; set; }
        public DailyReward? DailyRewards { get; set; }
        public AchievementSaveData? AchieventData { get; set; }
        public LocalActivityData? LActData { get; set; }
        public FirstInfo? FI { get; set; }
        public string? LastWatchAdv { get; set; }
        public Dictionary<string, string>? FriendGifts { get; set; }   // friend to the date of the last heart sent
        public Dictionary<string, string>? RequestFriend { get; set; }   // friend to the date of the last heart asked for
        public Dictionary<string, int>? ItemUnlock { get; set; }   // items whose unlock was shown, always 1
        public Vez? vezInfo { get; set; }
        public int BoughtGift { get; set; }   // bits: EBoughtGiftType
        public int SpecailDoneFlag { get; set; }   // bits: SthSpecialDoneFlag
        public DDNACtrlSalePackData? DDNACtrlSalePackData { get; set; }
        public double SpecialOfferEndTime { get; set; }   // seconds since year 1, as all offer and ad marks below
        public double ExquisiteEndTime { get; set; }
        public double LegendaryEndTime { get; set; }
        public long EnergyBuyPlayAdsTickes { get; set; }
        public long WinPanelAdsTickes { get; set; }
        public double DoubEnergyBuyPlayAdsTickes { get; set; }
        public double DoubWinPanelAdsTickes { get; set; }
        public double DoubCityMapFirstPopAdsTickes { get; set; }
        public double DoubCityMapSecondPopAdsTickes { get; set; }
        public double DoubCityMapThirdPopAdsTickes { get; set; }
        public double FirstEnteringTheGameTickes { get; set; }
        public int WatchMoreAdsCountFlag { get; set; }   // bits 0 to 3: extra ads; 4 to 7: normal ones
        public string? WatchAdsActCdTime { get; set; }
        public AdsActivityInfo? AdsActInfo { get; set; }
        public AdsTaskInfo? AdsTask { get; set; }
        public List<int>? WaitNoticeAchi { get; set; }
        public string? FBIconUrl { get; set; }
        public int UnlockedMiniGame { get; set; }   // bits: EMiniGameType
        public int EnterHomeCount { get; set; }
        public Dictionary<string, int>? StoreDic { get; set; }   // restaurants whose upgrades are complete
        public Dictionary<string, List<int>>? DeviceIngredientIDs { get; set; }   // unlocks that were shown, under the newest restaurant only
        public double BasePoints { get; set; }
        public double BalancePoints { get; set; }
        public FuncOpenInfo? FuncOpenInfo { get; set; }
        public int BtnShowLevels { get; set; }   // see PlayerRuntimeData.LevelShowMark
        public YachtInfo YachtInfo { get; set; } = new();
        public int SlotMachineFreeTimes { get; set; }
        public int SlotMachineFreeMaxTimes { get; set; }
        public List<int>? NotificationsList { get; set; }
        public LastCityExchange? PlayerLastCityExchange { get; set; }
        public List<int>? ReceivedYachtGiftIDs { get; set; }
        public JackpotPlayerData? JackpotPlayerData { get; set; }
        public BattlePassPlayerData? BattlePassPlayerData { get; set; }
        public NewBattlePassPlayerData? NewBattlePassPlayerData { get; set; }
        public ActivityForPiggyBank.PiggyBankData? PiggyBankData { get; set; }
        public ActivityMapInfo? ActivityMapInfo { get; set; }   // of older versions; becomes ActivityMapInfoNew
        public ActivityMapInfoNew? ActivityMapInfoNew { get; set; }
        public ActivityTaskInfo? ActivityTaskInfo { get; set; }
        public string? LastActivityTaskTime { get; set; }
        public string? ActivityTaskOpenTime { get; set; }
        public int DailyWinningStreaking { get; set; }
        public int DailyWinningStreaking_NotAbandon { get; set; }
        public int DailyWinningStreaking_NotAnger { get; set; }
        public int DailyWinningStreaking_NotBurn { get; set; }
        public int DailyWinningStreaking_NotUseProp { get; set; }
        public DMActivityYachtItemInfo? ActivityYachtItemInfo { get; set; }
        public int FestivalTokenGivenByNormalLevel { get; set; }
        public NewSpecialOfferData? NewSpecialOfferData { get; set; }
        public GrowthPackagePlayerData? GrowthPackagePlayerData { get; set; }
        public DoubleDiamondData? DoubleDiamondData { get; set; }
        public FlipCardPlayerData? FlipCardPlayerData { get; set; }
        public FruitRunActivityInfo? FruitRunInfo { get; set; }
        public AdvertisingLocalData? AdvertisingLocalData { get; set; }
        public GuildSystem.GuildDataFile? GuildDataFile { get; set; }
        public GuildTournamentSystem.GuildTournamentDataFile? GuildTournamentDataFile { get; set; }
        public GuildGift.GuildGiftDataFile? GuildGiftDataFile { get; set; }
        public List<bool>? GuildSignIsGetReward { get; set; }
        public int GuildSignStageClaimed { get; set; }
        public string? GuildSignLastOpenTime { get; set; }
        public Dictionary<int, string>? DeviceDelivery { get; set; }   // upgraded device to the end of its delivery (server UTC)
        public List<int>? NewPlayerAvatar { get; set; }   // got but not yet seen
        public Dictionary<string, float>? PurchesInfo { get; set; }   // kind of offer to the last price paid
        public Dictionary<int, string> OneDollarGiftInfo { get; set; } = [];   // grade to its end (server UTC); 0: the state
        public int PaymentTimes { get; set; }
        public GeneralMapExchangeShopData? GeneralMapExchangeShopData { get; set; }
        public ChallengeExchangeShopData? ChallengeExchangeShopData { get; set; }
        public DuvedeDevivData? DuvedeDevivData { get; set; }
        public ExplorerChestsData? ExplorerChestsData { get; set; }
        public FortuneWheelPackData? FortuneWheelPackData { get; set; }
        public ActivitysData? ActivitysData { get; set; }
        public WatchAdsData? WatchAdsData { get; set; }
        public AfterShopRewardAdData? AfterShopRewardAdData { get; set; }
        public int LastFailedLevel { get; set; }   // -1: none
        public string? AdsChestNorCoolDown { get; set; }   // server UTC
        public string? AdsChestSpecCoolDown { get; set; }
        public HomePetData? HomePetData { get; set; }
        public RestaurantChallengeData? RestaurantChallengeData { get; set; }
        public ChristmasSignData? ChristmasSignData { get; set; }
        public Anniversary2ndData? Anniversary2ndData { get; set; }
        public PuzzleInfo? PuzzleActivityData { get; set; }
        public GreenHouseData? GreenHouseData { get; set; }
        public StockExchangeData? StockExchangeData { get; set; }
        public Dictionary<int, string>? RemoteGiftBuyTime { get; set; }   // by gift
        public Dictionary<int, string>? RemoteGiftActiveTime { get; set; }
        public bool IsRemoveAds { get; set; }
        public RemoveAdsPackageData? RemoveAdsPackageData { get; set; }
        public RateUsData? RateUsDataNew { get; set; }
        public bool NotDefaultNameTag { get; set; }
        public bool NameCorrection { get; set; }
        public MiniGameData? MiniGameData { get; set; }
        public DFinderData? DFinderData { get; set; }
        public int NoticePackageGearId { get; set; }
        public List<PlayerPropData>? PlayerPropDatas { get; set; }
        public MixGiftPackData? MixGiftData { get; set; }
        public InvitedFriendsData? InvitedFriendsData { get; set; }

        /// <summary>Lists and records are shared with the original.</summary>
        public TableItem Clone() => (TableItem)MemberwiseClone();
    }
}
