using Tobrellan.Baker;
using Tobrellan.Baker.Sound;

namespace Tobrellan.Tests.Baker.Sound;

public class SoundStepTests
{
    static readonly string content = Path.Combine(BakeOptions.FindRoot(), "content", "sound");

    string folder = "";

    /// <summary>A band, one short tune and two effects.</summary>
    [SetUp]
    public void WriteContent()
    {
        folder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(Path.Combine(folder, "tunes"));
        foreach (var file in (string[])["instruments.json", "drums.json", "grooves.json", "rules.json"])
            File.Copy(Path.Combine(content, file), Path.Combine(folder, file));
        Write("tracks.json", "[]");
        Write("tunes/jingle.json", """
            {
              "title": "Jingle", "key": "C major", "tempo": 120,
              "band": { "lead": { "sound": "flute", "line": "tune" } },
              "sections": { "A": {
                "chords": "C | G",
                "tune": "c5:1 e5 g5 e5 | d5:4"
              } },
              "forms": { "map": ["A"] }
            }
            """);
        Write("effects.json", """
            {
              "materials": { "bell": [[1, 0, 0.2]] }, "families": {}, "voices": {}, "moods": {},
              "sounds": {
                "Ding": { "length": 0.2, "layers": [{ "source": "modes", "modes": "bell" }] },
                "Hum": { "length": 0.5, "loop": true, "layers": [{ "source": "sine", "steady": true }] }
              }
            }
            """);
    }

    [TearDown]
    public void Clean() => Directory.Delete(folder, true);

    [Test]
    public void OnlyWhatChangedIsMadeAnew()
    {
        var output = Path.Combine(folder, "made");
        Assert.That(Bake(output), Is.EqualTo(2));
        Assert.That(Bake(output), Is.Zero);

        Replace("effects.json", "0.5", "0.6");
        Assert.That(Bake(output), Is.EqualTo(1));
        File.Delete(Path.Combine(output, "Assets/Audio/Sounds/Ding.opus"));
        Assert.That(Bake(output), Is.EqualTo(1));

        Replace("effects.json", "Ding", "Dong");
        Assert.That(Bake(output), Is.EqualTo(1));
        Assert.That(Directory.GetFiles(output, "*.opus", SearchOption.AllDirectories).Select(Path.GetFileName), Is.EquivalentTo((string[])["Dong.opus", "Hum.opus"]));
    }

    [Test]
    public void MusicThatWasNeverMadeCanBeDropped()
    {
        var output = Path.Combine(folder, "made");
        Write("tracks.json", """[{ "name": "Jingle", "tune": "jingle" }]""");
        Bake(output, SoundChoice.Effects);
        Write("tracks.json", "[]");
        Assert.That(Bake(output), Is.Zero);
    }

    [TestCase("tunes/jingle.json", "d5:4", "d5:3", 6)]
    [TestCase("tunes/jingle.json", "C | G", "C | Gx", 5)]
    [TestCase("tunes/jingle.json", "\"key\"", "\"kye\"", 2)]
    [TestCase("tunes/jingle.json", "flute", "comb", 3)]
    [TestCase("effects.json", "\"bell\" }", "\"ball\" }", 4)]
    [TestCase("effects.json", "\"sine\"", "\"sign\"", 5)]
    [TestCase("effects.json", "{ \"source\": \"sine\", \"steady\": true }", "", 5)]
    public void AMistakeIsNamedWithItsLine(string file, string right, string wrong, int line)
    {
        Write("tracks.json", """[{ "name": "Jingle", "tune": "jingle" }]""");
        Assert.That(SoundStep.Check(folder), Is.Empty);
        Replace(file, right, wrong);
        var fault = SoundStep.Check(folder).Single();
        Assert.That((fault.File, fault.Line), Is.EqualTo((Path.GetFullPath(file, folder), line)), fault.Text);
    }

    int Bake(string output, SoundChoice choice = SoundChoice.Everything) => SoundStep.Run(folder, output, "no packages", choice);

    void Write(string file, string text) => File.WriteAllText(Path.Combine(folder, file), text);

    void Replace(string file, string old, string now) => Write(file, File.ReadAllText(Path.Combine(folder, file)).Replace(old, now));
}
