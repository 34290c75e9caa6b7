/*
 * Works out how much of a kind of task the player could manage today and drops the table rows that
 * ask for more. The constructor gathers the level parts still to be won and turns them into two
 * estimates of wins. RowsOf then compares a row's completeParam with the limit from Most, which
 * draws on those wins, on goods and money owned, and on videos that are ready. Limits are kept in
 * a dictionary once worked out, so an instance describes the moment of its making and a later draw
 * needs a new one.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.ConfigureTable.EDailyTaskType;

namespace Tobrellan.Game;

/// <summary>What lies within the player's reach today, so that no task asks for more.</summary>
sealed class TaskOutlook
{
    const int LevelsAhead = 10;   // a day's way
    const int LastPart = 3;
    /// <summary>
    /// The id under which UnOpenFuncManager is asked whether the feature is open.
    /// </summary>
    const int SlotMachine = 7;
    const int DishesPerLevel = 12, GuestsPerLevel = 8, TipsPerLevel = 30;   // what even a short level brings
    /// <summary>
    /// The division drops the rest: 14 pulls allow a task for 2 boosters, 5 pulls allow none.
    /// </summary>
    const int PullsPerBooster = 6;   // on average, of free and paid ones
    /// <summary>
    /// The video task is possible only with at most 10 pulls left and a video ready, and then for
    /// no more than 2 videos.
    /// </summary>
    const int SlotVideosPerDay = 2, PullsBeforeVideo = 10;

    // What a festival's task asks for comes to its menu one after the other.
    static readonly Dictionary<EDailyTaskType, int> festivalFoods = new()
    {
        [EDTT_Valentine_Tulip] = 1, [EDTT_Valentine_Lily] = 2, [EDTT_Valentine_Rose] = 3, [EDTT_Valentine_Chocolate] = 5, [EDTT_Valentine_IceCream] = 13,
        [EDTT_WestTown_Cookie] = 1, [EDTT_WestTown_BeanSoup] = 7, [EDTT_Easter_Chocolate] = 8, [EDTT_Easter_Balloon] = 12,
    };

    readonly int city = PlayerRuntimeData.CanSelectWorld();
    /// <summary>
    /// At least 1, so that a player who has passed nothing is still measured against the first
    /// level and its restaurant.
    /// </summary>
    readonly int reached = Math.Max(1, PlayerRuntimeData.PlayerPassedMaxLevel());
    readonly List<LevelInfo> ahead = [];   // parts of the newest city's levels that are still to be won
    readonly Dictionary<EDailyTaskType, int> most = [];
    /// <summary>
    /// cityWins leaves out the hub's entries and serves for tips and stars; wins includes them.
    /// </summary>
    readonly int cityWins, wins;

    public TaskOutlook()
    {
        var levels = CDManager.Data<LevelInfoTable>()?.CityLevelInfos.GetValueOrDefault(city);
        // Starts at level 1, not at the newest, because passed levels can have parts left to win.
        // With 12 passed and 40 in the city it runs to 22. Without a table the bound is 0 and the
        // list stays empty.
        for (var level = 1; level <= Math.Min(levels?.Count ?? 0, reached + LevelsAhead); level++)
        {
            // The status is taken as the next part to win: 2 adds parts 2 and 3, and 4 adds none.
            // A status of 0 is raised to 1 and adds all parts.
            var next = Math.Max(1, PlayerRuntimeData.GetCityLevelStatus(city, level));
            ahead.AddRange(levels![level].Where(part => part.subLvl >= next));
        }
        // Whoever wins the rest of this city goes on in the next.
        cityWins = ahead.Count + (city < CDManager.Data<CityInfoTable>()?.CityInfo.Count ? LevelsAhead * LastPart : 0);
        // With 14 parts ahead, a further city and two hub entries, cityWins is 14 + 30 = 44 and
        // wins is 44 + 20 = 64.
        wins = cityWins + (HubEntries.WithLevels.Count * LevelsAhead);
    }

    /// <summary>The rows of this kind that can be done, in the table's order.</summary>
    public List<DailyTaskInfo> RowsOf(EDailyTaskType type)
    {
        // Most can walk levels, shops and friends, so it runs once per type; a limit of 0 is
        // stored as well and not worked out again.
        if (!most.TryGetValue(type, out var limit))
            most[type] = limit = Most(type);
        return CDManager.Data<DailyTaskInfoTable>().GetDailyTaskInfosByType(type).FindAll(row => row.completeParam <= limit);
    }

    /// <summary>
    /// The greatest completeParam that can be asked for: 0 rules out rows that want anything,
    /// int.MaxValue sets no limit. With 44 wins, EDTT_OfferDish allows 528 dishes and
    /// EDTT_FullSatisfaction 176 guests. A type without an arm falls to the last one and is
    /// unlimited, unless it is a festival food not yet served.
    /// </summary>
    int Most(EDailyTaskType type) => type switch
    {
        EDTT_CollectKey => ahead.Sum(static part => part.rewards.goldCard),
        EDTT_Completed3StarLevel => ahead.Count(static part => part.subLvl == LastPart),
        EDTT_GetGoodTimes => ahead.Sum(static part => part.goals.likes),
        EDTT_OrangeJuice => ahead.Count(HasDrinks) * 2,
        EDTT_OfferDish => wins * DishesPerLevel,
        EDTT_ServeCustomer => wins * GuestsPerLevel,
        EDTT_FullSatisfaction => wins * GuestsPerLevel / 2,
        EDTT_GetTip => cityWins * TipsPerLevel,
        EDTT_CollectStar => cityWins,
        EDTT_Upgrade => UpgradePrices().Count(),
        EDTT_UpgradeCostGold => Math.Min(UpgradePrices().Sum(), GoldWithinReach()),
        EDTT_UseProp => wins > 0 ? BoostersOwned() : 0,
        EDTT_UseCandy => Owned(EProp.EP_PropSnack),
        EDTT_UseRevertAllCustomerSatisfaction => Owned(EProp.EP_PropCandy),
        EDTT_UseDoubleGolds => Owned(EProp.EP_PropGreenFood),
        EDTT_UseCutDownCookTime => Owned(EProp.EP_PropSpeed),
        EDTT_UseNoBurn => Math.Min(Owned(EProp.EP_PropNoBurn), ahead.Count(static part => BoosterRow.Helps((int)EProp.EP_PropNoBurn, part))),
        EDTT_WatchAds or EDTT_ExclusiveAds => HasVideo(AdPlacement.RewardedVideoDailyTask),
        EDTT_WatchHeartAds => HasVideo(AdPlacement.RewardedVideoMoreHearts),
        EDTT_SendHeartToFriend => DmFacebookPlayFabManager.ToTalPFFriendInfoList.Count,
        EDTT_PlayedLuckyWheel => wins / JackpotLuckyWheelManager.GetNeedWinTotalCount(),
        EDTT_Guild_GetPlate => wins * DishesPerLevel,
        EDTT_Guild_GetCustomer => wins * GuestsPerLevel,
        EDTT_ReplaceNewSkin => YachtTaskManager.Instance.TasksWithinReach(PlayerRuntimeData.PlayerTickets() + ahead.Sum(static part => part.rewards.star)),
        EDTT_Valentine_YachtItem or EDTT_Easter_YachtItem => DecorationsWithinReach(),
        EDTT_SpendDiamond => PlayerRuntimeData.PlayerDiamons(),
        EDTT_PlaySlot => HasSlotMachine() ? int.MaxValue : 0,
        EDTT_SlotRewardProp => HasSlotMachine() ? PullsOwned() / PullsPerBooster : 0,
        EDTT_SlotMachineWatchAds => HasSlotMachine() && OffersVideoSoon() ? SlotVideosPerDay : 0,
        EDTT_CompletedLevel or EDTT_ReduceHeart or EDTT_MaxCombo or EDTT_WinningGoldenHat or EDTT_PlayStageClearEvent or EDTT_Guild_GetCrown
            or (>= EDTT_NotUsePropAndPassedLevel and <= EDTT_NotAngerAndPassedLaevel)
            or (>= EDTT_Combo3 and <= EDTT_WinningStreak_NotAbandon) => wins,
        _ => festivalFoods.TryGetValue(type, out var food) && !FestivalServes(food) ? 0 : int.MaxValue,
    };

    /// <summary>
    /// Looks at the festival's first restaurant only, at the highest level that can be chosen there
    /// but at least 1. One dish containing the food is enough.
    /// </summary>
    static bool FestivalServes(int food)
    {
        var festival = FestivalActivityData.Instance;
        var restaurant = festival.GetActivityRestaurantIdByIndex(0);
        var level = Math.Max(1, festival.GetActivityRestaurantPreSelectMaxLevel(restaurant));
        return CDManager.Data<DishInfoTable>().DishesForRegionAndLevel(restaurant, level).Exists(dish => KitchenFile.FoodsOf(dish).Contains(food));
    }

    /// <summary>
    /// Asks about this moment only: a ready video sets no limit, none ready means no such task.
    /// </summary>
    static int HasVideo(AdPlacement place) => AdsManager.IsRewardedAdReady(place) ? int.MaxValue : 0;

    // Of the festival's, the cheapest first, with the money that it has paid so far.
    static int DecorationsWithinReach()
    {
        var festival = FestivalActivityData.Instance;
        // The query below lowers this as it counts, so it may run only once. With 100 and prices
        // 30, 40 and 50, money falls to 70, 30 and -20, which makes 2 decorations. A missing offer
        // list gives 0.
        var money = PropManager.GetPropCount(festival.GetActivityCurrency());
        return ActivityYachtData.GetSingleActivityYachtInfoListByActivityID(festival.GetFestivalID())?
            .Select(static offer => offer.typeActivity)
            .Where(static decoration => decoration.itemId > 0 && !PropManager.HaveProp(decoration.itemId))
            .Select(static decoration => decoration.quantity).Order()
            .TakeWhile(price => (money -= price) >= 0).Count() ?? 0;
    }

    /// <summary>
    /// False without a dish table, so EDTT_OrangeJuice then gets a limit of 0.
    /// </summary>
    static bool HasDrinks(LevelInfo part) =>
        CDManager.Data<DishInfoTable>() is { } dishes
        && dishes.DishesForRegionAndLevel(part.region, part.lvl).Exists(dish => dishes.GetDishgroup(dish) == DishInfoTable.DrinkType);

    // Only what the levels promise: the others pay too.
    int GoldWithinReach() => PlayerRuntimeData.PlayerGolds() + ahead.Sum(static part => part.goals.gold);

    /// <summary>Of all that is on the newest restaurant's shelves.</summary>
    IEnumerable<int> UpgradePrices()
    {
        // With nothing left to win in this city no prices are given, and both upgrade tasks get a
        // limit of 0.
        if (ahead.Count == 0)
            yield break;
        var shop = PlayerRuntimeData.GetRegionId(city, reached);
        foreach (var wares in (Wares[])[Wares.Ingredients, Wares.Devices])
        {
            // Wares that come into use only after the reached level are left out, even if the shop
            // lists them.
            foreach (var id in wares.IdsOf(shop).Where(id => wares.FirstUsableLevel(id) <= reached))
            {
                // One price for each step still missing: at level 2 of 4 it yields those of levels
                // 2 and 3. Level 0 is treated as 1. The remainder of id by 100 is the ware's
                // number within its shop, so 1203 asks for 3.
                for (var level = Math.Max(1, wares.Level(shop, id % 100)); level < wares.MaxLevel(id); level++)
                    yield return wares.Gold(id, level);
            }
        }
    }

    /// <summary>
    /// Boosters are used up in levels, so without a win in reach even a full stock counts as none.
    /// </summary>
    int Owned(EProp booster) => wins > 0 ? PropManager.GetPropCount((int)booster) : 0;

    int BoostersOwned()
    {
        // minLevel is compared with a level's id from the table, not with its number in the city;
        // hence this conversion of the reached level's first part.
        var level = CDManager.Data<LevelInfoTable>().GetLevelID(city, reached, 1);
        return CDManager.Data<BoosterInfoTable>().BoosterInfo
            .Where(booster => (EItemType)booster.DisplayType is EItemType.IT_UsableGameScene or EItemType.IT_UsableBeforeInGameScene && booster.minLevel <= level)
            .Sum(static booster => PropManager.GetPropCount(booster.id));
    }

    // Without spending diamonds
    static int PullsOwned() => SlotMachineDialog.FreeTimes + (PlayerRuntimeData.YachtGolds() / SlotMachineDialog.contReduceYachtMoney);

    // The machine offers its video only when no other pull is left.
    static bool OffersVideoSoon() => PullsOwned() <= PullsBeforeVideo && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoSlotMachine);

    /// <summary>
    /// Judged by the newest city and the level reached there, as they were when this object was
    /// made.
    /// </summary>
    bool HasSlotMachine() =>
        UnOpenFuncManager.IsUnlock(SlotMachine, city, reached) == EUnOpenState.Normal;
}
