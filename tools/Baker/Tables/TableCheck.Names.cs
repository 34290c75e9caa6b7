/*
 * Looks up the numbers and paths by which table rows point at something, and tells a fault where
 * one leads nowhere. The Kind fields collect the known numbers while the object is built, so the
 * TableSet must be full by then. Run calls CheckNames and CheckPicturesAndSounds, which state
 * column by column what a row names. Needs refuses an unknown number, May first drops those below
 * 1, and Gives and MayGive also hand the numbers to Usable. Shows compares paths with the assets.
 * Faults are told with the row itself, from which its file and line are found.
 */
using Tobrellan.Game;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

// Every column that names something: a row of another table, a text, a picture or a sound. A new one gets a line here.
sealed partial class TableCheck
{
    /// <summary>Something that rows name by its number, with all numbers there are.</summary>
    sealed record Kind(string Name, HashSet<int> Ids)
    {
        /// <summary>
        /// All goes by the type of the rows, so one Kind can gather the numbers of several tables.
        /// </summary>
        public static Kind Of<T>(TableSet set, string name, Func<T, int> id) => new(name, [.. set.All<T>().Select(id)]);

        /// <summary>
        /// Makes a new Kind and leaves the old one as it was, so a check can widen a shared field
        /// for itself alone.
        /// </summary>
        public Kind Or(IEnumerable<int> more) => this with { Ids = [.. Ids, .. more] };
    }

    readonly Kind texts = Kind.Of<MultiLanguageInfo>(set, "text", text => text.id);
    readonly Kind packages = Kind.Of<DailyBonusInfo>(set, "package", package => package.id);
    readonly Kind props = Kind.Of<BoosterInfo>(set, "prop", prop => prop.id);
    readonly Kind foods = Kind.Of<IngredientInfo>(set, "food", food => food.id);
    readonly Kind machines = Kind.Of<MachineInfo>(set, "machine", machine => machine.id);
    readonly Kind dishes = Kind.Of<DishInfo>(set, "dish", dish => dish.id);
    /// <summary>
    /// The numbers of all level tables are thrown together here. A next level or an unlock level
    /// passes if it stands in any of them.
    /// </summary>
    readonly Kind levels = Kind.Of<LevelInfo>(set, "level", level => level.id);
    readonly Kind steps = Kind.Of<TutorialInfo>(set, "tutorial step", step => step.id);

    // Event maps and their restaurants stand in no table of their own.
    readonly Kind cities = Kind.Of<CityInfo>(set, "city", city => city.id)
        .Or(set.Rows<LevelInfo>("ActivityLevelInfo").Select(level => level.cityId));
    /// <summary>
    /// Regions are nested in the rows of cities, so their numbers are drawn out of each city before
    /// those of the event levels are added.
    /// </summary>
    readonly Kind restaurants = new Kind("restaurant", [.. set.All<CityInfo>().SelectMany(city => city.regions, (_, region) => region.id)])
        .Or(set.Rows<LevelInfo>("ActivityLevelInfo").Select(level => level.region));

    void CheckNames()
    {
        NamesOfLevels();
        NamesOfKitchens();
        NamesOfRewards();
        NamesOfTasks();
        NamesOfShops();
        NamesOfTheYacht();
        NamesOfEvents();
    }

    void NamesOfLevels()
    {
        // These rules run over all tables whose rows are LevelInfo, those of events and challenges
        // too, because Each asks the set by type.
        Needs<LevelInfo>(cities, level => [level.cityId]);
        Needs<LevelInfo>(restaurants, level => [level.region]);
        Needs<LevelInfo>(levels, level => level.nextId);
        Needs<LevelInfo>(texts, level => level.hintTextId);
        Needs<LevelInfo>(dishes, Ordered);
        // The groups are the keys of a weight table. A level without orders gives null, which
        // Needs takes as naming nothing.
        Needs<LevelInfo>(Kind.Of<DishGroupInfo>(set, "dish group", group => group.id), level => Numbers(level.orders?.dishGroupWeight));
        Needs<LevelInfo>(Kind.Of<CustomerSoundInfo>(set, "guest", guest => guest.id), level => Numbers(level.specialCusWeight));
        May<LevelInfo>(packages, level => [level.treasureId, level.generalReward, level.vipReward]);

        // The checkpoints of a challenge spin a wheel.
        var challenge = set.Rows<LevelInfo>("RestaurantChallengeLevelInfo").ToHashSet();
        // One column has two meanings: checkPointReward is a package in most level tables but a
        // jackpot in the challenge table. Each of these two lines gives an empty list for the rows
        // that belong to the other, so a number is looked up in one kind only.
        May<LevelInfo>(packages, level => challenge.Contains(level) ? [] : [level.checkPointReward]);
        May<LevelInfo>(Kind.Of<ChallengeJackpotInfo>(set, "jackpot", jackpot => jackpot.id), level => challenge.Contains(level) ? [level.checkPointReward] : []);

        Needs<CityInfo>(texts, city => [city.textId]);
        Needs<CityInfo>(steps, city => city.cityTutorialIDs);
        // Needs is meant strictly here: a region whose unlockRaward is 0 is reported unless there
        // is a package 0.
        Needs<CityInfo>(packages, city => city.regions.Select(region => region.unlockRaward));
    }

    void NamesOfKitchens()
    {
        // A tip of 0 means that there is none, so only textId is looked up. With textId 40 and tip
        // 41 both must be there, and a tip of -1 is reported, which May would let pass.
        Needs<MachineInfo>(texts, machine => machine.tip == 0 ? [machine.textId] : [machine.textId, machine.tip]);
        Needs<MachineInfo>(restaurants, machine => [machine.region]);
        Needs<IngredientInfo>(texts, food => [food.textId]);
        Needs<IngredientInfo>(restaurants, food => [food.region]);
        Needs<DishInfo>(restaurants, dish => [dish.region]);
        Needs<DishInfo>(foods, dish => dish.foods);
        Needs<DishInfo>(dishes, dish => dish.dishes);
        Needs<DishGroupInfo>(machines, group => group.machines);
        Needs<DishGroupInfo>(dishes, group => group.dishes);
        // IngredientsID may hold either sort of number, so both sets are joined. The new name only
        // serves the message, as in "there is no machine or food 12".
        Needs<NewIngredientInfo>(machines.Or(foods.Ids) with { Name = "machine or food" }, offset => [offset.IngredientsID]);
    }

    void NamesOfRewards()
    {
        // A prop with minLevel 5 and defaultCount 3 needs both its name and its unlock text,
        // whatever sameAs holds. Any other prop needs textId alone, and only if sameAs is 0; a
        // prop that is the same as another needs neither.
        Needs<BoosterInfo>(texts, prop => prop is { minLevel: > 1, defaultCount: > 0 } ? [prop.textId, prop.UnlockTextId] : prop.sameAs == 0 ? [prop.textId] : []);
        May<BoosterInfo>(props, prop => [prop.sameAs]);
        // These texts may be left out with 0, but a positive number must lead to a text even where
        // the rule above does not ask for one.
        May<BoosterInfo>(texts, prop => [prop.desTextId, prop.UnlockTextId]);
        // A minLevel of 1 or less asks for no level, so only a number from 2 on has to be one.
        Needs<BoosterInfo>(levels, prop => prop.minLevel > 1 ? [prop.minLevel] : []);
        Gives<DailyBonusInfo>(package => package.items.Select(item => item.itemId));
        Needs<CookingLevelInfo>(texts, level => [level.textId]);
        Needs<CookingLevelInfo>(packages, level => [level.rewardId]);
        Needs<TopRankInfo>(packages, place => [place.rewardId]);

        May<HeadImageInfo>(props, head => [head.itemID]);
        Needs<HeadImageInfo>(texts, head => head.Access);
        May<FrameInfo>(props, frame => [frame.FrameId]);
        Needs<FrameInfo>(texts, frame => frame.Access);
        May<GuildEmojiInfo>(props, emoji => [emoji.itemID]);
    }

    void NamesOfTasks()
    {
        Needs<DailyTaskInfo>(packages, task => [task.rewardId]);
        Needs<DailyTaskInfo>(texts, task => task.flag == (int)EDailyTaskFlag.EDTF_Target ? [] : [task.titleId, task.desTextId]);
        // For targets both texts are optional, so 0 passes here while a positive number is still
        // looked up.
        May<DailyTaskInfo>(texts, task => [task.titleId, task.desTextId]);

        // No column holds the number of the name: it is worked out from the id. Whoever renumbers
        // an achievement must move its text as well.
        Needs<AchievementInfo>(texts, achievement => [achievement.id * AchievementInfoTable.contNameIDMul, achievement.desTextId]);
        // An achievement without rewards becomes package 0, which Needs reports unless a package
        // has that number.
        Needs<AchievementInfo>(packages, achievement => [achievement.achievementRewards?.itemId ?? 0]);
        May<AchievementInfo>(cities, achievement => [achievement.cityId]);
        May<AchievementInfo>(restaurants, achievement => [achievement.region]);
        // What a condition counts depends on its type, so Counted picks the conditions of the
        // given types and each type is looked up in its own kind.
        Needs<AchievementInfo>(dishes, achievement => Counted(achievement, EAchievementEventType.EAET_SaledFoods));
        Needs<AchievementInfo>(machines, achievement => Counted(achievement, EAchievementEventType.EAET_UpgradeMachines));
        Needs<AchievementInfo>(foods, achievement => Counted(achievement, EAchievementEventType.EAET_UsedIngredients, EAchievementEventType.EAET_UpgradeIngredients));

        May<TutorialInfo>(steps, step => [step.nextId]);
        // triggerParameter is a level only for some triggers. For the others 0 is put in its
        // place, which May skips.
        May<TutorialInfo>(levels, step => [step.knownAfter, step.NamesLevel() ? step.triggerParameter : 0]);
        May<TutorialInfo>(texts, step => [step.action?.textId ?? 0]);
        Needs<UnOpenFuncInfo>(cities, button => [button.mapID]);
    }

    // Smaller numbers stand for whole groups, restaurants or cities.
    static IEnumerable<int> Counted(AchievementInfo achievement, params EAchievementEventType[] kinds) =>
        achievement.completeCondition.Where(wanted => kinds.Contains((EAchievementEventType)wanted.type) && wanted.condition >= MachineInfoTable.MachineCityMask)
            .Select(wanted => wanted.condition);

    void NamesOfShops()
    {
        Needs<StoreInfo>(texts, entry => [entry.textId]);
        // itemId counts as a prop only in entries up to contMaxBoostID. In later entries it is not
        // looked at, and only giftId is.
        MayGive<StoreInfo>(entry => entry.id <= StoreInfoTable.contMaxBoostID ? [entry.itemId, entry.giftId] : [entry.giftId]);
        Needs<CityGoldExchangeInfo>(cities, offer => [offer.cityId]);
        Gives<CityGoldExchangeInfo>(offer => offer.ExchangeItemList.Select(item => item.id));
        Gives<MixGiftInfo>(slot => slot.AlternateRewards.Append(slot.BasicRewards).Select(item => item.Id));
        Gives<FortuneWheelPackInfo>(pack => pack.LotteryTurntable.Reward1.Concat(pack.LotteryTurntable.Reward2).Concat(pack.LotteryTurntable.Reward3).Select(item => item.id));
        Gives<ChristmasAdventCalendarInfo>(offer => offer.Reward.Select(item => item.id));

        Gives<AdsGiftBoxInfo>(box => box.Reward.Select(item => item.id));
        // The row's own id is the number of a restaurant, so it is looked up like a reference.
        Needs<Adsrewardcontrolinfo>(restaurants, limits => [limits.id]);
        MayGive<Adsrewardtypeinfo>(offer => offer.rewards.Select(item => item.id));
    }

    void NamesOfTheYacht()
    {
        Needs<TaskInfo>(texts, task => [task.textId, .. task.conversationContent]);
        May<TaskInfo>(Kind.Of<TaskInfo>(set, "task", task => task.id), task => [.. task.preTaskIds, .. task.nextTaskIds]);
        // param is the number of a decoration only for the action types that ChangesAnItem lets
        // through, so the other targets are left out.
        Needs<TaskInfo>(Kind.Of<YachtDecoInfo>(set, "decoration", item => item.id), task => task.targets.Where(ChangesAnItem).Select(target => target.param));
        Needs<YachtRewardsPhaseInfo>(texts, group => [group.roomLanguageID]);
        Needs<YachtRewardsPhaseInfo>(packages, group => group.Stage.Select(stage => stage.giftID));
        May<ActivityYachtDecoInfo>(props, item => item.typeActivity.Select(skin => skin.itemId));
        Needs<HomePetInfo>(props, place => place.pets.SelectMany(group => group));
    }

    static bool ChangesAnItem(Target target) => (ETaskActionType)target.type is ETaskActionType.TAT_ReplaceItem or ETaskActionType.TAT_ActivateItem or ETaskActionType.TAT_RemoveItem;

    void NamesOfEvents()
    {
        Needs<ActivityInfo>(texts, activity => [activity.textId]);
        Needs<ActivityInfo>(packages, activity => activity.rewards);
        May<ActivityTaskInfo>(texts, task => [task.taskNameId, task.desTextId]);
        Needs<ActivityTaskInfo>(packages, task => [task.rewardId]);
        Gives<Activitygiftinfo>(gift => gift.rewards.Select(item => item.itemId));
        // What is paid only has to be a prop, while what is handed out in return goes through
        // Gives and so through Usable too.
        Needs<ActivityGemShopItemInfo>(props, item => item.items.Select(price => price.itemId));
        Gives<ActivityGemShopItemInfo>(item => [item.exchangeID]);
        Gives<ActivityFlipCardInfo>(card => card.rewards.Select(item => item.itemId));

        Needs<ExplorerChestInfo>(cities, chest => [chest.city]);
        Gives<ExplorerChestInfo>(chest => chest.ticketReward.Select(item => item.id));
        MayGive<DuvedeDevivInfo>(point => [point.avatar, .. point.items.Select(item => item.itemId)]);
        May<DuvedeDevivInfo>(texts, point => [point.textId]);
        Gives<VezGreenhouseInfo>(stage => stage.items.Select(item => item.itemId));
        Gives<StockInfo>(stage => stage.items.Select(item => item.itemId));
        Gives<FindDiffInfo>(pair => pair.FindDiffReward.Select(item => item.ItemId));
        Gives<ChallengeJackpotInfo>(jackpot => jackpot.checkPointrewards.Concat(jackpot.adRewards).Select(item => item.itemId));
        Gives<PuzzleRewardItemInfo>(pool => pool.adRewards.Select(item => item.itemId));
        Needs<PuzzleTaskInfo>(texts, task => [task.TaskConditions.DesTextId]);
        Needs<PuzzleTaskInfo>(packages, task => [task.RewardId]);
    }

    void CheckPicturesAndSounds()
    {
        // The game's own table class works out the path, on a table that holds just this machine,
        // so the check follows the game when the paths change. Regions above LastOfCities are
        // asked for no pictures.
        Shows<MachineInfo>(machine => machine.region > RestaurantFile.LastOfCities ? [] : UpgradePictures(new MachineInfoTable { MachineInfo = [machine] }, (table, level) => table.GetDeviceStoreSpritePath(machine.id, level)));
        Shows<MachineInfo>(machine => [In(UpgradeBenefitItem.Icons + "remain_", machine.tool)]);
        Shows<IngredientInfo>(food => food.region > RestaurantFile.LastOfCities ? [] : UpgradePictures(new IngredientInfoTable { IngredientInfo = [food] }, (table, level) => table.GetIngredientStoreSpritePath(food.id, level)));
        // useImg and storeImg are joined to their folders without In, so an empty one leaves the
        // bare folder as path and is looked up. An empty dynamicIcon turns into null and is
        // skipped.
        Shows<BoosterInfo>(prop => prop.sameAs != 0 ? [] : [Common.PropItemIconPath + prop.useImg, Common.PropItemBigIconPath + prop.storeImg, In(Common.DynamicItemPath, prop.dynamicIcon)]);
        Shows<StoreInfo>(entry => [$"{Common.PropItemIconPath}prop_{entry.picId}"]);
        Shows<HeadImageInfo>(head => [In(Common.PersonalPhotoPath, head.route), In(Common.DynamicPhotoPath, head.dAvatar)]);
        Shows<GuildEmojiInfo>(emoji => [$"Assets/Guild/Textures/ActiveAssetBundle/Emoji/guild_{emoji.path}"]);
        // Skins are numbered after the prices of -1 are dropped. Prices of 0, -1 and 50 ask for
        // the pictures _1 and _2, not _3.
        Shows<YachtDecoInfo>(item => item.diamond.Where(price => price != -1).Select((_, skin) => $"Assets/Home/HomeRes{item.roomId}/Texture/Skin/{item.name}_{skin + 1}"));
        Shows<ActivityYachtDecoInfo>(item => item.typeActivity.Select(skin => In("Assets/Home/ActivityHome/HomeItems/ActivityIcons/", skin.iconPath)));
        Shows<ActivityInfo>(activity => [In("UIWindow/", activity.icon)]);   // the panel that its button opens
        Shows<CustomerSoundInfo>(guest =>
        {
            var voices = new Dictionary<int, string>();
            // The game's own code fills the dictionary for this one guest, and the values that it
            // puts there are the paths to look up.
            new CustomerSoundInfoTable { CustomerSoundInfo = [guest] }.InitCustomerSound(voices);
            return voices.Values;
        });
    }

    static IEnumerable<string?> UpgradePictures<T>(T table, Func<T, int, string?> path) where T : ConfigTable
    {
        // The directory is made before the first path is asked for, because the path methods find
        // their row by id.
        table.MakeDirectory();
        // Extensions are cut off because assets are known without them. A null path stays null and
        // is skipped by Shows.
        return Enumerable.Range(1, 3).Select(level => Path.ChangeExtension(path(table, level), null));
    }

    /// <summary>
    /// An empty name means that there is no such picture; null carries that to Shows.
    /// </summary>
    static string? In(string folder, string name) => name == "" ? null : folder + name;

    /// <summary>
    /// A key that is no number becomes -1, so that Needs reports it instead of the parsing failing
    /// or the key being lost.
    /// </summary>
    static IEnumerable<int>? Numbers(Dictionary<string, int>? weights) => weights?.Keys.Select(key => int.TryParse(key, out var number) ? number : -1);

    /// <summary>
    /// A null list names nothing, but 0 gets no special treatment: it is reported if no row has
    /// that number. Use May where a column can be empty.
    /// </summary>
    void Needs<T>(Kind kind, Func<T, IEnumerable<int>?> named) where T : class => Each<T>(row =>
    {
        foreach (var id in named(row) ?? [])
            if (!kind.Ids.Contains(id))
                Tell(row, $"there is no {kind.Name} {id}");
    });

    /// <summary>0 and -1 name nothing.</summary>
    void May<T>(Kind kind, Func<T, IEnumerable<int>> named) where T : class => Needs<T>(kind, row => named(row).Where(id => id > 0));

    void Gives<T>(Func<T, IEnumerable<int>> given) where T : class
    {
        Needs<T>(props, given);
        Usable<T>(given);
    }

    void MayGive<T>(Func<T, IEnumerable<int>> given) where T : class
    {
        May<T>(props, given);
        // Usable gets the numbers unfiltered, with 0 and -1 among them, since only May drops
        // those.
        Usable<T>(given);
    }

    void Shows<T>(Func<T, IEnumerable<string?>> paths) where T : class => Each<T>(row =>
    {
        foreach (var path in paths(row))
            Wrong(row, path is not null && !assets.Contains(path), $"there is no {path}");
    });
}
