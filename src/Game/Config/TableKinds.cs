/*
 * Leads from the name of a table, known only as text, to the typed call that reads it. A caller
 * looks up the name in Readers and passes its ConfigureData to the function found there, which
 * calls Read with the table's type and returns its bool. Essential holds names only, and each of
 * them has its entry in Readers. Nothing checks that when the lists are built, so a table added to
 * Essential needs an entry in Readers as well. Both collections are static and shared, and
 * readonly protects only the references, so callers must leave the contents alone.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>All tables there are, by the names of their files.</summary>
static class TableKinds
{
    /// <summary>The game does not start without these. Any other one takes only its own feature with it.</summary>
    public static readonly string[] Essential =
    [
        nameof(LevelInfoTable), nameof(CityInfoTable), nameof(MultiLanguageInfoTable),
        nameof(MachineInfoTable), nameof(IngredientInfoTable), nameof(DishInfoTable), nameof(DishGroupInfoTable), nameof(CustomerSoundInfoTable),
        nameof(BoosterInfoTable), nameof(StoreInfoTable), nameof(DailyBonusInfoTable), nameof(AchievementInfoTable), nameof(TutorialInfoTable),
    ];

    /// <summary>
    /// Building this reads no table: each function runs only when it is called, on the data it is
    /// given. The type argument is fixed in the code, so no search for a type by its name is
    /// needed, and a table without an entry cannot be found here. The keys come from nameof, so
    /// renaming a class changes its key too, and the file must follow. Key and type argument are
    /// written separately and must agree, as the compiler does not compare them. A key entered
    /// twice raises no error, the later entry wins. Do not rely on the order of entries when
    /// walking the dictionary.
    /// </summary>
    public static readonly Dictionary<string, Func<ConfigureData, bool>> Readers = new()
    {
        [nameof(LevelInfoTable)] = data => data.Read<LevelInfoTable>(),
        [nameof(ActivityLevelInfoTable)] = data => data.Read<ActivityLevelInfoTable>(),
        [nameof(RestaurantChallengeLevelInfoTable)] = data => data.Read<RestaurantChallengeLevelInfoTable>(),
        [nameof(StockLevelInfoTable)] = data => data.Read<StockLevelInfoTable>(),
        [nameof(DishInfoTable)] = data => data.Read<DishInfoTable>(),
        [nameof(DishGroupInfoTable)] = data => data.Read<DishGroupInfoTable>(),
        [nameof(ActivityDishInfoTable)] = data => data.Read<ActivityDishInfoTable>(),
        [nameof(ActivityDishGroupInfoTable)] = data => data.Read<ActivityDishGroupInfoTable>(),
        [nameof(IngredientInfoTable)] = data => data.Read<IngredientInfoTable>(),
        [nameof(ActivityIngredientInfoTable)] = data => data.Read<ActivityIngredientInfoTable>(),
        [nameof(NewIngredientInfoTable)] = data => data.Read<NewIngredientInfoTable>(),
        [nameof(MachineInfoTable)] = data => data.Read<MachineInfoTable>(),
        [nameof(ActivityMachineInfoTable)] = data => data.Read<ActivityMachineInfoTable>(),
        [nameof(BoosterInfoTable)] = data => data.Read<BoosterInfoTable>(),
        [nameof(DailyBonusInfoTable)] = data => data.Read<DailyBonusInfoTable>(),
        [nameof(CityInfoTable)] = data => data.Read<CityInfoTable>(),
        [nameof(CityGoldExchangeInfoTable)] = data => data.Read<CityGoldExchangeInfoTable>(),
        [nameof(CustomerSoundInfoTable)] = data => data.Read<CustomerSoundInfoTable>(),
        [nameof(CookingLevelInfoTable)] = data => data.Read<CookingLevelInfoTable>(),
        [nameof(HeadImageInfoTable)] = data => data.Read<HeadImageInfoTable>(),
        [nameof(FrameInfoTable)] = data => data.Read<FrameInfoTable>(),
        [nameof(GuildEmojiInfoTable)] = data => data.Read<GuildEmojiInfoTable>(),
        [nameof(RandomNameInfoTable)] = data => data.Read<RandomNameInfoTable>(),
        [nameof(ShieldingWordInfoTable)] = data => data.Read<ShieldingWordInfoTable>(),
        [nameof(MultiLanguageInfoTable)] = data => data.Read<MultiLanguageInfoTable>(),
        [nameof(TutorialInfoTable)] = data => data.Read<TutorialInfoTable>(),
        [nameof(AchievementInfoTable)] = data => data.Read<AchievementInfoTable>(),
        [nameof(DailyTaskInfoTable)] = data => data.Read<DailyTaskInfoTable>(),
        [nameof(TopRankInfoTable)] = data => data.Read<TopRankInfoTable>(),
        [nameof(RefreshControlInfoTable)] = data => data.Read<RefreshControlInfoTable>(),
        [nameof(UnOpenFuncInfoTable)] = data => data.Read<UnOpenFuncInfoTable>(),
        [nameof(TaskInfoTable)] = data => data.Read<TaskInfoTable>(),
        [nameof(YachtDecoInfoTable)] = data => data.Read<YachtDecoInfoTable>(),
        [nameof(YachtRewardsPhaseInfoTable)] = data => data.Read<YachtRewardsPhaseInfoTable>(),
        [nameof(ActivityYachtDecoInfoTable)] = data => data.Read<ActivityYachtDecoInfoTable>(),
        [nameof(PetReplaceInfoTable)] = data => data.Read<PetReplaceInfoTable>(),
        [nameof(ActivityInfoTable)] = data => data.Read<ActivityInfoTable>(),
        [nameof(ActivityTaskInfoTable)] = data => data.Read<ActivityTaskInfoTable>(),
        [nameof(ActivityGiftInfoTable)] = data => data.Read<ActivityGiftInfoTable>(),
        [nameof(ActivityGemShopInfoTable)] = data => data.Read<ActivityGemShopInfoTable>(),
        [nameof(ActivityFlipCardInfoTable)] = data => data.Read<ActivityFlipCardInfoTable>(),
        [nameof(LocalActivityInfoTable)] = data => data.Read<LocalActivityInfoTable>(),
        [nameof(ExplorerChestInfoTable)] = data => data.Read<ExplorerChestInfoTable>(),
        [nameof(DuvedeDevivInfoTable)] = data => data.Read<DuvedeDevivInfoTable>(),
        [nameof(VezGreenhouseInfoTable)] = data => data.Read<VezGreenhouseInfoTable>(),
        [nameof(StockInfoTable)] = data => data.Read<StockInfoTable>(),
        [nameof(FindDiffInfoTable)] = data => data.Read<FindDiffInfoTable>(),
        [nameof(RestaurantChallengeJackpotInfoTable)] = data => data.Read<RestaurantChallengeJackpotInfoTable>(),
        [nameof(PuzzleRewardInfoTable)] = data => data.Read<PuzzleRewardInfoTable>(),
        [nameof(PuzzleTaskInfoTable)] = data => data.Read<PuzzleTaskInfoTable>(),
        [nameof(AdsGiftBoxInfoTable)] = data => data.Read<AdsGiftBoxInfoTable>(),
        [nameof(AdsRewardControlInfoTable)] = data => data.Read<AdsRewardControlInfoTable>(),
        [nameof(AdsRewardTypeInfoTable)] = data => data.Read<AdsRewardTypeInfoTable>(),
        [nameof(StoreInfoTable)] = data => data.Read<StoreInfoTable>(),
        [nameof(MixGiftInfoTable)] = data => data.Read<MixGiftInfoTable>(),
        [nameof(FortuneWheelPackInfoTable)] = data => data.Read<FortuneWheelPackInfoTable>(),
        [nameof(ChristmasAdventCalendarInfoTable)] = data => data.Read<ChristmasAdventCalendarInfoTable>(),
    };
}
