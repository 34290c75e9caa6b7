/*
 * Runs the rules over a finished TableSet and tells each fault through report, with the file and
 * line where the row was written. Run is the way in and goes through the checks one after another;
 * a fault does not stop those that follow. Each hands a check all rows of one type, Unique looks
 * for numbers used twice, and Wrong and Tell turn a row into a fault. The set must be complete
 * before this object is built, because fields of the class collect its numbers at once.
 */
using System.Text.RegularExpressions;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>Whether the tables fit together: what rows name is there, and the rules that the game relies on hold.</summary>
sealed partial class TableCheck(TableSet set, HashSet<string> assets, Action<string, int, string> report)
{
    public void Run()
    {
        CheckIds();
        CheckNames();
        CheckPicturesAndSounds();
        CheckTexts();
        CheckKitchens();
        CheckLevels();
        CheckDraws();
        CheckGifts();
        // Doubts carry their own file and line, so they go straight to report without a row to
        // look up.
        foreach (var (file, line, text) in set.Doubts)
            report(file, line, text);
    }

    void CheckIds()
    {
        Unique<MultiLanguageInfo>("text", text => text.id);
        Unique("level", CityAndEventLevels, level => level.id);
        // Each call of Unique remembers only its own rows, so a challenge level and a stock level
        // may share a number.
        Unique("level", set.Rows<LevelInfo>("RestaurantChallengeLevelInfo"), level => level.id);
        Unique("level", set.Rows<LevelInfo>("StockLevelInfo"), level => level.id);
        Unique<CityInfo>("city", city => city.id);
        Unique<CityGoldExchangeInfo>("city", offer => offer.cityId);

        Unique<MachineInfo>("machine", machine => machine.id);
        Unique<IngredientInfo>("food", food => food.id);
        Unique<DishInfo>("dish", dish => dish.id);
        Unique<DishGroupInfo>("group", group => group.id);
        Unique<NewIngredientInfo>("machine or food", offset => offset.IngredientsID);
        Unique<CustomerSoundInfo>("guest", guest => guest.id);

        Unique<BoosterInfo>("prop", prop => prop.id);
        // Only props that unlock at a level above 1 and come with a count are compared: no two of
        // them may share that level.
        Unique("unlock level", set.All<BoosterInfo>().Where(prop => prop is { minLevel: > 1, defaultCount: > 0 }), prop => prop.minLevel);
        Unique<DailyBonusInfo>("package", package => package.id);
        // Packages without a product all have an empty iapId and would clash with each other, so
        // they are left out.
        Unique("product", set.All<DailyBonusInfo>().Where(package => package.iapId != ""), package => package.iapId);
        Unique<StoreInfo>("entry", entry => entry.id);
        Unique<ChristmasAdventCalendarInfo>("offer", offer => offer.Id);

        Unique<DailyTaskInfo>("task", task => task.id);
        Unique<AchievementInfo>("achievement", achievement => achievement.id);
        Unique("step", set.All<TutorialInfo>().Where(step => step.flag != -1), step => step.id);
        Unique<UnOpenFuncInfo>("button", button => button.id);
        Unique<HeadImageInfo>("avatar", head => head.id);
        Unique<FrameInfo>("frame", frame => frame.Id);

        Unique<TaskInfo>("task", task => task.id);
        Unique<YachtDecoInfo>("decoration", item => item.id);
        Unique<YachtRewardsPhaseInfo>("group", group => group.id);
        Unique<ActivityYachtDecoInfo>("decoration", item => item.id);
        Unique<HomePetInfo>("place", place => place.id);

        Unique<ActivityInfo>("activity", activity => activity.id);
        Unique<ActivityTaskInfo>("task", task => task.id);
        Unique<ChallengeJackpotInfo>("jackpot", jackpot => jackpot.id);
        Unique<PuzzleRewardItemInfo>("pool", pool => pool.id);
    }

    void CheckTexts()
    {
        var banned = new ShieldingWordInfoTable { ShieldingWordInfo = set.Rows<ShieldingWordInfo>() };
        bool IsBanned(string? text) => text is not null && BadWordFilter.BadWords(text, banned).Any();

        Each<MultiLanguageInfo>(text =>
        {
            if (string.IsNullOrEmpty(text.en) || string.IsNullOrEmpty(text.zh))
            {
                Tell(text, $"text {text.id} is not complete: English and Chinese are needed");
                // The checks below need the English text: looking for gaps in null would throw.
                return;
            }
            string?[] others = [text.zh, text.de, text.ru, text.jp, text.kr, text.pt, text.es, text.fr, text.it, text.BIG5];
            // A language that is null is skipped, but an empty one is compared. If English has {0}
            // and {1}, a translation may swap or repeat them, while one that lacks {1}, or is
            // empty, is reported.
            Wrong(text, others.Any(other => other is not null && !Gaps(other).SetEquals(Gaps(text.en))), $"text {text.id} has other gaps in one language than in English");
            // The chat would put stars into a word that the game itself uses.
            if (others.Append(text.en).FirstOrDefault(IsBanned) is { } starred)
                Tell(text, $"text {text.id} holds a banned word: {starred}");
        });

        // The player would be offered a name and then be refused it.
        Each<RandomNameInfo>(row =>
        {
            // Each first name is tried with the last names of all rows, so the work grows with the
            // square of the rows. Only the first bad pair is told, at the row of the first name,
            // though the last name may stand elsewhere.
            if (set.All<RandomNameInfo>().Select(other => row.first + other.last).FirstOrDefault(IsBanned) is { } name)
                Tell(row, $"the name {name} holds a banned word");
        });
        Each<ShieldingWordInfo>(row => Wrong(row, row.shieldingWord == "" || row.shieldingWord.Any(char.IsUpper), "a banned word is written in lower case"));
    }

    /// <summary>
    /// "{0} of {1:N0}" gives the set 0 and 1, so order and repetition are lost on purpose.
    /// </summary>
    static HashSet<string> Gaps(string text) => [.. Gap().Matches(text).Select(gap => gap.Groups[1].Value)];

    /// <summary>
    /// The closing brace is left out of the pattern, so a gap with a format, such as {1:N0}, counts
    /// as gap 1.
    /// </summary>
    [GeneratedRegex(@"\{(\d+)")]
    private static partial Regex Gap();

    void CheckKitchens()
    {
        Each<MachineInfo>(machine => Wrong(machine, new[] { machine.portions, machine.cookTime, machine.overcook, machine.upgradeGold, machine.upgradeTime }.Any(list => list.Count != 3),
            $"{machine.text} needs three entries in each list, one for each level"));
        Each<IngredientInfo>(food => Wrong(food, new[] { food.gold, food.upgradeGold, food.upgradeTime }.Any(list => list.Count != 3),
            $"{food.name} needs three entries in each list, one for each level"));
        Each<DishInfo>(dish => Wrong(dish, dish.foods.Count == 0 || dish.foods.Distinct().Count() != dish.foods.Count, $"{dish.name} needs foods, each of them once"));
        Each<DishGroupInfo>(group => Wrong(group, group.weight == 0 && group.machines.Count == 0, $"group {group.id} needs a weight or machines"));
    }

    void CheckDraws() => Each<Activitygiftinfo>(gift => Wrong(gift, gift.weights <= 0, "a gift without a weight is never drawn"));

    void Each<T>(Action<T> check)
    {
        foreach (var row in set.All<T>())
            check(row);
    }

    /// <summary>
    /// Rows of the same type share one set of numbers here, even if they stand in different tables.
    /// Pass the rows yourself where tables number for themselves.
    /// </summary>
    void Unique<T>(string what, Func<T, object> id) where T : class => Unique(what, set.All<T>(), id);

    void Unique<T>(string what, IEnumerable<T> rows, Func<T, object> id) where T : class
    {
        var seen = new Dictionary<object, T>();
        // The first row keeps the number, and each later one is told with the place of the first.
        // The id must not be null, as a Dictionary refuses such a key.
        foreach (var row in rows)
            if (!seen.TryAdd(id(row), row))
                Tell(row, $"{what} {id(row)} stands in {Place(seen[id(row)])} already");
    }

    // What players have reached is kept by number: gaps would shift it.
    void Numbered<T>(List<T> rows, Func<T, int> number, string what, int first = 1) where T : class
    {
        var expected = first;
        // Rows with the same number count once, so a duplicate is not mistaken for a gap. An empty
        // list passes.
        foreach (var row in rows.DistinctBy(number).OrderBy(number))
            if (number(row) != expected++)
            {
                // With 1, 2 and 4 the loop expects 3 when it meets 4, and expected has already
                // moved on to 4, hence the minus one: "there is no 3". It stops there, since later
                // numbers would be off as well.
                Tell(row, $"there is no {what} {expected - 1}: they are numbered without gaps");
                return;
            }
    }

    /// <summary>
    /// The text is put together before the call even when nothing is wrong, so it must be possible
    /// to build it for any row.
    /// </summary>
    void Wrong(object row, bool wrong, string text)
    {
        if (wrong)
            Tell(row, text);
    }

    void Tell(object row, string text)
    {
        var (file, line) = set.OriginOf(row);
        report(file, line, text);
    }

    string Place(object row) => set.OriginOf(row) is var (file, line) ? $"{Path.GetFileName(file)}({line})" : "";
}
