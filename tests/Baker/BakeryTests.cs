/*
 * Bakes small made-up content folders and reads the outcome back through Assets, the pack files or
 * the reported faults. SmallContent takes pairs of path and text, where a bare colour stands for a
 * plain drawing of 40 x 20 in that colour. Its Bake only writes the packs, while its Open bakes
 * and also opens them. Some tests stop at BakeStage.Playable first, to see what a player meets
 * while the rest is still unpainted. Assets is static, so a test opens its own packs before it
 * loads from them.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Baker;

public class BakeryTests : EngineTest
{
    [Test]
    public void OnlyWhatChangedIsBakedAgain()
    {
        using var content = new SmallContent(("art/food/bun.svg", "#C04020"), ("art/ui/knob.svg", "#2040C0"), ("a/note.txt", "one"));
        content.Bake();
        // Names and write times are kept together, so the comparison after the second bake fails
        // if a pack is added, removed or merely rewritten.
        var before = Packs();
        content.Bake();
        Assert.That(Packs(), Is.EqualTo(before));

        content.Write("art/food/bun.svg", "#20C040");
        content.Open();
        // Changed content goes into a pack with a new file name, so the names alone show what was
        // baked again.
        Assert.That(Packs().Keys.Except(before.Keys), Has.Exactly(1).StartsWith("art.food"));
        // The lookup throws when a name is missing, so this also asks that the outdated art.food
        // pack still lies beside its successor.
        Assert.That(before.All(pack => Packs()[pack.Key] == pack.Value), "what still stands was not written again");
        Assert.That(SmallContent.ColourOf("art/food/bun"), Is.EqualTo(SKColor.Parse("#20C040")));

        // Reads the folder anew at each call; a result kept in a variable is a snapshot.
        Dictionary<string, DateTime> Packs() => Directory.GetFiles(content.Options.Packs, "*.pack").ToDictionary(f => Path.GetFileName(f), File.GetLastWriteTimeUtc);
    }

    /// <summary>
    /// Two kinds of harm are tried on a pack of pictures and on one of texts: a cut changes the
    /// length, while zeroes in front keep the length and spoil only the content.
    /// </summary>
    [TestCase("Assets.Icons-*", "cut")]
    [TestCase("Assets.Icons-*", "zeroed in front")]
    [TestCase("Assets.texts-*", "cut")]
    [TestCase("Assets.texts-*", "zeroed in front")]
    public void ADamagedPackIsBakedAgain(string name, string damage)
    {
        using var content = new SmallContent(("Assets/Icons/gold.svg", "#F0B020"), ("Assets/Tables/Foods.json", """{"eggs": 12}"""));
        content.Bake();
        var pack = Directory.GetFiles(content.Options.Packs, name).Single();
        var whole = File.ReadAllBytes(pack);
        // A cut drops the last 30 bytes; the other harm overwrites the first 8 and keeps the rest.
        File.WriteAllBytes(pack, damage == "cut" ? whole[..^30] : [.. new byte[8], .. whole[8..]]);
        // The index is asked about its own stamp, so a differing stamp can't be why it is not
        // ready; only the damaged file is left as a reason.
        var index = PackIndex.Read(content.Options.Packs);
        Assert.That(index.IsReady(content.Options.Packs, BakeStage.Playable, index.Stamp), Is.False, "the start notices it");

        content.Bake();
        // Byte for byte the same, so baking must not put a time or anything random into a pack.
        Assert.That(File.ReadAllBytes(pack), Is.EqualTo(whole));
    }

    /// <summary>
    /// Both kitchens describe the same picture, so kitchen 12 takes its pixels from kitchen 2
    /// instead of having its own.
    /// </summary>
    [Test]
    public void AnHeirSharesThePixelsOfItsModelAndWaitsForThem()
    {
        const string bun = """<pictures><picture name="bun" draw="food/bun" width="200" /></pictures>""";
        using var content = new SmallContent(
            ("labels.json", """{"first": "art/ui/", "Label_GameScene_{n}": "kitchens/{n}/"}"""),
            ("art/food/bun.svg", "#C04020"), ("kitchens/2/pictures.xml", bun), ("kitchens/12/pictures.xml", bun));
        // Stops early: only art/ui/ is marked as first, so the kitchens are still to be painted.
        Bakery.Bake(content.Options with { Until = BakeStage.Playable });
        Assets.Open(content.Options.Packs);
        Assets.Want(["Label_GameScene_12"]);
        // Only the label of kitchen 12 was wanted, but kitchen 2 must be asked for too, since the
        // shared pixels come from there.
        Assert.That(WantedPacks.Read(content.Options.Packs), Is.EqualTo((string[])["kitchens/12", "kitchens/2"]));

        content.Open();
        // The same Page object is meant, not merely an equal one; a copy would take memory twice.
        Assert.That(Assets.Load<Sprite>("kitchens/12/bun")!.Page, Is.SameAs(Assets.Load<Sprite>("kitchens/2/bun")!.Page));
        Assert.That(SmallContent.ColourOf("kitchens/12/bun").Red, Is.EqualTo(0xC0).Within(4));
    }

    /// <summary>
    /// An entry under "first" may be a folder, ending in a slash, or a single picture, which then
    /// comes ahead of its neighbours.
    /// </summary>
    [Test]
    public void ASinglePictureComesBeforeTheRestOfItsFolder()
    {
        using var content = new SmallContent(("labels.json", """{"first": ["art/ui/", "art/food/bun"]}"""), ("art/food/bun.svg", "#C04020"), ("art/food/pie.svg", "#2040C0"));
        Bakery.Bake(content.Options with { Until = BakeStage.Playable });
        Assets.Open(content.Options.Packs);
        // Both sprites can be loaded at this stage, but the pie is still fully transparent: alpha
        // 0 against 255 for the bun.
        Assert.That((SmallContent.ColourOf("art/food/bun").Alpha, SmallContent.ColourOf("art/food/pie").Alpha), Is.EqualTo(((byte)255, (byte)0)));

        content.Open();
        Assert.That(SmallContent.ColourOf("art/food/bun").Red, Is.EqualTo(0xC0).Within(4));
        Assert.That(SmallContent.ColourOf("art/food/pie").Blue, Is.EqualTo(0xC0).Within(4));
    }

    /// <summary>
    /// Several spellings of a folder lead to one label: a bare number, one padded with zeroes, or
    /// one at the end of a name. A city's name leads to its number, as venice does to 4. A folder
    /// without a label gives null.
    /// </summary>
    [TestCase("kitchens/12", "Label_GameScene_12")]
    [TestCase("restaurants/012-venice/art", "Label_GameScene_12")]
    [TestCase("Assets/Cities/City4/Texture/DeviceUpgrade/Restaurant12", "Label_GameScene_12")]
    [TestCase("art/rooms/venice", "Label_City_4")]
    [TestCase("art/map/built/new-york-ground", "Label_City_16")]
    [TestCase("art/hub", null)]
    public void TheGamesFoldersCarryTheirLabelsByRule(string folder, string? label)
    {
        // Reads the labels of the real content folder, not of a made-up one, so a change to the
        // game's label rules can break this test.
        var labels = new Kitchen(BakeOptions.For(BakeOptions.FindRoot())).Labels;
        // Of gets the folder with a slash at its end and IsFirst gets it without. None of these
        // folders may count as first, not even the one without a label.
        Assert.That((labels.Of($"{folder}/").FirstOrDefault(), labels.IsFirst(folder)), Is.EqualTo((label, false)));
    }

    [Test]
    public void AllFaultsAreToldAtOnceWithFileAndLine()
    {
        // Faults of different kinds are spread over two files, with good pictures between them.
        // The unknown attribute stands inside a loop that runs for n = 1 and 2.
        using var content = new SmallContent(
            ("art/food/bun.svg", "#C04020"),
            ("art/food/broken.svg", "<svg"),
            ("Assets/Icons/pictures.xml", """
                <pictures>
                  <picture name="bun" draw="food/bun" />
                  <picture name="steak" draw="food/stek" />
                  <each n="1..2">
                    <picture name="bun_{n}" draw="food/bun" colour="red" />
                  </each>
                  <picture name="burnt" draw="food/bun" cook="charred" />
                </pictures>
                """));
        var problem = Assert.Throws<BakeException>(() => content.Bake())!;
        // Order counts here. The fault in the loop is told once, at its line in the file, although
        // the loop runs twice.
        Assert.That(problem.Faults.Select(f => f.ToString()), Is.EqualTo((string[])[
            "content/Assets/Icons/pictures.xml(3): no drawing 'food/stek'",
            "content/Assets/Icons/pictures.xml(5): 'colour' is not known in <picture>",
            "content/Assets/Icons/pictures.xml(7): no way of cooking 'charred'",
            "content/art/food/broken.svg(1): Unexpected end of file while parsing Name has occurred. Line 1, position 5.",
        ]));
        // A failed bake must not be remembered as done, or the second run would pass in silence.
        Assert.That(Assert.Throws<BakeException>(() => content.Bake())!.Faults, Is.EqualTo(problem.Faults), "told again until they are mended");

        // The good ones are there.
        Assets.Open(content.Options.Packs);
        // Bake threw, yet the sound pictures of the faulty file were still packed.
        Assert.That(Assets.Has("Assets/Icons/bun.png"));
    }

    // A drawing is 40 x 20, its own point 10 from the left and 15 from the top.
    [TestCase("""draw="food/bun" """, 40, 20, 0.5f, 0.5f)]
    [TestCase("""draw="food/bun" pivot="origin" """, 40, 20, 0.25f, 0.25f)]
    [TestCase("""draw="food/bun" pivot="foot 5" width="80" """, 80, 40, 0.5f, 0.25f)]
    [TestCase("""draw="food/bun" fit="100 30" """, 60, 30, 0.5f, 0.5f)]
    [TestCase("""draw="food/bun" size="100 100" """, 100, 100, 0.5f, 0.5f)]
    [TestCase("""draw="food/bun" stretch="90 20" """, 90, 20, 0.5f, 0.5f)]
    public void SizesAndPivots(string recipe, float width, float height, float pivotX, float pivotY)
    {
        // Pivots are fractions from the left and from the bottom. With "origin" that is 10/40 =
        // 0.25 and (20 - 15)/20 = 0.25. "foot 5" counts in the drawing's own units: 5/20 = 0.25,
        // also when width="80" doubles the picture. "fit" keeps the proportions and takes the
        // smaller of 100/40 = 2.5 and 30/20 = 1.5, which gives 60 x 30.
        using var content = new SmallContent(("art/food/bun.svg", "#C04020"), ("a/b/pictures.xml", $"""<pictures><picture name="x" {recipe}/></pictures>"""));
        content.Open();
        var sprite = Assets.Load<Sprite>("a/b/x.png")!;
        Assert.That((sprite.Size, sprite.Pivot), Is.EqualTo((new Vector2(width, height), new Vector2(pivotX, pivotY))));
    }

    /// <summary>
    /// The swap finds #C04020 in the middle of "paint" and takes the middle of "rose", though one
    /// has three steps and the other five. The tint multiplies: 0xC0 * 0x80 / 255 is about 0x60.
    /// The cooked colour is the grey of the same brightness, 0.299 * 192 + 0.587 * 64 + 0.114 * 32,
    /// about 98 or 0x62.
    /// </summary>
    [TestCase("""swap="paint rose" """, "#F06080")]
    [TestCase("""tint="#808080" """, "#602010")]
    [TestCase("""cook="1 #FFFFFF 1" """, "#626262")]
    [TestCase("""over="food/knob" """, "#2040C0")]
    [TestCase("""alpha="0.5" """, "#C04020")]
    public void Colours(string recipe, string colour)
    {
        using var content = new SmallContent(
            ("art/food/bun.svg", "#C04020"), ("art/food/knob.svg", "#2040C0"),
            ("art/ramps.json", """{"paint": ["#FF8070", "#C04020", "#801010"], "rose": ["#FFF0F0", "#FFA0B0", "#F06080", "#C03050", "#600020"]}"""),
            ("a/b/pictures.xml", $"""<pictures><picture name="x" draw="food/bun" {recipe}/></pictures>"""));
        content.Open();
        var (found, wanted) = (SmallContent.ColourOf("a/b/x"), SKColor.Parse(colour));
        // The three differences together must stay below 9, which leaves room for rounding. Alpha
        // is not compared, so the case with alpha="0.5" shows only that thinning leaves the colour
        // itself unchanged.
        Assert.That(Math.Abs(found.Red - wanted.Red) + Math.Abs(found.Green - wanted.Green) + Math.Abs(found.Blue - wanted.Blue), Is.LessThan(9), found.ToString());
    }

    // Red over blue; a line has no inside.
    [TestCase("""<path fill="#FF0000" opacity="0.4" d="M0 0h40v20h-40z"/>""")]
    [TestCase("""<path stroke="#FF0000" stroke-width="20" opacity="0.4" d="M0 10h40"/>""")]
    [TestCase("""<g opacity="0.8"><path fill="#FF0000" opacity="0.5" d="M0 0h40v20h-40z"/></g>""")]
    [TestCase("""<g opacity="0.4"><path fill="#00FF00" d="M0 0h40v20h-40z"/><path fill="#FF0000" d="M0 0h40v20h-40z"/></g>""")]
    public void ThinPaintLetsThroughWhatLiesBelow(string paint)
    {
        // Each case comes to red at 0.4 over blue: 0.4 * 255 = 102 and 0.6 * 255 = 153. Nested
        // opacities multiply, 0.8 * 0.5 = 0.4. A group is painted whole before it is thinned, so
        // the green under the red must not shine through.
        using var content = new SmallContent(("art/food/bun.svg",
            $"""<svg xmlns="http://www.w3.org/2000/svg" width="40" height="20" viewBox="0 0 40 20"><path fill="#0000FF" d="M0 0h40v20h-40z"/>{paint}</svg>"""));
        content.Open();
        var found = SmallContent.ColourOf("art/food/bun");
        Assert.That((found.Red, found.Green, found.Blue), Is.EqualTo(((byte)102, (byte)0, (byte)153)).Using<(byte Red, byte Green, byte Blue)>(
            static (a, b) => Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) < 9), found.ToString());
    }

    /// <summary>
    /// The two shapes differ only in colour. If a blurred shape were kept and reused without regard
    /// to its colour, the second would come out white like the first.
    /// </summary>
    [Test]
    public void ShapesOfOneSizeWithOneBlurKeepTheirColours()
    {
        using var content = new SmallContent(("art/food/bun.svg", """
            <svg xmlns="http://www.w3.org/2000/svg" width="40" height="20" viewBox="0 0 40 20">
            <defs><filter id="b"><feGaussianBlur stdDeviation="1"/></filter></defs>
            <path fill="#FFFFFF" d="M0 0h40v20h-40z" filter="url(#b)"/><path fill="#C04020" d="M0 0h40v20h-40z" filter="url(#b)"/></svg>
            """));
        content.Open();
        // Green tells the two apart best: 0x40 for the upper shape against 0xFF for the white one.
        Assert.That(SmallContent.ColourOf("art/food/bun").Green, Is.EqualTo(0x40).Within(3), "white is below");
    }

    [Test]
    public void TheTableOfAFolderGivesFeetLayersAndSlices()
    {
        using var content = new SmallContent(
            ("art/pots/pot.svg", "#C04020"), ("art/pots/pot-lid.svg", "#2040C0"), ("art/pots/plate.svg", "#20C040"),
            ("art/pots/pots.json", """
                {"pot": {"size": [40, 20], "foot": [20, 18], "layers": {"lid": [0, -10]}},
                 "plate": {"w": 40, "h": 20, "pad": [4, 2, 4, 6], "slice": [10, 8, 10, 9]}}
                """));
        content.Open();
        // The foot is measured from the top left and the pivot from the bottom: 20/40 = 0.5 and
        // (20 - 18)/20 = 0.1.
        Assert.That(Assets.Load<Sprite>("art/pots/pot")!.Pivot, Is.EqualTo(new Vector2(0.5f, 0.1f)));
        // The lid is moved up by 10 of its 20 units, so its pivot sinks by 0.5, from 0.1 to -0.4,
        // which is below its own edge.
        Assert.That(Assets.Load<Sprite>("art/pots/pot-lid")!.Pivot, Is.EqualTo(new Vector2(0.5f, -0.4f)), "drawn at the pot's point the lid lies 10 above it");
        var plate = Assets.Load<Sprite>("art/pots/plate")!;
        // Padding runs left, top, right, bottom and is taken off the size: 40 - 4 - 4 = 32 and 20
        // - 2 - 6 = 12. The slices shrink by the same padding, 10 - 4, 8 - 2, 10 - 4 and 9 - 6.
        // The frame still spans the whole drawing, so it begins at -4, -2.
        Assert.That((plate.Size, plate.Border, plate.Frame), Is.EqualTo((new Vector2(32, 12), new Border(6, 6, 6, 3), new SKRect(-4, -2, 36, 18))));
    }

    [Test]
    public void BigPicturesAreCutIntoTiles()
    {
        using var content = new SmallContent(("a/b/sea.svg", "#2040C0"), ("a/b/pictures.xml", """<pictures onlyNamed="true" later="true"><picture name="sea" draw="sea" tiles="16" /></pictures>"""));
        // Bake answers with the stage it reached: Playable when told to stop there, Everything
        // when run to the end.
        Assert.That(Bakery.Bake(content.Options with { Until = BakeStage.Playable }), Is.EqualTo(BakeStage.Playable));
        Assert.That(content.Bake(), Is.EqualTo(BakeStage.Everything));
        Assets.Open(content.Options.Packs);
        // Tiles are named column-row. 40 x 20 cut by 16 gives columns of 16, 16 and 8 and rows of
        // 16 and 4, so the last ones are smaller and are not padded.
        Assert.That(Assets.Load<Atlas>("a/b/SpriteAtlas/sea.spriteatlas")!.Sprites.Select(s => (s.Name, s.Size.X, s.Size.Y)),
            Is.EqualTo(((string, float, float)[])[("0-0", 16, 16), ("1-0", 16, 16), ("2-0", 8, 16), ("0-1", 16, 4), ("1-1", 16, 4), ("2-1", 8, 4)]));
        Assert.That(SmallContent.ColourOf("a/b/sea/1-0").Blue, Is.GreaterThan(180));
    }
}
