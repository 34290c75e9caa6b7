using Tobrellan.Baker;
using Tobrellan.Baker.Tables;

namespace Tobrellan.Tests.Baker;

/// <summary>What authors of tables are told.</summary>
public class TableStepTests
{
    const string restaurant = """
        {
          "restaurant": 1, "city": 1,
          "machines": [
            { "id": 1, "name": ["Pan", "锅"], "from": 1, "places": [1, 2], "upgrade": [9, 9], "recommended": [2, 3] }
          ],
          "foods": [
            { "id": 1, "name": ["Egg", "蛋"], "from": 1, "gold": [1, 2, 3], "upgrade": [9, 9], "recommended": [2, 3] }
          ],
          "groups": [
            { "id": 1, "machines": [1, 4], "weight": 1, "dishes": [
              { "id": 1, "name": ["Fried egg", "煎蛋"], "of": [1] }
            ] }
          ],
          "levels": { "first": 1, "last": 2, "dishes": [5, 9], "pace": [6, 5], "patience": [60, 50], "order": [1, 1], "goals": ["dishes"] }
        }
        """;

    static IReadOnlyList<Fault> Check(string file, string content)
    {
        using var source = new SmallContent((file, content));
        return TableStep.Check(source.Options.Content);
    }

    static void IsTold(IReadOnlyList<Fault> faults, string file, int line, string text) =>
        Assert.That(faults, Has.Some.Matches<Fault>(fault => Path.GetFileName(fault.File) == Path.GetFileName(file) && fault.Line == line && fault.Text.Contains(text)), $"{line}: {text}");

    [TestCase("tables/CookingLevelInfo.json", "[\n  { \"ID\": 1 },\n  { \"Id\": 2 }\n]", 3, "'Id'")]
    [TestCase("tables/CookingLevelInfo.json", "[\n  { \"ID\": 1 },\n  { \"ID\": 2,\n\n    \"textId\": \"seven\" }\n]", 5, "converted")]
    [TestCase("tables/Cooking.json", "[]", 0, "there is no table Cooking")]
    [TestCase("tables/FrameInfo.json", "[\n  { \"Id\": 1 },\n  { \"Id\": 1 }\n]", 3, "frame 1 stands in FrameInfo.json(2) already")]
    [TestCase("tables/ActivityLevelInfo.json", "[\n  { \"id\": 1, \"nextId\": [2] },\n  { \"id\": 2, \"nextId\": [3, 1] }\n]", 3, "level 2 leads back to 1")]
    [TestCase("tables/LevelInfo.json", "[\n  { \"id\": 1, \"lvl\": 1 },\n  { \"id\": 3, \"lvl\": 3 }\n]", 3, "with the number 2")]
    [TestCase("tables/LevelInfo.json", "[\n  { \"lvl\": 1, \"rewards\": { \"goldCard\": 2, \"star\": 1 } }\n]", 2, "level 1 has to pay one key and one star")]
    [TestCase("texts/menus.json", "{\n  \"12\": { \"en\": \"Play\" }\n}", 2, "text 12 is not complete")]
    [TestCase("texts/menus.json", "{\n  \"12\": { \"en\": \"{0} of {1}\", \"zh\": \"{0}\" }\n}", 2, "text 12 has other gaps")]
    [TestCase("texts/menus.json", "{\n  \"12\": { \"en\": \"Play\"\n", 3, "")]
    [TestCase("languages/de.json", "{\n  \"Good night!\": \"Gute Nacht!\"\n}", 2, "no text says \"Good night!\"")]
    [TestCase("UIWindow/Gift.xml", "<node>\n  <use file=\"pieces/text\" text=\"7100012\" />\n</node>", 2, "there is no text 7100012")]
    [TestCase("UIWindow/Gift.xml", "<node>\n  <Gift Wishes=\"200001 200002\" />\n</node>", 2, "there is no text 200002")]
    [TestCase("../src/Game/Gift.cs", "// A gift\nTitle.Text = words.GetText(7100012);", 2, "there is no text 7100012")]
    [TestCase("../src/Game/Gift.cs", "// A gift\nstatic readonly int[] wishes = [200001, 400002];", 2, "there is no text 400002")]
    public void AMistakeIsToldWithFileAndLine(string file, string content, int line, string text) => IsTold(Check(file, content), file, line, text);

    [TestCase("DailyBonusInfo", "'items': [{ 'itemId': 9, 'param': 2 }]", "prop 9 is owned once")]
    [TestCase("ActivityGemShopInfo", "'exchangeID': 9, 'exchangeNumber': 1, 'exchangeLimitNumber': 3", "prop 9 is owned once")]
    [TestCase("MixGiftInfo", "'BasicRewards': { 'Id': 7, 'Amount': 3 }, 'AlternateRewards': [{ 'Id': 8, 'Amount': 3 }]", "no level has a button for prop 8")]
    public void AGiftThatBringsNothingIsTold(string table, string row, string text)
    {
        const string props = "[{ 'id': 7, 'type': 1, 'DisplayType': 1 }, { 'id': 8, 'type': 1 }, { 'id': 9, 'type': 17 }]";
        using var source = new SmallContent(("tables/BoosterInfo.json", props.Replace('\'', '"')), ($"tables/{table}.json", $"[\n  {{ {row.Replace('\'', '"')} }}\n]"));
        var faults = TableStep.Check(source.Options.Content);
        IsTold(faults, $"{table}.json", 2, text);
        Assert.That(faults, Has.None.Matches<Fault>(fault => fault.Text.Contains("button for prop 7")));
    }

    [TestCase("[1, 2]", "[1, 2]", 4, "Pan needs three entries in each list")]
    [TestCase("[1, 2]", "[1, 2]", 4, "there is no Assets/Cities/City1/Texture/DeviceUpgrade/Restaurant1/Device_2000101_1")]
    [TestCase("[1, 2]", "[1, 2]", 7, "there is no Assets/Cities/City1/Texture/IngredientsUpgrade/Restaurant1/Ingredient_3000101_3")]
    [TestCase("[1, 4]", "[1, 4]", 10, "there is no machine 2000104")]
    [TestCase("[1, 2, 3]", "[1]", 7, "Egg needs gold for three levels")]
    [TestCase("\"gold\"", "\"price\"", 7, "'price'")]
    [TestCase("\"of\": [1]", "\"of\": [7]", 11, "there is no food 7")]
    [TestCase("\"of\": [1]", "\"of\": [1], \"set\": [9]", 11, "there is no dish 6010109")]
    [TestCase("[\"dishes\"]", "[\"plates\"]", 14, "\"plates\" is no goal")]
    [TestCase("[\"dishes\"]", "[\"dishes\"], \"byHand\": [\n{ \"level\": 2, \"guests\": [[8]] }]", 15, "there is no dish 6010108")]
    [TestCase("[\"dishes\"]", "[\"dishes no-brun\"]", 14, "\"no-brun\" means nothing")]
    [TestCase("[\"dishes\"]", "[\"dishes\"], \"byHand\": [\n{ \"level\": 44 }]", 15, "there is no such level 44")]
    [TestCase("\"first\": 1", "\"first\": 2", 14, "a restaurant begins with 1, 11, 21")]
    public void SoIsOneInARestaurant(string right, string wrong, int line, string text) =>
        IsTold(Check("restaurants/001-bakery/numbers.json", restaurant.Replace(right, wrong)), "numbers.json", line, text);

    const string planned = """
        {
          "restaurant": 1, "city": 1,
          "machines": [ { "id": 1, "name": ["Pan", "锅"] }, { "id": 2, "name": ["Mill", "磨"], "with": 2 } ],
          "foods": [ { "id": 1, "name": ["Egg", "蛋"] }, { "id": 2, "name": ["Salt", "盐"] } ],
          "arrival": [[1], [2]],
          "groups": [ { "id": 1, "machines": [1], "weight": 1, "dishes": [
            { "id": 1, "name": ["Egg", "蛋"], "of": [1] }, { "id": 2, "name": ["Salted egg", "咸蛋"], "of": [1, 2] } ] } ],
          "levels": { "first": 1, "last": 10, "dishes": [5, 9], "pace": [6, 5], "patience": [60, 50], "order": [1, 1], "goals": ["dishes", "gold"],
            "price": [250, 320] }
        }
        """;

    [TestCase("[\"Egg\", \"蛋\"] }", "[\"Egg\", \"蛋\"], \"gold\": [900, 950, 999] }", 9, "the curve plans 285 gold for a dish")]
    [TestCase("\"with\": 2", "\"with\": 2, \"upgrade\": [90000, 99000]", 9, "but the upgrades cost")]
    [TestCase("[[1], [2]]", "[[1]]", 5, "Salt has to arrive once")]
    [TestCase("[[1], [2]]", "[[1], [2, 3]]", 5, "there is no food 3")]
    public void NumbersThatLeaveThePlanAreTold(string right, string wrong, int line, string text)
    {
        Assert.That(Check("restaurants/001-bakery/numbers.json", planned).Where(fault => fault.Line == line && fault.Text.Contains(text)), Is.Empty);
        IsTold(Check("restaurants/001-bakery/numbers.json", planned.Replace(right, wrong)), "numbers.json", line, text);
    }

    const string level = """
        'cityId': 1, 'region': 2, 'nextId': [3], 'hintTextId': [4], 'specialCusWeight': { '5': 1 }, 'treasureId': 6, 'generalReward': 7, 'vipReward': 8,
        'checkPointReward': 9, 'orders': { 'fixedOrders': [[10]], 'dishGroupWeight': { '11': 1 } }
        """;
    const string ofLevels = "level 3, text 4, guest 5, package 6, package 7, package 8, dish 10, dish group 11";

    // For each table a row in which every name leads nowhere, and what must be missed.
    static readonly (string Table, string Row, string Missed)[] namingRows =
    [
        ("LevelInfo", level, $"city 1, restaurant 2, package 9, {ofLevels}"),
        ("ActivityLevelInfo", level, $"package 9, {ofLevels}"),
        ("StockLevelInfo", level, $"restaurant 2, package 9, {ofLevels}"),
        ("RestaurantChallengeLevelInfo", level, $"restaurant 2, jackpot 9, {ofLevels}"),
        ("CityInfo", "'textId': 1, 'cityTutorialIDs': [2], 'regions': [{ 'unlockRaward': 3 }]", "text 1, tutorial step 2, package 3"),
        ("CityGoldExchangeInfo", "'cityId': 1, 'ExchangeItemList': [{ 'id': 2 }]", "city 1, prop 2"),

        ("MachineInfo", "'id': 3, 'textId': 1, 'region': 2", "text 1, restaurant 2, /Device_3_2"),
        ("ActivityMachineInfo", "'id': 3, 'textId': 1, 'region': 2", "text 1, restaurant 2, /Device_3_2"),
        ("IngredientInfo", "'id': 3, 'textId': 1, 'region': 2", "text 1, restaurant 2, /Ingredient_3_2"),
        ("ActivityIngredientInfo", "'id': 3, 'textId': 1, 'region': 2", "text 1, restaurant 2, /Ingredient_3_2"),
        ("DishInfo", "'region': 1, 'foods': [2], 'dishes': [3]", "restaurant 1, food 2, dish 3"),
        ("ActivityDishInfo", "'region': 1, 'foods': [2], 'dishes': [3]", "restaurant 1, food 2, dish 3"),
        ("DishGroupInfo", "'machines': [1], 'dishes': [2]", "machine 1, dish 2"),
        ("ActivityDishGroupInfo", "'machines': [1], 'dishes': [2]", "machine 1, dish 2"),
        ("NewIngredientInfo", "'IngredientsID': 1", "machine or food 1"),
        ("CustomerSoundInfo", "'sound': { 'entered': 97, 'served': 98, 'leave': 99 }", "/custer_voice_97_state_1, /custer_voice_98_state_2, /custer_voice_99_state_3"),

        ("BoosterInfo", "'textId': 1, 'desTextId': 2, 'UnlockTextId': 3, 'minLevel': 4, 'useImg': 'a', 'storeImg': 'b', 'dynamicIcon': 'c'", "text 1, text 2, text 3, level 4, /a, /b, /c"),
        ("DailyBonusInfo", "'items': [{ 'itemId': 1 }]", "prop 1"),
        ("CookingLevelInfo", "'textId': 1, 'rewardId': 2", "text 1, package 2"),
        ("TopRankInfo", "'rewardId': 1", "package 1"),
        ("HeadImageInfo", "'itemID': 1, 'Access': [2], 'route': 'a', 'dAvatar': 'b'", "prop 1, text 2, /a, /b"),
        ("FrameInfo", "'FrameId': 1, 'Access': [2]", "prop 1, text 2"),
        ("GuildEmojiInfo", "'itemID': 1, 'path': 'a'", "prop 1, /guild_a"),

        ("DailyTaskInfo", "'titleId': 1, 'desTextId': 2, 'rewardId': 3", "text 1, text 2, package 3"),
        ("AchievementInfo", """
            'id': 1, 'desTextId': 2, 'cityId': 3, 'region': 4, 'achievementRewards': { 'itemId': 5 },
            'completeCondition': [{ 'type': 1, 'condition': 6010101 }, { 'type': 3, 'condition': 3000101 }, { 'type': 5, 'condition': 2000101 }]
            """, "text 10, text 2, city 3, restaurant 4, package 5, dish 6010101, food 3000101, machine 2000101"),
        ("TutorialInfo", "'nextId': 1, 'action': { 'textId': 2 }", "tutorial step 1, text 2"),
        ("UnOpenFuncInfo", "'mapID': 1", "city 1"),

        ("StoreInfo", "'id': 101, 'itemId': 1, 'giftId': 2, 'textId': 3, 'picId': 4", "prop 1, prop 2, text 3, /prop_4"),
        ("MixGiftInfo", "'BasicRewards': { 'Id': 1 }, 'AlternateRewards': [{ 'Id': 2 }]", "prop 1, prop 2"),
        ("FortuneWheelPackInfo", "'LotteryTurntable': { 'Reward1': [{ 'id': 1 }], 'Reward2': [{ 'id': 2 }], 'Reward3': [{ 'id': 3 }] }", "prop 1, prop 2, prop 3"),
        ("ChristmasAdventCalendarInfo", "'Reward': [{ 'id': 1 }]", "prop 1"),
        ("AdsGiftBoxInfo", "'Reward': [{ 'id': 1 }]", "prop 1"),
        ("AdsRewardControlInfo", "'id': 1", "restaurant 1"),
        ("AdsRewardTypeInfo", "'rewards': [{ 'id': 1 }]", "prop 1"),

        ("TaskInfo", "'textId': 1, 'conversationContent': [2], 'preTaskIds': [3], 'nextTaskIds': [4], 'targets': [{ 'type': 2, 'param': 5 }]", "text 1, text 2, task 3, task 4, decoration 5"),
        ("YachtDecoInfo", "'name': 'lamp', 'diamond': [5]", "/lamp_1"),
        ("YachtRewardsPhaseInfo", "'roomLanguageID': 1, 'Stage': [{ 'giftID': 2 }]", "text 1, package 2"),
        ("ActivityYachtDecoInfo", "'typeActivity': [{ 'itemId': 1, 'iconPath': 'a' }]", "prop 1, /a"),
        ("PetReplaceInfo", "'pets': [[1]]", "prop 1"),

        ("ActivityInfo", "'textId': 1, 'rewards': [2], 'icon': 'a'", "text 1, package 2, /a"),
        ("ActivityTaskInfo", "'taskNameId': 1, 'desTextId': 2, 'rewardId': 3", "text 1, text 2, package 3"),
        ("ActivityGiftInfo", "'rewards': [{ 'itemId': 1 }]", "prop 1"),
        ("ActivityGemShopInfo", "'exchangeID': 1, 'items': [{ 'itemId': 2 }]", "prop 1, prop 2"),
        ("ActivityFlipCardInfo", "'rewards': [{ 'itemId': 1 }]", "prop 1"),
        ("ExplorerChestInfo", "'city': 1, 'ticketReward': [{ 'id': 2 }]", "city 1, prop 2"),
        ("DuvedeDevivInfo", "'avatar': 1, 'items': [{ 'itemId': 2 }], 'textId': 3", "prop 1, prop 2, text 3"),
        ("VezGreenhouseInfo", "'items': [{ 'itemId': 1 }]", "prop 1"),
        ("StockInfo", "'items': [{ 'itemId': 1 }]", "prop 1"),
        ("FindDiffInfo", "'FindDiffReward': [{ 'ItemId': 1 }]", "prop 1"),
        ("RestaurantChallengeJackpotInfo", "'checkPointrewards': [{ 'itemId': 1 }], 'adRewards': [{ 'itemId': 2 }]", "prop 1, prop 2"),
        ("PuzzleRewardInfo", "'adRewards': [{ 'itemId': 1 }]", "prop 1"),
        ("PuzzleTaskInfo", "'TaskConditions': { 'DesTextId': 1 }, 'RewardId': 2", "text 1, package 2"),
    ];

    [Test]
    public void WhateverARowNamesIsMissed()
    {
        using var scope = Assert.EnterMultipleScope();
        foreach (var (table, row, missed) in namingRows)
        {
            var told = Check($"tables/{table}.json", $"[\n  {{ {row.Replace('\'', '"')} }}\n]")
                .Where(fault => fault.Line == 2 && Path.GetFileName(fault.File) == $"{table}.json" && fault.Text.StartsWith("there is no ", StringComparison.Ordinal))
                .Select(fault => fault.Text);
            foreach (var name in missed.Split(", "))
                Assert.That(told, Has.Some.EndsWith(name), table);
        }
    }
}
