/*
 * Lets a bot and a scripted cook work kitchens that are written here as XML rows. Build wraps the
 * rows in a common frame of plates and ingredient slots, parses the text and puts it in the place
 * of the file for region 56; this happens before the level is entered. Dishes then picks from the
 * menu what the new file can make, and Play measures how much the bot serves and wastes. The class
 * Own supplies the operations that the rows call by name.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.DmTouch;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Level;

/// <summary>The bot in kitchens that are made up for the tables of the harbour canteen.</summary>
public class BotTests : LevelTest
{
    const int canteen = 56;

    // Bread from ovens, and a tray for each kind of sausage; a machine before the pan
    const string trays = """
        <row name="Ovens" device="7" look="meat-plate" at="-1100 -100" step="0 -200" do="TakeBread" gives="1" to="1.plates"><FormTests.Fryer normalWorkTime="4" autoIdle="false" /></row>
        <row name="1.pans" device="1" look="hot-plate" target="ETIT_DeviceContainer" to="Trays" at="-800 -100" step="0 -200" />
        <row name="Trays" kind="stock" tap="1.pans 1" target="ETIT_Container" device="2" holds="2 3" look="plate" at="-500 -100" step="0 -200" />
        <row name="2.pans" device="3" places="1" fill="all" look="hot-plate" at="-150 -150" />
        <food n="1" look="patty" to="Ovens" do="Bake" />
        <food n="2 3" look="onion-rings cucumber-slices" to="1.pans" />
        <food n="4" look="sauce-cheese" least="2" />
        <food n="5" line="2" look="potatoes" to="2.pans" />
        <dish set="1 2 [4] | 1 3 [4] | 5" />
        """;

    // Put together on a board, grilled as one, and only with a fire that is fed
    const string worktop = """
        <row name="Board" kind="plate" tap="1.plates 50" device="2" look="plate" do="Load" to="1.pans" at="-900 -100" step="0 -200" />
        <row name="1.pans" device="1" look="hot-plate" to="1.plates" at="-550 -100" step="0 -200" />
        <row name="Fire" tap="1.pans 90" device="7" places="1" look="meat-plate" do="Stoke" at="-150 -150" />
        <food n="1 2 3" look="patty onion-rings cucumber-slices" to="Board" />
        <food n="4" look="sauce-cheese" />
        <food n="5" line="2" look="potatoes" />
        <dish set="1 any(2 3) [4] | 5" />
        """;

    /// <summary>
    /// The kitchen element names this class, and the do attributes name its methods, so renaming
    /// one means changing the XML above as well.
    /// </summary>
    public sealed class Own : SlotKitchen
    {
        const double burns = 12;   // seconds

        /// <summary>
        /// The time at which the fire goes out. It starts at 0, so Load does nothing until the fire
        /// has been stoked once.
        /// </summary>
        double outAt;

        /// <summary>
        /// Any stops at the first oven that accepts the bread, so one call fills one oven at most.
        /// Ovens that are not shown are passed over.
        /// </summary>
        public void Bake() => Places(Row("Ovens")).Where(oven => oven.Shown).Any(oven => oven.Get<BaseProductManager>()!.AddSlotToTarget(null));

        public void TakeBread(DmTouchData tap)
        {
            // The oven is emptied only after Lay has found a plate; without a free one the bread
            // stays where it is.
            if (At(Find(tap)).Get<BaseProductManager>() is { } oven && oven.IsDone() && Lay(1, Row("1.plates")) > 0)
                oven.GiveSlotToTarget();
        }

        /// <summary>
        /// Stoking sets a new end and adds nothing to the old one: stoked at 100 and again at 105,
        /// the fire burns until 117, not 124.
        /// </summary>
        public void Stoke() => outAt = Clock.Now + burns;
        public void Load(DmTouchData tap) => _ = Clock.Now < outAt && Send(Find(tap));

        /// <summary>
        /// Asks for wood from two seconds before the fire goes out: stoked at 100, it burns until
        /// 112 and becomes a chore just after 110. What the guests want plays no part.
        /// </summary>
        public override IEnumerable<Chore> Chores(List<List<int>> wanted) => Target("Fire") is { } fire && Clock.Now > outAt - 2 ? [new(fire)] : [];
    }

    [TearDown]
    public void ForgetTheScene() => Templates.Forget();

    [TestCase(trays, TestName = "TheBotKeepsOvensAndTraysBusy")]
    [TestCase(worktop, TestName = "TheBotPutsDishesTogetherAndFeedsTheFire")]
    public void TheBotWorksSeveralRoadsAtOnce(string rows)
    {
        var (slow, quick) = (Play(rows, machines: 1), Play(rows, machines: 3));
        Assert.That((slow.Wasted, quick.Wasted), Is.EqualTo((0, 0)));
        Assert.That(slow.Served, Is.GreaterThan(10));
        Assert.That(quick.Served, Is.GreaterThan(slow.Served * 1.5));
    }

    [TestCase(trays, TestName = "OneRoadLeadsThroughOvensAndTrays")]
    [TestCase(worktop, TestName = "OneRoadLeadsOverTheWorktop")]
    public void TheTestOfEveryDishFollowsTheSameRoads(string rows)
    {
        using var run = EnterKitchen(canteen, machines: 2, fps: 20, before: () => Build(rows));
        new Cook(run).ServeAll(Dishes());
    }

    /// <summary>
    /// The menu comes from the tables and may hold dishes that the rows cannot make, so only those
    /// whose foods match a dish of the file are kept.
    /// </summary>
    static List<int> Dishes() => Menu(canteen).FindAll(id => Kitchen.File.Dishes.Exists(dish => KitchenFile.Same(dish.Foods, KitchenFile.FoodsOf(id))));

    static (int Served, int Wasted) Play(string rows, int machines)
    {
        using var run = EnterKitchen(canteen, machines, fps: 20, before: () => Build(rows));
        var dishes = Dishes();
        // Each guest orders two dishes, the second picked by three times the turn, wrapped around:
        // with five dishes, turn 2 asks for dishes 2 and 1, counted from 0.
        GameModeBase.LevelController!.Orders = [.. dishes.Select((dish, turn) => new List<int> { dish, dishes[turn * 3 % dishes.Count] })];
        var (bot, end) = (new LevelBot(run, 1, 1), Clock.Now + 120);
        while (Clock.Now < end)
        {
            // Once a second the guests are lifted to half their satisfaction at least, so the
            // result measures the cooking and not their patience.
            Guests.CurOnSeatCustomer.ForEach(guest => guest.Satisfaction = Math.Max(guest.Satisfaction, guest.MaxSatisfaction / 2));
            bot.Cook(Clock.Now + 1);
        }
        return (PlayerLevelData.CurProductCount, PlayerLevelData.CurBurnedCount + PlayerLevelData.CurAbandonCount);
    }

    static void Build(string rows)
    {
        var file = KitchenFile.Parse($"""
            <kitchen region="56" class="BotTests.Own" form="early" room="copenhagen">
              <row name="1.plates" device="2" look="plate" at="200 -100" step="0 -200" />
              <row name="2.plates" device="4" look="plate" at="500 -100" step="0 -200" />
              <row name="IngredientSlots" kind="slot" holds="1 2 3 4 5" at="-500 -720" step="240 0" />
              {rows}
              <food n="6 7 8 9 10 11 12" line="2" look="herbs" />
            </kitchen>
            """, $"kitchens/{canteen}.xml");
        // Mistakes are collected in Errors and not thrown, so without this check a bad row would
        // only show as odd play later.
        Assert.That(file.Errors, Is.Empty);
        KitchenFile.Replace(canteen, file);
        Templates.Forget();
    }
}
