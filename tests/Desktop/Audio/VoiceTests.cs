using Tobrellan.Baker.Sound;
using Tobrellan.Desktop;
using Tobrellan.Engine;
using Tobrellan.Tests.Engine;
using static SDL.SDL3;

namespace Tobrellan.Tests.Desktop.Audio;

/// <summary>Listens to a pure tone: any gap, slip or click shows as a step between two samples.</summary>
public class VoiceTests : EngineTest
{
    const int Rate = 48000;
    const double Level = 0.5;

    readonly SoundFiles files = new();
    string folder = "";
    SoundSource source = null!;
    Voice voice = null!;
    double hertz;

    [SetUp]
    public void MakeFolder() => folder = Directory.CreateTempSubdirectory().FullName;

    [TearDown]
    public void Clean()
    {
        voice.Dispose();
        Directory.Delete(folder, true);
    }

    [TestCase(0.7, TestName = "An effect loops to the sample")]
    [TestCase(8.3, TestName = "Music loops to the sample")]
    public void LoopsCloseToTheSample(double seconds)
    {
        Play(seconds, loop: true);
        var heard = Listen(seconds * 2.5);
        Assert.That(heard, Has.Length.EqualTo((int)(seconds * 2.5 * Rate)));
        var wrong = heard.Select((sample, i) => Math.Abs(sample - Tone(i))).Max();
        Assert.That(wrong, Is.LessThan(0.02));
    }

    [TestCase(2)]
    [TestCase(0.4, Description = "SDL had its end from the start")]
    public void StoppingFadesAtOnceAndWithoutAClick(double seconds)
    {
        Play(seconds, loop: false);
        var before = Listen(0.2);
        source.Stop();
        var after = Listen(1);
        Assert.That(after.Length, Is.InRange(1, Rate / 50));
        Assert.That(LargestStep([.. before, .. after, 0]), Is.LessThan(SteepestStep * 1.1));
        Assert.That(voice.Free, Is.True);
    }

    [Test]
    public void APauseGoesOnFromItsPlace()
    {
        Play(2, loop: false);
        var before = Listen(0.5);
        voice.Hold(true);
        Listen(1);
        voice.Hold(false);
        var after = Listen(3);
        Assert.That(before.Length + after.Length, Is.EqualTo(2 * Rate).Within(2));
        Assert.That(after[5000], Is.EqualTo(Tone(before.Length + 5000)).Within(0.02));
        Assert.That(LargestStep(after), Is.LessThan(SteepestStep * 1.1));
    }

    [Test]
    public void PausedLayersGoOnInStep()
    {
        Play(2, loop: true);
        using var layer = new Voice();
        layer.Begin(Sounds.Active[0], files, this);
        // The device has come to the first layer already, and not yet to the second.
        Listen(0.51);
        Listen(0.5, layer);
        foreach (var each in (Voice[])[voice, layer])
            each.Hold(true);
        voice.WaitFor(layer);
        layer.WaitFor(voice);
        foreach (var each in (Voice[])[voice, layer])
        {
            Listen(1, each);
            each.Hold(false);
        }
        Assert.That(Listen(0.3), Is.EqualTo(Listen(0.3, layer)));
    }

    void Play(double seconds, bool loop)
    {
        var length = (int)(seconds * Rate);
        hertz = Math.Round(220 * seconds) * Rate / length;
        var clip = Samples.FromMono([.. Enumerable.Range(0, length).Select(i => (float)Tone(i))]);
        File.WriteAllBytes(Path.Combine(folder, "tone.opus"), OpusFile.Write(clip, 96000, loop));
        File.WriteAllText(Path.Combine(folder, "clips.json"), $$"""[{"path":"tone","seconds":{{seconds}}}]""");
        SoundClips.Open(folder);

        source = new SceneObject("speaker").Add<SoundSource>();
        (source.Clip, source.Loop) = (SoundClips.Find("tone"), loop);
        source.Play();
        voice = new Voice();
        voice.Begin(Sounds.Active[0], files, this);
    }

    double Tone(int sample) => Level * Math.Sin(2 * Math.PI * hertz * sample / Rate);

    double SteepestStep => Level * 2 * Math.PI * hertz / Rate;

    static double LargestStep(double[] sound) => sound.Zip(sound.Skip(1), (a, b) => Math.Abs(a - b)).Max();

    /// <summary>Takes what a device would take, in its small bites; ends early when the sound does.</summary>
    unsafe double[] Listen(double seconds, Voice? to = null)
    {
        to ??= voice;
        to.Start();
        var heard = new List<double>();
        var bite = stackalloc short[960];
        while (heard.Count < seconds * Rate)
        {
            to.Run();
            var most = Math.Min(480, (int)(seconds * Rate) - heard.Count);
            var count = SDL_GetAudioStreamData(to.Stream, (nint)bite, most * 4) / 4;
            if (count == 0)
                break;
            for (var i = 0; i < count; i++)
                heard.Add(bite[i * 2] / 32768.0);
        }
        return [.. heard];
    }
}
