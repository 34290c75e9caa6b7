using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>Whether everything that rows name is there: texts, packages, props, machines, dishes, levels, pictures and sounds.</summary>
sealed class TableCheck(TableSet set, HashSet<string> assets, Action<string, int, string> report)
{
    readonly HashSet<int> texts = Ids<MultiLanguageInfo>(set, text => text.id);
    readonly HashSet<int> packages = Ids<DailyBonusInfo>(set, package => package.id);
    readonly HashSet<int> props = Ids<BoosterInfo>(set, prop => prop.id);
    readonly HashSet<int> foods = Ids<IngredientInfo>(set, food => food.id);
    readonly HashSet<int> machines = Ids<MachineInfo>(set, machine => machine.id);
    readonly HashSet<int> dishes = Ids<DishInfo>(set, dish => dish.id);
    readonly HashSet<int> levels = Ids<LevelInfo>(set, level => level.id);

    static HashSet<int> Ids<T>(TableSet set, Func<T, int> id) => [.. set.Rows<T>().Select(id)];

    public void Run()
    {
        Unique<MultiLanguageInfo>("text", text => text.id);
        Unique<LevelInfo>("level", level => level.id);
        Unique<BoosterInfo>("prop", prop => prop.id);
        Unique<DailyBonusInfo>("package", package => package.id);
        Unique<MachineInfo>("machine", machine => machine.id);
        Unique<DailyTaskInfo>("task", task => task.id);
        Unique<AchievementInfo>("achievement", achievement => achievement.id);
        Unique<CityGoldExchangeInfo>("city", offer => offer.cityId);
        Unique<BoosterInfo>("unlock level", prop => prop.minLevel, prop => prop.minLevel > 1 && prop.defaultCount > 0);

        Each<MultiLanguageInfo>(text => Wrong(text, string.IsNullOrEmpty(text.en) || string.IsNullOrEmpty(text.zh), $"text {text.id} is not complete: English and Chinese are needed"));
        CheckKitchens();
        CheckRewards();
        CheckCities();
        CheckEvents();

        Each<LevelInfo>(level =>
        {
            foreach (var next in level.nextId ?? [])
                Needs(level, levels, next, "level");
            foreach (var dish in level.orders.fixedOrders?.SelectMany(order => order) ?? [])
                Needs(level, dishes, dish, "dish");
        });
        Each<HeadImageInfo>(head => Asset(head, head.route));
        Each<CustomerSoundInfo>(guest =>
        {
            var voices = new Dictionary<int, string>();
            new CustomerSoundInfoTable { CustomerSoundInfo = [guest] }.InitCustomerSound(voices);
            foreach (var voice in voices.Values)
                Asset(guest, voice);
        });
    }

    void CheckKitchens()
    {
        foreach (var restaurant in set.Rows<MachineInfo>().GroupBy(machine => machine.region))
            Numbered([.. restaurant], machine => machine.id % 100, "machine");
        foreach (var restaurant in set.Rows<IngredientInfo>().GroupBy(food => food.region))
            Numbered([.. restaurant], food => food.num, "food");

        Each<MachineInfo>(machine => Wrong(machine, new[] { machine.portions, machine.cookTime, machine.overcook, machine.upgradeGold, machine.upgradeTime }.Any(list => list.Count != 3),
            $"{machine.text} needs three entries in each list, one for each level"));
        Each<IngredientInfo>(food => Wrong(food, new[] { food.gold, food.upgradeGold, food.upgradeTime }.Any(list => list.Count != 3),
            $"{food.name} needs three entries in each list, one for each level"));
        var machineTable = new MachineInfoTable { MachineInfo = set.Rows<MachineInfo>() };
        machineTable.MakeDirectory();
        var foodTable = new IngredientInfoTable { IngredientInfo = set.Rows<IngredientInfo>() };
        foodTable.MakeDirectory();
        for (var level = 1; level <= 3; level++)
        {
            Each<MachineInfo>(machine => Asset(machine, machineTable.GetDeviceStoreSpritePath(machine.id, level)));
            Each<IngredientInfo>(food => Asset(food, foodTable.GetIngredientStoreSpritePath(food.id, level)));
        }
        Each<DishInfo>(dish =>
        {
            Wrong(dish, dish.foods.Count == 0 || dish.foods.Distinct().Count() != dish.foods.Count, $"{dish.name} needs foods, each of them once");
            foreach (var food in dish.foods)
                Needs(dish, foods, food, "food");
        });
        Each<DishGroupInfo>(group =>
        {
            Wrong(group, group.weight == 0 && group.machines.Count == 0, $"group {group.id} needs a weight or machines");
            foreach (var machine in group.machines)
                Needs(group, machines, machine, "machine");
        });
    }

    void CheckRewards()
    {
        Each<DailyBonusInfo>(package =>
        {
            foreach (var item in package.items)
                Needs(package, props, item.itemId, "prop");
        });
        Each<BoosterInfo>(prop =>
        {
            Text(prop, prop.textId);
            Text(prop, prop.desTextId, optional: true);
            Asset(prop, Common.PropItemIconPath + prop.useImg);
            Asset(prop, Common.PropItemBigIconPath + prop.storeImg);
            Text(prop, prop.UnlockTextId, optional: prop.defaultCount == 0 || prop.minLevel < 2);
            if (prop.minLevel > 1)
                Needs(prop, levels, prop.minLevel, "level");
        });
        Each<StoreInfo>(entry =>
        {
            Text(entry, entry.textId);
            if (entry.id < 200)
                Needs(entry, props, entry.itemId, "prop");
        });
        Each<CookingLevelInfo>(level =>
        {
            Text(level, level.textId);
            Needs(level, packages, level.rewardId, "package");
        });
        Each<TopRankInfo>(place => Needs(place, packages, place.rewardId, "package"));
        Each<DailyTaskInfo>(task =>
        {
            Needs(task, packages, task.rewardId, "package");
            Text(task, task.titleId, optional: task.flag == (int)EDailyTaskFlag.EDTF_Target);
            Text(task, task.desTextId, optional: task.flag == (int)EDailyTaskFlag.EDTF_Target);
        });
        Each<AchievementInfo>(achievement =>
        {
            Text(achievement, achievement.id * AchievementInfoTable.contNameIDMul);
            Text(achievement, achievement.desTextId);
            Needs(achievement, packages, achievement.achievementRewards?.itemId ?? -1, "package");
        });
        Each<ActivityInfo>(activity =>
        {
            Text(activity, activity.textId);
            foreach (var reward in activity.rewards)
                Needs(activity, packages, reward, "package");
        });
    }

    void CheckEvents()
    {
        Items<ExplorerChestInfo>(chest => chest.ticketReward.Select(item => item.id));
        Items<DuvedeDevivInfo>(point => point.items.Select(item => item.itemId));
        Items<VezGreenhouseInfo>(stage => stage.items.Select(item => item.itemId));
        Items<StockInfo>(stage => stage.items.Select(item => item.itemId));
        Items<FindDiffInfo>(pair => pair.FindDiffReward.Select(item => item.ItemId));
        Items<ChallengeJackpotInfo>(jackpot => jackpot.checkPointrewards.Concat(jackpot.adRewards).Select(item => item.itemId), "RestaurantChallengeJackpotInfo");
        Items<PuzzleRewardItemInfo>(pool => pool.adRewards.Select(item => item.itemId), "PuzzleRewardInfo");
        Items<Activitygiftinfo>(gift => gift.rewards.Select(item => item.itemId), "ActivityGiftInfo");
        Items<ActivityFlipCardInfo>(card => card.rewards.Select(item => item.itemId));
        Items<FortuneWheelPackInfo>(pack => new[] { pack.LotteryTurntable.Reward1, pack.LotteryTurntable.Reward2, pack.LotteryTurntable.Reward3 }.SelectMany(wheel => wheel).Select(item => item.id));
        Items<ChristmasAdventCalendarInfo>(offer => offer.Reward.Select(item => item.id));
        Items<MixGiftInfo>(slot => slot.AlternateRewards.Append(slot.BasicRewards).Select(item => item.Id));
        Each<PuzzleTaskInfo>(task =>
        {
            Text(task, task.TaskConditions.DesTextId);
            Needs(task, packages, task.RewardId, "package");
        });
        Each<ActivityTaskInfo>(task =>
        {
            Text(task, task.taskNameId, optional: true);
            Text(task, task.desTextId, optional: true);
            Needs(task, packages, task.rewardId, "package");
        });
        var gifts = set.Rows<Activitygiftinfo>("ActivityGiftInfo");
        if (gifts.Count > 0)
            Wrong(gifts[0], gifts.Sum(gift => gift.weights) != 100, "all weights together have to be 100");
    }

    void Items<T>(Func<T, IEnumerable<int>> items, string? table = null) where T : notnull
    {
        foreach (var row in set.Rows<T>(table))
            foreach (var item in items(row))
                Needs(row, props, item, "prop");
    }

    void CheckCities()
    {
        Each<CityInfo>(city =>
        {
            Text(city, city.textId);
            foreach (var region in city.regions)
            {
                Needs(city, packages, region.unlockRaward, "package");
                Wrong(city, region.combo.Count != 6, $"restaurant {region.id} needs six combo bonuses");
            }
        });
        Each<CityGoldExchangeInfo>(offer =>
        {
            foreach (var item in offer.ExchangeItemList)
                Needs(offer, props, item.id, "prop");
        });
        foreach (var city in set.Rows<LevelInfo>().GroupBy(level => level.cityId))
        {
            var mains = city.Select(level => level.lvl).Distinct().Order().ToArray();
            for (var i = 0; i < mains.Length; i++)
                if (mains[i] != i + 1)
                {
                    report(set.OriginOf(city.First(level => level.lvl == mains[i])).File, 0, $"city {city.Key} has no main level {i + 1}");
                    break;
                }
        }
    }

    void Each<T>(Action<T> check) => set.Rows<T>().ForEach(check);

    void Unique<T>(string what, Func<T, int> id, Predicate<T>? counts = null)
    {
        var seen = new Dictionary<int, T>();
        foreach (var row in set.Rows<T>())
            if ((counts?.Invoke(row) ?? true) && !seen.TryAdd(id(row), row))
                Wrong(row!, true, $"{what} {id(row)} stands in {Place(seen[id(row)]!)} already");
    }

    // Players' levels of machines and foods are kept by number: gaps would shift them.
    void Numbered<T>(List<T> rows, Func<T, int> number, string what)
    {
        for (var i = 0; i < rows.Count; i++)
            if (!rows.Exists(row => number(row) == i + 1))
            {
                Wrong(rows[0]!, true, $"there is no {what} {i + 1}: they are numbered without gaps");
                return;
            }
    }

    void Text(object row, int id, bool optional = false) => Wrong(row, !(optional && id == 0) && !texts.Contains(id), $"there is no text {id}");

    void Needs(object row, HashSet<int> ids, int id, string what) => Wrong(row, !ids.Contains(id), $"there is no {what} {id}");

    void Asset(object row, string? path)
    {
        path = Path.ChangeExtension(path, null);
        Wrong(row, path is null || !assets.Contains(path), $"there is no {path}");
    }

    void Wrong(object row, bool wrong, string text)
    {
        if (!wrong)
            return;
        var (file, line) = set.OriginOf(row);
        report(file, line, text);
    }

    string Place(object row) => set.OriginOf(row) is var (file, line) ? $"{Path.GetFileName(file)}({line})" : "";
}
