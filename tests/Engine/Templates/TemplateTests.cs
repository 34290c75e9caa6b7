/*
 * Writes XML templates, loads them and checks the objects that come out. Stove, Look, Span and Pan
 * offer the kinds of members a file can fill, and the Kitchen text fills them in one go. Load or
 * Templates.Load gives the template, Copy makes a living object from it, and most checks look at
 * the copy. Other tests cover pieces with parameters, path patterns, mistakes, box layout and
 * files changed while running.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

public class TemplateTests : ContentTest
{
    public enum Heat { Off, Low, High }

    /// <summary>
    /// Clip has to come from the file, Speed falls back to 1, and At is a plain field set beside
    /// the constructor's values.
    /// </summary>
    public record Look(string Clip, float Speed = 1)
    {
        public SceneObject? At;
    }

    /// <summary>
    /// The numbers fill the constructor in order: "2 6" gives From 2 and To 6.
    /// </summary>
    public readonly record struct Span(float From, float To);

    /// <summary>
    /// Holds one member for each way of binding: fields and properties, lists and arrays, nullable
    /// values, references to objects and components, and signals.
    /// </summary>
    public class Stove : Component
    {
        public readonly Signal onClick = new();
        public Signal<int> Heated { get; } = new();
        public Heat Heat;
        public Vector2 Knob;
        public Color Light;
        public Span Time;
        public int? Limit;
        public List<float> Steps = [];
        public Vector2[] Corners = [];
        public List<Look> Looks = [];
        public Look? Burnt;
        public Pan Pan = null!;
        public List<SceneObject> Guests = [];
        public SceneObject? Smoke;
        public string Note { get; set; } = "";
        int level;
        /// <summary>
        /// The setter doubles, which shows how often a value passes through it. Level="4" becomes 8
        /// in the template, and the copy sets that 8 again and ends at 16.
        /// </summary>
        public int Level { get => level; set => level = value * 2; }

        readonly Pan oven = new();
        /// <summary>
        /// A signal without a field of its own: it belongs to the private oven, so a binding has to
        /// go through the property to reach it.
        /// </summary>
        public Signal Baked => oven.Done;
        public List<string> Calls = [];
        public void Turn(int to) => Calls.Add($"turn {to}");
        public void Off() => Calls.Add("off");
    }

    public class Pan : Component
    {
        public bool Hot;
        public readonly Signal Done = new();
    }

    const string Kitchen = """
        <node name="Kitchen" tag="room" at="1 2 3" turn="90" scale="2">
          <Stove Heat="High" Knob="3 -4.5" Light="#ff000080" Time="2 6" Limit="7" Steps="1 2.5" Corners="0 0 5 6" Level="4"
                 Pan="@Shelf/Pan" Guests="@Shelf @/Shelf/Pan" Smoke="pieces/smoke.prefab" Note="a &lt; b"
                 onClick="@.Turn(3)" onHeated="@Shelf/Pan/../../.Turn" onBaked="@Shelf.Shown(true)">
            <Looks>
              <Look Clip="bubble" At="@Shelf" />
              <item Clip="steam" Speed="0.5" />
            </Looks>
            <Burnt Clip="smoke" />
          </Stove>
          <node name="Shelf" shown="false">
            <node name="Pan"><Pan Hot="true" /></node>
          </node>
        </node>
        """;

    [Test]
    public void AFileBindsEveryKindOfMember()
    {
        Write("pieces/smoke", """<node name="smoke" />""");
        var template = Load("rooms/Kitchen", Kitchen);
        var room = template.Copy();
        var stove = room.Get<Stove>()!;
        // One number for turn is the angle around Z, and one number for scale counts for all three
        // axes.
        Assert.That((room.Name, room.Tag, room.LocalPosition, room.LocalAngles.Z, room.LocalScale), Is.EqualTo(("Kitchen(Clone)", "room", new Vector3(1, 2, 3), 90f, new Vector3(2))));
        Assert.That((stove.Heat, stove.Knob, stove.Light.A, stove.Time, stove.Limit), Is.EqualTo((Heat.High, new Vector2(3, -4.5f), 128 / 255f, new Span(2, 6), (int?)7)));
        Assert.That(stove.Steps, Is.EqualTo(new[] { 1, 2.5f }));
        Assert.That(stove.Corners, Is.EqualTo(new[] { Vector2.Zero, new Vector2(5, 6) }));
        Assert.That((stove.Note, stove.Level, stove.Smoke!.Name, stove.Burnt!.Clip), Is.EqualTo(("a < b", 16, "smoke", "smoke")));
        Assert.That(stove.Looks.Select(look => (look.Clip, look.Speed)), Is.EqualTo(new[] { ("bubble", 1f), ("steam", 0.5f) }));
        var shelf = room.Child("Shelf")!;
        // All references point into the copy's own shelf, not into the template's.
        Assert.That(stove.Pan.Object == shelf[0] && stove.Pan.Hot && stove.Guests[0] == shelf && stove.Guests[1] == shelf[0] && stove.Looks[0].At == shelf, Is.True);
        // The loaded template itself isn't found in the world.
        Assert.That((shelf.Shown, World.Find("Kitchen") is null), Is.EqualTo((false, true)));
    }

    [Test]
    public void WhatFilesBindIsHeardByEveryCopyAndWhatCodeAddsIsNot()
    {
        Write("pieces/smoke", "<node />");
        var first = Load("rooms/Kitchen", Kitchen).Copy().Get<Stove>()!;
        // Added by code, so it must stay with the first stove and not be carried into its copy.
        first.onClick.Add(first.Off);
        var second = first.Object.Copy().Get<Stove>()!;
        second.onClick.Raise();
        second.Heated.Raise(8);
        // The second stove turns to 3 by the argument in the file and to 8 by the raised value.
        // The first hears neither, so the copied bindings act on the copy.
        Assert.That((string.Join(",", first.Calls), string.Join(",", second.Calls)), Is.EqualTo(("", "turn 3,turn 8")));
        second.Baked.Raise();
        Assert.That((first.Object.Child("Shelf")!.Shown, second.Object.Child("Shelf")!.Shown), Is.EqualTo((false, true)));
        first.onClick.Raise();
        // The first keeps both: the file's binding is heard before the one added later.
        Assert.That(first.Calls, Is.EqualTo(new[] { "turn 3", "off" }));
    }

    [Test]
    public void PiecesTakeParametersAndContent()
    {
        // "$title" is filled by the attribute of the use element, and width by the default, as the
        // user gives none. The braces end the name before "px", and "$$" stands for one dollar
        // sign. The slot is where the user's child nodes go.
        Write("pieces/dialog", """
            <node name="Dialog">
              <default width="300" />
              <Stove Note="$title, ${width}px, $$5" Pan="@/Body/Pan" />
              <node name="Body"><slot /></node>
            </node>
            """);
        // "@/" counts from the root of the file it is written in: here from ShopPanel, so Body is
        // reached through Shop, while the dialog's own "@/Body/Pan" starts at the dialog and finds
        // the node put into its slot.
        var panel = Load("ShopPanel", """
            <node>
              <use file="pieces/dialog" name="Shop" title="Buy" at="5 6">
                <node name="Pan"><Pan /><Stove Guests="@/Shop/Body" /></node>
              </use>
            </node>
            """);
        var shop = panel.Child("Shop")!;
        Assert.That((panel.Name, shop.LocalPosition.X, shop.Get<Stove>()!.Note), Is.EqualTo(("ShopPanel", 5f, "Buy, 300px, $5")));
        Assert.That(shop.Child("Body/Pan")!.Get<Stove>()!.Guests[0] == shop.Child("Body"), Is.True);
    }

    public class Sign : ITemplateBuilder
    {
        /// <summary>
        /// Gets the values of the path entry: Map/Sign_left gives "left" for "to", and so a child
        /// named "Arrowleft".
        /// </summary>
        public void Build(SceneObject template, IReadOnlyDictionary<string, string> values) =>
            new SceneObject("Arrow" + values["to"], template).Add<Pan>();
    }

    [Test]
    public void OneFileOrBuilderAnswersForManyPaths()
    {
        // Each star catches a part of the path, numbered from the left: Map/Paris/Building12 gives
        // city "Paris" and number "12".
        Write("paths", """
            <paths>
              <path match="Map/*/Building*" file="pieces/house" city="$1" number="$2" example="Map/Rome/Building1" />
              <path match="Map/Sign_*" build="Sign" to="$1" example="Map/Sign_up" />
            </paths>
            """);
        Write("pieces/house", """<node><Stove Note="$city $number" /></node>""");
        var house = Templates.Load("Map/Paris/Building12.prefab")!;
        // The name comes from the last part of the path asked for, without its ending, and not
        // from the house file.
        Assert.That((house.Name, house.Get<Stove>()!.Note), Is.EqualTo(("Building12", "Paris 12")));
        Assert.That(Templates.Load("Map/Sign_left")!.Copy().Child("Arrowleft")!.Get<Pan>()!.IsActive, Is.True);
        Assert.That(Templates.CheckAll(), Is.Empty);
    }

    [TestCase("""<Stove Heta="Low" />""", "Stove.Heta: Stove has no such field or property; there is \"Heat\"")]
    [TestCase("""<Stove Heat="Hot" />""", "\"Hot\" is no Heat; there are Off, Low, High")]
    [TestCase("""<Stove Limit="many" />""", "\"many\" is no whole number")]
    [TestCase("""<Stove Pan="@Shelf" />""", "there is no \"Shelf\" below bad")]
    [TestCase("""<node><Stove Pan="@" /></node>""", "bad/node has no Pan")]
    [TestCase("""<Stove onClick="@.Boil" />""", "nothing on bad has an operation \"Boil\"")]
    [TestCase("""<Stove onClick="@.Turn(x)" />""", "\"x\" is no whole number")]
    [TestCase("""<Stove><Looks><Lok /></Looks></Stove>""", "a list of Look holds no \"Lok\"")]
    [TestCase("""<Stov />""", "there is no component \"Stov\"")]
    [TestCase("""<node att="3 4" />""", "a node has no \"att\"")]
    [TestCase("""<use file="pieces/none" />""", "there is no template \"pieces/none\"")]
    [TestCase("""<use file="bad" />""", "uses itself")]
    [TestCase("""<use file="pieces/egg" siz="1"><node /></use>""", "does not ask for \"siz\"")]
    [TestCase("""<use file="pieces/egg"><node /></use>""", "has no slot")]
    [TestCase("""<node></nod>""", "")]
    public void MistakesAreToldWithFileAndLineAndTheRestStands(string mistake, string message)
    {
        Write("pieces/egg", "<node />");
        Write("bad", $"""
            <node name="bad">
              <Pan Hot="true" />
              {mistake}
            </node>
            """);
        var errors = Templates.CheckAll();
        Assert.That(errors, Is.Not.Empty);
        Assert.That(errors[0].ToString(), Does.StartWith("content/bad.xml(3): ").And.Contains(message));
        ExpectLog("content/bad.xml(3)");
        // CheckAll has already been through the file; forgetting makes Load start afresh.
        Templates.Forget();
        if (message != "")
            Assert.That(Templates.Load("bad")!.Copy().Get<Pan>()!.Hot, Is.True);
        else
            Assert.That(Templates.Load("bad"), Is.Null);
    }

    [Test]
    public void BoxesHangWhereTheFileSays()
    {
        var panel = Load("panel", """
            <node size="1000 500">
              <node name="a" at="10 20" size="30 40" />
              <node name="b" anchor="top right" pivot="1 1" size="100 50" />
              <node name="c" anchor="wide bottom" size="-40 80" />
              <node name="d" box="fill 10 20 30 40" />
            </node>
            """);
        // Positions count from the middle of the 1000 by 500 panel, with y upwards, so its top
        // right corner is (500, 250).
        var boxes = Enumerable.Range(0, 4).Select(i => panel[i].Box!).ToArray();
        Assert.That((panel[0].LocalPosition.X, boxes[0].Size), Is.EqualTo((10f, new Vector2(30, 40))));
        Assert.That((panel[1].LocalPosition.X, panel[1].LocalPosition.Y), Is.EqualTo((500f, 250f)));
        // A wide box takes its width from the panel and adds its own: 1000 - 40 = 960. Its middle
        // sits on the lower edge, at -250.
        Assert.That((boxes[2].Size, panel[2].LocalPosition.Y), Is.EqualTo((new Vector2(960, 80), -250f)));
        // The four numbers are left, top, right and bottom margins: 1000 - 10 - 30 = 960 and 500 -
        // 20 - 40 = 440.
        Assert.That((boxes[3].Size, boxes[3].Left, boxes[3].Top), Is.EqualTo((new Vector2(960, 440), 10f, 20f)));
    }

    [Test]
    public void TheNextCopyShowsAChangedFile()
    {
        Templates.FollowChanges = true;
        Write("pieces/egg", """<node><Pan /></node>""");
        var template = Load("dish", """<node><use file="pieces/egg" name="egg" /></node>""");
        Assert.That(template.Copy().Child("egg")!.Get<Pan>()!.Hot, Is.False);
        Write("pieces/egg", """<node><Pan Hot="true" /></node>""");
        // Sets a time that surely differs from the first version's, as two quick writes could
        // carry the same one.
        File.SetLastWriteTimeUtc(Path.Combine(Templates.Folder!, "pieces/egg.xml"), new DateTime(2001, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        Templates.LookAgain();
        // The same template object is copied again. Only the piece it uses has changed, so a
        // change has to reach the files built on it.
        Assert.That(template.Copy().Child("egg")!.Get<Pan>()!.Hot, Is.True);
    }
}
