/*
 * Bakes small content folders into packs and checks what Assets finds, loads and reports from
 * them. A SmallContent writes the source files; its Bake makes the packs, and its Open also leaves
 * Assets reading them. Where a test damages, limits or replaces packs it calls Assets.Open itself,
 * so that nothing is baked in between. Assets is static, so what one test opens or holds back is
 * state that the whole process shares.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Tests.Baker;

namespace Tobrellan.Tests.Engine;

public class AssetsTests : EngineTest
{
    /// <summary>
    /// The source is gold.svg, yet it answers to png, jpg or no ending at all, and its folder
    /// answers as an atlas. The folder part must still match, so a bare gold.png is not found.
    /// </summary>
    [TestCase("Assets/Icons/gold.png", true)]
    [TestCase("Assets/Icons/gold", true)]
    [TestCase("Assets/Icons/gold.jpg", true)]
    [TestCase("Assets/SpriteAtlas/Icons.spriteatlas", true)]
    [TestCase("Assets/Tables/Foods", true)]
    [TestCase("Assets/Tables/Foods.txt", true)]
    [TestCase("Assets/Icons/silver.png", false)]
    [TestCase("gold.png", false)]
    public void EndingsDoNotMatter(string path, bool isThere)
    {
        using var content = new SmallContent(("Assets/Icons/gold.svg", "#F0B020"), ("Assets/Tables/Foods.json", "{}"));
        content.Open();
        Assert.That(Assets.Has(path), Is.EqualTo(isThere));
    }

    [Test]
    public void WhatIsMissingIsNullAndOneLine()
    {
        using var content = new SmallContent();
        content.Open();
        var lines = 0;
        // Counts just the entries that name this path, so other log lines cannot spoil the count.
        // Two loads of the same missing path must add one line between them.
        void Count(LogEntry entry) => lines += entry.Text.Contains("a/b/c.png") ? 1 : 0;
        Log.Written += Count;
        Assert.That(Assets.Load<Sprite>("a/b/c.png"), Is.Null);
        Assert.That(Assets.Load<Sprite>("a/b/c.png"), Is.Null);
        Log.Written -= Count;
        Assert.That(lines, Is.EqualTo(1));
    }

    [Test]
    public void ADamagedPackIsNamedAndTheGameGoesOn()
    {
        using var content = new SmallContent(("Assets/Icons/gold.svg", "#F0B020"), ("Assets/Tables/Foods.json", """{"eggs": 12}"""));
        content.Bake();
        foreach (var pack in Directory.GetFiles(content.Options.Packs, "*.pack"))
        {
            var bytes = File.ReadAllBytes(pack);
            // Flipping all bits of one byte is sure to change it while the length of the pack
            // stays the same, so the damage has to be found in the contents.
            bytes[3] ^= 0xFF;
            File.WriteAllBytes(pack, bytes);
        }
        Assets.Open(content.Options.Packs);

        // A sprite from a damaged pack still has a page with an image, and a text comes back empty
        // and not null, so callers can go on without a check.
        Assert.That(Assets.Load<Sprite>("Assets/Icons/gold")!.Page.Image, Is.Not.Null);
        ExpectLog("Assets.Icons-");
        Assert.That(Assets.Load<string>("Assets/Tables/Foods"), Is.Empty);
        ExpectLog("Assets.texts-");
    }

    [Test]
    public void ADamagedIndexIsNamedAndBakedAnew()
    {
        using var content = new SmallContent(("Assets/Icons/gold.svg", "#F0B020"));
        content.Bake();
        var index = Path.Combine(content.Options.Packs, PackIndex.FileName);
        // Cuts the last nine bytes off, as if writing had stopped early. Opened directly, such an
        // index leaves Assets with nothing to find.
        File.WriteAllBytes(index, File.ReadAllBytes(index)[..^9]);
        Assets.Open(content.Options.Packs);
        Assert.That(Assets.Has("Assets/Icons/gold"), Is.False);
        ExpectLog(index);

        // Opening through the content bakes first, which replaces the damaged index, and the
        // picture is there again.
        content.Open();
        Assert.That(Assets.Has("Assets/Icons/gold"));
    }

    [Test]
    public void LabelsComeFromFolders()
    {
        // The {n} in a label stands for the same number in its folders. City_2 must not take in
        // City12, and b.json is written before a.json to show that the answer is sorted.
        using var content = new SmallContent(
            ("labels.json", """{"Label_Config": "Assets/Tables/", "Label_City_{n}": ["Assets/Cities/City{n}/", "Assets/Sights/{n}_"]}"""),
            ("Assets/Tables/b.json", "{}"), ("Assets/Tables/a.json", "{}"), ("Assets/Cities/City2/gate.svg", "#C04020"), ("Assets/Cities/City12/gate.svg", "#C04020"));
        content.Open();
        Assert.That(Assets.WithLabel("Label_Config"), Is.EqualTo((string[])["Assets/Tables/a.json", "Assets/Tables/b.json"]));
        Assert.That(Assets.WithLabel("Label_City_2"), Is.EqualTo((string[])["Assets/Cities/City2/gate.png"]));

        // Holding back a label hides its assets and makes it missing, but leaves City_12 alone. A
        // label that nobody has defined does not count as missing.
        Assets.HoldBack("Label_City_2");
        Assert.That((Assets.Missing("Label_City_2"), Assets.Missing("Label_City_12"), Assets.Missing("Label_Nobody")), Is.EqualTo((true, false, false)));
        Assert.That((Assets.Has("Assets/Cities/City2/gate"), Assets.Has("Assets/Cities/City12/gate")), Is.EqualTo((false, true)));
        Assets.HoldBack("Label_City_2", false);
        Assert.That(Assets.Has("Assets/Cities/City2/gate"));
    }

    [Test]
    public void ALabelIsMissingUntilTheLastPackIsBaked()
    {
        using var content = new SmallContent(
            ("labels.json", """{"Label_Sea": "Assets/Sea/"}"""), ("Assets/Sea/wave.svg", "#2040C0"), ("Assets/Sea/pictures.xml", """<pictures later="true" />"""));
        // The folder is marked as later, so a bake that stops at Playable leaves its pixels out
        // while the index already knows the picture.
        Bakery.Bake(content.Options with { Until = BakeStage.Playable });
        Assets.Open(content.Options.Packs);
        Assert.That(Assets.Missing("Label_Sea"));

        var wave = Assets.Load<Sprite>("Assets/Sea/wave")!;
        Assert.That((wave.Size.X, wave.Size.Y), Is.EqualTo((40, 20)), "its shape is known before its pixels");
        Assert.That(SmallContent.ColourOf("Assets/Sea/wave").Alpha, Is.Zero, "and until they come it draws nothing");
        // Using the sprite before its pack exists leaves a note of the folder among the packs,
        // where WantedPacks reads it.
        Assert.That(WantedPacks.Read(content.Options.Packs), Is.EqualTo((string[])["Assets/Sea"]));

        content.Bake();
        Assets.LookAgain();
        Assert.That(Assets.Missing("Label_Sea"), Is.False);
        // The sprite handed out earlier is the one that gains its pixels, so whoever holds it need
        // not load it again.
        Assert.That(Assets.Load<Sprite>("Assets/Sea/wave"), Is.SameAs(wave));
        Assert.That(SmallContent.ColourOf("Assets/Sea/wave"), Is.EqualTo(SkiaSharp.SKColor.Parse("#2040C0")));
    }

    [Test]
    public void ARunningGameKeepsItsPacks()
    {
        using var content = new SmallContent(("Assets/Tables/Foods.json", "old"));
        content.Open();
        var old = Directory.GetFiles(content.Options.Packs, "*.pack").Single();
        // The pack is made to look years old, so its age gives a bake no reason to spare it. It
        // must stay readable as long as Assets has it open.
        File.SetLastWriteTimeUtc(old, new DateTime(2020, 1, 1));
        content.Write("Assets/Tables/Foods.json", "newer");
        content.Bake();
        Assert.That(Assets.Load<string>("Assets/Tables/Foods"), Is.EqualTo("old"));

        // Opening another folder lets go of the packs, and the next bake may then delete the old
        // one.
        Assets.Open(content.Folder);
        content.Bake();
        Assert.That(old, Does.Not.Exist, "once no game runs");
    }

    [Test]
    public void SpritesComeBackAfterRelease()
    {
        using var content = new SmallContent(("Assets/Icons/gold.svg", "#F0B020"));
        content.Open();
        var sprite = Assets.Load<Sprite>("Assets/Icons/gold")!;
        var before = SmallContent.ColourOf("Assets/Icons/gold");
        // Release may drop the pixels but not the identity: the same Sprite comes back and draws
        // the same colour.
        Assets.Release();
        Assert.That(Assets.Load<Sprite>("Assets/Icons/gold"), Is.SameAs(sprite));
        Assert.That(SmallContent.ColourOf("Assets/Icons/gold"), Is.EqualTo(before));
    }

    [Test]
    public void AuthorsSeeATextChangeWithoutBaking()
    {
        using var content = new SmallContent(("Assets/Tables/Foods.json", "old"));
        content.Bake();
        // With the content folder as second argument, a text is read from its source, so the new
        // words win over the old ones in the pack.
        Assets.Open(content.Options.Packs, content.Options.Content);
        content.Write("Assets/Tables/Foods.json", "new");
        Assert.That(Assets.Load<string>("Assets/Tables/Foods.txt"), Is.EqualTo("new"));
    }

    [Test]
    public void PhotosAreDecodedByContent()
    {
        using var content = new SmallContent(("Assets/Icons/gold.svg", "#F0B020"));
        content.Open();
        using var coded = Assets.Load<Sprite>("Assets/Icons/gold")!.Page.Image.Encode(SkiaSharp.SKEncodedImageFormat.Jpeg, 90);
        // The bytes are JPEG although the name says png, so the name cannot decide the format.
        // Bytes that are no picture give null.
        Assert.That(Sprite.From(coded.Span, "Vez.png"), Is.Not.Null);
        Assert.That(Sprite.From("no picture"u8), Is.Null);
    }
}
