/*
 * Plays clips through a SoundSource and reads the outcome from source.Playing and from
 * Sounds.Active, the list of what sounds now. Each test starts with a fresh source on a shown
 * object, and time passes only through Frames. The clips are given by name and length alone, so
 * the tests watch positions and durations and need no audio files.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Audio;

public class SoundSourceTests : EngineTest
{
    /// <summary>
    /// Half a second is 30 frames at sixty a second: still playing after 29, over after 31.
    /// </summary>
    readonly SoundClip bell = new("Assets/Audio/Sounds/Bell", 0.5);
    SoundSource source = null!;

    [SetUp]
    public void MakeSource() => source = new SceneObject("speaker").Add<SoundSource>();

    [Test]
    public void PlayingEndsWithTheClipAndALoopGoesOn()
    {
        source.Clip = bell;
        source.Play();
        Frames(29);
        Assert.That(source.Playing, Is.True);
        Frames(2);
        Assert.That(source.Playing, Is.False);

        source.Loop = true;
        source.Play();
        Frames(100);
        Assert.That(source.Playing, Is.True);
        // Ending the loop lets the round under way run out and does not cut it. 31 frames are more
        // than a whole clip, so they suffice wherever the round stands.
        source.Loop = false;
        Frames(31);
        Assert.That(source.Playing, Is.False);
    }

    [Test]
    public void WithoutAClipOrAVisibleObjectNothingPlays()
    {
        source.Play();
        Assert.That(source.Playing, Is.False);

        source.Clip = bell;
        source.Play();
        // Hiding the object ends its sound, and Play on a hidden object starts none, so Active
        // ends up empty.
        source.Object.Shown = false;
        Assert.That(source.Playing, Is.False);
        source.Play();
        Assert.That(source.Playing, Is.False);
        Assert.That(Sounds.Active.Length, Is.Zero);
    }

    [Test]
    public void ASourcePlayedWhileItsObjectIsMadeSounds()
    {
        // The object stays hidden while it is put together, so OnCreate runs once both components
        // are there. Run any earlier, SwitchesOn would find no SoundSource and throw.
        var template = new SceneObject("radio") { Shown = false };
        template.Add<SwitchesOn>();
        template.Add<SoundSource>().Clip = bell;
        template.Shown = true;
        Assert.That(template.Get<SoundSource>()!.Playing, Is.True);
    }

    class SwitchesOn : Component
    {
        public override void OnCreate() => Get<SoundSource>()!.Play();
    }

    [Test]
    public void StoppedAndPlayedInOneFrameSoundsAnew()
    {
        source.Clip = bell;
        source.Play();
        Frames(10);
        var first = Sounds.Active[0];
        source.Stop();
        source.Play();
        Assert.That(first.Stopped, Is.True);
        // Stop and Play take effect at once, without a frame between: the old sound has left the
        // list and a new one stands at zero.
        Assert.That(Sounds.Active.ToArray(), Has.Length.EqualTo(1).And.None.SameAs(first));
        Assert.That(Sounds.Active[0].Position, Is.Zero);
    }

    [Test]
    public void APauseKeepsThePlaceUnlessTheClipHasChanged()
    {
        source.Clip = bell;
        source.Play();
        Frames(13);
        source.Pause();
        Frames(60);
        Assert.That(source.Playing, Is.False);
        source.Play();
        // Thirteen frames give 0.2 seconds, twelve steps of a sixtieth, since the first frame does
        // not move the sound on. The sixty paused frames add nothing.
        Assert.That(Sounds.Active[0].Position, Is.EqualTo(0.2).Within(0.001));

        source.Pause();
        source.Clip = new SoundClip("Musics/Home", 60);
        source.Play();
        Assert.That((Sounds.Active[0].Clip.Name, Sounds.Active[0].Position), Is.EqualTo(("Home", 0.0)));
    }

    [Test]
    public void LayersBegunInOneFrameKeepStepThroughStallsAndPauses()
    {
        var layer = source.Object.Add<SoundSource>();
        (source.Clip, layer.Clip) = (new SoundClip("song", 8), new SoundClip("claps", 4));
        source.Loop = layer.Loop = true;
        source.Play();
        layer.Play();
        // A stall of 5 seconds is longer than the 4 second clip, so the layers stay in step only
        // if both wrap round by the same time. The song is 8 long, hence its place is compared
        // modulo 4.
        Frames(1, seconds: 5);
        Frames(500);
        Sounds.PauseAll(true);
        Frames(50);
        Sounds.PauseAll(false);
        Frames(1, seconds: 3);
        Assert.That(Sounds.Active[0].Position % 4, Is.EqualTo(Sounds.Active[1].Position).Within(1e-6));
    }

    [Test]
    public void PlatesNeverSoundTwiceAlikeInARow()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        File.WriteAllText(Path.Combine(folder, "clips.json"),
            """[{"path":"a/Plate","seconds":0.3},{"path":"a/Plate~2","seconds":0.4},{"path":"a/Plate~3","seconds":0.5}]""");
        SoundClips.Open(folder);
        var heard = new List<string>();
        for (var i = 0; i < 60; i++)
        {
            Sounds.PlayAt(SoundClips.Find("a/Plate.mp3"), Vector3.Zero);
            // No frame runs in this loop, so no sound ends and the sound at index i is the one
            // just begun.
            heard.Add(Sounds.Active[i].Clip.Name);
        }
        Assert.That(heard.Distinct().Count(), Is.EqualTo(3));
        Assert.That(heard.Zip(heard.Skip(1)).Where(pair => pair.First == pair.Second), Is.Empty);
        Directory.Delete(folder, true);
    }
}
