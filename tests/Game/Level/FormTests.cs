/*
 * Plays one made-up kitchen in its different forms, and once more as the model that another
 * kitchen inherits from. Build fills the gaps in the XML text and Put parses it and registers it
 * for a region, which has to happen before the level is entered. The tests then work the kitchen
 * with a cook, the bot or random taps. The evidence is mostly the list in which Slots writes down
 * what happens to it.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Level;

/// <summary>What no kitchen that ships needs yet, in one made up for the tables of the harbour canteen.</summary>
public class FormTests : LevelTest
{
    const int canteen = 56, heir = 55;

    /// <summary>
    /// The words in braces are plain text that Build replaces; the string is not interpolated. The
    /// text for {cups} stands inside an open tag, so it has to bring the closing angle bracket
    /// itself.
    /// </summary>
    const string everything = """
        <kitchen region="56" class="{class}" form="{form}" room="copenhagen">
          <row name="1.pans" device="1" places="3" look="hot-plate" target="ETIT_DeviceContainer" to="Tray" glow="0"
               at="-900 -150 -1000 -150 -800 -150 -1100 -150 -900 -150 -700 -150" />
          <row name="Tray" kind="stock" tap="1.pans 1" target="ETIT_Container" device="2" holds="1" look="plate" at="-1000 -400" />
          <row name="Sauce" kind="stock" tap="1.pans 50" device="3" holds="4" refill="empty" look="plate" at="-750 -400" />
          <row name="2.pans" device="3" places="1" look="hot-plate" at="-400 -150" />
          <row name="3.pans" device="5" places="1" starts="9" turn="tap" fill="all" look="hot-plate" at="-100 -150" />
          <row name="Wood" line="3" device="5" places="1" helps="3.pans" do="Stoke" look="plate" at="-400 -420" />
          <row name="1.plates" device="2" look="plate" at="200 -100" step="0 -200" />
          <row name="2.plates" device="4" look="plate" at="430 -100" step="0 -200" />
          <row name="3.plates" device="6" look="plate" at="660 -100" step="0 -200" />
          <row name="4.cups" device="8" fills="12" serve="last" look="cup-place" at="900 -400" step="120 0" {cups}</row>
          <row name="IngredientSlots" kind="slot" at="-1000 -720" step="240 0" />
          <food n="1" look="patty" to="1.pans" />
          <food n="2" look="onion-rings">{machine}</food>
          <food n="3 4" look="cucumber-slices sauce-cheese" />
          <food n="5" line="2" look="potatoes" to="2.pans" />
          <food n="6" line="2" look="cheese-wedge" to="2.pans" turns="true" />
          <food n="7 8" line="2" look="herbs cheese-slice" least="2" />
          <food n="9 10 11" line="3" look="meatballs sauce-curry blueberries" />
          <food n="12" line="4" look="cola" />
          <dish set="12 | 1 [2 3 4] | 5 6 [7 8] | 9 [10 11]" />
        </kitchen>
        """;

    public class Slots : SlotKitchen
    {
        /// <summary>
        /// Filled in the order of events. The test of the heir compares the whole list, so a new
        /// kind of entry is compared there too.
        /// </summary>
        public readonly List<string> Told = [];

        public Stock Tray => StockAt(new(Row("Tray"), 0));

        public void Stoke() => Told.Add("stoked");
        public Spot ReservePlate() => Reserve(Row("1.plates"));
        public bool Deliver(Spot plate) => Lay(1, plate);
        public bool OfferMeat() => Offer(new(Row("1.plates"), 0), 1);

        protected override void Ready() => Tell("ready");
        protected override void Started() => Tell("started");
        protected override void Laid(Spot to, int food) => Tell($"laid {to.Row.name} {to.Index}");
        protected override void Refused(Spot from, int food) => Tell($"refused {from.Row.name} {from.Index}");
        protected override void Emptied(Spot from, int dish, Left how) => Tell($"{how} {from.Row.name} {from.Index}");

        /// <summary>
        /// The frame in front makes two equal lists mean equal timing, not just equal events.
        /// </summary>
        void Tell(string what) => Told.Add($"{Clock.Frame}: {what}");
    }

    /// <summary>
    /// Adds nothing, so a kitchen of this class has to behave as its base does.
    /// </summary>
    public sealed class Twin : Slots;

    public sealed class Lists : GameLogicManagerBaseNew
    {
        /// <summary>
        /// The Wood row names this operation, and a kitchen file whose do attribute names an
        /// unknown one is an error.
        /// </summary>
        public void Stoke() { }

        protected override bool FillsAtStart(PlaceRow cups) => true;
    }

    public class Fryer : SimpleProductManager;

    /// <summary>
    /// The heir's parts attribute turns Fry into TwinFry in the names of its machines, so its Fryer
    /// becomes this class.
    /// </summary>
    public sealed class TwinFryer : Fryer;

    static Slots Own => (Slots)Kitchen;

    static void Build(string form, string fryer = "<Fryer normalWorkTime='2' />", string cups = "pour='connect'>")
    {
        // Only the form "data" runs on the class Lists; the others run on Slots, which Own relies
        // on when it casts.
        var text = everything.Replace("{class}", form == "data" ? "FormTests.Lists" : "FormTests.Slots").Replace("{form}", form).Replace("{machine}", fryer).Replace("{cups}", cups);
        Put(canteen, text);
        LoadTables();
        // With portions of 1, 2 and 3 the tray takes as many pieces as the machine's level. The
        // tables have to be loaded before this.
        foreach (var machine in CDManager.Data<MachineInfoTable>().MachineInfo.FindAll(row => row.region == canteen))
            machine.portions = [1, 2, 3];
    }

    static void Put(int region, string text)
    {
        var file = KitchenFile.Parse(text, $"kitchens/{region}.xml");
        Assert.That(file.Errors, Is.Empty);
        KitchenFile.Replace(region, file);
        // Templates that were built from the former file must go, or the next scene could still
        // use them.
        Templates.Forget();
    }

    [TearDown]
    public void ForgetTheScene() => Templates.Forget();

    [TestCase("early", 1, "<Fryer normalWorkTime='2' />", "pour='connect'>")]
    [TestCase("late", 2, "<Fryer normalWorkTime='2' />", "pour='each'><Fryer />")]
    [TestCase("list", 3, "<Fryer normalWorkTime='2' />", "pour='self'>")]
    [TestCase("data", 2, "", "pour='turn'>")]
    public void EveryFormServesItsDishesAlongTheirRoads(string form, int machines, string machine, string cups)
    {
        using var run = EnterKitchen(canteen, machines, before: () => Build(form, machine, cups));
        var dishes = Dishes();
        new Cook(run).ServeAll(dishes);
        Assert.That((dishes.Count, Kitchen.offerDishCount), Is.EqualTo((7, PlayerLevelData.CurProductCount)));
        // The row lists its pans' positions for one, two and three pans in turn. The first pan
        // stands at -900, -1000 or -1100, which is -9, -10 or -11 in the scene, thus -8 less the
        // number of machines.
        Assert.That(Kitchen.Target("1.pans")!.Position.X, Is.EqualTo(-8 - machines).Within(0.001));
        if (Kitchen is Slots own)
            Assert.That(own.Told, Does.Contain("stoked"));
        else
            Assert.That(((Lists)Kitchen).GetProductContainer(1, 4, 1), Is.SameAs(Place("2.plates#2")));
    }

    static List<int> Dishes() => Menu(canteen).FindAll(id => Kitchen.File.Dishes.Exists(dish => KitchenFile.Same(dish.Foods, KitchenFile.FoodsOf(id))));

    [Test]
    public void TheBotFindsItsWayInAKitchenThatItDoesNotKnow()
    {
        using var run = EnterKitchen(canteen, machines: 2, before: () => Build("list"));
        GameModeBase.LevelController!.Orders = [.. Dishes().Select(dish => new List<int> { dish })];
        new Dev.LevelBot(run, 1, 0.9f).Cook(Clock.Now + 240);
        Assert.That(PlayerLevelData.CurProductCount, Is.GreaterThan(15));
        // Served is the name of a Left value that Emptied writes down. Each of the three lines
        // must have served, since a high count could come from one line alone.
        Assert.That(Enumerable.Range(1, 3).Select(line => Own.Told.Exists(told => told.Contains($"Served {line}.plates"))), Is.All.True);
    }

    [TestCase("early", true, false)]
    [TestCase("late", false, false)]
    [TestCase("list", false, true)]
    public void TheFormSaysWhenAMachineStartsAndWhatMayBeThrown(string form, bool startsWithoutRoom, bool throwsGoodFood)
    {
        using var run = EnterKitchen(canteen, before: () => Build(form));
        var cook = new Cook(run);
        // Food 2 comes from its own fryer, and with the plates still bare it would have nowhere to
        // lie. Only the form "early" starts the fryer all the same.
        cook.Tap("IngredientSlots#2");
        Assert.That(Kitchen.Target("IngredientSlots#2")!.Get<Fryer>()!.IsWorking(), Is.EqualTo(startsWithoutRoom));

        for (var piece = 0; piece < 2; piece++)   // the tray takes one
        {
            cook.Tap("IngredientSlots#1");
            run.Until(() => !Place("1.pans").Working, 30);
            cook.TapTwice(Kitchen.Target("1.pans")!);
        }
        // The first piece fills the tray and the second stays on the pan. The second of the two
        // taps can then throw it away, though it is still good, only in the form "list".
        Assert.That((Own.Tray.Count, Place("1.pans").IsEmpty()), Is.EqualTo((1, throwsGoodFood)));
        // After 30 more seconds on the pan the food can be thrown away in all three forms.
        run.Seconds(30);
        cook.TapTwice(Kitchen.Target("1.pans")!);
        Assert.That((Place("1.pans").IsEmpty(), Place("1.pans").Get<TouchResponser>()!.IsResponseDT), Is.EqualTo((true, throwsGoodFood)));
    }

    [Test]
    public void AReservedPlateWaitsForItsMaker()
    {
        using var run = EnterKitchen(canteen, machines: 2, before: () => Build("late"));
        // The only order is the last dish of the menu, so a piece of meat offered on its own finds
        // no taker.
        GameModeBase.LevelController!.Orders = [[Menu(canteen)[^1]]];
        Assert.That((Own.OfferMeat(), On("1.plates")), Is.EqualTo((false, "")), "what nobody wants is taken back");

        var plate = Own.ReservePlate();
        Own.Tray.Fill();
        new Cook(run).Tap("Tray", "Tray");
        // Two taps move one piece only. The first plate is held back and the second takes the
        // piece, so the other one stays on the tray.
        Assert.That((On("1.plates#1"), On("1.plates#2"), Own.Tray.Count), Is.EqualTo(("", "1", 1)));
        Assert.That((Own.Deliver(plate), On("1.plates#1")), Is.EqualTo((true, "1")));
    }

    [Test]
    public void AnHeirDoesTheSameAtTheSameTimes()
    {
        var model = Play(canteen);
        // Without a few served dishes the two lists could be equal because nothing much happened.
        Assert.That(model.Count(line => line.Contains("Served")), Is.GreaterThan(2));
        Assert.That(Play(heir), Is.EqualTo(model));
    }

    static List<string> Play(int region)
    {
        using var run = Headless.Start(7, 20);
        LoadTables();
        Build("late");
        Put(heir, "<kitchen region='55' class='FormTests.Twin' like='56' foods='10:11 11:10' parts='Fry:TwinFry' />");
        var level = LastLevelOf(canteen);
        // The rows are moved after Build, because the copies have to carry the portions that it
        // sets.
        if (region == heir)
            MoveTables();
        Dev.Level.EnterUpgraded(run, level, 2);
        PlayOn();
        // Makes sure that the second run really plays the heir with its own fryer; otherwise the
        // model would be compared with itself.
        Assert.That((PlayerRuntimeData.LevelRegion, Kitchen.Target("IngredientSlots#2")!.Get<Fryer>() is TwinFryer), Is.EqualTo((region, region == heir)));

        // The same seed gives both runs the same choices, provided that the things come in the
        // same order.
        var chance = Rand.New(7);
        var things = Kitchen.File.Tappable().Select(spot => Kitchen.Target($"{spot.Row.name}#{spot.Index + 1}")).OfType<SceneObject>().ToList();
        for (var tap = 0; tap < 800; tap++, run.Frames(2))
            run.Tap(PointOf(things[chance.Int(0, things.Count)]));
        // The gold comes last, so prices are compared as well as events.
        return [.. Own.Told, $"{PlayerLevelData.CurEarnGolds} gold"];
    }

    // The canteen's rows become the heir's, with two foods under each other's number.
    static void MoveTables()
    {
        Move(CDManager.Data<MachineInfoTable>(), table => table.MachineInfo);
        // The number is worked out again from the id, since two foods have changed places: 3005610
        // becomes 3005510, then 3005511, and its number is 11.
        Move(CDManager.Data<IngredientInfoTable>(), table => table.IngredientInfo).ForEach(food => food.num = food.id % 100);
        Move(CDManager.Data<DishInfoTable>(), table => table.DishInfo);
        Move(CDManager.Data<DishGroupInfoTable>(), table => table.DishGroupInfo);
        CDManager.Data<LevelInfoTable>().GetLevelInfo(LastLevelOf(canteen))!.region = heir;
    }

    /// <summary>
    /// Copies the canteen's rows by way of JSON text, so ids inside lists and other columns change
    /// along with the row's own. The heir's former rows are dropped, and the canteen's stay.
    /// </summary>
    static List<TRow> Move<TTable, TRow>(TTable table, Func<TTable, List<TRow>> rowsOf) where TTable : ConfigTable
    {
        // The serializer leaves out fields unless it is told to include them, and the copies would
        // lack those values.
        var (rows, options) = (rowsOf(table), new JsonSerializerOptions { IncludeFields = true });
        var theirs = JsonSerializer.Serialize(rows.FindAll(row => IsOf(row, canteen)), options);
        // Matches numbers of seven digits that begin with 2, 3, 5 or 6 and have 56 as their fourth
        // and fifth digits, as 3005605, which becomes 3005505.
        var ours = Regex.Replace(theirs, @"\b([2356]\d\d)56(\d\d)\b", "${1}55$2").Replace("\"region\":56", "\"region\":55");
        rows.RemoveAll(row => IsOf(row, heir));
        // Both ids are exchanged in a single pass. Two replacements, one after the other, would
        // turn both foods into the same one.
        rows.AddRange(JsonSerializer.Deserialize<List<TRow>>(Regex.Replace(ours, "300551[01]", id => id.Value == "3005510" ? "3005511" : "3005510"), options)!);
        table.MakeDirectory();
        return rows;

        // The row types share no base that has a region, so it is read by reflection.
        static bool IsOf(TRow row, int region) => region.Equals(typeof(TRow).GetProperty("region")!.GetValue(row));
    }
}
