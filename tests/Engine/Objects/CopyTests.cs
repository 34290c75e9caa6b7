/*
 * Checks what SceneObject.Copy carries over to the new object and when the components of a copy
 * come to life. Cup writes its construction and life calls into a shared list, so tests can
 * compare their order. Plate has a member for each case: references inside and outside the copied
 * tree, lists, records, marked and unmarked classes, private fields and a delegate. The last test
 * looks at boxes, whose size is worked out anew from the new parent.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Objects;

public class CopyTests : EngineTest
{
    /// <summary>
    /// Static because the constructor of Cup already writes to it, before a test could hand the cup
    /// a list. It has to be emptied before each test.
    /// </summary>
    static readonly List<string> calls = [];

    class Cup : Component
    {
        public int Sips;
        public Cup() => calls.Add("new");
        public void Sip(int count) => Sips += count;
        public override void OnCreate() => calls.Add($"create {Sips}");
        public override void OnShow() => calls.Add("show");
        public override void OnFirstFrame() => calls.Add("first");
        public override void OnFrame() => calls.Add("frame");
    }

    record Portion
    {
        public string Dish = "";
        public SceneObject? Place;
    }

    readonly record struct Garnish(string Name, SceneObject? Place);

    /// <summary>
    /// The mark makes a plain class part of the copy. Cutlery has none, so a copied plate keeps the
    /// fresh one from its own constructor, with no forks.
    /// </summary>
    [Copied]
    class Spice
    {
        public float Heat;
        public List<float> Steps = [];
    }

    class Cutlery
    {
        public int Forks;
    }

    class Plate : Component
    {
        public readonly Signal Served = new();
        public SceneObject Rim = null!;
        public Plate? Below;
        public SceneObject Table = null!;
        public List<Portion> Portions = [];
        public Garnish[] Garnishes = [];
        public Spice Spice = new();
        public Cutlery Cutlery = new();
        public string Dish { get; set; } = "";
        /// <summary>
        /// Public to read but set privately, so unlike Dish it starts from zero in a copy.
        /// </summary>
        public int Touches { get; private set; }
        /// <summary>
        /// The mark takes this private field along, while stains below stays behind.
        /// </summary>
        [Copied] int price = 5;
        int stains;
        public Action? Gone;

        public void Use() => (price, stains, Touches) = (price + 1, stains + 1, Touches + 1);
        public (int, int, int) Worn => (price, stains, Touches);
    }

    [SetUp]
    public void Forget() => calls.Clear();

    [Test]
    public void ACopyUnderAShownParentLivesAtOnceAndStartsWithTheNextFrame()
    {
        var shelf = new SceneObject("shelf");
        var box = new SceneObject("box") { Shown = false };
        var cup = new SceneObject("cup", box) { LocalPosition = new Vector3(1, 2, 3), LocalScale = new Vector3(2), Tag = "dish" };
        cup.Add<Cup>().Sips = 4;
        var copy = cup.Copy(shelf);
        // The first two calls are the constructors of both cups. The first cup is in a hidden box
        // and was never created. The copy already has its 4 sips in OnCreate, so the fields are
        // filled before that call.
        Assert.That(calls[2..], Is.EqualTo(new[] { "create 4", "show" }));
        Frames(1);
        Assert.That(calls[4..], Is.EqualTo(new[] { "first", "frame" }));
        Assert.That((copy.Name, copy.Tag, copy.LocalPosition, copy.LocalScale), Is.EqualTo(("cup(Clone)", "dish", new Vector3(1, 2, 3), new Vector3(2))));
        Assert.That((shelf[0] == copy, World.Find("shelf/cup(Clone)") == copy), Is.EqualTo((true, true)));
    }

    [Test]
    public void ACopyUnderAHiddenParentWorksBeforeItIsCreated()
    {
        var shelf = new SceneObject("shelf") { Shown = false };
        var cup = new SceneObject("cup", shelf);
        cup.Add<Cup>();
        var copy = cup.Copy(shelf).Get<Cup>()!;
        copy.Sip(3);
        // Under a hidden parent only the constructors have run, yet the copy can be found and
        // used.
        Assert.That(calls, Is.EqualTo(new[] { "new", "new" }));
        cup.Destroy();
        shelf.Shown = true;
        shelf.Shown = false;
        shelf.Shown = true;
        // The first cup is destroyed before the shelf is shown, so this is the copy. It still has
        // the sips from before its creation, and showing it a second time does not create it
        // again.
        Assert.That(calls.Where(call => call.StartsWith("create")), Is.EqualTo(new[] { "create 3" }));
    }

    [Test]
    public void ReferencesTurnToTheCopyAndListsAreItsOwn()
    {
        var table = new SceneObject("table");
        var plate = new SceneObject("plate", table).Add<Plate>();
        var rim = new SceneObject("rim", plate.Object);
        (plate.Rim, plate.Table, plate.Below, plate.Dish) = (rim, table, plate, "soup");
        plate.Portions = [new Portion { Dish = "egg", Place = rim }, new Portion { Dish = "ham", Place = table }];
        plate.Garnishes = [new Garnish("dill", rim)];
        plate.Spice.Steps.Add(2);
        plate.Cutlery.Forks = 3;
        plate.Gone = () => { };
        plate.Use();

        var copy = plate.Object.Copy(table).Get<Plate>()!;
        var newRim = copy.Object.Child("rim");
        // The rim and the plate are inside the copied tree, so their references turn to the new
        // ones. The table is outside it and stays the same object.
        Assert.That(copy.Rim == newRim && copy.Below == copy && copy.Table == table, Is.True);
        Assert.That(copy.Portions[0].Place == newRim && copy.Portions[1].Place == table && copy.Garnishes[0].Place == newRim, Is.True);
        // Use left the plate at (6, 1, 1). Only the marked price goes along, hence (6, 0, 0).
        Assert.That((copy.Dish, copy.Garnishes[0].Name, copy.Spice.Steps[0], copy.Worn), Is.EqualTo(("soup", "dill", 2f, (6, 0, 0))));
        Assert.That((copy.Cutlery.Forks, copy.Gone), Is.EqualTo((0, (Action?)null)));

        copy.Portions[0].Dish = "fish";
        copy.Portions.RemoveAt(1);
        copy.Spice.Heat = 9;
        // The list, its records and the spice are separate objects: changes to those of the copy
        // must not reach the plate.
        Assert.That((plate.Portions.Count, plate.Portions[0].Dish, plate.Spice.Heat), Is.EqualTo((2, "egg", 0f)));
    }

    [Test]
    public void BoxesKeepTheirPlaceInTheNewParent()
    {
        var screen = new SceneObject("screen").Add<Box>();
        screen.Size = new Vector2(1000, 500);
        var bar = new SceneObject("bar", screen.Object).Add<Box>();
        (bar.AnchorLow, bar.AnchorHigh, bar.Extra, bar.Offset) = (Vector2.Zero, new Vector2(1, 0), new Vector2(-40, 80), new Vector2(5, 60));
        var small = new SceneObject("small").Add<Box>();
        small.Size = new Vector2(200, 100);
        var copy = bar.Object.Copy(small.Object).Box!;
        // The anchors span the full width of the parent and none of its height. In the small box
        // that gives 200 - 40 = 160 by 0 + 80 = 80; on the screen the bar was 960 wide.
        Assert.That((copy.Size, copy.Offset), Is.EqualTo((new Vector2(160, 80), new Vector2(5, 60))));
        // Measured from the middle of the small box, its lower edge is at -50, and the offset of
        // 60 lifts the bar to 10.
        Assert.That(copy.Object.LocalPosition.Y, Is.EqualTo(10));
    }
}
