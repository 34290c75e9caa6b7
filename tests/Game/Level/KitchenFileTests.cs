/*
 * Tests the reading of kitchen files without entering a level: reported mistakes, the dishes that
 * a set stands for, the steps that lead to a dish, inheritance, and the menu made for an old
 * kitchen. Read puts a few lines into a small kitchen that is valid by itself, so an error can
 * only stem from those lines. Kitchens that differ more are parsed from texts of their own.
 */
using Tobrellan.Baker.Tables;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Level;

public class KitchenFileTests : GameTest
{
    /// <summary>
    /// The gap stands on the fifth line, and the test of mistakes expects that number in its
    /// message. A line added above it breaks that test.
    /// </summary>
    const string kitchen = """
        <kitchen region="1" class="FormTests.Slots" form="early" room="paris">
          <row name="1.pans" device="1" at="0 0" step="100 0" />
          <row name="1.plates" device="2" at="0 -100" /> <food n="1" to="1.pans" />
          <row name="Slots" kind="slot" at="0 -200" step="100 0" />
          {0}
        </kitchen>
        """;

    static KitchenFile Read(string lines) => KitchenFile.Parse(kitchen.Replace("{0}", lines), "kitchens/1.xml");

    static string Spelled(IEnumerable<IEnumerable<int>> dishes) => string.Join(", ", dishes.Select(dish => string.Join(' ', dish)));

    /// <summary>
    /// The second value is a word that the message has to contain. The last two cases are mistakes
    /// of the whole: food 2 may not lie on food 1 though a dish wants both, and a plate that cannot
    /// be thrown away may hold food 2 alone, which no dish is made of.
    /// </summary>
    [TestCase("<shelf />", "shelf")]
    [TestCase("<food n='2 3' collor='red' />", "collor")]
    [TestCase("<food n='two' />", "two")]
    [TestCase("<food n='1' />", "there already")]
    [TestCase("<food n='2' to='9.pans' />", "9.pans")]
    [TestCase("<food n='2' do='Leap' />", "Leap")]
    [TestCase("<food n='2' has='7' />", "food 7")]
    [TestCase("<food n='2'><Blender /></food>", "Blender")]
    [TestCase("<row name='2.cups' at='0 0' serve='second' />", "second")]
    [TestCase("<row name='2.plates' at='0 700' />", "under the bar")]
    [TestCase("<row name='Tray' kind='stock' holds='1' at='0 0' />", "the same as")]
    [TestCase("<dish set='1 [2' />", "no set")]
    [TestCase("<dish set='1 8' />", "food 8")]
    [TestCase("<food n='2' not='1' /> <dish set='1 [2]' />", "no taps lead")]
    [TestCase("<row name='2.plates' throw='never' at='0 0' /> <food n='2 3' line='2' /> <dish set='2 3' />", "no dish")]
    public void AMistakeIsOneErrorWithItsLine(string line, string word)
    {
        var errors = Read(line).Errors;
        // One mistake must not draw further errors after it, hence the exact count.
        Assert.That(errors, Has.Count.EqualTo(1), string.Join('\n', errors));
        Assert.That(errors[0], Does.StartWith("content/kitchens/1.xml(5)").And.Contain(word));
    }

    /// <summary>
    /// Square brackets may be left out, a bar separates choices, and round brackets need one of
    /// theirs. The word any takes none, some or all of its foods, and any2 at most two: of three
    /// foods that makes 1 + 3 + 3 = 7 dishes.
    /// </summary>
    [TestCase("1 [2 [3] | 4 [5]]", "1, 1 2, 1 2 3, 1 4, 1 4 5")]
    [TestCase("1 any(2 3 4)", "1, 1 2, 1 3, 1 4, 1 2 3, 1 2 4, 1 3 4, 1 2 3 4")]
    [TestCase("1 2 any2(3 4 5)", "1 2, 1 2 3, 1 2 4, 1 2 5, 1 2 3 4, 1 2 3 5, 1 2 4 5")]
    [TestCase("1 (2 | 3) [4]", "1 2, 1 2 4, 1 3, 1 3 4")]
    public void ASetSpellsOutItsDishes(string set, string dishes) =>
        Assert.That(Spelled(Read($"<food n='2 3 4 5' /> <dish set='{set}' />").Dishes.Select(dish => dish.Foods)), Is.EqualTo(dishes));

    [Test]
    public void ARoadBringsEachFoodAfterWhatItLiesOn()
    {
        var file = Read("<food n='2' /> <food n='3' has='2' /> <food n='4' not='2' /> <dish set='1 [2]' /> <dish set='1 2 3 [4]' no='20' />");
        Assert.That(file.Errors, Is.Empty);
        // Dishes are numbered on from 1 across a set, and no='20' sets the number at which its own
        // set begins, so the second gives 20 and 21.
        Assert.That(file.Dishes.Select(dish => dish.Number), Is.EqualTo(new[] { 1, 2, 20, 21 }));
        // The foods are given out of order on purpose. Food 4 must come before 2, which it cannot
        // lie on, and 3 after 2, which it needs. Food 1 goes by way of the pan, hence its extra
        // Send.
        Assert.That(file.RoadOf([3, 2, 4, 1])!.Select(step => $"{step.Does} {step.Food}"), Is.EqualTo(new[] { "Fetch 1", "Send 1", "Fetch 4", "Fetch 2", "Fetch 3", "Serve 1" }));
        // Food 3 lies only on food 2, so without it there is no road, and the result is null and
        // not a part of one.
        Assert.That(file.RoadOf([1, 3]), Is.Null);
    }

    [Test]
    public void AnHeirChangesOnlyWhatItStates()
    {
        var model = Read("<food n='2' look='jam' /> <food n='3 4' look='nut berry' has='1' /> <dish set='1 [2] any(3 4)' />");
        // The foods attribute pairs the model's numbers with the heir's: 2 is dropped, 3 becomes 2
        // and 4 becomes 3. The lines inside use the heir's numbers, so the plum replaces the
        // berry.
        var heir = KitchenFile.Parse("""
            <kitchen region="2" class="FormTests.Slots" like="1" foods="2:0 3:2 4:3" hints="2806:4007">
              <row name="1.pans" look="wok" /> <food n="3" look="plum" />
            </kitchen>
            """, "kitchens/2.xml", _ => model);
        Assert.That(heir.Errors, Is.Empty);
        Assert.That((heir.form, heir.room, heir.OwnHint(2806), heir.OwnHint(7)), Is.EqualTo(("early", "paris", 4007, 7)));
        // The model's own row must keep its empty look, so the heir may not write into rows that
        // it shares with the model.
        Assert.That((heir.Row("1.pans")!.look, heir.Row("1.pans")!.device, model.Row("1.pans")!.look), Is.EqualTo(("wok", 1, "")));
        Assert.That(heir.Foods.Select(food => $"{food.Number} {food.LookOf(food.Number)} {food.has.Count}"), Is.EqualTo(new[] { "1  0", "2 nut 1", "3 plum 1" }));
        // Of the model's eight dishes the four without jam are left, written in the new numbers.
        Assert.That(heir.Dishes.Select(dish => $"{dish.Number}: {Spelled([dish.Foods])}"), Is.EqualTo(new[] { "1: 1", "2: 1 2", "3: 1 3", "4: 1 2 3" }));
        Assert.That(heir.Row("Slots")!.holds, Is.EqualTo(new[] { 1, 2, 3 }));
    }

    [Test]
    public void TheTablesOfAnOldKitchenKnowPlatesThatNobodyOrders()
    {
        var file = KitchenFile.Parse("""
            <kitchen region="1" class="CupCakeGameLogicManager" form="old">
              <row name="Plates" kind="plate" tap="ET_Cake_ProductPlate" device="1" at="0 0" />
              <row name="Cups" kind="cup" line="2" tap="ETObjDrinkMachine" device="3" fills="4" at="0 -100" />
              <row name="Slots" kind="slot" tap="ETObjIngredientPlate" at="0 -200" step="100 0" />
              <food n="1" /> <food n="2" has="1" /> <food n="3" has="2" /> <food n="4" line="2" />
              <dish set="4" /> <dish set="1" row="false" /> <dish set="1 2 3" />
            </kitchen>
            """, "kitchens/1.xml");
        Assert.That(file.Errors, Is.Empty);
        Food[] foods = [.. new[] { "Bun", "Meat", "Cheese", "Cola" }.Select((name, index) => new Food { Id = index + 1, Name = new(name, name), From = 1, Upgrade = [], Recommended = [], Gold = [] })];
        var groups = new MenuMaker(new() { Restaurant = 1, City = 1, Foods = foods, Levels = null! }, file).Make();
        // Dish 1 has row="false" and so takes a number but gets no row. Bun with meat is in no
        // set, yet it lies on the plate on the way to the cheese, so the tables get it as number
        // 3, never on sale.
        Assert.That(groups.SelectMany(group => group.Dishes.Select(dish => $"{group.Id}.{dish.Id} {dish.Name.English} {dish.From}")),
            Is.EqualTo(new[] { "1.2 Bun with meat and cheese 0", $"1.3 Bun with meat {KitchenFile.NeverOnSale}", "31.1 Cola 0" }));
    }
}
