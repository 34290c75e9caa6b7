using System.Diagnostics;
using Tobrellan.Baker;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Baker;

/// <summary>Painters in processes of their own.</summary>
public class PainterTests : EngineTest
{
    [Test]
    public void TheyMakeTheSamePacksAsTheBakerAlone()
    {
        using var content = new SmallContent(
            ("art/food/bun.svg", "#C04020"), ("a/sea.svg", "#2040C0"),
            ("a/pictures.xml", """<pictures onlyNamed="true"><picture name="sea" draw="sea" tiles="16" /></pictures>"""),
            ("b/pictures.xml", """<pictures><each n="1..200"><picture name="bun-{n}" draw="food/bun" width="{n}" turn="{n}" alpha="0.5" shadow="0 4 3 #00000080" /></each></pictures>"""));
        Bakery.Bake(content.Options with { Painters = 2 });
        var shared = Packs();
        Directory.Delete(content.Options.Cache, recursive: true);
        Directory.Delete(content.Options.Packs, recursive: true);
        Bakery.Bake(content.Options with { Painters = 0 });
        Assert.That(shared, Is.EqualTo(Packs()));

        Dictionary<string, string> Packs() => Directory.GetFiles(content.Options.Packs, "*.pack").ToDictionary(file => Path.GetFileName(file), file => Convert.ToBase64String(File.ReadAllBytes(file)));
    }

    [Test]
    public void AnotherTakesOverFromOneThatWasKilled()
    {
        using var content = new SmallContent(("art/food/bun.svg", "#C04020"), ("art/food/pie.svg", "#2040C0"));
        var kitchen = new Kitchen(content.Options);
        var errands = ErrandsIn(kitchen);
        using var painter = new PaintProcess(kitchen);
        Assert.That(painter.Paint(errands[0]));
        using (var process = Process.GetProcessById(painter.Id))
        {
            process.Kill();
            process.WaitForExit();
        }
        Assert.That(painter.Paint(errands[1]));
        Assert.That(ErrandsIn(kitchen), Is.Empty, "all is in the cache");
    }

    [Test]
    public void TheyTellFaultsWithFileAndLine()
    {
        using var content = new SmallContent(("art/food/bun.svg", "<svg width=\"40\" height=\"20\">\n<path"));
        var kitchen = new Kitchen(content.Options);
        using var painter = new PaintProcess(kitchen);
        Assert.That(painter.Paint(ErrandsIn(kitchen).Single()));
        Assert.That(kitchen.Faults.Single().ToString(), Does.StartWith("content/art/food/bun.svg(2): "));
    }

    static Errand[] ErrandsIn(Kitchen kitchen) => [.. new PicturePlan().Plan(kitchen).SelectMany(job => job.Errands())];
}
