/*
 * Measures the game's sounds in two ways: each clip by itself, and all that sound together while a
 * bot plays a level. Measure bakes first and yields nothing if that fails; then Hear decodes each
 * clip that has a file and gathers its numbers in a Heard, from which the figures are taken as
 * extremes or counts. PeakOfLevel instead mixes the active sounds frame by frame in a headless run
 * of its own. Both ways go through Decode, so they judge the same samples.
 */
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Tobrellan.Baker;
using Tobrellan.Baker.Sound;
using Tobrellan.Desktop;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>Every track and effect that the game names, decoded as the window decodes it, and measured.</summary>
sealed class SoundFigures : IBenchFigure
{
    /// <summary>
    /// Ids below 1001 are music and the others effects; of the music, ids from 116 on are left out
    /// of the comparison between scenes.
    /// </summary>
    const int FirstEffect = 1001, FirstPuzzle = 116;
    const int Edge = Samples.Rate / 50;   // samples: so much before and behind the place where a loop closes

    static readonly int[] levels = [10010103, 10020171, 10030903];   // the second one brings three new things

    /// <summary>
    /// Seconds and LengthError are in seconds, the latter without a sign. Seam is null for a clip
    /// that does not loop, and otherwise the worse of its channels.
    /// </summary>
    sealed record Heard(int Id, string Hash, double Seconds, double LengthError, double Loudness, double Loudest, double Peak, double? Seam)
    {
        public bool IsMusic => Id < FirstEffect;
    }

    public IEnumerable<Figure> Measure()
    {
        if (BakeVerb.Run(new Arguments([])) != 0)
            yield break;
        Bakery.EnsureReady();
        using var run = Headless.Start();
        new SceneObject("Voice").Add<VoiceManager>();
        var clips = VoiceManager.audioPathDict.Keys.Select(id => (Id: id, Clip: VoiceManager.GetAudioClip(id))).ToList();
        // ToList above has already fetched the clips on this thread, so only the decoding is
        // spread over four threads. The results come in no fixed order, which does no harm because
        // they are only counted and compared.
        var all = clips.Where(named => named.Clip is not null && File.Exists(FileOf(named.Clip))).AsParallel().WithDegreeOfParallelism(4).Select(named => Hear(named.Id, named.Clip!)).ToList();
        var (music, effects) = (all.FindAll(clip => clip.IsMusic), all.FindAll(clip => !clip.IsMusic));
        var scenes = music.FindAll(track => track.Id < FirstPuzzle);   // puzzles are quieter on purpose

        // The limit counts all ids, also those without a clip or file, so a missing, silent or
        // repeated sound makes the figure fall short. Of 100 ids with two files missing and one
        // pair alike, 97 remain.
        yield return new Figure("sounds that play something of their own", all.Where(clip => clip.Loudest > -50).DistinctBy(clip => clip.Hash).Count(), "clips", clips.Count, AtLeast: true);
        yield return new Figure("highest peak of the music", music.Max(track => track.Peak), "dB", -3);
        yield return new Figure("highest peak of an effect", effects.Max(effect => effect.Peak), "dB", -1);
        yield return new Figure("loudest track", music.Max(track => track.Loudness), "LUFS", -19);
        yield return new Figure("quietest track", music.Min(track => track.Loudness), "LUFS", -23, AtLeast: true);
        yield return new Figure("from the quietest scene to the loudest", scenes.Max(track => track.Loudness) - scenes.Min(track => track.Loudness), "LU", 1.5);
        yield return new Figure("loudest 0.4 s of an effect", effects.Max(effect => effect.Loudest), "LUFS", -10);
        yield return new Figure("loudest 0.4 s of the quietest effect", effects.Min(effect => effect.Loudest), "LUFS", -36, AtLeast: true);
        yield return new Figure("shortest track", music.Min(track => track.Seconds), "s", 30, AtLeast: true);
        yield return new Figure("longest effect that is no loop", effects.Where(effect => effect.Seam is null).Max(effect => effect.Seconds), "s", 12);
        yield return new Figure("length of a file against what the game reckons with", all.Max(clip => clip.LengthError) * 1000, "ms", 1);
        yield return new Figure("tracks that do not loop", music.Count(track => track.Seam is null), "clips", 0);
        // Clips that do not loop count as 0 here, so they cannot raise the maximum.
        yield return new Figure("step where a loop closes, against those around it", all.Max(clip => clip.Seam ?? 0), "times", 1.5);
        foreach (var level in levels)
            yield return new Figure($"highest peak of all that sounds in level {level}", PeakOfLevel(level), "dB", -0.1);
    }

    /// <summary>Mixes what a quick player hears, from the first guest to the end of the panel of the win.</summary>
    static double PeakOfLevel(int level)
    {
        const int frame = Samples.Rate / 60;
        // Keeps each clip after its first decoding, since the same sound is met again in frame
        // after frame.
        var decoded = new Dictionary<SoundClip, Samples>();
        var (left, right, peak) = (new float[frame], new float[frame], 0f);
        using var run = Headless.Start(nextFrame: () =>
        {
            Loop.Frame(1 / 60.0);
            Array.Clear(left);
            Array.Clear(right);
            foreach (var sound in Sounds.Active)
            {
                if (!decoded.TryGetValue(sound.Clip, out var samples))
                    decoded[sound.Clip] = samples = Decode(sound.Clip);
                // Position is in seconds and becomes the index of a sample. A clip that ends
                // within this frame adds only what is left of it, and a paused one adds nothing.
                for (int i = 0, place = (int)(sound.Position * Samples.Rate); i < frame && place < samples.Length && !sound.Paused; i++, place++)
                    (left[i], right[i]) = (left[i] + (samples.Left[place] * sound.Volume), right[i] + (samples.Right[place] * sound.Volume));
            }
            peak = Math.Max(peak, new Samples(left, right).Peak());
        });
        new SceneObject("Voice").Add<VoiceManager>();
        Level.EnterUpgraded(run, level, 3);
        new LevelBot(run, 1, 1).Play();
        // The frames after the last guest are mixed too, so that the sounds of the win count
        // towards the peak.
        run.Seconds(12);
        // The mix is a plain sum that may go beyond 1; the headroom of the sound device scales it
        // before it is turned into decibels.
        return Decibel.FromGain(peak * SoundDevice.Headroom);
    }

    static string FileOf(SoundClip clip) => Path.Combine(SoundClips.Folder, clip.Path + ".opus");

    static Heard Hear(int id, SoundClip clip)
    {
        var sound = Decode(clip);
        // Only the left channel is hashed, so two clips that differ on the right alone count as
        // one.
        var hash = Convert.ToHexString(SHA1.HashData(MemoryMarshal.AsBytes(sound.Left.AsSpan())));
        return new(id, hash, sound.Seconds, Math.Abs(sound.Seconds - clip.Seconds), Loudness.Of(sound), Loudness.Most(sound), Decibel.FromGain(sound.Peak()),
            clip.Loops ? sound.Channels().Max(Seam) : null);
    }

    static Samples Decode(SoundClip clip)
    {
        var stream = new OpusStream(File.ReadAllBytes(FileOf(clip)));
        var decoded = new short[stream.Length * stream.Channels];
        stream.Read(decoded, loop: false);
        return stream.Channels == 1 ? Samples.FromMono(Channel(0)) : new(Channel(0), Channel(1));

        float[] Channel(int channel)
        {
            var samples = new float[stream.Length];
            // The channels lie interleaved: in stereo, sample 5 of the right channel is at 5 * 2 +
            // 1 = 11. Dividing by 32768 brings the lowest short to exactly -1.
            for (var i = 0; i < samples.Length; i++)
                samples[i] = decoded[(i * stream.Channels) + channel] / 32768f;
            return samples;
        }
    }

    // A click is a step from the last sample to the first that is larger than any near it.
    static double Seam(float[] samples)
    {
        // This floor also keeps silence from dividing by zero. If the steps nearby reach 0.01 and
        // the loop jumps by 0.03, the result is 3; a jump of 0.001 in silence gives 0.5. The clip
        // needs at least Edge samples, which is 20 ms, or the indices run out of the array.
        var largest = 0.002f;   // smaller ones nobody hears
        for (var i = 1; i < Edge; i++)
            largest = Math.Max(largest, Math.Max(Math.Abs(samples[i] - samples[i - 1]), Math.Abs(samples[^i] - samples[^(i + 1)])));
        return Math.Abs(samples[0] - samples[^1]) / largest;
    }
}
