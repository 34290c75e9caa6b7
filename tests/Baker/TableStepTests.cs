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

    [TestCase("restaurants/1.json", restaurant, 4, "Pan needs three entries in each list")]
    [TestCase("restaurants/1.json", restaurant, 10, "there is no machine 2000104")]
    [TestCase("tables/CookingLevelInfo.json", "[\n  { \"ID\": 1, \"textId\": 7, \"rewardId\": 8 }\n]", 2, "there is no text 7")]
    [TestCase("tables/CookingLevelInfo.json", "[\n  { \"ID\": 1 },\n  { \"Id\": 2 }\n]", 3, "'Id'")]
    [TestCase("tables/CustomerSoundInfo.json", "[\n  { \"id\": 1, \"sound\": { \"entered\": 99 } }\n]", 2, "custer_voice_99_state_1")]
    [TestCase("tables/Cooking.json", "[]", 0, "there is no table Cooking")]
    [TestCase("texts/menus.json", "{\n  \"12\": { \"en\": \"Play\" }\n}", 2, "text 12 is not complete")]
    [TestCase("texts/menus.json", "{\n  \"12\": { \"en\": \"Play\"\n", 3, "")]
    public void AMistakeIsToldWithFileAndLine(string file, string content, int line, string text)
    {
        using var source = new SmallContent((file, content));
        Assert.That(TableStep.Check(source.Options.Content), Has.Some.Matches<Tobrellan.Baker.Fault>(fault =>
            fault.File.EndsWith(file, StringComparison.Ordinal) && fault.Line == line && fault.Text.Contains(text)));
    }
}
